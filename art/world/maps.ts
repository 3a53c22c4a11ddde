import type { Canvas } from '@napi-rs/canvas';
import sharp from 'sharp';
import { MAPS, type MapEntry } from '../cast';
import type { Kind } from '../kind';
import type { Window } from '../maps/field';
import { paintMap } from '../maps/paint';
import { tileName, tileSize, tiledMap } from '../maps/tiled';

const FILE = /^map\/(\d+)(?:\.json|_small\.jpg|\/(\d+)_(\d+)\.webp)$/;

/** An unknown map looks like one of the others, but not like the city. */
const mapOf = (id: number): MapEntry => MAPS.find((map) => map.id === id) ?? { ...MAPS[id % 12], id };

const picture = (canvas: Canvas) =>
  sharp(canvas.data(), { raw: { width: canvas.width, height: canvas.height, channels: 4 } }).removeAlpha();

/** Large maps show a small picture while their tiles arrive. */
const PREVIEW = 0.16;
const hasPreview = ({ id }: MapEntry) => id >= 100;

export const maps: Kind = {
  name: 'maps',
  owns: (path) => FILE.test(path),
  paths: () =>
    MAPS.flatMap((map) => {
      const { columns, rows } = tileSize(map);
      const files = [`map/${map.id}.json`];
      if (hasPreview(map)) files.push(`map/${map.id}_small.jpg`);
      for (let row = 0; row < rows; row++)
        for (let column = 0; column < columns; column++)
          files.push(`map/${map.id}/${tileName(column, row)}.webp`);
      return files;
    }),
  async make(path) {
    const [, id, row, column] = FILE.exec(path) ?? [];
    const map = mapOf(+id);
    if (path.endsWith('.json')) return Buffer.from(JSON.stringify(tiledMap(map)));
    const whole: Window = { x: 0, y: 0, width: map.width, height: map.height, scale: PREVIEW };
    if (row === undefined) return picture(paintMap(map, whole)).jpeg({ quality: 74 }).toBuffer();
    const { width, height } = tileSize(map);
    const tile = { x: +column * width, y: +row * height, width, height, scale: 1 };
    return picture(paintMap(map, tile)).webp({ quality: 74, effort: 6 }).toBuffer();
  },
};
