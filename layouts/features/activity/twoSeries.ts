/*
 * Lays out the pages, dialogs and cells of a series of gift, exchange and prize wheel activities.
 * The helper packs makes the pages that consist of one long list, and the cells carry pictures,
 * prices and a buy button. The three dialogs share the same modal options, and the wheel page is
 * built around one middle point. Where pieces come in numbered sets, such as costs, rewards or
 * lights, they are generated, with positions computed from the index, so member names and places
 * follow from the same loop.
 */
import { activityPage, cardBelow, cardHead, saleTime } from '../../kit/activity';
import { quantity, ware } from '../../kit/buying';
import { btn, check, coin, effect, img, item, scaled, txt } from '../../kit/controls';
import { history, itemGrid } from '../../kit/draws';
import { box, carrying, hbox, list } from '../../kit/groups';
import type { LayoutSource } from '../../kit/layout';
import { prices } from '../../kit/prices';
import { icons, oneOf } from '../../kit/samples';
import { close, dialog, page, type PageOptions, title, view } from '../../kit/templates';
import { timeLeft } from '../../kit/timeLeft';
import { wheel } from '../../kit/wheel';

/**
 * The sample picture for costs in the dialogs and in the exchange cell.
 */
const DIAMOND = 'ui_comm1/ico_diamond.png';

/** A page that is one long list of gift packs. */
const packs = (name: string, member: string, cell: string, options: PageOptions = {}): LayoutSource =>
  activityPage(
    name,
    { pad: 0, ...options },
    list(member, cell, {
      x: 0,
      y: 96,
      w: 640,
      h: 1024,
      gap: 16,
      props: { left: 0, right: 0, top: 96, bottom: 16 },
    }),
  );

/**
 * The middle of the wheel, 46 higher than that of the wheels in turntables.ts. The row with the
 * cost and the check box starts at 602 and the time strip at 664, so moving the wheel down takes
 * room from them.
 */
const WHEEL = { x: 320, y: 340 };
/**
 * The page spreads lamps and prizes, which are arrays, but takes disc as a single piece, and lists
 * it first so that the rest lies over it.
 */
const { disc, lamps, prizes } = wheel(WHEEL.x, WHEEL.y);

/**
 * Spread into the options of all three dialogs after their height. With pad 0 and across at the
 * start, the pieces inside are placed by their own x and y, counted from the dialog's corner.
 */
const MODAL = { pad: 0, across: 'start', root: { isModal: true, isShowEffect: true } } as const;

/**
 * The lights in TwoWeekTurnTableResult depend on this grid through plain numbers. An icon measures
 * 92 at this scale, so 46 is its half, 104 is 92 + 12 and 112 is 92 + 20. Light 7 falls in column
 * 2 of row 1 and gets x 36 + 46 + 208 = 290 and y 84 + 46 + 112 = 242, the middle of its icon.
 * Changing x or y here carries the lights along; changing scale, gap or columns also needs those
 * numbers changed.
 */
const TEN = { x: 36, y: 84, columns: 5, scale: 0.92, gap: [12, 20] } as const;

/**
 * In TwoHeroGiftItem the map drops the member of each icon and names all eight Rewards, keeping
 * their other props; the exclamation mark is no check, so an icon without a control would throw.
 * In TwoRecruitBuyConfirm the strings are member suffixes only, and the index sets the place:
 * icons at 248, 352 and 456, each number 40 further right. The mark m_img_Received lies outside
 * m_grp_Info, so changes to that group do not touch it. The centre label of this wheel stands
 * lower than in turntables.ts, as no count of turns shares the picture.
 */
