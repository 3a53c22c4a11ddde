import { MEDALS } from '../../cast';
import { barFill, barTrack } from '../bars';
import { crossMark, roundButton, tab, chosenTab } from '../buttons';
import { type Family, fromTable, single } from '../family';
import { HEIRLOOMS } from '../iconPictures';
import { icon, iconPicture } from '../icons';
import { star } from '../ornaments';
import { type MaterialName, tone } from '../palette';
import { dialog } from '../surfaces';
import { circle, ellipse, group, path, radial, rect, shaded, stop, text } from '../svg';
import { framed } from './cards';
import { landscape } from './scenery';

/** Titles by the numbers of their rows: players' own, those of passers-by, and the plain ones. */
const FIRST_TITLES = [700_001, 11_449, 1];

/** Titles whose ids lie outside these runs. */
const OTHER_TITLES: Readonly<Record<number, { name: string; color: string }>> = {
  11_410: { name: '荒野之王', color: '#c8743c' },
  11_516: MEDALS[0],
};

const titleOf = (id: number) =>
  OTHER_TITLES[id] ?? MEDALS[id - (FIRST_TITLES.find((first) => id >= first) ?? id)] ?? MEDALS[0];

/** A title on its winged plate, as players see it over their names, but still. */
function title(id: string, width: number, height: number): string {
  const { name, color } = titleOf(Number(id));
  const rim = 'stroke="#1b0e2c" stroke-width="3" stroke-linejoin="round" paint-order="stroke"';
  const gold = shaded(['#fff0b8', '#f2b63c', '#9a5f22']);
  const wing = (side: number): string =>
    [0, 1, 2]
      .map((i) => {
        const [x, y] = [side * 61, -6 + i * 7];
        const way = `Q${side * 87} ${y - 6 - i * 4} ${side * (95 - i * 5)} ${-19 + i * 11}`;
        return path(`M${x} ${y - 5} ${way} Q${side * 85} ${y + 5} ${x} ${y + 6}Z`, gold, rim);
      })
      .join('');
  const cloth = shaded([stop(0, '#fff', 0.22), stop(0.55, '#fff', 0), stop(1, '#241433', 0.4)]);
  return group(
    width / 2,
    height / 2,
    width / 196,
    wing(-1) +
      wing(1) +
      rect(-77, -17, 154, 34, 17, gold, rim) +
      rect(-74, -14, 148, 28, 14, color) +
      rect(-74, -14, 148, 28, 14, cloth) +
      text(0, 0.5, name, {
        size: Math.min(20, 112 / name.length),
        align: 'middle',
        fill: shaded(['#fffdf0', '#fff2c4', '#ffe27a']),
        outline: '#3a2416',
      }),
  );
}

/** The same title as a small medal, for chat lines. */
const chatMedal = (id: string, size: number) => {
  const { name, color } = titleOf(Number(id));
  const half = size / 2;
  return (
    circle(half, half, half, '#1b0e2c') +
    circle(half, half, half - 2, shaded([tone.b200, tone.b500])) +
    circle(half, half, half - 5, color) +
    text(half, half, name[0], { size: size * 0.46, align: 'middle', outline: '#1b0e2c' })
  );
};

const ids = (first: number, last: number, width = 0) =>
  Array.from({ length: last - first + 1 }, (_, i) => String(first + i).padStart(width, '0'));

const PLAIN = ['#6a5fae', '#5a4f9c', '#4a3f8a'];
/** A piece that is still to be made: light on any cell, and without a material. */
const BLANK = ['#e4defa', '#c9c0ee', '#a79cd8'];

/** Wings of the contract, with as many stars as it has. */
const contract = (id: string, size: number) => {
  const [kind, stars] = id.split('_').map(Number);
  const wings: [string, MaterialName] = kind === 1 ? ['batwing-emblem', 'ember'] : ['angel-wings', 'moon'];
  const first = size / 2 - (stars - 1) * 6.5;
  return (
    roundButton(
      size,
      group(size * -0.3, size * -0.38, 1, iconPicture(wings, size * 0.6)),
      kind === 1 ? 'rose' : 'night',
    ) +
    Array.from({ length: stars }, (_, i) =>
      star(
        first + i * 13,
        size * 0.82,
        8,
        '#ffd257',
        'stroke="#3f1d06" stroke-width="2.5" paint-order="stroke"',
      ),
    ).join('')
  );
};

