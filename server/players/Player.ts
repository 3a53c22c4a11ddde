import { rollExtra } from '../../content/spoils';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Feature } from '../features/Feature';
import type { Reason } from '../services/refuse';
import { refuse } from '../services/refuse';
import type { Deed } from './Deed';
import { gainFame } from './fame';
import { isPiece, newPiece, purseOf } from './goods';
import { gainExp } from './levels';
import { type News, newsBetween } from './news';
import type { PlayerState, UserRecord } from './records';
import { strengthen } from './strength';

const user = dsConsts.UserEntity;

/** Items with their counts. */
export type Goods = readonly (readonly [item: number, count: number])[];

const MISSING: Readonly<Record<number, Reason>> = { [item.gold]: 'noGolds', [item.diamond]: 'noDiamond' };

/** What all players of the services have in common. */
export interface PlayerRules {
  readonly features: readonly Feature[];
  /** The deeds of all features, each with its name. */
  readonly deeds: ReadonlyMap<Deed, string>;
  readonly chance: () => number;
  readonly save: (id: number, content: string) => void;
}

/** A count that is no whole number from 0 is a fault of the rules, and would spoil the save for good. */
function checkCount(id: number, count: number): void {
  if (!Number.isSafeInteger(count) || count < 0) throw new RangeError(`${count} of item ${id}`);
}

/**
 * One player. Whoever serves a request changes `state` as needed; afterwards `settle` makes it final and tells
 * what the client must hear of it, or `restore` undoes it.
 */
export class Player {
  state: PlayerState;
  readonly rules: PlayerRules;
  /** How often deeds were done that `countDeeds` has not yet told to the features. */
  readonly uncounted = new Map<Deed, number>();
  private settled: string;
  /** The state as text when the heroes' strength was last worked out, which takes longer than the comparison. */
  private strengthened = '';

  constructor(state: PlayerState, rules: PlayerRules) {
    this.state = state;
    this.rules = rules;
    this.settled = JSON.stringify(state);
  }

  get user(): UserRecord {
    return this.state.user;
  }

  get id(): number {
    return this.user[user.id];
  }

  count(id: number): number {
    const purse = purseOf(id);
    return purse === undefined ? (this.user[user.bag][id] ?? 0) : this.user[purse];
  }

  /** Takes everything, or refuses when something is missing. */
  pay(costs: Goods): void {
    for (const [id, count] of costs) {
      if (this.count(id) < count) refuse(MISSING[id] ?? 'itemUnenough');
      checkCount(id, count);
      this.add(id, -count);
      for (const deed of this.rules.deeds.keys()) if (deed.spends === id) this.did(deed, count);
    }
  }

  give(goods: Goods): void {
    for (const [id, count] of goods) {
      checkCount(id, count);
      if (id === item.exp) gainExp(this.user, count);
      else if (id === item.achieve) gainFame(this.user, count);
      else if (isPiece(id)) for (let i = 0; i < count; i++) this.givePiece(id);
      else this.add(id, count);
    }
  }

  /** Tasks and activities count it when the call has succeeded. */
  did(deed: Deed, times = 1): void {
    if (!this.rules.deeds.has(deed)) throw new Error('this deed stands in the `deeds` of no feature');
    if (times > 0) this.uncounted.set(deed, (this.uncounted.get(deed) ?? 0) + times);
  }

  /** The id of the new piece. */
  givePiece(template: number): number {
    const id = this.state.nextPiece++;
    this.user[user.equipBag][id] = newPiece(template, rollExtra(template, this.rules.chance));
    return id;
  }

  private add(id: number, count: number): void {
    const purse = purseOf(id);
    if (purse !== undefined) {
      this.user[purse] += count;
      return;
    }
    const bag = this.user[user.bag];
    bag[id] = (bag[id] ?? 0) + count;
    if (bag[id] <= 0) delete bag[id];
  }

  settle(): News {
    return this.prepare()();
  }

  /** Brings the heroes' strength in line with all that has changed. Gives the state as text. */
  strengthen(): string {
    const text = JSON.stringify(this.state);
    if (text === this.strengthened) return text;
    const hasChanged = strengthen(this);
    return (this.strengthened = hasChanged ? JSON.stringify(this.state) : text);
  }

  /** Works out all that `settle` needs, so that nothing can go wrong any more when the result is called. */
  prepare(): () => News {
    const now = this.strengthen();
    if (now === this.settled) return () => [];
    const news = newsBetween(JSON.parse(this.settled) as PlayerState, this.state);
    return () => {
      this.settled = now;
      this.rules.save(this.id, now);
      return news;
    };
  }

  restore(): void {
    this.uncounted.clear();
    this.state = JSON.parse(this.settled) as PlayerState;
  }
}
