import { newDate } from '../../core/base/serverClock';
import { getLang } from '../../defs/util/lang';
import type { Button } from '../../platform/controls/Button';
import { SECOND } from '../../rules/time/serverDays';
import { countDown } from '../text/countDown';

const SURE_IN = 1200;

/** Shows a countdown in seconds on a button, and runs the action when it ends. */
export function pressLater(button: Button, seconds: number, press: () => void): void {
  countDown(
    button,
    newDate().getTime() + seconds * SECOND,
    (ms) => getLang(SURE_IN, Math.round(ms / SECOND)),
    press,
  );
}
