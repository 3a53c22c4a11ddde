import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { neighbours } from '../../players/neighbours';
import type { Feature } from '../Feature';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const rank = dsConsts.Rank;

const RANKS = 20;

export const arena: Feature = {
  answers: {
    /** The strongest of the server come first. */
    a_arena_getRankList({ player, players, now }) {
      const fighters = neighbours(players, player.user[user.serverId], now);
      fighters.sort((a, b) => b.user[user.combat] - a.user[user.combat]);
      return fighters.slice(0, RANKS).map(({ id, user: record, state }, place) => ({
        [rank.rank]: place + 1,
        [rank.name]: record[user.nickName],
        [rank.iconId]: record[user.iconId],
        [rank.lvl]: record[user.lvl],
        [rank.combat]: record[user.combat],
        [rank.userId]: id,
        [rank.medalTitle]: record[user.medalTitle],
        [rank.firstTempId]: state.heroes[0][hero.tempId],
        [rank.magicLvl]: record[user.magicLvl],
      }));
    },
  },
};
