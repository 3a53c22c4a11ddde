import type { Random } from '../../../src/platform/clock/random';
import { Scale_Num } from '../../../src/defs/consts/scale';
import { rowOf, rowsOf } from '../../../content/data';

/** Two of the same rarity become a rarer one this often. Legendary pets come only from their formulas. */
const RISES = 0.4;
const BEST_BY_CHANCE = 3;

const pets = rowsOf('t_talisman');
const rarityOf = (id: number): number => rowOf('t_talisman', id)?.skillStar ?? 0;

/** The pet that two others become. It is never commoner than the commoner of them. */
export function composed(pair: readonly [number, number], random: Random): number {
  const formula = rowsOf('t_talismanConpound').find(({ reqItems = [] }) =>
    reqItems.every((id) => pair.includes(id)),
  );
  if (formula && random.next() * Scale_Num < (formula.successPro ?? 0)) return formula.obtainId!;
  const [one, other] = pair.map(rarityOf);
  const rises = one === other && one < BEST_BY_CHANCE && random.next() < RISES;
  const rarity = Math.min(one, other) + Number(rises);
  return random.pick(pets.filter(({ skillStar }) => skillStar === rarity))!.id;
}
