import type { Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { CommonState } from '../../defs/consts/states';
import { prop_TaskEntity as key } from '../../defs/models/taskEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { equalsDay } from '../../rules/time/serverDays';
import { player } from '../player';
import { dailyChestState, weekChestState } from './chests';
import { EntrustState, entrustState, type EntrustRecord, firstOpen, openEntrustId } from './entrusts';
import * as features from './features';
import { achievementList, dailyIds, taskList, weekIds } from './lists';
import { taskOpt, type TaskEntry, type TaskOpt } from './records';

declare module '../../core/model/Models' {
  interface Models {
    taskEntity: TaskEntity;
  }
}

type Entries = Readonly<Record<string, TaskEntry | undefined>>;

/** The player's tasks: of the day, of the week, achievements and entrusts, with the chests for his activity. */
export class TaskEntity extends FeatureModel('taskEntity', key, features) {
  override init(record?: PlainRecord): void {
    this.set(record ?? {});
  }

  /** Stores the task record of an answer, and returns it. */
  keep(answer: PlainRecord | null | undefined): PlainRecord {
    const changed = (answer?.[dsConsts.ExUserData.taskData] ?? {}) as PlainRecord;
    this.set(changed);
    return changed;
  }

  /** On a new day this is still yesterday's record, until the server sends the new one. */
  get isToday(): boolean {
    const refreshed = this.get<Time>(key.refreshTime);
    return Boolean(refreshed) && equalsDay(refreshed);
  }

  // ---- tasks

  get dailyEntries(): Entries {
    return (this.isToday && this.get<Entries>(key.dailyTasks)) || {};
  }
  get weekEntries(): Entries {
    return (this.isToday && this.get<Entries>(key.weekTasks)) || {};
  }

  getTaskOpt(taskId: number): TaskOpt | undefined {
    return taskOpt(this, taskId);
  }
  getDailyTaskList(): TaskOpt[] {
    return taskList(this, dailyIds(this));
  }
  getWeekTaskList(): TaskOpt[] {
    return taskList(this, weekIds());
  }
  getAchievementTaskList(): TaskOpt[] | undefined {
    return achievementList(this);
  }
  checkAchievementReceive(): boolean {
    return (
      this.getAchievementTaskList()?.some(({ rewardState }) => rewardState === CommonState.reward_can) ??
      false
    );
  }

  // ---- chests

  getDailyVitalityBoxState(index: number): number {
    return dailyChestState(this, index);
  }
  getWeekVitalityBoxState(index: number): number {
    return weekChestState(this, index);
  }
  checkDailyBox(index: number): boolean {
    return this.getDailyVitalityBoxState(index) === CommonState.reward_can;
  }
  checkWeekBox(index: number): boolean {
    return this.getWeekVitalityBoxState(index) === CommonState.reward_can;
  }

  // ---- entrusts, which come one after the other once the tutorial is over

  get entrustTasks(): readonly EntrustRecord[] {
    return this.get<EntrustRecord[]>(key.entrustTasks) ?? [];
  }
  /** The accepted one, while it is not finished. */
  get curEntrust(): EntrustRecord | undefined {
    return this.entrustTasks[this.getCurUrgentEntrustId()];
  }
  /** -1 after the last one. */
  getCurUrgentEntrustId(): number {
    return openEntrustId(this);
  }
  getEntrustStateById(entrustId: number): EntrustState {
    return entrustState(this, entrustId);
  }
  getCurUrgentTask(): TaskOpt | null {
    return player().isBeforeLastForceGuide() ? null : firstOpen(this);
  }
  checkUrgentApprove(): boolean {
    return !player().isBeforeLastForceGuide() && this.curEntrustState === EntrustState.offered;
  }
  checkUrgentFinish(): boolean {
    return this.curEntrustState === EntrustState.done;
  }
  private get curEntrustState(): EntrustState {
    return this.getEntrustStateById(this.getCurUrgentEntrustId());
  }
  /** Links read the entrust as soon as they have asked for it. */
  publishEntrust(): void {
    this.publish('cp_urgentTaskList');
  }
}
