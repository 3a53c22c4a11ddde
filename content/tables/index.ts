import { buffs } from './buffs';
import { cafe } from './cafe';
import { chests } from './chests';
import { effects } from './effects';
import { equipment } from './equipment';
import { fairies } from './fairies';
import { crystals, forge, runes } from './forge';
import { game } from './game';
import { heroes } from './heroes';
import { items } from './items';
import { levels } from './levels';
import { loot } from './loot';
import { magic } from './magic';
import { openings } from './openings';
import { partnerTables } from './partners';
import { petTables } from './pets';
import { ratings } from './ratings';
import { skills } from './skills';
import { stages } from './stages';
import { starSigns } from './starSigns';
import { fame, tasks } from './tasks';
import { titles } from './titles';
import { ways } from './ways';
import type { Tables } from './table';

/** Everything that makes up the game data; the order does not matter. */
export const parts: readonly Tables[] = [
  buffs,
  cafe,
  chests,
  crystals,
  effects,
  equipment,
  fairies,
  fame,
  forge,
  game,
  heroes,
  items,
  levels,
  loot,
  magic,
  openings,
  partnerTables,
  petTables,
  ratings,
  runes,
  skills,
  stages,
  starSigns,
  tasks,
  titles,
  ways,
];
