/*
 * Runs `textFaults` over the real game data and expects an empty list, then gives `texts` a
 * duplicate id to refuse.
 */
import { expect, it } from 'vitest';
import { texts } from '../content/texts';
import { textFaults } from './checkTexts';

it('finds every text that the game data asks for, and no broken markup', () => {
  expect(textFaults()).toEqual([]);
});

it('refuses a text that stands in two places', () => {
  expect(() => texts({ forge: { 5: 'a' }, pets: { 5: 'b' } })).toThrow('Text 5 stands in forge and in pets');
});
