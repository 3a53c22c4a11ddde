/*
 * Exercises the bridges from outside: what they send to the shell or the server, which services
 * they end up with, how the stage and its followers react to a new screen size, and how logins are
 * filled in and kept. Time passes only through `clock`, so whatever is posted or paused waits
 * until a test steps it. The platform, the stage and the clock are shared by all tests and keep
 * their state between them. The setup before each test renews just the silenced log, the list of
 * requests and the server's answer.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { http } from '../../platform/net/http';
import { CheckBox } from '../../platform/controls/CheckBox';
import { TextInput } from '../../platform/controls/TextInput';
import { StageNode } from '../../platform/node/StageNode';
import { dialogs } from '../../platform/screen/dialogs';
import { stage } from '../../platform/stage/Stage';
import { BrowserBridge } from './BrowserBridge';
import { followFit } from './followFit';
import { callHook, platform, usePlatform } from './platform';
import { ShellBridge } from './ShellBridge';
import { StandInShell } from './testing/StandInShell';
import { startBridge } from './startBridge';

const page = { origin: 'https://play.test', host: 'play.test', protocol: 'https:' };
let asked: string[];
/**
 * The text that the server returns for a request. The initial one is no JSON, so `startBridge`
 * reads it as empty settings and does not ask again.
 */
let settings: string;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  asked = [];
  settings = 'no such file';
  http.send = async (address) => {
    asked.push(address);
    return settings;
  };
});

test.each([
  ['ios', 'JSBridge', 'callLogin:', 'callLogin:'],
  ['android', 'zel.JSBridge', 'callLogin', 'callLogin'],
] as const)('the %s shell logs in', (os, className, method, params) => {
  const shell = new StandInShell(os);
  shell.answers.callLogin = { ret: 0, loginIndexId: 3 };
  const heard = vi.fn();
  const bridge = new ShellBridge(shell);
  bridge.login({ type: 1 }, heard);
  expect(shell.calls).toEqual([{ class: className, method, params }]);
  expect(heard).not.toHaveBeenCalled();
  clock.step(1);
  expect(heard).toHaveBeenCalledWith({ ret: 0, loginIndexId: 3 });

  // An answer that cannot be parsed still reaches the listener, as an empty object.
  shell.answers.callLogin = 'out of order';
  bridge.login({ type: 1 }, heard);
  clock.step(1);
  expect(heard).toHaveBeenLastCalledWith({});
});

// Only the last of these reports reaches the shell. Its milliseconds are cut, not rounded:
// 1_700_000_000_999 becomes 1_700_000_000.
test('the shell hears of three events, with the time in seconds', () => {
  const shell = new StandInShell();
  const bridge = new ShellBridge(shell);
  bridge.report('af_patch_complete', {});
  bridge.report('lvlUp');
  bridge.report('lvlUp', { lvl: 7, createTime: 1_700_000_000_999 });
  expect(shell.calls.map((call) => JSON.parse(call.params))).toEqual([
    { op: 'lvlUp', lvl: 7, createTime: 1_700_000_000 },
  ]);
});

// The configuration is assigned after the start, as a finished build does it, and the addresses of
// the page win over the built-in one.
test('settings point a finished build at other services', async () => {
  await startBridge(page);
  platform.config = { network: { loginUrl: '//built.in' }, sslEnable: false };
  const here = '//play.test';
  expect(platform.verPath).toBe('https://play.test');
  expect(platform.config).toEqual({
    network: { loginUrl: here },
    engine: { remoteResUrl: here },
    biUrl: here,
    sslEnable: true,
  });

  // Settings replace the page's own values one by one: the account service and encryption change,
  // while `biUrl` stays at the page's address.
  settings = '{"account":"//other:81","secure":false}';
  await startBridge(page);
  platform.config = {};
  expect(platform.config).toMatchObject({
    network: { loginUrl: '//other:81' },
    biUrl: here,
    sslEnable: false,
  });
  expect(platform.channelId).toBe(platform.LOCAL);
});

/**
 * `fetch` ends in a `TypeError` when the server is out of reach. Only this kind of fault makes
 * `startBridge` ask again.
 */
const LOST = new TypeError('Failed to fetch');
const inApp = { origin: 'null', host: '', protocol: 'file:' };

