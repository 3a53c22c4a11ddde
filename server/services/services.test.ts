/*
 * Runs the web server and all services in this process and talks to them as clients would: through
 * a whole headless client, through bare links, or through plain HTTP and sockets. Each test gets
 * its own folder of saves, and `start` and `stop` can be called within a test to play a restart.
 * Tests also reach into `services` to look at players, plan mishaps or fill limits. The server's
 * time comes from the variable `now`, which a test may replace while the services run.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { json } from 'node:stream/consumers';
import { WebSocket } from 'ws';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Game } from '../../src/core/app/Game';
import { presenters } from '../../src/core/app/presenters';
import { localStore } from '../../src/core/base/localStore';
import { LocalKeys } from '../../src/defs/consts/storage';
import type { ServerInfo } from '../../src/core/login/records';
import { BossBattleType } from '../../src/defs/enums/battle';
import { prop_UserEntity as user } from '../../src/defs/models/userEntity';
import { iface } from '../../src/defs/protocol/iface';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../src/defs/tables/rowIds';
import { clock } from '../../src/platform/clock/Clock';
import { HOUR } from '../../src/rules/time/serverDays';
import { seenOf } from '../features/user/offline';
import { openSaves } from '../saves/openSaves';
import { HeadlessClient } from '../testing/HeadlessClient';
import { sinceMorning } from '../testing/morning';
import { PlainLink } from '../testing/PlainLink';
import { WebServer } from '../web/WebServer';
import { type Services, startServices } from './startServices';

let folder: string;
let web: WebServer;
let services: Services;
let port: number;
let client: HeadlessClient;
let now: () => number;

async function start(): Promise<void> {
  web = new WebServer();
  // The wrapping arrow reads `now` at each call; passing `now` itself would fix the clock that was
  // set at the start.
  services = startServices(web, { saves: await openSaves(folder), seed: 1, now: () => now() });
  // Port 0 lets the system choose a free one. The chosen port is kept, so a second `start` listens
  // where the client looks for the server.
  port = await web.listen(port);
}

async function stop(): Promise<void> {
  await services.close();
  await web.close();
}

beforeEach(async () => {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  presenters.fly = presenters.box = () => {};
  folder = mkdtempSync(join(tmpdir(), 'services-'));
  port = 0;
  now = sinceMorning;
  await start();
  client = new HeadlessClient(port);
});

afterEach(async () => {
  client.close();
  await stop();
  rmSync(folder, { recursive: true });
});

/**
 * Reads the client's own model, so these values have come over the link and through its handling
 * of pushes.
 */
const mine = <T>(key: number): T => Game.getEntity('userEntity').get<T>(key)!;

test('a new player enters, and comes back by itself when the services start again', async () => {
  await client.enter('Register', '小月');
  expect(mine(user.combat)).toBeGreaterThan(0);
  expect(mine(user.equipBag)).toEqual({ 1: [111001, [], expect.any(Number), 0] });
  // Emptied so that only the frames of the next request are compared. Their order counts: the
  // changes of bag and user arrive before the answer.
  client.frames.length = 0;
  await client.ask('a_user_changeName', { name: 'Moon' });
  const heard = client.frames.map(({ cmd }) => cmd).filter((cmd) => /^(ask|cmd_bag|cmd_user)/.test(cmd));
  expect(heard).toEqual(['cmd_bag_itemChange', 'cmd_user_update', 'ask 1']);

  // Meanwhile another tab has chosen another server.
  localStore.set(LocalKeys.serverId, 1);
  await stop();
  await start();
  // Moves the client's clock on, so that its wait before connecting again need not pass in real
  // time.
  clock.advance(7500, 100);
  await client.until(() => client.inGame);
  // The name still begins with `S26`, so the client went back to its own server and not to the one
  // stored by the other tab.
  expect([mine(user.nickName), mine(user.loginDays)]).toEqual(['S26.Moon', 1]);
});

