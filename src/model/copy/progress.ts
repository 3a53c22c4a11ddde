import type { PlainRecord } from '../../core/base/values';
import { cmdID } from '../../defs/models/copyEntity';
import type { CopyFeature } from './feature';

export const progress: CopyFeature = {
  answers: {
    [cmdID.initData]: (copies, records: readonly PlainRecord[] | undefined) => {
      for (const record of records ?? []) copies.updateCopyProgress(record);
    },
  },
};
