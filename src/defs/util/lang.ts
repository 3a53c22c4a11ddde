import { localLang } from '../consts/localLang';

type Texts = Readonly<Record<string, string>>;

const NONE: Texts = {};

let texts = NONE;

export function setLangTexts(loaded: Texts): void {
  texts = loaded;
}

/** Fills each run of "%s" with the next value: two adjacent "%s" take one value. */
export function format(text: string, ...values: unknown[]): string {
  let result = '';
  let from = 0;
  for (const value of values) {
    const place = text.indexOf('%s', from);
    if (place < 0) break;
    result += text.slice(from, place) + String(value);
    // A run of marks is one place.
    for (from = place; text.startsWith('%s', from);) from += 2;
  }
  return result + text.slice(from);
}

const missed = new Set<number | string>();

/** Tables hold 0 for "no text". Before the texts are loaded all of them are missing. */
function missing(id: number | string): string {
  if (!Number(id) || missed.has(id) || texts === NONE) return '';
  missed.add(id);
  console.warn(`there is no text ${id}`);
  return '';
}

/** The text of a language id, "" when there is none. */
export function getLang(id: number | string, ...args: unknown[]): string {
  const text = localLang[Number(id)] || (texts[id] ?? missing(id));
  return args.length > 0 ? format(text, ...args) : text;
}
