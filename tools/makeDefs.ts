/*
 * Turns JSON lists into the text of TypeScript modules: protocol numbers, table columns and rows,
 * and the keys and commands of models. `makeDefs` merges what `protocolFiles`, `tableFiles` and
 * `modelFiles` return, records of source text by path without folder and ending. These read their
 * lists with `readList` and put the text together from `lines`, `doc` and `typeOf`. Nothing is
 * written to disk here, and the text is left without indentation, because `make` formats it.
 */
import { readFileSync } from 'node:fs';
import { eachOnce } from './eachOnce';
import type { MadeFiles } from './make';

type ColumnEntry = [letter: string, form: string, note?: string];
type Tables = Record<string, { about?: string; columns: Record<string, ColumnEntry> }>;
/**
 * The keys of `cells` are positions, either one as in `4` or a range as in `3-5`.
 */
type GameRow = { id: number; cells?: Record<string, [form: string, note: string]> };
type RowIds = { c_game: Record<string, GameRow>; c_msgCode: Numbers; c_open: Numbers };
type Records = Record<string, { about?: string; fields: Record<string, string> }>;
type Routes = Record<string, [code: string, ...args: string[]]>;
type Model = {
  class: string;
  commands?: Record<string, string | [command: string, role: string]>;
  keys: Numbers;
  bossTypes?: Record<string, string>;
};
type Numbers = Record<string, number>;

const notice = '// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.\n';

/**
 * The value forms that the lists may use. Several share a type, so the generated code no longer
 * tells `int` from `number`, or `pairs` from `lists`.
 */
const forms: Record<string, string> = {
  int: 'number',
  number: 'number',
  text: 'string',
  'int or text': 'number | string',
  list: 'Numbers',
  pairs: 'Pairs',
  lists: 'Pairs',
  'pairs or lists': 'Pairs',
  map: 'Counts',
  args: 'TextArgs',
  any: 'Cell',
};

/**
 * The type is only claimed, not checked: a list of another shape fails later or yields wrong
 * source text. The path starts from this module, so the working directory does not matter.
 */
function readList<T>(name: string): T {
  return JSON.parse(readFileSync(new URL(`lists/${name}.json`, import.meta.url), 'utf8'));
}

/**
 * Keeps the order of the record and hands on each entry's place, from which the field numbers
 * come. An empty record gives an empty string.
 */
function lines<T>(
  record: Record<string, T>,
  line: (name: string, value: T, index: number) => string,
): string {
  return Object.entries(record)
    .map(([name, value], index) => line(name, value, index))
    .join('\n');
}

/**
 * The result ends with a line break, so that it can stand directly before a declaration; without a
 * note it is empty. A note of more than 95 characters is broken at spaces into lines of at most
 * 95, and the space at each break is dropped.
 */
function doc(note: string | undefined): string {
  if (!note) return '';
  if (note.length <= 95) return `/** ${note} */\n`;
  return `/**\n${note.replace(/(.{1,95})(?: |$)/g, ' * $1\n')} */\n`;
}

function typeOf(form: string): string {
  const type = forms[form];
  // Without this, the word `undefined` would be written as the type.
  if (!type) throw new Error(`unknown value form "${form}"`);
  return type;
}

/** The column that repeats the row id. */
function keyColumn(columns: Record<string, ColumnEntry>): string {
  // Without an `id` the first column counts, so the order in the list matters. This column is the
  // only one that the row types do not make optional.
  return 'id' in columns ? 'id' : Object.keys(columns)[0];
}

function numberTable(name: string, numbers: Numbers): string {
  eachOnce(name, Object.entries(numbers));
  return `export const ${name} = {\n${lines(numbers, (key, number) => `${key}: ${number},`)}\n} as const;\n`;
}

