/*
 * Derives the state and content of the daily and weekly chests and claims them. Needs and contents
 * share one table row for the day and one for the week; points and taken marks come from the
 * stored task record. A command works out the state first and then either reports a message or
 * asks the server. The answer is stored before the value is published, because the value is
 * computed from the record.
 */
import type { Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { cmdID, prop_TaskEntity as key } from '../../defs/models/taskEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game, cfg_t_itemLogic } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode } from '../../defs/tables/rowIds';
import { getLogicItems } from '../../defs/util/items';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { isSameWeek } from '../../rules/time/serverDays';
import type { TaskEntity } from './TaskEntity';

export interface Chest {
  /** `CommonState.reward_…` */
  state: number;
  reward: RewardItem[];
}
export interface DailyChests {
  progressOpt: { cur: number; max: number; per: number };
  taskChestArr: Chest[];
}
export interface WeekChests {
  weekPoint: number;
  weekTaskChestArr: Chest[];
}

/**
 * The counts also split the table rows: daily needs are cells 0 to 4 and contents 5 to 9, weekly
 * needs are cells 0 and 1 and contents 2 and 3. Changing a count moves the place where contents
 * are read.
 */
const CHESTS = { daily: 5, week: 2 };

/** What each chest needs, and after that the rows of what is in them. */
const dailyRow = (): readonly number[] => (getItemById(cfg_c_game, id_c_game.vitalityCfg) ?? []) as number[];
const weekRow = (): readonly number[] =>
  (getItemById(cfg_c_game, id_c_game.weekVitalityCfg) ?? []) as number[];

/**
 * A taken chest stays taken whatever the points are. A need that the table lacks is undefined,
 * which makes the comparison false, so such a chest cannot be claimed.
 */
function stateOf(points: number, need: number, isTaken: unknown): number {
  if (isTaken) return CommonState.reward_already;
  return points >= need ? CommonState.reward_can : CommonState.reward_cannot;
}

export function dailyChestState(tasks: TaskEntity, index: number): number {
  // Yesterday's points and marks are still stored, and without this check they would count for the
  // new day.
  if (!tasks.isToday) return CommonState.reward_cannot;
  const taken = tasks.get<number[]>(key.vitalityChests)?.[index];
  return stateOf(tasks.get<number>(key.vitality) ?? 0, dailyRow()[index], taken);
}

export function weekChestState(tasks: TaskEntity, index: number): number {
  const refreshed = tasks.get<Time>(key.wVitalityRefreshTime);
  // The week has a refresh time of its own, apart from isToday. Without one, or with one from
  // another week, no chest can be claimed.
  if (!refreshed || !isSameWeek(refreshed)) return CommonState.reward_cannot;
  const taken = tasks.get<number[]>(key.wVitalityChests)?.[index];
  return stateOf(tasks.get<number>(key.wVitality) ?? 0, weekRow()[index], taken);
}

const chest = (state: number, content: number): Chest => {
  const row = getItemById(cfg_t_itemLogic, content);
  return { state, reward: createRewardItems(row && getLogicItems(row)) };
};

function dailyChests(tasks: TaskEntity): DailyChests {
  const row = dailyRow();
  const cur = tasks.get<number>(key.vitality) ?? 0;
  // The bar runs to the need of the last chest: 50 points of 150 give a per of 1/3. It is not
  // capped, so points beyond max take it over 1. Without a table row max is 0, and the division is
  // by 1 instead.
  const max = row[CHESTS.daily - 1] ?? 0;
  const taskChestArr = Array.from({ length: CHESTS.daily }, (_, i) =>
    chest(tasks.getDailyVitalityBoxState(i), row[CHESTS.daily + i]),
  );
  return { progressOpt: { cur, max, per: cur / (max || 1) }, taskChestArr };
}

function weekChests(tasks: TaskEntity): WeekChests {
  const row = weekRow();
  const weekTaskChestArr = Array.from({ length: CHESTS.week }, (_, i) =>
    chest(tasks.getWeekVitalityBoxState(i), row[CHESTS.week + i]),
  );
  return { weekPoint: tasks.get<number>(key.wVitality) ?? 0, weekTaskChestArr };
}

interface Wish {
  index: number;
}

/** Why a chest cannot be opened. */
function refusal(state: number, tooFew: number): number | undefined {
  if (state === CommonState.reward_already) return id_c_msgCode.hasReward;
  return state === CommonState.reward_can ? undefined : tooFew;
}

/** Every task brings the player nearer to the chests of the day and of the week. */
export const chests = {
  values: { cp_dailyBox: dailyChests, cp_weekBox: weekChests },

  commands: {
    [cmdID.getVitalityChest]: (tasks: TaskEntity, { index }: Wish) => {
      const code = refusal(tasks.getDailyVitalityBoxState(index), id_c_msgCode.dayHydUnenough);
      if (code) tasks.error(code);
      else tasks.ask(cmdID.getVitalityChest, 'a_task_getVitalityChest', { index });
    },
    [cmdID.getWeekVitalityChest]: (tasks: TaskEntity, { index }: Wish) => {
      const code = refusal(tasks.getWeekVitalityBoxState(index), id_c_msgCode.weekHydUnenough);
      if (code) tasks.error(code);
      else tasks.ask(cmdID.getWeekVitalityChest, 'a_task_getWeekVitalityChest', { index });
    },
  },

  answers: {
    [cmdID.getVitalityChest]: (tasks: TaskEntity, answer?: PlainRecord) => {
      tasks.keep(answer);
      tasks.publish('cp_dailyBox');
      return answer;
    },
    [cmdID.getWeekVitalityChest]: (tasks: TaskEntity, answer?: PlainRecord) => {
      tasks.keep(answer);
      tasks.publish('cp_weekBox');
      return answer;
    },
  },
} satisfies Feature<'taskEntity'>;
