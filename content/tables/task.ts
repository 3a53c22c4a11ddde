import { LinkMainId as to } from '../../src/defs/screens/links';
import { heroPropKey } from '../../src/defs/enums/heroes';
import { cTaskTypeKey, entrustTaskTypeKey, taskTypeKey } from '../../src/defs/enums/tasks';
import type { Counts } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { REQUESTS, STAGES } from './entrusts';
import { TASK_GUIDES } from './guide';
import { join, range, round, type Tables } from './table';
import { say } from './words';

type Task = NamedRow<'c_task'>;
type Reward = NamedRow<'c_reward'>;
type Link = readonly [main: number, sub?: number, parameter?: number];

/** What a task pays: gold, diamonds, and items by id. */
export interface Pay {
  gold?: number;
  diamond?: number;
  prestige?: number;
  items?: Counts;
  /** Points of the day, which open the chests of the day and of the week. */
  activity?: number;
}

export const reward = (id: number, { gold, diamond, prestige, items, activity }: Pay): Reward => ({
  id,
  gold,
  diamond,
  prestige,
  activity,
  rewardItems: items,
});

const CYB_EXP = 1721;
const ACHIEVE_EXP = 121;

export type Written = readonly [
  text: string,
  kind: number,
  target: number,
  icon: number,
  link: Link,
  pay: Pay,
];
/** Tasks of a list have a title above what they ask for. */
type Titled = readonly [title: string, ...Written];

const kind = cTaskTypeKey;

/** A night brings plenty of gold and hearts, so they pay in what it does not bring. */
const DAILY: readonly Titled[] = [
  ['新的一天', '登录游戏', kind.loginGame, 1, 10, [to.SignIn], { diamond: 30 }],
  ['炉火正旺', '熔炼装备%s件', kind.equipSmelt, 10, 13, [to.EquipSmelt], { items: { 19: 5, 2: 2 } }],
  ['叮叮当当', '强化装备%s次', kind.equipStrengthNum, 5, 2, [to.ForgeMain], { items: { 19: 10, 8: 2 } }],
  ['摘星人', '装备升星%s次', kind.equipUpStar, 3, 15, [to.ForgeMain, 1], { items: { 19: 20 } }],
  ['一闪一闪', '升级宝石%s次', kind.gemUp, 2, 9, [to.ForgeMain, 2], { items: { 600: 200 } }],
  ['开箱时间', '打开铜宝箱%s个', kind.openCopperChest, 2, 8, [to.Bag, 1], { items: { 19: 5 } }],
  ['勤能补拙', '挑战经验试炼%s次', kind.state, 1, 3, [to.CopyExp], { items: { 19: 10, 1545: 1 } }],
  ['金光闪闪', '挑战金币试炼%s次', kind.hell, 1, 6, [to.CopyGold], { items: { 19: 10, 1545: 1 } }],
  ['精灵的邀请', '挑战精灵副本%s次', kind.copyV7, 1, 15, [to.CopyEntrance, 1], { items: { 30: 25 } }],
  ['以武会友', '竞技场战斗%s次', kind.rankFighting, 2, 5, [to.ArenaMain], { diamond: 20 }],
  ['步步登高', '探险通过%s层', kind.passPataNum, 2, 10, [to.TowerMain], { items: { 100220: 8 } }],
  ['照顾生意', '在商店购物%s次', kind.shopBuy, 1, 8, [to.ShopGroceries], { diamond: 10 }],
  ['羽翼渐丰', '培养守护精灵%s次', kind.wingTrain, 5, 15, [to.FairyMain], { items: { 30: 25 } }],
  ['软糖时间', '宠物强化%s次', kind.petFeedCandy, 1, 12, [to.PetMain], { items: { 56: 50 } }],
  ['人多力量大', '派出佣兵%s次', kind.employNum, 1, 7, [to.Employ], { items: { 1808: 1 } }],
  ['大个子在哪', '挑战全民BOSS%s次', kind.teamBossNum, 1, 4, [to.BossWar, 0], { diamond: 20 }],
  ['添砖加瓦', '行会捐献%s次', kind.guildPersonAct, 1, 7, [to.GuildDonate], { items: { 2005: 50 } }],
  ['说句话吧', '和大家聊一次天', kind.chat, 1, 7, [to.Chat], { diamond: 10 }],
  ['谁也不帮', '挑战中立BOSS%s次', kind.enterZLBossNum, 1, 4, [to.BossWar, 1], { items: { 2013: 1 } }],
];

/**
 * The last one counts the others, and only its note has a place for its target. Clients know it by its id, which
 * follows from its place: where another one leaves, a new one has to take its place.
 */
