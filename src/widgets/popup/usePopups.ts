import { presenters } from '../../core/app/presenters';
import { WaitingUI, WifiUI } from '../../ui/zel';
import { CombatTip } from './CombatTip';
import { FlyMsg } from './FlyMsg';
import { GetItem } from './GetItem';
import { MsgBox } from './MsgBox';

/** Messages show as pop-ups from now on. */
export function usePopups(): void {
  presenters.fly = FlyMsg.push;
  presenters.box = MsgBox.open;
  presenters.getItem = GetItem.push;
  presenters.combat = CombatTip.push;
  presenters.waiting = () => new WaitingUI();
  presenters.wifi = () => new WifiUI();
}
