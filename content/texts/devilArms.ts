import type { Texts } from './text';

/** The demon king's weapons and the affixes they wear. */
export const devilArms: Texts = {
  134: ['affixProperties', '词缀属性'],
  135: ['affixSuits', '词缀套装'],
  136: ['affixPieces', '%s件：'],
  137: ['devilEnergyHeading', '魔王能量'],
  2099: ['devilEnergy', '魔王能量：%s'],
  2100: ['affixSlots', '词缀：%s/%s'],
  2101: ['afterDeforming', '变形后生效'],
  2102: ['armsNextLevel', '下级：%s'],
  2103: ['deformFirst', '变形之后，它才肯露出真面目'],
  2104: ['allAffixSlotsOpen', '词缀栏已经全部开启'],
  2105: ['deformCost', '变形消耗'],
  2106: ['nextAffixSlot', '升到%s阶可以增加词缀栏'],
  2107: ['moreAffixSlots', '词缀栏 +%s'],
  2108: ['affixSlotsFull', '词缀栏已经满啦'],
  2109: ['devilArms', '魔王武器'],
  2110: ['affixResonance', '%s件共鸣'],
  2136: ['affixOnlyFor', '这条词缀只认%s'],
  7038: ['moreJobDamage', '%s的伤害提升了%s%'],
  11772: ['devilSword', '焚城巨剑'],
  11773: ['devilStaff', '噬梦法杖'],
  11774: ['devilBow', '收割之弓'],
  11775: ['devilTrident', '复仇三叉'],
};
