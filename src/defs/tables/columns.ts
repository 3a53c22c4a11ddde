// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

/*
 * Paths and columns of the configuration tables. A column constant holds the column's letter;
 * its type is a symbol of its own, so that it only fits the rows of its own table.
 */

/** rows are lists, read by position from 0 */
export const cfg_c_game = 'shared/c_game.json';
export const c_game_id: unique symbol = 'A' as never;
export const c_game_key: unique symbol = 'B' as never;
export const c_game_func: unique symbol = 'C' as never;
export const c_game_memo: unique symbol = 'D' as never;
export const c_game_param0: unique symbol = 'E' as never;
export const c_game_param1: unique symbol = 'F' as never;
export const c_game_param2: unique symbol = 'G' as never;
export const c_game_param3: unique symbol = 'H' as never;
export const c_game_param4: unique symbol = 'I' as never;
export const c_game_param5: unique symbol = 'J' as never;
export const c_game_param6: unique symbol = 'K' as never;
export const c_game_param7: unique symbol = 'L' as never;
export const c_game_param8: unique symbol = 'M' as never;
export const c_game_param9: unique symbol = 'N' as never;
export const c_game_param10: unique symbol = 'O' as never;
export const c_game_param11: unique symbol = 'P' as never;
export const c_game_param12: unique symbol = 'Q' as never;
export const c_game_param13: unique symbol = 'R' as never;
export const c_game_param14: unique symbol = 'S' as never;
export const c_game_param15: unique symbol = 'T' as never;
export const c_game_param16: unique symbol = 'U' as never;
export const c_game_param17: unique symbol = 'V' as never;
export const c_game_param18: unique symbol = 'W' as never;
export const c_game_param19: unique symbol = 'X' as never;
export const c_game_param20: unique symbol = 'Y' as never;
export const c_game_param21: unique symbol = 'Z' as never;
export const c_game_param22: unique symbol = 'AA' as never;
export const c_game_param23: unique symbol = 'AB' as never;
export const c_game_param24: unique symbol = 'AC' as never;
export const c_game_param25: unique symbol = 'AD' as never;
export const c_game_param26: unique symbol = 'AE' as never;
export const c_game_param27: unique symbol = 'AF' as never;
export const c_game_param28: unique symbol = 'AG' as never;
export const c_game_param29: unique symbol = 'AH' as never;

/** declared, read by nothing */
export const cfg_c_sensitive = 'shared/c_sensitive.json';
export const c_sensitive_id: unique symbol = 'A' as never;
export const c_sensitive_text: unique symbol = 'B' as never;

/**
 * one row per level, used for several kinds of level (player, strengthen, star, skill, guild
 * member, cafe luxury)
 */
export const cfg_c_lvl = 'shared/c_lvl.json';
export const c_lvl_lvl: unique symbol = 'A' as never;
export const c_lvl_name: unique symbol = 'B' as never;
/** experience needed to leave this player level */
export const c_lvl_reqExp: unique symbol = 'D' as never;
export const c_lvl_maxHp: unique symbol = 'H' as never;
export const c_lvl_attack: unique symbol = 'I' as never;
export const c_lvl_defence: unique symbol = 'J' as never;
export const c_lvl_magicDefence: unique symbol = 'K' as never;
export const c_lvl_hit: unique symbol = 'L' as never;
export const c_lvl_dodge: unique symbol = 'M' as never;
export const c_lvl_critical: unique symbol = 'N' as never;
export const c_lvl_disCritical: unique symbol = 'O' as never;
export const c_lvl_maxHp2: unique symbol = 'P' as never;
export const c_lvl_attack2: unique symbol = 'Q' as never;
export const c_lvl_defence2: unique symbol = 'R' as never;
export const c_lvl_magicDefence2: unique symbol = 'S' as never;
export const c_lvl_hit2: unique symbol = 'T' as never;
export const c_lvl_dodge2: unique symbol = 'U' as never;
export const c_lvl_critical2: unique symbol = 'V' as never;
export const c_lvl_disCritical2: unique symbol = 'W' as never;
export const c_lvl_minPKLvl: unique symbol = 'X' as never;
export const c_lvl_maxPKLvl: unique symbol = 'Y' as never;
export const c_lvl_robotRate: unique symbol = 'AB' as never;
export const c_lvl_pkExpcMult: unique symbol = 'AC' as never;
export const c_lvl_robotRange: unique symbol = 'AD' as never;
/** item 18 to strengthen from this level */
export const c_lvl_equipStrengthNum: unique symbol = 'AE' as never;
/** gold to strengthen from this level */
export const c_lvl_equipStrengthGold: unique symbol = 'AF' as never;
/** gold to raise a skill from this level */
export const c_lvl_skillNeedGold: unique symbol = 'AG' as never;
/** magic reels (item 1500311) to raise a skill from this level */
export const c_lvl_skillNeedItems: unique symbol = 'AH' as never;
export const c_lvl_guildExp: unique symbol = 'AI' as never;
export const c_lvl_guildMan: unique symbol = 'AJ' as never;
export const c_lvl_postCount: unique symbol = 'AK' as never;
/** contribution needed for guild member level = row id (rows 1 to 30) */
export const c_lvl_rankFileNeedAct: unique symbol = 'AL' as never;
export const c_lvl_ennobleCon: unique symbol = 'AM' as never;
/** item 19 for the next star */
export const c_lvl_upStarNum: unique symbol = 'AN' as never;
/** gold for the next star */
export const c_lvl_upStarGold: unique symbol = 'AO' as never;
/** property bonus of the star level in 1/10000 */
export const c_lvl_upStarPropAdd: unique symbol = 'AP' as never;
/** not empty = the star break level of this row exists */
export const c_lvl_upStarTop: unique symbol = 'AQ' as never;
/** highest star level at this star break level */
export const c_lvl_maxUpStarLvl: unique symbol = 'AR' as never;
/** item 19 for the next star break */
export const c_lvl_topCosNum: unique symbol = 'AS' as never;
/** gold for the next star break */
export const c_lvl_topCosGold: unique symbol = 'AT' as never;
export const c_lvl_succeedPro: unique symbol = 'AU' as never;
/** eight [property id, value], one per general slot 0, 1, 2, 3, 8, 9, 10, 11 */
export const c_lvl_propertys: unique symbol = 'AV' as never;
export const c_lvl_lotusLvl: unique symbol = 'AX' as never;
/** item 45 needed to reach this cafe luxury level */
export const c_lvl_upLotusNum: unique symbol = 'AY' as never;
/** cafe experience per second */
export const c_lvl_expOutput: unique symbol = 'AZ' as never;
/** cafe storage cap */
export const c_lvl_storeLimit: unique symbol = 'BA' as never;
/** player level needed for this cafe luxury level */
export const c_lvl_needLvl: unique symbol = 'BB' as never;
/** base experience of one cafe opening */
export const c_lvl_openingExp: unique symbol = 'BC' as never;
/** experience of the goddess event */
export const c_lvl_goldnessExp: unique symbol = 'BD' as never;
export const c_lvl_power: unique symbol = 'BE' as never;

export const cfg_c_msgCode = 'shared/c_msgCode.json';
export const c_msgCode_id: unique symbol = 'A' as never;
/** name of the code, not read */
export const c_msgCode_code: unique symbol = 'B' as never;
/** language id; its "%s" places take the arguments of the message */
export const c_msgCode_text: unique symbol = 'D' as never;
/** msgType: 1 tip, 2 alert, 3 confirm, 4 get item, 5 gain way, 6 combat, 7 rewards */
export const c_msgCode_region0: unique symbol = 'E' as never;
/** action of the confirmed box */
export const c_msgCode_actionType: unique symbol = 'F' as never;

export const cfg_c_open = 'shared/c_open.json';
export const c_open_id: unique symbol = 'A' as never;
export const c_open_key: unique symbol = 'B' as never;
export const c_open_sys: unique symbol = 'C' as never;
/** list of [openRequireTypeKey, needed value] */
export const c_open_openRequired: unique symbol = 'D' as never;

/**
 * two kinds of rows: guide rows (id from 10000) use id, next, condition; step rows have the TEXT
 * ids "<guide id>_<step from 0>" and use the other columns
 */
export const cfg_c_guide = 'shared/c_guide.json';
export const c_guide_id: unique symbol = 'A' as never;
/** guide that follows, empty none */
export const c_guide_next: unique symbol = 'D' as never;
/** checker id, optionally ":" and comma-separated parameters; empty = no condition */
export const c_guide_condition: unique symbol = 'E' as never;
/** step waits until its screen is ready */
export const c_guide_openNew: unique symbol = 'F' as never;
/** read, changes nothing */
export const c_guide_force: unique symbol = 'G' as never;
/** a press outside the hole ends the guide */
export const c_guide_canSkip: unique symbol = 'H' as never;
/** read, changes nothing */
export const c_guide_auto: unique symbol = 'I' as never;
/** circle shrinks onto the target first */
export const c_guide_showCirclrAni: unique symbol = 'J' as never;
/** "x,y" of the circle, design pixels; empty = off the stage */
export const c_guide_position: unique symbol = 'K' as never;
/** 0 or empty none, 1 left, 2 right, 3 above, 4 below */
export const c_guide_arrowType: unique symbol = 'L' as never;
/** 0 or empty 60 px */
export const c_guide_radius: unique symbol = 'M' as never;
/** language id, empty none */
export const c_guide_talk: unique symbol = 'O' as never;
/** "x,y" of the bubble */
export const c_guide_talkPosition: unique symbol = 'P' as never;
/** "kind,variant": 0 bubble, 1 NPC dialog (variant = picture) */
export const c_guide_talkType: unique symbol = 'Q' as never;
/** seconds until the step advances alone */
export const c_guide_lastTime: unique symbol = 'R' as never;
/** no handler is registered, no effect */
export const c_guide_handler: unique symbol = 'S' as never;
/** file in sound/ */
export const c_guide_sound: unique symbol = 'T' as never;
/** 1 when shown, 2 when answered */
export const c_guide_playTime: unique symbol = 'U' as never;
/** read, changes nothing */
export const c_guide_type: unique symbol = 'V' as never;
/** target lies on a dialog */
export const c_guide_isDialog: unique symbol = 'W' as never;
/** darken the rest of the stage */
export const c_guide_showMask: unique symbol = 'X' as never;

/** row id = guild level */
export const cfg_c_guildLvl = 'shared/c_guildLvl.json';
export const c_guildLvl_id: unique symbol = 'A' as never;
export const c_guildLvl_name: unique symbol = 'B' as never;
/** [property id, value] */
export const c_guildLvl_props: unique symbol = 'C' as never;
/** [ennobleTypeKey, places] */
export const c_guildLvl_ennobleCount: unique symbol = 'D' as never;
/** experience to the next level */
export const c_guildLvl_guildExp: unique symbol = 'E' as never;
/** most members */
export const c_guildLvl_guildMan: unique symbol = 'F' as never;

/** one column per shell channel; cell = [goods id, price]; looked up as "c_payInfo_" + channel id */
export const cfg_c_payInfo = 'shared/c_payInfo.json';
/** channel 1 */
export const c_payInfo_1: unique symbol = 'C' as never;
export const c_payInfo_2: unique symbol = 'D' as never;
export const c_payInfo_3: unique symbol = 'E' as never;
export const c_payInfo_4: unique symbol = 'F' as never;
export const c_payInfo_5: unique symbol = 'G' as never;
export const c_payInfo_6: unique symbol = 'H' as never;
export const c_payInfo_7: unique symbol = 'I' as never;
export const c_payInfo_8: unique symbol = 'J' as never;
export const c_payInfo_9: unique symbol = 'K' as never;
export const c_payInfo_10: unique symbol = 'L' as never;
export const c_payInfo_11: unique symbol = 'M' as never;
export const c_payInfo_12: unique symbol = 'N' as never;
export const c_payInfo_13: unique symbol = 'O' as never;
export const c_payInfo_14: unique symbol = 'P' as never;
export const c_payInfo_15: unique symbol = 'Q' as never;
export const c_payInfo_16: unique symbol = 'R' as never;
export const c_payInfo_17: unique symbol = 'S' as never;
export const c_payInfo_18: unique symbol = 'T' as never;
export const c_payInfo_19: unique symbol = 'U' as never;
/** local test channel */
export const c_payInfo_99999: unique symbol = 'B' as never;
/** recharge id, first column A although declared last */
export const c_payInfo_id: unique symbol = 'A' as never;

export const cfg_c_arenaRankReward = 'shared/c_arenaRankReward.json';
export const c_arenaRankReward_id: unique symbol = 'A' as never;
/** not read */
export const c_arenaRankReward_name: unique symbol = 'C' as never;
/** first rank of the band */
export const c_arenaRankReward_rangeStart: unique symbol = 'D' as never;
/** last rank of the band */
export const c_arenaRankReward_rangeEnd: unique symbol = 'E' as never;
/** row id of c_reward */
export const c_arenaRankReward_rewardId: unique symbol = 'F' as never;
/** not read */
export const c_arenaRankReward_gold: unique symbol = 'G' as never;
/** not read */
export const c_arenaRankReward_winPrestige: unique symbol = 'H' as never;
/** not read */
export const c_arenaRankReward_losePrestige: unique symbol = 'I' as never;
/** not read */
export const c_arenaRankReward_winReward: unique symbol = 'J' as never;
/** not read */
export const c_arenaRankReward_loseReward: unique symbol = 'K' as never;

