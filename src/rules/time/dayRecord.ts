import type { Time } from '../../core/base/serverClock';
import { equalsDay } from './serverDays';

/**
 * The record while it is of today, else a fresh one. Storing that is left to the caller.
 *
 * `todaysRecord(exData[45], (record) => record.t, () => ({ t: newDate().getTime(), hurt: 0 }))`
 */
export function todaysRecord<T>(
  record: T | null | undefined,
  dayOf: (record: T) => Time | null | undefined,
  fresh: () => T,
): T {
  const day = record && dayOf(record);
  return day && equalsDay(day) ? record : fresh();
}
