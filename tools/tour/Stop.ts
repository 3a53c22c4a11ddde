import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Career } from '../../server/players/careers';
import { MASTER, NOVICE } from '../../server/players/guests';

import { type Goods, Player } from '../../server/players/Player';
import type { Reason } from '../../server/services/refuse';
import type { Mishap } from '../../server/testing/Mishaps';
import type { Route } from '../../src/defs/protocol/routeArgs';
import type { BattleType } from '../../src/defs/enums/battle';
import type { Command } from '../../src/defs/models/tables';
import { screens } from '../../src/defs/screens/screens';
import { id_c_msgCode } from '../../src/defs/tables/rowIds';
import type { Point } from '../../src/platform/node/geometry';
import type { RouteArgs } from './Companion';
import type { Mood } from './inside/Network';
import { type Moment, timeOf } from './moments';
import { roam } from './roam';
import { type Name, spell, type Target } from './Target';
import { ME, type Setting, type Visit } from './Visit';
import { PASSWORD, type World } from './World';

const SECOND = 1000;

export interface Step {
  title: string;
  /** File and line at which it was written. */
  place: string;
  run(visit: Visit): Promise<unknown> | void;
  /** It looks at the refusals that the step before has met. */
  expectsRefusal?: boolean;
}

/** Arguments of a request, or how to find them when the step runs. */
type Lazy<T> = T | ((world: World) => T);

const placeOfCaller = (): string => /stops[\\/][\w.]+:\d+/.exec(new Error().stack ?? '')?.[0] ?? '';

/**
 * One visit to the game: who plays, what he does, and what must come of it. Every method gives a longer stop and
 * leaves this one as it is, so stops can share their beginning. Each runs with fresh services and a fresh client.
 * Whatever must show or be tapped is awaited for five seconds of game time.
 */
export class Stop {
  constructor(
    readonly setting: Setting,
    readonly steps: readonly Step[] = [],
    readonly allowed: readonly RegExp[] = [],
  ) {}

  // ---- who and when; these hold for the whole stop

  /** Another level, stage, number of heroes and so on. */
  career(changes: Partial<Career>): Stop {
    return this.set({ career: { ...(this.setting.career ?? NOVICE), ...changes } });
  }

  /** When the stop begins; without it on Monday at ten. */
  at(moment: Moment): Stop {
    return this.set({ time: timeOf(moment) });
  }

  /** The server's age, 1 on its first day; without it 30. */
  serverDay(serverDay: number): Stop {
    return this.set({ serverDay });
  }

  /** Faults that this stop brings about on purpose. */
  allow(...faults: RegExp[]): Stop {
    return new Stop(this.setting, this.steps, [...this.allowed, ...faults]);
  }

  // ---- the services; before the first deed these prepare the saved state, later the client hears of them

  with(change: (player: Player, world: World) => unknown): Stop {
    return this.step('with', async (visit) => {
      await change(visit.player, visit.world);
      await visit.publish();
    });
  }

  /** Gets goods on top of his own. */
  has(...goods: Goods): Stop {
    return this.with((player) => player.give(goods));
  }

  /** Has none of these items. */
  lacks(...items: number[]): Stop {
    return this.with((player) => player.pay(items.map((item) => [item, player.count(item)])));
  }

  /** A second player on the same server, who is not in the game until he asks something. */
  other(name: string, career: Partial<Career> = {}): Stop {
    return this.step(`other ${name}`, async ({ world }) => {
      await world.settle(name, { ...MASTER, ...career });
      world.services.players.rename(world.playerOf(name), name);
      world.publish();
    });
  }

  /** A request by one of the `other` players; by `ME` only before the first deed. A refusal fails the stop. */
  asks<R extends Route>(name: string, route: R, args?: Lazy<RouteArgs<R>>): Stop {
    return this.step(`${name} asks ${route}`, async (visit) => {
      const companion = await visit.companion(name);
      await companion.ask(route, typeof args === 'function' ? args(visit.world) : args);
      if (name === ME) await visit.dismiss(name);
      await visit.publish();
    });
  }

