import { localStore } from '../../core/base/localStore';
import { getServerTime } from '../../core/base/serverClock';
import { LocalKeys } from '../../defs/consts/storage';
import { player } from '../player';

type Marks = Record<number, Record<number, string | undefined> | undefined>;

const today = (): string => getServerTime().toDateString();
const marks = (): Marks => localStore.get<Marks>(LocalKeys.activityDayRd) ?? {};

/** Whether this player has been on the page of a kind of activity today, on this device. */
export const isSeenToday = (kind: number): boolean => marks()[player().getId()]?.[kind] === today();

export function markSeenToday(kind: number): void {
  if (isSeenToday(kind)) return;
  const all = marks();
  (all[player().getId()] ??= {})[kind] = today();
  localStore.set(LocalKeys.activityDayRd, all);
}
