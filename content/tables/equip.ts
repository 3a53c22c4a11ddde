import { equipTypeKey } from '../../src/defs/enums/equipment';
import { heroPropKey } from '../../src/defs/enums/heroes';
import { bagTypeKey, itemTypeKey } from '../../src/defs/enums/items';
import type { Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import type { Job } from '../../art/cast';
import { armour, might, skillful } from './curves';
import { range, round, type Tables } from './table';
import { say } from './words';

/** White, green, blue, purple, orange. */
export const QUALITIES = [1, 2, 3, 4, 5] as const;
export type Quality = (typeof QUALITIES)[number];

/** What a quality is worth beside white. */
export const WORTH: Record<Quality, number> = { 1: 1, 2: 1.2, 3: 1.45, 4: 1.75, 5: 2.15 };

const JOBS = [1, 2, 3, 4] as const;

/** A new family every ten levels. */
const FAMILIES = [
  '学徒',
  '青叶',
  '灰狼',
  '低语',
  '金沙',
  '霜雪',
  '水晶',
  '红枫',
  '迷雾',
  '珊瑚',
  '幽暮',
  '余烬',
  '新月',
  '星辉',
  '苍雷',
  '翠风',
  '霜翼',
  '暗月',
  '圣辉',
  '古龙',
  '黎明',
];

export const TIERS = FAMILIES.length;
export const levelOfTier = (tier: number) => Math.max(1, (tier - 1) * 10);
export const tierOfLevel = (level: number) => Math.min(TIERS, Math.floor(level / 10) + 1);

interface Slot {
  type: keyof typeof equipTypeKey;
  /** One for all pieces, or one for each look. */
  names: Record<Job, string | readonly string[]>;
  /** Share of the level's own values that a white piece adds. */
  gives: Partial<Record<keyof typeof GROWTH, number>>;
  /** The property that strengthening raises. */
  main: keyof typeof GROWTH;
}

/** The flat properties that pieces add, by the values of a hero of that level. */
const GROWTH = {
  maxHpTemp: (level: number) => 1200 * might(level),
  attackTemp: (level: number) => 100 * might(level),
  defenceTemp: (level: number) => 100 * armour(level),
  magicDefenceTemp: (level: number) => 100 * armour(level),
  hitTemp: (level: number) => 100 * skillful(level),
  dodgeTemp: (level: number) => 8 * skillful(level),
  criticalTemp: (level: number) => 14 * skillful(level),
  disCriticalTemp: (level: number) => 80 * skillful(level),
};

const SLOTS: readonly Slot[] = [
  {
    type: 'weapon',
    names: {
      1: '巨剑',
      2: '法杖',
      3: '长弓',
      4: ['骑枪', '骑枪', '骑枪', '战戟', '长刀', '战戟', '战戟', '战戟'],
    },
    gives: { attackTemp: 0.36, hitTemp: 0.08 },
    main: 'attackTemp',
  },
  {
    type: 'clothes',
    names: { 1: '战衣', 2: '法袍', 3: '猎装', 4: '铠甲' },
    gives: { maxHpTemp: 0.26, defenceTemp: 0.24, magicDefenceTemp: 0.24 },
    main: 'maxHpTemp',
  },
  {
    type: 'helmet',
    names: {
      1: '战盔',
      2: ['尖帽', '兜帽', '面罩', '王冠', '尖帽', '宝冠', '面罩', '后冠'],
      3: ['羽帽', '翼盔', '轻盔', '羽帽', '翼盔', '桂冠', '轻盔', '宝冠'],
      4: '头盔',
    },
    gives: { maxHpTemp: 0.14, defenceTemp: 0.14, magicDefenceTemp: 0.14, disCriticalTemp: 0.1 },
    main: 'maxHpTemp',
  },
  {
    type: 'necklace',
    names: { 1: '战链', 2: '咒链', 3: '猎链', 4: '圣链' },
    gives: { attackTemp: 0.12, criticalTemp: 0.3 },
    main: 'attackTemp',
  },
  {
    type: 'ring',
    names: { 1: '指环', 2: '魔戒', 3: '猎戒', 4: '圣戒' },
    gives: { maxHpTemp: 0.1, dodgeTemp: 0.3, magicDefenceTemp: 0.08 },
    main: 'maxHpTemp',
  },
  {
    type: 'bracelet',
    names: { 1: '护腕', 2: '护臂', 3: '臂甲', 4: '护手' },
    gives: { attackTemp: 0.1, hitTemp: 0.12 },
    main: 'attackTemp',
  },
];

export const SLOT_TYPES = SLOTS.map(({ type }) => type);

/** Quality, job, kind of piece and family can be read from the id: 214003 is a green necklace of swordsmen. */
export const pieceId = (quality: Quality, job: number, type: number, tier: number) =>
  quality * 100_000 + job * 10_000 + (type + 1) * 1000 + tier;

/** At this level of a slot strengthening has doubled the main value of its piece. */
const DOUBLED = 100;

/** Strengthening adds the same share to all pieces. Those of low levels wait long for it, so they give more at once. */
const valueOf = (property: keyof typeof GROWTH, level: number) =>
  (GROWTH[property](level) * (1 + level / (level + 4))) / (1 + level / DOUBLED);

const value = (property: keyof typeof GROWTH, share: number, tier: number, quality: Quality) =>
  Math.max(1, Math.round(valueOf(property, levelOfTier(tier)) * share * WORTH[quality]));

/** Weight of each flat property in the grade of a piece, from hit points to anti-critical. */
export const GRADE = [0.2, 3, 1, 1, 1, 3, 3, 1] as const;
const FIRST_GRADED = heroPropKey.maxHpTemp;

export const gradeOf = (properties: Pairs): number =>
  Math.round(properties.reduce((sum, [id, worth]) => sum + (GRADE[id - FIRST_GRADED] ?? 0) * worth, 0));

interface Piece {
  id: number;
  slot: Slot;
  job: Job;
  tier: number;
  quality: Quality;
}

const pieces: readonly Piece[] = QUALITIES.flatMap((quality) =>
  JOBS.flatMap((job) =>
    SLOTS.flatMap((slot) =>
      range(1, TIERS).map((tier) => ({
        id: pieceId(quality, job, equipTypeKey[slot.type], tier),
        slot,
        job,
        tier,
        quality,
      })),
    ),
  ),
);

/** A new picture every third family. */
const lookOf = (tier: number) => Math.floor((tier - 1) / 3);
const pictureOf = ({ slot, job, tier }: Piece) =>
  pieceId(1, job, equipTypeKey[slot.type], 1 + lookOf(tier) * 3);

function nameOf({ slot, job, tier }: Piece): string {
  const kind = slot.names[job];
  return FAMILIES[tier - 1] + (typeof kind === 'string' ? kind : kind[lookOf(tier)]);
}

const item = (piece: Piece): NamedRow<'t_item'> => {
  const level = levelOfTier(piece.tier);
  return {
    id: piece.id,
    name: say(nameOf(piece)),
    iconId: pictureOf(piece),
    itemLvl: level,
    level,
    color: piece.quality,
    type: itemTypeKey.equip,
    bagTag: bagTypeKey.equip,
    count: 1,
    isRare: piece.quality >= 5 ? 1 : undefined,
  };
};

const strengthOf = ({ slot, tier, quality }: Piece) =>
  Math.max(1, Math.round(value(slot.main, slot.gives[slot.main]!, tier, quality) / DOUBLED));

/** The score counts a piece as it is in a slot of this level, so that a higher one makes nearly every hero stronger. */
const GRADED_AT = 50;
const gradeStrengthened = (propertys: Pairs, main: keyof typeof GROWTH, strength: number) =>
  gradeOf([...propertys, [heroPropKey[main], GRADED_AT * strength]]);

const template = (piece: Piece): NamedRow<'t_itemEquip'> => {
  const { id, slot, job, tier, quality } = piece;
  const gives = Object.entries(slot.gives) as [keyof typeof GROWTH, number][];
  const propertys = gives.map(([key, share]) => [heroPropKey[key], value(key, share, tier, quality)]);
  return {
    id,
    job,
    type: equipTypeKey[slot.type],
    slotStrengthProperty: heroPropKey[slot.main],
    propValue: strengthOf(piece),
    propertys,
    randomRate: (quality - 1) * 6,
    // Green pieces are all alike, so that a newcomer is not asked to change them for a point or two.
    randomPro: quality > 2 ? Math.min(quality - 1, propertys.length) : 0,
    gradeBase: gradeStrengthened(propertys, slot.main, strengthOf(piece)),
  };
};

/** What a piece of a kind would give that has any level and so many times the worth of an orange one. */
export function betterThanOrange(type: Slot['type'], level: number, times: number) {
  const slot = SLOTS.find((one) => one.type === type)!;
  const worth = (key: keyof typeof GROWTH) =>
    Math.ceil(valueOf(key, level) * slot.gives[key]! * WORTH[5] * times);
  const propertys = (Object.keys(slot.gives) as (keyof typeof GROWTH)[]).map((key) => [
    heroPropKey[key],
    worth(key),
  ]);
  const propValue = Math.ceil(worth(slot.main) / DOUBLED);
  return {
    slotStrengthProperty: heroPropKey[slot.main],
    propValue,
    propertys,
    gradeBase: gradeStrengthened(propertys, slot.main, propValue),
  };
}

/** Selling pays a little; smelting is the better use. */
export const saleOf = (id: number, level: number, worth = WORTH[5]): NamedRow<'t_sellItem'> => ({
  id,
  items: [[99, round(60 * might(level) * worth ** 2)]],
});

export const equipment: Tables = {
  t_item: pieces.map(item),
  t_itemEquip: pieces.map(template),
  t_sellItem: pieces.map(({ id, tier, quality }) => saleOf(id, levelOfTier(tier), WORTH[quality])),
};
