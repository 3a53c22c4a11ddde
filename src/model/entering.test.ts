/*
 * Plays the way from login into the game, and back into it after a loss, against fake services and
 * a clock that the tests move by hand. A Player issues the commands and tries again when refused,
 * a TestGame collects the messages, and the faults queued in services name what goes wrong at
 * which step. Each test starts with a new game, new services and a new player, and time moves
 * through pass or clock.step.
 */
import type { AnswerTo } from '../core/model/answers';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ClientStateType, GameEvent } from '../defs/enums/app';
import { id_c_msgCode } from '../defs/tables/rowIds';
import { clock } from '../platform/clock/Clock';
import { files } from '../platform/files/Files';
import { storage } from '../platform/store/storage';
import { MemoryFiles } from '../platform/testing/MemoryFiles';
import { Game } from '../core/app/Game';
import type { Message, MessageOrder } from '../core/app/Message';
import { PICTURES, type PictureList, usePictureList } from '../core/app/pictureList';
import { BrowserBridge } from '../core/bridge/BrowserBridge';
import { usePlatform } from '../core/bridge/platform';
import { ShellBridge } from '../core/bridge/ShellBridge';
import { StandInShell } from '../core/bridge/testing/StandInShell';
import { type Fault, FakeServices, type Step } from '../core/login/testing/FakeServices';
import { battles } from '../core/login/comeBack';
import { cmdDispather } from '../core/model/CmdDispatcher';
import { exeCmd, getEntityInfo } from '../core/model/commands';
import { SocketEvent, type WsClient } from '../core/net/WsClient';
import { registerModels } from './models';

/** The application as far as entering needs it. */
class TestGame extends Game {
  readonly boxes: Message[] = [];

  protected override initNetwork(): void {
    const { client } = this;
    client.on(SocketEvent.open, () => client.emit('cmd_net_connect'));
    client.on(SocketEvent.close, () => {
      // The state changes before the event, so whoever hears of the disconnection already finds
      // the game left.
      this.clientState = ClientStateType.cst_notInGame;
      client.emit('cmd_net_disconnect');
    });
    client.on(SocketEvent.error, (_client: WsClient, cmd: string, errorId: number) =>
      this.error({ id: errorId }, { cmd, errorId }),
    );
  }

  override error(_message: unknown, command?: { cmd: string; errorId: number }): void {
    // Emitted under the name of the command's answer, an error reaches the handler that waits for
    // that command.
    if (command) cmdDispather.emit(`on_${command.cmd}`, command.cmd, command);
  }

  override msgBox(message: string | Message): void {
    this.boxes.push(message as Message);
  }
}

/** A start scene whose player presses again whatever he may. */
class Player {
  readonly refusals: unknown[] = [];
  entered = 0;
  /**
   * Counts repeats, not attempts: login and enter share it, and 1 allows two attempts in all.
   */
  tries = 5;

  constructor(public password: string) {}

  login(): void {
    exeCmd('cmd_account_Login', { account: 'mo', password: this.password, type: 1 }, this);
  }

  on_cmd_account_Login(answer: object | null): void {
    if (answer) return this.enter();
    this.refusals.push(answer);
    if (this.tries-- > 0) this.login();
  }

  enter(): void {
    exeCmd('cmd_account_EnterGame', undefined, this);
  }

  on_cmd_account_EnterGame(answer: AnswerTo<'cmd_account_EnterGame'>): void {
    if (answer.errorId === undefined && answer.status) {
      this.entered++;
      return;
    }
    this.refusals.push(answer);
    if (this.tries-- > 0) this.enter();
  }
}

let services: FakeServices;
let game: TestGame;
let player: Player;
const log = vi.spyOn(console, 'log');

beforeEach(() => {
  log.mockClear().mockImplementation(() => {});
  clock.now = 1_700_000_000_000;
  services = new FakeServices();
  usePlatform(new BrowserBridge());
  // The dispatcher outlives a test, so it is cleared before the models register and a new game is
  // built.
  cmdDispather.off();
  registerModels();
  game = new TestGame();
  game.config = { network: { loginUrl: '//account.test' } };
  game.run();
  player = new Player(services.password);
});

afterEach(() => {
  game.client.close();
  game.client.dtor();
});