test('a refused request changes nothing', async () => {
  await client.enter('Register', 'mo');
  // What the models ask after entering makes the features' first records; one answer later all of it is done.
  let frames = 0;
  await client.until(() => ++frames > 60, 17);
  await client.ask('a_user_changeName', { name: '' });
  const before = JSON.stringify(services.players.find(1001, 26)!.state);
  // Empty, markup, a dot, 13 characters, letters that show as blanks, and values that are no text:
  // each has to be refused.
  for (const name of ['', '<b>', 'a.b', 'x'.repeat(13), '\u3164', 'mo\uFFA0', 7, null]) {
    expect(await client.ask('a_user_changeName', { name })).toHaveProperty('m');
  }
  expect(JSON.stringify(services.players.find(1001, 26)!.state)).toBe(before);
});

// The second login writes the name in capitals and still reaches the same account, so names are
// compared without regard to case.
test('whoever enters later throws the earlier one out', async () => {
  await client.enter('Register', 'mo');
  const later = new HeadlessClient(port);
  await later.enter('Login', 'MO');
  expect(client.frames.at(-1)).toMatchObject({ res: { code: code.loggedInOtherDevice } });
  expect([client.app.client.connected, later.inGame]).toEqual([false, true]);
  later.close();
});

test('a server that falls silent is left, and found again', async () => {
  await client.enter('Register', 'mo');
  // Silence without end for every command: the client has to notice by itself that no answers
  // come, since nothing closes the link.
  services.mishaps.plan('*', 'silence', Infinity);
  await client.until(() => !client.inGame, 50);
  services.mishaps.clear();
  await client.until(() => client.inGame, 50);
});

test('a link that outlives a sleep of the machine is ended, and nothing more is heard on it', async () => {
  const link = await PlainLink.open(port, services, 'mo');
  await link.enter();
  // A copy, because the record may be changed in place and would then equal itself whatever
  // happened.
  const seen = { ...seenOf(services.players.find(1001, 26)!) };
  // `Date.now` leaps nine hours while the link stays open, as after a sleep. Both requests end
  // with 1006, the code of a connection closed without a closing frame, and the time when the
  // player was last seen stays as it was.
  const sleep = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 9 * HOUR);
  onTestFinished(() => sleep.mockRestore());
  const answers = [link.ask('a_user_heartbeat'), link.ask('a_user_heartbeat')];
  expect(await Promise.all(answers)).toEqual([{ code: 1006 }, { code: 1006 }]);
  expect(seenOf(services.players.find(1001, 26)!)).toEqual(seen);
});

/**
 * Gives only `m`, so null means success. A text is sent as it stands, which lets a test send
 * broken JSON.
 */
const ask = async (route: string, args: unknown): Promise<number | null> => {
  const sent = encodeURIComponent(typeof args === 'string' ? args : JSON.stringify(args));
  const answer = await fetch(`http://localhost:${port}/?r=${route}&a=${sent}&c=0`);
  return ((await answer.json()) as { m: number | null }).m;
};

test('who comes new does not wait for all that others have asked', async () => {
  // 300 steps of 2 ms are 600 ms of work. A turn starts steps for 5 ms, so about three fit into
  // each, and new connections come in between. If all steps ran in one go, none would be left when
  // the 20 requests are answered.
  let left = 300;
  for (let i = 0; i < left; i++) {
    services.game.turns.add(() => {
      for (const end = performance.now() + 2; performance.now() < end;);
      left--;
    });
  }
  await Promise.all(Array.from({ length: 20 }, () => fetch(`http://localhost:${port}/info`)));
  expect(left).toBeGreaterThan(0);
});

