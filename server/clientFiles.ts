import { createHash } from 'node:crypto';
import { clientFile as drawnFile, fileConfig } from '../art/files';
import { buildData } from '../content/data';
import { languageTable } from '../content/texts';
import { clientLayouts, FEATURES, layoutPath } from '../layouts';
import type { PictureList } from '../src/core/app/pictureList';
import type { Layout } from '../src/platform/layout/LayoutNode';
import { clientConfig } from './clientConfig';

let built: Record<string, Layout> | undefined;
const layouts = (): Record<string, Layout> => (built ??= clientLayouts());

/** What the start scene can say. */
const MESSAGES = ['MsgBox', 'FlyMsg', 'Waiting', 'Wifi'];

function startLayouts(): Record<string, Layout> {
  const names = [...FEATURES.start.map(({ name }) => name), ...MESSAGES];
  return Object.fromEntries(names.map(layoutPath).map((path) => [path, layouts()[path]]));
}

/** All others, which come while the start scene shows. */
function gameLayouts(): Record<string, Layout> {
  const known = startLayouts();
  return Object.fromEntries(Object.entries(layouts()).filter(([path]) => !Object.hasOwn(known, path)));
}

/** An open page learns from it that the tables have changed. */
function pictureList(): PictureList {
  const tables = createHash('sha1').update(dataFile(TABLES)!).digest('hex').slice(0, 12);
  return { ...fileConfig(), tables };
}

const TABLES = 'data.json';

/** Files that are made from the project's own data, by path. They are made anew for every server start. */
const DATA: Readonly<Record<string, () => unknown>> = {
  'config.json': () => clientConfig,
  // Files keep their names; the server tells browsers when one has changed.
  'version.json': () => ({}),
  'fileconfig.json': pictureList,
  'start.json': startLayouts,
  'layouts.json': gameLayouts,
  [TABLES]: buildData,
  'lang/zh.json': languageTable,
};

const made = new Map<string, Buffer>();

function dataFile(path: string): Buffer | undefined {
  const known = made.get(path);
  if (known) return known;
  const make = Object.hasOwn(DATA, path) ? DATA[path] : undefined;
  const content = make ? make() : path.startsWith('zel/') ? layouts()[path] : undefined;
  if (content === undefined) return undefined;
  const file = Buffer.from(JSON.stringify(content));
  made.set(path, file);
  return file;
}

/** What every client loads. */
export const commonData: readonly string[] = Object.keys(DATA);

/** The paths of all files that `dataFile` makes. */
export const dataFiles = (): string[] => [...commonData, ...Object.keys(layouts())];

/** Any file that the client asks for: data, layouts, pictures, maps and sounds. */
export const clientFile = async (path: string): Promise<Buffer | undefined> =>
  dataFile(path) ?? drawnFile(path);
