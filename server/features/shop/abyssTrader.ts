/*
 * Runs a trader who lays out hidden wares for a few minutes and sells them card by card.
 * `callTrader` puts him into the same record that holds the fatigue of the abyss, and the lottery
 * request then checks that he is still there, takes the price, gives the ware and marks the card.
 * He leaves by the clock alone: `isThere` stays 1 when his time is up.
 */
import { parameters } from '../../../content/data';
import { ABYSS_WARES } from '../../../content/tables/shop';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { readNumbers } from '../../../src/rules/text/parameters';
import { bringBack } from '../../players/bringBack';
import type { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isWaiting } from '../../services/serverDay';
import type { Call, Feature } from '../Feature';

const { exData } = dsConsts.UserEntity;

const STAYS = 5 * 60_000;
/**
 * The price for the first card turned, the second and so on. Its length also limits how many wares
 * are laid out.
 */
const PRICES = readNumbers(parameters[id_c_game.syCopyCfg]?.[5]);

/** The first two places are the fatigue of the abyss. */
type AbyssRecord = [
  fatigue: number,
  last: number,
  isThere: 0 | 1,
  wares?: (readonly [item: number, count: number])[],
  opened?: (0 | 1)[],
  came?: number,
];

const recordOf = (player: Player, now: number): AbyssRecord =>
  (player.user[exData][extra.syData] ??= [0, now, 0]) as AbyssRecord;

/** Lets the trader appear, with new wares under new cards. */
export function callTrader({ player, now, random }: Pick<Call, 'player' | 'now' | 'random'>): void {
  const wares = random.shuffled(ABYSS_WARES).slice(0, PRICES.length);
  // Replaces places 2 to 5 and leaves the fatigue alone. It also fits a new record of three
  // places, since `splice` removes no more than there is.
  recordOf(player, now).splice(2, 4, 1, wares, Array<0>(wares.length).fill(0), now);
}

/** Each card that is turned costs more than the one before. */
export const abyssTrader: Feature = {
  clockBack: ({ player, now }) => bringBack(player.user[exData][extra.syData] as object, now, 1),

  answers: {
    a_copy_syCopyLottery({ player, now }, { index }) {
      const place = whole(index);
      const [, , isThere, wares = [], opened = [], came = 0] = recordOf(player, now);
      if (!isThere || !isWaiting(came, STAYS, now)) refuse('isOver');
      const ware = wares[place] ?? refuse('noGoods');
      if (opened[place]) refuse('hasReceivedReward');
      // The price follows the number of cards already open, not the place: with two open, the next
      // costs `PRICES[2]`. So the card is marked only after paying.
      player.pay([[item.dScore, PRICES[opened.filter(Boolean).length]]]);
      player.give([ware]);
      opened[place] = 1;
      return {};
    },
  },
};