test('the account service says no', async () => {
  const { h_account_register: register, h_account_login: login, h_account_loginBySdk: channel } = iface;
  const list = iface.h_serverInfo_getServerList;
  // The password holds `&`, `#`, `+` and a blank, which would be cut or changed in the query if
  // they were not encoded. The third request adds a blank to the name, which is trimmed.
  expect(await ask(register, { _0: 'mo', _1: 'p&ss #1+' })).toBe(null);
  expect(await ask(login, { _0: 'mo', _1: 'p&ss #1+' })).toBe(null);
  expect(await ask(login, { _0: 'mo ', _1: 'p&ss #1+' })).toBe(null);
  // `__proto__` and `constructor` exist on ordinary objects, so a careless lookup would find
  // something under them; they must count as an unknown account and an unknown route.
  const cases = [
    [register, { _0: 'Mo ', _1: 'x' }, code.regHasUser],
    [register, { _0: '../mo', _1: 'x' }, code.accountLengthNotCorrect],
    [register, { _0: 'mia', _1: '' }, code.pwdLengthNotCorrect],
    [login, { _0: 'mo', _1: 'p&ss #1' }, code.loginFalse],
    [login, { _0: '__proto__', _1: 'x' }, code.loginFalse],
    [login, { _0: ['mo'], _1: 'x' }, code.paramsError],
    [login, '{"_0":', code.paramsError],
    [list, { _1: -1 }, code.paramsError],
    [channel, { _0: 17, _1: { id: 'mo' } }, code.loginFalse],
    ['constructor', {}, code.noOpenNow],
  ] as const;
  // The arguments stand on both sides so that a failure shows which case it was.
  for (const [route, args, refusal] of cases) expect([args, await ask(route, args)]).toEqual([args, refusal]);
  // Tries are counted in spans of time, and none may begin among these.
  const time = now();
  now = () => time;
  // 50 requests at one moment exceed the 40 allowed, so both outcomes must occur.
  const tries = await Promise.all(Array.from({ length: 50 }, () => ask(list, { _1: 0 })));
  expect(new Set(tries)).toEqual(new Set([null, code.tooFrequently]));
});

test.each([
  ['game.example', ['game.example', '']],
  ['game.example:8443', ['game.example', 8443]],
  ['[::1]', ['[::1]', '']],
])('whoever finds the services at %s plays there', async (host, address) => {
  // `get` is used because the test must choose the `host` header while it still connects to the
  // local port. A host without a port is to come back with an empty text, not with 0.
  const query = new URLSearchParams({ r: iface.h_serverInfo_getServerList, a: '{"_1":0}' });
  const answer = await new Promise<IncomingMessage>((done) => {
    get({ port, path: `/?${query.toString()}`, headers: { host } }, done);
  });
  const { v } = (await json(answer)) as { v: ServerInfo[] };
  const { host: name, port: gate } = dsConsts.ServerInfoEntity;
  expect([v[0][name], v[0][gate]]).toEqual(address);
});

test('whoever registers again because no answer came is let in, whichever of his tries comes last', async () => {
  const { accounts } = services;
  // Both registrations run at once with the same name and password, and both must succeed, as when
  // a client repeats a request whose answer was lost.
  const [account, again] = await Promise.all([1, 2].map(() => accounts.register('mo', 'secret')));
  const keys = await accounts.giveKeys(again);
  // Keys are given a second time and the result is dropped: the link below uses the first ones,
  // which must still be good.
  await accounts.giveKeys(account);
  const link = await PlainLink.connect(port, account.id, keys);
  expect(await link.enter()).toHaveProperty('v');
  // Now it is somebody's.
  expect(await ask(iface.h_account_register, { _0: 'mo', _1: 'secret' })).toBe(code.regHasUser);
});

test('the game lets nobody in who may not', async () => {
  await client.enter('Register', 'mo');
  const { accountId, loginKey } = Game.getEntity('accountEntity');
  // `change` is spread last, so each call spoils one field of an otherwise valid request. Server 7
  // is the closed one, and 99 lies beyond the 26 that exist.
  const enter = (change: object): Promise<unknown> =>
    client.ask('c_account_enterGame', { accountId, loginKey, serverId: 1, ...change });
  expect(await enter({ loginKey: 'x' })).toMatchObject({ m: code.noLogin });
  expect(await enter({ accountId: 1002 })).toMatchObject({ m: code.noLogin });
  expect(await enter({ serverId: 7 })).toMatchObject({ m: code.serverMaintain });
  expect(await enter({ serverId: 99 })).toMatchObject({ m: code.selectServer });
  // Set in the services' memory, after the other cases, because from here on the account is locked
  // out.
  services.accounts.get(accountId!)!.status = 1;
  expect(await enter({})).toMatchObject({ m: code.accountLockout });
});

