import { newDate } from '../../core/base/serverClock';
import { getLang } from '../../defs/util/lang';
import type { Button } from '../../platform/controls/Button';
import { SECOND } from '../../rules/time/serverDays';
import { countDown } from '../text/countDown';

const SURE_IN = 1200;

/** Counts seconds down on a button, and then does what it does. */
export function pressLater(button: Button, seconds: number, press: () => void): void {
  countDown(
    button,
    newDate().getTime() + seconds * SECOND,
    (ms) => getLang(SURE_IN, Math.round(ms / SECOND)),
    press,
  );
}
