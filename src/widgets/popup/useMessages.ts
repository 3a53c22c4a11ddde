import { presenters } from '../../core/app/presenters';
import { WaitingUI, WifiUI } from '../../ui/zel';
import { FlyMsg } from './FlyMsg';
import { MsgBox } from './MsgBox';

/** What the start scene says shows as pop-ups from now on. */
export function useMessages(): void {
  presenters.fly = FlyMsg.push;
  presenters.box = MsgBox.open;
  presenters.waiting = () => new WaitingUI();
  presenters.wifi = () => new WifiUI();
}
