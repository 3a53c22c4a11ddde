import type { Picture } from '../../../platform/controls/Picture';
import type { StageNode } from '../../../platform/node/StageNode';

const GAP = 2;

/** What the player can do about the owner, right below him. The panels there make room for it. */
export class OwnerActions {
  private shown: Picture | undefined = undefined;
  private room = 0;
  private readonly below: readonly StageNode[];

  constructor(...below: readonly StageNode[]) {
    this.below = below;
  }

  show(action: Picture | undefined): void {
    if (this.shown) this.shown.visible = false;
    if (action) action.visible = true;
    this.shown = action;
    const room = action?.parent!.visible ? action.height + GAP : 0;
    for (const panel of this.below) panel.y += room - this.room;
    this.room = room;
  }
}
