/*
 * Lays out the pages that sell or give away a single offer, and a scrolling list of gift cards
 * with the view of one card. Most rewards are lists filled at run time, but the level gift is
 * drawn here from the activity's own content and the item table, through the same path function
 * that the program's source uses. Those icons are therefore fixed when this module is loaded, and
 * a change to the gift's content shows only after the layouts are built again.
 */
import { OFFERED } from '../../../art/offered';
import { offers as plans } from '../../../content/activities/offers';
import { rowOf } from '../../../content/data';
import { ResType } from '../../../src/defs/consts/resources';
import { getResPath } from '../../../src/defs/util/resPath';
import {
  activityPage,
  banner,
  BANNER,
  cardBelow,
  cardHead,
  rewards,
  saleTime,
  shining,
} from '../../kit/activity';
import { ani, btn, img, tapArea, txt } from '../../kit/controls';
import { box, hbox, list } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { prices } from '../../kit/prices';
import { page, view } from '../../kit/templates';

/**
 * Shared by the four pages that show one offer each; the list of gift cards brings its own
 * settings.
 */
const GROUND = { menu: false, pad: 0 } as const;

/** A figure in moonlight: the one picture of an offer. */
const figure = (heroId: number, h = 500): Piece[] => [
  img('', 'rays', { x: 320 - h / 2, y: 300, w: h, h, props: { alpha: 0.7 } }),
  img('', `ui_hero/r_avatar_${heroId}.png`, { x: 320 - h * 0.435, y: 300, w: h * 0.87, h }),
];

/**
 * Well and list are both centred on a page of 640: 48 + 544 + 48 and 75 + 490 + 75. The list keeps
 * 20 free above and below.
 */
const goods = (member: string, y: number): Piece[] => [
  img('', 'well', { x: 48, y, w: 544, h: 142 }),
  rewards(member, { x: 75, y: y + 20, w: 490, h: 102, gap: [28, 0], centred: true }),
];

/**
 * The cast only tells the type check that the path has a slash in it, as pictures require. Nothing
 * is tested when it runs, so a malformed path would pass.
 */
const itemPicture = (type: ResType, name: number | string) => getResPath(type, name) as `${string}/${string}`;

/** What the level gift holds. No list of its screen shows it, so the layout does. */
const levelGift = (y: number): Piece[] => [
  img('', 'well', { x: 48, y, w: 544, h: 142 }),
  ...plans.lvGift.data.items.flatMap(([id, count], place) => {
    // Each id of the gift must have a row in 't_item'. The exclamation mark does not check this:
    // were the row undefined, taking it apart would throw while the exported array is being built,
    // and none of these pages would exist.
    const { color, iconId } = rowOf('t_item', id)!;
    // The distance from one icon to the next and the size of its frame, which leaves 32 between
    // frames.
    const [step, side] = [130, 98];
    // Centres the row on 320 for whatever number of items. Three start at 141, 271 and 401, and
    // the last ends at 499, as far from the right edge as the first from the left. Four still fit
    // into the well; five would begin at 11, outside it.
    const x = 320 + (place - (plans.lvGift.data.items.length - 1) / 2) * step - side / 2;
    // Counts from ten thousand on are written in units of ten thousand: 9999 stays as it is, 10000
    // becomes 1万 and 25000 becomes 2.5万. Nothing is rounded, so 12345 gives the long 1.2345万.
    const words = count < 10_000 ? String(count) : `${count / 10_000}万`;
    // Estimated at 12 for each character plus 14 for the margins, as the text is not measured:
    // '300' gets 50 and '2.5万' gets 62. Seven characters already come to 98, the whole frame.
    const width = 14 + words.length * 12;
    // Grows to the left from a right end that stays 6 inside the frame; its lower end is 6 inside
    // as well. Shade and words both take it, so they cannot drift apart.
    const corner = { x: x + side - 6 - width, y: y + 92, w: width, h: 22 };
    // From bottom to top: frame, icon, shade, count. The icon of 80 sits 9 inside the frame of 98.
    // flatMap joins the pieces of all items into one flat list behind the well.
    return [
      img('', itemPicture(ResType.rt_itemBorder, color!), { x, y: y + 22, w: side, h: side }),
      img('', itemPicture(ResType.rt_itemIcon, iconId!), { x: x + 9, y: y + 31, w: 80, h: 80 }),
      img('', 'shade', corner),
      txt('', words, {
        ...corner,
        look: 'small',
        colour: '#ffffff',
        text: 'center',
        surface: 'picture',
      }),
    ];
  }),
];

