/*
 * Lays a text out in a style and makes from it both the measured size and the pieces to draw.
 * Setters that can alter the size end in textChanged, which drops the laid block; the next reader
 * lays it again and later readers share it. A bitmap font that is loaded gives one glyph piece per
 * line, otherwise a single text piece holds everything. Subclasses can replace the text and style
 * that are laid out without touching the stored ones.
 */
import { Change } from '../draw/drawing';
import type { GlyphPiece, Piece, TextPiece } from '../draw/pieces';
import { StageNode } from '../node/StageNode';
import type { BitmapFont } from '../text/BitmapFont';
import { bitmapFont, glyphsWidth, loadBitmapFont } from '../text/bitmapFonts';
import { colourNumber, readColour } from '../text/colour';
import { fittedText, LEAST_SCALE, plainText, type TextBlock, wrappedText } from '../text/fitText';
import { styleOn, type Surface } from '../text/ink';
import { NO_INSETS, readInsets } from '../text/padding';
import type { TextStyle } from '../text/TextStyle';
import { theme } from './theme';

export type Align = TextStyle['align'];
export type Valign = 'top' | 'middle' | 'bottom';
export type Overflow = '' | 'visible' | 'hidden' | 'scroll';

/**
 * A text. Its size is right as soon as the text is set. A line that is too long for a set width shrinks a
 * little and then ends in an ellipsis, unless `wordWrap` or `overflow` say otherwise.
 */
export class Label extends StageNode {
  private _text = '';
  private _font = '';
  private _color = '';
  private _padding = '';
  private _valign: Valign = 'top';
  private _wordWrap = false;
  private _overflow: Overflow = '';
  private _surface: Surface | '' = '';
  private look = theme.text;
  private insets = NO_INSETS;
  /**
   * Matters to bitmap fonts only, which keep their own size until one is set.
   */
  private sizeIsSet = false;
  private block: TextBlock | undefined;
  private readonly shown: Piece[] = [];
  private readonly piece: TextPiece = { kind: 'text', text: '', style: theme.text, x: 0, y: 0, width: 0 };

  constructor(text: string | number = '') {
    super();
    // Runs before the fields of a subclass are initialised, so an override of `textChanged` must
    // not count on them here.
    this.text = text;
  }

  get text(): string {
    return this._text;
  }
  set text(text: string | number) {
    // Null and undefined become an empty text, while the number 0 is written as "0".
    const written = String(text ?? '');
    if (written === this._text) return;
    this._text = written;
    this.textChanged();
  }

  /** Name of a bitmap font that draws the text. */
  get font(): string {
    return this._font;
  }
  set font(name: string) {
    if (name === this._font) return;
    this._font = name ?? '';
    // Until the font is loaded the text is laid and drawn in the ordinary style.
    this.textChanged();
    if (!name || bitmapFont(name)) return;
    loadBitmapFont(name, () => {
      // The font may have been changed or the label destroyed while the file was loading; a late
      // answer is then ignored.
      if (name === this._font && !this.destroyed) this.textChanged();
    });
  }

  get color(): string {
    return this._color || this.look.colour;
  }
  set color(colour: string) {
    if (colour === this._color) return;
    this._color = colour;
    this.restyle({ colour: readColour(colour) ?? theme.text.colour });
  }

  get fontSize(): number {
    return this.look.size;
  }
  set fontSize(size: number) {
    this.sizeIsSet = true;
    this.restyle({ size });
  }

  get bold(): boolean {
    return this.look.bold;
  }
  set bold(bold: boolean) {
    this.restyle({ bold });
  }

  get italic(): boolean {
    return this.look.italic;
  }
  set italic(italic: boolean) {
    this.restyle({ italic });
  }

  get underline(): boolean {
    return this.look.underline;
  }
  set underline(underline: boolean) {
    this.restyle({ underline });
  }

  get underlineColor(): string {
    return this.look.underlineColour;
  }
  set underlineColor(colour: string) {
    this.restyle({ underlineColour: readColour(colour) ?? '' });
  }

