import { wordsOf } from '../../../content/tables/mail';
import { rowOf, rowsOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { countsOf, goodsOfReward } from '../../players/goods';
import { isDaredevil, isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import { startOfDay } from '../../services/serverDay';
import type { Call } from '../Feature';
import { rankedBy } from '../rank/cards';
import { mailRewards, settle } from '../rank/settling';
import { shared } from '../shared';

const user = dsConsts.UserEntity;
/** A newcomer starts above so many, whom he can sweep. */
const BELOW = 2;
const ABOVE = 3;
/** The opponents come from this share of the places above. */
const REACH = 0.3;

/** The ids of a server's fighters, the best first. */
const ladders = shared('ladder', () => ({ ids: [] as number[] }));

/** Their power says more than they can hold on a ladder that goes by it. */
const isDuellist = (player: Player): boolean => !isDaredevil(player);

const serverOf = ({ player }: Call): number => player.user[user.serverId];

function openLadder(call: Call): number[] {
  const byStrength = (): Player[] =>
    rankedBy(call, (player) => (isNeighbour(player) ? player.user[user.combat] : 0)).filter(isDuellist);
  return ladders.change(call, serverOf(call), () => ({ ids: byStrength().map(({ id }) => id) })).ids;
}

/** Those on the ladder, from place 1. */
export function fighters(call: Call): Player[] {
  const ids = ladders.find(call.game, serverOf(call))?.ids ?? openLadder(call);
  // A save that was set aside leaves its place, and so does whoever should never have had one.
  return ids.flatMap((id) => call.players.get(id) ?? []).filter(isDuellist);
}

/** The caller's place; he joins the ladder when he first asks. */
export function rankOf(call: Call): number {
  const { player } = call;
  if (!fighters(call).includes(player)) openLadder(call).splice(-BELOW, 0, player.id);
  return fighters(call).indexOf(player) + 1;
}

export function swapPlaces(call: Call, other: Player): void {
  const ids = openLadder(call);
  const [mine, his] = [call.player, other].map(({ id }) => ids.indexOf(id));
  [ids[mine], ids[his]] = [ids[his], ids[mine]];
}

/**
 * Three places above the caller, as far as there are any, and the rest from just below him. The next one is always
 * among them, so that there is somebody whom he can beat. At first all three are the next ones; each win lets him
 * reach one place further. Those whom he has just seen come only where there are no others.
 */
export function drawPlaces(call: Call, wins: number, seen: readonly number[] = []): number[] {
  const rank = rankOf(call);
  const reach = Math.min(rank - 1, Math.max(ABOVE, Math.min(ABOVE + wins, Math.ceil(rank * REACH))));
  const further = call.random
    .shuffled(range(rank - reach, rank - 2))
    .sort((a, b) => Number(seen.includes(a)) - Number(seen.includes(b)));
  const above = reach > 0 ? [rank - 1, ...further.slice(0, ABOVE - 1)] : [];
  const below = range(rank + 1, fighters(call).length).slice(0, ABOVE + BELOW - above.length);
  return [...above, ...below].sort((a, b) => a - b);
}

/** The rewards of the days that have ended. */
export function settleLadder(call: Call): void {
  if (!ladders.find(call.game, serverOf(call))) return;
  settle(call, 'arena', startOfDay(call.now), 1, () =>
    mailRewards(call, fighters(call), (rank) => {
      const band = rowsOf('c_arenaRankReward').find(({ rangeEnd = 0 }) => rank <= rangeEnd);
      return (
        band && {
          ...wordsOf(mailTypeKey.arenaRank, [rank]),
          items: countsOf(goodsOfReward(rowOf('c_reward', band.rewardId!)!)),
        }
      );
    }),
  );
}
