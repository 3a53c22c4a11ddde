/*
 * Describes the screens of a fishing activity as data: a page with tabs, the water view and the
 * ranking nested in it, the row of that ranking, and the dialog that shows a catch. Helper
 * functions return pieces, views put them together, and one exported array carries the views out.
 * Views refer to each other by name in strings, such as 'Fishery' or 'FishRankItem', so a renamed
 * view needs the same change wherever it is nested or listed. Pieces that come later cover earlier
 * ones, which makes the order of arguments part of the design.
 */
import { effect, btn, img, item, nested, rich, txt } from '../../kit/controls';
import { box, cutOut, hbox, list, panel, tabs, vbox } from '../../kit/groups';
import { movement } from '../../kit/movement';
import type { Piece } from '../../kit/Piece';
import { placeMark } from '../../kit/placeMark';
import { oneOf } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

/**
 * For pieces that take taps without being buttons: the water pictures and the lists.
 */
const TAPS = { mouseEnabled: true };
const FISH = 'ui_fish/fish_3.png';

/** Width of the fishing panel; the rank panel below the same tabs is as wide. */
const PANEL = 590;

/** Where the arrow rests and turns. */
const BAR = { middle: 295, start: 135, end: 455, y: 452 };

/**
 * One band of the bar under the arrow, given by its two ends, so that its width follows: 'Life'
 * from 260 to 330 is 70 wide. The bands overlap and have to be added from the widest to the
 * narrowest, 320, 240, 160 and 70, since a wide one added later would hide those inside it.
 */
const zone = (skin: 'Foe' | 'Exp' | 'Task' | 'Life', from: number, to: number): Piece =>
  img('', `progress${skin}Bar`, { x: from, y: BAR.y, w: to - from, h: 30 });

/**
 * Gives loose pieces, not a row, because both prices share one row. With its start at 55 and gaps
 * of 8, the first price takes 88, 40 and 120 and ends at 319; the second begins at 327, close to
 * the 330 of the button below it.
 */
const cost = (place: 1 | 2): Piece[] => [
  txt(`m_txt_Cost${place}`, '', { w: 88, h: 40, text: 'right', look: 'note', sample: '消耗：' }),
  img(`m_img_Cost${place}`, '', { w: 40, h: 40, sample: 'ui_item/item_000511.png' }),
  // The first is as wide as brings both prices above their buttons.
  txt(`m_txt_CostNum${place}`, '', {
    w: place === 1 ? 120 : 90,
    h: 40,
    look: 'value',
    sample: place === 1 ? '1' : '50',
  }),
];

/**
 * The rod group starts hidden and its button lies in the band of the bait buttons, so the two
 * groups are meant to take turns. The rod group spans the whole view, hence mouseThrough: taps
 * beside its pieces go on to the picture below. The first movement takes the arrow from 295 to
 * 450; the second starts at 450, turns at 135 and comes back to 450, so neither the change between
 * them nor a repeat makes it jump. These keys hold the middle of the arrow, while its piece is
 * placed by the middle less half its width, 295 - 21 = 274.
 */
