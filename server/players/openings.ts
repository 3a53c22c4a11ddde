import { rowOf } from '../../content/data';
import { copyTypeKey, type CopyType } from '../../src/defs/enums/fights';
import { openRequireTypeKey as need } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../src/defs/tables/cells';
import { id_c_open } from '../../src/defs/tables/rowIds';
import { wavesOf } from '../../src/rules/copies';
import { type Reason, refuse } from '../services/refuse';
import { hasMonthCard } from './cards';
import type { Player } from './Player';
import type { HeroRecord } from './records';
import { copiesOf, stageOf } from './story';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { copyStar } = dsConsts.CopyProgressEntity;

export type Opening = keyof typeof id_c_open;

/** What some conditions are about beside the player. Without it they are not met. */
export interface About {
  now?: number;
  hero?: HeroRecord;
  /** A general slot of the hero's equipment. */
  part?: number;
  /** Lit stars of the star sign in question. */
  stars?: number;
}

export const highestRuneStage = ({ state }: Player): number =>
  Math.max(...state.heroes.map((record) => record[hero.realmLvl]));

const energyOf = (record: HeroRecord): number =>
  Object.values(record[hero.magicKingData])
    .flatMap(([, , affixes]) => affixes)
    .reduce((sum, id) => sum + (rowOf('t_affix', id)?.energy ?? 0), 0);

/** A stage lies behind the player; a gold trial was won with all its waves, any other copy at all. */
function hasPassed(player: Player, copyId: number): boolean {
  const { type, randMonsters } = rowOf('t_copy', copyId)!;
  if (type === copyTypeKey.normal) return stageOf(player).copyId > copyId;
  const stars = copiesOf(player, type as CopyType)[copyStar][copyId] ?? 0;
  return stars >= (type === copyTypeKey.hell ? wavesOf(randMonsters) : 1);
}

type Test = (player: Player, value: number, about: About) => boolean;

const reaches =
  (reached: (player: Player, about: About) => number): Test =>
  (player, value, about) =>
    reached(player, about) >= value;

const slotReaches = (levelOf: (record: HeroRecord, part: number) => number): Test =>
  reaches((_player, { hero: record, part = 0 }) => (record ? levelOf(record, part) : 0));

/** The guild's own rules know its level, and the fund's those who have bought it. */
const always: Test = () => true;

/** By the kind of a condition. */
const TESTS: Readonly<Record<number, Test | undefined>> = {
  [need.lvl]: reaches((player) => player.user[user.lvl]),
  [need.passCopy]: hasPassed,
  [need.runeLvl]: reaches(highestRuneStage),
  [need.heartStunt]: reaches((_player, { stars = 0 }) => stars),
  [need.rebirthLvl]: reaches((player) => player.user[user.rebirthLvl]),
  [need.magicLvl]: reaches((player) => player.user[user.magicLvl]),
  [need.guildLvl]: always,
  [need.isBuyTm]: always,
  [need.magicKingPoint]: reaches(({ state }) => Math.max(...state.heroes.map(energyOf))),
  [need.equipStrengthLvl]: slotReaches((record, part) => record[hero.intensifyArr][part]),
  [need.equipStarLvl]: slotReaches((record, part) => record[hero.starArr][part]),
  [need.equipGemLvl]: slotReaches((record, part) => rowOf('c_gem', record[hero.gemArr][part])?.gemLvl ?? 0),
  [need.equipEnchantLvl]: slotReaches((record, part) => record[hero.enchantArr][part]),
  [need.isMonthUser]: (player, _value, { now = Infinity }) => hasMonthCard(player, now),
};

/** What a refusal says; that of a level names it. */
const REASONS: Readonly<Record<number, Reason | undefined>> = {
  [need.lvl]: 'formulaNoOpen',
  [need.passCopy]: 'copyNotPass',
  [need.isMonthUser]: 'copyOnlyMonthlyVip',
};

function firstUnmet(player: Player, conditions: Pairs = [], about: About = {}): Pairs[number] | undefined {
  return conditions.find(([kind, value]) => {
    const test = TESTS[kind];
    if (!test) throw new Error(`nobody tests conditions of kind ${kind}`);
    return !test(player, value, about);
  });
}

/** Whether the player meets all conditions of a list. */
export const meets = (player: Player, conditions?: Pairs, about?: About): boolean =>
  firstUnmet(player, conditions, about) === undefined;

/** Refuses with what the first unmet condition of a list asks for. */
export function mustMeet(player: Player, conditions?: Pairs, about?: About): void {
  const [kind, value] = firstUnmet(player, conditions, about) ?? [];
  if (kind !== undefined) refuse(REASONS[kind] ?? 'conditionMiss', ...(kind === need.lvl ? [value] : []));
}

const conditionsOf = (opening: Opening): Pairs => rowOf('c_open', id_c_open[opening])!.openRequired!;

export const isOpen = (player: Player, opening: Opening, about?: About): boolean =>
  meets(player, conditionsOf(opening), about);

/** Refuses what the player has not unlocked yet. */
export const mustBeOpen = (player: Player, opening: Opening, about?: About): void =>
  mustMeet(player, conditionsOf(opening), about);
