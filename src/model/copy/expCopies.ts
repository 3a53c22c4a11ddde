/*
 * Gathers what is known about one copy into a single record: its table row, its boss and loot, and
 * how the player stands with it. The fixed part is looked up in the tables by id, while stars,
 * entries left and the opening check are asked of the entity and the player. The record is not
 * kept here, so a caller must ask again once progress or the bag has changed.
 */
import { copyTypeKey } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_copy,
  cfg_t_copyLoot,
  cfg_t_item,
  cfg_t_monster,
  t_copy_lootDisplay,
  t_copyLoot_showItems,
  t_monster_displayID,
  t_monster_userExp,
} from '../../defs/tables/columns';
import { addNeedItems, type NeedItem } from '../../defs/util/items';
import { get_t_copy_bossID } from '../../defs/util/rowReaders';
import { get_t_copy_cond } from '../../rules/copies';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';
import type { OpenResult } from '../user/unlocking';

export interface StateCopyInfo {
  copyInfo: Row<'t_copy'>;
  copyStar: number;
  /** The look of the boss. */
  copyBoss: number | undefined;
  expGet: number;
  leftTimes: number;
  openData: OpenResult;
  lootList: [item: Row<'t_item'>, count: number][];
  ticket: Record<number, NeedItem>;
}

/** Copies that mostly give experience. */
export class ExpCopies {
  getStateCopyInfoById(this: CopyEntity, copyId: number): StateCopyInfo | null {
    const copyInfo = getItemById(cfg_t_copy, copyId);
    if (!copyInfo) return null;
    // Without a row for the boss the record is still built, with no look and an experience of 0.
    const boss = getItemById(cfg_t_monster, get_t_copy_bossID(copyInfo));
    const loot = getItemById(cfg_t_copyLoot, copyInfo[t_copy_lootDisplay] ?? 0)?.[t_copyLoot_showItems];
    const ticket: StateCopyInfo['ticket'] = {};
    const ticketRow = getItemById(cfg_t_item, item.realmTessera);
    // One ticket is set against the number in the bag. Without an item row the map stays empty.
    if (ticketRow)
      addNeedItems(ticket, item.realmTessera, 1, ticketRow, player().getItemNum(item.realmTessera));
    return {
      copyInfo,
      copyStar: this.getCopyProgress(copyTypeKey.state)?.getCopyStartNum(copyId) ?? 0,
      copyBoss: boss?.[t_monster_displayID],
      expGet: boss?.[t_monster_userExp] ?? 0,
      leftTimes: this.getCopyCount(copyId),
      openData: player().checkOpen(get_t_copy_cond(copyInfo)),
      lootList: (loot ?? []).flatMap(([id, count]) => {
        // flatMap strips one level, so the double brackets keep row and count together as a pair,
        // and the empty array drops loot whose item has no row.
        const row = getItemById(cfg_t_item, id);
        return row ? [[row, count]] : [];
      }),
      ticket,
    };
  }
}
