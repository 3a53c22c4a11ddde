import { random } from '../../../platform/clock/random';
import type { StageNode } from '../../../platform/node/StageNode';
import { System } from '../../../core/ecs/System';
import { RoleEvent } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { drawnFeet, drawnTop, drawnX, RoleSprite } from '../render/RoleSprite';
import { facingTo, SAnimRender } from '../render/SAnimRender';
import { isStranger } from '../render/strangers';
import { RoleWorld } from '../RoleWorld';
import type { CRole } from '../role/CRole';
import { isOwn } from '../role/sideOf';
import {
  createFlyLabel,
  FlyAffixes,
  type FlyLabel,
  flyLabels,
  FlyNumber,
  FlyPicture,
  restoreFlyLabel,
} from './flyLabels';
import { FlyTimeline } from './FlyTimeline';
import { AT_BODY, findRoom, isFree, isInTheWay, liesOnBar } from './findRoom';
import { flyWord } from './flyWord';
import { HurtData } from './HurtData';
import {
  AFFIXES,
  BONUS,
  IN_DUEL,
  type Jump,
  LAST,
  OF_BOSS,
  type Size,
  SIZES,
  SUFFERED,
  SUFFERED_BONUS,
  WORD,
} from './jumps';
import { NUMBERS_AT_BOSS, placeAtBoss } from './placeAtBoss';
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
    SAnimRender.keepEyesOn(targetRole.entity, fromRole.entity);
  }
  if (data.mb) System.broadcast(targetRole, RoleEvent.stun);
}

/** Sides whose numbers follow each other fight each other. */
const isFoe = (one: CRole, other: CRole): boolean => Math.abs(one.entity!.group - other.entity!.group) === 1;

const BONUS_GAP = 5;
/** From the feet to the nearer end of a number beside them. */
const BESIDE_FEET = { aside: 30, up: 12 };
const isDuel = (): boolean => battlefield.isPvp || battlefield.isWarOfGuilds;
/** From a head up to the first number: the bar lies between them. */
const ABOVE = 44;
/** Lower down the last blow still flashes. */
const ON_HAIR = 8;
/** Words stand over the numbers. */
const WORDS_ABOVE = ABOVE + 34;
/** What the own team suffers stands at its feet, so its words stand right over its names. */
const OWN_WORDS_ABOVE = 58;

const isBoss = (sprite: StageNode | undefined): sprite is RoleSprite =>
  sprite instanceof RoleSprite && sprite.hasBossBar;

/** What happened last, and how many numbers of damage or of healing its target keeps. */
const last = {
  target: undefined as StageNode | undefined,
  heals: false,
  falls: false,
  kept: 1,
  hasBonus: false,
};

/** For the timelines: of damage and of healing over one role only the last numbers stay, and of a last blow nothing else. */
function makeWay(timeline: FlyTimeline): void {
  const label = timeline.label!;
  const { claim } = label;
  if (claim.over !== last.target) return;
  const isOld = label instanceof FlyNumber && claim.heals === last.heals && ++claim.newer >= last.kept;
  if (isOld || last.falls) restoreFlyLabel(label, timeline);
}

/** For the timelines: what lies where a newer label is to fly gives way to it. */
function leavePlace(timeline: FlyTimeline): void {
  if (isInTheWay(timeline.label!)) restoreFlyLabel(timeline.label!, timeline);
}

/** Bosses take their time to fall. */
const falls = ({ targetRole }: HurtData): boolean => targetRole!.hp <= 0 && !isBoss(targetRole!.transform);

/** Lets the labels of a hurt fly over its roles and vanish. */
export function playLabelAnimation(labels: readonly FlyLabel[], data: HurtData): void {
  last.heals = data.hp > 0;
  // Affixes fly over their bearer, and a miss has no number.
  const target = data.targetRole?.transform;
  if (target && data.mowangArmId === undefined && data.hp !== 0) {
    last.target = target;
    last.falls = falls(data);
    last.kept = isBoss(target) ? NUMBERS_AT_BOSS : 1;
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
    label.claim.over = sprite;
    label.claim.heals = last.heals;
    if (label instanceof FlyNumber) flyNumber(label, sprite, data, labels);
    else if (label instanceof FlyPicture) flyWord(label, isOwn(role) ? OWN_WORDS_ABOVE : WORDS_ABOVE, WORD);
    // Strangers name their devil arms all the time, and nobody reads it.
    else if (isStranger(role!.entity)) restoreFlyLabel(label);
    else flyWord(label, WORDS_ABOVE, AFFIXES);
  }
}

