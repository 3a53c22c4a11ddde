/*
 * Lays out the draw screens of several activities: a lottery with chests along a bar, the dialog
 * with its results, a draw from a pool, and a page with two tabs that pairs offers with a draw.
 * Positions are computed from shared constants, so that bars, chests, icons and the lights over
 * them stay aligned when one number changes. Small functions that return pieces are shared between
 * screens; those that return several are spread into the list of their parent. What comes later in
 * such a list lies on top.
 */
import { activityPage, banner, rewards } from '../../kit/activity';
import { ani, bar, btn, coin, img, item, rich, txt } from '../../kit/controls';
import { drawCost, ground, history, itemGrid } from '../../kit/draws';
import { box, carrying, hbox, stack, tabs } from '../../kit/groups';
import type { Piece, Surface } from '../../kit/Piece';
import { bareDialog, close, page, title } from '../../kit/templates';
import { timeLeft } from '../../kit/timeLeft';

/**
 * Makes x and y the middle of a piece, so that a light grows and shrinks about the point it marks.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Chests are plain pictures and take taps only with this.
 */
const TAPS = { mouseEnabled: true };
/**
 * Places count from 0 to 6 in all the sums below, while the member names of chests and glows count
 * from 1.
 */
const CHESTS = Array.from({ length: 7 }, (_, place) => place);

/**
 * Spread into the bar itself and read by onBar, so the chests follow when the bar moves. The first
 * of seven stands at 56 + 520 / 7, about 130, and the last at 576, the very end of the bar.
 */
const BAR = { x: 56, w: 520 };
/**
 * The line through the middle of chests and glows alike; chests of different size are centred on
 * it, not set on a common floor.
 */
const CHESTS_Y = 688;

/** Chests stand on the bar that counts the draws. */
const onBar = (place: number): number => BAR.x + ((place + 1) * BAR.w) / CHESTS.length;

/**
 * Glows start hidden though they are set to play, so showing one is enough. All of them are added
 * before the first chest and thus shine from behind.
 */
const glow = (place: number): Piece =>
  ani(`m_ani_Box${place + 1}`, 'ue/ue44.atlas', {
    x: onBar(place),
    y: CHESTS_Y,
    plays: true,
    light: true,
    hidden: true,
    props: { ...MIDDLE, scaleX: 0.7, scaleY: 0.7 },
  });

/**
 * From the fourth on all have the same picture: stars tell them apart, and chests in other colours that cover the last
 * three.
 */
const PICTURES = ['bronze_box', 'silver_box', 'gold_box', 'dimond_box'];
/**
 * Picture numbers of the coloured chests, read by place - 4: the fifth chest takes 3, the sixth 5
 * and the seventh 6. There must be one for each chest beyond the pictures.
 */
const COLOURS = [3, 5, 6];
/**
 * Both the size of a star and the step to the next, so stars touch without overlapping.
 */
const STAR = 18;

/** The more draws a chest asks for, the larger it is. */
const chest = (place: number): Piece => {
  // From 44 for the first chest to 74 for the last.
  const size = 44 + place * 5;
  // None for the first three chests, then one more each time: place 3 gives 3 + 2 - 4 = 1 and
  // place 6 gives 4. Math.max keeps the count from going below zero at places 0 and 1.
  const stars = Math.max(0, place + 2 - PICTURES.length);
  // Left end of the row of stars, centred under the chest. For the last chest that is 37 - 36 = 1,
  // so four stars nearly fill its width of 74; a fifth would stick out on both sides.
  const first = size / 2 - (stars * STAR) / 2;
  // Negative as long as a chest has a picture of its own: place 3 gives -1 and gets no cover,
  // place 4 gives 0 and gets the first colour.
  const colour = place - PICTURES.length;
  // What the chest carries is placed from its own corner, not from the page. The cover has the
  // size of the chest and comes before the stars, or it would hide them. Stars begin 10 above the
  // lower edge and hang 8 below it.
  return carrying(
    img(`m_img_box${place + 1}`, `ui_activity/${PICTURES[Math.min(place, PICTURES.length - 1)]}.png`, {
      x: onBar(place) - size / 2,
      y: CHESTS_Y - size / 2,
      w: size,
      h: size,
      props: TAPS,
    }),
    ...(colour < 0
      ? []
      : [
          img(`m_img_Colour${colour}`, '', {
            x: 0,
            y: 0,
            w: size,
            h: size,
            sample: `ui_right/re_box_cl${COLOURS[colour]}.png`,
          }),
        ]),
    ...Array.from({ length: stars }, (_, i) =>
      img('', 'ui_comm2/star_light.png', { x: first + i * STAR, y: size - 10, w: STAR, h: STAR }),
    ),
  );
};

