import { ARTIFACTS } from '../artifacts';
import { type Family, fromTable, single } from '../family';
import { iconPicture } from '../icons';
import { tone } from '../palette';
import { group, path, rect, shaded, text } from '../svg';

const INKS = {
  gold: { fill: ['#fffbe0', '#ffd257', '#ff9a2e'], edge: '#4a1608' },
  white: { fill: ['#ffffff', '#ffffff', '#d5cdf7'], edge: '#3a2140' },
  leaf: { fill: ['#f2ffe0', '#a6ee8a', '#4fb04e'], edge: '#14402a' },
  rose: { fill: ['#ffe3dc', '#ff8f96', '#e5304c'], edge: '#4d0f20' },
  azure: { fill: ['#ffffff', '#9fe2ff', '#3f9fe8'], edge: '#123a66' },
  violet: { fill: ['#ffffff', '#d9b0ff', '#9344e0'], edge: '#2a1445' },
};

type Ink = keyof typeof INKS;

/** Large letters with a dark rim, as wide as fits. */
export function word(
  width: number,
  height: number,
  content: string,
  ink: Ink,
  largest = height * 0.74,
): string {
  const size = Math.min(
    largest,
    ((width - 10) / [...content].length) * (/^[\x20-\x7e]+$/.test(content) ? 1.5 : 0.97),
  );
  const { fill, edge } = INKS[ink];
  return text(width / 2, height / 2, content, {
    size,
    align: 'middle',
    fill: shaded(fill),
    outline: edge,
    outlineWidth: size * 0.2,
  });
}

type Words = Record<string, readonly [content: string, ink: Ink]>;

/** They fly over fighters: each is as wide as its letters, which are all equally large. */
const FIGHT: Words = {
  immune: ['免疫', 'gold'],
  stun: ['眩晕', 'violet'],
  shield: ['护盾', 'azure'],
  miss: ['未命中', 'white'],
  dodge: ['闪避', 'leaf'],
  death: ['致命一击', 'rose'],
  reborn: ['复活', 'gold'],
  expup: ['经验提升', 'leaf'],
};

/** Titles over the offers of the store pages, by the names that the pages ask for. */
const OFFERS: Words = {
  j2_2_txt1: ['法师集结', 'gold'],
  j2_1_txt2: ['专属伙伴', 'gold'],
  j2_2_txt3: ['超值礼包', 'gold'],
  j2_2_txt4: ['隐蔽的洞穴', 'gold'],
  fstr_txt1: ['星辰之力', 'gold'],
  fstr_txt2: ['稀有外观', 'gold'],
  fstr_txt3: ['超值礼包', 'gold'],
  fstr_txt4: ['隐蔽的洞穴', 'gold'],
  j3_1_txt1: ['射手集结', 'gold'],
  j3_1_txt2: ['专属伙伴', 'gold'],
  j3_1_txt3: ['超值礼包', 'gold'],
  j3_1_txt4: ['隐蔽的洞穴', 'gold'],
  j3_2_txt1: ['猎风而行', 'gold'],
  j3_2_txt3: ['进阶礼包', 'gold'],
  j3_2_txt4: ['隐蔽的洞穴', 'gold'],
  j4_1_txt1: ['骑士集结', 'gold'],
  j4_1_txt2: ['专属伙伴', 'gold'],
  j4_1_txt3: ['超值礼包', 'gold'],
  mowang_label: ['魔王的礼物', 'gold'],
  tenth_off: ['十连九折', 'gold'],
  mrkj_text_1: ['每日惊喜', 'gold'],
  mrkj_text_2: ['每日豪礼', 'gold'],
  mrkj_text_3: ['每日珍藏', 'gold'],
  mrkj_text_4: ['每日至尊', 'gold'],
};

const words = (path: string, size: readonly [number, number], table: Words): Family =>
  fromTable(path, size, table, ([content, ink], width, height) => word(width, height, content, ink));