/** Those whom the same blow hits get their numbers right after each other. */
function sizeNow({ among }: HurtData): Size {
  if (isDuel()) return IN_DUEL.size;
  const count = flyLabels.size + 4 * (among - 1);
  return SIZES.find(({ upTo }) => count <= upTo)!.size;
}

/** Nobody reads what is added to a last blow, nor in a crowd, a duel or before a boss. */
const isCalm = (data: HurtData): boolean =>
  !falls(data) &&
  !battlefield.isBossBattle &&
  !isBoss(data.targetRole!.transform) &&
  !isBoss(data.fromRole!.transform) &&
  sizeNow(data) === SIZES[0].size;

const side = (): number => (random.next() < 0.5 ? 1 : -1);
const upTo = (most: number): number => random.next() * most;

/**
 * Away from the player's leader, or the numbers of a team would run into each other between its heroes; but not where
 * a number would be pushed back onto its hero.
 */
function outwards(sprite: StageNode, y: number, beside: number, reach: number): number {
  const leader = RoleWorld.instance.getMainRole()?.transform;
  const x = drawnX(sprite);
  const out = (leader && Math.sign(x - drawnX(leader))) || side();
  return isFree(x + out * beside, y, reach) || !isFree(x - out * beside, y, reach) ? out : -out;
}

function flyNumber(label: FlyNumber, sprite: StageNode, data: HurtData, labels: readonly FlyLabel[]): void {
  if (label.isBonus) {
    label.isBonus = false;
    return flyBonus(label, labels[0], data);
  }
  const next = labels[1];
  last.hasBonus = isCalm(data) && next instanceof FlyNumber && next.isBonus;
  const bonus = last.hasBonus ? next.width * bonusOf(data).settled + BONUS_GAP : 0;
  const jump = jumpFor(data, sprite);
  const half = (label.width * jump.settled + bonus) / 2;
  if (falls(data)) {
    findRoom(label, drawnX(sprite), drawnTop(sprite) + ON_HAIR, jump.settled, 0, sprite, AT_BODY);
  } else if (kindOf(data) === 'suffered') {
    const y = drawnFeet(sprite) - BESIDE_FEET.up;
    const beside = BESIDE_FEET.aside + half;
    const aside = outwards(sprite, y, beside, half) * beside;
    if (!findRoom(label, drawnX(sprite) + aside, y, jump.settled, bonus, undefined, AT_BODY))
      findRoom(label, drawnX(sprite) - aside, y, jump.settled, bonus);
  } else if (isBoss(sprite)) placeAtBoss(label, sprite, jump.settled, bonus);
  else {
    const x = drawnX(sprite) + side() * upTo(isDuel() ? IN_DUEL.aside : 30);
    findRoom(label, x, drawnTop(sprite) - ABOVE, jump.settled, bonus);
  }
  if (!isBoss(sprite) && liesOnBar(label)) return restoreFlyLabel(label);
  FlyTimeline.running.walk(leavePlace);
  label.scale = jump.settled;
  FlyTimeline.play(label, jump.ways);
}

/** On one line with its number it reads as a part of it, and leaves with it. */
function flyBonus(label: FlyNumber, number: FlyLabel, data: HurtData): void {
  if (!last.hasBonus || !flyLabels.has(number)) return restoreFlyLabel(label);
  Object.assign(label.claim, number.claim);
  const { settled, ways } = bonusOf(data);
  label.moveTo(number.claim.x + number.claim.reach - (label.width * settled) / 2, number.y);
  FlyTimeline.play(label, ways);
}

function jumpFor(data: HurtData, sprite: StageNode): Jump {
  const kind = kindOf(data);
  if (falls(data)) return LAST;
  if (kind === 'suffered') return SUFFERED;
  return (isBoss(sprite) ? OF_BOSS : sizeNow(data))[kind];
}

const bonusOf = ({ targetRole }: HurtData): Jump => (isOwn(targetRole!) ? SUFFERED_BONUS : BONUS);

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

/** Shows that a role lives again. */
export function showRevive(role: CRole, hp: number): void {
  const data = HurtData.get();
  data.fromRole = data.targetRole = role;
  playLabelAnimation([createFlyLabel(0, 'txt_reborn'), createHealing(hp)], data);
  HurtData.restore(data);
}
