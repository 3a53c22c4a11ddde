import { clock } from '../../platform/clock/Clock';
import { pointer } from '../../platform/input/Pointer';
import type { BaseDialog } from '../../platform/screen/BaseDialog';

/** A finger that was down so lately is still busy with what lay there before. */
const BUSY = 800;
const REST = 1000;

/**
 * In some fights players tap as fast as they can: a result that opens under the finger lets the last taps pass, wherever
 * they go.
 */
export function restFromTaps(dialog: BaseDialog, busy = BUSY): void {
  if (clock.now - pointer.pressedAt > busy) return;
  const { mouseEnabled } = dialog;
  dialog.mouseEnabled = false;
  clock.timers.once(REST, dialog, () => (dialog.mouseEnabled = mouseEnabled));
}
