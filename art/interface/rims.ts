import { topLight } from './buttons';
import { icon } from './icons';
import { tone } from './palette';
import { circle, path, rect, shaded, stroke } from './svg';

/** A brass ring around a round head, with its shadow under it. The middle stays open. */
export function ringRound(size: number, width = 5): string {
  const half = size / 2;
  const ring = (radius: number, color: string, thick: number) =>
    circle(half, half, radius, 'none', `stroke="${color}" stroke-width="${thick}"`);
  return (
    `<g transform="translate(0 3)" opacity=".4">${ring(half - 2, '#070312', 3)}</g>` +
    ring(half - width / 2 - 1, '#2a1445', width + 2) +
    ring(half - width / 2 - 1.5, shaded([tone.b200, tone.b500]), width - 1) +
    ring(half - width - 2, '#1b0e2c', 2)
  );
}

const frame = (inset: number, size: number, radius: number, color: string, width: number) =>
  rect(
    inset,
    inset,
    size - inset * 2,
    size - inset * 2,
    radius,
    'none',
    `stroke="${color}" stroke-width="${width}"`,
  );

/** The same for the square heads of list rows. */
export const ringSquare = (size: number, rim = shaded([tone.b200, tone.b500]), width = 5) =>
  `<g transform="translate(0 3)" opacity=".4">${frame(1.5, size, 17, '#070312', 3)}</g>` +
  frame(1 + width / 2, size, 17 - width / 2, '#2a1445', width + 2) +
  frame(1.5 + width / 2, size, 16.5 - width / 2, rim, width - 1);

export const heroSlot = () => ringSquare(81, shaded(['#8277c9', '#4a3d8c']));

export const heroSlotChosen = () =>
  rect(2, 2, 86, 86, 19, 'none', 'stroke="#ff9a3d" stroke-width="3.5"') +
  rect(6, 6, 78, 78, 14, 'none', `stroke="${shaded([tone.b200, tone.b400, tone.b500])}" stroke-width="4"`);

const MEDALS: Record<number, string[]> = {
  1: ['#fff3c4', '#ffc84e', '#b46f1c'],
  2: ['#ffffff', '#cfd6ea', '#8690b4'],
  3: ['#f6c9a0', '#cf7f45', '#7c4320'],
};

/** Hangs over the upper left corner of a row: gold, silver, bronze, then violet. */
export function rankPlace(place: number): string {
  const shape = 'M3 3 h48 v38 l-24 16 l-24 -16Z';
  return (
    path(shape, '#1b0e2c', 'stroke="#1b0e2c" stroke-width="5" stroke-linejoin="round"') +
    path(shape, shaded(MEDALS[place] ?? ['#8f82d8', '#51439f', '#2c2161'])) +
    path('M8 8 h38 v30 l-19 13 l-19 -13Z', 'none', 'stroke="#fff" stroke-opacity=".5" stroke-width="1.6"')
  );
}

/** Round, for skills. */
export const skillSlot = (locked: boolean) =>
  circle(32, 35, 32, '#3b2a1e', 'opacity=".3"') +
  circle(32, 32, 32, '#1b0e2c') +
  circle(32, 32, 30, shaded(locked ? ['#a49dbb', '#6d6786'] : [tone.b200, tone.b500])) +
  circle(32, 32, 26.5, shaded(locked ? ['#6d6786', '#3a3550'] : ['#6f4fc0', '#2c1d62'])) +
  (locked ? icon('padlock', 18, 17, 28, 'ivory', '#2a2540', 20) : topLight(32, 29, 21, 0.3, 2));

/** Steps through a row of pictures. */
export const stepArrow = (width: number, height: number, way: 1 | -1) => {
  const [x, y] = [width / 2 - way * 6, height / 2];
  const line = `M${x} ${y - 16} L${x + way * 14} ${y} L${x} ${y + 16}`;
  return (
    stroke(line, '#3a1d08', 14) +
    stroke(line, shaded([tone.b200, tone.b400]), 8) +
    stroke(line, '#fff6dd', 2.5)
  );
};
