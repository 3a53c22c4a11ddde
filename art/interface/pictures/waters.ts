import { DENSITY } from '../../kind';
import { lighthouse } from '../../things/lighthouse';
import { palm } from '../../things/palm';
import { sailboat } from '../../things/sailboat';
import { seaStack } from '../../things/seaRocks';
import { seen, type Thing } from '../../things/thing';
import { fir, jetty, lily, reeds } from '../../things/waterside';
import { turnY } from '../../toon/math';
import { type CloudColors, cloudBank } from '../clouds';
import type { Size } from '../family';
import { below, type Crest, hills } from '../hills';
import { sequence } from '../landscape';
import { crescent } from '../ornaments';
import { circle, clipped, ellipse, fading, path, radial, rect, shaded, slope, stop } from '../svg';
import { image } from './actors';

/** A place to fish, as wide and as high as it is asked for. */
export interface Water {
  /** The sky from its top to the horizon, and the water from there on. */
  sky: string[];
  sea: string[];
  /** What lights it: its colour, its place and its size as shares of the picture. */
  glow: string;
  light: readonly [x: number, y: number, radius: number];
  isSun?: boolean;
  clouds: CloudColors;
  /** Behind the water, at its far shore, and before it. */
  far(width: number, height: number): { behind: string; shore: string };
  near(width: number, height: number): string;
  /** Who leaps out of it where it is offered, by his kind. */
  leaps: number;
}

const HORIZON = 0.5;

const land = (width: number, height: number, crest: Crest, colors: string[]): string =>
  path(below(width, height * HORIZON, crest), shaded(colors));

/** Low ground between a wood and the water, from one place to another. */
const bank = (from: number, to: number, shore: number, tall: number): string => {
  const middle = (from + to) / 2;
  return path(
    `M${from} ${shore}Q${middle} ${shore - tall * 2.6} ${to} ${shore}Q${middle} ${shore + tall} ${from} ${shore}Z`,
    shaded(['#4a76a4', '#27407c']),
  );
};

/** A thing of the shore, whose foot stands at x and y; `unit` is the size of its unit as a share of the height. */
const standing = (
  thing: Thing,
  [width, height]: Size,
  [x, y]: readonly [number, number],
  unit: number,
  pitch = 8,
): string =>
  image(
    seen(thing, {
      width: width * DENSITY,
      height: height * DENSITY,
      scale: unit * height * DENSITY,
      pivotX: x * width * DENSITY,
      pivotY: y * height * DENSITY,
      pitch,
      samples: 2,
      ink: 1.5 + height / 350,
      innerInk: 0.9 + height / 580,
    }),
    0,
    0,
  );

/** What stands in calm water is seen in it once more, upside down. */
const mirroredIn = (picture: string, shore: number, reach: number): string =>
  fading(
    `<g transform="translate(0 ${shore * 2}) scale(1 -1)" opacity=".3">${picture}</g>`,
    shore,
    shore + reach,
  );

/** Waves break on what stands in the sea. */
const foam = (x: number, y: number, half: number): string =>
  [1, 1.1]
    .map((size, i) =>
      ellipse(
        x,
        y,
        half * size,
        half * size * 0.13,
        'none',
        `stroke="#fff" stroke-width="${2.4 - i}" stroke-linecap="round" stroke-dasharray="${half * 0.34} ${half * 0.13} ${half * 0.12} ${half * 0.1}" opacity="${0.7 - i * 0.3}"`,
      ),
    )
    .join('');

const gull = (x: number, y: number, size: number): string =>
  path(
    `M${x - size} ${y - size * 0.26}Q${x - size * 0.44} ${y - size * 0.62} ${x} ${y}Q${x + size * 0.44} ${y - size * 0.62} ${x + size} ${y - size * 0.26}` +
      `Q${x + size * 0.44} ${y - size * 0.36} ${x} ${y + size * 0.2}Q${x - size * 0.44} ${y - size * 0.36} ${x - size} ${y - size * 0.26}Z`,
    '#fff4e0',
  );

/** Firs at the far shore: where they stand, and how tall they are beside the tallest. */
const WOODS = [
  [0.02, 1],
  [0.075, 0.74],
  [0.12, 0.92],
  [0.17, 0.6],
  [0.21, 0.76],
  [0.25, 0.46],
  [0.83, 0.5],
  [0.87, 0.8],
  [0.92, 0.66],
  [0.97, 0.98],
] as const;

