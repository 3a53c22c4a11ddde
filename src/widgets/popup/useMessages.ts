import { presenters } from '../../core/app/presenters';
import { WaitingUI, WifiUI } from '../../ui/zel';
import { FlyMsg } from './FlyMsg';
import { MsgBox } from './MsgBox';

/** Installs the pop-ups that the start scene needs; `usePopups` adds the rest. */
export function useMessages(): void {
  presenters.fly = FlyMsg.push;
  presenters.box = MsgBox.open;
  presenters.waiting = () => new WaitingUI();
  presenters.wifi = () => new WifiUI();
}
