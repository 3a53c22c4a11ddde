import { clamp } from '../../toon/math';
import { sequence } from '../landscape';
import { circle, clipped, ellipse, path, radial, slope, soft, stop, stroke } from '../svg';
import { blend, type Ground } from './land';

/**
 * A moon: how far from those who stand there and how far from the upper edge its middle is, and its radius, all as
 * shares of the height. Then how much of it is lit, and how it is turned. Further aside is towards the middle of the
 * picture.
 */
type Moon = readonly [aside: number, down: number, radius: number, lit: number, turned?: number];

/** Where light falls, from the left. It reaches past the moon, so that only the edge towards the dark is soft. */
const daylight = (radius: number, lit: number): string => {
  const bend = Math.abs(1 - 2 * lit) * radius;
  const far = radius * 1.5;
  return `M0 ${-far}H${-far}V${far}H0V${radius}A${bend} ${radius} 0 0 ${lit < 0.5 ? 1 : 0} 0 ${-radius}Z`;
};

const SEAS = [
  [-0.42, -0.3, 0.24],
  [0.1, 0.36, 0.3],
  [0.38, -0.28, 0.17],
  [-0.5, 0.34, 0.12],
] as const;

/** The lower it stands, the redder it is. */
const moon =
  ([aside, down, size, lit, turned = 0]: Moon): Ground =>
  (w, h, _tones, people) => {
    const [y, radius] = [h * down, h * size];
    const edge = radius + h * 0.07;
    const x = clamp(people + h * aside * (people > w / 2 ? -1 : 1), edge, w - edge);
    const warm = Math.min(1, down * 1.3);
    const light = blend('#fff8dc', '#ffb066', warm);
    const seas = SEAS.map(([sx, sy, r]) =>
      ellipse(sx * radius, sy * radius, r * radius, r * radius * 0.9, '#b06a3c', 'opacity=".22"'),
    );
    const disc = circle(0, 0, radius, '#fff');
    const shade = slope(['#fffdf0', light], 0, -radius, 0, radius);
    const face = circle(0, 0, radius * 1.5, shade) + seas.join('');
    return (
      circle(x, y, radius * 2.2, radial([stop(0, light, 0.2 + 0.4 * lit), stop(1, light, 0)])) +
      `<g transform="translate(${x} ${y}) rotate(${turned})" opacity=".92">` +
      // A thin moon does not show its dark side.
      (lit < 0.4 ? '' : circle(0, 0, radius, light, 'opacity=".1"')) +
      clipped(disc, lit < 1 ? soft(clipped(path(daylight(radius, lit)), face), radius * 0.06) : face) +
      '</g>'
    );
  };

/** The sun has just gone down, and lights thin clouds from below. */
const afterglow: Ground = (w, h, _, people) => {
  const x = people + h * 0.3 * (people > w / 2 ? -1 : 1);
  const next = sequence(people + 7);
  const clouds = Array.from({ length: 9 }, (_cloud, i) => {
    const [cx, cy, long] = [x + (next() - 0.5) * h * 2.8, h * (0.12 + i * 0.05), h * (0.2 + next() * 0.34)];
    return (
      ellipse(cx, cy, long, h * 0.022, '#ffb98a', 'opacity=".5"') +
      ellipse(cx + h * 0.05, cy + h * 0.01, long * 0.8, h * 0.01, '#fff0c0', 'opacity=".7"')
    );
  });
  const light = [
    stop(0, '#fff0c0', 1),
    stop(0.3, '#ffc27a', 0.75),
    stop(0.65, '#ff8a5c', 0.3),
    stop(1, '#ff8a5c', 0),
  ];
  return ellipse(x, h * 0.74, h * 1.9, h * 0.8, radial(light)) + clouds.join('');
};

/** Curtains of light, each brightest just above its foot. */
const aurora: Ground = (w, h) => {
  const curtain = (foot: number, tall: number, color: string, turn: number) => {
    const step = h * 0.05;
    const edge = (x: number) => foot + Math.sin(x / h / 0.23 + turn) * h * 0.07;
    const rays = Array.from({ length: Math.ceil(w / step) + 1 }, (_, i) => {
      const [from, to] = [i * step, (i + 1.2) * step];
      const up = tall * (0.8 + 0.3 * Math.sin(i * 0.9 + turn) * Math.sin(i * 0.37));
      const fill = slope(
        [stop(0, color, 0), stop(0.8, color, 0.6), stop(1, color, 0)],
        0,
        edge(from) - up,
        0,
        edge(from),
      );
      return path(
        `M${from} ${edge(from)}L${to} ${edge(to)}V${edge(to) - up}L${from} ${edge(from) - up}Z`,
        fill,
      );
    });
    return soft(rays.join(''), h * 0.014);
  };
  return curtain(h * 0.36, h * 0.34, '#b78cff', 2) + curtain(h * 0.54, h * 0.5, '#7df0c4', 0);
};

const meteors: Ground = (w, h, _, people) => {
  const way = people > w / 2 ? -1 : 1;
  return [
    [0.36, 0.3, 0.5],
    [0.78, 0.14, 0.32],
    [-0.36, 0.2, 0.26],
    [1.3, 0.34, 0.3],
  ]
    .map(([aside, down, long]) => {
      const [x, y] = [people + way * aside * h, down * h];
      const [fromX, fromY] = [x + way * long * h, y - long * h * 0.42];
      const trail = slope([stop(0, '#fff8dc', 0), stop(1, '#fff8dc', 0.95)], fromX, fromY, x, y);
      return stroke(`M${fromX} ${fromY}L${x} ${y}`, trail, h * 0.014) + circle(x, y, h * 0.018, '#fffdf0');
    })
    .join('');
};

/** What lights the places under the sky. */
export const NIGHT_LIGHTS = {
  crescent: moon([0.02, 0.4, 0.36, 0.26]),
  sickle: moon([0.58, 0.22, 0.13, 0.16, 28]),
  bowl: moon([-0.46, 0.2, 0.12, 0.24, -78]),
  half: moon([-0.46, 0.22, 0.13, 0.4, 24]),
  lateHalf: moon([0.58, 0.22, 0.14, 0.62, 168]),
  full: moon([0.5, 0.26, 0.17, 1]),
  smallFull: moon([-0.48, 0.18, 0.1, 1]),
  rising: moon([0.34, 0.46, 0.36, 1]),
  waning: moon([0.62, 0.28, 0.19, 0.28, 205]),
  afterglow,
  aurora,
  meteors,
} satisfies Record<string, Ground>;

export type NightLight = keyof typeof NIGHT_LIGHTS;
