/*
 * Works out combat power from property sums, for all pets of a hero, for one pet or for one
 * awakening row. The sums come from the pet rules in two versions, and the one with skills feeds
 * the power.
 */
import { getItemById } from '../../defs/tables/access';
import { cfg_t_elfWakingLvl, t_elfWakingLvl_propertys } from '../../defs/tables/columns';
import { type PetEntry, type PetMap, sumPets } from '../../rules/pet';
import { getCombatByPropObj } from '../../rules/player';
import type { HeroTalismanEntity } from './HeroTalismanEntity';

type Properties = Readonly<Record<number, number>>;

export type PetCombatInfo = readonly [
  combat: number,
  properties: Properties,
  pets: number,
  skills: number,
  groups: number,
];

/**
 * Level 1, with aptitude, star and cap step at 0.
 */
const NEW_PET: PetEntry = [1, 0, 0, 0];

/** Combat power of pets, for display only. Skills count for it, but are left out of the listed properties. */
export class PetCombat {
  /**
   * Without a hero or an active pet the result is zero, even if group flags are set.
   */
  calTaliCombat(this: HeroTalismanEntity, heroId: number): PetCombatInfo {
    const hero = this.heroes.getHeroById(heroId);
    const count = Object.keys(hero?.talismanData ?? {}).length;
    if (!hero || count === 0) return [0, {}, 0, 0, 0];
    const { properties, withSkills, skillIds, groups } = sumPets(hero.talismanData, hero.talismanFg);
    return [getCombatByPropObj(withSkills), properties, count, skillIds.length, groups];
  }

  /**
   * A pet missing from the map is valued as a new one. No group flags are passed on, so this is
   * the pet's own power.
   */
  calTaliCombatById(pets: PetMap | undefined, petId: number): readonly [combat: number, Properties] {
    if (!pets) return [0, {}];
    const { properties, withSkills } = sumPets({ [petId]: pets[petId] ?? NEW_PET });
    return [getCombatByPropObj(withSkills), properties];
  }

  /** Of one level of an awakened fairy. */
  calCombatByElfId(rowId: number): number {
    const pairs = getItemById(cfg_t_elfWakingLvl, rowId)?.[t_elfWakingLvl_propertys];
    return getCombatByPropObj(Object.fromEntries(pairs ?? []));
  }
}
