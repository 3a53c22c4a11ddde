import type { HeroEntity } from './record/HeroEntity';

/** A hero's fight values: first the whole numbers, then the ratios (1 is 100 %). */
export const fightSheet = (hero: HeroEntity) => ({
  id: hero.id,
  ...hero.getCurProp(),
  benumbProFight: hero.benumbProFight,
  damageIncreaseFight: hero.damageIncreaseFight,
  deathBlow: hero.deathBlow,
  criticalHurt: hero.criticalHurt,
  dodgeAddHp: hero.dodgeAddHp,
  disBenumbProFight: hero.disBenumbProFight,
  damageDecreaseFight: hero.damageDecreaseFight,
  criticalDamage: hero.criticalDamage,
  criticalDecreaseTemp: hero.criticalDecreaseTemp,
});

export type FightSheet = ReturnType<typeof fightSheet>;
