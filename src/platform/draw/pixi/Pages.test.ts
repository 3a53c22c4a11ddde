/*
 * Checks how Pages hands out pictures, with stubs for bitmaps, canvases, images and textures.
 * Pages asks the shared files for a picture, takes it in once a frame and may later swap its
 * bitmap for an image. The tests share one Pages, and the last one decides itself how each reading
 * of an image ends.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { files } from '../../files/Files';
import type { Atlas, Page, PageSource } from '../../files/Texture';
import { MemoryFiles, settle } from '../../testing/MemoryFiles';
import { type LoadedPage, Pages } from './Pages';

class Canvas {
  readonly width = 500;
  readonly height = 500;
}

class Bitmap extends Canvas {
  file? = new Blob();
  readonly close = vi.fn();
}

const CARD = 0;
const OTHER_CARD = 1;

/** There is no graphics card, but what was loaded seems to lie on the first one. */
vi.mock('pixi.js', () => {
  class Source {
    /**
     * Only slot 0 is filled, so lighten() finds the textures on CARD and none on OTHER_CARD.
     */
    _gpuData = [{}];
    constructor(options: object) {
      Object.assign(this, options);
    }
    destroy(): void {
      Object.assign(this, { source: null });
    }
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

/** The image that is being read. */
let reading: { src: string; onload(): void; onerror(): void };

beforeAll(() => {
  vi.stubGlobal('ImageBitmap', Bitmap);
  // It is called with new, so it cannot be an arrow function; it keeps the fresh image for the
  // test to finish by hand.
  vi.stubGlobal('Image', function (this: typeof reading) {
    reading = this;
  });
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
  // Both are 500 by 500, above the limit of 400. The map arrives at the present clock time, so 0 /
  // 120 gives 0; the figure's arrival is -Infinity, and the endless result is cut to 1.
  expect([await firstStrength(files.page('map.webp')), await firstStrength(figure)]).toEqual([0, 1]);
});

test('a picture that failed shows once somebody else has fetched it', async () => {
  const contents: Record<string, unknown> = {};
  files.source = new Drawable(contents);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const page = files.page('late.webp');
  expect(await firstStrength(page)).toBeUndefined();
  contents['late.webp'] = 0;
  // For a page still awaited, get() opens nothing again; it only notices that the source has come
  // and queues it for receive().
  files.load(page.path);
  await settle();
  expect(await firstStrength(page)).toBeDefined();
});

test('what lies on the card is kept as an image, unless it is dropped meanwhile or cannot be read so', async () => {
  const draw = (path: string): [Page, Bitmap, LoadedPage] => {
    const page = files.page(path);
    const bitmap = new Bitmap();
    page.source = bitmap as unknown as PageSource;
    return [page, bitmap, pages.get(page)!];
  };
  const [page, bitmap, { texture }] = draw('drawn.webp');
  await pages.lighten(OTHER_CARD);
  expect(page.source).toBe(bitmap);

  // lighten() runs to its first await at once, so the image and its handlers exist before the next
  // line.
  let kept = pages.lighten(CARD);
  reading.onload();
  await kept;
  expect([page.source, texture.source.resource]).toEqual([reading, reading]);
  expect(bitmap.close).toHaveBeenCalledOnce();

  const [dropped] = draw('dropped.webp');
  kept = pages.lighten(CARD);
  files.drop(dropped.path);
  reading.onload();
  await kept;
  expect(dropped.source).toBeUndefined();

  const [odd, pixels] = draw('odd.webp');
  kept = pages.lighten(CARD);
  reading.onerror();
  await kept;
  // The failed reading has cleared the bitmap's file, so this call passes it over; a second
  // reading would wait for ever, as nothing here ends it.
  await pages.lighten(CARD);
  expect(odd.source).toBe(pixels);
  expect(pixels.close).not.toHaveBeenCalled();
});
