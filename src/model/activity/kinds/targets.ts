/*
 * Handles activities in which the player reaches thresholds and claims a reward for each. A shared
 * base class builds the show data, the finished state and the flags from two things its subclasses
 * supply: the rows already claimed and the rows open now. Most subclasses compare a number from
 * exData with the thresholds, while the pass activities compare stars won in copies. The last two
 * classes have records of another shape and use the same helpers without the base class.
 */
import { Game } from '../../../core/app/Game';
import { copyTypeKey, type CopyType } from '../../../defs/enums/fights';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_copy, t_copy_monsterTotal } from '../../../defs/tables/columns';
import type { Goods } from '../../../rules/activity/forms';
import { ActivityBase } from '../ActivityBase';
import { itemRows } from '../goods';

/**
 * Holds row indexes, not thresholds. With thresholds 10, 50 and 100, 60 reached and [0] claimed,
 * openTargets gives false, true, false, and onlyTrue shortens that to a single true.
 */
type Claimed = readonly number[] | null | undefined;

/** For each threshold, whether it is reached and not yet claimed. */
export const openTargets = (paras: readonly number[] = [], reached = 0, claimed?: Claimed): boolean[] =>
  paras.map((need, row) => need <= reached && !claimed?.includes(row));

/** Keeps only the true flags: screens sort claimable rows first, so the dots need no row indexes. */
export const onlyTrue = (flags: readonly boolean[]): boolean[] => flags.filter(Boolean);

type TargetKind =
  | 'weekDiamondCost'
  | 'weekDScoreCost'
  | 'everydayRecharge'
  | 'rechargeDays'
  | 'rechargeTotal'
  | 'twoRechargeTotal'
  | 'abyssPass'
  | 'goldPass';

/** Rows of rewards of which each is claimed once. */
abstract class Targets<K extends TargetKind> extends ActivityBase<K> {
  /**
   * Null or undefined means that nothing was claimed yet; the methods below accept both.
   */
  protected abstract get claimed(): Claimed;
  /** For each row, whether it can be claimed now. */
  protected abstract get open(): boolean[];

  override get showData() {
    // The cast gives the data of all these kinds one shape; showItems may be missing from it.
    const { itemsArr, showItems } = this.actData as { itemsArr: readonly Goods[]; showItems?: Goods };
    return { ...super.showData, itemCfg: itemRows(...itemsArr, showItems), claimed: this.claimed ?? [] };
  }
  override isFinish(): boolean {
    // Only the lengths are compared, which relies on each row being entered once. Without a record
    // the left side is undefined, so the activity is not finished.
    return this.claimed?.length === this.actData.paras.length;
  }
  override getList(): boolean[] {
    return onlyTrue(this.open);
  }
}

/**
 * Serves two kinds that differ in their data but not in their rules: claimed rows are in place 1
 * of the record, and allCost is what was spent.
 */
export class WeekDiamondCost extends Targets<'weekDiamondCost' | 'weekDScoreCost'> {
  protected get claimed(): Claimed {
    return this.userActivity?.[1];
  }
  protected get open(): boolean[] {
    return openTargets(this.actData.paras, this.exData.allCost, this.claimed);
  }
}

export class WeekDScoreCost extends WeekDiamondCost {}

export class EverydayRechargeActivity extends Targets<'everydayRecharge'> {
  protected get claimed(): Claimed {
    return this.userActivity?.recv;
  }
  protected get open(): boolean[] {
    return openTargets(this.actData.paras, this.exData.diamondWorth, this.claimed);
  }
}

export class RechargeDays extends Targets<'rechargeDays'> {
  protected get claimed(): Claimed {
    return this.userActivity;
  }
  protected get open(): boolean[] {
    return openTargets(this.actData.paras, this.exData.days, this.claimed);
  }
}

export class RechargeTotal extends Targets<'rechargeTotal' | 'twoRechargeTotal'> {
  protected get claimed(): Claimed {
    // The record comes in two forms, either the list of claimed rows itself or an object that
    // keeps it under rewards.
    const progress = this.userActivity;
    return Array.isArray(progress) ? progress : progress?.rewards;
  }
  protected get open(): boolean[] {
    return openTargets(this.actData.paras, this.exData.diamondWorth, this.claimed);
  }
  /**
   * Finished activities drop out of the lists, so this one stays listed after its last reward is
   * claimed.
   */
  override isFinish(): boolean {
    return false;
  }
}

export class TwoRechargeTotal extends RechargeTotal {}

/**
 * Here paras holds copy ids instead of amounts, so a row is reached by stars in that copy and
 * openTargets does not fit. Subclasses change only the type of copy and the stars needed.
 */
export class AbyssPass extends Targets<'abyssPass' | 'goldPass'> {
  protected get copyType(): CopyType {
    return copyTypeKey.abyss;
  }
  protected starsToPass(_copyId: number): number {
    return 1;
  }
  protected get claimed(): Claimed {
    return this.userActivity;
  }

  /** By the player's own record, which is newer than the one that came with the activity. */
  protected get open(): boolean[] {
    const stars = Game.getEntity('copyEntity').getCopyProgress(this.copyType)?.copyStar;
    // The row index is the same in paras, in the passed flags and in the claimed list, so none of
    // them may be filtered or sorted before this step.
    return this.passed(stars).map((isPassed, row) => isPassed && !this.claimed?.includes(row));
  }

  private passed(stars: Readonly<Record<number, number | undefined>> = {}): boolean[] {
    // A copy without an entry has 0 stars, and without any progress the default empty record
    // leaves every row shut.
    return this.actData.paras.map((copyId) => (stars[copyId] ?? 0) >= this.starsToPass(copyId));
  }

  override get showData() {
    const copyCfg = Object.fromEntries(this.actData.paras.map((id) => [id, getItemById(cfg_t_copy, id)]));
    return { ...super.showData, copyCfg, passed: this.passed(this.exData.copyProgressData?.copyStar) };
  }
}

export class GoldPass extends AbyssPass {
  protected override get copyType(): CopyType {
    return copyTypeKey.hell;
  }
  /** A star for each wave. */
  protected override starsToPass(copyId: number): number {
    // A copy with 3 entries needs 3 stars, so 2 do not pass. A copy missing from the table needs
    // Infinity and cannot be passed.
    return getItemById(cfg_t_copy, copyId)?.[t_copy_monsterTotal]?.length ?? Infinity;
  }
}

export class DayRechargeAndDays extends ActivityBase<'dayRechargeAndDays'> {
  override get showData() {
    const { day, days } = this.actData;
    return { ...super.showData, itemCfg: itemRows(...day.itemsArr, ...days.itemsArr) };
  }
  override getList(): [boxes: boolean[], rows: boolean[]] {
    const { actData, exData, userActivity } = this;
    // The boxes keep a flag for each place, false ones included, so a flag can be matched to its
    // box. The rows keep only the true ones.
    return [
      openTargets(actData.days.paras, exData.days, userActivity?.days),
      onlyTrue(openTargets(actData.day.paras, exData.diamondWorth, userActivity?.day)),
    ];
  }
}

export class SevenLogin extends ActivityBase<'sevenLogin'> {
  override get showData() {
    return { ...super.showData, itemCfg: itemRows(...this.actData.itemsArr) };
  }
  override getList(): boolean[] {
    // Row 0 needs 1 day, row 1 needs 2, and so on. After 3 days with row 0 claimed, rows 1 and 2
    // are open and the list is two times true.
    const days = this.actData.itemsArr.map((_, row) => row + 1);
    return onlyTrue(openTargets(days, this.exData.loginDaysNum, this.userActivity));
  }
}
