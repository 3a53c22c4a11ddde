import { below, hills } from '../hills';
import { crescent, star } from '../ornaments';
import { type Family, single, type Size } from '../family';
import { path, rect, shaded, slope, stop } from '../svg';
import { castleByNight, cloudsByNight, mountains, pinesByNight } from './nightfall';

const SIZE: Size = [640, 600];

const MIST = '#8a4a8f';

/**
 * The land in which the game plays, by night, at the foot of every page. Its upper part is see-through, since pages
 * differ in colour. Cards end anywhere above it, so the moon is faint and the castle hardly darker than the hills
 * behind it. Lines about costs stand on its lower half, which has nothing but soft hills, and woods at its edges.
 */
function horizon(width: number, height: number): string {
  const mist = shaded([stop(0, MIST, 0), stop(0.3, MIST, 0.1), stop(0.55, MIST, 0.32)]);
  const moonlight = [stop(0, '#ffe6c0', 0.2), stop(0.5, '#ffb878', 0.22), stop(1, '#ff7a4a', 0.24)];
  return (
    rect(0, 0, width, height, 0, mist) +
    crescent(182, 170, 120, slope(moonlight, 0, 44, 0, 292)) +
    star(604, 108, 5, '#e6dcff', 'opacity=".35"') +
    star(470, 60, 6, '#e6dcff', 'opacity=".35"') +
    star(40, 70, 5, '#e6dcff', 'opacity=".35"') +
    cloudsByNight('#9a78c8', 0.2, [70, 256, 0.9], [560, 242, 1]) +
    mountains(width, height, [254, 328, 280, 340, 362, 286, 352, 270, 340, 304], ['#452c7e', '#20174f']) +
    mountains(width, height, [232, 284, 234, 272, 222, 280, 230, 278], ['#34226c', '#1f1650']) +
    path(
      `M0 ${height}V392C50 348 96 326 166 324C246 326 306 376 396 424V${height}Z`,
      shaded(['#30206a', '#1f1650']),
    ) +
    `<g opacity=".78">${castleByNight(166, 334, 0.8)}</g>` +
    path(below(width, height, hills(400, 12, 1.1, 0.42)), shaded(['#281a5c', '#1a1245'])) +
    pinesByNight([30, 428, 0.42], [60, 434, 0.3], [92, 430, 0.24]) +
    pinesByNight([560, 420, 0.28], [590, 418, 0.4], [620, 424, 0.5]) +
    path(below(width, height, hills(500, 10, 0.9, 0.1)), shaded(['#1d144c', '#100a2c']))
  );
}

export const HORIZON: Family = single('ui_bg/horizon.png', SIZE, horizon);
