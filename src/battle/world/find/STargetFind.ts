import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CellSize, DefaultRange } from '../../../defs/consts/world';
import { CpType, EGroup, EType, FindWay } from '../../../defs/enums/world';
import { t_monster_range } from '../../../defs/tables/columns';
import { battlefield } from '../battlefield';
import { getAttackDistance, getDamageRange } from '../fight/reach';
import type { Skill } from '../fight/Skill';
import { gap } from '../geometry';
import type { RoleSprite } from '../render/RoleSprite';
import { RoleWorld } from '../RoleWorld';
import { roleOf } from '../fight/componentsOf';
import type { CTargetFind } from './CTargetFind';
import { isFace2Face, isInSector } from './facing';

export { isFace2Face } from './facing';

type Entities = readonly Entity[];
/** True for those who are left out. */
type Exclude = (entity: Entity) => boolean;

/** How near two bodies count as touching. */
const MARGIN = 10;
/** Candidates this much farther than the nearest one count as equally near. */
const NEAR_MARGIN = 2;
const HALF_CELL = 0.5;

const sides = {
  enemy: (entity: Entity) => entity.getEnemyGroup(),
  our: (entity: Entity) => entity.getOurGroup(),
  my: (entity: Entity) => entity.getMyGroup(),
};

interface Rule {
  readonly side: keyof typeof sides;
  readonly way: FindWay;
}

/** Whom a skill looks for, by its kind of target. */
const RULES: readonly (Rule | undefined)[] = [
  { side: 'enemy', way: FindWay.single },
  { side: 'my', way: FindWay.single },
  { side: 'our', way: FindWay.minHp },
  { side: 'enemy', way: FindWay.targetMulti },
  { side: 'enemy', way: FindWay.multi },
  { side: 'our', way: FindWay.targetMulti },
  { side: 'enemy', way: FindWay.forward },
  { side: 'enemy', way: FindWay.sector },
  { side: 'our', way: FindWay.boss },
];
const BOSS_TARGET = 8;

const ownerOf = (entity: Entity): unknown => entity.get<{ id?: unknown }>('info')?.id;
const isAlive = (entity: Entity): boolean =>
  !entity.ghost && entity.actived && entity.transform !== undefined;
const livesIn = (entity: Entity | undefined, group: readonly EGroup[]): entity is Entity =>
  entity !== undefined && group.includes(entity.group) && isAlive(entity);
const missingHp = (entity: Entity): number => {
  const role = roleOf(entity);
  return role ? role.maxHp - role.hp : 0;
};

/** The body of a monster in cells; nothing for heroes. */
const monsterRange = (entity: Entity): number | undefined => {
  const row = entity.type === EType.hero ? undefined : roleOf(entity)?.monsterInfo;
  return row && (row[t_monster_range] ?? HALF_CELL);
};

function sizeOf(entity: Entity): number {
  const range = monsterRange(entity);
  return range === undefined ? DefaultRange : (range || HALF_CELL) * CellSize;
}

/** In the splash of a hit a monster without a body adds nothing. */
function splashSizeOf(entity: Entity): number {
  return (monsterRange(entity) ?? DefaultRange / CellSize) * CellSize;
}

const isInReach = (finder: CTargetFind, caster: Entity, entity: Entity): boolean =>
  gap(caster, entity) <= finder.distance + sizeOf(entity) + MARGIN;

/**
 * In fights of several players everybody of another owner is an enemy. A side that is searched for enemies
 * leaves out those of the caster's owner, his own side all others.
 */
function ownerTest(caster: Entity, group: readonly EGroup[] | undefined): Exclude | undefined {
  if (caster.group !== EGroup.other || !group) return undefined;
  return ownedBy(String(ownerOf(caster)), group === caster.getEnemyGroup());
}

const ownedBy =
  (owner: string, isHis: boolean): Exclude =>
  (entity) =>
    (String(ownerOf(entity)) === owner) === isHis;

/**
 * Finds targets for skills. Searches meet the newest entity first, and where one target is wanted, the first
 * one is taken.
 */
export class STargetFind extends System<CTargetFind> {
  constructor() {
    super(CpType.TargetFind, 100);
  }

  override execute(): void {}

  /**
   * Tries the skills in order, or only those that `isReady` allows, until one finds somebody. The finder keeps that
   * skill and whom it has found.
   */
  static checkTargets(
    entity: Entity,
    finder: CTargetFind,
    skills: readonly Skill[],
    allowed?: Entities,
    isReady?: (skill: Skill) => boolean,
  ): void {
    const role = roleOf(entity);
    for (const skill of skills) {
      if (isReady && !isReady(skill)) continue;
      const rule = RULES[skill.findType];
      finder.targets = NOBODY;
      finder.skill = skill;
      if (!role || !rule) continue;
      const group = sides[rule.side](entity);
      finder.group = group;
      finder.way = rule.way;
      finder.distance = getAttackDistance(role, skill);
      finder.range = getDamageRange(role, skill);
      // Whoever has been told which foe to fight still helps his own side.
      const isNamed = rule.side === 'enemy' || allowed?.some((one) => group.includes(one.group));
      this.find(finder, isNamed ? allowed : undefined);
      if (skill.effect !== 1 && allowed?.length) confine(entity, finder, allowed);
      if (finder.targets.length > 0) return;
    }
    finder.skill = undefined;
  }

  /** Searches as the finder says. */
  static find(finder: CTargetFind, allowed?: Entities): void {
    const { entity: caster, group, way } = finder;
    finder.targets = caster && group ? search(caster, finder, group, way, allowed) : NOBODY;
    finder.group = undefined;
    finder.way = undefined;
  }

