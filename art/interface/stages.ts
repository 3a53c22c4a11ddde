import { crescent, star } from './ornaments';
import { tone } from './palette';
import { circle, clipped, ellipse, path, radial, rect, shaded, slope, soft, stop, stroke } from './svg';

/** A window of moonlight behind the hero, 378 x 430. */
export function heroWindow(): string {
  const window = 'M5 423 V129 C5 39 85 5 189 5 C293 5 373 39 373 129 V423Z';
  const dusk = slope([stop(0, '#5a49b8'), stop(0.55, '#a05a9c'), stop(1, '#f0935c')], 0, 3, 0, 423);
  const glow = radial([stop(0, '#fff3cf', 0.6), stop(0.5, '#ffd08a', 0.25), stop(1, '#ffd08a', 0)]);
  const moonlight = slope([stop(0, '#fffdf0'), stop(0.6, '#ffd98a'), stop(1, '#ff9a4d')], 0, 27, 0, 317);
  const hills =
    path('M-11 367 L79 297 L159 357 L249 287 L389 377 V477 H-11Z', '#7a3a7a', 'opacity=".6"') +
    path('M-11 399 C89 361 289 361 389 399 V477 H-11Z', '#3f2468');
  const stars = star(321, 185, 7, '#fff') + star(331, 257, 5, '#fff') + star(105, 35, 5, '#fff');
  return (
    path(window, dusk) +
    clipped(
      `<path d="${window}"/>`,
      circle(189, 157, 190, glow) + crescent(199, 171, 150, moonlight) + hills + stars,
    ) +
    stroke(window, '#1b0e2c', 9) +
    stroke(window, slope([tone.b200, tone.b500], 0, 3, 0, 423), 4.5)
  );
}

/** 244 x 56. */
export const pedestal = () =>
  ellipse(122, 31, 120, 25, '#1b0e2c') +
  ellipse(122, 25, 116, 22, shaded([tone.b200, tone.b500])) +
  ellipse(122, 21, 107, 17.5, shaded(['#7264c6', '#3a2f78'])) +
  ellipse(122, 19, 72, 10, '#1b0e2c', 'opacity=".35"');

const ring = () =>
  `<g transform="translate(190 286) scale(1 .26)">` +
  circle(0, 0, 158, 'none', `stroke="${tone.b300}" stroke-width="6" opacity=".75"`) +
  circle(0, 0, 130, 'none', `stroke="${tone.e400}" stroke-width="4" opacity=".7"`) +
  Array.from(
    { length: 12 },
    (_, i) => `<g transform="rotate(${i * 30})">${star(0, -144, 12, tone.b200)}</g>`,
  ).join('') +
  '</g>';

/** Warm light over a ring of stars, 380 x 340: what is forged floats in it above `anvil`. */
export function forgeLight(anvil: string): string {
  const warmth = radial([stop(0, '#ffb566', 0.5), stop(0.5, '#ff8a3d', 0.16), stop(1, '#ff8a3d', 0)]);
  return (
    circle(190, 165, 165, warmth) +
    ring() +
    ellipse(196, 292, 112, 18, '#070312', 'opacity=".5"') +
    anvil +
    circle(190, 88, 96, radial([stop(0, '#fff3cf', 0.6), stop(1, '#ffb566', 0)])) +
    star(86, 54, 12, tone.b200) +
    star(300, 42, 9, tone.b200) +
    star(290, 140, 13, tone.b200) +
    star(102, 162, 8, tone.b200)
  );
}

/** Soft beams, a broad and a narrow one in turn, that run out before the edge of their square. */
export function rays(size: number): string {
  const half = size / 2;
  const count = 18;
  const beams = Array.from({ length: count }, (_, i) => {
    const breadth = i % 2 ? 0.17 : 0.3;
    const edge = (side: number) => {
      const angle = ((i + side * breadth) * 2 * Math.PI) / count;
      return `${half * (1 + Math.sin(angle))} ${half * (1 - Math.cos(angle))}`;
    };
    return `M${half} ${half} L${edge(-1)} L${edge(1)}Z`;
  });
  const light = radial([stop(0, '#ffe9c4', 0.9), stop(0.4, '#ffbe86', 0.32), stop(0.92, '#ffb27c', 0)]);
  return soft(path(beams.join(' '), light), size / 100);
}

