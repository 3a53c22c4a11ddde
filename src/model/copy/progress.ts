/*
 * Answers initData by handing each progress record of the reply to the CopyEntity, in order; a
 * reply without records does nothing here.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/copyEntity';
import type { CopyEntity } from './CopyEntity';

export const progress = {
  answers: {
    [cmdID.initData]: (copies: CopyEntity, records: readonly PlainRecord[] | undefined) => {
      for (const record of records ?? []) copies.updateCopyProgress(record);
    },
  },
} satisfies Feature<'copyEntity'>;
