import { random } from '../../../platform/clock/random';
import type { StageNode } from '../../../platform/node/StageNode';
import { System } from '../../../core/ecs/System';
import { EGroup, RoleEvent } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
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
import { FlyTimeline } from './FlyTimeline';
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
  readonly high: number;
  readonly settled: number;
  readonly pause: number;
  readonly fading: number;
}
const PLAIN: Jump = { high: 1.3, settled: 1, pause: 50, fading: 300 };
const CRITICAL: Jump = { high: 1.7, settled: 1.35, pause: 50, fading: 600 };
const DODGED: Jump = { high: 1.2, settled: 1, pause: 0, fading: 300 };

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
    const timeline = FlyTimeline.get(label);
    if (label instanceof FlyNumber) flyNumber(timeline, label, sprite, data, labels[0]);
    else if (label instanceof FlyPicture)
      flyWord(timeline, label, sprite, data.deathBlow && label === labels.at(-1));
    else flyAffixes(timeline, label, sprite);
    timeline.play();
  }
}

const side = (): number => (random.next() < 0.5 ? 1 : -1);
const upTo = (most: number): number => random.next() * most;

function flyNumber(
  timeline: FlyTimeline,
  label: FlyNumber,
  sprite: StageNode,
  data: HurtData,
  first: FlyLabel,
): void {
  const { isBonus } = label;
  label.isBonus = false;
  const jump = data.dodgeAddHp ? DODGED : data.crit && !isBonus ? CRITICAL : PLAIN;
  // A bonus stands at the shoulder of its number.
  if (isBonus) findRoom(label, first.x + first.width / 2, first.y - 34, jump.settled);
  else findRoom(label, sprite.x - side() * upTo(30), sprite.y - 130, jump.settled);
  const { y } = label;
  timeline
    .to({ scale: jump.high }, 80)
    .to({ y: y - 10, scale: jump.settled, alpha: 1 }, 200, jump.pause)
    .to({ y: y - 20, alpha: 0.4 }, jump.fading);
}

function flyWord(timeline: FlyTimeline, label: FlyPicture, sprite: StageNode, isDeathBlow: boolean): void {
  scatter(label, sprite, isDeathBlow ? 20 : 0);
  findRoom(label, label.x, label.y, 1);
  const { y } = label;
  timeline
    .to({ scale: 1.3 }, 150, upTo(66))
    .to({ scale: 1 }, 100)
    .to({ y: y - 30 }, 300, 100);
}

function flyAffixes(timeline: FlyTimeline, label: FlyAffixes, sprite: StageNode): void {
  const y = scatter(label, sprite, 0);
  label.scale = 0.5;
  timeline
    .to({ scale: 1.3 }, 150, upTo(66))
    .to({ scale: 1 }, 100)
    .to({ y: y - 60 }, 400, 300);
}

/** Puts a label somewhere above a role; answers its height. */
function scatter(label: FlyLabel, sprite: StageNode, lift: number): number {
  const away = side() * 100;
  label.moveTo(sprite.x - upTo(away), sprite.y - 160 - upTo(30) - lift - upTo(away));
  return label.y;
}

/** Shows that a role lives again. */
export function showRevive(role: CRole, hp: number): void {
  const data = HurtData.get();
  data.fromRole = data.targetRole = role;
  playLabelAnimation([createFlyLabel(0, 'txt_reborn'), createHealing(hp)], data);
  HurtData.restore(data);
}
