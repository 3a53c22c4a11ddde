import { localLang } from '../consts/localLang';

type Texts = Readonly<Record<string, string>>;

const NONE: Texts = {};

let texts = NONE;

export function setLangTexts(loaded: Texts): void {
  texts = loaded;
}

/** Fills each run of "%s" with the next value: two adjacent "%s" take one value. */
export function format(text: string, ...values: unknown[]): string {
  let next = 0;
  return text.replace(/(%s)+/g, (run) => (next < values.length ? String(values[next++]) : run));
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
