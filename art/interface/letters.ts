import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { inflateSync } from 'node:zlib';

/** Words in pictures are drawn as outlines of packaged fonts: no machine needs to have any font installed. */
const FILES = {
  text: '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-700-normal.woff',
  logo: '@fontsource/cinzel-decorative/files/cinzel-decorative-latin-900-normal.woff',
};

export type Typeface = keyof typeof FILES;

type Place = (x: number, y: number) => string;

/** Reads the outlines of a TrueType font in a WOFF file. */
class Font {
  private readonly tables = new Map<string, Buffer>();
  private readonly glyphs = new Map<number, number>();
  readonly unitsPerEm: number;
  private readonly longOffsets: boolean;
  private readonly wideGlyphs: number;

  constructor(file: Buffer) {
    for (let i = 0; i < file.readUInt16BE(12); i++) {
      const entry = 44 + i * 20;
      const [start, packed, full] = [4, 8, 12].map((at) => file.readUInt32BE(entry + at));
      const bytes = file.subarray(start, start + packed);
      this.tables.set(file.toString('latin1', entry, entry + 4), packed < full ? inflateSync(bytes) : bytes);
    }
    const head = this.table('head');
    this.unitsPerEm = head.readUInt16BE(18);
    this.longOffsets = head.readInt16BE(50) === 1;
    this.wideGlyphs = this.table('hhea').readUInt16BE(34);
    this.readCharacters();
  }

  private table(name: string): Buffer {
    const table = this.tables.get(name);
    if (!table) throw new Error(`The font has no table ${name}`);
    return table;
  }

  /** Characters of the basic plane: the sub-table of format 4. */
  private readCharacters() {
    const cmap = this.table('cmap');
    for (let i = 0; i < cmap.readUInt16BE(2); i++) {
      const at = cmap.readUInt32BE(8 + i * 8);
      if (cmap.readUInt16BE(at) !== 4) continue;
      const size = cmap.readUInt16BE(at + 6);
      const [ends, starts, deltas, ranges] = [14, 16 + size, 16 + size * 2, 16 + size * 3].map((n) => at + n);
      for (let k = 0; k < size; k += 2) {
        const [first, last] = [cmap.readUInt16BE(starts + k), cmap.readUInt16BE(ends + k)];
        const [delta, range] = [cmap.readUInt16BE(deltas + k), cmap.readUInt16BE(ranges + k)];
        for (let code = first; code <= last && code < 0xffff; code++) {
          const glyph = range ? cmap.readUInt16BE(ranges + k + range + (code - first) * 2) : code;
          if (glyph) this.glyphs.set(code, (glyph + delta) & 0xffff);
        }
      }
      return;
    }
  }

  glyphOf(letter: string): number {
    return this.glyphs.get(letter.codePointAt(0)!) ?? 0;
  }

  advance(glyph: number): number {
    return this.table('hmtx').readUInt16BE(Math.min(glyph, this.wideGlyphs - 1) * 4);
  }

  outline(glyph: number, place: Place): string {
    const loca = this.table('loca');
    const offset = (i: number) =>
      this.longOffsets ? loca.readUInt32BE(i * 4) : loca.readUInt16BE(i * 2) * 2;
    const [start, end] = [offset(glyph), offset(glyph + 1)];
    if (start === end) return '';
    const data = this.table('glyf').subarray(start, end);
    const contours = data.readInt16BE(0);
    return contours < 0 ? this.compound(data, place) : simple(data, contours, place);
  }

  /** A glyph put together from others. */
  private compound(data: Buffer, place: Place): string {
    let at = 10;
    let shape = '';
    for (let flags = 0x20; flags & 0x20;) {
      flags = data.readUInt16BE(at);
      const glyph = data.readUInt16BE(at + 2);
      const words = flags & 1;
      const [dx, dy] = words
        ? [data.readInt16BE(at + 4), data.readInt16BE(at + 6)]
        : [data.readInt8(at + 4), data.readInt8(at + 5)];
      at += words ? 8 : 6;
      let [a, b, c, d] = [1, 0, 0, 1];
      const ratio = () => data.readInt16BE((at += 2) - 2) / 16384;
      if (flags & 0x08) a = d = ratio();
      else if (flags & 0x40) [a, d] = [ratio(), ratio()];
      else if (flags & 0x80) [a, b, c, d] = [ratio(), ratio(), ratio(), ratio()];
      shape += this.outline(glyph, (x, y) => place(a * x + c * y + dx, b * x + d * y + dy));
    }
    return shape;
  }
}

/** Two bending points in a row have an unwritten corner between them. */
function simple(data: Buffer, contours: number, place: Place): string {
  const ends = Array.from({ length: contours }, (_, i) => data.readUInt16BE(10 + i * 2));
  const count = ends[contours - 1] + 1;
  let at = 10 + contours * 2;
  at += 2 + data.readUInt16BE(at);
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = data[at++];
    const times = flag & 8 ? data[at++] + 1 : 1;
    for (let i = 0; i < times; i++) flags.push(flag);
  }
  const axis = (short: number, same: number) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) value += flag & same ? data[at++] : -data[at++];
      else if (!(flag & same)) value += data.readInt16BE((at += 2) - 2);
      return value;
    });
  };
  const xs = axis(2, 16);
  const ys = axis(4, 32);

  let first = 0;
  return ends
    .map((last) => {
      const contour = closeGaps(
        flags
          .slice(first, last + 1)
          .map((flag, i) => ({ x: xs[first + i], y: ys[first + i], corner: !!(flag & 1) })),
      );
      first = last + 1;
      return draw(contour, place);
    })
    .join('');
}

interface Point {
  x: number;
  y: number;
  /** Lies on the line; the others only bend it. */
  corner: boolean;
}

const closeGaps = (points: Point[]) =>
  points.flatMap((point, i) => {
    const next = points[(i + 1) % points.length];
    if (point.corner || next.corner) return [point];
    return [point, { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, corner: true }];
  });

function draw(points: Point[], place: Place): string {
  const start = points.findIndex((point) => point.corner);
  const at = (i: number) => points[(start + i) % points.length];
  const to = ({ x, y }: Point) => place(x, y);
  let shape = `M${to(at(0))}`;
  for (let i = 1; i <= points.length; i++)
    shape += at(i).corner ? `L${to(at(i))}` : `Q${to(at(i))} ${to(at(++i))}`;
  return `${shape}Z`;
}

const fonts = new Map<Typeface, Font>();

function fontOf(face: Typeface): Font {
  let font = fonts.get(face);
  if (!font) {
    font = new Font(readFileSync(createRequire(import.meta.url).resolve(FILES[face])));
    fonts.set(face, font);
  }
  return font;
}

export interface Line {
  /** Outline with the start of the line's foot at 0, 0. */
  shape: string;
  width: number;
}

export function lettering(text: string, size: number, spacing = 0, face: Typeface = 'text'): Line {
  const font = fontOf(face);
  const scale = size / font.unitsPerEm;
  let x = 0;
  let shape = '';
  for (const letter of text) {
    const glyph = font.glyphOf(letter);
    // The font's own sign for missing letters is an empty box: a gap is better.
    if (!glyph) continue;
    const left = x;
    shape += font.outline(
      glyph,
      (px, py) => `${+(left + px * scale).toFixed(2)} ${+(-py * scale).toFixed(2)}`,
    );
    x += font.advance(glyph) * scale + spacing;
  }
  return { shape, width: x - (text ? spacing : 0) };
}
