import { type Family, fromTable, single } from '../family';
import { type IconPicture, ITEM_PICTURES, SKILL_PICTURES } from '../iconPictures';
import { chip, coin, gem, iconPicture } from '../icons';
import { star } from '../ornaments';
import { ellipse, radial, rect, shaded, stop } from '../svg';

const ITEM = 80;

/** Money and points have pictures of their own; everything else comes from the icon set. */
const MONEY: Record<string, (x: number, y: number, size: number) => string> = {
  99: coin,
  200: gem,
  1809: (x, y, size) => chip(x, y, size, 'ruby'),
  1500434: (x, y, size) => chip(x, y, size, 'leaf'),
};

const item = (id: string, picture: IconPicture, size: number) =>
  MONEY[id]?.(size * 0.04, size * 0.04, size * 0.92) ?? iconPicture(picture, size);

const items = fromTable('ui_item/item_*.png', [ITEM, ITEM], ITEM_PICTURES, (picture, size, _, word) =>
  item(word, picture, size),
);

/** Numbers in paths have leading zeros. */
const itemPictures: Family = {
  ...items,
  words: items.words.map((id) => id.padStart(6, '0')),
  draw: (word, width, height) => items.draw(word.replace(/^0+(?=\d)/, ''), width, height),
};

/** Packs of diamonds, as rows from the lowest up. */
const DIAMOND_HEAPS: Record<string, readonly number[]> = {
  1: [1],
  2: [2],
  3: [2, 1],
  4: [3, 2],
  5: [3, 2, 1],
  6: [4, 3, 2, 1],
};

const diamondHeap = (rows: readonly number[], size: number): string => {
  const one = Math.min(size * 0.92, size / (0.3 + 0.7 * rows[0]));
  const rise = Math.min(one * 0.62, (size - one) / Math.max(1, rows.length - 1));
  const top = (size - one - rise * (rows.length - 1)) / 2;
  return rows
    .map((count, row) => {
      const [x, y] = [(size - one * (1 + 0.7 * (count - 1))) / 2, top + rise * (rows.length - 1 - row)];
      return Array.from({ length: count }, (_, i) => gem(x + i * one * 0.7, y, one)).join('');
    })
    .toReversed()
    .join('');
};

const COINS: Record<string, string> = {
  ico_gold: '99',
  ico_diamond: '200',
  ico_horn: '88',
  ico_score: '1809',
  ico_active: '89',
  ico_achieve: '121',
};

const icons = (path: string, size: number, table: Record<string, IconPicture>): Family =>
  fromTable(path, [size, size], table, (picture, width) => iconPicture(picture, width));

/**
 * Light that lies on the ground below loot. It is added to the ground, so black is nothing, and a colour that has all
 * three parts would burn a pale path white.
 */
const loot = (color: string) => (width: number, height: number) =>
  rect(0, 0, width, height, 0, '#000') +
  ellipse(
    width / 2,
    height / 2,
    width / 2,
    width / 4,
    radial([stop(0, color, 0.5), stop(0.45, color, 0.35), stop(0.65, color, 0.75), stop(1, color, 0)]),
  );

/** A coin on the ground, seen from above at a slant. */
const flatCoin = (x: number, y: number): string =>
  ellipse(x, y + 4, 14, 8.5, '#5c2f0a', 'stroke="#5c2f0a" stroke-width="3.5"') +
  ellipse(x, y + 4, 14, 8.5, '#c9741a') +
  ellipse(x, y, 14, 8.5, shaded(['#fff0b0', '#ffc03a'])) +
  ellipse(x, y, 8.5, 4.8, '#f2a02a');

/** Loose coins around two small piles, the far ones first. */
const HEAP = [
  [38, 13],
  [18, 22],
  [56, 21],
  [37, 24],
  [37, 18],
  [37, 12],
  [23, 33],
  [23, 27],
  [54, 33],
  [38, 39],
] as const;

const heap = (width: number, height: number) =>
  ellipse(width / 2, height - 14, 33, 11, '#1e2246', 'opacity=".3"') +
  HEAP.map(([x, y]) => flatCoin(x, y)).join('') +
  star(48, 9, 8, '#fffbe6');

