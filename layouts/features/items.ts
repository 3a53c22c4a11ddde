/*
 * Builds the item icon, the item's page and the windows around it as trees of pieces, once, while
 * the module loads. Layouts meet in two ways: larger parts such as operations and stepper are put
 * straight into a window, while lists name their cell by a string, 'ItemIcon' or 'GainItem'.
 * Alternatives sit in alt, on pages of a stack, or on one spot with hidden flags, and the running
 * code picks among them. Helpers have to stand above the windows that call them.
 */
import { ani, btn, img, item, scaled, txt } from '../kit/controls';
import { alt, box, carrying, hbox, list, panel, pile, row, stack, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { bareDialog, close, dialog, title, view } from '../kit/templates';

/**
 * Adds the selection frame's light to what lies beneath, so that a chosen icon brightens and stays
 * readable under a picture of its full size.
 */
const LIGHT = { blendMode: 'lighter' };

/** Every mark has its own corner, so that any of them may show together. */
const itemIcon = view(
  'ItemIcon',
  { w: 100, h: 100 },
  box(
    'm_grp_Content',
    { w: 100, h: 100 },
    img('m_img_Bg', 'ui_comm4/border_0.png', {
      w: 100,
      h: 100,
      sample: oneOf(...[7, 4, 5, 6, 3, 5, 4, 2, 3].map((colour) => `ui_comm4/border_${colour}.png`)),
    }),
    img('m_img_Icon', '', {
      x: 10,
      y: 8,
      w: 80,
      h: 80,
      sample: oneOf(
        ...['111022', '121016', '112013', '111010', '133016', '000512', '114019', '116001', '118010'].map(
          (icon) => `ui_item/item_${icon}.png`,
        ),
      ),
    }),
    // The part's sign goes with its ground.
    carrying(
      img('m_img_SpBg', '', { x: 0, y: 0, w: 100, h: 100, hidden: true }),
      img('m_img_SpIco', '', { x: 14, y: 11, w: 72, h: 72 }),
    ),
    img('m_img_Job', '', { x: 4, y: 4, hidden: true }),
    img('m_img_Quality', '', { x: 62, y: 4, hidden: true }),
    img('m_img_SlotLock', 'ui_comm2/slot_lock.png', { x: 30, y: 28, w: 40, h: 40, hidden: true }),
    img('m_img_BoxLock', 'ui_comm2/box_lock.png', { x: 5, y: 41, w: 28, h: 28, hidden: true }),
    img('m_img_EquipLock', 'ui_comm1/role_lock.png', { x: 5, y: 41, w: 28, h: 28, hidden: true }),
    img('m_img_Add', 'ui_comm2/ico_add.png', { x: 34, y: 32, w: 32, h: 32, hidden: true }),
    img('m_img_Select', 'ui_comm4/border_light.png', {
      x: 0,
      y: 0,
      w: 100,
      h: 100,
      hidden: true,
      props: LIGHT,
    }),
    box(
      'm_grp_Des1',
      { x: 6, y: 6, w: 88, h: 22, hidden: true, across: 'stretch' },
      img('', 'shade'),
      txt('m_txt_Des1', '', { look: 'small', colour: '#ffffff', text: 'center', sample: 'Lv320' }),
    ),
    box(
      'm_grp_Des2',
      { x: 6, y: 71, w: 88, h: 22, hidden: true, sample: true, across: 'stretch' },
      img('', 'shade'),
      txt('m_txt_Des2', '', {
        look: 'small',
        colour: '#ffffff',
        text: 'center',
        sample: oneOf('1', '20', '12.5万', '3'),
      }),
    ),
    txt('m_txt_Des3', '', {
      x: -8,
      y: 102,
      w: 116,
      h: 24,
      look: 'small',
      colour: '#f3ecff',
      text: 'center',
      wrap: true,
      props: { valign: 'top', leading: 0 },
    }),
    img('m_img_Des5', '', { x: 40, y: -8, hidden: true }),
    ani('m_ani_Item', '', { x: 0, y: 0, plays: true, hidden: true }),
    img('m_img_Rare', 'ui_comm4/item_rare.png', { x: 4, y: 4, w: 40, h: 24, hidden: true }),
  ),
);

/**
 * Enlarges the single minus or plus on the inner buttons; the outer ones may carry longer labels
 * such as -100 and do not get it.
 */
const SIGN = { labelSize: 30 };

/** A number between its buttons, 350 wide; the outer ones take large steps. */
const stepper = (member: string, x: number, y: number, [least, most] = ['', '']): Piece[] => {
  // The label decides the look: with text the button takes the role 'mini', and with an empty
  // string it takes the given skin, which is otherwise ignored. Thus '-100' gives a small lettered
  // button and the default '' gives stepLeast. Both are 80 wide, so the neighbours stay where they
  // are.
  const far = (name: string, label: string, skin: 'stepLeast' | 'stepMost', left: number): Piece =>
    btn('', label, { name, ...(label ? { role: 'mini', w: 80 } : { skin, w: 80 }), x: x + left, y });
  // The order matters beyond drawing: gainWay takes the first two pieces, field and number, apart
  // from the four buttons, so a piece added before them shifts that split. Counted from x the
  // parts span 0 to 80, 85 to 135, 140 to 210, 215 to 265 and 270 to 350, with gaps of 5. For a
  // window of 580, x = 115 leaves 115 on either side.
  return [
    img('', 'input', { x: x + 140, y: y + 2, w: 70, h: 46 }),
    txt(member, '', { x: x + 140, y: y + 2, w: 70, h: 46, colour: '#ffffff', text: 'center', sample: '12' }),
    far('Min', least, 'stepLeast', 0),
    btn('', '-', { name: 'Reduce', role: 'mini', x: x + 85, y, w: 50, props: SIGN }),
    btn('', '+', { name: 'Plus', role: 'mini', x: x + 215, y, w: 50, props: SIGN }),
    far('Max', most, 'stepMost', 270),
  ];
};

/**
 * Size of the item's page and of the two groups that fill it. It is spread into each of them, so
 * one change here resizes them together, but the places of the parts inside are fixed numbers and
 * do not follow.
 */
const DETAIL = { w: 580, h: 640 };
/** Buttons at the foot of the item's page. */
const FOOT = { x: 0, w: 540, h: 73 };

/** Two buttons that may stand beside each other, or one that stands alone. */
const pair = (y: number, left: Piece, right: Piece): Piece =>
  row({ ...FOOT, y, gap: 44, along: 'center' }, left, right);

/**
 * Three pages for the foot of the item's page, told apart by their order: one action alone,
 * actions with a count, and equipment. On the second page m_txt_SaleTips, m_grp_Cost and
 * m_txt_Energy all begin at y 58, so two of them with content would overlap. The button below
 * starts at 93 and is 73 high, which reaches the page's end at 166 exactly. On the third, two
 * buttons of 200 with a gap of 44 take 444 and leave 48 on each side of 540.
 */
const operations = stack(
  'm_stk_Oper',
  { x: 20, y: 444, w: 540, h: 166 },
  box(
    '',
    { w: 540, h: 166 },
    alt(
      { ...FOOT, y: 62 },
      btn('m_btn_GetWay', '获取途径', { hidden: true }),
      btn('m_btn_Wear', '穿戴', { hidden: true }),
      btn('m_btn_Comp', '合成', { hidden: true }),
      btn('m_btn_Sure', '确定', { name: 'sure' }),
    ),
  ),
  box(
    '',
    { w: 540, h: 166 },
    txt('', '请选择数量', { x: 20, y: 10, h: 32, look: 'note' }),
    ...stepper('m_txt_Num', 152, 0),
    txt('m_txt_SaleTips', '', { x: 0, y: 58, w: 540, h: 26, look: 'note', text: 'center' }),
    box(
      'm_grp_Cost',
      { x: 0, y: 58, w: 540, h: 28, hidden: true, sample: true },
      hbox(
        '',
        { x: 190, y: 0, h: 28, gap: 6, props: { centerX: 0 } },
        txt('m_txt_CostTitle', '', { look: 'note', sample: '消耗' }),
        scaled('m_img_CostItem', 28, { sample: 'ui_item/item_001550.png' }),
        txt('m_txt_CostNum', '', { look: 'note', colour: '#ffffff', sample: '12/2' }),
      ),
    ),
    alt(
      { ...FOOT, y: 93 },
      btn('m_btn_UseItem', '使用', { hidden: true }),
      btn('m_btn_SaleItem', '出售', { role: 'danger', hidden: true }),
      btn('m_btn_OpenBox', '开启'),
    ),
    txt('m_txt_Energy', '', {
      x: 0,
      y: 58,
      w: 540,
      h: 26,
      look: 'note',
      colour: '#ff8f96',
      text: 'center',
      hidden: true,
    }),
  ),
  box(
    '',
    { w: 540, h: 166 },
    pair(
      74,
      alt(
        { w: 200, h: 73 },
        btn('m_btn_SaleEquip', '出售', { role: 'danger' }),
        btn('m_btn_DecoEquip', '分解', { role: 'danger', hidden: true }),
      ),
      alt({ w: 200, h: 73 }, btn('m_btn_Unlock', '解锁', { hidden: true }), btn('m_btn_Lock', '锁定')),
    ),
    txt('m_txt_State', '当前装备未被锁定，可以被出售和熔炼', {
      x: 0,
      y: 8,
      w: 540,
      look: 'note',
      colour: '#0fbaa0',
      text: 'center',
    }),
    txt('m_txt_NeedLv', '需求等级Lv200', {
      x: 0,
      y: 38,
      w: 540,
      look: 'note',
      colour: '#ff8f96',
      text: 'center',
    }),
  ),
);

/**
 * Showing the window means showing either m_grp_Content or m_grp_Reward, which start hidden on the
 * same place. Padding is 0 because both groups fill the dialog from its corner. close() comes last
 * so that it is drawn over groups as large as the window. The reward list is exact in height:
 * three rows of 100 with two gaps of 40 make its 380, and four columns with gaps of 33 take 499 of
 * 516.
 */
const itemDetail = dialog(
  'ItemDetail',
  { ...DETAIL, pad: 0 },
  title('m_txt_Title', '', { sample: '物品信息' }),
  box(
    'm_grp_Content',
    { x: 0, y: 0, ...DETAIL, hidden: true, sample: true, props: { mouseThrough: true } },
    img('m_img_Bg', 'paper', { x: 20, y: 182, w: 540, h: 254 }),
    item('m_item_Icon', { x: 32, y: 62 }),
    txt('m_txt_Name', '', { x: 150, y: 62, w: 380, look: 'head', colour: '#fffc69', sample: '炽月长剑' }),
    txt('m_txt_Part', '', { x: 150, y: 101, w: 380, look: 'note', sample: '部位：武器' }),
    txt('m_txt_Info', '', { x: 150, y: 130, w: 380, look: 'note', sample: '等级：Lv310' }),
    panel(
      'm_pan_Detail',
      { x: 44, y: 200, w: 500, h: 218, surface: 'paper' },
      vbox(
        'm_grp_Detail',
        { x: 0, y: 0, w: 484, gap: 8 },
        txt('m_txt_Detail', '', {
          w: 484,
          look: 'subHead',
          colour: '#5c411f',
          wrap: true,
          sample: '攻击：12850\n命中：1640\n暴击：980\n攻击加成：12.5%\n暴击伤害：8.0%',
          props: { leading: 12 },
        }),
      ),
    ),
    operations,
  ),
  box(
    'm_grp_Reward',
    { x: 0, y: 0, ...DETAIL, hidden: true, props: { mouseThrough: true } },
    img('', 'well', { x: 20, y: 56, w: 540, h: 420 }),
    list('m_list_Reward', 'ItemIcon', {
      x: 36,
      y: 76,
      w: 516,
      h: 380,
      columns: 4,
      gap: [33, 40],
      select: true,
    }),
    txt('m_txt_RewardTips', '请您选择一个心仪的物品', {
      x: 20,
      y: 488,
      w: 540,
      look: 'note',
      text: 'center',
    }),
    alt(
      { x: 20, y: 526, w: 540, h: 73 },
      btn('m_btn_SelectReward', '选择'),
      btn('m_btn_RewardSure', '确定', { name: 'sure', hidden: true }),
    ),
  ),
  close(),
);

/**
 * Makes a picture take taps over its whole area. The box around the row lets them through where it
 * has no child, so the ground needs this for the row to answer everywhere.
 */
const TAPS = { mouseEnabled: true, mouseThrough: false };

/**
 * Cell of the lists that ask for 'GainItem', so the name has to stay the same in both places.
 * m_txt_Order is carried by the plate and counts from its corner: y 2 and a height of 34 leave 2
 * above and below within 38. m_txt_Info ends at 344, just before the arrow at 352.
 */
const gainItem = view(
  'GainItem',
  { w: 400, h: 70, surface: 'night' },
  box(
    'm_grp_Box',
    { x: 0, y: 0, w: 400, h: 70, props: { mouseThrough: true, mouseEnabled: true } },
    img('m_img_Bg', 'night', { name: 'Bg', x: 0, y: 0, w: 400, h: 70, props: TAPS }),
    carrying(
      img('', 'plate', { x: 14, y: 15, w: 96, h: 38, props: TAPS }),
      txt('m_txt_Order', '', {
        x: 0,
        y: 2,
        w: 96,
        h: 34,
        look: 'body',
        colour: '#d1b385',
        text: 'center',
        sample: oneOf('NO.1', 'NO.2', 'NO.3'),
      }),
    ),
    img('', 'ui_comm2/gain_arrow.png', { x: 352, y: 16, props: TAPS }),
    txt('m_txt_Info', '', {
      x: 122,
      y: 16,
      w: 222,
      h: 36,
      look: 'subHead',
      text: 'center',
      sample: oneOf('装备副本', '世界BOSS', '行会商店兑换'),
    }),
  ),
);

/**
 * Keeps the frame and both panels of gainWay on one middle line, whatever their heights. The
 * written places agree with it: m_grp_Way1 begins at 155 and is 540 high, so its middle is 425,
 * half of 850. It is spread where a panel needs further props, since a second props entry would
 * replace the first.
 */
const MIDDLE = { centerY: 0 };
/**
 * Holds the window's ground to the four edges of m_grp_Bg, so that it stretches or shrinks with
 * that box.
 */
const FILL = { left: 0, right: 0, top: 0, bottom: 0 };

/** One of two panels shows; the frame behind them takes its height. */
const gainWay = bareDialog(
  'GainWay',
  { w: 580, h: 850, root: { visible: false } },
  box(
    'm_grp_Bg',
    { x: 0, y: 0, w: 580, h: 850, props: MIDDLE },
    img('', 'dialog', { x: 0, y: 0, w: 580, h: 850, props: FILL }),
    img('', 'ribbon', { x: 100, y: -28, w: 380 }),
    title('m_txt_Title', '获取途径'),
    close(),
  ),
  box(
    'm_grp_Way1',
    { x: 0, y: 155, w: 580, h: 540, hidden: true, props: { ...MIDDLE, mouseThrough: true } },
    item('m_item_Icon1', { x: 240, y: 62 }),
    txt('m_txt_Noway0', '活动获得', { x: 20, y: 300, w: 540, look: 'head', text: 'center', hidden: true }),
    list('m_list_Way1', 'GainItem', { x: 82, y: 204, w: 416, h: 304, gap: 8 }),
  ),
  box(
    'm_grp_Way2',
    { x: 0, y: 0, w: 580, h: 850, props: MIDDLE },
    img('', 'night', { x: 20, y: 92, w: 540, h: 344 }),
    ...stepper('m_txt_Num', 115, 236, ['-100', '+100']).slice(0, 2),
    carrying(
      img('m_img_BuyNum', 'shade', { x: 360, y: 108, w: 184, h: 30 }),
      txt('m_txt_Limit', '今日购买次数', { x: 4, y: 2, w: 176, h: 26, look: 'small', text: 'center' }),
    ),
    hbox(
      '',
      { x: 190, y: 302, h: 30, gap: 6, props: { centerX: 0 } },
      txt('', '购买总价:', { look: 'note' }),
      scaled('m_img_Cost2', 26, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
      txt('m_txt_AllPrice', '', { look: 'value', sample: '1200' }),
    ),
    txt('', '①从商城中购买', { x: 28, y: 56, look: 'subHead', colour: '#ffe9ae' }),
    item('m_item_Icon2', { x: 40, y: 112 }),
    txt('m_txt_Name', '', { x: 160, y: 138, w: 380, look: 'head', colour: '#ff8dff', sample: '精灵之泪' }),
    txt('', '单价:', { x: 160, y: 182, look: 'note' }),
    scaled('m_img_Cost1', 28, { own: 40, x: 214, y: 181, sample: 'ui_comm1/ico_diamond.png' }),
    txt('m_txt_Price', '', { x: 250, y: 180, w: 160, look: 'value', sample: '100' }),
    ...stepper('m_txt_Num', 115, 236, ['-100', '+100']).slice(2),
    btn('m_btn_Buy', '购买', { x: 312, y: 346, props: {} }),
    btn('m_btn_Recharge', '充值', { role: 'second', x: 68, y: 346 }),
    txt('', '②其它主要获得方式', { x: 28, y: 450, look: 'subHead', colour: '#ffe9ae' }),
    txt('m_txt_Noway1', '', {
      x: 20,
      y: 580,
      w: 540,
      look: 'body',
      text: 'center',
      hidden: true,
      sample: '活动获得',
    }),
    list('m_list_Way2', 'GainItem', { x: 82, y: 490, w: 416, h: 246, gap: 8 }),
    btn('', '返回', { name: 'cancel', role: 'second', x: 190, y: 750 }),
  ),
);

/**
 * Width and gap for lists of 'GainItem' rows, 400 wide and 70 high. The lists of gainWay write out
 * the same values, and their heights depend on them: four rows and three gaps make 4 * 70 + 3 * 8
 * = 304, exactly m_list_Way1. A change here does not reach them.
 */
const ROWS = { w: 416, gap: 8 };

/**
 * With grow the list takes the height that the title leaves of 520, so none is written for it.
 */
const jumpWay = dialog(
  'JumpWay',
  { h: 520 },
  title('m_txt_Title', '获取途径'),
  list('m_list_JumpTo', 'GainItem', { ...ROWS, grow: 1 }),
  close(),
);

/**
 * The list shares 680 with the title, the picture and the button and gets what they leave. Its
 * scroll is 'none', so the ways it is given have to fit into that height.
 */
const lvlUpWay = dialog(
  'LvlUpWay',
  { h: 680 },
  title('m_txt_Title', '升级途径'),
  pile(
    { w: 100, h: 100 },
    img('', 'ui_comm4/border_4.png', { w: 100, h: 100 }),
    img('', 'ui_task/task_9.png', { x: 254, y: 74, w: 72, h: 72 }),
    ani('', 'ue/ue143.atlas', { x: 240, y: 62, plays: true, light: true }),
  ),
  list('m_list_Way', 'GainItem', { ...ROWS, grow: 1, scroll: 'none' }),
  btn('', '确认', { name: 'sure' }),
  close(),
);

/**
 * No height is given here, unlike in the windows above, and the children simply follow each other
 * down the column: name, target, arrow, materials, button. The arrow picture is turned a quarter
 * anticlockwise, about its middle because of the anchors. m_grp_Material starts empty and is
 * filled at run time; at a gap of 24, four icons of 100 take 472 of the 532, and a fifth would no
 * longer fit.
 */
const itemCompose = dialog(
  'ItemCompose',
  {},
  title('m_txt_Title', '道具合成'),
  txt('m_txt_Name', '', { w: 500, look: 'head', colour: '#fffc69', text: 'center', sample: '紫晶魔石' }),
  item('m_item_Target'),
  img('', 'arrow', { props: { rotation: -90, anchorX: 0.5, anchorY: 0.5 } }),
  pile(
    { w: 532, h: 160, across: 'center' },
    img('', 'well', { w: 532, h: 160 }),
    hbox('m_grp_Material', {
      x: 24,
      y: 0,
      h: 100,
      gap: 24,
      props: { centerX: 0, mouseEnabled: true },
      name: 'Material',
    }),
  ),
  btn('m_btn_Compose', '合成'),
  close(),
);

/**
 * Later children are drawn over earlier ones, so rays, moon and band come before the ribbon, the
 * list and the animations. Anchors of 0.5 make x and y name the middle of an animation, hence 320,
 * half of 640. Four icons with gaps of 20 take 460 of the list's 465. m_ani_Flash starts hidden
 * and has to be shown when it is to run.
 */
const getRewardsInfo = bareDialog(
  'GetRewardsInfo',
  { w: 640, h: 1136, surface: 'picture' },
  img('', 'rays', { x: 105, y: 20 }),
  img('', 'moonVictory', { x: 190, y: 90 }),
  img('', 'rewardBand', { x: 0, y: 380, w: 640, h: 330 }),
  img('', 'ribbonVictory', { x: 80, y: 304 }),
  txt('', '获得奖励', { x: 80, y: 306, w: 480, h: 66, look: 'screenTitle', text: 'center' }),
  list('m_list_Rewards', 'ItemIcon', {
    name: 'Rewards',
    x: 87,
    y: 420,
    w: 465,
    h: 265,
    gap: [20, 40],
    props: { mouseEnabled: true, centerX: 0 },
  }),
  ani('', 'ue/ue157.atlas', {
    x: 320,
    y: 230,
    plays: true,
    light: true,
    props: { anchorX: 0.5, anchorY: 0.5, alpha: 0.6 },
  }),
  ani('m_ani_Flash', 'ue/ue158.atlas', {
    x: 320,
    y: 540,
    hidden: true,
    props: { anchorX: 0.5, anchorY: 0.5 },
  }),
  btn('', 'OK!!', { name: 'sure', x: 220, y: 740 }),
);

/**
 * The group fills the whole window but starts at a scale of 0.2, so 640 by 300 shows as 128 by 60.
 * Code that opens the window has to raise both scales to 1; the anchors keep the growth about the
 * middle.
 */
const getNewSkill = bareDialog(
  'GetNewSkill',
  { w: 640, h: 300, surface: 'picture' },
  box(
    'm_grp_NewSkill',
    { x: 0, y: 0, w: 640, h: 300, props: { anchorX: 0.5, anchorY: 0.5, scaleX: 0.2, scaleY: 0.2 } },
    img('', 'glow', { x: 220, y: 0 }),
    img('', 'rewardBand', { x: 0, y: 150, w: 640, h: 130 }),
    img('', 'skillSlot', { x: 264, y: 44, w: 112, h: 117 }),
    img('m_img_SkillIcon', '', { x: 276, y: 54, w: 88, h: 88, sample: SAMPLE.skill }),
    txt('', '解锁新技能', { x: 0, y: 172, w: 640, look: 'head', colour: '#ffe9ae', text: 'center' }),
    txt('m_txt_Name', '', { x: 0, y: 216, w: 640, look: 'screenTitle', text: 'center', sample: '炽月斩' }),
  ),
);

/**
 * The one way out of this module: a layout missing here cannot be reached from others. The two
 * cells, itemIcon and gainItem, are listed beside the windows because lists find them by name and
 * not by import.
 */
export const items = [
  itemIcon,
  itemDetail,
  gainItem,
  gainWay,
  jumpWay,
  lvlUpWay,
  itemCompose,
  getRewardsInfo,
  getNewSkill,
];
