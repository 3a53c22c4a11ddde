/*
 * Plays the server's side of a connection to WsClient with fake sockets and a clock that the tests
 * move by hand. A test calls open() first, because receive() needs the socket it gives; then it
 * makes requests, feeds frames and compares the events and return values. Many cases exercise the
 * bookkeeping of OpenRequests: which answer belongs to which request, and when an equal purchase
 * is held back. clock.step passes its time in one jump, as on a page that hangs, while
 * clock.advance serves for time that runs on normally.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import { pointer } from '../../platform/input/Pointer';
import { type RawSocket, sockets } from '../../platform/net/Socket';
import { NetEvent } from '../../defs/enums/app';
import { iface } from '../../defs/protocol/iface';
import { HOUR } from '../../rules/time/serverDays';
import { isRenewal, renewing } from '../base/renewal';
import { SocketEvent, WsClient } from './WsClient';

interface FakeSocket extends RawSocket {
  readyState: number;
  sent: string[];
}

const SHOW = 'cmd_enemyManager_getShowHeroData';
const SHOW_ROUTE = iface.a_hero_getShowHeroData;
const BUY = 'cmd_shop_buy';

/**
 * The sockets that the client has asked for in the current test, oldest first. Its length
 * therefore counts the connection attempts.
 */
let opened: FakeSocket[];
let client: WsClient;
const log = vi.spyOn(console, 'log');

beforeEach(() => {
  log.mockImplementation(() => {});
  opened = [];
  sockets.connect = () => {
    const socket: FakeSocket = {
      readyState: 0,
      sent: [],
      onopen: null,
      onmessage: null,
      onclose: null,
      send: (text) => void socket.sent.push(text),
      // Sets only the closed state of a WebSocket, 3, and does not call onclose. A test that needs
      // the close event has to call onclose itself.
      close: () => void (socket.readyState = 3),
    };
    opened.push(socket);
    return socket;
  };
  client = new WsClient({ url: 'ws://game' });
});

// The clock is shared by the tests, and a client acts on it with heartbeats and new attempts, so
// none is left open.
afterEach(() => client.close());

function open(): FakeSocket {
  client.connect();
  // The newest socket is the one that connect has just asked for; sockets of earlier attempts stay
  // in the list before it.
  const socket = opened.at(-1)!;
  socket.readyState = 1;
  socket.onopen!(undefined as never);
  clock.step(1);
  return socket;
}

/**
 * Text goes in unchanged, so a test can also send what is no JSON. The step lets the client deal
 * with the frame before the test looks at the result.
 */
function receive(socket: FakeSocket, frame: unknown): void {
  socket.onmessage!({ data: typeof frame === 'string' ? frame : JSON.stringify(frame) });
  clock.step(1);
}

test('answers belong to the renewal that has asked, and pushes to none', () => {
  const socket = open();
  const heard: boolean[] = [];
  client.on('cmd_mail_getList', () => heard.push(isRenewal()));
  renewing(() => client.request('cmd_mail_getList', null, iface.a_mail_getList));
  client.request('cmd_mail_getList', null, iface.a_mail_getList);
  // Three answers meet two requests. The first strikes the request of the renewal, the second the
  // plain one, and the third finds nothing waiting and counts as a push with renewal 0.
  for (const _ of 'abc') receive(socket, { cmd: 'cmd_mail_getList', res: { v: 1 } });
  expect(heard).toEqual([true, false, false]);
});

test('a request is one frame with its members in order', () => {
  const socket = open();
  expect(client.request('cmd_user_changeName', { _0: 'Mo' }, 'a.u.b')).toBe(true);
  client.request('heartbeat', null);
  // The heartbeat has no route, so its iface is undefined and JSON.stringify leaves the member
  // out. Its args are null, which stays in the text.
  expect(socket.sent).toEqual([
    '{"cmd":"cmd_user_changeName","iface":"a.u.b","args":{"_0":"Mo"}}',
    '{"cmd":"heartbeat","args":null}',
  ]);
});