export const glow = (size: number) =>
  circle(
    size / 2,
    size / 2,
    size / 2,
    radial([
      stop(0, '#fff3cf', 0.85),
      stop(0.33, '#ffc27a', 0.46),
      stop(0.55, '#ffaa62', 0.2),
      stop(0.75, '#ff9a4d', 0.07),
      stop(0.9, '#ff9a4d', 0.015),
      stop(1, '#ff9a4d', 0),
    ]),
  );

type Star = readonly [x: number, y: number, radius: number];

/** Small stars around the moon; those apart leave room for a word. */
const AROUND: readonly Star[] = [
  [210, 64, 13],
  [38, 44, 11],
  [226, 172, 10],
];
const APART: readonly Star[] = [
  [238, 40, 13],
  [30, 38, 11],
  [242, 222, 10],
];

/** The moon over a result: burning after a victory, pale after a defeat. Its star may make room for a word. 260 x 260. */
export function resultMoon(won: boolean, hasStar = true): string {
  const rim = `stroke="${won ? '#5a2410' : '#1b1038'}" stroke-width="7" paint-order="stroke" stroke-linejoin="round"`;
  const fill = won ? ['#fffdf0', '#ffe08f', '#ff9a3d'] : ['#cdc7f2', '#8a7fd0', '#5d50a8'];
  const small = won ? tone.b200 : '#a9a0e0';
  return (
    crescent(126, 130, 120, slope(fill, 0, 22, 0, 252), rim) +
    (hasStar ? star(140, 130, 36, won ? '#fff8e0' : '#e9e6fb', rim) : '') +
    (hasStar ? AROUND : APART).map((place) => star(...place, small)).join('')
  );
}

const RIBBONS = {
  ember: { face: ['#ffc27a', '#f97f36', '#d24a20'], tail: [tone.e600, tone.e700], rim: '#3a1208' },
  violet: { face: ['#9486de', '#6556b8', '#463a88'], tail: ['#3b3075', '#221a4a'], rim: '#150c2c' },
};

/** Holds the title of a result; 480 x 96. */
export function resultRibbon(kind: keyof typeof RIBBONS): string {
  const { face, tail, rim } = RIBBONS[kind];
  const line = `stroke="${rim}" stroke-width="5" stroke-linejoin="round"`;
  return (
    path('M4 19 H476 L460 53 L476 87 H4 L20 53Z', shaded(tail), line) +
    path('M44 7 H436 V69 Q240 49 44 69Z', '#05020d', 'transform="translate(0 7)" opacity=".4"') +
    path('M48 3 H432 V71 Q240 53 48 71Z', shaded(face), line) +
    path('M56 10 H424 V29 Q240 17 56 29Z', '#fff', 'opacity=".35"') +
    star(92, 35, 11, '#fff3cf') +
    star(388, 35, 11, '#fff3cf')
  );
}

/** Behind the rewards of a pop-up; fades out to both sides. */
export function rewardBand(width: number, height: number): string {
  const night = [
    stop(0, '#1c1442', 0),
    stop(0.12, '#241a52', 0.96),
    stop(0.88, '#241a52', 0.96),
    stop(1, '#1c1442', 0),
  ];
  const line = shaded([stop(0, tone.b400, 0), stop(0.5, tone.b200), stop(1, tone.b400, 0)], 0, 0, 1, 0);
  return (
    rect(0, 0, width, height, 0, shaded(night, 0, 0, 1, 0)) +
    rect(0, 0, width, 3, 0, line) +
    rect(0, height - 3, width, 3, 0, line)
  );
}
