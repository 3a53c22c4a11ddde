import { heroWindow } from './stages';
import { tone } from './palette';
import { circle, ellipse, group, path, radial, rect, shaded, stop, stroke } from './svg';

const LINE = '#2a1330';
const rim = `stroke="${LINE}" stroke-width="3" stroke-linejoin="round"`;
const BRASS = [tone.b200, tone.b500];

/** Its light falls on the wall; the cord hangs from the ceiling. */
const lamp = (x: number, y: number): string =>
  circle(
    x,
    y + 34,
    100,
    radial([stop(0, '#fff0c0', 0.75), stop(0.4, '#ffc27a', 0.28), stop(1, '#ff8a3d', 0)]),
  ) +
  stroke(`M${x} -4V${y}`, LINE, 4) +
  path(
    `M${x - 9} ${y}H${x + 9}L${x + 34} ${y + 28}Q${x} ${y + 38} ${x - 34} ${y + 28}Z`,
    shaded(['#ffb566', '#d0502c']),
    rim,
  ) +
  ellipse(x, y + 31, 17, 6, '#fff8dc');

/** Stands with its foot at x and y. */
const cup = (x: number, y: number, color: string): string =>
  stroke(`M${x + 9} ${y - 15}q11 1 8 8q-3 4 -10 3`, LINE, 5) +
  stroke(`M${x + 9} ${y - 15}q11 1 8 8q-3 4 -10 3`, color, 2) +
  path(
    `M${x - 11} ${y - 19}H${x + 11}Q${x + 10} ${y - 2} ${x + 4} ${y}H${x - 4}Q${x - 10} ${y - 2} ${x - 11} ${y - 19}Z`,
    color,
    rim,
  );

const jar = (x: number, y: number, inside: string[]): string =>
  rect(x - 12, y - 32, 24, 32, 6, shaded(inside), rim) +
  rect(x - 9, y - 39, 18, 8, 3, shaded(BRASS), rim) +
  rect(x - 7, y - 26, 4, 18, 2, '#fff', 'opacity=".45"');

const shelf = (x: number, y: number, width: number, things: string): string =>
  rect(x, y + 8, width, 8, 0, '#2a1330', 'opacity=".3"') +
  things +
  rect(x, y, width, 9, 3, shaded(['#e0a46c', '#9a5a40']), rim);

const cake = (x: number, y: number): string =>
  ellipse(x, y - 3, 38, 7, shaded(['#fff', '#c9b8e8']), rim) +
  path(
    `M${x - 27} ${y - 30}H${x + 27}V${y - 8}Q${x} ${y + 1} ${x - 27} ${y - 8}Z`,
    shaded(['#ffe9c4', '#e0a46c']),
    rim,
  ) +
  path(
    `M${x - 29} ${y - 32}Q${x} ${y - 44} ${x + 29} ${y - 32}Q${x + 27} ${y - 20} ${x + 18} ${y - 22}Q${x + 9} ${y - 14} ${x} ${y - 21}Q${x - 9} ${y - 14} ${x - 18} ${y - 22}Q${x - 27} ${y - 20} ${x - 29} ${y - 32}Z`,
    '#ff9fb4',
    rim,
  ) +
  circle(x, y - 41, 6, tone.r400, rim);

const machine = (x: number, y: number): string =>
  rect(x - 34, y - 74, 68, 74, 9, shaded(['#f2f0ff', '#9a90cc']), rim) +
  rect(x - 25, y - 42, 50, 36, 5, '#4a3468', rim) +
  rect(x - 34, y - 66, 68, 12, 0, shaded(BRASS), rim) +
  circle(x - 16, y - 60, 4, tone.r400) +
  circle(x, y - 60, 4, tone.g400) +
  rect(x - 5, y - 44, 10, 9, 2, shaded(BRASS), rim) +
  cup(x, y - 8, '#fff');

/** What stands behind the maid: an evening in her cafe; 608 x 400. Words lie over its left half. */
export function cafe(): string {
  const stripes = Array.from({ length: 16 }, (_, i) =>
    rect(i * 40, 0, 20, 230, 0, '#fff', 'opacity=".035"'),
  ).join('');
  const boards = Array.from({ length: 15 }, (_, i) =>
    stroke(`M${304 + (i - 7) * 44} 312L${304 + (i - 7) * 78} 400`, '#4a2436', 2.5),
  ).join('');
  const panels = Array.from({ length: 6 }, (_, i) =>
    rect(
      12 + i * 100,
      254,
      84,
      58,
      6,
      shaded(['#a8604c', '#84443e']),
      `stroke="${LINE}" stroke-opacity=".55" stroke-width="2"`,
    ),
  ).join('');
  return (
    rect(0, 0, 608, 320, 0, shaded(['#4a2a62', '#7c4268', '#9a5464'])) +
    stripes +
    group(296, 26, 0.46, heroWindow()) +
    shelf(
      24,
      196,
      236,
      cup(50, 196, '#fff') +
        cup(86, 196, '#ffd98a') +
        jar(126, 196, ['#ffe0a3', '#b4652c']) +
        jar(160, 196, ['#c9ff9e', '#3f8a4c']) +
        cup(200, 196, '#ff9fb4') +
        cup(236, 196, '#fff'),
    ) +
    shelf(520, 120, 80, jar(540, 120, ['#ffd7d0', '#c0405c']) + jar(576, 120, ['#ffe0a3', '#b4652c'])) +
    lamp(560, 14) +
    rect(0, 312, 608, 88, 0, shaded(['#8a4f48', '#5c2f42'])) +
    boards +
    rect(-6, 240, 620, 76, 0, shaded(['#b8705a', '#7c3f3c']), rim) +
    panels +
    cake(316, 228) +
    machine(562, 230) +
    rect(-6, 226, 620, 18, 5, shaded(['#ffd9a0', '#d08a54']), rim) +
    rect(0, 316, 608, 14, 0, shaded([stop(0, '#1c0d2c', 0.5), stop(1, '#1c0d2c', 0)]))
  );
}
