import type { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { Layer, stage } from '../../platform/stage/Stage';

/** Name of the tutorial's mask, which covers the stage except for the spot to be tapped. */
const GUIDE_MASK = '__guide_mask';

const risen = new Set<BaseDialog>();

dialogs.on('closed', risen, (dialog: BaseDialog) => {
  if (risen.delete(dialog) && risen.size === 0) dialogs.zOrder = Layer.dialogs;
});

/** Puts a dialog above the tutorial's mask, so that its buttons can be tapped. */
export function riseAboveGuide(dialog: BaseDialog): void {
  if (!stage.childNamed(GUIDE_MASK)) return;
  risen.add(dialog);
  dialogs.zOrder = Layer.gains;
}
