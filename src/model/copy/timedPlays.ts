/*
 * Builds the rows for plays that are open only at certain hours. PLAYS describes each play by its
 * texts, a rule for the day and its spans, and getLimitCopyList turns every entry into a row. The
 * times come from the TimeEntity, while some opening texts take their hours from the c_game table.
 * doorway decides from the day and the spans whether the button leads in, and what it says
 * otherwise.
 */
import { getServerTime, newDate } from '../../core/base/serverClock';
import { Game } from '../../core/app/Game';
import { TimeActiveType } from '../../defs/enums/app';
import { copyTypeKey as kind, type CopyType } from '../../defs/enums/fights';
import * as Lang from '../../defs/lang';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { splitText } from '../../rules/text/parameters';
import { isAfter } from '../../rules/time/dates';
import { getWeekDay } from '../../rules/time/serverDays';
import type { CopyEntity } from './CopyEntity';
import type { OpenTimeName, TimeEntity } from '../time/TimeEntity';

interface Doorway {
  /** The button leads in; else `tips` tells why not. */
  btnState: boolean;
  btnLabel: string;
  tips: string;
}

export interface TimedRow extends Doorway {
  type: CopyType;
  /**
   * Whether the player has unlocked this kind, whatever the hour.
   */
  open: boolean;
  name: string;
  /** When it opens. */
  des: string;
  /**
   * Told by the TimeEntity, whereas btnState is worked out in doorway.
   */
  timeOpen: boolean;
  /** Help text with the rules. */
  tipId: number;
}

/**
 * Names of TimeEntity fields instead of moments, so the times are looked up anew for each list.
 */
type Span = readonly [open: OpenTimeName, end: OpenTimeName];

interface Play {
  readonly type: CopyType;
  readonly name: number;
  readonly help: number;
  readonly time: TimeActiveType;
  /**
   * The day is openServerDay, which is 0 on the day the server opens.
   */
  des(day: number): string;
  /** Whether it opens on this day of the server. */
  opensOn(day: number): boolean;
  /**
   * Must stand in the order of the day, because doorway takes the first span that is not over.
   */
  readonly spans: readonly Span[];
}

const SUNDAY = 0;
const isSunday = (): boolean => getWeekDay() === SUNDAY;

const two = (value: number): string => String(value).padStart(2, '0');
/**
 * Goes through the server's clock, so the hour shown does not depend on the time zone of the
 * device.
 */
const hourOf = (date: Date): string => {
  const time = getServerTime(date);
  return `${two(time.getHours())}:${two(time.getMinutes())}`;
};

const fishingTime = (): string => getItemById(cfg_c_game, id_c_game.fishing)?.[4] ?? '';
/**
 * Keeps only the start of each span: "12:00~13:00,20:00~21:00" gives 12:00 and 20:00.
 */
const mazeTimes = (): string[] =>
  splitText(getItemById(cfg_c_game, id_c_game.infiniteMaze)?.[3]).map((span) => span.split('~')[0]);

/**
 * The rows appear in this order.
 */
const PLAYS: readonly Play[] = [
  {
    type: kind.guildBattle,
    name: Lang.playGuildWar,
    help: 308,
    time: TimeActiveType.guildBattle,
    // Days 0 and 1 announce the start on day 3, which is day 2 when counted from 0; that day says
    // "from today", and later ones name every Sunday.
    des: (day) =>
      getLang(day > 2 ? Lang.everySunday : day === 2 ? Lang.everySundayFromToday : Lang.everySundayFromDay3),
    opensOn: (day) => day >= 2 && isSunday(),
    spans: [['guildBattleOpenTime', 'guildBattleEndTime']],
  },
  {
    type: kind.nvshen,
    name: Lang.playGoddess,
    help: 300,
    time: TimeActiveType.godness,
    des: () => getLang(Lang.hoursInRules),
    opensOn: () => !isSunday(),
    spans: [['godnessOpenTime', 'godnessEndTime']],
  },
  {
    type: kind.worldBoss,
    name: Lang.worldBoss,
    help: 58,
    time: TimeActiveType.worldBoss,
    des: (day) => getLang(day === 0 ? Lang.opensOnDay2 : Lang.opensDailyAtTimes),
    opensOn: (day) => day > 0,
    spans: [['worldBossOpenTime', 'worldBossEndTime']],
  },
  {
    type: kind.maze,
    name: Lang.playMaze,
    help: 310,
    time: TimeActiveType.infiniteMaze,
    des: (day) => {
      if (day === 0) return getLang(Lang.mazeFromDay2);
      const [first, second] = mazeTimes();
      return getLang(Lang.dailyAtTwoTimes, first, second);
    },
    opensOn: (day) => day > 0,
    spans: [
      ['mazeOpenTime', 'mazeEndTime'],
      ['maze2OpenTime', 'maze2EndTime'],
    ],
  },
  {
    type: kind.fishing,
    name: Lang.playFishing,
    help: 320,
    time: TimeActiveType.fishing,
    // On a Sunday the text takes the time whole, as 19:00; on other days it has separate places
    // for hour and minute, so the time is split.
    des: () => {
      const time = fishingTime();
      if (isSunday()) return getLang(Lang.fishingToday, time);
      const [hour, minute] = time.split(':');
      return getLang(Lang.fishingOnSundays, hour, minute);
    },
    opensOn: isSunday,
    spans: [['fishOpenTime', 'fishEndTime']],
  },
  {
    type: kind.csGuildBoss,
    name: Lang.endlessAbyss,
    help: 329,
    time: TimeActiveType.endlessAbyssBoss,
    des: () => getLang(Lang.openingHours, getItemById(cfg_c_game, id_c_game.CSGuildBossCfg)?.[9]),
    // Depends on the TimeEntity instead of a weekday, so before its hour the button says that it
    // is not open and names no time.
    opensOn: () => Game.getEntity('timeEntity').checkTimeLimitOpen(TimeActiveType.endlessAbyssBoss).isOpen,
    spans: [['csGuildBossOpenTime', 'csGuildBossEndTime']],
  },
];

/**
 * The day is checked before the hours. For a maze open from 12 to 13 and from 20 to 21, 9 o'clock
 * names the first opening, 15 o'clock the second, 20:30 leads in, and after 21 it is over for
 * today.
 */
function doorway(time: TimeEntity, { opensOn, spans }: Play): Doorway {
  const closed = (label: string, tips: string): Doorway => ({ btnState: false, btnLabel: label, tips });
  if (!opensOn(time.openServerDay)) return closed(getLang(Lang.notOpen), getLang(Lang.notOpenYet));
  const now = newDate();
  // The first span that is not over decides.
  const span = spans.find(([, end]) => !isAfter(now, time[end]));
  if (!span) return closed(getLang(Lang.over), getLang(Lang.overForToday));
  const start = time[span[0]];
  // The opening moment itself already leads in, as the last moment of the span still does.
  if (now >= start) return { btnState: true, btnLabel: getLang(Lang.enter), tips: '' };
  const opensAt = getLang(Lang.opensAtTime, hourOf(start));
  return closed(opensAt, opensAt);
}

/** What is only open at certain hours. */
export class TimedPlays {
  getLimitCopyList(this: CopyEntity): TimedRow[] {
    const time = Game.getEntity('timeEntity');
    return PLAYS.map((play) => ({
      type: play.type,
      open: this.checkCopyOpen(play.type).isOpen,
      name: getLang(play.name),
      des: play.des(time.openServerDay),
      timeOpen: time.checkTimeLimitOpen(play.time).isOpen,
      tipId: play.help,
      ...doorway(time, play),
    }));
  }
}