const WEEKLY: readonly Titled[] = [
  ['营地开张', '本周派出佣兵3次', kind.employNum, 3, 7, [to.Employ], { items: { 1808: 4 } }],
  ['忙碌的营地', '本周派出佣兵7次', kind.employNum, 7, 7, [to.Employ], { items: { 1807: 2, 18: 300 } }],
  ['门庭若市', '本周派出佣兵14次', kind.employNum, 14, 7, [to.Employ], { diamond: 100, items: { 19: 40 } }],
  ['可靠的伙伴', '本周派出B级佣兵3次', kind.employ3, 3, 7, [to.Employ], { items: { 1808: 2, 1550: 3 } }],
  ['一流的身手', '本周派出A级佣兵2次', kind.employ4, 2, 7, [to.Employ], { items: { 1551: 2, 71_002: 1 } }],
  ['传说中的那位', '本周派出一名S级或更好的佣兵', kind.employerSNum, 1, 7, [to.Employ], { diamond: 100 }],
  [
    '圆满的一周',
    '完成本周其余%s个目标',
    kind.consumeSum1,
    6,
    9,
    [to.Employ],
    { diamond: 200, items: { 11_210: 1 } },
  ],
];

/**
 * A chain of achievements of one kind: every step has its own row. A tier of the achievement rank shows its own step,
 * which a player of its levels can do; with 0 it brings nothing new.
 */
type Chain = readonly [
  title: string,
  text: string,
  kind: number,
  targets: readonly number[],
  icon: number,
  link: Link,
];

/** Saves know them by their places, so a new one goes last, and one that leaves stays here without targets. */
const ACHIEVEMENTS: readonly Chain[] = [
  [
    '成长之路',
    '等级达到%s级',
    kind.personLvl,
    [10, 25, 40, 55, 70, 85, 100, 115, 130, 145, 160, 200],
    9,
    [to.RootFight],
  ],
  [
    '一路向前',
    '通过第%s关',
    kind.closeTollGate,
    [5, 20, 40, 55, 75, 95, 115, 130, 150, 165, 180, 220],
    1,
    [to.RootFight],
  ],
  [
    '越来越强',
    '总战力达到%s',
    kind.combat,
    [
      5_000, 20_000, 60_000, 120_000, 200_000, 300_000, 450_000, 700_000, 1_000_000, 1_250_000, 1_500_000,
      2_500_000,
    ],
    11,
    [to.RoleMain],
  ],
  [
    '铁匠的朋友',
    '强化等级达到%s',
    kind.equipStrength,
    [10, 25, 45, 65, 85, 110, 130, 150, 165, 180, 190, 200],
    2,
    [to.ForgeMain],
  ],
  [
    '学无止境',
    '技能等级达到%s',
    kind.skillLvl,
    [10, 20, 30, 40, 50, 60, 70, 85, 100, 120, 150, 180],
    14,
    [to.RoleSkill],
  ],
  ['并肩而行', '解锁%s个职业', kind.clearHero, [2, 0, 0, 3, 0, 0, 4], 11, [to.UnlockJob]],
  [
    '星光闪耀',
    '装备升到%s星',
    kind.equipUpStar,
    [1, 2, 3, 4, 5, 6, 7, 8, 10, 15, 20, 30],
    15,
    [to.ForgeMain, 1],
  ],
  [
    '云端的风',
    '探险通过第%s层',
    kind.paTa,
    [0, 5, 15, 20, 35, 50, 70, 90, 110, 130, 150, 200],
    10,
    [to.TowerMain],
  ],
  ['名声在外', '收集%s个称号', kind.medalNum, [0, 1, 2, 3, 4, 5, 0, 6, 8, 0, 10, 12], 5, [to.MedalMain]],
  [
    '热闹的营地',
    '拥有%s位伙伴',
    kind.heroSkinNum,
    [2, 0, 0, 3, 0, 4, 0, 5, 6, 8, 12, 16],
    7,
    [to.PartnerMain],
  ],
];

const entrust = entrustTaskTypeKey;

const FIRST_DAILY = 1001;
const FIRST_WEEKLY = 5_000_001;
const FIRST_ACHIEVEMENT = 20_001;
const CHAIN = 100;
const FIRST_REQUEST = 30_001;
const A_REQUEST = 10;

