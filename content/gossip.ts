/*
 * Holds what simulated neighbours say by themselves and what they answer. Small helpers wrap plain
 * texts into rows with hours and days, and `GOSSIP` flattens these into one list. Times of events
 * come from `HOURS`, so both the moment of a line and the hour it mentions follow the timetable.
 * In `REPLIES` order decides: a question about a BOSS that contains “有人” gets a greeting, and the
 * row for the world boss must stay ahead of the one for any BOSS.
 */
import { hourAndMinute, HOURS, spokenTime } from './hours';

/**
 * Something that neighbours say, perhaps only between two hours of the day or on some days of the week (Monday is 0).
 */
export interface Gossip {
  text: string;
  from?: number;
  until?: number;
  days?: readonly number[];
}

const always = (...texts: string[]): Gossip[] => texts.map((text) => ({ text }));
/**
 * Pairs from `HOURS` are spread into the first two arguments, so they must hold exactly an opening
 * and a closing hour.
 */
const between = (from: number, until: number, ...texts: string[]): Gossip[] =>
  texts.map((text) => ({ text, from, until }));
/**
 * The days are written last and replace any that a line already has, while its hours are kept.
 */
const on = (days: readonly number[], ...lines: Gossip[]): Gossip[] =>
  lines.map((line) => ({ ...line, days }));

const SUNDAY = [6];
/** On Sundays the goddess rests. */
const HER_DAYS = [0, 1, 2, 3, 4, 5];
const WAR = HOURS.guildWar.opens;
/**
 * Also becomes part of a pattern in `REPLIES`, so it must not contain characters with a meaning in
 * regular expressions.
 */
const BOSS_TIME = spokenTime(HOURS.worldBoss[0]);

/**
 * Ranges may overlap: at three at night the lines from 0 to 5 and those from 3 to 4 both apply.
 * The night is split at midnight into 22 to 24 and 0 to 5, so that neither range has to wrap
 * around.
 */
export const GOSSIP: readonly Gossip[] = [
  ...always(
    '城外的史莱姆比昨天多了一只，我数了三遍',
    '新来的别怕，BOSS也是第一天上班',
    '有人看见我的猫吗？它会用传送阵了',
    '昨晚我梦见月亮烧起来了，醒来发现是厨房',
    '强化到一半停电的感觉，谁懂',
    '求一个名字里有“饭”的行会',
    '我的法师又把怪和我一起冻住了',
    '刚才那只精英怪看了我一眼，我就回城了',
    '熔炼炉边上暖和，就是不敢打瞌睡',
    '材料副本打完没？别又忘了',
    '谁家的宠物在啃我的盾牌',
    '咖啡厅出了蜂蜜拿铁，喝完攻击没涨，心情涨了',
    '卡关的朋友，先去升宝石，再回来骂它',
    '竞技场第一名今天请客吗？不请我可上去了',
    '别问，问就是差一块神圣金属',
    '我把自动挑战打开，出门买了个菜，回来升了一级',
    '射手说他从不失手，他的靶子不同意',
    '圣物抢到手了！求大家这两个小时别看我',
    '异界里迷路的举个手，我在第三个路口',
    '今天开宝箱，连用三把铜钥匙，手气正旺',
    '伙伴升了星，笑起来都比昨天亮',
    '谁把“禁止喂龙”的牌子翻过来了？',
    '我的女仆比我会做生意，这话别告诉她',
    '升到满级的帽子，洗了会不会掉一级？',
    '有没有人跟我一样，先看掉落再看血条',
    '刚换了把剑，名字比我还长',
    '铁匠说再敲一下就好，他敲了一下午',
    '守护精灵昨天打了个喷嚏，全队暴击',
  ),
  ...between(
    5,
    10,
    '早！早市开门了，蜂蜜面包刚出炉',
    '签到了没？没签的把手从被子里伸出来',
    '早上好，离线一晚，英雄们比我勤快',
    '趁着早上没人，先去竞技场占个位置',
  ),
  ...between(10, 14, '午饭吃什么？我投面包房一票', '打完这一波就吃饭，这话我说了四遍'),
  ...between(...HOURS.mazes[0], '迷宫开了，一起进去，别一起迷路', '中午的迷宫，谁带了地图？'),
  ...between(14, 18, '下午犯困，让骑士替我站一会儿', '谁有空帮忙看下我的符文怎么搭'),
  ...on(
    HER_DAYS,
    ...between(14, 18, `${spokenTime(HOURS.goddess[0])}女神来主城，记得占前排`),
    ...between(
      ...HOURS.goddess,
      '主城有宝箱！女神在撒福利',
      '女神来了，站着不动都涨经验，快来',
      '主城人真多，我踩到谁的脚了？抱歉',
    ),
  ),
  ...between(19, 20, `晚上${BOSS_TIME}世界BOSS，先把背包收拾一下`, '晚饭吃撑了，让箭替我跑两步'),
  ...between(
    ...HOURS.mazes[1],
    '晚上的迷宫更黑，灯谁拿着？',
    '还有一会儿就是世界BOSS，饭吃了没？',
    '组队BOSS差两个，来的说一声',
  ),
  ...between(
    ...HOURS.worldBoss,
    '世界BOSS！都去主城！',
    '刚才那一下是我打的，谁也别抢功',
    '我的伤害排名又往下掉了，谁打这么狠',
  ),
  ...between(22, 24, '今天的日常清完了，舒服', '该睡了，让英雄们值夜班吧', '夜里打怪安静，就是有点怕那棵树'),
  ...between(
    0,
    5,
    '还有人没睡？握个手',
    '守夜的报个数，我是第一个',
    '再打一关就睡，真的',
    '这个点的史莱姆也在打哈欠',
    '听，城墙上有人在哼歌，跑调了',
    '月亮真大，像个没开的金宝箱',
    '半夜排队的人少，就是排队的也少',
  ),
  ...between(3, 4, '更夫说三点了，更夫自己也困'),
  ...on(
    SUNDAY,
    ...between(
      9,
      WAR,
      `今晚${spokenTime(WAR)}遗迹争夺战，行会的都别迟到`,
      '钓鱼大赛今天开，我的蚯蚓已经热身了',
    ),
    ...between(...HOURS.fishing, '鱼竿带上，湖边见', '钓了半天，钓上来一只靴子，居然是一对'),
    ...between(WAR, WAR + 1, '遗迹那边打起来了，柱子谁守着？', '抢到彩蛋的举手！'),
  ),
];

