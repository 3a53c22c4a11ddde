/*
 * Declares the screens for hiring mercenaries and exports them as one array of layout pieces. The
 * hiring page names its two lists' cells by string, 'EmployItem' and 'EmployMsgItem', which are
 * the two views declared after it, so each name has to match in both places. The confirming
 * dialog, the waiting page and the page for a failed exploration share the helper figure, which
 * fits the same hero picture into frames of different sizes. Everything is built once when the
 * module loads, and coordinates inside a box, panel or carried piece count from that parent.
 */
import { btn, coin, img, item, rich, scaled, tapArea, txt } from '../kit/controls';
import { flipCard, flipGround } from '../kit/flipCards';
import { box, carrying, cutOut, hbox, list, panel, row } from '../kit/groups';
import { pair } from '../kit/pair';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { close, dialog, page, title, view } from '../kit/templates';

const TAPS = { mouseEnabled: true };
/**
 * Spread into the pictures of a hire card, so that decoration does not catch a touch meant for the
 * tap area or the button around it.
 */
const DEAF = { mouseEnabled: false };
const WHITE = { colour: '#ffffff' } as const;
/**
 * For rows whose width depends on a price or a number: they are given no x and stay in the middle
 * whatever the content measures.
 */
const CENTRED = { centerX: 0 };

const STOPWATCH = 'ui_item/item_001808.png';

/**
 * The heights fit the cells. Four offers of 130 with gaps of 10 need 550 of the 560 in
 * m_list_Employ, and two messages of 60 fill the 120 of m_list_Msg exactly, which matters because
 * that list does not scroll. Changing a cell's height means changing the list here too.
 */
const hiring = page(
  'EmployMain',
  { pad: 0, menu: false },
  txt('', '选择探索角色', { x: 170, y: 96, w: 300, look: 'screenTitle', size: 28, text: 'center' }),
  img('', 'night', { x: 40, y: 140, w: 560, h: 128 }),
  txt('', '下次刷新', { x: 56, y: 164, w: 210, look: 'note', surface: 'night' }),
  txt('m_txt_Time', '', {
    x: 56,
    y: 196,
    w: 240,
    h: 44,
    look: 'gold',
    size: 28,
    surface: 'night',
    sample: '2小时12分30秒',
  }),
  hbox(
    '',
    { y: 996, h: 36, gap: 6, props: CENTRED },
    txt('', '立即刷新', { look: 'note' }),
    coin('m_img_Icon', 'diamond', { w: 32, h: 32 }),
    txt('m_txt_Price', '', { look: 'value', sample: '50' }),
  ),
  box(
    'm_grp_Reward',
    { x: 301, y: 149, w: 290, h: 86, props: TAPS },
    ...[0, 1, 2].map((place) => item('', { x: place * 100, y: 0, scale: 0.86 })),
  ),
  list('m_list_Employ', 'EmployItem', { x: 40, y: 276, w: 574, h: 560, gap: 10, select: true }),
  img('', 'well', { x: 40, y: 848, w: 560, h: 136 }),
  list('m_list_Msg', 'EmployMsgItem', { x: 54, y: 856, w: 580, h: 120, gap: 0, scroll: 'none' }),
  btn('m_btn_Change', '换一批', { role: 'second', x: 220, y: 1038 }),
);

/**
 * The tap area over the head and the button at the right both carry the name 'Employ', so either
 * one asks for the same action. The tap area repeats the rectangle of the head's box (16, 13, 100
 * x 100) and has to move with it. The mercenary's name is carried by the title strip and placed
 * relative to it: 20 + 200 + 20 fills its 240. The sample lists run in the same order of rank, 6,
 * 4, 3, 1.
 */
