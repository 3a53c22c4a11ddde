/*
 * Runs loot through drop, landing, pick-up and flight on a clock that the tests move themselves.
 * Each test gets a new map node, which battle.addToMap fills with lying loot, while pieces in
 * flight are looked for on the stage. The expected times and places follow from the constants in
 * LootItem.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { hitTest } from '../../platform/input/hitTest';
import { StageNode } from '../../platform/node/StageNode';
import { BaseScene } from '../../platform/screen/BaseScene';
import { stage } from '../../platform/stage/Stage';
import { Scene } from '../../core/screen/Scene';
import { itemTypeKey } from '../../defs/enums/items';
import { battle } from '../../rules/battle';
import { useLayouts } from '../testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { LootItem } from './LootItem';

const { autoPic, none } = LootItem.picType;
let map: StageNode;

beforeAll(() => {
  useLayouts();
  // 99 and 105 both lie in the range without a glow, 105 in spite of its colour; 500 lies outside
  // it.
  useTables({
    t_item: {
      99: { type: itemTypeKey.gold },
      105: { color: 5 },
      500: { color: 5 },
    },
  });
});

beforeEach(() => {
  LootItem.restore();
  map = stage.add(new StageNode());
  // The offset keeps map and stage coordinates apart: 300, 400 on the map is 250, 420 on the
  // stage.
  map.moveTo(-50, 20);
  battle.addToMap = (node) => map.add(node);
});

/**
 * Without a root view, flying pieces become children of the stage itself; lying loot belongs to
 * the map and is not counted.
 */
const flying = (): LootItem[] =>
  stage.children.filter((child): child is LootItem => child instanceof LootItem);

test('loot lands after a second, is picked up by itself and flies to its counter', () => {
  LootItem.get([99, 3], true, autoPic, 20).playDrop(300, 400, 200, 400);
  clock.advance(1000, 10);
  expect(LootItem.views.map(({ x, y }) => [x, y])).toEqual([[300, 400]]);
  // Rise and fall take 500 ms each and the pick-up waits 800 more, so at 1790 ms the loot still
  // lies there.
  clock.advance(790, 10);
  expect(flying()).toHaveLength(0);
  clock.advance(10, 10);
  const coins = flying();
  expect([LootItem.views.length, coins.length, coins[0].x, coins[0].y]).toEqual([0, 5, 250, 420]);
  let last: number[] = [];
  for (let ms = 0; ms < 3000 && flying().length > 0; ms += 10) {
    last = [coins[0].x, coins[0].y];
    clock.step(10);
  }
  expect(flying()).toHaveLength(0);
  expect(Math.hypot(last[0] - 125, last[1])).toBeLessThan(20);
});

test('loot that leaves the map is never picked up, and its view comes back clean', () => {
  const loot = LootItem.get([500, 1], true, autoPic);
  loot.playDrop(0, 0, 0, 0);
  clock.advance(1200);
  // The pick-up is due at 1800 ms; putting the loot away at 1200 has to cancel its timer.
  LootItem.restore();
  clock.advance(2000);
  expect([flying().length, LootItem.views.length, loot.parent]).toEqual([0, 0, null]);
  expect(LootItem.get([500, 1], true, none)).toBe(loot);
  expect([loot.pickType, loot.isPicking]).toEqual([none, false]);
});

test('no coins fly on over another map', () => {
  LootItem.get([99, 3], true, autoPic).playDrop(300, 400, 300, 400);
  clock.advance(1850, 10);
  LootItem.restore();
  expect(flying()).toHaveLength(5);
  LootItem.clear();
  expect(flying()).toHaveLength(0);
});

test('flying loot stays below the cover of the map, and fingers reach what lies below', () => {
  const fight = stage.add(new BaseScene());
  fight.setSize(640, 1136);
  fight.mouseEnabled = true;
  const ground = fight.add(new StageNode());
  const cover = ground.add(new StageNode());
  cover.zOrder = 1;
  // The pick-up looks for its place through the root view, so this is set before the clock moves.
  Scene.rootView = fight;
  LootItem.get([500, 1], true, autoPic).playDrop(300, 400, 300, 400);
  clock.advance(1850, 10);
  // The cover's higher zOrder keeps it last, though the loot is added after it.
  const [loot] = ground.children;
  expect([loot instanceof LootItem, hitTest(stage, loot.x, loot.y).target]).toEqual([true, fight]);
  expect(ground.children.at(-1)).toBe(cover);
  Scene.rootView = undefined;
  fight.destroy();
});

test('only some of the good things glow', () => {
  const glows = [99, 105, 500].map((id) => LootItem.get([id, 1], true, none).m_img_Light.visible);
  expect(glows).toEqual([false, false, true]);
});
