/*
 * Decides whether the player may enter a copy. refuseEntry goes through its checks in a fixed
 * order and stops at the first that fails, answering with a message code; undefined means that the
 * entry may go ahead. The start command of the fights asks it before anything is sent to the
 * server. ticketsFor supplies the item and count for the last check, which compares them with the
 * bag and takes nothing out.
 */
import { copyTypeKey as kind, type CopyType } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_c_game, cfg_t_copy, t_copy_id, t_copy_power, t_copy_type } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { DAILY_ENTRIES, get_t_copy_cond, isStoryCopy } from '../../rules/copies';
import { strToObj } from '../../rules/text/parameters';
import { player } from '../player';
import { offerEntry } from './buying';
import type { CopyEntity } from './CopyEntity';

/** The multiple of an entry counts for the abyss alone. */
function ticketsFor(
  copies: CopyEntity,
  copy: Row<'t_copy'>,
  many: number,
): readonly [itemId: number, count: number] {
  const type = copy[t_copy_type] as CopyType;
  // Other kinds ignore the multiple: one ticket from getTicket stays one, even with many at 3.
  if (type !== kind.abyss) return copies.getTicket(type);
  const tickets = strToObj(getItemById(cfg_c_game, id_c_game.syCopyCfg)?.[0] ?? '');
  // A copy that the setting does not name costs 0. A cost of 2 with many at 3 gives 6.
  return [item.shenyuanTessera, (tickets[copy[t_copy_id]] ?? 0) * many];
}

/** Why the player may not enter a copy, as the code of the message that he was shown. */
export function refuseEntry(copies: CopyEntity, copyId: number, many: number): number | undefined {
  const copy = getItemById(cfg_t_copy, copyId);
  if (!copy || !copies.getCopyProgressById(copyId)) return code.nonstandard;
  // Story copies need no condition, daily entry, power or ticket, so they pass before those
  // checks.
  if (isStoryCopy(copyId)) return undefined;

  const { isOpen, tips } = player().checkOpen(get_t_copy_cond(copy));
  if (!isOpen) {
    copies.tips(tips);
    return code.nonstandard;
  }
  const type = copy[t_copy_type] as CopyType;
  if (DAILY_ENTRIES[type] && copies.getCopyCount(copyId) < 1) {
    return offerEntry(copies, copyId, code.noCopyTimes);
  }
  if (type === kind.paTa && !copies.checkStrengthIsEnough(copy[t_copy_power] ?? 0)) {
    copies.error(code.strengthUnenough);
    return code.strengthUnenough;
  }
  const [itemId, count] = ticketsFor(copies, copy, many);
  // A count of 0 leaves missing at 0 without a look into the bag. With 6 needed and 4 held, 2 are
  // missing and the message names those 2; with 8 held the result is -2, which passes.
  const missing = count && count - player().getItemNum(itemId);
  if (missing <= 0) return undefined;
  copies.error(code.gainWay, [itemId, missing]);
  return code.gainWay;
}
