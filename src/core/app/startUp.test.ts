/*
 * Starts the game against services that fail for a while, and measures in simulated seconds how
 * long it takes to find them; then checks that saved sound settings win over loaded ones. A start
 * runs on its own while a loop moves the clock, and both share the current second, which decides
 * whether a request fails. The version number 7 comes only from the services, so seeing it in the
 * platform means that they were reached.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { http } from '../../platform/net/http';
import { SILENT, sound } from '../../platform/sound/SoundPlayer';
import { BrowserBridge } from '../bridge/BrowserBridge';
import { platform, usePlatform } from '../bridge/platform';
import { startBridge } from '../bridge/startBridge';
import { StandInShell } from '../bridge/testing/StandInShell';
import { GameSound } from './GameSound';
import { loadStartConfig, saveConfig } from './startUp';

const web = { origin: 'https://play.test', host: 'play.test', protocol: 'https:' };
const own = { origin: 'app://game', host: 'game', protocol: 'app:' };

const LOST = new TypeError('Failed to fetch');
const BUSY = new Error('status 503');
const NONE = new Error('status 404');

/** Until which second something fails, and how. */
type Outage = readonly [until: number, fault: Error];

/**
 * No second is below 0, so this never fails.
 */
const WELL: Outage = [0, LOST];

beforeEach(() => usePlatform(new BrowserBridge()));
afterEach(() => vi.unstubAllGlobals());

/** Opens a page whose services are elsewhere, and tells in which second it has found them. */
async function start(page: typeof web, settings: Outage, services: Outage, hooks = {}): Promise<number> {
  vi.stubGlobal('location', page);
  let second = 0;
  // Throwing inside the async sender rejects its promise, as a failed request would.
  const answer = ([until, fault]: Outage, text: string): string => {
    if (second < until) throw fault;
    return text;
  };
  http.send = async (address) => {
    if (address === 'settings.json') return answer(settings, '{"version":"https://services.test"}');
    if (address.startsWith('https://services.test/info?')) return answer(services, '{"appVersion":7}');
    throw NONE;
  };
  // Not awaited: a retry waits for the clock, which only the loop below moves.
  void startBridge(page).then(() => {
    Object.assign(platform, hooks);
    loadStartConfig({}, () => {});
  });
  for (; second < 60 && platform.appVersion !== 7; second++) {
    // Lets answers that are already due arrive before the next second begins.
    await new Promise(setImmediate);
    clock.step(1000);
  }
  return second;
}

test.each([
  { what: 'its settings fail once', page: web, settings: [1, BUSY], services: WELL, within: 6 },
  { what: 'all is out of reach', page: web, settings: [16, LOST], services: [16, LOST], within: 22 },
  { what: 'the services come late', page: web, settings: WELL, services: [30, BUSY], within: 36 },
  { what: 'the page is its own', page: own, settings: WELL, services: [16, LOST], within: 22 },
] as const)('a game starts by itself when $what', async ({ page, settings, services, within }) => {
  const inBrowser = await start(page, settings, services);
  // The first run left version 7 behind, with which the second would end at once, in second 0.
  usePlatform(new BrowserBridge());
  vi.stubGlobal('nativeShell', new StandInShell());
  const inApp = await start(page, settings, services);
  expect(Math.max(inBrowser, inApp)).toBeLessThanOrEqual(within);
});

test('a shell that tells of the failure also decides what follows', async () => {
  const showNetError = vi.fn();
  // The services are back in second 16, so a retry would find version 7 within the 60 seconds. One
  // call and version 1 show that none was made.
  await start(web, WELL, [16, LOST], { showNetError });
  expect([platform.appVersion, showNetError.mock.calls.length]).toEqual([1, 1]);
});

test.each([
  ['music', { soundEnable: true, musicEnable: false }, ['hit.mp3']],
  ['sounds', { soundEnable: false, musicEnable: true }, ['march.mp3']],
])('what the player has turned off stays silent after the next start: %s', (_what, wanted, audible) => {
  const heard: string[] = [];
  const hear = (address: string): void => void heard.push(address);
  sound.device = { ...SILENT, playEffect: hear, startMusic: hear };
  // The address holds the present time and is built again during loading, so the clock must not
  // move in between.
  files.put(`version.json?t=${clock.now}`, {});
  files.put('config.json', { soundEnable: true, musicEnable: true });
  // The configuration file turns both on; the saved settings are merged last and override it.
  saveConfig(wanted);
  loadStartConfig({}, (config) => {
    const game = new GameSound(() => config);
    game.playSound('hit');
    game.playMusic('march.mp3');
  });
  clock.advance(100);
  expect(heard).toEqual(audible);
});
