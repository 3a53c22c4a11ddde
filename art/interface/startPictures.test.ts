import { expect, test } from 'vitest';
import { clientFile } from '../../server/clientFiles';
import { barSkin } from '../../src/platform/controls/Skin';
import type { LayoutNode } from '../../src/platform/layout/LayoutNode';
import { START_PICTURES } from './startPictures';

/** What a node wears, with the moving part of bars. */
function* skinsOf({ type, props, child = [] }: LayoutNode): Iterable<string> {
  const { skin, vScrollBarSkin } = props as { skin?: string; vScrollBarSkin?: string };
  if (skin) yield skin;
  if (skin && type === 'ProgressBar') yield barSkin(skin);
  if (vScrollBarSkin) yield* [vScrollBarSkin, barSkin(vScrollBarSkin)];
  for (const one of child) yield* skinsOf(one);
}

test('all that the start scene wears comes with its first page', async () => {
  const layouts = JSON.parse(String(await clientFile('start.json'))) as Record<string, LayoutNode>;
  const worn = new Set(Object.values(layouts).flatMap((layout) => [...skinsOf(layout)]));
  expect(worn.size).toBeGreaterThan(10);
  expect([...worn].filter((skin) => !START_PICTURES.has(skin))).toEqual([]);
});
