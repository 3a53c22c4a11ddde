import { clock } from '../../platform/clock/Clock';
import { Game } from '../app/Game';

const LONGEST = 60_000;
/** Milliseconds that the longer time-out still holds after the answer, so that the link can resume. */
const AFTER_ANSWER = 3000;

const openCalls = new Set<object>();

function end(this: object): void {
  openCalls.delete(this);
  if (openCalls.size === 0) Game.instance.setNetTimeoutDuration();
}

/**
 * Wraps the callback of a shell call that takes the player out of the game, such as paying or sharing.
 * From now on the link may be silent, until shortly after the answer or for a minute when none comes.
 */
export function awaitShell<A extends unknown[]>(onAnswer?: (...answer: A) => void): (...answer: A) => void {
  const call = {};
  openCalls.add(call);
  Game.instance.setNetTimeoutDuration(LONGEST);
  clock.timers.once(LONGEST, call, end);
  return (...answer) => {
    clock.timers.once(AFTER_ANSWER, call, end);
    onAnswer?.(...answer);
  };
}
