import { buildLine, earcut, Texture } from 'pixi.js';
import { clock } from '../../clock/Clock';
import { colourNumber, readColour } from '../../text/colour';
import { lineHeight, textMeter } from '../../text/TextMeter';
import type { TextStyle } from '../../text/TextStyle';
import type { Texture as Picture } from '../../files/Texture';
import { BASELINE } from '../cssFont';
import type { Fill, GlyphPiece, Piece, PicturePiece, ShapePiece, TextPiece } from '../pieces';
import { cardColour, type Elements, type Quad, WHITE } from './elements';
import { stretch } from './nineSlice';
import { cornersOf } from './outlines';
import { crescent } from './crescent';
import { MISSED_AFTER, type LoadedPage, type Pages } from './Pages';
import type { TextSheets } from './TextSheets';

/** How far underlines lie below the baseline, in font sizes; Chinese signs reach a tenth below it. */
const UNDERLINE = 0.17;
/** How far above it lines through words begin, to run through the middle of digits. */
const STRIKE = 0.41;
/** Pictures shown at less than this share of their size need smaller copies. */
const SMALLER_COPY_BELOW = 0.5;

/**
 * A late picture leaves a crescent in its place when both its sides have at least this length. A missing icon is too
 * small to look like a hole in the screen.
 */
const HOLE = 110;
/** The crescent that keeps its place comes in so slowly. */
const DAWN = 400;

/** Turns pieces into elements for the graphics card. */
export class PieceWriter {
  /** Set when a picture is still on its way. */
  waits = false;
  /** Set when a picture is still coming in softly. */
  fades = false;

  constructor(
    private readonly pages: Pages,
    private readonly texts: TextSheets,
  ) {}

  write(piece: Piece, to: Elements): void {
    switch (piece.kind) {
      case 'picture':
        return this.picture(piece, to);
      case 'text':
        return this.text(piece, to);
      case 'glyphs':
        return this.glyphs(piece, to);
      case 'shape':
        return shape(piece, to);
    }
  }

  private page(picture: Picture): LoadedPage | undefined {
    const page = this.pages.get(picture.page);
    if (!page) this.waits = true;
    return page;
  }

  private picture(piece: PicturePiece, to: Elements): void {
    const { texture, grid, upon } = piece;
    if (!texture || piece.width <= 0 || piece.height <= 0) return;
    if (upon && !this.page(upon)) return;
    const page = this.page(texture);
    if (!page) return this.keepPlace(piece, texture.page.wantedAt!, to);
    const strength = this.pages.strength(page);
    if (strength < 1) this.fades = true;
    const { width, height } = page.texture;
    // In smaller copies of a page pictures that share it would run into each other.
    const isAlone = texture.frame[2] > width - 1 && texture.frame[3] > height - 1;
    if (isAlone && !texture.page.isFine && piece.width * to.scale < texture.width * SMALLER_COPY_BELOW)
      this.pages.refine(texture.page);
    const stretched = grid && (piece.width !== texture.width || piece.height !== texture.height);
    const element = stretched ? to.mesh(page.texture) : to.quad(page.texture);
    if (element.packAsQuad) {
      element.place(piece.x, piece.y, piece.width, piece.height);
      cutFrame(element, texture, page);
    } else if (stretch(element, piece, grid!, width, height)) {
      to.resized();
    }
    element.tint = piece.tint === undefined ? WHITE : cardColour(piece.tint);
    element.alpha = (piece.alpha ?? 1) * strength;
  }

  private keepPlace(piece: PicturePiece, since: number, to: Elements): void {
    const size = Math.min(piece.width, piece.height);
    if (!piece.keepsPlace || piece.grid || size < HOLE) return;
    const light = (clock.now - since - MISSED_AFTER) / DAWN;
    if (light < 1) this.fades = true;
    if (light > 0) shape(crescent(piece, Math.min(1, light)), to);
  }

