// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

import type * as c from './columns';
import type { Cell, Counts, Numbers, Pairs, TextArgs } from './cells';
import type { GameRow } from './gameRows';

/**
 * Row shape behind the path 'shared/c_sensitive.json' in TableRows. The bracketed keys take their
 * names from the types of constants in columns, so a field is read as row[c.c_sensitive_id], and
 * code that reads rows must import those constants as values. Here the import is type-only: the
 * interface disappears when compiled and checks nothing about the data that is loaded. A renamed
 * constant does fail at compile time.
 */
export interface c_sensitive {
  readonly [c.c_sensitive_id]: number;
  /**
   * The question mark means a row may lack this column. Under strict null checks the value reads
   * as string or undefined, so it has to be tested before a string method is called on it. The id
   * above is required and needs no such test.
   */
  readonly [c.c_sensitive_text]?: string;
}

/**
 * The required key of this table is the level itself; it has no separate id column. Everything
 * else is optional, so a level that leaves a column out yields undefined, and arithmetic on that
 * gives NaN: undefined + 5 is NaN, not 5. Choose a default before adding.
 */
export interface c_lvl {
  readonly [c.c_lvl_lvl]: number;
  /**
   * Typed as a number, not as text, so it can't be passed where a string is expected. The same
   * holds for the name column of many other tables here, while t_rebirth types its name as a
   * string.
   */
  readonly [c.c_lvl_name]?: number;
  readonly [c.c_lvl_reqExp]?: number;
  readonly [c.c_lvl_maxHp]?: number;
  readonly [c.c_lvl_attack]?: number;
  readonly [c.c_lvl_defence]?: number;
  readonly [c.c_lvl_magicDefence]?: number;
  readonly [c.c_lvl_hit]?: number;
  readonly [c.c_lvl_dodge]?: number;
  readonly [c.c_lvl_critical]?: number;
  readonly [c.c_lvl_disCritical]?: number;
  /**
   * From here to disCritical2 the eight columns from maxHp to disCritical come a second time with
   * the suffix 2. Each is optional by itself, so a row that has attack may still lack attack2.
   * Code that handles one set has to name the other set's constants explicitly.
   */
  readonly [c.c_lvl_maxHp2]?: number;
  readonly [c.c_lvl_attack2]?: number;
  readonly [c.c_lvl_defence2]?: number;
  readonly [c.c_lvl_magicDefence2]?: number;
  readonly [c.c_lvl_hit2]?: number;
  readonly [c.c_lvl_dodge2]?: number;
  readonly [c.c_lvl_critical2]?: number;
  readonly [c.c_lvl_disCritical2]?: number;
  /**
   * The type neither orders these two bounds nor makes them come together. An absent bound does
   * not behave as an open one: at run time 50 <= undefined is false, so a plain range test rejects
   * every level when maxPKLvl is missing. Handle undefined before comparing.
   */
  readonly [c.c_lvl_minPKLvl]?: number;
  readonly [c.c_lvl_maxPKLvl]?: number;
  readonly [c.c_lvl_robotRate]?: number;
  readonly [c.c_lvl_pkExpcMult]?: number;
  readonly [c.c_lvl_robotRange]?: number;
  readonly [c.c_lvl_equipStrengthNum]?: number;
  readonly [c.c_lvl_equipStrengthGold]?: number;
  readonly [c.c_lvl_skillNeedGold]?: number;
  readonly [c.c_lvl_skillNeedItems]?: number;
  readonly [c.c_lvl_guildExp]?: number;
  readonly [c.c_lvl_guildMan]?: number;
  readonly [c.c_lvl_postCount]?: number;
  readonly [c.c_lvl_rankFileNeedAct]?: number;
  readonly [c.c_lvl_ennobleCon]?: number;
  readonly [c.c_lvl_upStarNum]?: number;
  readonly [c.c_lvl_upStarGold]?: number;
  readonly [c.c_lvl_upStarPropAdd]?: number;
  readonly [c.c_lvl_upStarTop]?: number;
  readonly [c.c_lvl_maxUpStarLvl]?: number;
  readonly [c.c_lvl_topCosNum]?: number;
  readonly [c.c_lvl_topCosGold]?: number;
  readonly [c.c_lvl_succeedPro]?: number;
  /**
   * A Pairs value among plain numbers, so it can't be summed like its neighbours. The ending
   * propertys recurs in many tables, but t_heroGift and t_heroPledge use properties; a search for
   * one spelling misses the other.
   */
  readonly [c.c_lvl_propertys]?: Pairs;
  readonly [c.c_lvl_lotusLvl]?: number;
  readonly [c.c_lvl_upLotusNum]?: number;
  readonly [c.c_lvl_expOutput]?: number;
  readonly [c.c_lvl_storeLimit]?: number;
  readonly [c.c_lvl_needLvl]?: number;
  readonly [c.c_lvl_openingExp]?: number;
  readonly [c.c_lvl_goldnessExp]?: number;
  readonly [c.c_lvl_power]?: number;
}

/**
 * Carries both a numeric id and a separate code. They are different columns with different types,
 * so a lookup built on one can't be queried with the other.
 */
export interface c_msgCode {
  readonly [c.c_msgCode_id]: number;
  /**
   * A string even where its content looks numeric. Comparing it with a number by === is rejected
   * by the compiler and would be false at run time: '101' is not 101. The text column below is the
   * reverse, a number in spite of its name.
   */
  readonly [c.c_msgCode_code]?: string;
  readonly [c.c_msgCode_text]?: number;
  readonly [c.c_msgCode_region0]?: number;
  readonly [c.c_msgCode_actionType]?: number;
}

/**
 * The key and sys columns are both optional strings, so the compiler won't notice if one is used
 * in place of the other. The requirement is a Pairs value and not a single level, so it can't be
 * compared directly with a number.
 */
export interface c_open {
  readonly [c.c_open_id]: number;
  readonly [c.c_open_key]?: string;
  readonly [c.c_open_sys]?: string;
  readonly [c.c_open_openRequired]?: Pairs;
}

/**
 * The one table here whose required key may be a number or a string. Generic code that assumes
 * numeric ids for every table does not type-check against this one without narrowing.
 */
export interface c_guide {
  /**
   * The kind of value matters for lookups. A Map filled under 7 finds nothing for '7', while a
   * plain object treats both as the property '7'. Convert to one form before building or querying
   * a Map.
   */
  readonly [c.c_guide_id]: number | string;
  /**
   * Number only, although the id of this table may also be a string. Matching it by === against a
   * string id fails, since 12 === '12' is false; bring both sides to one type first.
   */
  readonly [c.c_guide_next]?: number;
  readonly [c.c_guide_condition]?: string;
  /**
   * Typed as a number and not as a boolean, as are force, canSkip and auto below. Comparing with
   * true is a compile error, and a truthiness test treats an absent column and a stored 0 alike.
   * Use an undefined check where those two must differ.
   */
  readonly [c.c_guide_openNew]?: number;
  readonly [c.c_guide_force]?: number;
  readonly [c.c_guide_canSkip]?: number;
  readonly [c.c_guide_auto]?: number;
  readonly [c.c_guide_showCirclrAni]?: number;
  /**
   * A position held as a string, as is talkPosition below; c_bossOther keeps bossPos as Numbers
   * instead. The text must be parsed before any arithmetic, because '10' + 5 gives '105'.
   */
  readonly [c.c_guide_position]?: string;
  readonly [c.c_guide_arrowType]?: number;
  readonly [c.c_guide_radius]?: number;
  readonly [c.c_guide_talk]?: number;
  readonly [c.c_guide_talkPosition]?: string;
  readonly [c.c_guide_talkType]?: string;
  readonly [c.c_guide_lastTime]?: number;
  readonly [c.c_guide_handler]?: string;
  readonly [c.c_guide_sound]?: string;
  readonly [c.c_guide_playTime]?: number;
  readonly [c.c_guide_type]?: number;
  readonly [c.c_guide_isDialog]?: number;
  readonly [c.c_guide_showMask]?: number;
}

/**
 * The columns guildExp and guildMan also occur in c_lvl, but under that table's own constants. Use
 * the c_guildLvl constants on these rows: a matching ending does not make two constants the same
 * key.
 */
export interface c_guildLvl {
  readonly [c.c_guildLvl_id]: number;
  readonly [c.c_guildLvl_name]?: number;
  readonly [c.c_guildLvl_props]?: Pairs;
  /**
   * Named like a count but typed as Pairs, so it can't be compared with a number or incremented
   * directly.
   */
  readonly [c.c_guildLvl_ennobleCount]?: Pairs;
  readonly [c.c_guildLvl_guildExp]?: number;
  readonly [c.c_guildLvl_guildMan]?: number;
}

/**
 * Here numbers serve as column names: 1 to 19, then 99999, each an optional Numbers value. Access
 * stays typed when it goes through the constants, so code that walks the columns needs an explicit
 * list of them.
 */
export interface c_payInfo {
  readonly [c.c_payInfo_1]?: Numbers;
  readonly [c.c_payInfo_2]?: Numbers;
  readonly [c.c_payInfo_3]?: Numbers;
  readonly [c.c_payInfo_4]?: Numbers;
  readonly [c.c_payInfo_5]?: Numbers;
  readonly [c.c_payInfo_6]?: Numbers;
  readonly [c.c_payInfo_7]?: Numbers;
  readonly [c.c_payInfo_8]?: Numbers;
  readonly [c.c_payInfo_9]?: Numbers;
  readonly [c.c_payInfo_10]?: Numbers;
  readonly [c.c_payInfo_11]?: Numbers;
  readonly [c.c_payInfo_12]?: Numbers;
  readonly [c.c_payInfo_13]?: Numbers;
  readonly [c.c_payInfo_14]?: Numbers;
  readonly [c.c_payInfo_15]?: Numbers;
  readonly [c.c_payInfo_16]?: Numbers;
  readonly [c.c_payInfo_17]?: Numbers;
  readonly [c.c_payInfo_18]?: Numbers;
  readonly [c.c_payInfo_19]?: Numbers;
  /**
   * The numbering jumps from 19 to this one. A loop that counts from 1 to 19 never reaches it, and
   * one that counts all the way up asks for thousands of columns the type doesn't have.
   */
  readonly [c.c_payInfo_99999]?: Numbers;
  /**
   * Declared last but still the required key. Member order in an interface has no effect on the
   * type, so nothing may depend on the id coming first.
   */
  readonly [c.c_payInfo_id]: number;
}

/**
 * Describes a rank band by two bounds, whereas c_pvpRankReward has a single range number. A
 * function that picks a reward row for one table therefore can't be reused unchanged for the
 * other.
 */
export interface c_arenaRankReward {
  readonly [c.c_arenaRankReward_id]: number;
  readonly [c.c_arenaRankReward_name]?: number;
  /**
   * Start and end are separate optional numbers. The type doesn't say whether the end belongs to
   * the band, and that decides ties: with bands 1 to 10 and 10 to 20, rank 10 matches both if both
   * ends count.
   */
  readonly [c.c_arenaRankReward_rangeStart]?: number;
  readonly [c.c_arenaRankReward_rangeEnd]?: number;
  readonly [c.c_arenaRankReward_rewardId]?: number;
  readonly [c.c_arenaRankReward_gold]?: number;
  readonly [c.c_arenaRankReward_winPrestige]?: number;
  readonly [c.c_arenaRankReward_losePrestige]?: number;
  /**
   * The two reward columns are Pairs while the two prestige columns above are numbers, so a win
   * and a loss each have one value of either kind. Keep the win and lose constants apart; their
   * types match, and a swap compiles.
   */
  readonly [c.c_arenaRankReward_winReward]?: Pairs;
  readonly [c.c_arenaRankReward_loseReward]?: Pairs;
}

export interface t_itemBreak {
  readonly [c.t_itemBreak_id]: number;
  readonly [c.t_itemBreak_level]?: number;
  readonly [c.t_itemBreak_position]?: number;
  readonly [c.t_itemBreak_props]?: Pairs;
  readonly [c.t_itemBreak_combat]?: number;
  readonly [c.t_itemBreak_desc]?: number;
  /**
   * Arguments in a column of their own beside desc. Either may be present without the other, so a
   * row with desc and no desc_para is valid and must not be read as an argument list.
   */
  readonly [c.t_itemBreak_desc_para]?: TextArgs;
  readonly [c.t_itemBreak_skill]?: number;
}

