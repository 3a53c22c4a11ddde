import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import { CAI } from './CAI';

/** Lets a monster act by itself. It keeps to those whom it attacked last. */
export class CMonsterAI extends CAI {
  override type = CpType.MAI;
  preTargets: readonly Entity[] = [];
}
