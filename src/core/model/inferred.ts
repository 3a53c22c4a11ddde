import type { Command, ModelName, ValueName } from '../../defs/models/tables';
import type { CommandOf } from './Feature';
import type { Models } from './Models';

/* The types of commands, answers and values, read from the steps of the models' features. */

/** In a model's list of features, classes have capitalised names and tables do not. */
export type PartNames<F> = keyof F & Capitalize<keyof F & string>;
type Tables<F> = F[Exclude<keyof F, PartNames<F>>];

type TablesOf<N> = N extends keyof Models
  ? Models[N] extends { readonly features: infer F }
    ? Tables<F>
    : never
  : never;

type Find<Table, Kind extends string, Name extends PropertyKey> = Table extends {
  readonly [K in Kind]: { readonly [S in Name]: infer Step };
}
  ? Step
  : never;

type OwnerOf<C> = { [N in ModelName]: C extends CommandOf<N> ? N : never }[ModelName];

type CommandStep<C extends Command, Kind extends string = 'commands'> = C extends unknown
  ? Find<TablesOf<OwnerOf<C>>, Kind, C>
  : never;
type ValueStep<N, V extends PropertyKey> = V extends unknown ? Find<TablesOf<N>, 'values', V> : never;

type Data<Step> = Step extends (model: never, ...rest: infer Rest) => void
  ? Rest extends []
    ? undefined
    : Rest[0]
  : never;

/** Missing parameters arrive as `{}`, so they may be left out when all their fields are optional. */
type Optional<P> = P extends object ? (Partial<P> extends P ? P | undefined : P) : P;

/** A value without a step takes any argument. */
type Input<Step> = [Step] extends [never] ? unknown : Optional<Data<Step>>;

type Result<Step> = Step extends (...args: never) => infer R ? Exclude<R, void> : never;

/** The parameters of a command; `never` when no model serves it, so that nobody can post it. */
export type ParamsOf<C extends Command> = [CommandStep<C>] extends [never] ? never : Input<CommandStep<C>>;

/** What the model answers to a command that succeeds; `never` when no answer reaches the screen. */
export type ResultOf<C extends Command> =
  Extract<Result<CommandStep<C>>, object | null> | Result<CommandStep<C, 'answers'>>;

/** The argument with which a value is asked. */
export type ArgOf<N extends ModelName, V extends ValueName<N>> = Input<ValueStep<N, V>>;

/** What a model publishes under a name, for a screen's setter: `set cp_x(x: Value<'bagEntity', 'cp_x'>)` */
export type Value<N extends ModelName, V extends ValueName<N>> = Result<ValueStep<N, V>>;

/** One argument in a rest list, optional where it may be `undefined`. */
export type OneArg<P, More extends unknown[] = []> = undefined extends P
  ? [params?: P, ...more: More]
  : [params: P, ...more: More];
