/*
 * Describes the activities in which collected things are traded for rewards: the exchange page
 * with its side tabs, the page about dropped materials, the market dialog and a page for a raised
 * drop rate. The exchange row is used twice, by the page and by the market, so a change to it
 * shows in both. It draws its trade as a sum, with signs set between the icons by the same pitch
 * as the list.
 */
import { banner, rewards } from '../../kit/activity';
import { ani, btn, check, img, rich, txt } from '../../kit/controls';
import { box, hbox, list, tabButton } from '../../kit/groups';
import { period } from '../../kit/period';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { bareDialog, close, page, title, view } from '../../kit/templates';
import { timeLeft } from '../../kit/timeLeft';

/**
 * Anchors the animation by its centre, so 456, 936 on the materials page is its middle and not its
 * corner.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/** Icons are 65 wide and 25 apart, which is room for the sign between them. */
const STEP = 90;

/**
 * Centres a sign of 30 in the gap before the icon at this place, counted from 0. Sign 1 begins at
 * 14 + 90 - 28 = 76 and ends at 106, over the gap from 79 to 104. The 14 is the x of the reward
 * list in the row, so both move together. Places run from 1 to 3, and the last gets the equals
 * sign, as the fourth icon is what the others are traded for.
 */
const sign = (place: number): Piece =>
  img(`m_img_Sym${place}`, '', {
    x: 14 + place * STEP - 28,
    y: 74,
    w: 30,
    h: 30,
    sample: `ui_activity/wordcoll_${place === 3 ? 'equal' : 'plus'}.png`,
  });

/**
 * Four icons with three gaps need 4 * 65 + 3 * 25 = 335 of the list's 350, and the button begins
 * where the list ends, at 364. The row is 485 wide, which fits both the 498 of the page and the
 * 504 of the market. The tabs take x 8 to 122 and leave 10 before the exchange list. In the market
 * the list comes after the box with the frame, or the frame would cover it. The animation likewise
 * follows the market button, so it plays above it.
 */
export const exchanges = [
  page(
    'activity/CollectExchange',
    { menu: false },
    list('m_list_Activity', 'ExchangeActivityTabItem', {
      x: 8,
      y: 316,
      w: 114,
      h: 804,
      gap: 8,
      select: true,
    }),
    banner('m_img_Banner', 'ui_bg/activity_exchange.jpg'),
    period('m_txt_Time', { caption: '活动时间:' }),
    list('m_list_Exchange', 'CollectExchangeItem', { x: 132, y: 316, w: 498, h: 804 }),
  ),

  view(
    'activity/CollectExchangeItem',
    { w: 485, h: 150, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 485, h: 150 }),
    hbox(
      '',
      { x: 16, y: 10, h: 40, gap: 12 },
      txt('m_txt_Name', '', {
        look: 'subHead',
        size: 22,
        w: 176,
        sample: oneOf('兑换星辉圣剑', '兑换精灵羽毛'),
      }),
      check('m_ckb_Follow', '关注'),
    ),
    txt('m_txt_Times', '', { x: 315, y: 14, w: 154, h: 32, look: 'note', text: 'right', sample: '剩余5次' }),
    rewards('m_list_Rewards', {
      x: 14,
      y: 58,
      w: 350,
      h: 72,
      columns: 4,
      gap: [STEP - 65, 0],
      cellScale: 0.65,
      props: { mouseEnabled: true },
    }),
    btn('m_btn_Exchange', '兑换', { role: 'go', x: 364, y: 68, props: { scaleX: 0.8, scaleY: 0.8 } }),
    sign(1),
    sign(2),
    sign(3),
  ),

  view(
    'activity/ExchangeActivityTabItem',
    { w: 114, h: 56 },
    tabButton('m_btn_Tab', '', {
      name: 'Item0',
      x: 0,
      y: 0,
      w: 114,
      h: 56,
      props: { labelSize: 20 },
      sample: oneOf('收集兑换', '道具兑换', '节日兑换'),
    }),
  ),

  page(
    'activity/DropItemExchange',
    { menu: false },
    banner('', 'ui_bg/activity_dragon.jpg'),
    period('m_txt_OpenTime', { caption: '开启时间：', sample: '每日12:00—22:00' }),
    img('', 'night', { x: 16, y: 330, w: 608, h: 240 }),
    txt('', '击败BOSS，收集材料', { x: 16, y: 350, w: 608, h: 46, look: 'screenTitle', text: 'center' }),
    btn('m_btn_ZLBoss', '中立BOSS', { role: 'second', x: 84, y: 900 }),
    btn('m_btn_Market', '材料市场', { x: 356, y: 900 }),
    ani('', 'ue/ue15.atlas', { x: 456, y: 936, light: true, plays: true, props: MIDDLE }),
    rich('m_div_Items', {
      x: 180,
      y: 420,
      w: 420,
      h: 130,
      surface: 'night',
      sample:
        '活动期间击败<span color="#ffd476">中立BOSS</span>，有机会掉落以下材料。<br/>收集材料，可在<span color="#7ff0ec">材料市场</span>兑换稀有奖励。',
    }),
    txt('', '材料可以在市场换成奖励', { x: 16, y: 620, w: 608, h: 36, look: 'gold', text: 'center' }),
    img('', 'well', { x: 16, y: 668, w: 608, h: 170 }),
    rewards('m_list_Items', { x: 130, y: 702, w: 390, h: 100, gap: [40, 0], props: { mouseEnabled: true } }),
  ),

  bareDialog(
    'activity/DropMarket',
    { w: 580, h: 820, root: { isSnug: true } },
    box(
      '',
      { x: 0, y: 0, w: 580, h: 820 },
      img('', 'dialog', { x: 0, y: 0, w: 580, h: 820 }),
      img('', 'ribbon', { x: 100, y: -28, w: 380, h: 74 }),
      title('m_txt_Title', '', { sample: '材料市场' }),
      close(),
    ),
    list('m_list_Exchange', 'CollectExchangeItem', { x: 42, y: 66, w: 504, h: 718 }),
  ),

  page(
    'activity/DropRate',
    { menu: false, root: { x: 0 } },
    img('m_img_text', '', { x: 0, y: 70, w: 640, h: 230, sample: 'ui_bg/activity_rate.jpg' }),
    img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 316, w: 640, h: 50 }),
    hbox(
      '',
      { y: 316, h: 50, props: { centerX: 0 } },
      timeLeft('m_txt_EndTime', { look: 'bad', sample: '12:30:00' }),
    ),
    img('', 'rays', { x: 75, y: 390, w: 490, h: 490, props: { alpha: 0.7 } }),
    img('', 'ui_hero/r_avatar_203.png', { x: 103, y: 390, w: 435, h: 500 }),
    txt('', '今天的好运只到0点，明天另有惊喜', {
      x: 20,
      y: 910,
      w: 600,
      h: 36,
      look: 'gold',
      text: 'center',
    }),
    btn('', '前往', { name: 'GoTo', role: 'wide', x: 154, y: 970 }),
  ),
];
