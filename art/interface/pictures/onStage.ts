import { clothesOf } from '../../cast';
import { standing } from '../../figure/portraits';
import type { Look } from '../../figure/looks';
import { lookOf, personOf } from '../../figure/wardrobe';
import { ABYSS_GEAR } from '../../things/abyssGear';
import { dimensionWall } from '../../things/dimensionWall';
import { ELEMENTS } from '../../things/elements';
import { PRAYERS } from '../../things/prayers';
import { RANK_MEDALS } from '../../things/rankMedal';
import { runeMoon } from '../../things/runeMoon';
import type { Sight, Thing } from '../../things/thing';
import { type Family, fromTable, single, type Size } from '../family';
import { star } from '../ornaments';
import { tone } from '../palette';
import { ellipse, path, radial, stop, stroke } from '../svg';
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

const RUNES = [0, 60, 120, 180, 240, 300];

/** Six runes stand on the rim of this circle, tied to each other and to the moon of stone in its middle. */
function runeCircle(width: number, height: number): string {
  const [x, y] = [width / 2, height / 2];
  const place = (turn: number, share = 1) => {
    const angle = (turn * Math.PI) / 180;
    return [x + Math.cos(angle) * (x - 16) * share, y + Math.sin(angle) * (y - 16) * share] as const;
  };
  const ring = (share: number, width: number, opacity: number) =>
    ellipse(
      x,
      y,
      (x - 16) * share,
      (y - 16) * share,
      'none',
      `stroke="${tone.b300}" stroke-width="${width}" opacity="${opacity}"`,
    );
  const ticks = Array.from({ length: 72 }, (_, i) =>
    stroke(
      `M${place(i * 5, 0.94).join(' ')}L${place(i * 5, i % 3 ? 0.915 : 0.885).join(' ')}`,
      tone.b300,
      1.5,
      'opacity=".6"',
    ),
  );
  const web = 'stroke="#b78cff" stroke-width="1.6" opacity=".55"';
  const light = [stop(0, '#c9a4ff', 0.7), stop(0.45, '#8a5fe0', 0.3), stop(1, '#8a5fe0', 0)];
  const moon = 212;
  return (
    ellipse(x, y, x, y, radial(light)) +
    ring(1, 2.5, 0.9) +
    ring(0.94, 1.2, 0.7) +
    ring(0.56, 1.2, 0.5) +
    ticks.join('') +
    path(`M${RUNES.map((turn) => place(turn).join(' ')).join('L')}Z`, 'none', web) +
    RUNES.map((turn) => path(`M${place(turn).join(' ')}L${place(turn, 0.56).join(' ')}`, 'none', web)).join(
      '',
    ) +
    RUNES.map((turn) => star(...place(turn + 30), 9, tone.b200)).join('') +
    drawn(runeMoon, moon, moon, UPRIGHT, x - moon / 2, y - moon / 2)
  );
}

/** What pages show as their main things: each stands on a pedestal, and is drawn for that size. */
export const ON_STAGE: readonly Family[] = [
  things('ui_abyss/*.png', [220, 230], ABYSS_GEAR),
  things('ui_item/crystal_*.png', [190, 190], ELEMENTS),
  things('ui_left/pk_mi_*.png', [220, 220], RANK_MEDALS),
  single('ui_role/rune_circle.png', [440, 360], runeCircle),
  single('ui_task/wall.png', [300, 220], (w, h) => drawn(dimensionWall, w, h, UPRIGHT)),
  fromTable('ui_hero/noble_*.png', [300, 280], NOBLES, (look, w, h) => noble(look(), w, h)),
  ...Object.entries(PRAYERS).map(([name, prayer]) =>
    single(`ui_grow/pr_${name}.png`, [210, 210], (w, h) => drawn(prayer, w, h, { turn: 0, pitch: 0 })),
  ),
].map((family) => ({ ...family, slow: true }));