  /** Whether a line runs through the text. */
  get struck(): boolean {
    return this.look.struck;
  }
  set struck(struck: boolean) {
    this.restyle({ struck });
  }

  /** Width of the outline. */
  get stroke(): number {
    return this.look.stroke;
  }
  set stroke(stroke: number) {
    this.restyle({ stroke });
  }

  get strokeColor(): string {
    return this.look.strokeColour;
  }
  set strokeColor(colour: string) {
    this.restyle({ strokeColour: readColour(colour) ?? theme.text.strokeColour });
  }

  /** Letters like those on banners: lit from above, with a dark edge around their outline. */
  get glossy(): boolean {
    return this.look.glossy;
  }
  set glossy(glossy: boolean) {
    this.restyle({ glossy });
  }

  get align(): Align {
    return this.look.align;
  }
  set align(align: Align) {
    this.restyle({ align });
  }

  get valign(): Valign {
    return this._valign;
  }
  set valign(valign: Valign) {
    this._valign = valign;
    // The lines and the size stay the same and only their place moves, so the block is kept.
    this.redraw(Change.pieces);
  }

  /** Room between two lines. */
  get leading(): number {
    return this.look.leading;
  }
  set leading(leading: number) {
    this.restyle({ leading });
  }

  /** Free room around the text: "top,right,bottom,left". */
  get padding(): string {
    return this._padding;
  }
  set padding(padding: string) {
    this._padding = padding;
    this.insets = readInsets(padding);
    this.textChanged();
  }

  /** Breaks lines to fit into a set width. */
  get wordWrap(): boolean {
    return this._wordWrap;
  }
  set wordWrap(wrap: boolean) {
    if (wrap === this._wordWrap) return;
    this._wordWrap = wrap;
    this.textChanged();
  }

  /** "visible" lets a long text run over its place, "hidden" and "scroll" cut it off. */
  get overflow(): Overflow {
    return this._overflow;
  }
  set overflow(overflow: Overflow) {
    this._overflow = overflow;
    this.clips = overflow === 'hidden' || overflow === 'scroll';
    this.textChanged();
  }

  /** What the text lies on: a colour that is hard to read there is drawn darker or lighter. */
  get surface(): Surface | '' {
    return this._surface;
  }
  set surface(surface: Surface | '') {
    this._surface = surface;
    // The surface goes into the style while the text is laid, so a redraw alone would keep the old
    // colour.
    this.textChanged();
  }

  get textStyle(): TextStyle {
    return this.look;
  }

  /** Size of the text itself, without padding. */
  get textWidth(): number {
    return this.laid.width;
  }

  get textHeight(): number {
    return this.laid.height;
  }

  override get pieces(): readonly Piece[] {
    const { shown } = this;
    // The same list is refilled at each read; it stays empty for an empty text.
    shown.length = 0;
    if (!this.shownText) return shown;
    const font = this.glyphs;
    if (font) this.addGlyphs(font);
    else shown.push(this.textPiece());
    return shown;
  }

  remeasure(): void {
    this.textChanged();
  }

  /** What is drawn in place of the text; inputs show stars or a hint. */
  protected get shownText(): string {
    return this._text;
  }

  protected get shownStyle(): TextStyle {
    return this.look;
  }

  protected textChanged(): void {
    // The block has to go first, since measuring reads it through `laid`.
    this.block = undefined;
    this.redraw(Change.pieces);
    this.contentChanged();
  }

  protected restyle(change: Partial<TextStyle>): void {
    // Makes a new object, because `look` starts as the theme's own style, which other labels
    // share.
    this.look = { ...this.look, ...change };
    this.textChanged();
  }

  protected override measure(): void {
    const [top, right, bottom, left] = this.insets;
    const { width, height } = this.laid;
    // A text of 100 by 20 with the padding "5,10,5,10" measures 120 by 30.
    this.measuredWidth = width + left + right;
    this.measuredHeight = height + top + bottom;
  }

  protected override resized(): void {
    // The block was laid for the old width, and the measurement below must not read it.
    this.block = undefined;
    // A new width sets the lines anew, which changes a height that nobody set.
    if (this.widthIsSet && !this.heightIsSet) this.measure();
    super.resized();
  }

