/*
 * Turns offers sold for money into shop rows and prices, and defines the diamond packs with the
 * items that picture them. `offerTables` puts `payId` and `dscore` before the spread of the offer,
 * so an offer that carries either field overrides the default.
 */
import { rechargeGoodsTypeKey as kind } from '../../src/defs/enums/shop';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { ENVELOPES } from './chests';
import { thing, thingTables } from './item';
import type { Tables } from './table';
import { say } from './words';

/**
 * A pack that costs 6 brings 60 score.
 */
const SCORE_FOR_ONE = 10;
const LOCAL = 99_999;

/** Something that is sold for money. It brings score by its price unless it says otherwise. */
export type Offer = Omit<NamedRow<'c_recharge'>, 'name'> & { name: string; type: number; cost: number };

/** The rows of some offers, and their prices in the channels. */
export const offerTables = (offers: readonly Offer[]): Tables => ({
  c_recharge: offers.map((offer) => ({
    payId: offer.id,
    dscore: offer.cost * SCORE_FOR_ONE,
    ...offer,
    name: say(offer.name),
  })),
  c_payInfo: offers.map(({ id, cost }) => ({ id, [LOCAL]: [id, cost], 17: [id, cost] })),
});

const DIAMONDS = [
  ['一小把钻石', 6, 60],
  ['一袋钻石', 30, 330],
  ['一盒钻石', 68, 780],
  ['一箱钻石', 128, 1500],
  ['一车钻石', 328, 4000],
  ['一屋子钻石', 648, 8400],
] as const;

/** What the store pictures the packs by. */
const FIRST_HEAP = 200_001;
/**
 * Ids follow the order of `DIAMONDS`, and `diamondPack` computes `displayId` the same way.
 */
const heaps = DIAMONDS.map(([name], i) => thing(FIRST_HEAP + i, name, 5, '月光凝成的宝石。'));

function diamondPack([name, cost, diamond]: (typeof DIAMONDS)[number], i: number): Offer {
  // Percent above ten diamonds per unit of cost, rounded down: 330 for 30 gives 110 - 100 = 10.
  // The first pack gives 0, so `tag` is false and its spread adds no description.
  const bonus = Math.floor((diamond * 10) / cost) - 100;
  const tag = bonus > 0 && { desc: say('+%s%'), desc_para: [bonus] };
  // Two neighbouring packs share an envelope, so six packs need three.
  const guildGiftBox = ENVELOPES[Math.floor(i / 2)];
  return {
    id: i + 1,
    type: kind.diamond,
    guildGiftBox,
    name,
    cost,
    diamond,
    displayId: FIRST_HEAP + i,
    visible: 1,
    ...tag,
  };
}

const CARD_GIFTS = [
  { price: 1500, daily: 400 },
  { price: 1400, daily: 1280 },
];

export const recharges: Tables = {
  ...offerTables(DIAMONDS.map(diamondPack)),
  ...thingTables(heaps),
  c_game: {
    151: [CARD_GIFTS[0].price, CARD_GIFTS[1].price, 0, 0, CARD_GIFTS[0].daily, CARD_GIFTS[1].daily],
  },
};
