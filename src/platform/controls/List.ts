import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { FILLED, ScrollArea } from './ScrollArea';
import type { ScrollBar } from './ScrollBar';

/** Holds the cells and moves with them; where they stand is the list's own business. */
class Cells extends StageNode {
  protected override childrenChanged(): void {}
}

const DOT_OVERHANG = 6;
const NAME_OVERHANG = 10;

const fitting = (room: number, size: number, space: number): number =>
  Math.max(1, Math.floor((room + space) / (size + space) + 1e-6));

/**
 * Shows records in cells. Only rows in view have a cell; while the list scrolls, the cells that leave are
 * used again at the other end. Columns and rows are as many as `repeatX` and `repeatY` say, else as fit.
 */
export class List extends ScrollArea {
  /** Makes an empty cell. */
  cellFactory: (() => StageNode) | undefined;
  /** Fills a cell that has got its record as `dataSource`. */
  renderHandler: ((cell: StageNode, index: number) => void) | undefined;
  /** Called with every new index but -1, by a tap or by code. */
  selectHandler: ((index: number) => void) | undefined;
  /** Hears every pointer event of a cell. */
  mouseHandler: ((notice: PointerNotice, index: number) => void) | undefined;
  /** A tap on a cell selects it. */
  selectEnable = false;
  /** While all cells are in view, their rows are equally long and stand in the middle. */
  centred = false;
  /** How far a cell reaches beyond its height, with its name for example. */
  hang = 0;

  private readonly inner: StageNode;
  private _array: unknown[] = [];
  private _selectedIndex = -1;
  private _repeatX = 0;
  private _repeatY = 0;
  private _spaceX = 0;
  private _spaceY = 0;

  private cellIsMeasured = false;
  private cellWidth = 0;
  private cellHeight = 0;
  /** Cells beside each other in one line. The lines follow each other in the direction of scrolling. */
  private across = 1;
  /** So many would have room there. */
  private most = 1;
  /** Lines that have cells. */
  private lines = 0;
  /** The cells in view, in order, from the record `first` on. */
  private readonly inView: StageNode[] = [];
  private first = 0;
  private readonly spare: StageNode[] = [];
  private arranging = false;
  /** Records came while the list was off the stage. */
  private waiting = false;
  private fills = 0;

  constructor() {
    super();
    this.inner = super.insert(new Cells(), 0);
  }

  get array(): unknown[] {
    return this._array;
  }
  set array(records: unknown[] | undefined | null) {
    this._array = records ?? [];
    this.arrange();
    this.emit(FILLED);
  }

  get length(): number {
    return this._array.length;
  }