async function pass(seconds: number): Promise<void> {
  // A second is 20 steps of 50 ms, with room for the answers after each step; pass(0.05) is a
  // single step.
  for (let i = 0; i < seconds * 20; i++) {
    clock.step(50);
    // The answers of services come through promises.
    for (let turn = 0; turn < 6; turn++) await Promise.resolve();
  }
}

const inGame = (): boolean => game.clientState === ClientStateType.cst_inGame;

test('a player logs in and enters; secrets are neither stored nor logged', async () => {
  player.login();
  await pass(1);
  expect([inGame(), player.entered, player.refusals]).toEqual([true, 1, []]);
  expect(services.calls).toEqual([{ route: 'h.a.a', args: { _0: 'mo', _1: 'p&ss #1+', _2: 99999 } }]);
  expect(services.link.address).toBe('ws://game.test:81/?vKey=verify-key');
  expect(services.frames[0]).toEqual({
    cmd: 'cmd_account_EnterGame',
    iface: 'c.a.a',
    args: { _0: 7, _1: 'login-key', _2: 31, _3: 30 },
  });
  expect(Game.getEntity('userEntity').get(4)).toBe('Mo');
  expect(storage.get('ZEL_LOCAL_LOGIN')).toBe('{"account":"mo"}');
  // Everything logged during the test is searched, whichever call or argument holds it.
  const said = JSON.stringify(log.mock.calls);
  for (const secret of ['p&ss', 'login-key', 'verify-key']) expect(said).not.toContain(secret);
});

const steps: Step[] = ['login', 'open', 'enter', 'done'];
const faults: Fault[] = ['cut', 'silent', 'late', 'garbled', 'refused'];
/**
 * Four steps with five faults make 20 cases, grouped by step: the first five all concern 'login'.
 */
const cases = steps.flatMap((step) => faults.map((fault) => [step, fault] as const));

test.each(cases)('"%s" is %s: the player still gets in', async (step, fault) => {
  services.faults.push([step, fault]);
  player.login();
  await pass(30);
  // An empty queue shows that the fault was used up; otherwise the test could pass without it.
  expect(services.faults).toEqual([]);
  expect([inGame(), player.entered]).toEqual([true, 1]);
});

// The slice drops the five cases of 'login' and keeps 'open', 'enter' and 'done'.
test.each(cases.slice(5))(
  'after a loss "%s" is %s: the game goes on or offers to start anew',
  async (step, fault) => {
    player.login();
    await pass(1);
    const heard: string[] = [];
    // Listening starts after the first entry, so the list holds what the return alone sets off.
    game.on(GameEvent.evt_loginSucc, () => heard.push('login'));
    battles.comeBack = () => heard.push('field');
    services.faults.push([step, fault]);
    services.cut();
    await pass(30);
    expect(services.faults).toEqual([]);
    // A refusal ends in exactly one box with a callback. After any other fault the player is in
    // the game again, with one login and then one return to the field.
    if (fault === 'refused') {
      expect(game.boxes.map((box) => typeof box.cb)).toEqual(['function']);
    } else {
      expect([inGame(), heard]).toEqual([true, ['login', 'field']]);
    }
  },
);

test('an open page asks once for each update whether it may reload, also when it has waited on the start scene', async () => {
  const edition = (tables: string): PictureList => ({ density: 1, pages: {}, sizes: {}, tables });
  const contents = { [PICTURES]: edition('one') };
  files.source = new MemoryFiles(contents);
  usePictureList(() => {});
  await pass(1);
  // Declines at once through the callback, so the page keeps running and can be asked again later.
  const error = vi.spyOn(game, 'error').mockImplementation((order) => {
    (order as MessageOrder).cb?.('cancel');
  });
  const asked: number[] = [];
  const enter = [() => player.login(), ...Array.from({ length: 4 }, () => () => services.cut())];
  // The first round logs in, the other four cut the link. The counts are cumulative: 'two' asks
  // once and its repeat adds nothing, so two, two, three, three, four give 1, 1, 2, 2, 3.
  for (const [i, tables] of ['two', 'two', 'three', 'three', 'four'].entries()) {
    contents[PICTURES] = edition(tables);
    enter[i]();
    await pass(30);
    asked.push(
      error.mock.calls.filter(([order]) => (order as MessageOrder).id === id_c_msgCode.protocolError).length,
    );
  }
  expect(asked).toEqual([1, 1, 2, 2, 3]);
});

