import type { PointerNotice } from '../input/PointerNotice';
import { MarkButton } from './MarkButton';

/** Ticked by taps or by code; each change is the event "change". */
export class CheckBox extends MarkButton {
  override handlePointer(notice: PointerNotice): void {
    super.handlePointer(notice);
    if (notice.kind === 'click' && notice.target === this) this.selected = !this.selected;
  }

  protected override selectionChanged(): void {
    this.emit('change', this);
  }
}
