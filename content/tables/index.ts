import { buffs } from './buffs';
import { effects } from './effects';
import { equipment } from './equipment';
import { game } from './game';
import { heroes } from './heroes';
import { items } from './items';
import { levels } from './levels';
import { loot } from './loot';
import { skills } from './skills';
import { stages } from './stages';
import type { Tables } from './table';
import { ways } from './ways';

/** Everything that makes up the game data; the order does not matter. */
export const parts: readonly Tables[] = [
  buffs,
  effects,
  equipment,
  game,
  heroes,
  items,
  levels,
  loot,
  skills,
  stages,
  ways,
];
