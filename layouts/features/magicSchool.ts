/*
 * Builds the layouts of a school page and of a dialog in which an item is used on one of four
 * jobs. Plain functions turn an index into coordinates, member names and picture paths, and the
 * page and dialog take in their results with spreads. The page's books, chart and drawing sprites
 * share one centre point, while the dialog's job cards follow a grid of two columns. The views are
 * constants, built once when the module loads, so the helpers must be defined above them.
 */
import { behind, effect, bar, btn, control, img, item, rich, txt } from '../kit/controls';
import { box, hbox, pile } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { portrait } from '../kit/portrait';
import { close, dialog, page, title } from '../kit/templates';

/**
 * The order matters: an index here fixes a book's corner, its picture number, its effect and its
 * line in the level column. The count is tied to the 72 degree step in corner, since a sixth entry
 * would get angle 270, the same direction as the first one's -90, and would cover it.
 */
const BOOKS = ['力量', '体魄', '防御', '幸运', '技巧'];

/** The five books stand around the pentagon of their levels. */
const CENTRE = { x: 396, y: 512 };
/**
 * Edge of a book's square picture. Half of it is taken off both coordinates, so that the picture's
 * middle and not its top left corner falls on the pentagon's corner.
 */
const BOOK = 80;

/**
 * Turns a place from 0 to 4 into a point on a circle around CENTRE, clockwise from the top,
 * because y grows downwards on the screen.
 */
const corner = (place: number, radius: number): { x: number; y: number } => {
  // Without the -90 the first corner would point to the right instead of up.
  const angle = ((place * 72 - 90) * Math.PI) / 180;
  // With radius 165, place 0 gives (396, 347) and place 1, at -18 degrees, gives about (553, 461).
  return { x: CENTRE.x + radius * Math.cos(angle), y: CENTRE.y + radius * Math.sin(angle) };
};

/**
 * One book with its caption and its effect. Places count from 0 but member names and pictures
 * count from 1, and the atlas number starts at 83: place 4 gives m_img_Book5 and ue87.
 */
const book = (place: number): Piece => {
  // The chart reaches 95 from the centre, so at 165 the inner edge of the top book, 125 away,
  // stays clear of it.
  const { x, y } = corner(place, 165);
  // Each book's box covers the same 640 by 760 area, which lets the children use page coordinates.
  // The boxes therefore lie over each other, and without mouseThrough the last would keep taps
  // from the books beneath. Only the first book's effect starts visible.
  return box(
    '',
    { x: 0, y: 0, w: 640, h: 760, props: { mouseThrough: true } },
    img(`m_img_Book${place + 1}`, `ui_grow/mag_book_${place + 1}.png`, {
      x: x - BOOK / 2,
      y: y - BOOK / 2,
      w: BOOK,
      h: BOOK,
      props: { mouseEnabled: true },
    }),
    txt('', BOOKS[place], { x: x - BOOK / 2, y: y + BOOK / 2 - 2, w: BOOK, look: 'small', text: 'center' }),
    behind(
      effect(`m_ani_Book${place + 1}`, `ue/ue${83 + place}.atlas`, { x, y, plays: true, hidden: place > 0 }),
    ),
  );
};

/** Several values below each other, beside their captions. */
const column = (
  captions: readonly string[],
  member: string,
  sample: string,
  { x, y, w, gap }: { x: number; y: number; w: number; gap: number },
): Piece[] => {
  // Captions and values are two multi-line texts, not pairs of texts. They line up only because
  // both take size, leading, height and top alignment from here. Five captions with a gap of 16
  // give a height of 5 * 44 = 220.
  const lines = { y, h: captions.length * (28 + gap), size: 20, props: { leading: gap, valign: 'top' } };
  // The value text needs one line for each caption, in the same order, as a missing line would
  // move the later values up beside the wrong words. Captions are 56 wide and values start 64 to
  // the right, which leaves 8 between them.
  return [
    txt('', captions.join('\n'), { ...lines, x, w: 56, look: 'note' }),
    txt(member, '', { ...lines, x: x + 64, w, look: 'value', sample }),
  ];
};

/**
 * The chart picture is 190 square and shifted by 95, so its middle is CENTRE, where both sprites
 * have their origin too. Moving CENTRE carries chart, sprites and books along, but not the well
 * behind them or the level column, which have their own numbers.
 */
