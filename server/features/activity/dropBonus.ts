import type { DropBonus, Goods } from '../../../src/rules/activity/forms';
import { bonusesOf, type BonusDay } from '../../../src/rules/activity/limits';
import { daysLater, startOfDay, timeText, weekday } from '../../services/serverDay';
import type { Call } from '../Feature';
import { Run } from './Run';

/** What gives more today, and how many times as much. */
export function dropBonus(call: Call): DropBonus {
  const { now, openedAt } = call;
  const run = Run.of(call, 'dropRate');
  if (!run) return {};
  const today: BonusDay = {
    week: (weekday(now) + 1) % 7,
    serverDay: (startOfDay(now) - startOfDay(openedAt)) / daysLater(0, 1) + 1,
    date: timeText(now).slice(0, 10),
  };
  return Object.assign({}, ...bonusesOf(run.data, today)) as DropBonus;
}

/** The loot of a copy with today's bonus for its kind. */
export function withCopyBonus(call: Call, copyType: number, loot: Goods): Goods {
  const times = dropBonus(call).copyRate?.[copyType] ?? 1;
  return loot.map(([id, count]) => [id, Math.floor(count * times)]);
}
