import { DENSITY } from '../../kind';
import { type Ledge, OUT, type OnWall, skyTower } from '../../things/skyTower';
import { seen } from '../../things/thing';
import { DEG } from '../../toon/math';
import { cloudBank } from '../clouds';
import { type Family, single } from '../family';
import { sequence } from '../landscape';
import { crescent, star } from '../ornaments';
import { circle, clipped, radial, rect, shaded, stop } from '../svg';
import { image } from './actors';

const [WIDTH, HEIGHT] = [608, 606];
const MIDDLE = 265;
const PITCH = 10;
/** Pixels of a unit. */
const UNIT = 100;

/** Where the floors of the screen have their ledges, from the lowest up. */
const LEDGES = [
  [137, 498],
  [389, 368],
  [159, 178],
] as const;

/** Seen from above, what stands nearer is further down the picture. */
const ledgeAt = ([x, y]: readonly [number, number]): Ledge => ({
  x: (x - MIDDLE) / UNIT,
  y: ((HEIGHT - y) / UNIT + OUT * Math.sin(PITCH * DEG)) / Math.cos(PITCH * DEG),
});

const WINDOWS: readonly OnWall[] = [
  [34, 4.95],
  [-20, 2.9],
  [36, 1.05],
];
const RINGS = [1.75, 3.55, 5.75];

const picture = (): string =>
  image(
    seen((mesh) => skyTower(mesh, LEDGES.map(ledgeAt), WINDOWS, RINGS), {
      width: WIDTH * DENSITY,
      height: HEIGHT * DENSITY,
      scale: UNIT * DENSITY,
      pivotX: MIDDLE * DENSITY,
      pivotY: HEIGHT * DENSITY,
      pitch: PITCH,
      samples: 2,
      ink: 3,
      innerInk: 1.8,
    }),
    0,
    0,
  );

const CLOUDS = { lit: '#a98cdc', shade: '#7c60bd' };

/** High over the clouds: stairs lead from ledge to ledge around the tower. */
function tower(): string {
  const next = sequence(7);
  const stars = Array.from({ length: 46 }, () =>
    circle(next() * WIDTH, next() * 420, 0.7 + next() * 1.3, '#fff', `opacity="${0.25 + next() * 0.5}"`),
  );
  return (
    clipped(
      rect(0, 0, WIDTH, HEIGHT, 16, '#000'),
      rect(0, 0, WIDTH, HEIGHT, 0, shaded(['#140d30', '#2b2060', '#54408f', '#8a5a9c'])) +
        stars.join('') +
        star(566, 250, 8, '#fff3d0', 'opacity=".8"') +
        star(40, 60, 7, '#fff3d0', 'opacity=".8"') +
        circle(470, 112, 150, radial([stop(0, '#ffd98a', 0.35), stop(1, '#ffd98a', 0)])) +
        crescent(470, 112, 74, shaded(['#fffbe6', '#ffd98a', '#ff9a4d']), 'opacity=".85"') +
        cloudBank(520, 440, 260, CLOUDS, 3, 0.4) +
        cloudBank(30, 350, 220, CLOUDS, 5, 0.35) +
        picture() +
        cloudBank(540, 612, 300, CLOUDS, 8, 0.85) +
        cloudBank(330, 640, 250, CLOUDS, 9, 0.9),
    ) + rect(1, 1, WIDTH - 2, HEIGHT - 2, 15, 'none', 'stroke="#4c3f90" stroke-width="2"')
  );
}

export const TOWER: readonly Family[] = [
  { ...single('ui_limit/to_ground.png', [WIDTH, HEIGHT], tower), slow: true },
];