/** Sand with a wet edge, on which the last wave runs out. */
function beach(width: number, height: number): string {
  const edge = (out: number) =>
    `M${width * 0.5 - out} ${height * 1.02}C${width * 0.62 - out} ${height * 0.9} ${width * 0.76} ${height * 0.84 - out * 0.5} ${width + 4} ${height * 0.81 - out * 0.5}V${height * 1.02}Z`;
  const next = sequence(31);
  const grains = Array.from({ length: 26 }, () => {
    const x = width * (0.68 + next() * 0.32);
    return ellipse(x, height * (0.9 + next() * 0.1), 2.4, 1, '#c89a62', 'opacity=".6"');
  });
  return (
    path(edge(height * 0.045), '#fff', 'opacity=".35"') +
    path(edge(height * 0.028), '#fff', 'opacity=".9"') +
    path(edge(height * 0.016), '#c9a878') +
    path(edge(0), shaded(['#fff0c4', '#e6bf82'])) +
    grains.join('')
  );
}

/** Sand that the wind has blown against a trunk. */
const mound = (x: number, y: number, half: number): string =>
  path(
    `M${x - half} ${y}Q${x - half * 0.3} ${y - half * 0.36} ${x} ${y - half * 0.2}Q${x + half * 0.4} ${y - half * 0.4} ${x + half} ${y}Q${x} ${y + half * 0.5} ${x - half} ${y}Z`,
    '#f3d79c',
  );

export const WATERS: Record<string, Water> = {
  1: {
    sky: ['#141446', '#2c3f92', '#5f8ed0'],
    sea: ['#5f98d6', '#2a4a9c', '#1a2560'],
    glow: '#eaf4ff',
    light: [0.6, 0.2, 0.11],
    clouds: { lit: '#86a6e2', shade: '#6f90d4' },
    far: (w, h) => {
      const wood = standing(
        (mesh) => WOODS.forEach(([at, tall], i) => fir(mesh, [(at * w) / h, 0], tall * 0.3, 1 + i * 6)),
        [w, h],
        [0, HORIZON + 0.018],
        1,
        4,
      );
      const shore = h * (HORIZON + 0.016);
      const ground = bank(w * -0.3, w * 0.34, shore, h * 0.012) + bank(w * 0.76, w * 1.3, shore, h * 0.012);
      return {
        behind:
          land(w, h, hills(h * 0.37, h * 0.05, 1.3, 0.5), ['#4a6cb8', '#3f5eac']) +
          land(w, h, hills(h * 0.42, h * 0.03, 1.3, 0.62), ['#3d5aa8', '#33478e']),
        shore: ground + wood,
      };
    },
    near: (w, h) =>
      standing((mesh) => lily(mesh, [0, 0], 0.5, 1), [w, h], [0.12, 0.7], 0.13, 18) +
      standing((mesh) => lily(mesh, [0, 0], 0.5, 1, false), [w, h], [0.2, 0.745], 0.09, 18) +
      standing((mesh) => lily(mesh, [0, 0], 0.5, 4), [w, h], [0.4, 0.9], 0.14, 18) +
      ellipse(w - h * 0.12, h * 0.782, h * 0.1, h * 0.014, '#16245e', 'opacity=".5"') +
      standing((mesh) => reeds(mesh, [0, 0], 11, 1), [w, h], [1 - (0.12 * h) / w, 0.78], 0.21) +
      standing((mesh) => jetty(mesh, 3), [w, h], [1 - (0.52 * h) / w, 0.93], 0.29, 14),
    leaps: 1,
  },
  2: {
    sky: ['#2a86b8', '#6fd0cf', '#e4f7d0'],
    sea: ['#7fe6cf', '#28a6a4', '#11607e'],
    glow: '#fffbe0',
    light: [0.5, 0.26, 0.09],
    isSun: true,
    clouds: { lit: '#ffffff', shade: '#bfe6e6' },
    far: (w, h) => {
      const cliffs = standing(
        (mesh) => {
          const stone = { color: '#b3b8a0', green: '#5fae6a' };
          seaStack(mesh, stone, [0.06, 0], [0.15, 0.27], 1);
          seaStack(mesh, stone, [0.29, -0.1], [0.075, 0.17], 20);
          seaStack(mesh, stone, [0.42, 0], [0.03, 0.075], 40);
        },
        [w, h],
        [0, HORIZON + 0.03],
        1,
        4,
      );
      const boat = standing(
        (mesh) => sailboat(mesh, turnY(-14), 1),
        [w, h],
        [0.66 - (0.18 * h) / w, 0.555],
        0.11,
        6,
      );
      return {
        behind: land(w, h, hills(h * 0.435, h * 0.028, 1.2, 0.4), ['#8fd0c0', '#5fa8a4']),
        shore: cliffs + boat,
      };
    },
    near: (w, h) =>
      beach(w, h) +
      standing((mesh) => palm(mesh, [0, 0], 2, -0.5, 1), [w, h], [1 - (0.13 * h) / w, 0.9], 0.25) +
      mound(w - h * 0.13, h * 0.905, h * 0.075) +
      standing((mesh) => palm(mesh, [0, 0], 1.4, 0.16, 3), [w, h], [1 - (0.04 * h) / w, 0.95], 0.25) +
      mound(w - h * 0.04, h * 0.955, h * 0.075),
    leaps: 5,
  },
  3: {
    sky: ['#4a2470', '#d0506c', '#ffc06a'],
    sea: ['#ffa45c', '#b0446a', '#43205e'],
    glow: '#fff0b8',
    light: [0.52, HORIZON - 0.04, 0.17],
    isSun: true,
    clouds: { lit: '#ffb98a', shade: '#d9667c' },
    far: (w, h) => ({
      behind: gull(w * 0.3, h * 0.22, h * 0.032) + gull(w * 0.37, h * 0.28, h * 0.022),
      shore: standing((mesh) => sailboat(mesh, turnY(20), 1), [w, h], [(0.4 * h) / w, 0.555], 0.1, 6),
    }),
    near: (w, h) => {
      const [x, y] = [1 - (0.27 * h) / w, 0.73];
      const island = standing(lighthouse, [w, h], [x, y], 0.148);
      return (
        circle(w * x, h * (y - 0.48), h * 0.26, radial([stop(0, '#fff6c8', 0.7), stop(1, '#ffd98a', 0)])) +
        mirroredIn(island, h * (y + 0.012), h * 0.22) +
        foam(w * x, h * (y - 0.002), h * 0.2) +
        island
      );
    },
    leaps: 8,
  },
};

