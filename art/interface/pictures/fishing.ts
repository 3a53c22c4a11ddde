import { type Family, fromTable } from '../family';
import { DENSITY } from '../../kind';
import { fishingRod, TIP } from '../../things/fishingRod';
import { SEA_LIFE } from '../../things/sealife';
import { seen } from '../../things/thing';
import { type Material, material } from '../../toon/material';
import { tone } from '../palette';
import { circle, clipped, ellipse, path, stroke } from '../svg';
import { image } from './actors';
import { drawn, IN_WATER } from './things';
import { water, type Water, WATERS } from './waters';

const EDGE = '#1a0f30';

/** Pole and fittings, by the bait. */
const RODS: Record<string, readonly [Material, Material]> = {
  1: [
    material('#b87444', { part: 1, unlit: 0.15 }),
    material('#8fa0c8', { part: 2, gloss: 0.6, metal: 0.2 }),
  ],
  2: [
    material('#ffc84e', { part: 1, gloss: 0.7, metal: 0.2, unlit: 0.15 }),
    material('#e8503c', { part: 2, gloss: 0.6 }),
  ],
};

/** Whoever fishes stands at the right, so that what there is to see moves to the left. */
const mirrored = (place: Water, width: number, height: number): string =>
  `<g transform="translate(${width}) scale(-1 1)">${water(place, width, height)}</g>`;

/** Where the float lies; the line hangs down to it from the rod's tip. */
const FLOAT = [65, 260] as const;
/** Lines of the rod are as fine as those of the water behind it. */
const FINE = { ink: 4, innerInk: 2.4 };

function rod(parts: (typeof RODS)[string], width: number, height: number): string {
  const [x, y] = FLOAT;
  const [tipX, tipY] = [TIP[0] * 100, height - TIP[1] * 100];
  const view = { width: width * DENSITY, height: height * DENSITY, scale: 100 * DENSITY, pivotX: 0 };
  return clipped(
    `<path d="M0 0H${width}V${height - 12}q0 12 -12 12H0Z"/>`,
    ellipse(x, y, 40, 10, 'none', 'stroke="#fff" stroke-width="2" opacity=".35"') +
      ellipse(x, y, 22, 5.5, 'none', 'stroke="#fff" stroke-width="2.5" opacity=".6"') +
      stroke(`M${tipX} ${tipY}Q${x - 6} ${(tipY + y) / 2} ${x} ${y - 32}`, '#fff', 1.6, 'opacity=".85"') +
      stroke(`M${x} ${y - 34}V${y - 16}`, EDGE, 3.5) +
      path(
        `M${x - 13} ${y - 2}a13 15 0 0 1 26 0q-13 7 -26 0Z`,
        tone.r400,
        `stroke="${EDGE}" stroke-width="2"`,
      ) +
      stroke(`M${x - 11} ${y - 7}q11 5 22 0`, '#fff', 3.5) +
      image(
        seen(fishingRod(...parts), { ...view, ...FINE, pivotY: height * DENSITY, yaw: 0, pitch: 0 }),
        0,
        0,
      ),
  );
}

/** The first thing that one sees of a water is somebody who lives there. */
const offer = (place: Water, width: number, height: number): string => {
  const [x, y, size] = [width * 0.42, height * 0.7, height * 0.44];
  const drops = [-0.44, -0.3, 0.3, 0.46].map((at, i) =>
    circle(x + size * at, y - size * (0.16 + (i % 2) * 0.12), size * 0.032, '#fff', 'opacity=".85"'),
  );
  return (
    water(place, width, height) +
    ellipse(x, y, size * 0.5, size * 0.1, '#fff', 'opacity=".35"') +
    ellipse(x, y, size * 0.34, size * 0.06, place.sea[2], 'opacity=".7"') +
    `<g transform="rotate(-24 ${x} ${y})">${drawn(SEA_LIFE[place.leaps - 1], size, size, IN_WATER, x - size * 0.42, y - size * 0.96)}</g>` +
    drops.join('')
  );
};

export const FISHING: readonly Family[] = [
  { ...fromTable('ui_bg/bg_fishery*.jpg', [570, 520], WATERS, mirrored), slow: true },
  { ...fromTable('ui_bg/bg_fishery*.png', [410, 212], WATERS, offer), slow: true },
  { ...fromTable('ui_limit/fi_rod*.png', [350, 430], RODS, rod), slow: true },
];
