/*
 * Works out when timed features open and close. The windows are built once, when the module loads,
 * and `openTimes` dates them anew for each `now` it is given.
 */
import { parameters, rowOf } from '../../../content/data';
import { HOURS } from '../../../content/hours';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { daysLater, hourOf, startOfDay, startOfWeek } from '../../services/serverDay';
import { WAR } from '../guild/warTimes';

const time = dsConsts.OpenTimeData;

/**
 * Hours as a fraction: [20, 30] gives 20.5. A missing pair gives NaN, not 0.
 */
const hourIn = ([hour, minute]: readonly unknown[] = []): number => Number(hour) + Number(minute) / 60;

const worldBoss = rowOf('c_bossCSWorld', parameters[id_c_game.newBossCfg]![3]!)!;
const guildBoss = rowOf('c_bossOther', parameters[id_c_game.CSGuildBossCfg]![0]!)!;
/**
 * The end of this window is the start plus the length of the fight in hours: from 20.5, a
 * fightTime of 1800 leads to 21.
 */
const GUILD_BOSS = hourIn(guildBoss.startTime![0]);

/** The hours between which timed features are open: every day, or on one day of the week. */
const WINDOWS: readonly (readonly [open: number, end: number, from: number, until: number, day?: number])[] =
  [
    [time.worldBossOpenTime, time.worldBossEndTime, hourIn(worldBoss.startTime), hourIn(worldBoss.endTime)],
    [time.guildBattleOpenTime, time.guildBattleEndTime, WAR.hour, WAR.hour + WAR.closes / 60, WAR.day],
    [time.mazeOpenTime, time.mazeEndTime, ...HOURS.mazes[0]],
    [time.maze2OpenTime, time.maze2EndTime, ...HOURS.mazes[1]],
    [time.fishOpenTime, time.fishEndTime, ...HOURS.fishing],
    [time.godnessOpenTime, time.godnessEndTime, ...HOURS.goddess],
    [time.csGuildBossOpenTime, time.csGuildBossEndTime, GUILD_BOSS, GUILD_BOSS + guildBoss.fightTime! / 3600],
  ];

/** The calendar of a server day. */
export function openTimes(now: number, openedAt: number): Record<number, number> {
  const times: Record<number, number> = {
    [time.serverTodayZeroTime]: startOfDay(now),
    [time.serverOpenZeroTime]: startOfDay(openedAt),
    [time.serverMondayZeroTime]: startOfWeek(now),
  };
  for (const [open, end, from, until, day] of WINDOWS) {
    // A window with a day is dated within the week of `now`, even if that day is over. Day 0 is
    // valid, hence the test for undefined.
    const date = day === undefined ? now : daysLater(startOfWeek(now), day);
    // Fractions such as 20 / 60 are not exact, so the result is rounded.
    times[open] = Math.round(hourOf(date, from));
    times[end] = Math.round(hourOf(date, until));
  }
  return times;
}
