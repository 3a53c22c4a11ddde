import { clock } from '../../../platform/clock/Clock';
import type { StageNode } from '../../../platform/node/StageNode';
import { battlefield } from '../battlefield';
import { drawnX, drawnY } from '../render/RoleSprite';
import { isOwn } from '../role/sideOf';
import { RoleWorld } from '../RoleWorld';
import { flyLabels, FlyNumber, type FlyLabel } from './flyLabels';
import { FlyTimeline } from './FlyTimeline';
import type { HurtData } from './HurtData';
import { hasBossBar } from './placeAtBoss';

/** A blow at a whole wave tells so many times how hard it was. Over the others the same number is faint. */
const PLAINLY = 3;
export const FAINT = 0.5;

const isAtWave = ({ targetRole, targets }: HurtData): boolean =>
  targets.length > PLAINLY &&
  battlefield.kind.hasWaves &&
  !isOwn(targetRole!) &&
  !hasBossBar(targetRole!.transform);

/** Whether a blow of the player's team hits somebody beside others who are nearer to his leader. */
export function isOneOfMany(data: HurtData): boolean {
  const sprite = data.targetRole!.transform;
  const leader = RoleWorld.instance.getMainRole()?.transform;
  if (!sprite || !leader || !isAtWave(data)) return false;
  const way = drawnGap(sprite, leader);
  let nearer = 0;
  for (const { transform: other } of data.targets) if (other && drawnGap(other, leader) < way) nearer++;
  return nearer >= PLAINLY;
}

function drawnGap(one: StageNode, other: StageNode): number {
  const x = drawnX(one) - drawnX(other);
  const y = drawnY(one) - drawnY(other);
  return Math.sqrt(x * x + y * y);
}

/** The number that begins to fly. */
let newest: FlyNumber;

const saysTheSame = (label: FlyLabel): boolean =>
  label !== newest &&
  label instanceof FlyNumber &&
  label.claim.struckAt === clock.now &&
  label.text === newest.text;

/** For the labels in use: whether one of the nearest has the same number. */
const isEchoed = (label: FlyLabel): boolean => label.claim.isNearest && saysTheSame(label);

/** For the timelines: the others may have had theirs before. */
function fadeEcho(timeline: FlyTimeline): void {
  const label = timeline.label!;
  if (!label.claim.isNearest && saysTheSame(label)) timeline.fade(FAINT);
}

/** Whether the same blow writes the same number nearer to the player's leader. */
export function isEcho(number: FlyNumber, data: HurtData): boolean {
  if (!isAtWave(data)) return false;
  newest = number;
  number.claim.struckAt = clock.now;
  number.claim.isNearest = !isOneOfMany(data);
  if (!number.claim.isNearest) return flyLabels.walk(isEchoed);
  FlyTimeline.running.walk(fadeEcho);
  return false;
}
