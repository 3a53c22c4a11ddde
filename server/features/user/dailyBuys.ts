/*
 * Sells two goods for diamonds, at prices that follow from how often the player has bought them
 * today.
 */
import { parameters } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userRefreshCountKey as counter } from '../../../src/defs/enums/player';
import { calBuyTeamBoss } from '../../../src/defs/formulas';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { steppedPrice } from '../../../src/rules/prices';
import { countToday } from '../../players/today';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

/** What costs more with every purchase of a day. */
export const dailyBuys: Feature = {
  answers: {
    a_user_buyLingyun({ player, now }) {
      const [candy = 0, steps] = parameters[id_c_game.buyLingyunCfg] ?? [];
      // Without a price for this purchase, the request is refused before anything is paid.
      const price = steppedPrice(steps, countToday(player, counter.buyLingyun, now)) ?? refuse('noOpenNow');
      // The price is meant for ten pieces: at a price of 20, 50 candy cost 20 / 10 * 50 = 100
      // diamonds.
      player.pay([[item.diamond, (price / 10) * candy]]);
      player.give([[item.candy, candy]]);
    },

    a_user_buyTeamBossNum({ player, now }) {
      player.pay([[item.diamond, calBuyTeamBoss(countToday(player, counter.buyTeamBossNum, now))]]);
      player.give([[item.teamBossTessera, 1]]);
    },
  },
};
