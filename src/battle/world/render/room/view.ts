import { type BattleMap, battlefield } from '../../battlefield';
import { crowd } from './crowd';

/** A column of buttons and half a hero. */
const EDGE = 115;
/** The menu, the chat, and the cards or targets above them. */
const BELOW = 400;
const HALF_A_HERO = 30;
/** Enemies who stand this far under buttons or cards fight the player's team already. */
const NEAR = 130;

/** Those who shoot keep their distance, also where the screen ends or buttons stand. */
export function stayInView(map: BattleMap): void {
  const { figures, count } = crowd;
  const left = EDGE - map.viewPortX;
  // Panels at the left end above the leader; cards at the right go on beside him.
  const column = Math.max(EDGE, battlefield.columns.right + HALF_A_HERO);
  const right = map.viewPortWidth - column - map.viewPortX;
  const bottom = map.viewPortHeight - BELOW - map.viewPortY;
  if (!isLeaderWithin(left, right, bottom)) return;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (figure.isLeader) continue;
    if (!figure.isOwn) {
      if (figure.isBoss || !figure.isFoe) continue;
      if (figure.placeX < right + NEAR) figure.x = Math.min(figure.x, right);
      if (figure.placeX > left - NEAR) figure.x = Math.max(figure.x, left);
      if (figure.placeY < bottom + NEAR) figure.y = Math.min(figure.y, bottom);
      continue;
    }
    figure.x = Math.min(Math.max(figure.x, left), right);
    figure.y = Math.min(figure.y, bottom);
  }
}

/** Else the view shows something else for a while, and nobody follows it there. */
function isLeaderWithin(left: number, right: number, bottom: number): boolean {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const { isLeader, placeX, placeY } = figures[i];
    if (isLeader) return placeX >= left && placeX <= right && placeY <= bottom;
  }
  return false;
}

/** At the edge of a map the view stands still, and whoever walks on would vanish under the buttons. */
export function leaveEdges(width: number): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    figure.x = Math.min(Math.max(figure.x, EDGE), width - EDGE);
  }
}