export const ICONS: readonly Family[] = [
  itemPictures,
  fromTable('ui_item/item_20000*.png', [ITEM, ITEM], DIAMOND_HEAPS, diamondHeap),
  icons('ui_skill/skill_*.png', 64, SKILL_PICTURES),
  ...Object.entries(COINS).map(([name, id]) =>
    single(`ui_comm1/${name}.png`, [40, 40], (size) => item(id, ITEM_PICTURES[id], size)),
  ),
  single('ui_comm2/ico_feather.png', [40, 40], (size) => iconPicture(ITEM_PICTURES[30], size)),
  single('ui_limit/to_strength.png', [40, 40], (size) => iconPicture(ITEM_PICTURES[100220], size)),
  single('ui_comm1/icon_heap.png', [76, 54], heap),

  icons('ui_role/gem_*.png', 48, {
    1: ['emerald', 'ruby'],
    2: ['saphir', 'azure'],
    3: ['rupee', 'leaf'],
    4: ['cut-diamond', 'violet'],
    5: ['gems', 'gold'],
    6: ['fire-gem', 'ember'],
  }),
  icons('ui_task/task_*.png', 72, {
    1: ['crossed-swords', 'steel'],
    2: ['anvil-impact', 'ember'],
    3: ['dungeon-gate', 'azure'],
    4: ['spiked-dragon-head', 'ruby'],
    5: ['trophy', 'gold'],
    6: ['two-coins', 'gold'],
    7: ['shaking-hands', 'sand'],
    8: ['shopping-bag', 'violet'],
    9: ['upgrade', 'aqua'],
    10: ['elven-castle', 'moon'],
    11: ['crested-helmet', 'gold'],
    12: ['paw-heart', 'ruby'],
    13: ['knapsack', 'leather'],
    14: ['magic-portal', 'violet'],
    15: ['star-formation', 'gold'],
    16: ['fishing-pole', 'azure'],
  }),
  icons('ui_comm4/ico_cz*.png', 40, {
    1: ['fire-ring', 'ember'],
    2: ['frozen-orb', 'azure'],
    3: ['crown-of-thorns', 'leaf'],
    4: ['power-lightning', 'gold'],
    5: ['moon-claws', 'violet'],
    6: ['dripping-blade', 'ruby'],
    7: ['holy-symbol', 'moon'],
    8: ['whirlwind', 'aqua'],
  }),
  icons('ui_left/en_ico*.png', 64, {
    0: ['scroll-unfurled', 'sand'],
    1: ['scroll-quill', 'sand'],
    2: ['crossed-swords', 'ember'],
    3: ['treasure-map', 'gold'],
    4: ['spiked-dragon-head', 'ruby'],
    5: ['elven-castle', 'moon'],
    6: ['magic-portal', 'violet'],
    7: ['coffee-cup', 'sand'],
    8: ['laurels-trophy', 'gold'],
    9: ['wooden-chair', 'ember'],
    10: ['portal', 'ruby'],
    11: ['star-swirl', 'azure'],
    12: ['wooden-sign', 'sand'],
    13: ['direction-signs', 'leaf'],
    14: ['present', 'ruby'],
    15: ['card-play', 'leaf'],
    16: ['mirror-mirror', 'moon'],
    17: ['broadsword', 'violet'],
    18: ['mailbox', 'ruby'],
    19: ['evil-fork', 'ember'],
    20: ['honey-jar', 'gold'],
    21: ['graduate-cap', 'azure'],
  }),
  icons('ui_activity/gift_*.png', 72, {
    0: ['present', 'sand'],
    1: ['present', 'leaf'],
    2: ['present', 'azure'],
    3: ['present', 'violet'],
    4: ['present', 'gold'],
    5: ['present', 'ruby'],
  }),

  // As high as brings their middles below what lies there.
  single('ui_comm2/item_eff1.jpg', [110, 136], loot('#e05a00')),
  single('ui_comm2/item_eff2.jpg', [110, 136], loot('#7a10d8')),
  single('ui_comm2/item_eff3.jpg', [110, 326], loot('#0060e0')),
];
