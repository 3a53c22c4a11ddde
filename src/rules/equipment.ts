/*
 * Works out what strengthening and enchanting give a piece of equipment, and which kind of
 * equipment fits a spirit slot. The functions keep no state: callers pass in the table rows, and
 * empty cells count as 0 or as no properties.
 */
import { equipTypeKey, heroEquipIndexKey as slot, type EquipType } from '../defs/enums/equipment';
import type { Row } from '../defs/tables/access';
import type { Pairs } from '../defs/tables/cells';
import {
  t_itemEquip_propValue,
  t_itemEquipEnchant_clothes,
  t_itemEquipEnchant_weapon,
  t_strengthRefine_strAddition,
} from '../defs/tables/columns';
import { Scale_Num } from '../defs/consts/scale';

/** What strengthening adds to the main property of a piece. */
export function getEquipStrengthValue(
  level: number,
  equip: Row<'t_itemEquip'> | null | undefined,
  refine: Row<'t_strengthRefine'> | null | undefined,
): number {
  if (!equip || !refine) return 0;
  const addition = (refine[t_strengthRefine_strAddition] ?? 0) / Scale_Num;
  // Cuts the fraction only at the end: a property of 15 at level 3 with an addition of 0.25 gives
  // 56.25, so 56.
  return Math.trunc((equip[t_itemEquip_propValue] ?? 0) * level * (1 + addition));
}

const SPIRIT_TYPES: Readonly<Record<number, EquipType | undefined>> = {
  [slot.spiritWeapon]: equipTypeKey.weapon,
  [slot.spiritClothes]: equipTypeKey.clothes,
  [slot.spiritHelmet]: equipTypeKey.helmet,
  [slot.spiritNecklace]: equipTypeKey.necklace,
  [slot.spiritBracelet]: equipTypeKey.bracelet,
  [slot.spiritParalysisRing]: equipTypeKey.ring,
};

/** The kind of equipment that a spirit slot takes, -1 for other slots. */
export const getSpiritEquipType = (part: number): EquipType | -1 => SPIRIT_TYPES[part] ?? -1;

/**
 * Bracelets and the necklace share the weapon column of an enchantment, while rings and the helmet
 * share that of the clothes.
 */
const WEAPON_LIKE: ReadonlySet<number> = new Set([
  slot.weapon,
  slot.bracelet1,
  slot.bracelet2,
  slot.necklace,
]);
const CLOTHES_LIKE: ReadonlySet<number> = new Set([slot.clothes, slot.ring1, slot.ring2, slot.helmet]);

/** The properties that an enchantment gives in a slot. */
export function get_t_itemEquipEnchant_equipProp(enchant: Row<'t_itemEquipEnchant'>, part: number): Pairs {
  if (WEAPON_LIKE.has(part)) return enchant[t_itemEquipEnchant_weapon] ?? [];
  if (CLOTHES_LIKE.has(part)) return enchant[t_itemEquipEnchant_clothes] ?? [];
  // Slots in neither set, such as the spirit slots, get an empty list, so callers can loop without
  // a check.
  return [];
}
