/*
 * Builds the backgrounds on which figures are placed. Three colours of a named sky are turned into
 * five tones, and these go to a ground that paints hills, woods, water or buildings. For a place
 * under the sky, scenery first lays down the sky, stars, a soft light behind the people and the
 * chosen night light, and then the ground; a room replaces all of that. Random details come from
 * seeded sequences, so the order in which a ground draws its numbers is part of its look. The
 * simpler landscape uses the same skies but takes neither a place nor people.
 */
import { castle, sequence } from '../landscape';
import { crescent, star } from '../ornaments';
import { circle, ellipse, group, path, radial, rect, shaded, slope, stop, stroke } from '../svg';
import { besides, blend, type Ground, range, type Tones } from './land';
import { NIGHT_LIGHTS, type NightLight } from './nightLights';
import { ROOMS } from './rooms';

/** Evening skies: every card, banner and job has one. */
export const SKIES = {
  night: ['#4d409a', '#2a2159', '#1a1338'],
  ember: ['#d9744a', '#8a2f4c', '#3a1440'],
  rose: ['#d0608a', '#74307a', '#2c1654'],
  azure: ['#4f9fd8', '#2c4f9c', '#1c2058'],
  lagoon: ['#4fc0b4', '#1f6a84', '#142c58'],
  leaf: ['#7cba5c', '#2f7a5c', '#16304c'],
  violet: ['#a070d8', '#5a2f9c', '#251458'],
  gold: ['#f0b45a', '#b05a34', '#4a1c40'],
  grey: ['#8d87a3', '#55506a', '#2d2840'],
};

/**
 * Follows from the keys, so a new sky can be used by name at once. Its colours must go from light
 * to dark, because they are read by position.
 */
export type SkyName = keyof typeof SKIES;

/** Hills under a crescent, for places where a picture says what a row is about. */
export function landscape(width: number, height: number, sky: SkyName, moon = 0.8): string {
  const [light, middle, dark] = SKIES[sky];
  // Each hill starts at `top` on the left and ends higher on the right by 0.4 of the swell: with a
  // height of 100, the first goes from 74 to 68.4. The path then runs around the bottom corners to
  // fill everything below.
  const hill = (top: number, swell: number, color: string, opacity: number) =>
    path(
      `M0 ${height * top} C${width * 0.2} ${height * (top - swell)} ${width * 0.34} ${height * (top + swell * 0.6)} ${width * 0.52} ${height * top}` +
        ` C${width * 0.7} ${height * (top - swell)} ${width * 0.86} ${height * (top + swell * 0.4)} ${width} ${height * (top - swell * 0.4)} V${height} H0Z`,
      color,
      `opacity="${opacity}"`,
    );
  // The smaller limit wins, so the moon fits both flat and narrow pictures: 100 by 100 gives 20,
  // not 34.
  const radius = Math.min(height * 0.34, width * 0.2);
  return (
    rect(0, 0, width, height, 0, shaded([dark, middle, light])) +
    circle(
      width * moon,
      height * 0.42,
      radius * 1.7,
      radial([stop(0, '#fff3cf', 0.4), stop(1, '#fff3cf', 0)]),
    ) +
    crescent(
      width * moon,
      height * 0.42,
      radius,
      slope(['#fffbe6', '#ffd98a', '#ff9a4d'], 0, 0, 0, height),
      'opacity=".75"',
    ) +
    star(width * 0.56, height * 0.2, 5, '#fff', 'opacity=".8"') +
    star(width * 0.93, height * 0.16, 4, '#fff', 'opacity=".7"') +
    star(width * 0.4, height * 0.34, 3.5, '#fff', 'opacity=".6"') +
    hill(0.74, 0.14, middle, 0.75) +
    hill(0.88, 0.1, dark, 0.9)
  );
}

/**
 * Distance is shown by tone: haze and far lie between light and middle, mid and near between
 * middle and dark. Grounds therefore look deep when they use them in this order from back to
 * front.
 */
const tonesOf = ([light, middle, dark]: string[]): Tones => ({
  haze: blend(light, middle, 0.35),
  far: blend(light, middle, 0.75),
  mid: blend(middle, dark, 0.4),
  near: blend(middle, dark, 0.85),
  glow: blend(light, '#fff3cf', 0.6),
});

