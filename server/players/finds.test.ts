/*
 * Tries `giveFinds` at the limits of the bag: what still gets in, and what is smelted into stones
 * instead. The first test carries one bag through a row of finds, so each step depends on those
 * before it; the second starts anew for each number of free cells.
 */
import { expect, test } from 'vitest';
import { pieceId, type Quality } from '../../content/tables/equip';
import { LEAST_ROOM } from '../../src/defs/consts/bag';
import { equipTypeKey } from '../../src/defs/enums/equipment';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { Playground } from '../testing/Playground';
import { giveFinds } from './finds';
import { NOVICE } from './guests';
import type { Player } from './Player';

const STONE = 18;
const CELLS = 200;
const { weapon, ring } = equipTypeKey;

const carriedBy = ({ user }: Player): number =>
  Object.values(user[dsConsts.UserEntity.equipBag]).filter(([, , , worn]) => !worn).length;

test('an evening of finds leaves the bag open for fights, and what is better than all that the heroes have gets in', () => {
  const ground = new Playground(Date.UTC(2027, 0, 4));
  const { player } = ground.join(NOVICE);
  const carried = (): number => carriedBy(player);
  const find = (template: number, count: number): number[] => {
    const before = [carried(), player.count(STONE)];
    giveFinds(player, [[template, count]], ground.now);
    // Answers how many pieces stayed, and 1 if smelting brought stones or 0 if it brought none.
    return [carried() - before[0], Math.sign(player.count(STONE) - before[1])];
  };
  const piece = (quality: Quality, type: number, tier: number): number => pieceId(quality, 1, type, tier);
  find(piece(1, weapon, 1), 1000);
  // Plain pieces need more than half of the cells free: at 100 carried of 200, exactly 100 are
  // free and the next one is smelted.
  expect(carried()).toBe(CELLS / 2);
  expect(find(piece(1, weapon, 1), 3)).toEqual([0, 1]);
  // He has one hand for a weapon, but two for rings.
  expect(find(piece(5, weapon, 5), 1000)).toEqual([1, 1]);
  expect(find(piece(5, ring, 5), 1000)).toEqual([2, 1]);
  // A higher tier beats the weapon that waits in the bag, so it comes in whole and leaves no
  // stones.
  expect(find(piece(5, weapon, 6), 1)).toEqual([1, 0]);
  // Pieces above his level do not keep out one that he can wear sooner.
  expect(find(piece(5, weapon, 1), 2)).toEqual([1, 1]);
  expect(carried()).toBeLessThan(CELLS - LEAST_ROOM);
});

// The first good piece comes unless exactly `LEAST_ROOM` cells are free; the second finds its
// equal waiting for the only weapon place, and is smelted.
test.each([
  [LEAST_ROOM + 1, 1],
  [LEAST_ROOM, 0],
  [LEAST_ROOM - 1, 1],
  // The cells of a card went with it.
  [-CELLS, 1],
])('a bag with %i free cells takes in %i of two equal pieces that are better', (free, comes) => {
  const ground = new Playground(Date.UTC(2027, 0, 4));
  const { player } = ground.join(NOVICE);
  const [worst, best] = ([1, 5] as const).map((quality) => pieceId(quality, 1, weapon, 1));
  // Fills up with poor pieces until `free` cells remain; for -200 that makes 400 carried.
  player.give([[worst, CELLS - free - carriedBy(player)]]);
  giveFinds(player, [[worst, 1], [best, 2]], ground.now); // prettier-ignore
  expect(CELLS - carriedBy(player)).toBe(free - comes);
});
