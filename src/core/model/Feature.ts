import type { CommandTables, ModelName, ValueName } from '../../defs/models/tables';
import type { ModelOf } from './Models';

/** The ids in a model's own `cmdID` table. */
export type CommandOf<N extends ModelName> = CommandTables[N][keyof CommandTables[N]] & string;

/**
 * A step takes the model and at most one argument, and must declare the types of both.
 *
 * The second signature only keeps TypeScript from typing steps by context. It would then infer their results
 * together with the table, and a step that posts a command or publishes a value would depend on itself.
 */
type Step<M> = ((model: M, data: never) => void) | ((model: M, data: never, unused: never) => void);

/**
 * One feature of a model: `export const letters = { … } satisfies Feature<'mailEntity'>`. The parameters and
 * results of its steps are the types against which screens are checked.
 */
export interface Feature<N extends ModelName> {
  /** Serve `exeCmd`. An object that a step returns answers the waiting screen at once, without the server. */
  readonly commands?: { readonly [C in CommandOf<N>]?: Step<ModelOf<N>> };
  /** Take the server's answers and pushes. What a step returns answers the waiting screen. */
  readonly answers?: { readonly [command: string]: Step<ModelOf<N>> };
  /** Build the values that screens follow. When a step returns `undefined`, nothing is published. */
  readonly values?: { readonly [V in ValueName<N>]?: Step<ModelOf<N>> };
}

/** The result of a step that may deliver it later, through `tell` or `notifyCmd`. */
export type Later<T> = T | void;

/** Declares a value that cannot be built on demand and is only sent with `tell`: `cp_levelUp: told<number>()` */
export const told =
  <T>() =>
  (): Later<T> => {};
