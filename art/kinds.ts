import { FAMILIES, INTERFACE_KINDS } from './interface';
import { FONT_KIND } from './interface/fonts';
import { STRANGERS } from './interface/strangers';
import { drawPage, type FileConfig, planPages } from './atlas';
import type { Kind } from './kind';
import { SOUNDS } from './sound';
import { WORLD_KINDS } from './world';

const DRAWN: readonly Kind[] = [...INTERFACE_KINDS, FONT_KIND, ...WORLD_KINDS];

let config: FileConfig | undefined;

/** The content of "fileconfig.json", known without drawing anything. */
export const fileConfig = (): FileConfig => (config ??= planPages(DRAWN, FAMILIES));

const pages: Kind = {
  name: 'pages',
  owns: (path) => path in fileConfig().pages,
  paths: () => Object.keys(fileConfig().pages),
  make: (path) => drawPage(fileConfig().pages[path], FAMILIES),
};

const index: Kind = {
  name: 'index',
  owns: (path) => path === 'fileconfig.json',
  paths: () => ['fileconfig.json'],
  make: async () => Buffer.from(JSON.stringify(fileConfig())),
};

/** Everything that this folder can give; the first owner of a path draws it. */
export const KINDS: readonly Kind[] = [index, pages, ...DRAWN, STRANGERS, SOUNDS];

/** All files but those that a page holds. */
export function looseFiles(): string[] {
  const packed = new Set(Object.values(fileConfig().pages).flatMap((places) => Object.keys(places)));
  return KINDS.flatMap((kind) => kind.paths()).filter((path) => !packed.has(path));
}

const world = new Set(WORLD_KINDS);
const portraits = new Set(INTERFACE_KINDS.filter((_, i) => FAMILIES[i].slow));

export const ownerOf = (path: string): Kind | undefined => KINDS.find((kind) => kind.owns(path));

export const isWorld = (kind: Kind): boolean => world.has(kind);

/** Figures take long to draw and go to the workers. */
export const isSlow = (kind: Kind): boolean => isWorld(kind) || portraits.has(kind);
