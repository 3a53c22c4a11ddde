/*
 * Gets the list of recent loot and turns the service's records into what screens can show. Reading
 * cp_dropRecord sends the request; the answer under the same command id describes each record and
 * tells the list as that value.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { copyType } from '../../defs/enums/labels/fights';
import type { copyTypeKey } from '../../defs/enums/fights';
import { cmdID } from '../../defs/models/battleEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_item, cfg_t_monster } from '../../defs/tables/columns';
import type { BattleEntity } from './BattleEntity';

const field = dsConsts.CopyLootRecordEntity;
type CopyKind = (typeof copyTypeKey)[keyof typeof copyTypeKey];

/** Who has lately won what from which boss, as the screens show it. */
const describe = (record: PlainRecord) => {
  const kind = record[field.copyType] as CopyKind;
  // An id of 0 or a missing one gives no monster row, whereas the item's row is looked up in
  // either case.
  const bossId = record[field.bossId] as number;
  const itemId = record[field.itemId] as number;
  return {
    lootTime: record[field.lootTime],
    userName: record[field.userName],
    userId: record[field.userId],
    copyName: copyType[kind],
    copyType: kind,
    bossId,
    t_monster_row: bossId ? getItemById(cfg_t_monster, bossId) : undefined,
    itemId,
    t_item_row: getItemById(cfg_t_item, itemId),
  };
};

export type LootRecord = ReturnType<typeof describe>;

export const lootRecords = {
  values: {
    cp_dropRecord: (battles: BattleEntity): Later<LootRecord[]> =>
      battles.ask(cmdID.getCopyLootRecordList, 'a_copy_getCopyLootRecordList', {}),
  },
  answers: {
    // An answer without records is told as an empty list, so that screens still hear of it.
    [cmdID.getCopyLootRecordList]: (battles: BattleEntity, records: readonly PlainRecord[] | undefined) =>
      battles.tell('cp_dropRecord', (records ?? []).map(describe)),
  },
} satisfies Feature<'battleEntity'>;
