/*
 * Lists the equipment that may be sold and carries out a sale. A sale command first checks
 * mayGiveAway, then goes either to one confirmation for a whole batch or to sellAlike, which looks
 * up what a single kind costs and brings. Both ways end in sell, which runs only once the player
 * has confirmed. The answer publishes the sale list and the bag again.
 */
import type { Feature } from '../../core/model/Feature';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/equipEntity';
import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_t_sellItem, t_item_level, t_sellItem_items, t_sellItem_sells } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { bagTypeKey } from '../../defs/enums/items';
import { filterByBagTag, getItemCfg } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import { itemName } from '../../rules/text/cellText';
import { confirm } from '../confirm';
import type { EquipEntity } from './EquipEntity';
import { type ColourGroups, groupByColour, isLocked, isWorn } from './pieces';

/** Pieces so many levels below the player are old. */
const OLD = 30;

export interface SaleGroups extends ColourGroups {
  low: string[];
}

export function getSaleList(equips: EquipEntity): SaleGroups {
  // At player level 50 this is 20, so a piece of level 20 is old and one of level 21 is not.
  const highest = equips.user.getLvl() - OLD;
  const pieces = equips.pieces.filter(
    (piece) => !filterByBagTag(piece.itemCfg, bagTypeKey.spirit) && !isWorn(piece) && !isLocked(piece),
  );
  // A missing level counts as 1, so up to player level 30 this list stays empty. Old pieces are
  // not taken out of pieces, so groupByColour gets them too.
  const old = pieces.filter(({ itemCfg }) => (itemCfg[t_item_level] || 1) <= highest);
  return { ...groupByColour(pieces), low: old.map(({ equipId }) => equipId) };
}

/** Such as " Gold x20 Ruby x1". */
export const namedCounts = (items: Pairs | null | undefined, times = 1): string =>
  (items ?? []).map(([id, count]) => ` ${itemName(getItemCfg(id))}x${count * times}`).join('');

interface Sale {
  equipIds: readonly (number | string)[];
  isBatch?: boolean;
}

/** Sells some pieces of one kind, which may cost something. */
function sellAlike(equips: EquipEntity, equipIds: Sale['equipIds']): void {
  // Only the first id is looked up, by the template id that stands first in its record, so all the
  // ids passed must share that template. Without a row the command ends with no message.
  const row = getItemById(cfg_t_sellItem, equips.getDataByEquipId(equipIds[0])?.[0] ?? 0);
  if (!row) return;
  const costs = row[t_sellItem_sells] ?? [];
  const gains = namedCounts(row[t_sellItem_items]);
  if (costs.length === 0) {
    confirm(equips, id_c_msgCode.ifSellItem, [gains], () => sell(equips, equipIds));
    return;
  }
  confirm(equips, id_c_msgCode.ifSellItem3, [namedCounts(costs), gains], () => {
    // The holdings are compared when the player confirms, not when the question opens, because
    // they may have changed in between. One cost that is short is enough to refuse, while holding
    // exactly the count will do.
    if (costs.some(([id, count]) => equips.user.getItemNum(id) < count)) equips.error(id_c_msgCode.noItem);
    else sell(equips, equipIds);
  });
}

const sell = (equips: EquipEntity, equipIdArr: Sale['equipIds']): void =>
  equips.ask(cmdID.saleEquip, 'a_equip_sellEquipItems', { equipIdArr });

/** Pieces are sold one by one from their tips, or by colours. */
export const selling = {
  values: {
    cp_saleList: getSaleList,
  },

  commands: {
    [cmdID.saleEquip]: (equips: EquipEntity, { equipIds, isBatch }: Sale) => {
      if (!equips.mayGiveAway) equips.tips(getLang(Lang.sellAfterGuide));
      else if (isBatch) confirm(equips, id_c_msgCode.ifSellItem2, [], () => sell(equips, equipIds));
      else sellAlike(equips, equipIds);
    },
  },

  answers: {
    [cmdID.saleEquip]: (equips: EquipEntity, answer?: object) => {
      equips.publish('cp_saleList');
      equips.publish('cp_equipBag');
      return answer ?? {};
    },
  },
} satisfies Feature<'equipEntity'>;
