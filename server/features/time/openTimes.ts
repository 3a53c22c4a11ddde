import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { daysLater, hourOf, startOfDay, startOfWeek } from '../../services/serverDay';

const time = dsConsts.OpenTimeData;

const SUNDAY = 6;

/** The hours between which timed features are open: every day, or on one day of the week. */
const WINDOWS: readonly (readonly [open: number, end: number, from: number, until: number, day?: number])[] =
  [
    [time.worldBossOpenTime, time.worldBossEndTime, 12, 14],
    [time.guildBattleOpenTime, time.guildBattleEndTime, 20, 21, SUNDAY],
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
    [time.serverMondayZeroTime]: startOfWeek(now),
  };
  for (const [open, end, from, until, day] of WINDOWS) {
    const date = day === undefined ? now : daysLater(startOfWeek(now), day);
    times[open] = hourOf(date, from);
    times[end] = hourOf(date, until);
  }
  return times;
}
