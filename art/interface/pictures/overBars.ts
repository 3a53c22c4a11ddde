import { type Family, single, type Size } from '../family';
import { below, type Crest, hills } from '../hills';
import { sequence } from '../landscape';
import { crescent, star } from '../ornaments';
import { circle, group, path, radial, rect, shaded, slope, stop } from '../svg';
import { castleByNight, cloudsByNight, mountains, pinesByNight } from './nightfall';

/** Heights count from the bar upwards. */
interface View {
  moon: readonly [x: number, y: number, radius: number];
  /** Pages may show one at their foot, so there is none above them. */
  castle?: readonly [x: number, scale: number];
  /** How high mountains and clouds are. */
  far: number;
  /** The bar's upper edge, into which the nearest hill runs. */
  bar: string;
}

/** The colours of the sky by their heights. */
const NIGHT = [
  [260, '#120b33'],
  [140, '#281958'],
  [70, '#552e78'],
  [20, '#84447e'],
] as const;
const FIRE = ['#fff0cc', '#ffcf80', '#ff9a4a', '#ee5a30'];
const GLOW = [stop(0, '#ffb46a', 0.3), stop(0.5, '#ff8a4d', 0.13), stop(1, '#ff8a4d', 0)];

const BRIGHT_STARS = [
  [64, 196, 6],
  [330, 112, 5],
  [418, 170, 7],
  [590, 142, 5],
  [150, 290, 7],
  [500, 320, 6],
] as const;

const PEAKS = [46, 74, 52, 88, 48, 70, 42, 80, 54, 86, 50, 72, 46, 84, 62, 76];

const HILL: Crest = hills(-31, 6, 1.2, 0.83);
const NEAR_HILL: Crest = hills(-13, 3, 1.3, 0.55);

const sky = (width: number, height: number): string => {
  const next = sequence(11);
  const stars = Array.from({ length: 70 }, () =>
    circle(
      next() * width,
      next() * (height - 90),
      0.6 + next() * 1.1,
      '#d8d0ff',
      `opacity="${0.15 + next() * 0.45}"`,
    ),
  );
  const colors = NIGHT.map(([up, color]) => stop(Math.max(0, 1 - up / height), color));
  return rect(0, 0, width, height, 0, shaded(colors)) + stars.join('');
};

/** The bar's upper edge lies at a height of 0. */
const land = (width: number, { moon: [x, y, radius], castle, far, bar }: View): string =>
  BRIGHT_STARS.map(([x, up, size]) => star(x, -up, size, '#e6dcff', 'opacity=".6"')).join('') +
  circle(x, -y, radius * 2.4, radial(GLOW)) +
  crescent(x, -y, radius, slope(FIRE, x, -y - radius, x, -y + radius), 'opacity=".85"') +
  cloudsByNight('#d08ab8', 0.3, [90, -62 * far, 0.5], [330, -52 * far, 0.62], [590, -72 * far, 0.55]) +
  mountains(
    width,
    0,
    PEAKS.map((peak) => peak * far),
    ['#6a3a80', '#45296f'],
  ) +
  (castle ? castleByNight(castle[0], HILL(castle[0] / width) - 1, castle[1]) : '') +
  path(below(width, 0, HILL), shaded(['#33216a', '#4a3a92'])) +
  pinesByNight([26, -22, 0.2], [44, -20, 0.15], [330, -18, 0.14], [346, -18, 0.18]) +
  pinesByNight([604, -20, 0.2], [622, -18, 0.24]) +
  path(below(width, 0, NEAR_HILL), shaded(['#4a3c94', bar]));

/**
 * What tall screens have above a bar: the burning moon over the land of the start scene, which runs into the bar.
 * Clock and camera of a phone stand on its upper part, so that is dark and nearly empty.
 */
const overBar = (path: string, size: Size, view: View): Family =>
  single(path, size, (width, height) => sky(width, height) + group(0, height, 1, land(width, view)));

export const OVER_BARS: readonly Family[] = [
  overBar('ui_bg/over_title.jpg', [640, 440], {
    moon: [206, 128, 60],
    far: 1,
    bar: '#6052a0',
  }),
  // Only 90 of it show above the player's bar, which stands higher.
  overBar('ui_bg/over_player.jpg', [640, 160], {
    moon: [206, 58, 24],
    castle: [490, 0.24],
    far: 0.7,
    bar: '#4d409a',
  }),
];
