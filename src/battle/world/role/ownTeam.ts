import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EntityEvent, EType } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_talisman, t_talisman_iconId } from '../../../defs/tables/columns';
import { createAngel } from '../factory/createCompanion';
import { SCenterCam } from '../camera/SCenterCam';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { CFollow } from '../move/CFollow';
import { CPath } from '../path/CPath';
import type { CAnimRender } from '../render/CAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import { RoleWorld } from '../RoleWorld';
import type { CAddon } from './CAddon';
import type { CRole } from './CRole';
import { handOverLoots } from './pickLoots';

const followOf = (entity: Entity) => entity.getComponent<CFollow>(CpType.Follow);

const follows =
  (leader: Entity) =>
  (entity: Entity): boolean => {
    const target = followOf(entity)?.target;
    return target !== undefined && target === leader.transform;
  };

/** Gives the main hero the angel that the player shows now. */
export function changeAngel(): void {
  const world = RoleWorld.instance;
  const main = world.getMainRole();
  if (!main?.transform) return;
  const [old] = world.findEntitiesByType(EType.angel, follows(main));
  if (old) world.removeEntity(old);
  const angel = main.getComponent<CRole>(CpType.Role)?.heroInfo?.getWingInFight();
  if (angel) createAngel(angel, main, main.transform.x, main.transform.y);
}

/** Shows another pet beside a hero. One that went home keeps its look until the team is built anew. */
export function changePet(hero: HeroEntity): void {
  const [pet] = RoleWorld.instance.findEntitiesByType(EType.pet, (entity) => {
    const owner = entity.getComponent<CAddon>(CpType.Addon)?.target;
    return owner?.getComponent<CRole>(CpType.Role)?.heroInfo === hero;
  });
  const render = pet?.getComponent<CAnimRender>(CpType.AnimRender);
  const icon = getItemById(cfg_t_talisman, hero.getTalismanAdorn)?.[t_talisman_iconId];
  if (render && icon) render.id = icon;
}

/** Makes a follower lead the team, with the camera on it. Without a leader given, it is whom the camera shows. */
export function changeMainRole(from?: Entity, to?: Entity): void {
  const world = RoleWorld.instance;
  const old =
    from ??
    world.findEntityByType(EType.hero, (entity) => entity.getComponent(CpType.CenterCam) !== undefined);
  if (!old) {
    console.log('no source as main role');
    return;
  }
  const friends = world.findEntitiesByGroup(EGroup.friend, follows(old));
  if (friends.length === 0) {
    console.log('no target as main role');
    return;
  }
  const leader = to ?? friends[0];
  stepBack(old, leader);
  leader.group = EGroup.main;
  leader.removeComponentByType(CpType.Follow);
  // Followers need no ways of their own, but a leader has to get round the same obstacles as the last.
  if (old.getComponent(CpType.Path) && !leader.getComponent(CpType.Path))
    leader.addComponent(new CPath({}, leader));
  leader.emit(EntityEvent.update, leader);
  SCenterCam.swapTarget(old, leader);
  handOverLoots(old, leader);
  for (const friend of friends) {
    const follow = followOf(friend);
    if (follow) follow.target = leader.transform as RoleSprite;
  }
}

/** The old leader takes the place of the new one. */
function stepBack(old: Entity, leader: Entity): void {
  old.group = leader.group;
  const place = followOf(leader);
  if (place) {
    const { way, duration, posIndex, maxDistance } = place;
    const target = leader.transform as RoleSprite;
    old.addComponent(new CFollow({ target, way, duration, posIndex, maxDistance }, old));
  }
  old.emit(EntityEvent.update, old);
}
