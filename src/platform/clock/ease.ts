/** How far a tween has come. */
export class Progress {
  /** The share of the time that has passed, 0 to 1. */
  time = NaN;
  /** The share of the way that is done. */
  way = NaN;
}

/** Finds the way for the time. Both stand in a record, since fractions that are passed or answered get a box each. */
export type Ease = (progress: Progress) => void;

const OVERSHOOT = 1.70158;
const BOUNCE = 7.5625;

export const linear: Ease = (at) => {
  at.way = at.time;
};

export const backOut: Ease = (at) => {
  const t = at.time - 1;
  at.way = t * t * ((OVERSHOOT + 1) * t + OVERSHOOT) + 1;
};

export const circularIn: Ease = (at) => {
  at.way = 1 - Math.sqrt(1 - at.time * at.time);
};

export const circularOut: Ease = (at) => {
  const t = at.time - 1;
  at.way = Math.sqrt(1 - t * t);
};

export const quinticIn: Ease = (at) => {
  at.way = at.time ** 5;
};

export const elasticOut: Ease = (at) => {
  const t = at.time;
  at.way = t <= 0 || t >= 1 ? t : 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1;
};

export const bounceOut: Ease = (at) => {
  const t = at.time;
  if (t < 1 / 2.75) at.way = BOUNCE * t * t;
  else if (t < 2 / 2.75) at.way = BOUNCE * (t - 1.5 / 2.75) ** 2 + 0.75;
  else if (t < 2.5 / 2.75) at.way = BOUNCE * (t - 2.25 / 2.75) ** 2 + 0.9375;
  else at.way = BOUNCE * (t - 2.625 / 2.75) ** 2 + 0.984375;
};