/** row id = crystal item id */
export const cfg_t_itemBreak = 'shared/t_itemBreak.json';
export const t_itemBreak_id: unique symbol = 'A' as never;
/** level of the crystal */
export const t_itemBreak_level: unique symbol = 'C' as never;
export const t_itemBreak_position: unique symbol = 'D' as never;
/** [property id, value] */
export const t_itemBreak_props: unique symbol = 'E' as never;
export const t_itemBreak_combat: unique symbol = 'F' as never;
/** language id */
export const t_itemBreak_desc: unique symbol = 'H' as never;
/** arguments of the text desc */
export const t_itemBreak_desc_para: unique symbol = 'I' as never;
/** t_skill id */
export const t_itemBreak_skill: unique symbol = 'J' as never;

/** row id = contract item id */
export const cfg_t_itemAngelDemon = 'shared/t_itemAngelDemon.json';
export const t_itemAngelDemon_id: unique symbol = 'A' as never;
/** 0 angel, 1 demon */
export const t_itemAngelDemon_type: unique symbol = 'B' as never;
/** star */
export const t_itemAngelDemon_star: unique symbol = 'C' as never;
/** level */
export const t_itemAngelDemon_lv: unique symbol = 'D' as never;
/** [property id, value] */
export const t_itemAngelDemon_propertys: unique symbol = 'E' as never;
/** bonus in 1/10000 */
export const t_itemAngelDemon_addition: unique symbol = 'F' as never;

/** row id = gem id */
export const cfg_c_gem = 'shared/c_gem.json';
export const c_gem_id: unique symbol = 'A' as never;
/** item paid for the next step */
export const c_gem_itemID: unique symbol = 'B' as never;
export const c_gem_index: unique symbol = 'C' as never;
/** count of it */
export const c_gem_count: unique symbol = 'D' as never;
/** gem level */
export const c_gem_gemLvl: unique symbol = 'E' as never;
/** language id of the slot's text (items1 to items4) */
export const c_gem_items1: unique symbol = 'G' as never;
/** arguments of the text items1 */
export const c_gem_items1_para: unique symbol = 'H' as never;
/** gem of the slot's icon (gemId0 to gemId3) */
export const c_gem_gemId0: unique symbol = 'I' as never;
/** property id (effectType1 to effectType4) */
export const c_gem_effectType1: unique symbol = 'J' as never;
/** value, 0 or less = inactive (effectPro1 to effectPro4) */
export const c_gem_effectPro1: unique symbol = 'K' as never;
export const c_gem_items2: unique symbol = 'M' as never;
/** arguments of the text items2 */
export const c_gem_items2_para: unique symbol = 'N' as never;
export const c_gem_gemId1: unique symbol = 'O' as never;
export const c_gem_effectType2: unique symbol = 'P' as never;
export const c_gem_effectPro2: unique symbol = 'Q' as never;
export const c_gem_items3: unique symbol = 'S' as never;
/** arguments of the text items3 */
export const c_gem_items3_para: unique symbol = 'T' as never;
export const c_gem_gemId2: unique symbol = 'U' as never;
export const c_gem_effectType3: unique symbol = 'V' as never;
export const c_gem_effectPro3: unique symbol = 'W' as never;
export const c_gem_items4: unique symbol = 'Y' as never;
/** arguments of the text items4 */
export const c_gem_items4_para: unique symbol = 'Z' as never;
export const c_gem_gemId3: unique symbol = 'AA' as never;
export const c_gem_effectType4: unique symbol = 'AB' as never;
export const c_gem_effectPro4: unique symbol = 'AC' as never;

/** row id = item made */
export const cfg_c_compound = 'shared/c_compound.json';
export const c_compound_id: unique symbol = 'A' as never;
export const c_compound_name: unique symbol = 'B' as never;
export const c_compound_reqJinbi: unique symbol = 'C' as never;
export const c_compound_reqExploit: unique symbol = 'D' as never;
export const c_compound_needLvl: unique symbol = 'E' as never;
/** material item id (reqItems1 to reqItems4) */
export const c_compound_reqItems1: unique symbol = 'F' as never;
/** count for one piece (reqCount1 to reqCount4) */
export const c_compound_reqCount1: unique symbol = 'G' as never;
export const c_compound_reqItems2: unique symbol = 'H' as never;
export const c_compound_reqCount2: unique symbol = 'I' as never;
export const c_compound_reqItems3: unique symbol = 'J' as never;
export const c_compound_reqCount3: unique symbol = 'K' as never;
export const c_compound_reqItems4: unique symbol = 'L' as never;
export const c_compound_reqCount4: unique symbol = 'M' as never;

/** row id = mailTypeKey */
export const cfg_c_mail = 'shared/c_mail.json';
export const c_mail_id: unique symbol = 'A' as never;
export const c_mail_type: unique symbol = 'B' as never;
/** language id */
export const c_mail_fromName: unique symbol = 'D' as never;
/** language id */
export const c_mail_title: unique symbol = 'F' as never;
/** language id, may hold placeholders */
export const c_mail_content: unique symbol = 'H' as never;
/** not read */
export const c_mail_expireDays: unique symbol = 'I' as never;
/** not read */
export const c_mail_delHours: unique symbol = 'J' as never;
/** not read */
export const c_mail_explain: unique symbol = 'K' as never;

export const cfg_c_task = 'shared/c_task.json';
export const c_task_id: unique symbol = 'A' as never;
/** language id */
export const c_task_name: unique symbol = 'C' as never;
/** arguments of the text name */
export const c_task_name_para: unique symbol = 'D' as never;
/** language id */
export const c_task_note: unique symbol = 'F' as never;
/** arguments of the text note */
export const c_task_note_para: unique symbol = 'G' as never;
/** taskTypeKey */
export const c_task_taskType: unique symbol = 'H' as never;
/** cTaskTypeKey; entrustTaskTypeKey for urgent tasks */
export const c_task_cTaskType: unique symbol = 'I' as never;
/** target */
export const c_task_targetValue: unique symbol = 'J' as never;
/** c_reward id */
export const c_task_rewardId: unique symbol = 'K' as never;
/** [main link id, sub id, parameter] */
export const c_task_uiLink: unique symbol = 'L' as never;
/** icon name */
export const c_task_icon: unique symbol = 'M' as never;
/** achievement tier from which it shows, also sort key */
export const c_task_showLvl: unique symbol = 'N' as never;
/** sort key */
export const c_task_priority: unique symbol = 'O' as never;
/** guide started by the go button */
export const c_task_guideId: unique symbol = 'P' as never;

/** row ids 0, 1, 2, ... = position in the chain */
export const cfg_c_entrust = 'shared/c_entrust.json';
export const c_entrust_id: unique symbol = 'A' as never;
/** language id */
export const c_entrust_title: unique symbol = 'C' as never;
/** language id of the story */
export const c_entrust_describe: unique symbol = 'E' as never;
/** not read, the tasks come with the server's record */
export const c_entrust_taskIds: unique symbol = 'F' as never;
/** c_reward id */
export const c_entrust_rewardId: unique symbol = 'G' as never;
/** not read */
export const c_entrust_icon: unique symbol = 'H' as never;
/** not read */
export const c_entrust_banner: unique symbol = 'I' as never;

/** declared, read by nothing */
export const cfg_c_nameData = 'shared/c_nameData.json';
export const c_nameData_id: unique symbol = 'A' as never;
export const c_nameData_firstName: unique symbol = 'B' as never;
export const c_nameData_maleName: unique symbol = 'C' as never;
export const c_nameData_femaleName: unique symbol = 'D' as never;

/** row id from 1, one per rank band */
export const cfg_c_pvpRankReward = 'shared/c_pvpRankReward.json';
export const c_pvpRankReward_id: unique symbol = 'A' as never;
/** language id */
export const c_pvpRankReward_name: unique symbol = 'C' as never;
/** arguments of the text name */
export const c_pvpRankReward_name_para: unique symbol = 'D' as never;
/** last rank of the band */
export const c_pvpRankReward_range: unique symbol = 'E' as never;
/** gold */
export const c_pvpRankReward_gold: unique symbol = 'F' as never;
/** diamonds */
export const c_pvpRankReward_diamond: unique symbol = 'G' as never;
/** item 19 */
export const c_pvpRankReward_starStone: unique symbol = 'H' as never;
export const c_pvpRankReward_items: unique symbol = 'I' as never;

/** row id = rune stage */
export const cfg_c_realm = 'shared/c_realm.json';
export const c_realm_id: unique symbol = 'A' as never;
/** language id */
export const c_realm_name: unique symbol = 'C' as never;
/** arguments of the text name */
export const c_realm_name_para: unique symbol = 'D' as never;
/** six rune item ids, one per slot */
export const c_realm_reqItems: unique symbol = 'E' as never;
/** [property id, value] */
export const c_realm_propertys: unique symbol = 'F' as never;

/** row id = recharge id */
export const cfg_c_recharge = 'shared/c_recharge.json';
export const c_recharge_id: unique symbol = 'A' as never;
/** language id */
export const c_recharge_name: unique symbol = 'C' as never;
/** arguments of the text name */
export const c_recharge_name_para: unique symbol = 'D' as never;
export const c_recharge_type: unique symbol = 'E' as never;
/** diamonds; sort key of the offers */
export const c_recharge_diamond: unique symbol = 'F' as never;
/** c_payInfo id */
export const c_recharge_payId: unique symbol = 'G' as never;
/** price */
export const c_recharge_cost: unique symbol = 'H' as never;
export const c_recharge_first: unique symbol = 'I' as never;
export const c_recharge_extra: unique symbol = 'J' as never;
export const c_recharge_daily: unique symbol = 'K' as never;
/** language id of the tag */
export const c_recharge_desc: unique symbol = 'M' as never;
/** arguments of the text desc */
export const c_recharge_desc_para: unique symbol = 'N' as never;
/** set = listed */
export const c_recharge_visible: unique symbol = 'O' as never;
export const c_recharge_index: unique symbol = 'P' as never;
export const c_recharge_eventIcon: unique symbol = 'Q' as never;
/** item whose icon is shown */
export const c_recharge_displayId: unique symbol = 'R' as never;
export const c_recharge_isTreble: unique symbol = 'S' as never;
/** recharge score granted */
export const c_recharge_dscore: unique symbol = 'T' as never;
/** [item id, count] */
export const c_recharge_items: unique symbol = 'U' as never;
/** price before the discount */
export const c_recharge_oldPrice: unique symbol = 'V' as never;
export const c_recharge_exData: unique symbol = 'W' as never;
export const c_recharge_lottery: unique symbol = 'X' as never;
export const c_recharge_guildGiftBox: unique symbol = 'Y' as never;
export const c_recharge_worthDiamond: unique symbol = 'Z' as never;

export const cfg_c_reward = 'shared/c_reward.json';
export const c_reward_id: unique symbol = 'A' as never;
/** not read for rewards */
export const c_reward_exp: unique symbol = 'C' as never;
/** becomes item 99 */
export const c_reward_gold: unique symbol = 'D' as never;
/** becomes item 200 */
export const c_reward_diamond: unique symbol = 'E' as never;
/** becomes item 88 */
export const c_reward_prestige: unique symbol = 'F' as never;
/** not read for rewards */
export const c_reward_activity: unique symbol = 'G' as never;
/** {item id: count} */
export const c_reward_rewardItems: unique symbol = 'H' as never;