const school = page(
  'MagicSchool',
  { menu: false, pad: 0, ground: 'magister_bg' },
  img('', 'well', { x: 16, y: 290, w: 608, h: 432 }),
  img('', 'ui_grow/mag_chart.png', { x: CENTRE.x - 95, y: CENTRE.y - 95, w: 190, h: 190 }),
  // White that is added to the chart's gold shines.
  control('Sprite', 'm_spr_Graph', { ...CENTRE, props: { alpha: 0.5, blendMode: 'lighter' } }, {}, [0, 0]),
  control('Sprite', 'm_spr_Line', { ...CENTRE, props: { mouseEnabled: true } }, {}, [0, 0]),
  ...BOOKS.map((_, place) => book(place)),
  txt('', '魔法学院', { x: 28, y: 236, h: 40, look: 'head', surface: 'picture' }),
  txt('m_txt_MagicLv', '', {
    x: 146,
    y: 236,
    w: 100,
    h: 40,
    look: 'gold',
    surface: 'picture',
    sample: '86级',
  }),
  ...column(BOOKS, 'm_txt_BookLv', 'Lv.86\nLv.72\nLv.64\nLv.120\nLv.38', { x: 38, y: 400, gap: 16, w: 90 }),
  img('', 'paper', { x: 16, y: 734, w: 608, h: 250 }),
  pile(
    { surface: 'paper' },
    ...column(['攻击', '生命', '物防', '法防'], 'm_txt_PropLeft', '12.34%\n8.6%\n15%\n9.25%', {
      x: 70,
      y: 752,
      gap: 10,
      w: 150,
    }),
    ...column(['命中', '暴击', '闪避', '抗暴'], 'm_txt_PropRight', '6.4%\n12%\n3.75%\n8%', {
      x: 350,
      y: 752,
      gap: 10,
      w: 150,
    }),
  ),
  txt('m_txt_Exp', '', {
    x: 256,
    y: 228,
    w: 360,
    h: 28,
    size: 18,
    text: 'right',
    surface: 'picture',
    sample: 'Exp:12865400/25000000',
  }),
  bar('m_bar_Exp', 'progressTask', { x: 256, y: 258, w: 360, h: 20, sample: 0.52 }),
  img('', 'lineAcross', { x: 60, y: 888, w: 520 }),
  rich('m_div_Prop', {
    x: 80,
    y: 900,
    w: 480,
    h: 64,
    size: 20,
    text: 'center',
    surface: 'paper',
    sample: '下一级：攻击加成+0.25%<br/>暴击加成+0.1%',
  }),
  btn('m_btn_Reset', '重置', { role: 'second', x: 96, y: 1036 }),
  btn('m_btn_Study', '研究', { x: 344, y: 1036 }),
  txt('m_txt_Cost', '', {
    x: 324,
    y: 996,
    w: 240,
    h: 34,
    look: 'value',
    text: 'center',
    surface: 'picture',
    sample: '消耗魔灵：12',
  }),
  hbox(
    '',
    { x: 36, y: 306, h: 42, gap: 10 },
    txt('m_txt_Point', '', { look: 'subHead', sample: '魔灵：36/480' }),
    btn('m_btn_Add', '', { skin: 'plus' }),
  ),
);

/**
 * One job card. The place goes into every member name and must stay within 0 to 3, as the sample
 * job names have four entries.
 */
const hero = (place: number): Piece => {
  // Two cards to a row: the remainder picks the column and the halved place the row. Steps of 270
  // and 156 leave gaps of 8 and 10 around cards of 262 by 146, so place 3 lands at (294, 392).
  const [x, y] = [24 + (place % 2) * 270, 236 + Math.floor(place / 2) * 156];
  // The chosen frame reaches 3 beyond the card on each side, hence 268 by 152, and starts visible
  // on the first card only.
  return box(
    `m_grp_Hero${place}`,
    { name: `Hero${place}`, x, y, w: 262, h: 146, surface: 'paper', props: { mouseEnabled: true } },
    img('', 'paper', { x: 0, y: 0, w: 262, h: 146 }),
    img(`m_img_Select${place}`, 'heroSlotChosen', {
      x: -3,
      y: -3,
      w: 268,
      h: 152,
      hidden: place > 0,
      props: { sizeGrid: '24,24,24,24' },
    }),
    portrait(`m_img_Hero${place}`, 80, { x: 14, y: 16, sample: `ui_hero/r_head_${place + 1}.png` }),
    txt(`m_txt_Job${place}`, '', {
      x: 106,
      y: 18,
      w: 146,
      look: 'subHead',
      sample: ['剑士', '法师', '射手', '骑士'][place],
    }),
    txt(`m_txt_Use${place}`, '', { x: 106, y: 56, w: 146, look: 'note', sample: '已使用12颗' }),
    txt('', '剩余魔灵：', { x: 16, y: 102, h: 30, look: 'note' }),
    txt(`m_txt_Point${place}`, '', { x: 122, y: 102, w: 132, h: 30, look: 'value', sample: '36/480' }),
  );
};

/**
 * The second row of cards ends at 392 + 146 = 538, just above the cost row at 552. A taller card
 * or a third row would run into that row and the button.
 */
const stone = dialog(
  'MagicStone',
  { pad: 0, h: 700 },
  title('m_txt_Title', '贤者之石'),
  img('', 'well', { x: 24, y: 62, w: 532, h: 162 }),
  item('m_item_Stone', { name: 'Stone', x: 48, y: 92 }),
  txt('m_txt_ItemName', '', { x: 176, y: 84, w: 360, look: 'head', sample: '贤者之石' }),
  txt('', '使用之后可以增加单个职业的10点魔灵点数', {
    x: 176,
    y: 126,
    w: 360,
    h: 64,
    look: 'note',
    wrap: true,
  }),
  ...[0, 1, 2, 3].map(hero),
  hbox(
    '',
    { x: 170, y: 552, h: 36, gap: 8, props: { centerX: 0 } },
    txt('', '消耗：', { look: 'note' }),
    img('m_img_Need', '', { w: 36, h: 36, sample: 'ui_item/item_000511.png' }),
    txt('m_txt_Name', '', { sample: '贤者之石' }),
    txt('m_txt_Num', '', { look: 'value', sample: '12/1' }),
  ),
  btn('m_btn_Use', '使用', { x: 190, y: 598 }),
  close(),
);

export const magicSchool = [school, stone];
