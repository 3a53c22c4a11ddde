import { presenters } from '../../core/app/presenters';
import { CombatTip } from './CombatTip';
import { GainsTip } from './GainsTip';
import { GetItem } from './GetItem';
import { useMessages } from './useMessages';

/** Installs the pop-ups for all kinds of messages. */
export function usePopups(): void {
  useMessages();
  presenters.getItem = GetItem.push;
  presenters.combat = CombatTip.push;
  presenters.gains = GainsTip.push;
}
