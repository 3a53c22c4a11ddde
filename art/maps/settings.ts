import type { Standing } from './scatter';

const at = (name: string, x: number, y: number, color?: string, seed = 1): Standing => ({
  name,
  x,
  y,
  seed,
  color,
  weight: 1,
});

/** Single spots of the city that nobody can enter. */
const FLOWERBEDS = [
  [64, 866],
  [113, 868],
  [1268, 984],
  [550, 2106],
  [752, 2174],
  [755, 2220],
] as const;

/** What has a place of its own, by map. */
export const LANDMARKS: Readonly<Record<number, readonly Standing[]>> = {
  1000: [
    at('tower', 880, 400, '#6a5ab0'),
    at('gate', 1630, 262, '#c9503c'),
    // The messenger of the nobles has a stall in their colour.
    at('tent', 270, 688, '#7a3fb0', 2),
    at('fountain', 596, 1830),
    at('fountain', 1330, 1830),
    ...FLOWERBEDS.map(([x, y], i) => ({ ...at('bush', x, y, '#6aa84a', 1 + (i % 3)), second: '#ff8ab0' })),
  ],
};

/** Middle and size of what is inlaid in the ground. */
export const EMBLEMS: Readonly<Record<number, readonly [x: number, y: number, radius: number]>> = {
  1000: [960, 1210, 230],
};

/** Where something else will stand, that would cover what grows there. */
export const RESERVED: Readonly<
  Record<number, { left: number; right: number; top: number; bottom: number }>
> = {
  // The third statue.
  1000: { left: 1270, right: 1530, top: 700, bottom: 1000 },
};
