import { within } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { battlefield } from '../battlefield';
import { drawnTop, drawnX, RoleSprite } from '../render/RoleSprite';
import { highest, isInTheWay, liesOnSomebody, putAt, startSearch } from './findRoom';
import { type FlyLabel, flyLabels, FlyNumber } from './flyLabels';
import type { FlyTimeline } from './FlyTimeline';

/** From the top of a boss's head up to his numbers: his bar stands at the top of the screen. */
const ABOVE = 18;
/** Half the width of his head, and from its top down to numbers beside it, at his natural size. */
const HEAD = { beside: 52, down: 26 };
/** So many numbers stand at him, each on its own line. */
export const NUMBERS_AT_BOSS = 2;
/** One more than he has numbers, for somebody may stand in the way. */
const LINES = NUMBERS_AT_BOSS + 1;
/** A number on his horns, or the tip of a wing, still reads better than one across his body. */
const ON_HORNS = 30;

export const hasBossBar = (sprite: StageNode | undefined): sprite is RoleSprite =>
  sprite instanceof RoleSprite && sprite.hasBossBar;

/** What panels and buttons leave free on the map for the middle of a number. */
const free = { left: NaN, right: NaN };

function findFree(reach: number): void {
  const { viewPortX, viewPortWidth } = battlefield.map!;
  free.left = battlefield.kind.screen.left - viewPortX + reach;
  free.right = viewPortWidth - battlefield.kind.screen.right - viewPortX - reach;
}

/** Puts a number over a boss's head, or beside it where there is no room. His face stays free, and everybody else's. */
export function placeAtBoss(label: FlyLabel, boss: RoleSprite, scale: number, shoulder: number): void {
  const { reach, height } = startSearch(label, scale, shoulder);
  findFree(reach);
  const { left, right } = free;
  const top = highest() - battlefield.map!.viewPortY;
  const head = drawnTop(boss);
  const x = drawnX(boss);
  const overX = within(left, x, right);
  const over = Math.max(top, head - ABOVE);
  if (over <= head + ON_HORNS && findLine(label, boss, overX, over, -height, shoulder)) return;
  const size = Math.abs(boss.scaleY);
  const y = Math.max(top, head + HEAD.down * size);
  const way = HEAD.beside * size + reach;
  const [first, second] = right - x > x - left ? [x + way, x - way] : [x - way, x + way];
  for (const beside of [first, second]) {
    const atX = within(left, beside, right);
    const isOnFace = Math.abs(atX - x) < reach + (HEAD.beside * size) / 2;
    if (!isOnFace && findLine(label, boss, atX, y, height, shoulder)) return;
  }
  if (over <= head + ON_HORNS) putAt(label, overX, over, shoulder);
  else putAt(label, within(left, first, right), y, shoulder);
}

/** Tries lines one after the other. */
function findLine(
  label: FlyLabel,
  boss: RoleSprite,
  x: number,
  y: number,
  step: number,
  shoulder: number,
): boolean {
  const top = highest() - battlefield.map!.viewPortY;
  for (let i = 0; i < LINES && y + i * step >= top; i++) {
    putAt(label, x, y + i * step, shoulder);
    if (!flyLabels.walk(isInTheWay) && !liesOnSomebody(label, boss)) return true;
  }
  return false;
}

/** For the timelines: a boss who walks takes his numbers along, but none of them under a panel. */
export function keepFromPanels({ label }: FlyTimeline): void {
  const { claim } = label!;
  if (!hasBossBar(claim.over) || !(label instanceof FlyNumber)) return;
  findFree(claim.reach);
  const wanted = claim.x - claim.pushed;
  const x = within(free.left, wanted, free.right);
  if (x === claim.x) return;
  label.x += x - claim.x;
  claim.x = x;
  claim.pushed = x - wanted;
}
