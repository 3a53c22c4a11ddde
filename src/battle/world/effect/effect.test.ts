/*
 * Checks how effects look and move by stepping a clock by hand over a plain map, with table rows
 * and atlases put in place before each test. Many assertions look at Effect.views: an effect is in
 * it while it plays and leaves it when closed, so an empty list means that nothing is shown.
 * Effects are used again after closing, so those still playing are restored after each test and
 * cannot reach the next. Expected positions follow from 1.5 milliseconds a pixel, a start 60
 * pixels ahead of the caster, and an aim 18 pixels below the middle of a known target.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { Action, CpType, Direction, EType } from '../../../defs/enums/world';
import { setTableSource, useJson } from '../../../defs/tables/access';
import { clock } from '../../../platform/clock/Clock';
import { Effect } from '../../../widgets/anim/Effect';
import { battlefield } from '../battlefield';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { World } from '../World';
import { moveWithBearers } from './bearers';
import { createEffect } from './createEffect';
import { createFlyEffect } from './createFlyEffect';
import { createTargetEffect } from './createTargetEffect';

/**
 * The keys are column letters. Row 201 gives the interval in B, the offsets in C and D, the scale
 * in E and the share of the target's height in F, where a negative share lies above the middle.
 */
const ROWS = {
  'shared/t_effect.json': { 201: { A: 201, B: 70, C: 3, D: 4, E: 2, F: -5000 }, 202: { A: 202 } },
};
const { left, right, up_left, down } = Direction;

let map: PlainMap;

beforeEach(() => {
  setTableSource({ loaded: (path) => ROWS[path as keyof typeof ROWS], remoteUrl: () => '', fetch() {} });
  useJson(true);
  battlefield.map = map = new PlainMap();
  // The letter stands for the direction, from A for up to E for down. Directions to the left have
  // no picture of their own but mirror one of the right, so 201C serves left as well.
  for (const name of ['7A', '201A', '201B', '201C', '202A', '303E']) putAtlas(`effect/e${name}.atlas`, 4);
});

afterEach(() => Effect.restore());

// The first three cases pick a picture by aspect and mirror it from up_left on. Effect 303 is
// turned instead: its picture follows aspect, its angle follows roleAspect, and scaleX stays 1
// even for left.
test.each([
  [
    { id: 7, aspect: Direction.up },
    { url: 'effect/e7A.atlas', blendMode: 'lighter', scaleX: 1 },
  ],
  [
    { id: 201, aspect: left, scale: 2 },
    { url: 'effect/e201C.atlas', blendMode: '', scaleX: -2, scaleY: 2 },
  ],
  [
    { id: 201, aspect: up_left },
    { url: 'effect/e201B.atlas', scaleX: -1 },
  ],
  [
    { id: 303, aspect: down, roleAspect: right },
    { url: 'effect/e303E.atlas', scaleX: 1, rotation: -90 },
  ],
  [
    { id: 303, aspect: down, roleAspect: left },
    { url: 'effect/e303E.atlas', scaleX: 1, rotation: 90 },
  ],
])('effect %o', (options, shown) => {
  expect(createEffect(options)).toMatchObject({ ...shown, parent: map.root, interval: 50 });
});

test('a projectile flies straight and hurts when it arrives', () => {
  // The way is 400 pixels, and 400 * 1.5 gives 600 milliseconds.
  expect(createFlyEffect(202, 100, 100, 100, 500)).toBe(600);
  const [arrow] = Effect.views;
  expect(arrow).toMatchObject({ x: 100, y: 160, rotation: 90 });
  clock.step(300);
  // From 160 there are 340 pixels left for 600 milliseconds. Half the time covers 170 of them,
  // which gives 330.
  expect(arrow.y).toBe(330);
  clock.step(300);
  // The entries are evaluated in order: the first shot has landed, a shot without any distance
  // answers 0, and it leaves no effect behind.
  expect([Effect.views.length, createFlyEffect(202, 5, 5, 5, 5), Effect.views.length]).toEqual([0, 0, 0]);
});

test('nothing flies where there is no way to go, nor from who has fallen before it left', () => {
  // 40 pixels are less than the 60 that a shot starts ahead, so it ends before it gets an effect.
  createFlyEffect(202, 100, 100, 100, 140);
  expect(Effect.views).toEqual([]);
  const [shooter, target] = [standAt(100, 100), standAt(100, 500)];
  // Drawn only 160 pixels apart, the two make the shot wait until 150 of its 600 milliseconds are
  // left. The shooter can therefore fall before it leaves.
  (target.transform as RoleSprite).asideY = -240;
  createFlyEffect(202, 100, 100, 100, 500, shooter, target);
  shooter.actived = false;
  clock.advance(500, 1);
  expect(Effect.views).toEqual([]);
});

test('a shot ends with its fight, and leaves that of the next one alone', () => {
  createFlyEffect(202, 100, 100, 100, 500);
  const [first] = Effect.views;
  clock.step(300);
  // Closing the effect must also take its shot off the roster. Otherwise the old shot, due at 600,
  // would close the effect that the second one has taken over by the time the clock reaches 750.
  Effect.restore();
  createFlyEffect(202, 300, 100, 300, 500);
  clock.step(450);
  expect(Effect.views).toEqual([first]);
  // After 450 of 600 milliseconds, 255 of 340 pixels are flown from 160. That the first effect
  // shows this place proves that it was used again.
  expect([first.x, first.y]).toEqual([300, 415]);
  clock.step(150);
  expect(Effect.views).toEqual([]);
});

