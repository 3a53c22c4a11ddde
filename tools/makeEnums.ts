/*
 * Turns the JSON list of enumerations into TypeScript source text and returns it by path, writing
 * nothing itself. Each enumeration becomes a key table with a type of its values, gathered by the
 * file it names. A pair also gets a label table in the file of the same name under `labels`, and
 * both its tables enter the registry `c_prop`. The names of label tables and types are derived
 * from the key table's name, so definitions and imports agree only while they go through the same
 * helpers.
 */
import { readFileSync } from 'node:fs';
import { eachOnce } from './eachOnce';
import type { MadeFiles } from './make';

/** Member, value, label or remark, further remark. */
type Member = [name: string, value: number | string, label?: string, remark?: string];

interface Enumeration {
  file: string;
  about: string;
  members: Member[];
}

interface Pair extends Enumeration {
  /** Labels of values that no member has. */
  extraLabels?: Record<string, string>;
  /**
   * When set, the label table is written as an empty object and the labels of the members are
   * ignored.
   */
  labelsEmpty?: boolean;
}

interface Vocabulary {
  /** Key tables that come with a label table; their order is the order of the registry. */
  pairs: Record<string, Pair>;
  single: Record<string, Enumeration>;
}

const source = 'tools/vocabulary/enums.json';
const header = `// Written by tools/makeEnums.ts from ${source}; change the list, not this file.\n\n`;

/**
 * `worldBossTypeKey` gives the table `worldBossType` and the type `WorldBossType`. A pair needs
 * the ending `Key`, or both its tables would bear one name.
 */
const labelsName = (pair: string) => pair.replace(/Key$/, '');
const typeName = (pair: string) => labelsName(pair).replace(/^./, (first) => first.toUpperCase());

function memberLine([name, value, label, remark]: Member): string {
  const doc = [label, remark].filter(Boolean).join(': ');
  const line = `${name}: ${JSON.stringify(value)},`;
  if (!doc) return `${line}\n`;
  // Code and remark share a line while their lengths add up to at most 103; from 104 on the remark
  // goes above.
  return line.length + doc.length < 104 ? `${line} // ${doc}\n` : `// ${doc}\n${line}\n`;
}

function keyTable(name: string, type: string, { about, members }: Enumeration): string {
  return `/** ${about} */
export const ${name} = {
${members.map(memberLine).join('')}} as const;
export type ${type} = MemberOf<typeof ${name}>;
`;
}

function keyFile(tables: string[]): string {
  return `${header}import type { MemberOf } from './members';\n\n${tables.join('\n')}`;
}

function labelTable(name: string, pair: Pair): string {
  const table = labelsName(name);
  if (pair.labelsEmpty) return `export const ${table}: Readonly<Record<number, string>> = {};\n`;
  // Values become strings so that a member's 3 and the "3" of an extra label meet in one entry,
  // where the extra label wins.
  const labels = new Map(pair.members.map(([, value, label]) => [String(value), label]));
  for (const [value, label] of Object.entries(pair.extraLabels ?? {})) labels.set(value, label);
  const lines = [...labels].map(([value, label]) => `${value}: ${JSON.stringify(label)},\n`);
  return `export const ${table}: LabelsOf<typeof ${name}> = {\n${lines.join('')}};\n`;
}

/**
 * Sorting keeps the import lines steady when pairs change places in the list.
 */
const filesOf = (pairs: [string, Pair][]): string[] =>
  [...new Set(pairs.map(([, pair]) => pair.file))].sort();

/** One import line for every file that holds some of the tables. */
function importTables(pairs: [string, Pair][], folder: string, nameOf = (name: string) => name): string {
  const namesIn = (file: string) =>
    pairs.filter(([, pair]) => pair.file === file).map(([name]) => nameOf(name));
  return filesOf(pairs)
    .map((file) => `import { ${namesIn(file).join(', ')} } from '${folder}/${file}';\n`)
    .join('');
}

const importTypes = (names: string[], file: string): string =>
  `import type { ${names.join(', ')} } from '../${file}';\n`;

/** The labels of one file's key tables. Most of them only a shell reads, so that each file comes where it is needed. */
function labelsFile(file: string, pairs: [string, Pair][]): string {
  // Only a filled label table mentions `typeof` its key table, so the keys of an empty one are not
  // imported.
  const labelled = pairs.filter(([, pair]) => !pair.labelsEmpty).map(([name]) => name);
  const imports = importTypes(labelled, file) + importTypes(['LabelsOf'], 'members');
  return `${header}${imports}\n${pairs.map(([name, pair]) => labelTable(name, pair)).join('\n')}`;
}

function registryFile(pairs: [string, Pair][]): string {
  const tables = pairs.flatMap(([name]) => [name, labelsName(name)]);
  // Imports follow the file names, whereas the object keeps the order of the list. Freezing is
  // shallow, so the written loop freezes each table as well.
  return `${header}${importTables(pairs, '.')}${importTables(pairs, './labels', labelsName)}
/** Every key table, each followed by its label table, by name and in a fixed order. */
export const c_prop = Object.freeze({ ${tables.join(', ')} });

for (const table of Object.values(c_prop)) Object.freeze(table);
`;
}

/** The enumerations of `src/defs`. */
export function makeEnums(): MadeFiles {
  // The path is resolved from this module, so the working directory does not matter.
  const list = readFileSync(new URL(`../${source}`, import.meta.url), 'utf8');
  const { pairs, single } = JSON.parse(list) as Vocabulary;
  const tables = new Map<string, string[]>();
  // Appends to what the file already holds. Pairs are added before single tables, so they also
  // come first in a file that has both.
  const add = (name: string, type: string, table: Enumeration) =>
    tables.set(table.file, [...(tables.get(table.file) ?? []), keyTable(name, type, table)]);
  for (const [name, pair] of Object.entries(pairs)) {
    eachOnce(name, pair.members);
    add(name, typeName(name), pair);
  }
  for (const [name, table] of Object.entries(single)) add(name, typeName(name), table);

  const texts = new Map([...tables].map(([file, own]) => [file, keyFile(own)]));
  const all = Object.entries(pairs);
  // Files that hold only single tables get no label file.
  for (const file of filesOf(all))
    texts.set(
      `labels/${file}`,
      labelsFile(
        file,
        all.filter(([, pair]) => pair.file === file),
      ),
    );
  texts.set('c_prop', registryFile(all));
  return Object.fromEntries([...texts].map(([file, text]) => [`src/defs/enums/${file}.ts`, text]));
}
