/*
 * Decides which needs a player must meet before each feature opens, and turns them into the rows
 * of `c_open`. Needs are written with readable kinds, which become numbers only when the rows are
 * built. `levelOf` reads the same list, so that other tables and texts can name an opening level
 * without repeating it; the announcement of the world boss gets its 66 this way.
 */
import { openRequireTypeKey as need } from '../../src/defs/enums/player';
import { id_c_open } from '../../src/defs/tables/rowIds';
import type { Tables } from './table';

/**
 * `OPENINGS` is a record over these keys, so a new feature in `id_c_open` does not compile until
 * it has its needs here, even if they are just `always`.
 */
export type Opening = keyof typeof id_c_open;
type Need = readonly [kind: keyof typeof need, value: number];

/**
 * This and the helpers below return lists rather than single needs, so that several can be joined,
 * as `vip21Copy` does with level 92 and a second need.
 */
const level = (value: number): Need[] => [['lvl', value]];
/**
 * The need holds the id of the stage and not its number: stage 3 becomes 100003.
 */
const stage = (value: number): Need[] => [['passCopy', 100_000 + value]];
const magic = (value: number): Need[] => [['magicLvl', value]];
/** Lit stars of the sign in question. */
const stars = (value: number): Need[] => [['heartStunt', value]];
/**
 * Gives a row with an empty `openRequired`. All entries that use it share this one array, so it
 * must not be changed in place.
 */
const always: Need[] = [];

/**
 * What opens when. The first hour, up to level 47, brings something new every few minutes. After it a night brings
 * a dozen levels, and two or three features with them. `npm run road` prints the times.
 */
const OPENINGS: Record<Opening, readonly Need[]> = {
  openRole2: stage(3),
  openRole3: level(50),
  openRole4: level(100),
  strength: level(3),
  pkOut: level(26),
  wing: level(30),
  star: level(14),
  stone: level(28),
  arena: level(20),
  bossCopy: level(18),
  reamCopy: level(16),
  ream: level(32),
  shop: level(12),
  rebirth: level(40),
  guild: level(25),
  worldboss: level(66),
  expBox: level(35),
  heartStunt1: level(72),
  heartStunt2: level(156),
  heartStunt3: level(186),
  paTa: level(22),
  openTrump: level(34),
  vip7Copy: level(38),
  vip10Copy: level(42),
  vip14Copy: level(46),
  vip17Copy: level(66),
  vip19Copy: level(44),
  teamBoss: level(28),
  mercenary: level(33),
  achievement: level(15),
  trumpstr: level(36),
  vip21Copy: [...level(92), ['isMonthUser', 1]],
  trumpXiLian: level(48),
  nvshen: level(41),
  shenyuan: level(57),
  hanghuizhan: level(69),
  starPlateSlot3: stars(10),
  starPlateSlot4: stars(20),
  starPlateSlot5: stars(30),
  starPlateSlot6: stars(40),
  starPlateSlot7: stars(50),
  starPlateSlot8: stars(60),
  starPlateSlot9: stars(70),
  maze: level(43),
  spiritWeapon: [['equipStrengthLvl', 120]],
  spiritClothes: [['equipStarLvl', 15]],
  spiritHelmet: [['equipGemLvl', 12]],
  spiritNecklace: [['equipEnchantLvl', 8]],
  spiritBraceletAndRing: magic(50),
  cooperate: level(67),
  spiritOpen: level(120),
  magister: level(200),
  enchant: level(90),
  devilArm: level(150),
  mainCity: level(24),
  vip: level(30),
  sign: level(8),
  rank: level(21),
  girl: level(41),
  guildTreasure: [['guildLvl', 5]],
  guildTask: level(25),
  guildCopy: level(25),
  guildDonate: level(25),
  devilField: level(130),
  devilField2: level(145),
  devilField3: level(160),
  devilField4: level(175),
  devilField5: level(140),
  roleAbyss: level(60),
  petCompose: level(63),
  csTianMing: level(124),
  fairyAwaken: level(168),
  fairyPray: level(115),
  fishing: level(31),
  yjBoss: level(111),
  partnerBiography: level(39),
  partnerPledge: level(95),
  limitPay: always,

  // Nothing asks for these.
  equipCopy: always,
  stoneShop: always,
  redEnvelope: always,
  challengeCup: always,
  serverPk: always,
  coffers: always,
  erg: always,
  mine: always,
  goddessPrivateRequite: always,
  everyWeekSecKill: always,
  vipheartStunt2: always,
  vipheartStunt3: always,
  starPlate: always,
  buzhen: always,
  fightList: always,
  autoFight: always,
  bigSecret: always,
  leftMenu: always,
  rightMenu: always,
};

/** The level at which a feature opens. */
export function levelOf(opening: Opening): number {
  // Other needs of the feature are passed over: `vip21Copy` gives 92, though the level alone does
  // not open it.
  const found = OPENINGS[opening].find(([kind]) => kind === 'lvl');
  // Features that open by a stage, by stars or without any need end here, for example `openRole2`
  // or `limitPay`. Callers that ask while their module loads, as the announcements do, then fail
  // at once instead of showing a wrong level.
  if (!found) throw new Error(`${opening} does not open at a level`);
  return found[1];
}

/**
 * The first role is not a key of `id_c_open`, so its row is written by hand, with id 0 and no
 * needs. The others take their ids from `id_c_open`, which leaves the order of `OPENINGS` free to
 * change.
 */
export const openings: Tables = {
  c_open: [
    { id: 0, key: 'openRole1' },
    ...Object.entries(OPENINGS).map(([key, needs]) => ({
      id: id_c_open[key as Opening],
      key,
      openRequired: needs.map(([kind, value]) => [need[kind], value]),
    })),
  ],
};