  private get glyphs(): BitmapFont | undefined {
    // Undefined also while a named font is still loading, which sends the text down the ordinary
    // path.
    return this._font ? bitmapFont(this._font) : undefined;
  }

  /** Width that the lines may take. */
  private get room(): number {
    // Without a set width there is no limit. A width of 200 with 10 on the left and right leaves
    // 180; large padding can bring it to zero or below.
    return this.widthIsSet ? this.width - this.insets[1] - this.insets[3] : Infinity;
  }

  private get laid(): TextBlock {
    return (this.block ??= this.lay());
  }

  protected lay(): TextBlock {
    const { glyphs, room, shownText: text } = this;
    const style = styleOn(this._surface, this.shownStyle);
    // Only written line breaks split a text in a bitmap font; `wordWrap` has no effect on it.
    if (glyphs) {
      const scale = this.glyphScale(glyphs);
      const lines = text.includes('\n') ? text.split('\n').length : 1;
      return {
        text,
        style,
        width: widestLine(text, glyphs) * scale,
        height: lines * glyphs.lineHeight * scale,
      };
    }
    // With no room left the text is laid at its natural size and not squeezed.
    if (room === Infinity || room <= 0) return plainText(text, style);
    // Wrapping comes before `overflow`, and any `overflow` but the empty one turns the shrinking
    // off.
    if (this._wordWrap) return wrappedText(text, style, room);
    return this._overflow ? plainText(text, style) : fittedText(text, style, room);
  }

  private glyphScale(font: BitmapFont): number {
    // A set size of 30 with a font made at 60 gives the scale 0.5.
    const scale = this.sizeIsSet ? this.look.size / font.size : 1;
    const { room } = this;
    if (room === Infinity || room <= 0 || this._overflow) return scale;
    const width = widestLine(this.shownText, font) * scale;
    return width > room ? scale * Math.max(LEAST_SCALE, room / width) : scale;
  }

  private get textTop(): number {
    const [top, , bottom] = this.insets;
    // With a height of 100, padding of 10 above and 20 below and a text 30 high, 40 is free: the
    // text starts at 10, 30 or 50 for top, middle or bottom. A text that is too high makes this
    // negative and sticks out.
    const free = this.height - top - bottom - this.laid.height;
    if (this._valign === 'middle') return top + free / 2;
    return this._valign === 'bottom' ? top + free : top;
  }

  private textPiece(): TextPiece {
    // The one piece is filled again each time, so it must not be kept as a record of an earlier
    // look.
    const { piece, laid } = this;
    piece.text = laid.text;
    piece.style = laid.style;
    piece.x = this.insets[3];
    piece.y = this.textTop;
    // The piece gets the whole room and not just the text's width, which leaves space to align in.
    piece.width = this.room === Infinity ? laid.width : this.room;
    return piece;
  }

  private addGlyphs(font: BitmapFont): void {
    const scale = this.glyphScale(font);
    const room = this.room === Infinity ? this.laid.width : this.room;
    const share = { left: 0, center: 0.5, right: 1 }[this.look.align];
    let y = this.textTop;
    for (const text of this.shownText.split('\n')) {
      const x = this.insets[3] + (room - glyphsWidth(text, font) * scale) * share;
      const piece: GlyphPiece = { kind: 'glyphs', text, font, scale, x, y };
      // Glyphs are tinted only when a colour was set on the label; the theme's colour does not
      // count.
      if (this._color) piece.tint = colourNumber(this.look.colour);
      this.shown.push(piece);
      // The same step that `lay` multiplies by the number of lines, so drawn and measured height
      // agree.
      y += font.lineHeight * scale;
    }
  }
}

/**
 * Gives the width before scaling; callers multiply by their scale.
 */
function widestLine(text: string, font: BitmapFont): number {
  if (!text.includes('\n')) return glyphsWidth(text, font);
  return Math.max(...text.split('\n').map((line) => glyphsWidth(line, font)));
}