test('a page that stands still while its link opens gets in without another try', async () => {
  player.login();
  // Goes on in single steps of 50 ms, to stop as soon as the first link exists.
  while (services.links.length === 0) await pass(0.05);
  clock.step(50);
  // One jump of 12 seconds, in place of 240 small steps, lets the timers of that span fall due
  // with no promises handled in between.
  clock.step(12_000);
  await pass(1);
  expect([inGame(), player.refusals]).toEqual([true, []]);
});

test.each([12, 45])(
  'a busy server that answers after %i s lets the player in, and in again',
  async (seconds) => {
    services.lateness = seconds * 1000;
    const late = Array.from({ length: 4 }, () => ['enter', 'late'] as const);
    for (const begin of [() => player.login(), () => services.cut()]) {
      // Replaces whatever the queue still holds, so both rounds, the login and the return, begin
      // with four late answers.
      services.faults.splice(0, Infinity, ...late);
      begin();
      await pass(1);
      expect(inGame()).toBe(false);
      await pass(140);
      expect(inGame()).toBe(true);
    }
  },
);

test('whoever gets malformed answers waits no longer than before for the next one', async () => {
  const garbled = Array.from({ length: 3 }, () => ['enter', 'garbled'] as const);
  services.faults.push(...garbled, ['enter', 'silent']);
  player.login();
  await pass(15);
  expect([services.faults, inGame()]).toEqual([[], true]);
});

test('the start scene gets its controls back though links open and fall silent again and again', async () => {
  services.faults.push(['enter', 'silent']);
  // One repeat gives two attempts, hence the two refusals expected at the end.
  player.tries = 1;
  player.login();
  await pass(9);
  // Busy until now, the server falls silent altogether.
  services.isSilent = true;
  await pass(40);
  expect([player.refusals.length, game.clientState]).toEqual([2, ClientStateType.cst_auth]);
});

test('a new player of a channel is reported twice, and his ticket is handed on', async () => {
  const shell = new StandInShell();
  shell.answers.callLogin = { ret: 0, sdkData: { id: 'x' }, loginIndexId: 2 };
  const bridge = new ShellBridge(shell);
  const onEnter = vi.fn((_player: object, answer: (entered: object) => void) => answer({ token: 't' }));
  usePlatform(Object.assign(bridge, { onEnter }));
  services.newUser = 1;
  const answered = vi.spyOn(player, 'on_cmd_account_Login');
  player.login();
  await pass(1);
  expect(answered.mock.lastCall![0]).toMatchObject({ isNew: true });
  expect(services.calls).toEqual([
    { route: 'h.a.a1', args: { _0: 17, _1: { id: 'x', chid: 'android' }, _3: 2 } },
  ]);
  // The first call to the shell is left out; the rest are the reports.
  const reports = shell.calls.slice(1).map((call) => JSON.parse(call.params) as object);
  const common = { serverId: 31, serverName: 'Ember', userId: 70, lvl: 9, viplvl: 0, guildPosition: '' };
  // Exactly two entries in this order are required, though each may have further fields.
  expect(reports).toMatchObject([
    { op: 'createRole', ...common },
    { op: 'enterGame', ...common },
  ]);
  expect(onEnter.mock.lastCall![0]).toEqual({ serverId: 30 });
  expect(services.frames).toContainEqual({
    cmd: 'cmd_user_onEnterCheck',
    iface: 'a.u.p2',
    args: { _0: 't' },
  });
});

test('a refused login says why, unless nobody has asked for it', async () => {
  // No listener is given here, and the failure stays without a box; a failed login with the player
  // as listener brings one below.
  exeCmd('cmd_account_Login', { type: 1 });
  await pass(1);
  expect(game.boxes).toEqual([]);
  Object.assign(player, { password: 'wrong', tries: 0 });
  player.login();
  await pass(1);
  expect([game.boxes, player.refusals]).toEqual([['账号或密码不对'], [null]]);
});

