/*
 * Plays the cafe through its routes, with a clock that the tests move by hand. host sets up a
 * player whose cafe is already earning and gives the table rows of his first levels, from which
 * the expected sums are worked out.
 */
import { expect, test } from 'vitest';
import { rowOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { MASTER, NOVICE } from '../../players/guests';
import { Playground } from '../../testing/Playground';
import { cafeOf } from './cafe';

const HOUR = 3_600_000;

function host(career = MASTER) {
  const world = new Playground(Date.UTC(2027, 0, 4));
  const guest = world.join(career);
  const { player } = guest;
  // The first visit starts the cafe's clock, so earnings run from this moment.
  guest.ask('a_demonLotus_getInfo');
  const gain = (route: 'a_demonLotus_getRevenue' | 'a_demonLotus_opening'): number => {
    // Set to zero first, so what stands there afterwards is what the route gave.
    player.user[dsConsts.UserEntity.expc] = 0;
    guest.ask(route);
    return player.user[dsConsts.UserEntity.expc];
  };
  const { [dsConsts.DemonLotusEntity.lvl]: lvl, [dsConsts.DemonLotusEntity.advanceLvl]: fame } =
    cafeOf(player);
  return { world, guest, player, gain, luxury: rowOf('c_lvl', lvl)!, fame: rowOf('c_demonLotus', fame)! };
}

test('an hour earns at the rate that held in it, once, and a week no more than the store holds', () => {
  const { world, guest, gain, luxury, fame } = host();
  world.now += HOUR;
  guest.ask('a_demonLotus_upLotus');
  // The upgrade stores the hour at the old rate, and no time passes before collecting, so the new
  // rate adds nothing.
  expect(gain('a_demonLotus_getRevenue')).toBe(3600 * (luxury.expOutput! + fame.expOutput!));
  expect(() => guest.ask('a_demonLotus_getRevenue')).toThrow(`${code.noReceivedReward}`);
  world.now += 7 * 24 * HOUR;
  expect(gain('a_demonLotus_getRevenue')).toBe(
    rowOf('c_lvl', luxury.lvl + 1)!.storeLimit! + fame.expcAccLimit!,
  );
});

test('openings get dearer and run out; days in a row add to them until one is missed', () => {
  const { world, player, gain, luxury } = host();
  const bonus = (): number => Math.round((gain('a_demonLotus_opening') / luxury.openingExp! - 1) * 100);
  const diamonds = player.count(item.diamond);
  // The first opening finds no streak; it makes one of a day, worth 2 percent to the four after
  // it.
  expect(Array.from({ length: 5 }, bonus)).toEqual([0, 2, 2, 2, 2]);
  expect(diamonds - player.count(item.diamond)).toBe(10 + 20 + 40 + 80 + 80);
  expect(bonus).toThrow(`${code.noFrequency}`);
  const after = (days: number): number => ((world.now += days * 24 * HOUR), bonus());
  // Two days in a row raise the bonus to 2 and 4; the skipped day brings it back to 0.
  expect([1, 1, 2].map(after)).toEqual([2, 4, 0]);
});

test('fame and the maid can rise from nothing', () => {
  const { guest, player } = host({ ...NOVICE, level: 35, isRich: true });
  const { advanceLvl, treasureLvl } = dsConsts.DemonLotusEntity;
  const levels = () => [cafeOf(player)[advanceLvl], cafeOf(player)[treasureLvl]];
  expect(levels()).toEqual([0, 0]);
  // A try can fail by chance, so it is repeated until the level moves.
  while (levels()[0] === 0) guest.ask('a_demonLotus_lotusAdvance');
  while (levels()[1] === 0) guest.ask('a_demonLotus_treasureTrain');
  expect(levels()).toEqual([1, 1]);
});
