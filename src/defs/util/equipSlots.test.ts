/*
 * Pins down which slot numbers each predicate accepts and which kind of equipment a slot takes.
 */
import { expect, test } from 'vitest';
import {
  getEquipTypeByPart,
  isAngelDemon,
  isApparatusSpirit,
  isBreakRing,
  isGeneralEquip,
  isHolyEquip,
} from './equipSlots';

/**
 * Runs from 0 to 25, one past the last spirit slot, so that an upper bound set too wide would
 * show.
 */
const slots = Array.from({ length: 26 }, (_, slot) => slot);

test.each([
  ['ordinary', isGeneralEquip, [0, 1, 2, 3, 8, 9, 10, 11]],
  ['break-ring', isBreakRing, [4, 5, 6, 7]],
  ['holy', isHolyEquip, [12, 13, 14, 15, 16, 17]],
  ['contract', isAngelDemon, [18]],
  ['spirit', isApparatusSpirit, [19, 20, 21, 22, 23, 24]],
])('%s slots', (_kind, test, expected) => {
  expect(slots.filter(test)).toEqual(expected);
});

test('every slot but the contract takes a kind of equipment', () => {
  expect(slots.filter((slot) => getEquipTypeByPart(slot) === undefined)).toEqual([18, 25]);
  expect([2, 8, 23].map(getEquipTypeByPart)).toEqual([5, 4, 5]);
});
