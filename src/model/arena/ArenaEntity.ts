import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_ArenaEntity } from '../../defs/models/arenaEntity';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    arenaEntity: ArenaEntity;
  }
}

/** The player's place among the fighters of the arena. */
export class ArenaEntity extends FeatureModel('arenaEntity', prop_ArenaEntity, features) {}
