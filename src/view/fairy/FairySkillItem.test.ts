/*
 * Checks that a cell built outside a list ignores taps until dataChanged gives it a record whose
 * touch is true.
 */
import { expect, test } from 'vitest';
import { stage } from '../../platform/stage/Stage';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { FairySkillItem } from './FairySkillItem';

test('a skill takes taps once it has a record', () => {
  useLayouts();
  const cell = stage.add(new FairySkillItem());
  expect(cell.m_grp_Skill.mouseEnabled).toBe(false);
  cell.dataChanged(null, { bg: '', icon: '', name: '', info: '', cond: '', open: true, touch: true });
  expect(cell.m_grp_Skill.mouseEnabled).toBe(true);
});
