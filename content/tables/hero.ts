/*
 * Builds the `t_hero` rows from the cast list, with the texts and numbers of the heroes kept in
 * maps by id. For each entry of HEROES, `row` derives the job from the id and joins in the person,
 * the tastes, the clothes and the skills. An id in HEROES therefore needs an entry in both PEOPLE
 * and TASTES. The maps are typed for any number, so a missing one passes the compiler and throws
 * while the module loads.
 */
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { clothesOf, HEROES, jobOf, type HeroEntry, type Job } from '../../art/cast';
import { levelOf } from './openings';
import { skillsOf } from './skills';
import type { Tables } from './table';
import { say, sayAtLength } from './words';

type Row = NamedRow<'t_hero'>;

/**
 * How a job leans, in 1/10000 of the level's hit points, attack, defence, magic defence, hit, dodge, critical
 * and anti-critical.
 */
const LEANING: Record<Job, readonly number[]> = {
  1: [11000, 10500, 11000, 9000, 10000, 10000, 11000, 10000],
  2: [8500, 12500, 8000, 12000, 10000, 9000, 10000, 9000],
  3: [9000, 11500, 9000, 9000, 12000, 13000, 14000, 9000],
  4: [14000, 8500, 14000, 13000, 10000, 8000, 8000, 14000],
};

/**
 * Fills the row's `name`; the hero's own name goes into `note`.
 */
const JOB_NAME: Record<Job, string> = { 1: '剑士', 2: '法师', 3: '射手', 4: '骑士' };

/** Where a partner is found: the kind decides which progress is shown. */
const FOUND = {
  stage: [0, '第%s关后在战场宝箱领取'],
  fame: [1, '持有%s荣誉号角后加入'],
  score: [2, '持有%s积分后加入'],
  tower: [6, '探险通过第%s层后加入'],
  pets: [7, '宠物扭蛋%s次后加入'],
  story: [0, '通过第%s关后召唤'],
  level: [8, '等级达到%s级后召唤'],
  festival: [9, '在限时活动中邀请'],
  firstRecharge: [9, '领取首充豪礼后加入'],
  mercenary: [9, 'SS级佣兵探索时可能带回'],
} as const;

interface Person {
  /** 1 common to 4 legendary. */
  rarity: number;
  title: string;
  story: string;
  /**
   * A key of FOUND, so a misspelt way does not compile.
   */
  found: keyof typeof FOUND;
  /**
   * The number that belongs to the %s in the text of the way. The three ways without a %s have
   * none, and `getTarget` stays undefined for them.
   */
  target?: number;
}

const person = (
  rarity: number,
  title: string,
  story: string,
  found: keyof typeof FOUND = 'stage',
  target?: number,
): Person => ({ rarity, title, story, found, target });

/**
 * Heroes 3 and 4 take their levels from the openings, so moving an opening moves their target too.
 */
const PEOPLE: Record<number, Person> = {
  1: person(2, '余烬之剑', '在余烬城长大的少年剑士。嘴上说只想睡个懒觉，剑却总是第一个出鞘。', 'stage', 0),
  2: person(2, '月下学徒', '月光学院最年轻的法师，随身带着三本书和一袋蜂蜜糖。', 'story', 3),
  3: person(2, '风语者', '听得见风说话的射手，因此从不迷路，也从不射偏。', 'level', levelOf('openRole3')),
  4: person(
    2,
    '守誓骑士',
    '发誓守护每一个愿意回家吃晚饭的人。铠甲很重，笑声更响。',
    'level',
    levelOf('openRole4'),
  ),
  101: person(3, '绯樱剑姬', '刀光像落樱，性子像夏天的雷阵雨。', 'fame', 3000),
  102: person(4, '夜羽', '白天卖面包，夜里追猎魔物。面包更出名一点。', 'firstRecharge'),
  103: person(2, '赤足剑客', '丢了鞋子也要赶路的旅人，正在寻找世界上最好吃的鱼。', 'stage', 15),
  104: person(4, '朔月之刃', '每逢新月，她的剑会自己哼起歌来。', 'score', 6800),
  201: person(2, '爆炸专家', '他的实验室换过七次屋顶。他说第八次一定成功。', 'stage', 30),
  202: person(3, '甜点魔女', '用魔法烤出的蛋糕会发光，请趁热吃。', 'tower', 50),
  203: person(4, '观星者', '能从星星里读出明天的天气，和后天的晚餐。', 'festival'),
  204: person(3, '森林老师', '活了三百年的老树精，最爱讲冷笑话。', 'pets', 100),
  301: person(3, '青岚游侠', '跑得比自己射出的箭还快，所以常常要绕回去捡箭。', 'stage', 80),
  302: person(4, '霜叶', '一箭能让瀑布停下。她只是想安静地看书。', 'mercenary'),
  303: person(2, '铃音', '箭尾系着小铃铛。听见铃声时，已经来不及躲了。', 'stage', 45),
  304: person(3, '苍牙猎手', '和一头白狼一起长大，分不清谁在养谁。', 'fame', 12000),
  401: person(3, '荆棘玫瑰', '盾上刻着玫瑰，请不要随便去闻。', 'tower', 120),
  402: person(2, '铁匠骑士', '自己的铠甲自己打，自己的城门自己守。', 'stage', 100),
  403: person(4, '曦光圣骑', '她走过的地方，连影子都会暖和起来。', 'score', 9800),
  404: person(3, '墨岩', '话很少，肩膀很宽，下雨天大家都喜欢站在他身边。', 'pets', 300),
};

