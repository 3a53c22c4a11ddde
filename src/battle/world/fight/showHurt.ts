import { random } from '../../../platform/clock/random';
import type { StageNode } from '../../../platform/node/StageNode';
import { System } from '../../../core/ecs/System';
import { RoleEvent } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { drawnFeet, drawnTop, drawnX, RoleSprite } from '../render/RoleSprite';
import { facingTo } from '../render/SAnimRender';
import { isStranger } from '../render/strangers';
import type { CRole } from '../role/CRole';
import { isOwn } from '../role/sideOf';
import {
  BRIGHT,
  createFlyLabel,
  FlyAffixes,
  type FlyLabel,
  flyLabels,
  FlyNumber,
  FlyPicture,
  restoreFlyLabel,
} from './flyLabels';
import { type Course, FlyTimeline } from './FlyTimeline';
import { AT_BODY, findRoom, headerEnd } from './findRoom';
import { HurtData } from './HurtData';
import {
  AFFIXES,
  AFFIX_SIZE,
  BONUS,
  GONE,
  IN_DUEL,
  LAST,
  LAST_BONUS,
  OF_BOSS,
  OLD,
  SIZES,
  STRANGE_AFFIXES,
  SUFFERED,
  SUFFERED_BONUS,
  type Jump,
  type Size,
} from './jumps';
import { createHealing, getHurtLabels, getMoWangLabels } from './hurtLabels';

/** Shows what happened to a role, and lets its state know. */
export function showHurt(data: HurtData): void {
  const { fromRole, targetRole } = data;
  if (!fromRole?.entity || !targetRole?.entity) return;
  // Nobody sees what others do to each other.
  if (isOwn(fromRole) || isOwn(targetRole)) {
    playLabelAnimation(data.mowangArmId === undefined ? getHurtLabels(data) : getMoWangLabels(data), data);
  }
  if (data.skill && data.skill.effect !== 1 && isFoe(fromRole, targetRole)) {
    const aspect = facingTo(targetRole.transform!, fromRole.transform!);
    System.broadcast(targetRole, RoleEvent.hitted, aspect, data.skill);
  }
  if (data.mb) System.broadcast(targetRole, RoleEvent.stun);
}

/** Sides whose numbers follow each other fight each other. */
const isFoe = (one: CRole, other: CRole): boolean => Math.abs(one.entity!.group - other.entity!.group) === 1;

const BONUS_GAP = 5;
/** From the feet aside to the nearer end of a number. */
const BESIDE_FEET = 30;
/** A name may stand below the feet. */
const OFF_NAME = 12;
const isDuel = (): boolean => battlefield.isPvp || battlefield.isWarOfGuilds;
/** How strong words are, that they don't compete with numbers: of the own team, and of others. */
const WORDS = { own: 0.6, others: 0.4 };
/** From a head up to the first number: the bar lies between them. */
const ABOVE = 44;
/** The dead have no bar any more. */
const ABOVE_DEAD = 16;
/** Words stand over the numbers. */
const WORDS_ABOVE = ABOVE + 34;
/** What the own team suffers stands at its feet, so its words stand right over its bars. */
const OWN_WORDS_ABOVE = 30;
/** From the top of a boss who reaches up to the header down to his numbers, which lie on horns, hair or hat. */
const ON_BOSS = 14;

let target: StageNode | undefined;
/** How many newer hits a number of the target outlives. */
let outlives = BRIGHT;

/** For the timelines: of several hits over one role only the last stay bright, and of words only the last. */
function makeWay(timeline: FlyTimeline): void {
  const { claim } = timeline.label!;
  if (claim.over !== target || claim.newer >= BRIGHT) return;
  claim.newer++;
  if (claim.newer < outlives && !(timeline.label instanceof FlyPicture)) return;
  claim.newer = BRIGHT;
  timeline.turnTo(outlives === BRIGHT ? OLD : GONE);
}

/** Bosses take their time to fall. */
const falls = ({ targetRole }: HurtData): boolean =>
  targetRole!.hp <= 0 && !(targetRole!.transform instanceof RoleSprite && targetRole!.transform.hasBossBar);

/** Lets the labels of a hurt fly over its roles and vanish. */
export function playLabelAnimation(labels: readonly FlyLabel[], data: HurtData): void {
  target = data.targetRole?.transform;
  // Affixes fly over their bearer.
  if (target && data.mowangArmId === undefined) {
    outlives = falls(data) || isDuel() ? 1 : BRIGHT;
    FlyTimeline.running.walk(makeWay);
  }
  for (const label of labels) {
    const role = label instanceof FlyAffixes ? data.fromRole : data.targetRole;
    const sprite = role?.transform;
    if (!sprite) {
      restoreFlyLabel(label);
      continue;
    }
    if (sprite.parent) sprite.parent.add(label);
    else battlefield.map?.addChild(label);
    if (!(label instanceof FlyNumber)) label.alpha = isOwn(role) ? WORDS.own : WORDS.others;
    if (label instanceof FlyAffixes) {
      flyAffixes(label, sprite, isStranger(role!.entity));
      continue;
    }
    label.claim.over = sprite;
    if (label instanceof FlyNumber) flyNumber(label, sprite, data, labels);
    else flyWord(label, sprite, data, data.deathBlow && label === labels.at(-1));
  }
}

