// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Quality colours of equipment. */
export const equipColorKey = {
  white: 1, // white
  green: 2, // green
  blue: 3, // blue
  purple: 4, // purple
  orange: 5, // orange
  red: 6, // red
} as const;
export type EquipColor = MemberOf<typeof equipColorKey>;

/** Kinds of equipment; a kind is not a slot, see heroEquipIndexKey. */
export const equipTypeKey = {
  weapon: 0, // 武器: weapon
  clothes: 1, // 衣服: clothes
  helmet: 2, // 头盔: helmet
  necklace: 3, // 项链: necklace
  ring: 4, // 戒指: ring
  bracelet: 5, // 手镯: bracelet
  sword: 6, // 佩剑: side sword
  shield: 7, // 盾牌: shield
  cape: 8, // 披风: cape
  tshirt: 9, // T恤: T-shirt
  shoe: 10, // 鞋子: shoes
  belt: 11, // 腰带: belt
  angelOrDemon: 12, // 契约: angel-or-demon contract
} as const;
export type EquipType = MemberOf<typeof equipTypeKey>;

/** Equipment slots of a hero. */
export const heroEquipIndexKey = {
  weapon: 0, // 武器: weapon
  clothes: 1, // 衣服: clothes
  bracelet1: 2, // 手环: bracelet
  ring1: 3, // 戒指: ring
  paralysisRing: 4, // 地属性结晶: earth crystal
  reviveRing: 5, // 水属性结晶: water crystal
  protectRing: 6, // 风属性结晶: wind crystal
  harmRing: 7, // 火属性结晶: fire crystal
  ring2: 8, // 戒指2: second ring
  bracelet2: 9, // 手环2: second bracelet
  helmet: 10, // 头盔: helmet
  necklace: 11, // 项链: necklace
  sword: 12, // 佩剑: sword
  shield: 13, // 盾牌: shield
  cape: 14, // 披风: cape
  tshirt: 15, // T恤: T-shirt
  shoe: 16, // 鞋子: shoes
  belt: 17, // 腰带: belt
  angelOrDemon: 18, // 契约: contract (angel or demon)
  spiritWeapon: 19, // 器灵武器: spirit weapon
  spiritClothes: 20, // 器灵铠: spirit armour
  spiritHelmet: 21, // 器灵头盔: spirit helmet
  spiritNecklace: 22, // 器灵项链: spirit necklace
  spiritBracelet: 23, // 器灵手环: spirit bracelet
  spiritParalysisRing: 24, // 器灵戒指: spirit ring
} as const;
export type HeroEquipIndex = MemberOf<typeof heroEquipIndexKey>;
