import { expect, test } from 'vitest';
import { colourNumber } from './colour';
import { contrast, inkOn } from './ink';

test.each([
  ['paper', 0xe8d3a6, ['#ffffff', '#99ff82', '#4ddbff', '#ffea00'], ['#5c411f', '#360a0a']],
  ['night', 0x3a2f78, ['#000000', '#e62404', '#062638', '#540a9c'], ['#ffffff', '#ffd574']],
] as const)('on %s every colour can be read, and good ones stay', (surface, tone, poor, good) => {
  for (const colour of poor) {
    expect(contrast(colourNumber(inkOn(surface, colour)), tone), colour).toBeGreaterThanOrEqual(4.5);
  }
  for (const colour of good) expect(inkOn(surface, colour)).toBe(colour);
});