const fishery = view(
  'Fishery',
  {
    w: PANEL,
    h: 812,
    surface: 'night',
    animations: [
      movement({
        m_img_Arrow: {
          x: [
            [0, BAR.middle],
            [10, BAR.end - 5],
          ],
        },
      }),
      movement(
        {
          m_img_Arrow: {
            x: [
              [0, BAR.end - 5],
              [20, BAR.start],
              [40, BAR.end - 5],
            ],
          },
        },
        30,
        2,
      ),
    ],
  },
  img('', 'night', { x: 0, y: 0, w: PANEL, h: 812 }),
  panel(
    '',
    { x: 10, y: 10, w: PANEL - 20, h: 520, scroll: 'none', flow: 'free' },
    cutOut(
      img('m_img_FisheryBg', '', {
        x: 0,
        y: 0,
        w: PANEL - 20,
        h: 520,
        sample: 'ui_bg/bg_fishery1.jpg',
        props: TAPS,
      }),
      'maskSquare',
    ),
  ),
  img('', 'shade', { x: 10, y: 10, w: PANEL - 20, h: 78 }),
  txt('m_txt_tips', '', {
    x: 90,
    y: 18,
    w: 470,
    h: 62,
    look: 'note',
    colour: '#ffffff',
    surface: 'picture',
    wrap: true,
    props: { overflow: 'hidden' },
    sample: '鱼标停在中间的区域时收竿，更容易钓到大鱼。',
  }),
  effect('m_ani_FishStart', 'ue/ue98.atlas', { x: 295, y: 360, hidden: true }),
  effect('m_ani_FishEnd', 'ue/ue99.atlas', { x: 295, y: 360, hidden: true }),
  box(
    'm_grp_Fishing',
    { x: 0, y: 0, w: PANEL, h: 812, hidden: true, sample: true, props: { mouseThrough: true } },
    img('m_img_FishingRod', '', { x: 230, y: 100, w: 350, h: 430, sample: 'ui_limit/fi_rod1.png' }),
    img('', 'progressBoss', { x: BAR.start - 8, y: BAR.y - 6, w: BAR.end - BAR.start + 16, h: 42 }),
    zone('Foe', BAR.start, BAR.end),
    zone('Exp', 170, 410),
    zone('Task', 205, 365),
    zone('Life', 260, 330),
    img('m_img_Arrow', 'ui_comm2/pointer.png', {
      x: BAR.middle - 21,
      y: BAR.y - 32,
      w: 42,
      h: 30,
      props: { anchorX: 0.5 },
    }),
    btn('m_btn_Finish', '按钮', { x: 195, y: 566, sample: '收竿' }),
  ),
  box(
    'm_grp_SelectBait',
    { x: 0, y: 540, w: PANEL, h: 130, sample: false },
    btn('m_btn_Bait', '', { role: 'second', x: 60, y: 50, sample: '普通鱼饵' }),
    btn('m_btn_GoldBait', '', { x: 330, y: 50, sample: '黄金鱼饵' }),
    hbox('', { x: 55, y: 4, h: 40, gap: 8 }, ...cost(1), ...cost(2)),
  ),
  img('', 'well', { x: 10, y: 682, w: PANEL - 20, h: 120 }),
  img('m_img_BestFish', '', { x: 28, y: 692, w: 100, h: 100, sample: FISH }),
  txt('m_txt_Title', '', { x: 148, y: 694, w: 400, look: 'value', sample: '我的最佳成绩' }),
  txt('m_txt_BestResult', '', {
    x: 148,
    y: 728,
    w: 400,
    h: 64,
    look: 'note',
    wrap: true,
    sample: '黄金巨鲸 12.86T\n月光鲤 3.5KG',
  }),
  btn('', '', { name: 'Back', skin: 'back', x: 20, y: 20 }),
);

/** One of the three waters; its dot hangs on the box, since the picture's mask would cut it. */
const water = (place: 1 | 2 | 3, name: string): Piece =>
  box(
    '',
    { w: 410, h: 212 },
    cutOut(
      img(`m_img_Fishery${place}`, `ui_bg/bg_fishery${place}.png`, {
        name: `Fishery${place}`,
        w: 410,
        h: 212,
        props: TAPS,
      }),
      'maskSquare',
    ),
    txt('', name, { x: 22, y: 150, w: 200, h: 48, look: 'screenTitle', surface: 'picture' }),
    img('', 'ringSquare', { x: -4, y: -4, w: 418, h: 224, props: { mouseEnabled: false } }),
  );

/**
 * Three captions stand over two panels of the same place and size, so the place of a caption is
 * not the number of a panel. The nested 'Fishery' comes last in the first panel and covers the
 * choice of waters once it is shown; its size must stay that of the view, 590 by 812. Three waters
 * of 212 with gaps of 22 take 680 and end at 764, inside the panel. The ring over each water
 * refuses the mouse, or it would keep taps from the picture.
 */