/** What neighbours answer; the first row whose words occur in the message counts, and the last fits everything. */
export const REPLIES: readonly (readonly [words: RegExp, ...texts: string[]])[] = [
  [
    /你好|大家好|有人|在吗|早|hi|hello/i,
    '你好呀！',
    '在的在的',
    '来啦，今天打到第几关了？',
    '有人有人，刚回城补货',
  ],
  [/谢|thank/i, '不客气', '小事，下次请我喝咖啡', '客气啥'],
  [/晚安|睡|下了|拜拜|再见|bye/i, '晚安，英雄们替你守着', '明天见！', '拜拜，记得把自动打开'],
  [/行会|公会/, '行会页面里能看到谁在招人', '我们行会天天有人捐献，还挺热闹', '先看看入会等级，别白跑一趟'],
  [
    new RegExp(`世界boss|${hourAndMinute(HOURS.worldBoss[0])[0]}点|${BOSS_TIME}`, 'i'),
    `晚上${BOSS_TIME}主城见`,
    '记得先鼓舞，再动手',
    '打它之前先清背包',
  ],
  [/组队|BOSS|boss/, '差人的话喊我', 'BOSS归谁，看谁跑得快', '等我换把武器就来'],
  [/竞技场|PK|pk/, '竞技场我刚被人打下来，别提了', '输了就去升宝石，亲测有效', '下次轮到我挑战你'],
  [
    /卡关|打不过|过不去|好难/,
    '先强化，再升星，都不行就睡一觉',
    '看看技能升满没有',
    '我也卡过，攒两天装备就过了',
  ],
  [
    /怎么|哪里|什么|吗|？|\?/,
    '这个我也想知道',
    '问问客服？他喂完史莱姆就回',
    '点开“提升”看看，里面都写着',
    '我是边打边学的，多点点就会了',
  ],
  [/./, '哈哈', '有道理', '我也这么觉得', '同意，顺便求好运', '这话我记下来了'],
];
