/*
 * Describes items as Thing records and turns them into rows. The lists are made with `thing`, the
 * bottles get their yield written into the note, and `thingTables` gives each thing a `t_item` row
 * and those with `holds` a `t_itemLogic` row under the same id. Many fields are optional, and
 * `itemRow` fills in the defaults rather than the records. Nothing here checks for duplicate ids,
 * so a number used in two lists yields two rows.
 */
import { bagTypeKey, itemTypeKey } from '../../src/defs/enums/items';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { levelOf, type Opening } from './openings';
import type { Tables } from './table';
import { through, type Way } from './ways';
import { say } from './words';

/** An item as it is written down: what it is called, what it says, and how rare it is. */
export interface Thing {
  id: number;
  name: string;
  /**
   * Only the core of the shown text: `withYield` can put a sentence in front of it and `noteOf` a
   * line behind it.
   */
  note: string;
  /** 1 white, 2 green, 3 blue, 4 purple, 5 orange, 6 red and above. */
  color: number;
  type?: keyof typeof itemTypeKey;
  bag?: keyof typeof bagTypeKey;
  /** Fits into one bag cell. Of boxes to choose from it is always one. */
  stack?: number;
  icon?: number;
  /** Player level that may use it. */
  level?: number;
  /** The opening or the player level that gives it a use, if merchants sell it long before. Its note ends on it. */
  waitsFor?: Opening | number;
  magicLvl?: number;
  /** What it is worth in diamonds. Only the ticket for experience trials is sold at this price. */
  price?: number;
  /**
   * `through` turns these into the `dropId` column, which stays undefined without them.
   */
  ways?: readonly Way[];
  rare?: boolean;
  /** What opening or using it gives. */
  holds?: readonly (readonly [item: number, count: number])[];
  /** Draws with their weights: one of them adds something that a hero of the team can wear. */
  finds?: readonly (readonly [draw: number, count: 1, weight: number])[];
  /** The player takes one of them. */
  choice?: boolean;
  /**
   * Has an effect only together with `holds`, and so does `finds`: without `holds`, `thingTables`
   * writes no logic row to carry them.
   */
  key?: readonly [item: number, count: number];
}

const STACK = 999_999;
/** Of things that are opened or drunk: a whole cell can be used at once. */
const USED = 9999;

/**
 * Puts the level from which the thing is of use on a line of its own. The name of an opening goes
 * through `levelOf`, so the text follows when the opening moves. With `waitsFor` 60 the note ends
 * on "60级后用得上。"
 */
function noteOf({ note, waitsFor }: Thing): string {
  // Compares with undefined instead of testing for truth, so a level of 0 would still be written.
  if (waitsFor === undefined) return note;
  return `${note}\n${typeof waitsFor === 'number' ? waitsFor : levelOf(waitsFor)}级后用得上。`;
}

/**
 * For a thing without a level, `level` stays undefined while `itemLvl` becomes 1. The cell size is
 * settled in order: a choice forces 1 even against a `stack`, then `stack` counts, then `holds`
 * gives 9999. Bottle 31 has only `holds`, so 9999 fit into a cell, while key 1551 has none of the
 * three and gets 999999.
 */
export const itemRow = (thing: Thing): NamedRow<'t_item'> => ({
  id: thing.id,
  name: say(thing.name),
  note: say(noteOf(thing)),
  iconId: thing.icon ?? thing.id,
  // Drop lists name it behind every item.
  itemLvl: thing.level ?? 1,
  level: thing.level,
  magicLvl: thing.magicLvl,
  color: thing.color,
  type: itemTypeKey[thing.type ?? 'logic'],
  bagTag: bagTypeKey[thing.bag ?? 'item'],
  // The client opens a whole cell with one choice.
  count: thing.choice ? 1 : (thing.stack ?? (thing.holds ? USED : STACK)),
  price: thing.price,
  dropId: thing.ways && through(thing.ways),
  isRare: thing.rare ? 1 : undefined,
});

const CHOICE = 7;

/**
 * Relies on `thingTables` to pass only things with `holds`. Bottle 31 becomes a row with `create`
 * [[87, 300]] and the other columns undefined.
 */
const logicRow = ({ id, holds, finds, choice, key }: Thing): NamedRow<'t_itemLogic'> => ({
  id,
  chestType: choice ? CHOICE : undefined,
  create: holds,
  create2: finds,
  needItems: key,
});

