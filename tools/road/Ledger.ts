import { goldOfMinute } from '../../content/tables/curves';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { MINUTE, type Traveller } from './Traveller';

const { bag } = dsConsts.UserEntity;
const HOUR = 60 * MINUTE;
const PERCENT = 100;

/** Counts by item. */
type Goods = Record<number, number>;

interface Entry {
  runs: number;
  power: number;
  /** Sum of the shares by which single runs have raised the power. */
  rise: number;
  paid: Goods;
}

const addTo = (goods: Goods, id: number | string, count: number): void => {
  goods[Number(id)] = (goods[Number(id)] ?? 0) + count;
};

/** What each way to grow has cost and given. */
export class Ledger {
  private readonly entries = new Map<string, Entry>();
  private readonly paid: Goods = {};

  constructor(private readonly me: Traveller) {}

  /** Does some work, and books what has become less meanwhile as its price. Tells whether he has grown by it. */
  async book(name: string, work: () => Promise<unknown>): Promise<boolean> {
    const { me } = this;
    const { combat, level } = me;
    const held = this.held();
    await work();
    const left = this.held();
    const paid: Goods = {};
    for (const [id, count] of Object.entries(held)) {
      const price = count - (left[Number(id)] ?? 0);
      if (price > 0) addTo(paid, id, price);
    }
    for (const [id, count] of Object.entries(paid)) addTo(this.paid, id, count);
    if (me.combat <= combat || me.level !== level) return false;
    const entry = this.entries.get(name) ?? { runs: 0, power: 0, rise: 0, paid: {} };
    this.entries.set(name, entry);
    entry.runs++;
    entry.power += me.combat - combat;
    entry.rise += me.combat / combat - 1;
    for (const [id, count] of Object.entries(paid)) addTo(entry.paid, id, count);
    return true;
  }

  /** The best use of the player's time first: by how much an hour raises his power that goes into the price. */
  report(names: readonly string[], played: number): string[] {
    const lines = names.flatMap((name) => {
      const entry = this.entries.get(name);
      if (!entry) return [];
      const hours = this.timeFor(entry.paid, played) / HOUR;
      return [{ name, ...entry, hours, worth: hours > 0 ? (PERCENT * entry.rise) / hours : Infinity }];
    });
    return lines
      .toSorted((a, b) => b.worth - a.worth)
      .map(
        ({ name, runs, power, hours, worth }) =>
          `${name}: ${runs} times, power +${power}, for ${hours.toFixed(1)} h` +
          (hours > 0 ? `, +${worth.toFixed(1)}% an hour` : ''),
      );
  }

  /** Gold is worth what the field brings at his level, so that early and late steps can be compared. */
  private held(): Goods {
    const { player, level } = this.me;
    return { ...player.user[bag], [item.gold]: player.count(item.gold) / goldOfMinute(level) };
  }

  /** The time in which he collects so much: what he has ever had of a thing has taken him all of it. */
  private timeFor(goods: Goods, played: number): number {
    const left = this.held();
    return Object.entries(goods).reduce((sum, [key, count]) => {
      const id = Number(key);
      const all = this.paid[id] + (left[id] ?? 0);
      return sum + (id === item.gold ? count * MINUTE : (count / all) * played);
    }, 0);
  }
}
