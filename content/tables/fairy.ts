/*
 * Computes the rows for guardians, their prayers and the great fairies once, when the module
 * loads. Guardian and prayer rows come from formulas over a running id. Great fairies are joined
 * by index: place i in `GREAT_FAIRIES` takes its gifts, icon and wonder from place i in `NATURES`,
 * so both lists must keep the same order and length. Skill ids are worked out from such places
 * too, and the rows that refer to them repeat the same sums.
 */
import { FAIRIES, GREAT_FAIRIES } from '../../art/cast';
import { heroPropKey as prop, talismanSkillTypeKey } from '../../src/defs/enums/heroes';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { lentSkill, type LentSkill } from './lentSkills';
import { buff } from './buffs';
import { prowess } from './curves';
import { join, range, round, type Tables } from './table';
import { say } from './words';

// ---- guardians

const SHAPES = ['萤火', '晨露', '花语', '流光', '霜华', '虹彩', '星语', '月辉'];
/**
 * Three stages of eleven rows share one look, so a fairy covers 33 ids: 1 to 33 show the first, 34
 * begins the second.
 */
const STAGES_A_SHAPE = 3;
/** A stage has a row for each number of stars, from none to ten. */
const ROWS_A_STAGE = 11;
/**
 * The table's last id, which also goes into the general game parameters. It grows with `FAIRIES`,
 * and `SHAPES` needs a name for each of those.
 */
export const TOP_WING = FAIRIES.length * STAGES_A_SHAPE * ROWS_A_STAGE;

/** Of a hero's strength, so much comes from a guardian who has grown with him: a star with each level. */
const SHARE = 0.08;
/**
 * The id is added to this, so row 1 is measured against a hero of level 30.
 */
const FIRST_LEVEL = 29;
/** A new guardian is still far from that. */
const HEAD_START = 0.7;

/**
 * Ids count from 1, hence the `id - 1` before dividing. Id 11 is level 1 with ten stars; id 12 is
 * level 2 with none.
 */
function wing(id: number): NamedRow<'t_wing'> {
  const stage = Math.floor((id - 1) / ROWS_A_STAGE);
  const shape = Math.floor(stage / STAGES_A_SHAPE);
  // Only part of the starting prowess is taken off, so even row 1 adds something. Taking off all
  // of it would leave just the growth of a single level there.
  const worth = SHARE * (prowess(FIRST_LEVEL + id) - HEAD_START * prowess(FIRST_LEVEL));
  return {
    id,
    name: say(SHAPES[shape]),
    level: stage + 1,
    star: (id - 1) % ROWS_A_STAGE,
    iconId: FAIRIES[shape],
    displayID: FAIRIES[shape],
    needExp: round(10 + id * 2 + id ** 2 / 20),
    attack: Math.round(100 * worth),
    maxHp: Math.round(1200 * worth),
    defence: Math.round(2 + id * 0.75),
    magicDefence: Math.round(2 + id * 0.75),
  };
}

/**
 * These reach the client by position in row 17 of `c_game`, so a new entry here does nothing until
 * it is placed there.
 */
const TRAINING = {
  expOfTear: 10,
  luckyChance: 1500,
  luckyTimes: 2,
  diamondsOfTear: 5,
  gold: 4000,
  expOfGold: 10,
};

/**
 * Used both for the prayer rows and as the last cell of `c_game` row 17, which keeps the two in
 * step.
 */
const PRAYER_STAGE = 3;
const TOP_PRAYER = 50;
/** From this level on a prayer that fails may take one. */
export const FIRST_FALL = 10;

/**
 * Row 0 is the state before any prayer and adds nothing. The wing level asked for rises by one
 * every third prayer, from 3 up to 19 at prayer 50. Success falls by 130 a level until the floor
 * of 3000 holds from 47 on, since 9000 - 47 * 130 would be 2890.
 */
const prayer = (id: number): NamedRow<'t_wingStrength'> => ({
  id,
  lvl: id,
  needWingLvl: PRAYER_STAGE + Math.floor(id / 3),
  attack: id * 2000,
  defence: id * 150,
  maxHp: id * 24_000,
  magicDefence: id * 150,
  consume: 5 + id * 2,
  successPro: Math.max(3000, 9000 - id * 130),
  demotePro: id < FIRST_FALL ? 0 : 1000,
  critPro: 500,
});

