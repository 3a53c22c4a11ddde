import { Change } from '../draw/drawing';
import type { Piece } from '../draw/pieces';
import type { PointerNotice } from '../input/PointerNotice';
import { colourNumber, readColour } from '../text/colour';
import { plainText, type TextBlock } from '../text/fitText';
import { readInsets } from '../text/padding';
import { lineHeight } from '../text/TextMeter';
import type { TextStyle } from '../text/TextStyle';
import { typing } from './InputHost';
import { Label } from './Label';
import { Skin } from './Skin';
import { theme } from './theme';

/**
 * A field that the player writes in. Every change by the player is the event "input". Where somebody listens to
 * "enter", the Enter key is that event, and the cursor stays.
 */
export class TextInput extends Label {
  /** What a browser may fill in by itself, in the words of its own forms. */
  autofill: 'off' | 'username' | 'current-password' = 'off';
  private _prompt = '';
  private _promptColor: string = theme.input.promptColour;
  private _masked = false;
  private _multiline = false;
  private _editing = false;
  private readonly back = new Skin(() => {
    this.redraw(Change.pieces);
    this.contentChanged();
  });

  constructor() {
    super();
    this.valign = 'middle';
    this.padding = theme.input.padding;
    this.overflow = 'hidden';
  }

  get skin(): string {
    return this.back.path;
  }
  set skin(path: string) {
    this.back.path = path;
  }

  get sizeGrid(): string {
    return this.back.grid;
  }
  set sizeGrid(grid: string) {
    this.back.grid = grid;
  }

  /** Shown while the field is empty. */
  get prompt(): string {
    return this._prompt;
  }
  set prompt(prompt: string) {
    this._prompt = prompt ?? '';
    this.textChanged();
  }

  get promptColor(): string {
    return this._promptColor;
  }
  set promptColor(colour: string) {
    this._promptColor = colour;
    this.textChanged();
  }

  /** Shows a dot for every character. */
  get masked(): boolean {
    return this._masked;
  }
  set masked(masked: boolean) {
    this._masked = masked;
    this.textChanged();
  }

  get multiline(): boolean {
    return this._multiline;
  }
  set multiline(multiline: boolean) {
    this._multiline = multiline;
    this.wordWrap = multiline;
    this.leading ||= theme.input.leading;
  }

  /** So many whole lines have room. */
  get rows(): number {
    if (!this._multiline) return 1;
    const [top, , bottom] = readInsets(this.padding);
    const { leading } = this;
    return Math.max(1, Math.floor((this.height - top - bottom + leading) / lineHeight(this.textStyle)));
  }

  /** For the host: while the player writes, the host shows the text. */
  get editing(): boolean {
    return this._editing;
  }
  set editing(editing: boolean) {
    this._editing = editing;
    this.textChanged();
  }

  /** For the host: the player has changed the text. */
  type(text: string): void {
    if (text === this.text) return;
    this.text = text;
    this.emit('input', this);
  }

  override handlePointer(notice: PointerNotice): void {
    if (notice.kind === 'click' && notice.target === this) typing.host?.edit(this);
  }

  override onDisable(): void {
    typing.host?.leave(this);
  }

  override get pieces(): readonly Piece[] {
    const pieces: Piece[] = [];
    const { width, height } = this;
    if (this.back.loaded) pieces.push(this.back.draw(0, 0, width, height));
    if (this._editing) {
      const outline = {
        form: 'rectangle',
        x: 1.5,
        y: 1.5,
        width: width - 3,
        height: height - 3,
        radius: 11,
      } as const;
      const line = { colour: colourNumber(theme.input.focusColour), width: 2 };
      pieces.push({ kind: 'shape', x: 0, y: 0, outline, line });
    }
    return [...pieces, ...super.pieces];
  }

  protected override get clickable(): boolean {
    return true;
  }

  protected override get shownText(): string {
    const { text } = this;
    if (!text) return this._prompt;
    if (this._editing) return '';
    return this._masked ? '•'.repeat(text.length) : text;
  }

  protected override get shownStyle(): TextStyle {
    const style = super.shownStyle;
    return this.text ? style : { ...style, colour: readColour(this._promptColor) ?? style.colour };
  }

  /** Of a text that is too long for the field its last lines show, none of them cut. */
  protected override lay(): TextBlock {
    const block = super.lay();
    if (!this._multiline || !this.text) return block;
    const { rows } = this;
    if (block.text.split('\n').length <= rows) return block;
    const lines = block.text.trimEnd().split('\n');
    return plainText(lines.slice(-rows).join('\n'), block.style);
  }

  protected override measure(): void {
    this.measuredWidth = this.back.width || theme.input.width;
    this.measuredHeight = this.back.height || theme.input.height;
  }
}
