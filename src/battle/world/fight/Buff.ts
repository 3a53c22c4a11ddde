import { Scale_Num } from '../../../defs/consts/scale';
import type { Direction } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import {
  cfg_t_buff,
  t_buff_baseValue1,
  t_buff_effectRes,
  t_buff_id,
  t_buff_lifeTimeAdd,
  t_buff_liftTime,
  t_buff_linerScale,
  t_buff_overlap,
  t_buff_propertyID,
  t_buff_specialEffect,
} from '../../../defs/tables/columns';
import type { StageNode } from '../../../platform/node/StageNode';
import type { Effect } from '../../../widgets/anim/Effect';
import { createTargetEffect } from '../effect/createTargetEffect';
import type { CRole } from '../role/CRole';
import { readIds } from './idList';

export const BuffEffect = { none: 0, stun: 1, byAttack: 2 } as const;

/** A change of a role's values for a time, with the effect that shows it. */
export class Buff {
  readonly id: number;
  readonly level: number;
  readonly caster: CRole | undefined;
  /** In units of 10 ms. */
  readonly liftTime: number;
  readonly lifeTimeAdd: number;
  /** The slots that it changes: one, or several joined by a semicolon. */
  readonly propertyID: number | string;
  readonly slots: readonly number[];
  /** Per stack. */
  readonly baseValue1: number;
  /** Per level. */
  readonly linerScale: number;
  /** The most stacks; 0: a new buff takes the place of this one. */
  readonly overlap: number;
  readonly specialEffect: number;
  readonly effectRes: number;
  /** Present stacks. */
  lapNums = 1;
  /** Milliseconds. */
  leftTime: number;
  /** What each of its slots holds from it now. */
  given = 0;
  private effect: Effect | undefined;

  constructor(id: number, level: number, caster?: CRole) {
    const row = getItemById(cfg_t_buff, id);
    if (!row) throw new Error(`There is no buff ${id}`);
    this.id = row[t_buff_id];
    this.level = level;
    this.caster = caster;
    this.liftTime = row[t_buff_liftTime] ?? 0;
    this.lifeTimeAdd = row[t_buff_lifeTimeAdd] ?? 0;
    this.propertyID = row[t_buff_propertyID] ?? 0;
    this.slots = readIds(this.propertyID, ';');
    this.baseValue1 = row[t_buff_baseValue1] ?? 0;
    this.linerScale = row[t_buff_linerScale] ?? 0;
    this.overlap = row[t_buff_overlap] ?? 0;
    this.specialEffect = row[t_buff_specialEffect] ?? 0;
    this.effectRes = row[t_buff_effectRes] ?? 0;
    this.leftTime = this.totalTime;
  }

  get totalTime(): number {
    return (this.liftTime + this.level * this.lifeTimeAdd) * 10;
  }

  reduceTime(ms: number): void {
    if (this.leftTime > 0) this.leftTime -= ms;
  }

  /** What it is worth now; some buffs grow with the attack of their caster. */
  getAddPropValue(): number {
    const value = this.baseValue1 * this.lapNums + this.linerScale * this.level;
    if (this.specialEffect !== BuffEffect.byAttack || !this.caster) return value;
    return (this.caster.attackFightNoBuffNoScale * value) / Scale_Num;
  }

  show(aspect: Direction, parent: StageNode, strength = 1): void {
    if (this.effect || this.effectRes <= 0) return;
    const options = { id: this.effectRes, x: 0, y: 0, aspect, loop: true, parent, strength };
    this.effect = createTargetEffect(options);
  }

  close(): void {
    this.effect?.close();
    this.effect = undefined;
  }
}
