/*
 * Declares the screens around spirits: dialogs to replace one, to decompose them in bulk, to show
 * what a search found and to preview suit bonuses, and the treasure page where searches start.
 * Each is built as a constant and they leave together in one array. The result dialog and the
 * treasure page both get their icon and amount pairs from price, with the same keys, so the
 * members have the same names in both.
 */
import { candidates, facts, worn } from '../kit/choosing';
import { btn, img, item, rich, txt } from '../kit/controls';
import { box, card, panel, pile, radios, row, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { icons } from '../kit/samples';
import { close, dialog, page, title } from '../kit/templates';

/**
 * Preview text for the facts of the worn spirit. The first half ends in a line break, so the
 * second half starts a line of its own.
 */
const SPIRIT =
  '<span color="#ce7200">路法西之剑</span><br>攻击：<span color="#360a0a">12850</span><br>' +
  '生命：<span color="#360a0a">98640</span><br>暴击伤害：<span color="#360a0a">12.5%</span>';

/**
 * The radio labels stand in the order of the choices, with 全部, meaning all, first and four names
 * after it.
 */
const choose = dialog(
  'SpiritChoose',
  { h: 960 },
  title('m_txt_Title', '器灵替换'),
  worn(
    facts('m_div_CurPro', 160, SPIRIT),
    btn('', '卸下', { name: 'Remove', role: 'small', x: 390, y: 66, w: 124, props: { centerY: 0 } }),
  ),
  candidates('SpiritChooseItem', 90, 603),
  radios('m_radio_Change', ['全部', '路法西', '迦楼罗', '凯撒', '摩羯'], {
    x: 23,
    y: 880,
    w: 534,
    gap: 17,
    width: 'snug',
    size: 18,
  }),
  close(),
);

/**
 * The position of a quality sets its row, its ink and the number in its member names: 白色 at 0 owns
 * m_txt_Num1 and m_btn_Decompose1. Reordering therefore moves a quality to other members.
 */
const QUALITIES = ['白色', '绿色', '蓝色', '紫色', '橙色'];
/**
 * Matched to QUALITIES by position, so both arrays need the same length and order.
 */
const INKS = ['#ffffff', '#a6ee8a', '#8fd0ff', '#d6a4ff', '#ffc27a'];

/**
 * The well comes before the rows because later pieces lie above earlier ones. flatMap joins the
 * three pieces of each row into one flat run of arguments.
 */
const decompose = dialog(
  'SpiritDecompose',
  { h: 580 },
  title('m_txt_Title', '批量分解'),
  pile({ w: 528, h: 410 }, img('', 'well', { x: 26, y: 62, w: 528, h: 410 })),
  ...QUALITIES.flatMap((quality, place): Piece[] => {
    // The five rows start at 76, 154, 232, 310 and 388. The last ends at 450, inside the well,
    // which ends at 472; a sixth would run to 528, across the note at 490.
    const y = 76 + place * 78;
    return [
      txt('', `${quality}器灵`, { x: 56, y, w: 140, h: 62, look: 'subHead', colour: INKS[place] }),
      txt(`m_txt_Num${place + 1}`, '', { x: 206, y, w: 160, h: 62, look: 'value', sample: 'X128' }),
      btn(`m_btn_Decompose${place + 1}`, '分解', { name: '', role: 'smallDanger', x: 400, y }),
    ];
  }),
  txt('', '※分解器灵装备可获得器灵核心', { x: 40, y: 490, w: 500, look: 'note', text: 'center' }),
  close(),
);

/**
 * Given to price only as a sample; the picture itself is left for the screen to set.
 */
const CORE = 'ui_item/item_000511.png';

/** What a search costs, or what is left for it. */
const price = (key: string, x: number, y: number, sample: string, size = 44): Piece[] => [
  img(`m_img_${key}`, '', { x, y, w: size, h: size, sample: CORE }),
  txt(`m_txt_${key}`, '', { x: x + size + 8, y, w: 110, h: size, look: 'subHead', sample }),
];

/**
 * The box of finds is scaled by 0.89, so its 560 takes about 498 and stays within the well, and
 * cells 115 apart appear about 102 apart. Each price stands above the button it belongs to, One on
 * the left and Ten on the right.
 */
const found = dialog(
  'SpiritExploreResult',
  { h: 660 },
  title('m_txt_Title', '器灵宝库'),
  img('', 'well', { x: 20, y: 62, w: 540, h: 320 }),
  // Five cells to a row, 115 apart.
  box('m_grp_Item', {
    x: 40,
    y: 84,
    w: 560,
    h: 290,
    props: { scaleX: 0.89, scaleY: 0.89 },
    sample: icons(5, 1, 115),
  }),
  txt('', '剩余:', { x: 204, y: 396, h: 50 }),
  ...price('All', 268, 396, '1280', 50),
  txt('', '消耗:', { x: 30, y: 468, h: 44, look: 'note' }),
  ...price('One', 116, 468, '1'),
  ...price('Ten', 364, 468, '10'),
  btn('', '再探1次', { name: 'Explore1', role: 'second', x: 68, y: 526 }),
  btn('', '再探10次', { name: 'Explore10', x: 312, y: 526 }),
  close(),
);

/**
 * Preview of one suit: its name in white, then its effect in green on the next line.
 */
const SUIT =
  '<span color="#ffffff">【两件】裁决之光</span><br><span color="#a6ee8a">攻击时有10%几率额外造成120%伤害</span>';

/**
 * The pieces here carry no x or y and follow one another down the dialog. The pile has grow 1 to
 * take the height that is left. m_grp_SuitPro is declared without children.
 */
const suits = dialog(
  'SpiritPreview',
  { h: 860 },
  title('', '-套装属性-'),
  txt('', '当前套装属性', { look: 'gold' }),
  card('night', { w: 520, h: 210 }, rich('m_div_CurPro', { w: 400, grow: 1, size: 20, sample: SUIT })),
  txt('', '套装属性预览', { look: 'gold' }),
  pile(
    { w: 520, grow: 1, across: 'stretch' },
    img('', 'well'),
    row(
      { pad: [16, 8, 16, 30], across: 'stretch' },
      panel('m_pan_SuitPro', { grow: 1 }, vbox('m_grp_SuitPro', { w: 460, gap: 12 })),
    ),
  ),
  btn('', '确定', { name: 'sure' }),
);

/** Two rings of finds around the middle of the showcase. */
const SHOWN_FINDS = 12;

/**
 * The finds fill four columns and three rows, 144 apart: place 7 lands at x 432, y 144. In price
 * the text starts 8 after the icon, so All at 290 with size 50 has its amount at 348. The text
 * 观看视频 repeats the rectangle of the Watch button to lie over it; move them together.
 */
const treasure = page(
  'SpiritTreasure',
  { pad: 0, menu: false },
  txt('', '寻宝可获得各种器灵和装备强化道具', {
    x: 40,
    y: 104,
    w: 560,
    h: 36,
    look: 'subHead',
    text: 'center',
    wrap: true,
  }),
  img('', 'well', { x: 16, y: 152, w: 608, h: 466 }),
  box(
    'm_grp_Item',
    { x: 53, y: 180, w: 534, h: 410 },
    ...Array.from({ length: SHOWN_FINDS }, (_, place) =>
      item('', { x: (place % 4) * 144, y: Math.floor(place / 4) * 144 }),
    ),
  ),
  txt('', '剩余:', { x: 224, y: 634, h: 50 }),
  ...price('All', 290, 634, '1280', 50),
  btn('m_btn_Explore1', '探宝1次', { role: 'second', x: 98, y: 756 }),
  txt('', '消耗:', { x: 40, y: 702, h: 44, look: 'note' }),
  ...price('One', 146, 702, '1'),
  btn('m_btn_Explore10', '探宝10次', { x: 342, y: 756 }),
  ...price('Ten', 390, 702, '10'),
  box(
    'm_grp_Video',
    { x: 16, y: 870, w: 608, h: 170, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 608, h: 170 }),
    txt('', '看完视频，获得器灵核心*10', { x: 24, y: 32, w: 380, h: 36, look: 'subHead', size: 22 }),
    btn('', '', { name: 'Watch', role: 'small', x: 410, y: 54, w: 174 }),
    txt('', '观看视频', {
      x: 410,
      y: 54,
      w: 174,
      h: 56,
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
    }),
    txt('m_txt_Video', '', { x: 24, y: 86, w: 380, h: 36, look: 'note', sample: '今日剩余次数：3/5' }),
  ),
);

/**
 * A screen declared above leaves this module only through this array.
 */
export const spirits = [choose, decompose, found, suits, treasure];
