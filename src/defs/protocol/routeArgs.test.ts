/*
 * Pins which wire keys routeArgs fills and when it answers null.
 */
import { expect, it } from 'vitest';
import { routeArgs } from './routeArgs';

it('places arguments by their route and leaves out what is not given', () => {
  expect(routeArgs('a_equip_changeEquip', { equipId: 9, heroId: 5, index: 2 })).toEqual({
    _0: 5,
    _1: 2,
    _2: 9,
  });
  // Null counts as given and travels; only undefined leaves its key out.
  expect(routeArgs('a_recharge_getRequest', { rechargeId: 7, ext: null })).toEqual({ _0: 7, _2: null });
  expect(routeArgs('a_recharge_getRequest')).toEqual({});
  // Null comes back only when the route has no key table and no values are passed.
  expect(routeArgs('a_rebirth_rebirth')).toBeNull();
  expect(routeArgs('a_arena_resetFightRanks', {})).toEqual({});
});
