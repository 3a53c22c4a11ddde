import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { LEAST_ROOM } from '../../defs/consts/bag';

/** Without room for what is in a mail, the way to the furnace opens instead. */
export function hasRoomForMail(room: number): boolean {
  if (room >= LEAST_ROOM) return true;
  Scene.loadDialog(screens.BagFull.url);
  return false;
}