const hub = page(
  'Fishing',
  { menu: false, pad: 0 },
  box(
    'm_grp_tips',
    { x: 25, y: 164, w: PANEL, h: 122, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: PANEL, h: 122 }),
    txt('m_txt_Time', '', {
      x: 24,
      y: 22,
      w: 542,
      look: 'value',
      sample: '活动时间：12月24日 10:00 - 12月31日 22:00',
    }),
    rich('m_txt_Desc', {
      x: 24,
      y: 56,
      w: 542,
      h: 60,
      look: 'note',
      sample:
        '用鱼饵在三片水域垂钓，钓到的鱼可以换取稀有道具，大鱼还能登上排行榜。<span color="#52A716">前往兑换</span>',
      props: { wordWrap: true },
    }),
  ),
  tabs('m_tab_Fishing', ['钓鱼', '大鱼排行', '小鱼排行'], { x: 97, y: 98, width: 146 }),
  box(
    'm_grp_Item0',
    { x: 25, y: 298, w: PANEL, h: 812, surface: 'night' },
    img('', 'well', { x: 0, y: 0, w: PANEL, h: 812 }),
    txt('m_txt_Title', '', { x: 95, y: 22, w: 400, look: 'head', text: 'center', sample: '请选择一片水域' }),
    vbox('', { x: 90, y: 84, w: 410, gap: 22 }, water(1, '月光湖'), water(2, '翡翠湾'), water(3, '落日海')),
    nested('m_grp_Fishery', 'Fishery', { x: 0, y: 0, size: [PANEL, 812], hidden: true }),
  ),
  nested('m_grp_Item1', 'FishRank', { x: 25, y: 298, size: [PANEL, 812], hidden: true }),
);

/**
 * Rows of 135 with gaps of 10 repeat each 145, so four end at 570 and the fifth shows its upper 60
 * in a list of 640. Another row height or gap needs this sum again. Starting at 45 centres rows of
 * 500 in 590; the other 16 of the list's width lie to their right.
 */
const rank = view(
  'FishRank',
  { w: PANEL, h: 812, surface: 'night' },
  img('', 'well', { x: 0, y: 0, w: PANEL, h: 668 }),
  // It ends inside a row, so that one sees that there are more.
  list('m_list_Rank', 'FishRankItem', { x: 45, y: 16, w: 516, h: 640, gap: 10, props: TAPS }),
  txt('m_txt_SelfResult', '', {
    x: 0,
    y: 674,
    w: PANEL,
    h: 30,
    text: 'center',
    sample: '我的成绩：黄金巨鲸 12.86T（第128名）',
  }),
  txt('m_txt_EndTime', '', {
    x: 0,
    y: 704,
    w: PANEL,
    h: 26,
    look: 'note',
    text: 'center',
    sample: '距离结束：12:30:05',
  }),
  btn('m_btn_GoFishing', '按钮', { x: 195, y: 736, sample: '去钓鱼' }),
);

/**
 * Made once and taken apart below, because its pieces belong to different layers of the row: two
 * go under the fish, the number over everything.
 */
const place = placeMark(18, 38);

/**
 * The name ends at 290, just where the weight begins, and weight and rewards share the right edge
 * 484. Two rewards of 68 with a gap of 14 fill the 150 of their list exactly, so a larger
 * cellScale needs a wider list.
 */
const rankRow = view(
  'FishRankItem',
  { w: 500, h: 135, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 500, h: 135 }),
  txt('m_txt_UserName', '', {
    x: 84,
    y: 14,
    w: 206,
    h: 32,
    size: 20,
    sample: oneOf('长名字的守望者', '星见', '暮色旅人', '银月'),
  }),
  txt('m_txt_FishInfo', '', {
    x: 290,
    y: 14,
    w: 194,
    h: 32,
    look: 'value',
    size: 20,
    text: 'right',
    sample: '黄金巨鲸:12.86T',
  }),
  place.plain,
  place.badge,
  img('m_img_Fish', '', { x: 130, y: 42, w: 88, h: 88, sample: FISH }),
  list('m_list_Rewards', 'ItemIcon', {
    name: 'Rewards',
    x: 334,
    y: 50,
    w: 150,
    h: 72,
    columns: 2,
    rows: 1,
    gap: 14,
    scroll: 'none',
    cellScale: 0.68,
    props: TAPS,
  }),
  place.number,
);

