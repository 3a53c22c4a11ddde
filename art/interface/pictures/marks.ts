import { bubble, chevron, shade } from '../surfaces';
import { mark, plusMark } from '../buttons';
import { qualityFrame, selection } from '../cells';
import { type Family, fromTable, single } from '../family';
import { flatIcon, icon } from '../icons';
import { crescent, star } from '../ornaments';
import { type Quality, QUALITY, tone } from '../palette';
import { rankPlace } from '../rims';
import { circle, group, path, radial, rect, shaded, text } from '../svg';

/** Colour numbers of items and affixes. */
const BORDERS: Record<string, Quality> = {
  0: 'empty',
  1: 'white',
  2: 'green',
  3: 'blue',
  4: 'purple',
  5: 'orange',
  6: 'red',
  7: 'gold',
  8: 'gold',
  9: 'gold',
  10: 'green',
  11: 'blue',
  12: 'purple',
  13: 'orange',
  14: 'red',
  15: 'gold',
  16: 'empty',
};

const JOBS: Record<string, [icon: string, face: string[]]> = {
  0: ['three-friends', ['#a99ff0', '#4a3d8c']],
  1: ['broadsword', ['#ff9a7a', '#9a2c3a']],
  2: ['crystal-wand', ['#c9a0ff', '#5a2ba8']],
  3: ['pocket-bow', ['#ffd98a', '#a8641c']],
  4: ['shield', ['#9fd8ff', '#2253b4']],
};

/** Grades of rarity: the letters that players know. */
const GRADES: Record<string, [letters: string, face: string[]]> = {
  0: ['N', ['#c9cde0', '#7a80a0']],
  1: ['R', ['#a6ee8a', '#2f8f45']],
  2: ['SR', ['#9fd8ff', '#2b6fd0']],
  3: ['SSR', ['#ffd98a', '#e0701c']],
  4: ['UR', ['#ffa6a0', '#d0284a']],
  5: ['EX', ['#fff3c4', '#e0a01c']],
};

const letters = (width: number, height: number, content: string, face: string[], size: number) =>
  text(width / 2, height / 2, content, {
    size,
    align: 'middle',
    fill: shaded(['#ffffff', face[0], face[1]]),
    outline: '#1c0f2b',
    outlineWidth: size * 0.24,
  });

const smallMark = (width: number, height: number, inner: string) =>
  rect(0, 0, width, height, 8, '#170d2c', 'opacity=".85"') + inner;

/** What a spirit is worn as. */
const SPIRIT_PARTS = {
  0: 'relic-blade',
  1: 'breastplate',
  2: 'crested-helmet',
  3: 'gem-pendant',
  4: 'power-ring',
  5: 'bracer',
};

/** A tilted seal, such as "received". */
const stamp =
  (label: string, color: string) =>
  (width: number, height: number): string => {
    const [w, h] = [width * 0.94, height * 0.5];
    const line = (inset: number, radius: number, thick: number) =>
      rect(
        -w / 2 + inset,
        -h / 2 + inset,
        w - inset * 2,
        h - inset * 2,
        radius,
        'none',
        `stroke="${color}" stroke-width="${thick}"`,
      );
    return (
      `<g transform="translate(${width / 2} ${height / 2}) rotate(-14) scale(.94)">` +
      rect(-w / 2, -h / 2, w, h, 10, '#fff8ea', 'opacity=".82"') +
      line(2, 9, 4) +
      line(8, 5, 1.5) +
      text(0, 0, label, {
        size: Math.min(h * 0.52, (w - 24) / label.length),
        align: 'middle',
        fill: color,
        spacing: 1,
      }) +
      '</g>'
    );
  };

const starShape = (size: number, fill: string, edge: string) => {
  const half = size / 2;
  const points = Array.from({ length: 10 }, (_, i) => {
    const angle = ((i * 36 - 90) * Math.PI) / 180;
    const radius = (i % 2 ? 0.2 : 0.43) * size;
    return `${half + Math.cos(angle) * radius} ${half + size * 0.02 + Math.sin(angle) * radius}`;
  });
  const shape = `M${points.join('L')}Z`;
  return (
    path(shape, edge, `stroke="${edge}" stroke-width="${size * 0.13}" stroke-linejoin="round"`) +
    path(shape, fill, `stroke="${fill}" stroke-width="${size * 0.05}" stroke-linejoin="round"`)
  );
};

const padlock = (size: number) =>
  circle(size / 2, size / 2, size / 2, '#0d0820', 'opacity=".82"') +
  flatIcon('padlock', size * 0.2, size * 0.18, size * 0.6, '#ffd476');

