import { System } from '../../../core/ecs/System';
import { CpType, FollowEvent, type FollowWay } from '../../../defs/enums/world';
import { random } from '../../../platform/clock/random';
import { angleOf, distance } from '../geometry';
import type { RoleSprite } from '../render/RoleSprite';
import type { CFollow } from './CFollow';
import type { CMovement } from './CMovement';

type Behaviour = (follower: CFollow, leader: RoleSprite) => void;

/** Radians between the heroes of a team, to one side and the other in turn. */
const SPREAD = 0.05;
/** An angel keeps at least this far above its hero. */
const ANGEL_HEIGHT = 40;

/** Sends followers that are too near or too far to a new place at their leader. */
export class SFollow extends System<CFollow> {
  constructor() {
    super(CpType.Follow, 5);
  }

  override execute(follower: CFollow, delta: number): boolean {
    const { target: leader, transform: sprite } = follower;
    if (!leader || leader.destroyed || !sprite) return true;
    follower.curDuration += delta;
    if (follower.curDuration < follower.duration) return true;
    follower.curDuration = 0;
    const gap = distance(leader, sprite);
    if (gap > follower.maxDistance || gap < follower.minDistance) {
      (this as Partial<Record<FollowWay, Behaviour>>)[follower.way]?.(follower, leader);
    }
    return true;
  }

  /** A hero goes to its place in the team. */
  followAsFriend(follower: CFollow, leader: RoleSprite): void {
    const place = follower.posIndex + 1;
    const aside = place % 2 === 0 ? SPREAD * place : -SPREAD * place;
    const angle = angleOf(leader.aspect ?? 0, follower.isForward) + aside;
    const radius = follower.maxDistance - 10;
    send(follower, leader.x + radius * Math.sin(angle), leader.y + radius * Math.cos(angle));
  }

  followAsPet(follower: CFollow, leader: RoleSprite): void {
    const { maxDistance: most } = follower;
    const x = leader.x + random.whole(-most, most);
    send(follower, x, leader.y + random.whole(-most, most));
  }

  followForFake(follower: CFollow, leader: RoleSprite): void {
    send(follower, leader.x + follower.maxDistance, leader.y + follower.maxDistance);
  }

  /** Angels have no state that could answer a notice, so they are moved at once. */
  followAsAngel(follower: CFollow, leader: RoleSprite): void {
    const { maxDistance: most } = follower;
    const movement = follower.entity!.getComponent<CMovement>(CpType.Movement);
    const x = leader.x - random.whole(0, most);
    movement?.pos(x, leader.y - random.whole(ANGEL_HEIGHT, most));
  }
}

function send(follower: CFollow, x: number, y: number): void {
  System.broadcast(follower, FollowEvent.move, { x, y });
}
