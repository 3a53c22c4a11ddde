import { FAIRIES, GREAT_FAIRIES } from '../../art/cast';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { join, range, round, type Tables } from './table';
import { say } from './words';

const STEPS = 10;
const FAIRY_NAMES = ['萤火', '晨露', '花语', '流光', '霜华', '虹彩', '星语', '月辉'];
const TOP_WING = FAIRIES.length * STEPS;
const TOP_PRAYER = 50;

/** A fairy grows in ten steps, then takes a new shape. */
const wing = (id: number): NamedRow<'t_wing'> => {
  const shape = Math.floor((id - 1) / STEPS);
  const worth = id * (1 + id / 25);
  return {
    id,
    name: say(FAIRY_NAMES[shape]),
    level: shape + 1,
    star: (id - 1) % STEPS,
    iconId: FAIRIES[shape],
    displayID: FAIRIES[shape],
    needExp: id < TOP_WING ? round(20 + id * 14) : 0,
    attack: Math.round(28 * worth),
    maxHp: Math.round(320 * worth),
    defence: Math.round(2.5 * id),
    magicDefence: Math.round(2.5 * id),
  };
};

const prayer = (id: number): NamedRow<'t_wingStrength'> => ({
  id,
  lvl: id,
  needWingLvl: 3 + Math.floor(id / 10),
  attack: id * 200,
  defence: id * 150,
  maxHp: id * 200,
  magicDefence: id * 150,
  consume: 5 + id * 2,
  successPro: Math.max(3000, 9500 - id * 130),
  demotePro: id < 10 ? 0 : 1000,
  critPro: 500,
});

const PRAYER_SKILLS = [10, 25, 45, 70];

/** Skills that fairies lend to the heroes of a job. */
const FAIRY_SKILLS = [
  ['精灵的鼓励', '出手时有机会提高攻击。', 2, 1200, 'valour'],
  ['精灵的庇护', '受伤时有机会减少伤害。', 3, 1200, 'oath'],
  ['精灵的眼睛', '暴击时让自己看得更准。', 7, 2500, 'eagle'],
  ['精灵的怀抱', '生命很低时恢复一部分生命。', 9, 3000, undefined],
] as const;

const BUFF_IDS = { valour: 21, oath: 23, eagle: 22 };
const firstFairySkill = 2501;

/** One of the skills that fairies lend. */
export const fairySkill = (n: number) => firstFairySkill + (n % FAIRY_SKILLS.length);

const fairySkills = FAIRY_SKILLS.map(([name, desc, skillType, chance, buff], i): NamedRow<'t_skill'> => ({
  id: firstFairySkill + i,
  name: say(name),
  desc: say(desc),
  cd: 1500,
  attackDistance: 1,
  targetType: 1,
  damage: skillType === 9 ? 2500 : 0,
  buffID: buff && BUFF_IDS[buff],
  icon: 505,
  skillType,
  skillSrobability: chance,
}));

const fairySkillIds = join(fairySkills.map(({ id }) => id));

const NECTAR = 100_245;
const TOP_AWAKENING = 30;
const awakening = (fairy: number, level: number) => fairy + level * 100;

export const fairies: Tables = {
  t_wing: range(1, TOP_WING).map(wing),
  t_wingStrength: range(0, TOP_PRAYER).map(prayer),
  t_skill: fairySkills,
  t_elfWaking: GREAT_FAIRIES.map(({ id, name }, i) => ({
    id,
    name: say(name),
    target: i > 0 ? [GREAT_FAIRIES[i - 1].id, 10] : undefined,
    reqItems: [NECTAR, 20 + i * 20],
    inbornIcon: 505,
    skills: [
      [15_000 + (i % 6) * 10 + 2, 1, 1],
      [15_000 + ((i + 3) % 6) * 10 + 3, 1, 10],
      [fairySkill(i), 2, 20],
    ],
    icon: id,
    jpg: id,
  })),
  t_elfWakingLvl: GREAT_FAIRIES.flatMap(({ id }, i) =>
    range(0, TOP_AWAKENING).map((lvl) => ({
      id: awakening(id, lvl),
      lvl: lvl + 1,
      cost: [NECTAR, 5 + lvl * 3],
      propertys: [
        [33, Math.round(900 * (lvl + 1) * (1 + i / 4))],
        [34, Math.round(75 * (lvl + 1) * (1 + i / 4))],
      ],
      inborn: [i % 2 ? 50 : 49, 50 + lvl * 20],
      nextId: lvl < TOP_AWAKENING ? awakening(id, lvl + 1) : 0,
    })),
  ),
  c_game: {
    17: [10, 0, 0, 10, 4000, 2, 0, 3],
    142: [join(PRAYER_SKILLS), fairySkillIds, fairySkillIds, fairySkillIds, fairySkillIds],
  },
};
