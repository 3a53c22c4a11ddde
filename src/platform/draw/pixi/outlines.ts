/*
 * Turns outlines into flat lists of corners, with round lines broken into short straight pieces by
 * `arc`. The lists are not closed: the last corner does not repeat the first.
 */
import { RADIANS } from '../../node/geometry';
import type { Outline } from '../pieces';

/** Longest straight piece of a round line, in design pixels. */
const CHORD = 3;

/** The corners of an outline, one after the other: x, y, x, y … */
export function cornersOf(outline: Outline): number[] {
  switch (outline.form) {
    case 'polygon':
      return [...outline.points];
    case 'circle':
      // A full turn ends where it began, so the last x and y are dropped.
      return arc([], outline.x, outline.y, outline.radius, 0, 360).slice(0, -2);
    case 'pie': {
      const { x, y, radius, start, end } = outline;
      // More than a full turn would run over itself.
      const sweep = Math.max(-360, Math.min(360, end - start));
      return arc([x, y], x, y, radius, start, start + sweep);
    }
    case 'rectangle':
      return rectangle(outline.x, outline.y, outline.width, outline.height, outline.radius ?? 0);
  }
}

function rectangle(x: number, y: number, width: number, height: number, wished: number): number[] {
  // Half the shorter side is the most that two corners can share.
  const radius = Math.min(wished, width / 2, height / 2);
  const right = x + width;
  const bottom = y + height;
  if (radius <= 0) return [x, y, right, y, right, bottom, x, bottom];
  const corners: number[] = [];
  // Clockwise from the top right; the straight sides arise between the end of one arc and the
  // start of the next.
  arc(corners, right - radius, y + radius, radius, -90, 0);
  arc(corners, right - radius, bottom - radius, radius, 0, 90);
  arc(corners, x + radius, bottom - radius, radius, 90, 180);
  return arc(corners, x + radius, y + radius, radius, 180, 270);
}

/** Adds a round line; degrees run clockwise from the right. */
function arc(to: number[], x: number, y: number, radius: number, start: number, end: number): number[] {
  // A quarter of radius 30 is 47.1 long, which makes 16 steps and 17 points.
  const steps = Math.max(
    1,
    Math.ceil((Math.abs(end - start) * RADIANS * radius) / CHORD),
    Math.abs(end - start) / 30,
  );
  for (let i = 0; i <= steps; i++) {
    const angle = (start + ((end - start) * i) / steps) * RADIANS;
    to.push(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius);
  }
  return to;
}
