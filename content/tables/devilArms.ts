import { tint } from '../texts/text';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { thing, thingTables } from './item';
import { join, range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const FOOD = 100_500;
export const KERNEL = 695;
/** A grade has the levels from no star to ten; the last one waits for the step to the next grade. */
const STEPS = 11;
const TOP = 66;
const FEEDING = { count: 5, exp: 25 };
const KERNELS_FOR_SLOTS = [2, 5, 10];
/** In hundredths of a percent of the attack: at level 1, and more for each further level. */
const DAMAGE = { first: -10_300, step: -300 };
/** What the arms' own blows are worth as combat power. */
const ARMED = 25_000;
/** Any type but 0 keeps a skill from being cast by itself. */
const BY_CHANCE = 10;

/** One for each job; the skills have fixed ids, and the last one answers a blow. */
const ARMS = [
  { name: '焚城巨剑', desc: '挥砍时有机会引燃敌人', skill: 1501, aim: 3, hit: 211 },
  { name: '噬梦法杖', desc: '施法时有机会召来噩梦', skill: 1502, aim: 3, hit: 203 },
  { name: '收割之弓', desc: '放箭时有机会收割弱者', skill: 1503, aim: 0, hit: 213 },
  { name: '复仇三叉', desc: '挨打时有机会立刻还手', skill: 1504, aim: 0, hit: 219 },
] as const;

const level = (id: number): NamedRow<'t_magicKingLvl'> => ({
  id,
  steps: 1 + Math.floor((id - 1) / STEPS),
  star: (id - 1) % STEPS,
  limit: 2 + Math.floor((id - 1) / STEPS),
  needExp: id % STEPS ? 20 + id * 5 : 0,
  combat: ARMED + id * 2500,
  damage: ARMS.map(({ skill }) => [skill, DAMAGE.first + (id - 1) * DAMAGE.step]),
});

/** A set for each of the arms, and at last those that belong to none and fit all. */
const AFFIXES = [
  ['炽热', '熔心', '铁壁', '爆燃', '轻烟', '焚天', '余温', '烽火'],
  ['梦呓', '沉眠', '荆棘', '惊雷', '月影', '噬魂', '星纱', '凝视'],
  ['锐羽', '林息', '藤甲', '穿心', '旋风', '绝命', '晨露', '鹰眼'],
  ['怒涛', '不屈', '礁石', '雷鸣', '潮汐', '血誓', '圣盾', '追猎'],
  ['勇猛', '强壮', '坚韧', '致命', '灵巧'],
];
/** In a box its name and the colour of its book tell which arms an affix fits. */
const SET_SIGNS = ['剑', '杖', '弓', '叉', ''];
const SET_BOOKS = [531, 534, 533, 532, 535];
const PROPERTIES = [34, 33, 35, 39, 38, 34, 36, 37] as const;
const WORTH: Record<number, number> = { 33: 14_400, 34: 1200, 35: 120, 36: 120, 37: 480, 38: 80, 39: 100 };
const affixId = (set: number, n: number) => 800_000 + (set + 1) * 100 + n + 1;
const colorOf = (n: number) => 10 + (n % 5);

const affixes = AFFIXES.flatMap((names, set) =>
  names.map((name, n) => ({ id: affixId(set, n), name, n, set, property: PROPERTIES[n] })),
);

/** A box for each colour, from which the player takes the affix that he wants. */
export const AFFIX_BOXES = ['绿', '蓝', '紫', '橙', '红'].map((colour, grade) =>
  thing(800_001 + grade, `${colour}色词缀匣`, 2 + grade, '从中挑选一条词缀。', {
    type: 'chest',
    bag: 'chest',
    icon: 545,
    choice: true,
    holds: affixes.filter(({ n }) => colorOf(n) === colorOf(grade)).map(({ id }) => [id, 1]),
    ways: ['devils'],
  }),
);
const FIRST_SET_SKILL = 17_001;
const SET_SIZES = [2, 5, 8] as const;
const setSkill = (set: number, size: number) => FIRST_SET_SKILL + set * SET_SIZES.length + size;
const setWorth = (size: number) => [2000, 6000, 15_000][size];

export const devilArms: Tables = {
  t_item: [
    ...thingTables([
      thing(KERNEL, '词缀之核', 5, '给魔王武器多留一个位置。', {
        waitsFor: 'devilArm',
        icon: 517,
        ways: ['devils', 'trader'],
      }),
      ...AFFIX_BOXES,
    ]).t_item!,
    ...affixes.map(({ id, name, n, set }) => ({
      id,
      name: say(`${SET_SIGNS[set]}词缀：${name}`),
      note: say('刻在魔王武器上的一个词。'),
      iconId: SET_BOOKS[set],
      color: colorOf(n),
      type: 0,
      bagTag: 6,
      count: 99,
      dropId: through(['devils']),
    })),
  ],
  t_itemLogic: thingTables(AFFIX_BOXES).t_itemLogic!,
  t_skill: ARMS.map(({ name, desc, skill, aim, hit }): NamedRow<'t_skill'> => ({
    id: skill,
    name: say(name),
    desc: say(`${desc}，造成${tint('%s%')}的伤害。`),
    cd: 800,
    attackDistance: 3,
    priority: 0,
    targetType: aim,
    effectRadius: aim ? 2.5 : undefined,
    damage: DAMAGE.first,
    damageScaleA: DAMAGE.step,
    targetEffect: hit,
    icon: skill,
    skillType: BY_CHANCE,
    skillSrobability: 2500,
  })),
  t_magicKing: ARMS.map(({ name, skill }, i) => ({
    id: i + 1,
    name: say(name),
    job: i + 1,
    iconId: i + 1,
    jpg1: i + 1,
    jpg2: i + 1,
    reqItems: [FOOD, 15],
    limit: 8,
    initAffixes: [affixId(i, 0)],
    skills: skill,
  })),
  t_magicKingLvl: range(1, TOP).map(level),
  t_affix: affixes.map(({ id, name, n, set, property }) => ({
    id,
    name: say(name),
    note: say('刻在魔王武器上的一个词。'),
    job: set < ARMS.length ? set + 1 : 0,
    affixResId: set < ARMS.length ? set + 1 : 0,
    color: colorOf(n),
    propertys: [[property, WORTH[property] * (1 + (n % 5))]],
    itemNum: [FOOD, 3 + n],
    energy: 10 + n * 5,
  })),
  t_affixRes: ARMS.map(({ name }, set) => ({
    id: set + 1,
    name: say(`${name}之魂`),
    iconId: set + 1,
    needAffixes: AFFIXES[set].map((_, n) => affixId(set, n)),
    skill2: [setSkill(set, 0), 1],
    skill5: [setSkill(set, 1), 1],
    skill8: [setSkill(set, 2), 1],
  })),
  t_talismanSkill: ARMS.flatMap(({ name, skill }, set) =>
    SET_SIZES.map((size, i) => ({
      id: setSkill(set, i),
      name: say(`${name}·${size}词缀`),
      desc: say('攻击提高%s点。'),
      desc_para: [setWorth(i)],
      icon: skill,
      type: 1,
      effect: [[34, setWorth(i)]],
    })),
  ),
  c_game: { 160: [FOOD, FEEDING.count, FEEDING.exp, 0, join(KERNELS_FOR_SLOTS), join(SET_SIZES), KERNEL] },
};
