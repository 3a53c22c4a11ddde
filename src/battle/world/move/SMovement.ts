import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType, MoveEvent } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { backOut } from '../../../platform/clock/ease';
import { tween } from '../../../platform/clock/Tween';
import { MovingPoint, type Point } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { type BattleMap, battlefield } from '../battlefield';
import { SCenterCam } from '../camera/SCenterCam';
import { distance, getPosByAspect } from '../geometry';
import type { CMovement } from './CMovement';

/** Nobody is thrown nearer than this to the map's edges. */
const EDGE = { start: 75, right: 100, bottom: 150 };

/** Filled anew for every walk. */
const goal = new MovingPoint();

/** Walks the entities to where they were ordered. */
export class SMovement extends System<CMovement> {
  /** A place this near is no move, in pixels. */
  static readonly MinDistance = 5;

  constructor() {
    super(CpType.Movement, 4);
  }

  /** Throws an entity forward or back along its facing; answers where it ends. */
  static pushTo(entity: Entity, range: number, isForward: boolean, speed = 1): Point {
    const sprite = entity.transform!;
    const end = getPosByAspect(sprite, range, isForward);
    if (battlefield.map) keepOn(battlefield.map, end);
    const movement = entity.getComponent<CMovement>(CpType.Movement);
    push(sprite, movement, end, range / (speed || 1), {
      arrived: () => movement && System.broadcast(movement, MoveEvent.update),
    });
    return end;
  }

  /** Throws a sprite to a place, as far as the map reaches; answers where it ends. */
  static pushToPosition(map: BattleMap, sprite: StageNode, x: number, y: number, duration: number): Point {
    const end = { x, y };
    keepOn(map, end);
    const movements = System.getSystem<SMovement>(CpType.Movement)?.components;
    const movement = movements?.find(({ transform }) => transform === sprite);
    // Nobody is told of this move, but the view must not stay behind.
    const camera = movement?.entity?.getComponent(CpType.CenterCam);
    const step = camera && (() => camera.enable && SCenterCam.updateViewPosition(map, sprite, true));
    push(sprite, movement, end, duration, { step });
    return end;
  }

  override execute(movement: CMovement): void {
    const { x, y, transform: sprite } = movement;
    if (x === null || y === null || !sprite) return;
    movement.dropTween();
    goal.x = x;
    goal.y = y;
    const way = distance(sprite, goal);
    if (way <= SMovement.MinDistance) {
      System.broadcast(movement, MoveEvent.skip);
      return;
    }
    const carriesCamera = movement.entity!.getComponent(CpType.CenterCam) !== undefined;
    movement.tween = tween(sprite, goal, {
      ms: way / (movement.speed || 1) / clock.speed,
      done: () => {
        movement.dropTween();
        System.broadcast(movement, MoveEvent.end);
      },
      step: carriesCamera ? () => System.broadcast(movement, MoveEvent.update) : undefined,
    });
  }
}

/** A walk that is under way waits for the push, and goes on from where that ends. */
function push(
  sprite: StageNode,
  movement: CMovement | undefined,
  end: Point,
  ms: number,
  { arrived, step }: { arrived?: () => void; step?: (() => void) | undefined },
): void {
  movement?.tween?.stop();
  movement?.push?.stop();
  const done = (): void => {
    if (movement?.isUnderWay) movement.markDirty();
    arrived?.();
  };
  const thrown = tween(sprite, end, { ms, ease: backOut, done, ...(step && { step }) });
  if (movement) movement.push = thrown;
}

function keepOn(map: BattleMap, point: Point): void {
  point.x = point.x < 0 ? EDGE.start : Math.min(point.x, map.width - EDGE.right);
  point.y = point.y < 0 ? EDGE.start : Math.min(point.y, map.height - EDGE.bottom);
}