/**
 * Type, star and lv are three independent numbers next to the id. The level column ends in lv
 * here, not lvl or level as in other tables, so a constant name can't be built from a fixed
 * pattern.
 */
export interface t_itemAngelDemon {
  readonly [c.t_itemAngelDemon_id]: number;
  readonly [c.t_itemAngelDemon_type]?: number;
  readonly [c.t_itemAngelDemon_star]?: number;
  readonly [c.t_itemAngelDemon_lv]?: number;
  readonly [c.t_itemAngelDemon_propertys]?: Pairs;
  readonly [c.t_itemAngelDemon_addition]?: number;
}

/**
 * Holds four groups of five columns: items, its para, gemId, effectType and effectPro. The table
 * is flat, so the groups are tied together only by the digit in the column name, and that digit is
 * not the same throughout a group.
 */
export interface c_gem {
  readonly [c.c_gem_id]: number;
  readonly [c.c_gem_itemID]?: number;
  readonly [c.c_gem_index]?: number;
  readonly [c.c_gem_count]?: number;
  readonly [c.c_gem_gemLvl]?: number;
  readonly [c.c_gem_items1]?: number;
  readonly [c.c_gem_items1_para]?: TextArgs;
  /**
   * The gemId columns count from 0 while the others in the group count from 1. Group 1 is items1,
   * gemId0, effectType1 and effectPro1; group 3 is items3, gemId2, effectType3 and effectPro3.
   * Using one index for all five columns pairs a gem id with the wrong effect.
   */
  readonly [c.c_gem_gemId0]?: number;
  readonly [c.c_gem_effectType1]?: number;
  readonly [c.c_gem_effectPro1]?: number;
  readonly [c.c_gem_items2]?: number;
  readonly [c.c_gem_items2_para]?: TextArgs;
  readonly [c.c_gem_gemId1]?: number;
  readonly [c.c_gem_effectType2]?: number;
  readonly [c.c_gem_effectPro2]?: number;
  readonly [c.c_gem_items3]?: number;
  readonly [c.c_gem_items3_para]?: TextArgs;
  readonly [c.c_gem_gemId2]?: number;
  readonly [c.c_gem_effectType3]?: number;
  readonly [c.c_gem_effectPro3]?: number;
  readonly [c.c_gem_items4]?: number;
  readonly [c.c_gem_items4_para]?: TextArgs;
  /**
   * With gemId3 the fourth group is complete, so an index of 4 for gemId has no column even though
   * items4 exists.
   */
  readonly [c.c_gem_gemId3]?: number;
  readonly [c.c_gem_effectType4]?: number;
  readonly [c.c_gem_effectPro4]?: number;
}

/**
 * A flat recipe row: four numbered reqItems columns, each with a reqCount of the same number,
 * beside the two columns reqJinbi and reqExploit.
 */
export interface c_compound {
  readonly [c.c_compound_id]: number;
  readonly [c.c_compound_name]?: number;
  readonly [c.c_compound_reqJinbi]?: number;
  readonly [c.c_compound_reqExploit]?: number;
  readonly [c.c_compound_needLvl]?: number;
  /**
   * Plural in name but a single number. It goes with reqCount1, and the type does not force both
   * to be present. An item without its count gives NaN when multiplied, and NaN makes every >=
   * test false, so an ownership check would fail silently.
   */
  readonly [c.c_compound_reqItems1]?: number;
  readonly [c.c_compound_reqCount1]?: number;
  readonly [c.c_compound_reqItems2]?: number;
  readonly [c.c_compound_reqCount2]?: number;
  readonly [c.c_compound_reqItems3]?: number;
  readonly [c.c_compound_reqCount3]?: number;
  readonly [c.c_compound_reqItems4]?: number;
  readonly [c.c_compound_reqCount4]?: number;
}

/**
 * Sender name, title and content are numbers here, whereas explain is a string. A helper that
 * handles the first three as numbers can't be given explain.
 */
export interface c_mail {
  readonly [c.c_mail_id]: number;
  readonly [c.c_mail_type]?: number;
  readonly [c.c_mail_fromName]?: number;
  readonly [c.c_mail_title]?: number;
  readonly [c.c_mail_content]?: number;
  /**
   * This column and delHours below name different units, so their numbers can't be compared as
   * they stand. Going by those names, 2 here matches 48 there.
   */
  readonly [c.c_mail_expireDays]?: number;
  readonly [c.c_mail_delHours]?: number;
  readonly [c.c_mail_explain]?: string;
}

/**
 * Name and note each have a para column of type TextArgs. Keep each para with its own text: both
 * have the same type, so passing note_para along with the name compiles.
 */
export interface c_task {
  readonly [c.c_task_id]: number;
  readonly [c.c_task_name]?: number;
  readonly [c.c_task_name_para]?: TextArgs;
  readonly [c.c_task_note]?: number;
  readonly [c.c_task_note_para]?: TextArgs;
  /**
   * Two type columns stand side by side, taskType and cTaskType. Both are optional numbers, so the
   * compiler can't tell when a switch is made on the wrong one.
   */
  readonly [c.c_task_taskType]?: number;
  readonly [c.c_task_cTaskType]?: number;
  readonly [c.c_task_targetValue]?: number;
  readonly [c.c_task_rewardId]?: number;
  /**
   * A list of numbers, as are the uiLink columns of c_guildGrown and t_gainWay, so one handler can
   * take all three. In c_chatSys, jump is a string and does not fit it.
   */
  readonly [c.c_task_uiLink]?: Numbers;
  /**
   * May be a number or a string. Convert it to one form before using it as a cache key, because 5
   * and '5' are different keys in a Map or Set though they build the same text.
   */
  readonly [c.c_task_icon]?: number | string;
  readonly [c.c_task_showLvl]?: number;
  readonly [c.c_task_priority]?: number;
  readonly [c.c_task_guideId]?: number;
}

/**
 * Groups several task ids under one row with a reward of its own. The ids are bare numbers: the
 * type doesn't tie them to any table, so an id with no matching row is found only when the lookup
 * returns nothing.
 */
export interface c_entrust {
  readonly [c.c_entrust_id]: number;
  readonly [c.c_entrust_title]?: number;
  readonly [c.c_entrust_describe]?: number;
  readonly [c.c_entrust_taskIds]?: Numbers;
  readonly [c.c_entrust_rewardId]?: number;
  readonly [c.c_entrust_icon]?: number | string;
  readonly [c.c_entrust_banner]?: number | string;
}

/**
 * The three name parts are optional one by one. Joining an absent part with + writes the word into
 * the result: undefined + 'a' is 'undefineda'. Filter out the gaps before picking a random part.
 */
export interface c_nameData {
  readonly [c.c_nameData_id]: number;
  readonly [c.c_nameData_firstName]?: string;
  readonly [c.c_nameData_maleName]?: string;
  readonly [c.c_nameData_femaleName]?: string;
}

export interface c_pvpRankReward {
  readonly [c.c_pvpRankReward_id]: number;
  readonly [c.c_pvpRankReward_name]?: number;
  readonly [c.c_pvpRankReward_name_para]?: TextArgs;
  /**
   * One number, not a pair of bounds as in c_arenaRankReward. By itself it can mark only one edge
   * of a band, so the other edge has to come from elsewhere.
   */
  readonly [c.c_pvpRankReward_range]?: number;
  readonly [c.c_pvpRankReward_gold]?: number;
  readonly [c.c_pvpRankReward_diamond]?: number;
  readonly [c.c_pvpRankReward_starStone]?: number;
  readonly [c.c_pvpRankReward_items]?: Pairs;
}

/**
 * The required items are Numbers here, while t_medalLvl types its reqItems as Pairs. A shared cost
 * check has to tell the two shapes apart.
 */
export interface c_realm {
  readonly [c.c_realm_id]: number;
  readonly [c.c_realm_name]?: number;
  readonly [c.c_realm_name_para]?: TextArgs;
  readonly [c.c_realm_reqItems]?: Numbers;
  readonly [c.c_realm_propertys]?: Pairs;
}

/**
 * Keeps its own id and a separate payId. Both are numbers, so passing one where the other is meant
 * goes unnoticed by the compiler. Name and desc each have their own TextArgs column.
 */
export interface c_recharge {
  readonly [c.c_recharge_id]: number;
  readonly [c.c_recharge_name]?: number;
  readonly [c.c_recharge_name_para]?: TextArgs;
  readonly [c.c_recharge_type]?: number;
  readonly [c.c_recharge_diamond]?: number;
  readonly [c.c_recharge_payId]?: number;
  /**
   * Cost here and oldPrice further down are independent optional numbers. A discount worked out as
   * oldPrice minus cost is NaN when either is absent, so check both before showing one.
   */
  readonly [c.c_recharge_cost]?: number;
  readonly [c.c_recharge_first]?: number;
  readonly [c.c_recharge_extra]?: number;
  readonly [c.c_recharge_daily]?: number;
  readonly [c.c_recharge_desc]?: number;
  readonly [c.c_recharge_desc_para]?: TextArgs;
  readonly [c.c_recharge_visible]?: number;
  readonly [c.c_recharge_index]?: number;
  readonly [c.c_recharge_eventIcon]?: number | string;
  readonly [c.c_recharge_displayId]?: number;
  readonly [c.c_recharge_isTreble]?: number;
  readonly [c.c_recharge_dscore]?: number;
  readonly [c.c_recharge_items]?: Pairs;
  readonly [c.c_recharge_oldPrice]?: number;
  /**
   * Typed as the general Cell, unlike t_paTaTreasury, whose exData is Pairs. The same ending
   * doesn't promise the same shape, so each needs its own handling.
   */
  readonly [c.c_recharge_exData]?: Cell;
  readonly [c.c_recharge_lottery]?: number;
  readonly [c.c_recharge_guildGiftBox]?: number;
  readonly [c.c_recharge_worthDiamond]?: number;
}

/**
 * One bundle of amounts plus items. The amounts are optional one by one, so adding up several
 * bundles needs a default of 0 for each absent column, or a single gap turns the total into NaN.
 */
export interface c_reward {
  readonly [c.c_reward_id]: number;
  readonly [c.c_reward_exp]?: number;
  readonly [c.c_reward_gold]?: number;
  readonly [c.c_reward_diamond]?: number;
  readonly [c.c_reward_prestige]?: number;
  readonly [c.c_reward_activity]?: number;
  /**
   * The sole column in this module of type Counts. Helpers written for the Pairs item columns of
   * other tables don't automatically accept it.
   */
  readonly [c.c_reward_rewardItems]?: Counts;
}

/**
 * A wide row of numbers keyed by id. As every column has the same type, picking the wrong constant
 * still compiles, and only the resulting value shows the mistake.
 */
