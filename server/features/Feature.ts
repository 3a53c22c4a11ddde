import type { cmdID as battleMessages } from '../../src/defs/models/battleEntity';
import type { Command } from '../../src/defs/models/tables';
import type { Random } from '../../src/platform/clock/random';
import type { Player } from '../players/Player';
import type { Players } from '../players/Players';
import type { Answered, Answers } from '../services/RouteTable';

/** One request of a player who is in the game. */
export interface Call {
  readonly player: Player;
  readonly players: Players;
  readonly random: Random;
  /** When the server opened for the first time. */
  readonly openedAt: number;
  readonly now: number;
  /** Tells the client something more before the answer goes out. */
  push(command: Command, value?: unknown): void;
  /** Tells something to every connected player of whom `isMeant` is true, this one included. */
  tell(isMeant: (player: Player) => boolean, command: Command, value?: unknown): void;
  /** The client is to hear of gains only through the answer, which shows them. */
  quiet(): void;
  /** Does something more after some milliseconds, if the player is still there. */
  later(ms: number, run: (call: Call) => unknown): void;
}

/** What battle messages are answered with, under their own name. Those without an answer give nothing. */
export type BattleAnswers = {
  readonly [M in keyof typeof battleMessages]?: (
    call: Call,
    data: Readonly<Record<string, unknown>>,
  ) => unknown;
};

/**
 * The rules of one feature, in a file of their own that stands in the list of `index.ts`:
 *
 *     export const names: Feature = {
 *       answers: {
 *         a_user_changeName({ player, players }, { name }) {
 *           player.pay([[spItemIdKey.changeNameCard, 1]]);
 *           if (!players.rename(player, nameOf(name))) refuse('roleNameUsed');
 *         },
 *       },
 *     };
 *
 * An answer changes the player's state and returns the value that the client expects. What has changed is
 * saved and pushed to the client before the answer; a refusal, wherever it comes, undoes all of it. Arguments
 * are unchecked: read them through `input.ts`.
 */
export interface Feature {
  readonly answers?: Answers<Call>;
  readonly battle?: BattleAnswers;
  /** Runs when the player has entered, also after a lost connection. */
  entered?(call: Call): void;
  /** Runs when the player's connection has ended. */
  left?(call: Call): void;
  /** Hears of every answered request, whatever feature has answered it, before the client does. */
  follow?(call: Call, answered: Answered): void;
}

/** What a feature keeps for each player beside the common records; made when it is first asked for. */
export const keepsake =
  <T>(name: string, make: () => T) =>
  ({ state }: Player): T =>
    (state.more[name] ??= make()) as T;
