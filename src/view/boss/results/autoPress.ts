import type { Button } from '../../../platform/controls/Button';
import { newDate } from '../../../core/base/serverClock';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { addSeconds, SECOND } from '../../../rules/time/serverDays';
import { countDown } from '../../../widgets/text/countDown';

const SECONDS = 10;

/** Counts down on the button of a result, and presses it at the end. */
export function autoPress(button: Button, press: () => void, langId = Lang.sureIn): void {
  countDown(button, addSeconds(newDate(), SECONDS), (ms) => getLang(langId, ms / SECOND), press);
}