// Each row holds a frame, the event it causes and the arguments of that event. The presence of m
// makes an error, even when it is 0, while code 0 counts as success. The numbers 22 and 23 throw
// the player out only as code: the same 22 in m is an ordinary error. With bcmd the event keeps
// the name of cmd, but its first argument is bcmd.
test.each([
  [{ cmd: 'c', res: { v: 7 } }, 'c', ['c', 7]],
  [{ cmd: 'c', bcmd: 'b', res: { code: 0, v: 7 } }, 'c', ['b', 7]],
  [{ cmd: 'c' }, 'c', ['c', undefined]],
  [{ cmd: 'c', res: { m: 0 } }, SocketEvent.error, ['client', 'c', 0, []]],
  [{ cmd: 'c', res: { m: 22, a: [1] } }, SocketEvent.error, ['client', 'c', 22, [1]]],
  [{ cmd: 'c', res: { code: 50, msg: ['x'] } }, SocketEvent.error, ['client', 'c', 50, ['x']]],
  [{ cmd: 'c', res: { code: 23 } }, NetEvent.kickout, ['client', 23]],
  [{ res: { code: 22 } }, NetEvent.kickout, ['client', 22]],
  [{ res: { m: 5 } }, SocketEvent.error, ['client', '', 5, []]],
])('the frame %j becomes the event %s', (frame, event, args) => {
  const socket = open();
  const heard = vi.fn();
  client.on(event, heard);
  receive(socket, frame);
  // The table is built before beforeEach has made a client, so the word 'client' holds its place
  // there until now.
  expect(heard.mock.calls).toEqual([args.map((arg) => (arg === 'client' ? client : arg))]);
});

test.each<[string, (socket: FakeSocket) => void]>([
  ['is answered late', (socket) => receive(socket, { cmd: SHOW, res: { v: 'first' } })],
  ['is refused late', (socket) => receive(socket, { cmd: SHOW, res: { m: 5 } })],
  ['is never answered', () => clock.step(6000)],
])('of two questions after players the second gets its own reply when the first %s', (_name, first) => {
  const socket = open();
  client.setTimeoutDuration(60_000);
  const heard: unknown[] = [];
  client.on(SHOW, (_cmd: string, value: unknown) => heard.push(value));
  client.on(SocketEvent.error, () => heard.push('refusal'));
  client.request(SHOW, { _0: 1 }, SHOW_ROUTE);
  clock.step(5000);
  client.request(SHOW, { _0: 2 }, SHOW_ROUTE);
  first(socket);
  receive(socket, { cmd: SHOW, res: { v: 'second' } });
  // Neither the value nor the refusal meant for the first question may be heard, since the screen
  // would take it for the reply about the second player.
  expect(heard).toEqual(['second']);
});

/** How the requests of a command end. */
function endsOf(command: string): unknown[] {
  // One list for all three kinds of end, so that their number and order can be compared. It goes
  // on filling after the return, so a test may look at it several times.
  const ends: unknown[] = [];
  client.on(command, (_cmd: string, value: unknown) => ends.push(['answer', value]));
  client.on(SocketEvent.error, (_client: unknown, cmd: string, code: number) => ends.push([cmd, code]));
  client.on(SocketEvent.lost, (_client: unknown, cmd: string) => ends.push([cmd, 'lost']));
  return ends;
}

test.each<[string, (socket: FakeSocket) => void, unknown[]]>([
  ['an answer', (socket) => receive(socket, { cmd: BUY, res: { v: 7 } }), [['answer', 7]]],
  ['a refusal', (socket) => receive(socket, { cmd: BUY, res: { m: 5 } }), [[BUY, 5]]],
  ['silence', () => clock.advance(10_000), [[BUY, 43]]],
  [
    'a late answer, which is still heard',
    (socket) => {
      // After the silence the request is struck and counted as overdue. The late answer uses up
      // that count instead of striking a request, and its event is still emitted.
      clock.advance(10_000);
      receive(socket, { cmd: BUY, res: { v: 7 } });
    },
    [
      [BUY, 43],
      ['answer', 7],
    ],
  ],
  [
    'the end of the link',
    (socket) => {
      socket.onclose!(undefined as never);
      clock.step(1);
    },
    [[BUY, 'lost']],
  ],
])('a request ends once: with %s', (_name, end, expected) => {
  const socket = open();
  client.setTimeoutDuration(60_000);
  const ends = endsOf(BUY);
  client.request(BUY, { _0: 1 }, iface.a_shop_buy);
  expect([client.isAwaited(BUY), ends]).toEqual([true, []]);
  end(socket);
  expect([client.isAwaited(BUY), ends]).toEqual([false, expected]);
  // A timer left behind by a request that has ended would add a second end during this time.
  clock.advance(20_000);
  expect(ends).toEqual(expected);
});