/**
 * The prizes are numbered from 1 here, whereas the grids of the result dialog start at 0. Each
 * cost stands 36 above its button and shares its x, so they have to be moved together. The bubble
 * is 88 wide and starts 44 left of the fourth chest, which puts its middle over that chest. Bar,
 * glows, chests and bubble come last and in this order, so each covers the one before.
 */
const lottery = activityPage(
  'activity/Lottery',
  {},
  banner('m_img_Bg', 'ui_bg/activity_lottery.jpg'),
  ground(16, 312, 608, 226, 'well'),
  box(
    '',
    { x: 16, y: 312, w: 608, h: 226 },
    ...itemGrid('m_item_Reward', 1, 12, { x: 24, y: 18, columns: 6, scale: 0.86, gap: [9, 16] }),
  ),
  img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 256, w: 640, h: 44 }),
  img('', 'money', { x: 404, y: 260, w: 170 }),
  img('', 'ui_item/item_002000.png', { x: 400, y: 260, w: 36, h: 36 }),
  txt('m_txt_Price', '', {
    x: 440,
    y: 260,
    w: 126,
    h: 36,
    colour: '#ffffff',
    text: 'center',
    surface: 'night',
    sample: '1280',
  }),
  btn('', '', { name: 'Buy', skin: 'plus', x: 580, y: 259 }),
  rich('m_div_Reward', {
    x: 20,
    y: 264,
    w: 300,
    h: 28,
    look: 'note',
    surface: 'night',
    sample: '再抽8次必得<span color="#ffd476">传承装备</span>',
  }),
  ground(16, 550, 608, 196),
  txt('m_txt_FreeTimes', '', {
    x: 48,
    y: 758,
    w: 272,
    h: 30,
    look: 'good',
    text: 'center',
    sample: '免费次数：1',
  }),
  btn('m_btn_Lottery1', '抽奖1次', { role: 'second', x: 84, y: 830 }),
  drawCost('m_img_ItemIcon1', 'm_txt_Num1', '1', 84, 794),
  txt('', '必得一件传承装备', { x: 320, y: 758, w: 272, h: 30, look: 'gold', size: 20, text: 'center' }),
  btn('m_btn_Lottery10', '抽奖10次', { x: 356, y: 830 }),
  drawCost('m_img_ItemIcon10', 'm_txt_Num10', '10', 356, 794),
  ground(16, 918, 608, 202, 'well'),
  history({ x: 36, y: 937, w: 576, h: 164 }),
  txt('m_txt_LotteryNum', '', {
    x: 424,
    y: 552,
    w: 180,
    h: 32,
    look: 'note',
    text: 'right',
    sample: '已抽奖 126 次',
  }),
  bar('m_bar_Exp', 'progressExp', { ...BAR, y: 682, value: 0.45 }),
  ...CHESTS.map(glow),
  ...CHESTS.map(chest),
  carrying(
    img('m_img_OpenNum', 'bubble', {
      x: onBar(3) - 44,
      y: 594,
      w: 88,
      h: 54,
      props: { sizeGrid: '20,20,40,40' },
    }),
    txt('m_txt_OpenNum', '', {
      x: 0,
      y: 4,
      w: 88,
      h: 36,
      look: 'note',
      text: 'center',
      surface: 'paper',
      sample: '150次',
    }),
  ),
);

/**
 * Five icons of 92 with gaps of 15 run from 30 to 550 and leave 30 on either side of the dialog's
 * 580. The lights count with 92 and its half as plain numbers, so a new scale or column count has
 * to be changed there too.
 */
const RESULT = { x: 30, y: 82, columns: 5, scale: 0.92, gap: [15, 22] } as const;
/**
 * A single row, hence no gap downwards. The second row of the main grid ends at 82 + 92 + 22 + 92
 * = 288, which leaves room for a caption above this one at 356.
 */
