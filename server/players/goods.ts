import { rowOf } from '../../content/data';
import { scoreOf } from '../../content/spoils';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Counts, Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import type { Goods } from './Player';
import type { ById, Piece } from './records';

const user = dsConsts.UserEntity;

/** Goods that are counted in a field of the player's record and not in the bag. */
const PURSES = {
  [item.gold]: user.gold,
  [item.diamond]: user.diamond,
  [item.prestige]: user.prestige,
  [item.genuineQi]: user.genuineQi,
  [item.cybExp]: user.cybExp,
  [item.jxExp]: user.jxExp,
  [item.rebirthExp]: user.rebirthExp,
} as const;

export const purseOf = (id: number): (typeof PURSES)[keyof typeof PURSES] | undefined =>
  Object.hasOwn(PURSES, id) ? PURSES[id as keyof typeof PURSES] : undefined;

export const isPiece = (id: number): boolean =>
  (rowOf('t_itemEquip', id) ?? rowOf('t_itemEquipSpirit', id)) !== undefined;

export const newPiece = (template: number, extra: Piece[1]): Piece => [
  template,
  extra,
  scoreOf(template, extra),
  0,
];

export const isLocked = ([template, , , , locked]: Piece): boolean =>
  locked ?? Boolean((rowOf('t_itemEquip', template) ?? rowOf('t_itemEquipSpirit', template))?.isLocked);

/** The pairs of a table's cell, or counts by item id. */
export const asGoods = (cell: Pairs | Counts = []): Goods =>
  (Array.isArray(cell) ? (cell as Pairs) : Object.entries(cell as Counts)).map(([id, count]) => [
    Number(id),
    count,
  ]);

/** Counts by item id; the same item is added up. */
export function countsOf(goods: Pairs): ById<number> {
  const counts: ById<number> = {};
  for (const [id, count] of goods) counts[id] = (counts[id] ?? 0) + count;
  return counts;
}

/** All that a row of rewards shows. */
export function goodsOfReward({ gold, diamond, prestige, rewardItems }: NamedRow<'c_reward'>): Goods {
  const money: Goods = [
    [item.gold, gold ?? 0],
    [item.diamond, diamond ?? 0],
    [item.prestige, prestige ?? 0],
  ];
  return [...money.filter(([, count]) => count > 0), ...asGoods(rewardItems)];
}