/** For the statues of the best: a step that carries the name, and a block with the rank on a seal. */
const pedestal = (place: number, width: number, height: number) => {
  const [light, dark] = [
    ['#ffe9ae', '#b4701c'],
    ['#f4f5fb', '#7d88b0'],
    ['#f6c9a0', '#8a4a24'],
  ][place];
  const middle = width / 2;
  const slab = (y: number, inset: number, tall: number, face: string) =>
    rect(inset, y, width - inset * 2, tall, 8, '#1b0e2c') +
    rect(inset + 2.5, y + 2.5, width - inset * 2 - 5, tall - 5, 6, face);
  return (
    slab(height - 42, 1, 42, shaded([light, dark])) +
    slab(22, 20, height - 60, shaded(['#6d62b8', '#3a2f78'])) +
    slab(12, 10, 20, shaded([light, dark])) +
    ellipse(middle, 14, width * 0.42, 13, '#1b0e2c') +
    ellipse(middle, 13, width * 0.405, 11, shaded(['#a59be0', '#6a5fb4'])) +
    circle(middle, 54, 20, '#1b0e2c') +
    circle(middle, 54, 17.5, shaded([light, dark])) +
    text(middle, 55, String(place + 1), {
      size: 26,
      align: 'middle',
      outline: '#2a1445',
      outlineWidth: 5,
    })
  );
};

const ring = (size: number, from: string, to: string) =>
  circle(size / 2, size / 2, size / 2 - 7, 'none', 'stroke="#0d0820" stroke-opacity=".6" stroke-width="13"') +
  circle(size / 2, size / 2, size / 2 - 7, 'none', `stroke="${shaded([from, to])}" stroke-width="7"`);

const plateOf = (label: string, face: string[], edge: string) => (width: number, height: number) =>
  rect(1.5, 1.5, width - 3, height - 3, 11, shaded(face), `stroke="${edge}" stroke-width="3"`) +
  text(width / 2, height / 2, label, { size: 20, align: 'middle', outline: edge });

/** A card of the calendar. */
const day = (face: string[], rim: string[]) => (width: number, height: number) =>
  rect(1, 4, width - 2, height - 5, 15, '#0b0620', 'opacity=".4"') +
  rect(1, 1, width - 2, height - 5, 15, shaded(rim)) +
  rect(4, 4, width - 8, height - 11, 12, shaded(face));

const frame = (width: number, height: number, color: string) =>
  rect(3, 3, width - 6, height - 6, 16, 'none', `stroke="${color}" stroke-width="5"`);

const BOOKS: readonly MaterialName[] = ['ruby', 'leaf', 'azure', 'gold', 'violet'];

/** A corner of the pentagon that shows the levels of the five books. */
const bookCorner = (place: number, radius: number, middle: number): string => {
  const angle = ((place * 72 - 90) * Math.PI) / 180;
  return `${middle + radius * Math.cos(angle)} ${middle + radius * Math.sin(angle)}`;
};

/** Under that pentagon: a line for every fifty levels up to 250, which reach from 15 to 85. */
const bookChart = (size: number): string => {
  const middle = size / 2;
  const web = 'stroke="#ffdf9a" stroke-width="1.2" opacity=".45"';
  const rings = [1, 2, 3, 4, 5].map((step) =>
    path(`M${BOOKS.map((_, i) => bookCorner(i, 15 + 14 * step, middle)).join('L')}Z`, 'none', web),
  );
  const spokes = BOOKS.map((_, i) => path(`M${middle} ${middle}L${bookCorner(i, 85, middle)}`, 'none', web));
  return (
    circle(middle, middle, middle - 1, '#0d0820') +
    circle(middle, middle, middle - 2.5, shaded([tone.b200, tone.b500])) +
    circle(middle, middle, middle - 5.5, '#1b0e2c') +
    circle(middle, middle, middle - 7, radial(['#4d3f9c', '#241a52'])) +
    path(`M${BOOKS.map((_, i) => bookCorner(i, 85, middle)).join('L')}Z`, radial(['#a56a08', '#643a06'])) +
    rings.join('') +
    spokes.join('')
  );
};

const feather = (bright: boolean) => (size: number) =>
  iconPicture(['feather', bright ? 'gold' : PLAIN], size, bright ? 26 : 0);

/** A boss with many bars loses them colour by colour, none of which is that of a friend. */
const BOSS_BARS = ['foe', 'task', 'rose', 'gold', 'violet'] as const;

