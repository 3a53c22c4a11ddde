/*
 * Builds everything about titles: their items, looks, bonuses and level costs, and also the cups
 * with their skills and the capsules used on them. Most of it is tied together by position: place
 * n in `TITLES`, `MEDALS`, `owned` and `NAMES` means the same title, and the icon of its item is
 * counted from it too. A title added to one list therefore needs its partner at the same place in
 * the other. Strangers borrow the looks of titles but get no item, bonus or levels.
 */
import { MEDALS } from '../../art/cast';
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { medalLootTypeKey as earned } from '../../src/defs/enums/tasks';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { lentSkill, type LentSkill } from './lentSkills';
import { buff } from './buffs';
import { itemRow, thing } from './item';
import { range, type Tables } from './table';
import { say } from './words';

const FEATHER = 52;
const WING_SHARD = 1_400_003;
/**
 * Levels run from 0 to this number. A level's id is the title's id times 100 plus the level, so
 * this must stay below 100.
 */
const TOP_TITLE = 10;
/** The rarest titles are strengthened with shards in place of feathers. */
const RAREST = 4;

/** In the order of `MEDALS`. */
const TITLES = [
  { way: '等级达到10级', lootType: earned.personLvl, target: 10, grade: 1 },
  { way: '通过第20关', lootType: earned.closeTollGate, target: 20, grade: 1 },
  { way: '总战力达到10万', lootType: earned.combat, target: 100_000, grade: 2 },
  { way: '通过第100关', lootType: earned.closeTollGate, target: 100, grade: 3 },
  { way: '拥有8位伙伴', lootType: earned.clearHeroSkin, target: 8, grade: 3 },
  { way: '竞技场战斗200次', lootType: earned.rankFighting, target: 200, grade: 3 },
  { way: '加入一个行会', lootType: earned.guild, target: 1, grade: 2 },
  { way: '探险通过第100层', lootType: earned.paTa, target: 100, grade: 3 },
  { way: '宝石总等级达到100', lootType: earned.heroGem, target: 100, grade: 2 },
  { way: '等级达到150级', lootType: earned.personLvl, target: 150, grade: 4 },
  { way: '剑士战力达到30万', lootType: earned.zsCombat, target: 300_000, grade: 4 },
  { way: '通过第200关', lootType: earned.closeTollGate, target: 200, grade: 4 },
] as const;

/** The first title has the id that the client's dialog for it knows. */
const FIRST_TITLE = 11_516;
/**
 * The second title gets 700002 and the twelfth 700012, so inserting a title in the middle shifts
 * the ids of all that follow.
 */
const titleId = (n: number): number => (n === 0 ? FIRST_TITLE : 700_001 + n);
const FIRST_ICON = 6101;

/** Passers-by wear one of these. */
const FIRST_STRANGER = 11_449;
/**
 * They take the ids 11449 to 11455 and the looks of the first seven titles, so there must be at
 * least that many titles.
 */
const STRANGERS = 7;

const looks = (id: number, n: number): NamedRow<'t_medal'> => ({
  id,
  name: say(MEDALS[n].name),
  iconId: MEDALS[n].id,
  staIconId: MEDALS[n].id,
  chatIconId: MEDALS[n].id,
  grade: TITLES[n].grade,
});

/**
 * The bonus grows with the place in the list as well as with the grade, so moving a title changes
 * its worth. The tenth, of grade 4, gives 300 * 4 * 10 = 12000 hit points and 25 * 4 * 10 = 1000
 * attack.
 */
const titleRows = TITLES.map(({ way, lootType, target, grade }, n) => ({
  ...looks(titleId(n), n),
  propertys: [
    [prop.maxHpTemp, 300 * grade * (n + 1)],
    [prop.attackTemp, 25 * grade * (n + 1)],
  ],
  outputWay: say(way),
  isAchivement: 1,
  lootType,
  targetValue: target,
  cupValue: grade * 10,
}));

const CHAMPION = '荒野之王';

/** The champion of the field PK holds this title for a week. It has no animation. */
const champion: NamedRow<'t_medal'> = {
  id: 11_410,
  name: say(CHAMPION),
  chatIconId: 4,
  grade: 3,
  time: 7,
  posY: 36,
  propertys: [
    [prop.maxHpTemp, 4800],
    [prop.attackTemp, 400],
  ],
  outputWay: say('野外PK排名第一，激活后持续7天'),
  isAchivement: 1,
  cupValue: 30,
};

