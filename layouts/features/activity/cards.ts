/*
 * Builds the pages of the month card and the week card from one function, fed with the texts of
 * each card. The rights share a fixed height, and what follows them is placed from the end of that
 * list, while the price and the button stay at fixed heights at the bottom. Owner and buyer see
 * different lines on the same spot, so those groups have to be switched as a pair.
 */
import { levelOf } from '../../../content/tables/openings';
import { shining } from '../../kit/activity';
import { btn, check, coin, img, txt } from '../../kit/controls';
import { box, hbox } from '../../kit/groups';
import type { LayoutSource } from '../../kit/layout';
import { page } from '../../kit/templates';

/**
 * All texts and the picture in which one card differs from another; places are worked out in pass.
 */
interface Pass {
  layout: string;
  /**
   * The type asks for a folder and a file name, so a bare name without a slash fails to compile.
   * The same picture serves as the background, the name and the active state.
   */
  picture: `${string}/${string}`;
  /**
   * One line each, with its number already written in the words. It must not be empty, as the
   * pitch is a division by its length.
   */
  rights: readonly string[];
  /** What else a right asks for, by its number. */
  provisos: Readonly<Record<number, string | undefined>>;
  days: string;
  price: string;
  /**
   * Amount for one day, which has to agree with total: ×1280 over 7 days makes 8960. With an empty
   * text the sample falls back to ×120.
   */
  daily: string;
  /** The diamonds of all its days. */
  total: string;
  /** Before the days that are left. */
  left: string;
}

/**
 * Upper edge of the paper, 12 below the banner, which ends at 70 + 230 = 300.
 */
const TOP = 312;
/** The room of all lines about rights, be they few or many. */
const RIGHTS = 430;
const MAIL = '❉每天早上5点通过邮箱发送到各位冒险者手中';

