import { rowOf, rowsOf } from '../../../content/data';
import { Scale_Num } from '../../../src/defs/consts/scale';
import type { Random } from '../../../src/platform/clock/random';
import type { Expedition, MercenaryOffer } from '../../../src/rules/mercenaries';
import { asGoods, countsOf } from '../../players/goods';
import type { ById } from '../../players/records';

const BOXES = 6;
/** Of the finds deep in a cave, this share are treasures. */
const TREASURE = 0.25;

/** A list that was paid for has better mercenaries. */
export function inventOffer(random: Random, isPaid = false): MercenaryOffer {
  const rows = rowsOf('t_employ');
  const row = rows[random.weighted(rows.map((one) => (isPaid ? one.diamondWeight : one.goldWeight) ?? 0))];
  return {
    id: row.id,
    hero: random.pick(row.heroIds ?? [])!,
    duration: row.exploreBaseTime ?? 0,
    degree: random.whole(row.minExplore ?? 0, row.maxExplore ?? 0),
    gold: row.costGold ?? 0,
    diamond: row.costDiamond ?? 0,
  };
}

/** The content of one box. The degree is the chance that it comes from deep in the cave. */
export function find(random: Random, { id, degree }: MercenaryOffer): ById<number> {
  const { items, items2, items3 } = rowOf('t_employ', id)!;
  const depth = (random.next() * 100) / degree;
  const finds = depth >= 1 ? items : depth >= TREASURE ? items2 : items3;
  return countsOf([random.pick(asGoods(finds))!]);
}

/** All of an expedition is decided when it sets out. */
export function setOut(random: Random, offer: MercenaryOffer): Omit<Expedition, 'leftTime'> {
  const { duration: _, ...hired } = offer;
  const { exploreSucc = 0, extItems } = rowOf('t_employ', offer.id)!;
  return {
    ...hired,
    succ: random.next() * Scale_Num < exploreSucc,
    items: Array.from({ length: BOXES }, () => find(random, offer)),
    extItems: countsOf(asGoods(extItems)),
    isGetExtItems: 0,
    reward: [],
  };
}