const PLATES: Record<string, string[]> = {
  ti_d1: ['#8f82d8', '#4a3d8c'],
  // bronze twice: lists differ in what they call it
  ti_d2: ['#e8a878', '#8a4a24'],
  ti_d3: ['#e8a878', '#8a4a24'],
  ti_d4: ['#dfe5f6', '#6d78a0'],
  ti_e1: ['#ffc27a', '#b3401c'],
  ti_e2: ['#a6ee8a', '#2f7a45'],
  ti_e3: ['#ff9a9c', '#a81838'],
  ti_f3: ['#8f82d8', '#3b3075'],
  ti_f4: ['#ffe9ae', '#e2702a'],
  ti_c1: ['#c9cde0', '#626888'],
  ti_c2: ['#a6ee8a', '#2f8f45'],
  ti_c3: ['#8fd0ff', '#2b6fd0'],
  ti_c4: ['#d9a6ff', '#7a34c0'],
  ti_c5: ['#ffc87a', '#d8681c'],
  ti_c6: ['#ffa6a0', '#c8284a'],
};

/** A band with pointed ends behind a name or title. */
const band = (width: number, height: number, [light, dark]: string[]) => {
  const shape = `M3 3 H${width - 3} L${width - 13} ${height / 2} L${width - 3} ${height - 3} H3 L13 ${height / 2}Z`;
  return (
    path(shape, shaded([light, dark]), 'stroke="#1b0e2c" stroke-width="3" stroke-linejoin="round"') +
    path(`M12 6 H${width - 12} L${width - 17} ${height * 0.4} H17Z`, '#fff', 'opacity=".22"')
  );
};

/** A card's back, turned over when it is opened. */
const cardBack = (sign: string) => (size: number) =>
  rect(1.5, 3, size - 3, size - 3, 16, '#070312', 'opacity=".5"') +
  rect(1.5, 0, size - 3, size - 3, 16, '#170d2c') +
  rect(3.5, 2, size - 7, size - 7, 14, shaded([tone.b200, tone.b500])) +
  rect(7.5, 6, size - 15, size - 15, 11, radial(['#6f60c8', '#2c2260'], 0.5, 0.42, 0.75)) +
  sign;

/** Degrees clockwise from three o'clock: four equal brackets, which leave captions free between them. */
const RING_ARCS = [
  [21, 42],
  [138, 159],
  [201, 222],
  [318, 339],
] as const;

/** Lines that show where to tap. */
function glowing(lines: string, width: number): string {
  const line = (colour: string, thick: number): string =>
    path(lines, 'none', `stroke="${colour}" stroke-width="${thick}" stroke-linecap="round"`);
  return line('#4a1408', width + 3.5) + line(shaded(['#fff3c4', '#ff9a3d']), width);
}

function openRing(size: number): string {
  const radius = size / 2 - 6;
  const at = (degrees: number): string => {
    const angle = (degrees * Math.PI) / 180;
    return `${size / 2 + radius * Math.cos(angle)} ${size / 2 + radius * Math.sin(angle)}`;
  };
  return glowing(
    RING_ARCS.map(([from, to]) => `M${at(from)} A${radius} ${radius} 0 0 1 ${at(to)}`).join(' '),
    6,
  );
}

/** What the ring is to a round button: corners that are stretched around a wide one. */
function openFrame(size: number): string {
  const [near, far, arm, round] = [4, size - 4, 22, 12];
  const corner = (x: number, y: number, wayX: number, wayY: number): string =>
    `M${x} ${y + wayY * arm} V${y + wayY * round} Q${x} ${y} ${x + wayX * round} ${y} H${x + wayX * arm}`;
  return glowing(
    [
      corner(near, near, 1, 1),
      corner(far, near, -1, 1),
      corner(near, far, 1, -1),
      corner(far, far, -1, -1),
    ].join(' '),
    4.5,
  );
}

