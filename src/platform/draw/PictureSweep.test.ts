/*
 * Runs the sweep on a clock moved by hand and checks which pages are still held after pictures
 * change or leave the stage.
 */
import { expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { Picture } from '../controls/Picture';
import { files } from '../files/Files';
import type { PageSource } from '../files/Texture';
import { StageNode } from '../node/StageNode';
import { PictureSweep, SPARE_PIXELS } from './PictureSweep';

/**
 * One picture fills the spare room exactly, so a single unused one may stay.
 */
const SIZE = [1000, SPARE_PIXELS / 1000] as const;
const fetch = (path: string): void => {
  files.page(path).source = { width: SIZE[0], height: SIZE[1] } as PageSource;
};
const held = (): string[] => files.held.map(({ path }) => path).sort();

test('pictures on the stage and the one used last stay; older ones go, but not those of maps', () => {
  // Only "map.png" is missing from the sizes, so the sweep never considers it.
  files.configure({ density: 1, pages: {}, sizes: { 'hud.png': SIZE, 'old.png': SIZE, 'last.png': SIZE } });
  const root = new StageNode();
  const [hud, screen] = [new Picture(), new Picture()];
  root.add(hud);
  root.add(screen);
  for (const path of ['hud.png', 'old.png', 'last.png', 'map.png']) fetch(path);
  hud.skin = 'hud.png';
  new PictureSweep(root).start();

  for (const skin of ['old.png', 'last.png']) {
    screen.skin = skin;
    clock.advance(60_000, 1000);
  }
  expect(held()).toEqual(['hud.png', 'last.png', 'map.png', 'old.png']);
  // Now "last.png" is unused too; being the more recent, it takes the spare room and "old.png"
  // goes.
  screen.destroy();
  clock.advance(60_000, 1000);
  expect(held()).toEqual(['hud.png', 'last.png', 'map.png']);
  expect(files.texture('old.png')?.width).toBe(SIZE[0]);
});
