import { type Family, single } from '../family';
import { tone } from '../palette';
import { star } from '../ornaments';
import { circle, ellipse, group, path, radial, rect, shaded, stop, text } from '../svg';

const egg = (colors: string[], spots: string) => (width: number, height: number) => {
  const [x, y] = [width / 2, height * 0.54];
  const [rx, ry] = [width * 0.38, height * 0.42];
  const shape = `M${x} ${y - ry} C${x + rx * 0.9} ${y - ry} ${x + rx} ${y + ry * 0.1} ${x + rx} ${y + ry * 0.3} C${x + rx} ${y + ry * 0.8} ${x + rx * 0.55} ${y + ry} ${x} ${y + ry} C${x - rx * 0.55} ${y + ry} ${x - rx} ${y + ry * 0.8} ${x - rx} ${y + ry * 0.3} C${x - rx} ${y + ry * 0.1} ${x - rx * 0.9} ${y - ry} ${x} ${y - ry}Z`;
  return (
    path(shape, '#1c0f2b', `stroke="#1c0f2b" stroke-width="${width * 0.06}" stroke-linejoin="round"`) +
    path(shape, shaded(colors)) +
    star(x - rx * 0.3, y - ry * 0.1, rx * 0.36, spots, 'opacity=".75"') +
    star(x + rx * 0.42, y + ry * 0.36, rx * 0.3, spots, 'opacity=".75"') +
    star(x - rx * 0.42, y + ry * 0.58, rx * 0.22, spots, 'opacity=".75"') +
    ellipse(x - rx * 0.36, y - ry * 0.52, rx * 0.2, ry * 0.16, '#fff', 'opacity=".7"')
  );
};

const FINE = ['#fff3c4', '#ffb547', '#d0501c'];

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
  single('ui_shop/egg_r.png', [150, 180], egg(['#f6ffe4', '#8fd67a', '#2f8f45'], '#eaffd8')),
  single('ui_shop/egg_sr.png', [150, 180], egg(['#e8f8ff', '#6ab8f2', '#2253b4'], '#dffaff')),
  single('ui_shop/egg_ssr.png', [150, 180], egg(FINE, '#fff8d8')),
  single('ui_fight/egg_color.png', [76, 90], egg(['#f6e6ff', '#b77bf2', '#56bdf5'], '#fff')),
  single('ui_fight/egg_gold.png', [76, 90], egg(FINE, '#fff8d8')),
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