/** The rows of some things, and of what they hold. */
export const thingTables = (things: readonly Thing[]): Tables => ({
  t_item: things.map(itemRow),
  t_itemLogic: things.filter(({ holds }) => holds).map(logicRow),
});

/**
 * The four fields left out are the positional arguments of `thing`. Excluding them keeps the
 * spread at the end of that function from overwriting them.
 */
type More = Partial<Omit<Thing, 'id' | 'name' | 'note' | 'color'>>;

export const thing = (id: number, name: string, color: number, note: string, more: More = {}): Thing => ({
  id,
  name,
  color,
  note,
  ...more,
});

/**
 * `withYield` looks up names here, so whatever a bottle holds must be in this list. Item 85 is the
 * one currency with `holds`, which gives it a logic row and a cell of 9999 instead of 999999.
 */
const currencies = [
  thing(99, '金币', 2, '叮当作响的金币，强化和升级都少不了它。', {
    type: 'gold',
    ways: ['field', 'goldTrial', 'gold'],
  }),
  thing(200, '钻石', 5, '月光凝成的宝石，商人们都喜欢。', {
    type: 'diamond',
    ways: ['diamonds', 'tasks', 'arena'],
  }),
  thing(87, '经验', 2, '打倒怪物学到的东西，会让你升级。', {
    type: 'exp',
    ways: ['field', 'expTrial', 'tower'],
  }),
  thing(88, '荣誉号角', 4, '竞技场的号角声，可以找竞技场商人换好东西。', {
    type: 'prestige',
    ways: ['arena'],
  }),
  thing(89, '活跃度', 2, '完成每日任务得到，攒够了开宝箱。', { type: 'geinikankan', ways: ['tasks'] }),
  thing(86, '评级经验', 4, '提升小队评级所需的经验。', {
    type: 'rebirthExp',
    ways: ['rating', 'destinyBosses'],
  }),
  thing(85, '星尘电池', 4, '咖啡厅的屋顶攒下的星光，用来点亮星灵和培养女仆。', {
    type: 'genuineQi',
    ways: ['cafe'],
    holds: [[85, 1]],
  }),
  thing(121, '成就点', 3, '完成成就得到，用来提升成就段位。', { type: 'achieveExp', ways: ['achievements'] }),
  thing(1140, '荣誉', 4, '战士之间的敬意。', { type: 'geinikankan' }),
  thing(1809, '积分', 5, '充值时附赠，可以加入贵族、购买月卡和珍稀商品。', { ways: ['diamonds'] }),
  thing(1721, '次元经验', 4, '提升次元壁等级所需。', { ways: ['tasks'] }),
  thing(1722, '军衔经验', 4, '提升军衔所需。', { ways: ['pk'] }),
  thing(2005, '贡献币', 4, '为行会出力的谢礼，可以在行会里花掉。', { ways: ['guild'] }),
  thing(2000, '乐透券', 4, '每日乐透用的小票，祝你好运。', { ways: ['limited'] }),
  thing(100220, '体力', 3, '探险需要体力，吃饱了再出发。', { type: 'power', ways: ['tower'] }),
  thing(1500434, '成长点', 4, '嘉年华期间积攒的成长点。', { type: 'geinikankan', ways: ['carnival'] }),
  thing(1500435, '纪念币', 4, '嘉年华期间可以兑换礼物。', { type: 'geinikankan', ways: ['carnival'] }),
];

/**
 * Things with `waitsFor` leave the level out of their note, since `noteOf` adds it: 950 takes it
 * from the opening 'roleAbyss'.
 */
