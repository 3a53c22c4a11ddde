/*
 * Builds the layouts of a tower climb: the main page with three floors, the view of one floor, a
 * dialog for drawing treasures and a dialog for what was drawn. The main page nests the floor view
 * three times by its name 'TowerItem', so the floors share one design and differ by what is filled
 * in. Both dialogs show their rewards in a grid of 'ItemIcon' with equal settings. The small
 * helpers way and times keep repeated pieces alike.
 */
import { shining } from '../../kit/activity';
import { ani, btn, coin, img, nested, springy, txt } from '../../kit/controls';
import { box, carrying, col, hbox, list, pile, row } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { icons, oneOf, shown } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

/**
 * Anchors a picture at its centre, so x and y name its middle and scaling grows it evenly to all
 * sides. For the boss that is x 115, half of the floor's 230.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * The round ways are plain pictures and not buttons, so the mouse is switched on for them by
 * property.
 */
const TAPS = { mouseEnabled: true };
/**
 * One icon for strength, used in the top row, in the cost of a fight and in the cost of a draw, so
 * that the three agree.
 */
const STRENGTH = 'ui_limit/to_strength.png';

/** A round picture that leads away from the tower, with a word of the screen below it where there is one. */
const way = (name: string, skin: Parameters<typeof img>[1], y: number): Piece =>
  img(`m_img_${name}`, skin, { name, x: 540, y, w: 80, h: 80, props: TAPS });

/**
 * The floors climb from Boss0 at the lower left over Boss1 at the right to Boss2 at the upper
 * left. The size given to each must match the 230 by 256 of 'TowerItem'. Boss1 ends at 290 + 230 =
 * 520, which keeps it 20 clear of the round ways at 540. m_grp_Cost and m_txt_Pass share the strip
 * above the fight button; the text starts hidden, so showing it means hiding the cost.
 * m_grp_Reward has no x and is held in the middle by centerX, whatever number of rewards it gets.
 */
