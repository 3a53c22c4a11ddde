import { clock } from '../../platform/clock/Clock';
import { dialogs } from '../../platform/screen/dialogs';
import { platform } from '../bridge/platform';

/**
 * Shows a message after which the page reloads, unless the player refuses. A fight that begins or ends closes all
 * dialogs. Nobody may have read the message then, so it shows again, above what opens meanwhile.
 */
export function reloadAfter(
  show: (cb: (answer: string) => void) => void,
  refused: () => void = () => {},
): void {
  show((answer) => {
    if (answer === '') clock.timers.callLater(undefined, () => reloadAfter(show, refused));
    else if (answer === 'cancel') refused();
    else platform.reload();
  });
  // It comes by itself, and taps that are meant for the game must not answer it.
  dialogs.coverFinger();
  dialogs.catchLateTaps();
}
