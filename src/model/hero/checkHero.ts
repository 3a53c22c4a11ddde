import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { type CheckResult, type Obstacle, resultOf } from '../check';
import type { HeroManagerEntity } from './HeroManagerEntity';
import type { HeroEntity } from './record/HeroEntity';

/** Runs a check on a hero, the selected one when no place is named. */
export function checkHero(
  heroes: HeroManagerEntity,
  index: number | undefined,
  obstacle: (hero: HeroEntity) => Obstacle | undefined,
): CheckResult {
  const hero = heroes.getHeroByIndex(index ?? heroes.selectedIndex);
  return resultOf(hero ? obstacle(hero) : [code.noHero]);
}
