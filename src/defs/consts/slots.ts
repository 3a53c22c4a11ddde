import { equipTypeKey, heroEquipIndexKey } from '../enums/equipment';
import { starSoulTypeKey } from '../enums/heroes';
import { lookup } from './lookup';

const slot = heroEquipIndexKey;
const kind = equipTypeKey;

/** The kind of equipment that a slot takes; the contract slot takes none. */
export const partTypeMap = lookup({
  [slot.weapon]: kind.weapon,
  [slot.clothes]: kind.clothes,
  [slot.bracelet1]: kind.bracelet,
  [slot.ring1]: kind.ring,
  [slot.paralysisRing]: kind.ring,
  [slot.reviveRing]: kind.ring,
  [slot.protectRing]: kind.ring,
  [slot.harmRing]: kind.ring,
  [slot.ring2]: kind.ring,
  [slot.bracelet2]: kind.bracelet,
  [slot.helmet]: kind.helmet,
  [slot.necklace]: kind.necklace,
  [slot.sword]: kind.sword,
  [slot.shield]: kind.shield,
  [slot.cape]: kind.cape,
  [slot.tshirt]: kind.tshirt,
  [slot.shoe]: kind.shoe,
  [slot.belt]: kind.belt,
  [slot.spiritWeapon]: kind.weapon,
  [slot.spiritClothes]: kind.clothes,
  [slot.spiritHelmet]: kind.helmet,
  [slot.spiritNecklace]: kind.necklace,
  [slot.spiritBracelet]: kind.bracelet,
  [slot.spiritParalysisRing]: kind.ring,
});

/** The ordinary slot whose piece unlocks a spirit slot. */
export const spiritEquipCheckMap = lookup({
  [slot.spiritWeapon]: slot.weapon,
  [slot.spiritClothes]: slot.clothes,
  [slot.spiritHelmet]: slot.helmet,
  [slot.spiritNecklace]: slot.necklace,
});

const { shengBi, taiTan, xiuLuo, jiMie } = starSoulTypeKey;

/** The kinds of star souls that each of the nine star chart slots takes. */
export const starSoulTypeLimit = [
  [shengBi, taiTan],
  [xiuLuo],
  [shengBi, taiTan],
  [xiuLuo],
  [shengBi, taiTan],
  [xiuLuo],
  [shengBi, taiTan],
  [xiuLuo],
  [jiMie],
] as const;