// With two lost requests the third brings the settings. When all are lost, the first and its ten
// repeats fail and the page's own address remains. A status 404 counts as an answer, so the second
// request is never made. A page from `file:` asks once and has no address of its own to fall back
// on.
test.each([
  { what: 'are lost on their way', from: page, fault: LOST, times: 2, account: '//other' },
  { what: 'are always held back', from: page, fault: LOST, times: Infinity, account: '//play.test' },
  { what: 'do not exist', from: page, fault: new Error('status 404'), times: 2, account: '//play.test' },
  { what: 'lie in an app, where none are', from: inApp, fault: LOST, times: 2, account: undefined },
])('settings that $what', async ({ from, fault, times, account }) => {
  // An address that no case expects shows that the bridge has really been replaced.
  usePlatform(new BrowserBridge({ account: '//before' }));
  http.send = async () => {
    if (times-- > 0) throw fault;
    return '{"account":"//other"}';
  };
  // Awaiting this would never end, since its pauses pass only when the loop below steps the clock.
  void startBridge(from);
  for (let second = 0; second < 11; second++) {
    // Lets the failed request settle first, so that the pause of one second is already on the
    // clock when it is stepped.
    await new Promise(setImmediate);
    clock.step(1000);
  }
  expect(platform.loginUrl).toBe(account);
});

// Encryption is on in both cases, though only the page from the web derives it from its protocol.
test.each([
  ['from the web finds its services there', page, '//play.test'],
  ['of an app waits for its settings', inApp, undefined],
])('a page with a native shell %s', async (_what, from, account) => {
  settings = '{}';
  vi.stubGlobal('nativeShell', new StandInShell());
  await startBridge(from);
  vi.unstubAllGlobals();
  expect([platform.loginUrl, platform.config.sslEnable]).toEqual([account, true]);
});

// Without `biUrl` nothing is sent. The account is escaped, as its `&` would otherwise begin a new
// parameter.
test('steps are traced where a trace service is named', () => {
  const bridge = new BrowserBridge();
  bridge.trace(2, 3);
  expect(asked).toEqual([]);
  bridge.config = { biUrl: '//trace.test' };
  bridge.account = 'a&b';
  clock.now = 5;
  bridge.trace(2, 3);
  expect(asked).toEqual([
    'http://trace.test/step?gameid=0&account=a%26b&serverId=0&tid=2&step=3&taskId=0&time=5&channelId=99999',
  ]);
});

// A hook that returns nothing gives `{ value: undefined }`, which is truthy, so callers can tell
// it from a missing hook.
test('optional members are tested for, and may answer nothing', () => {
  const bridge = new BrowserBridge();
  usePlatform(bridge);
  expect(callHook('fixed_playSound', 'hit')).toBeUndefined();
  Object.assign(bridge, { fixed_playSound: vi.fn(), fixed_HideAdd: (score: number) => `+${score}` });
  expect(callHook('fixed_playSound', 'hit')).toEqual({ value: undefined });
  expect(callHook('fixed_HideAdd', 4)?.value).toBe('+4');
});

test.each([
  ['a browser', () => new BrowserBridge()],
  ['an app', () => new ShellBridge(new StandInShell())],
])('the stage follows the screen of %s, back and forth', (_where, makeBridge) => {
  const bridge = makeBridge();
  stage.alignV = 'bottom';
  usePlatform(bridge);
  bridge.onLoad();
  const header = stage.add(new StageNode());
  followFit(header, ({ above, notch }) => (header.y = notch - above));
  // Gives the mode, the stage's offset, how far the dialogs reach above it, and the header's
  // place.
  const fit = (width: number, height: number): unknown[] => {
    stage.setScreen(width, height);
    clock.step(16);
    clock.step(16);
    return [stage.scaleMode, Math.round(stage.y), Math.round(-dialogs.top), Math.round(header.y)];
  };
  // 360 / 780 is about 0.46 and so below the widest ratio. The 251 pixels of extra height push the
  // stage down, and the header goes up by them less the 90 of the notch, to -161.
  const tall = ['fixedauto', 251, 251, 90 - 251];
  expect(fit(360, 780)).toEqual(tall);
  // 1080 / 1920 is 0.5625, just below the limit of 0.56338. The little extra height stays under
  // the least that counts, so nothing moves and the rest goes to `spareHeight`.
  expect(fit(1080, 1920)).toEqual(['fixedauto', 0, 0, 0]);
  // Below the menus the field would show.
  expect(stage.height - stage.spareHeight).toBe(stage.designHeight);
  // A ratio of 0.75 is too wide, so the whole design is shown with bars at its sides.
  expect(fit(1536, 2048)).toEqual(['showall', 0, 0, 0]);
  expect(fit(360, 780)).toEqual(tall);
  const notch = 44;
  // A height given once must outlast later changes of the screen, hence the detour over another
  // size before it is looked at again.
  bridge.fixedScreen(notch);
  fit(1080, 1920);
  expect(fit(360, 780)).toEqual(['fixedauto', 251, 251, notch - 251]);
});