/**
 * On the first page 'm_btn_GoTo' and the hidden 'm_btn_Get' share one place, and their group puts
 * them in the middle: 185 + 8 + 127 = 320. If 'm_btn_Feeding' appears, it ends at 302, so the
 * group has to move right to clear it. On the level page a tap area reaches from the figure down
 * to the prices, so more than the button can be tapped. The list of gift cards gives its height
 * twice, as 1024 and by its margins, 1136 - 96 - 16; both must agree.
 */
export const offers = [
  page(
    'activity/FirstRecharge',
    GROUND,
    img('', 'ui_bg/activity_recharge.jpg', BANNER),
    ...figure(OFFERED.firstRecharge),
    ...goods('m_list_Reward', 812),
    btn('m_btn_Feeding', '隐蔽的洞穴', { role: 'second', x: 48, y: 986, w: 254, hidden: true }),
    box(
      'm_grp_Recharge',
      { x: 185, y: 986, w: 270, h: 73 },
      // In the middle of the page where it stands alone, else at the right edge of the panel above.
      shining(153, btn('m_btn_GoTo', '做的不错,支持一下', { x: 8, y: 0, w: 254, props: { labelSize: 21 } })),
      shining(153, btn('m_btn_Get', '领取奖励', { x: 8, y: 0, w: 254, hidden: true })),
    ),
    txt('m_txt_Desc', '', {
      x: 20,
      y: 1074,
      w: 600,
      look: 'note',
      text: 'center',
      sample: '已有100493位冒险者领取了首充奖励',
    }),
  ),

  page(
    'activity/LvGift',
    GROUND,
    img('', 'ui_bg/activity_level.jpg', BANNER),
    ...figure(2, 350),
    ...levelGift(658),
    img('', 'night', { x: 48, y: 812, w: 544, h: 162 }),
    txt('', '到10级即可获得史上最强升级礼包', { x: 48, y: 828, w: 544, h: 40, look: 'gold', text: 'center' }),
    txt('m_txt_OldPrice', '平日价：799元', {
      x: 48,
      y: 880,
      w: 544,
      h: 32,
      look: 'note',
      text: 'center',
      props: { struck: true },
    }),
    txt('', '限购价：0元', { x: 48, y: 914, w: 544, h: 42, look: 'head', text: 'center' }),
    tapArea('', 'Receive', { x: 110, y: 300, w: 420, h: 674 }),
    shining(152, btn('m_btn_Receive', '免费', { x: 220, y: 1000 })),
  ),

  page(
    'activity/TMFund',
    GROUND,
    img('', 'ui_bg/activity_fund.jpg', BANNER),
    img('', 'night', { x: 48, y: 324, w: 544, h: 300 }),
    txt('', '总投资回报率高达10倍!!', { x: 48, y: 342, w: 544, h: 48, look: 'screenTitle', text: 'center' }),
    txt('m_txt_Price', '仅需88元', { x: 48, y: 398, w: 544, h: 40, look: 'head', text: 'center' }),
    shining(152, btn('m_btn_Receive', '立即抢购', { x: 154, y: 950, role: 'wide' })),
    txt('', '购买立即获得', { x: 48, y: 454, w: 544, h: 34, look: 'note', text: 'center' }),
    ani('', 'ue/ue59.atlas', {
      x: 250,
      y: 546,
      plays: true,
      light: true,
      props: { anchorX: 0.5, anchorY: 0.5, scaleX: 0.5, scaleY: 0.5 },
    }),
    img('', 'ui_comm1/ico_score.png', { x: 210, y: 506, w: 80, h: 80 }),
    txt('', '4000', { x: 300, y: 510, w: 150, h: 72, look: 'screenTitle', size: 48 }),
    txt('', '之后还将获得', { x: 48, y: 680, w: 544, h: 34, text: 'center' }),
    img('', 'well', { x: 48, y: 724, w: 544, h: 160 }),
    rewards('m_list_Rewards', { x: 130, y: 754, w: 390, h: 102, gap: [40, 0] }),
    txt('m_txt_PeopleNum', '已经有100493位小伙伴成为股东，你不来一起分个红吗？', {
      x: 20,
      y: 1046,
      w: 600,
      look: 'note',
      text: 'center',
    }),
  ),

  page(
    'activity/DayLimitRecharge',
    GROUND,
    txt('m_txt_Title', '', {
      x: 20,
      y: 312,
      w: 600,
      h: 46,
      look: 'screenTitle',
      text: 'center',
      sample: '每日限购礼包',
    }),
    banner('m_img_Bg', 'ui_bg/activity_shop.jpg'),
    img('', 'rays', { x: 40, y: 262, w: 560, h: 560, props: { alpha: 0.7 } }),
    rewards('m_list_Rewards', {
      x: 150,
      y: 376,
      w: 340,
      h: 324,
      columns: 2,
      rows: 2,
      gap: [40, 24],
      cellScale: 1.5,
    }),
    img('', 'night', { x: 48, y: 720, w: 544, h: 170 }),
    img('', 'ui_shop/sh_dis_1.png', { x: 480, y: 720, w: 96, h: 96 }),
    txt('', '限购\n两次', { x: 480, y: 726, w: 96, h: 70, look: 'note', colour: '#ffffff', text: 'center' }),
    txt('m_txt_OldPrice', '', {
      x: 48,
      y: 738,
      w: 544,
      h: 34,
      look: 'note',
      text: 'center',
      props: { struck: true },
      sample: '平日价：68元',
    }),
    hbox(
      '',
      { y: 780, h: 44, gap: 6, props: { centerX: 0 } },
      txt('', '限购价:', { look: 'subHead' }),
      txt('m_txt_NewPrice', '12元', { look: 'screenTitle' }),
    ),
    txt('m_txt_SubPrice', '', {
      x: 48,
      y: 838,
      w: 544,
      h: 34,
      look: 'good',
      text: 'center',
      sample: '立减56元',
    }),
    btn('m_btn_Refresh', '免费刷新', { role: 'second', x: 98, y: 914 }),
    shining(154, btn('m_btn_Buy', '立即抢购', { x: 342, y: 914 })),
    txt('m_txt_Times', '', {
      x: 48,
      y: 1002,
      w: 544,
      look: 'note',
      text: 'center',
      sample: '今日剩余购买次数：2',
    }),
  ),

  activityPage(
    'activity/RechargeGift',
    { pad: 0 },
    list('m_list_Gift', 'RechargeGiftItem', {
      x: 0,
      y: 96,
      w: 640,
      h: 1024,
      columns: 1,
      gap: 16,
      props: { left: 0, right: 0, top: 96, bottom: 16 },
    }),
  ),

  view(
    'activity/RechargeGiftItem',
    { w: 640, h: 472, surface: 'night' },
    cardBelow(150, 472),
    cardHead('ui_bg/offer_growth_30.jpg'),
    ...saleTime(),
    img('', 'well', { x: 48, y: 196, w: 544, h: 132 }),
    rewards('m_list_Rewards', { x: 75, y: 212, w: 500, h: 102, gap: [28, 0], centred: true }),
    ...prices(336, 'coins'),
    shining(151, btn('m_btn_Buy', '立即购买', { x: 200, y: 382, w: 240 })),
  ),
];
