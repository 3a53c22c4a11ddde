import { type Family, single } from '../family';
import { sequence } from '../landscape';
import { crescent, star } from '../ornaments';
import { circle, clipped, ellipse, path, radial, rect, shaded, slope, stop, stroke } from '../svg';

const [WIDTH, HEIGHT] = [608, 606];
const OUTLINE = '#150c2c';
const EDGE = `stroke="${OUTLINE}" stroke-width="4" stroke-linejoin="round"`;

/** Where the floors of the screen have their balconies, from the lowest up. */
const BALCONIES = [
  [137, 534],
  [389, 380],
  [159, 190],
] as const;

/** The wall at a height: it grows narrower towards the top. */
const wall = (y: number): readonly [left: number, right: number] => {
  const lean = ((HEIGHT - y) / HEIGHT) * 26;
  return [104 + lean, 426 - lean];
};

/** Lit from the left. */
const stones = () => slope(['#7a6cbc', '#574a9a', '#3a2f74', '#282054'], 104, 0, 426, 0);

/** Single stones stand out a little from their courses. */
function masonry(): string {
  const next = sequence(23);
  let picture = '';
  for (let course = 0, y = 4; y < HEIGHT; course++, y += 24) {
    const [left, right] = wall(y);
    picture += stroke(`M${left} ${y} H${right}`, '#1c1344', 1.5, 'opacity=".35"');
    for (let x = left + (course % 2) * 22; x < right - 12; x += 44) {
      const size = Math.min(40, right - x - 4);
      const light = next();
      if (light > 0.62)
        picture += rect(x + 2, y + 2, size, 20, 4, '#fff', `opacity="${(light - 0.6) * 0.22}"`);
      else if (light < 0.2) picture += rect(x + 2, y + 2, size, 20, 4, OUTLINE, 'opacity=".16"');
    }
  }
  return picture;
}

const cornice = (y: number): string => {
  const [left, right] = wall(y);
  return (
    rect(left - 12, y, right - left + 24, 20, 7, stones(), EDGE) +
    rect(left - 8, y + 3, right - left + 16, 4, 2, '#fff', 'opacity=".3"') +
    rect(left, y + 22, right - left, 12, 0, shaded([stop(0, OUTLINE, 0.5), stop(1, OUTLINE, 0)]))
  );
};

const lit = (x: number, y: number): string =>
  circle(x, y, 58, radial([stop(0, '#ffb45a', 0.5), stop(1, '#ffb45a', 0)])) +
  path(`M${x - 17} ${y + 28} V${y - 8} A17 17 0 0 1 ${x + 17} ${y - 8} V${y + 28}Z`, '#6c5eb4', EDGE) +
  path(
    `M${x - 10} ${y + 24} V${y - 7} A10 10 0 0 1 ${x + 10} ${y - 7} V${y + 24}Z`,
    shaded(['#fff3c4', '#ffc25a', '#f0803a']),
  ) +
  stroke(`M${x} ${y - 16} V${y + 24} M${x - 10} ${y + 2} H${x + 10}`, OUTLINE, 2.5);

/** Steps along the wall from one balcony to the next. */
function stairs([fromX, fromY]: readonly [number, number], [toX, toY]: readonly [number, number]): string {
  const count = Math.round((fromY - toY) / 14);
  const [run, rise] = [(toX - fromX) / count, (fromY - toY) / count];
  const steps = Array.from(
    { length: count },
    (_, i) => `H${fromX + run * (i + 1)} V${fromY - rise * (i + 1)}`,
  );
  const foot = `L${toX + run * 2} ${toY + 46} L${fromX + run * 2} ${fromY + 30}Z`;
  return (
    path(`M${fromX} ${fromY} ${steps.join(' ')} ${foot}`, shaded(['#a79ae2', '#6556aa', '#43367f']), EDGE) +
    Array.from({ length: count }, (_, i) =>
      stroke(
        `M${fromX + run * i + Math.sign(run) * 3} ${fromY - rise * i + 3} h${run - Math.sign(run) * 4}`,
        '#ded6ff',
        2.5,
        'opacity=".75"',
      ),
    ).join('')
  );
}

