import { Button } from '../../platform/controls/Button';
import { Picture } from '../../platform/controls/Picture';
import type { PicturePiece } from '../../platform/draw/pieces';
import { files } from '../../platform/files/Files';
import type { Texture } from '../../platform/files/Texture';
import type { StageNode } from '../../platform/node/StageNode';

/** Scale of the dots on cells, tabs and menus, of which many show at once. */
export const SMALL_DOT = 0.75;

const skinOf = (node: StageNode): string =>
  node.visible && (node instanceof Picture || node instanceof Button) ? node.skin : '';

/** Tells the player that something waits behind a button. It comes with the button's picture, not before it. */
export class RedDot extends Picture {
  constructor() {
    super();
    this.skin = 'ui_comm1/ico_red.png';
  }

  override get pieces(): readonly PicturePiece[] {
    const pieces = super.pieces;
    for (const piece of pieces) piece.upon = this.carrier;
    return pieces;
  }

  /** The button that it hangs on, or the icon in its cell. */
  private get carrier(): Texture | undefined {
    const { parent } = this;
    const skin = parent && [parent, ...parent.children].map(skinOf).find(Boolean);
    return skin ? files.texture(skin) : undefined;
  }
}
