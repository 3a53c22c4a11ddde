import { CONSTELLATIONS } from '../../src/defs/consts/constellations';
import { star } from './ornaments';
import { circle, stroke } from './svg';

type Point = readonly [x: number, y: number];

export const STAR_SIGNS = Array.from({ length: 12 }, (_, i) => String((i + 1) * 1000));

/** The shortest lines that join all stars. */
function joined(points: readonly Point[]): [Point, Point][] {
  const lines: [Point, Point][] = [];
  const reached = [points[0]];
  const left = new Set(points.slice(1));
  while (left.size > 0) {
    let best: [Point, Point] | undefined;
    let shortest = Infinity;
    for (const from of reached)
      for (const to of left) {
        const length = Math.hypot(from[0] - to[0], from[1] - to[1]);
        if (length < shortest) [shortest, best] = [length, [from, to]];
      }
    if (!best) break;
    lines.push(best);
    reached.push(best[1]);
    left.delete(best[1]);
  }
  return lines;
}

/** In the coordinates of the star page, 560 x 490. */
export const constellation = (id: string, radius: number, width: number) => {
  const points = CONSTELLATIONS[id] ?? [];
  return (
    joined(points)
      .map(([a, b]) => stroke(`M${a.join(' ')} L${b.join(' ')}`, '#cfc6ff', width, 'opacity=".55"'))
      .join('') + points.map(([x, y]) => star(x, y, radius, '#fff3cf', 'opacity=".9"')).join('')
  );
};

/** For signs whose stars have no places of their own. */
export const orbits = (x: number, y: number, radius: number) =>
  [1, 0.7, 0.4]
    .map((part) =>
      circle(x, y, radius * part, 'none', 'stroke="#cfc6ff" stroke-opacity=".4" stroke-width="2"'),
    )
    .join('') + star(x, y, radius * 0.2, '#fff3cf', 'opacity=".9"');
