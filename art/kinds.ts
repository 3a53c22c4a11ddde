import { FAMILIES, INTERFACE_KINDS } from './interface';
import { FONT_KIND } from './interface/fonts';
import type { Family } from './interface/family';
import { BANNERS } from './interface/pictures/banners';
import { FIGURES } from './interface/pictures/figures';
import { ROW_CARDS } from './interface/pictures/rowCards';
import { STRANGERS } from './interface/strangers';
import { drawPage, type FileConfig, planPages } from './atlas';
import type { Kind } from './kind';
import { SOUNDS } from './sound';
import { FIGURE_KINDS, LIGHT_KINDS, WORLD_KINDS } from './world';
import { maps } from './world/maps';

const DRAWN: readonly Kind[] = [...INTERFACE_KINDS, FONT_KIND, ...WORLD_KINDS];

let config: FileConfig | undefined;

/** The content of "fileconfig.json", which the services hand out, known without drawing anything. */
export const fileConfig = (): FileConfig => (config ??= planPages(DRAWN, FAMILIES));

const pages: Kind = {
  name: 'pages',
  owns: (path) => path in fileConfig().pages,
  paths: () => Object.keys(fileConfig().pages),
  make: (path) => drawPage(fileConfig().pages[path], FAMILIES),
};

/** Everything that this folder can give; the first owner of a path draws it. */
export const KINDS: readonly Kind[] = [pages, ...DRAWN, STRANGERS, SOUNDS];

/** All files but those that a page holds. */
export function looseFiles(): string[] {
  const packed = new Set(Object.values(fileConfig().pages).flatMap((places) => Object.keys(places)));
  return KINDS.flatMap((kind) => kind.paths()).filter((path) => !packed.has(path));
}

/** What a path has in common with all that are needed together: the sides of an animation, the tiles of a map. */
export const seriesOf = (path: string): string => path.replace(/(\/\d+(_\d+)?)?\.\w+$/, '');

const world = new Set(WORLD_KINDS);
const portraits = new Set(INTERFACE_KINDS.filter((_, i) => FAMILIES[i].slow));

export const ownerOf = (path: string): Kind | undefined => KINDS.find((kind) => kind.owns(path));

/** Figures take long to draw and go to the workers. */
export const isSlow = (kind: Kind): boolean => world.has(kind) || portraits.has(kind);

const kindsOf = (families: readonly Family[]): Kind[] =>
  INTERFACE_KINDS.filter((_, i) => families.includes(FAMILIES[i]));

/**
 * Kinds and the programs that draw them, which count with all that they import. An edit has only the pictures
 * of its workshops drawn again. A kind belongs to the first row that holds it.
 */
export const WORKSHOPS: readonly { programs: readonly string[]; kinds: readonly Kind[] }[] = [
  { programs: ['world/figureSeries.ts', 'world/series.ts'], kinds: FIGURE_KINDS },
  { programs: ['world/effectSeries.ts', 'world/series.ts'], kinds: LIGHT_KINDS },
  { programs: ['world/maps.ts'], kinds: [maps] },
  { programs: ['interface/pictures/figures.ts'], kinds: kindsOf(FIGURES) },
  {
    programs: ['interface/pictures/banners.ts', 'interface/pictures/rowCards.ts'],
    kinds: kindsOf([...BANNERS, ...ROW_CARDS]),
  },
  { programs: ['interface/fonts.ts'], kinds: [FONT_KIND] },
  { programs: ['interface/index.ts', 'atlas.ts'], kinds: [pages, ...INTERFACE_KINDS] },
  { programs: ['kinds.ts'], kinds: KINDS },
];
