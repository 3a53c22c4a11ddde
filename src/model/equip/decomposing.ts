import { itemTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/equipEntity';
import { t_item_type } from '../../defs/tables/columns';
import type { EquipFeature } from './feature';
import { groupByColour, isLocked, isWorn } from './pieces';

interface One {
  equipId: string;
}
interface Several {
  equipIds: readonly (number | string)[];
}

/** Pieces of the special kinds give back what they were made of. */
export const decomposing: EquipFeature = {
  values: {
    cp_spiritDecomposeList: (equips) =>
      groupByColour(
        equips.pieces.filter(
          (piece) => piece.itemCfg[t_item_type] === itemTypeKey.spirit && !isWorn(piece) && !isLocked(piece),
        ),
      ),
  },

  commands: {
    [cmdID.abyssEquipDecompose]: (equips, { equipId }: One) =>
      equips.ask(cmdID.abyssEquipDecompose, 'a_equip_decompoundHolyEquip', { equipId }),
    [cmdID.inheritedEquipDecompose]: (equips, { equipId }: One) =>
      equips.ask(cmdID.inheritedEquipDecompose, 'a_equip_decompoundEquip', { equipId }),
    [cmdID.spiritEquipDecompose]: (equips, { equipIds }: Several) =>
      equips.ask(cmdID.spiritEquipDecompose, 'a_equip_decompoundSpiritDemonEquip', { equipIdArr: equipIds }),
    [cmdID.affixDecompose]: (equips, { affixArr }: { affixArr: readonly number[] }) =>
      equips.ask(cmdID.affixDecompose, 'a_hero_affixDecompose', { affixArr }),
  },

  answers: {
    [cmdID.abyssEquipDecompose]: (equips) => equips.publish('cp_abyssBag'),
    [cmdID.inheritedEquipDecompose]: (equips) => {
      equips.publish('cp_inheritBag');
      equips.heroes.publish('cp_inheritEquipList');
    },
    [cmdID.spiritEquipDecompose]: (equips, answer?: object) => {
      equips.publish('cp_spiritDecomposeList');
      return answer ?? {};
    },
  },
};
