import type { PlainRecord } from '../../../core/base/values';

/** A hero as the server sends it, by the numbers of `prop_HeroEntity`. */
export type HeroRecord = PlainRecord;

/** Places of the list that tells of the player behind another player's heroes. */
export const fightPlace = {
  lvl: 0,
  contract: 1,
  name: 2,
  rebirthLvl: 5,
  medalTitle: 6,
  propertyData: 7,
  cup: 8,
  achieveLvl: 9,
  noble: 10,
  iconId: 11,
  buffs: 12,
  magicLvl: 13,
} as const;
export type FightData = unknown[];

/** Places of the list that tells how another player's hero looks. */
export const lookPlace = { wing: 2, cloth: 3 } as const;
export type OtherData = readonly unknown[];

/** A piece of equipment; the first element is its item id. */
export type EquipRecord = readonly [itemId: number, ...unknown[]];
export type EquipBag = Readonly<Record<string, EquipRecord | undefined>>;

/** Places of a hero's wing list. */
export const wingPlace = {
  id: 0,
  lvl: 1,
  star: 2,
  exp: 3,
  leftLvl: 4,
  rightLvl: 5,
  /** The sum of both sides, which opens the fairy's skills. */
  maxLvl: 6,
} as const;

/** A devil arm of a hero: level, experience, affixes, used kernels and extra skills. */
export type ArmRecord = readonly [
  lvl?: number,
  exp?: number,
  affixes?: readonly number[],
  kernels?: number,
  skills?: readonly number[],
];

export interface Contract {
  type: number;
  star: number;
}