function protocolFiles(): Record<string, string> {
  const records = readList<Records>('records');
  const routes = readList<Routes>('routes');
  eachOnce(
    'routes',
    Object.entries(routes).map(([name, [code]]) => [name, code]),
  );
  // A field's number is its place in the list plus one: the third field gets 3. Inserting or
  // moving a field therefore renumbers those after it.
  const fields = (record: Records[string]) =>
    lines(record.fields, (field, note, index) => `${doc(note)}${field}: ${index + 1},`);
  // Arguments count from zero, unlike fields: the names `a` and `b` become `a: '_0', b: '_1'`.
  const args = (names: string[]) => names.map((name, index) => `${name}: '_${index}'`).join(', ');
  return {
    'protocol/dsConsts': `
/** The numbers under which the servers send the fields of their records. */
export const dsConsts = {
${lines(records, (name, record) => `${doc(record.about)}${name}: {\n${fields(record)}\n},`)}
} as const;`,
    'protocol/iface': `
/** The route codes of all server calls, and the key on the wire of each of their arguments. */
export const iface = {
${lines(routes, (name, [code, ...names]) => `${name}: '${code}',${names.length ? `\n${name}_args: { ${args(names)} },` : ''}`)}
} as const;`,
  };
}

function tableFiles(): Record<string, string> {
  const tables = readList<Tables>('tables');
  const rowIds = readList<RowIds>('rowIds');
  // The rows of `c_game` are typed by position in `gameRows`, so it gets no interface by columns.
  // Its columns and its schema entry are still written, from the full `tables`.
  const { c_game: _lists, ...lettered } = tables;
  const optional = (table: Tables[string], column: string) =>
    column === keyColumn(table.columns) ? '' : '?';
  const gameIds = Object.fromEntries(Object.entries(rowIds.c_game).map(([name, row]) => [name, row.id]));
  return {
    'tables/columns': `
/*
 * Paths and columns of the configuration tables. A column constant holds the column's letter;
 * its type is a symbol of its own, so that it only fits the rows of its own table.
 */
${lines(
  tables,
  (name, { about, columns }) => `
${doc(about)}export const cfg_${name} = 'shared/${name}.json';
${lines(columns, (column, [letter, , note]) => `${doc(note)}export const ${name}_${column}: unique symbol = '${letter}' as never;`)}`,
)}`,
    'tables/rows': `
import type * as c from './columns';
import type { Cell, Counts, Numbers, Pairs, TextArgs } from './cells';
import type { GameRow } from './gameRows';

${lines(
  lettered,
  (name, table) => `
export interface ${name} {
${lines(table.columns, (column, [, form]) => `readonly [c.${name}_${column}]${optional(table, column)}: ${typeOf(form)};`)}
}`,
)}

/** The row type of each table path. */
export interface TableRows {
'shared/c_game.json': GameRow;
${lines(lettered, (name) => `'shared/${name}.json': ${name};`)}
}`,
    'tables/namedRows': `
import type { Cell, Counts, Numbers, Pairs, TextArgs } from './cells';

/** The rows of each table with readable column names, as the game data is written. */
export interface NamedRows {
${lines(
  lettered,
  (name, table) => `${doc(table.about)}${name}: {
${lines(table.columns, (column, [, form, note]) => `${doc(note)}${column}${optional(table, column)}: ${typeOf(form)};`)}
};`,
)}
}

export type TableName = keyof NamedRows;
export type NamedRow<T extends TableName> = NamedRows[T];`,
    'tables/schema': `
import type { TableName } from './namedRows';

/** The letter of each column, tables and columns in their declared order. */
export const schema: Readonly<Record<TableName | 'c_game', Readonly<Record<string, string>>>> = {
${lines(tables, (name, { columns }) => `${name}: { ${lines(columns, (column, [letter]) => `${column}: '${letter}',`)} },`)}
};`,
    'tables/gameRows': gameRows(rowIds.c_game),
    'tables/rowIds': `
/** Rows of the game parameter table. */
${numberTable('id_c_game', gameIds)}
/** Rows of the message table, at the same time the result codes of the servers. */
${numberTable('id_c_msgCode', rowIds.c_msgCode)}
/** Rows of the opening table. */
${numberTable('id_c_open', rowIds.c_open)}`,
  };
}

