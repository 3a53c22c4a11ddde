import { player } from '../../../src/model/player';
import type { Point } from '../../../src/platform/node/geometry';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { stage } from '../../../src/platform/stage/Stage';
import { hitAt, isTappable, keyOf, middleOf, shownIn, spotsOn } from './nodes';
import type { Visitor } from './Visitor';

/** The second tap comes 180 to 380 ms after the first, of which a frame has passed. */
const PAUSE = { least: 150, most: 350, step: 50 };
/** Until what was tapped has been paid for. */
const PAYING = 1500;

/** What a tap has brought to a spot of a control. */
interface Cover {
  control: string;
  spot: Point;
  isTried: boolean;
}

const placeOf = (node: StageNode): string => {
  const { x, y } = middleOf(node);
  return `${keyOf(node)} ${Math.round(x)} ${Math.round(y)}`;
};

/** Nothing where a tap would only hit the ground of a dialog, or what keeps taps off. */
function controlAt(spot: Point): StageNode | undefined {
  const hit = hitAt(spot);
  return hit === stage || hit?.parent === dialogs ? undefined : hit;
}

/** Taps twice on a fast link, where the first tap may bring something else under the finger. */
export class HastyFinger {
  /** What a first and a second tap have hit. */
  private readonly pairs = new Set<string>();
  /** Controls that have taken diamonds. */
  private readonly payers = new Set<string>();
  /** By the places of the controls that lie below. */
  private readonly covers = new Map<string, Cover[]>();

  constructor(private readonly visitor: Visitor) {}

  /** Whether something that takes diamonds comes to lie on a control, and nobody has tapped twice there. */
  isDrawnTo(node: StageNode): boolean {
    return this.payers.size > 0 && this.costlyCoverOf(node) !== undefined;
  }

  /** Gives the diamonds that the second tap has cost, with what it has hit, if that was something else. */
  async tapTwice(node: StageNode): Promise<string[]> {
    const { visitor, payers } = this;
    const first = keyOf(node);
    const cover = this.costlyCoverOf(node);
    if (cover) cover.isTried = true;
    const spot = cover?.spot ?? spotsOn(node)[0];
    // What opens may cover another row of a list than the one that was tapped.
    const alike = shownIn(stage).filter((one) => keyOf(one) === first && isTappable(one));
    const places = alike.map((one) => ({ one, place: placeOf(one), spots: spotsOn(one) }));
    const comer = (): string | undefined => {
      const control = controlAt(spot);
      if (!control || control === node) return undefined;
      const key = keyOf(control);
      return payers.has(key) || !this.pairs.has(`${first} ${key}`) ? key : undefined;
    };

    const before = player().getDiamond();
    await visitor.touch(spot);
    await visitor.wait(PAUSE.least);
    for (let time = PAUSE.least; time < PAUSE.most && !comer(); time += PAUSE.step)
      await visitor.wait(PAUSE.step);
    const between = player().getDiamond();
    if (between < before) payers.add(first);
    for (const { one, place, spots } of places) this.noteCovers(one, place, spots);
    const second = comer();
    if (!second) return [];
    this.pairs.add(`${first} ${second}`);
    await visitor.touch(spot);
    await visitor.linger(PAYING);
    const paid = between - player().getDiamond();
    if (paid <= 0) return [];
    payers.add(second);
    return [`the second of two quick taps on ${first} hits ${second} and takes ${paid} diamonds`];
  }

  private noteCovers(node: StageNode, place: string, spots: readonly Point[]): void {
    const covers = this.covers.get(place) ?? [];
    this.covers.set(place, covers);
    for (const spot of spots) {
      const hit = controlAt(spot);
      if (!hit || hit === node) continue;
      const control = keyOf(hit);
      if (!covers.some((cover) => cover.control === control)) covers.push({ control, spot, isTried: false });
    }
  }

  private costlyCoverOf(node: StageNode): Cover | undefined {
    return this.covers
      .get(placeOf(node))
      ?.find(({ control, isTried }) => !isTried && this.payers.has(control));
  }
}
