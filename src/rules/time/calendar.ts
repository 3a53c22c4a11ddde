/**
 * Holds the English names of months and weekdays, and derives from them the lookups by name and by
 * number. The place in a list is the number, so both count from 0 as in Date. Range checks and
 * month lengths use the same count, and an unknown name or number gives undefined in the lookups.
 */
export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

export const WEEKDAYS = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;

export const abbreviate = (name: string): string => name.slice(0, 3);

/** The names by which weekdays and months are found, in lower case. */
const keysOf = (names: readonly string[], ...lengths: number[]): ReadonlyMap<string, number> =>
  new Map(
    names.flatMap((name, number) =>
      [...lengths, name.length].map((length) => [name.slice(0, length).toLowerCase(), number] as const),
    ),
  );
/**
 * Sunday is found as "su", "sun" and "sunday"; two letters are enough to tell weekdays apart.
 */
export const weekdayKeys = keysOf(WEEKDAYS, 2, 3);
/**
 * Two letters would not do here: "ju" fits June and July, and the later entry would replace the
 * earlier.
 */
const monthKeys = keysOf(MONTHS, 3);

export const getDayNumberFromName = (name: string): number | undefined => weekdayKeys.get(name.toLowerCase());
export const getMonthNumberFromName = (name: string): number | undefined => monthKeys.get(name.toLowerCase());

/** Months count from 0. */
export const getMonthNameFromNumber = (month: number): string | undefined => MONTHS[month];
export const getMonthAbbrFromNumber = (month: number): string | undefined => MONTHS[month]?.slice(0, 3);

/**
 * Both ends are allowed. NaN fails, while fractions within the range pass.
 */
const upTo =
  (most: number) =>
  (value: number): boolean =>
    value >= 0 && value <= most;

export const validateYear = upTo(9999);
export const validateMonth = upTo(11);
export const validateHour = upTo(23);
export const validateMinute = upTo(59);
export const validateSecond = upTo(59);
export const validateMillisecond = upTo(999);

/**
 * 2000 is a leap year, 1900 is none.
 */
export const isLeapYear = (year: number): boolean => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

/**
 * February has its common length here; getDaysInMonth puts 29 in its place for leap years.
 */
const MONTH_DAYS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

/** Months count from 0. */
export const getDaysInMonth = (year: number, month: number): number =>
  month === 1 && isLeapYear(year) ? 29 : MONTH_DAYS[month];
