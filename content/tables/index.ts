import { help } from '../texts/help';
import { messages } from '../texts/messages';
import { abyss } from './abyss';
import { bosses } from './boss';
import { buffs } from './buffs';
import { cafe } from './cafe';
import { chests } from './chests';
import { contests } from './arena';
import { contracts } from './contract';
import { devilArms } from './devilArms';
import { effects } from './effects';
import { equipment } from './equip';
import { activityTables } from '../activities/calendar';
import { blessings } from './blessings';
import { fairies } from './fairy';
import { crystals } from './crystal';
import { forge } from './forge';
import { runes } from './rune';
import { game } from './game';
import { guides } from './guide';
import { guild } from './guild';
import { heroes } from './hero';
import { inherited } from './inherit';
import { items } from './item';
import { letters } from './mail';
import { levels } from './levels';
import { loot } from './loot';
import { magic } from './magicSchool';
import { mercenaries } from './mercenary';
import { nobles } from './noble';
import { openings } from './openings';
import { partnerTables } from './partner';
import { petTables } from './pet';
import { ratings } from './rating';
import { recharges } from './recharge';
import { shares } from './share';
import { shops } from './shop';
import { signing } from './sign';
import { skills } from './skills';
import { spirits } from './spirit';
import { stages } from './copy/stages';
import { starSigns } from './starSign';
import { starSouls } from './starSoul';
import { fame, tasks } from './task';
import { titles } from './medal';
import { maze } from './copy/maze';
import { trials } from './copy/trials';
import { ways } from './ways';
import type { Tables } from './table';

/** Everything that makes up the game data; the order does not matter. */
export const parts: readonly Tables[] = [
  help,
  messages,
  abyss,
  ...activityTables,
  blessings,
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
  mercenaries,
  nobles,
  openings,
  partnerTables,
  petTables,
  ratings,
  recharges,
  runes,
  shares,
  shops,
  signing,
  skills,
  spirits,
  stages,
  starSigns,
  starSouls,
  tasks,
  titles,
  trials,
  maze,
  ways,
];