/** The parameter rows are lists: each gets a type that knows its positions. */
function gameRows(rows: Record<string, GameRow>): string {
  // A row without `cells` gets no entry in `GameRows`, though its id is still in `id_c_game`.
  const read = Object.entries(rows).filter(([, row]) => row.cells);
  const row = ({ cells = {} }: GameRow) => {
    const types = [...new Set(Object.values(cells).map(([form]) => typeOf(form)))].join(' | ');
    const places = Object.entries(cells).flatMap(([range, [form, note]]) => {
      // `3-5` gives first 3 and last 5, so three members, numbered 3 to 5, whose notes end in "(1
      // of 3)" and so on. A lone `4` has no last, takes the first for it and gives one member
      // without such an ending.
      const [first, last = first] = range.split('-').map(Number) as [number, number?];
      // A key that is not a number names no position, but its form still counts in `types` above.
      if (Number.isNaN(last)) return [];
      const count = last - first + 1;
      return Array.from({ length: count }, (_, index) => {
        const part = count > 1 ? ` (${index + 1} of ${count})` : '';
        return `${doc(note + part)}readonly ${first + index}?: ${typeOf(form)};`;
      });
    });
    const list = `List<${types}>`;
    // The list type covers all positions, and the members add the notes and the narrower type of
    // the known ones.
    return places.length ? `${list} & {\n${places.join('\n')}\n}` : list;
  };
  return `
import type { Cell, List } from './cells';

/** What stands at which position of the game parameter rows, by row id. */
export interface GameRows {
${read.map(([name, entry]) => `/** ${name} */\n${entry.id}: ${row(entry)};`).join('\n')}
}

export type GameRow = List<Cell>;`;
}

function modelFiles(): Record<string, string> {
  const models = readList<Record<string, Model>>('models');
  // Only models with commands are registered in the two tables below; the others still get a file
  // of their own.
  const served = Object.entries(models).filter(([, model]) => model.commands);
  eachOnce(
    'models',
    served.flatMap(([name, { commands = {} }]) =>
      Object.entries(commands).map(([key, id]) => [`${name}.${key}`, [id].flat()[0]] as const),
    ),
  );
  const files: Record<string, string> = {};
  for (const [name, model] of Object.entries(models)) files[`models/${name}`] = modelFile(model);
  // The fixed `csBattleEntity` lines need names that only the imports can bring. So the list must
  // hold a model `battleEntity` with commands and the class `BattleEntity`.
  files['models/tables'] = `
${served.map(([name, model]) => `import type { cmdID as ${name}, prop_${model.class} } from './${name}';`).join('\n')}

/** The key table of each registered model. */
export interface KeyTables {
${served.map(([name, model]) => `${name}: typeof prop_${model.class};`).join('\n')}
csBattleEntity: typeof prop_BattleEntity;
}

/** The command table of each registered model. */
export interface CommandTables {
${served.map(([name]) => `${name}: typeof ${name};`).join('\n')}
csBattleEntity: typeof battleEntity;
}

export type ModelName = keyof KeyTables;
export type ValueName<M extends ModelName> = keyof KeyTables[M];
export type Command = { [M in ModelName]: CommandTables[M][keyof CommandTables[M]] }[ModelName];`;
  return files;
}

function modelFile(model: Model): string {
  const keys = `prop_${model.class}`;
  const command = (key: string, value: string | [string, string]) => {
    const [id, role] = Array.isArray(value) ? value : [value];
    // The role becomes a comment up to the end of the line, so it must not contain a line break.
    return `${key}: '${id}',${role ? ` // ${role}` : ''}`;
  };
  const commands = model.commands
    ? `export const cmdID = {\n${lines(model.commands, command)}\n} as const;\n\n`
    : '';
  // The value type admits only keys of this model's own table, so a boss kind that points to an
  // unknown key fails the type check of the generated file.
  const bossTypes = model.bossTypes
    ? `
/** The key under which the list of each boss kind is published. */
export const bossTypes: Readonly<Record<number, keyof typeof ${keys}>> = {
${lines(model.bossTypes, (type, key) => `${type}: '${key}',`)}
};`
    : '';
  // The leading line break leaves an empty line below the notice.
  return `\n${commands}${numberTable(keys, model.keys)}${bossTypes}`;
}

/** The vocabulary of `src/defs` that comes from the lists in `tools/lists`. */
export function makeDefs(): MadeFiles {
  const texts = { ...protocolFiles(), ...tableFiles(), ...modelFiles() };
  // The paths start at the project's root, as `MadeFiles` requires, and the notice comes first in
  // every file.
  return Object.fromEntries(
    Object.entries(texts).map(([name, text]) => [`src/defs/${name}.ts`, notice + text]),
  );
}
