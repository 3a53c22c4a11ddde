/*
 * Merges constants, formulas, table paths, column letters and a few larger objects into one
 * frozen, flat record. The work happens once, when the module loads: two groups are written out by
 * hand, a third is generated from `schema`, and the final spreads join them. Key order is part of
 * the result, so the order within each group and of the spreads matters. The freeze is shallow: it
 * locks the record's own keys, not the objects they hold.
 */
import { achieveColor, ciZhuiColor, color, rebirthColor } from './consts/colors';
import { GUIDE_LCK } from './consts/guideFlags';
import { localLang } from './consts/localLang';
import { ResExt, ResFolder, ResType } from './consts/resources';
import { OffsetH, ReqNetRes, Scale_Num, ZOrder } from './consts/scale';
import { partTypeMap, spiritEquipCheckMap, starSoulTypeLimit } from './consts/slots';
import { Music, Sound } from './consts/sounds';
import { CommonState } from './consts/states';
import { LocalKeys } from './consts/storage';
import { Style } from './consts/styles';
import { ignoreKeys } from './consts/switches';
import { TimeActiveType } from './enums/app';
import { c_prop } from './enums/c_prop';
import * as cal from './formulas';
import { dsConsts } from './protocol/dsConsts';
import { iface } from './protocol/iface';
import { id_c_game, id_c_msgCode, id_c_open } from './tables/rowIds';
import { schema } from './tables/schema';

/**
 * These 23 names take places 0 to 22, so adding or removing one shifts all later names; `calBlock`
 * would no longer stand at 23.
 */
const constants = {
  c_prop,
  Scale_Num,
  OffsetH,
  ZOrder,
  ReqNetRes,
  CommonState,
  ResFolder,
  ResType,
  ResExt,
  ciZhuiColor,
  color,
  rebirthColor,
  achieveColor,
  Music,
  Sound,
  LocalKeys,
  ignoreKeys,
  Style,
  GUIDE_LCK,
  TimeActiveType,
  partTypeMap,
  spiritEquipCheckMap,
  starSoulTypeLimit,
};

/**
 * Listed by hand because a module namespace enumerates its exports alphabetically: spreading `cal`
 * would put `calAgChests` ahead of `calBlock`. A new formula therefore has to be added here as
 * well as in its module.
 */
const formulas = {
  calBlock: cal.calBlock,
  calBuyGoldDiamond: cal.calBuyGoldDiamond,
  calBuyGold: cal.calBuyGold,
  calBuyRealm: cal.calBuyRealm,
  calBuyEquip: cal.calBuyEquip,
  calBuyBoss: cal.calBuyBoss,
  calPkOutHonor: cal.calPkOutHonor,
  calPkOutGold: cal.calPkOutGold,
  calPkOutExpc: cal.calPkOutExpc,
  calEquipSubjoin: cal.calEquipSubjoin,
  calEquipGrade: cal.calEquipGrade,
  calSmeltIntensify: cal.calSmeltIntensify,
  calKillValue: cal.calKillValue,
  calSmeltUpId: cal.calSmeltUpId,
  calSmeltId: cal.calSmeltId,
  calSkillCd: cal.calSkillCd,
  calSkillDiamond: cal.calSkillDiamond,
  calBaseCombat: cal.calBaseCombat,
  calBreakCombat: cal.calBreakCombat,
  calSkillCombat: cal.calSkillCombat,
  callCountCombat: cal.callCountCombat,
  callBuyEquipBag: cal.callBuyEquipBag,
  callEquipTraGold: cal.callEquipTraGold,
  callOfflineEquipCount: cal.callOfflineEquipCount,
  callOfflineGold: cal.callOfflineGold,
  callOfflineExp: cal.callOfflineExp,
  callEquipLvl: cal.callEquipLvl,
  callOfflineEquipId: cal.callOfflineEquipId,
  callRefreshShop: cal.callRefreshShop,
  calRefreshPKCost: cal.calRefreshPKCost,
  calPkKillCfg: cal.calPkKillCfg,
  calPkCombatCfg: cal.calPkCombatCfg,
  calClearPkCost: cal.calClearPkCost,
  calSmeltGetCurrency: cal.calSmeltGetCurrency,
  calBossRate: cal.calBossRate,
  calQuitGuildCfg: cal.calQuitGuildCfg,
  calRedEnvelopeShareCfg: cal.calRedEnvelopeShareCfg,
  calCoffersPersonRecource: cal.calCoffersPersonRecource,
  calCoffersPersonHp: cal.calCoffersPersonHp,
  calCoffersAllHp: cal.calCoffersAllHp,
  calCuChests: cal.calCuChests,
  calAgChests: cal.calAgChests,
  calAuChests: cal.calAuChests,
  calCoffersLoot: cal.calCoffersLoot,
  calGuildCopyCd: cal.calGuildCopyCd,
  calClearGuildWarCd: cal.calClearGuildWarCd,
  calInspireGuildWar: cal.calInspireGuildWar,
  calIncognito: cal.calIncognito,
  calSpies: cal.calSpies,
  calPaTaAward: cal.calPaTaAward,
  calEquipLvlCfg: cal.calEquipLvlCfg,
  calTrumpPro: cal.calTrumpPro,
  calTrumpAdd: cal.calTrumpAdd,
  calTrumpSub: cal.calTrumpSub,
  calGuildBossRepeat: cal.calGuildBossRepeat,
  calBuyLingyun: cal.calBuyLingyun,
  calFundVipCount: cal.calFundVipCount,
  calBuyTeamBoss: cal.calBuyTeamBoss,
  calSmeltGetItem: cal.calSmeltGetItem,
  calTieJianNum: cal.calTieJianNum,
  calMuDunNum: cal.calMuDunNum,
  calJunQiNum: cal.calJunQiNum,
  calBaiYuMaoNum: cal.calBaiYuMaoNum,
  calJinYuMaoNum: cal.calJinYuMaoNum,
  calHongYuMaoNum: cal.calHongYuMaoNum,
  calCaiYuMaoNum: cal.calCaiYuMaoNum,
  calHeiYuMaoNum: cal.calHeiYuMaoNum,
};

/**
 * Filled in insertion order, which the spread into `gc` preserves. The prefixes also keep a
 * numeric column such as 1 from becoming an integer-like key, which would jump to the front.
 */
const pathsAndColumns: Record<string, string> = {};
// Each table gives its path first and then its columns, so `cfg_c_payInfo` is directly followed by
// `c_payInfo_1`. The order of tables in `schema` decides the order of these blocks.
for (const [table, columns] of Object.entries(schema)) {
  // For the table `c_game` this stores `shared/c_game.json` under `cfg_c_game`.
  pathsAndColumns[`cfg_${table}`] = `shared/${table}.json`;
  for (const [column, letter] of Object.entries(columns)) pathsAndColumns[`${table}_${column}`] = letter;
}

/** Every shared definition by its name, in a fixed order, as the shell's hooks receive it. */
export const gc: Readonly<Record<string, unknown>> = Object.freeze({
  ...constants,
  ...formulas,
  ...pathsAndColumns,
  dsConsts,
  id_c_game,
  id_c_msgCode,
  id_c_open,
  iface,
  localLang,
});
