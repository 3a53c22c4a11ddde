/*
 * Builds sums that stay the same however many deeds are done, so that a deed saved only by half
 * shows as a difference. Some cover all players and the guilds they lead; others take what one
 * player owns and subtract what his deeds explain. Only a comparison of two results for the same
 * players says anything, not a single value.
 */
import { rowOf } from '../../content/data';
import { PRICES } from '../../server/features/guild/envelopes';
import { standingOf } from '../../server/features/guild/standing';
import { contentsOf } from '../../server/features/guild/welfare';
import type { Goods } from '../../server/players/Player';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { FOUNDING_PRICE } from '../../src/rules/guild';
import { deeds, OFFER } from './deeds';
import { donationsOf, envelopesOf, ledBy, lettersOf, type Life } from './lives';

const total = (numbers: readonly number[]): number => numbers.reduce((sum, one) => sum + one, 0);
/**
 * An item listed twice counts with both amounts, and one that is missing gives 0.
 */
const countIn = (goods: Goods, id: number): number =>
  total(goods.map(([own, count]) => (own === id ? count : 0)));

/** What the deeds of a player have brought him of an item, less what they have cost. */
function gainOf(life: Life, id: number): number {
  const { player } = life;
  // Letters not yet emptied have brought him nothing so far.
  const letters = lettersOf(life).filter(({ isEmpty }) => isEmpty);
  const gains = [
    ...letters.map(({ items }) => items[id] ?? 0),
    ...envelopesOf(life).map((envelope) => countIn(contentsOf(envelope.item), id)),
    ...donationsOf(life).map(([{ type, cost }, times]) => (type === id ? -times * cost! : 0)),
  ];
  // Has entries for these two items only; for another id the result would be NaN.
  const others: Readonly<Record<number, number>> = {
    [item.diamond]:
      deeds.pay.done(life) * rowOf('c_recharge', OFFER)!.diamond! - deeds.found.done(life) * FOUNDING_PRICE,
    [item.guildAct]:
      standingOf(player).contribution -
      total(envelopesOf(life).map((envelope) => PRICES.get(envelope.item)!)),
  };
  return total(gains) + others[id];
}

/** Sums that no deed changes, because what it takes in one place it gives in another. */
export function sumsOf(lives: readonly Life[]): Record<string, number> {
  // Players who lead no guild add nothing to the list, and each guild comes in once, through its
  // chairman.
  const all = lives.flatMap((life) => ledBy(life) ?? []);
  const presents = lives.flatMap(lettersOf).filter(({ isPresent }) => isPresent);
  // A deal moves a present from the warehouse into a letter: 40 + 0 becomes 37 + 3 after three
  // deals. A payment adds an envelope and is subtracted again: 40 - 0 becomes 42 - 2 after two.
  const sums: Record<string, number> = {
    presents: presents.length + total(all.map(({ warehouse }) => Object.keys(warehouse).length)),
    envelopes: total(all.map(({ envelopes }) => envelopes.length)) - total(lives.map(deeds.pay.done)),
    'donations to guilds':
      total(all.map(({ day }) => day.welfare)) -
      total(lives.flatMap(donationsOf).map(([{ fuli }, times]) => times * fuli!)),
  };
  for (const life of lives) {
    // What he owned at first remains: with 1,000,000 diamonds and one emptied letter of 7, it is
    // 1,000,007 - 7.
    for (const name of ['diamond', 'guildAct'] as const)
      sums[`${name} of ${life.player.id}`] = life.player.count(item[name]) - gainOf(life, item[name]);
  }
  return sums;
}