const balcony = (x: number, y: number): string =>
  path(
    `M${x - 92} ${y + 34} Q${x} ${y + 66} ${x + 92} ${y + 34} L${x + 34} ${y + 78} H${x - 34}Z`,
    '#352a6c',
    EDGE,
  ) +
  path(
    `M${x - 118} ${y} V${y + 22} A118 25 0 0 0 ${x + 118} ${y + 22} V${y}Z`,
    slope(['#9a8dd8', '#6a5cb0', '#44387e'], x - 118, 0, x + 118, 0),
    EDGE,
  ) +
  ellipse(x, y, 118, 25, shaded(['#6c5eb2', '#9a8edb']), EDGE);

/** A bank of clouds, as one soft shape. */
const bank = (x: number, y: number, size: number, opacity: number): string => {
  const puffs = [
    [-1.3, 0.12, 0.55],
    [-0.6, -0.16, 0.75],
    [0.3, -0.26, 0.9],
    [1.2, 0.06, 0.65],
  ];
  const fill = slope(['#b7a2ee', '#8b70cc'], 0, y - size * 0.8, 0, y + size * 0.5);
  const shapes = puffs.map(([dx, dy, r]) =>
    ellipse(x + dx * size, y + dy * size, r * size, r * size * 0.55, fill),
  );
  return `<g opacity="${opacity}">${shapes.join('')}</g>`;
};

/** High over the clouds: stairs lead from balcony to balcony around the tower. */
function tower(): string {
  const next = sequence(7);
  const stars = Array.from({ length: 46 }, () =>
    circle(next() * WIDTH, next() * 420, 0.7 + next() * 1.3, '#fff', `opacity="${0.25 + next() * 0.5}"`),
  );
  const [[bottomLeft, bottomRight], [topLeft, topRight]] = [wall(HEIGHT), wall(0)];
  const [low, middle, high] = BALCONIES;
  return (
    clipped(
      rect(0, 0, WIDTH, HEIGHT, 16, '#000'),
      rect(0, 0, WIDTH, HEIGHT, 0, shaded(['#140d30', '#2b2060', '#54408f', '#8a5a9c'])) +
        stars.join('') +
        star(566, 250, 8, '#fff3d0', 'opacity=".8"') +
        star(40, 60, 7, '#fff3d0', 'opacity=".8"') +
        circle(452, 112, 150, radial([stop(0, '#ffd98a', 0.35), stop(1, '#ffd98a', 0)])) +
        crescent(452, 112, 74, shaded(['#fffbe6', '#ffd98a', '#ff9a4d']), 'opacity=".85"') +
        bank(530, 420, 70, 0.28) +
        bank(40, 330, 60, 0.22) +
        path(`M${topLeft} -6 H${topRight} L${bottomRight} ${HEIGHT + 6} H${bottomLeft}Z`, stones(), EDGE) +
        masonry() +
        cornice(64) +
        cornice(286) +
        cornice(470) +
        lit(345, 132) +
        lit(172, 352) +
        lit(352, 530) +
        stairs([low[0] + 84, low[1] - 4], [middle[0] - 70, middle[1]]) +
        stairs([middle[0] - 60, middle[1] - 8], [high[0] + 86, high[1]]) +
        bank(560, 590, 90, 0.5) +
        bank(330, 616, 90, 0.4) +
        bank(50, 610, 80, 0.5) +
        BALCONIES.map(([x, y]) => balcony(x, y)).join(''),
    ) + rect(1, 1, WIDTH - 2, HEIGHT - 2, 15, 'none', 'stroke="#4c3f90" stroke-width="2"')
  );
}

export const TOWER: readonly Family[] = [single('ui_limit/to_ground.png', [WIDTH, HEIGHT], tower)];