const pine = (x: number, foot: number, tall: number, color: string): string =>
  path(
    [0, 0.26, 0.5]
      .map((up, i) => {
        const [base, half] = [foot - tall * up, tall * (0.3 - i * 0.065)];
        // Each of the three layers is half the tree high and starts below the tip of the one
        // before. For a tree of 100 they span 0 to 50, 26 to 76 and 50 to 100, so the last tip is
        // exactly at the full height.
        return `M${x} ${base - tall * 0.5}L${x + half} ${base}H${x - half}Z`;
      })
      .join(''),
    color,
  );

const wood = (
  width: number,
  foot: number,
  tall: number,
  step: number,
  color: string,
  seed: number,
): string => {
  const next = sequence(seed);
  let trees = '';
  // Trees stand 0.6 to 1.4 steps apart, and the row goes one step past the right edge so that it
  // does not end in view. The step must be above zero, or the loop would not end.
  for (let x = 0; x < width + step; x += step * (0.6 + next() * 0.8))
    trees += pine(x, foot + next() * 6, tall * (0.7 + next() * 0.5), color);
  return trees;
};

const meadow: Ground = (w, h, { far, mid, near, glow }) => {
  const [back, front] = [
    range(w, h, h * 0.7, h * 0.07, w * 0.24, 5),
    range(w, h, h * 0.88, h * 0.04, w * 0.3, 9),
  ];
  return (
    path(back.body, shaded([far, mid])) +
    stroke(back.line, glow, 2, 'opacity=".35"') +
    path(front.body, shaded([mid, near])) +
    stroke(front.line, glow, 2, 'opacity=".3"')
  );
};

const castleHill: Ground = (w, h, tones, people) => {
  const x = besides(people, w, h);
  const { far, mid, near, glow } = tones;
  const top = h * 0.72;
  // S mirrors the last control point, so the right slope continues the left one without a kink and
  // the top is level where the castle stands.
  const hill = `M${x - h} ${h}C${x - h * 0.5} ${top} ${x - h * 0.3} ${top} ${x} ${top}S${x + h * 0.5} ${top} ${x + h} ${h}Z`;
  const front = range(w, h, h * 0.86, h * 0.03, w * 0.3, 9);
  // The castle is sunk 2 below the top and drawn before its hill, which hides its lower edge. It
  // is drawn at the origin and then scaled with the height: 160 / 370 is about 0.43.
  return (
    path(range(w, h, h * 0.66, h * 0.05, w * 0.16, 14).body, shaded([tones.haze, far])) +
    `<g opacity=".8">${group(x, top + 2, h / 370, castle(0, 0))}</g>` +
    path(hill, shaded([far, mid])) +
    path(front.body, shaded([mid, near])) +
    stroke(front.line, glow, 2, 'opacity=".3"')
  );
};

