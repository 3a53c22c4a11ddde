import { Game } from '../../core/app/Game';
import type { Tab } from '../../platform/controls/Tab';

/** Draws those tabs grey whose pages are locked. `locks` names the pages as `checkOpen` knows them. */
export function greyLocked(tabs: Tab, locks: readonly (string | undefined)[]): void {
  for (const [index, lock] of locks.entries()) {
    const button = tabs.buttonAt(index);
    if (lock && button) button.gray = Game.instance.checkOpen(lock)?.isOpen === false;
  }
}
