/*
 * Builds the list of story tasks for a partner by joining the rows of the task table with the
 * chapter records held by the task entity. An owned partner gets one entry for each of his rows,
 * with a state, a progress and rewards; for other partners the list is empty. The state depends on
 * the chapters before it as well as on the chapter's own record. Claiming a reward is a request to
 * the server, and its answer is handed on unchanged.
 */
import { CommonState } from '../../defs/consts/states';
import { cHeroTaskKey } from '../../defs/enums/tasks';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_RebirthEntity } from '../../defs/models/rebirthEntity';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_hero,
  cfg_t_heroTask,
  cfg_t_rebirth,
  t_heroTask_heroId,
  t_heroTask_index,
  t_heroTask_reward,
  t_heroTask_target,
  t_heroTask_type,
  t_rebirth_name,
} from '../../defs/tables/columns';
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { packItemStruct, type RewardItem } from '../../rules/item/rewards';
import { type Chapter, ChapterState } from '../../rules/partner';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { AboutPartner } from './partners';

export interface BiographyTask {
  state: number;
  /**
   * The recorded number as a rule, but 0 or 1 for a yes-or-no task and the current rating for a
   * rating task.
   */
  progress: number;
  cfg: Row<'t_heroTask'>;
  rewards: RewardItem[];
  /** Names of team ratings, for tasks that ask for one. */
  curRebirth: string;
  tarRebirth: string;
}

const {
  partner_task_lock: LOCKED,
  partner_task_not: OPEN,
  partner_task_can: DONE,
  partner_task_get: CLAIMED,
} = CommonState;

/** Tasks that are either done or not, whatever their target says. */
export const isYesOrNo = (type: number | undefined): boolean =>
  type === cHeroTaskKey.initHero || type === cHeroTaskKey.areaRank;

const ratingName = (level: number): string => getItemById(cfg_t_rebirth, level)?.[t_rebirth_name] ?? '';

/**
 * Gives just the fields that differ from the defaults, since the caller spreads the result over a
 * complete task.
 */
function progressOf(cfg: Row<'t_heroTask'>, [, progress, state]: Chapter): Partial<BiographyTask> {
  const type = cfg[t_heroTask_type];
  // Done and claimed both count as 1, and the recorded number is ignored.
  if (isYesOrNo(type)) return { progress: state === ChapterState.open ? 0 : 1 };
  if (type !== cHeroTaskKey.rebirthLvl) return { progress };
  // The rating is read live from its own entity, so the progress in the record plays no part here.
  const rating = Game.getEntity('rebirthEntity').get<number>(prop_RebirthEntity.rebirthLvl) ?? 0;
  return {
    progress: rating,
    curRebirth: ratingName(rating),
    tarRebirth: ratingName(cfg[t_heroTask_target] ?? 0),
  };
}

export class Biographies {
  /** A task stays locked until the one before it is claimed. */
  getHeroBiographyList(this: HeroManagerEntity, tempId: number): BiographyTask[] {
    if (!this.getSkinById(tempId)) return [];
    const all = Game.getEntity('taskEntity').get<Record<number, Chapter[] | undefined>>(
      prop_TaskEntity.heroTasks,
    );
    const chapters = all?.[tempId] ?? [];
    // Carried from one row to the next, so the rows have to come in the order of the chapters.
    let hasOpen = false;
    return findItems(cfg_t_heroTask, (row) => row[t_heroTask_heroId] === tempId).map((cfg) => {
      // The table counts chapters from 1, the records from 0. A row without an index counts as the
      // first.
      const index = (cfg[t_heroTask_index] ?? 1) - 1;
      const rewards = (cfg[t_heroTask_reward] ?? []).map(([item, count]) => packItemStruct(item, count));
      const task: BiographyTask = {
        state: LOCKED,
        progress: 0,
        cfg,
        rewards,
        curRebirth: '',
        tarRebirth: '',
      };
      const chapter = chapters.at(index);
      // A task without a record stays locked, with progress 0.
      if (!chapter) return task;
      // Picked by the recorded number: 0 is open, 1 done, 2 claimed. This comes before hasOpen is
      // updated, so the first open chapter stays open and later ones are locked.
      const state = [hasOpen ? LOCKED : OPEN, DONE, CLAIMED][chapter[2]];
      hasOpen ||= chapter[2] === ChapterState.open;
      // Overrules the state above. After claimed, done, open the third chapter is locked, because
      // the second is done but not yet claimed.
      const isReached = index === 0 || chapters[index - 1]?.[2] === ChapterState.claimed;
      return { ...task, ...progressOf(cfg, chapter), state: isReached ? state : LOCKED };
    });
  }
}

/** Each chapter of a partner's story is unlocked by a task. */
export const biography = {
  values: {
    // The hero's row comes from the table, so it is there even for a partner who is not owned and
    // has no tasks.
    cp_partnerHeroBiography: (
      heroes: HeroManagerEntity,
      { heroId }: AboutPartner,
    ): { heroId: number; heroCfg: Row<'t_hero'> | null; taskArr: BiographyTask[] } => ({
      heroId,
      heroCfg: getItemById(cfg_t_hero, heroId),
      taskArr: heroes.getHeroBiographyList(heroId),
    }),
  },

  commands: {
    [cmdID.heroReceiveTask]: (
      heroes: HeroManagerEntity,
      { heroId, index }: AboutPartner & { index: number },
    ): void => heroes.ask(cmdID.heroReceiveTask, 'a_hero_receiveHeroTask', { heroId, index }),
  },

  answers: {
    [cmdID.heroReceiveTask]: (_heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => answer,
  },
} satisfies Feature<'heroManagerEntity'>;
