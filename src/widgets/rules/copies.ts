import { copyTypeKey, type CopyType } from '../../defs/enums/fights';
import { openRequireTypeKey } from '../../defs/enums/player';
import type { Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { t_copy_cond, t_copy_id, t_copy_type } from '../../defs/tables/columns';

const FIRST_COPIES: Partial<Record<CopyType, number>> = {
  [copyTypeKey.normal]: 100001,
  [copyTypeKey.hell]: 2001,
  [copyTypeKey.state]: 3001,
  [copyTypeKey.vip7]: 6501,
  [copyTypeKey.vip10]: 6101,
  [copyTypeKey.vip14]: 6201,
  [copyTypeKey.vip17]: 6301,
  [copyTypeKey.vip19]: 6401,
  [copyTypeKey.vip21]: 6601,
  [copyTypeKey.paTa]: 8001,
  [copyTypeKey.guild]: 20001,
  [copyTypeKey.abyss]: 20049,
};

/** The first copy of a kind, or -1. */
export const getInitCopyId = (type: number): number => FIRST_COPIES[type as CopyType] ?? -1;

/** What opens a copy. Stages and tower floors want the one before them, unless their row says otherwise. */
export function get_t_copy_cond(copy: Row<'t_copy'>): Pairs | undefined {
  const conditions = copy[t_copy_cond];
  const type = copy[t_copy_type];
  if (conditions) return conditions;
  if (type === copyTypeKey.normal) return [[openRequireTypeKey.passCopy, copy[t_copy_id] - 1]];
  if (type === copyTypeKey.paTa) return [[openRequireTypeKey.passPataCopy, copy[t_copy_id] - 1]];
  return undefined;
}
