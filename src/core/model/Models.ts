import type { ModelName } from '../../defs/models/tables';
import type { StandIns } from '../../defs/toCome';
import type { ServingModel } from './FeatureModel';

/**
 * The class behind each registered name. Every model adds itself:
 * `declare module '../core/model/Models' { interface Models { userEntity: UserEntity } }`
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the models' own files
export interface Models {}

export type ModelClassOf<N extends ModelName> = new () => N extends keyof Models
  ? Models[N]
  : ServingModel<N>;

export type ModelOf<N extends ModelName> = (N extends keyof Models ? Models[N] : ServingModel<N>) &
  StandIns<N>;
