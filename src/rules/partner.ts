import { findItems, getItemById, type Row } from '../defs/tables/access';
import type { Pairs } from '../defs/tables/cells';
import {
  cfg_t_heroGift,
  cfg_t_heroPledge,
  t_heroGift_heroId,
  t_heroGift_level,
  t_heroGift_nextId,
  t_heroGift_properties,
  t_heroPledge_properties,
} from '../defs/tables/columns';
import { skillProperties } from './pet';

/** Places of a partner's record. */
export const partnerPlace = { star: 2, skills: 4, intimacy: 6, pledge: 7, artifacts: 8 } as const;

export type Artifact = [levelRow: number, isWorn?: number | boolean];

export type PartnerRecord = {
  [partnerPlace.star]?: number;
  /** By the star that unlocked them. */
  [partnerPlace.skills]?: Record<number, number>;
  /** The row of the intimacy level; 0 before the first gift. */
  [partnerPlace.intimacy]?: number;
  [partnerPlace.pledge]?: number;
  [partnerPlace.artifacts]?: Record<number, Artifact>;
};

/** A partner's item id is this plus his own id. */
export const PARTNER_ITEMS = 1_000_000;

/** The state of a biography task as the server tells it. */
export const ChapterState = { open: 0, done: 1, claimed: 2 } as const;
export type Chapter = readonly [taskId: number, progress: number, state: number];

export const starOf = (record: PartnerRecord): number => record[partnerPlace.star] ?? 0;

/** The row with the cost of the next star, and the skill that it unlocks. */
export const partnerStarId = (tempId: number, star: number): number => tempId * 1000 + star;

export const intimacyOf = (record: PartnerRecord): Row<'t_heroGift'> | null =>
  record[partnerPlace.intimacy] ? getItemById(cfg_t_heroGift, record[partnerPlace.intimacy]!) : null;

export const intimacyLevel = (record: PartnerRecord): number => intimacyOf(record)?.[t_heroGift_level] ?? 0;

/** `null` at the top. */
export function nextIntimacy(tempId: number, record: PartnerRecord): Row<'t_heroGift'> | null {
  const current = intimacyOf(record);
  if (current) return getItemById(cfg_t_heroGift, current[t_heroGift_nextId] ?? 0);
  const isFirst = (row: Row<'t_heroGift'>) =>
    row[t_heroGift_heroId] === tempId && row[t_heroGift_level] === 1;
  return findItems(cfg_t_heroGift, isFirst)[0] ?? null;
}

/** What a partner's star skills, intimacy and pledge add. */
export function partnerProperties(tempId: number, record: PartnerRecord): Pairs {
  const intimacy = intimacyOf(record);
  const pledge = intimacy && record[partnerPlace.pledge] ? getItemById(cfg_t_heroPledge, tempId) : null;
  return [
    ...skillProperties(Object.values(record[partnerPlace.skills] ?? {})),
    ...(intimacy?.[t_heroGift_properties] ?? []),
    ...(pledge?.[t_heroPledge_properties] ?? []),
  ];
}

/** The artifact that dresses a partner. */
export function wornArtifactOf(record: PartnerRecord | undefined): number | undefined {
  const worn = Object.entries(record?.[partnerPlace.artifacts] ?? {}).find(([, [, isWorn]]) => isWorn);
  return worn && Number(worn[0]);
}
