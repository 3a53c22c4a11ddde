import { expect, test } from 'vitest';
import { Picture } from '../../platform/controls/Picture';
import { files } from '../../platform/files/Files';
import type { PageSource } from '../../platform/files/Texture';
import { StageNode } from '../../platform/node/StageNode';
import { MemoryFiles, settle } from '../../platform/testing/MemoryFiles';
import { RedDot } from './RedDot';

test('a red dot shows only when the icon in its cell can be drawn', async () => {
  const pixels = { width: 8, height: 8 } as PageSource;
  let bring: (source: PageSource) => void = () => {};
  files.configure({ density: 1, pages: {}, sizes: { 'ui_comm1/ico_red.png': [8, 8], 'icon.png': [8, 8] } });
  files.source = new MemoryFiles({});
  files.source.picture = (address) =>
    address.includes('icon') ? new Promise((answer) => (bring = answer)) : Promise.resolve(pixels);
  const [cell, icon, dot] = [new StageNode(), new Picture(), new RedDot()];
  icon.skin = 'icon.png';
  cell.add(icon);
  cell.add(dot);

  expect(dot.pieces).toEqual([]);
  await settle();
  expect(dot.pieces).toEqual([]);
  bring(pixels);
  await settle();
  expect(dot.pieces).toHaveLength(1);
});
