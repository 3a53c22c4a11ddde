/*
 * Lays out the guild's welfare screens: donating, the guild flag, gift boxes and gift packs, with
 * the rows that their lists repeat. The donation page creates its texts from one table of gains,
 * so the current and the next level stay in the same order. Several places hold alternatives on
 * top of each other, such as a button and a stamp, with all but one hidden at first; whoever shows
 * one has to hide the other. Lists find their rows by view name.
 */
import { chosenFrame } from '../../kit/chosenFrame';
import { ani, bar, btn, coin, img, rich, txt } from '../../kit/controls';
import { box, carrying, col, hbox, list, pile, row } from '../../kit/groups';
import { host } from '../../kit/host';
import type { Piece } from '../../kit/Piece';
import { icons, oneOf } from '../../kit/samples';
import { page, view } from '../../kit/templates';

/**
 * Used for the lights, which are placed by their centre and scaled around it.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Handed over as it is in some places and spread into a larger object in others, so it must not be
 * changed at run time.
 */
const TAPS = { mouseEnabled: true };
/**
 * Spread into texts that lie on pictures. The const assertion keeps the colour as a literal type
 * instead of a plain string.
 */
const WHITE = { colour: '#ffffff' } as const;

/** What a level of the guild brings: caption, name of its value, and a value of this and of the next level. */
const GAINS = [
  ['当前等级：', 'Lv', 'Lv32', 'Lv33'],
  ['成员上限：', 'Member', '60', '62'],
  ['行会旗帜：', 'Combat', '战斗力 +12860', '战斗力 +13120'],
  ['最高爵位：', 'Nobility', '骑士侍从', '见习骑士'],
  ['行会宝库：', 'Treasure', '中级宝库', '高级宝库'],
  ['行会副本：', 'Copy', '沉睡的古龙', '暮光剧院'],
] as const;

/**
 * Cells of both gain columns. The next level overrides the width with 210, which works because its
 * own w comes after the spread.
 */
const GAIN = { w: 186, h: 30, size: 20 } as const;

/** Chests stand on the bar; the screen moves each to its share. */
const WELFARE = { x: 176, w: 400 };

/**
 * A need of 200 gives x = 176 + 400 * 200 / 300 - 35, about 407.7. The divisor 300 is the need of
 * the last chest on the page and has to follow it. The light at 35, 30 is the centre of the 60
 * wide picture at 5, 0. Unlike the need, the place only selects members and the picture file,
 * which here counts from 0.
 */
const chest = (place: number, need: number): Piece =>
  box(
    `m_grp_Box${place}`,
    {
      x: WELFARE.x + (WELFARE.w * need) / 300 - 35,
      y: 992,
      w: 70,
      h: 112,
      surface: 'night',
      props: { ...TAPS, anchorX: 0.5 },
    },
    img(`m_img_Box${place}`, '', { x: 5, y: 0, w: 60, h: 60, sample: `ui_right/re_box_cl${place}.png` }),
    txt(`m_txt_Need${place}`, '', { x: 0, y: 84, w: 70, look: 'small', text: 'center', sample: `${need}` }),
    ani(`m_ani_Box${place}`, 'ue/ue44.atlas', {
      x: 35,
      y: 30,
      plays: true,
      light: true,
      hidden: true,
      props: { ...MIDDLE, scaleX: 0.7, scaleY: 0.7 },
    }),
  );

/**
 * Each name in the table yields two members, such as m_txt_CurLv and m_txt_NextLv. Six gains of 30
 * fill the 180 of m_grp_NextProp completely, so a seventh needs a higher group. m_txt_Max covers
 * exactly the same rectangle and starts hidden: it is the alternative when no next level exists.
 * The welfare bar's 0.6 is the sample 180 out of 300.
 */