const towerMain = page(
  'TowerMain',
  { menu: false, pad: 0 },
  img('', 'ui_limit/to_ground.png', { x: 16, y: 166, w: 608, h: 606 }),
  img('', 'glow', { x: 18, y: 500, w: 270, h: 270, props: { alpha: 0.4 } }),
  nested('m_item_Boss0', 'TowerItem', { x: 38, y: 506, size: [230, 256] }),
  nested('m_item_Boss1', 'TowerItem', { x: 290, y: 376, size: [230, 256] }),
  nested('m_item_Boss2', 'TowerItem', { x: 60, y: 186, size: [230, 256] }),
  img('', 'night', { x: 16, y: 96, w: 608, h: 60 }),
  row(
    { x: 36, y: 104, w: 568, h: 42, gap: 8 },
    img('', STRENGTH, { w: 36, h: 36 }),
    txt('', '体力', { look: 'note' }),
    txt('m_txt_Point', '', { look: 'value', w: 90, sample: '135/150' }),
    btn('', '', { name: 'Add', skin: 'plus' }),
    txt('m_txt_Time', '', { look: 'note', grow: 1, text: 'right', sample: '体力恢复：03:25' }),
  ),
  springy(way('Rank', 'hudRank', 182)),
  way('Reward', 'hudReward', 276),
  way('Explore', 'ui_comm1/qu_tower.png', 636),
  btn('', '第3339层', { hidden: true, role: 'mini' }),
  txt('m_txt_Explore', '', {
    x: 520,
    y: 716,
    w: 110,
    look: 'small',
    colour: '#ffffff',
    text: 'center',
    surface: 'picture',
    sample: '第128层',
  }),
  img('', 'night', { x: 16, y: 784, w: 608, h: 194 }),
  row(
    { x: 16, y: 794, w: 608, h: 38, gap: 4, along: 'center', surface: 'night' },
    txt('', '第', { look: 'subHead' }),
    txt('m_txt_Floor', '', { look: 'gold', size: 28, w: 80, text: 'center', sample: '129' }),
    txt('', '层', { look: 'subHead' }),
  ),
  box('m_grp_Reward', { y: 838, props: { centerX: 0 }, sample: icons(4, 1, 130) }),
  shining(138, btn('m_btn_Fight', '挑战', { role: 'wide', x: 154, y: 1030 })),
  box(
    'm_grp_Cost',
    { x: 220, y: 984, w: 200, h: 40, flow: 'row', gap: 4, across: 'center', along: 'center' },
    txt('', '消耗：', { look: 'note' }),
    img('', STRENGTH, { w: 34, h: 34 }),
    txt('m_txt_Cost', '', { look: 'value', w: 50, sample: '12' }),
  ),
  txt('m_txt_Pass', '已通关所有关卡', {
    x: 120,
    y: 986,
    w: 400,
    h: 36,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
);

/**
 * All parts are centred on x 115: box 63 + 52, pass mark 55 + 60, plate 35 + 80, experience 25 +
 * 90. The boss and the box take the same space and both start hidden, as does the pass mark, so a
 * floor shows none of them until the screen chooses. The experience plate ends at 220 + 36 = 256,
 * exactly the height of the view, so anything added below needs a taller view and a new size where
 * it is nested.
 */
const floor = view(
  'TowerItem',
  { w: 230, h: 256 },
  ani('m_ani_Boss', '', {
    x: 115,
    y: 84,
    plays: true,
    interval: 90,
    hidden: true,
    sample: shown(oneOf('monster/m505_s/4.atlas', 'monster/m510_s/4.atlas', 'monster/m508_s/4.atlas')),
    props: { ...MIDDLE, scaleX: 1.3, scaleY: 1.3 },
  }),
  img('m_img_Box', 'ui_left/co_re_box2.png', { x: 63, y: 52, w: 104, h: 104, hidden: true }),
  carrying(
    img('m_img_Pass', 'ui_comm2/ti_e2.png', { x: 55, y: 10, w: 120, h: 36, hidden: true }),
    txt('', '已通过', { x: 0, y: 0, w: 120, h: 34, look: 'note', text: 'center', colour: '#ffffff' }),
  ),
  // On the front of the ledge, so that whoever stands there keeps his feet.
  carrying(
    img('', 'plate', { x: 35, y: 179, w: 160 }),
    txt('m_txt_Floor', '', {
      x: 8,
      y: 0,
      w: 144,
      h: 42,
      text: 'center',
      colour: '#ffe9ae',
      sample: oneOf('第128层', '第129层', '第130层'),
    }),
  ),
  carrying(
    img('m_img_Exp', 'ui_comm2/ti_f4.png', { x: 25, y: 220, w: 180, h: 36 }),
    txt('m_txt_Exp', '', {
      x: 6,
      y: 0,
      w: 168,
      h: 34,
      look: 'small',
      text: 'center',
      sample: 'EXP: 1286500',
    }),
  ),
);

/** What is left today, above its way to draw and what that costs. */
const times = (caption: string, member: string, sample: string): Piece[] => [
  txt('', caption, { look: 'small', w: 250, text: 'center' }),
  txt(member, '', { look: 'value', w: 250, text: 'center', sample }),
];

/**
 * The two ways to draw stand in halves of 250 at x 0 and 282, so the second ends at 532, the width
 * of the group. Their middles are 125 and 407, which is 141 to either side of the group's middle
 * at 266; that is where the centerX of -141 and 141 come from, and they keep a cost centred when
 * its number gets longer. The pile with the rewards grows, so it is the part that loses height
 * when another row is added.
 */
const treasury = dialog(
  'TowerTreasury',
  { h: 880, gap: 10, pad: [62, 24, 44, 24] },
  title('m_txt_Title', '探险宝库'),
  hbox(
    '',
    { gap: 8, h: 36, props: { centerX: 0 } },
    txt('', '探险已通关', { look: 'note' }),
    txt('m_txt_CurFloor', '', { look: 'gold', sample: '128' }),
  ),
  txt('', '每次抽奖从以下物品中随机获取'),
  pile(
    { w: 532, grow: 1, across: 'stretch' },
    img('', 'well'),
    col(
      { pad: [16, 0, 10, 26] },
      list('m_list_Reward', 'ItemIcon', { w: 500, grow: 1, columns: 4, gap: [26, 36], centred: true }),
    ),
  ),
  box(
    'm_grp_Info',
    { w: 532, h: 196 },
    col({ x: 0, y: 0, w: 250, gap: 0 }, ...times('今日体力探宝次数', 'm_txt_StrengthTimes', '3/5')),
    col({ x: 282, y: 0, w: 250, gap: 0 }, ...times('今日花钻探宝次数', 'm_txt_DiamondTimes', '8/10')),
    btn('', '体力寻宝', { name: 'Strength', x: 25, y: 112 }),
    hbox(
      '',
      { x: 70, y: 68, h: 38, gap: 6, props: { centerX: -141 } },
      txt('', '消耗', { look: 'note' }),
      img('', STRENGTH, { w: 34, h: 34 }),
      txt('m_txt_StrengthCost', '50', { look: 'value' }),
    ),
    btn('m_btn_Diamond', '花钻寻宝', { role: 'second', x: 307, y: 112 }),
    hbox(
      '',
      { x: 352, y: 68, h: 38, gap: 6, props: { centerX: 141 } },
      txt('', '消耗', { look: 'note' }),
      coin('m_img_Cost', 'diamond', { w: 34, h: 34 }),
      txt('m_txt_DiamondCost', '', { look: 'value', sample: '1000' }),
    ),
  ),
  txt('m_txt_OpenNeed', '', {
    x: 24,
    y: 616,
    w: 532,
    look: 'value',
    text: 'center',
    hidden: true,
    sample: '探险通过第150层开启',
  }),
  txt('', '1.探宝次数每天刷新，探险寻宝券可替代钻石进行寻宝\n2.探险通过层数越高，可能出现的探宝奖励越好', {
    look: 'small',
    w: 532,
  }),
  btn('', '', { name: 'Info', skin: 'help', x: 492, y: 54, w: 52, h: 52 }),
  close(),
);

/**
 * Repeats the grid of the treasury, so a change to columns or gaps belongs in both. The cost icon
 * has a member and starts as a diamond, which lets the screen set another picture there, while the
 * caption before it stays fixed.
 */
const gain = dialog(
  'TowerGain',
  { h: 560, gap: 10 },
  title('m_txt_Title', '恭喜获得'),
  pile(
    { w: 532, grow: 1, across: 'stretch' },
    img('', 'well'),
    col(
      { pad: [16, 0, 10, 26] },
      list('m_list_Reward', 'ItemIcon', { w: 500, grow: 1, columns: 4, gap: [26, 36], centred: true }),
    ),
  ),
  hbox(
    '',
    { h: 36, gap: 6 },
    txt('', '消耗', { look: 'note' }),
    coin('m_img_Cost', 'diamond', { w: 34, h: 34 }),
    txt('m_txt_Num', '', { look: 'value', sample: '1000' }),
  ),
  txt('m_txt_Times', '', { look: 'note', w: 500, text: 'center', sample: '今日剩余花钻探宝次数：8/10' }),
  btn('', '再寻一次', { name: 'Again' }),
  close(),
);

/**
 * The floor view has to be in this list, since the main page refers to it by name and not by the
 * constant.
 */
export const tower = [towerMain, floor, treasury, gain];
