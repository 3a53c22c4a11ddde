import { help } from '../texts/help';
import { messages } from '../texts/messages';
import { abyss } from './abyss';
import { bosses } from './bosses';
import { buffs } from './buffs';
import { cafe } from './cafe';
import { chests } from './chests';
import { contests } from './contests';
import { contracts } from './contracts';
import { devilArms } from './devilArms';
import { effects } from './effects';
import { equipment } from './equipment';
import { events } from './events';
import { fairies } from './fairies';
import { crystals, forge, runes } from './forge';
import { game } from './game';
import { guides } from './guides';
import { guild } from './guild';
import { heroes } from './heroes';
import { inherited } from './inherited';
import { items } from './items';
import { letters } from './letters';
import { levels } from './levels';
import { loot } from './loot';
import { magic } from './magic';
import { openings } from './openings';
import { partnerTables } from './partners';
import { petTables } from './pets';
import { ratings } from './ratings';
import { shops } from './shops';
import { skills } from './skills';
import { spirits } from './spirits';
import { stages } from './stages';
import { starSigns } from './starSigns';
import { fame, tasks } from './tasks';
import { titles } from './titles';
import { trials } from './trials';
import { ways } from './ways';
import type { Tables } from './table';

/** Everything that makes up the game data; the order does not matter. */
export const parts: readonly Tables[] = [
  help,
  messages,
  abyss,
  bosses,
  buffs,
  cafe,
  chests,
  contests,
  contracts,
  crystals,
  devilArms,
  effects,
  equipment,
  events,
  fairies,
  fame,
  forge,
  game,
  guides,
  guild,
  heroes,
  inherited,
  items,
  letters,
  levels,
  loot,
  magic,
  openings,
  partnerTables,
  petTables,
  ratings,
  runes,
  shops,
  skills,
  spirits,
  stages,
  starSigns,
  tasks,
  titles,
  trials,
  ways,
];
