import { clock } from '../../../platform/clock/Clock';
import { guard } from '../../../platform/clock/guard';
import type { StageNode } from '../../../platform/node/StageNode';
import { System } from '../../../core/ecs/System';
import { RoleEvent } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { facingTo, SAnimRender } from '../render/SAnimRender';
import { isStranger } from '../render/strangers';
import type { CRole } from '../role/CRole';
import { isOwn } from '../role/sideOf';
import {
  createFlyLabel,
  FlyAffixes,
  type FlyLabel,
  flyLabels,
  FlyNumber,
  restoreFlyLabel,
} from './flyLabels';
import { FAINT, isEcho } from './echoes';
import { FlyTimeline } from './FlyTimeline';
import {
  bodyOf,
  findRoom,
  isInTheWay,
  liesOnBar,
  liesOnTeam,
  NUMBER,
  NUMBER_AT_FOE,
  OFF_ALL,
  OFF_FIGHTERS,
  OFF_SOME,
  type Place,
  placesOf,
  type Search,
  WORD,
} from './findRoom';
import { flyWord, keepApart, tryAgain } from './flyWord';
import { stayOnHero } from './stayOnHeroes';
import { HurtData } from './HurtData';
import {
  AFFIXES,
  BONUS,
  IN_DUEL,
  type Jump,
  LAST,
  OF_BOSS,
  SAYING,
  type Size,
  SIZES,
  SUFFERED,
  SUFFERED_BONUS,
} from './jumps';
import { hasBossBar, keepFromPanels, NUMBERS_AT_BOSS, placeAtBoss } from './placeAtBoss';
import { createHealing, getHurtLabels, getMoWangLabels } from './hurtLabels';

