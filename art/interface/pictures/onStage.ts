import { clothesOf } from '../../cast';
import { standing } from '../../figure/portraits';
import type { Look } from '../../figure/looks';
import { lookOf, personOf } from '../../figure/wardrobe';
import { ABYSS_GEAR } from '../../things/abyssGear';
import { dimensionWall } from '../../things/dimensionWall';
import { ELEMENTS } from '../../things/elements';
import { PRAYERS } from '../../things/prayers';
import { RANK_MEDALS } from '../../things/rankMedal';
import type { Sight, Thing } from '../../things/thing';
import { type Family, fromTable, single, type Size } from '../family';
import { figure } from './actors';
import { drawn } from './things';

/** Slightly from above, as the pedestal below them. */
const UPRIGHT: Sight = { turn: -14, pitch: 12 };

const things = (path: string, size: Size, table: Readonly<Record<string, Thing>>): Family =>
  fromTable(path, size, table, (thing, w, h) => drawn(thing, w, h, UPRIGHT));

/** Who bears which title of nobility, as on its banner. */
const NOBLES: Readonly<Record<string, () => Look>> = {
  1: () => personOf(806),
  2: () => lookOf(3013),
  3: () => lookOf(clothesOf(401)),
  4: () => lookOf(4013),
  5: () => lookOf(2122),
  6: () => lookOf(2013),
  7: () => lookOf(1013),
  8: () => lookOf(1142),
  9: () => personOf(805),
  10: () => lookOf(clothesOf(403)),
};

const DRAFT = 24;

/** Whole, with room for his shadow. */
function noble(look: Look, width: number, height: number): string {
  const foot = height - 12;
  const unit = (foot * DRAFT) / standing(look, DRAFT, { turn: 16 }).pivotY;
  return figure(look, width / 2, foot, { unit, room: width });
}

/** What pages show as their main things: each stands on a pedestal, and is drawn for that size. */
export const ON_STAGE: readonly Family[] = [
  things('ui_abyss/*.png', [220, 230], ABYSS_GEAR),
  things('ui_item/crystal_*.png', [190, 190], ELEMENTS),
  things('ui_left/pk_mi_*.png', [220, 220], RANK_MEDALS),
  single('ui_task/wall.png', [300, 220], (w, h) => drawn(dimensionWall, w, h, UPRIGHT)),
  fromTable('ui_hero/noble_*.png', [300, 280], NOBLES, (look, w, h) => noble(look(), w, h)),
  ...Object.entries(PRAYERS).map(([name, prayer]) =>
    single(`ui_grow/pr_${name}.png`, [210, 210], (w, h) => drawn(prayer, w, h, { turn: 0, pitch: 0 })),
  ),
].map((family) => ({ ...family, slow: true }));
