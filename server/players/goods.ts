import { rowOf } from '../../content/data';
import { scoreOf } from '../../content/spoils';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Piece } from './records';

const user = dsConsts.UserEntity;

/** Goods that are counted in a field of the player's record and not in the bag. */
const PURSES = {
  [item.gold]: user.gold,
  [item.diamond]: user.diamond,
  [item.prestige]: user.prestige,
  [item.genuineQi]: user.genuineQi,
  [item.cybExp]: user.cybExp,
  [item.jxExp]: user.jxExp,
} as const;

export const purseOf = (id: number): (typeof PURSES)[keyof typeof PURSES] | undefined =>
  Object.hasOwn(PURSES, id) ? PURSES[id as keyof typeof PURSES] : undefined;

export const isPiece = (id: number): boolean => rowOf('t_itemEquip', id) !== undefined;

export const newPiece = (template: number, extra: Piece[1]): Piece => [
  template,
  extra,
  scoreOf(template, extra),
  0,
  0,
];