/** What each of them likes, dislikes and always says. */
const TASTES: Record<number, readonly [likes: string, dislikes: string, saying: string]> = {
  1: ['懒觉、热汤、钟楼下的阴凉', '公鸡', '再睡五分钟，就五分钟。'],
  2: ['蜂蜜糖、晒过太阳的旧书', '够不着的书架', '等等，这一页我还没看完！'],
  3: ['傍晚的南风、晒谷子的味道', '一丝风也没有的日子', '嘘，风在说话。'],
  4: ['别人家的晚饭', '迟到的人，尤其是迟到不回家的人', '先吃饭，再拯救世界。'],
  101: ['樱花、刚磨好的刀', '认错（但每次都认）', '我没生气！'],
  102: ['凌晨四点的街道、酵母', '隔夜的面包', '趁热。'],
  103: ['鱼，不挑做法', '新鞋', '差一点，就差一点点。'],
  104: ['新月、安静的井', '跑调（她的剑除外）', '它说它饿了。不，是我饿了。'],
  201: ['没有人住的房子', '“请勿触碰”的牌子', '大家往后退两步。再退两步。'],
  202: ['看别人吃第二块', '减肥这个词', '最后一口给你。'],
  203: ['阴天、抛硬币', '“明天会怎么样”', '带伞。别问为什么。'],
  204: ['松鼠、点名', '斧头', '这个笑话我一百年前讲过，当时也没人笑。'],
  301: ['下坡路、山顶的晚霞', '等人', '箭呢？谁看见我的箭了？'],
  302: ['没有人的图书馆', '瀑布、翻书时舔手指的人', '请小声一点。'],
  303: ['清脆的东西：铃铛、苹果、掌声', '偷偷摸摸', '我来啦，先打个招呼！'],
  304: ['雪地上的新脚印、烤肉', '说白狼是狗的人', '它先吃，我后吃。'],
  401: ['带刺的花、自己做主', '温室、舞会的邀请函', '小心，会扎手。'],
  402: ['锤子落在铁上的声音', '“差不多就行”', '哪里疼？我回去改。'],
  403: ['篝火、有人同住的帐篷', '没有月亮的地下室', '灯给你留着。'],
  404: ['下雨天、平整的石头', '长篇大论', '嗯。'],
};

/**
 * The story comes first, then an empty line and three labelled lines. All of it is one text, which
 * `row` hands to `sayAtLength` instead of `say`.
 */
const introduce = (id: number): string => {
  const [likes, dislikes, saying] = TASTES[id];
  return `${PEOPLE[id].story}\n\n喜欢：${likes}\n讨厌：${dislikes}\n口头禅：“${saying}”`;
};

function row({ id, name }: HeroEntry, order: number): Row {
  // Decides the row's `name`, `attackType` and `addons` together, so these three cannot disagree.
  const job = jobOf(id);
  const { rarity, title, found, target } = PEOPLE[id];
  // Hero 202 has 'tower', so `getType` is 6 and `getTarget` is 50. The number alone does not tell
  // the ways apart: stage and story share 0 and three others share 9, where only the text differs.
  const [getType, way] = FOUND[found];
  return {
    id,
    name: say(JOB_NAME[job]),
    note: say(name),
    job,
    displayID: `${clothesOf(id)},${clothesOf(id, 2)}`,
    title: say(title),
    describe: sayAtLength(introduce(id)),
    attackType: job,
    moveSpeed: 300,
    attackInterval: 100,
    ...skillsOf(id),
    talismanstar: rarity,
    addons: LEANING[job],
    order: order + 1,
    getType,
    getTarget: target,
    getDesc: say(way),
  };
}

/**
 * `map` passes the index as `order`, so the sequence of HEROES becomes 1, 2, 3 and so on in the
 * `order` column.
 */
export const heroes: Tables = { t_hero: HEROES.map(row) };
