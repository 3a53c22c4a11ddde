import { localStore } from '../core/base/localStore';
import { newDate } from '../core/base/serverClock';
import { BossBattleType } from '../defs/enums/battle';
import { DevilField } from '../defs/screens/statics';
import type { Pairs } from '../defs/tables/cells';
import { secondsLeft } from './time/secondsLeft';
import { addDays, addMinutes, getDateZeroTime } from './time/serverDays';

/** The kinds of the devil field: where the time of the last entry is kept, and the seconds until the next. */
const WAITS = {
  [BossBattleType.devilBoss]: { key: DevilField.DEVILENTERTIME, seconds: 60 },
  [BossBattleType.csGuildBoss]: { key: DevilField.GUILDENTERTIME, seconds: 120 },
};

export type WaitingKind = keyof typeof WAITS;

/** Seconds between two entries into fights of this kind. */
export const entryWait = (kind: WaitingKind): number => WAITS[kind].seconds;

export const noteEntry = (kind: WaitingKind, userId: number): void =>
  localStore.set(`${WAITS[kind].key}_${userId}`, newDate().toJSON());

/** Seconds until the player may enter a fight of this kind again; 0 when he may. */
export function entryWaitLeft(kind: WaitingKind, userId: number): number {
  const { key, seconds } = WAITS[kind];
  const last = localStore.get<string>(`${key}_${userId}`);
  return last ? secondsLeft(new Date(last), seconds) : 0;
}

/** An hour and a minute of the server's day. */
export const todayAt = ([hour, minute]: readonly number[] = [0, 0]): Date =>
  addMinutes(getDateZeroTime(newDate()), hour * 60 + minute);

/** The next of a boss's daily starts, which are in ascending order. */
export function nextStart(starts: Pairs): Date {
  const now = newDate();
  return starts.map(todayAt).find((start) => start > now) ?? addDays(todayAt(starts[0]), 1);
}

/** The same for showing: a 0 is written "00". */
export function checkNextRefreshTime(
  starts: Pairs,
): [hour: number | '00', minute: number | '00', isTomorrow: boolean] {
  const today = starts.find((start) => todayAt(start) > newDate());
  const [hour, minute] = today ?? starts[0];
  return [hour || '00', minute || '00', !today];
}
