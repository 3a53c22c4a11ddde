/*
 * Declares the noble pages: a banner cell, the main page and the page shown on reaching a new
 * level. Both pages place the same two cards, discount for the pack on sale and daily for the
 * daily gift, at heights of their own. The helpers rank and rewards fill these cards, so a change
 * in one of them shows on both pages. The cards bring the same member names to each page, and
 * m_list_Banner finds its cell through the string 'NobleBannerItem'.
 */
import { bar, btn, effect, img, tapArea, txt, type TextOptions } from '../kit/controls';
import { box, carrying, hbox, list, row } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { icons, oneOf } from '../kit/samples';
import { onStage, stage } from '../kit/stage';
import { page, view } from '../kit/templates';

const GOT = 'ui_city/vip_receive.png';
/**
 * Frame of both cards without a y, which each card adds. The callers must leave room for the
 * height of 196: on the main page 526 + 196 = 722, and the daily card follows at 736.
 */
const PACK = { x: 16, w: 608, h: 196 };

/** "Noble" with a level in the middle of a line. */
const rank = (member: string, words: string, look: TextOptions = {}): Piece[] => [
  txt('', '贵族', { look: 'subHead', surface: 'paper', ...look }),
  txt(member, '', { look: 'value', size: 24, w: 66, surface: 'paper', sample: 'Lv.6', ...look }),
  txt('', words, { look: 'subHead', surface: 'paper', ...look }),
];

/** The rewards of a pack. */
const rewards = (place: 0 | 1): Piece =>
  hbox(`m_grp_Reward${place}`, {
    x: 24,
    y: 84,
    gap: 14,
    h: 84,
    props: { mouseEnabled: true },
    sample: icons(4, 0.8, 94),
  });

/**
 * Positions count from the card's corner, so only y differs between pages. The place 0 makes the
 * reward row m_grp_Reward0, while the daily card takes 1; the numbers must stay different, as both
 * cards stand on one page. Diamond and price share a group and can be hidden together. The picture
 * for a bought pack lies over the button and begins hidden.
 */
const discount = (y: number): Piece =>
  box(
    '',
    { ...PACK, y },
    img('', 'paper', { x: 0, y: 0, w: PACK.w, h: PACK.h }),
    img('', 'ui_shop/sh_dis_1.png', { x: 528, y: 0, w: 72, h: 60 }),
    txt('', '5.8折', {
      x: 528,
      y: 4,
      w: 72,
      h: 40,
      size: 20,
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
    }),
    row({ x: 24, y: 22, w: 400, h: 40, gap: 6 }, ...rank('m_txt_DiscountLv', '专属折扣礼包')),
    rewards(0),
    btn('m_btn_Buy', '购买', { role: 'small', x: 420, y: 112, w: 172 }),
    box(
      'm_grp_DiscountPrice',
      { x: 420, y: 70, w: 172, h: 36 },
      img('', 'ui_comm1/ico_diamond.png', { x: 42, y: 2, w: 32, h: 32 }),
      txt('m_txt_DiscountPrice', '', {
        x: 80,
        y: 0,
        w: 92,
        h: 36,
        look: 'value',
        surface: 'paper',
        sample: '1280',
      }),
    ),
    img('m_img_DiscountGot', GOT, { x: 452, y: 106, w: 108, h: 76, hidden: true }),
  );

/**
 * Anything in more is added last and therefore drawn over the button and the received mark. The
 * main page uses this for m_txt_highlv; the level-up page passes nothing, so code working on both
 * must not expect that member there.
 */
const daily = (y: number, title: Piece[], ...more: Piece[]): Piece =>
  box(
    '',
    { ...PACK, y },
    img('', 'paper', { x: 0, y: 0, w: PACK.w, h: PACK.h }),
    row({ x: 24, y: 22, w: 500, h: 40, gap: 6 }, ...title),
    rewards(1),
    btn('m_btn_Receive', '领取', { role: 'go', x: 420, y: 102, w: 172 }),
    img('m_img_DailyGot', 'ui_comm2/ico_receive.png', { x: 452, y: 96, w: 108, h: 76, hidden: true }),
    ...more,
  );

const paper = { look: 'subHead', surface: 'paper' } as const;
/**
 * Built once and handed to both pages, unlike the discount title, which rank makes anew at each
 * call. A change made to these pieces for one page would therefore show on the other as well. The
 * line is written out because '(永久)' stands between level and words, which rank has no place for.
 */
const dailyTitle = [
  txt('', '贵族', paper),
  txt('m_txt_DailyLv', '', { look: 'value', size: 24, w: 66, surface: 'paper', sample: 'Lv.6' }),
  txt('', '(永久)', { look: 'note', surface: 'paper' }),
  txt('', '每日福利', paper),
];

/**
 * The ring comes after the picture, which is inset by 4 on each side, so the frame covers its
 * edges.
 */
const banner = view(
  'NobleBannerItem',
  { w: 560, h: 200 },
  img('m_img_Banner', '', {
    x: 4,
    y: 4,
    w: 552,
    h: 192,
    sample: oneOf(...[5, 6, 7].map((level) => `ui_bg/vip_mbanner${level}.jpg`)),
  }),
  img('', 'ringSquare', { x: 0, y: 0, w: 560, h: 203 }),
);