const EXTRA = { x: 30, y: 356, columns: 5, scale: 0.92, gap: [15, 0] } as const;

/** Light over each icon of a grid. */
const flashes = (stem: string, count: number, grid: typeof RESULT | typeof EXTRA): Piece[] =>
  Array.from({ length: count }, (_, place) =>
    ani(`${stem}${place}`, 'ue/ue81.atlas', {
      x: Math.round(grid.x + 46 + (place % 5) * (92 + grid.gap[0])),
      y: Math.round(grid.y + 46 + Math.floor(place / 5) * (92 + grid.gap[1])),
      light: true,
      hidden: true,
      props: MIDDLE,
    }),
  );

/**
 * The lights are numbered like the icons they belong to and computed from the same grids: number 7
 * is the third of the second row, with its middle at x 30 + 46 + 2 × 107 = 290 and y 82 + 46 + 114
 * = 242. Their group covers the rewards and so needs mouseThrough, or it would swallow taps on the
 * icons. The price of a single draw and the hidden text about a free one share the line at 500 and
 * the middle 168, as only one of them is to be seen at a time.
 */
const lotteryResult = bareDialog(
  'activity/LotteryResult',
  { w: 580, h: 650 },
  box(
    '',
    { x: 0, y: 0, w: 580, h: 650, props: { mouseThrough: true } },
    img('', 'dialog', { x: 0, y: 0, w: 580, h: 650 }),
    img('', 'ribbon', { x: 100, y: -28, w: 380, h: 74 }),
    img('', 'well', { x: 16, y: 62, w: 548, h: 392 }),
    img('', 'rays', { x: 100, y: 68, w: 380, h: 380, props: { alpha: 0.6 } }),
    title('', '抽奖结果'),
    txt('m_txt_Title', '', {
      x: 30,
      y: 54,
      w: 520,
      h: 28,
      look: 'note',
      text: 'center',
      sample: '恭喜获得以下奖励',
    }),
    close(),
  ),
  box('m_grp_Rewards', { x: 0, y: 0, w: 580, h: 300 }, ...itemGrid('m_item_Item', 0, 10, RESULT)),
  box(
    'm_grp_ExItems',
    { x: 0, y: 0, w: 580, h: 450 },
    txt('', '额外获得：', { x: 30, y: 316, look: 'gold' }),
    ...itemGrid('m_item_ExItem', 0, 5, EXTRA),
  ),
  btn('m_btn_Lottery1', '再抽一次', { role: 'second', x: 68, y: 540 }),
  hbox(
    'm_grp_CostItem1',
    { y: 500, h: 32, gap: 6, props: { centerX: -122 } },
    txt('', '消耗', { look: 'note' }),
    coin('m_img_CostIcon1', 'diamond'),
    txt('m_txt_CostNum1', '', { look: 'value', sample: '100' }),
  ),
  txt('m_txt_FreeTimes', '消耗1次免费次数', {
    x: 48,
    y: 500,
    w: 240,
    h: 32,
    look: 'good',
    text: 'center',
    hidden: true,
  }),
  box(
    'm_grp_Lottery10',
    { x: 292, y: 456, w: 240, h: 160 },
    btn('m_btn_Lottery10', '再抽十次', { x: 20, y: 84 }),
    box(
      'm_grp_CostItem10',
      { x: 20, y: 44, w: 200, h: 32 },
      drawCost('m_img_CostIcon10', 'm_txt_CostNum10', '1000', 0, 0),
    ),
  ),
  box(
    'm_grp_CostOther',
    { x: 312, y: 464, w: 200, h: 32, hidden: true },
    drawCost('m_img_CostOtherIcon', 'm_txt_CostOtherNum', '300', 0, 0),
  ),
  box(
    'm_grp_Ani',
    { x: 0, y: 0, w: 580, h: 450, props: { mouseThrough: true } },
    ...flashes('m_ani_Flash', 10, RESULT),
    ...flashes('m_ani_ExFlash', 5, EXTRA),
  ),
);

/** Draws that are left, over the middle of the screen. */
const maxNum = (y: number): Piece =>
  carrying(
    img('m_img_MaxNum', 'plate', { x: 200, y, w: 240, h: 42 }),
    hbox(
      '',
      { y: 4, h: 34, gap: 0, props: { centerX: 0 } },
      txt('', '可抽奖次数：', { look: 'note', surface: 'night' }),
      txt('m_txt_MaxNum', '', { look: 'value', surface: 'night', sample: '200' }),
    ),
  );

