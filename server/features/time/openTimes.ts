import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { daysLater, hourOf, startOfDay, weekday } from '../../services/serverDay';

const time = dsConsts.OpenTimeData;

/** The hours of the day between which timed features are open. */
const WINDOWS: readonly (readonly [open: number, end: number, from: number, until: number])[] = [
  [time.worldBossOpenTime, time.worldBossEndTime, 12, 14],
  [time.guildBattleOpenTime, time.guildBattleEndTime, 20, 21],
  [time.mazeOpenTime, time.mazeEndTime, 12, 13],
  [time.maze2OpenTime, time.maze2EndTime, 20, 21],
  [time.fishOpenTime, time.fishEndTime, 19, 20],
  [time.godnessOpenTime, time.godnessEndTime, 18, 19],
  [time.csGuildBossOpenTime, time.csGuildBossEndTime, 21, 22],
];

/** The calendar of a server day. */
export function openTimes(now: number, openedAt: number): Record<number, number> {
  const times: Record<number, number> = {
    [time.serverTodayZeroTime]: startOfDay(now),
    [time.serverOpenZeroTime]: startOfDay(openedAt),
    [time.serverMondayZeroTime]: daysLater(startOfDay(now), -weekday(now)),
  };
  for (const [open, end, from, until] of WINDOWS) {
    times[open] = hourOf(now, from);
    times[end] = hourOf(now, until);
  }
  return times;
}
