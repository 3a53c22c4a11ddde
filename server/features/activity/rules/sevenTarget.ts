import { activityId } from '../../../../content/activities/calendar';
import { parameters, rowOf } from '../../../../content/data';
import { range } from '../../../../content/tables/table';
import { mailTypeKey } from '../../../../src/defs/enums/mail';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../../src/defs/tables/rowIds';
import { RANKED, rankTier, TARGET_DAYS } from '../../../../src/rules/activity/limits';
import { readNumbers } from '../../../../src/rules/text/parameters';
import { countsOf, goodsOfReward } from '../../../players/goods';
import { keepsake } from '../../../players/keepsake';
import { isNeighbour, neighbours } from '../../../players/neighbours';
import type { Player } from '../../../players/Player';
import { refuse } from '../../../services/refuse';
import { daysLater, startOfDay } from '../../../services/serverDay';
import type { Call } from '../../Feature';
import { claimTarget, partsOf, placeIn } from '../claiming';
import { MEASURES } from '../measures';
import { owe, sendOwed } from '../owed';
import { Run, type Rules } from '../Run';

const user = dsConsts.UserEntity;
const entry = dsConsts.SevenDaysTargetEntity;

type Ranking = { [entry.userId]: number; [entry.userName]: string; [entry.rankValue]: number }[];

/** The rankings of the player's days that are over, as they were settled. */
const settledOf = keepsake<Ranking[]>('sevenTarget', () => []);

/** Whoever was there before the activity has taken no part. */
const isUnsettled = (player: Player): boolean =>
  activityId('sevenTarget') in player.user[user.activity] && settledOf(player).length < TARGET_DAYS;

/** About the level that somebody has reached on each day who plays in the evenings. */
const LEVELS = [80, 95, 105, 115, 125, 135, 145];

/** Players race others in their first week, and neighbours who are no further than one can get by that day. */
const isRival = (one: Player, day: number): boolean =>
  isNeighbour(one) ? one.user[user.magicLvl] === 0 && one.user[user.lvl] <= LEVELS[day] : isUnsettled(one);

function rankingNow({ players, player, now }: Call, day: number): Ranking {
  return neighbours(players, player.user[user.serverId], now)
    .filter((one) => isRival(one, day))
    .map((one) => ({
      [entry.userId]: one.id,
      [entry.userName]: one.user[user.nickName],
      [entry.rankValue]: MEASURES[day](one),
    }))
    .filter((one) => one[entry.rankValue] > 0)
    .sort((a, b) => b[entry.rankValue] - a[entry.rankValue])
    .slice(0, RANKED);
}

/** The days of the player that have ended and are not settled yet. */
function dueDays(player: Player, now: number): number[] {
  const first = startOfDay(player.user[user.createTime]);
  return range(settledOf(player).length, TARGET_DAYS - 1).filter((day) => daysLater(first, day + 1) <= now);
}

/**
 * Settles the days that have ended, for everybody on the server. The first player of a day brings this about, so
 * nobody's values have changed since midnight.
 */
export function settleTargetDays(call: Call): void {
  const { player, players, now } = call;
  const rankings: Ranking[] = [];
  const due = [...players.all()].filter((one) => {
    if (one.user[user.serverId] !== player.user[user.serverId] || !isUnsettled(one)) return false;
    const days = dueDays(one, now);
    for (const day of days) rankings[day] ??= rankingNow(call, day);
    return days.length > 0;
  });
  call.afterwards(due, (own) => payPlaces(own, rankings));
}

function payPlaces(call: Call, rankings: readonly Ranking[]): void {
  const { player, now } = call;
  for (const day of dueDays(player, now)) {
    settledOf(player).push(rankings[day]);
    const place = rankings[day].findIndex((one) => one[entry.userId] === player.id);
    if (place < 0) continue;
    const reward = rowOf(
      'c_reward',
      readNumbers(parameters[id_c_game.sevenDayRank]![day as 0])[rankTier(place)],
    )!;
    owe(call, 0, { type: mailTypeKey.temp7day, args: [place + 1], items: countsOf(goodsOfReward(reward)) });
  }
  sendOwed(call);
}

export function targetRankings(run: Run<'sevenTarget'>): object {
  const { day, items } = dsConsts.SevenDaysTaret;
  const days = Array.from({ length: Math.min(run.day + 1, TARGET_DAYS) }, (_, i) => ({
    [dsConsts.ExSevenDaysTargetData.rank]: settledOf(run.player)[i] ?? rankingNow(run.call, i),
  }));
  return { [day]: run.day, [items]: days };
}

export const sevenTargetRules: Rules<'sevenTarget'> = {
  begin: () => ({ day: [], week: [] }),
  claim(run, index) {
    const [list, sent, row] = partsOf(index);
    if (list !== 'day' && list !== 'week') refuse('paramsError');
    const targets = run.data.sevenTarget[list];
    const place = placeIn(targets, sent);
    if (run.day >= TARGET_DAYS) refuse('activitiesEnd');
    if (list === 'day' && place > run.day) refuse('cantGetNoDays');
    const reached = MEASURES[list === 'day' ? place : TARGET_DAYS + place](run.player);
    claimTarget(run, targets[place], row, reached, ((run.progress[list] ??= [])[place] ??= []));
  },
};
