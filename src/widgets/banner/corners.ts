import type { Picture } from '../../platform/controls/Picture';
import { tapCorners } from '../../defs/consts/tapCorners';

interface Size {
  width: number;
  height: number;
}

const SKIN = { skin: 'ui_comm0/touch_corners.png', sizeGrid: '30,30,30,30' };
const { room: ROOM } = tapCorners;

/** Four corners around a button that no circle fits. */
export function setCorners(picture: Picture, { width, height }: Size): void {
  Object.assign(picture, SKIN);
  picture.setSize(width + ROOM, height + ROOM);
}

/** How small the corners become while they breathe: they come as near as the button's rim at every side. */
export const cornersIn = ({ width, height }: Size): { scaleX: number; scaleY: number } => ({
  scaleX: 1 - ROOM / (width + ROOM),
  scaleY: 1 - ROOM / (height + ROOM),
});
