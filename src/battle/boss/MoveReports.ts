import type { Entity } from '../../core/ecs/Entity';
import { type Direction, EntityEvent, EType, RoleType } from '../../defs/enums/world';
import type { Position, PosMessage } from '../../defs/protocol/battleMessages';
import type { Point } from '../../platform/node/geometry';
import { distance } from '../world/geometry';
import { infoOf } from './roles';

/** Pixels after which a move is reported, and after which one with a turn is. */
const REPORTS_MOVE_AFTER = 180;
const REPORTS_TURN_AFTER = 120;

/** Tells the battle service where roles go, but only now and then. */
export class MoveReports {
  private readonly send: (message: PosMessage) => void;
  /** The roles that are watched, each with its last reported place. */
  private readonly roles = new Map<Entity, Position | undefined>();

  constructor(send: (message: PosMessage) => void) {
    this.send = send;
  }

  watch(role: Entity): void {
    for (const old of this.roles.keys()) if (old.destroyed) this.roles.delete(old);
    if (!this.roles.has(role)) this.roles.set(role, undefined);
    role.on(EntityEvent.move, this.onMoveDone, this);
  }

  unwatch(role: Entity): void {
    this.roles.delete(role);
    role.off(EntityEvent.move, this.onMoveDone, this);
  }

  stop(): void {
    for (const role of this.roles.keys()) this.unwatch(role);
  }

  private onMoveDone(role: Entity, { x, y, aspect: dir }: Point & { aspect?: Direction }): void {
    const info = infoOf(role);
    if (!info) return;
    const isHero = role.type === EType.hero;
    const place = {
      id: isHero ? role.get<number>('heroId')! : info.id,
      x: Math.round(x),
      y: Math.round(y),
      dir,
    };
    const last = this.roles.get(role);
    if (last && distance(last, place) <= (last.dir === dir ? REPORTS_MOVE_AFTER : REPORTS_TURN_AFTER)) return;
    this.roles.set(role, place);
    if (last) this.send({ id: info.id, type: isHero ? RoleType.player : RoleType.monster, posArr: [place] });
  }
}
