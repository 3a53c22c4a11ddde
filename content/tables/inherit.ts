import { equipTypeKey } from '../../src/defs/enums/equipment';
import { betterThanOrange, saleOf } from './equip';
import { range, type Tables } from './table';
import { say } from './words';

const ESSENCE = 39;
const JOBS = [1, 2, 3, 4] as const;
const STEPS = 20;
/** What the first piece costs. Upgrading it pays this again, so it is small. */
const FIRST_PRICE = 5;
/** The next one, for whoever makes it at once. */
const SECOND_PRICE = 46;
const RED = 6;
/** Enough to beat an orange piece with the best of luck. */
const WORTH = 1.5;

/** General pieces that are made of old memories and grow step by step; some have a name for each job. */
const PARTS = [
  { type: 'weapon', names: ['传世之刃', '传世之杖', '传世之弓', '传世之戟'] },
  { type: 'clothes', names: ['传世战衣'] },
  { type: 'helmet', names: ['传世之盔', '传世之冠', '传世之冠', '传世之盔'] },
  { type: 'necklace', names: ['传世吊坠'] },
  { type: 'ring', names: ['传世指环'] },
  { type: 'bracelet', names: ['传世护腕'] },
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

/** First pieces and their price for weapon, clothes, helmet, necklace, two rings and two bracelets. */
const first = (job: number) => {
  const [weapon, clothes, helmet, necklace, ring, bracelet] = PARTS.map(
    (part) => `${heirloomId(job, part, 1)}:${FIRST_PRICE}`,
  );
  return [weapon, clothes, helmet, necklace, ring, ring, bracelet, bracelet].join(',');
};

export const inherited: Tables = {
  t_item: rows.map(({ id, job, part, level }) => ({
    id,
    name: say(part.names[job - 1] ?? part.names[0]),
    iconId: lookOf(job, part),
    itemLvl: level,
    level,
    color: RED,
    type: 1,
    bagTag: 1,
    count: 1,
    isRare: 1,
  })),
  t_itemEquip: rows.map(({ id, job, part, level }) => ({
    id,
    job,
    type: equipTypeKey[part.type],
    ...betterThanOrange(part.type, level, WORTH),
    isUp: 1,
    isLocked: 1,
  })),
  t_sellItem: rows.map(({ id, level }) => saleOf(id, level)),
  t_inheritedEquip: rows.map(({ id, step }) => ({
    id,
    nextId: step < STEPS ? id + 1 : 0,
    num: step === 1 ? SECOND_PRICE - FIRST_PRICE : 10 + step * 6,
    isInit: step === 1 ? 1 : undefined,
  })),
  c_game: { 79: [ESSENCE, first(1), first(2), first(3), first(4)] },
};