/** What others have drawn. */
const drawn = (y: number): Piece[] => [
  ground(16, y, 608, 232),
  txt('', '掉落记录', { x: 16, y: y + 10, w: 608, h: 32, look: 'gold', text: 'center' }),
  history({ x: 36, y: y + 52, w: 576, h: 164 }),
];

/** Seven prizes stand in an arch over the wardrobe. */
const ARCH = [
  [52, 420],
  [92, 300],
  [180, 206],
  [275, 166],
  [370, 206],
  [458, 300],
  [498, 420],
] as const;

/**
 * The order of ARCH gives the prizes their numbers, 0 at the lower left, 3 at the top and 6 at the
 * lower right; reordering the points moves prizes to other members. The wardrobe comes first in
 * its group, so prizes lie over it. The record of draws ends at 884 + 232 = 1116, within the
 * background's 1136.
 */
const poolLottery = page(
  'activity/PoolLottery',
  { menu: false },
  img('m_img_Bg', '', { x: 0, y: 0, w: 640, h: 1136, sample: 'ui_bg/magister_bg.jpg' }),
  box(
    'm_grp_EndTime',
    { x: 0, y: 96, w: 640, h: 44 },
    img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 0, w: 640, h: 44 }),
    hbox(
      '',
      { y: 0, h: 44, props: { centerX: 0 } },
      timeLeft('m_txt_Time', { look: 'bad', sample: '3天12:30:00' }),
    ),
  ),
  box(
    'm_grp_Items',
    { x: 0, y: 0, w: 640, h: 640 },
    img('', 'ui_activity/wardrobe.png', { x: 190, y: 264 }),
    ...ARCH.map(([x, y], place) => item(`m_item_Item${place}`, { x, y, scale: 0.9 })),
  ),
  box(
    'm_grp_Buttons',
    { x: 0, y: 720, w: 640, h: 130 },
    btn('m_btn_Lottery1', '按钮', { role: 'second', x: 84, y: 44, sample: '祈愿1次' }),
    btn('m_btn_Lottery10', '抽奖10次', { x: 356, y: 44, sample: '祈愿10次' }),
    img('m_img_Lottery10', '', { x: 378, y: 118, w: 156, h: 34, sample: 'ui_activity/tenth_off.png' }),
    drawCost('m_img_CostIcon1', 'm_txt_CostNum1', '1', 84, 6),
    drawCost('m_img_CostIcon10', 'm_txt_CostNum10', '10', 356, 6),
  ),
  ...drawn(884),
  maxNum(650),
);

/**
 * Kept apart from the page because its captions still have to get members, which happens next.
 */
const pages = tabs('m_tab_Angle', ['超值契约', '限时探宝'], { x: 148, y: 96, h: 58 });
/**
 * Copies the tabs and gives their captions the members 'm_txt_Tab1' and 'm_txt_Tab2'; the first
 * object stays as it was. This counts on each direct piece of the tabs being a caption with a
 * control. The exclamation mark only quiets the type check: a piece without a control would end up
 * with one that holds nothing but a member.
 */
const namedPages: Piece = {
  ...pages,
  pieces: pages.pieces.map((one, place) => ({
    ...one,
    control: { ...one.control!, member: `m_txt_Tab${place + 1}` },
  })),
};

/** One of the two spirits with what it gives. */
const spirit = (
  x: number,
  surface: Surface,
  caption: string,
  member: string,
  props: string,
  sample: string,
) => ({
  icon: [
    txt('', caption, { x, y: 12, w: 96, h: 30, look: 'gold', size: 20, text: 'center', surface }),
    item(member, { x: x + 4, y: 46, scale: 0.88, surface }),
  ],
  text: rich(props, { x: x + 106, y: 44, w: 170, h: 90, look: 'note', surface, sample }),
});

// Their properties are written in brown here and in white there.
const angel = spirit(18, 'paper', '小天使', 'm_item_Angel', 'm_div_AngleProp', '攻击+1280<br/>经验+15%');
/**
 * Its half begins at 308, and icon and text keep the same distances from the given x as on the
 * other half; the text ends at 326 + 106 + 170 = 602, just inside the 608 of the group.
 */
