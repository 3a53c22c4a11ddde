import { TOP_CAFE } from './cafe';
import {
  armour,
  expOfMonster,
  goldOfMinute,
  KILLS_A_MINUTE,
  might,
  minutesOfLevel,
  skillful,
  TOP_LEVEL,
  worthOfLevel,
} from './curves';
import { levelOf } from './openings';
import { range, round, type Tables } from './table';
import type { NamedRow } from '../../src/defs/tables/namedRows';

type Level = NamedRow<'c_lvl'>;

/** The last row. No skill comes so far: each level above 200 asks for ten more magic levels, which end before. */
const TOP_SKILL = 2 * TOP_LEVEL;
const TOP_MEMBER = 30;
const STARS_A_BREAK = 5;
const FIRST_STARS = 10;
const TOP_BREAK = 8;

/** Heroes that a player of a level has to feed. */
const heroesAt = (level: number) => 1 + [4, 50, 100].filter((from) => level >= from).length;

/** A share of the gold that a level brings, split over all that it has to raise. */
const share = (level: number, part: number, pieces: number) => {
  const at = Math.min(Math.max(level, 1), TOP_LEVEL);
  return round((part * worthOfLevel(at) * goldOfMinute(at)) / (pieces * heroesAt(at)));
};

const hero = (level: number): Partial<Level> => ({
  maxHp: Math.round(1200 * might(level)),
  attack: Math.round(100 * might(level)),
  defence: Math.round(100 * armour(level)),
  magicDefence: Math.round(100 * armour(level)),
  hit: Math.round(100 * skillful(level)),
  dodge: Math.round(8 * skillful(level)),
  critical: Math.round(14 * skillful(level)),
  disCritical: Math.round(80 * skillful(level)),
});

/** What a minute with the goddess brings, in minutes of the field. It stands still meanwhile. */
const GODDESS = 1.5;

const player = (level: number): Partial<Level> => ({
  reqExp: round(minutesOfLevel(level) * KILLS_A_MINUTE * expOfMonster(level)),
  goldnessExp: level < levelOf('nvshen') ? undefined : round(GODDESS * KILLS_A_MINUTE * expOfMonster(level)),
  minPKLvl: Math.max(1, level - 10),
  maxPKLvl: level + 10,
});

/** The last levels take more, or everybody would be through with them before he is with his own. */
const strengthShare = (level: number) => 0.2 + 0.25 * Math.min(1, Math.max(0, (level - 100) / 50));

const strength = (level: number): Partial<Level> => ({
  equipStrengthNum: 1 + Math.floor(level / 8),
  equipStrengthGold: share(level, strengthShare(level), 8),
});

const skill = (level: number): Partial<Level> => ({
  skillNeedGold: Math.round(share(level, 0.25, 5) * (1 + Math.max(0, level - TOP_LEVEL) / 20)),
  skillNeedItems: level < TOP_LEVEL ? undefined : 5 + Math.floor((level - TOP_LEVEL) / 4),
});

/** The first stars add most: a tenth of the piece for one, a third for five. */
const star = (level: number): Partial<Level> => ({
  upStarNum: 2 + level * 2,
  upStarGold: round(800 * 1.22 ** level),
  upStarPropAdd: 100 * Math.round(10 * level ** 0.75),
});

/** What the first broken star adds to each general slot, in their order: attack or hit points, as its gem does. */
const BROKEN_STAR = [
  [34, 300],
  [33, 3600],
  [34, 300],
  [33, 3600],
  [33, 3600],
  [34, 300],
  [33, 3600],
  [34, 300],
] as const;
/** Each adds more than the one before, since it costs more. */
const BREAK_GROWTH = 1.5;
const allBreaks = (level: number) => (BREAK_GROWTH ** level - 1) / (BREAK_GROWTH - 1);

const starBreak = (level: number): Partial<Level> => ({
  upStarTop: level > 0 ? level : undefined,
  maxUpStarLvl: FIRST_STARS + level * STARS_A_BREAK,
  topCosNum: 30 + level * 25,
  topCosGold: round(20_000 * 2.1 ** level),
  succeedPro: Math.max(3000, 9000 - level * 800),
  propertys: BROKEN_STAR.map(([property, value]) => [property, Math.round(value * allBreaks(level))]),
});

/** The cafe earns at least this share of what the field brings, and stores it for so many minutes. */
const CAFE = { share: 0.2, minutes: 8 * 60 };
const cafeMinute = (level: number) => CAFE.share * KILLS_A_MINUTE * expOfMonster(20 + level);
/** Whole points a second, and at least one more with each step. */
const cafeSecond = (level: number): number =>
  Math.max(round(cafeMinute(level) / 60), level > 0 ? cafeSecond(level - 1) + 1 : 0);

/** Guests bring what those who usually have such a cafe need for a level. */
const openingExp = (luxury: number) => player(Math.min(TOP_LEVEL, 30 + 3 * luxury)).reqExp;

const cafe = (level: number): Partial<Level> => ({
  lotusLvl: level,
  upLotusNum: 3 + Math.floor(level * 1.5),
  expOutput: cafeSecond(level),
  storeLimit: round(cafeSecond(level) * 60 * CAFE.minutes),
  needLvl: 20 + level,
  openingExp: openingExp(level),
});

const member = (level: number): Partial<Level> => ({ rankFileNeedAct: 200 * level * level });

const level = (lvl: number): Level => ({
  lvl,
  ...(lvl >= 1 && lvl <= TOP_LEVEL && hero(lvl)),
  ...(lvl >= 1 && lvl <= TOP_LEVEL && player(lvl)),
  ...(lvl <= TOP_LEVEL && strength(lvl)),
  ...(lvl >= 1 && skill(lvl)),
  ...(lvl <= FIRST_STARS + TOP_BREAK * STARS_A_BREAK && star(lvl)),
  ...(lvl <= TOP_BREAK && starBreak(lvl)),
  ...(lvl <= TOP_CAFE && cafe(lvl)),
  ...(lvl >= 1 && lvl <= TOP_MEMBER && member(lvl)),
});

export const levels: Tables = { c_lvl: range(0, TOP_SKILL).map(level) };
