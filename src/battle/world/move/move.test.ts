/*
 * Runs walks, throws, followers and the camera in a real world against a clock that the tests move
 * by hand. An order through `pos` is announced at once, but the sprite moves only after the
 * movement system has run and the clock has gone on. Distances and times are therefore exact: at
 * the usual 0.4 px per ms, 100 px take 250 ms. The tests share one world, which is restarted with
 * a new map before each of them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { Action, CpType, Direction, FollowWay, MoveEvent, State } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { battlefield } from '../battlefield';
import { CCenterCam } from '../camera/CCenterCam';
import { SCenterCam } from '../camera/SCenterCam';
import { distance } from '../geometry';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import { CState, type StateValues } from '../state/CState';
import { PlainMap } from '../testing/PlainMap';
import { World } from '../World';
import { CFollow, type FollowValues } from './CFollow';
import { CMovement } from './CMovement';
import { SMovement } from './SMovement';

const world = World.create();
const { pro, end, skip } = MoveEvent;
let map: PlainMap;

/**
 * The default speed of 0.5 is above the limit in `CMovement`, so these walkers go at 0.4. The x
 * and y given to the movement are no order, since its constructor clears the dirty mark.
 */
function addWalker(x: number, y: number, speed = 0.5): Entity {
  return world.createEntity(
    part(CAnimRender, { prefix: 'role/r', id: 1, action: Action.idle, x, y, noPlay: true, parent: map }),
    part(CMovement, { x, y, speed }),
    part<StateValues>(CState, { state: State.idle }),
  );
}

const movementOf = (entity: Entity) => entity.getComponent<CMovement>(CpType.Movement)!;
const stateOf = (entity: Entity) => entity.getComponent<CState>(CpType.State)!;
const spriteOf = (entity: Entity) => entity.transform as RoleSprite;
const placeOf = ({ transform }: Entity) => [Math.round(transform!.x), Math.round(transform!.y)];
/** Lets ordered moves begin now. */
const beginMoves = () => System.getSystem(CpType.Movement)!.run(100);

/** What an entity's movement has told so far. */
function listen(entity: Entity): () => unknown[] {
  const movement = movementOf(entity);
  // The spy still calls the real `broadcast`, so states and camera go on answering the events that
  // it records.
  const spy = vi.spyOn(System, 'broadcast');
  return () => spy.mock.calls.filter(([from]) => from === movement).map(([, event]) => event);
}

beforeEach(() => {
  vi.restoreAllMocks();
  world.stop();
  world.run();
  // `pushTo` takes its edges from `battlefield.map`, so it must be the same map that the walkers
  // are put on.
  battlefield.map = map = new PlainMap();
});

// 0.5 is cut to 0.4, which gives 100 / 0.4 = 250 ms. A speed of 0 counts as 1 px per ms, so the
// walk still ends.
test.each([
  ['a hero', 0.5, 250],
  ['a slow monster', 0.2, 500],
  ['somebody without speed', 0, 100],
])('%s with speed %f needs %i ms for 100 px', (_who, speed, ms) => {
  const walker = addWalker(100, 100, speed);
  const heard = listen(walker);
  // 199.6 is rounded to 200 when ordered, which makes the way exactly 100 px.
  movementOf(walker).pos(199.6, 100);
  // The role runs and has turned before the movement system has seen the order, because `pos`
  // broadcasts `pro` itself.
  expect([stateOf(walker).isInState(State.run), spriteOf(walker).aspect]).toEqual([true, Direction.right]);
  beginMoves();
  clock.step(ms - 1);
  expect(heard()).toEqual([pro]);
  clock.step(1);
  expect([heard()[1], placeOf(walker)]).toEqual([end, [200, 100]]);
  expect([stateOf(walker).isInState(State.idle), movementOf(walker).x]).toEqual([true, null]);
});

test('orders to stay near, to turn round and to stop', () => {
  const walker = addWalker(100, 100);
  const heard = listen(walker);
  const movement = movementOf(walker);
  // This is 4 px and 3 px off, so exactly 5 px away, and the limit itself still counts as no move.
  movement.pos(104, 103);
  expect([heard(), movement.dirty]).toEqual([[], false]);

  movement.pos(500, 100);
  beginMoves();
  clock.step(250);
  expect(placeOf(walker)).toEqual([200, 100]);
  // A new order does not halt the old walk: that goes on for 10 px, to 210, until the system runs
  // and turns the walker round.
  movement.pos(100, 100);
  clock.step(25);
  expect(placeOf(walker)).toEqual([210, 100]);
  beginMoves();
  clock.step(25);
  expect(placeOf(walker)).toEqual([200, 100]);
  // A stop needs no run of the system; it drops the tween and tells `skip` at once.
  movement.pos(null, null);
  clock.step(500);
  expect([placeOf(walker), heard().at(-1)]).toEqual([[200, 100], skip]);
});

test('a busy role does not leave', () => {
  const walker = addWalker(100, 100);
  stateOf(walker).state = State.attack;
  movementOf(walker).pos(500, 100);
  clock.advance(250);
  expect([placeOf(walker), stateOf(walker).isInState(State.attack)]).toEqual([[100, 100], true]);
});

// Pushed left from 60 the end would be -60, which is set to 75, so this one lands to the right of
// its start. Pushed right from 1800 it would be 1920, and is held 100 px before the edge.
test.each([
  ['back', 500, 500, false, [380, 500]],
  ['forward', 500, 500, true, [620, 500]],
  ['over the left edge', 60, 500, false, [75, 500]],
  ['over the right edge', 1800, 500, true, [1820, 500]],
])('a push of 120 px %s', (_where, x, y, isForward, [toX, toY]) => {
  const pushed = addWalker(x, y);
  spriteOf(pushed).aspect = Direction.right;
  const point = SMovement.pushTo(pushed, 120, isForward);
  // The throw takes range / speed, here 120 / 1 ms.
  clock.step(120);
  expect([Math.round(point.x), Math.round(point.y)]).toEqual([toX, toY]);
  expect(placeOf(pushed)).toEqual([toX, toY]);
});

