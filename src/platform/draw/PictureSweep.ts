import { clock } from '../clock/Clock';
import { files } from '../files/Files';
import type { Page } from '../files/Texture';
import type { StageNode } from '../node/StageNode';

const EVERY = 30_000;
/** Pixels of unused pictures that stay, so that the screens visited last open at once: 96 MB. */
export const SPARE_PIXELS = 24_000_000;

/** The picture files that a node draws from. */
export const pagesOf = ({ pieces }: StageNode): Page[] =>
  pieces.flatMap((piece) => {
    if (piece.kind === 'glyphs')
      return [...piece.font.glyphs.values()].slice(0, 1).map(({ texture }) => texture.page);
    return piece.kind === 'picture' && piece.texture ? [piece.texture.page] : [];
  });

/**
 * Frees the interface's pictures that have been off the stage for longest. Their sizes stay known, and drawing
 * fetches them again. Maps and animations free their own.
 */
export class PictureSweep {
  private readonly usedAt = new Map<Page, number>();

  constructor(private readonly root: StageNode) {}

  start(): void {
    clock.timers.loop(EVERY, this, this.sweep);
  }

  private sweep(): void {
    const { usedAt } = this;
    const held = files.held.filter((page) => files.isListed(page));
    // What was fetched ahead counts as just used.
    for (const page of held) if (!usedAt.has(page)) usedAt.set(page, clock.now);
    this.mark(this.root);
    const unused = held.filter((page) => usedAt.get(page)! < clock.now);
    let pixels = 0;
    for (const page of unused.sort((a, b) => usedAt.get(b)! - usedAt.get(a)!)) {
      const size = page.source!.width * page.source!.height;
      if (pixels + size <= SPARE_PIXELS) pixels += size;
      else {
        files.drop(page.path);
        usedAt.delete(page);
      }
    }
  }

  private mark(node: StageNode): void {
    for (const page of pagesOf(node)) if (this.usedAt.has(page)) this.usedAt.set(page, clock.now);
    if (node.mask) this.mark(node.mask);
    for (const child of node.children) this.mark(child);
  }
}
