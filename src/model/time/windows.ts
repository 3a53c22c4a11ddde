/*
 * Answers whether a timed feature is open at the moment and, if so, from when to when. A table
 * gives a kind its optional day test and its spans, which name fields of the time model. Those
 * fields are read at each call, so times that change later need no change here.
 */
import { TimeActiveType } from '../../defs/enums/app';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { between } from '../../rules/time/dates';
import { getWeekDay } from '../../rules/time/serverDays';
import { newDate } from '../../core/base/serverClock';
import type { OpenTimeName, TimeEntity } from './TimeEntity';

export interface WindowTest {
  isOpen: boolean;
  /** Only while it is open. */
  startTime?: Date;
  endTime?: Date;
}

/** When a timed feature is open. */
interface Opening {
  /**
   * Asked before the spans. Without it the spans alone decide.
   */
  readonly on?: (time: TimeEntity) => boolean;
  /** The first one that holds now counts. */
  readonly spans: readonly (readonly [open: OpenTimeName, end: OpenTimeName])[];
}

const SUNDAY = 0;

/** Other worlds open on the third day, without hours. */
const OTHER_WORLDS_DAY = 2;

/**
 * A missing row gives NaN, which equals no weekday, so there is then no fishing day.
 */
export const isFishingDay = (): boolean =>
  getWeekDay() === Number(getItemById(cfg_c_game, id_c_game.fishing)?.[8]);

const OPENINGS: Readonly<Record<number, Opening | undefined>> = {
  [TimeActiveType.worldBoss]: {
    // Days count from 0, so this leaves out the day on which the server opened.
    on: (time) => time.openServerDay !== 0,
    spans: [['worldBossOpenTime', 'worldBossEndTime']],
  },
  [TimeActiveType.godness]: {
    on: () => getWeekDay() !== SUNDAY,
    spans: [['godnessOpenTime', 'godnessEndTime']],
  },
  [TimeActiveType.infiniteMaze]: {
    spans: [
      ['mazeOpenTime', 'mazeEndTime'],
      ['maze2OpenTime', 'maze2EndTime'],
    ],
  },
  [TimeActiveType.fishing]: { on: isFishingDay, spans: [['fishOpenTime', 'fishEndTime']] },
  [TimeActiveType.endlessAbyssBoss]: { spans: [['csGuildBossOpenTime', 'csGuildBossEndTime']] },
  [TimeActiveType.guildBattle]: { spans: [['guildBattleOpenTime', 'guildBattleEndTime']] },
};

export function testWindow(time: TimeEntity, kind: number): WindowTest {
  if (kind === TimeActiveType.yjBoss) return { isOpen: time.openServerDay >= OTHER_WORLDS_DAY };
  const opening = OPENINGS[kind];
  // Compared with `false` because a kind without a day test yields undefined here and must go on
  // to its spans.
  if (!opening || opening.on?.(time) === false) return { isOpen: false };
  const now = newDate();
  // One reading of the clock serves both spans of the maze, so they are judged at the same moment.
  const span = opening.spans.find(([open, end]) => between(now, time[open], time[end]));
  return span ? { isOpen: true, startTime: time[span[0]], endTime: time[span[1]] } : { isOpen: false };
}
