/*
 * Gives heroes their angel or demon, kept as an item id in one slot of the equipment record.
 * Changing, improving and the career of neighbours each work out an id and hand it to one
 * function, which fills the slot and renews what others see. The properties are looked up from the
 * slot when asked for, so nothing else has to be updated.
 */
import { rowOf } from '../../../content/data';
import { contractId, starProperties } from '../../../content/tables/contract';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Feature } from '../Feature';
import { heroOf } from '../../players/heroOf';
import { type Goods, Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { mayWear } from '../../players/worn';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const PART = slot.angelOrDemon;
/** Neighbours sign their first one at this level. */
const NEIGHBOURS_FROM = 80;

/** Of the contracts that a player's heroes have, others see that of the first one. */
function sign(player: Player, record: HeroRecord, contract: number): void {
  record[hero.equipData][PART] = contract;
  // This must follow the write above, since it searches the slots anew. With slots 0, 7 and 9
  // others see 7.
  player.user[user.angelDemonId] = player.state.heroes.map((one) => one[hero.equipData][PART]).find(Boolean)!;
}

/** An angel or a demon for each hero. A higher level or star is another item. */
export const contracts: Feature = {
  properties(_player, record) {
    const row = rowOf('t_itemAngelDemon', record[hero.equipData][PART]);
    return row ? [...(row.propertys ?? []), ...starProperties(row.type ?? 0, row.star ?? 0)] : [];
  },

  career(player, { level }) {
    if (level < NEIGHBOURS_FROM) return;
    player.state.heroes.forEach((record, place) => {
      // Kinds alternate from hero to hero. Level 80 gives 0 and 7 as the last two numbers, level
      // 250 gives 2 and 21. If no item has the resulting id, the slot stays as it was.
      const contract = contractId((player.id + place) % 2, Math.floor(level / 100), Math.ceil(level / 12));
      if (rowOf('t_item', contract)) sign(player, record, contract);
    });
  },

  answers: {
    a_equip_changeAngelDemon({ player }, { heroId, itemId }) {
      const record = heroOf(player, heroId);
      const { id } = rowOf('t_itemAngelDemon', key(itemId)) ?? refuse('paramsError');
      if (!mayWear(player, id)) refuse('NoLvlOpen');
      const old = record[hero.equipData][PART];
      if (old === id) refuse('haveEquip');
      // The new one is paid for before the old one returns to the bag, so a refusal here leaves
      // the hero as he was.
      player.pay([[id, 1]]);
      if (old) player.give([[old, 1]]);
      sign(player, record, id);
    },

    a_equip_angelDemonLevelUp({ player }, { heroId, part, type }) {
      const record = heroOf(player, heroId);
      const row =
        rowOf('t_angelDemonEquip', record[hero.equipData][whole(part, PART, PART)]) ?? refuse('noEquipNow');
      const isStar = whole(type, 0, 1) === 1;
      // A next id of 0 means the end just as a missing one does, hence the operator that catches
      // both.
      const next = (isStar ? row.nextStarId : row.nextId) || refuse(isStar ? 'upStarMax' : 'lvlMaxed');
      player.pay(((isStar ? row.starNeedItems : row.needItems) ?? []) as Goods);
      sign(player, record, next);
    },
  },
};