  /** The services push something to the player. */
  push(command: Command, value: unknown): Stop {
    return this.step(`push ${command}`, async (visit) => {
      await visit.ask('catchUp');
      visit.world.services.game.tell((player) => player === visit.player, { command, value });
      await visit.publish();
    });
  }

  /** The next request of a command goes wrong. */
  mishap(command: string, mishap: Mishap): Stop {
    return this.step(`mishap for ${command}`, ({ world }) => world.services.mishaps.plan(command, mishap));
  }

  /** From now on, or until `network('usual')`. */
  network(mood: Mood): Stop {
    return this.step(`${mood} network`, (visit) => visit.ask('setNetwork', mood));
  }

  // ---- deeds

  /** Taps one after another, scrolling where needed. */
  tap(...targets: Target[]): Stop {
    return this.each('tap', targets, (visit, target) => visit.act('tap', target));
  }

  hold(target: Target, seconds: number): Stop {
    return this.step(`hold ${spell(target)}`, (visit) => visit.act('hold', target, seconds * SECOND));
  }

  /** So many quick taps. */
  hurry(target: Target, taps: number): Stop {
    return this.step(`hurry ${spell(target)}`, (visit) => visit.act('hurry', target, taps));
  }

  /** Drags onto another node, or by so many pixels. */
  drag(target: Target, to: Target | Point): Stop {
    return this.step(`drag ${spell(target)}`, (visit) => visit.act('drag', target, to));
  }

  type(field: Target, text: string): Stop {
    return this.step(`type into ${spell(field)}`, (visit) => visit.act('type', field, text));
  }

  /** Opens a screen without the way to it. */
  open(screen: keyof typeof screens, params?: Lazy<object | string | number | boolean>): Stop {
    return this.step(`open ${screen}`, (visit) =>
      visit.act('open', screens[screen], typeof params === 'function' ? params(visit.world) : params),
    );
  }

  /** Follows a link, as tasks and messages do. */
  link(mainId: number, ...rest: unknown[]): Stop {
    return this.step(`link ${mainId}`, (visit) => visit.act('link', [mainId, ...rest]));
  }

  /** Gives a command to a model, in place of a screen. */
  command(id: Command, params?: Lazy<object>): Stop {
    return this.step(`command ${id}`, (visit) =>
      visit.act('command', id, typeof params === 'function' ? params(visit.world) : params),
    );
  }

  /** Starts a fight without the way to it. */
  battle(type: BattleType, subType: number, params: object = {}): Stop {
    return this.step(`battle ${type + subType}`, (visit) => visit.act('battle', type, subType, params));
  }

  /** Plays on for some game time. */
  wait(seconds: number): Stop {
    return this.step(`wait ${seconds} s`, (visit) => visit.ask('wait', seconds * SECOND));
  }

  /** Closes the game and logs in again: at once, after some seconds, or at a later moment. */
  comeBack(when: number | Moment = 0): Stop {
    return this.step(`come back ${when}`, async (visit) => {
      const [fault] = await visit.leave();
      if (fault) throw new Error(fault);
      visit.world.passTo(typeof when === 'number' ? visit.world.now + when * SECOND : timeOf(when));
    });
  }

  /** Taps whatever shows, with now and then a cut link or a refused answer. */
  roam(taps: number, seed: number): Stop {
    return this.step(`${taps} random taps`, (visit) => roam(visit, taps, seed));
  }

  // ---- what must come of it

  see(...targets: Target[]): Stop {
    return this.each('see', targets, (visit, target) => visit.ask('see', target));
  }

  /** Like `see`, for what takes long: the end of a fight, a countdown. */
  until(target: Target, seconds = 180): Stop {
    return this.step(`until ${spell(target)}`, (visit) => visit.ask('see', target, seconds * SECOND));
  }

  gone(...targets: Target[]): Stop {
    return this.each('gone', targets, (visit, target) => visit.ask('gone', target));
  }

  untilGone(target: Target, seconds = 180): Stop {
    return this.step(`until gone ${spell(target)}`, (visit) => visit.ask('gone', target, seconds * SECOND));
  }

