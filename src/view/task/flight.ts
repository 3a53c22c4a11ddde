import { random } from '../../platform/clock/random';
import { Timeline } from '../../platform/clock/Timeline';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { Layer, stage } from '../../platform/stage/Stage';
import { color } from '../../defs/consts/colors';

type Place = readonly [x: number, y: number];

/** Where points are counted on the screens of tasks and achievements. */
export const Counter = { week: [120, 236], day: [97, 1029], fame: [221, 310] } as const;

/** Points arrive at their counter after this time. */
export const FLIGHT = 900;

const ASIDE = 20;
const LATEST = 300;
const PLUS_COLOUR = 110;

/** As many icons fly as the root of what they stand for. */
export const iconsFor = (points: number): number => Math.floor(Math.sqrt(points));

/** Copies of an icon leap aside together and fly to counters. */
export function flyIcon(icon: Picture, ...counters: readonly Place[]): void {
  const pause = random.whole(0, LATEST);
  const [asideX, asideY] = [random.whole(-ASIDE, ASIDE), random.whole(-ASIDE, ASIDE)];
  for (const [endX, endY] of counters) {
    const copy = stage.add(new Picture());
    const { x, y } = icon.toStage({ x: icon.width / 2, y: icon.height / 2 });
    copy.skin = icon.skin;
    copy.zOrder = Layer.gains;
    copy.anchorX = copy.anchorY = 0.5;
    copy.setSize(icon.width, icon.height);
    copy.moveTo(x, y);
    new Timeline()
      .to(copy, { x: x + asideX, y: y + asideY, scaleX: 2, scaleY: 2 }, { ms: 100, pause })
      .to(copy, { x: endX, y: endY, scaleX: 1, scaleY: 1 }, { ms: 600 })
      .play({ done: () => copy.destroy() });
  }
}

/** Tells above the counter of achievement points how many have come. */
export function showPlus(points: number | string): void {
  const label = stage.add(new Label(`+${points}`));
  const [x, y] = Counter.fame;
  label.zOrder = Layer.gains;
  label.fontSize = 23;
  label.bold = true;
  label.color = color[PLUS_COLOUR];
  label.anchorX = 0.5;
  label.moveTo(x, y - 40);
  new Timeline()
    .wait(100)
    .to(label, { y: y - 64, alpha: 0 }, { ms: 400 })
    .play({ done: () => label.destroy() });
}
