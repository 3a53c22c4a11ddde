import type { Action } from '../services/Action';
import type { GameService } from '../services/GameService';
import { completeAll } from '../saves/complete';
import { type Complete, completions, type SharedKey } from '../services/SharedRecords';

/** Saved records of one kind that several players share, such as guilds by their id. */
export interface Shared<T> {
  /** For reading. Don't keep it: a refused action puts another object in its place. */
  find(game: GameService, key: SharedKey): Readonly<T> | undefined;
  all(game: GameService): Readonly<T>[];
  /** The keys of all that ever were. */
  keys(game: GameService): SharedKey[];
  /** For changing: it is saved when the action succeeds. `make` gives it when there is none yet. */
  change(action: Action, key: SharedKey, make?: () => T): T;
  remove(action: Action, key: SharedKey): void;
}

/**
 * The name of a kind goes into the names of its records. `begin` gives an empty one. `isComplete` is for kinds of which
 * not everything that is missing can be made up.
 */
export function shared<T extends object>(
  kind: string,
  begin: () => T,
  isComplete: Complete = () => true,
): Shared<T> {
  completions.set(kind, (value) => isComplete(value) && completeAll(value, begin()));
  return {
    find: ({ world }, key) => world.records.ofKind(kind).get(key)?.value as T | undefined,
    all: ({ world }) =>
      [...world.records.ofKind(kind).values()].flatMap(({ value }) =>
        value === undefined ? [] : [value as T],
      ),
    keys: ({ world }) => world.records.keys(kind),
    change: (action, key, make = begin) => (action.open(kind, key).value ??= make()) as T,
    remove: (action, key) => void (action.open(kind, key).value = undefined),
  };
}

/** What a feature keeps in memory for as long as the services run; made when it is first asked for. */
export function lasting<T>(make: (game: GameService) => T): (game: GameService) => T {
  const made = new WeakMap<GameService, T>();
  return (game) => {
    if (!made.has(game)) made.set(game, make(game));
    return made.get(game)!;
  };
}