  /** These show other words than before the last deed. */
  changes(...targets: Target[]): Stop {
    return this.each('changes', targets, (visit, target) => visit.ask('changes', target));
  }

  /** A fly text or a message box has said this since the last deed. */
  told(words: Name): Stop {
    return this.step(`told ${words}`, (visit) => visit.ask('told', words));
  }

  /** The last deed has opened nothing, and the player was told why. */
  locked(words: Name = /./): Stop {
    return this.step(`locked ${words}`, (visit) => visit.ask('locked', words));
  }

  /** The services have refused the deed just before. Any other refusal fails the stop. */
  refused(reason: Reason): Stop {
    const run = ({ refusals }: Visit): void => {
      const place = refusals.findIndex(({ code }) => code === id_c_msgCode[reason]);
      if (place < 0) throw new Error('there was no such refusal');
      refusals.splice(place, 1);
    };
    return this.add({ title: `refused ${reason}`, place: placeOfCaller(), run, expectsRefusal: true });
  }

  /** Something is true of the saved player, who is also given as he was before the last deed. */
  check(isSo: (player: Player, before: Player, world: World) => boolean): Stop {
    return this.step('check', (visit) => {
      if (!isSo(visit.player, earlier(visit), visit.world))
        throw new Error(`this is not so: ${String(isSo)}`);
    });
  }

  /** The last deed has raised his combat power, or with -1 lowered it. */
  combat(sign: 1 | -1 = 1): Stop {
    const { combat } = dsConsts.UserEntity;
    return this.check((now, before) => Math.sign(now.user[combat] - before.user[combat]) === sign);
  }

  /** He has more of an item than before the last deed: exactly so many, if a count is given. */
  gains(item: number, count?: number): Stop {
    return this.counts('gains', item, 1, count);
  }

  spends(item: number, count?: number): Stop {
    return this.counts('spends', item, -1, count);
  }

  // ---- looking

  /** A picture for the sheet. A stop without any gets one at its end. */
  photo(caption = ''): Stop {
    return this.step('photo', (visit) => visit.photograph(caption));
  }

  /** Prints what shows and what can be tapped: a help while writing a stop. */
  print(): Stop {
    return this.step('print', async (visit) => console.log(`${await visit.ask('describe')}\n`));
  }

  /** Anything else. */
  step(title: string, run: Step['run']): Stop {
    return this.add({ title, place: placeOfCaller(), run });
  }

  private counts(title: string, item: number, sign: number, count: number | undefined): Stop {
    return this.step(`${title} item ${item}`, (visit) => {
      const change = visit.player.count(item) - earlier(visit).count(item);
      const isRight = count === undefined ? change * sign > 0 : change * sign === count;
      if (!isRight) throw new Error(`his stock has changed by ${change}`);
    });
  }

  private each(title: string, targets: Target[], run: (visit: Visit, target: Target) => Promise<void>): Stop {
    return targets.reduce<Stop>(
      (stop, target) => stop.step(`${title} ${spell(target)}`, (visit) => run(visit, target)),
      this,
    );
  }

  private add(step: Step): Stop {
    return new Stop(this.setting, [...this.steps, step], this.allowed);
  }

  private set(changes: Partial<Setting>): Stop {
    return new Stop({ ...this.setting, ...changes }, this.steps, this.allowed);
  }
}

const earlier = ({ before, player }: Visit): Player => new Player(before ?? player.state, player.rules);

/** What a file in `stops/` exports: its stops by name. */
export type Stops = Readonly<Record<string, Stop>>;

/** Has no account, and finds the start scene. */
export const stranger = new Stop({ career: undefined, time: timeOf('Mon 10:00'), serverDay: 30 });
/** Has just finished the tutorial. */
export const novice = stranger.career(NOVICE);
/** Everything is open for him, and he is rich. */
export const master = stranger.career(MASTER);
/** Has just registered, and meets the tutorial. */
export const newcomer = stranger
  .tap('Register')
  .type('m_txt_NewAccount', ME)
  .type('m_txt_NewPassword', PASSWORD)
  .type('m_txt_ConfimPassword', PASSWORD)
  .tap('Sure', 'EnterGame')
  .gone('Index');

export { ME };
