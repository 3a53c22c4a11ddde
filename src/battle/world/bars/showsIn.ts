import type { Rectangle } from '../../../platform/node/geometry';
import { isOnSign } from '../render/room/signs';
import { Spot } from './Spot';
import { coversFace } from './taken';

const spot = new Spot();

/** Whether a name, a bar, a face or a sign shows in a part of the stage. */
export function showsIn({ x, y, width, height }: Rectangle): boolean {
  spot.x = x + width / 2;
  spot.y = y + height / 2;
  spot.width = width;
  spot.height = height;
  return coversFace(spot) || isOnSign(spot);
}