  private glyphs(piece: GlyphPiece, to: Elements): void {
    const { font, scale } = piece;
    const tint = piece.tint === undefined ? WHITE : cardColour(piece.tint);
    let { x } = piece;
    for (const char of piece.text) {
      const glyph = font.glyphs.get(char);
      if (!glyph) continue;
      const { texture } = glyph;
      const page = this.page(texture);
      if (page) {
        const quad = to.quad(page.texture);
        const width = texture.width * scale;
        quad.place(x + glyph.x * scale, piece.y + glyph.y * scale, width, texture.height * scale);
        cutFrame(quad, texture, page);
        quad.tint = tint;
        quad.alpha = 1;
      }
      x += glyph.advance * scale;
    }
  }

  private text(piece: TextPiece, to: Elements): void {
    const { style, text } = piece;
    const step = lineHeight(style);
    let { y } = piece;
    for (let start = 0; start <= text.length; y += step) {
      let end = text.indexOf('\n', start);
      if (end < 0) end = text.length;
      const line = text.slice(start, end);
      if (line) this.line(line, style, piece.x, y, piece.width, to);
      start = end + 1;
    }
  }

  private line(text: string, style: TextStyle, x: number, y: number, room: number, to: Elements): void {
    const width =
      style.align === 'left' && !style.underline && !style.struck ? 0 : textMeter.width(text, style);
    if (style.align === 'right') x += room - width;
    else if (style.align === 'center') x += (room - width) / 2;
    const picture = this.texts.get(text, style);
    if (picture) {
      const quad = to.quad(picture.texture);
      quad.place(x + picture.x, y + picture.y, picture.width, picture.height);
      quad.cut(picture.left, picture.top, picture.right, picture.bottom);
      quad.sharp = true;
      quad.tint = WHITE;
      quad.alpha = 1;
    }
    const { size, colour } = style;
    if (style.underline) {
      const top = y + size * (BASELINE + UNDERLINE);
      rule(x, top, width, size / 20, readColour(style.underlineColour) ?? readColour(colour), to);
    }
    if (style.struck) rule(x, y + size * (BASELINE - STRIKE), width, size / 10, readColour(colour), to);
  }
}

/** A line under or through words. */
function rule(
  x: number,
  y: number,
  width: number,
  thickness: number,
  colour: string | undefined,
  to: Elements,
): void {
  const quad = to.quad(Texture.WHITE);
  quad.place(x, y, width, Math.max(1, thickness));
  quad.cut(0, 0, 1, 1);
  quad.sharp = false;
  quad.tint = cardColour(colourNumber(colour ?? '#ffffff'));
  quad.alpha = 1;
}

function cutFrame(quad: Quad, picture: Picture, page: LoadedPage): void {
  const [x, y, width, height] = picture.frame;
  const { width: pageWidth, height: pageHeight } = page.texture;
  quad.cut(x / pageWidth, y / pageHeight, (x + width) / pageWidth, (y + height) / pageHeight);
  quad.sharp = false;
}

function shape(piece: ShapePiece, to: Elements): void {
  const corners = cornersOf(piece.outline);
  const hole = piece.hole ? cornersOf(piece.hole) : [];
  if (piece.fill) {
    const all = [...corners, ...hole];
    triangles(all, earcut(all, hole.length > 0 ? [corners.length / 2] : undefined), piece, piece.fill, to);
  }
  if (!piece.line) return;
  const look = {
    width: piece.line.width,
    alignment: 0.5,
    cap: 'butt',
    join: 'round',
    miterLimit: 10,
  } as const;
  for (const ring of hole.length > 0 ? [corners, hole] : [corners]) {
    const positions: number[] = [];
    const indices: number[] = [];
    buildLine(ring, look, false, true, positions, indices);
    triangles(positions, indices, piece, piece.line, to);
  }
}

function triangles(positions: number[], indices: number[], at: ShapePiece, fill: Fill, to: Elements): void {
  // The drawing library takes a batch without any for all that its buffer has room for.
  if (indices.length === 0) return;
  const mesh = to.mesh(Texture.WHITE);
  if (positions.length !== mesh.positions.length || indices.length !== mesh.indices.length) to.resized();
  for (let i = 0; i < positions.length; i += 2) {
    positions[i] += at.x;
    positions[i + 1] += at.y;
  }
  mesh.positions = positions;
  mesh.uvs = positions.map(() => 0.5);
  mesh.indices = indices;
  mesh.tint = cardColour(fill.colour);
  mesh.alpha = fill.alpha ?? 1;
}
