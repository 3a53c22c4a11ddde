/*
 * Decides every 300 ms for monsters that are free and have no targets waiting in their fight. A
 * manual one obeys the target named in its AI component and reports it through the world's event;
 * the others strike, walk or stop by themselves. Skills and walking come from the means of the
 * heroes' system, which fill the fight's targets or set a goal.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType, State } from '../../../defs/enums/world';
import { STargetFind } from '../find/STargetFind';
import { RoleWorld } from '../RoleWorld';
import type { CMonsterAI } from './CMonsterAI';
import { approach, isAiming, isFree, SAI } from './SAI';

/** Monsters notice enemies this many pixels beyond what they see. */
const ALERT = 100;

/** Decides for monsters and bosses. */
export class SMAI extends System<CMonsterAI> {
  protected override interval = 300;

  constructor() {
    super(CpType.MAI, 15);
  }

  override execute(ai: CMonsterAI): boolean {
    if (isFree(ai) && !isAiming(ai)) {
      if (ai.manual) this.exeManualWay(ai);
      else this.exeAutoWay(ai);
    }
    return true;
  }

  /** The battle service names the target. Without one the monster tells whom it would attack, and waits. */
  exeManualWay(ai: CMonsterAI): void {
    const { target } = ai;
    if (!target?.id) {
      const enemy = ai.state?.isInState(State.idle) && findEnemy(ai);
      if (enemy) RoleWorld.instance.emit(RoleWorld.evt_change_boss_target, ai, enemy);
      return;
    }
    const enemy = RoleWorld.instance.getEntityByIds(target.id, target.heroId);
    if (!enemy) {
      // The named one is not on the map, so the monster drops its way instead of walking on to an
      // old goal.
      SAI.stopMove(ai);
      return;
    }
    RoleWorld.instance.emit(RoleWorld.evt_change_boss_target, ai, enemy);
    // The list of one keeps skills from hitting somebody else who stands nearer.
    if (!SAI.checkSkill(ai, [enemy])) approach(ai, enemy);
  }

  exeAutoWay(ai: CMonsterAI): void {
    // A skill may have been aimed at the monster itself; kept in the list, that would bind its
    // next blow to itself.
    if (ai.preTargets.some(isGone) || ai.preTargets.includes(ai.entity!)) forgetGone(ai);
    // An empty list sets no limit. One with a living role binds the skills to him even if he is
    // out of reach and another is near.
    if (SAI.checkSkill(ai, ai.preTargets)) {
      ai.preTargets = ai.fight!.targets;
      return;
    }
    const enemy = findEnemy(ai);
    if (enemy) approach(ai, enemy);
    else SAI.stopMove(ai);
  }
}

const isGone = (entity: Entity): boolean => entity.destroyed;

/**
 * Builds a new list, because the old one may still be the very array that the fight holds as its
 * targets.
 */
function forgetGone(ai: CMonsterAI): void {
  ai.preTargets = ai.preTargets.filter((entity) => !isGone(entity) && entity !== ai.entity);
}

const findEnemy = ({ entity, role }: CMonsterAI): Entity | undefined =>
  entity && role && STargetFind.getNearEnemy(entity, role.seeDistance + ALERT);
