/*
 * Finds the bonuses that apply today and merges them into one. The day is described by weekday,
 * server day and date, and is worked out again at each call, so results change when the day does.
 */
import { Game } from '../../../core/app/Game';
import { getServerTime } from '../../../core/base/serverClock';
import type { DropBonus } from '../../../rules/activity/forms';
import { bonusesOf, type BonusDay } from '../../../rules/activity/limits';
import { toFormat } from '../../../rules/time/formatDate';
import { getWeekDay } from '../../../rules/time/serverDays';
import { ActivityBase } from '../ActivityBase';

const today = (): BonusDay => ({
  week: getWeekDay(),
  serverDay: Game.getEntity('timeEntity').openServerDay + 1,
  date: toFormat(getServerTime(), 'YYYY-MM-DD'),
});

/** On each day some other feature gives more. */
export class DropRate extends ActivityBase<'dropRate'> {
  get todayBuff(): DropBonus {
    // If two bonuses set the same field, the later one wins; with none the result is an empty
    // object.
    return Object.assign({}, ...bonusesOf(this.actData, today())) as DropBonus;
  }
  override get showData() {
    const { week: weekDay, serverDay, date } = today();
    return { ...super.showData, itemCfg: {}, weekDay, serverDay, date };
  }
  override isFinish(): boolean {
    // Finished here means no bonus today, and a later day can reverse it.
    return bonusesOf(this.actData, today()).length === 0;
  }
}