// A follower's listener holds its node, so a destroyed node can be collected only after
// `followFit` has run again and dropped it.
test('whoever is gone is forgotten when the next one follows the screen, and the others keep their order', async () => {
  const told: string[] = [];
  const follow = (name: string): WeakRef<StageNode> => {
    const node = stage.add(new StageNode());
    followFit(node, () => told.push(name));
    return new WeakRef(node);
  };
  follow('first');
  const gone = follow('gone');
  follow('second');
  gone.deref()!.destroy();
  follow('last');
  // Until then it is held by this turn.
  await wait(0);
  // The flag works only for contexts made after it is set, so the collector is fetched from a new
  // one.
  setFlagsFromString('--expose_gc');
  (runInNewContext('gc') as () => void)();
  expect(gone.deref()).toBeUndefined();
  // Each follower was already placed once when it was added. Only the calls after the resize count
  // here.
  told.length = 0;
  stage.setScreen(360, 780);
  clock.step(16);
  expect(told).toEqual(['first', 'second', 'last']);
});

const formWith = (account: string, password: string, ticked = true) =>
  Object.assign(new StageNode(), {
    m_txt_Account: Object.assign(new TextInput(), { text: account }),
    m_txt_Password: Object.assign(new TextInput(), { text: password }),
    m_ckb_Remember: Object.assign(new CheckBox(), { selected: ticked }),
  });

test("the browser's password manager fills in the login and is offered one that has worked, if that is ticked", async () => {
  const kept: unknown[] = [];
  // A constructor that returns an object yields that object from `new`, so `kept` holds the plain
  // logins. An arrow function could not be used with `new`.
  vi.stubGlobal('PasswordCredential', function (login: object) {
    return login;
  });
  vi.stubGlobal('navigator', {
    credentials: {
      get: () => Promise.resolve({ id: 'mo', password: 'secret' }),
      store: (login: object) => Promise.resolve(kept.push(login)),
    },
  });
  const enter = async (form: ReturnType<typeof formWith>, type = '', name = ''): Promise<string> => {
    const bridge = new BrowserBridge();
    bridge.fixed_showSwithch(form);
    form.m_txt_Account.type(name || form.m_txt_Account.text);
    form.m_txt_Password.text ||= type;
    // Two turns take the found login through `find` and its `then`, which posts to the clock. The
    // step after them writes it into the form.
    await Promise.resolve();
    await Promise.resolve();
    clock.step(16);
    bridge.report('enterGame');
    // The second report must not offer the login again: `kept` has each one once.
    bridge.report('enterGame');
    return form.m_txt_Password.text;
  };
  expect(await enter(formWith('', ''))).toBe('secret');
  expect(await enter(formWith('bo', ''), 'typed')).toBe('typed');
  // The player has begun to write a name, so the found login must not overwrite it, and without a
  // password there is nothing to keep.
  const half = formWith('bo', '');
  expect([await enter(half, '', 'a'), half.m_txt_Account.text]).toEqual(['', 'a']);
  await enter(formWith('bo', 'other', false));
  expect(kept).toEqual([
    { id: 'mo', password: 'secret' },
    { id: 'bo', password: 'typed' },
  ]);
  const isOffered = (): boolean => {
    const form = formWith('', '');
    new BrowserBridge().fixed_showSwithch(form);
    return form.m_ckb_Remember.visible;
  };
  // `top` now differs from `self`, as in a frame. This has to be looked at while
  // `PasswordCredential` is still there, or its absence alone would hide the box.
  vi.stubGlobal('top', {});
  const inFrame = isOffered();
  vi.unstubAllGlobals();
  expect([inFrame, isOffered()]).toEqual([false, false]);
});
