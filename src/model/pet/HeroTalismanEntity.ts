import { prop_HeroTalismanEntity as key } from '../../defs/models/heroTalismanEntity';
import { Game } from '../../core/app/Game';
import { FeatureModel } from '../../core/model/FeatureModel';
import type { ModelOf } from '../../core/model/Models';
import type { HeroEntity } from '../hero/record/HeroEntity';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    heroTalismanEntity: HeroTalismanEntity;
  }
}

/** The pets. They are stored on the heroes' records, so this model keeps nothing itself. */
export class HeroTalismanEntity extends FeatureModel('heroTalismanEntity', key, features) {
  get heroes(): ModelOf<'heroManagerEntity'> {
    return Game.getEntity('heroManagerEntity');
  }

  /** The selected hero when no place is named. */
  heroAt(index?: number | null): HeroEntity | undefined {
    return this.heroes.getHeroByIndex(index ?? this.heroes.selectedIndex);
  }
}