/** row = card right of the player (0 none, 1 week card); openingCount is read from row 0 */
export const cfg_c_vip = 'shared/c_vip.json';
export const c_vip_id: unique symbol = 'A' as never;
export const c_vip_score: unique symbol = 'B' as never;
export const c_vip_itemId: unique symbol = 'C' as never;
/** free equipment copies a day */
export const c_vip_equipCount: unique symbol = 'D' as never;
/** purchases a day */
export const c_vip_buyEquipCount: unique symbol = 'E' as never;
/** free gold trials a day */
export const c_vip_bossCount: unique symbol = 'F' as never;
/** purchases a day */
export const c_vip_buyBossCount: unique symbol = 'G' as never;
/** free exp trials a day */
export const c_vip_realmCount: unique symbol = 'H' as never;
/** purchases a day */
export const c_vip_buyRealmCount: unique symbol = 'I' as never;
/** guild copy */
export const c_vip_guildFbCount: unique symbol = 'J' as never;
export const c_vip_buyLingyunCount: unique symbol = 'K' as never;
export const c_vip_skipFight: unique symbol = 'L' as never;
export const c_vip_autoSmelt: unique symbol = 'M' as never;
export const c_vip_autoPkOut: unique symbol = 'N' as never;
export const c_vip_guildBoss: unique symbol = 'O' as never;
/** free entries a day (copyCountV7 to copyCountV21) */
export const c_vip_copyCountV10: unique symbol = 'P' as never;
/** purchases a day (buyCopyCountV7 to buyCopyCountV21) */
export const c_vip_buyCopyCountV10: unique symbol = 'Q' as never;
export const c_vip_copyCountV14: unique symbol = 'R' as never;
export const c_vip_buyCopyCountV14: unique symbol = 'S' as never;
export const c_vip_copyCountV17: unique symbol = 'T' as never;
export const c_vip_buyCopyCountV17: unique symbol = 'U' as never;
export const c_vip_copyCountV19: unique symbol = 'V' as never;
export const c_vip_buyCopyCountV19: unique symbol = 'W' as never;
export const c_vip_copyCountV7: unique symbol = 'X' as never;
export const c_vip_buyCopyCountV7: unique symbol = 'Y' as never;
export const c_vip_copyCountV21: unique symbol = 'Z' as never;
export const c_vip_buyCopyCountV21: unique symbol = 'AA' as never;
/** extra bag cells */
export const c_vip_addEquipBag: unique symbol = 'AB' as never;
export const c_vip_redEnvelopeCount: unique symbol = 'AC' as never;
/** cafe openings a day */
export const c_vip_openingCount: unique symbol = 'AD' as never;
export const c_vip_coffersBuild: unique symbol = 'AE' as never;
export const c_vip_coffersBuff: unique symbol = 'AF' as never;
export const c_vip_kingOp: unique symbol = 'AG' as never;
export const c_vip_bossBackRes: unique symbol = 'AH' as never;
export const c_vip_isLock: unique symbol = 'AI' as never;
export const c_vip_worldCount: unique symbol = 'AJ' as never;
export const c_vip_guildCount: unique symbol = 'AK' as never;
export const c_vip_bossAutoFight: unique symbol = 'AL' as never;
export const c_vip_copyBossAutoFight: unique symbol = 'AM' as never;
export const c_vip_isPickAct: unique symbol = 'AN' as never;
export const c_vip_isWipeMore: unique symbol = 'AU' as never;
export const c_vip_wipeCount: unique symbol = 'AV' as never;
export const c_vip_openRole2: unique symbol = 'AW' as never;
export const c_vip_openRole3: unique symbol = 'AX' as never;
export const c_vip_openRole4: unique symbol = 'AY' as never;
export const c_vip_buzhen: unique symbol = 'AZ' as never;
/** tower draws for stamina a day */
export const c_vip_paTaTreasuryCount: unique symbol = 'BA' as never;
/** tower draws for diamonds a day */
export const c_vip_buyPaTaTreasuryCount: unique symbol = 'BB' as never;
/** tower stamina purchases a day */
export const c_vip_power_buy: unique symbol = 'BC' as never;

/** fixed ids: 93 invincible, 94 hits ignore defence, 4 makes a support skill hurt */
export const cfg_t_buff = 'shared/t_buff.json';
export const t_buff_id: unique symbol = 'A' as never;
export const t_buff_name: unique symbol = 'C' as never;
export const t_buff_note: unique symbol = 'D' as never;
export const t_buff_state: unique symbol = 'E' as never;
/** duration, units of 10 ms */
export const t_buff_liftTime: unique symbol = 'F' as never;
/** duration per level, units of 10 ms */
export const t_buff_lifeTimeAdd: unique symbol = 'G' as never;
export const t_buff_effectValue: unique symbol = 'H' as never;
export const t_buff_effectValeAdd: unique symbol = 'I' as never;
/** heroPropKey slot, or several joined by ";"; 0 none */
export const t_buff_propertyID: unique symbol = 'J' as never;
/** change per stack */
export const t_buff_baseValue1: unique symbol = 'K' as never;
/** change per level */
export const t_buff_linerScale: unique symbol = 'L' as never;
export const t_buff_quadraticScale: unique symbol = 'M' as never;
export const t_buff_channel: unique symbol = 'N' as never;
/** most stacks, 0 = does not stack */
export const t_buff_overlap: unique symbol = 'O' as never;
export const t_buff_disBuffChannel: unique symbol = 'P' as never;
export const t_buff_cleanChannel: unique symbol = 'Q' as never;
/** 1 stun, 2 scaled by the caster's attack */
export const t_buff_specialEffect: unique symbol = 'R' as never;
export const t_buff_targetColor: unique symbol = 'S' as never;
/** t_effect id shown meanwhile, 0 none */
export const t_buff_effectRes: unique symbol = 'T' as never;
export const t_buff_effectPos: unique symbol = 'U' as never;

/** row id = copy id */
export const cfg_t_copy = 'shared/t_copy.json';
export const t_copy_id: unique symbol = 'A' as never;
/** language id */
export const t_copy_name: unique symbol = 'C' as never;
export const t_copy_name_para: unique symbol = 'D' as never;
/** map id */
export const t_copy_displayID: unique symbol = 'E' as never;
/** copyTypeKey */
export const t_copy_type: unique symbol = 'F' as never;
/**
 * main story: waves before the stage boss, 3 when empty; gold trial: wave interval in units of 10
 * ms
 */
export const t_copy_monsterCount: unique symbol = 'G' as never;
/** waves; its length = stars that can be earned; gold trial: rings per wave */
export const t_copy_monsterTotal: unique symbol = 'H' as never;
/** t_monster id; 0 or empty = the copy's own id */
export const t_copy_bossID: unique symbol = 'I' as never;
export const t_copy_loot: unique symbol = 'J' as never;
export const t_copy_bossLoot: unique symbol = 'K' as never;
/** t_copyLoot id shown as loot */
export const t_copy_lootDisplay: unique symbol = 'L' as never;
/** [openRequireTypeKey, needed value] */
export const t_copy_cond: unique symbol = 'M' as never;
/** stage award: t_hero id, or "item,count;item,count" */
export const t_copy_friend: unique symbol = 'N' as never;
export const t_copy_icon: unique symbol = 'O' as never;
/** monster ids; gold trial: groups of 5, 0 = gap */
export const t_copy_randMonsters: unique symbol = 'P' as never;
/** tower stamina per fight */
export const t_copy_power: unique symbol = 'Q' as never;
/** gold trial: monsters per row by wave */
export const t_copy_monsterRow: unique symbol = 'R' as never;

export const cfg_t_copyLoot = 'shared/t_copyLoot.json';
export const t_copyLoot_id: unique symbol = 'A' as never;
export const t_copyLoot_name: unique symbol = 'B' as never;
/** [item id, count], rewards of a tower floor */
export const t_copyLoot_exItems: unique symbol = 'C' as never;
/** gold per wave, least */
export const t_copyLoot_moneyMin: unique symbol = 'D' as never;
/** gold per wave, most */
export const t_copyLoot_moneyMax: unique symbol = 'E' as never;
export const t_copyLoot_diamond: unique symbol = 'F' as never;
export const t_copyLoot_moneyProbability: unique symbol = 'G' as never;
/** [t_copyLootChild id, rate] */
export const t_copyLoot_lootChildIds: unique symbol = 'H' as never;
/** [number of draws, chance] */
export const t_copyLoot_randCounts: unique symbol = 'I' as never;
/** [item id, count] shown as loot */
export const t_copyLoot_showItems: unique symbol = 'J' as never;

export const cfg_t_copyLootChild = 'shared/t_copyLootChild.json';
export const t_copyLootChild_id: unique symbol = 'A' as never;
export const t_copyLootChild_name: unique symbol = 'B' as never;
export const t_copyLootChild_items: unique symbol = 'C' as never;
export const t_copyLootChild_items2: unique symbol = 'D' as never;

/** row id = item id */
export const cfg_t_item = 'shared/t_item.json';
export const t_item_id: unique symbol = 'A' as never;
/** language id */
export const t_item_name: unique symbol = 'C' as never;
/** arguments of the text name */
export const t_item_name_para: unique symbol = 'D' as never;
/** language id */
export const t_item_note: unique symbol = 'F' as never;
/** arguments of the text note */
export const t_item_note_para: unique symbol = 'G' as never;
/** picture name */
export const t_item_iconId: unique symbol = 'H' as never;
/** level shown on icons */
export const t_item_itemLvl: unique symbol = 'I' as never;
/** player level needed */
export const t_item_level: unique symbol = 'J' as never;
/** magic level needed */
export const t_item_magicLvl: unique symbol = 'K' as never;
/** devil arms energy needed to open or use */
export const t_item_devilEnergy: unique symbol = 'L' as never;
/** colour grade: 1 white, 2 green, 3 blue, 4 purple, 5 orange and more; key of color */
export const t_item_color: unique symbol = 'M' as never;
/** itemTypeKey */
export const t_item_type: unique symbol = 'N' as never;
/** bagTypeKey */
export const t_item_bagTag: unique symbol = 'O' as never;
/** stack size of a bag cell, 1 when empty */
export const t_item_count: unique symbol = 'P' as never;
/** diamonds for one piece (quick purchase) */
export const t_item_price: unique symbol = 'Q' as never;
/** [t_gainWay id, parameter] */
export const t_item_dropId: unique symbol = 'R' as never;
export const t_item_isLoot: unique symbol = 'S' as never;
export const t_item_lootType: unique symbol = 'T' as never;
/** rarity mark */
export const t_item_rareLevel: unique symbol = 'U' as never;
/** rare, listed first in boss rewards */
export const t_item_isRare: unique symbol = 'V' as never;

/** row id = chest item id or a reward row */
export const cfg_t_itemLogic = 'shared/t_itemLogic.json';
export const t_itemLogic_id: unique symbol = 'A' as never;
export const t_itemLogic_type: unique symbol = 'B' as never;
/** chestTypeKey; 7 = the player chooses one */
export const t_itemLogic_chestType: unique symbol = 'C' as never;
/** [item id, count] */
export const t_itemLogic_create: unique symbol = 'D' as never;
export const t_itemLogic_num: unique symbol = 'E' as never;
/** [key item id, keys per opening] */
export const t_itemLogic_needItems: unique symbol = 'F' as never;
export const t_itemLogic_create2: unique symbol = 'G' as never;

/** row id = equipment template (item id) */
export const cfg_t_itemEquip = 'shared/t_itemEquip.json';
export const t_itemEquip_id: unique symbol = 'A' as never;
export const t_itemEquip_name: unique symbol = 'B' as never;
/** heroJobKey, other values = no job */
export const t_itemEquip_job: unique symbol = 'C' as never;
/** equipTypeKey */
export const t_itemEquip_type: unique symbol = 'D' as never;
/** look */
export const t_itemEquip_displayID: unique symbol = 'E' as never;
/** property raised by strengthening */
export const t_itemEquip_slotStrengthProperty: unique symbol = 'F' as never;
/** its base value, times the strengthen level */
export const t_itemEquip_propValue: unique symbol = 'G' as never;
/** [property id, value] */
export const t_itemEquip_propertys: unique symbol = 'H' as never;
/** range of the random properties */
export const t_itemEquip_randomRate: unique symbol = 'I' as never;
export const t_itemEquip_randomPro: unique symbol = 'J' as never;
/** [property id, value] of fixed pieces; also for the grade */
export const t_itemEquip_fixProp: unique symbol = 'K' as never;
/** set = inherited equipment */
export const t_itemEquip_isUp: unique symbol = 'L' as never;
/** rare piece */
export const t_itemEquip_isRare: unique symbol = 'M' as never;
/** 1 super, 2 the grade above */
export const t_itemEquip_isSuper: unique symbol = 'N' as never;
/** base grade */
export const t_itemEquip_gradeBase: unique symbol = 'O' as never;
/** locked when new */
export const t_itemEquip_isLocked: unique symbol = 'P' as never;
/** set = abyss equipment */
export const t_itemEquip_isSacred: unique symbol = 'Q' as never;
export const t_itemEquip_addition: unique symbol = 'R' as never;

/** row id = rune item id */
export const cfg_t_itemRealm = 'shared/t_itemRealm.json';
export const t_itemRealm_id: unique symbol = 'A' as never;
export const t_itemRealm_name: unique symbol = 'B' as never;
/** [property id, value] */
export const t_itemRealm_propertys: unique symbol = 'C' as never;
export const t_itemRealm_compoundId: unique symbol = 'D' as never;