export interface c_vip {
  readonly [c.c_vip_id]: number;
  readonly [c.c_vip_score]?: number;
  readonly [c.c_vip_itemId]?: number;
  /**
   * Several columns come in twos, a plain count and one prefixed with buy: equipCount with
   * buyEquipCount, bossCount with buyBossCount, realmCount with buyRealmCount. The pattern has
   * gaps: guildFbCount has no buy column, and buyLingyunCount has no plain one. Code that derives
   * one name from the other breaks there.
   */
  readonly [c.c_vip_equipCount]?: number;
  readonly [c.c_vip_buyEquipCount]?: number;
  readonly [c.c_vip_bossCount]?: number;
  readonly [c.c_vip_buyBossCount]?: number;
  readonly [c.c_vip_realmCount]?: number;
  readonly [c.c_vip_buyRealmCount]?: number;
  readonly [c.c_vip_guildFbCount]?: number;
  readonly [c.c_vip_buyLingyunCount]?: number;
  readonly [c.c_vip_skipFight]?: number;
  readonly [c.c_vip_autoSmelt]?: number;
  readonly [c.c_vip_autoPkOut]?: number;
  readonly [c.c_vip_guildBoss]?: number;
  /**
   * Six such pairs follow with the suffixes V10, V14, V17, V19, V7 and V21. V7 comes after V19, so
   * declaration order is not numeric order, and the numbers between them have no columns.
   */
  readonly [c.c_vip_copyCountV10]?: number;
  readonly [c.c_vip_buyCopyCountV10]?: number;
  readonly [c.c_vip_copyCountV14]?: number;
  readonly [c.c_vip_buyCopyCountV14]?: number;
  readonly [c.c_vip_copyCountV17]?: number;
  readonly [c.c_vip_buyCopyCountV17]?: number;
  readonly [c.c_vip_copyCountV19]?: number;
  readonly [c.c_vip_buyCopyCountV19]?: number;
  readonly [c.c_vip_copyCountV7]?: number;
  readonly [c.c_vip_buyCopyCountV7]?: number;
  readonly [c.c_vip_copyCountV21]?: number;
  readonly [c.c_vip_buyCopyCountV21]?: number;
  readonly [c.c_vip_addEquipBag]?: number;
  readonly [c.c_vip_redEnvelopeCount]?: number;
  readonly [c.c_vip_openingCount]?: number;
  readonly [c.c_vip_coffersBuild]?: number;
  readonly [c.c_vip_coffersBuff]?: number;
  readonly [c.c_vip_kingOp]?: number;
  readonly [c.c_vip_bossBackRes]?: number;
  readonly [c.c_vip_isLock]?: number;
  readonly [c.c_vip_worldCount]?: number;
  readonly [c.c_vip_guildCount]?: number;
  readonly [c.c_vip_bossAutoFight]?: number;
  readonly [c.c_vip_copyBossAutoFight]?: number;
  readonly [c.c_vip_isPickAct]?: number;
  readonly [c.c_vip_isWipeMore]?: number;
  readonly [c.c_vip_wipeCount]?: number;
  /**
   * The numbered columns start at 2 and end at 4. A loop from 1 finds no openRole1, so the first
   * role has to be handled apart from this table.
   */
  readonly [c.c_vip_openRole2]?: number;
  readonly [c.c_vip_openRole3]?: number;
  readonly [c.c_vip_openRole4]?: number;
  readonly [c.c_vip_buzhen]?: number;
  readonly [c.c_vip_paTaTreasuryCount]?: number;
  readonly [c.c_vip_buyPaTaTreasuryCount]?: number;
  /**
   * The underscore belongs to the column name. Splitting the constant at its last underscore would
   * give the column buy, which isn't one, so names should not be taken apart that way.
   */
  readonly [c.c_vip_power_buy]?: number;
}

/**
 * A buff row that has several base columns with a matching Add column beside them. Base and
 * addition are both optional, so each needs its own default before they are combined.
 */
export interface t_buff {
  readonly [c.t_buff_id]: number;
  readonly [c.t_buff_name]?: number;
  readonly [c.t_buff_note]?: number;
  readonly [c.t_buff_state]?: number;
  /**
   * Spelled liftTime here and lifeTimeAdd in the next column; likewise effectValue is followed by
   * effectValeAdd. Use the constants exactly as written, since appending Add to the first name
   * doesn't give the second.
   */
  readonly [c.t_buff_liftTime]?: number;
  readonly [c.t_buff_lifeTimeAdd]?: number;
  readonly [c.t_buff_effectValue]?: number;
  readonly [c.t_buff_effectValeAdd]?: number;
  /**
   * May be a string as well as a number, though its neighbours are plain numbers. Narrow it with
   * typeof before using it as a numeric id.
   */
  readonly [c.t_buff_propertyID]?: number | string;
  readonly [c.t_buff_baseValue1]?: number;
  readonly [c.t_buff_linerScale]?: number;
  readonly [c.t_buff_quadraticScale]?: number;
  readonly [c.t_buff_channel]?: number;
  readonly [c.t_buff_overlap]?: number;
  readonly [c.t_buff_disBuffChannel]?: number;
  readonly [c.t_buff_cleanChannel]?: number;
  readonly [c.t_buff_specialEffect]?: number;
  readonly [c.t_buff_targetColor]?: number;
  readonly [c.t_buff_effectRes]?: number;
  readonly [c.t_buff_effectPos]?: number;
}

export interface t_copy {
  readonly [c.t_copy_id]: number;
  readonly [c.t_copy_name]?: number;
  /**
   * A plain number in this table. The name_para of t_item is TextArgs, that of t_skill is Numbers
   * and that of t_employ is a string, so formatting code must look at which table it is serving.
   */
  readonly [c.t_copy_name_para]?: number;
  readonly [c.t_copy_displayID]?: number;
  readonly [c.t_copy_type]?: number;
  /**
   * The count may be a string, while monsterTotal below is a list of numbers. Adding to the string
   * form joins text: '3' + 1 is '31'. Narrow or convert before doing sums.
   */
  readonly [c.t_copy_monsterCount]?: number | string;
  readonly [c.t_copy_monsterTotal]?: Numbers;
  readonly [c.t_copy_bossID]?: number;
  readonly [c.t_copy_loot]?: number;
  readonly [c.t_copy_bossLoot]?: number;
  readonly [c.t_copy_lootDisplay]?: number | string;
  readonly [c.t_copy_cond]?: Pairs;
  readonly [c.t_copy_friend]?: number | string;
  readonly [c.t_copy_icon]?: number | string;
  readonly [c.t_copy_randMonsters]?: Numbers;
  readonly [c.t_copy_power]?: number;
  readonly [c.t_copy_monsterRow]?: Numbers;
}

/**
 * A loot row that combines money, items and references to further loot. The Pairs columns exItems,
 * lootChildIds, randCounts and showItems share one type, so the compiler can't tell when one is
 * read in place of another.
 */
export interface t_copyLoot {
  readonly [c.t_copyLoot_id]: number;
  readonly [c.t_copyLoot_name]?: number;
  readonly [c.t_copyLoot_exItems]?: Pairs;
  /**
   * Minimum and maximum are optional separately and not ordered by the type. In a roll such as min
   * + r * (max - min), one missing bound makes the result NaN; with 10 and 20 and r at 0.5 it
   * gives 15.
   */
  readonly [c.t_copyLoot_moneyMin]?: number;
  readonly [c.t_copyLoot_moneyMax]?: number;
  readonly [c.t_copyLoot_diamond]?: number;
  readonly [c.t_copyLoot_moneyProbability]?: number;
  /**
   * In spite of the ending Ids this is Pairs, not a flat list like taskIds in c_entrust. Looping
   * over it as bare ids would take a whole entry for an id.
   */
  readonly [c.t_copyLoot_lootChildIds]?: Pairs;
  readonly [c.t_copyLoot_randCounts]?: Pairs;
  readonly [c.t_copyLoot_showItems]?: Pairs;
}

/**
 * Two item columns of the same type, items and items2, each of which may be absent. Code that
 * needs the full contents must read both.
 */
export interface t_copyLootChild {
  readonly [c.t_copyLootChild_id]: number;
  readonly [c.t_copyLootChild_name]?: number;
  readonly [c.t_copyLootChild_items]?: Pairs;
  readonly [c.t_copyLootChild_items2]?: Pairs;
}

/**
 * The general item row. Its icon, dropId and para columns are not plain numbers, so they need
 * handling apart from the long run of numeric columns.
 */
export interface t_item {
  readonly [c.t_item_id]: number;
  readonly [c.t_item_name]?: number;
  readonly [c.t_item_name_para]?: TextArgs;
  readonly [c.t_item_note]?: number;
  readonly [c.t_item_note_para]?: TextArgs;
  readonly [c.t_item_iconId]?: number | string;
  /**
   * Three level-like columns follow one another: itemLvl, level and magicLvl. All are optional
   * numbers, so a requirement check against the wrong one compiles.
   */
  readonly [c.t_item_itemLvl]?: number;
  readonly [c.t_item_level]?: number;
  readonly [c.t_item_magicLvl]?: number;
  readonly [c.t_item_devilEnergy]?: number;
  readonly [c.t_item_color]?: number;
  readonly [c.t_item_type]?: number;
  readonly [c.t_item_bagTag]?: number;
  readonly [c.t_item_count]?: number;
  readonly [c.t_item_price]?: number;
  /**
   * Singular in name but a Pairs value, so it can't be used directly as an id in a lookup.
   */
  readonly [c.t_item_dropId]?: Pairs;
  readonly [c.t_item_isLoot]?: number;
  readonly [c.t_item_lootType]?: number;
  readonly [c.t_item_rareLevel]?: number;
  readonly [c.t_item_isRare]?: number;
}

/**
 * Two output columns, create and create2, are both Pairs, while the input needItems is Numbers.
 * Inputs and outputs therefore can't go through the same item routine without a conversion.
 */
export interface t_itemLogic {
  readonly [c.t_itemLogic_id]: number;
  readonly [c.t_itemLogic_type]?: number;
  readonly [c.t_itemLogic_chestType]?: number;
  readonly [c.t_itemLogic_create]?: Pairs;
  readonly [c.t_itemLogic_num]?: number;
  /**
   * Numbers here, but Pairs under the same ending in t_heroStar, t_talismanLvl and c_starSoul.
   * Check the table before reusing a cost function.
   */
  readonly [c.t_itemLogic_needItems]?: Numbers;
  readonly [c.t_itemLogic_create2]?: Pairs;
}

/**
 * Mixes single values with Pairs columns. Of the columns that speak of properties, propertys and
 * fixProp are Pairs, while slotStrengthProperty, propValue and randomPro are numbers.
 */
export interface t_itemEquip {
  readonly [c.t_itemEquip_id]: number;
  readonly [c.t_itemEquip_name]?: number;
  readonly [c.t_itemEquip_job]?: number;
  readonly [c.t_itemEquip_type]?: number;
  readonly [c.t_itemEquip_displayID]?: number | string;
  readonly [c.t_itemEquip_slotStrengthProperty]?: number;
  readonly [c.t_itemEquip_propValue]?: number;
  readonly [c.t_itemEquip_propertys]?: Pairs;
  readonly [c.t_itemEquip_randomRate]?: number;
  readonly [c.t_itemEquip_randomPro]?: number;
  readonly [c.t_itemEquip_fixProp]?: Pairs;
  readonly [c.t_itemEquip_isUp]?: number;
  /**
   * This and the other is columns are numbers, not booleans. Another isRare exists in t_item under
   * its own constant, so the two rows can hold different answers for the same id.
   */
  readonly [c.t_itemEquip_isRare]?: number;
  readonly [c.t_itemEquip_isSuper]?: number;
  readonly [c.t_itemEquip_gradeBase]?: number;
  readonly [c.t_itemEquip_isLocked]?: number;
  readonly [c.t_itemEquip_isSacred]?: number;
  readonly [c.t_itemEquip_addition]?: number;
}

/**
 * The property values are Pairs, and compoundId is a bare number that the type does not link to
 * any row. Test the result of a lookup made with it before using that result.
 */
export interface t_itemRealm {
  readonly [c.t_itemRealm_id]: number;
  readonly [c.t_itemRealm_name]?: number;
  readonly [c.t_itemRealm_propertys]?: Pairs;
  readonly [c.t_itemRealm_compoundId]?: number;
}

