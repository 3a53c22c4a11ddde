import { icon } from './icons';
import { crescent, star } from './ornaments';
import { tone } from './palette';
import { circle, clipped, ellipse, path, radial, rect, shaded, stop, stroke } from './svg';

const LINE = '#1b0e2c';
const rim = `stroke="${LINE}" stroke-width="4" stroke-linejoin="round"`;
const thin = `stroke="${LINE}" stroke-width="2.5" stroke-linejoin="round"`;
const WOOD = ['#b06a96', '#7a4080', '#4d2a66'];
const BRASS = [tone.b200, tone.b500];

/** Open, and so seen at a slant; `side` is -1 for the left one. */
const door = (side: number): string => {
  const at = (x: number, y: number) => `${130 + side * x} ${y}`;
  return (
    path(`M${at(80, 66)}L${at(122, 50)}V350L${at(80, 334)}Z`, shaded(WOOD), rim) +
    path(`M${at(88, 82)}L${at(114, 73)}V192L${at(88, 192)}Z`, shaded(['#8d5190', '#5f3474']), thin) +
    path(`M${at(88, 206)}L${at(114, 206)}V328L${at(88, 318)}Z`, shaded(['#7a4482', '#55306c']), thin) +
    star(130 + side * 101, 136, 9, tone.b300) +
    circle(130 + side * 117, 200, 5, shaded(BRASS), thin)
  );
};

const drawer = (y: number): string =>
  rect(58, y, 144, 30, 5, shaded(['#9a5a8c', '#68397a']), thin) +
  rect(114, y + 11, 32, 8, 4, shaded(BRASS), thin);

/** An open wardrobe with starlight between the clothes; 260 x 374. */
export function wardrobe(): string {
  const inside = '<rect x="60" y="70" width="140" height="196"/>';
  const clothes =
    icon('tunic', 46, 98, 92, 'azure', LINE, 18) +
    icon('robe', 122, 98, 96, 'ruby', LINE, 18) +
    icon('tunic', 70, 98, 120, 'moon', LINE, 18);
  return (
    ellipse(130, 354, 122, 16, '#0d0628', 'opacity=".45"') +
    rect(58, 336, 22, 22, 5, shaded(BRASS), rim) +
    rect(180, 336, 22, 22, 5, shaded(BRASS), rim) +
    rect(50, 60, 160, 284, 8, shaded(WOOD), rim) +
    clipped(
      inside,
      rect(60, 70, 140, 196, 0, shaded(['#2a1f66', '#5a3f9a'])) +
        circle(
          130,
          150,
          100,
          radial([stop(0, '#fff3cf', 0.7), stop(0.5, '#ffc9a0', 0.25), stop(1, '#ffc9a0', 0)]),
        ) +
        [
          [74, 222, 6],
          [186, 228, 6],
          [102, 246, 4],
          [156, 244, 5],
          [130, 232, 6],
        ]
          .map(([x, y, size]) => star(x, y, size, '#fff3cf'))
          .join('') +
        stroke('M60 92H200', LINE, 8) +
        stroke('M60 92H200', tone.b300, 4) +
        clothes,
    ) +
    rect(60, 70, 140, 196, 0, 'none', thin) +
    drawer(272) +
    drawer(306) +
    door(-1) +
    door(1) +
    path('M40 66V54Q72 52 92 34Q130 -2 168 34Q188 52 220 54V66Z', shaded(BRASS), rim) +
    path('M66 60Q88 54 102 40Q130 14 158 40Q172 54 194 60Z', shaded(['#7a4080', '#4d2a66']), thin) +
    crescent(128, 42, 13, '#fff3cf') +
    star(134, 41, 5, '#fff3cf')
  );
}
