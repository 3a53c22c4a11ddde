/*
 * Paints enclosed places as strings of SVG, in which a later shape covers an earlier one. Three of
 * the four places are the same cave with another lamp handed to it, while the last is a complete
 * ground by itself. Large shapes are sized by the height h, so a wider picture shows more of the
 * room instead of larger shapes. Whoever picks a ground from ROOMS gives it the size, the tones
 * and the place of the people, around which lights and windows are laid out.
 */
import { clamp } from '../../toon/math';
import { sequence } from '../landscape';
import { circle, path, radial, rect, shaded, slope, stop, stroke } from '../svg';
import { besides, blend, type Ground, range } from './land';

/** Light that gets weaker with the distance. */
const shine = (x: number, y: number, radius: number, color: string, strength = 0.7): string =>
  circle(x, y, radius, radial([stop(0, color, strength), stop(0.4, color, strength / 2), stop(1, color, 0)]));

/** A crystal with a bright and a dark side, from its foot up. */
const crystal = (
  x: number,
  foot: number,
  tall: number,
  lean: number,
  light: string,
  dark: string,
): string => {
  const half = tall * 0.13;
  const [tip, shoulder] = [`${x + lean * tall} ${foot - tall}`, foot - tall * 0.74];
  // The shoulders lie at 74% of the height, so they get 74% of the lean; otherwise the crystal
  // would bend between foot and tip. The edge between the sides sits a little to the right, which
  // leaves the bright side 1.2 halves wide and the dark one 0.8.
  const [left, middle, right] = [-half, half * 0.2, half].map((side) => x + side + lean * tall * 0.74);
  return (
    path(`M${x - half * 0.8} ${foot}L${left} ${shoulder}L${tip}L${middle} ${shoulder}L${x} ${foot}Z`, light) +
    path(`M${x} ${foot}L${middle} ${shoulder}L${tip}L${right} ${shoulder}L${x + half * 0.8} ${foot}Z`, dark)
  );
};

/** How far aside, how tall, and how it leans. */
const CLUSTER = [
  [-0.16, 0.36, -0.42],
  [0.17, 0.4, 0.4],
  [-0.1, 0.58, -0.2],
  [0.11, 0.52, 0.2],
  [0, 0.74, 0.02],
] as const;

/**
 * Crystals, lava or torches that light a cave. They are drawn after the rocks at its back and before those in front,
 * which hide their feet.
 */
type Lamp = Ground;

const crystals: Lamp = (w, h, { haze, glow }, people) => {
  const [light, dark] = [slope(['#ffffff', glow], 0, h * 0.1, 0, h * 0.7), blend(haze, glow, 0.3)];
  const cluster = (x: number, size: number) =>
    shine(x, h * 0.56, h * 0.8 * size, glow, 0.8) +
    CLUSTER.map(([aside, tall, lean]) =>
      crystal(x + aside * h * size, h * 0.84, h * tall * size, lean, light, dark),
    ).join('');
  // The smaller cluster goes to the other side of the people, a tenth farther off: if the first
  // stands 100 to their right, it stands 110 to their left.
  return cluster(besides(people, w, h), 1) + cluster(people - (besides(people, w, h) - people) * 1.1, 0.66);
};

/** Stone that has grown together from above and from below. */
const pillar = (x: number, h: number): string => {
  const side = (way: number) =>
    [0.3, 0.12, 0.07, 0.13, 0.34].map(
      (half, i) => `${x + way * half * h} ${[0, 0.2, 0.46, 0.7, 0.95][i] * h}`,
    );
  // The right side is reversed so that the outline runs down the left and back up the right.
  // Without that the two edges would cross.
  return `M${side(-1).join('L')}L${side(1).toReversed().join('L')}Z`;
};

/** A lake that lights the cave from below. */
const lava: Lamp = (w, h, { near }, people) => {
  const next = sequence(people);
  // The ratio is rounded before it is multiplied: 580 by 160 gives 4 * 7 = 28 waves. The sparks
  // below draw from the same sequence, so another number of waves also moves them.
  const waves = Array.from({ length: Math.round(w / h) * 7 }, () => {
    const [x, y, long] = [next() * w, h * (0.74 + next() * 0.14), h * (0.08 + next() * 0.2)];
    return stroke(`M${x} ${y}h${long}`, '#fff0b8', h * 0.012, `opacity="${0.4 + next() * 0.5}"`);
  });
  const sparks = Array.from({ length: 18 }, () =>
    circle(
      people + (next() - 0.5) * h * 2.4,
      h * (0.1 + next() * 0.6),
      h * (0.006 + next() * 0.01),
      '#ffd98a',
      `opacity="${0.4 + next() * 0.6}"`,
    ),
  );
  return (
    rect(
      0,
      0,
      w,
      h,
      0,
      shaded([stop(0, '#f0552e', 0.1), stop(0.5, '#f0552e', 0.45), stop(0.72, '#ff9a3d', 0.9)]),
    ) +
    rect(0, h * 0.72, w, h * 0.28, 0, shaded(['#ffcf5c', '#ff8a3d', '#d9401f'])) +
    waves.join('') +
    [-0.85, 0.8].map((aside) => path(pillar(people + aside * h, h), near)).join('') +
    sparks.join('')
  );
};