test('registration wants two equal passwords, and leads into the game', async () => {
  const answered = vi.fn(() => player.enter());
  const register = (confimPwd: string): void =>
    exeCmd(
      'cmd_account_Register',
      { account: 'mo', password: 'a', confimPwd, channelId: 99999 },
      {
        on_cmd_account_Register: answered,
      },
    );
  // Unequal passwords are stopped before any service is called, as the empty list of calls shows.
  register('b');
  await pass(1);
  expect([services.calls, game.boxes]).toEqual([[], ['两次输入的密码不一样']]);
  register('a');
  await pass(1);
  expect(services.calls).toEqual([{ route: 'h.a.c', args: { _0: 'mo', _1: 'a', _2: 99999 } }]);
  expect([answered.mock.calls.length, inGame()]).toEqual([1, true]);
});

test.each([
  { who: 'a banned player', status: 2, isClose: 0, refusals: [null] },
  { who: 'a player before a closed server', status: 0, isClose: 1, refusals: [{ errorId: 1160 }] },
  { who: 'a white-listed player before a closed server', status: 3, isClose: 1, refusals: [] },
])('$who', async ({ status, isClose, refusals }) => {
  services.account[6] = status;
  services.server[14] = isClose;
  // Without repeats, a refusal is recorded once and the box count stays comparable.
  player.tries = 0;
  player.login();
  await pass(1);
  expect(player.refusals).toEqual(refusals);
  // Every refusal goes with one box, and only a case without refusals ends in the game.
  expect([game.boxes.length, inGame()]).toEqual([refusals.length, refusals.length === 0]);
});

test('servers come in groups of twenty, and one is chosen by its id', async () => {
  services.account[6] = 3;
  services.serverCount = 45;
  // Keeps the player out of the game: his own handler would go on to enter.
  player.on_cmd_account_Login = () => {};
  player.login();
  await pass(1);
  // Returns the first value published, so that the mock's results are the bare values.
  const publish = vi.fn((values: Record<string, unknown>) => Object.values(values)[0]);
  Game.getEntity('serverInfoEntity').watch(publish, undefined, [1000, 1001, 1002, 1003]);
  // Field 12 is ten times the id, so that the stored 20 cannot be mistaken for the 2 stored beside
  // it.
  const servers = [1, 2].map((id) => ({ 1: id, 2: `S${id}`, 12: id * 10, 13: id }));
  services.answers['h.s.a'] = servers;
  getEntityInfo('serverInfoEntity', 'cp_serverGroup');
  getEntityInfo('serverInfoEntity', 'cp_selectedList', { index: 2 });
  exeCmd('cmd_serverInfo_choose', { serverId: 2 });
  await pass(1);
  // Choosing the same server twice must publish it once: exactly three results are expected below.
  exeCmd('cmd_serverInfo_choose', { serverId: 2 });
  await pass(1);
  expect(services.calls.at(-1)).toEqual({ route: 'h.s.a', args: { _0: 1, _1: 2 } });
  // 45 servers fill two groups and begin a third, which is still given as 41 to 60. Groups run
  // from the last down, and the servers within one are turned round as well.
  expect(publish.mock.results.map((result) => result.value as unknown)).toEqual([
    [
      { index: 2, start: 41, end: 60 },
      { index: 1, start: 21, end: 40 },
      { index: 0, start: 1, end: 20 },
    ],
    servers.toReversed(),
    servers[1],
  ]);
  expect([storage.get('ZEL_SERVER_ID'), storage.get('ZEL_SERVER_IDXID')]).toEqual([
    '{"ZEL_SERVER_ID":20}',
    '{"ZEL_SERVER_IDXID":2}',
  ]);
});

test('the newest notice stands first among those for the login, once', async () => {
  player.login();
  await pass(1);
  const publish = vi.fn();
  Game.getEntity('noticeEntity').watch(publish, undefined, 1000);
  services.push('cmd_notice_getList', {
    v: [
      { 1: 5, 7: 2 },
      { 1: 6, 7: 3 },
    ],
  });
  // 6 is already in the list and 9 comes twice, yet each must appear once.
  for (const id of [9, 6, 9]) services.push('cmd_notice_getNewOne', { v: { 1: id, 7: 1 } });
  await pass(1);
  exeCmd('cmd_notice_getTypeNotice', { type: 3 });
  await pass(1);
  // 5 is absent, since its field 7 is 2 and type 3 was asked for. The pushed 9 arrives with 1
  // there and is listed with 3.
  expect(publish.mock.lastCall![0]).toEqual({
    1000: [
      { 1: 9, 7: 3 },
      { 1: 6, 7: 3 },
    ],
  });
});
