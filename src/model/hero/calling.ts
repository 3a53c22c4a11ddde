/*
 * Decides whether a hero of a further job can join, words the conditions for it, and carries out
 * the call. The number of heroes owned sets the next job, so the published value moves on by
 * itself once a hero is added. A call is sent through buy, and its answer is stored in the manager
 * before the hero list and the next job are published.
 */
import type { Feature } from '../../core/model/Feature';
import { heroJobKey } from '../../defs/enums/heroes';
import { openRequireTypeKey } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { c_open_openRequired, cfg_t_hero, cfg_t_rebirth, t_rebirth_name } from '../../defs/tables/columns';
import { id_c_open } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { STAGE_BASE } from '../../rules/copies';
import type { HeroRecord } from './record/records';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { getSlotOpenCfg } from './lineUp';

/** The next job that the player can win for his team. */
export interface UnlockJob {
  /**
   * Number of heroes plus one, as the jobs are won in order.
   */
  job: number;
  heroCfg: Row<'t_hero'> | null;
  unlockInfo: string;
  canUnlock: boolean;
}

/** The row that opens a job; the first one is there from the start. */
const JOB_ROWS: Readonly<Record<number, number | undefined>> = {
  [heroJobKey.fs]: id_c_open.openRole2,
  [heroJobKey.ds]: id_c_open.openRole3,
  [heroJobKey.ys]: id_c_open.openRole4,
};

export function checkCallHero(heroes: HeroManagerEntity, job: number): boolean {
  // There is one hero for each job, so an owned job is refused before any condition is looked at.
  if (heroes.hasHeroByJob(job)) return false;
  const row = JOB_ROWS[job];
  // A job without a row, such as the first, or a row without conditions is checked against an
  // empty list.
  const needs = (row !== undefined && getOpenConditon(row)) || [];
  return heroes.userEntity.checkOpen(needs).isOpen;
}

function unlockInfo(job: number, needs: Pairs): string {
  if (job === heroJobKey.fs) {
    // The stage is the remainder by STAGE_BASE: 100030 becomes 30. Without a stage condition the
    // result is 0 and only the first line is shown.
    const stage = (needs.find(([kind]) => kind === openRequireTypeKey.passCopy)?.[1] ?? 0) % STAGE_BASE;
    return stage > 0
      ? `${getLang(Lang.wakeMage)}\n${getLang(Lang.passStage, stage)}`
      : getLang(Lang.wakeMage);
  }
  // One line for each condition, in the order of the table. A kind that needText does not word
  // still takes up an empty line.
  return needs.map(needText).join('\n');
}

function needText([kind, need]: readonly number[]): string {
  if (kind === openRequireTypeKey.lvl) return getLang(Lang.jobNeedsLevel, need);
  if (kind === openRequireTypeKey.rebirthLvl) {
    // The condition holds the id of a rating, so its name is looked up; an unknown id leaves the
    // name empty.
    return getLang(Lang.jobNeedsRating, getItemById(cfg_t_rebirth, need)?.[t_rebirth_name] ?? '');
  }
  return '';
}

/** New heroes join one job after the other. */
export const calling = {
  values: {
    cp_unlockJob: (heroes: HeroManagerEntity): UnlockJob => {
      const job = heroes.heroList.length + 1;
      // Slots count from 0 and jobs from 1: with two heroes the next job is 3 and its slot is 2.
      // The text comes from this row, while canUnlock goes by JOB_ROWS, so the two must name the
      // same conditions.
      const open = getSlotOpenCfg(job - 1);
      return {
        job,
        heroCfg: getItemById(cfg_t_hero, job),
        unlockInfo: open ? unlockInfo(job, open[c_open_openRequired] ?? []) : '',
        canUnlock: checkCallHero(heroes, job),
      };
    },
  },

  commands: {
    [cmdID.callHero]: (heroes: HeroManagerEntity, { job }: { job: number }) =>
      heroes.buy(cmdID.callHero, 'a_hero_callHero', { job, sex: 0 }),
  },

  answers: {
    [cmdID.callHero]: (heroes: HeroManagerEntity, record: HeroRecord) => {
      // Has to come before the publishing, since both values are computed from the heroes in the
      // map.
      heroes.updateHeroEntity(record);
      heroes.publish('cp_heroList');
      heroes.publish('cp_unlockJob');
      return { success: true };
    },
  },
} satisfies Feature<'heroManagerEntity'>;
