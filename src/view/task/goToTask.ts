import { Game } from '../../core/app/Game';
import type { OpenParams } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { LinkMainId as to } from '../../defs/screens/links';
import { c_task_uiLink } from '../../defs/tables/columns';
import type { TaskOpt } from '../../model/task/records';
import { GuideMgr } from '../guide/GuideMgr';

/** The task of switching the automatic fight on, which is shown in the field itself. */
export const AUTO_FIGHT_TASK = 12_000_102;

/** The field points there by itself. */
const SHOWN_IN_FIELD: ReadonlySet<number> = new Set([to.RootFightAndResetBoss, to.ActiveSpecialMedal]);

/** Leads to where a task can be done, and through it if the task has a guide. */
export function goToTask({ taskId, taskInfo, guideId }: TaskOpt): void {
  const [mainId, subId, linkParam] = (taskInfo[c_task_uiLink] ?? []) as readonly [
    number?,
    number?,
    (number | OpenParams)?,
  ];
  if (!mainId) return;
  // Only a record can come back with the mark of a refusal.
  const param = linkParam || {};
  Game.instance.emit(GameEvent.evt_linkTo, mainId, subId, param);
  const isRefused = typeof param === 'object' && param.notAllow;
  if (!guideId || isRefused || SHOWN_IN_FIELD.has(mainId) || taskId === AUTO_FIGHT_TASK) return;
  GuideMgr.instance?.start(guideId, taskId);
}
