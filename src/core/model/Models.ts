import type { ModelName } from '../../defs/models/tables';

/**
 * The class behind each registered name. Every model adds itself:
 * `declare module '../core/model/Models' { interface Models { userEntity: UserEntity } }`
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the models' own files
export interface Models {}

export type ModelOf<N extends ModelName> = Models[N];

export type ModelClassOf<N extends ModelName> = new () => Models[N];
