import { presenters } from '../../core/app/presenters';
import { CombatTip } from './CombatTip';
import { GainsTip } from './GainsTip';
import { GetItem } from './GetItem';
import { useMessages } from './useMessages';

/** All messages show as pop-ups from now on. */
export function usePopups(): void {
  useMessages();
  presenters.getItem = GetItem.push;
  presenters.combat = CombatTip.push;
  presenters.gains = GainsTip.push;
}