/** Its red dot hangs in the upper part of the room that takes taps, over the arrow and off the banner. */
const arrow = (member: string, name: string, skin: 'previous' | 'next', x: number, inside = 0): Piece =>
  carrying(tapArea(member, name, { x, y: 304, w: 48, h: 84 }), img('', skin, { x: inside, y: 28 }));

/**
 * Two displays share the rectangle at 150, 164: the progress bar, and m_txt_AccPoint, which begins
 * hidden and gives the points as a plain sum. A banner is as wide as its list, 560 with no gap, so
 * one fills the view, and since the list takes no touches, the arrows are what the player turns it
 * with. The left arrow's tap area begins at -8 and its picture 8 further in, so the picture starts
 * at the screen's edge. The price to join is placed from the button: 996 - 44 puts it at 952.
 */
const main = page(
  'Noble',
  { menu: false, pad: 0 },
  img('', 'night', { x: 16, y: 98, w: 608, h: 148 }),
  img('', 'ui_comm1/qu_noble.png', { x: 36, y: 122, w: 100, h: 100 }),
  txt('', 'Lv.', { x: 150, y: 108, w: 50, h: 50, look: 'gold', size: 28 }),
  txt('m_txt_Lv', '', { x: 200, y: 108, w: 250, h: 50, look: 'screenTitle', font: 'num_6', sample: '6' }),
  box(
    'm_grp_BarPoint',
    { x: 150, y: 164, w: 446, h: 30 },
    bar('m_bar_Point', 'progressTask', { x: 0, y: 0, w: 446, h: 28, sample: 0.64 }),
    txt('m_txt_Point', '', {
      x: 0,
      y: 0,
      w: 446,
      h: 28,
      size: 18,
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
      sample: '640/1000',
    }),
  ),
  hbox(
    '',
    { x: 150, y: 200, h: 34, gap: 6 },
    txt('m_txt_AddPrice', '', { look: 'note', sample: '每消费10' }),
    img('', 'ui_comm1/ico_score.png', { w: 28, h: 28 }),
    txt('', '增加一点经验', { look: 'note' }),
  ),
  txt('m_txt_AccPoint', '', {
    x: 150,
    y: 164,
    w: 446,
    h: 30,
    look: 'value',
    hidden: true,
    sample: '已累计640点经验',
  }),
  list('m_list_Banner', 'NobleBannerItem', {
    x: 40,
    y: 260,
    w: 560,
    h: 206,
    columns: 10,
    rows: 1,
    gap: 0,
    scroll: 'across',
    props: { mouseEnabled: false },
  }),
  row(
    { x: 170, y: 476, w: 300, h: 40, gap: 6, along: 'center' },
    ...rank('m_txt_WelfareLv', '专属福利', { surface: 'night' }),
  ),
  arrow('m_img_Left', 'Left', 'previous', -8, 8),
  arrow('m_img_Right', 'Right', 'next', 590),
  carrying(
    btn('m_btn_Join', '立即加入', { x: 220, y: 996 }),
    hbox(
      '',
      { x: 60, y: -44, h: 36, gap: 6 },
      img('', 'ui_comm1/ico_score.png', { w: 32, h: 32 }),
      txt('m_txt_JoinPrice', '', { look: 'value', sample: '300' }),
    ),
  ),
  discount(526),
  daily(
    736,
    dailyTitle,
    txt('m_txt_highlv', '已达成更高等级', {
      x: 400,
      y: 116,
      w: 200,
      look: 'note',
      text: 'center',
      surface: 'paper',
      hidden: true,
    }),
  ),
  txt('', '※成为贵族领取海量福利', { x: 120, y: 1086, w: 400, look: 'small', text: 'center' }),
);

/**
 * The packs sit lower than on the main page, at 618 and 830, to leave the upper part to the stage.
 * Effect and large number are listed last, so they are drawn over everything else. The number is
 * anchored in its middle, which lets it be scaled without drifting sideways. The level appears
 * twice, in m_txt_Title and in m_txt_NobleLvl, and both have to be filled.
 */
const levelUp = page(
  'NobleLvlUp',
  { menu: false, pad: 0 },
  img('', 'rays', { x: 70, y: 80, w: 500, h: 500, props: { alpha: 0.7 } }),
  ...stage(320, 440, 420),
  onStage('m_img_Noble', '', 320, 448, [300, 280], 'ui_hero/noble_6.png'),
  hbox(
    '',
    { y: 116, h: 50, gap: 10, props: { centerX: 0 } },
    txt('', '恭喜您已经达到贵族', { look: 'head', surface: 'picture' }),
    txt('m_txt_Title', '', { look: 'gold', size: 28, surface: 'picture', sample: '6' }),
  ),
  txt('', '▼您已获得以下贵族特权礼包▼', {
    x: 70,
    y: 560,
    w: 500,
    look: 'subHead',
    text: 'center',
    surface: 'picture',
  }),
  discount(618),
  daily(830, dailyTitle),
  effect('m_ani_LvlUp', 'ue/ue165.atlas', { x: 320, y: 330, light: true, hidden: true }),
  txt('m_txt_NobleLvl', '', {
    x: 220,
    y: 472,
    w: 200,
    h: 90,
    look: 'screenTitle',
    text: 'center',
    font: 'num_8',
    size: 72,
    sample: '6',
    props: { anchorX: 0.5, anchorY: 0.5 },
  }),
);

export const noble = [banner, main, levelUp];