/** Those whom the same blow hits get their numbers right after each other. */
function sizeNow({ among }: HurtData): Size {
  if (isDuel()) return IN_DUEL.size;
  const count = flyLabels.size + 4 * (among - 1);
  return SIZES.find(({ upTo }) => count <= upTo)!.size;
}

const side = (): number => (random.next() < 0.5 ? 1 : -1);
const upTo = (most: number): number => random.next() * most;

function flyNumber(label: FlyNumber, sprite: StageNode, data: HurtData, labels: readonly FlyLabel[]): void {
  if (label.isBonus) {
    label.isBonus = false;
    const [number] = labels;
    // On one line with the number, it reads as a part of it.
    label.moveTo(number.x + number.claim.reach - (label.width * bonusOf(data).settled) / 2, number.y);
    return FlyTimeline.play(label, bonusOf(data).ways);
  }
  const kind = kindOf(data);
  const isBoss = sprite instanceof RoleSprite && sprite.hasBossBar;
  const isDead = falls(data);
  let jump = (isBoss ? OF_BOSS : sizeNow(data))[kind === 'suffered' ? 'plain' : kind];
  if (kind === 'suffered') jump = SUFFERED;
  else if (isDead) jump = LAST;
  const next = labels[1];
  const shoulder = next instanceof FlyNumber ? next.width * bonusOf(data).settled + BONUS_GAP : 0;
  let aside = side() * upTo(isDuel() ? IN_DUEL.aside : 30);
  let y = drawnTop(sprite) - (isDead ? ABOVE_DEAD : ABOVE);
  if (kind === 'suffered') {
    y = drawnFeet(sprite) - OFF_NAME;
    aside = Math.sign(aside) * (BESIDE_FEET + (label.width * jump.settled) / 2 + shoulder);
  }
  const isUnderHeader = isBoss && y + battlefield.map!.viewPortY < headerEnd();
  if (isUnderHeader) y = drawnTop(sprite) + ON_BOSS;
  const mayCoverHim = isUnderHeader || isDead;
  findRoom(
    label,
    drawnX(sprite) - aside,
    y,
    jump.settled,
    shoulder,
    mayCoverHim ? sprite : undefined,
    isDead ? AT_BODY : undefined,
  );
  label.scale = jump.settled;
  FlyTimeline.play(label, jump.ways);
}

function bonusOf(data: HurtData): Jump {
  if (isOwn(data.targetRole!)) return SUFFERED_BONUS;
  if (falls(data)) return LAST_BONUS;
  return isDuel() ? IN_DUEL.bonus : BONUS;
}

function kindOf({
  dodgeAddHp,
  crit,
  hp,
  targetRole,
}: HurtData): 'dodged' | 'critical' | 'suffered' | 'plain' {
  if (dodgeAddHp) return 'dodged';
  if (hp < 0 && isOwn(targetRole!)) return 'suffered';
  return crit ? 'critical' : 'plain';
}

function flyWord(label: FlyPicture, sprite: StageNode, data: HurtData, isDeathBlow: boolean): void {
  const { word, wordScale } = sizeNow(data);
  const lift = isOwn(data.targetRole!) ? OWN_WORDS_ABOVE : WORDS_ABOVE;
  const hasRoom = scatter(label, sprite, lift + (isDeathBlow ? 20 : 0), wordScale);
  label.scale = wordScale;
  playWord(label, word, hasRoom);
}

function flyAffixes(label: FlyAffixes, sprite: StageNode, isStrange: boolean): void {
  const hasRoom = scatter(label, sprite, WORDS_ABOVE, AFFIX_SIZE);
  label.scale = 0.4;
  if (isStrange) FlyTimeline.play(label, STRANGE_AFFIXES);
  else playWord(label, AFFIXES, hasRoom);
}

/** In a duel, a word tells less than the bar or the face that it would cover. */
function playWord(label: FlyLabel, ways: Course, hasRoom: boolean): void {
  const delay = upTo(66);
  if (hasRoom || !isDuel()) FlyTimeline.play(label, ways, delay);
  else restoreFlyLabel(label);
}

/** Puts a label somewhere above a role. Tells whether it covers nobody there. */
function scatter(label: FlyLabel, sprite: StageNode, lift: number, scale: number): boolean {
  const y = drawnTop(sprite) - lift - upTo(20);
  // Farther aside it would seem to be a neighbour's.
  return findRoom(label, drawnX(sprite) - side() * upTo(20), y, scale);
}

/** Shows that a role lives again. */
export function showRevive(role: CRole, hp: number): void {
  const data = HurtData.get();
  data.fromRole = data.targetRole = role;
  playLabelAnimation([createFlyLabel(0, 'txt_reborn'), createHealing(hp)], data);
  HurtData.restore(data);
}