/** empty cells have defaults, given in the notes */
export const cfg_t_monster = 'shared/t_monster.json';
export const t_monster_id: unique symbol = 'A' as never;
/** language id */
export const t_monster_name: unique symbol = 'C' as never;
/** monster/m<id> */
export const t_monster_displayID: unique symbol = 'E' as never;
/** empty or 0 = 1 */
export const t_monster_attackType: unique symbol = 'G' as never;
export const t_monster_maxHp: unique symbol = 'H' as never;
export const t_monster_attack: unique symbol = 'I' as never;
export const t_monster_defense: unique symbol = 'J' as never;
/** empty = defense */
export const t_monster_magicDefence: unique symbol = 'K' as never;
export const t_monster_hit: unique symbol = 'L' as never;
export const t_monster_dodge: unique symbol = 'M' as never;
export const t_monster_critical: unique symbol = 'N' as never;
export const t_monster_disCritical: unique symbol = 'O' as never;
/** 1/10000 */
export const t_monster_damageIncrease: unique symbol = 'P' as never;
/** 1/10000 */
export const t_monster_damageDecrease: unique symbol = 'Q' as never;
/** chance to paralyse in 1/10000, also its length in 10 ms */
export const t_monster_benumbPro: unique symbol = 'R' as never;
/** stun resistance; empty = 6500 */
export const t_monster_disBenyumbPro: unique symbol = 'S' as never;
export const t_monster_immunity: unique symbol = 'T' as never;
/** empty = 300 */
export const t_monster_moveSpeed: unique symbol = 'U' as never;
/** empty or 0 = 100 */
export const t_monster_attackTime: unique symbol = 'V' as never;
/** t_skill ids; empty = [1] */
export const t_monster_skillIds: unique symbol = 'W' as never;
export const t_monster_effectsId: unique symbol = 'X' as never;
/** cells; empty = 10 */
export const t_monster_seeDistance: unique symbol = 'Y' as never;
/** empty = 455528 */
export const t_monster_userExp: unique symbol = 'Z' as never;
/** empty = 0 */
export const t_monster_level: unique symbol = 'AA' as never;
/** 1/10000; empty = 14300, 0 = 10000 */
export const t_monster_scale: unique symbol = 'AB' as never;
export const t_monster_combat: unique symbol = 'AC' as never;
/** empty = 0; negative = a boss that drops nothing for players of at least that magic level */
export const t_monster_magicLvl: unique symbol = 'AD' as never;
/** language id of the strategy text */
export const t_monster_strategy: unique symbol = 'AF' as never;
/** position 0 = danger level 0 to 3; position 1, optional = language id of the kind label */
export const t_monster_danger: unique symbol = 'AG' as never;
/** body radius in cells, 1 */
export const t_monster_range: unique symbol = 'AH' as never;
/** [factor for hits above, factor for hits below] */
export const t_monster_effectOffset: unique symbol = 'AI' as never;

/** row id = fairy row; the next evolution or star is id + 1 */
export const cfg_t_wing = 'shared/t_wing.json';
export const t_wing_id: unique symbol = 'A' as never;
/** language id */
export const t_wing_name: unique symbol = 'C' as never;
export const t_wing_level: unique symbol = 'D' as never;
export const t_wing_star: unique symbol = 'E' as never;
export const t_wing_iconId: unique symbol = 'F' as never;
/** look */
export const t_wing_displayID: unique symbol = 'G' as never;
/** experience to the next row */
export const t_wing_needExp: unique symbol = 'H' as never;
export const t_wing_attack: unique symbol = 'I' as never;
export const t_wing_maxHp: unique symbol = 'J' as never;
export const t_wing_defence: unique symbol = 'K' as never;
export const t_wing_magicDefence: unique symbol = 'L' as never;

/** row id = prayer level */
export const cfg_t_wingStrength = 'shared/t_wingStrength.json';
export const t_wingStrength_id: unique symbol = 'A' as never;
export const t_wingStrength_lvl: unique symbol = 'B' as never;
/** fairy stage needed */
export const t_wingStrength_needWingLvl: unique symbol = 'C' as never;
/** bonus in 1/10000, left side */
export const t_wingStrength_attack: unique symbol = 'D' as never;
/** bonus in 1/10000, left side */
export const t_wingStrength_defence: unique symbol = 'E' as never;
/** bonus in 1/10000, right side */
export const t_wingStrength_maxHp: unique symbol = 'F' as never;
/** bonus in 1/10000, right side */
export const t_wingStrength_magicDefence: unique symbol = 'G' as never;
/** fairy tears (item 30) per prayer */
export const t_wingStrength_consume: unique symbol = 'H' as never;
/** 1/10000 */
export const t_wingStrength_successPro: unique symbol = 'I' as never;
/** applied by the server */
export const t_wingStrength_demotePro: unique symbol = 'J' as never;
/** applied by the server */
export const t_wingStrength_critPro: unique symbol = 'K' as never;

/** fixed ids: 9999 tap skill, 1501 to 1504 devil arms */
export const cfg_t_skill = 'shared/t_skill.json';
export const t_skill_id: unique symbol = 'A' as never;
/** language id */
export const t_skill_name: unique symbol = 'C' as never;
/** arguments of the name */
export const t_skill_name_para: unique symbol = 'D' as never;
/** language id */
export const t_skill_desc: unique symbol = 'E' as never;
/** set = passive only for the main group */
export const t_skill_canExtends: unique symbol = 'F' as never;
/** 1 = support skill */
export const t_skill_effect: unique symbol = 'G' as never;
/** cool-down, units of 10 ms */
export const t_skill_cd: unique symbol = 'H' as never;
/** starts on cool-down */
export const t_skill_firstCD: unique symbol = 'I' as never;
/** 1 = kills outright */
export const t_skill_special: unique symbol = 'J' as never;
/** reach in cells */
export const t_skill_attackDistance: unique symbol = 'K' as never;
/** higher first */
export const t_skill_priority: unique symbol = 'L' as never;
/** kind of target finding, 0 to 8 */
export const t_skill_targetType: unique symbol = 'M' as never;
/** area in cells */
export const t_skill_effectRadius: unique symbol = 'N' as never;
/** coefficient in 1/10000; negative hurts, positive heals */
export const t_skill_damage: unique symbol = 'O' as never;
export const t_skill_pushType: unique symbol = 'P' as never;
/** knock-back in px */
export const t_skill_pushDistance: unique symbol = 'Q' as never;
/** forward dash in px */
export const t_skill_casterPositionType: unique symbol = 'R' as never;
/** t_buff ids joined by ",", 0 none */
export const t_skill_buffID: unique symbol = 'S' as never;
export const t_skill_callMonsterID: unique symbol = 'T' as never;
export const t_skill_callMonsterNum: unique symbol = 'U' as never;
/** coefficient per level, 1/10000 */
export const t_skill_damageScaleA: unique symbol = 'V' as never;
/** tap skill: damage per level */
export const t_skill_damageScaleB: unique symbol = 'W' as never;
/** tap skill: base damage */
export const t_skill_damageScaleC: unique symbol = 'X' as never;
export const t_skill_sound: unique symbol = 'Y' as never;
/** set = the map shakes */
export const t_skill_shockFrame: unique symbol = 'Z' as never;
/** 1 = magic action, else attack */
export const t_skill_castAction: unique symbol = 'AA' as never;
export const t_skill_combat: unique symbol = 'AB' as never;
export const t_skill_actionTime: unique symbol = 'AC' as never;
/** t_effect id */
export const t_skill_casterEffect: unique symbol = 'AD' as never;
/** t_effect id */
export const t_skill_targetEffect: unique symbol = 'AE' as never;
/** t_effect id */
export const t_skill_flyEffect: unique symbol = 'AF' as never;
export const t_skill_beHittedEffect: unique symbol = 'AG' as never;
/** icon name */
export const t_skill_icon: unique symbol = 'AH' as never;
/** position from 1 of the skill that a chained skill releases */
export const t_skill_skillOrder: unique symbol = 'AI' as never;
/** chained t_skill ids joined by "," */
export const t_skill_affixSkillId: unique symbol = 'AJ' as never;
/** chance or hit-point threshold in 1/10000 */
export const t_skill_skillSrobability: unique symbol = 'AK' as never;
/** 0 active, 2 to 11 passive */
export const t_skill_skillType: unique symbol = 'AL' as never;
export const t_skill_pushDistanceScaleA: unique symbol = 'AM' as never;

/** row id = hero template = partner id; rows 1 to 4 are the base heroes of the jobs */
export const cfg_t_hero = 'shared/t_hero.json';
export const t_hero_id: unique symbol = 'A' as never;
/** language id */
export const t_hero_name: unique symbol = 'C' as never;
/** language id of the partner's name */
export const t_hero_note: unique symbol = 'E' as never;
/** heroJobKey */
export const t_hero_job: unique symbol = 'F' as never;
/** "battle look,showcase look" */
export const t_hero_displayID: unique symbol = 'G' as never;
/** language id */
export const t_hero_title: unique symbol = 'I' as never;
/** id in the REMOTE language table */
export const t_hero_describe: unique symbol = 'K' as never;
export const t_hero_attackType: unique symbol = 'L' as never;
export const t_hero_moveSpeed: unique symbol = 'M' as never;
export const t_hero_attackInterval: unique symbol = 'N' as never;
/** t_skill ids by slot, 9999 = tap skill */
export const t_hero_skillIds: unique symbol = 'O' as never;
/** replace slot i above level 200 */
export const t_hero_skillIds2: unique symbol = 'P' as never;
/** rarity, sorts the partners */
export const t_hero_talismanstar: unique symbol = 'Q' as never;
export const t_hero_addons: unique symbol = 'U' as never;
export const t_hero_heroGiftId: unique symbol = 'AK' as never;
/** sort key */
export const t_hero_order: unique symbol = 'AL' as never;
/** how it is gained */
export const t_hero_getType: unique symbol = 'AM' as never;
/** argument of getDesc */
export const t_hero_getTarget: unique symbol = 'AN' as never;
/** language id */
export const t_hero_getDesc: unique symbol = 'AO' as never;

export const cfg_c_shop = 'shared/c_shop.json';
export const c_shop_id: unique symbol = 'A' as never;
/** shopTypeKey */
export const c_shop_type: unique symbol = 'B' as never;
/** item sold */
export const c_shop_itemId: unique symbol = 'C' as never;
/** items per purchase */
export const c_shop_itemNum: unique symbol = 'D' as never;
/** not read */
export const c_shop_needLvl: unique symbol = 'E' as never;
/** not read */
export const c_shop_endLvl: unique symbol = 'F' as never;
/** not read */
export const c_shop_buyLvl: unique symbol = 'G' as never;
/** not read */
export const c_shop_limit: unique symbol = 'H' as never;
/** currencyTypeKey */
export const c_shop_currencyType: unique symbol = 'I' as never;
/** price of one purchase */
export const c_shop_price: unique symbol = 'J' as never;
/** price as share of the full price, 1/10000 */
export const c_shop_discount: unique symbol = 'M' as never;
/** not read */
export const c_shop_rate: unique symbol = 'N' as never;
/** not read */
export const c_shop_order: unique symbol = 'O' as never;
/** not read */
export const c_shop_banner: unique symbol = 'P' as never;
/** not read */
export const c_shop_shareDiamond: unique symbol = 'Q' as never;
/** not read */
export const c_shop_oldPrice: unique symbol = 'R' as never;

/** row id = help id */
export const cfg_c_help = 'shared/c_help.json';
export const c_help_id: unique symbol = 'A' as never;
export const c_help_system: unique symbol = 'B' as never;
/** language id */
export const c_help_helpText: unique symbol = 'D' as never;

/** row id = first argument of a system message */
export const cfg_c_chatSys = 'shared/c_chatSys.json';
export const c_chatSys_id: unique symbol = 'A' as never;
export const c_chatSys_type: unique symbol = 'B' as never;
export const c_chatSys_subType: unique symbol = 'C' as never;
export const c_chatSys_arg: unique symbol = 'D' as never;
/** language id with "%s" places */
export const c_chatSys_text: unique symbol = 'F' as never;
export const c_chatSys_showType: unique symbol = 'G' as never;
/** "main link id,sub id,parameter,label index", empty none */
export const c_chatSys_jump: unique symbol = 'H' as never;

/** donations */
export const cfg_c_guildAct = 'shared/c_guildAct.json';
export const c_guildAct_id: unique symbol = 'A' as never;
/** language id, shown with the cost */
export const c_guildAct_name: unique symbol = 'C' as never;
export const c_guildAct_type: unique symbol = 'D' as never;
/** contribution given */
export const c_guildAct_act: unique symbol = 'E' as never;
/** times a day */
export const c_guildAct_num: unique symbol = 'F' as never;
export const c_guildAct_gold: unique symbol = 'G' as never;
export const c_guildAct_actCount: unique symbol = 'H' as never;
/** icon name */
export const c_guildAct_icon: unique symbol = 'I' as never;
/** welfare given */
export const c_guildAct_fuli: unique symbol = 'J' as never;
/** display order */
export const c_guildAct_seniority: unique symbol = 'K' as never;
/** price, argument of the name */
export const c_guildAct_cost: unique symbol = 'L' as never;

/** row id = ennobleTypeKey */
export const cfg_c_guildEnnoble = 'shared/c_guildEnnoble.json';
export const c_guildEnnoble_id: unique symbol = 'A' as never;
/** guild level needed */
export const c_guildEnnoble_ennobleGuildLvlCfg: unique symbol = 'B' as never;
/** member level needed */
export const c_guildEnnoble_ennobleLvlCfg: unique symbol = 'C' as never;
/** bonus in 1/10000 */
export const c_guildEnnoble_props: unique symbol = 'D' as never;

/** row id = inherited item id */
export const cfg_t_inheritedEquip = 'shared/t_inheritedEquip.json';
export const t_inheritedEquip_id: unique symbol = 'A' as never;
/** next item, 0 at the end */
export const t_inheritedEquip_nextId: unique symbol = 'B' as never;
/** item 39 for the step */
export const t_inheritedEquip_num: unique symbol = 'C' as never;
export const t_inheritedEquip_isInit: unique symbol = 'D' as never;