export interface t_monster {
  readonly [c.t_monster_id]: number;
  readonly [c.t_monster_name]?: number;
  readonly [c.t_monster_displayID]?: number;
  readonly [c.t_monster_attackType]?: number;
  readonly [c.t_monster_maxHp]?: number;
  readonly [c.t_monster_attack]?: number;
  /**
   * Spelled with an s in this table, while magicDefence next to it and the defence columns of
   * c_lvl and t_wing have a c. Code that copies stats by a shared ending misses this one.
   */
  readonly [c.t_monster_defense]?: number;
  readonly [c.t_monster_magicDefence]?: number;
  readonly [c.t_monster_hit]?: number;
  readonly [c.t_monster_dodge]?: number;
  readonly [c.t_monster_critical]?: number;
  readonly [c.t_monster_disCritical]?: number;
  readonly [c.t_monster_damageIncrease]?: number;
  readonly [c.t_monster_damageDecrease]?: number;
  readonly [c.t_monster_benumbPro]?: number;
  /**
   * Goes by the spelling disBenyumbPro, although the column above is benumbPro. Adding dis to the
   * first name does not yield this constant.
   */
  readonly [c.t_monster_disBenyumbPro]?: number;
  /**
   * Typed as the general Cell, not as a list like skillIds or effectsId, so it can't be assumed to
   * have list methods without narrowing.
   */
  readonly [c.t_monster_immunity]?: Cell;
  readonly [c.t_monster_moveSpeed]?: number;
  readonly [c.t_monster_attackTime]?: number;
  readonly [c.t_monster_skillIds]?: Numbers;
  readonly [c.t_monster_effectsId]?: Numbers;
  readonly [c.t_monster_seeDistance]?: number;
  readonly [c.t_monster_userExp]?: number;
  readonly [c.t_monster_level]?: number;
  readonly [c.t_monster_scale]?: number;
  readonly [c.t_monster_combat]?: number;
  readonly [c.t_monster_magicLvl]?: number;
  readonly [c.t_monster_strategy]?: number;
  readonly [c.t_monster_danger]?: Numbers;
  readonly [c.t_monster_range]?: number;
  readonly [c.t_monster_effectOffset]?: Numbers;
}

/**
 * Level and star are separate columns, so neither alone need identify a row; the id does. The four
 * attributes at the end are plain numbers, not a Pairs column as in t_itemRealm.
 */
export interface t_wing {
  readonly [c.t_wing_id]: number;
  readonly [c.t_wing_name]?: number;
  readonly [c.t_wing_level]?: number;
  readonly [c.t_wing_star]?: number;
  readonly [c.t_wing_iconId]?: number | string;
  readonly [c.t_wing_displayID]?: number | string;
  readonly [c.t_wing_needExp]?: number;
  readonly [c.t_wing_attack]?: number;
  readonly [c.t_wing_maxHp]?: number;
  readonly [c.t_wing_defence]?: number;
  readonly [c.t_wing_magicDefence]?: number;
}

export interface t_wingStrength {
  readonly [c.t_wingStrength_id]: number;
  readonly [c.t_wingStrength_lvl]?: number;
  readonly [c.t_wingStrength_needWingLvl]?: number;
  readonly [c.t_wingStrength_attack]?: number;
  readonly [c.t_wingStrength_defence]?: number;
  readonly [c.t_wingStrength_maxHp]?: number;
  readonly [c.t_wingStrength_magicDefence]?: number;
  readonly [c.t_wingStrength_consume]?: number;
  /**
   * Chances for success, demotion and critical are three separate optional numbers. The type gives
   * no scale, so a value of 1 can't be taken to mean certainty. Note successPro here against
   * succeedPro in t_strengthRefine.
   */
  readonly [c.t_wingStrength_successPro]?: number;
  readonly [c.t_wingStrength_demotePro]?: number;
  readonly [c.t_wingStrength_critPro]?: number;
}

/**
 * The widest spread of value kinds in one place: numbers, number lists, unions and a string.
 * Effects, buffs and summoned monsters are referred to by value, and the type doesn't check that
 * the target exists.
 */
export interface t_skill {
  readonly [c.t_skill_id]: number;
  readonly [c.t_skill_name]?: number;
  readonly [c.t_skill_name_para]?: Numbers;
  readonly [c.t_skill_desc]?: number;
  readonly [c.t_skill_canExtends]?: number;
  readonly [c.t_skill_effect]?: number;
  readonly [c.t_skill_cd]?: number;
  readonly [c.t_skill_firstCD]?: number;
  readonly [c.t_skill_special]?: number;
  readonly [c.t_skill_attackDistance]?: number;
  readonly [c.t_skill_priority]?: number;
  readonly [c.t_skill_targetType]?: number;
  readonly [c.t_skill_effectRadius]?: number;
  readonly [c.t_skill_damage]?: number;
  readonly [c.t_skill_pushType]?: number;
  readonly [c.t_skill_pushDistance]?: number;
  readonly [c.t_skill_casterPositionType]?: number;
  /**
   * Can be a string as well as a number, while callMonsterID right after it is a number only. One
   * lookup can't serve both without narrowing this one.
   */
  readonly [c.t_skill_buffID]?: number | string;
  readonly [c.t_skill_callMonsterID]?: number;
  readonly [c.t_skill_callMonsterNum]?: number;
  /**
   * Damage has three scale columns, A, B and C, whereas pushDistance has a single one,
   * pushDistanceScaleA, at the end of the row. A formula shared by both must not ask for B and C
   * on the push side.
   */
  readonly [c.t_skill_damageScaleA]?: number;
  readonly [c.t_skill_damageScaleB]?: number;
  readonly [c.t_skill_damageScaleC]?: number;
  readonly [c.t_skill_sound]?: number | string;
  readonly [c.t_skill_shockFrame]?: number;
  readonly [c.t_skill_castAction]?: number;
  readonly [c.t_skill_combat]?: number;
  readonly [c.t_skill_actionTime]?: number;
  readonly [c.t_skill_casterEffect]?: number;
  readonly [c.t_skill_targetEffect]?: number;
  readonly [c.t_skill_flyEffect]?: number;
  readonly [c.t_skill_beHittedEffect]?: number;
  readonly [c.t_skill_icon]?: number | string;
  readonly [c.t_skill_skillOrder]?: number;
  /**
   * String only, in spite of the ending skillId, which is a number in t_talismanStar and
   * t_heroStar. Strict comparison with a numeric id is false, as in '30' === 30, so convert first.
   */
  readonly [c.t_skill_affixSkillId]?: string;
  readonly [c.t_skill_skillSrobability]?: number;
  readonly [c.t_skill_skillType]?: number;
  readonly [c.t_skill_pushDistanceScaleA]?: number;
}

export interface t_hero {
  readonly [c.t_hero_id]: number;
  readonly [c.t_hero_name]?: number;
  readonly [c.t_hero_note]?: number;
  readonly [c.t_hero_job]?: number;
  /**
   * String only here; it is a number in t_monster and a union in t_wing and t_itemEquip. Code
   * shared between heroes and monsters must accept both kinds.
   */
  readonly [c.t_hero_displayID]?: string;
  readonly [c.t_hero_title]?: number;
  readonly [c.t_hero_describe]?: number;
  readonly [c.t_hero_attackType]?: number;
  readonly [c.t_hero_moveSpeed]?: number;
  readonly [c.t_hero_attackInterval]?: number;
  readonly [c.t_hero_skillIds]?: Numbers;
  /**
   * A second skill list of the same type as skillIds. Either may be absent, so spreading one into
   * an array without a default throws on undefined.
   */
  readonly [c.t_hero_skillIds2]?: Numbers;
  /**
   * The s of star is lower case in this constant. Property names are case-sensitive, so
   * talismanStar would not match it.
   */
  readonly [c.t_hero_talismanstar]?: number;
  readonly [c.t_hero_addons]?: Cell;
  readonly [c.t_hero_heroGiftId]?: number;
  readonly [c.t_hero_order]?: number;
  readonly [c.t_hero_getType]?: number;
  /**
   * Typed as Cell, while getType before it is a number. The type doesn't link the two, so the
   * compiler can't tell which form of target goes with which kind.
   */
  readonly [c.t_hero_getTarget]?: Cell;
  readonly [c.t_hero_getDesc]?: number;
}

export interface c_shop {
  readonly [c.c_shop_id]: number;
  readonly [c.c_shop_type]?: number;
  readonly [c.c_shop_itemId]?: number;
  readonly [c.c_shop_itemNum]?: number;
  /**
   * Three level columns, needLvl, endLvl and buyLvl, each optional. An absent endLvl does not act
   * as no limit in a plain test, because 80 <= undefined is false; give it an explicit meaning
   * first.
   */
  readonly [c.c_shop_needLvl]?: number;
  readonly [c.c_shop_endLvl]?: number;
  readonly [c.c_shop_buyLvl]?: number;
  readonly [c.c_shop_limit]?: number;
  readonly [c.c_shop_currencyType]?: number;
  readonly [c.c_shop_price]?: number;
  readonly [c.c_shop_discount]?: number;
  readonly [c.c_shop_rate]?: number;
  readonly [c.c_shop_order]?: number;
  readonly [c.c_shop_banner]?: number | string;
  readonly [c.c_shop_shareDiamond]?: number;
  readonly [c.c_shop_oldPrice]?: number;
}

/**
 * Looked up by a numeric id, though system is a string. The help text itself is a number here, so
 * it is not ready to display.
 */
export interface c_help {
  readonly [c.c_help_id]: number;
  readonly [c.c_help_system]?: string;
  readonly [c.c_help_helpText]?: number;
}

/**
 * The columns type, subType and arg are all optional numbers, so a handler that switches on type
 * and then subType needs a branch for undefined at each step.
 */
export interface c_chatSys {
  readonly [c.c_chatSys_id]: number;
  readonly [c.c_chatSys_type]?: number;
  readonly [c.c_chatSys_subType]?: number;
  readonly [c.c_chatSys_arg]?: number;
  readonly [c.c_chatSys_text]?: number;
  readonly [c.c_chatSys_showType]?: number;
  readonly [c.c_chatSys_jump]?: string;
}

export interface c_guildAct {
  readonly [c.c_guildAct_id]: number;
  readonly [c.c_guildAct_name]?: number;
  readonly [c.c_guildAct_type]?: number;
  readonly [c.c_guildAct_act]?: number;
  readonly [c.c_guildAct_num]?: number;
  readonly [c.c_guildAct_gold]?: number;
  readonly [c.c_guildAct_actCount]?: number;
  readonly [c.c_guildAct_icon]?: number | string;
  readonly [c.c_guildAct_fuli]?: number;
  readonly [c.c_guildAct_seniority]?: number;
  readonly [c.c_guildAct_cost]?: number;
}

/**
 * The props column is a number in this table but Pairs in c_guildLvl and t_itemBreak, so code that
 * loops over props elsewhere does not work on these rows.
 */
export interface c_guildEnnoble {
  readonly [c.c_guildEnnoble_id]: number;
  readonly [c.c_guildEnnoble_ennobleGuildLvlCfg]?: number;
  readonly [c.c_guildEnnoble_ennobleLvlCfg]?: number;
  readonly [c.c_guildEnnoble_props]?: number;
}

export interface t_inheritedEquip {
  readonly [c.t_inheritedEquip_id]: number;
  /**
   * Optional, so a walk from row to row must stop when it is undefined. The type doesn't rule out
   * a value with no matching row or one that leads back, so the walk should also end on a failed
   * lookup.
   */
  readonly [c.t_inheritedEquip_nextId]?: number;
  readonly [c.t_inheritedEquip_num]?: number;
  readonly [c.t_inheritedEquip_isInit]?: number;
}

/**
 * A boss row whose opening rule is spread over several columns: isOpen, week, startTime, endTime
 * and the level limits. Each is optional by itself, so an absent one must be given a meaning
 * before the checks are combined.
 */
export interface c_bossParameter {
  readonly [c.c_bossParameter_id]: number;
  readonly [c.c_bossParameter_isOpen]?: number;
  readonly [c.c_bossParameter_week]?: Numbers;
  readonly [c.c_bossParameter_displayId]?: number | string;
  readonly [c.c_bossParameter_copyId]?: number;
  readonly [c.c_bossParameter_repeat]?: number;
  readonly [c.c_bossParameter_openLvl]?: number;
  readonly [c.c_bossParameter_fightLvl]?: number;
  readonly [c.c_bossParameter_maxLvl]?: number;
  readonly [c.c_bossParameter_summonCd]?: number;
  readonly [c.c_bossParameter_summonCost]?: number;
  /**
   * Four numbered rank columns here, but ten in c_bossCSWorld. A loop limit taken from that table
   * asks for columns these rows don't have.
   */
  readonly [c.c_bossParameter_rankAward1]?: Pairs;
  readonly [c.c_bossParameter_rankAward2]?: Pairs;
  readonly [c.c_bossParameter_rankAward3]?: Pairs;
  readonly [c.c_bossParameter_rankAward4]?: Pairs;
  readonly [c.c_bossParameter_summonAward]?: Pairs;
  readonly [c.c_bossParameter_guildAward]?: Pairs;
  readonly [c.c_bossParameter_lastShotAward]?: Pairs;
  readonly [c.c_bossParameter_awardDesc]?: number;
  readonly [c.c_bossParameter_goldRate]?: number;
  readonly [c.c_bossParameter_timeLimit]?: number;
  readonly [c.c_bossParameter_isLimit]?: number;
  /**
   * Start and end are strings in this table, Pairs for the startTime of c_bossOther and Numbers in
   * c_bossCSWorld. One time parser can't serve the three boss tables unless it branches on the
   * shape.
   */
  readonly [c.c_bossParameter_startTime]?: string;
  readonly [c.c_bossParameter_endTime]?: string;
  readonly [c.c_bossParameter_showOnHoliday]?: number;
  readonly [c.c_bossParameter_sort]?: number;
}

