/*
 * Declares the screens for changing equipment, breaking a crystal through, and passing equipment
 * on by inheritance, plus the two rows their lists show. Everything here is built once, while the
 * module loads, so the helpers and shared constants have to stand above the layouts that call
 * them. A dialog reaches its row by the row's view name only, as a string, and the exported array
 * carries both. Where a screen has several states, such as needing a level or being at the highest
 * one, their parts are declared in the same place with all but one hidden, and code elsewhere has
 * to switch them as a set.
 */
import { candidates, facts, FILL, ROW, worn, wornStamp } from '../../kit/choosing';
import { behind, ani, btn, check, img, item, tapArea, txt } from '../../kit/controls';
import { box, hbox, list, row, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { crystalOnStage, onStage, stage } from '../../kit/stage';
import { close, dialog, page, title, view } from '../../kit/templates';
import { ownedOf } from '../../kit/upgrade';

/**
 * Puts the anchor of an animation at its own middle, so that its x and y name the centre. The
 * scaled ones rely on this: they grow evenly around that point instead of away from a corner.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/**
 * Example facts of one piece, passed on by details() to each place that lists a piece. The spans
 * carry their own colours, and the br tags make three lines of it, which the heights given to
 * details() have to hold.
 */
const PIECE =
  '<span color="#ce7200">炽月长剑</span>　<span color="#52A716">评分：12850</span><br>' +
  '攻击：<span color="#360a0a">12850</span><br>命中：<span color="#360a0a">1640</span><br>' +
  '暴击：<span color="#360a0a">980</span><br><span color="#ff0000">攻击加成：</span>12.5%';

/**
 * Fixes the example text, the leading and the surface, so the current piece, the candidates and
 * the inheritance bag show their facts alike. Only the member and the height differ: 160, 170 and
 * 142.
 */
const details = (member: string, h: number): Piece =>
  facts(member, h, PIECE, { props: { leading: 5, surface: 'facts' } });

/**
 * The piece now worn stands above the candidates for its place. 'EquipChooseItem' has to stay the
 * same as the name of the view below, since nothing else ties the two together. The title has no
 * fixed words, only a sample, so it has to be set when the dialog is used.
 */
const choose = dialog(
  'EquipChoose',
  { h: 900 },
  title('m_txt_Title', '', { sample: '更换装备' }),
  worn(details('m_div_CurPro', 160), wornStamp()),
  // The tutorial points at its first row, and knows that only by its place in the high dialog.
  candidates('EquipChooseItem', 44, 589, { keepsHeight: true }),
  close(),
);

/**
 * The tap area is larger than the button and shares its middle: 390 + 124 / 2 and 372 + 160 / 2
 * are both 452, so move the two together. The checkbox lies over the button as well and starts
 * hidden; whoever shows it should hide the button. Its scale of 1.5 makes the 40 wide box 60 wide.
 */
const chooseRow = view(
  'EquipChooseItem',
  { w: ROW, h: 205, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: ROW, h: 205, props: FILL }),
  item('m_item_Icon', { x: 18, y: 14 }),
  details('m_div_Info', 170),
  btn('m_btn_Choose', '穿戴', { role: 'go', x: 390, y: 48, w: 124 }),
  tapArea('m_img_Choose', 'Choose', { x: 372, y: 8, w: 160, h: 140 }),
  check('m_ckb_Choose', '', {
    x: 438,
    y: 48,
    w: 40,
    h: 40,
    hidden: true,
    props: { scaleX: 1.5, scaleY: 1.5 },
  }),
);

/**
 * All but the empty notice sits in m_grp_Info, so hiding that one group and showing m_txt_Empty is
 * enough when there is nothing to show. Places inside the group count from its corner, which makes
 * 304, half of 608, the middle for the stage, the crystal, its animation and the name plate (162 +
 * 284 / 2). m_txt_NeedLv and m_txt_Max share the line at 654, so only one of them may be visible.
 */
