import { BaseWorld } from '../../core/ecs/BaseWorld';
import type { Entity } from '../../core/ecs/Entity';
import { type EType, WorldEvent } from '../../defs/enums/world';
import { registerSystems } from './systems';

/**
 * The world of all fights and walks. It runs its systems with every frame and tells the battle controllers
 * what happens. The makers of roles and teams are members too: each is a function with `this: World`.
 */
export class World extends BaseWorld {
  /** There from `create` on. */
  static instance: World;

  static readonly evt_role_die = WorldEvent.evt_role_die;
  static readonly evt_role_remove = WorldEvent.evt_role_remove;
  static readonly evt_empty_self = WorldEvent.evt_empty_self;
  static readonly evt_empty_enemy = WorldEvent.evt_empty_enemy;
  static readonly evt_empty_loot = WorldEvent.evt_empty_loot;
  static readonly evt_change_main_role = WorldEvent.evt_change_main_role;
  static readonly evt_change_boss_target = WorldEvent.evt_change_boss_target;
  static readonly evt_sync_battle_hurt = WorldEvent.evt_sync_battle_hurt;

  constructor() {
    super();
    registerSystems();
  }

  static create(): World {
    return (World.instance ??= new World());
  }

  override run(): void {}

  stop(): void {}

  /** Empties the world; on the same map the player's own heroes stay. */
  clearMap(_sameMap: boolean): void {}

  enableAI(_enable: boolean): void {}

  enableFollow(_enable: boolean): void {}

  enableSortRoleEntities(_enable: boolean): void {}

  getMainRole(): Entity | undefined {
    return undefined;
  }

  getEntityByIds(_id: number | string, _heroId?: number | string): Entity | undefined {
    return undefined;
  }

  getEntitiesById(_id: number | string): Entity[] {
    return [];
  }

  getEntityByIdType(
    _id: number | string,
    _heroId: number | string | undefined,
    _type: EType | readonly EType[],
  ): Entity | undefined {
    return undefined;
  }
}
