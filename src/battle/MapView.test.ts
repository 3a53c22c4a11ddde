/*
 * Loads generated maps through MapView and checks its callbacks, cover, born points, scrolling and
 * shaking, with time moved by hand through the clock. A load only asks for the map, so the tests
 * step the clock before they use what has arrived. MapView.instance and battlefield outlive a
 * test: afterEach closes the map, but the kind of fight is not reset by that, so tests that change
 * it put the field back themselves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MAPS } from '../../art/cast';
import { tiledMap } from '../../art/maps/tiled';
import { clock } from '../platform/clock/Clock';
import { files } from '../platform/files/Files';
import { StageNode } from '../platform/node/StageNode';
import { stage } from '../platform/stage/Stage';
import { MemoryFiles, settle } from '../platform/testing/MemoryFiles';
import { MapView } from './MapView';
import { battlefield } from './world/battlefield';
import { type FightKind, kinds } from './world/kinds';

const CITY = 1000;
const called = vi.fn();
const load = (id: number, name?: string): void =>
  MapView.loadMap(MapView.getUrlById(id), id, name ? () => called(name) : undefined);
const map = (): MapView => MapView.instance!;

beforeEach(() => {
  called.mockClear();
  MapView.root = new StageNode();
  for (const one of MAPS) files.put(`map/${one.id}.json`, tiledMap(one));
});

afterEach(() => MapView.closeMap());

test('a map that is shown stays; one that is still on its way calls only the last who asked', () => {
  load(100, 'first');
  load(100, 'second');
  expect(battlefield.map).toBeUndefined();
  clock.step(16);
  const shown = map();
  load(100, 'third');
  // The second request replaced the first in the queue, and the third was called at once because
  // its map was already there.
  expect([called.mock.calls.flat(), map() === shown, battlefield.map === shown]).toEqual([
    ['second', 'third'],
    true,
    true,
  ]);
  // Map 101 is closed while still loading, which empties its queue, so 'left' is never called.
  load(101, 'left');
  load(21, 'entered');
  clock.step(16);
  expect([called.mock.calls.flat().slice(2), map().id, MapView.root.children.length]).toEqual([
    ['entered'],
    21,
    // The map and its cover.
    2,
  ]);
});

test('a map stays covered until the tiles in view have come', async () => {
  const TILE = 'map/22/0_0.webp';
  const source = new MemoryFiles(
    new Proxy({}, { has: () => true, get: () => ({ picture: '', frames: [] }) }),
  );
  files.source = source;
  source.hold(TILE);
  stage.setSize(640, 1136);
  const isCoveredLater = async (): Promise<boolean> => {
    await settle();
    // Long enough for the cover's first frames and its fade, yet far below the 30 seconds after
    // which it lifts regardless.
    clock.advance(1000);
    return MapView.root.childNamed('loadingCover') !== undefined;
  };
  load(22);
  expect(await isCoveredLater()).toBe(true);
  source.release(TILE);
  expect(await isCoveredLater()).toBe(false);
});

test('born points go round, and a map without any has its middle', () => {
  load(100);
  clock.step(16);
  const first = map().getCurBornPoint();
  const seen = new Set<string>();
  // An index past the last point falls back to 0, so the loop ends on the point it began with.
  for (; !seen.has(JSON.stringify(map().getCurBornPoint())); map().curPtIndex++) {
    seen.add(JSON.stringify(map().getCurBornPoint()));
  }
  expect([seen.size > 2, map().getCurBornPoint()]).toEqual([true, first]);
  map().curPtIndex = -1;
  expect(map().curPtIndex).toBe(0);

  load(CITY);
  clock.step(16);
  // This map has no born points, so even index 2 becomes 0.
  map().curPtIndex = 2;
  expect([map().curPtIndex, map().getBossPoint()]).toMatchObject([
    0,
    { x: map().width / 2, y: map().height / 2 },
  ]);
});

test('above a row of targets everything is shown higher, and the map still fills the screen', () => {
  const shownAt = (kind: FightKind, y: number): number => {
    battlefield.kind = kind;
    map().moveViewPort(100, y);
    return -map().viewPortY;
  };
  stage.setSize(640, 1136);
  load(100);
  clock.step(16);
  // The furthest the view can scroll down; a lift there would show what lies below the map, so
  // none is applied.
  const lowest = map().height - 1136;
  const lift = shownAt(kinds.freeForAll, 300) - shownAt(kinds.field, 300);
  expect([lift > 0, shownAt(kinds.field, 300), shownAt(kinds.freeForAll, lowest)]).toEqual([
    true,
    300,
    lowest,
  ]);
  battlefield.kind = kinds.field;
});

test('the map of the city goes on behind its closed bars, but not in a fight there', () => {
  stage.setSize(640, 1136);
  load(1000);
  clock.step(16);
  const edges = (kind: FightKind): number[] => {
    battlefield.kind = kind;
    return [-1000, 9000].map((y) => {
      map().moveViewPort(100, y);
      // Gives how far the map's edge lies from the screen's edge: 0 is flush, and a negative value
      // at the bottom means that the map ends higher up.
      return map().viewPortY + (y > 0 ? map().height - 1136 : 0);
    });
  };
  const { closedAbove, closedBelow } = kinds.city.screen;
  expect([edges(kinds.city), edges(kinds.worldBoss)]).toEqual([
    [closedAbove, -closedBelow],
    [0, -kinds.worldBoss.screen.closedBelow],
  ]);
  battlefield.kind = kinds.field;
});

test('the map shakes twice and comes to rest, also when it is shaken again', () => {
  load(100);
  clock.step(16);
  // One sample for each shake step: the counter runs 3, 2, 1, 0, where odd counts shrink the map
  // and even ones restore it.
  const scales = (): number[] => Array.from({ length: 6 }, () => (clock.advance(33, 33), map().scale));
  map().shake();
  expect(scales()).toEqual([0.95, 1, 0.95, 1, 1, 1]);
  map().shake();
  clock.advance(33, 33);
  // Shaking again after one step sets the counter back to 4, so the whole sequence follows.
  map().shake();
  expect(scales()).toEqual([0.95, 1, 0.95, 1, 1, 1]);
});
