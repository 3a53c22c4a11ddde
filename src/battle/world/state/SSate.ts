/*
 * Turns what the components of a role report into changes of its CState, and imposes an accepted
 * state on picture, movement, path and life. A notice enters through onNotify, goes to the handler
 * for its sender, and most handlers then assign state.state. The setter in CState may refuse. If
 * it accepts a main state, it calls SSate.update at once, so the effects have happened before the
 * assignment returns. Setting a sub-state or clearing one does not lead to that call. The flags
 * themselves live in CState, and this class keeps no record of a role.
 */
import type { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import {
  Action,
  CpType,
  type Direction,
  EGroup,
  EntityEvent,
  MoveEvent,
  PathEvent,
  PickEvent,
  RoleEvent,
  State,
} from '../../../defs/enums/world';
import type { Point } from '../../../platform/node/geometry';
import { OWN } from '../../../defs/consts/world';
import { SFight } from '../fight/SFight';
import type { CMovement } from '../move/CMovement';
import type { CPath } from '../path/CPath';
import { SPathFinder } from '../path/SPathFinder';
import type { CAnimRender } from '../render/CAnimRender';
import type { Aspect } from '../render/SAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import type { CRole } from '../role/CRole';
import { SRole } from '../role/SRole';
import { RoleWorld } from '../RoleWorld';
import type { CState } from './CState';
import { hideStars, showStars } from './stars';

/** The picture of each main state; the others leave it as it is. */
const ACTIONS = [
  { main: State.idle, action: Action.idle },
  { main: State.run, action: Action.run },
  { main: State.attack, action: Action.attack },
  { main: State.magic, action: Action.magic },
  { main: State.die, action: Action.die },
] as const;

/** How much is seen of a role behind a roof or a tree. */
const BEHIND = 0.7;

const movementOf = (entity: Entity) => entity.getComponent<CMovement>(CpType.Movement);

/**
 * Also true for a running role that has no movement component, since undefined counts as not under
 * way.
 */
const runsOnTheSpot = (state: CState): boolean =>
  state.isInState(State.run) && !movementOf(state.entity!)?.isUnderWay;

/**
 * Turns the notices of all systems into states of the role, and states into what the role does. It acts at
 * once and never on the frame.
 */
export class SSate extends System<CState> {
  constructor() {
    super(CpType.State, -2);
    this.runable = false;
  }

  /** Brings picture, movement, path and role in line with the state. */
  static update(state: CState): void {
    SSate.updateAnimRender(state);
    SSate.udpateMovement(state);
    SSate.updatePath(state);
    // The role comes last because done takes the entity out of the world, and the steps above
    // still work on its components. An entity without a CRole is not removed by done.
    if (state.entity?.getComponent(CpType.Role)) SSate.updateRole(state);
  }

  /**
   * The aspect is passed on even if no action fits. In hitted or done, no entry of ACTIONS matches
   * and the picture keeps its action.
   */
  static updateAnimRender(state: CState): void {
    const render = state.entity?.getComponent<CAnimRender>(CpType.AnimRender);
    if (!render) return;
    render.aspect = state.aspect;
    for (const { main, action } of ACTIONS) {
      if (!state.isInState(main)) continue;
      render.action = action;
      return;
    }
  }

  /**
   * Takes the goal away from a role that neither runs nor follows a path. When a blow interrupts a
   * path, pathing is still set here because updatePath comes later, so the goal survives this step
   * and the next MoveEvent.pro drops it.
   */
  static udpateMovement(state: CState): void {
    if (state.entity && !state.isInState(State.run, State.pathing)) movementOf(state.entity)?.pos(null, null);
  }

  /**
   * Gives up the path once the role does something other than run or stand. For example run and
   * pathing, then attack: the setter leaves pathing set, and it is cleared here together with the
   * path.
   */
  static updatePath(state: CState): void {
    const path = state.entity?.getComponent<CPath>(CpType.Path);
    if (!path || !state.isInState(State.pathing) || state.isInState(State.run, State.idle)) return;
    state.clearState(State.pathing);
    path.path = undefined;
  }

  /**
   * Death takes two steps: die only deactivates the entity, so that its last action can play, and
   * done, which follows when that action ends, removes it.
   */
  static updateRole(state: CState): void {
    const entity = state.entity!;
    if (state.isInState(State.done)) SSate.remove(entity);
    else if (state.isInState(State.die)) entity.actived = false;
  }

  /**
   * The order matters. A main hero is replaced while he is still in the world, and his info is
   * read before he goes. The groups are searched after the removal, so that the one who leaves
   * does not count. If both sides are empty, only evt_empty_self is sent.
   */
  private static remove(entity: Entity): void {
    const world = RoleWorld.instance;
    if (entity.group === EGroup.main) SRole.changeMainRole(entity);
    const info = entity.get('info');
    world.removeEntity(entity);
    world.emit(RoleWorld.evt_role_remove, info);
    if (!world.findEntityByGroup(OWN)) world.emit(RoleWorld.evt_empty_self);
    else if (!world.findEntityByGroup(EGroup.enemy)) world.emit(RoleWorld.evt_empty_enemy);
  }

  override execute(state: CState): void {
    SSate.update(state);
  }

  /**
   * The meaning of a, b and c depends on the sender: an aspect for movement, a point for loot and
   * following, and values that differ by event for a role. Notices from an entity without a CState
   * are dropped, as are those from kinds not listed.
   */
  override onNotify(from: Component, event: unknown, a: unknown, b: unknown, c: unknown): void {
    const state = from.entity!.getComponent<CState>(CpType.State);
    if (!state) return;
    switch (from.type) {
      case CpType.AnimRender:
        return this.handlerAnimRender(state, event as Action);
      case CpType.Movement:
        return this.handlerMovement(state, from as CMovement, event as MoveEvent, a as Aspect['aspect']);
      case CpType.Path:
        return this.handlerPath(state, from as CPath, event as PathEvent);
      case CpType.Role:
        return this.handlerRole(state, from as CRole, event as RoleEvent, a, b, c);
      case CpType.Fight:
        return this.handlerFight(state, from);
      case CpType.PickLoot:
        return this.handlerPickLoot(state, event as PickEvent, a as Point);
      case CpType.Follow:
        return this.goTo(state, a as Point);
    }
  }

  /** A single action is over. */
  private handlerAnimRender(state: CState, action: Action): void {
    // The end of the dying action leads to done, and through updateRole to the removal of the
    // entity.
    if (action === Action.die) {
      state.state = State.done;
    } else if (action === Action.attack || action === Action.magic || action === Action.hitted) {
      // These must go first, because CState refuses idle while attack or magic is set. During a
      // stun idle is refused as well, so the role is left without a main state until anti_stun
      // mends it.
      state.clearState(State.attack, State.magic, State.hitted);
      state.state = State.idle;
    }
  }

  private handlerMovement(
    state: CState,
    movement: CMovement,
    event: MoveEvent,
    aspect: Aspect['aspect'],
  ): void {
    switch (event) {
      case MoveEvent.pro:
        // A role that has begun to strike, or is dying, may still have a goal. It is halted here
        // instead of being turned back into a runner.
        if (!state.isInState(State.run, State.idle)) return movement.pos(null, null);
        state.aspect = aspect;
        state.state = State.run;
        state.entity?.emit(EntityEvent.move, state.entity, {
          aspect,
          x: movement.x,
          y: movement.y,
        });
        return;
      case MoveEvent.skip:
        // Idle is refused while pathing is set, so a walk that is broken off has to forget the
        // path first.
        state.clearState(State.pathing, State.following);
        state.state = State.idle;
        return;
      case MoveEvent.end:
        // Pathing stays on purpose: with run and pathing set, the idle below is refused, and the
        // role keeps running between two points of its path. Without pathing it comes to a stand.
        state.clearState(State.following);
        state.state = State.idle;
    }
  }

  private handlerPath(state: CState, path: CPath, event: PathEvent): void {
    const movement = movementOf(state.entity!);
    if (event === PathEvent.end || event === PathEvent.skip) {
      // Cleared before idle is asked for, which would otherwise be refused. A skipped path leaves
      // the main state as it is and just takes away the goal.
      state.clearState(State.pathing);
      if (event === PathEvent.end) state.state = State.idle;
      movement?.pos(null, null);
      return;
    }
    if (event === PathEvent.start) state.state = State.pathing;
    const { point, transform } = path;
    if (!point) return;
    if (transform) transform.alpha = point.alphable ? BEHIND : 1;
    // Points of a path count in cells and a movement in map units, hence the factors.
    movement?.pos(point.x * SPathFinder.CellW, point.y * SPathFinder.CellH);
  }

  private handlerRole(
    state: CState,
    role: CRole,
    event: RoleEvent,
    a: unknown,
    b: unknown,
    c: unknown,
  ): void {
    const entity = state.entity!;
    const sprite = entity.transform as RoleSprite | undefined;
    switch (event) {
      case RoleEvent.die:
        RoleWorld.instance.emit(RoleWorld.evt_role_die, entity);
        // Looked at after the event, so a listener that has made the entity a ghost or destroyed
        // it is respected. Such a role drops no loot and does not enter die.
        if (entity.ghost || entity.destroyed) return;
        if (sprite) hideStars(sprite);
        SRole.dropLoots(role);
        state.state = State.die;
        return;
      case RoleEvent.revive:
        role.hp = a as number;
        SFight.showRevive(role, role.hp);
        return;
      case RoleEvent.attack:
        // Turned before the state changes, so that update hands the new aspect to the picture
        // along with the action. An aspect of -1 keeps the present one.
        state.aspect = b as Direction | -1;
        state.state = a as State;
        if (sprite) sprite.interval *= c as number;
        return;
      case RoleEvent.stun:
        state.state = State.stun;
        if (!sprite) return;
        // Stun is a sub-state and does not run SSate.update, so the picture is frozen here
        // directly.
        sprite.frozen = true;
        showStars(sprite);
        return;
      case RoleEvent.anti_stun:
        if (!state.isInState(State.stun)) return;
        // Has to precede the idle below, since a stunned role accepts nothing but die and done.
        state.clearState(State.stun);
        if (sprite) {
          sprite.frozen = false;
          hideStars(sprite);
        }
        // An action or a walk that ended meanwhile could not lead back to standing.
        if (!state.isInMainState || runsOnTheSpot(state)) state.state = State.idle;
    }
  }

  /** A role that is busy drops the skill that it was about to cast. */
  private handlerFight(state: CState, fight: Component): void {
    if (!state.isInState(State.run, State.idle)) fight.dirty = false;
  }

  private handlerPickLoot(state: CState, event: PickEvent, loot: Point): void {
    if (event === PickEvent.end) RoleWorld.instance.emit(RoleWorld.evt_empty_loot);
    else this.goTo(state, loot);
  }

  /**
   * Sets just the goal. The role enters run when the movement reports its first step.
   */
  private goTo(state: CState, { x, y }: Point): void {
    movementOf(state.entity!)?.pos(x, y);
  }
}
