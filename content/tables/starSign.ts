import type { NamedRow } from '../../src/defs/tables/namedRows';
import { TOP_LEVEL } from './curves';
import { thing, thingTables } from './item';
import { range, round, type Tables } from './table';
import { say } from './words';

const SIGNS = [
  '白羊',
  '金牛',
  '双子',
  '巨蟹',
  '狮子',
  '室女',
  '天秤',
  '天蝎',
  '人马',
  '摩羯',
  '宝瓶',
  '双鱼',
];
const POINTS = 10;
const LAYERS = 10;
const signId = (sign: number) => (sign + 1) * 1000;
const SIGN_PROPERTIES = [34, 33, 37, 35, 36, 39] as const;
const SIGN_WORTH: Record<number, number> = { 33: 260, 34: 22, 35: 3, 36: 3, 37: 12, 39: 3 };
const firstSignSkill = 2601;

const SOULS = [
  ['修罗', 34, 90],
  ['泰坦', 33, 1100],
  ['寂灭', 39, 14],
  ['圣壁', 35, 16],
] as const;
const TOP_SOUL = 15;
const SOUL_DUST = 640;
const soulId = (kind: number, level: number) => 60_000 + (kind + 1) * 100 + level;

export const starSigns: Tables = {
  t_item: [
    ...thingTables([
      thing(SOUL_DUST, '星魂之尘', 4, '睡着的星星掉下来的。', { icon: 573, ways: ['treasury', 'trader'] }),
    ]).t_item!,
    ...SOULS.flatMap(([name], kind) =>
      range(1, TOP_SOUL).map((lvl) => ({
        id: soulId(kind, lvl),
        name: say(`${name}星魂%s级`),
        name_para: [lvl],
        note: say('放进星盘，它会自己找到位置。'),
        iconId: 571 + kind,
        color: Math.min(6, 2 + Math.floor(lvl / 4)),
        type: 21,
        bagTag: 2,
        count: 99,
      })),
    ),
  ],
  c_starSoul: SOULS.flatMap(([, property, worth], kind) =>
    range(1, TOP_SOUL).map((lvl) => ({
      id: soulId(kind, lvl),
      type: kind + 1,
      lvl,
      needItems:
        lvl === 1
          ? [[SOUL_DUST, 10]]
          : [
              [soulId(kind, lvl - 1), 2],
              [SOUL_DUST, lvl * 5],
            ],
      propertys: [[property, Math.round(worth * lvl * (1 + lvl / 6))]],
    })),
  ),
  t_skill: SIGNS.flatMap((name, i): NamedRow<'t_skill'>[] =>
    [0, 1].map((grade) => ({
      id: firstSignSkill + i * 2 + grade,
      name: say(`${name}之光${grade ? '·极' : ''}`),
      desc: say('出手时有机会得到星座的加护。'),
      cd: 1200,
      attackDistance: 1,
      targetType: 1,
      damage: 0,
      damageScaleA: 0,
      buffID: [21, 22, 23][i % 3],
      icon: 43,
      skillType: 2,
      skillSrobability: 1000 + grade * 1000,
    })),
  ),
  c_heartStunt: SIGNS.map((name, i) => ({
    id: signId(i),
    name: say(`${name}座`),
    skillId: firstSignSkill + i * 2,
    skillId2: firstSignSkill + i * 2 + 1,
    series: POINTS,
    layer: LAYERS,
    desc: say('点亮每一颗星，夜空会记住你。'),
    skillDesc: say('出手时有机会得到星座的加护。'),
  })),
  c_heartStuntLvl: SIGNS.flatMap((_, i) =>
    range(0, POINTS * LAYERS).map((lit) => {
      const property = SIGN_PROPERTIES[(lit + i) % SIGN_PROPERTIES.length];
      return {
        lvl: signId(i) + lit,
        cosGenqi: 20 + lit * 12,
        cosGold: round(3000 * 1.06 ** lit),
        addProperty: lit > 0 ? [property, Math.round(SIGN_WORTH[property] * (1 + lit / 8))] : undefined,
      };
    }),
  ),
  c_genuineQi: range(1, TOP_LEVEL).map((lvl) => ({
    lvl,
    recovery: 1 + Math.floor(lvl / 50),
    genuLimit: 3600 * 8 * (1 + Math.floor(lvl / 50)),
  })),
  c_game: { 92: [0, 6] },
};
