import { random } from '../../../platform/clock/random';
import type { StageNode } from '../../../platform/node/StageNode';
import { System } from '../../../core/ecs/System';
import { EGroup, RoleEvent } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { drawnTop, drawnX } from '../render/RoleSprite';
import { facingTo } from '../render/SAnimRender';
import type { CRole } from '../role/CRole';
import {
  createFlyLabel,
  FlyAffixes,
  type FlyLabel,
  FlyNumber,
  FlyPicture,
  restoreFlyLabel,
} from './flyLabels';
import { type Course, course, FlyTimeline } from './FlyTimeline';
import { findRoom } from './findRoom';
import { HurtData } from './HurtData';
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

const isOwn = ({ entity }: CRole): boolean =>
  entity!.group === EGroup.main || entity!.group === EGroup.friend;

/** Sides whose numbers follow each other fight each other. */
const isFoe = (one: CRole, other: CRole): boolean => Math.abs(one.entity!.group - other.entity!.group) === 1;

/** How a number jumps up, settles and fades. */
interface Jump {
  readonly settled: number;
  readonly ways: Course;
}

const jumpOf = (high: number, settled: number, pause: number, fading: number): Jump => ({
  settled,
  ways: course(
    { scale: high, ms: 80 },
    { rise: 10, scale: settled, alpha: 1, ms: 200, pause },
    { rise: 20, alpha: 0.4, ms: fading },
  ),
});

/** Where teams of heroes hit each other, everybody has numbers over him, which must not hide the fight. */
const SMALL = 0.72;

const jumpsOf = (size: number) => ({
  plain: jumpOf(1.3 * size, size, 50, 300),
  critical: jumpOf(1.7 * size, 1.35 * size, 50, 600),
  dodged: jumpOf(1.2 * size, size, 0, 300),
});
const JUMPS = { usual: jumpsOf(1), small: jumpsOf(SMALL) };
/** Words are smaller than numbers, but can still be read. */
const WORD_SIZE = { usual: 0.75, small: 0.65 };
const AFFIX_SIZE = 0.65;
const wordOf = (size: number): Course =>
  course({ scale: size / 0.75, ms: 150 }, { scale: size, ms: 100 }, { rise: 30, ms: 300, pause: 100 });
const WORDS = { usual: wordOf(WORD_SIZE.usual), small: wordOf(WORD_SIZE.small) };
const AFFIXES = course(
  { scale: 0.85, ms: 150 },
  { scale: AFFIX_SIZE, ms: 100 },
  { rise: 30, ms: 400, pause: 300 },
);
/** From a head up to the first number: the bar lies between them. */
const ABOVE = 44;
/** Words stand over the numbers. */
const WORDS_ABOVE = ABOVE + 34;

/** Lets the labels of a hurt fly over its roles and vanish. */
export function playLabelAnimation(labels: readonly FlyLabel[], data: HurtData): void {
  for (const label of labels) {
    const role = label instanceof FlyAffixes ? data.fromRole : data.targetRole;
    const sprite = role?.transform;
    if (!sprite) {
      restoreFlyLabel(label);
      continue;
    }
    if (sprite.parent) sprite.parent.add(label);
    else battlefield.map?.addChild(label);
    if (label instanceof FlyNumber) flyNumber(label, sprite, data, labels[0]);
    else if (label instanceof FlyPicture) flyWord(label, sprite, data.deathBlow && label === labels.at(-1));
    else flyAffixes(label, sprite);
  }
}

const sizeOfLabels = (): keyof typeof JUMPS =>
  battlefield.isPvp || battlefield.isWarOfGuilds ? 'small' : 'usual';

const side = (): number => (random.next() < 0.5 ? 1 : -1);
const upTo = (most: number): number => random.next() * most;

function flyNumber(label: FlyNumber, sprite: StageNode, data: HurtData, first: FlyLabel): void {
  const { isBonus } = label;
  label.isBonus = false;
  const { dodged, critical, plain } = JUMPS[sizeOfLabels()];
  const jump = data.dodgeAddHp ? dodged : data.crit && !isBonus ? critical : plain;
  // A bonus stands at the shoulder of its number.
  if (isBonus) findRoom(label, first.x + first.width / 2, first.y - 34, jump.settled);
  else findRoom(label, drawnX(sprite) - side() * upTo(30), drawnTop(sprite) - ABOVE, jump.settled);
  FlyTimeline.play(label, jump.ways);
}

function flyWord(label: FlyPicture, sprite: StageNode, isDeathBlow: boolean): void {
  const size = sizeOfLabels();
  scatter(label, sprite, isDeathBlow ? 20 : 0, WORD_SIZE[size]);
  FlyTimeline.play(label, WORDS[size], upTo(66));
}

function flyAffixes(label: FlyAffixes, sprite: StageNode): void {
  scatter(label, sprite, 0, AFFIX_SIZE);
  label.scale = 0.4;
  FlyTimeline.play(label, AFFIXES, upTo(66));
}

/** Puts a label somewhere above a role. */
function scatter(label: FlyLabel, sprite: StageNode, lift: number, scale: number): void {
  const y = drawnTop(sprite) - WORDS_ABOVE - lift - upTo(30);
  findRoom(label, drawnX(sprite) - side() * upTo(60), y, scale);
}

/** Shows that a role lives again. */
export function showRevive(role: CRole, hp: number): void {
  const data = HurtData.get();
  data.fromRole = data.targetRole = role;
  playLabelAnimation([createFlyLabel(0, 'txt_reborn'), createHealing(hp)], data);
  HurtData.restore(data);
}
