import { Scale_Num } from '../defs/consts/scale';
import { heroPropKey as prop } from '../defs/enums/heroes';
import { calBaseCombat } from '../defs/formulas';
import { getItemById } from '../defs/tables/access';
import { cfg_c_game } from '../defs/tables/columns';
import { id_c_game } from '../defs/tables/rowIds';
import { getClothByTempId } from '../defs/util/rowReaders';
import { readNumbers } from './text/parameters';

/** The attack interval for which combat power is told. */
const ATTACK_INTERVAL = 500;

/** The combat power of properties by their ids. */
export function getCombatByPropObj(properties: Readonly<Record<number, number | undefined>>): number {
  const weights = getItemById(cfg_c_game, id_c_game.combatMult);
  if (!weights) return 0;
  const value = (id: number): number => Math.floor(properties[id] ?? 0);
  const weight = (place: number): number => (weights[place] ?? 0) / Scale_Num;
  return calBaseCombat(
    value(prop.maxHpTemp),
    weight(0),
    value(prop.attackTemp),
    weight(1),
    value(prop.defenceTemp),
    weight(2),
    value(prop.magicDefenceTemp),
    weight(3),
    value(prop.criticalTemp),
    weight(6),
    value(prop.disCriticalTemp),
    weight(7),
    value(prop.dodgeTemp),
    weight(5),
    value(prop.hitTemp),
    weight(4),
    ATTACK_INTERVAL,
    weights[8] || ATTACK_INTERVAL,
  );
}

/** Each full step of this much spent score counts one point of the noble rank. */
export const NOBLE_STEP = 500;

type NobleRecord = Readonly<Record<number, unknown>> | null | undefined;

/** The noble level of a record of running amount, further points, and whether the rank is active. */
export function nobleLevelOf(noble: NobleRecord, thresholds: readonly number[]): number {
  const [amount, points, active] = [0, 1, 2].map((place) => Number(noble?.[place] ?? 0));
  if (!active) return 0;
  const reached = Math.floor(amount / NOBLE_STEP) + points;
  return reached > 0 ? thresholds.filter((threshold) => threshold <= reached).length : 0;
}

export const getNobleLvByData = (noble: NobleRecord): number =>
  noble ? nobleLevelOf(noble, readNumbers(getItemById(cfg_c_game, id_c_game.vip)?.[3])) : 0;

/** The place of a hero's data that holds his artifacts: by id, their level row and whether they are worn. */
const ARTIFACTS = 8;

type HeroData = Readonly<Record<number, unknown>>;
type Artifacts = Readonly<Record<string, readonly [level: number, worn?: number | boolean] | undefined>>;

/** What a hero looks like: the artifact that he wears, or his usual clothes. */
export function getArmIdCloth(
  heroTempId: number,
  heroes: Readonly<Record<number, HeroData | undefined>> | null | undefined,
): string {
  const artifacts = (heroes?.[heroTempId]?.[ARTIFACTS] ?? {}) as Artifacts;
  const worn = Object.keys(artifacts).find((id) => artifacts[id]?.[1]);
  return worn ?? getClothByTempId(heroTempId);
}

/** The magic points that a stone gives to a hero. */
export const POINTS_A_STONE = 10;

/** The shares that the month card adds to experience and gold in the field, and to the horns of the arena. */
export const MONTH_CARD = { exp: 0.1, gold: 0.3, prestige: 0.3 };

/** The daily reward for starting from the home screen is offered from this level on. */
export const HOME_SCREEN_LEVEL = 50;
