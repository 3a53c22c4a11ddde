import sharp from 'sharp';
import { expect, test } from 'vitest';
import { DENSITY } from '../kind';
import { fileConfig, ownerOf } from '../kinds';
import { FAMILIES } from '.';
import { markupOf, pathOf } from './family';
import { type Skin, SKINS } from './skins';

test.each(Object.entries<Skin>(SKINS))(
  '%s fills its size',
  async (_, { skin, size, stateNum = 1, sizeGrid }) => {
    const { width, height } = await sharp(await ownerOf(skin)!.make(skin)).metadata();
    expect([width, height]).toEqual([size[0] * DENSITY, size[1] * stateNum * DENSITY]);
    const [top, right, bottom, left] = (sizeGrid ?? '0,0,0,0').split(',').map(Number);
    expect(top + bottom).toBeLessThan(size[1]);
    expect(left + right).toBeLessThan(size[0]);
  },
);

test('every planned picture can be drawn and has a path of its own', () => {
  const seen = new Set<string>();
  for (const family of FAMILIES) {
    for (const word of family.words) {
      const path = pathOf(family, word);
      expect(seen, path).not.toContain(path);
      expect(ownerOf(path)!.name, path).toBe(family.path);
      seen.add(path);
      if (family.slow) continue;
      expect(markupOf(family, word), path).not.toMatch(/NaN|undefined|Infinity/);
    }
  }
});

test.each(['constructor', '__proto__', '-1', '99999999', 'zz_'])(
  'a family draws something for the word %j',
  (word) => {
    for (const family of FAMILIES) {
      if (family.slow || !family.path.includes('*')) continue;
      expect(markupOf(family, word), family.path).not.toMatch(/NaN|undefined|Infinity/);
    }
  },
);

test('the client knows the size of every interface picture before it has one', () => {
  const { pages, sizes } = fileConfig();
  const packed = Object.assign({}, ...Object.values(pages)) as Record<string, number[]>;
  for (const family of FAMILIES) {
    for (const word of family.words) {
      const path = pathOf(family, word);
      const [, , width, height] = packed[path] ?? [0, 0, ...sizes[path].map((length) => length * DENSITY)];
      expect([width, height], path).toEqual(family.size.map((length) => length * DENSITY));
    }
  }
});
