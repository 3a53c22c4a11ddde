/*
 * Puts a player one rank below the top and one point short, then lets him rise to the last rank.
 */
import { expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { MASTER } from '../../players/guests';
import { Playground } from '../../testing/Playground';

const { jxLvl, jxExp, combat } = dsConsts.UserEntity;

test('a rank costs exactly its points and strengthens the team, up to the last one', () => {
  const guest = new Playground(Date.UTC(2027, 0, 4)).join(MASTER);
  const { player } = guest;
  const rise = () => guest.ask('a_achieve_jxLevelUp');
  const top = rowsOf('t_junxian').length;
  player.user[jxLvl] = top - 1;
  // The price of a rise stands in the row of the rank he still holds.
  player.user[jxExp] = rowOf('t_junxian', top - 1)!.exp! - 1;
  player.settle();
  expect(rise).toThrow(`refused with ${code.cupValueNotEnough}`);
  player.user[jxExp]++;
  const before = player.user[combat];
  // The points were exactly enough, so 0 remain.
  expect(rise()).toEqual({ [jxLvl]: top, [jxExp]: 0 });
  expect(player.user[combat]).toBeGreaterThan(before);
  // At the top the refusal concerns the rank, although he has no points left either.
  expect(rise).toThrow(`refused with ${code.jxMaxed}`);
});
