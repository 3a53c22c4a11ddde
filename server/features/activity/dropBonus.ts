import { plans } from '../../../content/activities/calendar';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import type { Action } from '../../services/Action';
import type { DropBonus, Goods } from '../../../src/rules/activity/forms';
import { bonusesOf, type BonusDay } from '../../../src/rules/activity/limits';
import { daysLater, startOfDay, timeText, weekday } from '../../services/serverDay';
import { roundOf } from './rounds';

/** What gives more today, and how many times as much. */
export function dropBonus({ now, openedAt }: Action): DropBonus {
  const { when, data } = plans.dropRate;
  if (!roundOf(when, now, openedAt)) return {};
  const today: BonusDay = {
    week: (weekday(now) + 1) % 7,
    serverDay: (startOfDay(now) - startOfDay(openedAt)) / daysLater(0, 1) + 1,
    date: timeText(now).slice(0, 10),
  };
  return Object.assign({}, ...bonusesOf(data, today)) as DropBonus;
}

/** Loot with today's bonus for the kind of copy, or for the other world, in which it was found. */
export function withBonus(action: Action, copyType: number, loot: Goods): [item: number, count: number][] {
  const { copyRate, yijieItemsRate } = dropBonus(action);
  const times = (copyType === copyTypeKey.yijie ? yijieItemsRate : copyRate?.[copyType]) ?? 1;
  return loot.map(([id, count]) => [id, Math.floor(count * times)]);
}