/** Shows what happened to a role, and lets its state know. */
export function showHurt(data: HurtData): void {
  const { fromRole, targetRole } = data;
  if (!fromRole?.entity || !targetRole?.entity) return;
  if (data.hp < 0 && isOwn(targetRole)) fromRole.hurtOwnAt = clock.now;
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
/** Over the bars of those whom the player hits. */
const DEALT = placesOf(
  [0, 'head', -44],
  [1, 'head', 36],
  [-1, 'head', 36],
  [0, 'head', -70],
  [0, 'feet', 32],
);
/** Beside his own heroes, or below their rings. */
const SUFFERED_BESIDE = placesOf(
  [1, 'feet', -38],
  [-1, 'feet', -38],
  [0, 'feet', 32],
  [1, 'feet', -2],
  [-1, 'feet', -2],
);
/** Below the face. */
const ON_HIMSELF = placesOf([0, 'feet', -16], [0, 'feet', -30], [0, 'feet', 2], [0, 'feet', -44]);
/** For the number of a last blow: at the head, since the blow still flashes lower down. */
const LAST_BLOW = placesOf([0, 'head', 8], [1, 'head', 26], [-1, 'head', 26], [0, 'feet', 26]);

const SPARE_AT_OWN: Search = {
  places: placesOf([1, 'feet', -66], [-1, 'feet', -66], [1, 'feet', 30], [-1, 'feet', 30]),
  cares: NUMBER,
};
/** A number on somebody else would seem to tell of him. */
const suffered = (places: readonly Place[]): readonly Search[] => [
  { places, cares: OFF_ALL },
  { places: ON_HIMSELF, cares: OFF_FIGHTERS },
  { places, cares: OFF_SOME },
  SPARE_AT_OWN,
];
const atFoe = (places: readonly Place[]): readonly Search[] => [
  { places, cares: NUMBER_AT_FOE },
  {
    places: placesOf(
      [0, 'feet', 52],
      [1, 'head', 0],
      [-1, 'head', 0],
      [0, 'head', -26],
      [1, 'head', 60],
      [-1, 'head', 60],
      [1, 'head', -26],
      [-1, 'head', -26],
      [0, 'head', -56],
      [0, 'head', -90],
    ),
    cares: NUMBER_AT_FOE,
  },
];
/** Where numbers look for room. */
const NUMBERS = {
  own: {
    suffered: suffered(SUFFERED_BESIDE),
    last: suffered(LAST_BLOW),
    other: [{ places: DEALT, cares: NUMBER }, SPARE_AT_OWN],
  },
  foes: { last: atFoe(LAST_BLOW), other: atFoe(DEALT) },
};
/** Over the numbers of foes and right over own names, or beside a body. */
const WORDS = {
  own: [{ places: placesOf([0, 'head', -58], [1, 'head', 30], [-1, 'head', 30]), cares: WORD }],
  foes: [{ places: placesOf([0, 'head', -72], [1, 'head', 30], [-1, 'head', 30]), cares: WORD }],
};

/** So many numbers stay over a boss, and over everybody while few fly. */
const KEPT = NUMBERS_AT_BOSS;

/** What happened last, and how many numbers of damage or of healing its target keeps. */
const last = {
  target: undefined as StageNode | undefined,
  heals: false,
  falls: false,
  kept: 1,
  hasBonus: false,
};

/** For the timelines: over one role only the last numbers of damage and of healing stay, and after a last blow none. */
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
const falls = ({ targetRole }: HurtData): boolean =>
  targetRole!.hp <= 0 && !hasBossBar(targetRole!.transform);

/** For the labels in use: a word that still waited for room comes too late for somebody who falls. */
function forget(label: FlyLabel): void {
  if (!label.visible && label.claim.over === last.target) restoreFlyLabel(label);
}

/** Lets the labels of a hurt fly over its roles and vanish. */
export function playLabelAnimation(labels: readonly FlyLabel[], data: HurtData): void {
  last.heals = data.hp > 0;
  // Affixes fly over their bearer, and a miss has no number.
  const target = data.targetRole?.transform;
  if (target && data.mowangArmId === undefined && data.hp !== 0) {
    last.target = target;
    last.falls = falls(data);
    last.kept = hasBossBar(target) || isQuiet(data) ? KEPT : 1;
    FlyTimeline.running.walk(makeWay);
    if (last.falls) flyLabels.walk(forget);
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
    label.claim.isSuffered = label instanceof FlyNumber && kindOf(data) === 'suffered';
    if (label instanceof FlyNumber) flyNumber(label, sprite, data, labels);
    else if (isIdle(label, data)) restoreFlyLabel(label);
    else
      flyWord(label, isOwn(role!) ? WORDS.own : WORDS.foes, label instanceof FlyAffixes ? AFFIXES : SAYING);
  }
}

/**
 * Strangers name their devil arms all the time, and nobody reads it. Nor does it matter that somebody who falls was
 * stunned: the word would hang over nobody.
 */
function isIdle(label: FlyLabel, data: HurtData): boolean {
  if (label instanceof FlyAffixes) return isStranger(data.fromRole!.entity);
  return data.hp < 0 && !data.deathBlow && falls(data);
}

/** Those whom the same blow hits get their numbers right after each other. */
function sizeNow({ targets }: HurtData): Size {
  if (battlefield.kind.numbers === 'small') return IN_DUEL;
  const count = flyLabels.size + 4 * Math.max(0, targets.length - 1);
  return SIZES.find(({ upTo }) => count <= upTo)!.size;
}

/** Few labels fly, and none in a duel. */
const isQuiet = (data: HurtData): boolean => sizeNow(data) === SIZES[0].size;

/** Nobody reads what is added to a last blow, nor in a crowd, a duel or before a boss. */
const isCalm = (data: HurtData): boolean =>
  !falls(data) &&
  battlefield.kind.numbers === 'all' &&
  !hasBossBar(data.targetRole!.transform) &&
  !hasBossBar(data.fromRole!.transform) &&
  isQuiet(data);

function flyNumber(label: FlyNumber, sprite: StageNode, data: HurtData, labels: readonly FlyLabel[]): void {
  if (label.isBonus) {
    label.isBonus = false;
    return flyBonus(label, labels[0], data);
  }
  const next = labels[1];
  last.hasBonus = isCalm(data) && next instanceof FlyNumber && next.isBonus;
  const bonus = last.hasBonus ? next.width * bonusOf(data).settled + BONUS_GAP : 0;
  const jump = jumpFor(data, sprite);
  let isFaint = isEcho(label, data);
  if (hasBossBar(sprite)) {
    placeAtBoss(label, sprite, jump.settled, bonus);
  } else {
    const hasRoom = findRoom(label, bodyOf(sprite), searchesFor(data), jump.settled, bonus);
    isFaint ||= !hasRoom && isMisplaced(label, data);
  }
  FlyTimeline.running.walk(leavePlace);
  label.scale = jump.settled;
  FlyTimeline.play(label, jump.ways, isFaint ? FAINT : 1);
}

/** Every hurt shows, though the number may hide a bar, or seem to tell of one of the player's heroes. */
const isMisplaced = (label: FlyNumber, { targetRole }: HurtData): boolean =>
  liesOnBar(label) || (!isOwn(targetRole!) && liesOnTeam(label));

/** On one line with its number it reads as a part of it, and leaves with it. */
function flyBonus(label: FlyNumber, number: FlyLabel, data: HurtData): void {
  if (!last.hasBonus || !flyLabels.has(number)) return restoreFlyLabel(label);
  Object.assign(label.claim, number.claim);
  const { settled, ways } = bonusOf(data);
  label.moveTo(number.claim.x + number.claim.reach - (label.width * settled) / 2, number.y);
  FlyTimeline.play(label, ways, number.alpha);
}

function searchesFor(data: HurtData): readonly Search[] {
  if (!isOwn(data.targetRole!)) return falls(data) ? NUMBERS.foes.last : NUMBERS.foes.other;
  if (falls(data)) return NUMBERS.own.last;
  return kindOf(data) === 'suffered' ? NUMBERS.own.suffered : NUMBERS.own.other;
}

function jumpFor(data: HurtData, sprite: StageNode): Jump {
  const kind = kindOf(data);
  if (falls(data)) return LAST;
  if (kind === 'suffered') return SUFFERED;
  return (hasBossBar(sprite) ? OF_BOSS : sizeNow(data))[kind];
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

const move = (timeline: FlyTimeline): void => guard(timeline, timeline.move);

// In each frame labels first go to where they are due. Each later step sees what those before it have done.
clock.onMove(() => {
  FlyTimeline.running.walk(move);
  if (battlefield.map) FlyTimeline.running.walk(keepFromPanels);
  flyLabels.walk(tryAgain);
  FlyTimeline.running.walk(keepApart);
  FlyTimeline.running.walk(stayOnHero);
});
