import type { StageNode } from '../node/StageNode';
import { Box } from './Box';

/** Shows one of its pages, the children named "item0", "item1" and so on. All of them live as long as it. */
export class ViewStack extends Box {
  private _selectedIndex = -1;

  /** -1 shows no page. */
  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this.showPage();
  }

  pageAt(index: number): StageNode | undefined {
    return this.childNamed(`item${index}`);
  }

  protected override get hollow(): boolean {
    return true;
  }

  protected override childrenChanged(): void {
    super.childrenChanged();
    this.showPage();
  }

  private showPage(): void {
    const shown = `item${this._selectedIndex}`;
    for (const child of this.children) if (/^item\d+$/.test(child.name)) child.visible = child.name === shown;
  }
}
