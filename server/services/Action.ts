import type { Command } from '../../src/defs/models/tables';
import type { Random } from '../../src/platform/clock/random';
import type { Call } from '../features/Feature';
import { countDeeds } from '../players/countDeeds';
import type { News, Push } from '../players/news';
import type { Player } from '../players/Player';
import type { Players } from '../players/Players';
import type { GameService } from './GameService';
import type { SharedKey, SharedRecord } from './SharedRecords';

/**
 * Something that is done as a whole or not at all, to any players and shared records. Nothing is saved, sent or
 * started before its end; a refusal undoes everything. What is sent leaves once all that has changed is safe.
 */
export interface Action {
  readonly game: GameService;
  readonly players: Players;
  readonly random: Random;
  /** When the server opened for the first time. */
  readonly openedAt: number;
  readonly now: number;
  /** Whether clients pay with the practice shell. Without it nobody here can take a payment. */
  readonly practice: boolean;
  /** Takes a player into the action, connected or not. Ask for this before changing anybody but the caller. */
  callOf(player: Player): Call;
  /** Takes a shared record into the action; see `shared`. */
  open(kind: string, key: SharedKey): SharedRecord;
  /** Tells something to every connected player of whom `isMeant` is true. */
  tell(isMeant: (player: Player) => boolean, command: Command, value?: unknown): void;
  /** Tells something to those of these players who are connected. */
  tellEach(playerIds: Iterable<number>, command: Command, value?: unknown): void;
  /** Another action after some milliseconds on the services' clock, whoever is connected then. */
  after(ms: number, run: (action: Action) => unknown): void;
  /** An action of his own for each of these players, right after this one: a fault with one ends nothing else. */
  afterwards(players: Iterable<Player>, run: (call: Call) => unknown): void;
  /** The same for what is no player, such as "guild 10001". */
  aside(whom: string, run: (action: Action) => unknown): void;
}

interface Part {
  readonly call: Call;
  readonly pushes: Push[];
  isQuiet: boolean;
}

/** Whatever can go wrong does so before anything is settled. */
function prepare(
  records: ReadonlySet<SharedRecord>,
  parts: ReadonlyMap<Player, Part>,
): () => (readonly [Part, News])[] {
  const shared = [...records].map((record) => record.prepare());
  const players = [...parts].map(([player, part]) => [part, player.prepare()] as const);
  return () => {
    for (const settle of shared) settle();
    return players.map(([part, settle]) => [part, settle()]);
  };
}

/** Runs an action. Each of its players hears first what has changed for him, then what else he was told. */
export function runAction<T>(game: GameService, run: (action: Action) => T): T {
  const { players, random, openedAt, now, practice, records } = game.world;
  const parts = new Map<Player, Part>();
  const opened = new Set<SharedRecord>();
  const afterwards: (() => unknown)[] = [];

  const action: Action = {
    game,
    players,
    random,
    openedAt,
    now: now(),
    practice,
    callOf: (player) => (parts.get(player) ?? takeIn(player)).call,
    open(kind, key) {
      const record = records.open(kind, key);
      opened.add(record);
      return record;
    },
    tell: (isMeant, command, value) => void afterwards.push(() => game.tell(isMeant, { command, value })),
    tellEach: (ids, command, value) => void afterwards.push(() => game.send(ids, command, value)),
    after: (ms, next) => void afterwards.push(() => game.schedule.after(ms, () => game.act(next))),
    afterwards(others, next) {
      for (const player of others) afterwards.push(() => game.actAside(player, next));
    },
    aside: (whom, next) => void afterwards.push(() => game.aside(whom, next)),
  };

  function takeIn(player: Player): Part {
    const call: Call = {
      ...action,
      player,
      push: (command, value) => void part.pushes.push({ command, value }),
      quiet: () => void (part.isQuiet = true),
      later(ms, next) {
        const line = game.online.get(player.id);
        const isStillThere = (): boolean => line !== undefined && line === game.online.get(player.id);
        action.after(ms, ({ callOf }) => isStillThere() && next(callOf(player)));
      },
    };
    const part: Part = { call, pushes: [], isQuiet: false };
    parts.set(player, part);
    return part;
  }

  let result: T;
  let settleAll: () => (readonly [Part, News])[];
  try {
    result = run(action);
    for (const [player, { call }] of parts) while (player.uncounted.size > 0) countDeeds(call);
    settleAll = prepare(opened, parts);
  } catch (error) {
    for (const changed of [...opened, ...parts.keys()]) changed.restore();
    throw error;
  }
  for (const [{ call, pushes, isQuiet }, news] of settleAll()) {
    const tell = (command: Command, value: unknown): void => game.send([call.player.id], command, value);
    for (const { command, quiet, value, aloud } of [...news, ...pushes]) {
      if (isQuiet && aloud) tell(command, aloud);
      tell(isQuiet && quiet ? quiet : command, value);
    }
  }
  for (const step of afterwards) step();
  return result;
}
