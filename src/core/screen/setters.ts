import type { ModelName, ValueName } from '../../defs/models/tables';
import type { Value } from '../model/inferred';

/** Infers a screen's members from `this`, which is generic inside a class and so cannot be tested itself. */
export type Members<S> = { [K in keyof S]: S[K] };

type Setters<M extends ModelName, S> = keyof S & ValueName<M> & `cp_${string}`;

type Misfits<M extends ModelName, S> = {
  [V in Setters<M, S>]: [Value<M, V>] extends [S[V]] ? never : V;
}[Setters<M, S>];

/** Lets a screen follow a model only if its setters take what that model publishes; else names the setter. */
export type Followed<M extends ModelName, S> = [Misfits<M, S>] extends [never]
  ? unknown
  : { 'setter does not take what the model publishes': Misfits<M, S> };
