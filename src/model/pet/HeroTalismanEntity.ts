import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    heroTalismanEntity: HeroTalismanEntity;
  }
}

/** The pets of all heroes. */
export class HeroTalismanEntity extends FeatureModel(
  'heroTalismanEntity',
  prop_HeroTalismanEntity,
  features,
) {}
