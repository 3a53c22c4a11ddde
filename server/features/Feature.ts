import type { cmdID as battleMessages } from '../../src/defs/models/battleEntity';
import type { Command } from '../../src/defs/models/tables';
import type { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import type { Career } from '../players/careers';
import type { Deeds, Steps } from '../players/Deed';
import type { Player } from '../players/Player';
import type { HeroRecord } from '../players/records';
import type { Room, Sent } from '../rooms/Room';
import type { Action } from '../services/Action';
import type { GameService } from '../services/GameService';
import type { Answered, Answers } from '../services/RouteTable';

/** An action as it concerns one player: his request, or his part in somebody else's action. */
export interface Call extends Action {
  readonly player: Player;
  /** Tells the client something more before the answer goes out. */
  push(command: Command, value?: unknown): void;
  /** The client is to hear of gains only through the answer, which shows them. */
  quiet(): void;
  /** Does something more after some milliseconds, if the player is still there. */
  later(ms: number, run: (call: Call) => unknown): void;
}

/** Something that is sold for money. */
export type Offer = NamedRow<'c_recharge'>;

type LoginField = (typeof dsConsts.LoginData)[keyof typeof dsConsts.LoginData];

/**
 * What battle messages are answered with, under their own name. Those without an answer give nothing. They come
 * by the hundred and so run outside an action: whatever changes a save goes through `game.act`.
 */
export type BattleAnswers = {
  readonly [M in keyof typeof battleMessages]?: (game: GameService, sender: Player, sent: unknown) => unknown;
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
  /** The room into which the data of a "syncEnter" lead, if it is one of this feature's. May refuse. */
  roomFor?(game: GameService, player: Player, enter: Sent): Room | undefined;
  /** What using some of an item does, by item id, where that is more than giving other items. */
  readonly itemEffects?: Readonly<Record<number, (call: Call, count: number) => void>>;
  /**
   * Runs when the player has entered, also after a lost connection. A new client, such as a page that was opened anew,
   * knows nothing of what the last one was doing.
   */
  entered?(call: Call, isNewClient?: boolean): void;
  /** Runs when the player's connection has ended. */
  left?(call: Call): void;
  /** Hears of every answered request, whatever feature has answered it, before the client does. */
  follow?(call: Call, answered: Answered): void;

  /**
   * Runs once on each server day on which the player plays: at midnight while he is online, else when he enters.
   * Then it comes before the login record, and its pushes are dropped.
   */
  newDay?(call: Call): void;
  /** The same for each week from Monday, before `newDay`. */
  newWeek?(call: Call): void;
  /**
   * Runs when the clock was ahead and has gone back: what the feature has noted for the player in the future would keep
   * him waiting until then. A day that has begun becomes today, without its gifts; see `bringBack`. Keepsakes
   * bring their own field `at` back by themselves, and waits end with `isWaiting`.
   */
  clockBack?(call: Call): void;
  /**
   * Runs for each hour that has passed for the player, also for those of the last day that he was away: neighbours may
   * do something to him. `at` is the end of the hour.
   */
  visited?(call: Call, at: number): void;
  /** The feature's fields of the login record. The player's and the heroes' records travel whole anyway. */
  loginData?(call: Call): { readonly [F in LoginField]?: unknown };

  /** What the feature adds to a hero's properties, and so to the combat power. Asked after every call. */
  properties?(player: Player, hero: HeroRecord): Pairs;
  /** The hero's field that keeps the combat power of the feature's properties alone. */
  readonly appraisedIn?: (typeof dsConsts.HeroEntity)['wingCombat' | 'partnerCombat'];
  /** Combat power beyond what the properties are worth, as a whole number. */
  combat?(player: Player, hero: HeroRecord): number;
  /** Gives a ready-made player or a neighbour what he owns of the feature. Level, heroes and gear are there. */
  career?(player: Player, career: Career): void;

  /**
   * Whether the feature sells this offer to the player now. No order is given unless some feature does. It refuses
   * when he has reached the offer's limit; an order that is paid all the same brings diamonds instead.
   */
  sells?(call: Call, offer: Offer): boolean;
  /**
   * Hears once of every credited order, whoever has sold it; the row's diamonds, score and items are given, and
   * `counted` follows. The money is paid, so this must not refuse, even when the offer has ended meanwhile.
   */
  paid?(call: Call, offer: Offer): void;

  /** What can be done in the feature, for tasks and activities to count. */
  readonly deeds?: Deeds;
  /**
   * Hears what has just been done, in whatever feature: on entering, after each request, and after each deed, also one
   * that others bring about while the player is away.
   */
  counted?(call: Call, steps: Steps): void;
}

export { dailyKeepsake, keepsake, weeklyKeepsake } from '../players/keepsake';