const offer = view(
  'EmployItem',
  { w: 560, h: 130, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 560, h: 130, props: DEAF }),
  carrying(
    img('m_img_Title', '', {
      x: 130,
      y: 12,
      w: 240,
      h: 40,
      sample: oneOf('ui_comm2/ti_c6.png', 'ui_comm2/ti_c4.png', 'ui_comm2/ti_c3.png', 'ui_comm2/ti_c1.png'),
      props: { sizeGrid: '0,20,0,20', ...DEAF },
    }),
    txt('m_txt_Name', '', {
      x: 20,
      y: 0,
      w: 200,
      h: 40,
      ...WHITE,
      text: 'center',
      surface: 'picture',
      sample: oneOf('银枪的伊芙', '霜叶', '星见', '暮色旅人'),
    }),
  ),
  box(
    '',
    { x: 16, y: 13, w: 100, h: 100 },
    img('', 'ui_comm1/s9_po0.png', { x: 0, y: 0, w: 100, h: 100, props: DEAF }),
    cutOut(
      img('m_img_Icon', '', { x: 5, y: 5, w: 90, h: 90, sample: SAMPLE.head, props: DEAF }),
      'maskSquare',
    ),
    img('', 'rankPlace', { x: -11, y: -9, w: 45, h: 50, props: DEAF }),
    img('m_img_Type', '', {
      x: -4,
      y: -2,
      w: 31,
      h: 31,
      sample: oneOf('ui_left/ep_q6.png', 'ui_left/ep_q4.png', 'ui_left/ep_q3.png', 'ui_left/ep_q1.png'),
      props: DEAF,
    }),
  ),
  txt('', '探索时间', { x: 136, y: 58, w: 84, h: 28, look: 'note' }),
  txt('m_txt_Time', '', { x: 228, y: 58, w: 150, h: 28, size: 20, sample: '120分钟' }),
  txt('', '成功率', { x: 136, y: 88, w: 84, h: 28, look: 'note' }),
  txt('m_txt_Rate', '', { x: 228, y: 88, w: 150, h: 28, look: 'value', size: 20, sample: '85%' }),
  tapArea('', 'Employ', { x: 16, y: 13, w: 100, h: 100 }),
  btn('', '雇佣', { name: 'Employ', role: 'go', x: 404, y: 32 }),
);

/**
 * A rich text, because one message mixes colours through span markup; a plain txt would have a
 * single colour for the whole line.
 */
const message = view(
  'EmployMsgItem',
  { w: 580, h: 60, surface: 'night' },
  rich('m_div_Msg', {
    x: 0,
    y: 16,
    w: 580,
    h: 30,
    look: 'note',
    sample:
      '长名字的守望者派出的<span color="#ff643a">银枪的伊芙</span>带回了<span color="#fffc69">炽月之翼</span>',
  }),
);

/** A mercenary in a window of moonlight; the picture is 400 x 460. */
const figure = (x: number, y: number, w: number, h: number, size: number): Piece =>
  panel(
    '',
    { x, y, w, h, scroll: 'none', flow: 'free' },
    img('', 'well', { x: 0, y: 0, w, h }),
    img('', 'glow', { x: (w - h) / 2, y: 0, w: h, h, props: { alpha: 0.7 } }),
    scaled('m_img_Role', size, { own: 400, x: (w - size) / 2, y: h - size * 1.15, sample: SAMPLE.hero }),
  );

/**
 * In figure the picture is 1.15 times as high as wide (460 / 400), so a size of 184 in the 210 x
 * 230 frame gives x = 13 and y = 230 - 211.6 = 18.4, and the feet stand on the lower edge. The
 * three facts are stacked 46 apart, at 132, 178 and 224. As in the hire card, two controls are
 * named 'Employ': the tap area begins 10 to the left of the button and 8 above it, which makes the
 * target larger than the picture.
 */
const details = dialog(
  'EmployInfo',
  { h: 850 },
  title('m_txt_Title', '探索信息'),
  figure(24, 62, 210, 230, 184),
  txt('m_txt_Role', '', { x: 254, y: 72, w: 302, h: 40, look: 'head', sample: '银枪的伊芙(SS级)' }),
  ...(
    [
      ['洞窟探索度', 'm_txt_Deep', '35%'],
      ['探索时间', 'm_txt_Time', '120分'],
      ['探索成功率', 'm_txt_Rate', '85%'],
    ] as const
  ).map(([caption, member, sample], index) =>
    pair(caption, member, sample, { x: 254, y: 132 + index * 46, w: 302, h: 36, caption: 130 }),
  ),
  txt('', '有概率获得下列奖励额:', { x: 24, y: 304, w: 532, look: 'subHead', text: 'center' }),
  img('', 'well', { x: 24, y: 344, w: 532, h: 290 }),
  list('m_list_Reward', 'ItemIcon', {
    x: 55,
    y: 362,
    w: 494,
    h: 258,
    columns: 4,
    gap: [23, 34],
    centred: true,
    select: true,
  }),
  txt('', 'TIPS: 如果探索失败，赔偿200%雇佣金!!!!', { x: 24, y: 646, w: 532, look: 'note', text: 'center' }),
  hbox(
    '',
    { y: 690, h: 40, gap: 8, props: CENTRED },
    coin('m_img_Icon', 'gold', { w: 36, h: 36 }),
    txt('m_txt_Num', '', { look: 'value', sample: '125000' }),
  ),
  tapArea('', 'Employ', { x: 180, y: 732, w: 220, h: 90 }),
  btn('', '雇佣', { name: 'Employ', x: 190, y: 740 }),
  close(),
);

/**
 * Member names count per page and do not mean the same everywhere: m_txt_Rate is the depth
 * explored here, while in the dialog it is the chance of success and the depth is m_txt_Deep. Code
 * shared between the two must not mix them up.
 */