const crystal = page(
  'EquipBreak',
  { pad: 0 },
  box(
    'm_grp_Info',
    { x: 16, y: 236, w: 608, h: 794 },
    img('', 'well', { x: 0, y: 0, w: 608, h: 400 }),
    ...stage(304, 330),
    img('', 'plate', { x: 162, y: 12, w: 284 }),
    box(
      '',
      { x: 0, y: 0, w: 608, h: 400, props: { mouseThrough: true } },
      crystalOnStage('m_item_Crystal', 304, 330),
      behind(
        ani('m_ani_Crystal', '', {
          x: 304,
          y: 218,
          plain: true,
          plays: true,
          light: true,
          props: { ...MIDDLE, scaleX: 2, scaleY: 2 },
        }),
      ),
    ),
    txt('m_txt_Name', '', {
      x: 162,
      y: 12,
      w: 284,
      h: 42,
      look: 'subHead',
      colour: '#ffe9ae',
      text: 'center',
      sample: '复苏结晶·五阶',
    }),
    img('', 'paper', { x: 0, y: 412, w: 608, h: 220 }),
    img('', 'paperMoon', { x: 416, y: 436 }),
    txt('m_txt_Info', '', {
      x: 32,
      y: 424,
      w: 384,
      h: 190,
      text: 'center',
      wrap: true,
      surface: 'paper',
      sample: '倒下时有12%的几率立即复活，并恢复30%的生命。\n每场战斗最多触发一次。',
    }),
    txt('m_txt_NeedLv', '', {
      x: 0,
      y: 654,
      w: 608,
      look: 'value',
      text: 'center',
      sample: '需要装备等级320',
    }),
    txt('m_txt_Max', '突破等级已达最高', {
      x: 0,
      y: 654,
      w: 608,
      look: 'value',
      text: 'center',
      hidden: true,
    }),
    btn('m_btn_Break', '突破', { x: 204, y: 714 }),
  ),
  txt('m_txt_Empty', '空空如也，干净如斯', {
    x: 16,
    y: 560,
    w: 608,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
);

/**
 * The column is centred on x 290: the glow is 200 + 180 / 2, the rune's box 240 + 100 / 2 and the
 * name 40 + 500 / 2. The animation is at 50, 50 because it counts from the corner of that 100 wide
 * box. m_txt_Max lies at 460, inside the band from 410 to 546 that m_grp_Cost takes, so the cost
 * has to be hidden when the maximum is shown.
 */
const crystalBreak = dialog(
  'EquipBreakComp',
  { h: 690 },
  title('m_txt_Title', '合成突破'),
  img('', 'glow', { x: 200, y: 40, w: 180, h: 180, props: { alpha: 0.6 } }),
  box(
    '',
    { x: 240, y: 78, w: 100, h: 100, props: { mouseThrough: true } },
    item('m_item_Rune', { x: 0, y: 0 }),
    behind(ani('m_ani_Rune', '', { x: 50, y: 50, plain: true, plays: true, light: true, props: MIDDLE })),
  ),
  txt('m_txt_Name', '', {
    x: 40,
    y: 192,
    w: 500,
    look: 'head',
    colour: '#ffe9ae',
    text: 'center',
    sample: '复苏结晶·六阶',
  }),
  img('', 'paper', { x: 20, y: 238, w: 540, h: 160 }),
  txt('', '结晶说明：', { x: 44, y: 250, look: 'value', surface: 'paper' }),
  txt('m_txt_Info', '', {
    x: 44,
    y: 284,
    w: 492,
    h: 100,
    look: 'note',
    wrap: true,
    surface: 'paper',
    props: { valign: 'top' },
    sample: '倒下时有14%的几率立即复活，并恢复35%的生命。每场战斗最多触发一次。',
  }),
  box(
    'm_grp_Cost',
    { x: 40, y: 410, w: 500, h: 136 },
    txt('', '突破消耗：', { x: 60, y: 36, w: 130, look: 'subHead', text: 'right' }),
    item('m_item_Cost', { name: 'Cost', x: 200, y: 4, props: { mouseEnabled: true } }),
  ),
  txt('m_txt_Max', '突破等级已达最高', {
    x: 40,
    y: 460,
    w: 500,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
  btn('m_btn_Break', '突破', { x: 190, y: 580 }),
  close(),
);

/** One side of the step from a piece of equipment to the next. */
const side = (member: string, middle: number, pieces: Piece[]): Piece =>
  box(
    member,
    { x: 320 + middle - 140, y: 492, w: 280, h: 276, surface: 'paper', props: { centerX: middle } },
    ...pieces,
  );

/** Beside the cell of each piece. */
const beside = { x: 114, w: 130 } as const;
/**
 * One value is placed in both sides, so anything that changed it in place for one side would
 * change the other too.
 */
const evaluation = txt('', '评分：', { x: 114, y: 44, h: 32 });
/**
 * Shares y and h with the caption above, which keeps the two on one line, 62 to the right of the
 * caption's start. The next side spreads it and then sets its own look, which wins because it
 * comes last.
 */
const score = { x: 176, y: 44, w: 100, h: 32, look: 'value', sample: '12850' } as const;
/** How far the middle of that cell is from the middle of its side. */
const CELL_AT = -82;

/**
 * side() centres each half around the page's middle at 320: for -150 it starts at 320 - 150 - 140
 * = 30 and ends at 310, for 150 it runs from 330 to 610, and the upright line stands between them
 * at 319. The two cells are placed on the page and not in the sides, so their centerX adds both
 * offsets: -150 - 82 = -232 puts the current one around 88. Moving a side means moving its cell
 * too. Upgrade and inherit share one place, and the limit and maximum texts overlap the button and
 * the cost, so these have to be switched together.
 */
const inherit = page(
  'EquipInherit',
  { pad: 0, menu: false },
  img('', 'well', { x: 16, y: 104, w: 608, h: 362 }),
  ...stage(320, 424),
  onStage('m_img_Piece', '', 320, 430, [180, 180], 'ui_item/piece_111022.png'),
  img('', 'plate', { x: 160, y: 116, w: 320 }),
  img('', 'paper', { x: 16, y: 478, w: 608, h: 300 }),
  img('', 'lineDown', { x: 319, y: 588, w: 2, h: 170 }),
  img('', 'night', { x: 16, y: 790, w: 608, h: 140 }),
  txt('m_txt_Name', '', {
    x: 160,
    y: 116,
    w: 320,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    sample: '传承·炽月长剑',
  }),
  item('m_item_Cur', { x: 46, y: 494, scale: 0.84, props: { centerX: -150 + CELL_AT } }),
  ani('m_ani_cur', 'ue/ue3.atlas', {
    x: 320,
    y: 318,
    plays: true,
    light: true,
    hidden: true,
    props: { ...MIDDLE, scaleX: 1.5, scaleY: 1.5 },
  }),
  item('m_item_Next', { x: 346, y: 494, scale: 0.84, props: { centerX: 150 + CELL_AT } }),
  side('m_grp_Cur', -150, [
    img('m_img_Arrow', 'arrow', { x: 270, y: 22, w: 40, h: 44 }),
    txt('m_txt_CurLv', '', { ...beside, y: 6, look: 'subHead', sample: 'Lv310' }),
    evaluation,
    txt('m_txt_CurEva', '', score),
    vbox('m_grp_CurProp', { x: 24, y: 104, w: 250, gap: 18 }),
  ]),
  side('m_grp_Next', 150, [
    txt('m_txt_NextLv', '', { ...beside, y: 6, look: 'subHead', sample: 'Lv320' }),
    evaluation,
    txt('m_txt_NextEva', '', { ...score, look: 'good' }),
    box('m_grp_NextProp', { x: 24, y: 104, w: 250, h: 164 }),
  ]),
  box(
    'm_grp_Cost',
    { x: 36, y: 800, w: 568, h: 120, surface: 'night' },
    txt('', '本次传承消耗', { x: 0, y: 0, w: 568, look: 'note', text: 'center' }),
    row(
      { x: 0, y: 36, w: 568, h: 76, gap: 10, along: 'center' },
      item('m_item_Cost', { scale: 0.76 }),
      hbox(
        '',
        { h: 36, gap: 2 },
        txt('m_txt_CostName', '', { sample: '传承精华：' }),
        ownedOf('m_txt_AllNum', 'm_txt_NeedNum', { look: 'subHead' }),
      ),
    ),
  ),
  txt('m_txt_Limit', '角色100级可继续升级', {
    x: 16,
    y: 1000,
    w: 608,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
  txt('m_txt_Max', '传承等级已达最大', {
    x: 16,
    y: 842,
    w: 608,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
  btn('m_btn_Upgrade', '升级', { x: 220, y: 980 }),
  btn('m_btn_Inherit', '传承', { x: 220, y: 980, hidden: true }),
);

/**
 * The three buttons lie on the same spot, and index > 0 hides all but the first, so a row starts
 * with upgrade alone. Whoever shows another has to hide that one. The paper covers the top 176 of
 * the view's 270, the same height that the bag's list gives to a cell.
 */
const inheritRow = view(
  'InheritEquipBagItem',
  { w: 550, h: 270, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 550, h: 176 }),
  item('m_item_Icon', { x: 18, y: 20 }),
  details('m_div_Info', 142),
  ...(
    [
      ['m_btn_Upgrade', '升级', 'miniGo'],
      ['m_btn_Compose', '传承', 'miniGo'],
      ['m_btn_Decompose', '推荐分解', 'mini'],
    ] as const
  ).map(([member, label, role], index) => btn(member, label, { role, x: 420, y: 104, hidden: index > 0 })),
);

/**
 * The padding of 17 and 25 at the sides leaves 600 - 42 = 558, which is the width of the list, so
 * change them together. The list grows into the height that the title and the note leave free. The
 * empty notice has its own place over the list and starts hidden.
 */
const inheritBag = dialog(
  'InheritEquipBag',
  { w: 600, h: 900, gap: 12, pad: [62, 17, 28, 25] },
  title('m_txt_Title', '传承背包'),
  list('m_list_Equip', 'InheritEquipBagItem', { cell: [550, 176], w: 558, grow: 1 }),
  txt('m_txt_Empty', '空空如也，干净如斯', {
    x: 0,
    y: 400,
    w: 580,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
  txt('', '传承装备分解后100%返还合成所需要的传承精华', {
    look: 'note',
    w: 520,
    h: 30,
    text: 'center',
    wrap: true,
  }),
  close(),
);

/**
 * Both row views have to stay in this array beside their dialogs, which know them by name only. A
 * layout that is declared above but not added here does not leave the module.
 */
export const equipment = [choose, chooseRow, crystal, crystalBreak, inherit, inheritRow, inheritBag];
