import { castle, sequence } from './landscape';
import { star } from './ornaments';
import { tone } from './palette';
import { circle, ellipse, group, path, radial, rect, shaded, slope, stop, stroke } from './svg';

const LINE = '#2a1330';
const rim = (width: number) => `stroke="${LINE}" stroke-width="${width}" stroke-linejoin="round"`;
const LIT = ['#fff6cf', '#ffc46a'];

/** Where the street disappears between the houses. */
const FAR = { x: 275, y: 560 };

const evening = (): string => {
  const next = sequence(31);
  const dusk = [stop(0, '#2b1d6b'), stop(0.34, '#6d3f9c'), stop(0.72, '#e0788a'), stop(1, '#ffd08a')];
  const stars = Array.from({ length: 44 }, () =>
    circle(next() * 550, next() * 300, 0.7 + next() * 1.4, '#fff', `opacity="${0.3 + next() * 0.5}"`),
  );
  return (
    rect(0, 0, 550, 620, 0, shaded(dusk)) +
    stars.join('') +
    circle(
      FAR.x,
      440,
      330,
      radial([stop(0, '#fff0c0', 0.6), stop(0.5, '#ffd08a', 0.2), stop(1, '#ffd08a', 0)]),
    )
  );
};

const window = (x: number, y: number, width: number, height: number, line: number): string =>
  path(
    `M${x - width / 2} ${y}V${y - height * 0.6}A${width / 2} ${height * 0.4} 0 0 1 ${x + width / 2} ${y - height * 0.6}V${y}Z`,
    shaded(LIT),
    rim(line),
  ) +
  stroke(`M${x} ${y}V${y - height}M${x - width / 2} ${y - height * 0.5}H${x + width / 2}`, LINE, line * 0.6) +
  rect(x - width * 0.66, y, width * 1.32, line * 2, line, '#c98a5c', rim(line * 0.7));

interface House {
  /** Middle and ground of its front. */
  x: number;
  y: number;
  width: number;
  height: number;
  wall: string[];
  roof: string[];
}

/** Its gable looks at the street: plaster between beams, lit windows, a door. */
function house({ x, y, width, height, wall, roof }: House): string {
  const half = width / 2;
  const line = width / 46;
  const eaves = y - height;
  const ridge = eaves - width * 0.62;
  const beam = (d: string) => stroke(d, '#6a3c46', line * 2.2);
  const floor = y - height * 0.5;
  return (
    path(`M${x - half} ${y}V${eaves}L${x} ${ridge}L${x + half} ${eaves}V${y}Z`, shaded(wall), rim(line)) +
    beam(
      `M${x - half + line * 2} ${eaves}H${x + half - line * 2}M${x - half + line * 2} ${floor}H${x + half - line * 2}`,
    ) +
    beam(
      `M${x - half + line * 2} ${eaves}L${x - half * 0.62} ${floor}M${x + half - line * 2} ${eaves}L${x + half * 0.62} ${floor}`,
    ) +
    window(x - half * 0.36, floor - height * 0.1, width * 0.19, height * 0.25, line) +
    window(x + half * 0.36, floor - height * 0.1, width * 0.19, height * 0.25, line) +
    window(x, eaves - width * 0.1, width * 0.17, width * 0.22, line) +
    path(
      `M${x - half * 0.3} ${y}V${y - height * 0.28}A${half * 0.3} ${half * 0.3} 0 0 1 ${x + half * 0.3} ${y - height * 0.28}V${y}Z`,
      shaded(['#a8643c', '#6a3430']),
      rim(line),
    ) +
    circle(x + half * 0.16, y - height * 0.16, line * 1.2, tone.b300) +
    path(
      `M${x} ${ridge - width * 0.1}L${x + half * 1.2} ${eaves + width * 0.08}L${x + half * 1.02} ${eaves + width * 0.16}` +
        `L${x} ${ridge + width * 0.1}L${x - half * 1.02} ${eaves + width * 0.16}L${x - half * 1.2} ${eaves + width * 0.08}Z`,
      shaded(roof),
      rim(line),
    )
  );
}