const GROUNDS = {
  meadow,

  peaks: (w, h, tones, people) => {
    const { body, crest } = range(w, h, h * 0.52, h * 0.17, h * 0.42, 23, true);
    const snow = crest
      .filter((_, i) => i % 2 === 0)
      .map(([x, y]) => {
        const d = h * 0.09;
        // Starts at the peak, goes down its right side and returns in a zigzag. With h = 160, d is
        // 14.4, and the cap reaches 14.4 to the right and about 13.7 to the left.
        return `M${x} ${y}l${d} ${d}l${-d * 0.55} ${-d * 0.15}l${-d * 0.4} ${d * 0.5}l${-d * 0.5} ${-d * 0.5}l${-d * 0.5} ${d * 0.25}Z`;
      })
      .join('');
    return (
      path(body, shaded([tones.haze, tones.far])) +
      path(snow, '#fff', 'opacity=".5"') +
      meadow(w, h, tones, people)
    );
  },

  wood: (w, h, { haze, far, mid, near, glow }) => {
    const front = range(w, h, h * 0.88, h * 0.03, w * 0.3, 4);
    // Each row of trees is followed by a ridge that hides the feet. The back row is lower, denser
    // and paler, which makes it look farther away.
    return (
      wood(w, h * 0.74, h * 0.36, h * 0.16, haze, 3) +
      path(range(w, h, h * 0.73, h * 0.025, w * 0.12, 11).body, shaded([far, mid])) +
      wood(w, h * 0.86, h * 0.42, h * 0.24, mid, 8) +
      path(front.body, near) +
      stroke(front.line, glow, 2, 'opacity=".25"')
    );
  },

  lake: (w, h, { haze, far, mid, near, glow }) => {
    // The shore gets the water level, 0.66 of h, in place of the full height.
    const shore = range(w, h * 0.66, h * 0.56, h * 0.05, w * 0.2, 6);
    const bank = range(w, h, h * 0.93, h * 0.03, w * 0.34, 12);
    const next = sequence(17);
    const ripples = Array.from({ length: 22 }, (_, i) => {
      // Heights are spread evenly by index and only x is random, so the ripples cannot bunch up in
      // one band of the water.
      const y = h * (0.69 + (i / 22) * 0.22);
      const x = next() * w;
      const long = h * (0.06 + next() * 0.16);
      return stroke(`M${x} ${y}h${long}`, glow, 2, `opacity="${0.25 + next() * 0.35}"`);
    });
    return (
      path(shore.body, shaded([haze, far])) +
      rect(0, h * 0.66, w, h * 0.34, 0, shaded([blend(haze, glow, 0.35), mid])) +
      ripples.join('') +
      path(bank.body, near)
    );
  },

  castle: castleHill,

  clouds: (w, h, { haze, far, mid, glow }) => {
    const bank = (top: number, radius: number, seed: number, from: string, to: string) => {
      const next = sequence(seed);
      let puffs = `M0 ${h}V${top + radius}H${w}V${h}Z`;
      for (let x = -radius * next(); x < w + radius; x += radius * (0.9 + next() * 0.6)) {
        const [r, y] = [radius * (0.7 + next() * 0.6), top + radius * (0.8 + next() * 0.4)];
        // Both arcs turn clockwise, as the block underneath does. With the usual fill rule the
        // overlapping shapes then merge; a puff drawn the other way round would cut holes.
        puffs += `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`;
      }
      return path(puffs, slope([from, to], 0, top - radius * 0.4, 0, top + radius * 2));
    };
    return (
      bank(h * 0.52, h * 0.16, 3, blend(haze, glow, 0.2), haze) +
      bank(h * 0.68, h * 0.15, 8, blend(haze, glow, 0.55), blend(haze, far, 0.5)) +
      bank(h * 0.86, h * 0.12, 15, blend(far, glow, 0.35), mid)
    );
  },

  volcano: (w, h, { mid, near }, people) => {
    const x = besides(people, w, h);
    const [top, lip, foot] = [h * 0.44, h * 0.07, h * 0.75];
    const front = range(w, h, h * 0.87, h * 0.03, h * 0.42, 7, true);
    const next = sequence(3);
    /** Lava winds down, gets wider, and goes out of sight behind the ridge in front. */
    const bends = [
      [0, 0.44, 0.03],
      [0.035, 0.56, 0.016],
      [-0.03, 0.68, 0.026],
      [0.05, 0.82, 0.04],
      [0.02, 1, 0.05],
    ];
    const bank = (way: number) =>
      bends.map(([aside, down, half]) => [x + (aside + way * half) * h, down * h]);
    const along = (places: number[][]) =>
      places
        .slice(1)
        .map(([toX, toY], i) => {
          const [fromX, fromY] = places[i];
          // Both control points lie at half height, straight below and above the ends. Each bend
          // so begins and ends vertically, and the pieces join smoothly.
          const middle = (fromY + toY) / 2;
          return `C${fromX} ${middle} ${toX} ${middle} ${toX} ${toY}`;
        })
        .join('');
    // One bank runs down and the other back up, which makes a closed outline. The first bend lies
    // at 0.44 of h like the crater, and its half width of 0.03 fits within the lip of 0.07.
    const [left, right] = [bank(-1), bank(1).toReversed()];
    const stream = `M${left[0].join(' ')}${along(left)}L${right[0].join(' ')}${along(right)}Z`;
    const sparks = Array.from({ length: 26 }, () =>
      circle(next() * w, next() * h * 0.8, 1 + next() * 2, '#ffd98a', `opacity="${0.3 + next() * 0.6}"`),
    );
    return (
      circle(x, top, h * 0.3, radial([stop(0, '#ffd98a', 0.85), stop(1, '#ff8a3d', 0)])) +
      path(
        `M${x - lip} ${top}Q${x} ${top + 8} ${x + lip} ${top}Q${x + foot * 0.4} ${h * 0.7} ${x + foot} ${h}` +
          `H${x - foot}Q${x - foot * 0.4} ${h * 0.7} ${x - lip} ${top}Z`,
        shaded([mid, near]),
      ) +
      path(stream, slope(['#fff0b8', '#ff9a3d', '#e0451f'], 0, top, 0, h * 0.9)) +
      ellipse(x, top + 3, lip * 0.95, h * 0.018, '#fff0b8') +
      path(front.body, near) +
      stroke(front.line, '#ff9a4d', 2.5, 'opacity=".6"') +
      sparks.join('')
    );
  },

  feast: (w, h, tones, people) => {
    const colors = ['#ffd257', '#ff8f96', '#9fe2ff', '#a6ee8a', '#d9b0ff'];
    const cord = (from: number, to: number, sag: number) => {
      const flags = Array.from({ length: 9 }, (_, i) => {
        const t = (i + 0.5) / 9;
        // The same curve as the cord below: a control point at twice the sag gives 4 * t * (1 - t)
        // times the sag, so the flags hang on the line. In the middle, at t = 0.5, that is the
        // full sag.
        const [x, y, d] = [from + (to - from) * t, h * 0.02 + sag * 4 * t * (1 - t), h * 0.05];
        return path(`M${x - d} ${y}H${x + d}L${x} ${y + d * 2.2}Z`, colors[i % colors.length]);
      });
      return (
        stroke(
          `M${from} ${h * 0.02}Q${(from + to) / 2} ${h * 0.02 + sag * 2} ${to} ${h * 0.02}`,
          tones.near,
          3,
        ) + flags.join('')
      );
    };
    const next = sequence(19);
    const confetti = Array.from({ length: 34 }, (_, i) => {
      const [x, y] = [next() * w, h * (0.1 + next() * 0.6)];
      return `<g transform="rotate(${next() * 90} ${x} ${y})">${rect(x, y, 7, 4, 1, colors[i % colors.length], 'opacity=".8"')}</g>`;
    });
    return (
      castleHill(w, h, tones, people) +
      cord(-20, w * 0.52, h * 0.1) +
      cord(w * 0.52, w + 20, h * 0.13) +
      confetti.join('')
    );
  },
} satisfies Record<string, Ground>;