const donate = page(
  'GuildDonate',
  { pad: 0, menu: false },
  img('', 'night', { x: 16, y: 104, w: 608, h: 64 }),
  txt('m_txt_GuildLv', '', { x: 36, y: 118, w: 150, look: 'gold', sample: '32级行会' }),
  bar('m_bar_Exp', 'progressTask', { x: 200, y: 122, w: 400, value: 0.54 }),
  txt('m_txt_Exp', '', {
    x: 200,
    y: 119,
    w: 400,
    h: 30,
    look: 'note',
    ...WHITE,
    text: 'center',
    surface: 'picture',
    sample: '128600/240000',
  }),
  img('', 'paper', { x: 16, y: 176, w: 608, h: 214 }),
  col(
    { x: 40, y: 188, surface: 'paper' },
    ...GAINS.map(([caption, name, now]) =>
      row(
        { gap: 4 },
        txt('', caption, { look: 'note', w: 104 }),
        txt(`m_txt_Cur${name}`, '', { ...GAIN, sample: now }),
      ),
    ),
  ),
  img('', 'arrow', { x: 340, y: 256 }),
  box(
    'm_grp_NextProp',
    { x: 396, y: 188, w: 210, h: 180, surface: 'paper', flow: 'column' },
    ...GAINS.map(([, name, , next]) =>
      txt(`m_txt_Next${name}`, '', { ...GAIN, w: 210, look: 'good', sample: next }),
    ),
  ),
  txt('m_txt_Max', '公会等级已达最高', {
    x: 396,
    y: 188,
    w: 210,
    h: 180,
    look: 'value',
    text: 'center',
    wrap: true,
    surface: 'paper',
    hidden: true,
  }),
  list('m_list_Donate', 'GuildDonateItem', { x: 16, y: 402, w: 622, h: 566 }),
  img('', 'night', { x: 16, y: 980, w: 608, h: 132 }),
  bar('m_bar_Welfare', 'progressExp', { ...WELFARE, y: 1058, value: 0.6 }),
  txt('', '福利值', { x: 32, y: 1004, w: 110, text: 'center', surface: 'night' }),
  txt('m_txt_Welfare', '', {
    x: 32,
    y: 1038,
    w: 110,
    h: 46,
    look: 'gold',
    size: 34,
    text: 'center',
    surface: 'night',
    sample: '180',
  }),
  chest(0, 100),
  chest(1, 200),
  chest(2, 300),
);

/**
 * What is carried is placed from the corner of its carrier: the icon at 13 with a width of 64 is
 * centred in the frame of 90, and the light at 60, 25 is the middle of the button of 120 by 50.
 * The X2 label has no member of its own and depends on m_img_Double. m_txt_Got lies where the
 * button is, so the two exclude each other. The size grids keep the picture's borders from being
 * stretched.
 */
const donateRow = view(
  'GuildDonateItem',
  { w: 608, h: 140, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 608, h: 140 }),
  carrying(
    img('m_img_Double', 'ui_comm2/buff_magic.png', {
      x: 546,
      y: 17,
      w: 36,
      h: 22,
      hidden: true,
      sample: true,
    }),
    txt('', 'X2', { x: 0, y: 0, w: 36, h: 22, look: 'least', colour: '#2f5a12', text: 'center' }),
  ),
  carrying(
    img('', 'ui_comm2/ti_d1.png', { x: 122, y: 11, w: 402, h: 36, props: { sizeGrid: '0,20,0,20' } }),
    txt('m_txt_Title', '', {
      x: 24,
      y: 0,
      w: 280,
      h: 34,
      look: 'small',
      ...WHITE,
      surface: 'picture',
      sample: oneOf('捐献50000金币', '捐献50钻石', '捐献300钻石'),
    }),
    txt('m_txt_Progress', '', {
      x: 304,
      y: 0,
      w: 70,
      h: 34,
      look: 'small',
      colour: '#ffe9ae',
      text: 'right',
      surface: 'picture',
      sample: oneOf('3/10', '1/5', '0/1'),
    }),
  ),
  carrying(
    img('', 'ui_right/ta_bg1.png', { x: 18, y: 25, w: 90, h: 90, props: { sizeGrid: '20,20,20,20' } }),
    img('m_img_Icon', '', {
      x: 13,
      y: 13,
      w: 64,
      h: 64,
      sample: oneOf('ui_task/task_6.png', 'ui_item/item_000200.png', 'ui_item/item_000200.png'),
    }),
  ),
  txt('m_txt_Donate', '', { x: 126, y: 72, w: 152, h: 32, look: 'value', sample: '贡献币 +120' }),
  txt('m_txt_Welfare', '', { x: 280, y: 72, w: 150, h: 32, size: 20, sample: '福利值 +20' }),
  txt('m_txt_Got', '已达上限', {
    x: 446,
    y: 72,
    w: 124,
    h: 32,
    look: 'note',
    text: 'center',
    hidden: true,
  }),
  carrying(
    btn('m_btn_Donate', '捐献', { role: 'miniGo', x: 448, y: 63, w: 120, h: 50 }),
    // Its light is added to what lies below it, and stays on the button: on paper it would be white.
    ani('', 'ue/ue137.atlas', {
      x: 60,
      y: 25,
      plays: true,
      light: true,
      props: { ...MIDDLE, scaleX: 0.78, scaleY: 0.6 },
    }),
  ),
);