  /** Stays as it is when the records change, and may lie beyond them. */
  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this.inView.forEach((cell, i) => this.markSelected(cell, this.first + i));
    if (index >= 0) this.selectHandler?.(index);
  }

  get repeatX(): number {
    return this._repeatX;
  }
  set repeatX(columns: number) {
    this._repeatX = columns;
    this.arrange();
  }

  get repeatY(): number {
    return this._repeatY;
  }
  set repeatY(rows: number) {
    this._repeatY = rows;
    this.arrange();
  }

  get spaceX(): number {
    return this._spaceX;
  }
  set spaceX(space: number) {
    this._spaceX = space;
    this.arrange();
  }

  get spaceY(): number {
    return this._spaceY;
  }
  set spaceY(space: number) {
    this._spaceY = space;
    this.arrange();
  }

  get scrollBar(): ScrollBar | undefined {
    return this.vScrollBar ?? this.hScrollBar;
  }

  /** The cells in view, in the order of their records. */
  get cells(): readonly StageNode[] {
    return this.inView;
  }

  cellAt(index: number): StageNode | undefined {
    return this.inView[index - this.first];
  }

  recordAt(index: number): unknown {
    return this._array[index];
  }

  /** Replaces one record and draws its cell, if it is in view. */
  setRecord(index: number, record: unknown): void {
    if (!(index in this._array)) return;
    this._array[index] = record;
    const cell = this.cellAt(index);
    if (cell && !this.waiting) this.render(cell, index);
  }

  /** Draws all cells in view anew. */
  refresh(): void {
    this.arrange();
  }

  /** Makes a record the first in view, as far as the list can scroll. */
  scrollTo(index: number, ms = 0): void {
    this.scrollBar?.scrollTo(Math.floor(index / this.across) * this.step, ms);
  }

  override handlePointer(notice: PointerNotice): void {
    super.handlePointer(notice);
    const place = this.inView.findIndex((cell) => cell.contains(notice.target));
    if (place < 0) return;
    const index = this.first + place;
    this.mouseHandler?.(notice, index);
    if (notice.kind === 'click' && this.selectEnable) this.selectedIndex = index;
  }

  override onEnable(): void {
    if (this.waiting) this.fill(true);
  }

  override onDestroy(): void {
    this.fills++;
    for (const cell of this.spare) cell.destroy();
  }

  scrollRange(vertical: boolean): number {
    if (vertical !== this.vertical) return 0;
    const room = vertical ? this.height : this.width;
    if (this.length === 0 || this.cellWidth === 0) return -room;
    const beyond = vertical ? this.hang - this._spaceY : -this._spaceX;
    return Math.ceil(this.length / this.across) * this.step + beyond - room;
  }

  scrolled(): void {
    const value = -Math.round(this.scrollBar?.value ?? 0);
    this.inner.moveTo(this.vertical ? 0 : value, this.vertical ? value : 0);
    if (!this.arranging && this.firstInView !== this.first) this.fill(false);
  }

  /** The red dots of the first line stand a little above it. */
  override get overhang(): number {
    return this.vertical && this.inner.y < 0 ? 0 : DOT_OVERHANG;
  }

  /** Names may be a little wider than their cells, which never leave at the sides of rows. */
  override get overhangBeside(): number {
    return this.vertical ? NAME_OVERHANG : 0;
  }

  /** Sideways only a cell fades that the edge cuts: lists that turn by whole cells have arrows that tell of more. */
  override get softLeft(): number {
    const { hScrollBar: bar } = this;
    if (!bar) return 0;
    const hidden = bar.value % this.step;
    return Math.max(0, Math.min(this.cellWidth - hidden, bar.fadeBefore(hidden)));
  }

  override get softRight(): number {
    const { hScrollBar: bar } = this;
    if (!bar) return 0;
    const shown = (bar.value + this.width) % this.step;
    return Math.min(super.softRight, shown, bar.fadeBefore(this.cellWidth - shown));
  }

  protected override createBar(vertical: boolean): ScrollBar {
    this.clips = true;
    return super.createBar(vertical);
  }

  protected override childrenChanged(): void {}

  protected override resized(): void {
    super.resized();
    this.arrange();
  }

  /** As large as the cells that it would show. */
  protected override measure(): void {
    const { most, vertical, length } = this;
    const beside = Math.min(most, length);
    const behind = Math.min(Math.ceil(length / most), this.linesInRoom);
    const size = (count: number, cell: number, space: number): number =>
      Math.max(0, count * (cell + space) - space);
    this.measuredWidth = size(vertical ? beside : behind, this.cellWidth, this._spaceX);
    this.measuredHeight = size(vertical ? behind : beside, this.cellHeight, this._spaceY);
  }

  /** Lines follow each other downwards unless the list scrolls sideways. */
  private get vertical(): boolean {
    return this.vScrollBar !== undefined || this.hScrollBar === undefined;
  }

  /** From one line to the next. */
  private get step(): number {
    return this.vertical ? this.cellHeight + this._spaceY : this.cellWidth + this._spaceX;
  }

  /** Whole lines for which there is room. */
  private get linesInRoom(): number {
    const { vertical } = this;
    const repeat = vertical ? this._repeatY : this._repeatX;
    if (!this.scrollBar && repeat) return repeat;
    if (vertical && this.heightIsSet) return fitting(this.height, this.cellHeight, this._spaceY);
    if (!vertical && this.widthIsSet) return fitting(this.width, this.cellWidth, this._spaceX);
    return repeat || Infinity;
  }

  /** Lines of which a part may be seen while the list scrolls. */
  private get linesInView(): number {
    const { vertical, step } = this;
    const room = vertical ? this.height + this._spaceY : this.width + this._spaceX;
    return Math.ceil(room / step - 1e-6) + 1;
  }

  private get besideInRoom(): number {
    const { vertical } = this;
    const repeat = vertical ? this._repeatX : this._repeatY;
    if (repeat) return repeat;
    if (vertical && this.widthIsSet) return fitting(this.width, this.cellWidth, this._spaceX);
    if (!vertical && this.heightIsSet) return fitting(this.height, this.cellHeight, this._spaceY);
    // A row without any width of its own is as long as its records.
    return !this.scrollBar && this._repeatY ? Math.max(1, Math.ceil(this.length / this._repeatY)) : 1;
  }

  private get firstInView(): number {
    const { scrollBar, step } = this;
    if (!scrollBar) return 0;
    const last = Math.ceil(this.length / this.across) - this.lines;
    return Math.max(0, Math.min(last, Math.floor(scrollBar.value / step))) * this.across;
  }

  /** Centred rows that need not scroll share the cells: five of them stand as three and two, not as four and one. */
  private get isEven(): boolean {
    return this.centred && this.vertical && Math.ceil(this.length / this.most) <= this.linesInRoom;
  }

  /** Room before the first cell of a line. */
  private indentOf(line: number): number {
    if (this.centred && !this.vertical) return Math.max(0, -this.scrollRange(false)) / 2;
    if (!this.isEven) return 0;
    const cells = Math.min(this.across, this.length - line * this.across);
    return ((this.most - cells) * (this.cellWidth + this._spaceX)) / 2;
  }

  /** Finds the places of the cells and draws all of them. */
  private arrange(): void {
    if (this.arranging || this.destroyed) return;
    if (this.length > 0 && !this.cellIsMeasured) this.measureCell();
    this.arranging = true;
    this.across = this.most = this.besideInRoom;
    if (this.isEven && this.length > 0) {
      this.across = Math.ceil(this.length / Math.ceil(this.length / this.most));
    }
    this.contentChanged();
    this.lines = this.scrollBar ? this.linesInView : this.linesInRoom;
    this.scrollBar?.keepInside();
    if (this.scrollBar) this.barChanged();
    this.arranging = false;
    this.fill(true);
  }

  private measureCell(): void {
    const cell = this.cellFactory?.();
    if (!cell) return;
    this.cellIsMeasured = true;
    this.spare.push(cell);
    this.cellWidth = cell.width * Math.abs(cell.scaleX);
    this.cellHeight = cell.height * Math.abs(cell.scaleY);
  }

  /** Gives every record in view a cell; `all` draws those anew that had one. */
  private fill(all: boolean): void {
    this.waiting = !this.staged;
    if (this.waiting || !this.cellFactory) return;
    const { inView, spare } = this;
    const fill = ++this.fills;
    const from = this.firstInView;
    const to = Math.min(this.length, from + this.across * this.lines);
    while (inView.length > 0 && this.first < from) {
      spare.push(inView.shift()!);
      this.first++;
    }
    while (inView.length > 0 && this.first + inView.length > to) spare.push(inView.pop()!);
    if (inView.length === 0) this.first = from;
    const kept = inView.length;
    const start = this.first;

    // A handler may change the list, which then fills itself; this round is over with that.
    while (this.first > from) {
      const cell = this.takeCell(0);
      inView.unshift(cell);
      this.first--;
      this.render(cell, this.first);
      if (fill !== this.fills) return;
    }
    for (let index = start; index < start + (all ? kept : 0); index++) {
      this.render(inView[index - this.first], index);
      if (fill !== this.fills) return;
    }
    while (this.first + inView.length < to) {
      const cell = this.takeCell(this.inner.children.length);
      inView.push(cell);
      this.render(cell, this.first + inView.length - 1);
      if (fill !== this.fills) return;
    }
    for (const cell of spare) cell.detach();
  }

  private takeCell(position: number): StageNode {
    return this.inner.insert(this.spare.pop() ?? this.cellFactory!(), position);
  }

  private render(cell: StageNode, index: number): void {
    const line = Math.floor(index / this.across);
    const beside = index % this.across;
    const behind = line * this.step;
    const x = this.indentOf(line) + (this.vertical ? beside * (this.cellWidth + this._spaceX) : behind);
    const y = this.vertical ? behind : beside * (this.cellHeight + this._spaceY);
    cell.moveTo(x + cell.pivotX * Math.abs(cell.scaleX), y + cell.pivotY * Math.abs(cell.scaleY));
    cell.dataSource = this._array[index];
    cell.visible = true;
    this.markSelected(cell, index);
    this.renderHandler?.(cell, index);
  }

  private markSelected(cell: StageNode, index: number): void {
    const box = cell.childNamed('selectBox');
    if (box) box.visible = index === this._selectedIndex;
  }
}