test('the late answer to an older request leaves a newer one of its command open', () => {
  const socket = open();
  client.setTimeoutDuration(60_000);
  const ends = endsOf(BUY);
  const buy = () => client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'same');
  buy();
  clock.advance(10_000);
  buy();
  receive(socket, { cmd: BUY, res: { v: 'first' } });
  // The first answer was put down to the overdue request, so the second request is only marked as
  // perhaps answered. It still waits, and its equal frame holds this purchase back. The second
  // answer then strikes it together with its timer, so code 43 is told only once.
  expect(buy()).toBe(false);
  receive(socket, { cmd: BUY, res: { v: 'second' } });
  clock.advance(20_000);
  expect([buy(), ends]).toEqual([true, [[BUY, 43], ['answer', 'first'], ['answer', 'second']]]); // prettier-ignore
});

test('a purchase without a link is refused in words', () => {
  open();
  client.close();
  const ends = endsOf(BUY);
  expect(client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'same')).toBe(false);
  // The refusal comes at once, with the same code 43 that silence brings, though the clock has not
  // moved.
  expect(ends).toEqual([[BUY, 43]]);
});

// The columns are the argument of the second request, the rule for holding it back, and whether it
// goes out. The first request has argument 1: 'same' compares the whole frame, 'any' only the
// command, and without a rule nothing is held back.
test.each<[string, number, 'same' | 'any' | undefined, boolean]>([
  ['the same purchase is held back', 1, 'same', false],
  ['another purchase goes out', 2, 'same', true],
  ['another draw is held back', 2, 'any', false],
  ['the same upgrade goes out', 1, undefined, true],
])('while a request waits for its answer, %s', (_name, what, unless, goesOut) => {
  const socket = open();
  client.request(BUY, { _0: 1 }, iface.a_shop_buy);
  expect(client.request(BUY, { _0: what }, iface.a_shop_buy, unless)).toBe(goesOut);
  receive(socket, { cmd: BUY });
  // Where both requests went out, this strikes the second. Where one was held back, nothing waits
  // any more and the frame passes as a push.
  receive(socket, { cmd: BUY });
  clock.advance(600);
  expect(client.request(BUY, { _0: what }, iface.a_shop_buy, unless)).toBe(true);
});

test('a purchase that was answered at once goes out again only a moment after its first tap', () => {
  const socket = open();
  const held = vi.fn();
  client.on(SocketEvent.held, held);
  const buy = (what: number) => client.request(BUY, { _0: what }, iface.a_shop_buy, 'same');
  const bought = [buy(1)];
  receive(socket, { cmd: BUY });
  clock.advance(300);
  // About 300 ms after the first purchase the equal one still rests, but ware 2 has a frame of its
  // own and goes out. After another 300 ms ware 1 goes out too.
  bought.push(buy(1), buy(2));
  clock.advance(300);
  expect([...bought, buy(1)]).toEqual([true, false, true, true]);
  expect(held.mock.calls).toEqual([[client, BUY]]);
});

// The time in after counts from the first tap, and rest from the grant. A calm finger gets a rest
// only for a late grant: none after 900 ms, 400 ms after 1100. A hasty finger has tapped again at
// 400 ms, so a grant at 700 ms already starts a long rest.
test.each([
  { finger: 'calm', after: 900, rest: 0 },
  { finger: 'calm', after: 1100, rest: 400 },
  // He opens the ware anew.
  { finger: 'busy', after: 1100, rest: 0 },
  // The answer comes before the rest of the first tap is over.
  { finger: 'hasty', after: 500, rest: 100 },
  { finger: 'hasty', after: 700, rest: 700 },
])('a purchase of a $finger finger that is granted after $after ms rests for $rest more', (one) => {
  const socket = open();
  const press = () => {
    pointer.press(0, 0);
    pointer.release(0, 0);
  };
  const buy = () => {
    press();
    return client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'same');
  };
  const bought = [buy()];
  clock.advance(400);
  // This press buys nothing, but it changes pointer.pressedAt. From that restWhenLate concludes
  // that the next tap is meant, and adds no rest.
  if (one.finger === 'busy') press();
  if (one.finger === 'hasty') bought.push(buy());
  clock.advance(one.after - 400);
  receive(socket, { cmd: BUY });
  if (one.rest > 0) {
    // Tries once 50 ms before the rest should end, which must fail, and once more at its end,
    // which must succeed.
    clock.advance(one.rest - 50);
    bought.push(buy());
    clock.advance(50);
  }
  expect(bought.slice(1)).not.toContain(true);
  expect([bought[0], buy()]).toEqual([true, true]);
});