/**
 * Returns a caption and its text as a list, to be spread into the page. The text is indented by 30
 * under the caption. Its lines are split with br tags, and four lines of size 22 with a leading of
 * 10 take about 128 of the 160 available.
 */
const effect = (x: number, caption: string, member: string, sample: string): Piece[] => [
  txt('', caption, { x, y: 534, w: 260, look: 'subHead', text: 'center', surface: 'paper' }),
  rich(member, {
    x: x + 30,
    y: 582,
    w: 220,
    h: 160,
    size: 22,
    surface: 'paper',
    sample,
    props: { leading: 10 },
  }),
];

/**
 * The two effect columns start at 36 and 344 and are 260 wide, so each keeps 20 to the edge of the
 * paper, and the arrow stands in the gap between them. The plate and m_txt_FlagLv have the same
 * position and width and must be moved together.
 */
const flag = page(
  'GuildFlag',
  { pad: 0, menu: false },
  img('', 'well', { x: 16, y: 104, w: 608, h: 400 }),
  img('', 'glow', { x: 160, y: 120, w: 320, h: 320, props: { alpha: 0.6 } }),
  img('', 'pedestal', { x: 198, y: 340 }),
  img('', 'ui_guild/gu_flag.png', { x: 230, y: 166, w: 180, h: 200 }),
  img('', 'plate', { x: 178, y: 118, w: 284 }),
  txt('m_txt_FlagLv', '', {
    x: 178,
    y: 118,
    w: 284,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    sample: '32级行会旗帜',
  }),
  txt('m_txt_Title', '', {
    x: 40,
    y: 404,
    w: 560,
    look: 'gold',
    size: 28,
    text: 'center',
    surface: 'night',
    sample: '骑士侍从',
  }),
  txt('m_txt_AddValue', '', {
    x: 40,
    y: 448,
    w: 560,
    look: 'good',
    text: 'center',
    surface: 'night',
    sample: '全属性 +2.5%',
  }),
  img('', 'paper', { x: 16, y: 516, w: 608, h: 240 }),
  ...effect(36, '本级效果', 'm_div_PreValue', '攻击：+1280<br>生命：+25600<br>物防：+640<br>法防：+640'),
  img('', 'arrow', { x: 300, y: 624 }),
  ...effect(344, '下级效果', 'm_div_NextValue', '攻击：+1360<br>生命：+27200<br>物防：+680<br>法防：+680'),
  txt('', '*行会爵位可提升对行会旗帜的使用效果', { x: 16, y: 774, w: 608, look: 'note', text: 'center' }),
  btn('m_btn_Detail', '爵位详情', { x: 220, y: 828 }),
);

