import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { cHeroTaskKey as task } from '../../src/defs/enums/tasks';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { PARTNER_ITEMS, partnerStarId } from '../../src/rules/partner';
import { clothesOf, HEROES, jobOf } from '../../art/cast';
import { ARTIFACTS } from '../../art/interface/artifacts';
import { BIOGRAPHIES } from './biographies';
import { prowess } from './curves';
import { itemRow, thing } from './item';
import { range, round, type Tables } from './table';
import { say, sayAtLength } from './words';

const GIFT = 620;
const RING = 621;
/** Star stones are composed: ten of the dust make a small one, three of those a large one. */
export const STAR_SAND = 622;
const SMALL_STONE = 623;
const LARGE_STONE = 624;
const ARTIFACT_SHARD = 630;

const TOP_STAR = 10;
const TOP_FRIENDSHIP = 20;
/** An artifact has the id of the clothes that it gives. These lie ten apart, and a gap must end its levels. */
const TOP_ARTIFACT = 9;

/** A skill raises either attack or hit points, so its share is twice that of what raises both. */
const ATTACK = { desc: '攻击提高%s点。', property: 34, worth: 200 } as const;
const HEALTH = { desc: '生命提高%s点。', property: 33, worth: 2400 } as const;

const SKILLS = [
  { name: '默契', ...ATTACK },
  { name: '信赖', ...HEALTH },
  { name: '守望', ...HEALTH },
  { name: '同心', ...ATTACK },
  { name: '誓约', ...ATTACK },
] as const;

/** Of a hero's strength, so much comes from the stars of a partner, and so much from friendship with him. */
const SHARE = { stars: 0.04, friendship: 0.04 };
/** The level at which players usually give a partner his next star, and at which they reach a friendship. */
const levelOfStar = (star: number) => 24 + star * 16;
const levelOfFriendship = (level: number) => 50 + Math.round(level * 7.5);

const grownBy = (star: number) => (star > 0 ? prowess(levelOfStar(star)) : 0);

/** The second five stars bring the same skills again. */
const skills = ['Ⅰ', 'Ⅱ'].flatMap((mark, half) =>
  SKILLS.map((skill, i) => {
    const star = half * SKILLS.length + i + 1;
    const worth = round(SHARE.stars * skill.worth * (grownBy(star) - grownBy(star - 1)));
    return { ...skill, name: skill.name + mark, worth };
  }),
);

const FIRST_SKILL = 16_200;

const starCost = (star: number): number[][] =>
  star < 5
    ? [[SMALL_STONE, 1 + star * 2]]
    : [
        [LARGE_STONE, (star - 3) * 2],
        [SMALL_STONE, star],
      ];

const friendshipId = (partner: number, level: number) => partner * 100 + level;

const friendship = (partner: number, level: number): NamedRow<'t_heroGift'> => ({
  id: friendshipId(partner, level),
  level,
  properties: [
    [33, round(1200 * SHARE.friendship * prowess(levelOfFriendship(level)))],
    [34, round(100 * SHARE.friendship * prowess(levelOfFriendship(level)))],
    [35, 2 * level],
    [36, 2 * level],
  ],
  heroId: partner,
  cost: [[GIFT, 2 + level * 2]],
  nextId: level < TOP_FRIENDSHIP ? friendshipId(partner, level + 1) : 0,
});

type Deed = readonly [desc: string, type: number, target: number];

/** Each partner's last chapter waits for one of these. */
const LAST_DEEDS: readonly Deed[] = [
  ['击败%s个关卡BOSS', task.normalBoss, 100],
  ['拥有%s位伙伴', task.heroNum, 8],
  ['激活%s只宠物', task.petNumbers, 6],
  ['精炼总等级达到%s', task.equipRefineNum, 40],
];

function chapters(heroId: number, place: number): NamedRow<'t_heroTask'>[] {
  const deeds: Deed[] = [
    ['邀请这位伙伴加入队伍', task.initHero, 1],
    ['这位伙伴达到%s星', task.heroStar, 3],
    LAST_DEEDS[(place + jobOf(heroId)) % LAST_DEEDS.length],
  ];
  return BIOGRAPHIES[heroId].map(([title, story], i) => {
    const [desc, type, target] = deeds[i];
    return {
      id: heroId * 10 + i + 1,
      heroId,
      type,
      index: i + 1,
      target,
      reward: [
        [
          [STAR_SAND, 30],
          [GIFT, 30],
          [200, 100],
        ][i],
      ],
      title: say(title),
      biography: sayAtLength(story),
      desc: say(desc),
      desc_para: desc.includes('%s') ? [target] : undefined,
    };
  });
}

