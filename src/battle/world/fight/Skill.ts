import { Scale_Num } from '../../../defs/consts/scale';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_t_magicKingLvl,
  cfg_t_skill,
  t_magicKingLvl_damage,
  t_skill_affixSkillId,
  t_skill_attackDistance,
  t_skill_buffID,
  t_skill_canExtends,
  t_skill_castAction,
  t_skill_casterEffect,
  t_skill_casterPositionType,
  t_skill_cd,
  t_skill_damage,
  t_skill_damageScaleA,
  t_skill_damageScaleB,
  t_skill_damageScaleC,
  t_skill_effect,
  t_skill_effectRadius,
  t_skill_firstCD,
  t_skill_flyEffect,
  t_skill_id,
  t_skill_priority,
  t_skill_pushDistance,
  t_skill_shockFrame,
  t_skill_skillOrder,
  t_skill_skillSrobability,
  t_skill_skillType,
  t_skill_special,
  t_skill_targetEffect,
  t_skill_targetType,
} from '../../../defs/tables/columns';
import { random } from '../../../platform/clock/random';
import { remember } from '../../../platform/remember';
import { readIds } from './idList';

/** The last level of a row; higher ones count from 1 again, with the row of the second skill list. */
const TOP_LEVEL = 200;

const idsOf = remember<number | string, readonly number[]>(readIds);

/** Those of fallen monsters, by id and level. The next monsters of their kind take them over. */
const spare = remember((_id: number) => remember((_level: number): Skill[] => []));

/** One skill of one role at its level, with its running cool-down. Rates are ten-thousandths. */
export class Skill {
  readonly id: number;
  readonly level: number;
  /** Milliseconds. */
  readonly cd: number;
  /** The skill begins a fight on cool-down. */
  readonly firstCD: boolean;
  readonly priority: number;
  /** Kind of target search. */
  readonly findType: number;
  /** Cells. */
  readonly attackDistance: number;
  /** Radius around a target, in cells. */
  readonly range: number;
  /** Below 0 for damage, above for healing. */
  readonly damage: number;
  readonly damageScale: number;
  readonly damageScaleB: number;
  readonly damageScaleC: number;
  /** 1: kills outright. */
  readonly special: number;
  /** 1: supports, and hurts only through a buff that says so. */
  readonly effect: number;
  readonly buffId: number | string;
  readonly buffIds: readonly number[];
  /** How far a hit hero is thrown back, in pixels. */
  readonly pushDistance: number;
  /** How far the caster dashes forward, in pixels. */
  readonly casterPositionType: number;
  readonly shake: number;
  /** 1: the caster plays his magic action. */
  readonly castAction: number;
  readonly casterEffect: number;
  readonly targetEffect: number;
  readonly flyEffect: number;
  /** 0: cast by choice; others act on their own when something happens. */
  readonly skillType: number;
  readonly skillSrobability: number;
  readonly affixSkillId: string;
  /** The skills that it may release after a cast. */
  readonly affixSkillIds: readonly number[];
  /** Place, from 1, of the released skill among those of the hero's row. */
  readonly skillOrder: number;
  /** Set: acts on its own for the player's own heroes alone. */
  readonly canExtends: boolean;
  /** The share of the attack that a hit changes, with its sign. */
  readonly hpCoefficient: number;
  /** The plain blow that every hero has. */
  isNormalSkill = false;
  private left = 0;
  private readonly row: Row<'t_skill'>;

  constructor(id: number, level: number) {
    const row = rowOf(id);
    this.row = row;
    this.id = row[t_skill_id];
    this.level = level;
    this.cd = (row[t_skill_cd] ?? 0) * 10;
    this.firstCD = Boolean(row[t_skill_firstCD]);
    this.priority = row[t_skill_priority] ?? 0;
    this.findType = row[t_skill_targetType] ?? 0;
    this.attackDistance = row[t_skill_attackDistance] ?? 0;
    this.range = row[t_skill_effectRadius] ?? 0;
    this.damage = row[t_skill_damage] ?? 0;
    this.damageScale = row[t_skill_damageScaleA] ?? 0;
    this.damageScaleB = row[t_skill_damageScaleB] ?? 0;
    this.damageScaleC = row[t_skill_damageScaleC] ?? 0;
    this.special = row[t_skill_special] ?? 0;
    this.effect = row[t_skill_effect] ?? 0;
    this.buffId = row[t_skill_buffID] ?? 0;
    this.buffIds = idsOf(this.buffId);
    this.pushDistance = row[t_skill_pushDistance] ?? 0;
    this.casterPositionType = row[t_skill_casterPositionType] ?? 0;
    this.shake = row[t_skill_shockFrame] ?? 0;
    this.castAction = row[t_skill_castAction] ?? 0;
    this.casterEffect = row[t_skill_casterEffect] ?? 0;
    this.targetEffect = row[t_skill_targetEffect] ?? 0;
    this.flyEffect = row[t_skill_flyEffect] ?? 0;
    this.skillType = row[t_skill_skillType] ?? 0;
    this.skillSrobability = row[t_skill_skillSrobability] ?? 0;
    this.affixSkillId = row[t_skill_affixSkillId] ?? '';
    this.affixSkillIds = idsOf(this.affixSkillId);
    this.skillOrder = row[t_skill_skillOrder] ?? 0;
    this.canExtends = Boolean(row[t_skill_canExtends]);
    const steps = level - (level > TOP_LEVEL ? TOP_LEVEL + 1 : 1);
    this.hpCoefficient = (this.damage + this.damageScale * steps) / Scale_Num;
  }

  /** A skill as good as new, for those who come and go all the time. */
  static take(id: number, level: number): Skill {
    const skill = spare(id)(level).pop();
    // Tables may have been loaded anew since.
    if (skill?.row !== rowOf(id)) return new Skill(id, level);
    skill.curCD = 0;
    skill.isNormalSkill = false;
    return skill;
  }

  /** Lets `take` hand it out again. Its owner is gone, and what he has cast hurts nobody any more. */
  release(): void {
    spare(this.id)(this.level).push(this);
  }

  /** What is left of the cool-down, in milliseconds. */
  get curCD(): number {
    return this.left;
  }
  set curCD(ms: number) {
    this.left = Math.max(0, ms);
  }

  /** The coefficient of a devil arm's skill. */
  get mwHpCoefficient(): number {
    const scales = getItemById(cfg_t_magicKingLvl, this.level || 1)?.[t_magicKingLvl_damage];
    return (scales?.find(([id]) => id === this.id)?.[1] ?? 0) / Scale_Num;
  }

  /** Draws anew each time. */
  get isSkillSucc(): boolean {
    return random.next() < this.skillSrobability / Scale_Num;
  }
}

function rowOf(id: number): Row<'t_skill'> {
  const row = getItemById(cfg_t_skill, id);
  if (!row) throw new Error(`There is no skill ${id}`);
  return row;
}
