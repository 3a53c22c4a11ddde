import type { Rectangle } from '../../../platform/node/geometry';
import { isOnSign } from '../render/room/signs';
import { Spot } from './Spot';
import { coversFace, coversFighterFace } from './taken';

const spot = new Spot();

function spotAt({ x, y, width, height }: Rectangle): Spot {
  spot.x = x + width / 2;
  spot.y = y + height / 2;
  spot.width = width;
  spot.height = height;
  return spot;
}

/** Whether a name, a bar, a face or a sign shows in a part of the stage. */
export const showsIn = (part: Rectangle): boolean => coversFace(spotAt(part)) || isOnSign(spot);

/** Whether the face of somebody who fights shows there. */
export const hasFaceIn = (part: Rectangle): boolean => coversFighterFace(spotAt(part));