const expedition = page(
  'EmployExplore',
  { pad: 0, menu: false },
  figure(16, 104, 608, 500, 410),
  img('', 'money', { x: 478, y: 122, w: 126 }),
  img('', STOPWATCH, { x: 462, y: 118, w: 44, h: 44 }),
  txt('m_txt_Jslnum', '', { x: 508, y: 122, w: 86, h: 36, ...WHITE, text: 'center', sample: '12' }),
  img('', 'night', { x: 16, y: 616, w: 608, h: 118 }),
  pair('本次探索度', 'm_txt_Rate', '35%', {
    x: 44,
    y: 634,
    w: 380,
    h: 36,
    caption: 120,
    surface: 'night',
    value: { look: 'good', size: 24, h: 36 },
  }),
  pair('剩余时间', 'm_txt_Time', '1小时12分30秒', {
    x: 44,
    y: 678,
    w: 380,
    h: 36,
    caption: 120,
    surface: 'night',
    value: { look: 'gold', h: 36 },
  }),
  btn('m_btn_Speed', '加速', { role: 'miniGo', x: 486, y: 648 }),
  img('', 'well', { x: 16, y: 746, w: 608, h: 252 }),
  list('m_list_Reward', 'ItemIcon', {
    x: 48,
    y: 764,
    w: 562,
    h: 216,
    columns: 5,
    gap: [11, 16],
    select: true,
  }),
);

/**
 * Common style of both sums. It is spread first, so that the compensation can override look and
 * size; for the other row the condition yields false, and spreading false adds nothing.
 */
const AMOUNT = { h: 40, look: 'subHead', w: 160 } as const;

/**
 * The place, 1 or 2, sets both the height and the member names: 618 + 54 gives 672 for m_txt_Num1,
 * and 726 belongs to m_txt_Num2.
 */
const failure = page(
  'EmployFail',
  { pad: 0, menu: false },
  txt('', '很抱歉，探索失误了，目前正在洗澡！', { x: 16, y: 112, w: 608, look: 'subHead', text: 'center' }),
  figure(60, 164, 520, 480, 390),
  img('', 'paper', { x: 60, y: 656, w: 520, h: 260 }),
  ...[['雇佣消耗', 1, '125000'] as const, ['雇佣补偿', 2, '250000'] as const].map(
    ([caption, place, sample]) =>
      row(
        { x: 130, y: 618 + place * 54, w: 380, h: 48, gap: 12, surface: 'paper' },
        txt('', caption, { w: 120 }),
        coin(`m_img_Item${place}`, 'gold', { w: 40, h: 40 }),
        txt(`m_txt_Num${place}`, '', { ...AMOUNT, ...(place === 2 && { look: 'good', size: 26 }), sample }),
      ),
  ),
  txt(
    '',
    '为了弥补你的损失，佣兵公会决定对您进行二倍补偿！请收下我们的歉意，希望您下次继续光顾我们的生意哟！',
    {
      x: 130,
      y: 794,
      w: 380,
      h: 96,
      look: 'note',
      surface: 'paper',
      text: 'center',
      wrap: true,
    },
  ),
  btn('', '这波不亏', { name: 'Back', x: 220, y: 944 }),
);

/**
 * The hero is listed ahead of the title, the six cards and the extra rewards, so these are drawn
 * over it where they overlap. Of the cards only place 1 is passed true. The extra items stand 108
 * apart, at 172, 280 and 388 within their group.
 */
const cards = page(
  'EmploySucc',
  { pad: 0, menu: false, endsEarly: true },
  ...flipGround(),
  // The mercenary whose exploration has brought these rewards.
  scaled('m_img_Role', 224, { own: 400, x: 404, y: 862, sample: SAMPLE.hero }),
  txt('m_txt_Title', '', {
    x: 120,
    y: 270,
    w: 400,
    look: 'screenTitle',
    text: 'center',
    sample: '请挑选3份奖励',
  }),
  txt('m_txt_Num', '', { x: 120, y: 324, w: 400, look: 'value', text: 'center', sample: '还可以挑选2份' }),
  ...[0, 1, 2, 3, 4, 5].map((place) => flipCard(place, place === 1)),
  box(
    'm_grp_ExtReward',
    { x: 60, y: 748, w: 520, h: 116, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: 520, h: 116 }),
    txt('', '额外获得：', { x: 24, y: 38, w: 130, h: 40, look: 'subHead' }),
    ...[0, 1, 2].map((place) => item(`m_item_Ex${place}`, { x: 172 + place * 108, y: 16, scale: 0.84 })),
  ),
);

export const mercenaries = [hiring, offer, message, details, expedition, failure, cards];
