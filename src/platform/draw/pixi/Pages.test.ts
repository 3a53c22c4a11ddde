import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { files } from '../../files/Files';
import type { Atlas, Page } from '../../files/Texture';
import { MemoryFiles, settle } from '../../testing/MemoryFiles';
import { Pages } from './Pages';

class Canvas {
  readonly width = 500;
  readonly height = 500;
}

/** There is no graphics card. */
vi.mock('pixi.js', () => {
  class Source {
    destroy(): void {}
  }
  return { CanvasSource: Source, ImageSource: Source, Texture: Source };
});

/** A source whose pictures can be drawn. */
class Drawable extends MemoryFiles {
  override async picture(address: string): Promise<undefined> {
    await super.picture(address);
    return new Canvas() as unknown as undefined;
  }
}

beforeAll(() => {
  vi.stubGlobal('ImageBitmap', vi.fn());
  vi.stubGlobal('HTMLCanvasElement', Canvas);
});
afterAll(() => vi.unstubAllGlobals());

const pages = new Pages(() => {});

/** Draws a page frame after frame, and tells how strongly it shows in the first one that has it. */
async function firstStrength(page: Page): Promise<number | undefined> {
  for (let i = 0; i < 5; i++) {
    const loaded = pages.get(page);
    if (loaded) return pages.strength(loaded);
    await settle();
    pages.receive();
  }
  return undefined;
}

test('large pictures come in softly, but nobody is without a body meanwhile', async () => {
  const atlas = { picture: '2.webp', density: 2, frames: [{ frame: [0, 0, 10, 10] }] };
  files.source = new Drawable({ 'r1/2.atlas': atlas, 'r1/2.webp': 0, 'map.webp': 0 });
  files.load('r1/2.atlas');
  await settle();
  const figure = files.get<Atlas>('r1/2.atlas')!.frames[0].texture.page;
  expect([await firstStrength(files.page('map.webp')), await firstStrength(figure)]).toEqual([0, 1]);
});

test('a picture that failed shows once somebody else has fetched it', async () => {
  const contents: Record<string, unknown> = {};
  files.source = new Drawable(contents);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const page = files.page('late.webp');
  expect(await firstStrength(page)).toBeUndefined();
  contents['late.webp'] = 0;
  files.load(page.path);
  await settle();
  expect(await firstStrength(page)).toBeDefined();
});
