import { PETS } from '../../art/cast';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { prowess, skillful } from './curves';
import { join, range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

/** A pet's levels and stars have the ids that follow its own, so pets stand a thousand apart. */
const FIRST = 2_000_000;
const A_PET = 1000;
const petId = (n: number) => FIRST + n * A_PET;

export const CANDY = 56;
const CAKE = 58;
const CAT_FOOD = 1807;
const TOP_LEVEL = 100;
const TOP_STAR = 10;

interface Pet {
  /** 1 common to 4 legendary. */
  rarity: 1 | 2 | 3 | 4;
  job: number;
  note: string;
}

const pet = (rarity: Pet['rarity'], job: number, note: string): Pet => ({ rarity, job, note });

/** In the order of the cast. */
const CHARACTERS: readonly Pet[] = [
  pet(1, 1, '早上会叫你起床，中午也会。'),
  pet(1, 2, '羽毛是蓝的，脾气是软的。'),
  pet(2, 1, '尾巴尖上有一点不烫人的火。'),
  pet(3, 2, '会吃掉噩梦，再还你一个好梦。'),
  pet(2, 3, '抱起来像一朵云，放手就飘走。'),
  pet(2, 4, '身上有桃子的香味，请不要咬。'),
  pet(2, 3, '跳过的雪地上不会留下脚印。'),
  pet(3, 1, '晚上只看得见它的眼睛。'),
  pet(1, 4, '太阳照到哪里就睡到哪里。'),
  pet(3, 2, '据说会捣药，其实在捣年糕。'),
  pet(3, 3, '对着月亮练习嚎叫，还差一点。'),
  pet(4, 2, '翅膀一扇，落下来一小片星空。'),
  pet(1, 3, '下过雨就长高一点点。'),
  pet(1, 4, '很重，很可靠，很少说话。'),
  pet(4, 1, '下金蛋的传说是真的，一年一个。'),
  pet(4, 4, '余烬古龙的孩子，喷出的火刚好够烤棉花糖。'),
];

const pets = CHARACTERS.map(({ rarity, job, note }, i) => ({
  id: petId(i + 1),
  look: PETS[i].id,
  name: PETS[i].name,
  rarity,
  job,
  note,
}));

type PetEntry = (typeof pets)[number];

const STRENGTH = [0, 1, 1.5, 2.2, 3.2];

/** The job decides what a pet is best at. */
const BEST: Record<number, number> = { 1: 34, 2: 34, 3: 39, 4: 33 };

/** Of a hero's strength, so much comes from a common pet that has grown with him. */
const SHARE = 0.03;
/** Pets join at level 34, and usually gain a level while players gain four. */
const levelOfOwner = (level: number) => 30 + 4 * level;

const properties = ({ rarity, job }: PetEntry, level: number): number[][] => {
  const owner = levelOfOwner(level);
  const share = (property: number) => SHARE * STRENGTH[rarity] * (BEST[job] === property ? 1.4 : 1);
  return [
    [33, Math.round(1200 * share(33) * prowess(owner))],
    [34, Math.round(100 * share(34) * prowess(owner))],
    [35, Math.round(2 + level * 0.2 * STRENGTH[rarity])],
    [39, Math.round(14 * share(39) * skillful(owner))],
  ];
};

const levelRow = (entry: PetEntry, lvl: number): NamedRow<'t_talismanLvl'> => ({
  id: entry.id + lvl,
  lvl,
  propertys: properties(entry, lvl),
  needItems: [
    [CANDY, Math.round((4 + lvl * 1.5) * entry.rarity)],
    [99, 1000 * (lvl + 1)],
  ],
  starLimit: Math.min(TOP_STAR, 1 + Math.floor(lvl / 10)),
});

/** Skills of pets: what they do, by kind, and how much at each rarity. */
const SKILLS = [
  { name: '利爪', desc: '攻击提高%s点。', type: 1, property: 34, icon: 504, worth: 250 },
  { name: '厚毛', desc: '生命提高%s点。', type: 1, property: 33, icon: 501, worth: 3500 },
  { name: '警觉', desc: '闪避提高%s点。', type: 1, property: 38, icon: 507, worth: 10 },
  { name: '猛扑', desc: '暴击提高%s点。', type: 1, property: 39, icon: 502, worth: 10 },
  { name: '好学', desc: '野外经验提高%s%。', type: 3, icon: 505, worth: 200 },
  { name: '寻宝鼻', desc: '野外金币提高%s%。', type: 7, icon: 506, worth: 200 },
] as const;

const GRADES = ['Ⅰ', 'Ⅱ', 'Ⅲ', 'Ⅳ'];
const FIRST_SKILL = 15_000;
const skillId = (kind: number, grade: number) => FIRST_SKILL + kind * 10 + grade;

const skillRows = SKILLS.flatMap((skill, kind) =>
  GRADES.map((mark, i): NamedRow<'t_talismanSkill'> => {
    const value = skill.worth * (i + 1) * (skill.type === 1 ? 2 ** i : 1);
    return {
      id: skillId(kind, i + 1),
      name: say(`${skill.name}${mark}`),
      desc: say(skill.desc),
      desc_para: [skill.type === 1 ? value : value / 100],
      icon: skill.icon,
      type: skill.type,
      effect: skill.type === 1 ? [[skill.property, value]] : [[value]],
    };
  }),
);

/** The first star brings a skill for certain, then every second one does, and the later ones are harder to get. */
const skillOf = (entry: PetEntry, star: number, n: number): Partial<NamedRow<'t_talismanStar'>> => {
  const isFirst = star === 0;
  if (!isFirst && star % 2 === 0) return {};
  const kind = n + (isFirst ? SKILLS.length - 1 : (star - 1) / 2);
  return {
    skillId: skillId(kind % SKILLS.length, entry.rarity),
    getPro: isFirst ? 10_000 : 9500 - star * 500,
  };
};

const starRow = (entry: PetEntry, star: number, n: number): NamedRow<'t_talismanStar'> => ({
  id: entry.id + star,
  aptitude: star * 100,
  needItems: [[CANDY, 10 * (star + 1) * (entry.rarity + 1)]],
  ...skillOf(entry, star, n),
});

/** The members of a group have one job, since one hero has to own them all. */
const FRIENDS = [
  ['早起的和不睡的', [1, 3, 8], [34, 600]],
  ['金羽夜话', [3, 8, 15], [34, 2000]],
  ['好梦守护者', [2, 4, 10], [34, 800]],
  ['星月夜', [4, 10, 12], [34, 2400]],
  ['雨后的森林', [5, 7, 13], [39, 20]],
  ['雪原之月', [5, 7, 11], [34, 1200]],
  ['午后瞌睡会', [6, 9, 14], [33, 8000]],
  ['巨龙摇篮', [6, 14, 16], [33, 24_000]],
] as const;

/** The pet obtained, and the pair that may become it. */
const FORMULAS = [
  [4, 2, 5],
  [8, 1, 3],
  [11, 5, 7],
  [12, 4, 10],
  [15, 3, 8],
  [16, 6, 11],
] as const;

export const petTables: Tables = {
  t_item: pets.map(({ id, name, note, rarity, look }) => ({
    id,
    name: say(name),
    note: say(note),
    iconId: look,
    color: rarity + 1,
    type: 15,
    bagTag: 2,
    count: 99,
    dropId: through(['pets']),
    rareLevel: rarity,
    isRare: rarity > 2 ? 1 : undefined,
  })),
  t_talisman: pets.map((entry, i) => ({
    id: entry.id,
    name: say(entry.name),
    job: entry.job,
    iconId: entry.look,
    sEffect: entry.id,
    atEnd: 600 + entry.rarity * 100,
    skillStar: entry.rarity,
    isOpen: 1,
    topProp: join([33, 34, 35, 39].map((id) => entry.rarity + (BEST[entry.job] === id ? 2 : 1))),
    showOrder: entry.rarity * 100 + i,
  })),
  t_monster: pets.map(({ id, name, look }) => ({
    id,
    name: say(name),
    displayID: look,
    maxHp: 1,
    attack: 1,
    scale: 10_000,
  })),
  t_talismanLvl: pets.flatMap((entry) => range(1, TOP_LEVEL).map((lvl) => levelRow(entry, lvl))),
  t_talismanStar: pets.flatMap((entry, n) => range(0, TOP_STAR).map((star) => starRow(entry, star, n))),
  t_talismanSkill: skillRows,
  t_talismanRes: FRIENDS.map(([name, members, extra], i) => ({
    id: i + 1,
    name: say(name),
    resonance: members.map(petId),
    type: 1,
    extraPro: [[...extra]],
  })),
  t_talismanConpound: FORMULAS.map(([obtained, ...pair]) => {
    const { id, rarity } = pets[obtained - 1];
    return {
      id,
      obtainId: id,
      reqItems: pair.map(petId),
      successPro: rarity > 3 ? 4000 : 7000,
      isShow: 1,
      // The dragon keeps half of its secret.
      showCfg: [1, obtained === pets.length ? 0 : 1, 1],
    };
  }),
  c_game: {
    104: [CAKE, 1, TOP_STAR, TOP_LEVEL, 20],
    109: [50, '1,10;3,20;6,40;10,80'],
    114: [0, CAT_FOOD, 100],
  },
};
