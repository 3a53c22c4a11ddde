import { expect, test } from 'vitest';
import { pieceId } from '../../content/tables/equip';
import { LEAST_ROOM } from '../../src/defs/consts/bag';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { Playground } from '../testing/Playground';
import { giveFinds } from './finds';
import { NOVICE } from './guests';

const STONE = 18;
const CELLS = 200;

test('an evening of finds leaves the bag open for fights, and what is better than the worn gear gets in', () => {
  const ground = new Playground(Date.UTC(2027, 0, 4));
  const { player } = ground.join(NOVICE);
  const carried = (): number =>
    Object.values(player.user[dsConsts.UserEntity.equipBag]).filter(([, , , worn]) => !worn).length;
  const find = (template: number, count: number): number[] => {
    const before = [carried(), player.count(STONE)];
    giveFinds(player, [[template, count]], ground.now);
    return [carried() - before[0], Math.sign(player.count(STONE) - before[1])];
  };
  const [junk, treasure] = [pieceId(1, 1, 0, 1), pieceId(5, 1, 0, 5)];
  find(junk, 1000);
  expect(carried()).toBe(CELLS / 2);
  expect(find(junk, 3)).toEqual([0, 1]);
  expect(find(treasure, 3)).toEqual([3, 0]);
  find(treasure, 1000);
  expect(carried()).toBe(CELLS - LEAST_ROOM);
});
