/*
 * Ties the general feature type to the battle entity, the values of cmdID and the keys of
 * prop_BattleEntity.
 */
import type { cmdID, prop_BattleEntity } from '../../defs/models/battleEntity';
import type { BattleEntity } from './BattleEntity';
import type { Feature } from '../FeatureModel';

export type BattleCommand = (typeof cmdID)[keyof typeof cmdID];
export type BattleValue = keyof typeof prop_BattleEntity;

export type BattleFeature = Feature<BattleEntity, BattleCommand, BattleValue>;
