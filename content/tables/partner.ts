import { clothesOf, HEROES } from '../../art/cast';
import { cHeroTaskKey } from '../../src/defs/enums/tasks';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { itemRow, thing } from './item';
import { range, type Tables } from './table';
import { say } from './words';

const partners = HEROES.filter(({ id }) => id > 100);
const AS_ITEM = 1_000_000;
const GIFT = 620;
const RING = 621;
const TOP_STAR = 5;
const TOP_FRIENDSHIP = 20;

const SKILLS = [
  { name: '默契', desc: '攻击提高%s点。', property: 34, worth: 80 },
  { name: '信赖', desc: '生命提高%s点。', property: 33, worth: 1000 },
  { name: '守望', desc: '物防提高%s点。', property: 35, worth: 15 },
  { name: '同心', desc: '暴击提高%s点。', property: 39, worth: 15 },
  { name: '誓约', desc: '攻击提高%s点。', property: 34, worth: 200 },
] as const;

const FIRST_SKILL = 16_000;
const starId = (partner: number, star: number) => partner * 1000 + star;
const friendshipId = (partner: number, level: number) => partner * 100 + level;

const friendship = (partner: number, level: number): NamedRow<'t_heroGift'> => ({
  id: friendshipId(partner, level),
  level,
  properties: [
    [33, 300 * level * (1 + Math.floor(level / 5))],
    [34, 25 * level * (1 + Math.floor(level / 5))],
  ],
  heroId: partner,
  cost: [[GIFT, 2 + level * 2]],
  nextId: level < TOP_FRIENDSHIP ? friendshipId(partner, level + 1) : 0,
});

/** A biography has five chapters; each waits for a deed. */
const CHAPTERS = [
  [
    '初次见面',
    '邀请%s位伙伴',
    cHeroTaskKey.heroNum,
    1,
    '那天雨很大，我们在同一个屋檐下躲雨。谁也没有先开口，直到屋檐漏水。',
  ],
  [
    '第一次争吵',
    '击败%s个关卡首领',
    cHeroTaskKey.normalBoss,
    30,
    '为了最后一块面包。最后分成了两半，大的那半给了你。',
  ],
  ['不说出口的事', '收集%s个称号', cHeroTaskKey.medalNum, 3, '有些事情要等月亮圆了才说。月亮圆了好几次。'],
  ['并肩', '伙伴星级达到%s', cHeroTaskKey.heroStar, 3, '背靠着背的时候，才知道对方也在发抖，也在笑。'],
  [
    '以后',
    '竞技场战斗%s次',
    cHeroTaskKey.arenaCount,
    100,
    '等世界安静下来，我们去开一家小店吧。名字就叫「余烬」。',
  ],
] as const;

const ARTIFACTS = [
  { id: 1, partner: 102, name: '夜羽之剑', job: 1, skill: 23 },
  { id: 2, partner: 203, name: '星海之杖', job: 2, skill: 49 },
  { id: 3, partner: 302, name: '霜雷之弓', job: 3, skill: 54 },
  { id: 4, partner: 403, name: '曦光之枪', job: 4, skill: 24 },
] as const;

const ARTIFACT_SHARD = 630;
const TOP_ARTIFACT = 30;

const things = [
  thing(GIFT, '手工小礼物', 3, '不贵，但是是自己做的。', { icon: 595, ways: ['materials', 'trader'] }),
  thing(RING, '誓约之戒', 5, '戴上它，就不用再说什么了。', { icon: 546, ways: ['trader'] }),
  thing(ARTIFACT_SHARD, '神器碎片', 5, '拼起来的时候会听见有人叫你的名字。', { icon: 516, ways: ['trader'] }),
];

export const partnerTables: Tables = {
  t_item: [
    ...things.map(itemRow),
    ...partners.map(({ id, name }) => ({
      id: AS_ITEM + id,
      name: say(name),
      note: say('新的伙伴想和你一起走。'),
      iconId: AS_ITEM + id,
      color: 5,
      type: 17,
      bagTag: 2,
      count: 1,
      isRare: 1,
    })),
  ],
  t_heroStar: partners.flatMap(({ id }) =>
    range(0, TOP_STAR).map((star) => ({
      id: starId(id, star),
      needItems: [
        [AS_ITEM + id, 1],
        [GIFT, 20 * (star + 1)],
      ],
      skillId: star < TOP_STAR ? FIRST_SKILL + star : 0,
      getPro: 10_000,
    })),
  ),
  t_talismanSkill: SKILLS.map(({ name, desc, property, worth }, i) => ({
    id: FIRST_SKILL + i,
    name: say(name),
    desc: say(desc),
    desc_para: [worth],
    icon: 501,
    type: 1,
    effect: [[property, worth]],
  })),
  t_heroGift: partners.flatMap(({ id }) => range(1, TOP_FRIENDSHIP).map((level) => friendship(id, level))),
  t_heroPledge: partners.map(({ id }) => ({
    id,
    properties: [
      [33, 8000],
      [34, 700],
    ],
    cost: [[RING, 1]],
    level: 15,
  })),
  t_heroTask: partners.flatMap(({ id }) =>
    CHAPTERS.map(([title, desc, type, target, story], i) => ({
      id: id * 10 + i + 1,
      heroId: id,
      type,
      index: i + 1,
      target,
      reward: [
        [GIFT, 10 * (i + 1)],
        [200, 20 * (i + 1)],
      ],
      title: say(title),
      biography: say(story),
      desc: say(desc),
      desc_para: [target],
    })),
  ),
  t_heroArms: ARTIFACTS.map(({ id, partner, name, job }) => ({
    id,
    name: say(name),
    namePic: id,
    job,
    heroId: partner,
    needItems: [ARTIFACT_SHARD, 50],
    skillIcon: 505,
    iconId: id,
    jpg: id,
    displayID: clothesOf(partner, 2),
  })),
  // The levels of one artifact follow each other; the gap ends them.
  t_heroArmsLvl: ARTIFACTS.flatMap(({ id, skill }) =>
    range(1, TOP_ARTIFACT).map((lvl) => ({
      id: id * 1000 + lvl,
      lvl,
      needItems: [ARTIFACT_SHARD, 5 + lvl * 3],
      propertys: [
        [33, 900 * lvl],
        [34, 80 * lvl],
      ],
      skillPropertys: [[skill, 100 + lvl * 30]],
    })),
  ),
};