const devil = spirit(326, 'night', '小恶魔', 'm_item_Devil', 'm_div_DevilProp', '生命+25600<br/>金币+15%');

/** One of the two offers: what it asks and what it gives. */
const offer = (place: 1 | 2, y: number, desc: string, tips: string): Piece[] => [
  ground(16, y, 608, 262, 'paper'),
  txt(`m_txt_Desc${place}`, '', {
    x: 36,
    y: y + 14,
    w: 568,
    h: 34,
    look: 'subHead',
    surface: 'paper',
    sample: desc,
  }),
  txt(`m_txt_Tips${place}`, '', {
    x: 36,
    y: y + 48,
    w: 568,
    h: 28,
    look: 'note',
    surface: 'paper',
    sample: tips,
  }),
  rewards(`m_list_Rewards${place}`, { x: 36, y: y + 88, w: 568, h: 86, columns: 6, cellScale: 0.84 }),
];

/**
 * Both pages of the stack fill it completely, so this has to keep the stack's width and height.
 */
const PAGE = { x: 0, y: 0, w: 640, h: 964 };

/**
 * The two boxes in the stack follow the order of the tab captions. Everything in them counts from
 * the top of the stack at 160, so y 242 there is 402 on the screen. An offer leaves its lower
 * part, from 174 to 262, free for price, progress and buttons, which are added after it so that
 * its ground does not cover them. 'm_btn_GoTo' and the hidden 'm_btn_Get' share a place and are
 * meant to replace each other.
 */
const angelAndDevil = page(
  'activity/AngelAndDevil',
  { menu: false },
  img('m_img_Bg', '', { x: 0, y: 160, w: 640, h: 230, sample: 'ui_bg/activity_contract.jpg' }),
  namedPages,
  stack(
    'm_stk_Angle',
    { x: 0, y: 160, w: 640, h: 964 },
    box(
      '',
      PAGE,
      box(
        'm_grp_ShowItem',
        { x: 16, y: 242, w: 608, h: 146, surface: 'night' },
        ground(0, 0, 300, 146, 'paper'),
        ground(308, 0, 300, 146),
        ...angel.icon,
        ...devil.icon,
        angel.text,
        devil.text,
      ),
      img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 192, w: 640, h: 38 }),
      txt('m_txt_EndTime', '', {
        x: 0,
        y: 192,
        w: 640,
        h: 38,
        look: 'note',
        text: 'center',
        sample: '剩余时间：3天12:30:00',
      }),
      ...offer(1, 400, '超值契约礼包', '购买后立即获得以下奖励'),
      hbox(
        '',
        { x: 36, y: 596, h: 40, gap: 6 },
        coin('m_img_CostIcon', 'diamond'),
        txt('m_txt_CostNum', '', { look: 'value', surface: 'paper', sample: '1280' }),
      ),
      btn('m_btn_Buy', '购买', { role: 'go', x: 470, y: 586 }),
      ...offer(2, 674, '累计充值6480钻石', '活动期间累计充值达到后可领取'),
      txt('m_txt_Num', '', {
        x: 36,
        y: 872,
        w: 300,
        h: 40,
        look: 'value',
        surface: 'paper',
        sample: '1280/6480',
      }),
      btn('m_btn_GoTo', '前往', { role: 'small', x: 470, y: 860 }),
      btn('m_btn_Get', '领取', { role: 'go', x: 470, y: 860, hidden: true }),
    ),
    box(
      '',
      PAGE,
      ground(16, 242, 608, 248, 'well'),
      maxNum(514),
      ...itemGrid('m_item_Item', 0, 10, { x: 40, y: 264, columns: 5, scale: 0.94, gap: [22, 16] }),
      btn('m_btn_Lottery10', '抽奖十次', { x: 356, y: 620 }),
      btn('m_btn_Lottery1', '抽奖一次', { role: 'second', x: 84, y: 620 }),
      drawCost('m_img_CostIcon1', 'm_txt_CostNum1', '100', 84, 582),
      drawCost('m_img_CostIcon10', 'm_txt_CostNum10', '1000', 356, 582),
      ...drawn(712),
    ),
  ),
);

export const lotteries = [lottery, lotteryResult, poolLottery, angelAndDevil];
