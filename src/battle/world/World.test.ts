/*
 * Drives one shared world through lookups, map changes, deaths, drawing order and the atlas sweep.
 * Because the world outlives each test, beforeEach drops its listeners, empties it, starts its
 * timers and lays out a new map before any role is added. Roles come from one helper; a test then
 * changes them or calls the world, moves the clock on by hand where timers have to run, and reads
 * back entities, depths or events.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Component } from '../../core/ecs/Component';
import type { Entity } from '../../core/ecs/Entity';
import { Action, CpType, Direction, EGroup, EType, RoleType, State } from '../../defs/enums/world';
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { Animation } from '../../widgets/anim/Animation';
import { Effect } from '../../widgets/anim/Effect';
import { createEffect } from './effect/createEffect';
import { CMovement } from './move/CMovement';
import { part } from './part';
import { CAnimRender } from './render/CAnimRender';
import { CState, type StateValues } from './state/CState';
import { PlainMap } from './testing/PlainMap';
import { putAtlas } from './testing/putAtlas';
import type { EntityInfo } from './RoleWorld';
import { World } from './World';

const world = World.create();
const { main, friend, enemy, other } = EGroup;
let map: PlainMap;

class Role extends Component {
  override type = CpType.Role;
}

/**
 * Like Role it adds nothing but a type, by which the world finds the AI of an entity. It starts
 * with `manual` true, so that the change to false in clearMap can be seen.
 */
class HeroAI extends Component {
  override type = CpType.AI;
}

/**
 * `map` is read at the call, so a role hangs on the map that beforeEach has just made.
 */
function add(group: EGroup, type: EType, info?: EntityInfo, heroId?: number | string, y = 0): Entity {
  const entity = world.createEntity(
    part(CAnimRender, { prefix: 'role/r', id: 1, action: Action.idle, noPlay: true, parent: map, y }),
    part(CMovement, { speed: 0.5 }),
    part<StateValues>(CState, { state: State.idle }),
    part(Role, {}),
    part(HeroAI, { manual: true }),
  );
  entity.group = group;
  entity.type = type;
  entity.set('info', info);
  entity.set('heroId', heroId);
  return entity;
}

beforeEach(() => {
  world.off();
  world.clearMap(false);
  world.run();
  map = new PlainMap();
});

test('entities are found by the ids that servers use', () => {
  // Two monsters share id 7, once as a number and once as text. Both match either spelling, and
  // the one added later comes first.
  const old = add(enemy, EType.monster, { id: 7, type: RoleType.monster });
  const monster = add(enemy, EType.monster, { id: '7', type: RoleType.monster });
  const heroes = [1, '2'].map((hero) => add(other, EType.hero, { id: 9, type: RoleType.player }, hero));
  // This one has no info, so the lookups have to pass over it without stumbling.
  add(enemy, EType.npc);
  expect(world.getEntityByIds(7, 5)).toBe(monster);
  expect(world.getEntitiesById('7')).toEqual([monster, old]);
  expect(world.getEntityByIds('9', 2)).toBe(heroes[1]);
  expect([world.getEntityByIds(9, 3), world.getEntityByIds(8)]).toEqual([undefined, undefined]);
  // Hero id 0 does not narrow the search, so of heroes 1 and '2' the one added last is found. With
  // '1' the first is picked, and a type that does not fit finds nobody.
  expect(world.getEntityByIdType(9, 0, EType.hero)).toBe(heroes[1]);
  expect(world.getEntityByIdType(9, '1', [EType.hero, EType.boss])).toBe(heroes[0]);
  expect(world.getEntityByIdType(9, 1, EType.boss)).toBeUndefined();
});

test('on the same map the own heroes stay, freed of the last battle; on another nobody does', () => {
  const hero = add(main, EType.hero, { id: 1 }, 5, 300);
  hero.ghost = true;
  // These are ghosts as well, and still have to go: clearMap takes the mark from them before it
  // removes them.
  for (const group of [enemy, other]) add(group, EType.boss).ghost = true;
  putAtlas('effect/e6A.atlas', 4);
  const aura = createEffect({ id: 6, aspect: Direction.up, loop: true });
  world.clearMap(true);
  expect(world.findEntitiesByGroup(undefined)).toEqual([hero]);
  expect([hero.get('info'), hero.get('heroId'), hero.ghost, hero.transform!.y]).toEqual([
    undefined,
    undefined,
    false,
    300,
  ]);
  // The looping effect outlives a change on the same map, because clearMap returns there before it
  // reaches Effect.restore.
  expect([hero.getComponent(CpType.AI)!.get('manual'), Effect.views]).toEqual([false, [aura]]);
  hero.ghost = true;
  world.clearMap(false);
  expect([world.findEntitiesByGroup(undefined), Effect.views]).toEqual([[], []]);
});

