import { type Family, fromTable } from '../family';
import { DENSITY } from '../../kind';
import { fishingRod, TIP } from '../../things/fishingRod';
import { SEA_LIFE } from '../../things/sealife';
import { seen } from '../../things/thing';
import { type Material, material } from '../../toon/material';
import { pine, sequence } from '../landscape';
import { crescent } from '../ornaments';
import { tone } from '../palette';
import { circle, clipped, ellipse, group, path, radial, rect, shaded, slope, stop, stroke } from '../svg';
import { image } from './actors';
import { drawn, IN_WATER } from './things';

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

interface Water {
  /** The sky from its top to the horizon, and the water from there on. */
  sky: string[];
  sea: string[];
  /** What lights it: its colour, its place and its size as shares of the picture. */
  glow: string;
  light: readonly [x: number, y: number, radius: number];
  isSun?: boolean;
  /** Behind the water, and before it. */
  far(width: number, height: number): string;
  near(width: number, height: number): string;
  /** Who leaps out of it where it is offered, by his kind. */
  leaps: number;
}

const HORIZON = 0.5;

const hills = (width: number, foot: number, tall: number, colors: string[], seed: number): string => {
  const next = sequence(seed);
  let line = `M0 ${foot}V${foot - tall * 0.5}`;
  for (let x = 0; x < width;) {
    const step = tall * (1 + next());
    line += `q${step / 2} ${-tall * next()} ${step} ${tall * 0.4 * (next() - 0.5)}`;
    x += step;
  }
  return path(`${line}V${foot}Z`, shaded(colors));
};

const reed = (x: number, y: number, tall: number): string =>
  stroke(`M${x} ${y}q${tall * 0.04} ${-tall * 0.5} ${tall * 0.14} ${-tall}`, '#1d3a5c', tall * 0.045) +
  stroke(`M${x + tall * 0.13} ${-tall * 0.96 + y}l${tall * 0.035} ${-tall * 0.2}`, EDGE, tall * 0.12) +
  stroke(`M${x + tall * 0.13} ${-tall * 0.96 + y}l${tall * 0.035} ${-tall * 0.2}`, '#a8643c', tall * 0.075);

const lily = (x: number, y: number, size: number): string =>
  ellipse(x, y, size, size * 0.3, '#4fae8a', `stroke="${EDGE}" stroke-width="2"`) +
  path(
    `M${x} ${y - size * 0.1}q${-size * 0.5} ${-size * 0.1} ${-size * 0.42} ${-size * 0.5}q${size * 0.3} ${size * 0.04} ${size * 0.42} ${size * 0.2}q${size * 0.12} ${-size * 0.16} ${size * 0.42} ${-size * 0.2}q${size * 0.08} ${size * 0.4} ${-size * 0.42} ${size * 0.5}Z`,
    '#ffc3dc',
    `stroke="${EDGE}" stroke-width="2" stroke-linejoin="round"`,
  );

/** Boards on posts, from the right edge into the water. */
const jetty = (width: number, height: number): string => {
  const [top, thick] = [height * 0.84, height * 0.05];
  const left = width - height * 0.62;
  const posts = [0.08, 0.34, 0.6].map((at) =>
    rect(
      left + height * at,
      top,
      height * 0.035,
      height * 0.2,
      2,
      '#5a3438',
      `stroke="${EDGE}" stroke-width="2.5"`,
    ),
  );
  const joints = [0.14, 0.28, 0.42, 0.56].map(
    (at) => `M${left + height * at} ${top}l${-height * 0.02} ${thick}`,
  );
  return (
    posts.join('') +
    path(
      `M${left + height * 0.02} ${top}H${width + 4}V${top + thick}H${left}Z`,
      shaded(['#c98a5c', '#8a5244']),
      `stroke="${EDGE}" stroke-width="2.5" stroke-linejoin="round"`,
    ) +
    path(joints.join(''), 'none', `stroke="${EDGE}" stroke-width="1.8"`)
  );
};

const palm = (x: number, y: number, tall: number): string => {
  const [top, left] = [y - tall, x - tall * 0.22];
  const leaf = (dx: number, dy: number, color: string) =>
    path(
      `M${left} ${top}q${dx * 0.5} ${-tall * 0.2 + dy * 0.2} ${dx} ${dy}q${-dx * 0.45} ${-tall * 0.02 - dy * 0.4} ${-dx} ${-dy}Z`,
      color,
      `stroke="${EDGE}" stroke-width="2.5" stroke-linejoin="round"`,
    );
  const trunk = `M${x} ${y}q${-tall * 0.02} ${-tall * 0.6} ${left - x} ${-tall}`;
  const reach = tall * 0.52;
  return (
    stroke(trunk, EDGE, tall * 0.1) +
    stroke(trunk, '#8f5640', tall * 0.068) +
    group(-tall * 0.014, 0, 1, stroke(trunk, '#d09a66', tall * 0.034)) +
    leaf(-reach, reach * 0.1, '#2f8f6a') +
    leaf(reach, reach * 0.16, '#2f8f6a') +
    leaf(-reach * 0.8, reach * 0.62, '#4fbf7a') +
    leaf(reach * 0.76, reach * 0.66, '#4fbf7a') +
    leaf(reach * 0.16, reach * 0.74, '#6fd98a') +
    [-0.05, 0.06]
      .map((at) =>
        circle(
          left + tall * at,
          top + tall * 0.05,
          tall * 0.045,
          '#7a4434',
          `stroke="${EDGE}" stroke-width="2"`,
        ),
      )
      .join('')
  );
};