  /** Everybody in reach; with `isFront` only those who face the caster. */
  static getArounds(finder: CTargetFind, isFront = false, exclude?: Exclude): Entity[] {
    const { entity: caster, group } = finder;
    const found: Entity[] = [];
    if (!caster?.transform || !group) return found;
    const { aspect } = caster.transform as RoleSprite;
    const { everybody } = RoleWorld.instance;
    for (let i = everybody.length - 1; i >= 0; i--) {
      const entity = everybody[i];
      if (!livesIn(entity, group) || entity === caster || exclude?.(entity)) continue;
      if (!isInReach(finder, caster, entity)) continue;
      if (!isFront || isFace2Face(aspect, (entity.transform as RoleSprite).aspect)) found.push(entity);
    }
    return found;
  }

  /** The nearest enemy; among equally near ones the older. */
  static getNearEnemy(caster: Entity, maxDistance = 9_999_999): Entity | undefined {
    let nearest: Entity | undefined;
    let held = maxDistance;
    if (!caster.transform) return undefined;
    const group = caster.getEnemyGroup();
    const { everybody } = RoleWorld.instance;
    for (let i = everybody.length - 1; i >= 0; i--) {
      const entity = everybody[i];
      if (!livesIn(entity, group) || entity === caster) continue;
      const way = gap(caster, entity);
      if (way > held + NEAR_MARGIN) continue;
      held = way;
      nearest = entity;
    }
    return nearest;
  }

  /** Everybody of an entity's side around it, itself included. */
  static getInRange(centre: Entity, radius: number, exclude?: Exclude): Entity[] {
    const found: Entity[] = [];
    if (!centre.transform) return found;
    const group = centre.getOurGroup();
    const { everybody } = RoleWorld.instance;
    for (let i = everybody.length - 1; i >= 0; i--) {
      const entity = everybody[i];
      if (!livesIn(entity, group) || exclude?.(entity)) continue;
      if (gap(centre, entity) <= radius + DefaultRange + splashSizeOf(entity) + MARGIN) found.push(entity);
    }
    return found;
  }
}

/** A target that was chosen by hand confines what the skill hits. */
function confine(caster: Entity, finder: CTargetFind, allowed: Entities): void {
  finder.targets =
    caster.group !== EGroup.enemy && battlefield.kind.others === 'friends'
      ? finder.targets.filter(({ group }) => group === EGroup.enemy)
      : finder.targets.filter((entity) => allowed.includes(entity));
}

function search(
  caster: Entity,
  finder: CTargetFind,
  group: readonly EGroup[],
  way: FindWay | undefined,
  allowed: Entities | undefined,
): Entities {
  const isOwnGroup = group.length === 1 && group[0] === caster.group;
  if (isOwnGroup && finder.skill?.findType !== BOSS_TARGET) return [caster];
  const exclude = ownerTest(caster, group);
  const chosen = allowed?.length ? allowed : undefined;
  switch (way) {
    case FindWay.forward:
      return STargetFind.getArounds(finder, true, exclude);
    case FindWay.multi:
      return STargetFind.getArounds(finder, false, exclude);
    case FindWay.minHp:
      return [mostWounded([...STargetFind.getArounds(finder, false, exclude), caster])];
    case FindWay.single:
      return first(findSingle(caster, finder, group, exclude, chosen));
    case FindWay.boss:
      return first(findBoss(caster, finder));
    case FindWay.targetMulti:
      return findSplashed(caster, finder, group, exclude, chosen);
    case FindWay.sector:
      return findInSector(caster, finder, exclude);
    default:
      return NOBODY;
  }
}

const first = (entity: Entity | undefined): Entities => (entity ? [entity] : NOBODY);

function findSplashed(
  caster: Entity,
  finder: CTargetFind,
  group: readonly EGroup[],
  exclude: Exclude | undefined,
  chosen: Entities | undefined,
): Entities {
  const centre = caster.transform && findSingle(caster, finder, group, exclude, chosen, caster);
  return centre ? STargetFind.getInRange(centre, finder.range, exclude) : NOBODY;
}

function findInSector(caster: Entity, finder: CTargetFind, exclude: Exclude | undefined): Entities {
  const from = caster.transform as RoleSprite;
  const around = STargetFind.getArounds(finder, false, exclude);
  return around.filter((entity) => isInSector(from, from.aspect, entity.transform!));
}

const mostWounded = (entities: Entity[]): Entity =>
  entities.reduce((worst, entity) => (missingHp(entity) > missingHp(worst) ? entity : worst));

function findSingle(
  caster: Entity,
  finder: CTargetFind,
  group: readonly EGroup[],
  exclude: Exclude | undefined,
  chosen: Entities | undefined,
  spared?: Entity,
): Entity | undefined {
  const { everybody } = RoleWorld.instance;
  for (let i = everybody.length - 1; i >= 0; i--) {
    const entity = everybody[i];
    if (!livesIn(entity, group) || entity === spared || exclude?.(entity)) continue;
    if (!isInReach(finder, caster, entity)) continue;
    if (!chosen || chosen.includes(entity)) return entity;
  }
  return undefined;
}

function findBoss(caster: Entity, finder: CTargetFind): Entity | undefined {
  const boss = RoleWorld.instance.findEntityByType(EType.boss);
  return boss?.transform && gap(caster, boss) < finder.distance + NEAR_MARGIN ? boss : undefined;
}
