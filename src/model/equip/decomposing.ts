/*
 * Sends requests to take special pieces and affixes apart and refreshes the lists once the server
 * has answered. A command and its answer are joined by the same cmdID. The answers take nothing
 * out of the bag themselves; they publish lists computed from what it holds at that moment.
 */
import type { Feature } from '../../core/model/Feature';
import { itemTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/equipEntity';
import { t_item_type } from '../../defs/tables/columns';
import type { EquipEntity } from './EquipEntity';
import { type ColourGroups, groupByColour, isLocked, isWorn } from './pieces';

interface One {
  equipId: string;
}
interface Several {
  equipIds: readonly (number | string)[];
}

/** The spirits that are neither worn nor locked. */
export const getSpiritDecomposeList = (equips: EquipEntity): ColourGroups =>
  groupByColour(
    equips.pieces.filter(
      (piece) => piece.itemCfg[t_item_type] === itemTypeKey.spirit && !isWorn(piece) && !isLocked(piece),
    ),
  );

/** Pieces of the special kinds give back what they were made of. */
export const decomposing = {
  values: {
    cp_spiritDecomposeList: getSpiritDecomposeList,
  },

  commands: {
    // The request carries only the id of the piece; the template is not sent along.
    [cmdID.abyssEquipDecompose]: (equips: EquipEntity, { equipId }: One) =>
      equips.ask(cmdID.abyssEquipDecompose, 'a_equip_decompoundHolyEquip', { equipId }),
    [cmdID.inheritedEquipDecompose]: (equips: EquipEntity, { equipId }: One) =>
      equips.ask(cmdID.inheritedEquipDecompose, 'a_equip_decompoundEquip', { equipId }),
    // The ids travel under another name, equipIdArr, than the one the command receives.
    [cmdID.spiritEquipDecompose]: (equips: EquipEntity, { equipIds }: Several) =>
      equips.ask(cmdID.spiritEquipDecompose, 'a_equip_decompoundSpiritDemonEquip', { equipIdArr: equipIds }),
    // Affixes are no pieces of the bag, and no list is published here when this is answered.
    [cmdID.affixDecompose]: (equips: EquipEntity, { affixArr }: { affixArr: readonly number[] }) =>
      equips.ask(cmdID.affixDecompose, 'a_hero_affixDecompose', { affixArr }),
  },

  answers: {
    [cmdID.abyssEquipDecompose]: (equips: EquipEntity) => equips.publish('cp_abyssBag'),
    // The heroes entity publishes an heirloom list of its own, so both must be refreshed.
    [cmdID.inheritedEquipDecompose]: (equips: EquipEntity) => {
      equips.publish('cp_inheritBag');
      equips.heroes.publish('cp_inheritEquipList');
    },
    // Hands the answer on to whoever gave the command, as an empty object if the server sent
    // nothing.
    [cmdID.spiritEquipDecompose]: (equips: EquipEntity, answer?: object) => {
      equips.publish('cp_spiritDecomposeList');
      return answer ?? {};
    },
  },
} satisfies Feature<'equipEntity'>;
