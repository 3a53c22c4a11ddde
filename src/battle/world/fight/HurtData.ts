import { get, restore } from '../../../core/base/pool';
import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import type { CRole } from '../role/CRole';
import type { Skill } from './Skill';

const SIGN = 'HurtData';

/**
 * One hurt, heal or label while it is worked out, reported and shown. Records are used again at once, so
 * whoever wants to keep something copies it.
 */
export class HurtData {
  /** Who caused it. */
  fromRole: CRole | undefined = undefined;
  /** Whose hit points change. */
  targetRole: CRole | undefined = undefined;
  skill: Skill | undefined = undefined;
  /** Everybody whom the same blow hits. */
  targets: readonly Entity[] = NOBODY;
  /** Below 0 for damage, above for healing. */
  hp = 0;
  /** The shield took its part. */
  isHp2 = false;
  miss = false;
  /** The hit stunned. */
  mb = false;
  invincible = false;
  crit = false;
  /** Extra critical damage after what the target takes off it, as a fraction. */
  criticalHurt = 0;
  deathBlow = false;
  /** Hit points that the target won by dodging. */
  dodgeAddHp = 0;
  /** The devil arm whose affixes are shown in place of a hurt. */
  mowangArmId: string | undefined = undefined;

  static get(): HurtData {
    return get(SIGN, HurtData);
  }

  static restore(data: HurtData): void {
    data.reset();
    restore(SIGN, data);
  }

  private reset(): void {
    this.fromRole = this.targetRole = this.skill = this.mowangArmId = undefined;
    this.hp = this.criticalHurt = this.dodgeAddHp = 0;
    this.targets = NOBODY;
    this.isHp2 = this.miss = this.mb = this.invincible = this.crit = this.deathBlow = false;
  }
}
