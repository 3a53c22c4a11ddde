import type { CTaskType, EntrustTaskType } from '../../src/defs/enums/tasks';
import type { Route } from '../../src/defs/protocol/routeArgs';
import type { id_c_open } from '../../src/defs/tables/rowIds';
import type { Args } from '../services/RouteTable';
import type { Player } from './Player';

/**
 * Something that a player does and that tasks or activities count. It is done by `player.did(deed)`, or as
 * `done`, `total` or `spends` say.
 */
export interface Deed {
  /** The kinds of tasks that ask for it. */
  readonly task?: CTaskType;
  readonly entrust?: EntrustTaskType;
  /** What has to be open before a daily task asks for it. */
  readonly opening?: keyof typeof id_c_open;
  /** How often it can still be done, where it has an end. No daily task asks for more. */
  readonly left?: (player: Player) => number;
  /** How far the player has come. Tasks of a day or a week count what was done since they began, all others this. */
  readonly reached?: (player: Player) => number;
  /** A number that only grows: each step is a deed. */
  readonly total?: (player: Player) => number;
  /** How often an answered request has done it. */
  readonly done?: { readonly [R in Route]?: (args: Args<R>, answer: unknown) => number };
  /** An item: each one that `player.pay` takes is a deed. */
  readonly spends?: number;
  /** The save keeps how often it was done, by day and in all, for `timesDone`. */
  readonly isTallied?: boolean;
}

/** By names that are unique among all features; saves hold them. */
export type Deeds = Readonly<Record<string, Deed>>;

/** How often each deed has just been done. */
export type Steps = ReadonlyMap<Deed, number>;
