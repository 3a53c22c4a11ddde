/*
 * Keeps one list of the places where items can be gained and uses it in two ways. Item tables name
 * their ways by key and get back pairs that hold the ids, while the table of ways gets one row per
 * entry with its text and screen link. Both read the same entry, so an id changed here changes in
 * both.
 */
import { newActivityTypeKey as type } from '../../src/defs/enums/activities';
import { LinkMainId as to } from '../../src/defs/screens/links';
import type { Tables } from './table';
import { say } from './words';

/** Ways to gain things. Some have fixed ids: the first two buy in a shop, the next four bring experience. */
const WAYS = {
  shop: [36, '杂货商人', to.ShopGroceries],
  arenaShop: [39, '竞技场商人', to.ShopArena],
  tower: [48, '探险', to.TowerMain],
  field: [117, '野外战斗', to.RootFight],
  expTrial: [66, '经验试炼', to.CopyExp],
  everybodysBoss: [71, '全民BOSS', to.BossWar, 0],
  stageBoss: [1, '击败关卡BOSS', to.RootFightAndResetBoss],
  smelt: [2, '熔炼装备', to.EquipSmelt],
  tasks: [3, '每日任务', to.TaskMain],
  goldTrial: [4, '金币试炼', to.CopyGold],
  materials: [5, '材料副本', to.CopyEntrance, 1],
  diamonds: [6, '充值', to.StoreDiamond],
  gold: [7, '金币商店', to.StoreGold],
  arena: [8, '竞技场', to.ArenaMain],
  guild: [9, '行会', to.GuildMain],
  trader: [10, '神秘商人', to.ShopMystic],
  sign: [11, '每日签到', to.SignIn],
  pets: [12, '宠物商人', to.ShopPet],
  abyss: [13, '深渊派对', to.CopyAbyss],
  bosses: [14, 'BOSS之战', to.BossWar],
  neutralBosses: [141, '中立BOSS', to.BossWar, 1],
  destinyBosses: [142, '天命CLUB', to.BossWar, 2],
  otherWorld: [143, '异界BOSS', to.BossWar, 3],
  cafe: [15, '女仆咖啡厅', to.MaidCafe],
  rating: [40, '贿赂评审', to.TeamRating],
  sale: [16, '每日秒杀', to.ShopSeckill],
  treasury: [17, '探险宝库', to.TowerMain, 1],
  achievements: [18, '成就', to.Achievement],
  mercenaries: [19, '佣兵公会', to.Employ],
  limited: [50, '限时活动', to.TimeLimitActivity],
  fishing: [20, '钓鱼大赛', to.Fishing],
  spirits: [21, '器灵宝库', to.SpiritTreasure],
  pk: [22, '野外PK', to.PKMain],
  devils: [23, '魔王领域', to.DevilField],
  worldBoss: [24, '世界BOSS', to.WorldBossMain],
  card: [25, '周卡', to.WeekCard],
  starSigns: [60, '星魂合成', to.StarSprite],
  bag: [26, '背包宝箱', to.Bag, 1],
  carnival: [27, '嘉年华奖励', to.Activity, 0, type.carnival],
} as const;

/**
 * Taken from the keys themselves, so a misspelt way in an item table fails to compile.
 */
export type Way = keyof typeof WAYS;

/** How an item's row names its ways. */
export const through = (ways: readonly Way[]): number[][] => ways.map((way) => [WAYS[way][0], 0]);

/**
 * An entry without a sub-screen gets 0 for it, so `shop` links to its screen and 0. Whatever
 * follows the sub-screen is passed on, as `carnival` does with its activity type. Ids must stay
 * unique, since each becomes the id of a row.
 */
export const ways: Tables = {
  t_gainWay: Object.values(WAYS).map(([id, des, main, sub = 0, ...more]) => ({
    id,
    des: say(des),
    uiLink: [main, sub, ...more],
  })),
};
