/*
 * Feeds the request helper one canned answer per row and compares what the callback hears, first
 * after one frame and again once the answer time-out is over. `heard` holds the argument pairs of
 * the expected calls, so an empty list means that the callback must stay silent.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { http } from '../../platform/net/http';
import { get } from './request';

const live = { destroyed: false };
const gone = { destroyed: true };

test.each([
  { sent: '{"v":5}', target: gone, formatted: true, heard: [[undefined, 5]] },
  { sent: '{"m":8,"v":5}', target: live, formatted: true, heard: [[8, 5]] },
  { sent: '[5]', target: live, formatted: true, heard: [[43, undefined]] },
  { sent: 'no JSON', target: live, formatted: true, heard: [[43, undefined]] },
  { sent: undefined, target: live, formatted: true, heard: [[43, undefined]] },
  { sent: '{"v":5}', target: live, formatted: false, heard: [[{ v: 5 }, undefined]] },
  { sent: '{"v":5}', target: gone, formatted: false, heard: [] },
  { sent: undefined, target: live, formatted: false, heard: [[undefined, 43]] },
])('$sent to $target, formatted $formatted', async ({ sent, target, formatted, heard }) => {
  http.send = () => (sent === undefined ? new Promise(() => {}) : Promise.resolve(sent));
  const callback = vi.fn();
  get('//service', callback, target, formatted);
  for (let turn = 0; turn < 6; turn++) await Promise.resolve();
  clock.step(16);
  if (sent !== undefined) expect(callback.mock.calls).toEqual(heard);
  // Twenty seconds outlast the 10,000 ms time-out: a request still pending fails with 43 here, and
  // an answered one must not call back again.
  clock.advance(20_000, 1000);
  expect(callback.mock.calls).toEqual(heard);
});
