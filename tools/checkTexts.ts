import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { readMarkup } from '../src/platform/text/markup';
import { localLang } from '../src/defs/consts/localLang';
import { screens } from '../src/defs/screens/screens';
import { AffixItem, BossWar, Rank, StoryFight } from '../src/defs/screens/statics';
import type { TableName } from '../src/defs/tables/namedRows';
import { rowsOf } from '../content/data';
import { longTexts } from '../content/tables/words';
import { languageTable } from '../content/texts';
import type { Texts } from '../content/texts/text';
import tables from './lists/tables.json';

/** How many values a text takes. */
const placesOf = (text: string): number => text.match(/(%s)+/g)?.length ?? 0;

/** The arguments of a call whose opening bracket stands just before `start`. */
function argumentsAt(source: string, start: number): string[] {
  const found: string[] = [];
  let depth = 0;
  let from = start;
  for (let at = start; at < source.length; at++) {
    const sign = source[at];
    if (`'"\``.includes(sign)) {
      while (source[++at] !== sign && at < source.length) if (source[at] === '\\') at++;
    } else if ('([{'.includes(sign)) depth++;
    else if (sign === ',' && depth === 0) {
      found.push(source.slice(from, at).trim());
      from = at + 1;
    } else if (')]}'.includes(sign) && depth-- === 0) {
      found.push(source.slice(from, at).trim());
      break;
    }
  }
  return found.filter(Boolean);
}

const numberOf = (digits: string): number => Number(digits.replaceAll('_', ''));

/** Numbers that a file names: `const CLOSED = 1109`, and `LANG.closed` of `const LANG = { closed: 1109 }`. */
function namedNumbers(source: string): Map<string, number> {
  const found = new Map<string, number>();
  for (const [, name, value] of source.matchAll(/const (\w+) = ([\d_]+);/g)) found.set(name, numberOf(value));
  for (const [, name, members] of source.matchAll(/const (\w+) = \{([^{}]*)\}/g)) {
    for (const [, key, value] of members.matchAll(/(\w+): ([\d_]+)/g))
      found.set(`${name}.${key}`, numberOf(value));
  }
  return found;
}

/** The language ids that an expression can stand for, as far as it shows them. */
function idsIn(expression: string, named: Map<string, number>): number[] {
  const choices = expression.includes('?') ? expression.split(/[?:]/).slice(1) : [expression];
  return choices
    .map((choice) => named.get(choice.trim()) ?? Number(choice))
    .filter((id) => Number.isInteger(id) && id > 0);
}

/** What is wrong with the texts that a source file asks for. */
export function sourceFaults(source: string, texts: Texts): string[] {
  const named = namedNumbers(source);
  const faults: string[] = [];
  for (const { index, 0: call } of source.matchAll(/\bgetLang\(/g)) {
    const [first = '', ...values] = argumentsAt(source, index + call.length);
    if (values.some((value) => value.startsWith('...'))) continue;
    // Texts that are put together first take their values afterwards.
    const isTemplate = values.length === 0 && /format\([^;]*$/i.test(source.slice(0, index));
    const least = values.filter((value) => value !== "''").length;
    for (const id of idsIn(first, named)) {
      const text = texts[id];
      if (!text) faults.push(`text ${id} is missing`);
      else if (!isTemplate && (placesOf(text) < least || placesOf(text) > values.length))
        faults.push(`text ${id} takes ${placesOf(text)} values and gets ${values.length}: ${text}`);
    }
  }
  return faults;
}

/** Columns that hold language ids say so in the list of tables. */
const textColumns = Object.entries(tables).flatMap(([table, { columns }]) =>
  Object.entries(columns as Record<string, readonly string[]>)
    .filter(([, [, , note]]) => note?.startsWith('language id'))
    .map(([column]) => [table as Exclude<TableName, 'c_game'>, column] as const),
);

/** What is wrong with the texts that the game data names. */
function dataFaults(texts: Texts): string[] {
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

/** Language ids in the constants of screens. */
const namedByScreens = (): (number | undefined)[] => [
  ...Object.values(screens).map((screen) => ('info' in screen ? screen.info.title : undefined)),
  ...Object.values(Rank.rankTypeMap),
  ...Object.values(BossWar.bossOpenType),
  ...StoryFight.typeMap.map(({ title }) => title),
  ...AffixItem.armsNameArr,
];

/** Tags that rich text does not know or that nobody closes. */
function markupFaults(texts: Texts): string[] {
  const faults: string[] = [];
  for (const [id, text] of Object.entries(texts)) {
    readMarkup(text.replaceAll('%s', '0'), (fault) => faults.push(`text ${id}: ${fault}`));
  }
  return faults;
}

/** Every text that the program, its screens or its data ask for and do not get as they need it. */
export function textFaults(): string[] {
  const texts = { ...languageTable(), ...localLang } as Texts;
  const src = fileURLToPath(new URL('../src', import.meta.url));
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' });
  const sources = files.filter((path) => path.endsWith('.ts') && !path.endsWith('.test.ts'));
  return [
    ...sources.flatMap((path) =>
      sourceFaults(readFileSync(`${src}/${path}`, 'utf8'), texts).map((fault) => `src/${path}: ${fault}`),
    ),
    ...namedByScreens()
      .filter((id) => id && !texts[id])
      .map((id) => `screens: text ${id} is missing`),
    ...dataFaults({ ...texts, ...longTexts() }),
    ...markupFaults(texts),
  ];
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = textFaults();
  for (const fault of faults) console.log(fault);
  console.log(faults.length === 0 ? 'All texts are there' : `${faults.length} faults`);
  process.exitCode = faults.length === 0 ? 0 : 1;
}