export const twoSeries = [
  packs('activity/TwoHeroGiftRecharge', 'm_list_HeroGift', 'TwoHeroGiftRechargeItem'),

  view(
    'activity/TwoHeroGiftItem',
    { w: 640, h: 624, surface: 'night' },
    cardBelow(218, 624),
    cardHead('ui_bg/activity_partner1.jpg', { x: 16, y: 0, w: 608, h: 218 }),
    box(
      'm_grp_Time',
      { x: 16, y: 180, w: 608, h: 38 },
      img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 0, w: 608, h: 38 }),
      hbox(
        '',
        { y: 0, h: 38, props: { centerX: 0 } },
        timeLeft('m_txt_Time', { look: 'note', sample: '12:30:00' }, '剩余购买时间：'),
      ),
    ),
    txt('m_txt_Title', '', {
      x: 40,
      y: 226,
      w: 560,
      h: 36,
      look: 'gold',
      text: 'center',
      sample: '伙伴专属礼包',
    }),
    img('', 'well', { x: 48, y: 262, w: 544, h: 234 }),
    ...prices(503, 'cash'),
    box(
      'm_grp_Item',
      { x: 48, y: 266, w: 544, h: 230 },
      ...itemGrid('', 0, 8, { x: 46, y: 12, columns: 4, scale: 0.96, gap: [22, 14] }).map((icon) => ({
        ...icon,
        control: { ...icon.control!, member: undefined, props: { ...icon.control!.props, name: 'Rewards' } },
      })),
    ),
    btn('', '立即购买', { name: 'Buy', x: 200, y: 540, w: 240 }),
  ),

  packs('activity/TwoRechargeGift', 'm_list_Gift', 'TwoRechargeGiftItem', { endsEarly: 'm_img_Castle' }),

  view(
    'activity/TwoRechargeGiftItem',
    { w: 640, h: 684, surface: 'night' },
    cardBelow(150, 684),
    cardHead('ui_bg/offer_lucky_0.jpg'),
    ...saleTime(),
    box('m_grp_GiftItem', { x: 0, y: 194, w: 640, h: 270, sample: icons(4, 1, 130, 'ItemIcon', 75, 20) }),
    ...prices(531, 'coins'),
    txt('m_txt_LimitNum', '', {
      x: 200,
      y: 649,
      w: 236,
      h: 28,
      look: 'note',
      text: 'center',
      sample: '限购1次',
    }),
    txt('m_txt_Des', '', {
      x: 48,
      y: 490,
      w: 544,
      h: 32,
      look: 'small',
      text: 'center',
      sample: '购买后立即获得以上全部奖励',
    }),
    btn('m_btn_Buy', '立即购买', { x: 200, y: 574, w: 236 }),
  ),

  dialog(
    'activity/TwoRecruitBuyConfirm',
    { h: 690, ...MODAL },
    title('m_txt_Title', '', { sample: '兑换道具' }),
    ...ware(),
    ...quantity(380),
    txt('', '花费:', { x: 184, y: 504, w: 60, h: 36, look: 'note' }),
    ...['', '1', '2'].flatMap((place, index) => [
      img(`m_img_CostItemIco${place}`, '', { x: 248 + index * 104, y: 504, w: 36, h: 36, sample: DIAMOND }),
      txt(`m_txt_CostItemNum${place}`, '', {
        x: 288 + index * 104,
        y: 504,
        w: 62,
        h: 36,
        look: 'value',
        sample: '1280',
      }),
    ]),
    btn('', '确定', { name: 'Sure', x: 190, y: 582 }),
    close(),
  ),

  dialog(
    'activity/TwoRecruitExchange',
    { h: 700, ...MODAL },
    title('m_txt_Title', '', { sample: '招募兑换' }),
    img('', 'money', { x: 190, y: 58, w: 200, h: 42 }),
    img('m_img_Cost', '', { x: 204, y: 61, w: 36, h: 36, sample: 'ui_activity/gift_1.png' }),
    txt('m_txt_Num', '', {
      x: 246,
      y: 60,
      w: 130,
      h: 38,
      look: 'value',
      text: 'center',
      surface: 'night',
      sample: '1280',
    }),
    list('m_list_goods', 'TwoRecruitExchangeItem', {
      x: 32,
      y: 114,
      w: 528,
      h: 510,
      columns: 3,
      gap: [18, 14],
    }),
    txt('m_txt_Time', '', {
      x: 30,
      y: 632,
      w: 520,
      h: 34,
      look: 'note',
      text: 'center',
      sample: '活动时间：12月20日—12月31日',
    }),
    close(),
  ),

  view(
    'activity/TwoRecruitExchangeItem',
    { w: 160, h: 234, surface: 'paper' },
    box(
      'm_grp_Info',
      { x: 0, y: 0, w: 160, h: 234 },
      img('', 'paper', { x: 0, y: 0, w: 160, h: 234 }),
      txt('m_txt_Name', '', {
        x: 6,
        y: 94,
        w: 148,
        h: 26,
        look: 'small',
        text: 'center',
        sample: oneOf('星辉圣剑', '精灵羽毛', '伙伴契约'),
      }),
      item('m_item_Icon', { x: 16, y: 10, scale: 0.82 }),
      box(
        'm_grp_Rebate',
        { x: 98, y: 0, w: 62, h: 48 },
        img('', 'ui_shop/sh_dis_1.png', { x: 0, y: 0, w: 62, h: 48 }),
        txt('m_txt_Rebate', '', {
          x: 0,
          y: 7,
          w: 62,
          h: 26,
          look: 'least',
          colour: '#ffffff',
          text: 'center',
          surface: 'picture',
          sample: '余5',
        }),
      ),
      hbox(
        '',
        { y: 120, h: 30, gap: 6, props: { centerX: 0 } },
        img('m_img_CostIcon', '', { w: 28, h: 28, sample: DIAMOND }),
        txt('m_txt_CostNum', '', { look: 'value', size: 20, sample: '120' }),
      ),
      btn('', '兑换', { name: 'Buy', role: 'miniGo', x: 15, y: 156, w: 130, h: 58 }),
    ),
    img('m_img_Received', 'ui_comm2/ico_receive.png', { x: 26, y: 50, w: 108, h: 76, hidden: true }),
  ),

  page(
    'activity/TwoWeekTurnTable',
    { menu: false },
    disc,
    ...lamps,
    carrying(
      img('m_img_Turn', 'skillSlot', {
        name: 'Turn',
        x: WHEEL.x - 75,
        y: WHEEL.y - 78,
        w: 150,
        h: 157,
        props: { mouseEnabled: true },
      }),
      txt('', '抽奖', { x: 0, y: 50, w: 150, look: 'screenTitle', text: 'center' }),
    ),
    carrying(
      img('m_img_Recruit', 'skillSlot', {
        name: 'Recruit',
        x: 536,
        y: 560,
        w: 84,
        h: 88,
        props: { mouseEnabled: true },
      }),
      txt('', '兑换', {
        x: 0,
        y: 28,
        w: 84,
        look: 'note',
        colour: '#ffffff',
        text: 'center',
        surface: 'picture',
      }),
    ),
    ...prizes,
    hbox(
      '',
      { y: 602, h: 40, gap: 6, props: { centerX: 0 } },
      txt('', '消耗', { look: 'note' }),
      coin('m_img_Cost', 'diamond', { w: 38, h: 38 }),
      txt('m_txt_CostNum', '', { look: 'value', sample: '100' }),
    ),
    check('m_ckb_Ten', '连抽十次', { name: 'Ten', x: 40, y: 602 }),
    img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 664, w: 640, h: 40 }),
    hbox(
      '',
      { y: 664, h: 40, props: { centerX: 0 } },
      timeLeft('m_txt_Time', { look: 'note', sample: '3天12:30:00' }),
    ),
    img('', 'night', { x: 16, y: 716, w: 608, h: 404 }),
    txt('', '获奖记录', { x: 16, y: 728, w: 608, h: 34, look: 'gold', text: 'center' }),
    history({ x: 38, y: 772, w: 574, h: 332 }),
  ),

  dialog(
    'activity/TwoWeekTurnTableResult',
    { h: 470, ...MODAL },
    title('', '抽奖结果'),
    img('', 'well', { x: 16, y: 62, w: 548, h: 252 }),
    ...itemGrid('m_item_Pet', 0, 10, TEN),
    ...Array.from({ length: 10 }, (_, place) =>
      effect(`m_ani_Light${place}`, 'ue/ue81.atlas', {
        x: Math.round(TEN.x + 46 + (place % 5) * 104),
        y: TEN.y + 46 + Math.floor(place / 5) * 112,
        light: true,
        hidden: true,
      }),
    ),
    hbox(
      '',
      { y: 326, h: 34, gap: 6, props: { centerX: 0 } },
      txt('', '消耗', { look: 'note' }),
      scaled('m_img_CostIcon', 32, { own: 40, sample: DIAMOND }),
      txt('m_txt_CostNum', '', { look: 'value', sample: '1280' }),
    ),
    btn('m_btn_Again', '再抽十次', { x: 190, y: 366 }),
    close(),
  ),
];
