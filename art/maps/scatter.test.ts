import { expect, test } from 'vitest';
import { CITY_SQUARE } from '../../server/rooms/grounds';
import type { Point } from '../../src/platform/node/geometry';
import { footOf, PILLARS } from '../../src/rules/guild';
import { MAPS } from '../cast';
import { heightOf, scatter } from './scatter';
import { terrainOf } from './terrain';

/** Fighters make room for each other, and are then drawn so far beside where they can walk. */
const ASIDE = 60;

const growthOf = (id: number) => {
  const map = MAPS.find((one) => one.id === id)!;
  const terrain = terrainOf(map);
  const tall = scatter(map, terrain, () => false)
    .map(({ name, x, y }) => ({ name, x, y, top: y - heightOf(name) }))
    .filter(({ y, top }) => y - top > 54);
  expect(tall.length).toBeGreaterThan(50);
  return { ...terrain, tall };
};

test.each([100, 101, 102, 104])(
  'on map %i nobody walks past treetops so near that he steps on them',
  (id) => {
    const { open, tall } = growthOf(id);
    expect(tall.filter(({ x, top }) => open(x, top) < ASIDE)).toEqual([]);
  },
);

test.each<[string, number, readonly Point[], number]>([
  ['the pillars of war', 104, PILLARS.map(footOf), 250],
  ['the boss of the world', 1000, [CITY_SQUARE.middle], 330],
])('there is room for a crowd around %s', (_, id, places, room) => {
  const { tall } = growthOf(id);
  const isNear = ({ x, y, top }: (typeof tall)[number]) =>
    places.some((place) => Math.hypot(x - place.x, Math.max(top - place.y, place.y - y, 0)) < room);
  expect(tall.filter(isNear)).toEqual([]);
});
