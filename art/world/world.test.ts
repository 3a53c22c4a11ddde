import sharp from 'sharp';
import { expect, test } from 'vitest';
import { MAPS } from '../cast';
import type { FrameAtlas } from '../kind';
import { tiledMap } from '../maps/tiled';
import { terrainOf } from '../maps/terrain';
import { type Frame, emptyFrame } from '../toon/frame';
import { WORLD_KINDS } from '.';
import { pack } from './atlas';

const make = (path: string) => WORLD_KINDS.find((kind) => kind.owns(path))!.make(path);

/** A frame with one filled box. */
function box(left: number, top: number, width: number, height: number, tone: number): Frame {
  const frame = emptyFrame(40, 30);
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) frame.pixels.fill(tone, (y * 40 + x) * 4, (y * 40 + x) * 4 + 4);
  return frame;
}

test('an atlas puts every frame together again from its picture', () => {
  const frames = [box(3, 4, 10, 20, 50), box(20, 0, 20, 5, 90), emptyFrame(40, 30), box(0, 25, 40, 5, 200)];
  const { atlas, picture } = pack({ density: 2, frames }, 'a.webp');
  frames.forEach((frame, i) => {
    const { frame: piece, offset, source } = atlas.frames[i];
    const whole = emptyFrame(source[0] * 2, source[1] * 2);
    for (let y = 0; y < piece[3]; y++)
      for (let x = 0; x < piece[2] * 4; x++) {
        const to = ((y + offset[1] * 2) * whole.width + offset[0] * 2) * 4 + x;
        whole.pixels[to] = picture.pixels[((y + piece[1]) * picture.width + piece[0]) * 4 + x];
      }
    expect(whole).toEqual(frame);
  });
});

test.each([
  'monster/m101_r/2',
  'monster/m4321_q/2',
  'role/r9999_s/4',
  'role_arms/r1112_s/0',
  'angel/a2105_s',
  'angel/jl77_4s',
  'effect/e9999C',
  'ue/ue999',
  'medal/99',
])('%s has frames inside its picture, planned or not', async (name) => {
  const atlas = JSON.parse((await make(`${name}.atlas`)).toString()) as FrameAtlas;
  const picture = new URL(atlas.picture, `file:///${name}`).pathname.slice(1);
  const { width, height } = await sharp(await make(picture)).metadata();
  expect(atlas.frames.length).toBeGreaterThan(3);
  for (const { frame, source } of atlas.frames) {
    expect(frame[0] + frame[2]).toBeLessThanOrEqual(width);
    expect(frame[1] + frame[3]).toBeLessThanOrEqual(height);
    expect(source).toEqual(atlas.frames[0].source);
  }
});

test.each(MAPS.map((map) => [map.id, map] as const))(
  'map %i covers its land and opens on free ground',
  (id, map) => {
    const { layers, tilesets, tilewidth, tileheight, width, height } = tiledMap(map);
    expect([width * tilewidth, height * tileheight]).toEqual([map.width, map.height]);
    expect(
      tilesets
        .map(({ image }) => image)
        .every((image) => WORLD_KINDS.some((kind) => kind.paths().includes(`map/${image}`))),
    ).toBe(true);
    const { properties, objects } = layers[1] as Extract<(typeof layers)[number], { objects: unknown }>;
    expect(properties[0]).toMatchObject({ name: 'mapName', value: map.name });
    expect(objects[0]).toMatchObject({ name: 'root', x: 0, y: 0 });
    if (id === 1000) return expect([properties.length, objects.length]).toEqual([1, 1]);
    const born = Array.from({ length: Number(properties[1].value) }, (_, i) => `pt_${i}`);
    expect(objects.slice(1).map(({ name }) => name)).toEqual([...born, 'pt_boss', 'pt_player']);
    const { open } = terrainOf(map);
    for (const { x, y, properties: own } of objects.slice(1)) {
      expect(open(x, y + 50)).toBeLessThan(-30);
      expect(own?.[0].value).toBeTypeOf('number');
    }
  },
);