const flame = (x: number, y: number, size: number, fill: string): string =>
  path(
    `M${x} ${y - size * 2.2}C${x + size * 0.4} ${y - size} ${x + size} ${y - size * 0.9} ${x + size * 0.8} ${y}` +
      `Q${x} ${y + size * 0.7} ${x - size * 0.8} ${y}C${x - size} ${y - size * 0.8} ${x - size * 0.2} ${y - size} ${x} ${y - size * 2.2}Z`,
    fill,
  );

const torches: Lamp = (w, h, { near }, people) =>
  [-0.52, 0.52]
    .map((aside) => {
      // Keeps both torches inside the picture. With h = 160 and people at 90 the left one would
      // stand at 6.8 and is moved to 19.2; the right one stays at 173.2.
      const [x, y, size] = [clamp(people + aside * h, h * 0.12, w - h * 0.12), h * 0.4, h * 0.07];
      return (
        shine(x, y - size, h * 0.8, '#ffb04a') +
        stroke(`M${x} ${y + size}V${h}`, near, h * 0.035) +
        flame(x, y, size, '#ff8a3d') +
        flame(x, y, size * 0.6, '#fff0b8') +
        path(`M${x - size} ${y}H${x + size}L${x + size * 0.4} ${y + size}H${x - size * 0.4}Z`, near)
      );
    })
    .join('');

const cave =
  (lamp: Lamp): Ground =>
  (w, h, tones, people) => {
    const { haze, mid, near } = tones;
    const next = sequence(13 + people);
    let teeth = `M0 0H${w}`;
    // Teeth are added from right to left, and the last may reach past the left edge before the
    // path is closed. The loop ends because each tooth is at least a tenth of h wide, so h must be
    // above zero.
    for (let x = w; x > 0;) {
      const wide = h * (0.1 + next() * 0.14);
      teeth += `L${x - wide / 2} ${h * (0.1 + next() * 0.28)}L${x - wide} ${h * 0.06}`;
      x -= wide;
    }
    const back = range(w, h, h * 0.6, h * 0.08, h * 0.3, 21, true);
    const front = range(w, h, h * 0.88, h * 0.03, h * 0.4, 5, true);
    return (
      rect(0, 0, w, h, 0, shaded([near, mid])) +
      path(back.body, shaded([blend(haze, mid, 0.6), mid])) +
      lamp(w, h, tones, people) +
      path(`${teeth}Z`, near) +
      path(front.body, near)
    );
  };

/** Light falls through its windows upon the floor. */
const hall: Ground = (w, h, { haze, far, mid, near, glow }, people) => {
  const step = h * 0.62;
  const wide = step * 0.56;
  const floor = h * 0.8;
  // A window is 0.56 steps wide and x is its left edge, so -0.28 puts the middle one exactly
  // behind the people.
  const windows = [-1.28, -0.28, 0.72].map((aside) => people + step * aside);
  const beam = slope([stop(0, glow, 0.34), stop(1, glow, 0.06)], 0, h * 0.3, 0, h);
  return (
    rect(0, 0, w, floor, 0, shaded([near, mid, far])) +
    rect(0, floor, w, h - floor, 0, shaded([mid, near])) +
    rect(0, floor, w, 3, 0, glow, 'opacity=".5"') +
    windows
      .map(
        (x) =>
          path(
            `M${x} ${floor}V${h * 0.38}A${wide / 2} ${wide / 2} 0 0 1 ${x + wide} ${h * 0.38}V${floor}Z`,
            shaded([haze, blend(haze, glow, 0.55)]),
          ) +
          rect(x + wide / 2 - 2, h * 0.14, 4, floor - h * 0.14, 0, mid) +
          rect(x, h * 0.46, wide, 4, 0, mid),
      )
      .join('') +
    windows
      .map((x) => path(`M${x} ${h * 0.38}H${x + wide}L${x + wide + h * 0.5} ${h}H${x + h * 0.36}Z`, beam))
      .join('')
  );
};

/** Places without a sky. Each has a light of its own. */
export const ROOMS = {
  crystalCave: cave(crystals),
  lavaCave: cave(lava),
  torchCave: cave(torches),
  hall,
} satisfies Record<string, Ground>;
