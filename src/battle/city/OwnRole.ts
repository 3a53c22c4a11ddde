/*
 * Keeps the player's own role in the city and tells the others where it moves. The method appear
 * swaps the old main role for a new one and listens to its moves, which onMoveDone sends on
 * through syncPos. The other methods go through entity, which hides a destroyed role, so they do
 * nothing or give a neutral answer while there is none. What leave stores is what lastPlace reads
 * on the next visit.
 */
import type { Point } from '../../platform/node/geometry';
import { localStore } from '../../core/base/localStore';
import type { Entity } from '../../core/ecs/Entity';
import { LocalKeys } from '../../defs/consts/storage';
import { CpType, Direction, EntityEvent, RoleType } from '../../defs/enums/world';
import type { Position } from '../../defs/protocol/battleMessages';
import { getArmIdCloth } from '../../rules/player';
import { BattleMgr } from '../BattleMgr';
import { type Look, lookOfCloth } from '../looks';
import { createEnterEffect } from '../field/arrival';
import { CNameRender } from '../world/bars/CNameRender';
import { distance } from '../world/geometry';
import type { HeroEntity } from '../../model/hero/record/HeroEntity';
import type { CMovement } from '../world/move/CMovement';
import type { CRole } from '../world/role/CRole';
import { World } from '../world/World';
import { pathOf, walkTo } from './walking';

/**
 * Where he starts as long as no place has been stored.
 */
const GATE = { x: 560, y: 2300 };
/** Avatars of costumes begin with the number of the job. */
const COSTUMES = 100;

interface Step extends Point {
  aspect: Direction;
}

/**
 * Finds the hero whose job is the avatar itself or its part above the last two digits: 1203 looks
 * for job 1203 or 12. Without a match the first of the fightList stands in, and an empty list
 * gives undefined.
 */
function heroOf(avatar: number): HeroEntity | undefined {
  const { fightList } = BattleMgr;
  const jobs = [avatar, Math.floor(avatar / COSTUMES)];
  return fightList.find(({ job }) => jobs.includes(job)) ?? fightList[0];
}

const clothOf = (avatar: number) =>
  getArmIdCloth(avatar, BattleMgr.heroSkin as Parameters<typeof getArmIdCloth>[1]);

/** Where he was when he left. */
export const lastPlace = (): Point => localStore.get<Point>(LocalKeys.cityPos) ?? GATE;

/** The player in the city. Others see where he goes. */
export class OwnRole {
  private role: Entity | undefined;

  get entity(): Entity | undefined {
    return this.role?.destroyed ? undefined : this.role;
  }

  get look(): Look {
    return lookOfCloth(clothOf(BattleMgr.userIco));
  }

  /** Appears, or changes in place. */
  appear(place?: Readonly<Point>, avatar = BattleMgr.userIco): void {
    const { x, y } = place ?? lastPlace();
    const world = World.instance;
    const old = world.getMainRole();
    // Must happen while this.role is still the old one; afterwards its listener could no longer be
    // reached.
    this.stopTelling();
    if (old) world.removeEntity(old);
    const hero = heroOf(avatar);
    // The old role is already off the map here, so an empty fightList leaves the city without a
    // main role.
    if (!hero) return;
    const role = world.createMainRole(hero, { x, y }, clothOf(avatar));
    this.role = role;
    pathOf(role);
    world.createNameView(role, CNameRender.main);
    role.on(EntityEvent.move, this.onMoveDone, this);
    createEnterEffect([role]);
  }

  /** Keeps the place for the next visit. */
  leave(): void {
    const sprite = this.entity?.transform;
    // Without a living role the place stored earlier stays as it is.
    if (sprite) localStore.set(LocalKeys.cityPos, { x: sprite.x, y: sprite.y });
    this.stopTelling();
    this.role = undefined;
  }

  private stopTelling(): void {
    // Goes to the field and not to entity, so the listener also comes off a role that has been
    // destroyed.
    this.role?.off(EntityEvent.move, this.onMoveDone, this);
  }

  private onMoveDone(_role: Entity, { x, y, aspect }: Step): void {
    // Sends whole pixels: 559.6 becomes 560.
    const posArr = [{ x: Math.round(x), y: Math.round(y), dir: aspect, id: this.heroId }];
    BattleMgr.battleEntity.syncPos({ id: BattleMgr.userId, type: RoleType.player, posArr });
  }

  private get heroId(): number {
    return this.role?.getComponent<CRole>(CpType.Role)?.heroInfo?.id ?? 0;
  }

  /** Where he stands, for the others. */
  get positions(): Position[] {
    const sprite = this.entity?.transform;
    // Unlike onMoveDone this does not round, and he is always reported as facing up.
    return sprite ? [{ x: sprite.x, y: sprite.y, dir: Direction.up, id: this.heroId }] : [];
  }

  /** Pixels to a place; endless without a role. */
  distanceTo(place: Readonly<Point>): number {
    const sprite = this.entity?.transform;
    // Infinity fails a test such as "within reach", so callers need no check of their own for a
    // missing role.
    return sprite ? distance(sprite, place) : Infinity;
  }

  walkTo(goal: Readonly<Point>): void {
    const role = this.entity;
    const ai = role?.getComponent(CpType.AI);
    // Done at each walk, because appear may have brought a new role since the last one.
    if (ai) ai.enable = false;
    // This is the function from walking, not a call of this method.
    if (role) walkTo(role, goal);
  }

  /** Goes through whatever stands in the way, and leaves the path that it was on. */
  goStraight({ x, y }: Readonly<Point>): void {
    const role = this.entity;
    if (!role) return;
    // Townsfolk compares this path with the one it started, so clearing it also ends a visit that
    // is under way.
    pathOf(role).path = undefined;
    role.getComponent<CMovement>(CpType.Movement)?.pos(x, y);
  }
}
