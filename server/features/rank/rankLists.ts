/*
 * Answers a request for a rank list. Guild types go straight to the guild list; for a player type,
 * the number asked for picks a function that gives the value to order by. Everybody on the
 * caller's server is sorted by it, and the answer holds the leading rows, the caller's own row and
 * the caller's place.
 */
import { rankTypeKey } from '../../../src/defs/enums/ranks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Player } from '../../players/Player';
import { passedStage } from '../../players/story';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { isGuildRankType } from '../guild/guilds';
import { guildRankList } from '../guild/rankList';
import { cardOf, inFields, playersAround } from './cards';

const user = dsConsts.UserEntity;
const field = dsConsts.ExUserRankData;
const LISTED = 50;

/**
 * A pet that several heroes have counts once, because the keys go through a set.
 */
const petsOf = ({ state }: Player): number =>
  new Set(state.heroes.flatMap((hero) => Object.keys(hero[dsConsts.HeroEntity.talismanData]))).size;

/** What each list of players is ordered by. */
const VALUES: Readonly<Record<number, ((player: Player) => number) | undefined>> = {
  [rankTypeKey.combatRank]: ({ user: record }) => record[user.combat],
  [rankTypeKey.achieveRank]: ({ user: record }) => record[user.achieveLvl],
  [rankTypeKey.talismanNumRank]: petsOf,
  [rankTypeKey.medalNumRank]: ({ user: record }) => Object.keys(record[user.medalData]).length,
  [rankTypeKey.normalCopyProgressRank]: passedStage,
  [rankTypeKey.paTaRank]: ({ user: record }) => record[user.highPaTa],
};

/** The best players and guilds of a server. */
export const rankLists: Feature = {
  answers: {
    a_rank_allRankArr(call, { rankType }) {
      if (isGuildRankType(rankType)) return guildRankList(call, rankType, LISTED);
      // A type without an entry in the table is refused before any player is looked at.
      const valueOf = VALUES[whole(rankType)] ?? refuse('paramsError');
      const pointsOf = ({ user: record }: Player): number =>
        rankType === rankTypeKey.achieveRank ? record[user.achieveExp] : 0;
      // Points differ from 0 only in the achievement list, so in the others equal values go
      // straight to strength. With levels of 1001 each, 5 points come before 3 whatever the
      // strength.
      const ranked = playersAround(call).sort(
        (a, b) =>
          valueOf(b) - valueOf(a) || pointsOf(b) - pointsOf(a) || b.user[user.combat] - a.user[user.combat],
      );
      const rowFor = (player: Player): object => {
        const card = cardOf(call, player);
        return inFields(dsConsts.UserRankEntity, {
          ...card,
          userName: card.name,
          userLvl: card.lvl,
          rankType,
          rankValue: valueOf(player),
          pkWinCount: pointsOf(player),
        });
      };
      // The place is sought in the whole list, not in the rows that are sent, so a caller in place
      // 73 gets 73. One who is not in the list gets 0, from -1 + 1.
      return {
        [field.userRankList]: ranked.slice(0, LISTED).map(rowFor),
        [field.userRankData]: rowFor(call.player),
        [field.userRank]: ranked.indexOf(call.player) + 1,
        [field.rankType]: rankType,
      };
    },
  },
};
