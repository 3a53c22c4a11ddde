import { newDate } from '../../core/base/serverClock';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { Button } from '../../platform/controls/Button';
import { SECOND } from '../../rules/time/serverDays';
import { countDown } from '../text/countDown';

/** Shows a countdown in seconds on a button, and runs the action when it ends. */
export function pressLater(button: Button, seconds: number, press: () => void): void {
  countDown(
    button,
    newDate().getTime() + seconds * SECOND,
    (ms) => getLang(Lang.sureIn, Math.round(ms / SECOND)),
    press,
  );
}
