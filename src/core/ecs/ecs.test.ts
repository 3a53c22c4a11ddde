/*
 * Checks entities, components and systems together through a `BaseWorld`. `add` creates an entity
 * with one walker; the first of them makes the world create the `Walking` system, which notes in
 * `runs` the number of each walker it executes. The tests then drive that system by hand or search
 * and clear the world.
 */
import { beforeEach, expect, test } from 'vitest';
import { BaseWorld } from './BaseWorld';
import { Component } from './Component';
import type { Entity } from './Entity';
import { System } from './System';
import { CpType, EGroup, EntityEvent } from './types';

class Walker extends Component {
  override type = CpType.Movement;
}

let runs: number[];

class Walking extends System {
  constructor() {
    super(CpType.Movement, 5);
  }
  override execute(walker: Component): boolean {
    runs.push(walker.get<number>('number')!);
    const victim = walker.get<Entity>('removes');
    if (victim) world.removeEntity(victim);
    return walker.get('stays') === true;
  }
}
System.registerSystem(CpType.Movement, Walking);

let world: BaseWorld;
const add = (number: number, stays = true) => world.createEntity({ cf: Walker, number, stays });

beforeEach(() => {
  // `System.s_systems` is static, so the `reset` in the constructor also drops the system of the
  // test before, with its counters and its limit.
  world = new BaseWorld();
  runs = [];
});

test('a system runs dirty components at most once per interval', () => {
  add(1);
  add(2, false);
  const system = System.getSystem(CpType.Movement)!;
  const counts = [40, 40, 40, 40, 40, 40].map((delta) => {
    system.run(delta);
    return runs.length;
  });
  // The third call reaches 120 and runs. `passed` goes back to 0, not to 20, so the next run comes
  // with the sixth call and not with the fifth.
  expect(counts).toEqual([0, 0, 2, 2, 2, 3]);
  expect(runs).toEqual([2, 1, 1]);
});

test.each([
  [5, 2, [4, 3, 2, 0, 1, 2]],
  [40, 15, undefined],
])('with %i busy components and a maximum of %i nobody is left standing', (count, max, order) => {
  for (let i = 0; i < count; i++) add(i);
  const system = System.getSystem(CpType.Movement)!;
  // A run executes max + 1 walkers: 4, 3, 2 first, then the skipped 0 and 1 before 2 again. With
  // 40 and 15, three runs of 16 reach everybody.
  system.setMaxRuns(max);
  for (let i = 0; i < 2; i++) system.run(100);
  if (order) expect(runs).toEqual(order);
  for (let i = 0; i < 4; i++) system.run(100);
  expect(new Set(runs).size).toBe(count);
});

test('nobody runs twice when an earlier component is removed, and a replaced one runs no more', () => {
  const entities = [0, 1, 2, 3].map((number) => add(number));
  entities[3].getComponent(CpType.Movement)!.set('removes', entities[1]);
  const system = System.getSystem(CpType.Movement)!;
  system.run(100);
  // Removing walker 1 shifts the list, so the system moves its place from 3 to 2. Otherwise 3
  // would run again.
  expect(runs.splice(0)).toEqual([3, 2, 0]);
  entities[2].addComponent(new Walker({ number: 9 }));
  system.run(100);
  expect(runs).toEqual([9, 3, 0]);
});

test('searches meet the newest first, ghosts outlive a filtered clearing', () => {
  const [first, second] = [add(1), add(2)];
  for (const entity of [first, second]) entity.group = EGroup.enemy;
  first.ghost = true;
  expect(world.findEntityByGroup(EGroup.enemy)).toBe(second);
  world.clear(() => true);
  expect(world.findEntitiesByGroup([EGroup.enemy])).toEqual([first]);
  expect([second.actived, second.getComponent(CpType.Movement)]).toEqual([false, undefined]);
  world.clear();
  expect(first.destroyed).toBe(true);
});

test('an entity takes over nothing from one that is gone, whatever happened while that one went', () => {
  const gone = add(1);
  gone.on(EntityEvent.removecomp, (component: Component) => {
    gone.dtor();
    if (component.type === CpType.Movement) gone.addComponent(new Component());
  });
  world.removeEntity(gone);
  // Two of them, because a component list handed back twice would be shared by both.
  const [one, other] = [world.createEntity(), world.createEntity()];
  expect(one.getComponent(CpType.Null)).toBeUndefined();
  one.addComponent(new Walker());
  expect(other.getComponent(CpType.Movement)).toBeUndefined();
});
