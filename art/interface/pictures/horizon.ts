import { star } from '../ornaments';
import { type Family, single, type Size } from '../family';
import { circle, group, path, radial, rect, shaded, stop } from '../svg';

const SIZE: Size = [640, 400];

const MIST = '#8f62d0';

/** Only its outline: lit windows would read as signs beside a line of text. Its foot is at 0, 0. */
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
  return path(outline, '#1a1244');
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
 * colour, calm, since lines of text may stand on it, and low, so that few do.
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
    group(84, 334, 0.45, castle()) +
    path(
      `M0 340 C90 296 170 336 280 332 C380 328 430 312 520 316 C580 318 610 330 640 326 V${height} H0Z`,
      '#1d1548',
    ) +
    pine(604, 358, 0.6) +
    pine(560, 362, 0.44) +
    pine(22, 366, 0.5) +
    path(
      `M0 372 C110 346 230 380 350 376 C470 372 560 350 640 364 V${height} H0Z`,
      shaded(['#170f3d', '#110b2c']),
    )
  );
}

export const HORIZON: Family = single('ui_bg/horizon.png', SIZE, horizon);
