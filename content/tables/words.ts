const texts = new Map<number, string>();
const long = new Set<number>();

/** Texts of the game data live above the ids that the program names. */
const FIRST = 1_000_000;
const PLACES = 1_000_000_000;

function hash(text: string): number {
  let value = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193);
  return value >>> 0;
}

/**
 * The language id of a text. It follows from the text alone, so adding rows never changes the ids of others.
 */
export function say(text: string): number {
  const id = FIRST + (hash(text) % PLACES);
  const known = texts.get(id);
  if (known !== undefined && known !== text)
    throw new Error(`"${text}" and "${known}" have one id: reword one`);
  texts.set(id, text);
  return id;
}

/** The same for a long text: it is left out of the language file, and screens fetch it when they show it. */
export function sayAtLength(text: string): number {
  const id = say(text);
  long.add(id);
  return id;
}

const said = (isLong: boolean): Record<number, string> =>
  Object.fromEntries([...texts].filter(([id]) => long.has(id) === isLong));

/** The texts said so far, by language id. */
export const saidTexts = (): Record<number, string> => said(false);
export const longTexts = (): Record<number, string> => said(true);
