import { expect, test } from 'vitest';
import { pack } from './pack';

test('boxes of all sizes stand on the pages without touching each other', () => {
  let state = 11;
  const next = (most: number) => 1 + ((state = (state * 16807) % 2147483647) % most);
  const boxes = Array.from({ length: 300 }, (_, i) => [`p${i}`, next(i % 7 ? 90 : 500), next(140)] as const);

  const pages = pack(boxes, 512);

  expect(pages.flatMap((places) => Object.keys(places))).toHaveLength(boxes.length);
  for (const places of pages) {
    const all = Object.values(places);
    all.forEach(([x, y, width, height], i) => {
      expect(x + width).toBeLessThanOrEqual(512);
      expect(y + height).toBeLessThanOrEqual(512);
      const touched = all
        .slice(i + 1)
        .filter(([x2, y2, w2, h2]) => x <= x2 + w2 && x2 <= x + width && y <= y2 + h2 && y2 <= y + height);
      expect(touched).toEqual([]);
    });
  }
});