/** A glint on a wave, which ends in two tips. */
const glint = (x: number, y: number, half: number, thick: number): string =>
  `M${x - half} ${y}Q${x} ${y - thick} ${x + half} ${y}Q${x} ${y + thick} ${x - half} ${y}Z`;

/** The light breaks on every wave between it and the viewer: close together far out, wide apart near by. */
function shining({ glow, light }: Water, width: number, height: number): string {
  const shore = height * HORIZON;
  const depth = height - shore;
  const [x, radius] = [width * light[0], height * light[2]];
  const next = sequence(23);
  return Array.from({ length: 24 }, (_, row) => {
    const down = ((row + 0.6) / 24) ** 1.45;
    const reach = radius * (0.75 + 0.55 * Math.sin(row * 1.9) * down + down * 0.5);
    const count = 3 + Math.floor(next() * 3);
    const glints = Array.from({ length: count }, () => {
      // Most lie in the middle of the way.
      const aside = (next() + next() - 1) * reach;
      const half = radius * (0.1 + next() * 0.32) * (1 - Math.abs(aside / reach) * 0.6);
      return glint(
        x + aside,
        shore + depth * down + next() * depth * 0.02,
        half * (1 + down),
        0.8 + down * 2.4,
      );
    });
    return path(glints.join(''), glow, `opacity="${0.9 - down * 0.55}"`);
  }).join('');
}

/** Low waves everywhere, as light and dark lines that run out at both ends. */
function waves({ sea }: Water, width: number, height: number): string {
  const shore = height * HORIZON;
  const next = sequence(61);
  return Array.from({ length: 46 }, (_, i) => {
    const down = ((i + 0.5) / 46) ** 1.3;
    const half = height * (0.02 + down * 0.075) * (0.6 + next());
    const line = glint(width * next(), shore + (height - shore) * down, half, 0.6 + down * 2.6);
    return path(line, i % 3 ? '#fff' : sea[2], `opacity="${i % 3 ? 0.2 : 0.3}"`);
  }).join('');
}

export function water(place: Water, width: number, height: number): string {
  const { sky, sea, glow, light, isSun, clouds, far, near } = place;
  const shore = height * HORIZON;
  const [x, y, radius] = [width * light[0], height * light[1], height * light[2]];
  const halo = circle(x, y, radius * 2.6, radial([stop(0, glow, 0.6), stop(1, glow, 0)]));
  const { behind, shore: there } = far(width, height);
  return clipped(
    `<rect width="${width}" height="${height}"/>`,
    rect(0, 0, width, shore + 1, 0, slope(sky, 0, 0, 0, shore)) +
      halo +
      (isSun ? circle(x, y, radius, glow) : crescent(x, y, radius, glow)) +
      cloudBank(width * 0.16, shore * 0.94, height * 0.5, clouds, 4, 0.7) +
      cloudBank(width * 0.9, shore * 0.8, height * 0.4, clouds, 7, 0.75) +
      cloudBank(width * 0.42, shore * 0.5, height * 0.2, clouds, 2, 0.5) +
      behind +
      rect(0, shore, width, height - shore, 0, slope(sea, 0, shore, 0, height)) +
      mirroredIn(there, height * (HORIZON + 0.03), height * 0.2) +
      waves(place, width, height) +
      shining(place, width, height) +
      there +
      near(width, height),
  );
}