/** What a card brings. Its owner sees what is left of it, everybody else what it is worth. */
function pass({ layout, picture, rights, provisos, days, price, daily, total, left }: Pass): LayoutSource {
  // Rounded down, so the lines never need more than 430: seven rights get 61 each, ten get 43.
  // From 14 rights on the pitch is 30, less than the height of a line, and they would overlap.
  const step = Math.floor(RIGHTS / rights.length);
  const line = (place: number): number => TOP + 24 + place * step;
  // One place past the last right, so it is where the list ends: 336 + 7 * 61 = 763, or 336 + 10 *
  // 43 = 766.
  const end = line(rights.length);
  // Lower edge of the paper. At 884 for ten rights the mail notice ends at 884 + 66 + 30 = 980,
  // just above the price at 982, so neither RIGHTS nor 118 has room to grow.
  const foot = end + 118;
  return page(
    layout,
    { menu: false, pad: 0 },
    img('', picture, { x: 0, y: 70, w: 640, h: 230 }),
    img('m_img_Name', picture, { x: 0, y: 70, w: 640, h: 230 }),
    img('m_img_Active', picture, { x: 0, y: 70, w: 640, h: 230, hidden: true }),
    img('', 'paper', { x: 16, y: TOP, w: 608, h: foot - TOP }),
    box(
      'm_grp_Hook',
      { x: 550, y: line(0), w: 36, h: step * rights.length, hidden: true, sample: true },
      ...rights.map((_, place) =>
        check('', '', {
          on: true,
          x: 2,
          y: place * step,
          w: 40,
          h: 40,
          props: { mouseEnabled: false, scaleX: 0.8, scaleY: 0.8 },
        }),
      ),
    ),
    ...rights.flatMap((words, place) => {
      // Provisos count from 1 like the printed numbers, places from 0: proviso 7 belongs to place
      // 6.
      const proviso = provisos[place + 1];
      const row = { y: line(place), h: 32, surface: 'paper' } as const;
      // One or two pieces, which flatMap joins into a flat list. With a proviso the words shrink
      // to 350 and end at 394, before it begins at 396.
      return [
        txt('', words, { ...row, x: 44, w: proviso ? 350 : 500 }),
        ...(proviso ? [txt('', proviso, { ...row, x: 396, w: 148, look: 'note', text: 'right' })] : []),
      ];
    }),
    txt('', '※不光有特权，每天还送钻石哟', { x: 44, y: end + 8, w: 500, look: 'value', surface: 'paper' }),
    {
      ...hbox(
        '',
        { x: 44, y: end + 52, h: 40, gap: 8 },
        txt('', '每日获得:', { look: 'subHead', surface: 'paper' }),
        coin('m_img_Hook', 'diamond', { w: 40, h: 40 }),
        txt('m_txt_Return', daily, { look: 'value', size: 26, surface: 'paper', sample: daily || '×120' }),
      ),
    },
    box(
      'm_grp_Info',
      { x: 16, y: foot + 14, w: 608, h: 44, hidden: true },
      txt('', '祝福持续', { x: 60, y: 4, w: 110, h: 34, text: 'right' }),
      txt('', days, { x: 180, y: 0, w: 100, h: 42, look: 'screenTitle', text: 'center' }),
      txt('', '总计可获得', { x: 300, y: 4, w: 130, h: 34 }),
      coin('', 'diamond', { x: 420, y: 4, w: 36, h: 36 }),
      txt('', total, { x: 462, y: 0, w: 120, h: 42, look: 'head', colour: '#ffd476' }),
    ),
    txt('m_txt_Send', MAIL, {
      x: 40,
      y: foot + 66,
      w: 560,
      h: 30,
      look: 'small',
      text: 'center',
      wrap: true,
    }),
    txt('', '购买立即获得', { x: 110, y: 986, w: 130, h: 34, look: 'note', text: 'right' }),
    txt('', '全部特权', { x: 244, y: 986, w: 100, h: 34, look: 'value' }),
    txt('', '仅需', { x: 350, y: 986, w: 50, h: 34, look: 'note', text: 'right' }),
    coin('', 'score', { x: 406, y: 986, w: 34, h: 34 }),
    txt('m_txt_Price', price, { x: 446, y: 982, w: 120, h: 42, look: 'head', colour: '#ffd476' }),
    shining(152, btn('m_btn_Buy', '立即抢购', { role: 'wide', x: 154, y: 1034 })),
    box(
      'm_grp_Day',
      { x: 16, y: foot + 14, w: 608, h: 44 },
      hbox(
        '',
        { x: 120, y: 0, h: 42, gap: 14, props: { centerX: 0 } },
        txt('', left),
        txt('m_txt_Day', '', { look: 'head', colour: '#ffd476', sample: '28天' }),
      ),
    ),
  );
}

/**
 * The level in the month card's proviso is looked up once, when this module loads.
 */
export const cards = [
  pass({
    layout: 'activity/MonthCard',
    picture: 'ui_bg/activity_card.jpg',
    rights: [
      '1.行会副本自动参战功能',
      '2.挂机经验额外提升10%',
      '3.挂机金币额外提升30%',
      '4.竞技场荣誉号角额外获得30%',
      '5.佣兵奖励抽取次数从2次→3次',
      '6.可购买每日秒杀的超值礼包',
      '7.每天可以免费挑战专属副本',
    ],
    provisos: { 7: `${levelOf('vip21Copy')}级开启` },
    days: '30天',
    price: '1500',
    total: '12000',
    daily: '',
    left: '瓦尔基里的祝福剩余',
  }),
  pass({
    layout: 'activity/WeekCard',
    picture: 'ui_bg/activity_weekcard.jpg',
    rights: [
      '1.经验试炼每日免费次数提升至4次',
      '2.金币试炼每日免费次数提升至4次',
      '3.每日额外赠送1次精灵副本',
      '4.每日额外赠送1次神金副本',
      '5.每日额外赠送1次宝石副本',
      '6.每日额外赠送1次荣誉副本',
      '7.每日额外赠送1次糖果副本',
      '8.每日额外赠送1次月卡副本',
      '9.增加背包格子数量 200格→800格',
      '10.可额外购买2次高级试炼塔体力',
    ],
    provisos: { 8: '需要月卡' },
    days: '7天',
    price: '1400',
    total: '8960',
    daily: '×1280',
    left: '阿尔忒弥斯的庇护剩余',
  }),
];
