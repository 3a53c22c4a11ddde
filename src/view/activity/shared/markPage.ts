import { Button } from '../../../platform/controls/Button';
import type { StageNode } from '../../../platform/node/StageNode';

/** Marks the button of the open page in a row where each button is followed by its frame. */
export function markPage(buttons: StageNode, open: number): void {
  let page = -1;
  for (const part of buttons.children) {
    if (part instanceof Button) part.selected = ++page === open;
    else part.visible = page === open;
  }
}
