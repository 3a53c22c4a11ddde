import { MEDALS } from '../../art/cast';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { fairySkill } from './fairy';
import { range, type Tables } from './table';
import { say } from './words';

const FEATHER = 52;
const WING_SHARD = 1_400_003;
const TOP_TITLE = 10;

/** How a title is earned; the numbers are kinds of tasks. */
const TITLES = [
  { way: '等级达到10级', lootType: 0, target: 10, grade: 1 },
  { way: '通关主线第20关', lootType: 4, target: 100_020, grade: 1 },
  { way: '总战力达到10万', lootType: 10, target: 100_000, grade: 2 },
  { way: '通关主线第100关', lootType: 4, target: 100_100, grade: 3 },
  { way: '拥有8位伙伴', lootType: 39, target: 8, grade: 3 },
  { way: '竞技场战斗200次', lootType: 16, target: 200, grade: 3 },
  { way: '加入行会并捐献100次', lootType: 19, target: 100, grade: 2 },
  { way: '攀登探险塔第100层', lootType: 28, target: 100, grade: 3 },
  { way: '宝石总等级达到100', lootType: 8, target: 100, grade: 2 },
  { way: '等级达到150级', lootType: 0, target: 150, grade: 4 },
  { way: '剑士战力达到30万', lootType: 33, target: 300_000, grade: 4 },
  { way: '通关主线全部关卡', lootType: 4, target: 100_220, grade: 4 },
] as const;

/** Passers-by wear one of these. */
const FIRST_STRANGER = 11_449;
const STRANGERS = 7;

const title = (id: number, n: number): NamedRow<'t_medal'> => {
  const { way, lootType, target, grade } = TITLES[n];
  return {
    id,
    name: say(MEDALS[n].name),
    propertys: [
      [33, 600 * grade * (n + 1)],
      [34, 50 * grade * (n + 1)],
    ],
    iconId: MEDALS[n].id,
    staIconId: MEDALS[n].id,
    grade,
    chatIconId: MEDALS[n].id,
    outputWay: say(way),
    lootType,
    targetValue: target,
    cupValue: grade * 10,
  };
};

const CAPSULES = [
  [651, '生命胶囊', 33, 1200],
  [652, '攻击胶囊', 34, 100],
] as const;

export const titles: Tables = {
  t_item: [
    ...CAPSULES.map(([id, name]) => ({
      id,
      name: say(name),
      note: say('称号收藏家的小秘方，每种最多用一百次。'),
      iconId: id === 651 ? 501 : 505,
      color: 4,
      type: 0,
      bagTag: 2,
      count: 999,
    })),
    ...MEDALS.map(({ id, name }, n) => ({
      id: 700_000 + id,
      name: say(`称号：${name}`),
      note: say('戴上它，大家会多看你一眼。'),
      iconId: 6001,
      color: 2 + TITLES[n].grade,
      type: 13,
      bagTag: 5,
      count: 1,
    })),
  ],
  t_medal: [
    ...MEDALS.map(({ id }, n) => ({ ...title(700_000 + id, n), isAchivement: 1 })),
    ...range(0, STRANGERS - 1).map((n) => title(FIRST_STRANGER + n, n)),
  ],
  t_medalLvl: MEDALS.flatMap(({ id }) =>
    range(0, TOP_TITLE).map((lvl) => ({
      id: (700_000 + id) * 100 + lvl,
      lvl,
      reqItems:
        lvl > 0
          ? [
              [FEATHER, lvl * 10],
              [WING_SHARD, lvl],
            ]
          : undefined,
      strengthPro: lvl * 1000,
    })),
  ),
  t_collector: range(0, 30).map((id) => ({
    id,
    rebirthLvl: 5,
    name: say('%s级奖杯'),
    exp: id * 25,
    propertys: [
      [33, id * 900],
      [34, id * 75],
    ],
    skill: id >= 5 ? [fairySkill(Math.floor(id / 5))] : undefined,
    jpg: Math.min(6, 1 + Math.floor(id / 5)),
  })),
  t_itemAttribute: CAPSULES.map(([id, name, property, worth]) => ({
    id,
    name: say(name),
    type: 1,
    propertys: [[property, worth]],
    addition: 10,
    limit: 100,
  })),
};
