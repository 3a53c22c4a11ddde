import { Shape } from '../../platform/controls/Shape';
import type { StageNode } from '../../platform/node/StageNode';

const TOP = -90;

/** Shows so many degrees of a round picture, clockwise from its top. */
export function paintSector(picture: StageNode, degrees: number): void {
  const sector = picture.mask instanceof Shape ? picture.mask : (picture.mask = new Shape());
  const radius = picture.width / 2;
  const end = TOP + Math.min(360, Math.max(0, degrees));
  sector
    .clear()
    .paint({ form: 'pie', x: radius, y: radius, radius, start: TOP, end }, { fill: { colour: 0xffffff } });
}
