/*
 * Reads the last duration given to the spied `setTimeoutDuration` while the clock is moved by
 * hand. Open calls are shared by both tests, so each must run until its own have ended.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../app/Game';
import { awaitShell } from './awaitShell';

const setTimeoutDuration = vi.spyOn(new Game().client, 'setTimeoutDuration');

function timeoutAfter(ms: number): number | undefined {
  clock.advance(ms, 100);
  return setTimeoutDuration.mock.lastCall![0];
}

test('the link may be silent until 3 s after the answer', () => {
  const heard = vi.fn();
  awaitShell(heard)('paid');
  expect([heard.mock.calls, timeoutAfter(2900), timeoutAfter(200)]).toEqual([[['paid']], 60_000, 6000]);
});

// The answered call ends after 3 s, but the other stays open, so 60 s still hold at 59.9 s and
// fall at 60.1 s.
test('a call without an answer keeps its minute, whatever becomes of others', () => {
  awaitShell();
  awaitShell()();
  expect([timeoutAfter(59_900), timeoutAfter(200)]).toEqual([60_000, 6000]);
});