/** no reader is known; column A is not declared */
export const cfg_c_bossParameter = 'shared/c_bossParameter.json';
export const c_bossParameter_id: unique symbol = 'B' as never;
export const c_bossParameter_isOpen: unique symbol = 'C' as never;
export const c_bossParameter_week: unique symbol = 'D' as never;
export const c_bossParameter_displayId: unique symbol = 'E' as never;
export const c_bossParameter_copyId: unique symbol = 'F' as never;
export const c_bossParameter_repeat: unique symbol = 'G' as never;
export const c_bossParameter_openLvl: unique symbol = 'H' as never;
export const c_bossParameter_fightLvl: unique symbol = 'I' as never;
export const c_bossParameter_maxLvl: unique symbol = 'J' as never;
export const c_bossParameter_summonCd: unique symbol = 'K' as never;
export const c_bossParameter_summonCost: unique symbol = 'L' as never;
export const c_bossParameter_rankAward1: unique symbol = 'M' as never;
export const c_bossParameter_rankAward2: unique symbol = 'N' as never;
export const c_bossParameter_rankAward3: unique symbol = 'O' as never;
export const c_bossParameter_rankAward4: unique symbol = 'P' as never;
export const c_bossParameter_summonAward: unique symbol = 'Q' as never;
export const c_bossParameter_guildAward: unique symbol = 'R' as never;
export const c_bossParameter_lastShotAward: unique symbol = 'S' as never;
export const c_bossParameter_awardDesc: unique symbol = 'T' as never;
export const c_bossParameter_goldRate: unique symbol = 'U' as never;
export const c_bossParameter_timeLimit: unique symbol = 'V' as never;
export const c_bossParameter_isLimit: unique symbol = 'W' as never;
export const c_bossParameter_startTime: unique symbol = 'X' as never;
export const c_bossParameter_endTime: unique symbol = 'Y' as never;
export const c_bossParameter_showOnHoliday: unique symbol = 'Z' as never;
export const c_bossParameter_sort: unique symbol = 'AA' as never;

/** row id = otherBuffIdKey */
export const cfg_t_otherBuff = 'shared/t_otherBuff.json';
export const t_otherBuff_id: unique symbol = 'A' as never;
export const t_otherBuff_name: unique symbol = 'C' as never;
export const t_otherBuff_type: unique symbol = 'D' as never;
/** rate in 1/10000 */
export const t_otherBuff_addHurt: unique symbol = 'E' as never;
export const t_otherBuff_conTime: unique symbol = 'F' as never;
/** icon name */
export const t_otherBuff_icon: unique symbol = 'G' as never;
export const t_otherBuff_effect: unique symbol = 'I' as never;

/** row id = rating level */
export const cfg_t_rebirth = 'shared/t_rebirth.json';
export const t_rebirth_id: unique symbol = 'A' as never;
/** not read */
export const t_rebirth_rebirthLvl: unique symbol = 'B' as never;
/** grade text (D, C, B, ... EX), not a language id */
export const t_rebirth_name: unique symbol = 'C' as never;
/** player level needed */
export const t_rebirth_lvl: unique symbol = 'D' as never;
/** not read */
export const t_rebirth_limitLvl: unique symbol = 'E' as never;
/** rating experience needed */
export const t_rebirth_exp: unique symbol = 'F' as never;
/** flat value; the same for all ...Temp columns */
export const t_rebirth_maxHpTemp: unique symbol = 'G' as never;
export const t_rebirth_attackTemp: unique symbol = 'H' as never;
export const t_rebirth_defenceTemp: unique symbol = 'I' as never;
export const t_rebirth_magicDefenceTemp: unique symbol = 'J' as never;
export const t_rebirth_hitTemp: unique symbol = 'K' as never;
export const t_rebirth_dodgeTemp: unique symbol = 'L' as never;
export const t_rebirth_criticalTemp: unique symbol = 'M' as never;
export const t_rebirth_disCriticalTemp: unique symbol = 'N' as never;
/** not read */
export const t_rebirth_describe: unique symbol = 'O' as never;
/** shown divided by 100 with "%" */
export const t_rebirth_maxHpScale: unique symbol = 'P' as never;
/** shown divided by 100 with "%" */
export const t_rebirth_attackScale: unique symbol = 'Q' as never;

/** row id = medal (title) id */
export const cfg_t_medal = 'shared/t_medal.json';
export const t_medal_id: unique symbol = 'A' as never;
/** language id */
export const t_medal_name: unique symbol = 'C' as never;
/** [property id, value] */
export const t_medal_propertys: unique symbol = 'D' as never;
/** animation id, 0 or empty = still picture */
export const t_medal_iconId: unique symbol = 'E' as never;
export const t_medal_staIconId: unique symbol = 'F' as never;
export const t_medal_text: unique symbol = 'G' as never;
export const t_medal_grade: unique symbol = 'H' as never;
/** picture number in chat */
export const t_medal_chatIconId: unique symbol = 'I' as never;
export const t_medal_time: unique symbol = 'J' as never;
/** language id */
export const t_medal_outputWay: unique symbol = 'L' as never;
/** set = listed on the gain-way page */
export const t_medal_isAchivement: unique symbol = 'M' as never;
export const t_medal_lootArg: unique symbol = 'N' as never;
export const t_medal_metalType: unique symbol = 'O' as never;
/** medalLootTypeKey */
export const t_medal_lootType: unique symbol = 'P' as never;
export const t_medal_targetValue: unique symbol = 'Q' as never;
export const t_medal_isLoop: unique symbol = 'R' as never;
/** cup value */
export const t_medal_cupValue: unique symbol = 'S' as never;
/** y of the still picture, 46 when empty */
export const t_medal_posY: unique symbol = 'T' as never;

/** row id = medal id x 100 + level */
export const cfg_t_medalLvl = 'shared/t_medalLvl.json';
export const t_medalLvl_id: unique symbol = 'A' as never;
/** strengthen level */
export const t_medalLvl_lvl: unique symbol = 'B' as never;
/** [item id, count] to reach this row */
export const t_medalLvl_reqItems: unique symbol = 'C' as never;
/** bonus in 1/10000 */
export const t_medalLvl_strengthPro: unique symbol = 'D' as never;

/** row id = refine level */
export const cfg_t_strengthRefine = 'shared/t_strengthRefine.json';
export const t_strengthRefine_lvl: unique symbol = 'A' as never;
/** strengthen level needed */
export const t_strengthRefine_needStrLvl: unique symbol = 'B' as never;
/** item 18 used */
export const t_strengthRefine_consumeStr: unique symbol = 'C' as never;
/** gold used */
export const t_strengthRefine_consumeGold: unique symbol = 'D' as never;
/** strengthen bonus in 1/10000 */
export const t_strengthRefine_strAddition: unique symbol = 'E' as never;
/** applied by the server */
export const t_strengthRefine_succeedPro: unique symbol = 'F' as never;
/** applied by the server */
export const t_strengthRefine_demotePro: unique symbol = 'G' as never;
/** applied by the server */
export const t_strengthRefine_critPro: unique symbol = 'H' as never;

/** row id = reputation level (B to G) or maid level (I to M) */
export const cfg_c_demonLotus = 'shared/c_demonLotus.json';
export const c_demonLotus_lvl: unique symbol = 'A' as never;
/** luxury level needed */
export const c_demonLotus_advNeedLvl: unique symbol = 'B' as never;
/** bonus to the storage cap */
export const c_demonLotus_expcAccLimit: unique symbol = 'C' as never;
/** bonus to the star dust cap */
export const c_demonLotus_genqiAccLimit: unique symbol = 'D' as never;
/** bonus experience per second */
export const c_demonLotus_expOutput: unique symbol = 'E' as never;
export const c_demonLotus_advSucceedPro: unique symbol = 'F' as never;
/** item 45 used */
export const c_demonLotus_advCosLotus: unique symbol = 'G' as never;
/** player level needed */
export const c_demonLotus_treaNeedUserLvl: unique symbol = 'I' as never;
/** shown divided by 100 with "%" */
export const c_demonLotus_treaSucceedPro: unique symbol = 'J' as never;
/** star dust used */
export const c_demonLotus_treaCosGenqi: unique symbol = 'K' as never;
/** item 45 used */
export const c_demonLotus_treaCosLotus: unique symbol = 'L' as never;
/** [property id, value] */
export const c_demonLotus_treaPropertys: unique symbol = 'M' as never;

/** row id = player level */
export const cfg_c_genuineQi = 'shared/c_genuineQi.json';
export const c_genuineQi_lvl: unique symbol = 'A' as never;
/** star dust per second */
export const c_genuineQi_recovery: unique symbol = 'B' as never;
/** star dust cap */
export const c_genuineQi_genuLimit: unique symbol = 'C' as never;

/** row id = star sign id */
export const cfg_c_heartStunt = 'shared/c_heartStunt.json';
export const c_heartStunt_id: unique symbol = 'A' as never;
/** language id */
export const c_heartStunt_name: unique symbol = 'C' as never;
/** t_skill id */
export const c_heartStunt_skillId: unique symbol = 'D' as never;
/** t_skill id from a given layer on */
export const c_heartStunt_skillId2: unique symbol = 'E' as never;
/** points per layer */
export const c_heartStunt_series: unique symbol = 'F' as never;
/** number of layers */
export const c_heartStunt_layer: unique symbol = 'G' as never;
/** language id */
export const c_heartStunt_desc: unique symbol = 'I' as never;
/** language id */
export const c_heartStunt_skillDesc: unique symbol = 'K' as never;

/** row id = star sign id + lit level */
export const cfg_c_heartStuntLvl = 'shared/c_heartStuntLvl.json';
export const c_heartStuntLvl_lvl: unique symbol = 'A' as never;
/** not read */
export const c_heartStuntLvl_succeedPro: unique symbol = 'D' as never;
/** star dust for the next point */
export const c_heartStuntLvl_cosGenqi: unique symbol = 'E' as never;
/** gold for the next point */
export const c_heartStuntLvl_cosGold: unique symbol = 'F' as never;
/** [property id, value] gained with this level */
export const c_heartStuntLvl_addProperty: unique symbol = 'G' as never;

/** row id = copyTypeKey of a VIP copy */
export const cfg_c_vipCopy = 'shared/c_vipCopy.json';
export const c_vipCopy_vipLvl: unique symbol = 'A' as never;
/** [first, last] copy id */
export const c_vipCopy_copyIds: unique symbol = 'B' as never;
export const c_vipCopy_name: unique symbol = 'D' as never;
export const c_vipCopy_lootDesc: unique symbol = 'F' as never;
export const c_vipCopy_openWeek: unique symbol = 'G' as never;
export const c_vipCopy_openDesc: unique symbol = 'I' as never;

/** row id = chapter */
export const cfg_t_guildCopy = 'shared/t_guildCopy.json';
export const t_guildCopy_id: unique symbol = 'A' as never;
/** language id */
export const t_guildCopy_name: unique symbol = 'C' as never;
/** guild level needed */
export const t_guildCopy_openLvl: unique symbol = 'D' as never;
/** [item id, count] */
export const t_guildCopy_award: unique symbol = 'E' as never;
/** [first, last] boss id */
export const t_guildCopy_section: unique symbol = 'F' as never;
export const t_guildCopy_title_icon: unique symbol = 'G' as never;
export const t_guildCopy_bg: unique symbol = 'H' as never;
export const t_guildCopy_sub_title_icon: unique symbol = 'I' as never;

/** row id = boss id = t_monster id */
export const cfg_t_guildCopyBoss = 'shared/t_guildCopyBoss.json';
export const t_guildCopyBoss_bossId: unique symbol = 'A' as never;
/** t_copy id that gives the map */
export const t_guildCopyBoss_copyId: unique symbol = 'B' as never;
/** reward of one won wave */
export const t_guildCopyBoss_award: unique symbol = 'C' as never;
/** guild reward for the boss */
export const t_guildCopyBoss_lastShotAward: unique symbol = 'D' as never;

/** row id = item id */
export const cfg_t_sellItem = 'shared/t_sellItem.json';
export const t_sellItem_id: unique symbol = 'A' as never;
export const t_sellItem_name: unique symbol = 'B' as never;
export const t_sellItem_note: unique symbol = 'C' as never;
/** [item id, count] gained per piece */
export const t_sellItem_items: unique symbol = 'D' as never;
/** [item id, count] to pay */
export const t_sellItem_sells: unique symbol = 'E' as never;

/** row id = halidom item id */
export const cfg_t_treasure = 'shared/t_treasure.json';
export const t_treasure_id: unique symbol = 'A' as never;
/** [halidoms needed, box item id], in display order */
export const t_treasure_items: unique symbol = 'C' as never;
/** seconds */
export const t_treasure_guardTime: unique symbol = 'D' as never;

