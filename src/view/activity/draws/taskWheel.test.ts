/*
 * Opens both task wheels with a player record that has no task counts at all. Each page must still
 * list its task, with 0 done, rather than fail on the absent record.
 */
import { expect, test } from 'vitest';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { useGame } from '../../../model/testing/useGame';
import { useTables } from '../../../rules/testing/useTables';
import { useLayouts } from '../../../widgets/testing/useLayouts';
import { OnLineTurnTable } from './OnLineTurnTable';
import type { SpinRow } from './taskWheel';
import { TurnTable } from './TurnTable';

const { actData } = dsConsts.ActivityEntity;

test.each([
  ['daily tasks', TurnTable],
  ['the time online', OnLineTurnTable],
])('the wheel of %s shows its tasks before any has begun', (_what, Page) => {
  useLayouts();
  useTables({});
  useGame();
  const page = new Page();
  const task = [{ type: 1, para: 5, num: 1, title: '' }];
  // `userActivity` has no `task` here, so the lookup in `showWheel` finds nothing and falls back
  // to 0.
  page.showWheel({
    activityCfg: { [actData]: { task } },
    userActivity: { chestId: 1, num: 2 },
    items: [],
  } as never);
  expect(page.m_list_Task.array.map((row) => (row as SpinRow).done)).toEqual([0]);
  page.destroy();
});