const materials = [
  thing(18, '魔力之心', 3, '温热的小石头，强化装备时会轻轻跳动。', {
    price: 2,
    ways: ['shop', 'smelt', 'field', 'goldTrial'],
  }),
  thing(19, '神圣金属', 4, '敲一下会唱歌的金属，用来给装备升星。', {
    price: 5,
    ways: ['shop', 'stageBoss', 'materials'],
  }),
  thing(30, '精灵之泪', 4, '守护精灵开心时落下的眼泪，用来培养和祈愿。', {
    price: 8,
    ways: ['shop', 'materials', 'trader'],
  }),
  thing(39, '传承精华', 5, '旧装备留下的记忆，用来合成传承装备。', {
    price: 20,
    ways: ['worldBoss', 'destinyBosses', 'shop'],
  }),
  thing(45, '拿铁咖啡', 3, '爱丽丝亲手做的拿铁，咖啡厅升级要用。', { price: 5, ways: ['shop', 'field'] }),
  thing(52, '声望羽毛', 5, '又轻又亮的羽毛，强化称号和契约时使用。', {
    price: 15,
    ways: ['materials', 'worldBoss', 'shop'],
  }),
  thing(56, '史莱姆软糖', 3, '宠物最喜欢的零食，软软的，会晃。宠物强化时使用。', {
    price: 3,
    ways: ['field', 'materials'],
  }),
  thing(58, '小鸡蛋糕', 3, '看起来很弱，吃起来很强。宠物投食时使用。', { price: 4, ways: ['pets', 'shop'] }),
  thing(3, '地之碎晶', 4, '大地深处的碎片，突破地属性结晶时使用。', { ways: ['neutralBosses', 'trader'] }),
  thing(4, '水之碎晶', 4, '湖底的碎片，突破水属性结晶时使用。', { ways: ['neutralBosses', 'trader'] }),
  thing(5, '风之碎晶', 4, '风停时留下的碎片，突破风属性结晶时使用。', { ways: ['neutralBosses', 'trader'] }),
  thing(6, '火之碎晶', 4, '余烬里的碎片，突破火属性结晶时使用。', { ways: ['neutralBosses', 'trader'] }),
  thing(950, '深渊魔石', 5, '从深渊带回来的石头，对着它说话会有回声。', {
    waitsFor: 'roleAbyss',
    ways: ['abyss', 'trader'],
  }),
  thing(100222, '魔魂之尘', 4, '附魔用的粉末，请不要打喷嚏。', {
    price: 6,
    ways: ['abyss', 'otherWorld', 'spirits'],
  }),
  thing(100245, '精灵花蜜', 5, '唤醒大精灵的甜味。', {
    waitsFor: 'fairyAwaken',
    price: 12,
    ways: ['shop', 'trader'],
  }),
  thing(100500, '魔王的节操', 5, '魔王掉了一地，请帮忙捡起来喂给魔王武器。', { ways: ['devils'] }),
  thing(1500310, '贤者之石', 5, '为一位角色增加10点魔灵点数。', { waitsFor: 'magister', ways: ['trader'] }),
  thing(1500311, '魔法卷轴', 5, '二百级以后的技能要照着它练习。', { ways: ['trader'] }),
];

/**
 * The two potions have an empty `holds`. An empty array is truthy, so they pass the filter of
 * `thingTables` and get a logic row with an empty `create`. Leaving the field out would drop that
 * row and raise their cell from 9999 to 999999.
 */
const tickets = [
  thing(7, '装备副本券', 3, '装备副本没有开张，留作纪念吧。'),
  thing(2, '经验试炼券', 3, '进入经验试炼的门票。', { price: 20, ways: ['tasks', 'shop'] }),
  thing(8, '金币试炼券', 3, '进入金币试炼的门票。', { price: 20, ways: ['tasks', 'shop'] }),
  thing(78, '伪金币试炼券', 2, '三张可以代替一张金币试炼券。', { ways: ['pk'] }),
  thing(25501, '扫荡券', 2, '扫荡用的是副本自己的门票，这张留作纪念吧。'),
  thing(2007, '深渊入场券', 4, '深渊的门卫只认这张票。', {
    waitsFor: 'shenyuan',
    price: 50,
    ways: ['tasks', 'shop'],
  }),
  thing(2008, '全民BOSS门票', 4, '和大家一起挑战BOSS。', { price: 48, ways: ['shop'] }),
  thing(2013, '中立BOSS门票', 4, '挑战中立BOSS的凭证。', { price: 48, ways: ['shop'] }),
  thing(951, '探险寻宝券', 4, '在探险宝库寻宝一次，不用花钻石。', { price: 60, ways: ['tower'] }),
  thing(44, '竞技召唤书', 4, '召来一位强大的对手。'),
  thing(1545, '铜钥匙', 2, '打开铜宝箱，也能打开迷宫里的门。', { price: 5, ways: ['field', 'shop'] }),
  thing(1550, '银钥匙', 3, '打开银宝箱，也能打开迷宫里的门。', { price: 15, ways: ['stageBoss', 'shop'] }),
  thing(1551, '金钥匙', 5, '打开金宝箱和迷宫里最好的门，手感很沉。', {
    price: 50,
    ways: ['tasks', 'shop', 'trader'],
  }),
  thing(1564, '喇叭', 2, '让你的一条弹幕飘过所有人的屏幕。', { price: 90, ways: ['shop'] }),
  thing(1807, '皇家猫粮', 4, '在宠物商人那里扭蛋一次。', { price: 100, ways: ['shop', 'tasks', 'sign'] }),
  thing(1808, '佣兵加速令', 3, '佣兵们跑着回来，探索时间缩短30分钟。', {
    price: 10,
    ways: ['shop', 'tasks', 'sign'],
  }),
  thing(1810, '月卡', 5, '三十天的小幸福。', { ways: ['diamonds'] }),
  thing(1811, '周卡', 4, '七天的小幸福。', { ways: ['card'] }),
  thing(2003, '改名卡', 4, '换一个新名字，朋友们会认出你的。', { price: 200, ways: ['shop'] }),
  thing(100306, '普通鱼饵', 2, '面包做的鱼饵，小鱼爱吃。', { price: 5, ways: ['fishing', 'shop'] }),
  thing(100307, '黄金鱼饵', 5, '闪闪发光，大鱼也忍不住。', { price: 30, ways: ['limited', 'fishing'] }),
  thing(100235, '疲劳药水', 4, '消除1点异界BOSS的疲劳值。', {
    type: 'commonUseItem',
    price: 50,
    ways: ['otherWorld'],
    holds: [],
  }),
  thing(100273, '魔王药水', 4, '消除1点魔王领域的疲劳值。', {
    type: 'commonUseItem',
    price: 50,
    ways: ['devils'],
    holds: [],
  }),
  thing(1300005, '遗迹之主', 5, '遗迹之主的加护。', { type: 'buff' }),
  thing(1300006, '王者之气', 5, '王者身边的空气都不一样。', { type: 'buff' }),
  thing(1400003, '羽翼碎片', 5, '最稀有的称号要用它来强化。', { ways: ['trader', 'arenaShop', 'worldBoss'] }),
];