/** By the sum of both prayers. */
const PRAYER_SKILLS = [10, 25, 45, 70];

/**
 * Ids follow the order here, 2501 to 2504, so inserting one in the middle renumbers those after
 * it. The wonders begin at 2511, which leaves room for ten.
 */
const prayerSkills = (
  [
    { name: '精灵的鼓励', icon: 103, when: 'attack', chance: 12, buff: buff.cheer, does: '攻击提高15%' },
    { name: '精灵的庇护', icon: 507, when: 'hurt', chance: 12, buff: buff.oath, does: '所受伤害减少15%' },
    { name: '精灵的眼睛', icon: 303, when: 'critical', chance: 25, buff: buff.keenness, does: '暴击提高40%' },
    { name: '精灵的怀抱', icon: 502, when: 'weak', chance: 30, heals: 10 },
  ] satisfies LentSkill[]
).map((one, i) => lentSkill(2501 + i, one));

const prayerSkillIds = join(prayerSkills.map(({ id }) => id));

// ---- great fairies

const NECTAR = 100_245;
/**
 * The row of this level ends the chain: it has no cost, and its `nextId` is 0.
 */
const TOP_AWAKENING = 30;
const FIRST_GIFT = 19_001;
const FIRST_WONDER = 2511;

/**
 * The last part must be a key of `GIFTS`, so a misspelt property fails the type check instead of
 * giving an empty row.
 */
type Gift = readonly [name: string, icon: number, property: keyof typeof GIFTS];

/** What a gift can raise: its word, its property, and by how much for the first fairy. */
const GIFTS = {
  hp: ['生命', prop.maxHpTemp, 12_000],
  attack: ['攻击', prop.attackTemp, 1000],
  defence: ['物防', prop.defenceTemp, 30],
  magicDefence: ['法防', prop.magicDefenceTemp, 30],
  hit: ['命中', prop.hitTemp, 80],
  critical: ['暴击', prop.criticalTemp, 20],
} as const;

/** In the order of `GREAT_FAIRIES`: what each is born with, two gifts that always hold, and a wonder for fights. */
const NATURES: readonly { inborn: number; icon: number; gifts: readonly Gift[]; wonder: LentSkill }[] = [
  {
    inborn: prop.maxHpScale2,
    icon: 43,
    gifts: [
      ['朝露', 502, 'hp'],
      ['第一缕光', 404, 'attack'],
    ],
    wonder: { name: '破晓', icon: 20, when: 'weak', chance: 25, heals: 8 },
  },
  {
    inborn: prop.attackScale2,
    icon: 20304,
    gifts: [
      ['夜曲', 205, 'attack'],
      ['猫头鹰之眼', 303, 'hit'],
    ],
    wonder: { name: '安可', icon: 103, when: 'attack', chance: 8, buff: buff.cheer, does: '攻击提高15%' },
  },
  {
    inborn: prop.defenceScale2,
    icon: 20404,
    gifts: [
      ['树皮', 40404, 'defence'],
      ['新芽', 203, 'hp'],
    ],
    wonder: {
      name: '藤墙',
      icon: 40104,
      when: 'hurt',
      chance: 8,
      buff: buff.thorns,
      does: '所受伤害减少19%',
    },
  },
  {
    inborn: prop.magicDefenceScale2,
    icon: 30204,
    gifts: [
      ['薄冰', 14, 'magicDefence'],
      ['冰棱', 202, 'critical'],
    ],
    wonder: {
      name: '铃响',
      icon: 30304,
      when: 'critical',
      chance: 15,
      buff: buff.keenness,
      does: '暴击提高40%',
    },
  },
  {
    inborn: prop.attackScale2,
    icon: 503,
    gifts: [
      ['火星', 201, 'critical'],
      ['不灭', 105, 'attack'],
    ],
    wonder: { name: '复燃', icon: 13, when: 'attack', chance: 5, buff: buff.piercing, does: '攻击无视防御' },
  },
  {
    inborn: prop.maxHpScale2,
    icon: 10404,
    gifts: [
      ['月晕', 403, 'hp'],
      ['潮汐', 10304, 'attack'],
    ],
    wonder: {
      name: '月隐',
      icon: 10204,
      when: 'hurt',
      chance: 3,
      buff: buff.invincible,
      does: '不会受到伤害',
    },
  },
];

