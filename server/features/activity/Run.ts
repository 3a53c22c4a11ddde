import { entryOf, type Entry } from '../../../content/activities/calendar';
import type { Plan } from '../../../content/activities/Plan';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { DataOf, ExtraOf, Kind, ProgressOf } from '../../../src/rules/activity/forms';
import type { Player } from '../../players/Player';
import { daysLater } from '../../services/serverDay';
import type { Call, Offer } from '../Feature';
import { calendarOf } from './calendarOf';
import type { Done } from './doings';
import { begunRound, roundOf, type Round } from './rounds';

const user = dsConsts.UserEntity;

/** An activity while it runs for the player of a call. */
export class Run<K extends Kind = Kind> {
  readonly call: Call;
  readonly round: Round;
  private readonly entry: Entry<K>;

  constructor(call: Call, entry: Entry<K>, round: Round) {
    this.call = call;
    this.entry = entry;
    this.round = round;
  }

  static of<K extends Kind>(call: Call, kind: K): Run<K> | undefined {
    return Run.at(call, entryOf(kind));
  }

  static at<K extends Kind>(call: Call, entry: Entry<K>, at = call.now): Run<K> | undefined {
    const { when } = entry.plan;
    const begun = calendarOf(call.player).starts[entry.id];
    const round = begunRound(when, at, begun) ?? roundOf(when, at, call.player.user[user.createTime]);
    return round && new Run(call, entry, round);
  }

  get kind(): K {
    return this.entry.kind;
  }
  get id(): number {
    return this.entry.id;
  }
  get plan(): Plan<K> {
    return this.entry.plan;
  }
  get data(): DataOf<K> {
    return this.plan.data;
  }
  get player(): Player {
    return this.call.player;
  }
  get level(): number {
    return this.player.user[user.lvl];
  }
  get isOpen(): boolean {
    return this.level >= (this.plan.level ?? 0);
  }

  /** 0 on the round's first day. */
  get day(): number {
    return Math.floor((this.call.now - this.round.start) / daysLater(0, 1));
  }
  get timeLeft(): number {
    return this.round.end - this.call.now;
  }

  /** Rules without `begin` have none until they set it. */
  get progress(): ProgressOf<K> {
    return this.player.user[user.activity][this.id] as ProgressOf<K>;
  }
  set progress(progress: ProgressOf<K>) {
    this.player.user[user.activity][this.id] = progress;
  }
}

/** What a kind of activity does. A refusal undoes the whole request, so the order of the steps is free. */
export interface Rules<K extends Kind> {
  /** The progress with which a round begins. */
  begin?(run: Run<K>): ProgressOf<K>;
  /** Whether its icon stands in the field or in a hub. Other buttons lead to those without. */
  hasIcon?(run: Run<K>): boolean;
  /** Where it differs from player to player. */
  data?(run: Run<K>): DataOf<K>;
  extra?(run: Run<K>): ExtraOf<K>;
  /** Also in the round's first day, after `begin`. */
  newDay?(run: Run<K>): void;
  /** After every request, with what the player has just done. */
  follow?(run: Run<K>, done: Done): void;
  /** Whether clients still need the round and its progress today, though it has ended. */
  lingers?(run: Run<K>): boolean;
  /** The result is the answer. */
  claim?(run: Run<K>, index: unknown): unknown;
  sells?(run: Run<K>, rechargeId: number): boolean;
  /** Hears of every payment. */
  paid?(run: Run<K>, offer: Offer): void;
}

export type RuleTable = { readonly [K in Kind]?: Rules<K> };
