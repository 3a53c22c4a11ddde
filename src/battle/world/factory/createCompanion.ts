/*
 * Builds the figures that accompany a role, and the aura that can lie on it. Pets and angels are
 * entities of the role world that take a sprite on the current map, a movement and a follow
 * component aimed at the owner's sprite, so the owner must have its sprite first. His group must
 * be set as well, since it decides whether the player's own fairy takes the place of the wing's
 * angel. Data of the player comes from the user entity, that of others from the arguments.
 */
import { Game } from '../../../core/app/Game';
import { newDate } from '../../../core/base/serverClock';
import type { ComponentPlan } from '../../../core/ecs/BaseWorld';
import type { Entity } from '../../../core/ecs/Entity';
import { otherBuffIdKey } from '../../../defs/enums/player';
import { Action, CpType, Direction, EGroup, EType, FollowWay, State } from '../../../defs/enums/world';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById } from '../../../defs/tables/access';
import {
  cfg_t_elfWaking,
  cfg_t_talisman,
  t_elfWaking_jpg,
  t_talisman_iconId,
} from '../../../defs/tables/columns';
import type { Point } from '../../../platform/node/geometry';
import { battlefield } from '../battlefield';
import { createEffect } from '../effect/createEffect';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { type FightData, fightPlace } from '../../../model/hero/record/records';
import { CFollow, type FollowValues } from '../move/CFollow';
import { CMovement } from '../move/CMovement';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import { CAddon } from '../role/CAddon';
import type { CRole } from '../role/CRole';
import { CState, type StateValues } from '../state/CState';
import { RoleWorld } from '../RoleWorld';

type Id = number | string;
/** The end of every buff of a player, on the server's clock. */
type Buffs = Readonly<Record<number, readonly [unknown, end: number] | undefined>>;

const SPEED = 0.4;
const PET_SCALE = 0.5;
const FAIRY_SCALE = 0.45;
const KINGS_AURA = 6;

/**
 * Without an aspect the key is left out altogether, not passed as undefined. The map is read at
 * the call, so it must be set before a companion is made.
 */
const look = (prefix: string, id: Id, x: number, y: number, aspect?: Direction): ComponentPlan =>
  part(CAnimRender, {
    prefix,
    id,
    action: Action.idle,
    ...(aspect !== undefined && { aspect }),
    parent: battlefield.map,
    x,
    y,
  });

const follow = (owner: Entity, way: FollowWay, duration: number, maxDistance: number): ComponentPlan =>
  part<FollowValues>(CFollow, { target: owner.transform as RoleSprite, way, duration, maxDistance });

/**
 * Both kinds of pet differ only in where they start and how they follow, which the callers decide.
 */
function addPet(id: Id, owner: Entity, x: number, y: number, followed: ComponentPlan): Entity {
  const pet = RoleWorld.instance.createEntity(
    look('monster/m', id, x, y, Direction.down),
    part(CMovement, { x, y, speed: SPEED }),
    part<StateValues>(CState, { state: State.idle }),
    followed,
    part(CAddon, { target: owner }),
  );
  pet.type = EType.pet;
  pet.transform!.scale = PET_SCALE;
  return pet;
}

/**
 * It starts beside the owner and not on him: an owner at 100, 100 gets his pet at 150, 190.
 */
export function createPet(id: Id, owner: Entity, x: number, y: number): Entity {
  return addPet(id, owner, x + 50, y + 90, follow(owner, FollowWay.pet, 300, 100));
}

/** The pet of a scripted fight, which keeps its place. */
export function createPetFake(id: Id, owner: Entity, x: number, y: number): Entity {
  return addPet(id, owner, x, y, follow(owner, FollowWay.fake, 300, 50));
}

/** The fairy that the player shows, or the angel of his hero's wing. */
export function createAngel(id: Id, owner: Entity, x: number, y: number): Entity | null {
  // Zero means that no fairy is shown, and then the wing's angel is used.
  const fairy = owner.group === EGroup.main ? shownFairy() : 0;
  const picture = fairy ? getItemById(cfg_t_elfWaking, fairy)?.[t_elfWaking_jpg] : undefined;
  // A chosen fairy without a picture gives no companion at all; the wing's angel does not step in.
  if (fairy && picture === undefined) return null;
  const job = owner.getComponent<CRole>(CpType.Role)?.heroInfo?.job ?? '';
  const angel = RoleWorld.instance.createEntity(
    fairy ? look('angel/a', picture!, x, y, Direction.down) : look('angel/a', `${job}${id}`, x, y),
    part(CMovement, { x, y, speed: SPEED }),
    follow(owner, FollowWay.angel, 600, 60),
    part(CAddon, { target: owner }),
  );
  angel.type = EType.angel;
  angel.transform!.scale = fairy ? FAIRY_SCALE : 1;
  return angel;
}

/** The angel and the pet that go with a leader, each if he has one. */
export function addCompanions(
  hero: HeroEntity,
  owner: Entity,
  { x, y }: Readonly<Point>,
  angel: number | string | undefined,
  hasPet = true,
): void {
  // A missing angel becomes NaN and fails the comparison, as 0 does. The player's fairy passes
  // through here too, so she appears only with an angel id above 0.
  if (Number(angel) > 0) createAngel(angel!, owner, x, y);
  const pet = hasPet && getItemById(cfg_t_talisman, hero.getTalismanAdorn);
  if (pet) createPet(pet[t_talisman_iconId] ?? 0, owner, x, y);
}

const userValue = <T>(key: number): T | undefined => Game.getEntity('userEntity').get<T>(key);

const shownFairy = (): number => userValue<number>(dsConsts.UserEntity.elfWakingAppear) ?? 0;

/** Shows the aura of a king's guild on a role, as long as the role stands there. */
export function checkUserKingBuff(role: Entity, isOwn = false, fightData?: FightData): void {
  const buffs = isOwn ? userValue<Buffs>(dsConsts.UserEntity.buff) : (fightData?.[fightPlace.buffs] as Buffs);
  // A missing list or buff counts as ended at 0, so the check below returns.
  const end = buffs?.[otherBuffIdKey.hpBUFF5]?.[1] ?? 0;
  // The end is compared once, at this call. The looping effect has no timer of its own, so a buff
  // that runs out later does not close it here.
  if (end <= newDate().getTime() || !role.transform) return;
  createEffect({ id: KINGS_AURA, aspect: Direction.up, loop: true, parent: role.transform });
}
