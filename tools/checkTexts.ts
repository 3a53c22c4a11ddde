import { fileURLToPath } from 'node:url';
import { readMarkup } from '../src/platform/text/markup';
import type { TableName } from '../src/defs/tables/namedRows';
import { rowsOf } from '../content/data';
import { longTexts } from '../content/tables/words';
import { languageTable } from '../content/texts';
import { early } from '../content/texts/early';
import { own } from '../content/texts/own';
import { wordsOf, type Words } from '../content/texts/text';
import tables from './lists/tables.json';
import { placesOf } from './makeTexts';

/** Columns that hold language ids say so in the list of tables. */
const textColumns = Object.entries(tables).flatMap(([table, { columns }]) =>
  Object.entries(columns as Record<string, readonly string[]>)
    .filter(([, [, , note]]) => note?.startsWith('language id'))
    .map(([column]) => [table as Exclude<TableName, 'c_game'>, column] as const),
);

/** What is wrong with the texts that the game data names. */
function dataFaults(texts: Words): string[] {
  return textColumns.flatMap(([table, column]) =>
    (rowsOf(table) as readonly Record<string, unknown>[]).flatMap((row) => {
      const id = row[column] as number | undefined;
      if (!id) return [];
      const place = `${table} ${Object.values(row)[0] as number} ${column}`;
      const text = texts[id];
      if (!text) return [`${place}: text ${id} is missing`];
      const values = row[`${column}_para`];
      const count = values === undefined ? placesOf(text) : [values].flat().length;
      return placesOf(text) === count ? [] : [`${place}: ${count} values for ${text}`];
    }),
  );
}

/** Tags that rich text does not know or that nobody closes. */
function markupFaults(texts: Words): string[] {
  const faults: string[] = [];
  for (const [id, text] of Object.entries(texts)) {
    readMarkup(text.replaceAll('%s', '0'), (fault) => faults.push(`text ${id}: ${fault}`));
  }
  return faults;
}

/** What the compiler cannot know: texts that the game data asks for and does not get, and broken markup. */
export function textFaults(): string[] {
  const texts: Words = { ...languageTable(), ...wordsOf(early), ...wordsOf(own) };
  return [...dataFaults({ ...texts, ...longTexts() }), ...markupFaults(texts)];
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = textFaults();
  for (const fault of faults) console.log(fault);
  console.log(faults.length === 0 ? 'All texts are there' : `${faults.length} faults`);
  process.exitCode = faults.length === 0 ? 0 : 1;
}
