/*
 * Builds the layouts around affixes: two pages for editing and breaking them, the cells and rows
 * these use, and dialogs for sets and for raising the limit. Both pages take their size from
 * ARMS_PAGE and their grid from cells, so the same 'AffixItem' serves either. ARMS_PAGE and
 * chosenAffixes are exported because the arms page has to match them in size and look. Views refer
 * to each other by name, so a renamed view must be renamed where it is listed or nested.
 */
import { bar, btn, check, img, item, rich, tapArea, txt } from '../../kit/controls';
import { box, carrying, hbox, list, panel, pile, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { icons, oneOf } from '../../kit/samples';
import { close, dialog, title, view } from '../../kit/templates';

/** Pages below the tabs of the devil arms; the list of arms lies over their upper edge. */
export const ARMS_PAGE = { w: 640, h: 954 } as const;

/**
 * For a notice that starts hidden and is shown when a list has nothing in it. The const assertion
 * keeps 'center' a literal, which a plain object would widen to string.
 */
const EMPTY = { look: 'subHead', text: 'center', hidden: true } as const;

/** Names of affixes in the colours of their quality. */
export const AFFIX_NAMES =
  '<span color="#ff8f96">炽焰之心　</span><span color="#ffc27a">月影　</span><span color="#d6a4ff">寒霜之握　</span>' +
  '<span color="#8fd0ff">疾风　</span><span color="#a6ee8a">坚韧</span>';

/** A band in which the screen centres the names of the chosen affixes. */
export const chosenAffixes = (group: string, y: number): Piece =>
  panel(
    'm_pan_Affix',
    { x: 95, y, w: 450, h: 100, flow: 'free' },
    box(
      group,
      { x: 0, y: 32, w: 450, h: 36 },
      rich('m_div_Affix', { x: 0, y: 0, w: 450, h: 36, text: 'center', sample: AFFIX_NAMES }),
    ),
  );

/**
 * Three cells of 160 scaled by 1.1 take 3 × 176 = 528, and two gaps of 20 make 568, which still
 * fits the width of 576. A larger scale or gap would need a new width.
 */
const cells = (y: number, h: number): Piece =>
  list('m_list_Affix', 'AffixItem', {
    x: 36,
    y,
    w: 576,
    h,
    columns: 3,
    gap: [20, 18],
    cellScale: 1.1,
  });

/**
 * The grid runs from 232 to 770 and so keeps 20 from both ends of the well, which runs from 212 to
 * 790. The preview is a picture with words on it, so it needs the mouse switched on to be tapped.
 */
const edit = view(
  'AffixEdite',
  { ...ARMS_PAGE, surface: 'night' },
  img('', 'night', { x: 16, y: 92, w: 608, h: 108 }),
  img('', 'well', { x: 16, y: 212, w: 608, h: 578 }),
  chosenAffixes('m_grp_Box', 96),
  cells(232, 538),
  txt('', '词缀使用上限：', { x: 32, y: 808, h: 36 }),
  txt('m_txt_Num', '', { x: 190, y: 808, w: 100, h: 36, look: 'value', sample: '5/8' }),
  carrying(
    img('', 'miniStill', { name: 'Preview', x: 464, y: 800, w: 160, h: 52, props: { mouseEnabled: true } }),
    txt('', '套装总览', { w: 160, h: 48, colour: '#ffffff', text: 'center' }),
  ),
  btn('', '重置', { name: 'Reset', role: 'second', x: 98, y: 872 }),
  btn('', '确定', { name: 'Sure', x: 342, y: 872 }),
);

/**
 * Pairs of box name and label. The order sets the place from left to right, and the name is used
 * both for the member, as in m_ckb_RedBox, and for the piece's own name.
 */
const QUALITIES = [
  ['RedBox', '红色'],
  ['OrangeBox', '橙色'],
  ['PurpleBox', '紫色'],
  ['BlueBox', '蓝色'],
  ['GreenBox', '绿色'],
] as const;

/**
 * The boxes start 120 apart at 32, 152, 272, 392 and 512; the last ends at 620, inside the 624
 * where the well ends, so a sixth quality would need narrower steps. The notice for an empty list
 * lies over the grid and starts hidden.
 */
const breaking = view(
  'AffixBreak',
  { ...ARMS_PAGE, surface: 'night' },
  img('', 'well', { x: 16, y: 0, w: 608, h: 676 }),
  cells(20, 636),
  ...QUALITIES.map(([name, label], place) =>
    check(`m_ckb_${name}`, label, { name, x: 32 + place * 120, y: 692, w: 108 }),
  ),
  img('', 'night', { x: 16, y: 748, w: 608, h: 100 }),
  hbox(
    '',
    { x: 36, y: 760, h: 36, gap: 6 },
    txt('', '现有', {}),
    img('', 'ui_item/item_100500.png', { w: 32, h: 32 }),
    txt('', '魔王的节操', {}),
    txt('m_txt_number', '', { look: 'value', sample: '12860' }),
  ),
  txt('', '分解可获得魔王节操', { x: 36, y: 802, h: 34 }),
  txt('m_txt_GetNum', '', { x: 246, y: 802, w: 200, h: 34, look: 'good', sample: '320' }),
  txt('m_txt_Empty', '空空如也,干净如斯', { x: 16, y: 300, w: 608, ...EMPTY }),
  btn('', '一键分解', { name: 'Resolve', role: 'danger', x: 210, y: 866, w: 220 }),
);

const NAMES = oneOf('炽焰之心', '月影', '寒霜', '疾风', '坚韧');

/**
 * The cell is split into two places for taps: the box from 0 to 40 and the touch area from 40 to
 * 160. The lock sits inside the box's square, comes later and takes the mouse itself, so while it
 * is shown a tap on it does not reach the box.
 */
const cell = view(
  'AffixItem',
  { w: 160, h: 40, surface: 'night' },
  img('', 'money', { x: 0, y: 0, w: 160, h: 40 }),
  check('m_ckb_Box', '', { x: 0, y: 0, w: 40, h: 40 }),
  img('m_img_Type', '', {
    x: 124,
    y: 3,
    w: 34,
    h: 34,
    sample: oneOf('ui_comm4/ico_cz1.png', 'ui_comm4/ico_cz2.png'),
  }),
  tapArea('m_img_Touch', 'Touch', { x: 40, y: 0, w: 120, h: 40 }),
  txt('m_txt_Name', '', {
    x: 42,
    y: 1,
    w: 82,
    h: 36,
    look: 'note',
    colour: '#ffc27a',
    text: 'center',
    props: { underline: true },
    sample: NAMES,
  }),
  img('m_img_Lock', 'ui_comm2/slot_lock.png', {
    name: 'Lock',
    x: 5,
    y: 5,
    w: 30,
    h: 30,
    hidden: true,
    props: { mouseEnabled: true },
  }),
);

/**
 * Name and value sit in a row that flows, so the value moves along with a longer name.
 */
const value = view(
  'AffixAddItem',
  { w: 170, h: 30, surface: 'night' },
  img('m_img_Bg', 'ui_comm1/s9_bg24.png', { x: 0, y: 1, w: 170, h: 28, props: { alpha: 0.5 } }),
  hbox(
    '',
    { x: 4, y: 0, h: 30, gap: 4 },
    txt('m_txt_Name', '', { look: 'small', sample: oneOf('攻击', '生命', '暴击伤害', '闪避') }),
    txt('m_txt_Value', '', { look: 'value', size: 18, sample: oneOf('+12860', '+98500', '+12.5%', '+640') }),
  ),
);

/**
 * The sets stand in a vbox inside a panel and not in a list, so each may be as tall as its own
 * text.
 */
const sets = dialog(
  'AffixCompose',
  { h: 860, pad: [62, 24, 52, 35] },
  title('m_txt_Title', '套装总览'),
  panel(
    'm_pan_Con',
    { w: 520, grow: 1 },
    vbox('m_grp_Con', { w: 510, gap: 14, sample: icons(3, 1, 0, 'AffixComposeItem') }),
  ),
  close(),
);

/**
 * The view has no height of its own. The background is tied to the top and sides but not to the
 * bottom, so it stays 190 high unless the screen sets it. That covers the usual content: 12 + 30 +
 * 20 + 45 + 20 + 54 = 181.
 */
const set = view(
  'AffixComposeItem',
  { w: 510, surface: 'night' },
  img('m_img_Bg', 'night', { x: 0, y: 0, w: 510, h: 190, props: { top: 0, left: 0, right: 0 } }),
  vbox(
    'm_grp_Box',
    { x: 10, y: 12, w: 490, gap: 20 },
    hbox(
      '',
      { h: 30, gap: 8 },
      txt('', '词缀组合', { look: 'gold' }),
      img('m_img_Type', '', { w: 23, h: 23, sample: 'ui_comm4/ico_cz1.png' }),
    ),
    box('m_grp_Affix', { w: 490, h: 45 }),
    rich('m_div_Prop', {
      w: 490,
      h: 54,
      look: 'note',
      sample: '两件：攻击加成12.5%<br>三件：每次暴击恢复2%生命',
    }),
  ),
);

/**
 * The bar and its words share one rectangle, so they must be moved together; 3/5 goes with a bar
 * at 0.6. m_txt_max takes the place of the use button and starts hidden, so at the limit the
 * screen shows the one and hides the other.
 */
const slots = dialog(
  'AffixExt',
  { h: 520 },
  title('m_txt_Title', '词缀拓展'),
  pile(
    { w: 528, h: 240, across: 'stretch' },
    img('', 'well'),
    img('', 'glow', { x: 190, y: 54, w: 200, h: 200 }),
  ),
  bar('m_bar_Num', 'progressTask', { x: 150, y: 250, w: 280, h: 28, sample: 0.6 }),
  txt('m_txt_Num', '', {
    x: 150,
    y: 250,
    w: 280,
    h: 28,
    look: 'note',
    colour: '#ffffff',
    text: 'center',
    surface: 'picture',
    sample: '3/5',
  }),
  item('m_item_Affix', { x: 230, y: 92, scale: 1.2 }),
  hbox(
    '',
    { x: 180, y: 318, h: 34, gap: 2, props: { centerX: 0 } },
    txt('', '当前词缀上限：', {}),
    txt('m_txt_Addnum', '', { look: 'value', sample: '8' }),
  ),
  txt('m_txt_Tip', '词缀上限+1', { x: 140, y: 358, w: 300, look: 'good', text: 'center' }),
  txt('m_txt_max', '已达上限', { x: 140, y: 416, w: 300, look: 'value', text: 'center', hidden: true }),
  btn('m_btn_Use', '使用', { x: 190, y: 414 }),
  close(),
);

export const affixes = [edit, breaking, cell, value, sets, set, slots];