/**
 * The notice for an empty list lies within the area of the list, from 148 to 1120, and starts
 * hidden; it is meant to be seen only when there are no rows. The contribution text has no x or y,
 * unlike the list and the notice.
 */
const boxes = page(
  'GuildGiftBox',
  { menu: false, root: { visible: true }, endsEarly: 'm_img_Castle' },
  host('guild'),
  txt('m_txt_Donate', '', { look: 'gold', w: 560, h: 40, text: 'center', sample: '我的贡献币：12860' }),
  list('m_list_Gifts', 'GuildGiftBoxItem', { x: 40, y: 148, w: 574, h: 972 }),
  txt('m_txt_Empty', '现在没有礼盒，干净如斯', {
    x: 40,
    y: 560,
    w: 560,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
);

/**
 * The right side serves several states in one area: m_img_Done covers 76 to 152 and m_txt_Expire
 * 100 to 132, both overlapping the button that starts at 112. Both begin hidden, so the row opens
 * as one that can be received. The discount is fixed text without a member, so it reads the same
 * in every row.
 */
const boxRow = view(
  'GuildGiftBoxItem',
  { w: 560, h: 190, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 560, h: 190 }),
  hbox(
    '',
    { x: 22, y: 14, h: 34, gap: 12 },
    txt('m_txt_Name', '', { sample: oneOf('来自暮色旅人', '来自长名字的守望者') }),
    txt('m_txt_BoxName', '', { look: 'subHead', colour: '#ce7200', sample: '炽月礼盒' }),
  ),
  carrying(
    img('', 'ui_shop/sh_dis_1.png', { x: 492, y: 2, w: 58, h: 58 }),
    txt('', '9.9折', {
      x: -2,
      y: 12,
      w: 62,
      h: 26,
      look: 'least',
      ...WHITE,
      text: 'center',
      surface: 'picture',
    }),
  ),
  txt('m_txt_Time', '', {
    x: 330,
    y: 18,
    w: 150,
    h: 26,
    look: 'small',
    text: 'right',
    sample: '剩余23:12:30',
  }),
  txt('m_txt_Cost', '', {
    x: 396,
    y: 74,
    w: 150,
    h: 28,
    look: 'value',
    size: 20,
    text: 'center',
    sample: '消耗贡献币120',
  }),
  txt('m_txt_Expire', '礼包已过期', {
    x: 396,
    y: 100,
    w: 150,
    h: 32,
    look: 'note',
    text: 'center',
    hidden: true,
  }),
  box('m_grp_Reward', { x: 22, y: 64, w: 370, h: 100, props: TAPS, sample: icons(3, 0.9, 104) }),
  img('m_img_Done', 'ui_comm2/ico_receive.png', { x: 414, y: 76, w: 108, h: 76, hidden: true }),
  btn('m_btn_Receive', '领取', { role: 'miniGo', x: 411, y: 112, w: 120 }),
);

/**
 * Pictures differ in size but share a baseline: y = 98 - h puts each bottom edge at 98, just above
 * the name at 104. A picture of 108 by 108 gets x = 43 and y = -10, so it rises 10 above the
 * banner. The fixed 194 is the share of each of three banners in a row of 608: (608 - 2 * 13) / 3.
 */
const banner = (
  name: string,
  words: string,
  sign: `${string}/${string}`,
  [w, h]: readonly [number, number],
): Piece =>
  box(
    '',
    { grow: 1, h: 196, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: 194, h: 196 }),
    img('', sign, { x: (194 - w) / 2, y: 98 - h, w, h }),
    txt('', name, { x: 0, y: 104, w: 194, look: 'gold', text: 'center' }),
    txt('', words, { x: 0, y: 144, w: 194, look: 'small', text: 'center' }),
  );

/**
 * The strip is 500 wide and has no gap, so exactly five packs of 100 are in sight. The arrows
 * beside it have names but no members. The stamp m_img_Get and the button are both centred on x =
 * 508, one hidden at first, so that one can replace the other without a shift.
 */
