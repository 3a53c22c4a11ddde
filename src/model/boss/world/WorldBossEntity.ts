import { FeatureModel } from '../../../core/model/FeatureModel';
import { prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import * as features from './features';

declare module '../../../core/model/Models' {
  interface Models {
    worldBossEntity: WorldBossEntity;
  }
}

/** The boss whom all servers fight each evening. Everything is worked out when a screen asks. */
export class WorldBossEntity extends FeatureModel('worldBossEntity', prop_WorldBossEntity, features) {}
