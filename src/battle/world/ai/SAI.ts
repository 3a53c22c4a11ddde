import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType, State } from '../../../defs/enums/world';
import type { Point } from '../../../platform/node/geometry';
import { battlefield } from '../battlefield';
import { isReady } from '../fight/skillLists';
import { STargetFind } from '../find/STargetFind';
import { distance, getNearPosition } from '../geometry';
import { SPathFinder } from '../path/SPathFinder';
import { RoleWorld } from '../RoleWorld';
import type { CAI } from './CAI';

/**
 * Decides for heroes: to cast, to walk or to wait. Monsters and other players' heroes share its means; they
 * are declared functions, because systems know each other and some are named before they are loaded.
 */
export class SAI extends System<CAI> {
  protected override interval = 300;

  constructor() {
    super(CpType.AI, 15);
  }

  static readonly checkSkill = checkSkill;
  static readonly moveTo = moveTo;
  static readonly stopMove = stopMove;

  override execute(ai: CAI): boolean {
    if (isFree(ai)) {
      if (ai.manual) this.exeManualWay(ai);
      else this.exeAutoWay(ai);
    }
    return true;
  }

  exeManualWay(ai: CAI): void {
    fightFor(ai);
  }

  exeAutoWay(ai: CAI): void {
    if (isAiming(ai) || checkSkill(ai) || isLeftBehind(ai) || !isWaiting(ai)) return;
    const enemy = STargetFind.getNearEnemy(ai.entity!);
    if (enemy) approach(ai, enemy);
  }
}

/** Only who stands or runs decides anything. */
export function isFree(ai: CAI): boolean {
  return ai.state?.isInState(State.idle, State.run) ?? false;
}

/** The last decision has not been carried out yet. */
export function isAiming(ai: CAI): boolean {
  return (ai.fight?.targets.length ?? 0) > 0;
}

const isWaiting = ({ state }: CAI): boolean =>
  state !== undefined && state.isInState(State.idle) && !state.isInState(State.pathing);

/** A fellow that is too far from its leader follows it and nobody else. */
function isLeftBehind({ follow, entity }: CAI): boolean {
  const leader = follow?.target;
  if (!leader || leader.destroyed || !entity?.transform) return false;
  return distance(leader, entity.transform) > follow.maxDistance;
}

/** Attacks the target that was named from outside, or goes there. */
export function fightFor(ai: CAI): void {
  const id = ai.target?.id;
  if (isAiming(ai) || !id) return;
  const targets = RoleWorld.instance.getEntitiesById(id);
  if (targets.length === 0 || checkSkill(ai, targets) || isLeftBehind(ai)) return;
  // A far-reaching skill may be ready and still not hit this one, who does not come by himself.
  approach(ai, targets[0], ai.fight?.minSkillDistance);
}

/** Picks a skill that is ready and has somebody to hit; true while the fight has targets. */
function checkSkill(ai: CAI, allowed?: readonly Entity[]): boolean {
  const { entity, finder, fight } = ai;
  if (!entity || !finder || !fight) return false;
  STargetFind.checkTargets(entity, finder, fight.skills, allowed, isReady);
  if (finder.targets.length > 0) {
    fight.targets = finder.targets;
    fight.curSkill = finder.skill;
    finder.targets = NOBODY;
    finder.skill = undefined;
    stopMove(ai);
  }
  return isAiming(ai);
}

/** Walks into the reach of the own skills. */
export function approach(ai: CAI, target: Entity, reach?: number): void {
  const { entity, fight } = ai;
  if (!entity?.transform || !target.transform || !fight || !isWaiting(ai)) return;
  const point = getNearPosition(entity.transform, target.transform, reach ?? fight.maxSkillDistance);
  if (point) moveTo(ai, point);
}

function moveTo(ai: CAI, point: Readonly<Point>): void {
  const { path, movement, entity } = ai;
  const { map } = battlefield;
  if (path && map && entity?.transform) {
    const way = SPathFinder.find(entity.transform, point, map.id, map.width, map.height);
    if (way.length > 0) {
      path.path = way;
      return;
    }
  }
  movement?.pos(point.x, point.y);
}

function stopMove({ path, movement }: CAI): void {
  if (path) path.path = undefined;
  else movement?.pos(null, null);
}
