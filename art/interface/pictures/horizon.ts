import { star } from '../ornaments';
import { type Family, single, type Size } from '../family';
import { circle, group, path, radial, rect, shaded, stop } from '../svg';

const SIZE: Size = [640, 400];

const MIST = '#8f62d0';
const WINDOW = '#ffd98a';

/** Only its outline and a few lit windows. Its foot is at 0, 0. */
function castle(): string {
  const tower = (left: number, width: number, height: number, roof: number) => {
    const middle = left + width / 2;
    return (
      `M${left} 0 V${-height} H${left - 4} L${middle} ${-height - roof} L${left + width + 4} ${-height} H${left + width} V0Z` +
      `M${middle - 1} ${-height - roof + 4} v-16 l12 5 l-10 5Z`
    );
  };
  const outline =
    'M-70 0 V-50 H70 V0Z' +
    tower(-84, 26, 88, 38) +
    tower(58, 26, 88, 38) +
    tower(-38, 24, 124, 44) +
    tower(14, 24, 124, 44) +
    tower(-16, 32, 164, 60);
  const windows = [
    [-3, -150],
    [-29, -108],
    [23, -108],
    [-74, -72],
    [68, -72],
    [-52, -34],
    [46, -34],
  ];
  return (
    path(outline, '#1a1244') + windows.map(([x, y]) => rect(x, y, 6, 11, 3, WINDOW, 'opacity=".5"')).join('')
  );
}

const pine = (x: number, y: number, scale: number) =>
  group(
    x,
    y,
    scale,
    path(
      'M-4 4 V-14 H-40 L-16 -50 H-28 L-10 -82 H-18 L0 -116 L18 -82 H10 L28 -50 H16 L40 -14 H4 V4Z',
      '#120b33',
    ),
  );

/**
 * The land in which the game plays, by night, at the foot of every page. It is see-through, since pages differ in
 * colour, and calm, since lines of text may stand on it.
 */
function horizon(width: number, height: number): string {
  const mist = shaded([stop(0, MIST, 0), stop(0.3, MIST, 0.07), stop(0.68, MIST, 0.3)]);
  const shine = radial([stop(0, '#fff', 0.13), stop(0.5, '#fff', 0.06), stop(1, '#fff', 0)]);
  return (
    rect(0, 0, width, height, 0, mist) +
    circle(498, 180, 150, shine) +
    star(250, 86, 5, '#e6dcff', 'opacity=".3"') +
    star(66, 70, 5, '#e6dcff', 'opacity=".3"') +
    star(390, 60, 4, '#e6dcff', 'opacity=".3"') +
    path(
      `M0 252 L64 196 L118 236 L206 168 L290 246 L352 204 L424 258 L520 190 L584 232 L640 196 V${height} H0Z`,
      shaded(['#35286f', '#281d5c']),
      'opacity=".85"',
    ) +
    group(498, 282, 0.9, castle()) +
    path(
      `M0 290 C90 246 170 286 280 282 C380 278 430 262 520 266 C580 268 610 280 640 276 V${height} H0Z`,
      '#1d1548',
    ) +
    pine(36, 312, 0.6) +
    pine(78, 318, 0.44) +
    pine(606, 306, 0.62) +
    path(
      `M0 322 C110 296 230 330 350 326 C470 322 560 300 640 314 V${height} H0Z`,
      shaded(['#170f3d', '#110b2c']),
    )
  );
}

export const HORIZON: Family = single('ui_bg/horizon.png', SIZE, horizon);
