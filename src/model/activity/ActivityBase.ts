import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Pairs } from '../../defs/tables/cells';
import type { ActivityRecord, DataOf, ExtraOf, Kind, ProgressOf } from '../../rules/activity/forms';
import { strToArrInArr } from '../../rules/text/parameters';
import { player } from '../player';

const field = dsConsts.ActivityEntity;

/** What the lists and the icon grid know of an activity. */
export interface BasicData {
  icon: string;
  sort: number;
  isPersistIcon: boolean;
  actId: number;
  actType: number;
  title: string;
  actShowGroup: number;
  showEffect: boolean;
}

/** What a screen gets of an activity; each kind adds its own. */
export interface ShowData<K extends Kind = Kind> {
  activityCfg: ActivityRecord<K>;
  exActivity: ExtraOf<K>;
  userActivity: ProgressOf<K> | undefined;
}

/** One running activity. It only reads what the server has told, and builds everything anew when asked. */
export class ActivityBase<K extends Kind = Kind> {
  exData: ExtraOf<K>;
  private record: ActivityRecord<K>;
  private toldAt = newDate().getTime();

  constructor(record: ActivityRecord<K>, extra: ExtraOf<K> = {}) {
    this.record = record;
    this.exData = extra;
  }

  setActivityData(record: Partial<ActivityRecord<K>>, extra: ExtraOf<K> = {}): void {
    this.record = { ...this.record, ...record };
    this.exData = extra;
    this.toldAt = newDate().getTime();
  }

  /** The moment at which a time that is left in the extra data runs out. */
  protected endOf(leftTime = 0): number {
    return this.toldAt + leftTime;
  }

  get id(): number {
    return this.record[field.id];
  }
  get type(): number {
    return this.record[field.type];
  }
  get showGroup(): number {
    return this.record[field.showGroup];
  }
  get icon(): string {
    return this.record[field.icon];
  }
  get title(): string {
    return this.record[field.title];
  }
  get sort(): number {
    return this.record[field.sort];
  }
  get actData(): DataOf<K> {
    return this.record[field.actData];
  }
  get startTime(): Date {
    return newDate(this.record[field.startTime]);
  }
  get endTime(): Date {
    return newDate(this.record[field.endTime]);
  }
  get openCond(): string {
    return this.record[field.exData]?.cond ?? '';
  }
  get allData(): ActivityRecord<K> {
    return { ...this.record };
  }

  /** Empty until the player has made progress in the activity. */
  get userActivity(): ProgressOf<K> | undefined {
    return (Game.getEntity('activityEntity').userActivity[this.id] ?? undefined) as ProgressOf<K> | undefined;
  }

  getBasicData(): BasicData {
    return {
      icon: this.icon,
      sort: this.sort,
      isPersistIcon: this.isPersistIcon(),
      actId: this.id,
      actType: this.type,
      title: this.title,
      actShowGroup: this.showGroup,
      showEffect: this.isShowEffect(),
    };
  }

  get showData(): ShowData<K> {
    return { activityCfg: this.allData, exActivity: this.exData, userActivity: this.userActivity };
  }

  /** A finished activity leaves the lists. */
  isFinish(): boolean {
    return false;
  }
  canReceive(): boolean {
    return true;
  }
  canOpen(): boolean {
    return !this.openCond || player().checkOpen(strToArrInArr(this.openCond) as Pairs).isOpen;
  }
  isPersistIcon(): boolean {
    return this.record[field.exData]?.persist === 1;
  }
  isShowEffect(): boolean {
    return this.record[field.exData]?.showEffect === 1;
  }

  /** What can be claimed now, in the order in which the screen shows it. */
  getList(): readonly unknown[] {
    return [];
  }
  /** Whether the activity as a whole deserves a red dot. */
  check(): boolean {
    return false;
  }
}
