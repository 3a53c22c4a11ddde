/** Words by language id. Each run of "%s" takes the next argument, so two places never touch. */
export type Words = Readonly<Record<number, string>>;

/** Texts as they are written: one that the program asks for has its name in `Lang` before its words. */
export type Texts = Readonly<Record<number, string | readonly [name: string, words: string]>>;

export function wordsOf(texts: Texts): Words {
  return Object.fromEntries(
    Object.entries(texts).map(([id, text]) => [id, typeof text === 'string' ? text : text[1]]),
  );
}

/** A piece of rich text that takes a colour, then what its text asks for. */
export const tint = (text = '%s'): string => `<span color="%s">${text}</span>`;

/** A heading that takes its font size first. */
export const sized = (text: string): string => `<span font-size="%s">${text}</span>`;

/** Rich text with a line each. */
export const lines = (...texts: string[]): string => texts.join('<br>');

/** Rules, counted from one. */
export const rules = (...texts: string[]): string => lines(...texts.map((text, i) => `${i + 1}. ${text}`));
