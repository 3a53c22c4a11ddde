/*
 * Writes out the chain of requests, each a short story with ordered tasks and a pay of its own.
 * Small helpers build the tasks that recur, beating a stage's boss or reaching a level, and the
 * others are spelled out in the same tuple order. Levels of features, opening hours and a few item
 * ids come from the other tables, so tasks, texts and pays follow when those change. The list is
 * built while the module loads: the helpers are constants and must stand above it, and the
 * imported values must be ready by then, which an import circle could prevent.
 */
import { entrustTaskTypeKey as entrust } from '../../src/defs/enums/tasks';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { clockTime, HOURS } from '../hours';
import { KERNEL } from './devilArms';
import { levelOf, type Opening } from './openings';
import { FIRST_SOULS } from './starSoul';
import type { Pay, Written } from './task';

/** Entrusts name a stage by its copy. */
export const STAGES = 100_000;

/**
 * A task carries its own pay, and `pay` here comes on top for the request as a whole. The first
 * request shows it: two of its tasks give 3000 gold each and the request 10_000, so 16_000 in all,
 * and item 31 comes once from a task and three times from the request. In `items` the key is the
 * item's id and the value its count; ids that belong to another table, such as `KERNEL`, are
 * written as computed keys in brackets, since a bare name would become the key itself. `tasks` is
 * a list whose order counts, so moving an entry changes what players are asked first.
 */
interface Request {
  title: string;
  story: string;
  tasks: readonly Written[];
  pay: Pay;
}

/**
 * Takes just the first number of an entry in `HOURS`, the hour of opening, and drops whatever
 * follows it: of [12, 14] only 12 would reach `clockTime`. The notice at the city gate uses it
 * inside its story, directly for the goddess and the world boss, and through `map` for the mazes,
 * which have a list of such entries. `map` also hands over an index and the whole list, but this
 * function has a single parameter and ignores them. The text is put together once at loading, so
 * it holds the hours as they were then. An empty entry would pass undefined on.
 */
const opensAt = ([hour]: readonly number[]): string => clockTime(hour);

/**
 * The parts of a task stand in a fixed order: text, kind, target, a number, the link with its
 * arguments, and the pay. `beat` and the tasks written by hand keep the same order. So
 * `atLevel(24, { items: { 31: 3 } })` gives a task of kind `userLvl` with target 24, a link to
 * `LvlUpWay` and three of item 31. Call it directly for a level that belongs to no feature, as
 * with 24, 78 and 84; where a feature opens, use `reach`, which looks the level up, so that the
 * task moves along with the opening. The direct levels stay put and have to be checked by hand.
 */
const atLevel = (level: number, pay: Pay): Written => [
  '等级达到%s级',
  entrust.userLvl,
  level,
  9,
  [to.LvlUpWay],
  pay,
];

/** The level at which a feature opens. It pays what the first step there costs. */
const reach = (opening: Opening, pay: Pay): Written => atLevel(levelOf(opening), pay);

/**
 * The bosses of the story. Many players go where their task leads them, so each entrust of the first hours asks for a
 * few more of them; whoever hurries ahead finds these done, because earlier victories count. Later on the stage has
 * to lie ahead of where players stand by then.
 */
const beat = (stage: number, pay: Pay): Written => [
  '击败第%s关的BOSS',
  entrust.normalBoss,
  STAGES + stage,
  4,
  [to.RootFightAndResetBoss],
  pay,
];

/**
 * Urgent requests follow one another, and lead to each feature when it opens. Their tasks go in order, so each
 * begins with what can be done at once, and asks for a level when it is near. A night brings a dozen levels.
 * `npm run road` tells at which stage players stand when an entrust begins.
 */
