import { copyTypeKey, type CopyType } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userRefreshCountKey as counter, vipRightTypeKey } from '../../defs/enums/player';
import { findItems, getItemById, namedCell } from '../../defs/tables/access';
import type { Numbers } from '../../defs/tables/cells';
import {
  c_vipCopy_copyIds,
  c_vipCopy_vipLvl,
  cfg_c_game,
  cfg_c_vip,
  cfg_c_vipCopy,
  cfg_t_copy,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getCopyType } from '../../defs/util/rowReaders';
import { DAILY_ENTRIES, entryCounter, get_t_copy_cond, isVipCopy } from '../../rules/copies';
import { splitText } from '../../rules/text/parameters';
import { equalsDay } from '../../rules/time/serverDays';
import { player } from '../player';
import { trialIds } from './copyCards';
import type { CopyEntity } from './CopyEntity';

/** A price that nobody can pay, for entries that are not for sale. */
const NO_PRICE = 99_999;

/** Kinds that take tickets: where their cost stands among the parameters, and the ticket. */
const TICKETS: { readonly [T in CopyType]?: readonly [place: 0 | 1 | 2, itemId: number] } = {
  [copyTypeKey.equip]: [0, item.equipTessera],
  [copyTypeKey.state]: [1, item.realmTessera],
  [copyTypeKey.hell]: [2, item.bossTessera],
};

const typeOf = (copyId: number): CopyType => getCopyType(copyId) as CopyType;

/** Entries of a day for everybody, or for holders of a card. */
function allowed(type: CopyType, what: 'free' | 'more', right: number): number {
  const column = DAILY_ENTRIES[type]?.[what];
  const row = column && getItemById(cfg_c_vip, right);
  return row ? (namedCell('c_vip', row, column) ?? 0) : 0;
}

/** How often copies can still be entered today, and what an entry costs. */
export class Entries {
  /** The server's count leaves out cards, so the card's extra entries are added here. */
  getCopyCount(this: CopyEntity, copyId: number): number {
    const type = typeOf(copyId);
    const progress = this.getCopyProgress(type);
    if (!progress) return 0;
    const free = allowed(type, 'free', player().getWeekCardRight());
    const { refreshTime, timesPerDay } = progress;
    const left = timesPerDay[entryCounter(type, copyId)];
    if (!refreshTime || !equalsDay(refreshTime) || left === undefined) return free;
    return Number(left) + free - allowed(type, 'free', vipRightTypeKey.normal);
  }

  getBuyCopyCount(this: CopyEntity, copyId: number): number {
    const type = typeOf(copyId);
    return this.getCopyProgress(type)?.boughtToday(entryCounter(type, copyId)) ?? 0;
  }
  getBuyCopyCountByType(this: CopyEntity, type: CopyType): number {
    return this.getCopyProgress(type)?.boughtToday(type) ?? 0;
  }

  getBuyCopyCountLimit(this: CopyEntity, copyId: number): number {
    return this.getBuyCopyCountLimitByType(typeOf(copyId));
  }
  getBuyCopyCountLimitByType(type: CopyType): number {
    return allowed(type, 'more', player().getWeekCardRight());
  }

  /** Diamonds for one more entry. */
  getBuyCopyCountPrice(type: CopyType): number {
    const place = DAILY_ENTRIES[type]?.price;
    const price = place !== undefined && getItemById(cfg_c_game, id_c_game.buyCopyCost)?.[place];
    return price || NO_PRICE;
  }

  // ---- copies of one kind in a row

  /** The first and the last one. */
  getVipCopyCfg(type: CopyType): Numbers {
    return getItemById(cfg_c_vipCopy, type)?.[c_vipCopy_copyIds] ?? [];
  }
  getVipCopyReTimes(this: CopyEntity, type: CopyType): number {
    const [first] = this.getVipCopyCfg(type);
    return first ? this.getCopyCount(first) : 0;
  }
  getMaxVipCopyTimes(type: CopyType): number {
    return isVipCopy(type) ? allowed(type, 'free', player().getWeekCardRight()) : 0;
  }
  /** The kind to which a copy belongs, or 0. */
  getCopyVip(copyId: number): number {
    const [row] = findItems(
      cfg_c_vipCopy,
      ({ [c_vipCopy_copyIds]: [first, last] = [0, 0] }) => first <= copyId && copyId <= last,
    );
    return row?.[c_vipCopy_vipLvl] ?? 0;
  }
  /** Those that are unlocked, the highest first. */
  getVipCopyList(this: CopyEntity, type: CopyType): number[] {
    const [first = 0, last = -1] = this.getVipCopyCfg(type);
    const open: number[] = [];
    for (let copyId = first; copyId <= last; copyId++) {
      const copy = getItemById(cfg_t_copy, copyId);
      if (copy && !player().checkOpen(get_t_copy_cond(copy)).isOpen) break;
      open.unshift(copyId);
    }
    return open;
  }

  getBossCopyTempList(): number[] {
    return trialIds(copyTypeKey.hell);
  }
  getBossCopyLength(this: CopyEntity): number {
    return this.getBossCopyTempList().length;
  }

  // ---- tickets

  /** Item and count, as they stand in the table. */
  queryCopyNeedItem(type: CopyType): string[] | null {
    const place = TICKETS[type]?.[0];
    if (place === undefined) return null;
    return splitText(getItemById(cfg_c_game, id_c_game.copyNeedItem)?.[place]);
  }
  getTicketIdByCopyType(type: CopyType): number | null {
    return TICKETS[type]?.[1] ?? null;
  }
  /** Some times a day other items can take the place of a missing ticket for the gold copies. */
  getBoosCopyEnterCost(this: CopyEntity): [itemId: number, count: number] {
    const [ticket, count] = this.queryCopyNeedItem(copyTypeKey.hell)!.map(Number);
    const { 0: instead = 0, 1: uses = 0 } = getItemById(cfg_c_game, id_c_game.bossTesseraReplace) ?? {};
    const mayReplace =
      player().getItemNum(ticket) < 1 &&
      player().getItemNum(item.bossTesseraReplace) >= instead &&
      player().getTodayCount(counter.bossTesseraReplace) < uses;
    return mayReplace ? [item.bossTesseraReplace, instead] : [ticket, count];
  }
  /** What an entry or a sweep takes from the bag; the count is 0 where that is nothing. */
  getTicket(this: CopyEntity, type: CopyType): readonly [itemId: number, count: number] {
    if (type === copyTypeKey.hell) return this.getBoosCopyEnterCost();
    const ticket = this.getTicketIdByCopyType(type);
    return ticket === null ? [0, 0] : [ticket, 1];
  }
}
