import type { Instrument } from './instruments';
import { ring } from './tones';
import { blend, fade, filter, noise, swell } from './wave';

/** Wood, metal and air: what is heard when somebody does something. */
export const things = {
  /** A knuckle on a wooden box. */
  knock: (hertz, _, strength) =>
    blend(
      [
        ring(
          hertz,
          [
            [1, 1, 0.09],
            [2.42, 0.4, 0.05],
            [0.5, 0.5, 0.12],
          ],
          0.001,
        ),
        strength,
      ],
      [fade(filter(noise(0.03), 3200), 0.025), 0.5 * strength],
    ),
  coin: (hertz, _, strength) =>
    ring(
      hertz,
      [
        [1, 0.7, 0.35],
        [1.51, 0.5, 0.3],
        [2.74, 0.25, 0.16],
        [4.1, 0.1, 0.08],
      ].map(([ratio, gain, seconds]) => [ratio, gain * strength, seconds] as const),
      0.001,
    ),
  /** A blade meets armour, softened so that it can be heard all day. */
  blade: (hertz, _, strength) =>
    blend(
      [
        ring(
          hertz,
          [
            [1, 0.5, 0.22],
            [2.32, 0.4, 0.18],
            [3.86, 0.22, 0.12],
            [5.4, 0.08, 0.08],
          ],
          0.001,
        ),
        strength,
      ],
      [fade(filter(filter(noise(0.1), 4200), 500, true), 0.09), 1.1 * strength],
    ),
  /** Air that something cuts through. */
  rush: (hertz, _, strength, take) =>
    blend([swell(filter(filter(noise(0.16, take), hertz * 2), hertz, true), 0.07, 0.08), strength * 1.6]),
} satisfies Record<string, Instrument>;
