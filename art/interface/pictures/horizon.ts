import { below, hills } from '../hills';
import { crescent, star } from '../ornaments';
import { type Family, single, type Size } from '../family';
import { path, rect, shaded, slope, stop } from '../svg';
import { castleByNight, cloudsByNight, mountains, pinesByNight } from './nightfall';

const SIZE: Size = [640, 520];

const MIST = '#8a4a8f';

/**
 * The land in which the game plays, by night, at the foot of every page. Its upper part is see-through, since pages
 * differ in colour. Cards end anywhere above it and lines of text stand on it, so the moon is faint, the castle
 * hardly darker than the hills behind it, and the ground before them empty.
 */
function horizon(width: number, height: number): string {
  const mist = shaded([stop(0, MIST, 0), stop(0.35, MIST, 0.1), stop(0.7, MIST, 0.32)]);
  const moonlight = [stop(0, '#ffe6c0', 0.2), stop(0.5, '#ffb878', 0.22), stop(1, '#ff7a4a', 0.24)];
  return (
    rect(0, 0, width, height, 0, mist) +
    crescent(206, 176, 122, slope(moonlight, 0, 44, 0, 292)) +
    star(604, 108, 5, '#e6dcff', 'opacity=".35"') +
    star(470, 60, 6, '#e6dcff', 'opacity=".35"') +
    star(40, 70, 5, '#e6dcff', 'opacity=".35"') +
    cloudsByNight('#9a78c8', 0.2, [70, 266, 0.9], [560, 252, 1]) +
    mountains(width, height, [164, 238, 190, 224, 272, 196, 262, 180, 250, 214], ['#452c7e', '#20174f']) +
    mountains(width, height, [142, 194, 144, 182, 132, 190, 140, 188], ['#34226c', '#1a1145']) +
    path(
      `M0 ${height}V426C60 376 110 348 190 346C270 348 330 398 420 446V${height}Z`,
      shaded(['#30206a', '#1a1145']),
    ) +
    castleByNight(190, 356, 0.8) +
    path(below(width, height, hills(414, 14, 1.1, 0.42)), shaded(['#241757', '#150d38', '#100a2c'])) +
    pinesByNight([30, 440, 0.5], [66, 446, 0.36], [104, 440, 0.28]) +
    pinesByNight([552, 430, 0.34], [590, 428, 0.5], [622, 436, 0.62])
  );
}

export const HORIZON: Family = single('ui_bg/horizon.png', SIZE, horizon);
