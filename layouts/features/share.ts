/*
 * Lays out the daily sharing page and the reward cell that both of its reward lists repeat. The
 * upper list shows the cell at full size, the lower one at 0.84 above a progress bar. The bar, its
 * marks and its labels all count from BAR, so they move together, but the lower list has its own
 * numbers and must be moved by hand.
 */
import { btn, img, item, rich, txt } from '../kit/controls';
import { box, carrying, list, panel } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf } from '../kit/samples';
import { page, view } from '../kit/templates';

/** The bar grows from here; its marks stand where it reaches the next reward. */
const BAR = { x: 95, y: 654 };
/**
 * Distances from the bar's left end to the middles of the cells above. A cell is 120 * 0.84 =
 * 100.8 wide and the gap is 4, so cells repeat about every 105; the first middle is at 70 + 50.4,
 * close to 95 + 25. A new scale or gap in that list needs new marks.
 */
const MARKS = [25, 130, 235, 340, 445];
/**
 * One label for each entry of MARKS, matched by index, so both arrays must keep the same length.
 */
const PEOPLE = ['1人', '2人', '5人', '10人', '15人'];

/**
 * Taking off half the width centres the star on its mark: place 0 spans 104 to 136 around 120.
 */
const mark = (place: number): Piece =>
  img(`m_img_star${place}`, 'ui_comm2/share_bar_lv.png', {
    x: BAR.x + MARKS[place] - 16,
    y: BAR.y - 4,
    w: 32,
    h: 32,
    hidden: true,
    sample: place < 3,
  });

const people = (place: number): Piece =>
  txt(`m_txt_Person${place}`, PEOPLE[place], {
    x: BAR.x + MARKS[place] - 50,
    y: BAR.y + 30,
    w: 100,
    look: 'small',
    text: 'center',
  });

const cell = view(
  'DailyShareItem',
  { w: 120, h: 140, surface: 'night' },
  box('m_grp_item', { x: 10, y: 4, w: 100, h: 100 }, item('m_item_Icon', { name: 'Icon', x: 0, y: 0 })),
  rich('m_div_Num', {
    x: 10,
    y: 110,
    w: 100,
    h: 28,
    look: 'small',
    text: 'center',
    sample: oneOf('1次', '2次', '3次'),
  }),
  carrying(
    img('m_img_Isget', 'ui_city/si_done.png', { x: 6, y: 0, w: 108, h: 108, hidden: true }),
    txt('', '已领取', {
      x: 0,
      y: 36,
      w: 108,
      h: 36,
      look: 'note',
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
      // The stamp says it already.
      hidden: true,
    }),
  ),
);

/**
 * The bar's picture lies in a panel of its own size, so a narrower panel cuts the bar off instead
 * of squeezing it. The marks follow the panel and so lie over the bar.
 */
const share = page(
  'DailyShare',
  { menu: false, pad: 0 },
  txt('', '※每日邀请奖励（今日份）', { x: 70, y: 102, w: 500, look: 'subHead', text: 'center' }),
  panel(
    '',
    { name: 'Top', x: 16, y: 144, w: 608, h: 176, flow: 'free' },
    img('', 'night', { x: 0, y: 0, w: 608, h: 176 }),
  ),
  list('m_list_Items', 'DailyShareItem', {
    name: 'Items',
    x: 90,
    y: 162,
    w: 460,
    h: 146,
    columns: 3,
    rows: 1,
    gap: 50,
    scroll: 'none',
    props: { mouseEnabled: true },
  }),
  txt('m_txt_Time', '距离下次分享奖励：24：24：24', { x: 70, y: 328, w: 500, look: 'note', text: 'center' }),
  btn('m_btn_Share', '立即邀请好友', { role: 'wide', x: 154, y: 366 }),
  box('', { name: 'Under', x: 16, y: 456, w: 608, h: 312 }, img('', 'well', { x: 0, y: 0, w: 608, h: 312 })),
  txt('m_txt_Name', '好友通过链接进入游戏人数', { x: 70, y: 468, w: 500, look: 'subHead', text: 'center' }),
  list('m_list_Five', 'DailyShareItem', {
    name: 'Awards',
    x: 70,
    y: 514,
    w: 530,
    h: 126,
    columns: 5,
    rows: 1,
    gap: 4,
    scroll: 'none',
    cellScale: 0.84,
    props: { mouseEnabled: true },
  }),
  img('m_img_ShareBg', 'ui_activity/sharebarbg.png', { x: BAR.x - 10, y: BAR.y, w: 470, h: 24 }),
  panel(
    'm_pan_PanelBar',
    { x: BAR.x, y: BAR.y, w: 450, h: 24, scroll: 'none', flow: 'free' },
    img('m_img_Share', 'ui_activity/sharebar.png', { x: 0, y: 0, w: 450, h: 24 }),
  ),
  ...MARKS.map((_, place) => mark(place)),
  ...MARKS.map((_, place) => people(place)),
  txt('m_txt_Friends', '当前累计邀请成功人数：', {
    x: 70,
    y: 724,
    w: 500,
    look: 'value',
    text: 'center',
    sample: '当前累计邀请成功人数：6',
  }),
  img('', 'night', { x: 16, y: 780, w: 608, h: 330 }),
  txt('', '分红记录：', { x: 44, y: 794, w: 300, look: 'subHead' }),
  list('m_list_Record', 'ShareHistoryItem', { x: 44, y: 838, w: 564, h: 256, gap: 8, cell: [540, 30] }),
);

export const dailyShare = [share, cell];
