import { isPlainObject } from '../../src/core/base/values';
import type { Saves } from '../saves/Saves';
import { daysLater, timeText } from './serverDay';

interface Calendar {
  openedAt: number;
  /** No later time was ever told. Earlier versions lack it. */
  seenAt?: number;
}

const NAME = 'calendar';
/** Things that open after the first days are open from the start. */
export const AGE = 3;
/** The time seen is saved this far ahead, so that it holds after a crash without being written all the time. */
const AHEAD = 10_000;

const isCalendar = (content: unknown): content is Calendar =>
  isPlainObject(content) && typeof content.openedAt === 'number';

export const readCalendar = (content: unknown): Calendar | undefined =>
  isCalendar(content) ? content : undefined;

export interface ClockOptions {
  /** Where the calendar is kept. */
  saves: Saves;
  /** What the clock runs by. */
  source: () => number;
  startAt?: number;
  /** The latest time that other saves hold. */
  seenAt: number;
}

/** The services' time. It can start at any hour, but not before one that their saves have seen. */
export class ServiceClock {
  /** When the server opened for the first time. */
  readonly openedAt: number;
  private readonly saves: Saves;
  private readonly source: () => number;
  private readonly calendar: Calendar;
  private offset = 0;
  private seenAt: number;

  constructor({ saves, source, startAt, seenAt }: ClockOptions) {
    this.saves = saves;
    this.source = source;
    const saved = saves.load('world', readCalendar).get(NAME);
    this.seenAt = Math.max(seenAt, saved?.seenAt ?? saved?.openedAt ?? 0);
    if (startAt !== undefined) {
      if (startAt < this.seenAt) {
        const [seen, wanted] = [this.seenAt, startAt].map(timeText);
        console.log(
          `These saves have seen ${seen} already, so the time goes on from there, not from ${wanted}.`,
        );
      }
      this.set(Math.max(startAt, this.seenAt));
    }
    const latest = daysLater(source() + this.offset, -AGE);
    // A clock that was ahead may have opened it in the future.
    this.calendar = saved && saved.openedAt <= latest ? saved : { openedAt: latest };
    this.openedAt = this.calendar.openedAt;
    this.now();
  }

  readonly now = (): number => {
    const time = this.source() + this.offset;
    this.seenAt = Math.max(this.seenAt, time);
    if (this.seenAt > (this.calendar.seenAt ?? 0)) this.save(this.seenAt + AHEAD);
    return time;
  };

  /** The time runs on from here. Clients follow when they enter, or with their next heartbeat. */
  set(time: number): void {
    this.offset = time - this.source();
  }

  /** Saves the exact time for the next start. */
  close(): void {
    this.now();
    this.save(this.seenAt);
  }

  private save(seenAt: number): void {
    this.calendar.seenAt = seenAt;
    this.saves.write('world', NAME, JSON.stringify(this.calendar));
  }
}
