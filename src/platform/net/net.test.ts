import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { http, request } from './http';
import { type RawSocket, Socket, sockets } from './Socket';

const { connect } = sockets;
const { send } = http;
afterEach(() => {
  sockets.connect = connect;
  http.send = send;
});

test('messages arrive in order with the next frame, and none after the listeners are dropped', () => {
  const raw = { readyState: 1, close: () => {}, send: () => {} } as unknown as RawSocket;
  sockets.connect = () => raw;
  const socket = new Socket('ws://game', []);
  const seen: string[] = [];
  socket.onMessage = (text) => seen.push(text);
  const receive = (data: string): void => raw.onmessage!({ data });
  receive('one');
  receive('two');
  expect(seen).toEqual([]);
  clock.step(16);
  expect(seen).toEqual(['one', 'two']);
  // Comes in before the listeners are dropped, so it is already waiting when they go and must
  // still not be delivered.
  receive('late');
  socket.dropListeners();
  clock.step(16);
  expect(seen).toEqual(['one', 'two']);
});

test('an address that cannot be opened ends in a close event', () => {
  sockets.connect = () => {
    throw new SyntaxError('bad address');
  };
  const closed = vi.fn();
  // `connect` throws inside the constructor, before `onClose` is set, so the close has to be
  // reported later.
  new Socket('nonsense', []).onClose = closed;
  clock.step(16);
  expect(closed).toHaveBeenCalledTimes(1);
});

test.each([
  ['{"a":1}', 'json', { a: 1 }],
  ['hello', 'text', 'hello'],
  ['<html>', 'json', 'failed'],
] as const)('the answer %s read as %s gives %j', async (text, answer, expected) => {
  http.send = () => Promise.resolve(text);
  const results: unknown[] = [];
  request(
    'http://game',
    { answer },
    { done: (one) => results.push(one), failed: () => results.push('failed') },
  );
  // Lets the promise callbacks run first, so the empty list shows that the answer is waiting for
  // the clock.
  await new Promise(setImmediate);
  expect(results).toEqual([]);
  clock.step(16);
  expect(results).toEqual([expected]);
});