/**
 * A line reaches to 514 and so runs under the mark of a broken record, which stands at 486 to 512.
 * Long text would meet the mark. Its samples carry their colour in markup, hence a rich text.
 */
const line = (member: string, y: number, sample: string): Piece =>
  rich(member, { x: 24, y, w: 490, h: 30, size: 20, surface: 'paper', sample });

/** Marks a record that the catch has broken. */
const record = (member: string, y: number): Piece =>
  img(member, 'ui_comm2/gain_arrow.png', { x: 486, y, w: 26, h: 30 });

/**
 * Serves two cases, a fish and a chest, and starts as the fish. 'm_btn_Open' and 'm_btn_Fish'
 * share one place, so only one of them may be visible at a time. Hiding 'm_grp_FishInfo' uncovers
 * the card with the words about the chest, which has the same place and size; the weight goes with
 * it, being in the same group although it stands below the card. Each record mark is set 4 higher
 * than its line, 52 beside 56 and 92 beside 96.
 */
const catchDialog = dialog(
  'FishDetail',
  { pad: 0, h: 800 },
  title('m_txt_Title', '', { sample: '恭喜钓到大鱼' }),
  img('', 'well', { x: 24, y: 62, w: 532, h: 330 }),
  img('', 'glow', { x: 130, y: 70, w: 320, h: 320, props: { alpha: 0.6 } }),
  item('m_item_Reward', { x: 240, y: 170, hidden: true }),
  txt('m_txt_FishName', '', { x: 90, y: 78, w: 400, look: 'head', text: 'center', sample: '黄金巨鲸' }),
  img('m_img_FishPic', '', { x: 190, y: 120, w: 200, h: 200, sample: FISH }),
  effect('m_ani_OpenBox', '', { x: 290, y: 220, hidden: true }),
  txt('m_txt_Desc', '', {
    x: 44,
    y: 326,
    w: 492,
    h: 56,
    look: 'note',
    text: 'center',
    wrap: true,
    sample: '在月光下才会浮出水面的巨鲸，可以换取稀有道具。',
  }),
  txt('m_txt_HaveNum', '', { x: 44, y: 398, w: 492, look: 'note', text: 'center', sample: '拥有：12' }),
  // The card of a fish covers this one.
  img('', 'paper', { x: 24, y: 436, w: 532, h: 150 }),
  txt('', '宝箱和里面的奖励，\n都会收进背包。', {
    x: 44,
    y: 476,
    w: 492,
    h: 70,
    text: 'center',
    surface: 'paper',
  }),
  btn('m_btn_Open', '按钮', { x: 190, y: 690, hidden: true, sample: '打开' }),
  btn('m_btn_Fish', '继续垂钓', { x: 190, y: 690 }),
  box(
    'm_grp_FishInfo',
    { x: 24, y: 436, w: 532, h: 236, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 532, h: 150 }),
    line('m_div_FishType', 16, '<span color="#775E41">类型：大鱼</span>'),
    line('m_div_MaxFish', 56, '<span color="#775E41">全服最大：12.86T（长名字的守望者）</span>'),
    line('m_div_MyMaxFish', 96, '<span color="#775E41">个人最大：12.86T（银月）</span>'),
    record('m_img_MaxFish', 52),
    record('m_img_MyMaxFish', 92),
    img('m_img_FishWeight', 'ui_comm2/ti_c5.png', { x: 146, y: 168, w: 240, h: 52 }),
    txt('m_txt_FishWeight', '', {
      x: 146,
      y: 168,
      w: 240,
      h: 50,
      look: 'head',
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
      sample: '重量：12.86T',
    }),
    img('m_img_TopRank', 'ui_comm2/rank_ico1.png', { x: 88, y: 162, w: 54, h: 60 }),
  ),
  close(),
);

export const fishing = [catchDialog, rankRow, rank, fishery, hub];
