import { localLang } from '../consts/localLang';

type Texts = Readonly<Record<string, string>>;

let texts: Texts = {};

export function setLangTexts(loaded: Texts): void {
  texts = loaded;
}

/** Fills each run of "%s" with the next value: two adjacent "%s" take one value. */
export function format(text: string, ...values: unknown[]): string {
  let next = 0;
  return text.replace(/(%s)+/g, (run) => (next < values.length ? String(values[next++]) : run));
}

/** The text of a language id, "" when there is none. */
export function getLang(id: number | string, ...args: unknown[]): string {
  const text = localLang[Number(id)] || texts[id] || '';
  return args.length > 0 ? format(text, ...args) : text;
}
