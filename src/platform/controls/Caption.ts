import type { TextPiece } from '../draw/pieces';
import { readColour } from '../text/colour';
import { fittedText, type TextBlock } from '../text/fitText';
import { NO_INSETS, readInsets } from '../text/padding';
import { textMeter } from '../text/TextMeter';
import type { TextStyle } from '../text/TextStyle';

/** A list of colours by state; a state without one takes the last. */
class StateColours {
  private colours: (string | undefined)[] = [];

  constructor(readonly written = '') {
    if (written) this.colours = written.split(',').map(readColour);
  }

  of(state: number, plain: string): string {
    return this.colours[Math.min(state, this.colours.length - 1)] ?? plain;
  }
}

/** The text on a button: one line that shrinks to fit, in the colours of the button's state. */
export class Caption {
  private _text = '';
  private _colours = new StateColours();
  private _strokeColours = new StateColours();
  private _padding = '';
  private insets = NO_INSETS;
  private block: TextBlock | undefined;
  private blockFor = '';
  private readonly piece: TextPiece;

  /** `changed` is called when the caption looks or measures different. */
  constructor(
    private style: TextStyle,
    private readonly changed: () => void,
  ) {
    this.piece = { kind: 'text', text: '', style, x: 0, y: 0, width: 0 };
  }

  get text(): string {
    return this._text;
  }
  set text(text: string | number) {
    const written = String(text ?? '');
    if (written === this._text) return;
    this._text = written;
    this.change();
  }

  /** A single blank is written where a caption comes later. */
  get empty(): boolean {
    return this._text.trim() === '';
  }

  get colours(): string {
    return this._colours.written;
  }
  set colours(colours: string) {
    this._colours = new StateColours(colours);
    this.change();
  }

  get strokeColours(): string {
    return this._strokeColours.written;
  }
  set strokeColours(colours: string) {
    this._strokeColours = new StateColours(colours);
    this.change();
  }

  get padding(): string {
    return this._padding;
  }
  set padding(padding: string) {
    this._padding = padding;
    this.insets = readInsets(padding);
    this.change();
  }

  get look(): TextStyle {
    return this.style;
  }

  restyle(change: Partial<TextStyle>): void {
    this.style = { ...this.style, ...change };
    this.change();
  }

  remeasure(): void {
    this.change();
  }

  /** Width at a size, without shrinking. */
  width(size: number): number {
    return this.empty ? 0 : textMeter.width(this._text, { ...this.style, size });
  }

  /** The piece that draws the text into a place, centred from top to bottom; the same object each time. */
  draw(x: number, y: number, width: number, height: number, size: number, state: number): TextPiece {
    const [top, right, bottom, left] = this.insets;
    const { piece } = this;
    piece.x = x + left;
    piece.width = width - left - right;
    const block = this.lay(piece.width, size, state);
    piece.y = y + top + (height - top - bottom - block.height) / 2;
    piece.text = block.text;
    piece.style = block.style;
    return piece;
  }

  private lay(room: number, size: number, state: number): TextBlock {
    const wanted = `${room} ${size} ${state}`;
    if (this.block && wanted === this.blockFor) return this.block;
    const { style } = this;
    const colour = this._colours.of(state, style.colour);
    const strokeColour = this._strokeColours.of(state, style.strokeColour);
    this.blockFor = wanted;
    this.block = fittedText(this._text, { ...style, size, colour, strokeColour }, room);
    return this.block;
  }

  private change(): void {
    this.block = undefined;
    this.changed();
  }
}