test('a gift that may be repeated at once is held back only by what waits, or was answered late', () => {
  const socket = open();
  const give = () => client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'waiting');
  const given = [give(), give()];
  receive(socket, { cmd: BUY });
  given.push(give());
  // The third gift went out at once, as 'waiting' knows no rest after a quick answer. Its own
  // answer takes 1100 ms, which counts as late, so the fourth is held back although nothing waits.
  clock.advance(1100);
  receive(socket, { cmd: BUY });
  expect([...given, give()]).toEqual([true, false, true, false]);
});

test('a purchase made while the page stands still is neither refused then, nor repeated by a second tap after it', () => {
  const socket = open();
  const ends = endsOf(BUY);
  const buy = () => client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'same');
  // The purchase is made inside a frame of 11 seconds, longer than the 10 seconds of silence that
  // bring code 43 above. That time must count neither towards the timeout nor towards the rest, so
  // the answer is heard and the next purchase is still held back.
  clock.post(buy);
  clock.step(11_000);
  receive(socket, { cmd: BUY, res: { v: 7 } });
  expect([ends, buy()]).toEqual([[['answer', 7]], false]);
});

test('the second of two quick taps buys nothing, even when the page has hung between them', () => {
  const socket = open();
  const first = clock.now;
  const buyAfter = (ms: number): boolean => {
    // The third argument is the time of the tap itself, which may lie well before the moment when
    // the page deals with it.
    pointer.press(0, 0, first + ms);
    pointer.release(0, 0, first + ms);
    return client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'same');
  };
  const bought = [buyAfter(0)];
  receive(socket, { cmd: BUY });
  clock.step(900);
  // Both taps are handled 900 ms late, but their own times decide: 230 ms after the first is a
  // double tap, 800 ms is a new wish. The tap that was held back does not become the one to
  // measure from.
  expect([...bought, buyAfter(230), buyAfter(800)]).toEqual([true, false, true]);
});

test('a purchase that was refused may be tried again at once', () => {
  const socket = open();
  const buy = () => client.request(BUY, { _0: 1 }, iface.a_shop_buy, 'same');
  buy();
  receive(socket, { cmd: BUY, res: { m: 5 } });
  // The refusal takes the frame out of the resting purchases and forgets it as the last one, so no
  // time has to pass.
  expect(buy()).toBe(true);
});

test.each<[string, number[], ('granted' | 'refused')[], boolean[]]>([
  ['the second of two quick taps', [1, 1], ['granted', 'refused'], [false]],
  ['all taps after the one that was granted', [1, 1, 1], ['granted', 'refused', 'refused'], [false, false]],
  ['not after another refusal', [1, 1], ['refused', 'refused'], [true, true]],
  ['not after another request', [1, 2], ['granted', 'refused'], [true]],
])('which refusals the player need not read: %s', (_name, taps, answers, expected) => {
  const socket = open();
  const told: boolean[] = [];
  client.on(SocketEvent.error, (...[, , , , isUntold]: unknown[]) => told.push(isUntold !== true));
  // No rule for holding back is given, so equal requests go out while the first still waits. A
  // grant then marks the equal ones that are open, and their refusals are told as needless.
  for (const what of taps) client.request(BUY, { _0: what }, iface.a_shop_buy);
  for (const answer of answers) receive(socket, { cmd: BUY, res: answer === 'refused' ? { m: 5 } : {} });
  // Nothing equal is under way when this one is sent, so its refusal must be told, even after an
  // earlier grant.
  client.request(BUY, { _0: taps[0] }, iface.a_shop_buy);
  receive(socket, { cmd: BUY, res: { m: 5 } });
  expect(told).toEqual([...expected, true]);
});

test('the battle service, heartbeats and entering the game may stay silent', () => {
  open();
  client.setTimeoutDuration(60_000);
  const ends = endsOf(BUY);
  for (const route of [undefined, 'toCs', iface.c_account_enterGame]) client.request(BUY, {}, route);
  // Twice the silence that ends an ordinary purchase with code 43, followed by closing the client.
  // Neither may report an end for these three routes.
  clock.advance(20_000);
  client.close();
  expect(ends).toEqual([]);
});

test('a link that is opened by hand is not replaced by an attempt that was waiting', () => {
  client.reConnect();
  const socket = open();
  // Gives the waiting attempt time to run. A second socket in the list would mean that it had
  // replaced the link opened by hand.
  clock.advance(2000);
  expect([opened, client.connected]).toEqual([[socket], true]);
});