test('a shot and a blow find whoever walks on, and a blow goes out where nobody is left', () => {
  const world = World.create();
  const look = { prefix: 'monster/m', id: 1, action: Action.idle, parent: map, x: 100, y: 500 };
  const target = world.createEntity(part(CAnimRender, look));
  const sprite = target.transform!;
  createFlyEffect(202, 100, 100, 100, 500, undefined, target);
  const blow = createTargetEffect({ id: 201, aspect: Direction.up, x: 100, y: 500, target, loop: true });
  const [shot] = Effect.views;
  const asideX = blow.x - sprite.x;
  sprite.moveTo(160, 500);
  clock.step(300);
  moveWithBearers();
  // The target has moved 60 pixels aside and half the time is gone, so the shot has made up 30 of
  // them. The blow has kept its distance from the sprite.
  expect([shot.x, blow.x - sprite.x]).toEqual([130, asideX]);
  world.removeEntity(target);
  clock.step(200);
  moveWithBearers();
  // A shot that has already left flies on to the last known place, while a blow without its bearer
  // is closed.
  expect(Effect.views).toEqual([shot]);
});

/**
 * Each call makes a world of its own. The tests above may use this constant because their bodies
 * run after the module has loaded.
 */
const standAt = (x: number, y: number): Entity =>
  World.create().createEntity(
    part(CAnimRender, { prefix: 'monster/m', id: 1, action: Action.idle, parent: map, x, y }),
  );

test('a shot turns towards whoever dashes aside, and does not leap', () => {
  const target = standAt(100, 500);
  createFlyEffect(202, 100, 100, 100, 500, undefined, target);
  const [shot] = Effect.views;
  clock.step(300);
  (target.transform as RoleSprite).dashX = 200;
  clock.step(6);
  // With 300 milliseconds left, a step of 6 covers a fiftieth of the 200 pixels aside, so the shot
  // moves 4 and not 200.
  expect(shot.x).toBeCloseTo(104);
  clock.step(288);
  expect(shot.x).toBeCloseTo(296);
});

test('a shot leaves so late that it flies at its own pace to whoever is drawn nearer, and reaches who falls', () => {
  const [shooter, target] = [standAt(100, 100), standAt(100, 500)];
  (target.transform as RoleSprite).asideY = -240;
  const shoot = (): number => createFlyEffect(202, 100, 100, 100, 500, shooter, target);
  expect(shoot()).toBe(600);
  clock.advance(440, 1);
  // The shot leaves at 450, when 150 milliseconds are left for the 100 pixels that it really
  // flies.
  expect(Effect.views).toEqual([]);
  clock.advance(60, 1);
  // 100 of the 160 pixels between them are flown, in 150 milliseconds.
  const [shot] = Effect.views;
  expect(shot.y).toBeCloseTo(278 - 100 / 1.5, 0);
  clock.advance(100, 1);
  expect(Effect.views).toEqual([]);
  shoot();
  // The fall cuts the remaining time to about 260 milliseconds, so the shot is still seen at 200
  // and gone at 270.
  target.actived = false;
  clock.advance(200, 1);
  expect(Effect.views).toHaveLength(1);
  clock.advance(70, 1);
  expect(Effect.views).toEqual([]);
});

// The hit lies above the middle, so the first factor counts: 2 turns -50 into -100. A hero ignores
// factors, and a monster without them uses 1.
test.each([
  [EType.hero, undefined, -50],
  [EType.monster, [2, 1], -100],
  [EType.monster, undefined, -50],
])('a hit on a %i with factors %o sits at height %i', (type, factors, height) => {
  const world = World.create();
  const target = world.createEntity(part(CAnimRender, { prefix: 'monster/m', id: 1, action: Action.idle }));
  target.type = type;
  const role = new Component({ monsterInfo: { AI: factors } });
  // The height of a hit is found through the component of this type, so a plain component can
  // stand in for the role.
  role.type = CpType.Role;
  target.addComponent(role);
  const effect = createTargetEffect({ id: 201, aspect: Direction.up, x: 10, y: 20, scale: 1.5, target });
  expect(effect).toMatchObject({ x: 13, y: 24 + height, scaleX: 3, interval: 70 });
});

// The limit of 0.5 and the strength are not multiplied, the smaller one wins: 0.2 stays 0.2 and
// does not become 0.1. Without a loop only the strength counts.
test.each([
  ['own', 1, 0.5],
  ['stranger', 0.2, 0.2],
])('what lasts on the %s is dimmed once', (_whose, strength, alpha) => {
  const entity = World.create().createEntity(
    part(CAnimRender, { prefix: 'monster/m', id: 5, action: Action.idle }),
  );
  const { sprite: parent } = entity.getComponent<CAnimRender>(CpType.AnimRender)!;
  const options = { id: 201, aspect: Direction.up, parent, strength };
  expect([createEffect({ ...options, loop: true }).alpha, createEffect(options).alpha]).toEqual([
    alpha,
    strength,
  ]);
});

test('an effect on a role takes its place when the role is seen, unless it has gone on by then', () => {
  const world = World.create();
  const entity = world.createEntity(part(CAnimRender, { prefix: 'monster/m', id: 5, action: Action.idle }));
  const { sprite } = entity.getComponent<CAnimRender>(CpType.AnimRender)!;
  const stays = createEffect({ id: 201, aspect: Direction.up, loop: true, parent: sprite, y: -30 });
  const gone = createEffect({ id: 202, aspect: Direction.up, loop: true, parent: sprite });
  clock.step(1);
  gone.close();
  // The closed effect is handed out again, now on the map, while the sprite still holds the
  // callback from its first use.
  expect(createEffect({ id: 202, aspect: Direction.up, x: 7 })).toBe(gone);
  sprite.callReady();
  // The sprite's pivot is 50, 50, so the offset of -30 gives 20. The reused effect has another
  // parent by now and keeps its 7.
  expect([stays.x, stays.y, gone.x]).toEqual([50, 20, 7]);
});
