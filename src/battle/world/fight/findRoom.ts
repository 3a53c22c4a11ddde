import type { StageNode } from '../../../platform/node/StageNode';
import { within } from '../../../platform/node/geometry';
import { bossBarTop } from '../bars/bossBarTop';
import { battlefield } from '../battlefield';
import { Spot } from '../bars/Spot';
import { coversBars, coversSomebody } from '../bars/thinOutNames';
import { BRIGHT, FlyAffixes, type FlyLabel, flyLabels } from './flyLabels';

/** At full size. */
const ROW = 30;
const GAP = 16;
/** How far a label rises while it can be read. */
const RISE = 20;
/** Farther away nobody would know to whom a label belongs. */
const FAREST = 4.5;
/** Of several who fall together each keeps his number, even if it lies on a neighbour. */
export const AT_BODY = 1.2;
/** Above is nearer than below, where whoever was hit is. */
const farness = ({ column, row }: { column: number; row: number }): number =>
  1.2 * Math.abs(column) + (row > 0 ? 1.5 * row : -row);
/** Columns of half a label and rows from the wanted place, the nearest first. */
const PLACES = [0, -1, -2, -3, 1, 2, 3]
  .flatMap((row) => [0, 1, -1, 2, -2, 3, -3].map((column) => ({ column, row })))
  .filter((place) => farness(place) <= FAREST)
  .sort((one, other) => farness(one) - farness(other));

const TOP = 150;
/** Below a devil's bar stands when the next one comes. */
const TOP_AT_DEVIL = 176;
/** Where the header ends, on the stage. */
export const headerEnd = (): number => bossBarTop(battlefield.isDevilBattle ? TOP_AT_DEVIL : TOP);
/** Beside the panel of a boss's owner stands what one can do about him. */
const SIGNS = { right: 250, bottom: 235 };

/** The place that is being tried. */
class Trial {
  label: FlyLabel | undefined = undefined;
  x = NaN;
  y = NaN;
  reach = NaN;
  row = NaN;
}

const trial = new Trial();
/** The same on the stage, with the room that the label rises through. */
const spot = new Spot();

function isInTheWay(other: FlyLabel): boolean {
  if (other === trial.label || !other.parent || other.claim.newer >= BRIGHT) return false;
  return (
    Math.abs(other.y - trial.y) < (other.claim.row + trial.row) / 2 &&
    Math.abs(other.x - trial.x) < other.claim.reach + trial.reach + GAP / 2
  );
}

/** What a place keeps clear of beside other labels, the most careful first. */
type Care = (spot: Spot, but?: StageNode) => boolean;
const CARES: readonly Care[] = [coversSomebody, coversBars, () => false];

function covers(care: Care, parent: StageNode, but?: StageNode): boolean {
  spot.x = trial.x;
  spot.y = trial.y - RISE / 2;
  spot.width = 2 * trial.reach;
  spot.height = trial.row + RISE / 2;
  return care(parent.toStage(spot), but);
}

function isFree(parent: StageNode | null, care: Care, but?: StageNode): boolean {
  return !flyLabels.walk(isInTheWay) && !(parent && covers(care, parent, but));
}

/**
 * Puts a label at or near a place: on the screen, and clear of other labels, names, bars and faces, or at least of
 * all but faces, or of other labels. `shoulder` is what it needs at each side beyond its width; it may lie on the face
 * of `but`. Rather than farther away than `farthest` it covers somebody. Tells whether it covers nobody.
 */
export function findRoom(
  label: FlyLabel,
  x: number,
  y: number,
  scale: number,
  shoulder = 0,
  but?: StageNode,
  farthest = FAREST,
): boolean {
  const width = label instanceof FlyAffixes ? label.m_div_Str1.contentWidth : label.width;
  const { claim } = label;
  const reach = (claim.reach = (width * scale) / 2 + shoulder);
  const { map } = battlefield;
  let left = -Infinity;
  let right = Infinity;
  let top = -Infinity;
  let signsRight = -Infinity;
  let signsBottom = -Infinity;
  // Numbers of a role that is out of sight stay with it.
  if (map && x + map.viewPortX > 0 && x + map.viewPortX < map.viewPortWidth && y + map.viewPortY > -TOP) {
    left = battlefield.columns.left + reach - map.viewPortX;
    right = map.viewPortWidth - battlefield.columns.right - reach - map.viewPortX;
    top = headerEnd() - map.viewPortY;
    signsRight = SIGNS.right + reach - map.viewPortX;
    if (battlefield.hasPanels) signsBottom = bossBarTop(SIGNS.bottom) - map.viewPortY;
  }
  const step = reach + GAP / 2;
  trial.label = label;
  trial.reach = reach;
  trial.row = claim.row = ROW * scale;
  const firstX = within(left, x, right);
  const firstY = Math.max(top, y);
  for (let tries = 0; tries < CARES.length * PLACES.length; tries++) {
    const care = CARES[Math.floor(tries / PLACES.length)];
    const place = PLACES[tries % PLACES.length];
    const { column, row } = place;
    // Farther down are the eyes.
    if (but && row > 1) continue;
    if (care !== CARES.at(-1) && farness(place) > farthest) continue;
    trial.y = Math.max(top, firstY + row * trial.row);
    trial.x = within(
      trial.y < signsBottom ? Math.max(left, signsRight) : left,
      firstX + column * step,
      right,
    );
    if (!isFree(label.parent, care, but)) continue;
    label.moveTo(trial.x, trial.y);
    return care === coversSomebody;
  }
  label.moveTo(firstX, firstY);
  return false;
}
