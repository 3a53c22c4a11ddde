import { clock } from '../../platform/clock/Clock';

/** For a socket to open. */
export const CONNECT_TIMEOUT = 5000;

/** Silence after which the connection counts as lost. */
export const RECEIVE_TIMEOUT = 6000;

/** Silence after which the server ends the connection itself. Clients give a sign of life every few seconds. */
export const GIVEN_UP = 30_000;

/** For a request that the player waits for; the waiting indicator stays up as long. */
export const ANSWER_TIMEOUT = 10_000;

/** Within this time a second tap counts as part of the first. */
export const TAP_REST = 600;

/**
 * An answer that took longer than `after` is late. The same purchase then waits for `rest`, so that nobody pays again
 * before he can have seen the result. A hasty finger, which has tapped on meanwhile, needs longer to stop.
 */
export const LATE_ANSWER = {
  hasty: { after: TAP_REST, rest: 700 },
  calm: { after: 1000, rest: 400 },
} as const;

/**
 * For time-outs: milliseconds from now until so long after this frame has ended. Nothing arrives within a frame, and
 * when the page has stood still or the computer has slept, one frame holds all of that time.
 */
export const afterFrame = (ms: number): number => clock.frameTime - clock.now + ms;
