import type { Entity } from '../../../core/ecs/Entity';
import { platform } from '../../../core/bridge/platform';
import { heroJobKey, type HeroJob } from '../../../defs/enums/heroes';
import {
  Action,
  CpType,
  Direction,
  EGroup,
  EType,
  FindWay,
  FollowWay,
  State,
} from '../../../defs/enums/world';
import type { Point } from '../../../platform/node/geometry';
import { CAI } from '../ai/CAI';
import { COtherAI } from '../ai/COtherAI';
import { battlefield } from '../battlefield';
import { CCenterCam } from '../camera/CCenterCam';
import { CFight } from '../fight/CFight';
import { SFight } from '../fight/SFight';
import { CTargetFind, type FindValues } from '../find/CTargetFind';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { CFollow, type FollowValues } from '../move/CFollow';
import { CMovement } from '../move/CMovement';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import { CRole } from '../role/CRole';
import { CState, type StateValues } from '../state/CState';
import { RoleWorld } from '../RoleWorld';
import { addCompanions, checkUserKingBuff } from './createCompanion';

export type Cloth = number | string | undefined;

const DEPTH = 5;
const SPEED = 0.5;
/** How far fellows keep from their leader. */
const BASE = 60;
const NEAREST = 40;

/** Where fellows begin, from their leader. */
const SLOTS: readonly (readonly [x: number, y: number])[] = [
  [0, 0],
  [200, 20],
  [0, 180],
  [200, 180],
];

const { zs: swordsman, fs: mage, ds: archer, ys: knight } = heroJobKey;
const isFighter = (job: HeroJob | undefined): boolean => job === swordsman || job === knight;

/** Fighters stand in front, archers farthest behind. */
function placeOf(leader: HeroJob | undefined, job: HeroJob): { isForward: boolean; maxDistance: number } {
  if (isFighter(leader)) {
    const maxDistance = job === mage ? 1.5 * BASE : job === archer ? 2.5 * BASE : BASE;
    return { isForward: false, maxDistance };
  }
  if (leader === mage) return { isForward: isFighter(job), maxDistance: isFighter(job) ? 2 * BASE : BASE };
  if (leader === archer) return { isForward: true, maxDistance: isFighter(job) ? 2.5 * BASE : BASE };
  return { isForward: false, maxDistance: BASE };
}

function startOf({ position, leader, slot = 0 }: RoleOptions): Readonly<Point> {
  const sprite = leader?.transform;
  if (position || !sprite) return position ?? { x: 0, y: 0 };
  const [x, y] = SLOTS[slot] ?? SLOTS[0];
  return { x: sprite.x + x, y: sprite.y + y };
}

function followBy(hero: HeroEntity, leader: Entity, posIndex: number) {
  const job = leader.getComponent<CRole>(CpType.Role)?.heroInfo?.job;
  return part<FollowValues>(CFollow, {
    target: leader.transform as RoleSprite,
    way: FollowWay.role,
    duration: 100,
    posIndex,
    minDistance: NEAREST,
    ...placeOf(job, hero.job),
  });
}

/** How the heroes of another player are shown and steered. */
export interface RoleManner {
  /** Keeps his figure from being shown and its pictures from being loaded. */
  noPlay?: boolean;
  /** Steered by `COtherAI`, as the roles of other players are. */
  isOther?: boolean;
}

export interface RoleOptions extends RoleManner {
  /** Where he starts. Whoever has a leader then follows him in slot 0. */
  position?: Readonly<Point> | undefined;
  /** Whom he follows. */
  leader?: Entity | undefined;
  /** His place behind the leader, where he starts when he has no other. */
  slot?: number;
  /** A look other than his own. */
  cloth?: Cloth;
}

/** Puts a hero on the map, without companions. */
export function createRole(
  hero: HeroEntity,
  options: RoleOptions & { isOwn: boolean; hasCamera?: boolean },
): Entity {
  const { isOwn, hasCamera = false, leader, slot = 0, cloth, noPlay = false, isOther = false } = options;
  const { map } = battlefield;
  const { x, y } = startOf(options);
  const entity = RoleWorld.instance.createEntity(
    part(CAnimRender, {
      prefix: 'role/r',
      id: cloth ?? hero.getClothDisplayID(),
      action: Action.idle,
      aspect: Direction.up,
      parent: map,
      x,
      y,
      zOrder: DEPTH,
      noPlay,
    }),
    part(CMovement, { x, y, speed: SPEED }),
    part<StateValues>(CState, { state: State.idle }),
    part(isOther ? COtherAI : CAI, {}),
    part<FindValues>(CTargetFind, {
      way: FindWay.forward,
      group: [EGroup.enemy, EGroup.main],
      range: 100,
    }),
    part(CRole, { heroInfo: hero }),
    part(CFight, { skills: SFight.getRoleSkillList(hero) }),
    ...(hasCamera && map ? [part(CCenterCam, { mapView: map })] : []),
    ...(leader ? [followBy(hero, leader, options.position ? 0 : slot)] : []),
  );
  entity.group = isOwn ? (leader ? EGroup.friend : EGroup.main) : EGroup.enemy;
  entity.type = EType.hero;
  entity.transform!.scale = 1 + (platform.rChangeScale ?? 0);
  return entity;
}

/** The hero who leads the player's team, with the camera and his companions. */
export function createMainRole(hero: HeroEntity, position: Readonly<Point>, cloth?: Cloth): Entity {
  const entity = createRole(hero, { isOwn: true, hasCamera: true, position, cloth });
  addCompanions(hero, entity, position, hero.getWingInFight());
  checkUserKingBuff(entity, true);
  return entity;
}

/** A hero of the player who follows another. */
export function createFellowRole(hero: HeroEntity, leader: Entity, slot: number): Entity {
  return createRole(hero, { isOwn: true, leader, slot });
}

/** A hero of another player. Only who leads starts at the given position, the others in their slots. */
export function createEnemyRole(hero: HeroEntity, options: RoleOptions): Entity {
  const { leader, position } = options;
  const entity = createRole(hero, { ...options, isOwn: false, position: leader ? undefined : position });
  if (!leader) checkUserKingBuff(entity, false, hero.fightData);
  return entity;
}