const sail = (x: number, y: number, tall: number): string => {
  const rim = `stroke="${EDGE}" stroke-width="2" stroke-linejoin="round"`;
  return (
    path(
      `M${x} ${y - tall}V${y - tall * 0.16}H${x + tall * 0.5}Q${x + tall * 0.4} ${y - tall * 0.7} ${x} ${y - tall}Z`,
      '#fffaf0',
      rim,
    ) +
    path(`M${x - tall * 0.05} ${y - tall * 0.8}V${y - tall * 0.16}H${x - tall * 0.36}Z`, '#ffb56a', rim) +
    path(
      `M${x - tall * 0.42} ${y - tall * 0.13}H${x + tall * 0.54}L${x + tall * 0.38} ${y + tall * 0.06}H${x - tall * 0.3}Z`,
      '#b8503c',
      rim,
    )
  );
};

/** Red and white on a rock, with light in its head. */
const lighthouse = (x: number, y: number, tall: number): string => {
  const rim = `stroke="${EDGE}" stroke-width="2" stroke-linejoin="round"`;
  const half = (up: number) => tall * (0.12 - 0.045 * up);
  const band = (from: number, to: number, color: string) =>
    path(
      `M${x - half(from)} ${y - tall * from}L${x - half(to)} ${y - tall * to}H${x + half(to)}L${x + half(from)} ${y - tall * from}Z`,
      color,
      rim,
    );
  return (
    circle(x, y - tall * 0.88, tall * 0.42, radial([stop(0, '#fff6c8', 0.9), stop(1, '#ffd98a', 0)])) +
    [0, 0.2, 0.4, 0.6].map((up, i) => band(up, up + 0.2, i % 2 ? '#fff4e6' : '#d8485a')).join('') +
    path(
      `M${x + tall * 0.03} ${y}L${x + tall * 0.02} ${y - tall * 0.8}H${x + half(0.8)}L${x + half(0)} ${y}Z`,
      '#4a1f5a',
      'opacity=".3"',
    ) +
    rect(x - tall * 0.075, y - tall * 0.94, tall * 0.15, tall * 0.14, 2, '#fff3b0', rim) +
    path(
      `M${x - tall * 0.11} ${y - tall * 0.94}L${x} ${y - tall * 1.08}L${x + tall * 0.11} ${y - tall * 0.94}Z`,
      '#7a2f55',
      rim,
    ) +
    path(
      `M${x - tall * 0.5} ${y + tall * 0.16}L${x - tall * 0.34} ${y - tall * 0.04}L${x - tall * 0.1} ${y - tall * 0.07}L${x + tall * 0.16} ${y - tall * 0.04}L${x + tall * 0.38} ${y + tall * 0.04}L${x + tall * 0.54} ${y + tall * 0.16}Z`,
      shaded(['#8a4a74', '#4a2458']),
      rim,
    ) +
    path(
      `M${x - tall * 0.32} ${y - tall * 0.02}L${x - tall * 0.1} ${y - tall * 0.05}L${x - tall * 0.02} ${y + tall * 0.03}L${x - tall * 0.26} ${y + tall * 0.06}Z`,
      '#ffb08a',
      'opacity=".35"',
    )
  );
};

const gull = (x: number, y: number, size: number): string =>
  stroke(
    `M${x - size} ${y - size * 0.3}q${size * 0.6} ${-size * 0.3} ${size} ${size * 0.3}q${size * 0.4} ${-size * 0.6} ${size} ${-size * 0.3}`,
    '#fff4e0',
    size * 0.2,
  );

