import type { StageNode } from '../../../platform/node/StageNode';
import { within } from '../../../platform/node/geometry';
import { WordBubble } from '../../../widgets/banner/WordBubble';
import { bossBarTop } from '../bars/bossBarTop';
import { battlefield } from '../battlefield';
import { Spot } from '../bars/Spot';
import { coversBars, coversSomebody } from '../bars/thinOutNames';
import { FlyAffixes, type FlyLabel, flyLabels } from './flyLabels';
import { isUnderPanel } from '../render/room/panels';
import { SIGNS } from '../render/room/view';
import { RISE } from './jumps';

/** At full size. */
const HEIGHT = 26;
const GAP = 10;
/** Lines right over each other do not touch, however their fractions are rounded. */
const NOTHING = 0.01;
/** Farther away nobody would know to whom a label belongs. */
const FAREST = 4.5;
/** A word farther away would seem to be a neighbour's. */
export const NEAR = 1.2;
/** Whoever falls keeps his number at his body, even if it lies on a neighbour. */
export const AT_BODY = 0;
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
/** Where panels and buttons at the left end, at a height of the stage. */
export const leftEnd = (y: number): number =>
  battlefield.hasPanels && y < bossBarTop(SIGNS.bottom) ? SIGNS.right : battlefield.columns.left;

/** Whether a label may stand at a place of the map without being pushed off panels or back onto the screen. */
export function isFree(x: number, y: number, reach: number): boolean {
  const { map, columns } = battlefield;
  if (!map) return true;
  const middle = x + map.viewPortX;
  return middle - reach >= leftEnd(y + map.viewPortY) && middle + reach <= map.viewPortWidth - columns.right;
}

/** The label that looks for room. */
let seeker: FlyLabel | undefined;
/** What it would cover on the stage. */
const spot = new Spot();

/** Whether a label flies where the last one that looked for room is to fly. */
export function isInTheWay(other: FlyLabel): boolean {
  if (other === seeker || !other.parent || !other.visible) return false;
  const { x, y, reach, height } = seeker!.claim;
  return (
    Math.abs(other.claim.y - y) + NOTHING < (other.claim.height + height) / 2 &&
    Math.abs(other.claim.x - x) < other.claim.reach + reach + GAP
  );
}

/** What a place keeps clear of beside other labels, the most careful first. */
type Care = (spot: Spot, but?: StageNode) => boolean;
const CARES: readonly Care[] = [coversSomebody, coversBars];

function covers(care: Care, { claim, parent }: FlyLabel, but?: StageNode): boolean {
  if (!parent) return false;
  if (WordBubble.covers(claim.x, claim.y, 2 * claim.reach, claim.height)) return true;
  spot.x = claim.x;
  spot.y = claim.y;
  spot.width = 2 * claim.reach;
  spot.height = claim.height;
  parent.toStage(spot);
  return isUnderPanel(spot) || care(spot, but);
}

/**
 * Puts a label at or near a place: on the screen, and clear of other labels, names, bars and faces, or at least of
 * all but faces. `shoulder` is what follows it on its line; it may lie on the face of `but`. Rather than farther away
 * than `farthest` it covers something. Tells whether it covers nothing.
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
  const { reach, height } = measure(label, scale, shoulder);
  const { map } = battlefield;
  // Numbers of a role that is out of sight stay with it.
  const isSeen =
    map && x + map.viewPortX > 0 && x + map.viewPortX < map.viewPortWidth && y + map.viewPortY > -TOP;
  const left = isSeen ? battlefield.columns.left + reach - map.viewPortX : -Infinity;
  const right = isSeen ? map.viewPortWidth - battlefield.columns.right - reach - map.viewPortX : Infinity;
  const top = isSeen ? headerEnd() - map.viewPortY : -Infinity;
  const firstX = within(left, x, right);
  const firstY = Math.max(top, y);
  for (const care of CARES)
    for (const place of PLACES) {
      // Farther down are the eyes.
      if (farness(place) > farthest || (but && place.row > 1)) continue;
      const atY = Math.max(top, firstY + place.row * height);
      const leftHere = isSeen ? leftEnd(atY + map.viewPortY) + reach - map.viewPortX : left;
      putAt(label, within(leftHere, firstX + place.column * (reach + GAP), right), atY, shoulder);
      if (!flyLabels.walk(isInTheWay) && !covers(care, label, but)) return care === coversSomebody;
    }
  putAt(label, firstX, firstY, shoulder);
  return false;
}

/** Whether a label lies on a name, a bar, or the face of anybody but one. */
export const liesOnSomebody = (label: FlyLabel, but: StageNode): boolean =>
  covers(coversSomebody, label, but);

/** Whether a name or a bar lies under a label, where neither could be read. */
export const liesOnBar = (label: FlyLabel): boolean => covers(coversBars, label);

/** Begins to look for room: sets the size of what a label keeps for itself, with what follows it on its line. */
export function measure(label: FlyLabel, scale: number, shoulder: number): FlyLabel['claim'] {
  seeker = label;
  const width = label instanceof FlyAffixes ? label.m_div_Str1.contentWidth : label.width;
  const { claim } = label;
  claim.reach = (width * scale + shoulder) / 2;
  claim.height = HEIGHT * scale + RISE;
  return claim;
}

export function putAt(label: FlyLabel, x: number, y: number, shoulder: number): void {
  label.moveTo(x - shoulder / 2, y);
  label.claim.x = x;
  label.claim.y = y - RISE / 2;
}
