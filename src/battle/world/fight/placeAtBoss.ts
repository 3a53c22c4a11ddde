import { within } from '../../../platform/node/geometry';
import { battlefield } from '../battlefield';
import { drawnTop, drawnX, type RoleSprite } from '../render/RoleSprite';
import { headerEnd, isInTheWay, leftEnd, measure, putAt } from './findRoom';
import { type FlyLabel, flyLabels } from './flyLabels';

/** From the top of a boss's head up to his numbers: his bar stands at the top of the screen. */
const ABOVE = 18;
/** Half the width of his head, and from its top down to numbers beside it, at his natural size. */
const HEAD = { beside: 52, down: 26 };
/** So many numbers stand at him, each on its own line. */
export const NUMBERS_AT_BOSS = 2;

/** Puts a number over a boss's head, or beside it where the header leaves no room. His face stays free. */
export function placeAtBoss(label: FlyLabel, boss: RoleSprite, scale: number, shoulder: number): void {
  const { viewPortX, viewPortY, viewPortWidth } = battlefield.map!;
  const { reach, height } = measure(label, scale, shoulder);
  const top = headerEnd() - viewPortY;
  const size = Math.abs(boss.scaleY);
  let x = drawnX(boss);
  let y = drawnTop(boss) - ABOVE;
  let line = -height;
  if (y < top) {
    y = Math.max(top, drawnTop(boss) + HEAD.down * size);
    line = height;
    const left = leftEnd(y + viewPortY) - viewPortX;
    const right = viewPortWidth - battlefield.columns.right - viewPortX;
    const way = right - x > x - left ? 1 : -1;
    x = within(left + reach, x + way * (HEAD.beside * size + reach), right - reach);
  }
  for (let i = 0; i < NUMBERS_AT_BOSS && y + i * line >= top; i++) {
    putAt(label, x, y + i * line, shoulder);
    if (!flyLabels.walk(isInTheWay)) return;
  }
  putAt(label, x, y, shoulder);
}