export const PLACES: readonly Family[] = [
  { path: 'ui_medal/medal_m*.png', words: ids(1, MEDALS.length, 5), size: [44, 44], draw: chatMedal },
  {
    path: 'ui_medal/medal_*.png',
    words: [
      ...FIRST_TITLES.flatMap((first) => ids(first, first + MEDALS.length - 1)),
      ...Object.keys(OTHER_TITLES),
    ],
    size: [170, 46],
    draw: title,
  },
  fromTable(
    'ui_role/eq_un_*.png',
    [80, 80],
    Object.fromEntries([...HEIRLOOMS, 'angel-wings'].entries()),
    (name, size) => icon(name, 8, 8, size - 16, BLANK),
  ),
  {
    path: 'ui_comm1/cont_*.png',
    words: [0, 1].flatMap((kind) => ids(0, 5).map((stars) => `${kind}_${stars}`)),
    size: [72, 72],
    draw: contract,
  },

  single('ui_city/si_it_bg.png', [130, 140], day([tone.m50, tone.m200], [tone.b400, tone.b600])),
  single('ui_city/si_bg2.png', [130, 140], day(['#cfc8e8', '#9d93c8'], ['#8277c9', '#463a88'])),
  single('ui_city/si_bg1.png', [130, 140], (w, h) => frame(w, h, '#ff9a3d')),
  fromTable('ui_city/statues_bg*.png', [170, 118], { 0: 0, 1: 1, 2: 2 }, pedestal),

  single(
    'ui_fight/fight_tap.png',
    [90, 90],
    (size) =>
      circle(
        size / 2,
        size / 2,
        size / 2,
        radial([stop(0, '#fff', 0.9), stop(0.35, '#ffd98a', 0.6), stop(1, '#ff8a3d', 0)]),
      ) + star(size / 2, size / 2, 30, '#fff'),
  ),
  single('ui_fight/pick_circle.png', [150, 150], (size) => ring(size, '#ffe9ae', '#f0652e')),
  single('ui_fight/pick_hand.png', [72, 72], (size) => iconPicture(['grab', 'sand'], size)),
  single('ui_fight/boss_bg2.png', [100, 100], (w, h) => frame(w, h, '#8277c9')),
  single('ui_fight/boss_bg3.png', [110, 110], (w, h) => frame(w, h, '#ff9a3d')),
  ...BOSS_BARS.map((kind, i) =>
    single(`ui_fight/boss_bar${i}.png`, [390, 26], (w, h) => barFill(w, h, kind)),
  ),
  single('ui_fight/pickBar1.png', [125, 14], (w, h) => barTrack(w, h) + barFill(w, h, 'gold')),
  single('ui_fight/pickBar2.png', [125, 14], (w, h) => barTrack(w, h) + barFill(w, h, 'shield')),

  single('ui_grow/mag_chart.png', [190, 190], bookChart),
  single('ui_grow/pet_it_bg_1.png', [190, 230], (w, h) => framed(w, h, landscape(w, h, 'leaf', 0.5))),
  single('ui_grow/pet_it_bg_2.png', [190, 230], (w, h) => framed(w, h, landscape(w, h, 'grey', 0.5))),

  single('ui_left/danger_1.png', [88, 36], plateOf('轻松', ['#a6ee8a', '#2f8f45'], '#14402a')),
  single('ui_left/danger_2.png', [88, 36], plateOf('普通', ['#ffc27a', '#d0601c'], '#4a1408')),
  single('ui_left/danger_3.png', [88, 36], plateOf('危险', ['#ff9a9c', '#b8203c'], '#3d0a1c')),

  single('ui_partner/bio_plume0.png', [48, 48], feather(true)),
  single('ui_partner/bio_plume1.png', [48, 48], feather(false)),
  single('ui_partner/sw_menu1.png', [110, 58], (w, h) => tab(w, h, 'up')),
  single('ui_partner/sw_menu2.png', [130, 58], (w, h) => group(0, 3, 1, chosenTab(w, h - 3))),

  single('ui_activity/sharebarbg.png', [500, 24], barTrack),
  single('ui_activity/sharebar.png', [500, 24], (w, h) => barFill(w, h, 'experience')),
  single(
    'ui_activity/carnival_award_balck.png',
    [130, 150],
    day(['#55506a', '#2d2840'], ['#8d87a3', '#3a3550']),
  ),
  single('ui_activity/carnival_award.png', [130, 150], day(['#fff3cd', '#f0c46a'], [tone.b300, tone.b500])),

  single('ui_channel/shortcut_bg.png', [564, 640], dialog),
  single('ui_channel/shortcut_close.png', [60, 60], (size) => roundButton(size, crossMark(9.5), 'rose')),
];