const ROSE = ['#f28a7a', '#a83a5c'];
const BLUE = ['#8fa2f0', '#4a4aa8'];
const TEAL = ['#6fd0c4', '#2a7a8c'];
const CREAM = ['#fff0d4', '#e8b88c'];
const LILAC = ['#f3e0ff', '#b58fd0'];

/** From the far end of the street to the near one. */
const HOUSES: readonly House[] = [
  { x: 186, y: 584, width: 74, height: 74, wall: LILAC, roof: TEAL },
  { x: 366, y: 584, width: 74, height: 80, wall: CREAM, roof: ROSE },
  { x: 126, y: 630, width: 116, height: 128, wall: CREAM, roof: BLUE },
  { x: 428, y: 630, width: 116, height: 120, wall: LILAC, roof: BLUE },
  { x: 40, y: 716, width: 176, height: 214, wall: LILAC, roof: ROSE },
  { x: 512, y: 716, width: 176, height: 204, wall: CREAM, roof: TEAL },
];

function street(): string {
  const stones = Array.from({ length: 11 }, (_, i) => {
    const near = ((i + 1) / 11) ** 1.9;
    const y = FAR.y + 20 + near * 420;
    return stroke(
      `M${FAR.x - 60 - near * 900} ${y}Q${FAR.x} ${y + 26 * near} ${FAR.x + 60 + near * 900} ${y}`,
      '#6a4a8c',
      1 + near * 2.4,
    );
  });
  const joints = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((aside) =>
    stroke(`M${FAR.x + aside * 14} ${FAR.y + 18}L${FAR.x + aside * 124} 1000`, '#6a4a8c', 1.6),
  );
  return (
    rect(0, FAR.y + 14, 550, 430, 0, shaded(['#e0a08c', '#a878a8', '#54387c'])) +
    `<g opacity=".5">${stones.join('')}${joints.join('')}</g>`
  );
}

/** Pennants between two roofs. */
function garland(y: number, sag: number, size: number): string {
  const colours = [tone.b300, tone.r400, tone.l400, '#b77bf2'];
  const count = 11;
  const at = (t: number): [number, number] => [t * 550, y + 4 * sag * t * (1 - t)];
  const flags = Array.from({ length: count }, (_, i) => {
    const [x, top] = at((i + 0.5) / count);
    return path(
      `M${x - size / 2} ${top}H${x + size / 2}L${x} ${top + size * 1.3}Z`,
      colours[i % colours.length],
      rim(2),
    );
  });
  return stroke(`M0 ${y}Q275 ${y + 2 * sag} 550 ${y}`, LINE, 3) + flags.join('');
}

const lantern = (x: number, y: number): string =>
  circle(
    x,
    y - 176,
    78,
    radial([stop(0, '#fff0c0', 0.8), stop(0.35, '#ffc27a', 0.3), stop(1, '#ff8a3d', 0)]),
  ) +
  ellipse(x, y + 2, 26, 6, '#2a1330', 'opacity=".4"') +
  rect(x - 4, y - 150, 8, 150, 3, shaded(['#6556b8', '#33286a']), rim(2.5)) +
  path(`M${x - 15} ${y - 192}H${x + 15}L${x + 10} ${y - 150}H${x - 10}Z`, shaded(LIT), rim(3)) +
  path(`M${x - 21} ${y - 190}L${x} ${y - 212}L${x + 21} ${y - 190}Z`, shaded([tone.b200, tone.b500]), rim(3));

/** The main street of the city on a festive evening; 550 x 984. Its middle is free for somebody. */
export const city = (): string =>
  evening() +
  group(FAR.x, FAR.y + 10, 1.76, castle(0, 0)) +
  street() +
  HOUSES.map(house).join('') +
  garland(168, 48, 26) +
  lantern(112, 800) +
  lantern(440, 800) +
  star(46, 150, 9, '#fff3d0') +
  star(500, 136, 11, '#fff3d0') +
  rect(0, 780, 550, 204, 0, slope([stop(0, '#1a0f38', 0), stop(1, '#1a0f38', 0.75)], 0, 780, 0, 984));