export const REQUESTS: readonly Request[] = [
  {
    title: '长老的请求',
    story: '史莱姆又溜进面包房了。长老请你帮忙，报酬是刚出炉的面包……和一些金币。',
    tasks: [
      beat(6, { gold: 3000 }),
      ['强化装备%s次', entrust.equipStrength, 5, 2, [to.ForgeMain], { items: { 18: 30 } }],
      ['升级技能%s次', entrust.upSkill, 5, 14, [to.RoleSkill], { gold: 3000 }],
      ['帮帮被追赶的小家伙', entrust.battleGuide1, 1, 12, [to.StoryFight, 0], { items: { 31: 1 } }],
    ],
    pay: { gold: 10_000, diamond: 50, items: { 31: 3 } },
  },
  {
    title: '商人的烦恼',
    story: '货车在森林里丢了一只轮子和三箱蜂蜜。轮子不急，蜂蜜很急。',
    tasks: [
      ['熔炼装备%s件', entrust.smeltEquip, 12, 13, [to.EquipSmelt], { items: { 18: 50 } }],
      ['赶走偷蜂蜜的史莱姆', entrust.battleGuide2, 1, 3, [to.StoryFight, 1], { items: { 2: 2 } }],
      beat(9, { gold: 6000 }),
      ['通关经验试炼%s次', entrust.stateCopy, 1, 3, [to.CopyExp], { items: { 2: 1 } }],
      ['救下月之女神的使者', entrust.battleGuide1, 1, 15, [to.StoryFight, 2], { gold: 8000 }],
      beat(11, { gold: 8000 }),
      ['守护女神的夜晚', entrust.battleGuide4, 1, 6, [to.StoryFight, 3], { items: { 8: 2 } }],
    ],
    pay: { gold: 30_000, diamond: 80, items: { 1550: 3 } },
  },
  {
    title: '爱丽丝的来信',
    story: '女仆爱丽丝说，她想学战斗。信封里还夹着一块会唱歌的金属。',
    tasks: [
      ['拆掉恶魔的收费站', entrust.battleGuide1, 1, 4, [to.StoryFight, 4], { gold: 15_000 }],
      ['竞技场战斗%s次', entrust.goArenaNum, 1, 5, [to.ArenaMain], { diamond: 30 }],
      beat(15, { gold: 10_000 }),
      ['领取%s封邮件', entrust.getMail, 1, 8, [to.MailSystem], { gold: 5000 }],
      atLevel(24, { items: { 31: 3 } }),
    ],
    pay: { gold: 50_000, diamond: 100, items: { 19: 20 } },
  },
  {
    title: '卫兵的委托',
    story: '城墙外的脚印越来越大了。卫兵说他量过，他也希望自己量错了。',
    tasks: [
      ['装备升星%s次', entrust.upStarEquip, 5, 15, [to.ForgeMain, 1], { items: { 19: 20 } }],
      beat(18, { gold: 15_000 }),
      ['加入一个行会', entrust.hasGuild, 1, 7, [to.GuildMain], { items: { 2005: 100 } }],
      ['野外PK%s次', entrust.pkNum, 1, 5, [to.PKMain], { gold: 20_000 }],
      reach('teamBoss', { items: { 600: 20, 2008: 1, 2013: 1 } }),
      ['挑战全民BOSS%s次', entrust.quanMingNum, 1, 4, [to.BossWar, 0, 1], { items: { 2008: 1 } }],
    ],
    pay: { gold: 80_000, diamond: 120, items: { 1551: 2 } },
  },
  {
    title: '窗台上的小客人',
    story: '长老的窗台上睡着一只精灵。他不敢开窗，已经闷了三天，请你快把她领走。',
    tasks: [
      ['激活%s个称号', entrust.activeMedal, 1, 5, [to.ActiveSpecialMedal], { items: { 52: 10 } }],
      beat(20, { gold: 15_000 }),
      ['激活%s只守护精灵', entrust.activeWing, 1, 15, [to.FairyMain], { items: { 30: 30 } }],
      ['培养守护精灵%s次', entrust.wingFos, 3, 15, [to.FairyMain], { items: { 30: 20 } }],
    ],
    pay: { gold: 100_000, diamond: 150, items: { 30: 50 } },
  },
  {
    title: '月下的约定',
    story: '月之女神托梦给你：请在新月之前变得更强一点。她还说，记得早点睡。',
    tasks: [
      ['总战力达到%s', entrust.userCombat, 40_000, 11, [to.RoleMain], { gold: 20_000 }],
      ['探险通过第%s层', entrust.passPata, 10, 10, [to.TowerMain], { items: { 100220: 10 } }],
      beat(22, { gold: 20_000 }),
      ['宠物扭蛋%s次', entrust.labaPet, 1, 12, [to.ShopPet], { items: { 1807: 1 } }],
    ],
    pay: { gold: 120_000, diamond: 200, items: { 1807: 3 } },
  },
  {
    title: '会发光的石头',
    story: '矿工捡到一袋刻着字的石头，夜里亮得他睡不着。他说送给你，顺便请你帮他的表弟找份差事。',
    tasks: [
      reach('mercenary', { gold: 20_000, items: { 610: 20, 1808: 4 } }),
      ['装备%s个符文', entrust.wearRuneNum, 1, 14, [to.RoleRune], { items: { 610: 10 } }],
      beat(24, { gold: 20_000 }),
      ['派出佣兵%s次', entrust.employNum, 1, 7, [to.Employ], { items: { 1808: 2 } }],
      ['挑战中立BOSS%s次', entrust.zhongLiNum, 1, 4, [to.BossWar, 1, 1], { items: { 2013: 1 } }],
    ],
    // A pet with its sweets, and coffee to open with.
    pay: { gold: 130_000, diamond: 120, items: { 2_001_000: 1, 56: 20, 45: 20 } },
  },
  {
    title: '咖啡厅开张了',
    story: '爱丽丝的咖啡厅开张了。第一位客人是你的宠物，它吃光了软糖，没有付钱。',
    tasks: [
      ['宠物强化%s次', entrust.giftStrength, 1, 12, [to.PetMain], { items: { 56: 20 } }],
      ['把咖啡厅装修到%s级', entrust.decorationLvl, 2, 8, [to.MaidCafe], { items: { 45: 10 } }],
      beat(30, { gold: 25_000 }),
      reach('vip7Copy', { items: { 30: 20 } }),
      ['挑战精灵副本%s次', entrust.fairyCopy, 1, 15, [to.CopyEntrance, 1], { items: { 30: 20 } }],
    ],
    pay: { gold: 150_000, diamond: 120, items: { 86: 500 } },
  },
  {
    title: '评审们到了',
    story: '王城派来三位评审，要给你的小队打分。一位爱喝酒，一位爱吃糖，还有一位一直在睡。',
    tasks: [
      ['提升小队评级%s次', entrust.rebirthLvl, 1, 11, [to.TeamRating], { gold: 40_000 }],
      ['挑战神金副本%s次', entrust.metalCopy, 1, 2, [to.CopyEntrance, 1], { items: { 18: 100 } }],
      beat(42, { gold: 40_000 }),
      reach('vip19Copy', { items: { 1545: 5 } }),
      ['挑战糖果副本%s次', entrust.candyCopy, 1, 12, [to.CopyEntrance, 1], { items: { 56: 20 } }],
    ],
    pay: { gold: 200_000, diamond: 150, items: { 19: 40, 58: 20 } },
  },
  {
    title: '第三把椅子',
    story: '旅店老板给你们的桌子添了一把椅子。他说空着不好看，请你找个人来坐。',
    tasks: [
      ['宠物投食%s次', entrust.giftTouShi, 1, 12, [to.PetMain], { items: { 58: 20 } }],
      ['挑战宝石副本%s次', entrust.gemCopy, 1, 9, [to.CopyEntrance, 1], { gold: 60_000 }],
      beat(52, { gold: 60_000 }),
      reach('openRole3', { items: { 58: 20 } }),
      ['解锁%s个职业', entrust.clearHero, 3, 11, [to.UnlockJob], { items: { 18: 200 } }],
    ],
    pay: { gold: 250_000, diamond: 150, items: { 1551: 2 } },
  },
  {
    title: '深渊的请柬',
    story: '地缝里飘上来一张请柬，写着“派对，自带武器”。卫兵觉得还是你去比较合适。',
    tasks: [
      beat(60, { gold: 60_000 }),
      reach('roleAbyss', { items: { 2007: 3, 950: 20 } }),
      ['挑战深渊派对%s次', entrust.abyssNum, 1, 4, [to.CopyAbyss], { items: { 950: 10 } }],
      ['合成深渊装备%s件', entrust.hellComposeNum, 1, 2, [to.RoleAbyss], { items: { 963: 10 } }],
    ],
    // Two spare pets, for the first composing.
    pay: { gold: 300_000, diamond: 180, items: { 2007: 3, 2_001_000: 2 } },
  },
  {
    title: '星星的合同',
    story: '一颗星星掉在屋顶上，手里拿着合同。它说条款都很公道，就是字有点小。',
    tasks: [
      beat(80, { gold: 80_000 }),
      ['装备升星%s次', entrust.upStarEquip, 5, 15, [to.ForgeMain, 1], { items: { 19: 20 } }],
      beat(95, { gold: 80_000 }),
      reach('heartStunt1', { items: { 85: 500 } }),
      ['签订%s份星灵契约', entrust.heartStunt, 1, 15, [to.StarSprite], { items: { [FIRST_SOULS[0]]: 1 } }],
      ['在星盘里放入%s颗星魂', entrust.wearSoulNum, 1, 15, [to.StarSprite], { items: { 85: 500 } }],
      ['挑战荣誉副本%s次', entrust.honorCopy, 1, 5, [to.CopyEntrance, 1], { gold: 60_000 }],
    ],
    pay: { gold: 350_000, diamond: 180, items: { 45: 30 } },
  },
  // It only tells of the timed plays: whoever cannot come at their hours must still get on.
  {
    title: '城门口的告示',
    story: `告示上写着：女神${opensAt(HOURS.goddess)}来主城，迷宫${HOURS.mazes.map(opensAt).join('和')}开门，世界BOSS${opensAt(HOURS.worldBoss)}准时闹事。卫兵请你先练练手。`,
    tasks: [
      ['挑战全民BOSS%s次', entrust.quanMingNum, 2, 4, [to.BossWar, 0], { items: { 39: 10 } }],
      beat(104, { gold: 80_000 }),
      ['挑战中立BOSS%s次', entrust.zhongLiNum, 1, 4, [to.BossWar, 1], { items: { 52: 10 } }],
      atLevel(78, { items: { 2008: 2, 2013: 1 } }),
    ],
    pay: { gold: 400_000, diamond: 180, items: { 1551: 2 } },
  },
  {
    title: '请勿独行',
    story: '路口新立了一块牌子，写着“请勿独行”。立牌子的是位附魔师，她说结伴回来的有折扣。',
    tasks: [
      beat(107, { gold: 100_000 }),
      atLevel(84, { gold: 100_000 }),
      ['通关组队剧情%s次', entrust.teamMemberCopy, 1, 7, [to.CopyEntrance, 2], { items: { 620: 5 } }],
      reach('enchant', { gold: 500_000, items: { 600: 40 } }),
      ['把装备附魔到%s级', entrust.equipEnchantLvl, 1, 2, [to.ForgeMain, 3], { items: { 600: 40 } }],
    ],
    pay: { gold: 500_000, diamond: 200, items: { 1551: 3 } },
  },
  {
    title: '没送出去的礼物',
    story: '爱丽丝在你的行李里翻出一盒礼物。她说再不送给伙伴，她就要替你写卡片了。',
    tasks: [
      beat(116, { gold: 100_000 }),
      reach('partnerPledge', { items: { 620: 10 } }),
      ['和一位伙伴的亲密度达到%s级', entrust.intimacy, 2, 7, [to.PartnerMain, 2], { items: { 620: 10 } }],
    ],
    pay: { gold: 600_000, diamond: 200, items: { 620: 20 } },
  },
  {
    title: '刚好一桌',
    story: '旅店老板又搬来一把椅子。他说四个人正好打牌，拯救世界也够了。',
    tasks: [
      beat(127, { gold: 150_000 }),
      reach('openRole4', { gold: 500_000 }),
      ['解锁%s个职业', entrust.clearHero, 4, 11, [to.UnlockJob], { items: { 18: 1000 } }],
    ],
    pay: { gold: 800_000, diamond: 200, items: { 19: 100 } },
  },
  {
    title: '镜子的另一边',
    story: '长老照镜子的时候，镜子里的人先眨了眼。他请你进去问问，那边是不是有什么事。',
    tasks: [
      beat(134, { gold: 150_000 }),
      ['装备升星%s次', entrust.upStarEquip, 10, 15, [to.ForgeMain, 1], { items: { 19: 60 } }],
      beat(139, { gold: 150_000 }),
      ['挑战全民BOSS%s次', entrust.quanMingNum, 2, 4, [to.BossWar, 0], { items: { 39: 10 } }],
      reach('yjBoss', { gold: 500_000 }),
      ['挑战中立BOSS%s次', entrust.zhongLiNum, 2, 4, [to.BossWar, 1], { items: { 600: 40 } }],
    ],
    pay: { gold: 900_000, diamond: 200, items: { 1551: 3 } },
  },
  {
    title: '剑里有人说话',
    story: '铁匠说你的剑半夜在哼歌。他不害怕，只是想知道歌名。',
    tasks: [
      beat(149, { gold: 200_000 }),
      reach('fairyPray', { items: { 30: 60 } }),
      reach('spiritOpen', { items: { 696: 20 } }),
      ['在器灵宝库探宝%s次', entrust.spiritLotteryNum, 1, 8, [to.SpiritTreasure], { items: { 696: 30 } }],
    ],
    pay: { gold: 1_000_000, diamond: 250, items: { 696: 50 } },
  },
  {
    title: '魔王的门牌号',
    story: '邮差终于查到了魔王的地址。那里积了三百年的信，他想请你顺路带过去。',
    tasks: [
      beat(152, { gold: 250_000 }),
      reach('devilField', { gold: 500_000 }),
      ['在魔王领域击败%s个BOSS', entrust.heroDevil, 1, 4, [to.DevilField], { items: { 100_500: 20 } }],
    ],
    pay: { gold: 1_500_000, diamond: 300, items: { 100_500: 30 } },
  },
  {
    title: '饿肚子的武器',
    story: '从魔王家捡来的武器整夜咕咕叫。铁匠看了看说：没坏，它只是饿了。',
    tasks: [
      beat(163, { gold: 300_000 }),
      // The other world opens on a server's third day, which nobody meets this before.
      ['挑战异界BOSS%s次', entrust.yijieNum, 1, 4, [to.BossWar, 3], { items: { 600: 40 } }],
      beat(167, { gold: 300_000 }),
      reach('devilField5', { items: { 100_500: 20 } }),
      beat(171, { gold: 300_000 }),
      reach('devilArm', { items: { 100_500: 30 } }),
      ['给魔王武器喂%s份节操', entrust.magicKingMoral, 30, 2, [to.RoleMain], { items: { 100_500: 30 } }],
    ],
    pay: { gold: 2_000_000, diamond: 300, items: { [KERNEL]: 2 } },
  },
  {
    title: '起床气',
    story: '森林深处的大精灵睡了一千年。长老试过敲锣，没有用。现在他想试试甜的。',
    tasks: [
      beat(179, { gold: 400_000 }),
      // Never more strengthening: by now all slots may be at the top.
      ['熔炼装备%s件', entrust.smeltEquip, 40, 13, [to.EquipSmelt], { items: { 18: 1000 } }],
      beat(183, { gold: 400_000 }),
      reach('heartStunt2', { items: { 85: 2000 } }),
      beat(187, { gold: 400_000 }),
      reach('fairyAwaken', { items: { 100_245: 20 } }),
      ['用%s份花蜜唤醒大精灵', entrust.elfNectar, 20, 15, [to.FairyMain], { items: { 100_245: 15 } }],
    ],
    pay: { gold: 2_500_000, diamond: 300, items: { 100_245: 30 } },
  },
  {
    title: '录取通知书',
    story: '魔法学院寄来了通知书。长老读了三遍，说余烬城已经没有什么能教你的了，记得常回来吃面包。',
    tasks: [
      beat(197, { gold: 500_000 }),
      reach('devilField4', { items: { 100_500: 30 } }),
      beat(203, { gold: 500_000 }),
      reach('heartStunt3', { items: { 85: 3000 } }),
      beat(210, { gold: 500_000 }),
      reach('magister', { gold: 2_000_000 }),
      ['在魔法学院把技巧学到%s级', entrust.skillMagicLvl, 1, 14, [to.GrowMain], { diamond: 200 }],
    ],
    pay: { gold: 5_000_000, diamond: 1000, items: { 1551: 10 } },
  },
];
