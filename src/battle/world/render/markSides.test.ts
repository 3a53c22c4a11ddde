/*
 * Runs a small world with two monsters and a boss, and compares what their sprites show at several
 * moments. The tables and the kind of battle are set before anybody is created, and each reading
 * of the rings moves the shared clock on, so the order of the steps matters.
 */
import { expect, test } from 'vitest';
import { Action, Direction } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { kinds } from '../kinds';
import { roleOf } from '../fight/componentsOf';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { World } from '../World';
import type { RoleSprite } from './RoleSprite';
import { SAnimRender } from './SAnimRender';

test('a monster has its size and a ring of that size from the first, also when it falls, and a boss on none', () => {
  useTables({
    t_monster: { 1: { displayID: 5, maxHp: 100 }, 2: { displayID: 6, maxHp: 100 } },
    t_skill: { 1: {} },
  });
  const world = World.create();
  world.run();
  battlefield.kind = kinds.field;
  battlefield.map = new PlainMap();
  // Ids 1 and 2 lead to pictures 5 and 6, the displayIDs above, and the second is put in at twice
  // the size, 120 against 60.
  const [small, large] = [1, 2].map((id) => {
    putAtlas(SAnimRender.getResPath('monster/m', 4 + id, Action.idle, Direction.down), 4, 60, 60 * id);
    return world.createMonster(getItemById(cfg_t_monster, id)!, { x: 500 * id, y: 500 });
  });
  // It shares the large monster's table row, so a missing ring comes from being a boss.
  const boss = world.createBoss(getItemById(cfg_t_monster, 2)!, { x: 800, y: 900 });
  // Gives 0 where the first piece is no polygon.
  const widthsAfter = (ms: number): number[] => {
    clock.advance(ms);
    return [small, large, boss].map(({ transform }) => {
      const [ring] = transform!.pieces;
      if (ring?.kind !== 'shape' || ring.outline.form !== 'polygon') return 0;
      return Math.round(2 * (Math.max(...ring.outline.points) - 50));
    });
  };
  const shares = (): number[] =>
    [small, large, boss].map(({ transform }) => (transform as RoleSprite).drawnShare);
  clock.step(16);
  const early = shares();
  const [first, second, ofBoss] = widthsAfter(50);
  expect([first > 40, second > first, ofBoss]).toEqual([true, true, 0]);
  clock.advance(1000);
  // The early shares were read 1050 ms before, so a monster that shrinks after it appears fails
  // here.
  expect(early).toEqual(shares());
  roleOf(small)!.hp = 0;
  expect(widthsAfter(200)[0]).toBe(first);
});
