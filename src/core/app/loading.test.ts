import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { NO_FILES } from '../../platform/files/FileSource';
import { files } from '../../platform/files/Files';
import { GameEvent, ProgressType } from '../../defs/enums/app';
import { cfg_t_item } from '../../defs/tables/columns';
import { BrowserBridge } from '../bridge/BrowserBridge';
import { platform, usePlatform } from '../bridge/platform';
import { Game } from './Game';
import type { Message } from './Message';

class TestGame extends Game {
  readonly boxes: Message[] = [];

  override msgBox(message: string | Message): void {
    this.boxes.push(message as Message);
  }
}

const ITEM = { A: 5 };
const SHIPPED: Record<string, unknown> = {
  'assets/lang.json': { 1: 'one' },
  'data.json': { [cfg_t_item]: { 5: ITEM } },
};

let game: TestGame;
let isLoaded: boolean;

async function load(missing?: string): Promise<void> {
  const text = (address: string): Promise<string> =>
    address === missing
      ? Promise.reject(new Error('gone'))
      : Promise.resolve(JSON.stringify(SHIPPED[address]));
  files.source = { ...NO_FILES, text };
  game.loadAllAssets();
  for (let frame = 0; frame < 10; frame++) {
    await new Promise(setImmediate);
    clock.advance(20);
  }
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  usePlatform(new BrowserBridge());
  game = new TestGame();
  game.config = { lang: 'assets/lang.json', data_assets: ['data.json'] };
  isLoaded = false;
  game.on(GameEvent.evt_loading, (kind: ProgressType) => (isLoaded ||= kind === ProgressType.pacth));
});

afterEach(() => {
  files.source = NO_FILES;
  for (const path of [...Object.keys(SHIPPED), cfg_t_item]) files.drop(path);
});

it.each(Object.keys(SHIPPED))(
  'does not go on without %s, and starts again when the player has read why',
  async (path) => {
    const reload = vi.spyOn(platform, 'reload').mockReturnValue();
    await load(path);
    expect(isLoaded).toBe(false);
    expect(game.boxes).toHaveLength(1);
    game.boxes[0].cb!();
    expect(reload).toHaveBeenCalledOnce();
  },
);

it('goes on with all files', async () => {
  await load();
  expect([isLoaded, game.boxes.length, files.get(cfg_t_item)]).toEqual([true, 0, { 5: ITEM }]);
});
