import type { Box } from '../../platform/controls/Box';
import { Picture } from '../../platform/controls/Picture';

const SKY = { skin: 'ui_bg/sky_over_bar.jpg', width: 640, height: 420 };
const NAME = 'sky';

/** Lets the ground of a bar at the top grow upwards, and fills the new room with the night sky. */
export function fitBar(ground: Box, barHeight: number, room: number): void {
  ground.height = barHeight + room;
  ground.childNamed(NAME)?.destroy();
  if (room === 0) return;
  const sky = Object.assign(ground.add(new Picture()), SKY);
  sky.name = NAME;
  sky.y = room - SKY.height;
}