/**
 * Counts from 10000 on in units of 万, without rounding: 150000 becomes 15万 and 12500 becomes
 * 1.25万, while 5000 stays 5000.
 */
const amount = (count: number): string => (count >= 10_000 ? `${count / 10_000}万` : String(count));

/** Lets the note of a thing that holds currencies begin with how much it gives. */
export function withYield(one: Thing): Thing {
  // Both assertions are preconditions: a thing without `holds`, or one that holds an id missing
  // from the currencies, throws here.
  const gains = one.holds!.map(
    ([id, count]) => amount(count) + currencies.find((kind) => kind.id === id)!.name,
  );
  // Returns a copy, so the thing passed in keeps its plain note. Purse 54 comes out as
  // "使用后获得5万金币。有点沉的钱袋。"
  return { ...one, note: `使用后获得${gains.join('、')}。${one.note}` };
}

/** Bottles and purses that are used from the bag. */
const bottles = [
  thing(31, '小瓶经验', 2, '喝下去，想起一些没学过的东西。', {
    type: 'expBall',
    holds: [[87, 300]],
  }),
  thing(32, '中瓶经验', 3, '味道像第一次打赢的那天。', {
    type: 'expBall',
    level: 40,
    holds: [[87, 20_000]],
  }),
  thing(33, '大瓶经验', 4, '一口喝完会打嗝。', {
    type: 'expBall',
    level: 70,
    holds: [[87, 150_000]],
    ways: ['limited'],
  }),
  thing(34, '巨瓶经验', 5, '两个人才抬得动。', {
    type: 'expBall',
    level: 115,
    holds: [[87, 1_000_000]],
  }),
  thing(35, '无尽经验', 6, '怎么喝也喝不完，其实喝得完。', {
    type: 'expBall',
    level: 170,
    holds: [[87, 5_000_000]],
  }),
  thing(53, '小钱袋', 2, '打开，数一数，开心。', {
    type: 'commonUseItem',
    holds: [[99, 5_000]],
  }),
  thing(54, '中钱袋', 3, '有点沉的钱袋。', {
    type: 'commonUseItem',
    level: 20,
    holds: [[99, 50_000]],
    ways: ['limited'],
  }),
  thing(55, '大钱袋', 4, '拖着走的钱袋。', {
    type: 'commonUseItem',
    level: 60,
    holds: [[99, 500_000]],
    ways: ['limited'],
  }),
];

/**
 * Only the bottles go through `withYield`. A thing without `holds` would throw there, and the
 * potions with an empty one would get a sentence that names no amount.
 */
export const items: Tables = thingTables([
  ...currencies,
  ...materials,
  ...tickets,
  ...bottles.map(withYield),
]);
