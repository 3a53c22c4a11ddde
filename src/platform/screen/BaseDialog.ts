import { Change } from '../draw/drawing';
import type { Dialogs } from './dialogs';
import { Screen } from './Screen';
import { SnugHeight } from './SnugHeight';
import type { Stay } from './TapPatch';

/** A screen in front of the others, one of a stack. */
export class BaseDialog extends Screen {
  /** Keeps taps from everything behind it, under a veil. */
  isModal = false;
  /** How dark the veil is. */
  veilAlpha = 0.74;
  isPopupCenter = true;
  isShowEffect = false;
  /** Ends below the last row of its list. Not for dialogs that show other things beside the list. */
  isSnug = false;
  /** Dialogs of one group can be closed together. */
  group = '';
  /** Blocks the screen while the program waits; it is kept after closing and is never the topmost dialog. */
  isIndicator = false;
  /** Whoever shows the dialog now. */
  keeper: Dialogs | undefined;
  private _isCovered = false;

  constructor() {
    super();
    this.createChildren();
    if (this.isSnug) new SnugHeight(this).follow();
  }

  override get isCovered(): boolean {
    return this._isCovered;
  }
  override set isCovered(covered: boolean) {
    if (covered === this._isCovered) return;
    this._isCovered = covered;
    this.redraw(Change.look);
  }

  override close(kind = ''): void {
    if (this.keeper) this.keeper.close(this, kind);
    else super.close(kind);
  }

  /** Closes without the player's doing, after a countdown. */
  expire(): void {
    this.keeper?.expire(this);
  }

  /** Closes at a tap on what the dialog was opened for, so that quick taps do not begin the same anew. */
  closeTapped(stay?: Stay): void {
    this.keeper?.closeTapped(this, stay);
  }

  override destroy(destroyChildren = true): void {
    const { keeper } = this;
    keeper?.forget(this);
    super.destroy(destroyChildren);
    keeper?.emit('closed', this);
  }
}
