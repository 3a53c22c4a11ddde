import type { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { Layer, stage } from '../../platform/stage/Stage';

/** The tutorial covers the stage with it, but for the spot that is to be tapped. */
const GUIDE_MASK = '__guide_mask';

const risen = new Set<BaseDialog>();

dialogs.on('closed', risen, (dialog: BaseDialog) => {
  if (risen.delete(dialog) && risen.size === 0) dialogs.zOrder = Layer.dialogs;
});

/** Keeps a message that comes in the middle of the tutorial before its mask, so that it can be answered. */
export function riseAboveGuide(dialog: BaseDialog): void {
  if (!stage.childNamed(GUIDE_MASK)) return;
  risen.add(dialog);
  dialogs.zOrder = Layer.gains;
}
