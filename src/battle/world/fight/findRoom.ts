import type { StageNode } from '../../../platform/node/StageNode';
import { battlefield } from '../battlefield';
import { coversName, Spot } from '../bars/thinOutNames';
import { FlyAffixes, type FlyLabel, flyLabels, type FlyNumber, type FlyPicture } from './flyLabels';

const ROW = 34;
const GAP = 16;
/** How far a label rises while it can be read. */
const RISE = 20;
/** Columns and rows from the wanted place, the nearest first. */
const PLACES = [0, -1, -2, 1, -3, 2, 3].flatMap((row) => [0, 1, -1].map((column) => ({ column, row })));
/** The columns of buttons at the sides, and the header. */
const MARGIN = { side: 84, top: 150 };

/** The place that is being tried. */
class Trial {
  label: FlyLabel | undefined = undefined;
  x = NaN;
  y = NaN;
  reach = NaN;
}

const trial = new Trial();
/** The same on the stage, with the room that the label rises through. */
const room = new Spot();

function isInTheWay(other: FlyLabel): boolean {
  if (other === trial.label || other instanceof FlyAffixes || !other.parent) return false;
  return (
    Math.abs(other.y - trial.y) < ROW && Math.abs(other.x - trial.x) < other.reach + trial.reach + GAP / 2
  );
}

function isTaken(parent: StageNode | null): boolean {
  if (flyLabels.walk(isInTheWay)) return true;
  if (!parent) return false;
  room.x = trial.x;
  room.y = trial.y - RISE / 2;
  room.width = 2 * trial.reach;
  room.height = ROW + RISE / 2;
  return coversName(parent.toStage(room));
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
  trial.label = label;
  trial.reach = label.reach;
  for (const { column, row } of PLACES) {
    trial.x = between(left, between(left, x, right) + column * step, right);
    trial.y = Math.max(top, Math.max(top, y) + row * ROW);
    if (!isTaken(label.parent)) break;
  }
  label.moveTo(trial.x, trial.y);
}
