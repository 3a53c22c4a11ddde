/*
 * Plays a ready-made guest on a fixed day against the star sign and star soul answers. Requests go
 * through `ask`, while `signsOf`, `litOf` and `traysOf` show what has changed in the server's own
 * records.
 */
import { expect, test } from 'vitest';
import { rowOf } from '../../../content/data';
import { soulId } from '../../../content/tables/starSoul';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { MASTER } from '../../players/guests';
import { Playground } from '../../testing/Playground';
import { litOf, signsOf, traysOf } from './signs';

const join = () => new Playground(Date.UTC(2027, 0, 4)).join(MASTER);

test.each([
  ['a free sign', 3000, [3000, 2000]],
  ['the sign of another place', 2000, [2000, 1000]],
])('lit stars stay with their place when %s comes', (_, heartStuntId, signs) => {
  const guest = join();
  const { player } = guest;
  const lit = signsOf(player).map((id) => litOf(player)[id]);
  guest.ask('a_heartStunt_chaMenCulMethods', { index: 0, heartStuntId });
  // The guest begins with 1000 and 2000. The whole record of stars is compared, so a leftover
  // entry of the replaced sign 1000 would fail here.
  expect([signsOf(player), litOf(player)]).toEqual([signs, { [signs[0]]: lit[0], [signs[1]]: lit[1] }]);
});

test('every try at a star is paid, and only a success lights it', () => {
  const guest = join();
  const { player } = guest;
  player.give([[item.genuineQi, 1_000_000]]);
  const [sign] = signsOf(player);
  const outcomes = Array.from({ length: 30 }, () => {
    // Stars and stock are read anew before each try, because the price belongs to the row of the
    // stars lit so far.
    const [lit, power] = [litOf(player)[sign], player.count(item.genuineQi)];
    guest.ask('a_heartStunt_stuMenCulMethods', { index: 0 });
    expect(power - player.count(item.genuineQi)).toBe(rowOf('c_heartStuntLvl', sign + lit)!.cosGenqi);
    return litOf(player)[sign] - lit;
  });
  expect(new Set(outcomes)).toEqual(new Set([0, 1]));
});

test('a slot opens by the stars of its own sign, takes only its kinds, and gives the old soul back', () => {
  const guest = join();
  const { player } = guest;
  guest.ask('a_heartStunt_openSlot', { index: 0, slotIndex: 8 });
  expect(() => guest.ask('a_heartStunt_openSlot', { index: 1, slotIndex: 8 })).toThrow(
    `${code.conditionMiss}`,
  );
  const wear = (slotIndex: number) => () =>
    guest.ask('a_heartStunt_wearStarSoul', { index: 0, slotIndex, starSoulId: String(soulId(1, 4)) });
  // Slot 8 was opened above, so only the kind is wrong there. Slot 3 is refused for being closed,
  // before its kind is looked at.
  expect(wear(8)).toThrow(`${code.paramsError}`);
  expect(wear(3)).toThrow(`${code.noActivate}`);
  wear(1)();
  // Slot 1 held the level 3 soul, which is in the bag now, and one of two level 4 souls has been
  // spent.
  expect([traysOf(player)[0][1][0], player.count(soulId(1, 3)), player.count(soulId(1, 4))]).toEqual([
    soulId(1, 4),
    1,
    1,
  ]);
});
