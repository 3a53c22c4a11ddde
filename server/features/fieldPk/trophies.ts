/*
 * Ranks players by the trophies in their field records and mails rewards by rank. No ranking is
 * kept here: the list, the caller's own rank and the letters all go through champions, which reads
 * savedHunter anew. Settling hangs on two hooks, newDay and clockBack.
 */
import { wordsOf } from '../../../content/tables/mail';
import { rowsOf } from '../../../content/data';
import { CHAMPION_TITLE } from '../../../src/defs/consts/fieldPk';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { startOfDay } from '../../services/serverDay';
import type { Call, Feature } from '../Feature';
import { rankedBy, rankRow } from '../rank/cards';
import { mailRewards, settle } from '../rank/settling';
import { savedHunter } from './hunter';

const LISTED = 20;

const trophiesOf = (player: Player): number => savedHunter(player).trophies;

/** Those who have trophies, the best first. */
export const champions = (call: Call): Player[] => rankedBy(call, trophiesOf);

export function pkRankOf(call: Call): number {
  const ranked = champions(call);
  // Whoever is not in the list gives -1 + 1 = 0, which is falsy, so he gets the place after the
  // last: 8 where there are 7 champions.
  return ranked.indexOf(call.player) + 1 || ranked.length + 1;
}

/** The rewards of the days that have ended. */
export function settleTrophies(call: Call): void {
  settle(call, 'fieldPk', startOfDay(call.now), 1, () =>
    mailRewards(call, champions(call), (rank) => {
      // The first band that reaches the rank wins, so the rows must rise by range. A rank beyond
      // them all gets the last band.
      const bands = rowsOf('c_pvpRankReward');
      const {
        gold = 0,
        diamond = 0,
        starStone = 0,
      } = bands.find(({ range = 0 }) => rank <= range) ?? bands.at(-1)!;
      const items = { [item.gold]: gold, [item.diamond]: diamond, [item.starStone]: starStone };
      return {
        ...wordsOf(mailTypeKey.pkKill, [rank]),
        items: rank === 1 ? { ...items, [CHAMPION_TITLE]: 1 } : items,
      };
    }),
  );
}

/** The ranks of field PK. */
export const trophies: Feature = {
  newDay: settleTrophies,
  clockBack: settleTrophies,
  career(player, { level, magicLevel }) {
    // This replaces the count and does not add to it: level 50 with magic level 10 makes 240.
    if (isOpen(player, 'pkOut')) savedHunter(player).trophies = 4 * (level + magicLevel);
  },
  answers: {
    a_pkOut_getRankList: (call) =>
      champions(call)
        .slice(0, LISTED)
        .map((player, place) => rankRow(call, player, place, { killValue: trophiesOf(player) })),
    a_pkOut_getMyRank: pkRankOf,
  },
};
