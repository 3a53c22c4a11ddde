/*
 * Declares the four dialogs for melting equipment down, melting it by quality, selling it, and
 * choosing the pieces. The quality table feeds two row builders, which put the quality's number
 * into their member names, so code that fills a dialog can go from a number straight to its text,
 * button or checkbox. The nine places are worked out once as pairs of cell and animation, and are
 * flattened into the first dialog.
 */
import { ROW } from '../../kit/choosing';
import { ani, btn, check, img, item, txt } from '../../kit/controls';
import { card, col, panel, row, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { close, dialog, title } from '../../kit/templates';

/** Qualities of equipment by their number, in their colours. */
const QUALITIES = {
  1: ['白色', '#ffffff'],
  2: ['绿色', '#99ff82'],
  3: ['蓝色', '#4ddbff'],
  4: ['紫色', '#ff8dff'],
  5: ['橙色', '#fffc69'],
} as const;

/**
 * The numbers 1 to 5 themselves, taken from the keys of the table. The arrays that feed the row
 * builders need their "as const" for this: a plain number[] would not be accepted.
 */
type Quality = keyof typeof QUALITIES;

/**
 * Shared by the single and the batch dialog, where the same choice is offered and starts ticked in
 * both.
 */
const RETAIN = '保留未开启职业最高评分装备';

/** Nine places in three rows, with the level under each. */
const places = Array.from({ length: 9 }, (_, place) => {
  // The remainder gives the column and the whole part of the division the row. Place 4 is column 1
  // of row 1, so x = 46 + 174 = 220 and y = 18 + 134 = 152.
  const [x, y] = [46 + (place % 3) * 174, 18 + Math.floor(place / 3) * 134];
  // Adding 20 and 62 moves a place from the well's corner to the dialog's. The animation lies 50
  // further both ways and is anchored at its middle: for place 4 the cell is at 240, 214 and the
  // animation at 290, 264.
  return [
    item(`m_item_Equip${place}`, { x: 20 + x, y: 62 + y }),
    ani(`m_ani_Smelt${place}`, 'ue/ue149.atlas', {
      x: 70 + x,
      y: 112 + y,
      light: true,
      hidden: true,
      props: { anchorX: 0.5, anchorY: 0.5 },
    }),
  ];
});

/**
 * The count grows, which pushes the button to the right end and lines the buttons up over all five
 * rows.
 */
const batchRow = (quality: Quality): Piece => {
  // For quality 3 this gives '蓝色' and its blue, and the caption becomes '蓝色装备'.
  const [word, colour] = QUALITIES[quality];
  return row(
    { h: 66, gap: 12, pad: [0, 8, 0, 12] },
    txt('', `${word}装备`, { look: 'subHead', colour, w: 140 }),
    txt(`m_txt_Num${quality}`, '', { look: 'value', grow: 1, sample: 'X128' }),
    btn(`m_btn_Smelt${quality}`, '熔炼', { name: '', role: 'smallDanger' }),
  );
};

/**
 * The caption is split into three texts so that only the quality word takes the colour, and the
 * gap of 0 lets them read as one sentence. m_txt_Num is numbered as in batchRow, which does not
 * clash because each builder serves a different dialog.
 */
const saleRow = (quality: Quality): Piece => {
  // For quality 5 the row reads '选择未锁橙色装备', with '橙色' in its own colour.
  const [word, colour] = QUALITIES[quality];
  return row(
    { h: 52, gap: 0 },
    check(`m_ckb_Choose${quality}`, '', { w: 52 }),
    txt('', '选择未锁'),
    txt('', word, { colour }),
    txt('', '装备'),
    txt(`m_txt_Num${quality}`, '', { look: 'value', grow: 1, text: 'right', sample: '128件' }),
  );
};

/**
 * Batch melting lists the qualities from 1 up, selling from 5 down; the members follow the quality
 * and not the position, so either order can change freely. The row below the line in the sale
 * dialog picks by level instead, and therefore has members of its own. In the last dialog
 * m_grp_Equip starts empty inside a panel 8 wider than its rows.
 */
export const smelting = [
  dialog(
    'EquipSmelt',
    { h: 700, gap: 12 },
    title('m_txt_Title', '熔炼'),
    img('', 'well', { x: 20, y: 62, w: 540, h: 424 }),
    ...places.flat(),
    col(
      { x: 20, y: 500, w: 540, gap: 8, across: 'center' },
      check('m_ckb_Retain', RETAIN, { on: true }),
      txt('', '※系统自动筛选装备进入熔炉中', { look: 'small' }),
    ),
    btn('', '批量熔炼', { name: 'Batch', role: 'second', x: 68, bottom: 31 }),
    btn('', '熔炼', { name: 'Melting', x: 312, bottom: 31 }),
    btn('', '', { name: 'Help', skin: 'help', x: 20, y: 12, w: 46, h: 46 }),
    close(),
  ),

  dialog(
    'EquipBatchSmelt',
    { gap: 12 },
    title('m_txt_Title', '批量熔炼'),
    check('m_ckb_Retain', RETAIN, { on: true, order: 1 }),
    card('well', { w: 532, gap: 4, pad: 14 }, ...([1, 2, 3, 4, 5] as const).map(batchRow)),
    close(),
    btn('', '', { name: 'Help', skin: 'help', x: 20, y: 12, w: 46, h: 46 }),
  ),

  dialog(
    'EquipSale',
    { gap: 16 },
    title('m_txt_Title', '装备出售'),
    btn('m_btn_Info', '', { name: '', skin: 'help', x: 20, y: 12, w: 46, h: 46 }),
    card(
      'night',
      { w: 532, gap: 2 },
      ...([5, 4, 3, 2, 1] as const).map(saleRow),
      img('', 'lineAcross', { h: 2 }),
      row(
        { h: 56, gap: 0 },
        check('m_ckb_Low', '', { w: 52 }),
        txt('', '选择未锁低于人物等级30级的装备', { look: 'note' }),
        txt('m_txt_NumLow', '', { look: 'value', grow: 1, text: 'right', sample: '36件' }),
      ),
    ),
    btn('', '批量出售', { name: 'Sale', role: 'danger' }),
    close(),
  ),

  dialog(
    'SmeltChoose',
    { h: 900, gap: 14, pad: [62, 16, 31, 24] },
    title('m_txt_Title', '选择装备'),
    panel('m_pan_Equip', { w: ROW + 8, grow: 1 }, vbox('m_grp_Equip', { x: 0, y: 0, w: ROW, gap: 10 })),
    txt('m_txt_Num', '', { look: 'value', w: 300, text: 'center', sample: '6/9' }),
    btn('', '确定', { name: 'sure' }),
    close(),
  ),
];