/** row id = tower floor copy id */
export const cfg_t_paTaTreasury = 'shared/t_paTaTreasury.json';
export const t_paTaTreasury_copyId: unique symbol = 'A' as never;
/** monster look of the floor */
export const t_paTaTreasury_displayId: unique symbol = 'B' as never;
export const t_paTaTreasury_award: unique symbol = 'C' as never;
/** set = announced as the next special treasury */
export const t_paTaTreasury_preview: unique symbol = 'D' as never;
/** [item id, count] */
export const t_paTaTreasury_treasury: unique symbol = 'E' as never;
export const t_paTaTreasury_troHorLamp: unique symbol = 'F' as never;
/** [item id, count], may be empty */
export const t_paTaTreasury_exData: unique symbol = 'G' as never;

/** row id = pet id = item id */
export const cfg_t_talisman = 'shared/t_talisman.json';
export const t_talisman_id: unique symbol = 'A' as never;
/** not read */
export const t_talisman_name: unique symbol = 'B' as never;
/** heroJobKey */
export const t_talisman_job: unique symbol = 'C' as never;
/** animation id */
export const t_talisman_iconId: unique symbol = 'D' as never;
/** not read */
export const t_talisman_effectId: unique symbol = 'E' as never;
/** not read */
export const t_talisman_imgId: unique symbol = 'F' as never;
/** t_monster id whose look the info dialog shows */
export const t_talisman_sEffect: unique symbol = 'G' as never;
/** not read */
export const t_talisman_atStart: unique symbol = 'H' as never;
/** base aptitude cap */
export const t_talisman_atEnd: unique symbol = 'I' as never;
/** not read */
export const t_talisman_resonance: unique symbol = 'J' as never;
/** not read */
export const t_talisman_compound: unique symbol = 'K' as never;
/** not read */
export const t_talisman_desc: unique symbol = 'L' as never;
/** rarity 1 to 4 */
export const t_talisman_skillStar: unique symbol = 'M' as never;
/** set = listed */
export const t_talisman_isOpen: unique symbol = 'N' as never;
/** four whole numbers joined by ",", bar lengths */
export const t_talisman_topProp: unique symbol = 'O' as never;
/** order in the compose list, 0 or empty = not in it */
export const t_talisman_showOrder: unique symbol = 'P' as never;

/** row id = pet id + level */
export const cfg_t_talismanLvl = 'shared/t_talismanLvl.json';
export const t_talismanLvl_id: unique symbol = 'A' as never;
export const t_talismanLvl_lvl: unique symbol = 'B' as never;
/** not tested */
export const t_talismanLvl_userLv: unique symbol = 'C' as never;
/** [property id, value] */
export const t_talismanLvl_propertys: unique symbol = 'D' as never;
/** [item id, count] for the next level */
export const t_talismanLvl_needItems: unique symbol = 'E' as never;
/** highest star at this level */
export const t_talismanLvl_starLimit: unique symbol = 'F' as never;

/** row id = resonance group */
export const cfg_t_talismanRes = 'shared/t_talismanRes.json';
export const t_talismanRes_id: unique symbol = 'A' as never;
/** language id */
export const t_talismanRes_name: unique symbol = 'C' as never;
/** not read */
export const t_talismanRes_desc: unique symbol = 'E' as never;
/** three pet ids, in flag order */
export const t_talismanRes_resonance: unique symbol = 'F' as never;
/** only 1 adds to the combat power */
export const t_talismanRes_type: unique symbol = 'G' as never;
/** [property id, value] when complete */
export const t_talismanRes_extraPro: unique symbol = 'H' as never;

export const cfg_t_talismanSkill = 'shared/t_talismanSkill.json';
export const t_talismanSkill_id: unique symbol = 'A' as never;
/** language id */
export const t_talismanSkill_name: unique symbol = 'C' as never;
/** one argument of the name */
export const t_talismanSkill_name_para: unique symbol = 'D' as never;
/** language id */
export const t_talismanSkill_desc: unique symbol = 'F' as never;
/** arguments of the description */
export const t_talismanSkill_desc_para: unique symbol = 'G' as never;
/** icon id */
export const t_talismanSkill_icon: unique symbol = 'H' as never;
/** talismanSkillTypeKey */
export const t_talismanSkill_type: unique symbol = 'I' as never;
/** type 1: [property id, value]; otherwise the value in 1/10000 */
export const t_talismanSkill_effect: unique symbol = 'J' as never;

/** row id = pet id + star */
export const cfg_t_talismanStar = 'shared/t_talismanStar.json';
export const t_talismanStar_id: unique symbol = 'A' as never;
/** added to the aptitude cap */
export const t_talismanStar_aptitude: unique symbol = 'C' as never;
/** [item id, count] for the next star; only the first is checked */
export const t_talismanStar_needItems: unique symbol = 'D' as never;
/** t_talismanSkill id the step can activate, 0 or empty none */
export const t_talismanStar_skillId: unique symbol = 'E' as never;
/** its chance in 1/10000 */
export const t_talismanStar_getPro: unique symbol = 'F' as never;

/** row id = partner id x 1000 + star */
export const cfg_t_heroStar = 'shared/t_heroStar.json';
export const t_heroStar_id: unique symbol = 'A' as never;
/** [item id, count] for the next star */
export const t_heroStar_needItems: unique symbol = 'C' as never;
/** t_talismanSkill id unlocked by the next star */
export const t_heroStar_skillId: unique symbol = 'D' as never;
export const t_heroStar_getPro: unique symbol = 'E' as never;

export const cfg_t_employ = 'shared/t_employ.json';
export const t_employ_id: unique symbol = 'A' as never;
/** language id with one place */
export const t_employ_name: unique symbol = 'C' as never;
/** quality letter D, C, B, A, S or SS */
export const t_employ_name_para: unique symbol = 'D' as never;
export const t_employ_heroIds: unique symbol = 'E' as never;
export const t_employ_quality: unique symbol = 'F' as never;
export const t_employ_costDiamond: unique symbol = 'G' as never;
export const t_employ_costGold: unique symbol = 'H' as never;
export const t_employ_goldWeight: unique symbol = 'I' as never;
export const t_employ_diamondWeight: unique symbol = 'J' as never;
export const t_employ_exploreBaseTime: unique symbol = 'K' as never;
export const t_employ_minExplore: unique symbol = 'L' as never;
export const t_employ_maxExplore: unique symbol = 'M' as never;
/** 1/10000 */
export const t_employ_exploreSucc: unique symbol = 'N' as never;
/** [item id, count] that may be found (also items2, items3) */
export const t_employ_items: unique symbol = 'O' as never;
export const t_employ_items2: unique symbol = 'P' as never;
export const t_employ_items3: unique symbol = 'Q' as never;
export const t_employ_extItems: unique symbol = 'R' as never;

/** row id = boss id = t_monster id */
export const cfg_c_bossOther = 'shared/c_bossOther.json';
export const c_bossOther_id: unique symbol = 'A' as never;
/** map */
export const c_bossOther_mapId: unique symbol = 'B' as never;
/** BossBattleType */
export const c_bossOther_type: unique symbol = 'C' as never;
/** [openRequireTypeKey, needed value] */
export const c_bossOther_cond: unique symbol = 'D' as never;
export const c_bossOther_award: unique symbol = 'E' as never;
export const c_bossOther_ownAward: unique symbol = 'F' as never;
export const c_bossOther_expAward: unique symbol = 'G' as never;
export const c_bossOther_alive: unique symbol = 'H' as never;
/** seconds from death to the next life */
export const c_bossOther_refreshInterval: unique symbol = 'I' as never;
/** order within a kind */
export const c_bossOther_sort: unique symbol = 'J' as never;
export const c_bossOther_bossPos: unique symbol = 'K' as never;
export const c_bossOther_pos: unique symbol = 'L' as never;
/** [item id, count] shown as drops */
export const c_bossOther_showItems: unique symbol = 'M' as never;
/** hJBossGroupTypeKey, fatigue group */
export const c_bossOther_groupId: unique symbol = 'N' as never;
export const c_bossOther_groupName: unique symbol = 'P' as never;
export const c_bossOther_groupChildName: unique symbol = 'R' as never;
export const c_bossOther_chest: unique symbol = 'S' as never;
export const c_bossOther_chestPos: unique symbol = 'T' as never;
export const c_bossOther_chestRefreshCD: unique symbol = 'U' as never;
/** [item id, count] of the owner */
export const c_bossOther_RewardOwner: unique symbol = 'AL' as never;
/** [item id, count] of the others */
export const c_bossOther_RewardPartake: unique symbol = 'AU' as never;
/** language id */
export const c_bossOther_copyName: unique symbol = 'BE' as never;
/** monster ids joined by "," */
export const c_bossOther_littleMonster: unique symbol = 'BF' as never;
/** language id */
export const c_bossOther_synopsis: unique symbol = 'BH' as never;
/** language id shown after the win */
export const c_bossOther_synopsisPart2: unique symbol = 'BJ' as never;
export const c_bossOther_monsterGroup: unique symbol = 'BK' as never;
export const c_bossOther_monsterGroupPos: unique symbol = 'BL' as never;
export const c_bossOther_refreshMonsterTime: unique symbol = 'BM' as never;
export const c_bossOther_cooperateCopyTime: unique symbol = 'BN' as never;
/** next boss of the cooperative chain, empty at the end */
export const c_bossOther_nextCopy: unique symbol = 'BO' as never;
/** [hour, minute] each */
export const c_bossOther_startTime: unique symbol = 'BP' as never;
export const c_bossOther_fightTime: unique symbol = 'BQ' as never;
/** set = no several fights at once */
export const c_bossOther_multipleFightLimit: unique symbol = 'BR' as never;
/** score for the box, 1000 when empty */
export const c_bossOther_score: unique symbol = 'BS' as never;

/** row id = world boss id */
export const cfg_c_bossCSWorld = 'shared/c_bossCSWorld.json';
export const c_bossCSWorld_id: unique symbol = 'A' as never;
/** not read */
export const c_bossCSWorld_displayId: unique symbol = 'B' as never;
/** not read */
export const c_bossCSWorld_mapId: unique symbol = 'C' as never;
/** not read */
export const c_bossCSWorld_type: unique symbol = 'D' as never;
/** not read */
export const c_bossCSWorld_cond: unique symbol = 'E' as never;
/** not read */
export const c_bossCSWorld_alive: unique symbol = 'F' as never;
/** not read */
export const c_bossCSWorld_bossPos: unique symbol = 'G' as never;
/** not read */
export const c_bossCSWorld_pos: unique symbol = 'H' as never;
/** not read */
export const c_bossCSWorld_skills: unique symbol = 'I' as never;
/** reward of damage rank 1 (rankAward1 to rankAward10) */
export const c_bossCSWorld_rankAward1: unique symbol = 'J' as never;
export const c_bossCSWorld_rankAward2: unique symbol = 'K' as never;
export const c_bossCSWorld_rankAward3: unique symbol = 'L' as never;
export const c_bossCSWorld_rankAward4: unique symbol = 'M' as never;
export const c_bossCSWorld_rankAward5: unique symbol = 'N' as never;
export const c_bossCSWorld_rankAward6: unique symbol = 'O' as never;
export const c_bossCSWorld_rankAward7: unique symbol = 'P' as never;
export const c_bossCSWorld_rankAward8: unique symbol = 'Q' as never;
export const c_bossCSWorld_rankAward9: unique symbol = 'R' as never;
export const c_bossCSWorld_rankAward10: unique symbol = 'S' as never;
/** shown as the luck reward */
export const c_bossCSWorld_lastShotAward: unique symbol = 'T' as never;
/** three c_shop ids, boxes of the ranks 1 to 3 */
export const c_bossCSWorld_rechargeId: unique symbol = 'U' as never;
/** first guild tier */
export const c_bossCSWorld_guildAward1st: unique symbol = 'V' as never;
/** second guild tier */
export const c_bossCSWorld_guildAward2nd: unique symbol = 'W' as never;
/** third guild tier */
export const c_bossCSWorld_guildAward3rd: unique symbol = 'X' as never;
/** for all who fight: the first item always, the others by chance */
export const c_bossCSWorld_luckyAward: unique symbol = 'Y' as never;
/** not read */
export const c_bossCSWorld_lastLuckyAward: unique symbol = 'Z' as never;
/** [hour, minute] */
export const c_bossCSWorld_startTime: unique symbol = 'AA' as never;
/** [hour, minute] */
export const c_bossCSWorld_endTime: unique symbol = 'AB' as never;

/** row id = step */
export const cfg_t_achieve = 'shared/t_achieve.json';
export const t_achieve_id: unique symbol = 'A' as never;
/** tier */
export const t_achieve_achieveLvl: unique symbol = 'B' as never;
/** player level needed */
export const t_achieve_lvl: unique symbol = 'C' as never;
/** language id of the tier title */
export const t_achieve_name: unique symbol = 'E' as never;
/** points to leave this step */
export const t_achieve_exp: unique symbol = 'F' as never;
/** flat value; the same for all ...Temp columns */
export const t_achieve_maxHpTemp: unique symbol = 'G' as never;
export const t_achieve_attackTemp: unique symbol = 'H' as never;
export const t_achieve_defenceTemp: unique symbol = 'I' as never;
export const t_achieve_magicDefenceTemp: unique symbol = 'J' as never;
export const t_achieve_hitTemp: unique symbol = 'K' as never;
export const t_achieve_dodgeTemp: unique symbol = 'L' as never;
export const t_achieve_criticalTemp: unique symbol = 'M' as never;
export const t_achieve_disCriticalTemp: unique symbol = 'N' as never;
/** stars shown, 0 to 10 */
export const t_achieve_star: unique symbol = 'O' as never;
/** "property id,value" that this step adds */
export const t_achieve_addProperty: unique symbol = 'P' as never;
export const t_achieve_skillId: unique symbol = 'Q' as never;