export interface t_otherBuff {
  readonly [c.t_otherBuff_id]: number;
  readonly [c.t_otherBuff_name]?: number;
  readonly [c.t_otherBuff_type]?: number;
  readonly [c.t_otherBuff_addHurt]?: number;
  readonly [c.t_otherBuff_conTime]?: number;
  readonly [c.t_otherBuff_icon]?: number | string;
  readonly [c.t_otherBuff_effect]?: number | string;
}

/**
 * Besides the id it has rebirthLvl, lvl and limitLvl, three numbers that are easily mixed up
 * because their types agree.
 */
export interface t_rebirth {
  readonly [c.t_rebirth_id]: number;
  readonly [c.t_rebirth_rebirthLvl]?: number;
  readonly [c.t_rebirth_name]?: string;
  readonly [c.t_rebirth_lvl]?: number;
  readonly [c.t_rebirth_limitLvl]?: number;
  readonly [c.t_rebirth_exp]?: number;
  readonly [c.t_rebirth_maxHpTemp]?: number;
  readonly [c.t_rebirth_attackTemp]?: number;
  readonly [c.t_rebirth_defenceTemp]?: number;
  readonly [c.t_rebirth_magicDefenceTemp]?: number;
  readonly [c.t_rebirth_hitTemp]?: number;
  readonly [c.t_rebirth_dodgeTemp]?: number;
  readonly [c.t_rebirth_criticalTemp]?: number;
  readonly [c.t_rebirth_disCriticalTemp]?: number;
  readonly [c.t_rebirth_describe]?: number;
  /**
   * Scale columns exist for maxHp and attack alone, while the Temp columns cover eight attributes.
   * Code that looks for a scale beside each Temp needs a fallback for the other six.
   */
  readonly [c.t_rebirth_maxHpScale]?: number;
  readonly [c.t_rebirth_attackScale]?: number;
}

export interface t_medal {
  readonly [c.t_medal_id]: number;
  readonly [c.t_medal_name]?: number;
  readonly [c.t_medal_propertys]?: Pairs;
  readonly [c.t_medal_iconId]?: number;
  /**
   * A union of number and string, though iconId and chatIconId in the same row are numbers. A
   * function typed for the other two rejects this one.
   */
  readonly [c.t_medal_staIconId]?: number | string;
  readonly [c.t_medal_text]?: number;
  readonly [c.t_medal_grade]?: number;
  readonly [c.t_medal_chatIconId]?: number;
  readonly [c.t_medal_time]?: number;
  readonly [c.t_medal_outputWay]?: number;
  /**
   * Spelled isAchivement, and metalType below is likewise not medalType. Both must be written as
   * they stand to match the constants.
   */
  readonly [c.t_medal_isAchivement]?: number;
  readonly [c.t_medal_lootArg]?: number;
  readonly [c.t_medal_metalType]?: number;
  readonly [c.t_medal_lootType]?: number;
  readonly [c.t_medal_targetValue]?: number;
  readonly [c.t_medal_isLoop]?: number;
  readonly [c.t_medal_cupValue]?: number;
  readonly [c.t_medal_posY]?: number;
}

export interface t_medalLvl {
  readonly [c.t_medalLvl_id]: number;
  readonly [c.t_medalLvl_lvl]?: number;
  readonly [c.t_medalLvl_reqItems]?: Pairs;
  readonly [c.t_medalLvl_strengthPro]?: number;
}

/**
 * Keyed by lvl with no id column. The column needStrLvl is a different level from that key, and
 * both are numbers, so look rows up by lvl alone.
 */
export interface t_strengthRefine {
  readonly [c.t_strengthRefine_lvl]: number;
  readonly [c.t_strengthRefine_needStrLvl]?: number;
  readonly [c.t_strengthRefine_consumeStr]?: number;
  readonly [c.t_strengthRefine_consumeGold]?: number;
  readonly [c.t_strengthRefine_strAddition]?: number;
  readonly [c.t_strengthRefine_succeedPro]?: number;
  readonly [c.t_strengthRefine_demotePro]?: number;
  readonly [c.t_strengthRefine_critPro]?: number;
}

/**
 * Also keyed by lvl. The columns fall into two sets by prefix, adv and trea, each with a needed
 * level, a chance and costs. The sets are not mirror images: treaCosGenqi has no adv partner, and
 * only trea has a Pairs column for properties.
 */
export interface c_demonLotus {
  readonly [c.c_demonLotus_lvl]: number;
  readonly [c.c_demonLotus_advNeedLvl]?: number;
  readonly [c.c_demonLotus_expcAccLimit]?: number;
  readonly [c.c_demonLotus_genqiAccLimit]?: number;
  readonly [c.c_demonLotus_expOutput]?: number;
  readonly [c.c_demonLotus_advSucceedPro]?: number;
  readonly [c.c_demonLotus_advCosLotus]?: number;
  readonly [c.c_demonLotus_treaNeedUserLvl]?: number;
  readonly [c.c_demonLotus_treaSucceedPro]?: number;
  readonly [c.c_demonLotus_treaCosGenqi]?: number;
  readonly [c.c_demonLotus_treaCosLotus]?: number;
  readonly [c.c_demonLotus_treaPropertys]?: Pairs;
}

export interface c_genuineQi {
  readonly [c.c_genuineQi_lvl]: number;
  readonly [c.c_genuineQi_recovery]?: number;
  readonly [c.c_genuineQi_genuLimit]?: number;
}

/**
 * Has two skill columns and two description columns, each pair with equal types. The compiler
 * can't tell skillId from skillId2, or desc from skillDesc, so a swap shows up only in use.
 */
export interface c_heartStunt {
  readonly [c.c_heartStunt_id]: number;
  readonly [c.c_heartStunt_name]?: number;
  readonly [c.c_heartStunt_skillId]?: number;
  readonly [c.c_heartStunt_skillId2]?: number;
  readonly [c.c_heartStunt_series]?: number;
  readonly [c.c_heartStunt_layer]?: number;
  readonly [c.c_heartStunt_desc]?: number;
  readonly [c.c_heartStunt_skillDesc]?: number;
}

export interface c_heartStuntLvl {
  readonly [c.c_heartStuntLvl_lvl]: number;
  readonly [c.c_heartStuntLvl_succeedPro]?: number;
  readonly [c.c_heartStuntLvl_cosGenqi]?: number;
  readonly [c.c_heartStuntLvl_cosGold]?: number;
  /**
   * A number list here, but a string under the same ending in t_achieve. Code written for one
   * can't read the other.
   */
  readonly [c.c_heartStuntLvl_addProperty]?: Numbers;
}

/**
 * The required key is the VIP level, and a row names its copies as a list. A level without a row
 * gives no list at all, so treat a failed lookup apart from an empty list.
 */
export interface c_vipCopy {
  readonly [c.c_vipCopy_vipLvl]: number;
  readonly [c.c_vipCopy_copyIds]?: Numbers;
  readonly [c.c_vipCopy_name]?: number;
  readonly [c.c_vipCopy_lootDesc]?: number;
  readonly [c.c_vipCopy_openWeek]?: Numbers;
  readonly [c.c_vipCopy_openDesc]?: number;
}

export interface t_guildCopy {
  readonly [c.t_guildCopy_id]: number;
  readonly [c.t_guildCopy_name]?: number;
  readonly [c.t_guildCopy_openLvl]?: number;
  readonly [c.t_guildCopy_award]?: Pairs;
  readonly [c.t_guildCopy_section]?: Numbers;
  /**
   * Constants in this table contain underscores inside the column name, as sub_title_icon does
   * too. The table prefix is t_guildCopy; what follows it belongs to the column as a whole.
   */
  readonly [c.t_guildCopy_title_icon]?: number | string;
  readonly [c.t_guildCopy_bg]?: number | string;
  readonly [c.t_guildCopy_sub_title_icon]?: number | string;
}

/**
 * Keyed by bossId, with copyId as an optional reference. Finding the bosses of one copy therefore
 * means filtering the rows by copyId; a direct lookup with a copy id would use the wrong key.
 */
export interface t_guildCopyBoss {
  readonly [c.t_guildCopyBoss_bossId]: number;
  readonly [c.t_guildCopyBoss_copyId]?: number;
  readonly [c.t_guildCopyBoss_award]?: Pairs;
  readonly [c.t_guildCopyBoss_lastShotAward]?: Pairs;
}

/**
 * Both items and sells are Pairs, one beside the other. Exchanging them compiles, so check the
 * direction of the trade wherever the two are passed together.
 */
export interface t_sellItem {
  readonly [c.t_sellItem_id]: number;
  readonly [c.t_sellItem_name]?: number;
  readonly [c.t_sellItem_note]?: number;
  readonly [c.t_sellItem_items]?: Pairs;
  readonly [c.t_sellItem_sells]?: Pairs;
}

export interface t_treasure {
  readonly [c.t_treasure_id]: number;
  readonly [c.t_treasure_items]?: Pairs;
  readonly [c.t_treasure_guardTime]?: number;
}

/**
 * Keyed by copyId, not id. Three columns, award, treasury and exData, share the type Pairs, so
 * only the constant name keeps them apart.
 */
export interface t_paTaTreasury {
  readonly [c.t_paTaTreasury_copyId]: number;
  readonly [c.t_paTaTreasury_displayId]?: number;
  readonly [c.t_paTaTreasury_award]?: Pairs;
  readonly [c.t_paTaTreasury_preview]?: number;
  readonly [c.t_paTaTreasury_treasury]?: Pairs;
  readonly [c.t_paTaTreasury_troHorLamp]?: number;
  readonly [c.t_paTaTreasury_exData]?: Pairs;
}

export interface t_talisman {
  readonly [c.t_talisman_id]: number;
  readonly [c.t_talisman_name]?: number;
  readonly [c.t_talisman_job]?: number;
  readonly [c.t_talisman_iconId]?: number;
  readonly [c.t_talisman_effectId]?: number | string;
  readonly [c.t_talisman_imgId]?: number | string;
  readonly [c.t_talisman_sEffect]?: number;
  readonly [c.t_talisman_atStart]?: number;
  readonly [c.t_talisman_atEnd]?: number;
  /**
   * A Cell here, while t_talismanRes types its resonance as Numbers. The two can't be exchanged
   * without a check of the shape.
   */
  readonly [c.t_talisman_resonance]?: Cell;
  readonly [c.t_talisman_compound]?: Cell;
  readonly [c.t_talisman_desc]?: number;
  readonly [c.t_talisman_skillStar]?: number;
  readonly [c.t_talisman_isOpen]?: number;
  readonly [c.t_talisman_topProp]?: string;
  readonly [c.t_talisman_showOrder]?: number;
}

export interface t_talismanLvl {
  readonly [c.t_talismanLvl_id]: number;
  readonly [c.t_talismanLvl_lvl]?: number;
  readonly [c.t_talismanLvl_userLv]?: number;
  readonly [c.t_talismanLvl_propertys]?: Pairs;
  readonly [c.t_talismanLvl_needItems]?: Pairs;
  readonly [c.t_talismanLvl_starLimit]?: number;
}

