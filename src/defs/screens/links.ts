import type { MemberOf } from '../enums/members';

/** Where a link leads; most are named after the screen that they open. */
export const LinkMainId = {
  RoleMain: 1,
  PartnerMain: 2,
  ForgeMain: 3,
  GrowMain: 4,
  UnlockJob: 5,
  PetMain: 6,
  FairyMain: 7,
  MedalMain: 8,
  MaidCafe: 9,
  TeamRating: 10,
  StarSprite: 11,
  Bag: 12,
  ShopMain: 13,
  ShopGroceries: 14,
  ShopMystic: 15,
  ShopSeckill: 16,
  ShopArena: 17,
  Noble: 18,
  GuildMain: 19,
  TowerMain: 20,
  WorldBossMain: 21,
  ArenaMain: 22,
  SignIn: 23,
  Rank: 24,
  Girl: 25,
  Employ: 26,
  PKMain: 27,
  CopyEntrance: 28,
  CopyAbyss: 29,
  CopyExp: 30,
  CopyGold: 31,
  MazeMain: 32,
  MazeRank: 33,
  Achievement: 34,
  BossWar: 35,
  TaskMain: 36,
  ShopPet: 37,
  MainCity: 38,
  GuildTreasure: 39,
  GuildTask: 40,
  GuildCopy: 41,
  GuildDonate: 42,
  DevilField: 43,
  Urgent: 44,
  RoleSkill: 45,
  RoleRune: 46,
  RoleAbyss: 47,
  RoleInherit: 48,
  SpiritTreasure: 49,
  Chat: 50,
  StoreDiamond: 51,
  StoreGold: 52,
  WeekCard: 53,
  MonthCard: 54,
  GuildWarMain: 55,
  ShopAbyss: 56,
  Fishing: 57,
  StoryFight: 58,
  RootFightAndResetBoss: 59,
  ActiveSpecialMedal: 60,
  LvlUpWay: 61,
  RootFight: 62,
  EquipSmelt: 63,
  MailSystem: 64,
  NickSetting: 65,
  WorldBossBill: 66,
  NobleLvlUp: 67,
  NoticeNomalCopy: 68,
  PartnerDetail: 69,
  GuildCopyDetail: 70,
  Coupon: 71,
  FansTeam: 72,
  BindingAccount: 73,
  ShortcutReward: 74,
  CopyLoot: 100,
  OptimizationActivity: 101,
  TimeLimitActivity: 102,
  CollectExchange: 103,
  PoolLottery: 104,
  Activity: 200,
} as const;
export type LinkMainId = MemberOf<typeof LinkMainId>;

/** The registry keeps one destination for each main id with its sub id. */
export const linkKey = (mainId: number, subId?: number | null): number => mainId * 1000 + (subId || 0);

export interface ChatLink {
  mainId: number;
  subId: number;
  param: number;
  /** Which label the chat line shows for the link. */
  labelIndex: number;
}

/** Reads the link of a system chat line: four numbers joined by commas. */
export function parseChatLink(text: string): ChatLink {
  const [mainId = 0, subId = 0, param = 0, labelIndex = 0] = text.split(',').map(Number);
  return { mainId, subId, param, labelIndex };
}
