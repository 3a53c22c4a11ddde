import type { StageNode } from '../../../platform/node/StageNode';
import { Spot } from './Spot';

/** The height that a name keeps free. */
export const NAME_HEIGHT = 24;
/** So far inside a body a bar no longer shows whose it is. One on his boots is taken for that of who stands below. */
const INSIDE = { beside: 12, head: 6, boots: 22 };
/** How far the ring below a fighter reaches out of his figure. */
const RING = { beside: 14, down: 10 };

/** Two ways that differ by less look equally long. */
const AS_NEAR = 8;

/** Whose bar shows where two have no room: the last one's. */
export enum Worth {
  stranger,
  follower,
  boss,
  companion,
  rival,
  leader,
}

/** The place of a name, a title or a figure. */
export class Place extends Spot {
  owner: StageNode | undefined = undefined;
  isText = false;
  /** The sprite of a figure, or of the one under a bar. */
  sprite: StageNode | null = null;
  /** Height of the upper part of a figure that is its face. */
  face = NaN;
  worth = Worth.stranger;
}

/** Places that are used again by every run. */
export class Places {
  private readonly all: Place[] = [];
  private count = 0;

  /** Lets go of all who were there, for some are destroyed by now. */
  clear(): void {
    for (let i = 0; i < this.count; i++) {
      this.all[i].owner = undefined;
      this.all[i].sprite = null;
    }
    this.count = 0;
  }

  /** The caller sets its numbers, for fractions that are handed over get a box each. It counts when it is kept. */
  next(owner: StageNode): Place {
    const place = (this.all[this.count] ??= new Place());
    place.owner = owner;
    place.isText = false;
    return place;
  }

  keep(): void {
    this.count++;
  }

  /** Somebody has gone on since he was noted. */
  shift(sprite: StageNode, right: number, down: number): void {
    for (let i = 0; i < this.count; i++) {
      const place = this.all[i];
      if (place.sprite !== sprite) continue;
      place.x += right;
      place.y += down;
    }
  }

  isFree({ owner, x, y, width, height }: Place): boolean {
    for (let i = 0; i < this.count; i++) {
      const other = this.all[i];
      if (
        other.owner !== owner &&
        Math.abs(y - other.y) < (height + other.height) / 2 &&
        Math.abs(x - other.x) < (width + other.width) / 2
      )
        return false;
    }
    return true;
  }

  hasText({ x, y, width, height }: Spot, room: number = NAME_HEIGHT): boolean {
    for (let i = 0; i < this.count; i++) {
      const name = this.all[i];
      if (
        name.isText &&
        Math.abs(y - name.y) < (height + room) / 2 &&
        Math.abs(x - name.x) < (width + name.width) / 2
      )
        return true;
    }
    return false;
  }

  /** Whether somebody else is nearer to a spot than the one whom it belongs to, or as near. */
  hasNearer({ x, y, width, height }: Spot, own: StageNode, least: Worth): boolean {
    let at = 0;
    while (at < this.count && (this.all[at].isText || this.all[at].sprite !== own)) at++;
    if (at === this.count) return false;
    const body = this.all[at];
    const beside = Math.abs(x - body.x) - (width + body.width) / 2;
    const below = Math.abs(y - body.y) - (height + body.height) / 2;
    const way = Math.max(0, beside, below) + AS_NEAR;
    for (let i = 0; i < this.count; i++) {
      const other = this.all[i];
      if (
        !other.isText &&
        other.sprite !== own &&
        other.worth >= least &&
        Math.abs(x - other.x) - (width + other.width) / 2 < way &&
        Math.abs(y - other.y) - (height + other.height) / 2 < way
      )
        return true;
    }
    return false;
  }

  /** Whether a bar lies on the body of somebody worth more. */
  hasBetter({ sprite, x, y, width, height, worth }: Place): boolean {
    for (let i = 0; i < this.count; i++) {
      const other = this.all[i];
      if (
        !other.isText &&
        other.worth > worth &&
        other.sprite !== sprite &&
        other.y - y < (height + other.height) / 2 - INSIDE.head &&
        y - other.y < (height + other.height) / 2 - INSIDE.boots &&
        Math.abs(x - other.x) < (width + other.width) / 2 - INSIDE.beside
      )
        return true;
    }
    return false;
  }

  /** Whether a spot lies on somebody or his ring, or at least on his face; but for one. */
  hasFigure(
    { x, y, width, height }: Spot,
    part: 'height' | 'face',
    but?: StageNode,
    least = Worth.stranger,
  ): boolean {
    for (let i = 0; i < this.count; i++) {
      const figure = this.all[i];
      // Constants, for a variable that is set twice would put every fraction into a box.
      const tall = part === 'face' ? figure.face : figure.height + RING.down;
      const wide = part === 'face' ? figure.width : figure.width + 2 * RING.beside;
      const middle = figure.y - (figure.height - tall) / 2;
      if (
        !figure.isText &&
        figure.sprite !== but &&
        figure.worth >= least &&
        Math.abs(y - middle) < (height + tall) / 2 &&
        Math.abs(x - figure.x) < (width + wide) / 2
      )
        return true;
    }
    return false;
  }
}
