import { getServerTime, newDate, type Time } from '../../core/base/serverClock';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { getDaysBetween, getHoursBetween, getMinutesBetween, getMonthsBetween } from './dates';
import { HOUR } from './serverDays';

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
  if (hours > 23) return amount(Math.floor(hours / 24), Lang.days) + amount(hours % 24, Lang.hours);
  const rest = amount(minutes, Lang.shortMinutes) + amount(seconds, Lang.seconds);
  return hours ? amount(hours, Lang.hours) + rest : rest;
}

/** The largest unit of a duration alone: days, hours, or minutes. */
export function getTimeStr2(ms: number): string {
  const [hours, minutes] = split(ms);
  if (hours > 23) return amount(Math.floor(hours / 24), Lang.days);
  return hours ? amount(hours, Lang.hours) : amount(minutes, Lang.shortMinutes);
}

/** How long ago something was, such as "5 minutes ago". The order of the times does not matter. */
export function getBetweenTimeString(one?: Time, other?: Time): string {
  const [from, to] = [newDate(one), newDate(other)].sort((a, b) => a.getTime() - b.getTime());
  const minutes = getMinutesBetween(from, to);
  if (minutes < 1) return getLang(Lang.justNow);
  if (minutes < 60) return minutes + getLang(Lang.minutesAgo);
  const hours = getHoursBetween(from, to);
  if (hours < 24) return hours + getLang(Lang.hoursAgo);
  const days = getDaysBetween(from, to);
  if (days < 7) return days + getLang(Lang.daysAgo);
  const months = getMonthsBetween(from, to);
  if (months < 1) return Math.floor(days / 7) + getLang(Lang.weeksAgo);
  if (months < 12) return Math.floor(months) + getLang(Lang.monthsAgo);
  return Math.floor(months / 12) + getLang(Lang.yearsAgo);
}

/** The time stamp of a past event on the server's wall clock: the more exact, the younger it is. */
export function timeFormat(time?: Time): string {
  const date = getServerTime(newDate(time));
  const now = getServerTime();
  const hour = `${date.getHours()}:${date.getMinutes()}`;
  const day = date.getMonth() + 1 + getLang(Lang.month) + date.getDate() + getLang(Lang.dayOfMonth);
  if (now.getFullYear() > date.getFullYear()) {
    return `${date.getFullYear()}${getLang(Lang.year)}${day} ${hour}`;
  }
  const passed = (now.getTime() - date.getTime()) / HOUR;
  if (passed > now.getHours()) return `${day} ${hour}`;
  if (passed >= 1) return `${getLang(Lang.today)} ${hour}${getLang(Lang.shortMinutes)}`;
  const minutes = getMinutesBetween(date, now);
  return minutes > 1 ? minutes + getLang(Lang.minutesAgo) : getLang(Lang.justNow);
}

function fieldsOf(time?: Time) {
  const date = getServerTime(time);
  return [date.getMonth() + 1, date.getDate(), date.getHours() || '00', date.getMinutes() || '00'] as const;
}

/** When something begins and ends, on the server's wall clock. */
export function getDateSection(start?: Time, end?: Time): string {
  return getLang(Lang.timeSpan, ...fieldsOf(start), ...fieldsOf(end));
}
