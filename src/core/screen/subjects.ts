import { dsConsts } from '../../defs/protocol/dsConsts';
import { t_item_id } from '../../defs/tables/columns';
import type { Value } from '../model/inferred';

/** Values that several screens share, each for a thing of its own, and what tells these things apart. */
const SUBJECTS: Readonly<Record<string, ((value: never) => unknown) | undefined>> = {
  cp_activityInfo: ({ activityCfg }: Value<'activityEntity', 'cp_activityInfo'>) =>
    activityCfg[dsConsts.ActivityEntity.id],
  cp_getCopyList: ({ type }: Value<'copyEntity', 'cp_getCopyList'>) => type,
  cp_itemComp: ({ itemId }: Value<'bagEntity', 'cp_itemComp'>) => itemId,
  cp_itemGainWay: ({ itemCfg }: Value<'bagEntity', 'cp_itemGainWay'>) => itemCfg[t_item_id],
  cp_shopDataByType: ({ shopType }: Value<'shopEntity', 'cp_shopDataByType'>) => shopType,
};

/** A name for a value that also says what it is about. */
export function nameWithSubject(member: string, value: unknown): string {
  const subjectOf = SUBJECTS[member];
  return subjectOf ? `${member} ${String(subjectOf(value as never))}` : member;
}
