import { clock } from '../../../platform/clock/Clock';
import { within } from '../../../platform/node/geometry';
import { RoleSprite } from '../render/RoleSprite';
import { bodyOf, seemsToTellOfOther } from './findRoom';
import { type FlyLabel, restoreFlyLabel } from './flyLabels';
import { FlyTimeline } from './FlyTimeline';

/** From the feet of a hero: there a number lies on his body, below the face. */
const BODY = { from: -44, to: -16 };
/** A number that is nearer to his middle counts as on him. */
const NEAR = 12;
/** In so many milliseconds most of the way back is done. */
const PACE = 50;

/** The number that is to go onto its hero, and how far. */
let number: FlyLabel;
let right = NaN;
let down = NaN;

/** Whether another number lies on the same hero already. */
const isOnHim = ({ claim }: FlyLabel): boolean =>
  claim !== number.claim &&
  claim.isSuffered &&
  !claim.comesBack &&
  claim.over === number.claim.over &&
  Math.abs(claim.x - number.claim.x - right) < NEAR &&
  Math.abs(claim.y - number.claim.y - down) < claim.height;

/** For the timelines: it gives way. */
function leaveHero(timeline: FlyTimeline): void {
  if (isOnHim(timeline.label!)) restoreFlyLabel(timeline.label!, timeline);
}

/**
 * For the timelines: what a hero suffers stands beside him. When he walks on or somebody comes, so that it would seem
 * to tell of that one, it goes onto the hero himself.
 */
export function stayOnHero(timeline: FlyTimeline): void {
  number = timeline.label!;
  const { claim } = number;
  if (!claim.isSuffered || !claim.over) return;
  const isMisplaced = seemsToTellOfOther(number);
  // While he is at a foe, nobody would know whom it tells of.
  number.visible = !(isMisplaced && claim.over instanceof RoleSprite && claim.over.isAway);
  if (!claim.comesBack && !isMisplaced) return;
  const { x, feet } = bodyOf(claim.over);
  right = x - claim.x;
  down = feet + within(BODY.from, claim.y - feet, BODY.to) - claim.y;
  if (!claim.comesBack) {
    if (Math.abs(right) < NEAR && down === 0) return;
    FlyTimeline.running.walk(leaveHero);
    claim.comesBack = true;
  }
  const share = Math.min(1, clock.delta / PACE);
  timeline.shift(right * share, down * share);
}
