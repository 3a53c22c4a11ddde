import { battlefield } from '../battlefield';
import { coversName } from '../bars/thinOutNames';
import { FlyAffixes, flyLabels, type FlyNumber, type FlyPicture } from './flyLabels';

const ROW = 34;
const GAP = 16;
/** How far a label rises while it can be read. */
const RISE = 20;
/** Columns and rows from the wanted place, the nearest first. */
const PLACES = [0, -1, -2, 1, -3, 2, 3].flatMap((row) => [0, 1, -1].map((column) => ({ column, row })));
/** The columns of buttons at the sides, and the header. */
const MARGIN = { side: 84, top: 150 };

const middle = { x: 0, y: 0 };

function isTaken(label: FlyNumber | FlyPicture): boolean {
  middle.x = label.x;
  middle.y = label.y - RISE / 2;
  if (label.parent && coversName(label.parent.toStage(middle), 2 * label.reach, ROW + RISE / 2)) return true;
  for (const other of flyLabels.values()) {
    if (other === label || other instanceof FlyAffixes || !other.parent) continue;
    if (
      Math.abs(other.y - label.y) < ROW &&
      Math.abs(other.x - label.x) < other.reach + label.reach + GAP / 2
    )
      return true;
  }
  return false;
}

const between = (least: number, value: number, most: number): number =>
  Math.min(Math.max(value, least), most);

/** Puts a number or a word at or near a place: on the screen, and clear of others and of names if that can be. */
export function findRoom(label: FlyNumber | FlyPicture, x: number, y: number, scale: number): void {
  label.reach = (label.width * scale) / 2;
  const { map } = battlefield;
  let left = -Infinity;
  let right = Infinity;
  let top = -Infinity;
  // Numbers of a role that is out of sight stay with it.
  if (
    map &&
    x + map.viewPortX > 0 &&
    x + map.viewPortX < map.viewPortWidth &&
    y + map.viewPortY > -MARGIN.top
  ) {
    left = MARGIN.side + label.reach - map.viewPortX;
    right = map.viewPortWidth - MARGIN.side - label.reach - map.viewPortX;
    top = MARGIN.top - map.viewPortY;
  }
  const step = 2 * label.reach + GAP;
  for (const { column, row } of PLACES) {
    label.moveTo(
      between(left, between(left, x, right) + column * step, right),
      Math.max(top, Math.max(top, y) + row * ROW),
    );
    if (!isTaken(label)) return;
  }
}