/** A task and its reward have one id. */
function row(id: number, type: number, written: Written, more: Partial<Task> = {}): Task {
  const [text, cTaskType, targetValue, icon, [main, sub = 0, parameter = 0]] = written;
  const isStage = type === taskTypeKey.entrust && cTaskType === entrust.normalBoss;
  return {
    id,
    note: say(text),
    note_para: text.includes('%s') ? [isStage ? targetValue - STAGES : targetValue] : undefined,
    taskType: type,
    cTaskType,
    targetValue,
    rewardId: id,
    uiLink: [main, sub, parameter],
    guideId: type === taskTypeKey.entrust ? TASK_GUIDES[cTaskType]?.id : undefined,
    icon,
    ...more,
  };
}

const withItem = (pay: Pay, item: number, count: number): Pay => ({
  ...pay,
  items: { ...pay.items, [item]: count },
});

/** Fights bring more points for the wall than errands. */
const FIGHTS: ReadonlySet<number> = new Set([
  kind.state,
  kind.hell,
  kind.copyV7,
  kind.rankFighting,
  kind.passPataNum,
  kind.teamBossNum,
  kind.enterZLBossNum,
]);

/** What a daily task adds to the activity of the day and the week. */
const ACTIVITY = 20;

const daily = DAILY.map(([title, text, ...written], i) => ({
  task: row(FIRST_DAILY + i, taskTypeKey.daily, [`${text}　+${ACTIVITY} 活跃`, ...written], {
    name: say(title),
    priority: i,
  }),
  pay: reward(FIRST_DAILY + i, {
    ...withItem(written[4], CYB_EXP, FIGHTS.has(written[0]) ? 20 : 10),
    activity: ACTIVITY,
  }),
}));

const weekly = WEEKLY.map(([title, ...written], i) => ({
  task: row(FIRST_WEEKLY + i, taskTypeKey.week, written, { name: say(title), priority: i }),
  pay: reward(FIRST_WEEKLY + i, written[5]),
}));

/** Achievement points for a step of a tier. */
const pointsOf = (tier: number): number => 10 + tier * 5;

const achievements = ACHIEVEMENTS.flatMap(([title, text, type, targets, icon, link], chain) => {
  const steps = targets.flatMap((target, tier) => (target > 0 ? [{ target, tier }] : []));
  return steps.map(({ target, tier }, step) => {
    const id = FIRST_ACHIEVEMENT + chain * CHAIN + step;
    const pay = {
      gold: round(2000 * 1.7 ** tier),
      diamond: 20 + tier * 5,
      items: { [ACHIEVE_EXP]: pointsOf(tier) },
    };
    const task = row(id, taskTypeKey.honor, [text, type, target, icon, link, pay], {
      name: say(title),
      showLvl: tier,
      priority: chain,
    });
    return { task, pay: reward(id, pay) };
  });
});

const requestTask = (request: number, place: number) => FIRST_REQUEST + request * A_REQUEST + place;

const requests = REQUESTS.flatMap(({ tasks }, request) =>
  tasks.map((written, place) => ({
    task: row(requestTask(request, place), taskTypeKey.entrust, written),
    pay: reward(requestTask(request, place), written[5]),
  })),
);

const requestPay = (request: number) => requestTask(request, A_REQUEST - 1);

const IN_ORDER = '※从第一件做起，做完一件，才轮到下一件。';

const entrusts: NamedRow<'c_entrust'>[] = REQUESTS.map(({ title, story, tasks }, id) => ({
  id,
  title: say(title),
  describe: say(`${story}\n\n${IN_ORDER}`),
  taskIds: tasks.map((_, place) => requestTask(id, place)),
  rewardId: requestPay(id),
}));

/** Chests for points of a day, a week; their contents are rows of the item logic. */
const DAY_POINTS = [25, 50, 75, 100, 150];
const DAY_CHESTS = [
  [
    [19, 15],
    [200, 20],
  ],
  [
    [19, 15],
    [200, 30],
  ],
  [
    [19, 20],
    [200, 40],
  ],
  [
    [19, 30],
    [200, 60],
  ],
  [
    [19, 50],
    [200, 80],
    [1551, 1],
  ],
];
const WEEK_POINTS = [450, 1000];
const WEEK_CHESTS = [
  [
    [200, 150],
    [1551, 1],
    [71_001, 3],
    [2007, 10],
  ],
  [
    [200, 300],
    [1807, 3],
    [1551, 2],
    [2007, 10],
  ],
];
const FIRST_DAY_CHEST = 41_001;
const FIRST_WEEK_CHEST = 41_101;

const all = [...daily, ...weekly, ...achievements, ...requests];

