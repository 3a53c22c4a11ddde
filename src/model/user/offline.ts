/*
 * Turns the server's list of offline earnings into a record with names and tells it as
 * cp_offLineData. The handler first decides whether there is anything to show now, then adds name,
 * icon and colour from the item table to each item. It looks for a cp_offLineData that the player
 * already holds, so a second answer does not replace the first.
 */
import { type Feature, told } from '../../core/model/Feature';
import { cmdID, prop_UserEntity as key } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_t_item, t_item_color, t_item_iconId, t_item_name } from '../../defs/tables/columns';
import type { UserEntity } from './UserEntity';

/**
 * The meaning lies in the order alone, so this order and the destructuring in the answer must
 * change together.
 */
type OfflineNews = [
  seconds: number,
  exp: number,
  gold: number,
  equipLvl: number,
  equipNum: number,
  autoSell: number,
  items?: Pairs,
];

export interface OfflineGains {
  /** Seconds. */
  offlineTime: number;
  offlineExp: number;
  offlineGold: number;
  offlineEquipLvl: number;
  offlineEquipNum: number;
  autoSell: number;
  offlineItems: {
    num: number;
    /** Language id. */
    name: number | undefined;
    iconId: number | string | undefined;
    color: number | undefined;
  }[];
}

/** What the heroes earned while the player was away. */
export const offline = {
  values: { cp_offLineData: told<OfflineGains>() },

  answers: {
    /** Shown once per session, and not during the tutorial. */
    [cmdID.offLineData]: (user: UserEntity, news: OfflineNews | null | undefined) => {
      // Written as a negated comparison so that a missing or unreadable time also stops here;
      // news[0] <= 0 would let undefined through.
      if (!news || !(news[0] > 0) || user.isInForceGuide() || user.get(key.cp_offLineData)) return;
      const [offlineTime, offlineExp, offlineGold, offlineEquipLvl, offlineEquipNum, autoSell, items] = news;
      const gains: OfflineGains = {
        offlineTime,
        offlineExp,
        offlineGold,
        offlineEquipLvl,
        offlineEquipNum,
        autoSell,
        offlineItems: (items ?? []).flatMap(([id, num]) => {
          const row = getItemById(cfg_t_item, id);
          // An empty list makes flatMap drop an item without a row, so two pairs with one unknown
          // id give a single entry.
          if (!row) return [];
          return [{ num, name: row[t_item_name], iconId: row[t_item_iconId], color: row[t_item_color] }];
        }),
      };
      user.tell('cp_offLineData', gains);
    },
  },
} satisfies Feature<'userEntity'>;
