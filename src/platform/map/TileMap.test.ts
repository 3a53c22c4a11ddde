/*
 * Opens a small map in a 640 by 1136 window and checks scrolling, scaling, the report of finished
 * tiles and the refusal of a wrong file. Files are put into memory and the clock is stepped by
 * hand, because even a file that is there answers a frame later. Positions are read through a
 * container on the ground, so they include both offset and scale.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { files } from '../files/Files';
import { TileMap } from './TileMap';
import type { TiledFile } from './TiledFile';

/**
 * Three by four tiles of 400 by 500 make 1200 by 2000 pixels. The window can therefore start at
 * 560, 864 at the farthest.
 */
const MAP: TiledFile = {
  width: 3,
  height: 4,
  tilewidth: 400,
  tileheight: 500,
  layers: [
    { type: 'tilelayer', name: 'bk', width: 3, height: 4, data: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] },
    { type: 'objectgroup', name: 'obj', objects: [{ name: 'root', x: 0, y: 0 }] },
  ],
  tilesets: [
    {
      firstgid: 1,
      image: '11.jpg',
      imagewidth: 1200,
      imageheight: 2000,
      columns: 3,
      tilecount: 12,
      tilewidth: 400,
      tileheight: 500,
      margin: 0,
      spacing: 0,
      name: '11',
    },
  ],
};

function openMap(): TileMap {
  files.put('map/11.json', MAP);
  const map = new TileMap();
  map.setViewSize(640, 1136);
  map.load('map/11.json', (loaded) => expect(loaded).toBe(true));
  // Delivers the file; before this the map has no objects to find.
  clock.step(16);
  return map;
}

test('the window stays inside the map and its offsets fit what is drawn', () => {
  const map = openMap();
  const container = map.container(map.object('obj', 'root')!);
  for (const [to, offset] of [
    [
      [0, 332],
      [0, -332],
    ],
    [
      [-100, -100],
      [0, 0],
    ],
    [
      [10.4, 10.6],
      [-10, -11],
    ],
    [
      [5000, 5000],
      [-560, -864],
    ],
  ] as const) {
    map.moveViewPort(to[0], to[1]);
    // Negating a zero offset gives -0, which `toEqual` tells apart from 0. Adding 0 makes both
    // plain zeros.
    expect([map.viewPortX, map.viewPortY].map((value) => value + 0)).toEqual(
      offset.map((value) => value + 0),
    );
    expect(container.toStage({ x: 100, y: 900 })).toEqual({ x: 100 + offset[0], y: 900 + offset[1] });
  }
});

test('a smaller scale shrinks about the middle of the window', () => {
  const map = openMap();
  const container = map.container(map.object('obj', 'root')!);
  map.moveViewPort(100, 332);
  map.scale = 0.95;
  // The window's middle, 320, 568, shows map point 420, 900 and stays put. A point 320 to its left
  // is then 304 away, hence 16 below.
  expect(container.toStage({ x: 420, y: 900 })).toEqual({ x: 320, y: 568 });
  expect(container.toStage({ x: 100, y: 900 }).x).toBeCloseTo(16);
});

test('shrunk ground still fills the window at the edges of the map', () => {
  const map = openMap();
  const container = map.container(map.object('obj', 'root')!);
  map.scale = 0.95;
  map.moveViewPort(0, 0);
  // Shrinking about the middle alone would put the map's edge at 16, so it is held at 0.
  expect(container.toStage({ x: 0, y: 0 })).toEqual({ x: 0, y: 0 });
  map.moveViewPort(5000, 5000);
  const corner = container.toStage({ x: map.mapWidth, y: map.mapHeight });
  expect([corner.x, corner.y]).toEqual([expect.closeTo(640), expect.closeTo(1136)]);
});

test('tells when the tiles in view are there, again after scrolling, and never once closed', () => {
  const map = openMap();
  const done = vi.fn();
  map.sprite.on('allTextureDone', undefined, done);
  clock.advance(64);
  expect(done).toHaveBeenCalledTimes(1);
  // The top stops at 864, which brings the last row into view for the first time and starts new
  // fetches.
  map.moveViewPort(0, 900);
  clock.advance(64);
  expect(done).toHaveBeenCalledTimes(2);
  // The first row is in view again and its fetches are under way when the map closes.
  map.moveViewPort(0, 0);
  map.close();
  clock.advance(64);
  expect(done).toHaveBeenCalledTimes(2);
});

test('a file that is no map says so and the map stays empty', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  files.put('map/bad.json', { hello: 1 });
  const done = vi.fn();
  new TileMap().load('map/bad.json', done);
  clock.step(16);
  // The content has no layers, so nothing is built and `done` hears false.
  expect(done).toHaveBeenCalledWith(false);
  expect(warn.mock.calls[0][0]).toContain('map/bad.json');
});
