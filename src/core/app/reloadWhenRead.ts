import { clock } from '../../platform/clock/Clock';
import { platform } from '../bridge/platform';

/**
 * The callback of a message after which the page reloads, unless the player refuses. A fight that begins or ends closes
 * all dialogs. Nobody may have read the message then, so it shows again, above what opens meanwhile.
 */
export const reloadWhenRead =
  (show: () => void) =>
  (answer: string): void => {
    if (answer === '') clock.timers.callLater(undefined, show);
    else if (answer !== 'cancel') platform.reload();
  };
