import { BaseView } from '../../platform/screen/BaseView';
import { Watchable } from './Watchable';

/** A full screen, a part of one, or a list cell. */
export class View extends Watchable(BaseView) {
  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.unwatchAll();
    this.unbind();
    super.destroy(destroyChildren);
  }
}
