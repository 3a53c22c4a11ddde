import { equipTypeKey } from '../../src/defs/enums/equipment';
import { armour, might } from './curves';
import { gradeOf } from './equip';
import { range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const ESSENCE = 39;
const JOBS = [1, 2, 3, 4] as const;
const STEPS = 20;
const RED = 6;

/** General pieces that are made of old memories and grow step by step. */
const PARTS = [
  { type: 'weapon', name: '传世之刃', attack: 0.95, health: 0 },
  { type: 'clothes', name: '传世战甲', attack: 0, health: 0.7 },
  { type: 'helmet', name: '传世之冠', attack: 0, health: 0.4 },
  { type: 'necklace', name: '传世吊坠', attack: 0.35, health: 0 },
  { type: 'ring', name: '传世指环', attack: 0, health: 0.28 },
  { type: 'bracelet', name: '传世手环', attack: 0.3, health: 0 },
] as const;

type Part = (typeof PARTS)[number];

const heirloomId = (job: number, part: Part, step: number) =>
  RED * 100_000 + job * 10_000 + (equipTypeKey[part.type] + 1) * 1000 + step;

const lookOf = (job: number, part: Part) =>
  100_000 + job * 10_000 + (equipTypeKey[part.type] + 1) * 1000 + 22;

const rows = JOBS.flatMap((job) =>
  PARTS.flatMap((part) =>
    range(1, STEPS).map((step) => ({
      id: heirloomId(job, part, step),
      job,
      part,
      step,
      level: 40 + step * 8,
    })),
  ),
);

const properties = ({ attack, health }: Part, level: number): number[][] =>
  [
    [33, Math.round(1200 * might(level) * health)],
    [34, Math.round(100 * might(level) * attack)],
    [35, health ? Math.round(40 * armour(level)) : 0],
    [36, health ? Math.round(40 * armour(level)) : 0],
  ].filter(([, value]) => value > 0);

/** First piece and its price for weapon, clothes, helmet, necklace, two rings and two bracelets. */
const first = (job: number) => {
  const [weapon, clothes, helmet, necklace, ring, bracelet] = PARTS.map(
    (part) => `${heirloomId(job, part, 1)}:30`,
  );
  return [weapon, clothes, helmet, necklace, ring, ring, bracelet, bracelet].join(',');
};

export const inherited: Tables = {
  t_item: rows.map(({ id, job, part, level }) => ({
    id,
    name: say(part.name),
    iconId: lookOf(job, part),
    itemLvl: level,
    level,
    color: RED,
    type: 1,
    bagTag: 1,
    count: 1,
    dropId: through(['worldBoss']),
    isRare: 1,
  })),
  t_itemEquip: rows.map(({ id, job, part, level }) => ({
    id,
    job,
    type: equipTypeKey[part.type],
    slotStrengthProperty: part.attack ? 34 : 33,
    propValue: Math.round(((part.attack * 100 + part.health * 1200) * might(level) * 0.4) / (level + 4)),
    propertys: properties(part, level),
    isUp: 1,
    gradeBase: gradeOf(properties(part, level)),
    isLocked: 1,
  })),
  t_inheritedEquip: rows.map(({ id, step }) => ({
    id,
    nextId: step < STEPS ? id + 1 : 0,
    num: 10 + step * 6,
    isInit: step === 1 ? 1 : undefined,
  })),
  c_game: { 79: [ESSENCE, first(1), first(2), first(3), first(4)] },
};
