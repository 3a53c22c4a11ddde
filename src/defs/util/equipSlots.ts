import { partTypeMap } from '../consts/slots';
import { heroEquipIndexKey as slot, type EquipType } from '../enums/equipment';
import { getItemById } from '../tables/access';
import { cfg_c_game } from '../tables/columns';
import { id_c_game } from '../tables/rowIds';

const between = (part: number, first: number, last: number) => part >= first && part <= last;

export const isGeneralEquip = (part: number): boolean =>
  between(part, slot.weapon, slot.ring1) || between(part, slot.ring2, slot.necklace);

/** The place of a general slot in lists that hold the eight of them only. */
export const generalPlace = (part: number): number => (part > slot.ring1 ? part - slot.paralysisRing : part);

export const isBreakRing = (part: number): boolean => between(part, slot.paralysisRing, slot.harmRing);

export const isHolyEquip = (part: number): boolean => between(part, slot.sword, slot.belt);

export const isAngelDemon = (part: number): boolean => part === slot.angelOrDemon;

export const isApparatusSpirit = (part: number): boolean =>
  between(part, slot.spiritWeapon, slot.spiritParalysisRing);

/** The crystal shown in a break-ring slot while it is empty. */
export const getInitBreakRingId = (part: number): number | undefined =>
  getItemById(cfg_c_game, id_c_game.parRingCfg)?.[part - slot.paralysisRing];

export const getEquipTypeByPart = (part: number): EquipType | undefined => partTypeMap[part];
