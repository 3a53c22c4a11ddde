/*
 * Writes the sources for the game's texts. `namesFile` makes a constant for each named text, typed
 * by the number of values it takes, while `builtIn` puts the words of the early and own texts
 * straight into the program. These two groups also go through `namesFile`, so their names stand
 * beside those of the features.
 */
import { FEATURES, texts } from '../content/texts';
import { early } from '../content/texts/early';
import { own } from '../content/texts/own';
import { wordsOf, type Texts } from '../content/texts/text';
import type { MadeFiles } from './make';

const header = '// Written by tools/makeTexts.ts from content/texts; change the texts, not this file.\n\n';

/** How many values a text takes. */
export const placesOf = (words: string): number => words.match(/(%s)+/g)?.length ?? 0;

/** One constant for each named text. Single ones, so that a chunk of the program holds only what it uses. */
export function namesFile(written: Texts): string {
  const homes = new Map<string, string>();
  const constants = Object.entries(written).flatMap(([id, text]) => {
    // A text without a name is a bare string and gets no constant.
    if (typeof text === 'string') return [];
    const [name, words] = text;
    const other = homes.get(name);
    // Ids are strings here, so even "0" counts as taken.
    if (other) throw new Error(`Texts ${other} and ${id} are both named ${name}`);
    homes.set(name, id);
    const shown = words.replaceAll('*/', '* /').replaceAll(/\s/g, ' ').trim();
    return [`/** ${shown} */\nexport const ${name} = ${id} as TextId<${placesOf(words)}>;\n`];
  });
  return `${header}import type { TextId } from './util/lang';\n\n${constants.join('')}`;
}

const builtIn = (
  note: string,
  name: string,
  written: Texts,
): string => `${header}import { lookup } from './lookup';

/** ${note} */
export const ${name} = lookup(${JSON.stringify(wordsOf(written))});
`;

export const makeTexts = (): MadeFiles => ({
  'src/defs/lang.ts': namesFile(texts({ ...FEATURES, early, own })),
  'src/defs/consts/localLang.ts': builtIn(
    'Texts that are needed before the language table is loaded; they win over its texts of the same id.',
    'localLang',
    early,
  ),
  'src/defs/consts/ownLang.ts': builtIn(
    'Texts that the language table of other game data lacks; one that has them wins.',
    'ownLang',
    own,
  ),
});