export const MARKS: readonly Family[] = [
  fromTable('ui_comm4/border_*.png', [100, 100], BORDERS, qualityFrame),
  single('ui_comm4/border_light.png', [100, 100], selection),
  fromTable('ui_comm4/job_small_*.png', [30, 26], JOBS, ([name], w, h) =>
    smallMark(w, h, flatIcon(name, 5, 3, 20, tone.b200)),
  ),
  fromTable(
    'ui_comm4/job_big_*.png',
    [56, 56],
    JOBS,
    ([name, face], size) =>
      circle(size / 2, size / 2, size / 2, '#1b0e2c') +
      circle(size / 2, size / 2, size / 2 - 2, shaded([tone.b200, tone.b500])) +
      circle(size / 2, size / 2, size / 2 - 5, shaded(face)) +
      icon(name, 13, 13, 30, 'ivory', '#1c0f2b', 26),
  ),
  fromTable('ui_comm4/quality_small_*.png', [34, 26], GRADES, ([word, face], w, h) =>
    smallMark(w, h, letters(w, h, word, face, word.length > 2 ? 14 : 18)),
  ),
  fromTable('ui_comm4/quality_big_*.png', [96, 52], GRADES, ([word, face], w, h) =>
    letters(w, h, word, face, 42),
  ),
  fromTable('ui_comm4/sp_part_bg_*.png', [30, 26], BORDERS, (quality, w, h) => {
    const [light, dark] = QUALITY[quality].frame;
    return smallMark(
      w,
      h,
      rect(1, 1, w - 2, h - 2, 7, 'none', `stroke="${shaded([light, dark])}" stroke-width="2"`),
    );
  }),
  fromTable('ui_comm4/sp_part_ico_*.png', [20, 20], SPIRIT_PARTS, (name, size) =>
    flatIcon(name, 1, 1, size - 2, tone.b200),
  ),
  single(
    'ui_comm4/item_rare.png',
    [40, 24],
    (w, h) =>
      rect(0, 0, w, h, 8, shaded(['#ff8d84', '#c8203a'])) +
      text(w / 2, h / 2, '稀有', { size: 15, align: 'middle' }),
  ),
  single('ui_comm4/ico_cao.png', [34, 26], (w, h) =>
    smallMark(w, h, letters(w, h, '超', ['#ffd98a', '#ff7a2a'], 18)),
  ),
  single('ui_comm4/ico_jing.png', [34, 26], (w, h) =>
    smallMark(w, h, letters(w, h, '精', ['#9fd8ff', '#3f8fe6'], 18)),
  ),

  fromTable(
    'ui_comm1/fi_num*.png',
    [26, 26],
    { 1: '1', 2: '2', 3: '3', 4: '4', 5: '5' },
    (number) =>
      circle(13, 13, 12.5, '#1b0e2c') +
      circle(13, 13, 10.5, shaded([tone.e300, tone.e500])) +
      text(13, 13, number, { size: 16, align: 'middle', outline: tone.e700, outlineWidth: 3 }),
  ),
  fromTable(
    'ui_comm2/rank_ico*.png',
    [54, 60],
    { 1: 1, 2: 2, 3: 3, 4: 4, 5: 5 },
    (place) =>
      rankPlace(place) +
      text(27, 24, String(place), { size: 28, align: 'middle', outline: '#2a1445', outlineWidth: 5 }),
  ),
  single('ui_comm2/star_light.png', [32, 32], (size) =>
    starShape(size, shaded(['#fff8c9', '#ffc83a', '#f08a1c']), '#5a2a08'),
  ),
  single('ui_comm2/star_dark.png', [32, 32], (size) =>
    starShape(size, shaded(['#6a5fae', '#3b3075']), '#170d2c'),
  ),
  single('ui_comm2/share_bar_lv.png', [32, 32], (size) =>
    starShape(size, shaded(['#d6fbff', '#58c8ff', '#2c6fe0']), '#123a66'),
  ),
  single('ui_comm2/ico_ok.png', [32, 32], () => mark('M7 17 L13 23 L25 10', '#1f4a2c', '#9dffa0', 5, 5)),
  single('ui_comm2/ico_add.png', [32, 32], () => group(16, 16, 1, plusMark(10, '#9dffa0'))),
  single('ui_comm1/am_add.png', [32, 32], () => group(16, 16, 1, plusMark(9))),
  single('ui_comm2/slot_lock.png', [40, 40], padlock),
  single('ui_comm2/box_lock.png', [28, 28], padlock),
  single('ui_comm1/role_lock.png', [28, 28], padlock),
  single('ui_comm2/ico_receive.png', [108, 76], stamp('已领取', '#b8243c')),
  single('ui_comm2/ico_worn.png', [108, 76], stamp('穿戴中', '#2f7a2c')),
  single('ui_city/vip_receive.png', [108, 76], stamp('已购买', '#b8243c')),
  single('ui_city/si_done.png', [108, 108], stamp('已领取', '#b8243c')),
  single(
    'ui_city/si_sup.png',
    [64, 30],
    (w, h) =>
      rect(0, 0, w, h, 10, shaded([tone.e300, tone.e500])) +
      text(w / 2, h / 2, '补签', { size: 19, align: 'middle', outline: tone.e700 }),
  ),
  single('ui_fight/boss_killed.png', [120, 90], stamp('已击杀', '#b8243c')),
  single('ui_comm2/qu_mark1.png', [100, 100], (size) =>
    cardBack(
      text(size / 2, size / 2 - 2, '?', {
        size: 58,
        align: 'middle',
        fill: shaded(['#fffbe0', '#ffc04d']),
        outline: '#2a1445',
        outlineWidth: 8,
      }),
    )(size),
  ),
  single('ui_comm2/flop_item.png', [100, 100], (size) =>
    cardBack(crescent(47, 47, 28, shaded(['#fffbe6', '#ffc04d'])) + star(60, 47, 11, '#fff3cf'))(size),
  ),
  single('ui_comm2/gain_arrow.png', [30, 36], (w, h) => group(0, (h - w) / 2, 1, chevron(w, tone.b500))),
  single('ui_comm2/moving_up.png', [72, 60], (w, h) => {
    const wedge = (y: number) =>
      mark(`M${w * 0.24} ${y + 14} L${w / 2} ${y} L${w * 0.76} ${y + 14}`, '#4a1408', '#ffd476', 9, 5);
    return wedge(h * 0.2) + wedge(h * 0.54);
  }),
  single('ui_comm2/pointer.png', [28, 20], () =>
    path('M2 2 H26 L14 17Z', tone.m100, `stroke="${tone.b600}" stroke-width="2.5" stroke-linejoin="round"`),
  ),
  // The tail of a paper that speaks: open towards it, and over its rim.
  single(
    'ui_comm2/npc_trig.png',
    [28, 20],
    () =>
      path('M3 0 H25 V3 L14 17 L3 3Z', tone.m100) +
      path('M2 3 L14 17 L26 3', 'none', `stroke="${tone.b600}" stroke-width="2.5" stroke-linejoin="round"`),
  ),
  single('ui_guild/gu_boss_trig.png', [30, 22], () =>
    path(
      'M3 3 H27 L15 18Z',
      shaded([tone.e300, tone.e500]),
      'stroke="#4a1408" stroke-width="3" stroke-linejoin="round"',
    ),
  ),
  single('ui_comm2/buff_magic.png', [56, 22], (w, h) =>
    rect(1, 1, w - 2, h - 2, 9, shaded(['#e9fbd0', '#b8e08a']), 'stroke="#5c8a2c" stroke-width="1.6"'),
  ),
  fromTable(
    'ui_comm2/ti_*.png',
    [180, 40],
    Object.fromEntries(Object.entries(PLATES).map(([name, colors]) => [name.slice(3), colors])),
    (colors, w, h) => band(w, h, colors),
  ),
  fromTable(
    'ui_role/ct_txt_*.png',
    [130, 44],
    { 0: ['#9fd8ff', '#3f6fd0'], 1: ['#ff9a9c', '#9a1c36'] },
    (colors, w, h) => band(w, h, colors),
  ),
  fromTable(
    'ui_left/ep_q*.png',
    [72, 56],
    { 1: 'D', 2: 'C', 3: 'B', 4: 'A', 5: 'S', 6: 'SS' },
    (grade, w, h, word) => letters(w, h, grade, PLATES[`ti_c${word}`] ?? PLATES.ti_c5, 44),
  ),

  single('ui_comm0/touch_circle.png', [150, 150], openRing),
  single('ui_comm0/touch_corners.png', [72, 72], openFrame),
  single('ui_comm0/touch_arrow.png', [94, 72], () =>
    path(
      'M6 24 H48 V6 L88 36 L48 66 V48 H6Z',
      shaded(['#fff3c4', '#ffb547', '#f0652e']),
      'stroke="#4a1408" stroke-width="7" stroke-linejoin="round" paint-order="stroke"',
    ),
  ),

  single('ui_left/chat_pop_bg1.png', [80, 56], (w, h) =>
    rect(1, 1, w - 2, h - 2, 14, shaded([tone.m50, tone.m100]), `stroke="${tone.b500}" stroke-width="2"`),
  ),
  single('ui_left/chat_pop_bg2.png', [80, 56], (w, h) =>
    rect(1, 1, w - 2, h - 2, 14, shaded(['#eafbd8', '#c6ecb0']), 'stroke="#5c9a4c" stroke-width="2"'),
  ),
  single('ui_left/chat_pop_arrow1.png', [16, 22], () =>
    path('M15 2 L2 11 L15 20', tone.m100, `stroke="${tone.b500}" stroke-width="2" stroke-linejoin="round"`),
  ),
  single('ui_left/chat_pop_arrow2.png', [16, 22], () =>
    path('M15 2 L2 11 L15 20', '#d8f4c4', 'stroke="#5c9a4c" stroke-width="2" stroke-linejoin="round"'),
  ),
  single('ui_left/en_arrow1.png', [22, 26], (w, h) => group(0, (h - w) / 2, 1, chevron(w, '#51ff7e'))),
  single('ui_left/en_arrow2.png', [22, 26], (w, h) => group(0, (h - w) / 2, 1, chevron(w, '#4cfff9'))),
  single('ui_comm1/s9_bg11.png', [120, 74], (w, h) => bubble(w, h, [tone.m50, tone.m100], tone.b600)),
  single('ui_comm1/s9_bg0.png', [80, 48], (w, h) => shade(w, h, 14, 0.82, '#c9a45a')),
];
