/*
 * Runs the same random changes and walks on a `Roster` and on a `Set`, and expects identical logs
 * of visits and sizes.
 */
import { expect, test } from 'vitest';
import { Random } from './clock/random';
import { Roster } from './Roster';

test('a roster meets the same members as a set, also when they come and go during a walk', () => {
  const visits = (group: Roster<{ id: number; rosterPlace: number }> | Set<{ id: number }>): number[] => {
    // The fixed seed gives both groups the same choices; one differing visit would shift all later
    // ones.
    const chance = new Random(5);
    const members = Array.from({ length: 20 }, (_, id) => ({ id, rosterPlace: -1 }));
    const met: number[] = [];
    const change = (): void => {
      if (chance.next() < 0.5) group.add(chance.pick(members)!);
      else group.delete(chance.pick(members)!);
    };
    const visit = ({ id }: { id: number }): void => {
      met.push(id);
      change();
    };
    for (let round = 0; round < 200; round++) {
      for (let i = 0; i < 5; i++) change();
      if (group instanceof Set) group.forEach(visit);
      else group.walk(visit);
      // Negative, so that a size above 0 cannot pass for an id.
      met.push(-group.size);
    }
    return met;
  };
  expect(visits(new Roster())).toEqual(visits(new Set()));
});
