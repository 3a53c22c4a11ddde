/*
 * Deals three doors to a player, lets him pay to try one of them during the opening hours, and
 * ranks the points of a week. Doors and points share one record in the player's exData, which
 * recordOf fills on demand and the handlers change in place. settleWeek mails the prizes of an
 * ended week and takes the points back. Opening a door and reading the ranks both run it first, so
 * that points of two weeks do not mix.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { HOURS } from '../../../content/hours';
import { Scale_Num } from '../../../src/defs/consts/scale';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { mazeRewardId } from '../../../src/rules/maze';
import { giveFinds } from '../../players/finds';
import { asGoods, countsOf, goodsOfReward } from '../../players/goods';
import { isNeighbour } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater, hourOf, startOfWeek } from '../../services/serverDay';
import type { Call, Feature } from '../Feature';
import { inFields, rankedBy, rankRow } from '../rank/cards';
import { mailRewards, settle } from '../rank/settling';
import { openTimes } from '../time/openTimes';

const user = dsConsts.UserEntity;
const time = dsConsts.OpenTimeData;
const answer = dsConsts.MazeData;
const LISTED = 20;
/** The week of the maze ends on Sunday at 19:30. */
const WEEK_ENDS = { day: 6, hour: HOURS.mazeSettles };

/**
 * The index in doors is the place, 0 to 2. The list may be empty, as career leaves it for
 * neighbours; recordOf then deals doors and keeps the score.
 */
type MazeRecord = [doors: number[], score: number];

const savedOf = (player: Player) =>
  player.user[user.exData][extra.infiniteMazeData] as MazeRecord | undefined;
const scoreOf = (player: Player): number => savedOf(player)?.[1] ?? 0;

/** One door for each place, by the weights that the doors have there. */
function deal({ player, random }: Call): number[] {
  // The filter makes a new array, so splice takes a drawn door from this deal and not from the
  // table. The three ids therefore differ, and the level must leave at least three doors to draw
  // from.
  const level = player.user[user.lvl];
  const doors = rowsOf('c_infiniteMaze').filter(
    ({ minLvl = 0, maxLvl = Infinity }) => minLvl <= level && level <= maxLvl,
  );
  return (['rate1', 'rate2', 'rate3'] as const).map(
    (place) => doors.splice(random.weighted(doors.map((door) => door[place] ?? 0)), 1)[0].id,
  );
}

/**
 * Returns the very array that is saved, so a handler that writes to it changes the player's
 * record.
 */
function recordOf(call: Call): MazeRecord {
  const { player } = call;
  const [doors = [], score = 0] = savedOf(player) ?? [];
  const record: MazeRecord = [doors.length > 0 ? doors : deal(call), score];
  return (player.user[user.exData][extra.infiniteMazeData] = record);
}

function isOpenNow({ now, openedAt }: Call): boolean {
  const times = openTimes(now, openedAt);
  const spans = [
    [time.mazeOpenTime, time.mazeEndTime],
    [time.maze2OpenTime, time.maze2EndTime],
  ];
  // Both ends count: a call at the exact closing time is still let in.
  return spans.some(([from, until]) => times[from] <= now && now <= times[until]);
}

/**
 * Pays the ranks of a week that has ended. The neighbours are as good in every week. True when the others still have
 * their points of that week, which they lose right after the present action.
 */
function settleWeek(call: Call): boolean {
  const { player: caller } = call;
  let hasEnded = false;
  // Before this week's end the last end is the one 7 days earlier. On a Wednesday that is the
  // Sunday before; on Sunday at 19:31 it is one minute ago.
  const end = hourOf(daysLater(startOfWeek(call.now), WEEK_ENDS.day), WEEK_ENDS.hour);
  settle(call, 'maze', call.now < end ? daysLater(end, -7) : end, 7, () => {
    // The points are those of one week, however many have ended.
    if (hasEnded) return;
    const ranked = rankedBy(call, scoreOf);
    mailRewards(call, ranked, (rank, player) => {
      // The prize hangs on the score as well as the rank. Without a reward id no letter is made
      // for that rank.
      const id = mazeRewardId(parameters[id_c_game.infiniteMaze]!, scoreOf(player), rank);
      if (id === undefined) return undefined;
      const items = countsOf(goodsOfReward(rowOf('c_reward', id)!));
      return {
        title: '无尽迷宫排名奖励',
        content: `这一周你排在第${rank}名。门都替你关好了，下周再来。`,
        items,
      };
    });
    const losers = ranked.filter((player) => !isNeighbour(player));
    if (losers.includes(caller)) savedOf(caller)![1] = 0;
    // The caller has lost his points already, so a door that he opens now counts from 0. The
    // others keep theirs until afterwards runs, which is why hasEnded is returned.
    call.afterwards(
      losers.filter((player) => player !== caller),
      ({ player }) => (savedOf(player)![1] = 0),
    );
    hasEnded = true;
  });
  return hasEnded;
}

/** The endless maze: keys open doors at certain hours, and the points of a week are ranked. */
export const maze: Feature = {
  newDay: (call) => void settleWeek(call),
  entered: (call) => void settleWeek(call),
  career(player, { level, magicLevel }) {
    if (isNeighbour(player) && isOpen(player, 'maze'))
      player.user[user.exData][extra.infiniteMazeData] = [[], 3 * (level + magicLevel)];
  },

  answers: {
    a_user_initInfiniteMazeData: (call) => void recordOf(call),

    a_user_openMazeDoor(call, { doorId }) {
      const { player, random } = call;
      if (!isOpenNow(call)) refuse('noOpenNow');
      settleWeek(call);
      // Settling has to come before this, or the new points would be added to the old week and
      // wiped with it.
      const record = recordOf(call);
      const place = record[0].indexOf(whole(doorId));
      if (place < 0) refuse('paramsError');
      const {
        needItems,
        items,
        successRate = 0,
        successScore = 0,
        failScore = 0,
      } = rowOf('c_infiniteMaze', record[0][place])!;
      call.quiet();
      player.pay(asGoods(needItems));
      // The rate is in parts of Scale_Num: half of Scale_Num opens on a roll below 0.5, and a
      // missing rate never opens.
      const opens = random.next() * Scale_Num < successRate;
      if (opens) giveFinds(player, asGoods(items), call.now);
      const points = opens ? successScore : failScore;
      // A failed try deals three new doors too. The row was read before, as the old ids are gone
      // after this.
      record[0] = deal(call);
      record[1] += points;
      return { [answer.isSuccess]: Number(opens), [answer.addScore]: points, [answer.items]: place };
    },

    a_user_getMazeRankList(call) {
      const hasEnded = settleWeek(call);
      // Right after a settling the others still hold old points, so these are ranked as 0.
      const ranked = rankedBy(call, (player) => (hasEnded && !isNeighbour(player) ? 0 : scoreOf(player)));
      const myRank = ranked.indexOf(call.player) + 1;
      return inFields(dsConsts.MazeRankData, {
        myRank,
        myScore: scoreOf(call.player),
        // The page reads the player's own prize from his row.
        rankList: ranked
          .slice(0, Math.max(LISTED, myRank))
          .map((player, place) => rankRow(call, player, place, { score: scoreOf(player) })),
      });
    },
  },
};