export const tasks: Tables = {
  c_task: all.map(({ task }) => task),
  c_reward: [...all.map(({ pay }) => pay), ...REQUESTS.map(({ pay }, i) => reward(requestPay(i), pay))],
  c_entrust: entrusts,
  t_itemLogic: [
    ...DAY_CHESTS.map((create, i) => ({ id: FIRST_DAY_CHEST + i, create })),
    ...WEEK_CHESTS.map((create, i) => ({ id: FIRST_WEEK_CHEST + i, create })),
  ],
  c_game: {
    41: [...DAY_POINTS, ...range(FIRST_DAY_CHEST, FIRST_DAY_CHEST + DAY_POINTS.length - 1)],
    45: [FIRST_DAILY, FIRST_DAILY + DAILY.length - 1],
    115: [0, 0, 0, FIRST_WEEKLY, FIRST_WEEKLY + WEEKLY.length - 1],
    125: [...WEEK_POINTS, ...range(FIRST_WEEK_CHEST, FIRST_WEEK_CHEST + WEEK_POINTS.length - 1)],
  },
};

const FIRST_SKILL = 14_101;
const TIERS = 12;
const STARS_A_TIER = 11;
const TIER_NAMES = [
  '见习',
  '新星',
  '勇者',
  '精英',
  '名将',
  '英雄',
  '王者',
  '传奇',
  '神话',
  '不朽',
  '创世',
  '永恒',
];

/** Of the points that the achievements of a tier bring, so much leads through it to the next one. */
const WAY = 0.7;
const expOfStep = (tier: number): number => {
  const shown = achievements.filter(({ task }) => task.showLvl === tier).length;
  return Math.round((WAY * shown * pointsOf(tier)) / STARS_A_TIER);
};

/** What the steps add, one property each, in turn. */
const GAINS = [
  ['attackTemp', 80],
  ['maxHpTemp', 960],
  ['hitTemp', 32],
  ['disCriticalTemp', 32],
  ['defenceTemp', 8],
  ['magicDefenceTemp', 8],
  ['criticalTemp', 8],
  ['dodgeTemp', 8],
] as const;

/** Ranks of fame: eleven steps a tier, from no star to ten. */
const steps: NamedRow<'t_achieve'>[] = range(0, TIERS * STARS_A_TIER - 1).map((id) => {
  const tier = Math.floor(id / STARS_A_TIER);
  const totals = GAINS.map(([name, gain], place) => {
    const times = Math.floor((id + GAINS.length - 1 - place) / GAINS.length);
    return [name, gain * times];
  });
  const [last, gain] = GAINS[Math.max(0, id - 1) % GAINS.length];
  return {
    id,
    achieveLvl: tier,
    lvl: tier * 15,
    name: say(TIER_NAMES[tier]),
    exp: expOfStep(tier),
    ...Object.fromEntries(totals),
    star: id % STARS_A_TIER,
    addProperty: join([heroPropKey[last], gain]),
  };
});

const wall: NamedRow<'t_cyb'>[] = range(1, 50).map((id) => ({
  id,
  exp: id < 50 ? round(60 + id * 25) : 0,
  hitTemp: id * 12,
  dodgeTemp: id * 3,
  criticalTemp: id * 4,
  disCriticalTemp: id * 10,
  effect: [[heroPropKey.damageDecrease, id * 20]],
}));

/** A skill for every tier from the third on, each with a picture of its own. */
const TIER_SKILLS = [
  ['勇者之心', '攻击提高%s点', 34],
  ['精英之躯', '生命提高%s点', 33],
  ['名将之眼', '命中提高%s点', 37],
  ['英雄之盾', '物防提高%s点', 35],
  ['王者之怒', '暴击提高%s点', 39],
  ['传奇之魂', '攻击提高%s点', 34],
  ['神话之血', '生命提高%s点', 33],
  ['不朽之壁', '法防提高%s点', 36],
  ['创世之力', '攻击提高%s点', 34],
  ['永恒之光', '生命提高%s点', 33],
] as const;

const FIRST_PICTURE = 511;

const worthOf = (property: number, place: number) => (property === 33 ? 1500 : 100) * (place + 1);

export const fame: Tables = {
  t_achieve: steps,
  t_cyb: wall,
  t_talismanSkill: TIER_SKILLS.map(([name, desc, property], i) => ({
    id: FIRST_SKILL + i,
    name: say(name),
    desc: say(desc),
    desc_para: [worthOf(property, i)],
    icon: FIRST_PICTURE + i,
    type: 1,
    effect: [[property, worthOf(property, i)]],
  })),
  c_game: { 141: [join(range(FIRST_SKILL, FIRST_SKILL + TIER_SKILLS.length - 1))] },
};
