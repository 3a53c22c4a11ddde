/*
 * Checks how many monsters a wave has, who they are and where they stand, for ring waves and for
 * the last one.
 */
import { expect, test } from 'vitest';
import type { Row } from '../../defs/tables/access';
import { t_copy_id, t_copy_monsterRow, t_copy_randMonsters } from '../../defs/tables/columns';
import { waveOf } from './hellWaves';

const centre = { x: 1000, y: 1000 };
const trial = (monsters: number[], rows?: number[]) =>
  ({
    [t_copy_id]: 1,
    [t_copy_randMonsters]: monsters,
    [t_copy_monsterRow]: rows,
  }) as unknown as Row<'t_copy'>;
/**
 * The zeros make the random pick harmless: a 0 falls back to the first id.
 */
const group = (id: number): number[] => [id, 0, 0, 0, 0];

test('waves come in rings on the diagonals, and the last one alone', () => {
  const copy = trial([...group(7), ...group(8), ...group(9)], [1, 2]);
  const [first, second, last] = [0, 1, 2].map((wave) => waveOf(copy, wave, centre));
  // Six rings on four diagonals give 24, and two abreast make 48.
  expect([first.length, second.length]).toEqual([24, 48]);
  expect(new Set(first.map(({ id }) => id))).toEqual(new Set([7]));
  // First diagonal, 45 degrees, ring 600, place 0: x is 1000 + 0.707 * 460, y is 1000 + 0.707 *
  // 740.
  expect([first[0].x, first[0].y].map(Math.round)).toEqual([1325, 1523]);
  expect(last).toEqual([{ id: 9, x: 1000, y: 1300 }]);
});

test('left-over entries make the last whole group a ring wave', () => {
  // The wave ends at entry 5 of 7, so it does not count as the last.
  expect(waveOf(trial([...group(7), 8, 8]), 0, centre)).toHaveLength(24);
});
