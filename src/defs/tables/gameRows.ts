// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

import type { Cell, List } from './cells';

/** What stands at which position of the game parameter rows, by row id. */
export interface GameRows {
  /** initCfg */
  1: List<number> & {
    /** highest player level */
    readonly 0?: number;
    /** highest strengthen level of a single step (the one-key planner uses the fixed cap 200) */
    readonly 2?: number;
    /** highest fairy row id of t_wing */
    readonly 4?: number;
  };
  /** skillRate */
  3: List<string> & {
    /** player levels that open the skill slots 0, 1, 2, ..., joined by "," */
    readonly 4?: string;
  };
  /** pkOutCfg */
  11: List<number> & {
    /** PK value lost per 20 minutes; such as 5 */
    readonly 0?: number;
    /** seconds between two enemy arrivals */
    readonly 4?: number;
    /** PK value from which a name is yellow */
    readonly 5?: number;
    /** PK value from which a name is red */
    readonly 6?: number;
    /** PK value that a lost defence takes away; also in the help text */
    readonly 11?: number;
  };
  /** wingCrit */
  17: List<number> & {
    /** experience of one advanced training, empty or 0 = 1 */
    readonly 0?: number;
    /** diamonds for one advanced training */
    readonly 3?: number;
    /** gold for one common training */
    readonly 4?: number;
    /** experience of one common training, empty or 0 = 1 */
    readonly 5?: number;
    /** fairy stage from which praying opens */
    readonly 7?: number;
  };
  /** equipGrade */
  18: List<number> & {
    /** grade weight of hit points (property 33) */
    readonly 0?: number;
    /** of attack (34) */
    readonly 1?: number;
    /** of defence (35) */
    readonly 2?: number;
    /** of magic defence (36) */
    readonly 3?: number;
    /** of hit (37) */
    readonly 4?: number;
    /** of dodge (38) */
    readonly 5?: number;
    /** of critical (39) */
    readonly 6?: number;
    /** of anti-critical (40) */
    readonly 7?: number;
  };
  /** gemInitial */
  22: List<number> & {
    /** first gem id of slot 0 weapon */
    readonly 0?: number;
    /** slot 1 clothes */
    readonly 1?: number;
    /** slot 2 bracelet1 */
    readonly 2?: number;
    /** slot 3 ring1 */
    readonly 3?: number;
    /** slot 8 ring2 */
    readonly 4?: number;
    /** slot 9 bracelet2 */
    readonly 5?: number;
    /** slot 10 helmet */
    readonly 6?: number;
    /** slot 11 necklace */
    readonly 7?: number;
  };
  /** patchSignCon */
  23: List<number> & {
    /** diamonds for one late sign-in */
    readonly 0?: number;
  };
  /** copyNeedItem */
  26: List<string> & {
    /** equipment copy ticket, "item id,count" */
    readonly 0?: string;
    /** exp trial ticket, same form */
    readonly 1?: string;
    /** gold trial ticket, same form */
    readonly 2?: string;
  };
  /** combatMult */
  28: List<number> & {
    /** combat weight of hit points in 1/10000; such as 2000 */
    readonly 0?: number;
    /** attack; such as 30000 */
    readonly 1?: number;
    /** defence */
    readonly 2?: number;
    /** magic defence */
    readonly 3?: number;
    /** hit */
    readonly 4?: number;
    /** dodge */
    readonly 5?: number;
    /** critical */
    readonly 6?: number;
    /** anti-critical */
    readonly 7?: number;
    /** reference attack interval, used as it is, never 0; such as 1000 */
    readonly 8?: number;
  };
  /** copyIdSection */
  29: List<string> & {
    /** gold trial copies, "first id,last id" (the position is the copyTypeKey) */
    readonly 1?: string;
    /** exp trial copies, same form */
    readonly 3?: string;
  };
  /** arenaCfg */
  33: List<number> & {
    /** most challenges held */
    readonly 1?: number;
    /** diamonds to clear the fight cool-down */
    readonly 3?: number;
    /** diamonds for one purchase of challenges; 400 when empty */
    readonly 4?: number;
    /** seconds between two free resets of the opponents; 999999 when empty */
    readonly 6?: number;
    /** diamonds for an earlier reset; 999999 when empty */
    readonly 7?: number;
    /** purchases a day; 12 when empty */
    readonly 8?: number;
    /** seconds until one challenge comes back */
    readonly 9?: number;
  };
  /** chatCfg */
  38: List<number> & {
    /** seconds between two messages */
    readonly 1?: number;
    /** longest message */
    readonly 3?: number;
  };
  /** equipBagCfg */
  39: List<number> & {
    /** bag cells at the start */
    readonly 0?: number;
    /** cells per row bought */
    readonly 1?: number;
  };
  /** vitalityCfg */
  41: List<number> & {
    /** vitality for daily chest 1 to 5; 4 is also the full bar (1 of 5) */
    readonly 0?: number;
    /** vitality for daily chest 1 to 5; 4 is also the full bar (2 of 5) */
    readonly 1?: number;
    /** vitality for daily chest 1 to 5; 4 is also the full bar (3 of 5) */
    readonly 2?: number;
    /** vitality for daily chest 1 to 5; 4 is also the full bar (4 of 5) */
    readonly 3?: number;
    /** vitality for daily chest 1 to 5; 4 is also the full bar (5 of 5) */
    readonly 4?: number;
    /** t_itemLogic rows of their rewards (1 of 5) */
    readonly 5?: number;
    /** t_itemLogic rows of their rewards (2 of 5) */
    readonly 6?: number;
    /** t_itemLogic rows of their rewards (3 of 5) */
    readonly 7?: number;
    /** t_itemLogic rows of their rewards (4 of 5) */
    readonly 8?: number;
    /** t_itemLogic rows of their rewards (5 of 5) */
    readonly 9?: number;
  };
  /** dailyTasksCfg */
  45: List<number> & {
    /** first daily task id */
    readonly 0?: number;
    /** last daily task id */
    readonly 1?: number;
  };
  /** parRingCfg */
  47: List<number> & {
    /** first crystal item id of the slots 4 to 7 (1 of 4) */
    readonly 0?: number;
    /** first crystal item id of the slots 4 to 7 (2 of 4) */
    readonly 1?: number;
    /** first crystal item id of the slots 4 to 7 (3 of 4) */
    readonly 2?: number;
    /** first crystal item id of the slots 4 to 7 (4 of 4) */
    readonly 3?: number;
  };
  /** pkCfg1 */
  56: List<number> & {
    /** first argument of the PK help text */
    readonly 0?: number;
  };
  /** guildSet */
  65: List<number | string> & {
    /** player level needed to found a guild */
    readonly 0?: number;
    /** join levels to choose from, joined by "," */
    readonly 4?: string;
    /** cool-down named when a guild is dissolved */
    readonly 5?: number;
    /** guild level needed for the treasure draw */
    readonly 8?: number;
  };
  /** gemLvlLimit */
  66: List<string>;
  /** bossTesseraReplace */
  67: List<number> & {
    /** substitute tickets for one gold trial ticket */
    readonly 0?: number;
    /** times a day */
    readonly 1?: number;
  };
  /** guildAct */
  70: List<number | string> & {
    /** contribution for one treasure draw */
    readonly 2?: number;
    /** item ids shown for treasure level 1, 2, 3, joined by "," (1 of 3) */
    readonly 6?: string;
    /** item ids shown for treasure level 1, 2, 3, joined by "," (2 of 3) */
    readonly 7?: string;
    /** item ids shown for treasure level 1, 2, 3, joined by "," (3 of 3) */
    readonly 8?: string;
  };
  /** lootLimit */
  71: List<number> & {
    /** level gap above which monsters give no experience or equipment */
    readonly 0?: number;
  };
  /** rebirth */
  72: List<string> & {
    /** item ids of the bribery goods, joined by "," */
    readonly 0?: string;
    /** their prices */
    readonly 1?: string;
    /** their purchases a day */
    readonly 2?: string;
  };
  /** worldBossCfg */
  76: List<number | string> & {
    /** diamonds for one inspiration */
    readonly 10?: number;
    /** most free entries to the all-players boss */
    readonly 11?: number;
    /** seconds until one comes back */
    readonly 12?: number;
    /** most free entries to the neutral boss */
    readonly 13?: number;
    /** seconds until one comes back */
    readonly 14?: number;
    /** chests a day in the other world; 20 when empty */
    readonly 15?: number;
    /** highest fatigue a day in the other world; 3 when empty */
    readonly 16?: number;
    /** inspirations per fight */
    readonly 17?: number;
    /** damage thresholds of the daily rewards, joined by "," */
    readonly 18?: string;
    /** their rewards, "item:count,item:count;..." */
    readonly 19?: string;
  };
  /** inheritedEquip */
  79: List<number | string> & {
    /** material item id; such as 39 */
    readonly 0?: number;
    /**
     * per job 1 to 4 eight "item id:count" joined by ",", for weapon, clothes, helmet, necklace,
     * ring1, ring2, bracelet1, bracelet2: first item and material to compose it (1 of 4)
     */
    readonly 1?: string;
    /**
     * per job 1 to 4 eight "item id:count" joined by ",", for weapon, clothes, helmet, necklace,
     * ring1, ring2, bracelet1, bracelet2: first item and material to compose it (2 of 4)
     */
    readonly 2?: string;
    /**
     * per job 1 to 4 eight "item id:count" joined by ",", for weapon, clothes, helmet, necklace,
     * ring1, ring2, bracelet1, bracelet2: first item and material to compose it (3 of 4)
     */
    readonly 3?: string;
    /**
     * per job 1 to 4 eight "item id:count" joined by ",", for weapon, clothes, helmet, necklace,
     * ring1, ring2, bracelet1, bracelet2: first item and material to compose it (4 of 4)
     */
    readonly 4?: string;
  };
  /** demonLotusCfg */
  84: List<number | string> & {
    /** lotus item id; always 45 */
    readonly 0?: number;
    /** highest luxury level */
    readonly 1?: number;
    /** diamonds of the openings of a day, joined by ","; later ones cost the last entry */
    readonly 3?: string;
    /** bonus per consecutive day in 1/10000 */
    readonly 4?: number;
    /** highest bonus in 1/10000 */
    readonly 5?: number;
  };
  /** equipRefineCfg */
  89: List<number> & {
    /** strengthen level from which refining is offered */
    readonly 0?: number;
  };
  /** newBossCfg */
  90: List<number> & {
    /** world boss id; such as 140001 */
    readonly 3?: number;
  };
  /** heartStuntCfg */
  92: List<number> & {
    /** layer from which the second skill of a star sign applies */
    readonly 1?: number;
  };
  /** guildCopyCfg */
  98: List<number> & {
    /** days between two resets */
    readonly 1?: number;
    /** waves per boss */
    readonly 2?: number;
    /** highest challenge cool-down in seconds */
    readonly 3?: number;
  };
  /** towerCopy */
  100: List<string> & {
    /** "first floor copy id,last floor copy id" */
    readonly 0?: string;
  };
  /** treasure */
  103: List<number> & {
    /** senior spy uses per batch */
    readonly 4?: number;
    /** seconds of cool-down after a batch */
    readonly 5?: number;
  };
  /** trumpCfg */
  104: List<number> & {
    /** item fed to pets */
    readonly 0?: number;
    /** count per feeding */
    readonly 1?: number;
    /** highest star of pets and partners */
    readonly 2?: number;
    /** highest pet level searched */
    readonly 3?: number;
    /** diamonds for a protected feeding */
    readonly 4?: number;
  };
  /** buyLingyunCfg */
  109: List<number | string> & {
    /** slime candy per purchase */
    readonly 0?: number;
    /** price steps "purchase number,price;..." ascending */
    readonly 1?: string;
  };
  /** labaCfg */
  114: List<number> & {
    /** item that pays a pet draw; such as 1807 */
    readonly 1?: number;
    /** diamonds for one draw */
    readonly 2?: number;
  };
  /** weekTasksCfg */
  115: List<number> & {
    /** first week task id */
    readonly 3?: number;
    /** last week task id */
    readonly 4?: number;
  };
  /** employCfg */
  117: List<number> & {
    /** diamonds for a new mercenary list; 50 when empty */
    readonly 6?: number;
  };
  /** sevenDayRank */
  118: List<string> & {
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (1 of 7) */
    readonly 0?: string;
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (2 of 7) */
    readonly 1?: string;
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (3 of 7) */
    readonly 2?: string;
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (4 of 7) */
    readonly 3?: string;
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (5 of 7) */
    readonly 4?: string;
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (6 of 7) */
    readonly 5?: string;
    /** per day five c_reward ids joined by ",": ranks 1, 2, 3, 4-10, 11-20 (7 of 7) */
    readonly 6?: string;
  };
  /** lotteryChestCfg */
  120: List<string> & {
    /** draws needed for the seven chests, joined by "," */
    readonly 0?: string;
    /** their t_itemLogic rows, joined by "," */
    readonly 1?: string;
  };
  /** weekVitalityCfg */
  125: List<number> & {
    /** vitality of the week for chest 1 and 2 (1 of 2) */
    readonly 0?: number;
    /** vitality of the week for chest 1 and 2 (2 of 2) */
    readonly 1?: number;
    /** t_itemLogic rows of their rewards (1 of 2) */
    readonly 2?: number;
    /** t_itemLogic rows of their rewards (2 of 2) */
    readonly 3?: number;
  };
  /** guildVitalityCfg */
  126: List<number> & {
    /** guild vitality of the day for chest 1 to 5 (1 of 5) */
    readonly 0?: number;
    /** guild vitality of the day for chest 1 to 5 (2 of 5) */
    readonly 1?: number;
    /** guild vitality of the day for chest 1 to 5 (3 of 5) */
    readonly 2?: number;
    /** guild vitality of the day for chest 1 to 5 (4 of 5) */
    readonly 3?: number;
    /** guild vitality of the day for chest 1 to 5 (5 of 5) */
    readonly 4?: number;
    /** t_itemLogic rows of their rewards (1 of 5) */
    readonly 5?: number;
    /** t_itemLogic rows of their rewards (2 of 5) */
    readonly 6?: number;
    /** t_itemLogic rows of their rewards (3 of 5) */
    readonly 7?: number;
    /** t_itemLogic rows of their rewards (4 of 5) */
    readonly 8?: number;
    /** t_itemLogic rows of their rewards (5 of 5) */
    readonly 9?: number;
  };
  /** guildWeekVitalityCfg */
  127: List<number> & {
    /** guild vitality of the week for chest 1 to 3 (1 of 3) */
    readonly 0?: number;
    /** guild vitality of the week for chest 1 to 3 (2 of 3) */
    readonly 1?: number;
    /** guild vitality of the week for chest 1 to 3 (3 of 3) */
    readonly 2?: number;
    /** t_itemLogic rows of their rewards (1 of 3) */
    readonly 3?: number;
    /** t_itemLogic rows of their rewards (2 of 3) */
    readonly 4?: number;
    /** t_itemLogic rows of their rewards (3 of 3) */
    readonly 5?: number;
  };
  /** guildFuliCfg */
  128: List<number> & {
    /** welfare value for chest 1 to 3 (1 of 3) */
    readonly 0?: number;
    /** welfare value for chest 1 to 3 (2 of 3) */
    readonly 1?: number;
    /** welfare value for chest 1 to 3 (3 of 3) */
    readonly 2?: number;
    /** t_itemLogic rows of their rewards (1 of 3) */
    readonly 3?: number;
    /** t_itemLogic rows of their rewards (2 of 3) */
    readonly 4?: number;
    /** t_itemLogic rows of their rewards (3 of 3) */
    readonly 5?: number;
  };
  /** guildGrownCfg */
  129: List<number> & {
    /** full scale of the vitality bar */
    readonly 0?: number;
    /** item of the lucky member, count 1 */
    readonly 2?: number;
  };
  /** guildGiftBoxCfg */
  130: List<string> & {
    /** contribution to take a gift box, "item id,cost;..." */
    readonly 0?: string;
  };
  /** buyCopyCost */
  133: List<number> & {
    /** diamonds for one more entry: equipment copy */
    readonly 0?: number;
    /** exp trial */
    readonly 1?: number;
    /** gold trial */
    readonly 2?: number;
    /** VIP 7 copy */
    readonly 3?: number;
    /** VIP 10 copy */
    readonly 4?: number;
    /** VIP 14 copy */
    readonly 5?: number;
    /** VIP 17 copy */
    readonly 6?: number;
    /** VIP 19 copy */
    readonly 7?: number;
    /** VIP 21 copy */
    readonly 8?: number;
  };
  /** holyEquip */
  134: List<number | string> & {
    /** material item id to compose */
    readonly 0?: number;
    /** badge (hz) feed items "item id:experience,..."; four are shown */
    readonly 5?: string;
    /** codex (fd) feed items, same form */
    readonly 6?: string;
    /**
     * per job 1 to 4 six "item id:count" joined by ",", slots 12 to 17: first item and material to
     * compose it (1 of 4)
     */
    readonly 1?: string;
    /**
     * per job 1 to 4 six "item id:count" joined by ",", slots 12 to 17: first item and material to
     * compose it (2 of 4)
     */
    readonly 2?: string;
    /**
     * per job 1 to 4 six "item id:count" joined by ",", slots 12 to 17: first item and material to
     * compose it (3 of 4)
     */
    readonly 3?: string;
    /**
     * per job 1 to 4 six "item id:count" joined by ",", slots 12 to 17: first item and material to
     * compose it (4 of 4)
     */
    readonly 4?: string;
  };
  /** syCopyCfg */
  135: List<string | number> & {
    /** abyss copies "copy id:tickets,..." from the easiest */
    readonly 0?: string;
    /** highest fatigue */
    readonly 4?: number;
    /** diamonds of the openings of the abyss trader, joined by "," */
    readonly 5?: string;
  };
  /** sdkShareCfg */
  138: List<string | number> & {
    /** share rewards "item id:count;..."; entry i needs i + 1 shares a day */
    readonly 2?: string;
    /** invitation rewards "friends:item id:count;..." */
    readonly 3?: string;
    /** seconds between two shares */
    readonly 4?: number;
  };
  /** achieveCfg */
  141: List<string> & {
    /** t_talismanSkill ids joined by ","; skill i belongs to tier i + 2 */
    readonly 0?: string;
  };
  /** wingSkillCfg */
  142: List<string> & {
    /** total prayer levels that unlock the fairy skills, joined by "," */
    readonly 0?: string;
    /** per job 1 to 4 the t_skill ids, joined by "," (1 of 4) */
    readonly 1?: string;
    /** per job 1 to 4 the t_skill ids, joined by "," (2 of 4) */
    readonly 2?: string;
    /** per job 1 to 4 the t_skill ids, joined by "," (3 of 4) */
    readonly 3?: string;
    /** per job 1 to 4 the t_skill ids, joined by "," (4 of 4) */
    readonly 4?: string;
  };
  /** guildBattleCfg */
  144: List<string> & {
    /** chairman reward "item id:count,..." */
    readonly 0?: string;
    /** guild rank rewards, one such group per rank, joined by ";" */
    readonly 1?: string;
    /** personal rank rewards, same form */
    readonly 2?: string;
    /** score boxes "score,item id,count;..." */
    readonly 3?: string;
    /** price of an exploration "item id:count" */
    readonly 6?: string;
    /** exploration pool "item id,count,-;..." */
    readonly 7?: string;
  };
  /** power */
  147: List<number> & {
    /** highest tower stamina */
    readonly 1?: number;
    /** minutes until one point comes back */
    readonly 2?: number;
    /** stamina for one draw */
    readonly 3?: number;
    /** stamina per purchase */
    readonly 4?: number;
    /** diamonds per purchase */
    readonly 5?: number;
    /** player level needed for stamina draws */
    readonly 6?: number;
  };
  /** mouthlycard */
  151: List<number> & {
    /** price of the month card in item 1809 */
    readonly 0?: number;
    /** price of the week card in item 1809 */
    readonly 1?: number;
    /** daily return of the month card */
    readonly 4?: number;
    /** daily return of the week card */
    readonly 5?: number;
  };
  /** vip */
  152: List<number | string> & {
    /** join price in item 1809 */
    readonly 0?: number;
    /** price shown beside one more point */
    readonly 1?: number;
    /** points of the noble levels 1, 2, ... joined by ","; their number is the highest level */
    readonly 3?: string;
    /** c_reward ids of the daily gifts, joined by "," */
    readonly 4?: string;
    /** discount gifts "c_reward id:diamonds,..." */
    readonly 5?: string;
  };
  /** magicBookDefaultId */
  155: List<number> & {
    /** first t_magicBook row of the types 1 to 5 (1 of 5) */
    readonly 0?: number;
    /** first t_magicBook row of the types 1 to 5 (2 of 5) */
    readonly 1?: number;
    /** first t_magicBook row of the types 1 to 5 (3 of 5) */
    readonly 2?: number;
    /** first t_magicBook row of the types 1 to 5 (4 of 5) */
    readonly 3?: number;
    /** first t_magicBook row of the types 1 to 5 (5 of 5) */
    readonly 4?: number;
  };
  /** resetMagicbookCost */
  156: List<number> & {
    /** price of a reset */
    readonly 1?: number;
  };
  /** infiniteMaze */
  157: List<string> & {
    /** c_reward ids of the rank tiers from the best, joined by "," */
    readonly 0?: string;
    /** least rank of each tier */
    readonly 1?: string;
    /** least score of each tier */
    readonly 2?: string;
    /** two windows of the day "start~end,start~end" */
    readonly 3?: string;
  };
  /** yazhixishu */
  158: List<number | string> & {
    /** smallest level gap that counts; such as 10 */
    readonly 0?: number;
    /** bands "from,to,factor;..."; to 0 = no end; such as 0,50,1.1;50,0,1.2 */
    readonly 1?: string;
    /** levels per step; 10 when empty; such as 10 */
    readonly 2?: number;
  };
  /** bossDanger */
  159: List<number> & {
    /** boss level minus own magic level at or below which a boss is easy */
    readonly 0?: number;
    /** at or above which it is hard */
    readonly 2?: number;
    /** at or above which it is very hard */
    readonly 3?: number;
  };
  /** magicKingCfg */
  160: List<number | string> & {
    /** item fed to the devil arms; such as 100500 */
    readonly 0?: number;
    /** count per feeding */
    readonly 1?: number;
    /** items for each further affix place, joined by "," */
    readonly 4?: string;
    /** affix counts with a set skill, joined by ","; always 2,5,8 */
    readonly 5?: string;
    /** item for a further affix place */
    readonly 6?: number;
  };
  /** fishing */
  161: List<string | number> & {
    /** c_reward ids of the big-fish ranks 1, 2, ... joined by "," */
    readonly 0?: string;
    /** the same for small fish */
    readonly 1?: string;
    /** least big-fish weight that ranks, in kg */
    readonly 2?: number;
    /** least small-fish weight that ranks, in kg (records hold 1/10 kg) */
    readonly 3?: number;
    /** start of the day "hour:minute" */
    readonly 4?: string;
    /** end of the day "hour:minute" */
    readonly 5?: string;
    /** diamonds for a cast without normal bait */
    readonly 6?: number;
    /** diamonds for a cast without golden bait */
    readonly 7?: number;
    /** weekday, 0 Sunday to 6 Saturday */
    readonly 8?: number;
  };
  /** spiritCfg */
  163: List<number | string> & {
    /** item that pays a spirit draw */
    readonly 0?: number;
    /** count for one draw; ten cost ten times this */
    readonly 1?: number;
    /** count shown for ten draws */
    readonly 2?: number;
    /** item ids shown, joined by "," */
    readonly 5?: string;
  };
  /** CSGuildBossCfg */
  165: List<number | string> & {
    /** boss form whose hits count double */
    readonly 0?: number;
    /** t_copyLoot ids of the ranks 1, 2, ... for the phantom form, joined by "," */
    readonly 1?: string;
    /** the same for the true form and the owner */
    readonly 2?: string;
    /** damage of one hit */
    readonly 5?: number;
    /** argument of text 3278 (time) */
    readonly 9?: string;
  };
  /** contractProp */
  167: List<string> & {
    /** angel: per star "language id:percent", joined by "," */
    readonly 0?: string;
    /** demon: same form */
    readonly 1?: string;
  };
  /** addToHomeCfg */
  169: List<string> & {
    /** home-screen rewards "item id:count,..." */
    readonly 0?: string;
  };
}

export type GameRow = List<Cell>;
