/*
 * Tests two behaviours of task rows: that a guide starts only if the link was not refused, and
 * that two claims in quick succession each show their own points. Each test begins with fresh
 * layouts, tables and game, and time is moved by hand through the clock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Label } from '../../platform/controls/Label';
import { stage } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import type { OpenParams } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { spItemIdKey } from '../../defs/enums/items';
import { taskTypeKey } from '../../defs/enums/tasks';
import { LinkMainId } from '../../defs/screens/links';
import { c_task_uiLink } from '../../defs/tables/columns';
import type { TaskOpt } from '../../model/task/records';
import { useGame } from '../../model/testing/useGame';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { GuideMgr } from '../guide/GuideMgr';
import { goToTask } from './goToTask';
import { TaskItem } from './TaskItem';

beforeEach(() => {
  useLayouts();
  useTables({});
  useGame();
});

test.each([
  ['starts after its link', false, 1],
  ['does not start after a refused link', true, 0],
])('the guide of a task %s', (_name, isRefused, times) => {
  // The instance has to exist before its start method can be replaced by a spy.
  GuideMgr.__init__();
  const start = vi.spyOn(GuideMgr.instance!, 'start').mockReturnValue();
  // The listener marks the param object during emit, and goToTask reads that mark right
  // afterwards.
  Game.instance.on(GameEvent.evt_linkTo, (_main: number, _sub: number, param: OpenParams) => {
    if (isRefused) param.notAllow = true;
  });
  // The last 0 is falsy, so goToTask passes a new object, which the listener can mark; a number
  // could not carry the refusal.
  const taskInfo = { [c_task_uiLink]: [LinkMainId.ForgeMain, 0, 0] };
  goToTask({ taskId: 1, guideId: 5, taskInfo } as unknown as TaskOpt);
  expect(start).toHaveBeenCalledTimes(times);
});

test('two quick claims in one row each show their points', () => {
  const row = new TaskItem();
  for (const num of [4, 9]) {
    const rewardArr = [{ id: spItemIdKey.achieve, num }];
    row.dataSource = { taskId: num, type: taskTypeKey.honor, rewardArr } as TaskOpt;
    row.onClickGet();
    clock.advance(100);
  }
  // The claims are now 1050 and 950 ms old, both past the 900 ms of FLIGHT. A label from showPlus
  // lasts 500 ms, so a much longer wait would miss the first.
  clock.advance(850);
  const labels = stage.children.filter((child) => child instanceof Label);
  expect(labels.map(({ text }) => text).toSorted()).toEqual(['+4', '+9']);
});
