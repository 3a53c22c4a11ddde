/** Texts by language id. Each run of "%s" takes the next argument, so two places never touch. */
export type Texts = Readonly<Record<number, string>>;

/** A piece of rich text that takes a colour, then what its text asks for. */
export const tint = (text = '%s'): string => `<span color="%s">${text}</span>`;

/** A heading that takes its font size first. */
export const sized = (text: string): string => `<span font-size="%s">${text}</span>`;

/** Rich text with a line each. */
export const lines = (...texts: string[]): string => texts.join('<br>');

/** Rules, counted from one. */
export const rules = (...texts: string[]): string => lines(...texts.map((text, i) => `${i + 1}. ${text}`));
