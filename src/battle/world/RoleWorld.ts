import { BaseWorld } from '../../core/ecs/BaseWorld';
import type { Entity } from '../../core/ecs/Entity';
import { CpType, EGroup, EType, RoleType, WorldEvent } from '../../defs/enums/world';

type Id = number | string;

/** Identifies the player or monster behind an entity; controllers may add fields. */
export interface EntityInfo {
  id: Id;
  type?: RoleType;
}

const NAMED: readonly EType[] = [EType.hero, EType.boss, EType.monster];

const infoOf = (entity: Entity) => entity.get<EntityInfo>('info');
/** Some ids come as numbers, some as their text. */
const isSame = (a: Id | undefined, b: Id | undefined) => String(a) === String(b);

/**
 * The part of the `World` that its own systems and components use: its events and who is where. They import
 * this one, because `World` imports them all.
 */
export class RoleWorld extends BaseWorld {
  /** Set by `World.create`. */
  static instance: RoleWorld;

  static readonly evt_role_die = WorldEvent.evt_role_die;
  static readonly evt_role_remove = WorldEvent.evt_role_remove;
  static readonly evt_empty_self = WorldEvent.evt_empty_self;
  static readonly evt_empty_enemy = WorldEvent.evt_empty_enemy;
  static readonly evt_empty_loot = WorldEvent.evt_empty_loot;
  static readonly evt_change_main_role = WorldEvent.evt_change_main_role;
  static readonly evt_change_boss_target = WorldEvent.evt_change_boss_target;
  static readonly evt_sync_battle_hurt = WorldEvent.evt_sync_battle_hurt;

  getMainRole(): Entity | undefined {
    return this.findEntityByGroup(EGroup.main, (entity) => entity.type === EType.hero);
  }

  /** The role of a monster by its id, or of a player by id and hero. */
  getEntityByIds(id: Id, heroId?: Id): Entity | undefined {
    return this.findEntityByType(undefined, (entity) => {
      const info = infoOf(entity);
      if (!info || !isSame(info.id, id) || !entity.getComponent(CpType.Role)) return false;
      const isPlayer = info.type !== RoleType.monster && info.type !== RoleType.gather;
      return !isPlayer || isSame(entity.get('heroId'), heroId);
    });
  }

  /** All roles of a monster's or a player's id. */
  getEntitiesById(id: Id): Entity[] {
    return this.findEntitiesByType(NAMED, (entity) => isSame(infoOf(entity)?.id, id));
  }

  /** Without `heroId`, finds the first entity of that id and type. */
  getEntityByIdType(id: Id, heroId: Id | undefined, type: EType | readonly EType[]): Entity | undefined {
    return this.findEntityByType(
      type,
      (entity) => isSame(infoOf(entity)?.id, id) && (!heroId || isSame(entity.get('heroId'), heroId)),
    );
  }
}
