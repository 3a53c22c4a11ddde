/** The colour words that texts may use beside "#" and hexadecimal digits. */
const WORDS: Record<string, string> = {
  black: '#000000',
  white: '#ffffff',
  gray: '#808080',
  grey: '#808080',
  silver: '#c0c0c0',
  red: '#ff0000',
  maroon: '#800000',
  orange: '#ffa500',
  gold: '#ffd700',
  yellow: '#ffff00',
  olive: '#808000',
  lime: '#00ff00',
  green: '#008000',
  cyan: '#00ffff',
  aqua: '#00ffff',
  teal: '#008080',
  blue: '#0000ff',
  navy: '#000080',
  purple: '#800080',
  magenta: '#ff00ff',
  pink: '#ffc0cb',
  brown: '#a52a2a',
};

/** The colour as "#rrggbb"; nothing when the text is no colour. */
export function readColour(text: string): string | undefined {
  const word = text.trim().toLowerCase();
  if (/^#[\da-f]{6}$/.test(word)) return word;
  if (/^#[\da-f]{3}$/.test(word)) return word.replace(/[\da-f]/g, '$&$&');
  return Object.hasOwn(WORDS, word) ? WORDS[word] : undefined;
}

/** "#rrggbb" as a number. */
export function colourNumber(colour: string): number {
  return Number.parseInt(colour.slice(1), 16);
}
