import { CanvasSource, ImageSource, Texture } from 'pixi.js';
import { clock } from '../../clock/Clock';
import { files } from '../../files/Files';
import type { Page } from '../../files/Texture';

/** Pictures with sides longer than this come in softly instead of at once. */
const LARGE = 400;
const FADE = 120;
/** Who has waited longer has seen that something is missing. */
export const MISSED_AFTER = 150;
/** Sending a picture to the card takes time, so a frame takes no more pixels than one full page has. */
const MOST_PIXELS = 2048 * 2048;

/** A page in the memory of the graphics card. */
export interface LoadedPage {
  readonly texture: Texture;
  /** When a large or late picture arrived that somebody had been waiting for. */
  readonly arrived: number;
}

/** A picture that is decoded whenever it goes to the card; nothing where the browser cannot read the file so. */
async function readImage(file: Blob): Promise<HTMLImageElement | undefined> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  const isRead = await new Promise<boolean>((done) => {
    image.onload = () => done(true);
    image.onerror = () => done(false);
  });
  URL.revokeObjectURL(image.src);
  return isRead ? image : undefined;
}

/** The picture files that are drawn from. A page is fetched when something of it is first seen. */
export class Pages {
  private readonly loaded = new Map<Page, LoadedPage>();
  private readonly arrived: Page[] = [];

  /** `gone` is called when a page that may be in view is freed. */
  constructor(private readonly gone: () => void) {
    files.onForget = (page) => this.forget(page);
  }

  get(page: Page): LoadedPage | undefined {
    const loaded = this.loaded.get(page);
    if (loaded) return loaded;
    if (page.isAwaited) {
      // Whoever asked again after a failure has got it.
      if (page.source && !this.arrived.includes(page)) this.arrived.push(page);
      return undefined;
    }
    if (page.source) return this.load(page, -Infinity);
    page.isAwaited = true;
    page.wantedAt = clock.now;
    files.open(page, () => this.arrived.push(page));
    return undefined;
  }

  /** To be called once a frame. True when pictures have come that somebody waits for. */
  receive(): boolean {
    let pixels = 0;
    while (this.arrived.length > 0 && pixels < MOST_PIXELS) {
      const page = this.arrived.shift()!;
      const { isAwaited } = page;
      page.isAwaited = false;
      if (!isAwaited || !page.source) continue;
      this.load(page, clock.now);
      pixels += page.source.width * page.source.height;
    }
    return pixels > 0;
  }

  /** How much of a fresh page shows at this moment, from 0 to 1. */
  strength(page: LoadedPage): number {
    return Math.min(1, (clock.now - page.arrived) / FADE);
  }

  /** Gives a page smaller copies of itself, without which its pictures flicker where they are shown small. */
  refine(page: Page): void {
    if (page.isFine) return;
    page.isFine = true;
    const source = this.loaded.get(page)?.texture.source;
    if (!source || source instanceof CanvasSource) return;
    source.autoGenerateMipmaps = true;
    // The copies are made when it is sent to the card, which may have it already.
    source.unload();
  }

  /**
   * What lies on the card needs no decoded picture beside it. An image takes its place, from which it comes back when
   * the card has lost its memory. One after the other, since each takes a moment.
   */
  async lighten(card: number): Promise<void> {
    for (const [page, { texture }] of this.loaded) {
      const { source } = page;
      // An image that is not there yet would be decoded in the middle of a frame.
      const isOnCard = (): boolean => Boolean(texture.source._gpuData[card]);
      if (!(source instanceof ImageBitmap) || !source.file || !isOnCard()) continue;
      const image = await readImage(source.file);
      if (page.source !== source || !isOnCard()) continue;
      source.file = undefined;
      if (!image) continue;
      page.source = image;
      texture.source.resource = image;
      texture.source.alphaMode = 'premultiply-alpha-on-upload';
      texture.source.autoGarbageCollect = false;
      source.close();
    }
  }

  private load(page: Page, now: number): LoadedPage {
    const source = page.source!;
    // Image bitmaps are decoded ready for blending, everything else is changed on its way to the card.
    const autoGenerateMipmaps = page.isFine === true;
    const pixels =
      source instanceof ImageBitmap
        ? new ImageSource({ resource: source, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps })
        : source instanceof HTMLCanvasElement
          ? new CanvasSource({ resource: source })
          : new ImageSource({ resource: source, autoGenerateMipmaps });
    const isLarge = Math.min(source.width, source.height) > LARGE;
    const isSoft = !page.isAnimated && (isLarge || now - page.wantedAt! > MISSED_AFTER);
    const loaded = { texture: new Texture({ source: pixels }), arrived: isSoft ? now : -Infinity };
    this.loaded.set(page, loaded);
    return loaded;
  }

  private forget(page: Page): void {
    page.isAwaited = false;
    const loaded = this.loaded.get(page);
    if (!loaded) return;
    this.loaded.delete(page);
    loaded.texture.destroy(true);
    this.gone();
  }
}