test('deaths are told in order, with the side that is left empty', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const heard: unknown[] = [];
  const { evt_role_remove, evt_empty_self, evt_empty_enemy } = World;
  // Removals carry the info of the dead and the two empty events carry none, so the list mixes
  // pairs with bare event names in order of arrival.
  for (const event of [evt_role_remove, evt_empty_self, evt_empty_enemy])
    world.on(event, (info?: EntityInfo) => heard.push(info ? [event, info.id] : event));
  // The state alone sets off the death: right after it the entity is neither active nor destroyed,
  // and 450 ms later it is gone. Letting the clock run here keeps the deaths from overlapping.
  const die = (entity: Entity) => {
    entity.getComponent<CState>(CpType.State)!.state = State.die;
    expect([entity.actived, entity.destroyed]).toEqual([false, false]);
    clock.advance(450);
    expect(entity.destroyed).toBe(true);
  };
  const heroes = [main, friend].map((group, id) => add(group, EType.hero, { id }));
  const monsters = [7, 8].map((id) => add(enemy, EType.monster, { id }));
  die(monsters[0]);
  die(monsters[1]);
  die(heroes[1]);
  die(heroes[0]);
  // An empty side is told again at a later death, not just once. Monster 8 leaves no enemy; hero 1
  // dies while hero 0 lives, so the enemy side is still the empty one; with hero 0 the own side is
  // empty, and that alone is told.
  expect(heard).toEqual([
    [evt_role_remove, 7],
    [evt_role_remove, 8],
    evt_empty_enemy,
    [evt_role_remove, 1],
    evt_empty_enemy,
    [evt_role_remove, 0],
    evt_empty_self,
  ]);
});

test('lower roles are drawn over higher ones, below labels and effects', () => {
  // 7 and 40 share no divisor, so this gives each height from 0 to 39 once, in mixed order: 0, 7,
  // 14, 21, 28, 35, 2 and so on.
  const crowd = Array.from({ length: 40 }, (_, i) => add(enemy, EType.monster, undefined, 0, (i * 7) % 40));
  world.enableSortRoleEntities(true);
  // At 16 ms a frame these are 25 frames, one more than the 24 after which the world sorts.
  clock.advance(25 * 16);
  const order = crowd.map((entity) => entity.transform!).sort((a, b) => a.zOrder - b.zOrder);
  expect(order.map(({ y }) => y)).toEqual(Array.from({ length: 40 }, (_, y) => y));
  expect(order.at(-1)!.zOrder).toBeLessThan(5);
});

test('a boss hides nobody at his feet, but who is higher may be behind his wings', () => {
  const [far, near, boss] = [
    add(enemy, EType.hero, undefined, 0, 0),
    add(enemy, EType.hero, undefined, 0, 390),
    add(enemy, EType.boss, undefined, 0, 400),
  ].map((entity) => entity.transform!);
  // By their feet alone the boss at 400 would get the last place and cover the one at 390. He is
  // sorted as if he stood higher, so the places are far 0, boss 1, near 2, each worth 0.001.
  world.sortRoleEntities();
  expect([far, boss, near].map(({ zOrder }) => zOrder)).toEqual([0, 0.001, 0.002]);
});

test('sweeps let go of atlases that nobody holds', () => {
  for (const path of ['held.atlas', 'free.atlas']) putAtlas(path, 1);
  const animations = ['held.atlas', 'free.atlas'].map((path) => new Animation().loadAtlas(path));
  clock.step(1);
  animations[1].destroy();
  // This is the span of the atlas sweep, which releases urls whose count of users is down to 0.
  // The held atlas still has its animation and stays.
  clock.step(60_000);
  expect([files.get('held.atlas') !== undefined, files.get('free.atlas')]).toEqual([true, undefined]);
  expect(Animation.urlRefMap.has('free.atlas')).toBe(false);
  // urlRefMap is static and outlives the test, so the last user is given back here.
  animations[0].destroy();
});
