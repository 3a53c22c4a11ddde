import { equipTypeKey } from '../../src/defs/enums/equipment';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { goldOfMinute } from './curves';
import { pieceId, QUALITIES, SLOT_TYPES, tierOfLevel, TIERS, type Quality } from './equip';
import { range, round, type Tables } from './table';

type Loot = NamedRow<'t_copyLoot'>;

const FIRST_WAVE_LOOT = 310_133;
const FIRST_BOSS_LOOT = 320_133;

export const waveLoot = (stage: number) => FIRST_WAVE_LOOT + stage - 1;
export const bossLoot = (stage: number) => FIRST_BOSS_LOOT + stage - 1;

/** A draw of one piece of a quality and family, for any job. */
export const piecesOf = (quality: Quality, tier: number) => quality * 100 + tier;

const draws: NamedRow<'t_copyLootChild'>[] = QUALITIES.flatMap((quality) =>
  range(1, TIERS).map((tier) => ({
    id: piecesOf(quality, tier),
    items: [1, 2, 3, 4].flatMap((job) =>
      SLOT_TYPES.map((type) => [pieceId(quality, job, equipTypeKey[type], tier), 1, 1]),
    ),
  })),
);

const CERTAIN = 10_000;
const WAVES_A_MINUTE = 4.5;

interface Material {
  item: number;
  /** Levels after which a find is one piece larger. */
  oneMore: number;
  /** In 1/10000 for a whole wave. */
  chance: number;
  from?: number;
}

/** What pets, partners, gems, runes and the cafe need. */
const MATERIALS: readonly Material[] = [
  { item: 56, oneMore: 60, chance: 500 },
  { item: 622, oneMore: 60, chance: 600 },
  { item: 620, oneMore: 100, chance: 150 },
  { item: 600, oneMore: 30, chance: 1200 },
  { item: 601, oneMore: 60, chance: 300, from: 110 },
  { item: 610, oneMore: 20, chance: 800 },
  { item: 45, oneMore: 100, chance: 80 },
];

/** Waves of later stages also bring silver and golden chests. */
const LAST_OF_COPPER = 100;
const chestsOf = (tier: number) => [5101, 5201, 5301].map((first) => first + Math.min(19, tier - 1));

/** Chances of a piece by quality, white first, in 1/10000 for a whole wave. */
const WAVE_PIECES = [3200, 700, 420, 80, 8];
/** Newcomers rise so fast that every other white piece would only be put on and taken off again. */
const FIRST_STAGES = { last: 20, pieces: WAVE_PIECES.with(0, WAVE_PIECES[0] / 2) };
const BOSS_PIECES = [0, 10_000, 5000, 1400, 200];

const chances = (of: readonly number[], tier: number, times = 1) =>
  QUALITIES.map((quality) => [piecesOf(quality, tier), of[quality - 1] * times]).filter(
    ([, chance]) => chance > 0,
  );

const bestPieces = (tier: number, quality: Quality) => [
  [pieceId(quality, 1, equipTypeKey.weapon, tier), 1],
  [pieceId(quality, 2, equipTypeKey.clothes, tier), 1],
];

/** Below this level players are ahead of the monsters whom they meet, and so are the pieces that they find. */
const EVEN = 45;
const MOST_AHEAD = 9;
const tierOfLoot = (level: number) =>
  tierOfLevel(Math.max(level, Math.min(2 * level, level + MOST_AHEAD, EVEN)));

/** Loot of a stage whose monsters have this level; its waves may bring more than those of others. */
export function stageLoot(stage: number, level: number, plenty: number): Loot[] {
  const tier = tierOfLoot(level);
  const gold = goldOfMinute(level) / WAVES_A_MINUTE;
  const [copper, silver, golden] = chestsOf(tier);
  const pieces = stage <= FIRST_STAGES.last ? FIRST_STAGES.pieces : WAVE_PIECES;
  return [
    {
      id: waveLoot(stage),
      exItems: [
        [18, 1 + Math.floor(level / 10), 5000 * plenty],
        [1545, 1, 250 * plenty],
        [copper, 1, 180 * plenty],
        ...(stage > LAST_OF_COPPER
          ? [
              [silver, 1, 15 * plenty],
              [golden, 1, 5 * plenty],
            ]
          : []),
        ...MATERIALS.filter(({ from = 0 }) => level >= from).map(({ item, oneMore, chance }) => [
          item,
          1 + Math.floor(level / oneMore),
          chance * plenty,
        ]),
      ],
      // The header reckons with the most.
      moneyMin: round(gold * plenty * 0.95),
      moneyMax: round(gold * plenty * 1.05),
      lootChildIds: chances(pieces, tier, plenty),
      showItems: [...bestPieces(tier, 3), [18, 1 + Math.floor(level / 10)]],
    },
    {
      id: bossLoot(stage),
      exItems: [
        [18, 4 + Math.floor(level / 4), CERTAIN],
        [19, 1 + Math.floor(level / 10), 4000],
        [1550, 1, 1500],
        [silver, 1, 1500],
      ],
      moneyMin: round(gold * 3),
      moneyMax: round(gold * 4),
      lootChildIds: chances(BOSS_PIECES, tier),
      showItems: [...bestPieces(tier, 5), [19, 1 + Math.floor(level / 10)], [18, 4 + Math.floor(level / 4)]],
    },
  ];
}

export const loot: Tables = { t_copyLootChild: draws };
