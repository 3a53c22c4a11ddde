/** Turns the share of time passed, 0 to 1, into the share of the way done. */
export type Ease = (time: number) => number;

const OVERSHOOT = 1.70158;
const BOUNCE = 7.5625;

export const linear: Ease = (t) => t;

export const backOut: Ease = (t) => (t - 1) ** 2 * ((OVERSHOOT + 1) * (t - 1) + OVERSHOOT) + 1;

export const circularIn: Ease = (t) => 1 - Math.sqrt(1 - t * t);

export const circularOut: Ease = (t) => Math.sqrt(1 - (t - 1) ** 2);

export const quinticIn: Ease = (t) => t ** 5;

export const elasticOut: Ease = (t) =>
  t <= 0 || t >= 1 ? t : 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1;

export const bounceOut: Ease = (t) => {
  if (t < 1 / 2.75) return BOUNCE * t * t;
  if (t < 2 / 2.75) return BOUNCE * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return BOUNCE * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return BOUNCE * (t - 2.625 / 2.75) ** 2 + 0.984375;
};