test('a silent link beats, is taken for lost and comes back by itself', () => {
  const socket = open();
  clock.advance(3200);
  // One heartbeat has gone out by 3.2 seconds. Without any reply the link is given up by 6.4
  // seconds, and the next socket is asked for only after a further pause, by 7.5 seconds.
  expect(socket.sent.length).toBe(1);
  clock.advance(3200);
  expect(client.connected).toBe(false);
  expect(opened.length).toBe(1);
  clock.advance(1100);
  expect(opened.length).toBe(2);
  // Nobody answers: the connect timer runs out, and the next attempts follow.
  clock.advance(60_000);
  expect(opened.length).toBeGreaterThan(8);
  expect(client.retry_counts).toBeGreaterThan(8);
  // A successful opening sets the count of attempts back to 0.
  open();
  expect([client.connected, client.retry_counts]).toEqual([true, 0]);
});

test.each([
  { what: 'stays, and its silence is noticed later', stands: 5000, readyState: 1, stays: true },
  { what: 'is lost when it was closed meanwhile', stands: 5000, readyState: 3, stays: false },
  { what: 'is lost when the server must have ended it', stands: 30_000, readyState: 1, stays: false },
])('the link of a page that stands still for $stands ms $what', ({ stands, readyState, stays }) => {
  const socket = open();
  clock.advance(3000);
  // The state changes without a call of onclose, so the client has to find out by looking at the
  // socket.
  socket.readyState = readyState;
  clock.step(stands);
  clock.advance(1000);
  expect(client.connected).toBe(stays);
  // Where the link holds, this sign of life starts the silence anew: it lasts 5.5 seconds more and
  // is lost by 7. Where the link was given up, a frame on the old socket must not revive it.
  receive(socket, { cmd: 'heartbeat' });
  clock.advance(5500);
  expect(client.connected).toBe(stays);
  clock.advance(1500);
  expect(client.connected).toBe(false);
});

test('a link that opens while the page stands still is as good as any', () => {
  client.connect();
  const [socket] = opened;
  socket.readyState = 1;
  socket.onopen!(undefined as never);
  // The 40 seconds pass in the very frame in which the link opens, so they must not be taken for
  // silence of the server.
  clock.step(40_000);
  clock.advance(5500);
  expect(client.connected).toBe(true);
});

test('when the computer has slept while it looked for a link, it tries once and goes on', () => {
  client.connect();
  clock.step(9 * HOUR);
  // Nine hours in one jump lead to a single new attempt, not to one for each that could have been
  // made meanwhile.
  expect(opened.length).toBe(2);
  clock.advance(60_000);
  expect(opened.length).toBeGreaterThan(2);
});

test('requests to a closed link fail, and the ends of fights are answered at once', () => {
  const socket = open();
  socket.readyState = 3;
  const answered = vi.fn();
  const ends = endsOf(BUY);
  client.on('cmd_copy_end', answered);
  expect(client.request('cmd_copy_end', null, iface.a_copy_end)).toBe(false);
  expect(client.request(BUY, null, iface.a_shop_buy)).toBe(false);
  // The end of a fight gets an answer in the form of a refusal, with errorId 24, although request
  // gave false. It is not reported as lost, unlike the purchase.
  expect(answered.mock.calls).toEqual([['cmd_copy_end', { cmd: 'cmd_copy_end', errorId: 24 }]]);
  expect(ends).toEqual([[BUY, 'lost']]);
});

test('a player who was thrown out is not connected again', () => {
  receive(open(), { cmd: 'c', res: { code: 22 } });
  client.reConnect();
  clock.advance(60_000);
  // Code 22 has thrown the player out, so even an explicit reConnect asks for no second socket.
  expect(opened.length).toBe(1);
});

test('ten thousand malformed frames change nothing', () => {
  const socket = open();
  const whole = '{"cmd":"cmd_user_update","res":{"code":null,"m":null,"v":{"1":[2,3]}}}';
  for (let i = 0; i < 10_000; i++) {
    const cut = random.whole(0, whole.length - 1);
    const junk = String.fromCharCode(random.whole(32, 126));
    // Replaces a short piece with one character. Some results are still JSON, but a single
    // character can put only one digit in place of the null after code, so 22 and 23 cannot arise
    // and throw the player out.
    const text = whole.slice(0, cut) + junk + whole.slice(cut + random.whole(1, 9));
    socket.onmessage!({ data: text });
  }
  clock.step(1);
  expect(client.connected).toBe(true);
  expect(client.request('heartbeat', null)).toBe(true);
});
