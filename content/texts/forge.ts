/*
 * Words for strengthening, refining, breaking and enchanting equipment, by language id.
 */
import type { Texts } from './text';

/**
 * A new id here must be free in the other tables of `FEATURES` too: `texts` throws at the second
 * home it finds for one.
 */
export const forge: Texts = {
  5: ['forge', '锻造'],
  15: ['refine', '精炼'],
  19: ['propertyNow', '当前：%s +%s'],
  20: ['propertyNext', '下级：%s +%s'],
  21: ['refineFromLevel', '强化到%s级可精炼'],
  23: ['forgeProperties', '基础属性'],
  24: ['breakLevel', '突破等级：%s'],
  27: ['enchantLevel', '附魔等级：%s'],
  28: ['enchantFallsTo', '失败会降到%s级'],
  29: ['enchantNeverBelow', '不会低于%s级'],
  30: ['refineLevel', '精炼等级：%s'],
  31: ['refineNeedsLevel', '强化到%s级可继续精炼'],
  43: ['crystalBreak', '结晶突破'],
  163: ['nothingWorn', '这里还空着，先穿上一件装备吧'],
  2172: ['enchantNeedsLevel', '装备需要达到%s级'],
  11431: ['allStrengthened', '装备都已经强化到顶啦'],
};