export interface t_talismanRes {
  readonly [c.t_talismanRes_id]: number;
  readonly [c.t_talismanRes_name]?: number;
  readonly [c.t_talismanRes_desc]?: number;
  readonly [c.t_talismanRes_resonance]?: Numbers;
  readonly [c.t_talismanRes_type]?: number;
  readonly [c.t_talismanRes_extraPro]?: Pairs;
}

/**
 * The two para columns differ within one row: name_para is a string and desc_para is Numbers. A
 * single formatter has to accept both, or each needs its own call.
 */
export interface t_talismanSkill {
  readonly [c.t_talismanSkill_id]: number;
  readonly [c.t_talismanSkill_name]?: number;
  readonly [c.t_talismanSkill_name_para]?: string;
  readonly [c.t_talismanSkill_desc]?: number;
  readonly [c.t_talismanSkill_desc_para]?: Numbers;
  readonly [c.t_talismanSkill_icon]?: number;
  readonly [c.t_talismanSkill_type]?: number;
  readonly [c.t_talismanSkill_effect]?: Pairs;
}

export interface t_talismanStar {
  readonly [c.t_talismanStar_id]: number;
  readonly [c.t_talismanStar_aptitude]?: number;
  readonly [c.t_talismanStar_needItems]?: Pairs;
  readonly [c.t_talismanStar_skillId]?: number;
  readonly [c.t_talismanStar_getPro]?: number;
}

/**
 * Has the columns of t_talismanStar except aptitude, but under its own constants. A function meant
 * for both has to take the constants as parameters, since the keys come from different tables.
 */
export interface t_heroStar {
  readonly [c.t_heroStar_id]: number;
  readonly [c.t_heroStar_needItems]?: Pairs;
  readonly [c.t_heroStar_skillId]?: number;
  readonly [c.t_heroStar_getPro]?: number;
}

export interface t_employ {
  readonly [c.t_employ_id]: number;
  readonly [c.t_employ_name]?: number;
  readonly [c.t_employ_name_para]?: string;
  readonly [c.t_employ_heroIds]?: Numbers;
  readonly [c.t_employ_quality]?: number;
  readonly [c.t_employ_costDiamond]?: number;
  readonly [c.t_employ_costGold]?: number;
  /**
   * Separate optional weights for gold and diamond. In a weighted draw the total comes first, and
   * an absent weight makes it NaN, so default to 0. With weights 3 and 1 the first is drawn in 3
   * of 4 cases on average.
   */
  readonly [c.t_employ_goldWeight]?: number;
  readonly [c.t_employ_diamondWeight]?: number;
  readonly [c.t_employ_exploreBaseTime]?: number;
  readonly [c.t_employ_minExplore]?: number;
  readonly [c.t_employ_maxExplore]?: number;
  readonly [c.t_employ_exploreSucc]?: number;
  /**
   * Item columns come as items, items2 and items3, plus extItems. The first has no digit, so a
   * name built as items plus an index from 1 misses it.
   */
  readonly [c.t_employ_items]?: Pairs;
  readonly [c.t_employ_items2]?: Pairs;
  readonly [c.t_employ_items3]?: Pairs;
  readonly [c.t_employ_extItems]?: Pairs;
}

/**
 * One wide row serves many settings, and apart from the id everything is optional. Code that
 * handles one kind of boss should test the columns it needs and not infer them from the type
 * column, since the interface doesn't link the two.
 */
export interface c_bossOther {
  readonly [c.c_bossOther_id]: number;
  readonly [c.c_bossOther_mapId]?: number;
  readonly [c.c_bossOther_type]?: number;
  readonly [c.c_bossOther_cond]?: Pairs;
  readonly [c.c_bossOther_award]?: Pairs;
  readonly [c.c_bossOther_ownAward]?: Pairs;
  readonly [c.c_bossOther_expAward]?: number;
  readonly [c.c_bossOther_alive]?: number;
  readonly [c.c_bossOther_refreshInterval]?: number;
  readonly [c.c_bossOther_sort]?: number;
  /**
   * The boss position is Numbers while pos just below is Pairs. The names are close but the shapes
   * differ, so they can't be read by the same code.
   */
  readonly [c.c_bossOther_bossPos]?: Numbers;
  readonly [c.c_bossOther_pos]?: Pairs;
  readonly [c.c_bossOther_showItems]?: Pairs;
  readonly [c.c_bossOther_groupId]?: number;
  readonly [c.c_bossOther_groupName]?: number;
  readonly [c.c_bossOther_groupChildName]?: number;
  readonly [c.c_bossOther_chest]?: Numbers;
  readonly [c.c_bossOther_chestPos]?: Pairs;
  readonly [c.c_bossOther_chestRefreshCD]?: number;
  /**
   * RewardOwner and RewardPartake begin with a capital R, unlike the other columns of this row.
   * Case counts in the constant's name.
   */
  readonly [c.c_bossOther_RewardOwner]?: Pairs;
  readonly [c.c_bossOther_RewardPartake]?: Pairs;
  readonly [c.c_bossOther_copyName]?: number;
  readonly [c.c_bossOther_littleMonster]?: number | string;
  readonly [c.c_bossOther_synopsis]?: number;
  readonly [c.c_bossOther_synopsisPart2]?: number;
  readonly [c.c_bossOther_monsterGroup]?: Pairs;
  /**
   * Separate from monsterGroup although both are Pairs. If they are matched by index, nothing in
   * the type keeps them equally long, and a shorter position list yields undefined for the last
   * groups.
   */
  readonly [c.c_bossOther_monsterGroupPos]?: Pairs;
  readonly [c.c_bossOther_refreshMonsterTime]?: Numbers;
  readonly [c.c_bossOther_cooperateCopyTime]?: number;
  readonly [c.c_bossOther_nextCopy]?: number;
  readonly [c.c_bossOther_startTime]?: Pairs;
  readonly [c.c_bossOther_fightTime]?: number;
  readonly [c.c_bossOther_multipleFightLimit]?: number;
  readonly [c.c_bossOther_score]?: number;
}

export interface c_bossCSWorld {
  readonly [c.c_bossCSWorld_id]: number;
  readonly [c.c_bossCSWorld_displayId]?: number;
  readonly [c.c_bossCSWorld_mapId]?: number;
  readonly [c.c_bossCSWorld_type]?: number;
  readonly [c.c_bossCSWorld_cond]?: Pairs;
  readonly [c.c_bossCSWorld_alive]?: number;
  readonly [c.c_bossCSWorld_bossPos]?: Numbers;
  readonly [c.c_bossCSWorld_pos]?: Pairs;
  readonly [c.c_bossCSWorld_skills]?: Numbers;
  /**
   * Ten rank columns follow, each optional. To find the award for a rank through the constants,
   * map the rank to its constant in a list; rank 1 is then index 0 and rank 10 is index 9.
   */
  readonly [c.c_bossCSWorld_rankAward1]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward2]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward3]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward4]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward5]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward6]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward7]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward8]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward9]?: Pairs;
  readonly [c.c_bossCSWorld_rankAward10]?: Pairs;
  readonly [c.c_bossCSWorld_lastShotAward]?: Pairs;
  /**
   * Singular in name but a list of numbers, so comparing it with one recharge id by === is never
   * true. Test for membership instead.
   */
  readonly [c.c_bossCSWorld_rechargeId]?: Numbers;
  /**
   * The guild columns end in 1st, 2nd and 3rd, unlike the bare digits of rankAward, so the two
   * sets can't share one rule for building names.
   */
  readonly [c.c_bossCSWorld_guildAward1st]?: Pairs;
  readonly [c.c_bossCSWorld_guildAward2nd]?: Pairs;
  readonly [c.c_bossCSWorld_guildAward3rd]?: Pairs;
  readonly [c.c_bossCSWorld_luckyAward]?: Pairs;
  readonly [c.c_bossCSWorld_lastLuckyAward]?: Pairs;
  readonly [c.c_bossCSWorld_startTime]?: Numbers;
  readonly [c.c_bossCSWorld_endTime]?: Numbers;
}

export interface t_achieve {
  readonly [c.t_achieve_id]: number;
  readonly [c.t_achieve_achieveLvl]?: number;
  readonly [c.t_achieve_lvl]?: number;
  readonly [c.t_achieve_name]?: number;
  readonly [c.t_achieve_exp]?: number;
  readonly [c.t_achieve_maxHpTemp]?: number;
  readonly [c.t_achieve_attackTemp]?: number;
  readonly [c.t_achieve_defenceTemp]?: number;
  readonly [c.t_achieve_magicDefenceTemp]?: number;
  readonly [c.t_achieve_hitTemp]?: number;
  readonly [c.t_achieve_dodgeTemp]?: number;
  readonly [c.t_achieve_criticalTemp]?: number;
  readonly [c.t_achieve_disCriticalTemp]?: number;
  readonly [c.t_achieve_star]?: number;
  /**
   * Text in this table, so it has to be parsed before its content can be added to the numeric Temp
   * columns above.
   */
  readonly [c.t_achieve_addProperty]?: string;
  readonly [c.t_achieve_skillId]?: number;
}

/**
 * Has the Temp columns for hit, dodge, critical and disCritical. The other four from t_rebirth,
 * maxHp to magicDefence, are in t_junxian. A routine that sums all eight must default the ones a
 * table lacks.
 */
export interface t_cyb {
  readonly [c.t_cyb_id]: number;
  readonly [c.t_cyb_exp]?: number;
  readonly [c.t_cyb_hitTemp]?: number;
  readonly [c.t_cyb_dodgeTemp]?: number;
  readonly [c.t_cyb_criticalTemp]?: number;
  readonly [c.t_cyb_disCriticalTemp]?: number;
  readonly [c.t_cyb_effect]?: Pairs;
}

export interface t_junxian {
  readonly [c.t_junxian_id]: number;
  readonly [c.t_junxian_name]?: number;
  readonly [c.t_junxian_name_para]?: TextArgs;
  readonly [c.t_junxian_exp]?: number;
  readonly [c.t_junxian_maxHpTemp]?: number;
  readonly [c.t_junxian_attackTemp]?: number;
  readonly [c.t_junxian_defenceTemp]?: number;
  readonly [c.t_junxian_magicDefenceTemp]?: number;
  readonly [c.t_junxian_effect]?: Pairs;
  readonly [c.t_junxian_icon]?: number | string;
  readonly [c.t_junxian_picBg]?: number | string;
}

export interface c_guildGift {
  readonly [c.c_guildGift_id]: number;
  readonly [c.c_guildGift_name]?: number;
  readonly [c.c_guildGift_type]?: number;
  readonly [c.c_guildGift_targetValue]?: number;
  readonly [c.c_guildGift_desc]?: number;
  readonly [c.c_guildGift_targetDesc]?: number;
  /**
   * Belongs to targetDesc. The columns name and desc have no para in this table, so these
   * arguments must not be applied to them.
   */
  readonly [c.c_guildGift_targetDesc_para]?: TextArgs;
  readonly [c.c_guildGift_worth]?: number;
  readonly [c.c_guildGift_rewardId]?: number;
  readonly [c.c_guildGift_seniority]?: number;
  readonly [c.c_guildGift_icon]?: number | string;
}

/**
 * Close to c_guildAct in layout, but with hyd and hydCount where that table has act and actCount.
 * Its level column is openlv, all in lower case.
 */
export interface c_guildGrown {
  readonly [c.c_guildGrown_id]: number;
  readonly [c.c_guildGrown_name]?: number;
  readonly [c.c_guildGrown_type]?: number;
  readonly [c.c_guildGrown_hyd]?: number;
  readonly [c.c_guildGrown_num]?: number;
  readonly [c.c_guildGrown_gold]?: number;
  readonly [c.c_guildGrown_hydCount]?: number;
  readonly [c.c_guildGrown_icon]?: number | string;
  readonly [c.c_guildGrown_uiLink]?: Numbers;
  readonly [c.c_guildGrown_seniority]?: number;
  readonly [c.c_guildGrown_openlv]?: number;
}

/**
 * Starts with the same four columns as t_inheritedEquip, then adds effect, icon and costValue. The
 * optional nextId again means a walk ends where it is undefined.
 */
