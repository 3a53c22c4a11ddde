/*
 * Keeps one index and carries it over to the `selected` flag of the buttons, which are found by
 * name and not by their place among the children. Taps and code both go through the index setter,
 * which marks the buttons before it calls the handler.
 */
import type { PointerNotice } from '../input/PointerNotice';
import { Button } from './Button';
import { LineBox } from './LineBox';

export type Direction = 'horizontal' | 'vertical';

/** Buttons in a line of which one is chosen. They are the children named "item0", "item1" and so on. */
export abstract class ChoiceRow extends LineBox {
  /** Called with every new index but -1, by a tap or by code. */
  selectHandler: ((index: number) => void) | undefined;

  private _selectedIndex = -1;
  private _direction: Direction = 'horizontal';

  get direction(): Direction {
    return this._direction;
  }
  set direction(direction: Direction) {
    this._direction = direction;
    this.childrenChanged();
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this.markChosen();
    if (index >= 0) this.selectHandler?.(index);
  }

  buttonAt(index: number): Button | undefined {
    const button = this.childNamed(`item${index}`);
    return button instanceof Button ? button : undefined;
  }

  override handlePointer(notice: PointerNotice): void {
    if (notice.kind !== 'click') return;
    const item = this.children.find((child) => child.contains(notice.target));
    const index = /^item(\d+)$/.exec(item?.name ?? '')?.[1];
    // The match is a string, so "0" counts as true and the first button can be chosen.
    if (index) this.selectedIndex = Number(index);
  }

  protected override get across(): boolean {
    return this._direction !== 'vertical';
  }

  protected override get hollow(): boolean {
    return true;
  }

  protected override childrenChanged(): void {
    super.childrenChanged();
    // An index set before its button was added takes effect here.
    this.markChosen();
  }

  private markChosen(): void {
    // Index -1 gives "item-1", which is outside the numbering, so no numbered button stays
    // selected.
    const chosen = `item${this._selectedIndex}`;
    for (const child of this.children) if (child instanceof Button) child.selected = child.name === chosen;
  }
}