test.each<[string, (walker: Entity) => void]>([
  ['a knock-back', (walker) => SMovement.pushTo(walker, 120, false)],
  ['being scattered', (walker) => SMovement.pushToPosition(map, walker.transform!, 300, 700, 100)],
])('a walk goes on after %s, and ends only at its goal', (_name, push) => {
  const walker = addWalker(400, 500);
  const heard = listen(walker);
  movementOf(walker).pos(800, 500);
  clock.advance(900);
  push(walker);
  // The walk of 400 px would have ended 100 ms after the push. No `end` by now shows that the push
  // halted it, and that it began anew from where the throw ended.
  clock.advance(400);
  expect(heard()).not.toContain(end);
  clock.advance(1500);
  expect([placeOf(walker), stateOf(walker).isInState(State.idle)]).toEqual([[800, 500], true]);
});

test('heroes keep their places behind their leader, pets stay near', () => {
  const leader = addWalker(900, 900);
  spriteOf(leader).aspect = Direction.up;
  const follow = (x: number, values: Partial<FollowValues>): Entity => {
    const follower = addWalker(x, 900);
    const common = { target: spriteOf(leader), duration: 100, maxDistance: 60, isForward: false };
    const component = new CFollow({ ...common, way: FollowWay.role, ...values }, follower);
    follower.addComponent(component);
    return follower;
  };
  // At 40 px from the leader this hero is neither nearer than 40 nor farther than 60, so it is not
  // sent anywhere.
  const near = follow(860, { posIndex: 1, minDistance: 40 });
  const heroes = [1, 2, 3].map((posIndex) => follow(600, { posIndex, minDistance: 40 }));
  const pet = follow(600, { way: FollowWay.pet, maxDistance: 100 });
  clock.advance(2500);
  expect(placeOf(near)).toEqual([860, 900]);
  const aside = heroes.map(({ transform }) => Math.round(transform!.x - 900));
  // The radius is 60 - 10 = 50 and the angle 0.05 times the place, to alternating sides. For
  // `posIndex` 1 the place is 2, and 50 * sin(0.1) is 5; the next gives 50 * sin(-0.15), about -7.
  expect(aside).toEqual([5, -7, 10]);
  for (const { transform } of heroes) expect(transform!.y).toBeGreaterThan(945);
  // A pet may go up to 100 px off on both axes, and the corner of that square is 141.4 px away.
  expect(distance(pet.transform!, leader.transform!)).toBeLessThan(142);
});

// The view is 640 by 1136 and centred on the hero, so 900 - 568 = 332, but it stops at the map's
// edges: at x 1900 it begins at 1920 - 640 = 1280.
test.each([
  [100, 900, 0, 332],
  [1900, 100, 1280, 0],
  [960, 2560, 640, 1992],
])('the view of a hero at (%i, %i) begins at (%i, %i)', (x, y, left, top) => {
  const hero = addWalker(x, y);
  hero.addComponent(new CCenterCam({ mapView: map }, hero));
  // Subtracting from 0 avoids the -0 that a minus sign would make of 0, and which `toEqual` tells
  // apart from 0.
  expect([0 - map.viewPortX, 0 - map.viewPortY]).toEqual([left, top]);
});

test('the camera walks with its hero, can be handed over, and pans there and back', () => {
  const hero = addWalker(900, 1000);
  const friend = addWalker(900, 1200);
  hero.addComponent(new CCenterCam({ mapView: map }, hero));
  const top = () => Math.round(-map.viewPortY);
  movementOf(hero).pos(900, 1100);
  beginMoves();
  clock.step(125);
  expect(top()).toBe(482);
  clock.step(125);
  // The second entity is to get the view. The friend has none to give yet, so it stays with the
  // hero at 1100 - 568 = 532.
  SCenterCam.swapTarget(friend, hero);
  expect(top()).toBe(532);
  SCenterCam.swapTarget(hero, friend);
  expect(top()).toBe(632);

  const complete = vi.fn();
  const ms = SCenterCam.moveTo({ x: 900, y: 1000 }, { x: 900, y: 1400 }, undefined, true, complete);
  movementOf(friend).pos(900, 1300);
  clock.step(500);
  // Half of the time goes into the way there, so at 500 ms the view is at the far point, 1400 -
  // 568 = 832, whatever the friend does meanwhile.
  expect([ms, top()]).toEqual([1000, 832]);
  clock.step(499);
  expect(complete).not.toHaveBeenCalled();
  clock.step(1);
  expect([top(), complete.mock.calls.length]).toEqual([432, 1]);
  movementOf(friend).pos(900, 1200);
  beginMoves();
  clock.step(10);
  // 632 is the view of somebody at y 1200. More than that means that the view is with the friend
  // again, who is still on his way back up.
  expect(top()).toBeGreaterThan(632);
});

test('the view goes along with a hero who is thrown to a place', () => {
  const hero = addWalker(900, 1000);
  hero.addComponent(new CCenterCam({ mapView: map }, hero));
  // This throw broadcasts no update, so the view moves only through the step that `pushToPosition`
  // adds for an entity with a camera.
  SMovement.pushToPosition(map, hero.transform!, 1000, 1150, 100);
  clock.advance(200);
  expect([-map.viewPortX, -map.viewPortY]).toEqual([
    1000 - map.viewPortWidth / 2,
    1150 - map.viewPortHeight / 2,
  ]);
});