test('nobody begins players without end, and whoever has one is let in', async () => {
  const time = now();
  now = () => time;
  const link = await PlainLink.open(port, services, 'mo');
  await link.enter();
  const { newcomers } = services.game;
  // Uses up the limit for new players from this address; the clock stands still, so no new span
  // can begin. Entering server 1 would begin a player and is refused, while the one on server 26
  // is let in.
  while (newcomers.allows('127.0.0.1', time));
  expect(await link.enter(1)).toMatchObject({ m: code.tooFrequently });
  expect(await link.enter()).toHaveProperty('v');
});

test('whoever enters another server on the same link has left the first', async () => {
  const [mo, mia] = await Promise.all(['mo', 'mia'].map((name) => PlainLink.open(port, services, name)));
  const enterCity = async (link: PlainLink): Promise<void> => {
    await link.enter();
    // Sets the level of all players on the server directly, to spare the test from playing up to
    // it.
    for (const player of services.players.all()) player.user[dsConsts.UserEntity.lvl] = 24;
    link.socket.send(
      JSON.stringify({ cmd: 'syncEnter', args: { mapType: BossBattleType.city, posArr: [] } }),
    );
    await link.beat();
  };
  await enterCity(mo);
  // Mo is in the city of server 26 when he enters server 1 on the same link. Mia, who comes to
  // that city next, must find nobody there.
  await mo.enter(1);
  await enterCity(mia);
  expect(mia.frames.find(({ bcmd }) => bcmd === 'syncEnter')).toMatchObject({ res: { v: { userList: [] } } });
});

test('a link that asks and never reads is ended', async () => {
  const link = await PlainLink.open(port, services, 'mo');
  await link.enter();
  // Long answers fill the link sooner, and cost less than many.
  for (const { user: record } of services.players.all())
    record[dsConsts.UserEntity.nickName] = 'mo'.repeat(1_000_000);
  let time = now();
  // Each reading moves the time on by 100 ms, so that limits by time do not refuse the many
  // requests before the link has filled.
  now = () => (time += 100);
  // `pause` stops the reading, so answers pile up on the server's side. Without a listener, an
  // error from the cut connection would be thrown and fail the test.
  link.socket.on('error', () => {}).pause();
  const askMore = (): number => {
    // The promises are dropped because their answers are not read; each poll adds up to 20 more
    // requests until the link is no longer open.
    for (let i = 0; i < 20 && link.socket.readyState === WebSocket.OPEN; i++) void link.enter();
    return link.socket.readyState;
  };
  await expect.poll(askMore, { interval: 10 }).not.toBe(WebSocket.OPEN);
});

test.each([
  ['http://localhost:5173', 'open'],
  ['https://elsewhere.example', 'error'],
])('a socket from a page at %s: %s', async (origin, outcome) => {
  const link = new WebSocket(`ws://localhost:${port}/`, ['perMessageDeflate'], { origin });
  // The first event settles the promise, and later ones change nothing.
  const heard = new Promise((done) => ['open', 'error'].map((event) => link.on(event, () => done(event))));
  expect(await heard).toBe(outcome);
});

// In order: no JSON, no object, a command that is no text, a binary frame, a command of 200
// characters, and arguments of 70,000.
test.each([
  ['no JSON'],
  ['[]'],
  ['{"cmd":1}'],
  [Buffer.from('{}')],
  [`{"cmd":"${'x'.repeat(200)}"}`],
  [`{"cmd":"x","args":"${'x'.repeat(70_000)}"}`],
])('a broken frame ends its connection, and only that (%#)', async (frame) => {
  await client.enter('Register', 'mo');
  const link = new WebSocket(`ws://localhost:${port}/?vKey=x`, ['perMessageDeflate']);
  const closed = new Promise((done) => link.on('close', done));
  link.on('open', () => link.send(frame));
  await closed;
  // The client has its own connection to the same server and must still be answered after the
  // other one was ended.
  expect(await client.ask('a_user_heartbeat')).toHaveProperty('v');
});
