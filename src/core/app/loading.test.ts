/*
 * Runs the loading of a Game against a replaced file source and a clock moved by hand. A file that
 * is gone, or settings that name no tables, must end in one message whose callback reloads. A file
 * that is merely out of reach must keep the loading waiting without a message.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { NO_FILES, OutOfReach } from '../../platform/files/FileSource';
import { files } from '../../platform/files/Files';
import { GameEvent, ProgressType } from '../../defs/enums/app';
import { cfg_t_item } from '../../defs/tables/columns';
import { BrowserBridge } from '../bridge/BrowserBridge';
import { platform, usePlatform } from '../bridge/platform';
import { Game } from './Game';
import type { Message } from './Message';

/**
 * Collects the messages instead of showing them, so that a test can count them and call their
 * callbacks.
 */
class TestGame extends Game {
  readonly boxes: Message[] = [];

  override msgBox(message: string | Message): void {
    this.boxes.push(message as Message);
  }
}

/** They name the others. */
const SETTINGS = 'config.json';
const ITEM = { A: 5 };
const SHIPPED: Record<string, unknown> = {
  'assets/lang.json': { 1: 'one' },
  'data.json': { [cfg_t_item]: { 5: ITEM } },
};

let game: TestGame;
let isLoaded: boolean;

async function pass(frames: number, ms: number): Promise<void> {
  for (let frame = 0; frame < frames; frame++) {
    // Lets settled promises run their callbacks before the clock moves, since loading alternates
    // between the two.
    await new Promise(setImmediate);
    clock.advance(ms);
  }
}

async function load(missing?: string, reason = new Error('gone')): Promise<void> {
  const text = (address: string): Promise<string> =>
    address === missing ? Promise.reject(reason) : Promise.resolve(JSON.stringify(SHIPPED[address]));
  files.source = { ...NO_FILES, text };
  game.loadAllAssets();
  await pass(10, 20);
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  usePlatform(new BrowserBridge());
  game = new TestGame();
  game.config = { lang: 'assets/lang.json', data_assets: ['data.json'] };
  isLoaded = false;
  // The report of this kind comes after the tables are in place, so it marks success. Once true,
  // the flag stays true.
  game.on(GameEvent.evt_loading, (kind: ProgressType) => (isLoaded ||= kind === ProgressType.pacth));
});

afterEach(() => {
  files.source = NO_FILES;
  // The store is shared by the tests. The item table is dropped too, because loading splits it out
  // of data.json.
  for (const path of [...Object.keys(SHIPPED), cfg_t_item]) files.drop(path);
});

it.each([...Object.keys(SHIPPED), SETTINGS])(
  'does not go on without %s, and starts again when the player has read why',
  async (path) => {
    // No file is missing here, but an empty list of tables counts as a failure as well.
    if (path === SETTINGS) game.config = {};
    const reload = vi.spyOn(platform, 'reload').mockReturnValue();
    await load(path);
    expect(isLoaded).toBe(false);
    expect(game.boxes).toHaveLength(1);
    game.boxes[0].cb!();
    expect(reload).toHaveBeenCalledOnce();
  },
);

it.each(Object.keys(SHIPPED))('waits for %s until the link is back', async (path) => {
  await load(path, new OutOfReach('no link'));
  await pass(10, 1000);
  expect([isLoaded, game.boxes]).toEqual([false, []]);
  // The link is back: the same source now answers, and loading must finish without a new call.
  files.source.text = (address) => Promise.resolve(JSON.stringify(SHIPPED[address]));
  await pass(10, 1000);
  expect([isLoaded, game.boxes]).toEqual([true, []]);
});

it('goes on with all files', async () => {
  await load();
  expect([isLoaded, game.boxes.length, files.get(cfg_t_item)]).toEqual([true, 0, { 5: ITEM }]);
});
