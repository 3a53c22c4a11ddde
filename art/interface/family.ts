import sharp, { type Sharp } from 'sharp';
import { DENSITY, type Kind } from '../kind';
import { svg } from './svg';

export type Size = readonly [width: number, height: number];

/** Pictures that differ by one word of their path and share a way of drawing. */
export interface Family {
  /** The path; "*" stands for the word. */
  path: string;
  /** The words that the game asks for. */
  words: readonly string[];
  /** `draw` takes any word; else foreign words get the picture of a known one. */
  anyWord?: boolean;
  size: Size;
  /** Shows figures: drawn by a worker, and never part of a page that others wait for. */
  slow?: boolean;
  /** Keeps all its shades, and so stays out of the pages, which drop the lowest bits. */
  soft?: boolean;
  /** The SVG inside a picture of this size. */
  draw(word: string, width: number, height: number): string;
}

export const pathOf = ({ path }: Family, word: string) => path.replace('*', word);

/** The word in a path of this family; nothing for other paths. */
export function wordOf({ path }: Family, asked: string): string | undefined {
  const [head, tail] = path.split('*');
  if (tail === undefined) return asked === path ? '' : undefined;
  const fits = asked.length > path.length - 1 && asked.startsWith(head) && asked.endsWith(tail);
  return fits ? asked.slice(head.length, asked.length - tail.length) : undefined;
}

/** What may be lost when a picture is stored. */
const FORMS = {
  /** Thin lines, small letters, frames that are stretched. Below effort 2 a wide gradient takes hundreds of kilobytes. */
  exact: { lossless: true, effort: 2 },
  /** Figures have lines of their own, which hide what is lost. */
  figure: { quality: 88, alphaQuality: 90, smartSubsample: true, effort: 4 },
  opaque: { quality: 86, effort: 3 },
} as const;

type Form = keyof typeof FORMS;

export const formOf = (path: string, otherwise: Form = 'exact'): Form =>
  path.endsWith('.jpg') ? 'opaque' : otherwise;

/**
 * All pictures are stored as WebP, whatever their path ends in: browsers look at the content, and no other form
 * is as small and as sharp.
 */
export const toWebp = (image: Sharp, form: Form = 'exact') => image.webp(FORMS[form]).toBuffer();

/** The SVG of one picture. */
export function markupOf(family: Family, word: string): string {
  const { words, anyWord, size, draw } = family;
  const known = anyWord || words.includes(word) ? word : pick(words, word);
  return svg(...size, () => draw(known, ...size));
}

/** Draws one picture of a family at its full density. */
export const rasterise = (family: Family, word: string): Sharp =>
  sharp(Buffer.from(markupOf(family, word)), { density: 72 * DENSITY, unlimited: true });

export function toKind(family: Family): Kind {
  const word = (path: string) => wordOf(family, path) ?? '';
  return {
    name: family.path,
    owns: (path) => wordOf(family, path) !== undefined,
    paths: () => family.words.map((each) => pathOf(family, each)),
    size: () => family.size,
    make: (path) => toWebp(rasterise(family, word(path)), formOf(path, family.slow ? 'figure' : 'exact')),
  };
}

/** The same word always gives the same entry. */
export function pick<T>(entries: readonly T[], word: string): T {
  let sum = 0;
  for (const letter of word) sum = (sum * 31 + letter.charCodeAt(0)) % 9973;
  return entries[sum % entries.length];
}

/** A family whose pictures follow from a table. */
export const fromTable = <T>(
  path: string,
  size: Size,
  table: Readonly<Record<string, T>>,
  draw: (entry: T, width: number, height: number, word: string) => string,
): Family => ({
  path,
  words: Object.keys(table),
  size,
  draw: (word, width, height) => draw(table[word], width, height, word),
});

/** One picture. */
export const single = (
  path: string,
  size: Size,
  draw: (width: number, height: number) => string,
): Family => ({
  path,
  words: [''],
  size,
  draw: (_, width, height) => draw(width, height),
});
