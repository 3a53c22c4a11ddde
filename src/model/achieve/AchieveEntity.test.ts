/*
 * Checks when a tier can be raised, which skill is announced next and when the wall can grow, on
 * small tables. The setup before each test gives the player level 30.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { prop_AchieveEntity as fame } from '../../defs/models/achieveEntity';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import { AchieveEntity } from './AchieveEntity';
import { useGame } from '../testing/useGame';

const step = (star: number, more: object = {}) => ({ star, exp: 100, lvl: 30, name: 1, ...more });

beforeEach(() => {
  // There is no row 33, so step 32 is the top in spite of its ten stars.
  useTables({
    c_game: { 141: ['7,8,9'] },
    t_achieve: { 0: step(0), 11: step(0), 20: step(9), 21: step(10), 22: step(0), 32: step(10), 55: step(0) },
    t_cyb: { 1: { exp: 50 }, 2: { exp: 50 } },
    t_talismanSkill: { 7: {}, 8: {}, 9: {} },
  });
  setLangTexts({ 1: 'Hero' });
  useGame();
  // Field 9 is the player's level; the nested list makes 8 the active skill, which the skill list
  // below expects.
  Game.getEntity('userEntity').set({ 9: 30, 22: { 38: [8] } });
});

test.each([
  ['with all stars, points and levels', 21, 100, 30, true],
  ['with a star too few', 20, 900, 30, false],
  ['with a point too few', 21, 99, 30, false],
  ['with a level too few', 21, 100, 29, false],
  ['at the top', 32, 900, 30, false],
])('the tier can be raised %s: %i', (_case, achieveLvl, achieveExp, level, canRise) => {
  const model = Game.getEntity('achieveEntity');
  Game.getEntity('userEntity').set({ 9: level });
  model.init({ 50: achieveLvl, 51: achieveExp });
  expect(model.checkAchievementUp()).toBe(canRise);
});

test('from the second tier on the next one brings a new skill, up to the last', () => {
  const model = Game.getEntity('achieveEntity');
  // Whole tiers of eleven steps give 0, 1, 2 and 5. Less one, and not below 0, this picks places
  // 0, 0, 1 and 4, and the last of them falls back to the final skill.
  const skills = [0, 11, 22, 55].map((achieveLvl) => {
    model.init({ 50: achieveLvl });
    model.publish('cp_achieveBrief');
    return model.get<{ skillInfo: Record<string, number> }>(fame.cp_achieveBrief)!.skillInfo.A;
  });
  expect(skills).toEqual([7, 7, 8, 9]);
  model.publish('cp_achieveSkillList');
  expect(model.get<{ isActive: boolean }[]>(fame.cp_achieveSkillList)!.map(({ isActive }) => isActive)).toEqual([false, true, false]); // prettier-ignore
  expect(AchieveEntity.getAchiveTitle(32)).toEqual({ title: 'Hero', color: '#c8ffb5' });
});

test('the wall grows while its points last', () => {
  const wall = Game.getEntity('cybEntity');
  // Growing from 1 costs 50 points, so 49 fall short; at 2 the table has no further row.
  const can = [{ 53: 1, 54: 49 }, { 54: 50 }, { 53: 2 }].map((record) => {
    wall.init(record);
    return wall.checkCYBbtn();
  });
  expect(can).toEqual([false, true, false]);
});
