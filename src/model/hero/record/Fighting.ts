/*
 * Adds computed fight values to a map of properties. A subclass supplies getPropByIndex; the
 * getters pass the property indexes of a family through presentProp to fightValue. Nothing is
 * stored, so a changed property shows at the next read.
 */
import type { BaseMap } from '../../../core/base/BaseMap';
import { Scale_Num } from '../../../defs/consts/scale';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { type Family, families, fightValue, hundredths } from './fightValues';

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type MapClass = abstract new (...args: any[]) => BaseMap;

/** Gives a hero or a fighter the values that count in a fight, computed from its properties when read. */
export function Fighting<B extends MapClass>(Base: B) {
  abstract class Fighter extends Base {
    /**
     * Gives the stored property, without temporary additions.
     */
    abstract getPropByIndex(index: number): number;

    /** A property with everything that adds to it for a while. */
    protected presentProp(index: number): number {
      // A subclass can override this to add passing effects; the families and the damage getters
      // then follow.
      return this.getPropByIndex(index);
    }

    /**
     * The arguments are property indexes, not amounts. A scale2 of 0 means that there is no second
     * scale, so property 0 cannot serve as one.
     */
    getFightPropByIndex(base: number, scale: number, temp: number, scale2 = 0): number {
      return fightValue(
        this.presentProp(base),
        this.presentProp(scale),
        this.presentProp(temp),
        scale2 ? this.presentProp(scale2) : 0,
      );
    }

    protected familyValue(family: Family): number {
      return this.getFightPropByIndex(family.base, family.scale, family.flat, family.scale2);
    }
    /**
     * Reads the stored property directly, so what an override of presentProp adds does not reach
     * these values.
     */
    protected ratio(index: number): number {
      return this.getPropByIndex(index) / Scale_Num;
    }

    get maxHpFight(): number {
      return this.familyValue(families.maxHp);
    }
    get attackFight(): number {
      return this.familyValue(families.attack);
    }
    get defenceFight(): number {
      return this.familyValue(families.defence);
    }
    get magicDefenceFight(): number {
      return this.familyValue(families.magicDefence);
    }
    get hitFight(): number {
      return this.familyValue(families.hit);
    }
    get dodgeFight(): number {
      return this.familyValue(families.dodge);
    }
    get criticalFight(): number {
      return this.familyValue(families.critical);
    }
    get disCriticalFight(): number {
      return this.familyValue(families.disCritical);
    }

    /**
     * The lasting and the temporary part are summed before the conversion, so they weigh the same.
     */
    get damageIncreaseFight(): number {
      return hundredths(this.presentProp(p.damageIncrease) + this.presentProp(p.damageIncreaseTemp));
    }
    get damageDecreaseFight(): number {
      return hundredths(this.presentProp(p.damageDecrease) + this.presentProp(p.damageDecreaseTemp));
    }
    /** Chance to paralyse. */
    get benumbProFight(): number {
      return this.ratio(p.benumbPro);
    }
    get disBenumbProFight(): number {
      return this.ratio(p.disBenumbPro);
    }
  }
  return Fighter;
}
