import { clock } from '../../platform/clock/Clock';
import type { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';

/** A dialog that blocks the screen while something is awaited, made once and closed at the latest after a while. */
export class Indicator {
  private dialog: BaseDialog | undefined;
  private shown = false;

  constructor(private readonly make: () => BaseDialog) {}

  show(show: boolean, timeout: number): void {
    if (show === this.shown) return;
    this.shown = show;
    if (!show) {
      clock.timers.clear(this, this.hide);
      dialogs.close(this.dialog!);
      return;
    }
    if (!this.dialog) {
      this.dialog = this.make();
      this.dialog.isIndicator = true;
    }
    dialogs.show(this.dialog, false, undefined, false);
    clock.timers.once(timeout, this, this.hide);
  }

  readonly hide = (): void => this.show(false, 0);
}
