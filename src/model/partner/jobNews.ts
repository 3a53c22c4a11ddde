import { playerKeys } from '../../defs/consts/storage';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_hero, t_hero_job } from '../../defs/tables/columns';
import { localStore } from '../../core/base/localStore';
import { player } from '../player';

/* Which jobs have got a new partner since the player last looked at who fights for them. */

const keyOf = (job: number): string => playerKeys.newJob(player().getId(), job - 1);

export function addJobNews(partner: number): void {
  const job = getItemById(cfg_t_hero, partner)?.[t_hero_job];
  if (job) localStore.set(keyOf(job), true);
}

export const hasJobNews = (job: number): boolean => Boolean(localStore.get(keyOf(job)));

/** Tells them once. */
export function takeJobNews(job: number): boolean {
  const isNew = hasJobNews(job);
  if (isNew) localStore.set(keyOf(job), false);
  return isNew;
}
