import { Scale_Num } from '../consts/scale';
import * as Lang from '../lang';
import { getLang } from './lang';

/** One of the filler names, the first when there is none at the index. */
export function getRandomName(index: number): string {
  const names = getLang(Lang.inventedPlayers).split(',');
  return names[index] || names[0];
}

export const filterName = (_name: string, sex: number): string => getRandomName(sex);

const MINUTE = 1 / 60;

/** A number of hours as days and hours, such as "1 day 1.50 hours". */
export function formatHour(hours: number): string {
  const days = Math.floor(hours / 24);
  const rest = hours - 24 * days;
  const dayText = days > 0 ? days + getLang(Lang.daysLeft) : '';
  return dayText + (rest > MINUTE ? rest.toFixed(2) + getLang(Lang.hoursLeft) : getLang(Lang.noHoursLeft));
}

export const checkSensitiveWord = (text: string, words: readonly string[]): boolean =>
  words.some((word) => word !== '' && text.includes(word));

/** Puts a single "*" in the place of the first occurrence of each word. */
export const replaceSensitiveWord = (text: string, words: readonly string[]): string =>
  words.reduce((clean, word) => (word === '' ? clean : clean.replace(word, '*')), text);

/** Chat text as it is sent: the characters of markup become entities. */
export const tranStrigToUBB = (value: unknown): string =>
  String(value).replaceAll('&', '&amp;').replaceAll('[', '&brkl;').replaceAll(']', '&brkr;');

/** A stored rate as a percentage with one decimal. */
export const ratePercent = (rate: number): string =>
  `${(Math.round((rate / Scale_Num) * 1000) / 10).toFixed(1)}%`;
