import type { Box } from '../../platform/controls/Box';
import { Picture } from '../../platform/controls/Picture';

/** What shows above a bar, as high as a display may need. */
const SKIES = {
  title: { skin: 'ui_bg/over_title.jpg', width: 640, height: 440 },
  player: { skin: 'ui_bg/over_player.jpg', width: 640, height: 160 },
};
const NAME = 'sky';

/** Lets the ground of a bar at the top grow upwards, and fills the new room with its sky. */
export function fitBar(bar: keyof typeof SKIES, ground: Box, barHeight: number, room: number): void {
  ground.height = barHeight + room;
  ground.childNamed(NAME)?.destroy();
  if (room === 0) return;
  const sky = Object.assign(ground.add(new Picture()), SKIES[bar]);
  sky.name = NAME;
  sky.y = room - sky.height;
}
