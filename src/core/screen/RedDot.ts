import { Button } from '../../platform/controls/Button';
import { Picture } from '../../platform/controls/Picture';
import { Change } from '../../platform/draw/drawing';
import type { PicturePiece } from '../../platform/draw/pieces';
import { files } from '../../platform/files/Files';
import type { StageNode } from '../../platform/node/StageNode';

/** Scale of the dots on cells, tabs and menus, of which many show at once. */
export const SMALL_DOT = 0.75;

const NONE: readonly PicturePiece[] = [];

const skinOf = (node: StageNode): string =>
  node.visible && (node instanceof Picture || node instanceof Button) ? node.skin : '';

/** Tells the player that something waits behind a button. It comes with the button's picture, not before it. */
export class RedDot extends Picture {
  /** Pictures that it waits for; not known before it is first drawn. */
  private missing: number | undefined;

  constructor() {
    super();
    this.skin = 'ui_comm1/ico_red.png';
  }

  override get pieces(): readonly PicturePiece[] {
    this.missing ??= this.awaitCarrier();
    return this.missing > 0 ? NONE : super.pieces;
  }

  private awaitCarrier(): number {
    const carrier = this.parent;
    if (!carrier) return 0;
    const paths = [carrier, ...carrier.children].map(skinOf);
    const missing = paths.filter((path) => path && !files.texture(path)?.page.source);
    if (missing.length > 0)
      files.loadAll(missing, () => {
        this.missing = 0;
        this.redraw(Change.pieces);
      });
    return missing.length;
  }
}
