import { clock } from '../../../platform/clock/Clock';
import { bodyOf, findRoom, liesOnBar, liesOnLabel, type Search, seemsToTellOfTeam } from './findRoom';
import { type FlyLabel, flyLabels, FlyNumber, restoreFlyLabel } from './flyLabels';
import { FlyTimeline } from './FlyTimeline';
import type { Jump } from './jumps';

/** So many can be read at once. */
const MOST_WORDS = 2;
/** How long a word waits for room, and how often it looks. Later nobody would know what it tells of. */
const PATIENCE = 800;
const LOOKS_EVERY = 60;
/** Who is drawn so far from where a word began has walked, in pixels. */
const WALK = 12;
/** Who has walked so far has left the place that was found for his number. */
const LONG_WALK = 40;

let word: FlyLabel;
let words = 0;

/** For the labels in use: whether the same word stands over the same head already. */
const isSaid = (label: FlyLabel): boolean =>
  label !== word && label.claim.over === word.claim.over && label.poolSign === word.poolSign;

function count(label: FlyLabel): void {
  if (label.visible && !(label instanceof FlyNumber)) words++;
}

/** A word flies where it lies on no other label, name, bar or face, and waits a moment for such a place. */
export function flyWord(label: FlyLabel, searches: readonly Search[], jump: Jump): void {
  word = label;
  if (flyLabels.walk(isSaid)) return restoreFlyLabel(label);
  label.claim.searches = searches;
  label.claim.jump = jump;
  label.claim.until = clock.now + PATIENCE;
  label.visible = false;
  tryToFly(label);
}

function tryToFly(label: FlyLabel): void {
  const { claim } = label;
  claim.looksAt = clock.now + LOOKS_EVERY;
  words = 0;
  flyLabels.walk(count);
  const { settled, ways } = claim.jump!;
  if (words >= MOST_WORDS || !findRoom(label, bodyOf(claim.over!), claim.searches, settled)) return;
  claim.until = NaN;
  label.visible = true;
  label.scale = settled;
  FlyTimeline.play(label, ways);
}

/** For the labels in use: words that still have no room look for it. */
export function tryAgain(label: FlyLabel): void {
  const { until, over, looksAt } = label.claim;
  if (Number.isNaN(until) || clock.now < looksAt) return;
  if (clock.now > until || over?.destroyed) restoreFlyLabel(label);
  else tryToFly(label);
}

/** What the player's heroes deal. */
const isDealt = ({ claim }: FlyLabel): boolean => !claim.heals && !claim.isSuffered;

/**
 * For the timelines: labels go that walkers brought onto others, numbers of foes that they brought onto the player's
 * heroes, and words onto which a name or a bar came.
 */
export function keepApart(timeline: FlyTimeline): void {
  const label = timeline.label!;
  const { carried } = label.claim;
  const isMisplaced =
    label instanceof FlyNumber
      ? carried >= LONG_WALK && isDealt(label) && seemsToTellOfTeam(label)
      : liesOnBar(label);
  if (isMisplaced || (carried >= WALK && liesOnLabel(label))) restoreFlyLabel(label, timeline);
}
