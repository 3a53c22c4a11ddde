import { clock } from '../../../platform/clock/Clock';
import type { StageNode } from '../../../platform/node/StageNode';
import { drawnFeet, drawnTop, drawnX } from '../render/RoleSprite';
import { findRoom, liesOnBar, measure, NEAR } from './findRoom';
import { type FlyLabel, flyLabels, FlyNumber, restoreFlyLabel } from './flyLabels';
import { FlyTimeline } from './FlyTimeline';
import type { Saying } from './jumps';

/** Words must not compete with numbers. */
const WORDS = 0.9;
/** So many can be read at once. */
const MOST_WORDS = 4;
/** How long a word waits for room, and how often it looks. Later nobody would know what it tells of. */
const PATIENCE = 800;
const LOOKS_EVERY = 60;
/** Who is drawn so far from where a word began has walked, in pixels. */
const WALK = 12;
/** From the middle of a body to words beside it. */
const BESIDE = 34;

let word: FlyLabel;
let words = 0;

/** For the labels in use: whether the same word stands over the same head already. */
const isSaid = (label: FlyLabel): boolean =>
  label !== word && label.claim.over === word.claim.over && label.poolSign === word.poolSign;

function count(label: FlyLabel): void {
  if (label.visible && !(label instanceof FlyNumber)) words++;
}

/** A word flies where it lies on no other label, name, bar or face, and waits a moment for such a place. */
export function flyWord(label: FlyLabel, lift: number, saying: Saying): void {
  word = label;
  if (flyLabels.walk(isSaid)) return restoreFlyLabel(label);
  label.claim.lift = lift;
  label.claim.saying = saying;
  label.claim.until = clock.now + PATIENCE;
  label.visible = false;
  tryToFly(label);
}

function tryToFly(label: FlyLabel): void {
  const { claim } = label;
  claim.looksAt = clock.now + LOOKS_EVERY;
  words = 0;
  flyLabels.walk(count);
  if (words >= MOST_WORDS || !findPlace(label, claim.over!, claim.lift, claim.saying!)) return;
  claim.until = NaN;
  label.visible = true;
  label.alpha = WORDS;
}

/** Over the head, or else smaller and beside the body. */
function findPlace(label: FlyLabel, sprite: StageNode, lift: number, { large, small }: Saying): boolean {
  const x = drawnX(sprite);
  const top = drawnTop(sprite);
  let jump = large;
  let found = findRoom(label, x, top - lift, large.settled, 0, undefined, NEAR);
  for (let side = -1; !found && side <= 1; side += 2) {
    jump = small;
    const aside = BESIDE + measure(label, small.settled, 0).reach;
    const middle = (top + drawnFeet(sprite)) / 2;
    found = findRoom(label, x + side * aside, middle, small.settled, 0, undefined, NEAR);
  }
  if (!found) return false;
  label.scale = jump.settled;
  FlyTimeline.play(label, jump.ways);
  return true;
}

/** For the labels in use: words that still have no room look for it. */
function tryAgain(label: FlyLabel): void {
  const { until, over, looksAt } = label.claim;
  if (Number.isNaN(until) || clock.now < looksAt) return;
  if (clock.now > until || over?.destroyed) restoreFlyLabel(label);
  else tryToFly(label);
}

/** For the timelines: a word goes when whoever walks has brought it onto a name or a bar. */
function leaveNames(timeline: FlyTimeline): void {
  const label = timeline.label!;
  if (label instanceof FlyNumber || label.claim.carried < WALK) return;
  if (liesOnBar(label)) restoreFlyLabel(label, timeline);
}

clock.onMove(() => {
  flyLabels.walk(tryAgain);
  FlyTimeline.running.walk(leaveNames);
});
