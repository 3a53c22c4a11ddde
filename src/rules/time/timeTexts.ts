import { getServerTime, newDate, type Time } from '../../core/base/serverClock';
import { getLang } from '../../defs/util/lang';
import { getDaysBetween, getHoursBetween, getMinutesBetween, getMonthsBetween } from './dates';
import { HOUR } from './serverDays';

const LANG = {
  span: 3256,
  year: 4006,
  month: 4007,
  day: 4008,
  days: 4009,
  hours: 4010,
  minutes: 4011,
  seconds: 4012,
  today: 4013,
  justNow: 4014,
  minutesAgo: 4015,
  hoursAgo: 4016,
  daysAgo: 4017,
  weeksAgo: 4018,
  monthsAgo: 4019,
  yearsAgo: 4020,
} as const;

const two = (value: number): string => String(value).padStart(2, '0');
const amount = (value: number, unit: number): string => two(value) + getLang(unit);

/** Whole seconds, minutes and hours of a duration in milliseconds. */
function split(ms: number): [hours: number, minutes: number, seconds: number] {
  const seconds = Math.max(0, Math.round(ms / 1000));
  return [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60];
}

/**
 * A duration such as 01:02:05, or 02:05 below an hour. With unit words, one of a day and more is told in days
 * and hours only.
 */
export function getTimeStr(ms: number, words = false): string {
  const [hours, minutes, seconds] = split(ms);
  if (!words) return [...(hours ? [hours] : []), minutes, seconds].map(two).join(':');
  if (hours > 23) return amount(Math.floor(hours / 24), LANG.days) + amount(hours % 24, LANG.hours);
  const rest = amount(minutes, LANG.minutes) + amount(seconds, LANG.seconds);
  return hours ? amount(hours, LANG.hours) + rest : rest;
}

/** The largest unit of a duration alone: days, hours, or minutes. */
export function getTimeStr2(ms: number): string {
  const [hours, minutes] = split(ms);
  if (hours > 23) return amount(Math.floor(hours / 24), LANG.days);
  return hours ? amount(hours, LANG.hours) : amount(minutes, LANG.minutes);
}

/** How long ago something was, such as "5 minutes ago". The order of the times does not matter. */
export function getBetweenTimeString(one?: Time, other?: Time): string {
  const [from, to] = [newDate(one), newDate(other)].sort((a, b) => a.getTime() - b.getTime());
  const minutes = getMinutesBetween(from, to);
  if (minutes < 1) return getLang(LANG.justNow);
  if (minutes < 60) return minutes + getLang(LANG.minutesAgo);
  const hours = getHoursBetween(from, to);
  if (hours < 24) return hours + getLang(LANG.hoursAgo);
  const days = getDaysBetween(from, to);
  if (days < 7) return days + getLang(LANG.daysAgo);
  const months = getMonthsBetween(from, to);
  if (months < 1) return Math.floor(days / 7) + getLang(LANG.weeksAgo);
  if (months < 12) return Math.floor(months) + getLang(LANG.monthsAgo);
  return Math.floor(months / 12) + getLang(LANG.yearsAgo);
}

/** The time stamp of a past event: the more exact, the younger it is. */
export function timeFormat(time?: Time): string {
  const date = newDate(time);
  const now = newDate();
  const hour = `${date.getHours()}:${date.getMinutes()}`;
  const day = date.getMonth() + 1 + getLang(LANG.month) + date.getDate() + getLang(LANG.day);
  if (now.getFullYear() > date.getFullYear()) {
    return `${date.getFullYear()}${getLang(LANG.year)}${day} ${hour}`;
  }
  const passed = (now.getTime() - date.getTime()) / HOUR;
  if (passed > now.getHours()) return `${day} ${hour}`;
  if (passed >= 1) return `${getLang(LANG.today)} ${hour}${getLang(LANG.minutes)}`;
  const minutes = getMinutesBetween(date, now);
  return minutes > 1 ? minutes + getLang(LANG.minutesAgo) : getLang(LANG.justNow);
}

/** When something begins and ends, on the server's wall clock. */
export function getDateSection(start?: Time, end?: Time): string {
  const fields = [start, end].flatMap((time) => {
    const date = getServerTime(time);
    return [date.getMonth() + 1, date.getDate(), date.getHours() || '00', date.getMinutes() || '00'];
  });
  return getLang(LANG.span, ...fields);
}
