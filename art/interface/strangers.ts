import type { Kind } from '../kind';
import { button } from './buttons';
import { type Family, formOf, pick, rasterise, type Size, toWebp } from './family';
import { iconPicture } from './icons';
import { MATERIALS, type MaterialName } from './palette';
import { landscape, SKIES, type SkyName } from './pictures/scenery';
import { plate } from './surfaces';

const ICONS = [
  'gems',
  'star-formation',
  'scroll-quill',
  'present',
  'crystal-shine',
  'knapsack',
  'moon-claws',
];

const any = <T extends string>(table: Readonly<Record<T, unknown>>, word: string) =>
  pick(Object.keys(table) as T[], word);

const scene = (word: string, width: number, height: number) =>
  landscape(width, height, any<SkyName>(SKIES, word), 0.8);

/** What a name says about a picture, most telling first. */
const GUESSES: readonly (readonly [name: RegExp, size: Size, draw: Family['draw']])[] = [
  [/\.jpg$/, [640, 230], scene],
  [/bg|back|banner/i, [580, 160], scene],
  [/btn|button/i, [200, 73], (_, width, height) => button(width, height, 'secondary', 'up')],
  [/txt|text|word|title|_ti/i, [180, 40], (_, width, height) => plate(width, height)],
  [/./, [80, 80], (word, size) => iconPicture([pick(ICONS, word), any<MaterialName>(MATERIALS, word)], size)],
];

const guess = (path: string) => GUESSES.find(([name]) => name.test(path)) ?? GUESSES[GUESSES.length - 1];

/** Pictures of the interface that nobody planned: the screen stays whole, and the log names them. */
export const STRANGERS: Kind = {
  name: 'unplanned',
  owns: (path) => /^(?:ui_\w+|warning)\/[\w-]+\.(?:png|jpg)$/.test(path),
  paths: () => [],
  size: (path) => guess(path)[1],
  make(path) {
    const [, size, draw] = guess(path);
    return toWebp(rasterise({ path, words: [], anyWord: true, size, draw }, path), formOf(path));
  },
};
