/*
 * Applies the server's news about equipment to equipBag, the record that add and remove change in
 * place and then tell. A general update adds, shows the gains, removes and finally publishes the
 * free space, while the other two pushes only add or replace. The lock command just sends its
 * request, and its answer leaves the bag alone.
 */
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/equipEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import type { EquipEntity } from './EquipEntity';
import type { PieceMap, PieceRecord } from './pieces';

const change = dsConsts.EquipItemChange;
const one = dsConsts.OneEquipItemChange;

interface Change {
  [change.equipBagItems]?: PieceMap;
  [change.delEquipBagArr]?: readonly (number | string)[];
}

interface OneChange {
  [one.equipId]: number | string;
  [one.equipData]: PieceRecord;
}

function add(equips: EquipEntity, pieces: PieceMap | undefined): void {
  if (!pieces) return;
  // A record with a known id is replaced as a whole, and pieces that are not in the news stay as
  // they are.
  Object.assign(equips.equipBag, pieces);
  equips.tell('equipBag', equips.equipBag);
}

function remove(equips: EquipEntity, ids: readonly (number | string)[] | undefined): void {
  if (!ids) return;
  for (const id of ids) delete equips.equipBag[id];
  equips.tell('equipBag', equips.equipBag);
}

/** One message for each template, however many pieces of it came. */
function showGains(equips: EquipEntity, pieces: PieceMap = {}): void {
  // Templates 7, 7 and 9 give two messages, [7, 2] and [9, 1]. Object keys are text, hence the
  // conversion back to a number.
  const counts: Record<number, number> = {};
  for (const [itemId] of Object.values(pieces)) counts[itemId] = (counts[itemId] ?? 0) + 1;
  for (const [itemId, count] of Object.entries(counts)) {
    equips.error(id_c_msgCode.getItem, [Number(itemId), count]);
  }
}

/** The server's pushes that change pieces of equipment. */
export const updates = {
  commands: {
    [cmdID.changeEquipLock]: (
      equips: EquipEntity,
      { equipId, isLocked }: { equipId: string; isLocked: boolean },
    ) => equips.ask(cmdID.changeEquipLock, 'a_equip_updateEquipItemLockStatus', { equipId, isLocked }),
  },

  answers: {
    [cmdID.update]: (equips: EquipEntity, news: Change = {}) => {
      add(equips, news[change.equipBagItems]);
      showGains(equips, news[change.equipBagItems]);
      // Removing comes last, so an id that is both brought and deleted in one push ends up
      // deleted.
      remove(equips, news[change.delEquipBagArr]);
      equips.publish('cp_equipBagSurplusGrid');
    },

    /** Only brings pieces. */
    [cmdID.updateNoShow]: (equips: EquipEntity, news: Change = {}) => {
      add(equips, news[change.equipBagItems]);
      equips.publish('cp_equipBagSurplusGrid');
    },

    [cmdID.updateOne]: (equips: EquipEntity, news?: OneChange) => {
      if (!news) return;
      const { [one.equipId]: id, [one.equipData]: piece } = news;
      // Only a piece already in the bag is replaced; an unknown id is ignored and cannot bring a
      // new piece in.
      if (id in equips.equipBag) add(equips, { [id]: piece });
      equips.publish('cp_equipBagSurplusGrid');
    },

    [cmdID.changeEquipLock]: (_equips: EquipEntity, answer?: object) => answer ?? {},
  },
} satisfies Feature<'equipEntity'>;
