import { newDate } from '../../../core/base/serverClock';
import { getLang } from '../../../defs/util/lang';
import type { Label } from '../../../platform/controls/Label';
import { addDays, getDateZeroTime } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { countDown } from '../../../widgets/text/countDown';

export const inWords = (ms: number): string => getTimeStr(ms, true);

/** Counts down to an end, within a text if one is named, and hides the label then. */
export function showTimeLeft(label: Label, end: Date | number, langId?: number): void {
  label.visible = true;
  const write = (ms: number): string => (langId ? getLang(langId, inWords(ms)) : inWords(ms));
  countDown(label, end, write, () => (label.visible = false));
}

/** The countdown of a pack's sale, which stays at "0". */
export const showSaleTime = (label: Label, end: Date | number): void =>
  countDown(label, end, (ms) => (ms > 0 ? inWords(ms) : '0'));

export const fromNow = (ms = 0): number => newDate().getTime() + ms;
export const nextMidnight = (): Date => addDays(getDateZeroTime(), 1);
