/*
 * Lays out the ranking page and the row that its list repeats. The page stands the tabs on the
 * left and gives the rest to three bands: the champion on top, the scrolling list below, and the
 * player's own standing at the foot. The list finds its row through the string 'RankItem', so that
 * name has to be the same in both views. LEFT and WIDE tie the right-hand side together, and the
 * row takes its width from WIDE too.
 */
import { img, txt } from '../kit/controls';
import { box, carrying, hbox, list } from '../kit/groups';
import { portrait } from '../kit/portrait';
import { placeMark } from '../kit/placeMark';
import { oneOf } from '../kit/samples';
import { standingTabs } from '../kit/standingTabs';
import { page, view } from '../kit/templates';

const CENTRE = { text: 'center' } as const;
const WHITE = { colour: '#ffffff' } as const;
const TAPS = { mouseEnabled: true };

const KINDS = ['战斗力', '成就段位', '宠物收集', '称号收集', '关卡进度', '经验塔'];

/** Beside the tabs. */
const LEFT = 140;
/**
 * Ends the column at 140 + 484 = 624, the same right edge as the band with the player's own
 * standing (16 + 608).
 */
const WIDE = 484;

/**
 * The heights are absolute and follow from one another: the champion's well runs from 96 to 446,
 * the list from 458 to 1000, the player's band from 1010 to 1086. Making one taller means moving
 * those below it.
 */
const ranking = page(
  'Rank',
  { pad: 0, menu: false },
  standingTabs('m_tab_Rank', KINDS, { x: 16, y: 96, height: 72, width: 116 }),
  img('', 'well', { name: 'FirstBg', x: LEFT, y: 96, w: WIDE, h: 350, props: TAPS }),
  img('', 'ui_bg/champions.png', { x: LEFT + 4, y: 100, w: WIDE - 8, h: 256 }),
  img('', 'lineAcross', { x: LEFT + 20, y: 356, w: WIDE - 40 }),
  img('', 'ui_comm2/rank_ico1.png', { x: LEFT + 6, y: 100, w: 54, h: 60 }),
  carrying(
    img('', 'plate', { x: LEFT + 62, y: 108, w: 360 }),
    txt('m_txt_UserName', '', {
      w: 340,
      h: 42,
      look: 'subHead',
      colour: '#ffe9ae',
      ...CENTRE,
      sample: '银月守望者  Lv.320',
    }),
  ),
  hbox('m_grp_Ani', { x: LEFT + 28, y: 154, w: 448, h: 200, gap: 0, props: { mouseThrough: true } }),
  portrait('m_img_FirstAvatar', 72, { x: LEFT + 16, y: 366 }),
  box(
    'm_grp_UserName',
    { x: LEFT + 100, y: 364, w: 372, h: 76, props: { mouseThrough: true } },
    txt('m_txt_Achieve', '', {
      x: 232,
      y: 4,
      w: 140,
      h: 32,
      look: 'note',
      text: 'right',
      sample: '经验：1280',
    }),
    txt('m_txt_Valve', '', { x: 0, y: 4, w: 230, h: 32, look: 'value', sample: '战斗力：9824.5万' }),
    txt('m_txt_Guild', '', { x: 0, y: 40, w: 360, h: 30, look: 'note', sample: '行会：银月骑士团' }),
  ),
  list('m_list_Rank', 'RankItem', { x: LEFT, y: 458, w: WIDE + 6, h: 542, gap: 8 }),
  img('', 'night', { x: 16, y: 1010, w: 608, h: 76 }),
  txt('m_txt_MyName', '', {
    x: 198,
    y: 1016,
    w: 240,
    h: 32,
    look: 'subHead',
    size: 22,
    sample: '赤羽冒险者',
  }),
  txt('m_txt_MyLvl', '', { x: 446, y: 1016, w: 160, h: 32, look: 'note', text: 'right', sample: 'Lv.286' }),
  portrait('m_img_Avatar', 66, { x: 123, y: 1015 }),
  txt('m_txt_MyRank', '', { x: 24, y: 1028, w: 96, h: 40, font: 'num_1', ...CENTRE, sample: '128' }),
  txt('m_txt_MyRankDes', '', {
    x: 198,
    y: 1048,
    w: 260,
    h: 30,
    look: 'value',
    size: 20,
    sample: '战斗力：1286.5万',
  }),
  txt('m_txt_MyRankValue', '', {
    x: 446,
    y: 1048,
    w: 160,
    h: 30,
    look: 'note',
    text: 'right',
    sample: '经验：640',
  }),
  txt('', '※排行榜每小时整点刷新', { x: 16, y: 1092, w: 608, look: 'small', ...CENTRE }),
);

/**
 * One call yields three pieces that belong together; the row has to place all of them, or the mark
 * is incomplete.
 */
const place = placeMark(10, 26, true);
const HEADS = oneOf(...[1, 2, 3, 4].map((hero) => `ui_hero/r_head_${hero}.png`));

/**
 * The name's place counts from its plate, not from the row: 31 + 174 leaves 31 of the plate's 236,
 * so the words stay centred. The plate ends at 396 and the level starts at 398, which leaves no
 * room to widen either one alone.
 */
const rankRow = view(
  'RankItem',
  { w: WIDE - 6, h: 114, surface: 'paper' },
  img('', 'paper', { name: 'Bg', x: 0, y: 0, w: WIDE - 6, h: 114, props: TAPS }),
  place.plain,
  place.badge,
  place.number,
  carrying(
    img('m_img_NameBg', 'ui_comm2/ti_d1.png', { x: 160, y: 10, w: 236, h: 36 }),
    txt('m_txt_Name', '', {
      // Clear of the notched ends.
      x: 31,
      w: 174,
      h: 36,
      size: 20,
      ...WHITE,
      ...CENTRE,
      surface: 'picture',
      sample: oneOf('银月守望者', '暮色旅人', '长名字的冒险者'),
    }),
  ),
  txt('m_txt_Lvl', '', { x: 398, y: 10, w: 64, h: 36, look: 'note', text: 'right', sample: 'Lv.318' }),
  portrait('m_img_Avatar', 82, { x: 70, y: 14, sample: HEADS }),
  hbox(
    'm_grp_Des',
    { x: 164, y: 48, h: 30, gap: 8 },
    txt('m_txt_Des', '', { look: 'value', size: 20, sample: '战斗力：8861.5万' }),
    txt('m_txt_Value', '', { look: 'small' }),
  ),
  txt('m_txt_Guild', '', { x: 164, y: 78, w: 300, h: 26, look: 'small', sample: '行会：银月骑士团' }),
);

export const ranks = [ranking, rankRow];