/** A place, and where people stand in it. One under the sky has a light there. */
export type Place =
  | readonly [ground: keyof typeof GROUNDS, people: number, light: NightLight]
  | readonly [room: keyof typeof ROOMS, people: number, light?: undefined];

/** Where a scene is. Without a sky above it a place has a light of its own. */
export function scenery(width: number, height: number, sky: SkyName, place: Place): string {
  const [ground, people, light] = place;
  const tones = tonesOf(SKIES[sky]);
  // Only rooms come without a light, so this check also tells the compiler which table the ground
  // belongs to. Rooms paint their whole area and need no sky.
  if (light === undefined) return ROOMS[ground](width, height, tones, people);
  const next = sequence(people + light.length);
  const stars = Array.from({ length: 9 }, () =>
    star(next() * width, next() * height * 0.5, 2.5 + next() * 3, '#fff', `opacity="${0.4 + next() * 0.4}"`),
  );
  // The same colours as in tonesOf, named by height: the lightest lies at the horizon, the darkest
  // at the top.
  const [low, middle, high] = SKIES[sky];
  return (
    rect(0, 0, width, height, 0, shaded([high, middle, low])) +
    stars.join('') +
    // So that people stand out.
    circle(people, height * 0.55, height * 0.8, radial([stop(0, tones.glow, 0.5), stop(1, tones.glow, 0)])) +
    NIGHT_LIGHTS[light](width, height, tones, people) +
    GROUNDS[ground](width, height, tones, people)
  );
}
