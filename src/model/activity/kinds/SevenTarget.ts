/*
 * Decides which daily and weekly targets can be claimed, and gathers the reward rows for the
 * rankings. The player's measured values come from the seven-day target entity, while the
 * thresholds and claimed rows belong to this activity. The current day, counted from the start,
 * limits which days are open and closes the whole list at the end.
 */
import { Game } from '../../../core/app/Game';
import { getItemById } from '../../../defs/tables/access';
import { cfg_c_game, cfg_c_reward } from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import type { DayTarget } from '../../../rules/activity/forms';
import { TARGET_DAYS } from '../../../rules/activity/limits';
import { getRewardItems } from '../../../rules/item/rewards';
import { readNumbers } from '../../../rules/text/parameters';
import { getDaysBetween } from '../../../rules/time/dates';
import { getDateZeroTime } from '../../../rules/time/serverDays';
import { ActivityBase } from '../ActivityBase';
import { itemRows } from '../goods';
import { onlyTrue, openTargets } from './targets';

/**
 * The kind is the entity's index for the measured value, not a type from the target itself.
 */
function openRows(target: DayTarget, kind: number, claimed: readonly number[] | null | undefined): boolean[] {
  const { myValue } = Game.getEntity('sevenDaysTargetEntity').getMyVauleAndDesc(kind);
  return openTargets(target.paras, myValue, claimed);
}

/** Seven days with a target and a ranking each, and three targets for the whole week. */
export class SevenTarget extends ActivityBase<'sevenTarget'> {
  /** 0 on the first day. */
  private get day(): number {
    // Both times are first set back to the start of their day, so a start at 23:00 already gives 1
    // at 01:00 the next morning.
    return getDaysBetween(getDateZeroTime(this.startTime), getDateZeroTime());
  }

  override get showData() {
    const { day, week } = this.actData.sevenTarget;
    const sevenDayRankCfg = getItemById(cfg_c_game, id_c_game.sevenDayRank);
    // Columns of the sevenDayRank row are read by position, one for each configured day.
    const rewardIds = day.flatMap((_, index) => readNumbers(sevenDayRankCfg?.[index as 0]));
    const rewardCfg = Object.fromEntries(rewardIds.map((id) => [id, getItemById(cfg_c_reward, id)]));
    const itemCfg = itemRows(
      ...[...day, ...week].flatMap(({ itemsArr }) => itemsArr),
      day.flatMap(({ jumpItems }) => jumpItems ?? []),
      Object.values(rewardCfg).flatMap((row) => Object.keys(getRewardItems(row)).map(Number)),
    );
    return { ...super.showData, itemCfg, rewardCfg, sevenDayRankCfg, day: this.day };
  }

  override getList(): [days: boolean[][], gear: boolean[], levels: boolean[]] {
    // Keeps one empty list per day, so code that indexes the days still works after the end.
    if (this.day >= TARGET_DAYS) return [Array.from({ length: TARGET_DAYS }, () => []), [], []];
    const { day, week } = this.actData.sevenTarget;
    const claimed = this.userActivity;
    // Today counts as open: on day 2 the slice takes targets 0, 1 and 2. Starting at 0 keeps i
    // valid as both kind and claim index.
    const days = day
      .slice(0, this.day + 1)
      .map((target, i) => onlyTrue(openRows(target, i, claimed?.day?.[i])));
    // The week's kinds follow directly after the days, so the order gear, levels, ratings must
    // match the order of the entity's measures.
    const [gear, levels, ratings] = week.map((target, i) =>
      openRows(target, TARGET_DAYS + i, claimed?.week?.[i]),
    );
    // The ratings stand behind all unclaimed levels in one list.
    const unclaimedLevels = levels.filter((_, row) => !claimed?.week?.[1]?.includes(row));
    // Unclaimed levels stay in even when not reached, because they hold the places before the
    // ratings. With five levels and two claimed, the first rating sits at index 3.
    return [days, onlyTrue(gear), [...unclaimedLevels, ...onlyTrue(ratings)]];
  }
}
