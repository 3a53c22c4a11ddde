import { stage } from '../../platform/stage/Stage';
import { within } from '../../platform/node/geometry';
import { type Area, common, type Part, sizeOf } from './legible';

/** Pixels from one place that is tried to the next, and to the last ones. */
const STEP = 6;
const FARTHEST = { pointing: 360, beside: 96 };
/** What the words keep off the screen's edges, and off what they point at, which their tip just reaches. */
const MARGIN = 8;
const TIP = 10;
/** Words rather go so much farther than to the other side of what they point at. */
const OTHER_SIDE = 40;
/** The head beside the words is higher than a single line. It is round: its last pixels hardly cover anything. */
const HEAD = 76;
/** How much of the paper lies at the left of its tip. */
const SHARES = [0.6, 0.4, 0.75, 0.25, 0.9, 0.1, 0.5, 0.7, 0.3, 0.8, 0.2];
/** The tip may point so far beside the middle of a wide button, which counts as so much farther. */
const ASIDE = { most: 50, wide: 240, price: 24 };
/** So many pixels farther words go rather than cover anything, and one for each of so many square pixels. */
const COVERED = { any: 150, size: 20 };

export interface Place {
  left: number;
  top: number;
  /** Where the tip points, beside the middle of what the words are about. */
  aside: number;
  /** Below what they point at. */
  isBelow: boolean;
  /** How far from where they would stand with nothing around. */
  far: number;
  /** So near what they point at that their tip reaches it. */
  touches: boolean;
}

/** Where words stand at first, and what they point at. */
export interface Words {
  paper: Area;
  isBelow: boolean;
  /** Nothing for words beside an arrow, which keep its height. */
  target: Area | undefined;
  /** How far up the screen reaches. */
  top: number;
}

function* placesFor({ paper, isBelow, target, top: highest }: Words): Generator<Place> {
  const [width, height] = [paper.right - paper.left, paper.bottom - paper.top];
  const lowest = stage.designHeight - height - MARGIN;
  if (!target) {
    for (let far = 0; far <= FARTHEST.beside; far += STEP)
      for (const top of [paper.top - far, paper.top + far])
        if (top >= highest + MARGIN && top <= lowest)
          yield { left: paper.left, top, aside: 0, isBelow, far, touches: false };
    return;
  }
  const middle = (target.left + target.right) / 2;
  const { most, wide, price } = ASIDE;
  const asides = target.right - target.left < wide ? [0] : [0, most, -most];
  for (let off = 0; off <= FARTHEST.pointing; off += STEP) {
    for (const below of [isBelow, !isBelow]) {
      const top = below ? target.bottom + TIP + off : target.top - TIP - height - off;
      if (top < highest + MARGIN || top > lowest) continue;
      for (const aside of asides) {
        for (const [place, share] of SHARES.entries()) {
          const left = within(MARGIN, middle + aside - width * share, stage.width - width - MARGIN);
          const far = off + place + (aside ? price : 0) + (below === isBelow ? 0 : OTHER_SIDE);
          yield { left, top, aside, isBelow: below, far, touches: off <= STEP };
        }
      }
    }
  }
}

/** The nearest place for words where they cover as little as can be of what there is to read. */
export function findRoom(words: Words, taken: readonly Part[]): Place | undefined {
  const { paper } = words;
  const [width, height] = [paper.right - paper.left, paper.bottom - paper.top];
  const beyond = Math.max(0, HEAD - height) / 2;
  const priceAt = (left: number, top: number): number => {
    const place = { left, top: top - beyond, right: left + width, bottom: top + height + beyond };
    let price = 0;
    for (const area of taken) {
      const size = sizeOf(common(area, place));
      if (size > 0) price += area.weight * (COVERED.any + size / COVERED.size);
    }
    return price;
  };
  let least = priceAt(paper.left, paper.top);
  let best: Place | undefined;
  if (least === 0) return best;
  for (const place of placesFor(words)) {
    if (place.far >= least) continue;
    const price = place.far + priceAt(place.left, place.top);
    if (price >= least) continue;
    least = price;
    best = place;
  }
  return best;
}
