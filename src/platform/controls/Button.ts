/*
 * Draws a skin with a caption above it and chooses the look of both from two flags, pressed and
 * selected. Most setters only hand their value to the face or the caption, whose callback leads to
 * lookChanged and so to a redraw and a new measurement. Pointer notices move the pressed flag
 * alone. The pieces are put together anew at each read, from the flags, the greyness and the
 * present size.
 */
import { Change } from '../draw/drawing';
import type { Piece } from '../draw/pieces';
import type { PointerNotice } from '../input/PointerNotice';
import { StageNode } from '../node/StageNode';
import { readColour } from '../text/colour';
import { Caption } from './Caption';
import type { Align } from './Label';
import { Skin } from './Skin';
import { captionSize, theme } from './theme';

/** The looks of a button, in the order of its skin and of its lists of colours. */
export const ButtonState = { up: 0, over: 1, down: 2 } as const;

/** A skin with a caption. Its own children lie above both. */
export class Button extends StageNode {
  /**
   * 0 means that no size was set; setting 0 later makes the caption follow the height again.
   */
  private _labelSize = 0;
  private _selected = false;
  private _pressed = false;
  /**
   * Refilled at each read of `pieces`, so a list read earlier changes with it.
   */
  private readonly shown: Piece[] = [];
  protected readonly face = new Skin(() => this.lookChanged());
  private greyFace: Skin | undefined;
  protected readonly caption = new Caption(theme.button.text, () => this.lookChanged());

  get skin(): string {
    return this.face.path;
  }
  set skin(path: string) {
    this.face.path = path;
  }

  get sizeGrid(): string {
    return this.face.grid;
  }
  set sizeGrid(grid: string) {
    this.face.grid = grid;
  }

  /** Number of states that the skin holds: up, over, down or selected. */
  get stateNum(): number {
    return this.face.states;
  }
  set stateNum(count: number) {
    this.face.states = count;
  }

  get label(): string {
    return this.caption.text;
  }
  set label(label: string | number) {
    this.caption.text = label;
  }

  /** Colours of the caption by state, separated by commas. */
  get labelColors(): string {
    return this.caption.colours;
  }
  set labelColors(colours: string) {
    this.caption.colours = colours;
  }

  get strokeColors(): string {
    return this.caption.strokeColours;
  }
  set strokeColors(colours: string) {
    this.caption.strokeColours = colours;
  }

  /** Follows the height of the button until it is set. */
  get labelSize(): number {
    return this._labelSize || this.usualLabelSize;
  }
  set labelSize(size: number) {
    this._labelSize = size;
    this.lookChanged();
  }

  get labelBold(): boolean {
    return this.caption.look.bold;
  }
  set labelBold(bold: boolean) {
    this.caption.restyle({ bold });
  }

  get labelStroke(): number {
    return this.caption.look.stroke;
  }
  set labelStroke(stroke: number) {
    this.caption.restyle({ stroke });
  }

  get labelStrokeColor(): string {
    return this.caption.look.strokeColour;
  }
  set labelStrokeColor(colour: string) {
    this.caption.restyle({ strokeColour: readColour(colour) ?? theme.button.text.strokeColour });
  }

  get labelAlign(): Align {
    return this.caption.look.align;
  }
  set labelAlign(align: Align) {
    this.caption.restyle({ align });
  }

  /** Free room around the caption: "top,right,bottom,left". */
  get labelPadding(): string {
    return this.caption.padding;
  }
  set labelPadding(padding: string) {
    this.caption.padding = padding;
  }

  /** Keeps the look of a pressed button until it is cleared. */
  get selected(): boolean {
    return this._selected;
  }
  set selected(selected: boolean) {
    // An equal value stops here, so `selectionChanged` runs for real changes only, and by then the
    // getter gives the new value.
    if (selected === this._selected) return;
    this._selected = selected;
    this.redraw(Change.pieces);
    this.selectionChanged();
  }

  get pressed(): boolean {
    return this._pressed;
  }

  remeasure(): void {
    this.caption.remeasure();
  }

  override get pieces(): readonly Piece[] {
    this.shown.length = 0;
    this.addPieces(this.shown, this.width, this.height);
    return this.shown;
  }

  override handlePointer(notice: PointerNotice): void {
    // A press on a child that lies on the button does not push the button down.
    if (notice.target !== this) return;
    if (notice.kind === 'press') this.press(true);
    else if (notice.kind === 'release' || notice.kind === 'releaseOutside') this.press(false);
  }

  /**
   * A button that is disabled during a press comes up again, even if no release follows.
   */
  override onDisable(): void {
    this.press(false);
  }

  protected override get clickable(): boolean {
    return true;
  }

  protected get usualLabelSize(): number {
    return captionSize(this.height);
  }

  protected selectionChanged(): void {}

  protected addPieces(pieces: Piece[], width: number, height: number): void {
    const { caption, pressed, selected } = this;
    const face = this.greyness ? this.restingFace() : this.face;
    const state = selected || pressed ? ButtonState.down : ButtonState.up;
    if (face.loaded) {
      // A skin with one state has no picture for a press, so a tint shows it; being selected alone
      // brings no tint.
      const tint = pressed && face.states === 1 ? theme.button.pressedTint : undefined;
      // A skin may hold fewer states than the look asks for: down is 2, which becomes 1 with two
      // states and 0 with one.
      pieces.push(face.draw(0, 0, width, height, Math.min(state, face.states - 1), tint));
    }
    if (caption.empty) return;
    // Padding replaces the usual inset, which is at most a tenth of the width: no more than 6 on
    // each side of a button 60 wide.
    const inset = caption.padding ? 0 : Math.min(theme.button.inset, width / 10);
    const sunk = pressed && !selected ? theme.button.sink : 0;
    // The state goes on unclamped, because the caption limits it to the length of its own lists of
    // colours.
    pieces.push(caption.draw(inset, sunk, width - inset * 2, height, this.labelSize, state));
  }

  /** Colours of their own would turn into greys of their own. */
  private restingFace(): Skin {
    const { face } = this;
    const grey = theme.button.greyFaces.find(({ of }) => of.test(face.path));
    if (!grey) return face;
    // One grey skin is kept and reused. Its callback asks for a redraw but no measurement, as the
    // size follows the real face.
    const worn = (this.greyFace ??= new Skin(() => this.redraw(Change.pieces)));
    // Without this check each drawing would set the grey skin again.
    if (worn.path !== grey.skin) {
      worn.path = grey.skin;
      worn.grid = grey.grid;
      worn.states = face.states;
    }
    // The coloured face stays until the grey one is loaded.
    return worn.loaded ? worn : face;
  }

  protected override measure(): void {
    const { face, caption } = this;
    // The skin's size wins over the caption's. `labelSize` would not do here: unless set, it is
    // derived from the very height that is being measured.
    this.measuredHeight = face.height || (caption.empty ? 0 : this._labelSize || theme.text.size);
    this.measuredWidth = face.width || caption.width(this._labelSize || theme.text.size);
  }

  protected lookChanged(): void {
    this.redraw(Change.pieces);
    this.contentChanged();
  }

  private press(pressed: boolean): void {
    if (pressed === this._pressed) return;
    this._pressed = pressed;
    this.redraw(Change.pieces);
  }
}
