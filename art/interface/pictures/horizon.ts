import { below, type Crest, hills } from '../hills';
import { sequence } from '../landscape';
import { star } from '../ornaments';
import { type Family, single, type Size } from '../family';
import { path, rect, shaded, stop } from '../svg';

const SIZE: Size = [640, 400];

const MIST = '#8f62d0';

/** Far hills fade into the mist of the valley before them. */
const range = (width: number, height: number, crest: Crest, color: string, strength: number): string =>
  path(
    below(width, height, crest),
    shaded([stop(0, color, strength), stop(0.35, color, strength * 0.75), stop(0.9, color, 0)]),
  );

/** One side of a fir with three tiers of branches, from its tip down: how far out and how far up, as shares of it. */
const BRANCHES = [
  [0.17, 0.67],
  [0.09, 0.64],
  [0.26, 0.36],
  [0.14, 0.33],
  [0.36, 0],
] as const;

/** It reaches into the ground, which may slope. */
const fir = (x: number, foot: number, tall: number): string => {
  const right = BRANCHES.map(([out, up]) => `L${x + tall * out} ${foot - tall * up}`);
  const left = BRANCHES.map(([out, up]) => `L${x - tall * out} ${foot - tall * up}`).reverse();
  return `M${x} ${foot - tall}${right.join('')}v${tall * 0.3}h${tall * -0.72}${left.join('')}Z`;
};

/** A hill with woods, whose firs are lower than a line of text: what ends just above them cuts nothing in two. */
function wooded(width: number, height: number, crest: Crest, tall: number, seed: number): string {
  const next = sequence(seed);
  let shape = below(width, height, crest);
  for (let x = -tall; x < width + tall; x += tall * (0.22 + next() * 0.3)) {
    const at = x / width;
    // Woods end now and then, and their firs grow smaller towards the edge.
    const wood = Math.min(1, 0.9 + 1.3 * Math.sin((at * 2.2 + seed * 0.37) * 2 * Math.PI));
    if (wood > 0.3) shape += fir(x, crest(at) + 2, tall * wood * (0.55 + next() * 0.45));
  }
  return shape;
}

/**
 * The land in which the game plays, by night, at the foot of every page. It is see-through, since pages differ in
 * colour, calm, since lines of text may stand on it, and low, so that few do. Cards end anywhere above it and leave
 * any part of it over, so crests are soft and long, and no light shines from one place: a valley with a bright sky
 * in it would look like a corner torn off the card.
 */
function horizon(width: number, height: number): string {
  const mist = shaded([stop(0, MIST, 0), stop(0.35, MIST, 0.06), stop(0.75, MIST, 0.26)]);
  return (
    rect(0, 0, width, height, 0, mist) +
    star(604, 108, 5, '#e6dcff', 'opacity=".3"') +
    star(66, 70, 5, '#e6dcff', 'opacity=".3"') +
    star(552, 58, 4, '#e6dcff', 'opacity=".3"') +
    range(width, height, hills(262, 13, 1.25, 0.42), '#33256f', 0.55) +
    range(width, height, hills(296, 11, 0.9, 0.05), '#291d60', 0.75) +
    path(wooded(width, height, hills(334, 8, 1.4, 0.1), 17, 3), shaded(['#20174f', '#191243'])) +
    path(wooded(width, height, hills(370, 7, 1.1, 0.6), 22, 8), shaded(['#170f3d', '#110b2c']))
  );
}

export const HORIZON: Family = single('ui_bg/horizon.png', SIZE, horizon);