/**
 * The champion has to stay last, because `NAMES` also puts him behind all others. After twelve
 * titles his place is 12, which gives his item the icon 6101 + 12 = 6113.
 */
const owned = [...titleRows, champion];
const NAMES = [...MEDALS.map(({ name }) => name), CHAMPION];

const TOP_CUP = 16;

/** The cups that bring a skill. */
const CUP_SKILLS: readonly (readonly [cup: number, skill: LentSkill])[] = [
  [5, { name: '掌声', icon: 103, when: 'attack', chance: 10, buff: buff.keenness, does: '暴击提高40%' }],
  [
    8,
    { name: '冠军的骄傲', icon: 507, when: 'hurt', chance: 10, buff: buff.thorns, does: '所受伤害减少19%' },
  ],
  [11, { name: '永不落幕', icon: 502, when: 'weak', chance: 20, heals: 12 }],
];
const FIRST_CUP_SKILL = 2521;

/**
 * One level of the cup. Level 8 has reached two of the three skills, so it carries 2521 and 2522,
 * the animation `ue69` and picture 1 + floor(9 / 3.4) = 3.
 */
function cup(id: number): NamedRow<'t_collector'> {
  // `CUP_SKILLS` must stay sorted by cup. A skill's place in this shorter list serves as its
  // offset from `FIRST_CUP_SKILL`, and `t_skill` counts the same offset in the full list.
  const skills = CUP_SKILLS.filter(([from]) => id >= from);
  return {
    id,
    rebirthLvl: id,
    name: say('%s级奖杯'),
    exp: id === 1 ? 10 : id * 20,
    propertys: [
      [prop.maxHpTemp, id * 900],
      [prop.attackTemp, id * 75],
      [prop.defenceTemp, id * 5],
      [prop.magicDefenceTemp, id * 5],
    ],
    skill: skills.length > 0 ? skills.map((_, i) => FIRST_CUP_SKILL + i) : undefined,
    jpg: 1 + Math.floor((id + 1) / 3.4),
    jif: `ue${67 + skills.length}`,
  };
}

/**
 * The description of these items promises at most a hundred uses of each kind, which is the
 * `limit` in `t_itemAttribute`.
 */
const CAPSULES = [
  [651, '生命胶囊', prop.maxHpTemp, 600],
  [652, '攻击胶囊', prop.attackTemp, 50],
] as const;

export const CAPSULE_IDS = CAPSULES.map(([id]) => id);

/**
 * Level 0 of a title costs nothing. Level 10 takes 10 * 3 * 5 = 150 feathers for grade 3, but 10 *
 * 2 = 20 shards for grade 4.
 */
export const titles: Tables = {
  t_item: [
    ...CAPSULES.map(([id, name]) =>
      itemRow(
        thing(id, name, 4, '称号收藏家的小秘方，在奖杯那里使用，每种最多一百次。', {
          ways: ['trader', 'arenaShop'],
        }),
      ),
    ),
    ...owned.map(({ id, grade = 1 }, n) => ({
      ...itemRow(
        thing(id, `称号：${NAMES[n]}`, 2 + grade, '激活并戴上它，大家会多看你一眼。', {
          icon: FIRST_ICON + n,
          type: 'medal',
          bag: 'medal',
          stack: 1,
        }),
      ),
      rareLevel: grade,
    })),
  ],
  t_medal: [...owned, ...range(0, STRANGERS - 1).map((n) => looks(FIRST_STRANGER + n, n))],
  t_medalLvl: owned.flatMap(({ id, grade = 1 }) =>
    range(0, TOP_TITLE).map((lvl) => ({
      id: id * 100 + lvl,
      lvl,
      reqItems:
        lvl === 0 ? undefined : [grade === RAREST ? [WING_SHARD, lvl * 2] : [FEATHER, lvl * grade * 5]],
      strengthPro: lvl * 1000,
    })),
  ),
  t_skill: CUP_SKILLS.map(([, skill], i) => lentSkill(FIRST_CUP_SKILL + i, skill)),
  t_collector: range(1, TOP_CUP).map(cup),
  t_itemAttribute: CAPSULES.map(([id, name, property, worth]) => ({
    id,
    name: say(name),
    type: 1,
    propertys: [[property, worth]],
    addition: 10,
    limit: 100,
  })),
};
