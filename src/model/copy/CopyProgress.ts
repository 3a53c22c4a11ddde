import { BaseMap } from '../../core/base/BaseMap';
import type { PlainRecord } from '../../core/base/values';
import type { CopyType } from '../../defs/enums/fights';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_copy } from '../../defs/tables/columns';
import { canBeSwept, getInitCopyId } from '../../rules/copies';
import { equalsDay } from '../../rules/time/serverDays';

const key = dsConsts.CopyProgressEntity;

type ById<T> = Readonly<Record<string, T | undefined>>;

/** How far the player is in one kind of copy, as the server tells it. */
export class CopyProgress extends BaseMap {
  constructor(record: PlainRecord) {
    super();
    this.set(record);
  }

  get type(): CopyType {
    return this.get<CopyType>(key.copyType)!;
  }

  /** Waves of the main story that were won in a row. */
  get winningStreak(): number {
    return this.get<number>(key.winningStreak) ?? 0;
  }
  /** Every copy that was reached. */
  get copyObj(): ById<unknown> {
    return this.get<ById<unknown>>(key.copyObj) ?? {};
  }
  get copyStar(): ById<number> {
    return this.get<ById<number>>(key.copyStar) ?? {};
  }
  /** Claimed awards of the main story; 0 holds the highest of them. */
  get isPickAward(): ById<number> {
    return this.get<ById<number>>(key.isPickAward) ?? {};
  }
  /** When today's entries were last counted. */
  get refreshTime(): number {
    return this.get<number>(key.refreshTime) ?? 0;
  }
  get timesPerDay(): ById<number | string> {
    return this.get<ById<number | string>>(key.timesPerDay) ?? {};
  }
  get resetCounts(): ById<number> {
    return this.get<ById<number>>(key.resetCounts) ?? {};
  }
  get resetTime(): number {
    return this.get<number>(key.resetTime) ?? 0;
  }
  /** How often something of a counter was bought today. Purchases of earlier days are forgotten. */
  boughtToday(counter: number): number {
    if (!this.resetTime || !equalsDay(this.resetTime)) this.set(key.resetCounts, {});
    return this.resetCounts[counter] ?? 0;
  }

  /** The highest copy that was reached. */
  get curCopyId(): number {
    return Object.keys(this.copyObj).reduce((most, id) => Math.max(most, Number(id)), 0) || this.firstCopy;
  }
  private get firstCopy(): number {
    return getInitCopyId(this.type);
  }
  get isPassAll(): boolean {
    return !getItemById(cfg_t_copy, this.curCopyId + 1);
  }

  getCopyStartNum(copyId: number): number {
    return this.copyStar[copyId] ?? 0;
  }

  canSweep(copyId: number): boolean {
    return canBeSwept(this.type, copyId, (id) => this.getCopyStartNum(id));
  }
}
