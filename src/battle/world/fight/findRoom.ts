import { battlefield } from '../battlefield';
import { flyLabels, FlyNumber } from './flyLabels';

const ROW = 34;
const COLUMN = 110;
/** Columns and rows from the wanted place, the nearest first. */
const PLACES = [0, -1, -2, 1].flatMap((row) => [0, 1, -1].map((column) => ({ column, row })));
/** The columns of buttons at the sides, and the header. */
const MARGIN = { side: 84, top: 150 };

function isTaken(label: FlyNumber): boolean {
  for (const other of flyLabels.values()) {
    if (other === label || !(other instanceof FlyNumber) || !other.parent) continue;
    if (Math.abs(other.y - label.y) < ROW && Math.abs(other.x - label.x) < other.reach + label.reach) return true;
  }
  return false;
}

/** Numbers of a role that is out of sight stay with it. */
function moveIntoView(label: FlyNumber, x: number, y: number): void {
  const { map } = battlefield;
  const left = -(map?.viewPortX ?? 0);
  const top = -(map?.viewPortY ?? 0);
  const isSeen = map && label.x > left && label.x < left + map.viewPortWidth && label.y > top - MARGIN.top;
  if (!isSeen) return label.moveTo(x, y);
  const edge = MARGIN.side + label.reach;
  label.moveTo(Math.min(Math.max(x, left + edge), left + map.viewPortWidth - edge), Math.max(y, top + MARGIN.top));
}

/** Puts a number at or near a place: on the screen, and where no other one stands if that can be. */
export function findRoom(label: FlyNumber, x: number, y: number, scale: number): void {
  label.reach = (label.width * scale) / 2;
  for (const { column, row } of PLACES) {
    label.moveTo(x, y);
    moveIntoView(label, x + column * COLUMN, y + row * ROW);
    if (!isTaken(label)) return;
  }
}
