/*
 * Turns date texts into milliseconds, with or without a format. With one, getDateFromFormat splits
 * the format into runs of equal letters, and the reader of each run takes its part from the front
 * of the text and notes the value in shared fields. The fields become a local date only once the
 * whole text is used up. Without a format Date.parse goes first, and the ISO pattern is tried when
 * that fails. Failure is NaN throughout, never an exception.
 */
import { clock } from '../../platform/clock/Clock';
import { abbreviate, getDaysInMonth, MONTHS, weekdayKeys } from './calendar';
import { MINUTE } from './serverDays';

/**
 * A "Z" or an offset is required, but the end is left open, so more text may follow. Digits of a
 * second beyond the third are dropped.
 */
const ISO =
  /^(\d{4}|[+-]\d{6})-(\d\d)-(\d\d)[T ](\d\d):(\d\d):(\d\d)(?:\.(\d{3})\d*)?(?:Z|([+-])(\d\d):?(\d\d))/;

interface Fields {
  year: number;
  /** From 1. */
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
  half: string;
}
type NumberField = Exclude<keyof Fields, 'half'>;

/** Reads the beginning of a text into the fields, and tells how much it took; nothing when it does not fit. */
type Reader = (text: string, fields: Fields) => number | undefined;

/**
 * Takes as many digits as it can up to the most, and gives undefined when there are fewer than the
 * least.
 */
const digits = (text: string, least: number, most: number): string | undefined =>
  new RegExp(`^\\d{${least},${most}}`).exec(text)?.[0];

const year =
  (least: number, most: number): Reader =>
  (text, fields) => {
    const found = digits(text, least, most);
    if (!found) return undefined;
    const value = Number(found);
    // The number of digits decides, not the value: "70" becomes 2070 and "71" 1971, while three or
    // four digits are taken as they stand.
    fields.year = found.length > 2 ? value : value > 70 ? 1900 + value : 2000 + value;
    return found.length;
  };

/**
 * The range applies to the number as written, and the offset is added afterwards: for k, 24 passes
 * and is stored as 23.
 */
const field =
  (name: NumberField, low: number, high: number, least: number, offset = 0): Reader =>
  (text, fields) => {
    const found = digits(text, least, 2);
    const value = Number(found);
    if (!found || value < low || value > high) return undefined;
    fields[name] = value + offset;
    return found.length;
  };

/**
 * The forms are tried in order, so full names must come before short ones. Otherwise "march" would
 * lose only "mar", and the "ch" would not fit what follows.
 */
const monthName =
  (...forms: readonly (readonly string[])[]): Reader =>
  (text, fields) => {
    const lower = text.toLowerCase();
    for (const names of forms) {
      const month = names.findIndex((name) => lower.startsWith(name.toLowerCase()));
      if (month < 0) continue;
      fields.month = month + 1;
      return names[month].length;
    }
    return undefined;
  };

/**
 * Takes the longest name that fits, 6 characters for "Sunday" although "su" and "sun" fit too. An
 * unknown name takes none and is no failure by itself; the value is not kept.
 */
const weekday: Reader = (text) => {
  const lower = text.toLowerCase();
  return Math.max(
    0,
    ...[...weekdayKeys.keys()].filter((key) => lower.startsWith(key)).map((key) => key.length),
  );
};

const SHORT_MONTHS = MONTHS.map(abbreviate);

const READERS: Record<string, Reader> = {
  yyyy: year(4, 4),
  yy: year(2, 2),
  y: year(2, 4),
  MMM: monthName(MONTHS, SHORT_MONTHS),
  NNN: monthName(SHORT_MONTHS),
  E: weekday,
  EE: weekday,
  a: (text, fields) => {
    fields.half = text.slice(0, 2).toLowerCase();
    return fields.half === 'am' || fields.half === 'pm' ? 2 : undefined;
  },
};

const NUMBERS: Record<string, [name: NumberField, low: number, high: number, offset?: number]> = {
  M: ['month', 1, 12],
  d: ['day', 1, 31],
  h: ['hour', 1, 12],
  H: ['hour', 0, 23],
  K: ['hour', 0, 11],
  k: ['hour', 1, 24, -1],
  m: ['minute', 0, 59],
  s: ['second', 0, 59],
};
// A single letter accepts one or two digits, a doubled one needs both: "5" fits d but not dd.
for (const [letter, [name, low, high, offset]] of Object.entries(NUMBERS)) {
  READERS[letter] = field(name, low, high, 1, offset);
  READERS[letter + letter] = field(name, low, high, 2, offset);
}

/**
 * The milliseconds of a date text, NaN when it cannot be read. A format such as "yyyy-MM-dd HH:mm" is read in
 * the device's zone, and what it leaves out is the first of this month.
 */
export function parse(text: string, format?: string): number {
  if (format !== undefined) return getDateFromFormat(text, format);
  const time = Date.parse(text);
  return Number.isNaN(time) ? parseIso(text) : time;
}

/** Dates with a blank in place of the "T", or with something behind them. */
function parseIso(text: string): number {
  const found = ISO.exec(text);
  if (!found) return Number.NaN;
  // Groups that did not take part are undefined and get 0, so "Z" means no shift.
  const [, y, month, day, hour, minute, second, ms = 0, sign, zoneHours = 0, zoneMinutes = 0] = found;
  const time = Date.UTC(+y, +month - 1, +day, +hour, +minute, +second, +ms);
  const zone = (Number(zoneHours) * 60 + Number(zoneMinutes)) * MINUTE;
  // A zone ahead of UTC reaches the same hour earlier, so 14:07 at +08:00 is 06:07 UTC.
  return sign === '+' ? time - zone : time + zone;
}

function getDateFromFormat(text: string, format: string): number {
  const now = new Date(clock.now);
  const fields: Fields = {
    year: now.getFullYear(),
    month: now.getMonth() + 1,
    day: 1,
    hour: 0,
    minute: 0,
    second: 0,
    half: '',
  };
  let rest = text;
  // "yyyy-MM-dd" falls into yyyy, -, MM, - and dd.
  for (const [run] of format.matchAll(/([^])\1*/g)) {
    const read = READERS[run];
    // A run without a reader is plain text and must stand in the input exactly.
    const length = read ? read(rest, fields) : rest.startsWith(run) ? run.length : undefined;
    // Compared with undefined because 0 is a valid length, as for an unknown weekday.
    if (length === undefined) return Number.NaN;
    rest = rest.slice(length);
  }
  // The day can be checked only here, since month and year may come after it in the format. Date
  // would turn 31 April into 1 May instead of failing.
  if (rest || fields.day > getDaysInMonth(fields.year, fields.month - 1)) return Number.NaN;
  // 12 pm stays 12 and 1 pm becomes 13; below, 12 am becomes 0.
  if (fields.half === 'pm' && fields.hour < 12) fields.hour += 12;
  if (fields.half === 'am' && fields.hour > 11) fields.hour -= 12;
  return new Date(
    fields.year,
    fields.month - 1,
    fields.day,
    fields.hour,
    fields.minute,
    fields.second,
  ).getTime();
}
