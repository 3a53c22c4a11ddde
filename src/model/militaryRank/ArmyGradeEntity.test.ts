/*
 * Checks when a rise in military rank is allowed, using a small table of three ranks.
 */
import { expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { prop_ArmyGradeEntity as key } from '../../defs/models/armyGradeEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { useTables } from '../../rules/testing/useTables';
import { useGame } from '../testing/useGame';

// The price stands in the row of the current rank: rank 2 costs 30, so 30 points pass and 29 fail.
// Rank 3 has no successor, whatever the points. An empty record means rank 1 with 0 points, short
// of 10.
test.each([
  ['with exactly its points', { [key.jxLvl]: 2, [key.jxExp]: 30 }, { success: true }],
  [
    'not with one less',
    { [key.jxLvl]: 2, [key.jxExp]: 29 },
    { success: false, code: code.cupValueNotEnough },
  ],
  ['not beyond the last', { [key.jxLvl]: 3, [key.jxExp]: 999 }, { success: false, code: code.jxMaxed }],
  ['from the first, before anything is known', {}, { success: false, code: code.cupValueNotEnough }],
])('the military rank rises: %s', (_, record, expected) => {
  useTables({ t_junxian: { 1: { exp: 10 }, 2: { exp: 30 }, 3: { exp: 50 } } });
  useGame();
  Game.getEntity('armyGradeEntity').init(record);
  expect(Game.getEntity('armyGradeEntity').checkPkMilitaryUp()).toMatchObject(expected);
});
