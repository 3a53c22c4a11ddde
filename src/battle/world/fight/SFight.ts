import { System } from '../../../core/ecs/System';
import { CpType } from '../../../defs/enums/world';
import { addBuff, checkBuffs, getBuff, removeBuff, updateBuffProp, useBuff } from './buffs';
import { doAttack, doHurt, useSkill, useTapSkill } from './cast';
import type { CFight } from './CFight';
import { showRevive } from './flyLabels';
import { getAttackDistance, getDamageRange } from './reach';
import { getCanExeSkills, getMonsterSkillList, getRoleSkillList } from './skillLists';

/**
 * Carries out the casts that the roles decided on. All rules of fighting can be called from here; they are
 * declared functions, because rules and systems know each other and some are named before they are loaded.
 */
export class SFight extends System<CFight> {
  protected override interval = 0;

  static readonly getRoleSkillList = getRoleSkillList;
  static readonly getMonsterSkillList = getMonsterSkillList;
  static readonly getCanExeSkills = getCanExeSkills;
  static readonly getAttackDistance = getAttackDistance;
  static readonly getDamageRange = getDamageRange;

  static readonly useSkill = useSkill;
  static readonly useTapSkill = useTapSkill;
  static readonly doAttack = doAttack;
  static readonly doHurt = doHurt;

  static readonly useBuff = useBuff;
  static readonly addBuff = addBuff;
  static readonly removeBuff = removeBuff;
  static readonly getBuff = getBuff;
  static readonly checkBuffs = checkBuffs;
  static readonly updateBuffProp = updateBuffProp;

  static readonly showRevive = showRevive;

  constructor() {
    super(CpType.Fight, 2);
  }

  override execute(_fight: CFight): void {}
}
