import type { StageNode } from '../../../platform/node/StageNode';
import { WordBubble } from '../../../widgets/banner/WordBubble';
import { headerEnd } from '../bars/headerEnd';
import { battlefield } from '../battlefield';
import { Spot } from '../bars/Spot';
import {
  coversBars,
  coversBody,
  coversFace,
  coversFighter,
  coversOther,
  coversTeam,
  isNearerToOther,
} from '../bars/taken';
import { drawnFeet, drawnTop, drawnX, drawnY, RoleSprite, standsX, standsY } from '../render/RoleSprite';
import { FlyAffixes, type FlyLabel, flyLabels } from './flyLabels';
import { isUnderPanel } from '../render/room/panels';
import { isOnSign } from '../render/room/signs';
import { RoleWorld } from '../RoleWorld';
import { RISE } from './jumps';

/** At full size. */
const HEIGHT = 26;
const GAP = 6;
/** Lines right over each other do not touch, however their fractions are rounded. */
const NOTHING = 0.01;

/** From the header down to the middle of a label. */
const BELOW_HEADER = 20;
/** How high on the stage labels may stand. */
export const highest = (): number => headerEnd() + BELOW_HEADER;

/** Below panels there is room up to the edge. */
const EDGE = { left: 8, right: 8 };

/** Whether a label stands on the screen, where no header and no column of buttons is. */
function isInSight({ x, y, reach }: FlyLabel['claim']): boolean {
  const { map, kind } = battlefield;
  if (!map) return true;
  const { left, right } = kind.screen.hasPanels ? EDGE : kind.screen;
  const middle = x + map.viewPortX;
  return (
    y + map.viewPortY >= highest() && middle - reach >= left && middle + reach <= map.viewPortWidth - right
  );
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

/** Whether what one of the player's heroes suffers stands there. */
const isSufferedThere = (other: FlyLabel): boolean => other.claim.isSuffered && isInTheWay(other);

/** What a place keeps clear of beside other labels. */
type Care = (spot: Spot, but?: StageNode) => boolean;
export const OFF_ALL: readonly Care[] = [coversBody];
export const OFF_FIGHTERS: readonly Care[] = [coversFighter, coversBars];
/** Numbers rather cover something than stay away, but never a name or a bar. */
export const OFF_SOME: readonly Care[] = [coversFighter, coversFace, coversBars];
export const NUMBER: readonly Care[] = [...OFF_ALL, ...OFF_SOME];
/** Over a hero of the player it would seem to tell of him. */
export const NUMBER_AT_FOE: readonly Care[] = [
  coversBody,
  coversFighter,
  (spot, but) => coversTeam(spot) || coversFace(spot, but),
  (spot) => coversTeam(spot) || coversBars(spot),
];
export const WORD: readonly Care[] = [coversBody, coversFace];

function covers(care: Care, { claim, parent }: FlyLabel, but?: StageNode): boolean {
  if (!parent) return false;
  spot.x = claim.x;
  spot.y = claim.y;
  spot.width = 2 * claim.reach;
  spot.height = claim.height;
  if (WordBubble.covers(spot)) return true;
  spot.width += 2 * GAP;
  parent.toStage(spot);
  return isUnderPanel(spot) || isOnSign(spot) || care(spot, but);
}

/** Where a label may stand at somebody, so that nobody takes it for a neighbour's. */
export interface Place {
  /** 1: beside him, away from the player's leader; -1: towards him. */
  readonly side: -1 | 0 | 1;
  readonly from: 'head' | 'feet';
  /** Down from there to the middle of the label. */
  readonly down: number;
}
type PlaceRow = readonly [Place['side'], Place['from'], Place['down']];
export const placesOf = (...rows: PlaceRow[]): readonly Place[] =>
  rows.map(([side, from, down]) => ({ side, from, down }));

/** Some places to look at, the best first, with the strictest care for all of them before the next one. */
export interface Search {
  readonly places: readonly Place[];
  readonly cares: readonly Care[];
}

/** From the middle of a body to what stands beside it. */
const BESIDE = 36;

/** Whom a label tells of, as he is drawn where he stands. */
class Body {
  x = NaN;
  head = NaN;
  feet = NaN;
  sprite: StageNode | undefined = undefined;
}
const body = new Body();

/** Labels ask in every frame, so the answer is filled anew for the next one. */
export function bodyOf(sprite: StageNode): Readonly<Body> {
  const dash = drawnY(sprite) - standsY(sprite);
  body.x = standsX(sprite);
  body.head = drawnTop(sprite) - dash;
  body.feet = drawnFeet(sprite) - dash;
  body.sprite = sprite;
  return body;
}

/** 1 where the leader stands further to the left, else -1. */
function outwards({ x }: Body): number {
  const leader = RoleWorld.instance.getMainRole()?.transform;
  return leader && x < drawnX(leader) ? -1 : 1;
}

/**
 * Puts a label where one search after the other first finds it in sight and clear, and tells whether one has. Without
 * room it takes the first place that costs no hero of the player his number. It may lie on the body of whom it tells
 * of. `shoulder` is what follows it on its line.
 */
export function findRoom(
  label: FlyLabel,
  body: Body,
  searches: readonly Search[],
  scale: number,
  shoulder = 0,
): boolean {
  const aside = outwards(body) * (BESIDE + startSearch(label, scale, shoulder).reach);
  for (const { places, cares } of searches)
    for (const care of cares)
      for (const place of places) {
        putBeside(label, body, place, aside, shoulder);
        if (
          isInSight(label.claim) &&
          !flyLabels.walk(isInTheWay) &&
          !covers(care, label, body.sprite) &&
          !isSufferedByOther(label)
        )
          return true;
      }
  for (const { places } of searches)
    for (const place of places) {
      putBeside(label, body, place, aside, shoulder);
      if (isInSight(label.claim) && !flyLabels.walk(isSufferedThere) && !isSufferedByOther(label))
        return false;
    }
  putBeside(label, body, searches[0].places[0], aside, shoulder);
  return false;
}

function putBeside(
  label: FlyLabel,
  body: Body,
  { side, from, down }: Place,
  aside: number,
  shoulder: number,
): void {
  putAt(label, body.x + side * aside, body[from] + down, shoulder);
}

/** Whether a label lies on a name, a bar, or the face of anybody but one. */
export const liesOnSomebody = (label: FlyLabel, but: StageNode): boolean => covers(coversFace, label, but);

/** Whether a name or a bar lies under a label, where neither could be read. */
export const liesOnBar = (label: FlyLabel): boolean => covers(coversBars, label);

/** Whether a label lies on one of the player's heroes. */
export const liesOnTeam = (label: FlyLabel): boolean => covers(coversTeam, label);

/** Whether the middle of a label is there, so that it would seem to tell of whoever it is. */
function seemsToTellOf(care: Care, { claim, parent }: FlyLabel): boolean {
  if (!parent) return false;
  spot.x = claim.x;
  spot.y = claim.y;
  spot.width = claim.reach;
  spot.height = 0;
  parent.toStage(spot);
  return care(spot, claim.over);
}

/** For a while nobody is where a hero was hurt who dashes at a foe, and his number waits for him. */
const isAtFoe = ({ claim }: FlyLabel): boolean => claim.over instanceof RoleSprite && claim.over.isAway;

export const seemsToTellOfOther = (label: FlyLabel): boolean =>
  seemsToTellOf(coversOther, label) || (!isAtFoe(label) && seemsToTellOf(isNearerToOther, label));

/** Whether what one of the player's heroes suffers would seem to have hit another one. */
const isSufferedByOther = (label: FlyLabel): boolean =>
  label.claim.isSuffered && !isAtFoe(label) && seemsToTellOf(isNearerToOther, label);

export const seemsToTellOfTeam = (label: FlyLabel): boolean => seemsToTellOf(coversTeam, label);

const isOfAnother = (other: FlyLabel): boolean =>
  other.claim.over !== seeker!.claim.over && isInTheWay(other);

/** Whether somebody who walks has carried a label onto that of another. */
export function liesOnLabel(label: FlyLabel): boolean {
  seeker = label;
  return flyLabels.walk(isOfAnother);
}

/**
 * Makes a label the one that `isInTheWay` asks about, and sets the size of what it keeps for itself, with what follows
 * it on its line.
 */
export function startSearch(label: FlyLabel, scale: number, shoulder: number): FlyLabel['claim'] {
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
  label.claim.pushed = 0;
}
