/*
 * Looks up styles, tells percentage properties from the rest and hides buff badges, each
 * independently of the others. Only getStyle depends on outside state: it reads the shared host at
 * each call, so its answer can change once the hook is installed.
 */
import { Style, type StyleRecord } from '../consts/styles';
import { heroPropKey as prop } from '../enums/heroes';
import { host } from './host';

/**
 * Null and undefined from the shell both fall back to Style; an id found in neither gives
 * undefined.
 */
export const getStyle = (id: number): StyleRecord | undefined => host.fixed_getStyle?.(id) ?? Style[id];

/**
 * An id missing here counts as a plain number, so a new percentage property has to be added.
 */
const percentProps: ReadonlySet<number> = new Set([
  prop.maxHpScale,
  prop.attackScale,
  prop.defenceScale,
  prop.magicDefenceScale,
  prop.hitScale,
  prop.dodgeScale,
  prop.criticalScale,
  prop.disCriticalScale,
  prop.moveSpeedScale,
  prop.attackIntervalScale,
  prop.damageIncrease,
  prop.damageDecrease,
  prop.benumbPro,
  prop.disBenumbPro,
  prop.reviveHPScale,
  prop.maxHp2,
  prop.moveSpeedTemp,
  prop.attackIntervalTemp,
  prop.damageIncreaseTemp,
  prop.damageDecreaseTemp,
  prop.penetrate,
  prop.maxHpScale2,
  prop.attackScale2,
  prop.defenceScale2,
  prop.magicDefenceScale2,
  prop.hitScale2,
  prop.dodgeScale2,
  prop.criticalScale2,
  prop.disCriticalScale2,
  prop.dodgeAddHp,
  prop.criticalHurt,
  prop.deathBlow,
  prop.criticalDecreaseTemp,
]);

/** Whether screens show a property's value as a percentage. */
export const isPercentProp = (propertyId: number): boolean => percentProps.has(propertyId);

export interface BuffOwner {
  /** Badges by kind of drop buff. */
  buffs?: Record<string, { visible: boolean }>;
}

/** Hides the drop-buff badges that a screen shows. */
export function hideBuff(parent: BuffOwner): void {
  for (const badge of Object.values(parent.buffs ?? {})) badge.visible = false;
}