/** Corner of an offer with the discount written on it. */
const discount = (colors: string[], edge: string) => (width: number, height: number) =>
  path(
    `M3 3 H${width - 3} V${height - 12} L${width / 2} ${height - 3} L3 ${height - 12}Z`,
    shaded(colors),
    `stroke="${edge}" stroke-width="3" stroke-linejoin="round"`,
  );

/** Covers the upper left corner of a card, for words that rise along its slant. */
const corner = (size: number) =>
  path(
    `M3 ${size - 4} V15 Q3 3 15 3 H${size - 4}Z`,
    shaded([tone.r400, tone.r600]),
    'stroke="#3d0a1c" stroke-width="3" stroke-linejoin="round"',
  );

export const WORDS: readonly Family[] = [
  ...Object.entries(FIGHT).map(([name, [content, ink]]) =>
    single(`ui_comm1/txt_${name}.png`, [content.length * 23 + 12, 30], (w, h) => word(w, h, content, ink)),
  ),
  single('ui_comm1/combat_tip.png', [120, 44], (w, h) => word(w, h, '总战力', 'gold')),
  single('ui_comm2/word_level.png', [56, 56], (w, h) => word(w, h, '级', 'gold')),
  words(
    'ui_artico/art_name_*.png',
    [200, 48],
    Object.fromEntries(ARTIFACTS.map(({ name }, i) => [i + 1, [name, 'gold'] as const])),
  ),
  ...Object.entries(OFFERS).map(([name, [content, ink]]) =>
    single(`ui_activity/${name}.png`, [260, 56], (w, h) => word(w, h, content, ink)),
  ),
  single('ui_activity/wordcoll_plus.png', [36, 36], (w, h) => word(w, h, '+', 'gold', 44)),
  single('ui_activity/wordcoll_equal.png', [36, 36], (w, h) => word(w, h, '=', 'gold', 44)),
  single(
    'ui_activity/rate1.png',
    [66, 34],
    (w, h) =>
      rect(1, 1, w - 2, h - 2, 14, shaded([tone.e300, tone.e500]), 'stroke="#4a1408" stroke-width="2.5"') +
      word(w, h, '大奖', 'white', 20),
  ),
  single(
    'ui_activity/rate2.png',
    [66, 34],
    (w, h) =>
      rect(1, 1, w - 2, h - 2, 14, shaded([tone.r300, tone.r600]), 'stroke="#3d0a1c" stroke-width="2.5"') +
      word(w, h, '保底', 'white', 20),
  ),
  single('ui_shop/sh_dis_1.png', [58, 58], discount([tone.r400, tone.r600], '#3d0a1c')),
  single('ui_shop/sh_corner.png', [66, 66], corner),
  single('ui_shop/sh_dis_2.png', [58, 58], discount(['#8f82d8', '#3b3075'], '#170d2c')),
  single('warning/warning_txt.png', [420, 90], (w, h) => word(w, h, '强敌来袭', 'rose', 78)),
  single('warning/warning_ico1.png', [110, 110], (size) => iconPicture(['hazard-sign', 'ember'], size)),
  single('warning/warning_ico2.png', [110, 110], (size) => iconPicture(['crowned-skull', 'ruby'], size)),
  single(
    'warning/warning_bg.png',
    [640, 220],
    (w, h) =>
      rect(0, 0, w, h, 0, '#2a0612', 'opacity=".78"') +
      // The lower tape runs right above the menu.
      [0, h - 110]
        .map((y) =>
          group(
            0,
            y,
            1,
            rect(0, 0, w, 22, 0, '#170d2c') +
              Array.from({ length: 17 }, (_, i) =>
                path(`M${i * 40 - 14} 22 L${i * 40 + 8} 0 h18 l-22 22Z`, '#ff9a3d'),
              ).join(''),
          ),
        )
        .join(''),
  ),
];