/** row id = level */
export const cfg_t_cyb = 'shared/t_cyb.json';
export const t_cyb_id: unique symbol = 'A' as never;
/** points to leave this level */
export const t_cyb_exp: unique symbol = 'D' as never;
export const t_cyb_hitTemp: unique symbol = 'E' as never;
export const t_cyb_dodgeTemp: unique symbol = 'F' as never;
export const t_cyb_criticalTemp: unique symbol = 'G' as never;
export const t_cyb_disCriticalTemp: unique symbol = 'H' as never;
/** shown: second number of the first pair / 100 */
export const t_cyb_effect: unique symbol = 'I' as never;

/** row id = military rank */
export const cfg_t_junxian = 'shared/t_junxian.json';
export const t_junxian_id: unique symbol = 'A' as never;
/** language id */
export const t_junxian_name: unique symbol = 'C' as never;
/** arguments of the text name */
export const t_junxian_name_para: unique symbol = 'D' as never;
/** points to the next rank */
export const t_junxian_exp: unique symbol = 'E' as never;
export const t_junxian_maxHpTemp: unique symbol = 'F' as never;
export const t_junxian_attackTemp: unique symbol = 'G' as never;
export const t_junxian_defenceTemp: unique symbol = 'H' as never;
/** empty = defenceTemp */
export const t_junxian_magicDefenceTemp: unique symbol = 'I' as never;
/** shown: second number of the first pair / 100 */
export const t_junxian_effect: unique symbol = 'J' as never;
/** icon name */
export const t_junxian_icon: unique symbol = 'K' as never;
/** frame of the icon */
export const t_junxian_picBg: unique symbol = 'L' as never;

/** row id = gift pack */
export const cfg_c_guildGift = 'shared/c_guildGift.json';
export const c_guildGift_id: unique symbol = 'A' as never;
export const c_guildGift_name: unique symbol = 'C' as never;
export const c_guildGift_type: unique symbol = 'D' as never;
export const c_guildGift_targetValue: unique symbol = 'E' as never;
/** language id */
export const c_guildGift_desc: unique symbol = 'G' as never;
/** language id */
export const c_guildGift_targetDesc: unique symbol = 'I' as never;
/** arguments of the text targetDesc */
export const c_guildGift_targetDesc_para: unique symbol = 'J' as never;
/** shown value in diamonds */
export const c_guildGift_worth: unique symbol = 'K' as never;
/** c_reward id */
export const c_guildGift_rewardId: unique symbol = 'L' as never;
/** display order */
export const c_guildGift_seniority: unique symbol = 'M' as never;
/** icon name */
export const c_guildGift_icon: unique symbol = 'N' as never;

/** guild tasks */
export const cfg_c_guildGrown = 'shared/c_guildGrown.json';
export const c_guildGrown_id: unique symbol = 'A' as never;
/** language id */
export const c_guildGrown_name: unique symbol = 'C' as never;
export const c_guildGrown_type: unique symbol = 'D' as never;
/** vitality given */
export const c_guildGrown_hyd: unique symbol = 'E' as never;
/** count needed */
export const c_guildGrown_num: unique symbol = 'F' as never;
export const c_guildGrown_gold: unique symbol = 'G' as never;
export const c_guildGrown_hydCount: unique symbol = 'H' as never;
/** icon name */
export const c_guildGrown_icon: unique symbol = 'I' as never;
/** [main link id, sub id, parameter] */
export const c_guildGrown_uiLink: unique symbol = 'J' as never;
/** display order */
export const c_guildGrown_seniority: unique symbol = 'K' as never;
/** guild level that shows it */
export const c_guildGrown_openlv: unique symbol = 'L' as never;

/** row id = abyss item id */
export const cfg_t_holyEquip = 'shared/t_holyEquip.json';
export const t_holyEquip_id: unique symbol = 'A' as never;
/** next item, 0 or less at the end */
export const t_holyEquip_nextId: unique symbol = 'B' as never;
/** item 950 for the step */
export const t_holyEquip_num: unique symbol = 'C' as never;
export const t_holyEquip_isInit: unique symbol = 'D' as never;
/** effect shown */
export const t_holyEquip_effect: unique symbol = 'E' as never;
/** icon name */
export const t_holyEquip_icon: unique symbol = 'F' as never;
export const t_holyEquip_costValue: unique symbol = 'L' as never;

/** row id = holy level, row 0 included */
export const cfg_t_holyStrength = 'shared/t_holyStrength.json';
export const t_holyStrength_id: unique symbol = 'A' as never;
export const t_holyStrength_lvl: unique symbol = 'B' as never;
export const t_holyStrength_attackTemp: unique symbol = 'C' as never;
export const t_holyStrength_attack: unique symbol = 'D' as never;
export const t_holyStrength_defence: unique symbol = 'E' as never;
export const t_holyStrength_critical: unique symbol = 'F' as never;
export const t_holyStrength_hit: unique symbol = 'G' as never;
export const t_holyStrength_maxHpTemp: unique symbol = 'H' as never;
export const t_holyStrength_maxHp: unique symbol = 'I' as never;
export const t_holyStrength_magicDefence: unique symbol = 'J' as never;
export const t_holyStrength_disCritical: unique symbol = 'K' as never;
export const t_holyStrength_dodge: unique symbol = 'L' as never;
/** experience that fills a badge (hz) level */
export const t_holyStrength_badgeExp: unique symbol = 'M' as never;
/** experience that fills a codex (fd) level */
export const t_holyStrength_codeExp: unique symbol = 'N' as never;
/** pictures and effect of the badge (hz...) */
export const t_holyStrength_hzSmallIcon: unique symbol = 'O' as never;
export const t_holyStrength_hzBigIcon: unique symbol = 'P' as never;
export const t_holyStrength_hzEffect: unique symbol = 'Q' as never;
/** pictures and effect of the codex (fd...) */
export const t_holyStrength_fdSmallIcon: unique symbol = 'R' as never;
export const t_holyStrength_fdBigIcon: unique symbol = 'S' as never;
export const t_holyStrength_fdEffect: unique symbol = 'T' as never;

/** row id = resonance level from 1 */
export const cfg_t_holyResonance = 'shared/t_holyResonance.json';
export const t_holyResonance_id: unique symbol = 'A' as never;
/** language id */
export const t_holyResonance_name: unique symbol = 'B' as never;
/** properties for 2 pieces (also resonance4, resonance6) */
export const t_holyResonance_resonance2: unique symbol = 'C' as never;
export const t_holyResonance_resonance4: unique symbol = 'D' as never;
export const t_holyResonance_resonance6: unique symbol = 'E' as never;

/** row id = contract item id */
export const cfg_t_angelDemonEquip = 'shared/t_angelDemonEquip.json';
export const t_angelDemonEquip_id: unique symbol = 'A' as never;
/** item of the next level, 0 or empty at the top */
export const t_angelDemonEquip_nextId: unique symbol = 'B' as never;
/** [item id, count] for it */
export const t_angelDemonEquip_needItems: unique symbol = 'C' as never;
/** item of the next star, 0 or empty at the top */
export const t_angelDemonEquip_nextStarId: unique symbol = 'D' as never;
/** [item id, count] for it */
export const t_angelDemonEquip_starNeedItems: unique symbol = 'E' as never;

/** row id = medal cup level */
export const cfg_t_collector = 'shared/t_collector.json';
export const t_collector_id: unique symbol = 'A' as never;
/** cup level from which the skill's name shows */
export const t_collector_rebirthLvl: unique symbol = 'B' as never;
/** language id, takes the level */
export const t_collector_name: unique symbol = 'D' as never;
/** cup value needed */
export const t_collector_exp: unique symbol = 'E' as never;
/** [property id, value], the whole set */
export const t_collector_propertys: unique symbol = 'F' as never;
/** t_skill ids held, newest last */
export const t_collector_skill: unique symbol = 'G' as never;
/** cup picture */
export const t_collector_jpg: unique symbol = 'H' as never;
/** cup effect */
export const t_collector_jif: unique symbol = 'I' as never;

/** row id = capsule item id */
export const cfg_t_itemAttribute = 'shared/t_itemAttribute.json';
export const t_itemAttribute_id: unique symbol = 'A' as never;
export const t_itemAttribute_name: unique symbol = 'B' as never;
export const t_itemAttribute_type: unique symbol = 'C' as never;
/** [property id, value] per use */
export const t_itemAttribute_propertys: unique symbol = 'D' as never;
/** rise of all medal properties per use, 1/10000 */
export const t_itemAttribute_addition: unique symbol = 'E' as never;
/** most uses */
export const t_itemAttribute_limit: unique symbol = 'F' as never;

/** intimacy rows */
export const cfg_t_heroGift = 'shared/t_heroGift.json';
export const t_heroGift_id: unique symbol = 'A' as never;
/** intimacy level */
export const t_heroGift_level: unique symbol = 'B' as never;
/** [property id, value], the whole set */
export const t_heroGift_properties: unique symbol = 'C' as never;
/** partner id */
export const t_heroGift_heroId: unique symbol = 'D' as never;
/** [item id, count] to reach this level */
export const t_heroGift_cost: unique symbol = 'E' as never;
/** next row, 0 at the end */
export const t_heroGift_nextId: unique symbol = 'F' as never;

/** row id = partner id */
export const cfg_t_heroPledge = 'shared/t_heroPledge.json';
export const t_heroPledge_id: unique symbol = 'A' as never;
/** [property id, value] */
export const t_heroPledge_properties: unique symbol = 'B' as never;
/** [item id, count] */
export const t_heroPledge_cost: unique symbol = 'C' as never;
/** intimacy level needed */
export const t_heroPledge_level: unique symbol = 'D' as never;

/** partner biographies */
export const cfg_t_heroTask = 'shared/t_heroTask.json';
export const t_heroTask_id: unique symbol = 'A' as never;
/** partner id */
export const t_heroTask_heroId: unique symbol = 'B' as never;
/** cHeroTaskKey */
export const t_heroTask_type: unique symbol = 'D' as never;
/** place in the partner's chain, from 1 */
export const t_heroTask_index: unique symbol = 'E' as never;
/** target */
export const t_heroTask_target: unique symbol = 'F' as never;
/** [item id, count] */
export const t_heroTask_reward: unique symbol = 'G' as never;
/** language id */
export const t_heroTask_title: unique symbol = 'I' as never;
/** id in the REMOTE language table */
export const t_heroTask_biography: unique symbol = 'K' as never;
/** language id */
export const t_heroTask_desc: unique symbol = 'M' as never;
/** arguments of the text desc */
export const t_heroTask_desc_para: unique symbol = 'N' as never;

/** row id = star soul item id */
export const cfg_c_starSoul = 'shared/c_starSoul.json';
export const c_starSoul_id: unique symbol = 'A' as never;
/** not read */
export const c_starSoul_nextId: unique symbol = 'B' as never;
/** starSoulTypeKey */
export const c_starSoul_type: unique symbol = 'C' as never;
/** level from 1 */
export const c_starSoul_lvl: unique symbol = 'D' as never;
/** [item id, count] to compose it */
export const c_starSoul_needItems: unique symbol = 'F' as never;
/** [property id, value] */
export const c_starSoul_propertys: unique symbol = 'G' as never;

/** row id = magic level */
export const cfg_t_magicLvl = 'shared/t_magicLvl.json';
export const t_magicLvl_id: unique symbol = 'A' as never;
/** experience of the level */
export const t_magicLvl_reqExp: unique symbol = 'C' as never;
/** study points in all for each hero */
export const t_magicLvl_mPropPoint: unique symbol = 'D' as never;
export const t_magicLvl_minExp: unique symbol = 'E' as never;

/** row id = type x 1000 + level */
export const cfg_t_magicBook = 'shared/t_magicBook.json';
export const t_magicBook_id: unique symbol = 'A' as never;
/** magicBookTypeKey */
export const t_magicBook_type: unique symbol = 'B' as never;
export const t_magicBook_lvl: unique symbol = 'C' as never;
/** points spent in all up to this level */
export const t_magicBook_usedPoint: unique symbol = 'D' as never;
/** points for the next level */
export const t_magicBook_needPoint: unique symbol = 'E' as never;
/** [property id, value in 1/10000], the whole bonus */
export const t_magicBook_propertys: unique symbol = 'F' as never;
/** 0 or empty at the end */
export const t_magicBook_nextId: unique symbol = 'G' as never;

