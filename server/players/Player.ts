import { rollExtra } from '../../content/spoils';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Reason } from '../services/refuse';
import { refuse } from '../services/refuse';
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

/**
 * One player. Whoever serves a request changes `state` as needed; afterwards `settle` makes it final and tells
 * what the client must hear of it, or `restore` undoes it. Entering the game settles for the first time.
 */
export class Player {
  state: PlayerState;
  private settled = '';
  private readonly chance: () => number;
  private readonly save: (id: number, content: string) => void;

  constructor(state: PlayerState, chance: () => number, save: (id: number, content: string) => void) {
    this.state = state;
    this.chance = chance;
    this.save = save;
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
      this.add(id, -count);
    }
  }

  give(goods: Goods): void {
    for (const [id, count] of goods) {
      if (id === item.exp) gainExp(this.user, count);
      else if (id === item.achieve) gainFame(this.user, count);
      else if (isPiece(id)) for (let i = 0; i < count; i++) this.givePiece(id);
      else this.add(id, count);
    }
  }

  /** The id of the new piece. */
  givePiece(template: number): number {
    const id = this.state.nextPiece++;
    this.user[user.equipBag][id] = newPiece(template, rollExtra(template, this.chance));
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
    strengthen(this.state);
    const now = JSON.stringify(this.state);
    const before = this.settled;
    if (now === before) return [];
    this.settled = now;
    this.save(this.id, now);
    return before ? newsBetween(JSON.parse(before) as PlayerState, this.state) : [];
  }

  restore(): void {
    this.state = JSON.parse(this.settled) as PlayerState;
  }
}
