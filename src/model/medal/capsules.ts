/*
 * Lists the capsules with their effects, the number in the bag and the uses so far, and sends the
 * use of one to the server. The effects come from a table, the number from the player and the uses
 * from the medal data. The answer stores the new fields before it publishes. It publishes the cup
 * as well as the list, because used capsules count in the totals shown with the cup.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/medalEntity';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  cfg_t_item,
  cfg_t_itemAttribute,
  t_itemAttribute_addition,
  t_itemAttribute_id,
  t_itemAttribute_limit,
  t_itemAttribute_propertys,
} from '../../defs/tables/columns';
import { player } from '../player';
import type { MedalEntity } from './MedalEntity';

export interface Capsule {
  id: number;
  /** What one use adds by itself, and to all medals in 1/10000. */
  props: Pairs | undefined;
  /**
   * 150 stands for 1.5 %. It is 0 if the row gives none.
   */
  addition: number;
  /**
   * How many uses are allowed in total. A row without a limit gives 0, which makes the capsule
   * unusable.
   */
  limit: number;
  itemCfg: Row<'t_item'>;
  itemNum: number;
  useNum: number;
}

/**
 * With a limit of 10, a capsule used 9 times can be used once more, and one used 10 times cannot.
 */
export const isUsable = ({ itemNum, useNum, limit }: Capsule): boolean => itemNum > 0 && useNum < limit;

export class Capsules {
  /**
   * Contains every capsule of the table, even those that the player does not have. Usable ones
   * come first, then those with the higher addition, then the higher ids.
   */
  getCapsuleList(this: MedalEntity): Capsule[] {
    return findItems(cfg_t_itemAttribute, () => true)
      .map((row): Capsule => {
        // The same id names the capsule's row, its item and its entry in the count of uses.
        const id = row[t_itemAttribute_id];
        return {
          id,
          props: row[t_itemAttribute_propertys],
          addition: row[t_itemAttribute_addition] ?? 0,
          limit: row[t_itemAttribute_limit] ?? 0,
          itemCfg: getItemById(cfg_t_item, id)!,
          itemNum: player().getItemNum(id),
          useNum: this.getMedalCapsuleData()[id] ?? 0,
        };
      })
      .sort((a, b) => Number(isUsable(b)) - Number(isUsable(a)) || b.addition - a.addition || b.id - a.id);
  }
}

export const capsules = {
  values: { cp_medalUseCapsule: (medals: MedalEntity): Capsule[] => medals.getCapsuleList() },
  commands: {
    [cmdID.useCapsule]: (medals: MedalEntity, { capsuleId }: { capsuleId: number }): void =>
      medals.ask(cmdID.useCapsule, 'a_user_useCapsule', { capsuleId }),
  },
  answers: {
    [cmdID.useCapsule]: (medals: MedalEntity, fields: PlainRecord = {}): void => {
      medals.set(fields);
      medals.publish('cp_medalUseCapsule');
      medals.publish('cp_medalCup');
    },
  },
} satisfies Feature<'medalEntity'>;