export interface t_holyEquip {
  readonly [c.t_holyEquip_id]: number;
  readonly [c.t_holyEquip_nextId]?: number;
  readonly [c.t_holyEquip_num]?: number;
  readonly [c.t_holyEquip_isInit]?: number;
  readonly [c.t_holyEquip_effect]?: number | string;
  readonly [c.t_holyEquip_icon]?: number | string;
  readonly [c.t_holyEquip_costValue]?: number;
}

export interface t_holyStrength {
  readonly [c.t_holyStrength_id]: number;
  readonly [c.t_holyStrength_lvl]?: number;
  /**
   * Only attack and maxHp have a Temp column beside the plain one; the other six attributes have
   * the plain column alone. Reading both forms for each attribute would look for constants that
   * don't exist.
   */
  readonly [c.t_holyStrength_attackTemp]?: number;
  readonly [c.t_holyStrength_attack]?: number;
  readonly [c.t_holyStrength_defence]?: number;
  readonly [c.t_holyStrength_critical]?: number;
  readonly [c.t_holyStrength_hit]?: number;
  readonly [c.t_holyStrength_maxHpTemp]?: number;
  readonly [c.t_holyStrength_maxHp]?: number;
  readonly [c.t_holyStrength_magicDefence]?: number;
  readonly [c.t_holyStrength_disCritical]?: number;
  readonly [c.t_holyStrength_dodge]?: number;
  readonly [c.t_holyStrength_badgeExp]?: number;
  readonly [c.t_holyStrength_codeExp]?: number;
  /**
   * Six picture columns in two sets, prefixed hz and fd, each with a small icon, a big icon and an
   * effect. All are unions of number and string, so one loader can take them once it accepts both.
   */
  readonly [c.t_holyStrength_hzSmallIcon]?: number | string;
  readonly [c.t_holyStrength_hzBigIcon]?: number | string;
  readonly [c.t_holyStrength_hzEffect]?: number | string;
  readonly [c.t_holyStrength_fdSmallIcon]?: number | string;
  readonly [c.t_holyStrength_fdBigIcon]?: number | string;
  readonly [c.t_holyStrength_fdEffect]?: number | string;
}

export interface t_holyResonance {
  readonly [c.t_holyResonance_id]: number;
  readonly [c.t_holyResonance_name]?: number;
  /**
   * The digits 2, 4 and 6 are part of the column names, so a loop in steps of 1 asks for
   * resonance3 and finds nothing. These are Pairs, while the numbered skill columns of t_affixRes
   * are Numbers.
   */
  readonly [c.t_holyResonance_resonance2]?: Pairs;
  readonly [c.t_holyResonance_resonance4]?: Pairs;
  readonly [c.t_holyResonance_resonance6]?: Pairs;
}

/**
 * Offers two ways onward: nextId with needItems and nextStarId with starNeedItems. Keep each
 * target with its own cost; the cost columns have the same type, so crossing them compiles.
 */
export interface t_angelDemonEquip {
  readonly [c.t_angelDemonEquip_id]: number;
  readonly [c.t_angelDemonEquip_nextId]?: number;
  readonly [c.t_angelDemonEquip_needItems]?: Pairs;
  readonly [c.t_angelDemonEquip_nextStarId]?: number;
  readonly [c.t_angelDemonEquip_starNeedItems]?: Pairs;
}

/**
 * The skill column is a list although its name is singular. The jpg and jif columns are unions
 * here, whereas t_elfWaking has jpg as a number only.
 */
export interface t_collector {
  readonly [c.t_collector_id]: number;
  readonly [c.t_collector_rebirthLvl]?: number;
  readonly [c.t_collector_name]?: number;
  readonly [c.t_collector_exp]?: number;
  readonly [c.t_collector_propertys]?: Pairs;
  readonly [c.t_collector_skill]?: Numbers;
  readonly [c.t_collector_jpg]?: number | string;
  readonly [c.t_collector_jif]?: number | string;
}

export interface t_itemAttribute {
  readonly [c.t_itemAttribute_id]: number;
  readonly [c.t_itemAttribute_name]?: number;
  readonly [c.t_itemAttribute_type]?: number;
  readonly [c.t_itemAttribute_propertys]?: Pairs;
  readonly [c.t_itemAttribute_addition]?: number;
  readonly [c.t_itemAttribute_limit]?: number;
}

export interface t_heroGift {
  readonly [c.t_heroGift_id]: number;
  readonly [c.t_heroGift_level]?: number;
  /**
   * Spelled properties here and in t_heroPledge, against propertys elsewhere. The value type is
   * Pairs in both spellings, so the content can be handled alike once the right constant is used.
   */
  readonly [c.t_heroGift_properties]?: Pairs;
  readonly [c.t_heroGift_heroId]?: number;
  readonly [c.t_heroGift_cost]?: Pairs;
  readonly [c.t_heroGift_nextId]?: number;
}

export interface t_heroPledge {
  readonly [c.t_heroPledge_id]: number;
  readonly [c.t_heroPledge_properties]?: Pairs;
  readonly [c.t_heroPledge_cost]?: Pairs;
  readonly [c.t_heroPledge_level]?: number;
}

export interface t_heroTask {
  readonly [c.t_heroTask_id]: number;
  readonly [c.t_heroTask_heroId]?: number;
  readonly [c.t_heroTask_type]?: number;
  readonly [c.t_heroTask_index]?: number;
  readonly [c.t_heroTask_target]?: number;
  /**
   * The reward stands in the row itself as Pairs. In c_task the row has a numeric rewardId
   * instead, so collecting a reward takes a different path for each table.
   */
  readonly [c.t_heroTask_reward]?: Pairs;
  readonly [c.t_heroTask_title]?: number;
  readonly [c.t_heroTask_biography]?: number;
  readonly [c.t_heroTask_desc]?: number;
  readonly [c.t_heroTask_desc_para]?: TextArgs;
}

/**
 * A level chain: nextId leads on, and needItems and propertys are both Pairs in the same row.
 * Passing the cost where the bonus is meant compiles, so keep the constants apart.
 */
export interface c_starSoul {
  readonly [c.c_starSoul_id]: number;
  readonly [c.c_starSoul_nextId]?: number;
  readonly [c.c_starSoul_type]?: number;
  readonly [c.c_starSoul_lvl]?: number;
  readonly [c.c_starSoul_needItems]?: Pairs;
  readonly [c.c_starSoul_propertys]?: Pairs;
}

/**
 * Holds reqExp and minExp, two optional numbers whose relation the type doesn't state. Neither can
 * be derived from the other here, so read the one that is needed.
 */
export interface t_magicLvl {
  readonly [c.t_magicLvl_id]: number;
  readonly [c.t_magicLvl_reqExp]?: number;
  readonly [c.t_magicLvl_mPropPoint]?: number;
  readonly [c.t_magicLvl_minExp]?: number;
}

export interface t_magicBook {
  readonly [c.t_magicBook_id]: number;
  readonly [c.t_magicBook_type]?: number;
  readonly [c.t_magicBook_lvl]?: number;
  /**
   * The columns usedPoint and needPoint sit together with equal types. Subtracting one from the
   * other in the wrong order changes the sign and raises no error.
   */
  readonly [c.t_magicBook_usedPoint]?: number;
  readonly [c.t_magicBook_needPoint]?: number;
  readonly [c.t_magicBook_propertys]?: Pairs;
  readonly [c.t_magicBook_nextId]?: number;
}

export interface t_elfWaking {
  readonly [c.t_elfWaking_id]: number;
  readonly [c.t_elfWaking_name]?: number;
  readonly [c.t_elfWaking_target]?: Numbers;
  readonly [c.t_elfWaking_reqItems]?: Numbers;
  readonly [c.t_elfWaking_inbornIcon]?: number | string;
  /**
   * Pairs here, Numbers in c_bossCSWorld and a single number in t_magicKing. The shared ending
   * skills says nothing about the shape.
   */
  readonly [c.t_elfWaking_skills]?: Pairs;
  readonly [c.t_elfWaking_icon]?: number | string;
  readonly [c.t_elfWaking_jpg]?: number;
  readonly [c.t_elfWaking_jif]?: number | string;
}

export interface t_elfWakingLvl {
  readonly [c.t_elfWakingLvl_id]: number;
  readonly [c.t_elfWakingLvl_lvl]?: number;
  /**
   * A number list, while cost is Pairs in t_heroGift and a single number in c_guildAct. Choose the
   * handler by table.
   */
  readonly [c.t_elfWakingLvl_cost]?: Numbers;
  readonly [c.t_elfWakingLvl_propertys]?: Pairs;
  readonly [c.t_elfWakingLvl_inborn]?: Numbers;
  readonly [c.t_elfWakingLvl_nextId]?: number;
}

/**
 * The spelling Conpound runs through the interface, its constants and the path in TableRows.
 * Changing it in one place alone breaks the match with the others.
 */
export interface t_talismanConpound {
  readonly [c.t_talismanConpound_id]: number;
  readonly [c.t_talismanConpound_obtainId]?: number;
  readonly [c.t_talismanConpound_reqItems]?: Numbers;
  readonly [c.t_talismanConpound_successPro]?: number;
  readonly [c.t_talismanConpound_isShow]?: number;
  readonly [c.t_talismanConpound_showOrder]?: number;
  readonly [c.t_talismanConpound_showCfg]?: Numbers;
}

export interface t_itemEquipEnchant {
  readonly [c.t_itemEquipEnchant_lvl]: number;
  /**
   * Weapon and clothes are Pairs, but the six slots below are plain numbers. A loop over all eight
   * slots gets a union and must tell the two apart before it adds anything.
   */
  readonly [c.t_itemEquipEnchant_weapon]?: Pairs;
  readonly [c.t_itemEquipEnchant_clothes]?: Pairs;
  readonly [c.t_itemEquipEnchant_bracelet1]?: number;
  readonly [c.t_itemEquipEnchant_ring1]?: number;
  readonly [c.t_itemEquipEnchant_ring2]?: number;
  readonly [c.t_itemEquipEnchant_bracelet2]?: number;
  readonly [c.t_itemEquipEnchant_helmet]?: number;
  readonly [c.t_itemEquipEnchant_necklace]?: number;
  readonly [c.t_itemEquipEnchant_needGold]?: number;
  readonly [c.t_itemEquipEnchant_needItem]?: number;
  readonly [c.t_itemEquipEnchant_successRate]?: number;
  /**
   * Three more levels stand near the key lvl: failLvl, equipLvlLimit and safeLvl. All are optional
   * numbers, so an absent failLvl must not be written back as the new level without a fallback.
   */
  readonly [c.t_itemEquipEnchant_failLvl]?: number;
  readonly [c.t_itemEquipEnchant_avertDrop]?: number;
  readonly [c.t_itemEquipEnchant_equipLvlLimit]?: number;
  readonly [c.t_itemEquipEnchant_safeLvl]?: number;
}

export interface c_infiniteMaze {
  readonly [c.c_infiniteMaze_id]: number;
  readonly [c.c_infiniteMaze_items]?: Pairs;
  readonly [c.c_infiniteMaze_doorType]?: number;
  /**
   * Three numbered rates with no scale or fixed sum in the type. To draw by them, divide by their
   * actual total: with 50, 30 and 20 that is 100, and a roll of 60 falls to the second.
   */
  readonly [c.c_infiniteMaze_rate1]?: number;
  readonly [c.c_infiniteMaze_rate2]?: number;
  readonly [c.c_infiniteMaze_rate3]?: number;
  readonly [c.c_infiniteMaze_minLvl]?: number;
  readonly [c.c_infiniteMaze_maxLvl]?: number;
  readonly [c.c_infiniteMaze_needItems]?: Pairs;
  readonly [c.c_infiniteMaze_successRate]?: number;
  readonly [c.c_infiniteMaze_successScore]?: number;
  readonly [c.c_infiniteMaze_failScore]?: number;
}

