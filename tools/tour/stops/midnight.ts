/*
 * Keeps screens open over the midnight from Sunday to Monday and fails if any of them is reported
 * stale. `evening` prepares a master who has founded a guild and done a day's work, so that there
 * is something for the new day to reset. The three stops differ in the tab they ask for, and the
 * last one also loses the link shortly before midnight.
 */
import { activityId, KINDS } from '../../../content/activities/calendar';
import { range } from '../../../content/tables/table';
import { addDamageOfDay } from '../../../server/features/boss/worldBoss';
import { refusalOf } from '../../../server/testing/refusalOf';
import { iface } from '../../../src/defs/protocol/iface';
import type { Route } from '../../../src/defs/protocol/routeArgs';
import { keepOpen } from '../../lasting/keptOpen';
import { havingPaid } from '../activityStops';
import { master, ME, type Stops } from '../Stop';
import type { Visit } from '../Visit';

/** What a player does in a day, by request, with values for each of its arguments. Some of it is refused. */
const DAY_WORK: readonly (readonly [Route, ...(readonly number[])[]])[] = [
  ['a_user_signReward'],
  ['a_user_puxShare'],
  ['a_user_buyLingyun'],
  ['a_user_buyTeamBossNum'],
  ['a_user_nobleReceive', [0, 1, 2], [1]],
  ['a_copy_copyWipe', range(3001, 3005), [1]],
  ['a_copy_buyCopyCount', range(2, 6), [3001]],
  ['a_demonLotus_opening'],
  ['a_equip_spiritLottery', [1]],
  ['a_guildPerson_pickAct', [1, 2, 3]],
  ['a_rebirth_buyRebirth', [0, 1, 2], [1]],
  ['a_shop_buy', range(0, 3), range(0, 14), [1]],
  ['a_shop_laba', [0], [0], [1]],
  ['a_treasure_spies'],
  ['a_activity_receive', KINDS.map(activityId), [0, 1, 2]],
];

/** At the world boss: enough for some of the day's rewards. */
const DAMAGE = 1e9;

/**
 * Gives every combination of one value from each list: [[0, 1, 2], [1]] becomes [0, 1], [1, 1],
 * [2, 1]. No lists at all give a single empty row, so a route without arguments is still called
 * once.
 */
const combine = (lists: readonly (readonly number[])[]): number[][] =>
  lists.reduce<number[][]>(
    (rows, values) => rows.flatMap((row) => values.map((value) => [...row, value])),
    [[]],
  );

function work({ player, world }: Visit): void {
  const { game } = world.services;
  game.actFor(player, (call) => addDamageOfDay(call, DAMAGE));
  for (const [route, ...lists] of DAY_WORK) {
    const isDone = combine(lists).map((values) => {
      // Arguments are named by their place: [2, 1] becomes { _0: 2, _1: 1 }.
      const args = Object.fromEntries(values.map((value, place) => [`_${place}`, value]));
      return !refusalOf(() => game.actFor(player, (call) => game.routes.answer(iface[route], call, args)));
    });
    // Single refusals are expected, but one combination of each route has to succeed, or the day
    // would lack that piece of work.
    if (!isDone.includes(true)) throw new Error(`${route} was refused`);
  }
}

const FRAME = 100;
const MINUTE = 60_000;
/**
 * Counted from 23:57 this is 162 seconds, about 23:59:42, so cuts that last for half a minute
 * reach past midnight.
 */
const LAST_SECONDS = 2.7 * MINUTE;
/** They last for half a minute. */
const ATTEMPTS = 14;

const evening = havingPaid(master.at('Sun 23:57'), 680)
  .asks(ME, 'a_guild_establishGuild', { name: '守夜人' })
  .step('a day of work', work);

const passMidnight =
  (tab: number) =>
  async (visit: Visit): Promise<void> => {
    // Four minutes from 23:57 end at about 00:01, on the new day.
    const stale = await keepOpen(visit, () => visit.ask('wait', 4 * MINUTE, FRAME), tab);
    if (stale.length > 0) throw new Error(stale.join('\n'));
  };

export default {
  'all open screens show the new day': evening.step('midnight', passMidnight(0)),
  'and on their second tabs': evening.step('midnight', passMidnight(1)),
  'and on their last tabs, when it begins without a link': evening
    .step('lose the link', ({ world: { services } }) => {
      // Has to be scheduled before the midnight step, since the time runs on during that step.
      services.game.schedule.after(LAST_SECONDS, () => services.mishaps.plan('*', 'cut', ATTEMPTS));
    })
    .step('midnight', passMidnight(-1)),
} satisfies Stops;
