import { sequence } from '../landscape';
import { star } from '../ornaments';
import { type Family, single, type Size } from '../family';
import { circle, path, radial, rect, shaded, stop } from '../svg';

const SIZE: Size = [640, 400];

const MIST = '#8f62d0';

/** The height of a hill by its place, from 0 at the left edge to 1 at the right one. */
type Crest = (at: number) => number;

const hill = (middle: number, swell: number, waves: number, from: number): Crest => {
  const wave = (at: number, often: number) => Math.sin((at * often + from) * 2 * Math.PI);
  return (at) => middle + swell * (wave(at, waves) + 0.4 * wave(at, waves * 2.3));
};

/** A hill with woods, whose firs are lower than a line of text: what ends just above them cuts nothing in two. */
function wooded(width: number, height: number, crest: Crest, tall: number, seed: number): string {
  const next = sequence(seed);
  let line = `M0 ${height}V${crest(0)}`;
  for (let x = 0; x < width;) {
    const at = x / width;
    // Woods end now and then.
    const isWood = Math.sin((at * 2.2 + seed * 0.37) * 2 * Math.PI) > -0.35 + next() * 0.5;
    const grown = tall * (0.6 + next() * 0.4);
    const step = grown * 0.8;
    line += isWood
      ? `L${x} ${crest(at) + 2}L${x + step / 2} ${crest(at) - grown}L${x + step} ${crest(at) + 2}`
      : `L${x + step} ${crest(at + step / width)}`;
    x += step * (isWood ? 0.8 : 1);
  }
  return `${line}V${height}Z`;
}

/**
 * The land in which the game plays, by night, at the foot of every page. It is see-through, since pages differ in
 * colour, calm, since lines of text may stand on it, and low, so that few do. Cards end anywhere above it, so it
 * has nothing that looks broken without its upper half.
 */
function horizon(width: number, height: number): string {
  const mist = shaded([stop(0, MIST, 0), stop(0.3, MIST, 0.07), stop(0.68, MIST, 0.3)]);
  const shine = radial([stop(0, '#fff', 0.13), stop(0.5, '#fff', 0.06), stop(1, '#fff', 0)]);
  return (
    rect(0, 0, width, height, 0, mist) +
    circle(84, 262, 140, shine) +
    star(604, 108, 5, '#e6dcff', 'opacity=".3"') +
    star(66, 70, 5, '#e6dcff', 'opacity=".3"') +
    star(552, 58, 4, '#e6dcff', 'opacity=".3"') +
    path(
      `M0 240 L88 316 L194 256 L240 286 L288 254 L350 296 L434 218 L522 286 L576 246 L640 302 V${height} H0Z`,
      shaded(['#35286f', '#281d5c']),
      'opacity=".85"',
    ) +
    path(wooded(width, height, hill(330, 9, 1.4, 0.1), 15, 3), '#1d1548') +
    path(wooded(width, height, hill(368, 7, 1.1, 0.6), 20, 8), shaded(['#170f3d', '#110b2c']))
  );
}

export const HORIZON: Family = single('ui_bg/horizon.png', SIZE, horizon);