export interface t_affix {
  readonly [c.t_affix_id]: number;
  readonly [c.t_affix_name]?: number;
  readonly [c.t_affix_note]?: number;
  readonly [c.t_affix_job]?: number;
  readonly [c.t_affix_affixResId]?: number;
  readonly [c.t_affix_color]?: number;
  readonly [c.t_affix_propertys]?: Pairs;
  /**
   * A list of numbers in spite of the singular name, so it can't be compared directly with an
   * owned amount.
   */
  readonly [c.t_affix_itemNum]?: Numbers;
  readonly [c.t_affix_energy]?: number;
}

export interface t_affixRes {
  readonly [c.t_affixRes_id]: number;
  readonly [c.t_affixRes_name]?: number;
  readonly [c.t_affixRes_iconId]?: number | string;
  readonly [c.t_affixRes_needAffixes]?: Numbers;
  /**
   * The digits 2, 5 and 8 name the columns and are not evenly spaced from 1. If read as
   * thresholds, test from 8 downwards, so that the highest one reached is found first.
   */
  readonly [c.t_affixRes_skill2]?: Numbers;
  readonly [c.t_affixRes_skill5]?: Numbers;
  readonly [c.t_affixRes_skill8]?: Numbers;
}

export interface t_magicKing {
  readonly [c.t_magicKing_id]: number;
  readonly [c.t_magicKing_name]?: number;
  readonly [c.t_magicKing_job]?: number;
  readonly [c.t_magicKing_iconId]?: number | string;
  readonly [c.t_magicKing_jpg1]?: number | string;
  readonly [c.t_magicKing_jpg2]?: number | string;
  readonly [c.t_magicKing_reqItems]?: Numbers;
  readonly [c.t_magicKing_limit]?: number;
  readonly [c.t_magicKing_initAffixes]?: Numbers;
  readonly [c.t_magicKing_skills]?: number;
}

export interface t_magicKingLvl {
  readonly [c.t_magicKingLvl_id]: number;
  readonly [c.t_magicKingLvl_steps]?: number;
  readonly [c.t_magicKingLvl_star]?: number;
  readonly [c.t_magicKingLvl_limit]?: number;
  readonly [c.t_magicKingLvl_needExp]?: number;
  readonly [c.t_magicKingLvl_combat]?: number;
  /**
   * Pairs here, while damage in t_skill is a number, so the two can't be added without unpacking
   * this one.
   */
  readonly [c.t_magicKingLvl_damage]?: Pairs;
}

export interface c_fish {
  readonly [c.c_fish_id]: number;
  readonly [c.c_fish_itemId]?: number;
  readonly [c.c_fish_regionType]?: number;
  readonly [c.c_fish_fishType]?: number;
  readonly [c.c_fish_weight]?: number;
  /**
   * Spelled nornalBaitRate in the constant, next to goldBaitRate. Both rates and the weight above
   * are optional numbers, so each needs a default before a weighted draw.
   */
  readonly [c.c_fish_nornalBaitRate]?: number;
  readonly [c.c_fish_goldBaitRate]?: number;
  readonly [c.c_fish_picture]?: number | string;
}

export interface t_itemEquipSpirit {
  readonly [c.t_itemEquipSpirit_id]: number;
  readonly [c.t_itemEquipSpirit_spiritType]?: number;
  readonly [c.t_itemEquipSpirit_type]?: number;
  readonly [c.t_itemEquipSpirit_propertys]?: Pairs;
  /**
   * Three Pairs columns have nearly the same name: propertys, randomPropertys and propertysValue.
   * The compiler accepts any of them for another, so the constant has to be read with care.
   */
  readonly [c.t_itemEquipSpirit_randomPropertys]?: Pairs;
  readonly [c.t_itemEquipSpirit_propertysValue]?: Pairs;
  readonly [c.t_itemEquipSpirit_isLocked]?: number;
  readonly [c.t_itemEquipSpirit_items]?: Pairs;
}

export interface t_itemEquipSpiritRes {
  readonly [c.t_itemEquipSpiritRes_id]: number;
  readonly [c.t_itemEquipSpiritRes_spiritType]?: number;
  readonly [c.t_itemEquipSpiritRes_color]?: number;
  /**
   * The steps are 2, 4 and 6 here but 2, 5 and 8 in t_affixRes. A shared routine should take its
   * steps as a parameter.
   */
  readonly [c.t_itemEquipSpiritRes_skill2]?: Numbers;
  readonly [c.t_itemEquipSpiritRes_skill4]?: Numbers;
  readonly [c.t_itemEquipSpiritRes_skill6]?: Numbers;
}

export interface t_heroArms {
  readonly [c.t_heroArms_id]: number;
  readonly [c.t_heroArms_name]?: number;
  readonly [c.t_heroArms_namePic]?: number | string;
  readonly [c.t_heroArms_job]?: number;
  readonly [c.t_heroArms_heroId]?: number;
  /**
   * Numbers here and in t_heroArmsLvl, but Pairs in t_heroStar, so hero costs don't all have the
   * same shape.
   */
  readonly [c.t_heroArms_needItems]?: Numbers;
  readonly [c.t_heroArms_skillIcon]?: number | string;
  readonly [c.t_heroArms_iconId]?: number | string;
  readonly [c.t_heroArms_jpg]?: number | string;
  readonly [c.t_heroArms_displayID]?: number | string;
  readonly [c.t_heroArms_effects]?: number | string;
}

export interface t_heroArmsLvl {
  readonly [c.t_heroArmsLvl_id]: number;
  readonly [c.t_heroArmsLvl_lvl]?: number;
  readonly [c.t_heroArmsLvl_needItems]?: Numbers;
  readonly [c.t_heroArmsLvl_propertys]?: Pairs;
  /**
   * Same type as propertys above but a separate column. Adding up a level's effect from propertys
   * alone leaves these values out.
   */
  readonly [c.t_heroArmsLvl_skillPropertys]?: Pairs;
}

/**
 * The description column ends in des, not desc as in other tables, and is a number. The link is a
 * list of numbers that may be absent.
 */
export interface t_gainWay {
  readonly [c.t_gainWay_id]: number;
  readonly [c.t_gainWay_des]?: number;
  readonly [c.t_gainWay_uiLink]?: Numbers;
}

export interface t_effect {
  readonly [c.t_effect_id]: number;
  readonly [c.t_effect_interval]?: number;
  readonly [c.t_effect_centerX]?: number;
  readonly [c.t_effect_centerY]?: number;
  /**
   * Choose the default with care: row[c.t_effect_scale] || 1 turns a stored 0 into 1, whereas ?? 1
   * replaces only an absent value. The same applies to interval, where 0 and absent may need
   * different treatment.
   */
  readonly [c.t_effect_scale]?: number;
  readonly [c.t_effect_hitPos]?: number;
}

/** The row type of each table path. */
export interface TableRows {
  'shared/c_game.json': GameRow;
  'shared/c_sensitive.json': c_sensitive;
  'shared/c_lvl.json': c_lvl;
  'shared/c_msgCode.json': c_msgCode;
  'shared/c_open.json': c_open;
  'shared/c_guide.json': c_guide;
  'shared/c_guildLvl.json': c_guildLvl;
  'shared/c_payInfo.json': c_payInfo;
  'shared/c_arenaRankReward.json': c_arenaRankReward;
  'shared/t_itemBreak.json': t_itemBreak;
  'shared/t_itemAngelDemon.json': t_itemAngelDemon;
  'shared/c_gem.json': c_gem;
  'shared/c_compound.json': c_compound;
  'shared/c_mail.json': c_mail;
  'shared/c_task.json': c_task;
  'shared/c_entrust.json': c_entrust;
  'shared/c_nameData.json': c_nameData;
  'shared/c_pvpRankReward.json': c_pvpRankReward;
  'shared/c_realm.json': c_realm;
  'shared/c_recharge.json': c_recharge;
  'shared/c_reward.json': c_reward;
  'shared/c_vip.json': c_vip;
  'shared/t_buff.json': t_buff;
  'shared/t_copy.json': t_copy;
  'shared/t_copyLoot.json': t_copyLoot;
  'shared/t_copyLootChild.json': t_copyLootChild;
  'shared/t_item.json': t_item;
  'shared/t_itemLogic.json': t_itemLogic;
  'shared/t_itemEquip.json': t_itemEquip;
  'shared/t_itemRealm.json': t_itemRealm;
  'shared/t_monster.json': t_monster;
  'shared/t_wing.json': t_wing;
  'shared/t_wingStrength.json': t_wingStrength;
  'shared/t_skill.json': t_skill;
  'shared/t_hero.json': t_hero;
  'shared/c_shop.json': c_shop;
  'shared/c_help.json': c_help;
  'shared/c_chatSys.json': c_chatSys;
  'shared/c_guildAct.json': c_guildAct;
  'shared/c_guildEnnoble.json': c_guildEnnoble;
  'shared/t_inheritedEquip.json': t_inheritedEquip;
  'shared/c_bossParameter.json': c_bossParameter;
  'shared/t_otherBuff.json': t_otherBuff;
  'shared/t_rebirth.json': t_rebirth;
  'shared/t_medal.json': t_medal;
  'shared/t_medalLvl.json': t_medalLvl;
  'shared/t_strengthRefine.json': t_strengthRefine;
  'shared/c_demonLotus.json': c_demonLotus;
  'shared/c_genuineQi.json': c_genuineQi;
  'shared/c_heartStunt.json': c_heartStunt;
  'shared/c_heartStuntLvl.json': c_heartStuntLvl;
  'shared/c_vipCopy.json': c_vipCopy;
  'shared/t_guildCopy.json': t_guildCopy;
  'shared/t_guildCopyBoss.json': t_guildCopyBoss;
  'shared/t_sellItem.json': t_sellItem;
  'shared/t_treasure.json': t_treasure;
  'shared/t_paTaTreasury.json': t_paTaTreasury;
  'shared/t_talisman.json': t_talisman;
  'shared/t_talismanLvl.json': t_talismanLvl;
  'shared/t_talismanRes.json': t_talismanRes;
  'shared/t_talismanSkill.json': t_talismanSkill;
  'shared/t_talismanStar.json': t_talismanStar;
  'shared/t_heroStar.json': t_heroStar;
  'shared/t_employ.json': t_employ;
  'shared/c_bossOther.json': c_bossOther;
  'shared/c_bossCSWorld.json': c_bossCSWorld;
  'shared/t_achieve.json': t_achieve;
  'shared/t_cyb.json': t_cyb;
  'shared/t_junxian.json': t_junxian;
  'shared/c_guildGift.json': c_guildGift;
  'shared/c_guildGrown.json': c_guildGrown;
  'shared/t_holyEquip.json': t_holyEquip;
  'shared/t_holyStrength.json': t_holyStrength;
  'shared/t_holyResonance.json': t_holyResonance;
  'shared/t_angelDemonEquip.json': t_angelDemonEquip;
  'shared/t_collector.json': t_collector;
  'shared/t_itemAttribute.json': t_itemAttribute;
  'shared/t_heroGift.json': t_heroGift;
  'shared/t_heroPledge.json': t_heroPledge;
  'shared/t_heroTask.json': t_heroTask;
  'shared/c_starSoul.json': c_starSoul;
  'shared/t_magicLvl.json': t_magicLvl;
  'shared/t_magicBook.json': t_magicBook;
  'shared/t_elfWaking.json': t_elfWaking;
  'shared/t_elfWakingLvl.json': t_elfWakingLvl;
  'shared/t_talismanConpound.json': t_talismanConpound;
  'shared/t_itemEquipEnchant.json': t_itemEquipEnchant;
  'shared/c_infiniteMaze.json': c_infiniteMaze;
  'shared/t_affix.json': t_affix;
  'shared/t_affixRes.json': t_affixRes;
  'shared/t_magicKing.json': t_magicKing;
  'shared/t_magicKingLvl.json': t_magicKingLvl;
  'shared/c_fish.json': c_fish;
  'shared/t_itemEquipSpirit.json': t_itemEquipSpirit;
  'shared/t_itemEquipSpiritRes.json': t_itemEquipSpiritRes;
  'shared/t_heroArms.json': t_heroArms;
  'shared/t_heroArmsLvl.json': t_heroArmsLvl;
  'shared/t_gainWay.json': t_gainWay;
  'shared/t_effect.json': t_effect;
}
