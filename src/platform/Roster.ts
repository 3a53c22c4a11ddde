/** Stands in one roster at most. */
export interface Member {
  /** For the roster: where it stands, or -1. */
  rosterPlace: number;
}

/**
 * A set in the order of arrival, for members that come and go all the time: a `Set` allocates a new table after
 * every few changes. As there, a walk skips those who leave meanwhile and meets those who come.
 */
export class Roster<T extends Member> {
  /** Who leaves, leaves a gap. */
  private readonly places: (T | undefined)[] = [];
  private end = 0;
  private count = 0;
  private walks = 0;

  get size(): number {
    return this.count;
  }

  has(member: T): boolean {
    return member.rosterPlace >= 0;
  }

  add(member: T): void {
    if (this.has(member)) return;
    if (this.walks === 0 && this.end > 2 * this.count) this.closeGaps();
    member.rosterPlace = this.end;
    this.places[this.end++] = member;
    this.count++;
  }

  /** False when it was not there. */
  delete(member: T): boolean {
    const place = member.rosterPlace;
    if (place < 0) return false;
    this.places[place] = undefined;
    member.rosterPlace = -1;
    this.count--;
    return true;
  }

  /** Visits the members until one visit answers true, and tells whether one did. */
  walk(visit: (member: T) => boolean | void): boolean {
    this.walks++;
    try {
      for (let place = 0; place < this.end; place++) {
        const member = this.places[place];
        if (member !== undefined && visit(member) === true) return true;
      }
      return false;
    } finally {
      this.walks--;
    }
  }

  values(): T[] {
    return this.places.filter((member) => member !== undefined);
  }

  private closeGaps(): void {
    const { places, end } = this;
    this.end = 0;
    for (let place = 0; place < end; place++) {
      const member = places[place];
      if (member === undefined) continue;
      places[place] = undefined;
      member.rosterPlace = this.end;
      places[this.end++] = member;
    }
  }
}
