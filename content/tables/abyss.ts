import { equipTypeKey } from '../../src/defs/enums/equipment';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { might } from './curves';
import { gradeOf } from './equip';
import { range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const STONE = 950;
const JOBS = [1, 2, 3, 4] as const;
const STEPS = 15;
const DARK = 8;

const PARTS = [
  { type: 'sword', name: '深渊佩剑', property: 34, worth: 0.2 },
  { type: 'shield', name: '深渊之盾', property: 33, worth: 0.2 },
  { type: 'cape', name: '深渊披风', property: 33, worth: 0.16 },
  { type: 'tshirt', name: '深渊衬衣', property: 33, worth: 0.16 },
  { type: 'shoe', name: '深渊之靴', property: 34, worth: 0.12 },
  { type: 'belt', name: '深渊腰带', property: 34, worth: 0.12 },
] as const;

type Part = (typeof PARTS)[number];

const darkId = (job: number, part: Part, step: number) =>
  700_000 + job * 10_000 + (equipTypeKey[part.type] + 1) * 1000 + step;

/** All jobs wear the same cut; the pictures of the last job have it. */
const lookOf = (part: Part) => 140_000 + (equipTypeKey[part.type] + 1) * 1000 + 16;

const rows = JOBS.flatMap((job) =>
  PARTS.flatMap((part, n) =>
    range(1, STEPS).map((step) => ({
      id: darkId(job, part, step),
      job,
      part,
      n,
      step,
      level: 50 + step * 10,
    })),
  ),
);

const fixed = ({ property, worth }: Part, level: number) => [
  [property, Math.round((property === 33 ? 1200 : 100) * might(level) * worth)],
];

const TOP_HOLY = 30;

/** Badge and codex: the first strengthens the attack, the second the defence. */
const holy = (lvl: number): NamedRow<'t_holyStrength'> => ({
  id: lvl,
  lvl,
  attackTemp: lvl * 300,
  attack: lvl * 50,
  defence: lvl * 50,
  critical: lvl * 40,
  hit: lvl * 40,
  maxHpTemp: lvl * 3600,
  maxHp: lvl * 50,
  magicDefence: lvl * 50,
  disCritical: lvl * 40,
  dodge: lvl * 40,
  badgeExp: 100 + lvl * 60,
  codeExp: 100 + lvl * 60,
  hzSmallIcon: 961,
  hzBigIcon: 9,
  fdSmallIcon: 962,
  fdBigIcon: 10,
});

const first = (job: number) => PARTS.map((part) => `${darkId(job, part, 1)}:20`).join(',');
const FOOD = '950:10,100222:5,1551:50,39:20';

export const abyss: Tables = {
  t_item: rows.map(({ id, part, step, level }) => ({
    id,
    name: say(`${part.name}%s阶`),
    name_para: [step],
    iconId: lookOf(part),
    itemLvl: level,
    level,
    color: DARK,
    type: 1,
    bagTag: 1,
    count: 1,
    dropId: through(['abyss']),
    isRare: 1,
  })),
  t_itemEquip: rows.map(({ id, job, part, level }) => ({
    id,
    job,
    type: equipTypeKey[part.type],
    fixProp: fixed(part, level),
    isSacred: 1,
    gradeBase: gradeOf(fixed(part, level)),
    isLocked: 1,
  })),
  t_holyEquip: rows.map(({ id, step, n }) => ({
    id,
    nextId: step < STEPS ? id + 1 : 0,
    num: 10 + step * 8,
    isInit: step === 1 ? 1 : undefined,
    icon: n + 1,
    costValue: step * 10,
  })),
  t_holyStrength: range(0, TOP_HOLY).map(holy),
  t_holyResonance: range(1, 10).map((id) => ({
    id,
    name: say('深渊共鸣'),
    resonance2: [[34, 200 * id]],
    resonance4: [[33, 4000 * id]],
    resonance6: [[58, 200 * id]],
  })),
  c_game: { 134: [STONE, first(1), first(2), first(3), first(4), FOOD, FOOD] },
};