/**
 * Leaves two ids for each fairy: fairy 2 with gift 1 gets 19001 + 4 + 1 = 19006. A third gift
 * would take the id of the next fairy's first.
 */
const giftId = (fairy: number, n: number): number => FIRST_GIFT + fairy * 2 + n;
/** The first levels of a great fairy give the most. */
const waking = (lvl: number): number => lvl ** 0.7;
/**
 * Fairies count from 0 and each is worth a quarter of the first one more, so the fifth gives
 * double: 1000 becomes 2000.
 */
const rising = (value: number, fairy: number): number => Math.round(value * (1 + fairy / 4));

const gifts = NATURES.flatMap((nature, fairy) =>
  nature.gifts.map(([name, icon, kind], n): NamedRow<'t_talismanSkill'> => {
    // `first` is the value for the first fairy's first gift; a second gift counts twice. The
    // second fairy gets 1000 * 1.25 = 1250 attack and 80 * 2 * 1.25 = 200 hit.
    const [word, property, first] = GIFTS[kind];
    const value = rising(first * (n + 1), fairy);
    // The same `value` fills the text and the effect, so what players read is what they get.
    return {
      id: giftId(fairy, n),
      name: say(name),
      desc: say(`所有角色的${word}增加%s。`),
      desc_para: [value],
      icon,
      type: talismanSkillTypeKey.property,
      effect: [[property, value]],
    };
  }),
);

/** The first level has the fairy's own id. */
const awakening = (fairy: number, lvl: number): number => fairy + (lvl - 1) * 100;

/**
 * Awakening ids step by 100 for each level, so two great fairies whose ids differ by a small
 * multiple of 100 would collide. Row 1 of the first fairy gives 45600 hit points and 50 of its
 * inborn property.
 */
export const fairies: Tables = {
  t_wing: range(1, TOP_WING).map(wing),
  t_wingStrength: range(0, TOP_PRAYER).map(prayer),
  t_skill: [...prayerSkills, ...NATURES.map(({ wonder }, i) => lentSkill(FIRST_WONDER + i, wonder))],
  t_talismanSkill: gifts,
  t_elfWaking: GREAT_FAIRIES.map(({ id, name }, i) => ({
    id,
    name: say(name),
    target: i > 0 ? [GREAT_FAIRIES[i - 1].id, 10] : undefined,
    reqItems: [NECTAR, 20 + i * 20],
    inbornIcon: NATURES[i].icon,
    skills: [
      [giftId(i, 0), 1, 3],
      [giftId(i, 1), 1, 10],
      [FIRST_WONDER + i, 2, 20],
    ],
    icon: id,
    jpg: id,
  })),
  t_elfWakingLvl: GREAT_FAIRIES.flatMap(({ id }, i) =>
    range(1, TOP_AWAKENING).map((lvl) => ({
      id: awakening(id, lvl),
      lvl,
      cost: lvl < TOP_AWAKENING ? [NECTAR, 3 + lvl * 2] : undefined,
      propertys: [
        [prop.maxHpTemp, rising(45_600 * waking(lvl), i)],
        [prop.attackTemp, rising(3800 * waking(lvl), i)],
        [prop.defenceTemp, rising(2 * lvl, i)],
        [prop.magicDefenceTemp, rising(2 * lvl, i)],
      ],
      inborn: [NATURES[i].inborn, 30 + lvl * 20],
      nextId: lvl < TOP_AWAKENING ? awakening(id, lvl + 1) : 0,
    })),
  ),
  c_game: {
    17: [
      TRAINING.expOfTear,
      TRAINING.luckyChance,
      TRAINING.luckyTimes,
      TRAINING.diamondsOfTear,
      TRAINING.gold,
      TRAINING.expOfGold,
      0,
      PRAYER_STAGE,
    ],
    142: [join(PRAYER_SKILLS), prayerSkillIds, prayerSkillIds, prayerSkillIds, prayerSkillIds],
  },
};