/** row id = fairy id */
export const cfg_t_elfWaking = 'shared/t_elfWaking.json';
export const t_elfWaking_id: unique symbol = 'A' as never;
/** language id */
export const t_elfWaking_name: unique symbol = 'C' as never;
/** [other fairy id, level it needs], may be empty */
export const t_elfWaking_target: unique symbol = 'D' as never;
/** [item id, count] to awaken */
export const t_elfWaking_reqItems: unique symbol = 'E' as never;
/** icon name */
export const t_elfWaking_inbornIcon: unique symbol = 'F' as never;
/** [skill id, kind, level needed]; kind 1 = t_talismanSkill, else t_skill */
export const t_elfWaking_skills: unique symbol = 'G' as never;
export const t_elfWaking_icon: unique symbol = 'H' as never;
/** animation id of the look */
export const t_elfWaking_jpg: unique symbol = 'I' as never;
export const t_elfWaking_jif: unique symbol = 'J' as never;

/** first row of a fairy = the fairy's id */
export const cfg_t_elfWakingLvl = 'shared/t_elfWakingLvl.json';
export const t_elfWakingLvl_id: unique symbol = 'B' as never;
/** awakening level */
export const t_elfWakingLvl_lvl: unique symbol = 'C' as never;
/** [item id, count] for the next level */
export const t_elfWakingLvl_cost: unique symbol = 'D' as never;
/** [property id, value] */
export const t_elfWakingLvl_propertys: unique symbol = 'E' as never;
/** [property id, value in 1/10000] */
export const t_elfWakingLvl_inborn: unique symbol = 'F' as never;
/** 0 or empty at the end */
export const t_elfWakingLvl_nextId: unique symbol = 'G' as never;

/** row id = formula; also the pet row shown */
export const cfg_t_talismanConpound = 'shared/t_talismanConpound.json';
export const t_talismanConpound_id: unique symbol = 'A' as never;
/** item obtained */
export const t_talismanConpound_obtainId: unique symbol = 'B' as never;
/** item ids needed */
export const t_talismanConpound_reqItems: unique symbol = 'C' as never;
/** 1/10000 */
export const t_talismanConpound_successPro: unique symbol = 'D' as never;
/** set = listed */
export const t_talismanConpound_isShow: unique symbol = 'E' as never;
/** not read */
export const t_talismanConpound_showOrder: unique symbol = 'F' as never;
/** three flags: places of the formula revealed */
export const t_talismanConpound_showCfg: unique symbol = 'G' as never;

/** row id = enchant level */
export const cfg_t_itemEquipEnchant = 'shared/t_itemEquipEnchant.json';
export const t_itemEquipEnchant_lvl: unique symbol = 'A' as never;
/** three [property id, value] */
export const t_itemEquipEnchant_weapon: unique symbol = 'B' as never;
/** three [property id, value]; also for ring1, ring2 and helmet */
export const t_itemEquipEnchant_clothes: unique symbol = 'C' as never;
export const t_itemEquipEnchant_bracelet1: unique symbol = 'D' as never;
export const t_itemEquipEnchant_ring1: unique symbol = 'E' as never;
export const t_itemEquipEnchant_ring2: unique symbol = 'F' as never;
export const t_itemEquipEnchant_bracelet2: unique symbol = 'G' as never;
export const t_itemEquipEnchant_helmet: unique symbol = 'H' as never;
export const t_itemEquipEnchant_necklace: unique symbol = 'I' as never;
/** gold */
export const t_itemEquipEnchant_needGold: unique symbol = 'J' as never;
/** item 100222 */
export const t_itemEquipEnchant_needItem: unique symbol = 'K' as never;
/** applied by the server */
export const t_itemEquipEnchant_successRate: unique symbol = 'L' as never;
/** level after a failure */
export const t_itemEquipEnchant_failLvl: unique symbol = 'M' as never;
/** item 100240 to protect the level */
export const t_itemEquipEnchant_avertDrop: unique symbol = 'N' as never;
/** equipment level needed */
export const t_itemEquipEnchant_equipLvlLimit: unique symbol = 'O' as never;
/** safe level */
export const t_itemEquipEnchant_safeLvl: unique symbol = 'P' as never;

/** row id = door */
export const cfg_c_infiniteMaze = 'shared/c_infiniteMaze.json';
export const c_infiniteMaze_id: unique symbol = 'A' as never;
/** [item id, count], the first is shown */
export const c_infiniteMaze_items: unique symbol = 'B' as never;
/** look of the door */
export const c_infiniteMaze_doorType: unique symbol = 'C' as never;
export const c_infiniteMaze_rate1: unique symbol = 'D' as never;
export const c_infiniteMaze_rate2: unique symbol = 'E' as never;
export const c_infiniteMaze_rate3: unique symbol = 'F' as never;
export const c_infiniteMaze_minLvl: unique symbol = 'G' as never;
export const c_infiniteMaze_maxLvl: unique symbol = 'H' as never;
/** [item id, count], the first is the price */
export const c_infiniteMaze_needItems: unique symbol = 'I' as never;
export const c_infiniteMaze_successRate: unique symbol = 'J' as never;
/** score */
export const c_infiniteMaze_successScore: unique symbol = 'K' as never;
/** score */
export const c_infiniteMaze_failScore: unique symbol = 'L' as never;

/** row id = affix item id */
export const cfg_t_affix = 'shared/t_affix.json';
export const t_affix_id: unique symbol = 'A' as never;
/** language id */
export const t_affix_name: unique symbol = 'C' as never;
/** language id */
export const t_affix_note: unique symbol = 'E' as never;
/** 0 every job, else 1 to 4 */
export const t_affix_job: unique symbol = 'F' as never;
/** t_affixRes id, 0 or empty none */
export const t_affix_affixResId: unique symbol = 'G' as never;
/** key of ciZhuiColor, 10 to 14 */
export const t_affix_color: unique symbol = 'H' as never;
/** [property id, value] */
export const t_affix_propertys: unique symbol = 'I' as never;
/** [item id, count] from breaking it */
export const t_affix_itemNum: unique symbol = 'J' as never;
/** devil energy */
export const t_affix_energy: unique symbol = 'K' as never;

/** row id = affix set */
export const cfg_t_affixRes = 'shared/t_affixRes.json';
export const t_affixRes_id: unique symbol = 'A' as never;
export const t_affixRes_name: unique symbol = 'B' as never;
export const t_affixRes_iconId: unique symbol = 'C' as never;
/** affix item ids */
export const t_affixRes_needAffixes: unique symbol = 'D' as never;
/** [skill id, kind] for 2 pieces (also skill5, skill8); kind 1 = t_talismanSkill, 2 = t_skill */
export const t_affixRes_skill2: unique symbol = 'E' as never;
export const t_affixRes_skill5: unique symbol = 'F' as never;
export const t_affixRes_skill8: unique symbol = 'G' as never;

/** row id = devil arms, from 1 without gaps */
export const cfg_t_magicKing = 'shared/t_magicKing.json';
export const t_magicKing_id: unique symbol = 'A' as never;
/** language id */
export const t_magicKing_name: unique symbol = 'C' as never;
/** heroJobKey */
export const t_magicKing_job: unique symbol = 'D' as never;
export const t_magicKing_iconId: unique symbol = 'E' as never;
export const t_magicKing_jpg1: unique symbol = 'F' as never;
export const t_magicKing_jpg2: unique symbol = 'G' as never;
/** [item id, count] to activate */
export const t_magicKing_reqItems: unique symbol = 'H' as never;
export const t_magicKing_limit: unique symbol = 'I' as never;
export const t_magicKing_initAffixes: unique symbol = 'J' as never;
/** t_skill id */
export const t_magicKing_skills: unique symbol = 'K' as never;

/** row id = level from 1 */
export const cfg_t_magicKingLvl = 'shared/t_magicKingLvl.json';
export const t_magicKingLvl_id: unique symbol = 'A' as never;
/** grade shown */
export const t_magicKingLvl_steps: unique symbol = 'B' as never;
/** stars shown */
export const t_magicKingLvl_star: unique symbol = 'C' as never;
/** affix places */
export const t_magicKingLvl_limit: unique symbol = 'D' as never;
/** experience; 0 or empty = grade-up needed */
export const t_magicKingLvl_needExp: unique symbol = 'E' as never;
export const t_magicKingLvl_combat: unique symbol = 'F' as never;
/** by arms id - 1: [skill id, value in 1/10000] */
export const t_magicKingLvl_damage: unique symbol = 'G' as never;

export const cfg_c_fish = 'shared/c_fish.json';
export const c_fish_id: unique symbol = 'A' as never;
/** item caught */
export const c_fish_itemId: unique symbol = 'B' as never;
/** fishRegionTypeKey */
export const c_fish_regionType: unique symbol = 'C' as never;
/** 1 big, 2 small, 3 chest */
export const c_fish_fishType: unique symbol = 'D' as never;
export const c_fish_weight: unique symbol = 'E' as never;
export const c_fish_nornalBaitRate: unique symbol = 'F' as never;
export const c_fish_goldBaitRate: unique symbol = 'G' as never;
/** picture name */
export const c_fish_picture: unique symbol = 'H' as never;

/** row id = spirit equipment item id */
export const cfg_t_itemEquipSpirit = 'shared/t_itemEquipSpirit.json';
export const t_itemEquipSpirit_id: unique symbol = 'A' as never;
/** suit type 1 to 4 */
export const t_itemEquipSpirit_spiritType: unique symbol = 'B' as never;
/** equipTypeKey */
export const t_itemEquipSpirit_type: unique symbol = 'C' as never;
/** [property id, weight out of 10000] */
export const t_itemEquipSpirit_propertys: unique symbol = 'D' as never;
export const t_itemEquipSpirit_randomPropertys: unique symbol = 'E' as never;
/** [property id, base value] at the same places */
export const t_itemEquipSpirit_propertysValue: unique symbol = 'F' as never;
/** locked when new */
export const t_itemEquipSpirit_isLocked: unique symbol = 'G' as never;
export const t_itemEquipSpirit_items: unique symbol = 'H' as never;

export const cfg_t_itemEquipSpiritRes = 'shared/t_itemEquipSpiritRes.json';
export const t_itemEquipSpiritRes_id: unique symbol = 'A' as never;
/** suit type 1 to 4 */
export const t_itemEquipSpiritRes_spiritType: unique symbol = 'B' as never;
/** colour grade */
export const t_itemEquipSpiritRes_color: unique symbol = 'C' as never;
/** [skill id, kind] for 2 pieces (also skill4, skill6); kind 1 = t_talismanSkill, 2 = t_skill */
export const t_itemEquipSpiritRes_skill2: unique symbol = 'D' as never;
export const t_itemEquipSpiritRes_skill4: unique symbol = 'E' as never;
export const t_itemEquipSpiritRes_skill6: unique symbol = 'F' as never;

/** row id = partner artifact */
export const cfg_t_heroArms = 'shared/t_heroArms.json';
export const t_heroArms_id: unique symbol = 'A' as never;
/** language id */
export const t_heroArms_name: unique symbol = 'C' as never;
export const t_heroArms_namePic: unique symbol = 'D' as never;
/** job of the hero it strengthens */
export const t_heroArms_job: unique symbol = 'E' as never;
/** partner id */
export const t_heroArms_heroId: unique symbol = 'F' as never;
/** [item id, count] to activate */
export const t_heroArms_needItems: unique symbol = 'G' as never;
/** icon name */
export const t_heroArms_skillIcon: unique symbol = 'H' as never;
/** icon, name picture and picture */
export const t_heroArms_iconId: unique symbol = 'I' as never;
export const t_heroArms_jpg: unique symbol = 'J' as never;
/** look on the hero */
export const t_heroArms_displayID: unique symbol = 'K' as never;
/** effect of the picture */
export const t_heroArms_effects: unique symbol = 'L' as never;

/** row ids of one artifact follow each other */
export const cfg_t_heroArmsLvl = 'shared/t_heroArmsLvl.json';
export const t_heroArmsLvl_id: unique symbol = 'A' as never;
/** level */
export const t_heroArmsLvl_lvl: unique symbol = 'B' as never;
/** [item id, count] for the next level */
export const t_heroArmsLvl_needItems: unique symbol = 'C' as never;
/** [property id, value] */
export const t_heroArmsLvl_propertys: unique symbol = 'D' as never;
/** only the first pair counts: [property id, value] */
export const t_heroArmsLvl_skillPropertys: unique symbol = 'E' as never;

export const cfg_t_gainWay = 'shared/t_gainWay.json';
export const t_gainWay_id: unique symbol = 'A' as never;
/** language id */
export const t_gainWay_des: unique symbol = 'D' as never;
/** [main link id, sub id, ...] */
export const t_gainWay_uiLink: unique symbol = 'E' as never;

export const cfg_t_effect = 'shared/t_effect.json';
export const t_effect_id: unique symbol = 'A' as never;
/** ms per frame, 80 when empty */
export const t_effect_interval: unique symbol = 'B' as never;
/** x offset in px */
export const t_effect_centerX: unique symbol = 'C' as never;
/** y offset in px */
export const t_effect_centerY: unique symbol = 'D' as never;
/** 1 when empty */
export const t_effect_scale: unique symbol = 'E' as never;
/** hit height on the target, 1/10000 of its height, negative upwards */
export const t_effect_hitPos: unique symbol = 'F' as never;
