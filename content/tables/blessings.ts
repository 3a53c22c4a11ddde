/*
 * Turns the list of blessings into rows of t_otherBuff. The number that otherBuffIdKey holds for a
 * key serves as both id and icon.
 */
import { otherBuffIdKey } from '../../src/defs/enums/player';
import type { Tables } from './table';
import { say } from './words';

/** Blessings that a player can be under, with what they add in 1/10000. */
const BLESSINGS: readonly (readonly [key: keyof typeof otherBuffIdKey, name: string, worth: number])[] = [
  ['boss', '世界BOSS鼓舞', 1000],
  ['king', '霸主的祝福', 1000],
  ['week', '周卡加成', 1000],
  ['month', '月卡加成', 2000],
  ['inspireGuildWar', '争夺战鼓舞', 500],
  ['expAdd15', '挂机经验提升', 1500],
  ['expAdd50', '挂机经验大幅提升', 5000],
  ['goldAdd15', '挂机金币提升', 1500],
  ['spdAdd75', '脚步轻快', 7500],
  ['honorAdd30', '号角更响', 3000],
  ['ancientlord', '遗迹之主', 500],
  ['hpBUFF5', '王者之气', 500],
];

/**
 * The worth goes into addHurt whatever the blessing raises: expAdd15 has 1500 there, which is 15%.
 */
export const blessings: Tables = {
  t_otherBuff: BLESSINGS.map(([key, name, worth]) => ({
    id: otherBuffIdKey[key],
    name: say(name),
    addHurt: worth,
    icon: otherBuffIdKey[key],
  })),
};
