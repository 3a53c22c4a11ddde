import { expect, test } from 'vitest';
import { EFFECTS } from '../cast';
import { EFFECT_KINDS } from '.';
import { effectFrame } from './light';

/** Light this faint may end at the rim of its picture; more would show a straight cut. */
const FAINT = 24;

test.each(Object.entries(EFFECT_KINDS))('%s fits into its pictures', (name, effect) => {
  const drop = EFFECTS.find(({ kind }) => kind === name)?.ground;
  const cut = Array.from({ length: effect.frames }, (_, frame) => {
    const { width, height, pixels } = effectFrame(effect, frame, { drop });
    const cover = (x: number, y: number) => pixels[(y * width + x) * 4 + 3];
    let most = 0;
    for (let x = 0; x < width; x++) most = Math.max(most, cover(x, 0), cover(x, height - 1));
    for (let y = 0; y < height; y++) most = Math.max(most, cover(0, y), cover(width - 1, y));
    return most;
  });
  expect(Math.max(...cut)).toBeLessThan(FAINT);
});