/** What the artifacts of each job raise, in hundredths of a percent. */
const TALENTS = { 1: prop.damageIncrease, 2: prop.maxHpScale2, 3: prop.dodgeScale2, 4: prop.damageDecrease };

const artifactId = (partner: number): number => clothesOf(partner, 2);

const things = [
  thing(GIFT, '手工小礼物', 3, '不贵，不过是亲手做的。', {
    waitsFor: 'partnerPledge',
    icon: 546,
    ways: ['field', 'trader'],
  }),
  thing(RING, '誓约之戒', 5, '戴上它，就不用再说什么了。', {
    waitsFor: 'partnerPledge',
    icon: 550,
    ways: ['trader'],
  }),
  thing(STAR_SAND, '同行星砂', 2, '一起赶路时落进靴子里的星光。十份能合成一颗同行星石。', {
    ways: ['field', 'materials'],
  }),
  thing(SMALL_STONE, '同行星石', 3, '伙伴升星用，由同行星砂合成。', { ways: ['field', 'materials'] }),
  thing(LARGE_STONE, '同行星核', 4, '五星以上的伙伴升星用，由同行星石合成。', {
    ways: ['field', 'materials'],
  }),
  thing(ARTIFACT_SHARD, '神器碎片', 5, '拼起来的时候会听见有人叫你的名字。', { icon: 516, ways: ['trader'] }),
];

export const partnerTables: Tables = {
  t_item: [
    ...things.map(itemRow),
    ...HEROES.filter(({ id }) => id > 100).map(({ id, name }) => ({
      id: PARTNER_ITEMS + id,
      name: say(name),
      note: say('新的伙伴想和你一起走。已经同行的伙伴会送来同行星砂。'),
      iconId: PARTNER_ITEMS + id,
      color: 5,
      type: 17,
      bagTag: 2,
      count: 1,
      isRare: 1,
    })),
  ],
  c_compound: [
    { id: SMALL_STONE, reqItems1: STAR_SAND, reqCount1: 10 },
    { id: LARGE_STONE, reqItems1: SMALL_STONE, reqCount1: 3 },
  ],
  t_heroStar: HEROES.flatMap(({ id }) =>
    range(0, TOP_STAR - 1).map((star) => ({
      id: partnerStarId(id, star),
      needItems: starCost(star),
      skillId: FIRST_SKILL + star,
      getPro: 10_000,
    })),
  ),
  t_talismanSkill: skills.map(({ name, desc, property, worth }, i) => ({
    id: FIRST_SKILL + i,
    name: say(name),
    desc: say(desc),
    desc_para: [worth],
    icon: property === 34 ? 504 : property === 33 ? 501 : 507,
    type: 1,
    effect: [[property, worth]],
  })),
  t_heroGift: HEROES.flatMap(({ id }) => range(1, TOP_FRIENDSHIP).map((level) => friendship(id, level))),
  t_heroPledge: HEROES.map(({ id }) => ({
    id,
    properties: [
      [33, 40_000],
      [34, 3500],
      [39, 40],
      [40, 40],
    ],
    cost: [[RING, 1]],
    level: 15,
  })),
  t_heroTask: HEROES.flatMap(({ id }, place) => chapters(id, place)),
  t_heroArms: ARTIFACTS.map(({ partner, name }, i) => ({
    id: artifactId(partner),
    name: say(name),
    job: jobOf(partner),
    heroId: partner,
    needItems: [ARTIFACT_SHARD, 30],
    skillIcon: 505,
    iconId: i + 1,
    displayID: artifactId(partner),
    effects: 105,
  })),
  t_heroArmsLvl: ARTIFACTS.flatMap(({ partner }) =>
    range(1, TOP_ARTIFACT).map((lvl) => ({
      id: artifactId(partner) + lvl - 1,
      lvl,
      needItems: [ARTIFACT_SHARD, 5 + lvl * 5],
      propertys: [
        [33, 6000 * lvl],
        [34, 500 * lvl],
        [37, 5 * lvl],
        [39, 5 * lvl],
      ],
      skillPropertys: [[TALENTS[jobOf(partner)], 50 + lvl * 25]],
    })),
  ),
};

/** Everything that is spent on partners. */
export const PARTNER_GOODS = things.map(({ id }) => id);
