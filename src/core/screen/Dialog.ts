/*
 * Ends a dialog's watches and bindings before the platform destroys it, and has what lay beneath
 * brought up to date.
 */
import { BaseDialog } from '../../platform/screen/BaseDialog';
import { uncover } from '../base/renewal';
import { Scene } from './Scene';
import { Watchable } from './Watchable';

/** A pop-up. Closing it refreshes what it has covered. */
export class Dialog extends Watchable(BaseDialog) {
  override destroy(destroyChildren = true): void {
    // A repeated call stops here, before anything is released twice.
    if (this.destroyed) return;
    this.unwatchAll();
    this.unbind();
    super.destroy(destroyChildren);
  }

  override onDestroy(): void {
    super.onDestroy();
    uncover(Scene.refreshTop);
  }
}
