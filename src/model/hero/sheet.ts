import type { HeroEntity } from './record/HeroEntity';

/** What a hero is worth in a fight: whole numbers, then ratios of which 1 is all. */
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