const packs = page(
  'GuildGiftPack',
  { pad: 0, menu: false },
  txt('', '行会礼包', {
    x: 170,
    y: 98,
    w: 300,
    look: 'screenTitle',
    text: 'center',
    // The title bar says it already.
    hidden: true,
  }),
  img('', 'well', { x: 16, y: 150, w: 608, h: 128 }),
  img('', 'previous', { name: 'Left', x: 22, y: 186, props: TAPS }),
  list('m_list_Gift', 'GuildGiftPackItem', {
    x: 70,
    y: 162,
    w: 500,
    h: 104,
    rows: 1,
    gap: 0,
    scroll: 'across',
    select: true,
  }),
  img('', 'next', { name: 'Right', x: 574, y: 186, props: TAPS }),
  img('', 'paper', { x: 16, y: 290, w: 608, h: 456 }),
  img('', 'glow', { x: 20, y: 296, w: 170, h: 170 }),
  img('m_img_Icon', '', { x: 50, y: 326, w: 110, h: 110, sample: 'ui_guild/gu_gi_4.png' }),
  txt('m_txt_Title', '', { x: 196, y: 314, w: 404, look: 'head', surface: 'paper', sample: '行会达到20级' }),
  txt('m_txt_Desc', '', {
    x: 196,
    y: 358,
    w: 404,
    h: 96,
    look: 'note',
    wrap: true,
    surface: 'paper',
    props: { valign: 'top' },
    sample: '和大家一起努力，把行会的旗帜插得更高。行会升级后，每位成员都可以领取一次。',
  }),
  img('', 'lineAcross', { x: 60, y: 470, w: 520 }),
  hbox('m_grp_Reward', { x: 60, y: 490, h: 100, gap: 24, sample: icons(4), props: { ...TAPS, centerX: 0 } }),
  row(
    { x: 44, y: 656, w: 240, gap: 6, surface: 'paper' },
    txt('', '价值：', { look: 'subHead' }),
    coin('', 'diamond', { w: 40, h: 40 }),
    txt('m_txt_Diamond', '', { look: 'gold', size: 28, w: 120, sample: 'X1280' }),
  ),
  img('m_img_Get', 'ui_comm2/ico_receive.png', { x: 454, y: 636, w: 108, h: 76, hidden: true }),
  btn('m_btn_Get', '果断领取', { role: 'go', x: 436, y: 644, w: 144 }),
  pile(
    { x: 16, y: 760 },
    row(
      { w: 608, gap: 13 },
      banner('行会旗帜', '全属性提升!', 'ui_guild/gu_flag.png', [79, 88]),
      banner('行会Boss', '齐心协力拿奖励!', 'ui_guild/gu_boss.png', [108, 108]),
      banner('行会福利', '路过也要红包拿!', 'ui_guild/gu_gi_3.png', [80, 80]),
    ),
  ),
  txt('', '※50级加入行会后高级礼包领到手软', { x: 16, y: 108, w: 608, look: 'note', text: 'center' }),
);

/**
 * The frame comes before the icon, so the icon is not covered by it, and it is a member here
 * instead of being named selectBox like in the war rows. The icon has a margin of 14 on every
 * side: 14 + 72 + 14 = 100. Change the cell's width together with the strip, which counts on 100.
 */
const pack = view(
  'GuildGiftPackItem',
  { w: 100, h: 100 },
  chosenFrame('m_img_Select', 100, 100),
  img('m_img_Icon', '', {
    x: 14,
    y: 14,
    w: 72,
    h: 72,
    sample: oneOf(...[1, 2, 3, 4, 5].map((kind) => `ui_guild/gu_gi_${kind}.png`)),
  }),
);

/**
 * Pages and their rows leave the module together; a list whose row view is dropped from this array
 * would name a view that is not handed out with it.
 */
export const guildWelfare = [donate, donateRow, flag, boxes, boxRow, packs, pack];
