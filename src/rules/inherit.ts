import { heroEquipIndexKey as slot } from '../defs/enums/equipment';
import type { Pairs } from '../defs/tables/cells';
import { readGroups } from './text/parameters';

/** The parts that take inherited gear, in the order of the game parameters. */
export const INHERIT_PARTS: readonly number[] = [
  slot.weapon,
  slot.clothes,
  slot.helmet,
  slot.necklace,
  slot.ring1,
  slot.ring2,
  slot.bracelet1,
  slot.bracelet2,
];

/** The lines along which the inherited pieces of one job grow. */
export class Heirlooms {
  private readonly firsts: Pairs;
  private readonly stepFrom: (
    id: number,
  ) => { nextId?: number | undefined; num?: number | undefined } | undefined;

  /** `firsts` is the job's entry of the game parameters. */
  constructor(firsts: string | number | undefined, stepFrom: Heirlooms['stepFrom']) {
    this.firsts = readGroups(firsts, ',', ':');
    this.stepFrom = stepFrom;
  }

  /** 0 for a part that takes none. */
  first(part: number): number {
    return this.firsts[INHERIT_PARTS.indexOf(part)]?.[0] ?? 0;
  }

  /** 0 at the end of a line. */
  next(id: number): number {
    return this.stepFrom(id)?.nextId ?? 0;
  }

  /** The best piece for a part that the player may wear, if any. */
  best(part: number, mayWear: (id: number) => boolean): number | null {
    let id = this.first(part);
    if (!id || !mayWear(id)) return null;
    while (this.next(id) && mayWear(this.next(id))) id = this.next(id);
    return id;
  }

  /** The essence for the way between two pieces; from a first piece it includes the making of that one. */
  price(from: number, to: number): number {
    let total = this.firsts.find(([id]) => id === from)?.[1] ?? 0;
    for (let id = from; id && id !== to; id = this.next(id)) total += this.stepFrom(id)?.num ?? 0;
    return total;
  }
}
