/*
 * Connects the tracks for a slot of equipment to the hero manager. For each track, `raise` makes
 * the command from its description, and an answer handler under the same command id takes the
 * result. The views become values through `ofSlot`; star breaking has a command and an answer but
 * no view here. A new track has to be entered in the commands and the answers alike.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/heroManagerEntity';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { enchanting } from './enchanting';
import { gemming } from './gems';
import { refining } from './refining';
import { getForgeEquipList } from './slots';
import { starBreaking, starring } from './stars';
import { strengthening } from './strengthening';
import { ofSlot, raise, raised, raisedAsData } from './track';

/**
 * Without a selected hero the empty selection itself is returned, and no list is built.
 */
const slotList = ({ selectedHero }: HeroManagerEntity) => selectedHero && getForgeEquipList(selectedHero);

/** Everything that raises one slot of a hero's equipment. */
export const forge = {
  values: {
    cp_generalEquipList: slotList,
    cp_refineEquipList: slotList,
    cp_equipStrength: ofSlot(strengthening.view),
    cp_equipRefine: ofSlot(refining.view),
    cp_equipStar: ofSlot(starring.view),
    cp_equipGem: ofSlot(gemming.view),
    cp_equipEnchant: ofSlot(enchanting.view),
  },

  commands: {
    [cmdID.equipStrenght]: raise(strengthening),
    [cmdID.equipRefine]: raise(refining),
    [cmdID.equipUpStar]: raise(starring),
    [cmdID.equipStarTop]: raise(starBreaking),
    [cmdID.equipUpGem]: raise(gemming),
    [cmdID.equipEnchant]: raise(enchanting),
  },

  answers: {
    [cmdID.equipStrenght]: raisedAsData,
    // Wrapped in a function to name `cp_refineEquipList` as the third argument.
    [cmdID.equipRefine]: (heroes: HeroManagerEntity, answer: PlainRecord = {}) =>
      raised(heroes, answer, 'cp_refineEquipList'),
    [cmdID.equipUpStar]: raisedAsData,
    [cmdID.equipStarTop]: raised,
    [cmdID.equipUpGem]: raisedAsData,
    [cmdID.equipEnchant]: raised,
  },
} satisfies Feature<'heroManagerEntity'>;
