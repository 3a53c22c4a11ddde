import { Scale_Num } from '../../../defs/consts/scale';
import { heroJobKey } from '../../../defs/enums/heroes';
import { heroPropKey as p } from '../../../defs/enums/heroes';

/** The properties that make up one fight value. */
export interface Family {
  readonly base: number;
  /** Percentage of the base. */
  readonly scale: number;
  readonly flat: number;
  /** Percentage of base and flat bonus; 0 for none. */
  readonly scale2: number;
}

const family = (base: number, scale: number, flat: number, scale2 = 0): Family => ({
  base,
  scale,
  flat,
  scale2,
});

export const families = {
  maxHp: family(p.maxHp, p.maxHpScale, p.maxHpTemp, p.maxHpScale2),
  attack: family(p.attack, p.attackScale, p.attackTemp, p.attackScale2),
  defence: family(p.defence, p.defenceScale, p.defenceTemp, p.defenceScale2),
  magicDefence: family(p.magicDefence, p.magicDefenceScale, p.magicDefenceTemp, p.magicDefenceScale2),
  hit: family(p.hit, p.hitScale, p.hitTemp, p.hitScale2),
  dodge: family(p.dodge, p.dodgeScale, p.dodgeTemp, p.dodgeScale2),
  critical: family(p.critical, p.criticalScale, p.criticalTemp, p.criticalScale2),
  disCritical: family(p.disCritical, p.disCriticalScale, p.disCriticalTemp, p.disCriticalScale2),
  luckyValue: family(p.luckyValue, p.luckyValueScale, p.luckyValueTemp),
  moveSpeed: family(p.moveSpeed, p.moveSpeedScale, p.moveSpeedTemp),
  attackInterval: family(p.attackInterval, p.attackIntervalScale, p.attackIntervalTemp),
} as const;

export const fightValue = (base: number, scale: number, flat: number, scale2 = 0): number =>
  Math.floor(base * (1 + scale / Scale_Num + scale2 / Scale_Num) + flat * (1 + scale2 / Scale_Num));

/** Ten-thousandths as a ratio, cut to hundredths. */
export const hundredths = (rate: number): number => Math.floor(rate / (Scale_Num / 100)) / 100;

/** The share of `value` in the sum of both; 0 when both are 0. */
export const shareOf = (value: number, against: number): number => value / (value + against || 1);

/** The extra damage of a critical hit from its chance. */
export const criticalFactor = (chance: number): number => 3 * chance;

/** The defence that counts: by job of the attacker, mages strike magically, archers and knights both ways. */
export function defenceAgainst(attackType: number, defence: number, magicDefence: number): number {
  if (attackType === heroJobKey.zs) return defence;
  if (attackType === heroJobKey.fs) return magicDefence;
  return (defence + magicDefence) / 2;
}

/** The share of the damage that a defence takes away from an attacker. */
export function defenceRate(defence: number, level: number, attack: number): number {
  if (defence <= 10_000) {
    const weight = 0.002 * defence;
    return Math.min(weight / (1 + 0.015 * level + weight), 0.6);
  }
  if (defence < 60_000) {
    const weight = 0.001 * (defence - 10_000);
    return Math.min(100 / (101 + 0.8 * level) + weight / (1 + 1.25 * level + weight), 0.9);
  }
  const rate =
    attack < 120_000 ? 0.8 + defence / (defence + 4_000_000) : defence / (defence + 0.125 * attack);
  return Math.min(rate, 0.9);
}
