import { type EggName, egg as eggModel } from '../../things/egg';
import { type Family, single, type Size } from '../family';
import { tone } from '../palette';
import { star } from '../ornaments';
import { circle, group, radial, rect, shaded, stop, text } from '../svg';
import { drawn } from './things';

const LARGE: Size = [150, 180];
const SMALL: Size = [76, 90];
const UPRIGHT = { turn: 0, pitch: 10 };

const egg = (name: EggName) => (width: number, height: number) =>
  drawn((mesh) => eggModel(mesh, name), width, height, UPRIGHT);

/** The symbols of the pet machine: a strip of three, and one of them large. */
const SYMBOLS = [
  ['SSR', '#ffb547'],
  ['SR', '#56bdf5'],
  ['R', '#6fd166'],
];

const reel = (width: number, height: number) =>
  SYMBOLS.map(([word, color], i) => {
    const y = (i * height) / SYMBOLS.length;
    return (
      rect(2, y + 4, width - 4, height / SYMBOLS.length - 8, 14, shaded([tone.m50, tone.m200])) +
      text(width / 2, y + height / 6, word, {
        size: 44,
        align: 'middle',
        fill: color,
        outline: '#1c0f2b',
        outlineWidth: 8,
      })
    );
  }).join('');

const RIM = 'stroke="#1b0e2c" stroke-width="3"';

/** The machine's handle, up or pulled down. Its axle reaches into the machine at the left edge. */
const handle = (down: boolean) => (width: number, height: number) => {
  const [x, top, foot] = [width * 0.6, height * (down ? 0.84 : 0.16), height * 0.5];
  const steel = shaded(['#ffffff', '#8690b4']);
  return (
    rect(-6, foot - 24, 20, 48, 6, shaded([tone.b200, tone.b600]), RIM) +
    rect(8, foot - 8, x - 8, 16, 4, steel, RIM) +
    rect(x - 6, Math.min(top, foot), 12, Math.abs(top - foot), 6, steel, RIM) +
    circle(x, foot, 13, shaded([tone.b200, tone.b600]), RIM) +
    circle(x, top, 20, radial(['#ffb0a6', '#e5465c', '#9a1c36'], 0.4, 0.35, 0.7), RIM)
  );
};

/** Pets come in eggs, and out of a machine. */
export const PET_MACHINE: readonly Family[] = [
  ...[
    single('ui_shop/egg_r.png', LARGE, egg('leaf')),
    single('ui_shop/egg_sr.png', LARGE, egg('azure')),
    single('ui_shop/egg_ssr.png', LARGE, egg('gold')),
    single('ui_fight/egg_color.png', SMALL, egg('coloured')),
    single('ui_fight/egg_gold.png', SMALL, egg('gold')),
  ].map((family) => ({ ...family, slow: true })),
  single('ui_shop/pet_scr.png', [120, 360], reel),
  single(
    'ui_shop/pet_show.png',
    [200, 200],
    (size) =>
      circle(
        size / 2,
        size / 2,
        size / 2,
        radial([stop(0, '#fff'), stop(0.4, '#ffe9ae', 0.8), stop(1, '#ffb547', 0)]),
      ) + group(size / 2, size / 2, 1, star(0, 0, 70, '#fff', 'opacity=".85"')),
  ),
  single('ui_shop/sh_handle_1.png', [60, 150], handle(false)),
  single('ui_shop/sh_handle_2.png', [60, 150], handle(true)),
];