const WATERS: Record<string, Water> = {
  1: {
    sky: ['#141446', '#2c3f92', '#5f8ed0'],
    sea: ['#5f98d6', '#2a4a9c', '#1a2560'],
    glow: '#eaf4ff',
    light: [0.68, 0.25, 0.15],
    far: (w, h) =>
      hills(w, h * HORIZON, h * 0.2, ['#4a68b4', '#33478e'], 5) +
      [0.03, 0.11, 0.2, 0.28, 0.9, 0.98]
        .map((at, i) => pine(w * at, h * 0.52, (h / 420) * (i % 2 ? 0.8 : 1.1)))
        .join(''),
    near: (w, h) =>
      lily(w * 0.1, h * 0.66, h * 0.05) +
      lily(w * 0.46, h * 0.93, h * 0.06) +
      [0.98, 0.95, 0.925, 0.89].map((at, i) => reed(w * at, h * 0.96, h * (0.24 + (i % 3) * 0.07))).join('') +
      jetty(w, h),
    leaps: 1,
  },
  2: {
    sky: ['#2a86b8', '#6fd0cf', '#e4f7d0'],
    sea: ['#7fe6cf', '#28a6a4', '#11607e'],
    glow: '#fffbe0',
    light: [0.44, 0.26, 0.1],
    isSun: true,
    far: (w, h) =>
      hills(w, h * HORIZON, h * 0.16, ['#6fc0a8', '#3f8f8a'], 11) +
      path(
        `M0 ${h * 0.54}V${h * 0.2}l${h * 0.16} ${-h * 0.05}l${h * 0.1} ${h * 0.08}l${h * 0.12} ${h * 0.05}l${h * 0.03} ${h * 0.26}H${h * 0.3}q${-h * 0.02} ${-h * 0.17} ${-h * 0.08} ${-h * 0.15}q${-h * 0.06} ${h * 0.02} ${-h * 0.06} ${h * 0.15}Z`,
        shaded(['#8fd07a', '#4f8f7e', '#3a6a7a']),
        `stroke="${EDGE}" stroke-width="2.5" stroke-linejoin="round"`,
      ) +
      sail(w * 0.62, h * 0.54, h * 0.17),
    near: (w, h) =>
      path(
        `M${w * 0.52} ${h * 1.02}Q${w * 0.74} ${h * 0.8} ${w + 4} ${h * 0.78}V${h * 1.02}Z`,
        shaded(['#fff0c0', '#e0b878']),
        'stroke="#fff" stroke-width="5"',
      ) +
      palm(w * 0.95, h * 0.88, h * 0.58) +
      ellipse(w * 0.95, h * 0.9, h * 0.1, h * 0.035, '#f2d596'),
    leaps: 5,
  },
  3: {
    sky: ['#4a2470', '#d0506c', '#ffc06a'],
    sea: ['#ffa45c', '#b0446a', '#43205e'],
    glow: '#fff0b8',
    light: [0.6, HORIZON, 0.22],
    isSun: true,
    far: (w, h) =>
      [0.3, 0.22]
        .map((y, i) => ellipse(w * (0.3 + i * 0.52), h * y, h * 0.3, h * 0.018, '#ffd9a8', 'opacity=".55"'))
        .join('') +
      gull(w * 0.36, h * 0.2, h * 0.035) +
      gull(w * 0.43, h * 0.27, h * 0.025),
    near: (w, h) => lighthouse(w - h * 0.24, h * 0.68, h * 0.42),
    leaps: 8,
  },
};

/** Light lies on the water in strokes that grow wider towards the viewer. */
function water({ sky, sea, glow, light, isSun, far, near }: Water, width: number, height: number): string {
  const shore = height * HORIZON;
  const depth = height - shore;
  const [x, y, radius] = [width * light[0], height * light[1], height * light[2]];
  const next = sequence(23);
  const shine = Array.from({ length: 13 }, (_, i) => {
    const [down, half] = [(i + 0.5) / 13, radius * (0.35 + next() * 0.4 + i * 0.03)];
    return stroke(
      `M${x - half + (next() - 0.5) * radius * 0.4} ${shore + depth * down}h${half * 2}`,
      glow,
      1.5 + down * 4,
      `opacity="${0.75 - down * 0.45}"`,
    );
  });
  const waves = Array.from({ length: 16 }, (_, i) => {
    const [down, long] = [(i + 0.6) / 16, height * (0.03 + (i / 16) * 0.05)];
    return stroke(
      `M${width * next() - long} ${shore + depth * down}q${long / 2} ${-long * 0.3} ${long} 0t${long} 0`,
      '#fff',
      1.2 + down * 1.6,
      'opacity=".32"',
    );
  });
  const halo = circle(x, y, radius * 2.4, radial([stop(0, glow, 0.65), stop(1, glow, 0)]));
  return clipped(
    `<rect width="${width}" height="${height}"/>`,
    rect(0, 0, width, shore + 1, 0, slope(sky, 0, 0, 0, shore)) +
      halo +
      (isSun ? circle(x, y, radius, glow) : crescent(x, y, radius, glow)) +
      far(width, height) +
      rect(0, shore, width, depth, 0, slope(sea, 0, shore, 0, height)) +
      shine.join('') +
      waves.join('') +
      near(width, height),
  );
}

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
  fromTable('ui_bg/bg_fishery*.jpg', [570, 520], WATERS, mirrored),
  { ...fromTable('ui_bg/bg_fishery*.png', [410, 212], WATERS, offer), slow: true },
  { ...fromTable('ui_limit/fi_rod*.png', [350, 430], RODS, rod), slow: true },
];
