/*
 * Turns a monster row and a place into an entity of the role world: a fighting monster, a boss,
 * somebody to protect or a bystander. The same row is used for each, and what an entity can do
 * depends on the components it gets; type and group then decide how others treat it. The sprite
 * always comes from the same look, placed on the current map, and the scale can be set only once
 * that sprite exists.
 */
import type { PlainRecord } from '../../../core/base/values';
import type { Entity } from '../../../core/ecs/Entity';
import { platform } from '../../../core/bridge/platform';
import { Scale_Num } from '../../../defs/consts/scale';
import { Action, Direction, EGroup, EType, State } from '../../../defs/enums/world';
import type { Row } from '../../../defs/tables/access';
import { t_monster_displayID } from '../../../defs/tables/columns';
import type { Point } from '../../../platform/node/geometry';
import { get_t_monster_moveSpeed, get_t_monster_scale } from '../../../rules/monsters';
import { CMonsterAI } from '../ai/CMonsterAI';
import { battlefield } from '../battlefield';
import { CCenterCam } from '../camera/CCenterCam';
import { CFight } from '../fight/CFight';
import { SFight } from '../fight/SFight';
import { CTargetFind } from '../find/CTargetFind';
import { CMovement } from '../move/CMovement';
import { part } from '../part';
import { type AnimRenderValues, CAnimRender } from '../render/CAnimRender';
import { CRole } from '../role/CRole';
import type { Loot } from '../../../rules/battle';
import { CState, type StateValues } from '../state/CState';
import { RoleWorld } from '../RoleWorld';

type Monster = Row<'t_monster'>;
type Place = Readonly<Point>;

/**
 * Lower than the depth of 5 that createRole gives to heroes.
 */
const BOSS_DEPTH = 3;

/**
 * Options that are left out get their defaults here, except the depth, which stays undefined
 * unless a caller sets it.
 */
const look = (
  monster: Monster,
  { x, y }: Place,
  { aspect = Direction.down, delayDie = 0, fadesIn = false, zOrder }: MonsterOptions,
): PlainRecord & AnimRenderValues => ({
  prefix: 'monster/m',
  id: monster[t_monster_displayID] ?? 0,
  action: Action.idle,
  aspect,
  parent: battlefield.map,
  x,
  y,
  delayDie,
  fadesIn,
  zOrder,
});

export interface MonsterOptions {
  loot?: Loot;
  aspect?: Direction;
  /** Milliseconds by which its death lasts longer. */
  delayDie?: number;
  /** It comes where the player looks already. */
  fadesIn?: boolean;
  zOrder?: number;
}

export function createMonster(monster: Monster, position: Place, options: MonsterOptions = {}): Entity {
  const { x, y } = position;
  const entity = RoleWorld.instance.createEntity();
  // The render component comes first, because it brings the sprite that is scaled at the end.
  entity.addComponent(new CAnimRender(look(monster, position, options), entity));
  // The figure from the rules is for a second and the movement counts in milliseconds: 400 becomes
  // 0.4.
  const speed = get_t_monster_moveSpeed(monster) / 1000;
  entity.addComponent(new CMovement({ x, y, speed }, entity));
  entity.addComponent(new CState({ state: State.idle }, entity));
  entity.addComponent(new CFight({ skills: SFight.getMonsterSkillList(monster) }, entity));
  entity.addComponent(new CTargetFind(undefined, entity));
  entity.addComponent(new CRole({ monsterInfo: monster, loot: options.loot }, entity));
  entity.addComponent(new CMonsterAI(undefined, entity));
  // Type and group are set after the components are added, so a component must not count on them
  // while it is built.
  entity.type = EType.monster;
  entity.group = EGroup.enemy;
  // A row's scale equal to Scale_Num means life size, 1. The platform's change is added, not
  // multiplied, and counts as 0 when absent.
  entity.transform!.scale = get_t_monster_scale(monster) / Scale_Num + (platform.rChangeScale ?? 0);
  return entity;
}

export function createBoss(monster: Monster, position: Place, options?: MonsterOptions): Entity {
  // The depth stands after the spread and so wins over one in the options. Missing options spread
  // to nothing.
  const entity = createMonster(monster, position, { ...options, zOrder: BOSS_DEPTH });
  // Replaces the type that createMonster has set; the group stays that of the enemies.
  entity.type = EType.boss;
  return entity;
}

/** Somebody to protect: she stands still, the camera stays on her, and the player's heroes follow her. */
export function createGirl(
  monster: Monster,
  position: Place,
  { loot, aspect = Direction.down }: MonsterOptions = {},
): Entity {
  // Without a map there is nothing to centre, and the camera component is left out.
  const { map } = battlefield;
  const entity = RoleWorld.instance.createEntity(
    part(CAnimRender, look(monster, position, { aspect })),
    part(CRole, { monsterInfo: monster, loot }),
    ...(map ? [part(CCenterCam, { mapView: map })] : []),
    part(CFight, { skills: SFight.getMonsterSkillList(monster) }),
    part<StateValues>(CState, { state: State.idle }),
  );
  // Although she is built from a monster row, she counts as a hero of the player's side. Hits on
  // her therefore ignore the height factors of that row. The row's scale is not applied either.
  entity.type = EType.hero;
  entity.group = EGroup.main;
  return entity;
}

/** Somebody of the city who only stands there. */
export function createNpc(monster: Monster, position: Place, aspect: Direction = Direction.down): Entity {
  // With a sprite alone, he has no movement, state, fight or role for other code to find.
  const entity = RoleWorld.instance.createEntity(part(CAnimRender, look(monster, position, { aspect })));
  entity.type = EType.npc;
  entity.group = EGroup.other;
  // The row's own scale is not used, only the platform's change to 1.
  entity.transform!.scale = 1 + (platform.rChangeScale ?? 0);
  return entity;
}
