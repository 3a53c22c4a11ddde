import type { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType, MoveEvent } from '../../../defs/enums/world';
import { type Tween, tween } from '../../../platform/clock/Tween';
import type { Point } from '../../../platform/node/geometry';
import { closedAbove } from '../bars/headerEnd';
import { type BattleMap, battlefield } from '../battlefield';
import { distance } from '../geometry';
import { RoleWorld } from '../RoleWorld';
import { CCenterCam } from './CCenterCam';

/** Pixels per millisecond. */
const PAN_SPEED = 0.8;

/** Moves the view of the map with the entity that carries the camera. */
export class SCenterCam extends System<CCenterCam> {
  /** The point that a pan shows. */
  private static readonly point = { x: 0, y: 0 };
  private static pan: Tween | undefined;

  constructor() {
    super(CpType.CenterCam, 0);
  }

  /** Centres the view on a point; `needCheck` keeps it on the map. */
  static updateViewPosition(map: BattleMap, pos: Readonly<Point>, needCheck: boolean): void {
    let x = (pos.x - map.viewPortWidth / 2) / map.scale;
    let y = (pos.y - map.viewPortHeight / 2) / map.scale;
    if (needCheck) {
      x = Math.min(Math.max(x, 0), map.width - map.viewPortWidth);
      // Roles at the lower edge stay in the middle of the view, and at the upper edge clear of what is closed there.
      y = Math.min(Math.max(y, -closedAbove()), map.height);
    }
    map.moveViewPort(x, y);
  }

  /** Hands the camera over. */
  static swapTarget(from: Entity | undefined, to: Entity | undefined): void {
    const camera = from?.getComponent<CCenterCam>(CpType.CenterCam);
    if (!camera || !to) return;
    const mapView = camera.map;
    from!.removeComponent(camera);
    to.addComponent(new CCenterCam({ mapView }, to));
  }

  /**
   * Pans over the map and back if wanted, with all cameras off. A new pan ends the one before without a
   * word. Answers how many milliseconds it takes.
   */
  static moveTo(
    from: Readonly<Point>,
    to: Readonly<Point>,
    speed = PAN_SPEED,
    needBack = false,
    complete?: () => void,
  ): number {
    const { point } = SCenterCam;
    const start = { x: from.x, y: from.y };
    const end = { x: to.x, y: to.y };
    const ms = distance(start, end) / speed;
    switchCameras(false);
    SCenterCam.pan?.stop();
    Object.assign(point, start);
    SCenterCam.pan = tween(point, end, {
      ms,
      step: () => battlefield.map && SCenterCam.updateViewPosition(battlefield.map, point, false),
      done: () => {
        SCenterCam.pan = undefined;
        if (needBack) {
          SCenterCam.moveTo(end, start, speed, false, complete);
          return;
        }
        switchCameras(true);
        complete?.();
      },
    });
    return needBack ? ms * 2 : ms;
  }

  override execute(camera: CCenterCam): void {
    if (camera.transform) SCenterCam.updateViewPosition(camera.map, camera.transform, true);
  }

  override onNotify(from: Component, event: unknown): void {
    if (event !== MoveEvent.update || from.type !== CpType.Movement) return;
    const camera = from.entity!.getComponent<CCenterCam>(CpType.CenterCam);
    if (camera?.enable) this.execute(camera);
  }
}

function switchCameras(on: boolean): void {
  for (const camera of RoleWorld.instance.findCompsByCompType(CpType.CenterCam)) camera.enable = on;
}
