import { localLang } from '../consts/localLang';
import { ownLang } from '../consts/ownLang';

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

/** The language id of a text that takes so many values. */
export type TextId<Places extends number> = number & { readonly places: Places };

type Values<Places extends number, Found extends unknown[] = []> = Found['length'] extends Places
  ? Found
  : Values<Places, [...Found, unknown]>;

/** A text named in `Lang` takes exactly its own values, an id from a table any. Nobody writes ids by hand. */
type ValuesOf<Id> =
  Id extends TextId<infer Places>
    ? Values<Places>
    : number extends Id
      ? unknown[]
      : Id extends number
        ? [never: 'the text needs a name in content/texts']
        : unknown[];

/** The text of a language id, "" when there is none. */
export function getLang<Id extends number | string>(id: Id, ...values: ValuesOf<Id>): string;
export function getLang(id: number | string, ...values: unknown[]): string {
  const number = Number(id);
  const text = localLang[number] || (texts[id] ?? ownLang[number] ?? missing(id));
  return values.length > 0 ? format(text, ...values) : text;
}
