/*
 * Builds the item windows as trees of pieces, once, while the module loads. Each call nests its
 * children in drawing order, and the first argument of most calls is the member name, empty where
 * a part needs none. Parts that exclude each other share one place and start hidden, so whoever
 * opens a window has to show the right ones. Lists know their cells only by a string, 'ItemIcon'
 * or 'GainItem', so such a name has to match the view declared under it. Constants and helpers
 * stand above the windows because they are read during loading.
 */
import { ani, behind, btn, coin, img, item, scaled, txt } from '../../kit/controls';
import { alt, box, carrying, col, hbox, list, panel, pile, row, stack, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { ALONE } from '../../kit/result';
import { SAMPLE } from '../../kit/samples';
import { bareDialog, close, dialog, title, view } from '../../kit/templates';
import { BUTTONS } from '../../kit/theme';

/**
 * Zero distance to all four edges ties a picture to the box around it. In gainWay the window's
 * ground gets this, so it follows m_grp_Bg when that box changes height, instead of staying at the
 * 880 it is first given.
 */
const FILL = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * Enlarges the minus and plus on the inner buttons of stepper. The outer two carry no label but a
 * skin, so they go without it.
 */
const SIGN = { labelSize: 30 };

/** A count between its buttons; the outer ones take large steps. */
const stepper = (member: string): Piece =>
  row(
    { gap: 6 },
    btn('', '', { name: 'Min', skin: 'stepLeast' }),
    btn('', '-', { name: 'Reduce', role: 'mini', w: 50, props: SIGN }),
    pile(
      { w: 76, h: 48, across: 'stretch' },
      img('', 'input'),
      txt(member, '', { text: 'center', colour: '#ffffff', sample: '25' }),
    ),
    btn('', '+', { name: 'Plus', role: 'mini', w: 50, props: SIGN }),
    btn('', '', { name: 'Max', skin: 'stepMost' }),
  );

/** What opens over an item's tip covers it. */
const TIP = 640;

/**
 * m_grp_Content and m_grp_Reward cover the same 580 by 640 and both start hidden, so opening the
 * window means showing one of them. The pages of m_stk_Oper go by their order: a single action
 * first, then actions with a count, then equipment; moving a box changes which page a number
 * selects, and -1 starts with none. Buttons on one spot exclude each other, like the four at 170,
 * 65. On the last page Unlock sits at 170, midway between 48 and 292, so it is placed to show
 * without the two beside it.
 */
const itemDetail = dialog(
  'ItemDetail',
  { h: TIP },
  title('m_txt_Title', '', { sample: '物品信息' }),
  box(
    'm_grp_Content',
    { x: 0, y: 0, w: 580, h: 640, hidden: true, sample: true },
    img('m_img_Bg', 'paper', { x: 18, y: 178, w: 544, h: 255 }),
    img('', 'paperMoon', { x: 366, y: 222 }),
    item('m_item_Icon', { x: 30, y: 62 }),
    txt('m_txt_Name', '', { x: 148, y: 62, w: 390, look: 'head', colour: '#fffc69', sample: '炽月长剑' }),
    txt('m_txt_Part', '', { x: 148, y: 100, w: 390, look: 'note', sample: '部位：武器' }),
    txt('m_txt_Info', '', { x: 148, y: 130, w: 390, look: 'note', sample: '等级：Lv310' }),
    panel(
      'm_pan_Detail',
      { x: 46, y: 196, w: 494, h: 219, surface: 'paper', props: { keepsHeight: true } },
      vbox(
        'm_grp_Detail',
        { w: 484, gap: 8 },
        txt('m_txt_Detail', '', {
          w: 484,
          h: 0,
          wrap: true,
          props: { surface: 'facts' },
          sample: '装着旅人路上需要的东西。\n听说有人从里面拿出过一只猫。',
        }),
      ),
    ),
    stack(
      'm_stk_Oper',
      { x: 20, y: 438, w: 540, h: 188, chosen: -1 },
      box(
        '',
        { w: 540, h: 188 },
        ...(
          [
            ['m_btn_GetWay', '获取途径', 'GetWay'],
            ['m_btn_Wear', '穿戴', 'Wear'],
            ['m_btn_Comp', '合成', 'Comp'],
            ['m_btn_Sure', '确定', 'sure'],
          ] as const
        ).map(([member, label, name]) =>
          btn(member, label, { name, x: 170, y: 65, hidden: true, props: { bottom: 50 } }),
        ),
      ),
      box(
        '',
        { w: 540, h: 188, across: 'center' },
        col(
          { x: 0, y: 2, w: 540, gap: 4, across: 'center' },
          row({ gap: 16 }, txt('', '请选择数量', { look: 'note' }), stepper('m_txt_Num')),
          pile(
            { w: 540, h: 30, across: 'center' },
            txt('m_txt_SaleTips', '', { w: 520, look: 'bad', text: 'center', hidden: true }),
            box(
              'm_grp_Cost',
              { w: 540, h: 30, hidden: true, sample: true },
              hbox(
                '',
                { gap: 6, x: 180, h: 30, props: { centerX: 0 } },
                txt('m_txt_CostTitle', '', { look: 'note', sample: '开启需要' }),
                scaled('m_img_CostItem', 28, { sample: SAMPLE.item }),
                txt('m_txt_CostNum', '', { look: 'value', sample: '7/50' }),
              ),
            ),
          ),
        ),
        btn('m_btn_UseItem', '使用', { x: 170, y: 90, hidden: true }),
        btn('m_btn_SaleItem', '出售', { role: 'danger', x: 170, y: 90, hidden: true }),
        btn('m_btn_OpenBox', '开启', { x: 170, y: 90, hidden: true }),
        txt('m_txt_Energy', '', {
          x: 0,
          y: 162,
          w: 540,
          h: 26,
          look: 'bad',
          size: 18,
          text: 'center',
          hidden: true,
        }),
      ),
      box(
        '',
        { w: 540, h: 188 },
        btn('m_btn_SaleEquip', '出售', { role: 'danger', x: 48, y: 90, hidden: true }),
        btn('m_btn_DecoEquip', '分解', { role: 'danger', x: 48, y: 90, hidden: true }),
        btn('m_btn_Unlock', '解锁', { role: 'second', x: 170, y: 90, hidden: true }),
        btn('m_btn_Lock', '锁定', { x: 292, y: 90, hidden: true }),
        txt('m_txt_State', '当前装备未被锁定，可以被出售和熔炼', {
          x: 0,
          y: 14,
          w: 540,
          look: 'note',
          text: 'center',
          hidden: true,
        }),
        txt('m_txt_NeedLv', '需求等级Lv200', {
          x: 0,
          y: 48,
          w: 540,
          look: 'bad',
          size: 20,
          text: 'center',
          hidden: true,
        }),
      ),
    ),
  ),
  box(
    'm_grp_Reward',
    { x: 0, y: 0, w: 580, h: 640, hidden: true },
    img('', 'well', { x: 20, y: 62, w: 540, h: 416 }),
    list('m_list_Reward', 'ItemIcon', {
      x: 40,
      y: 76,
      w: 500,
      h: 398,
      columns: 4,
      gap: [30, 34],
      select: true,
    }),
    txt('m_txt_RewardTips', '请您选择一个心仪的物品', {
      x: 0,
      y: 488,
      w: 580,
      look: 'note',
      text: 'center',
      hidden: true,
    }),
    btn('m_btn_SelectReward', '选择', { x: 190, y: 530, hidden: true }),
    btn('m_btn_RewardSure', '确定', { name: 'sure', x: 190, y: 530, hidden: true }),
  ),
  close(),
);

/**
 * Shares the height TIP with itemDetail, so opened from there it hides the whole tip; change both
 * together. m_grp_Material has no children here and has to be filled with the materials at run
 * time. The glow comes before m_item_Target so that the item is drawn over it, and at 200 high it
 * reaches 50 beyond its pile of 150.
 */
const itemCompose = dialog(
  'ItemCompose',
  { h: TIP, gap: 20 },
  title('m_txt_Title', '道具合成'),
  txt('m_txt_Name', '', { w: 500, look: 'head', text: 'center', sample: '炽月长剑' }),
  pile(
    { w: 540, h: 150, across: 'center' },
    img('', 'glow', { w: 200, h: 200, props: { alpha: 0.6 } }),
    item('m_item_Target'),
  ),
  pile(
    { w: 540, h: 170, across: 'stretch' },
    img('', 'well'),
    hbox('m_grp_Material', {
      name: 'Material',
      x: 30,
      y: 307,
      h: 130,
      gap: 30,
      across: 'top',
      props: { centerX: 0, mouseEnabled: true },
    }),
  ),
  btn('m_btn_Compose', '合成'),
  close(),
);

/**
 * One size for the row, its box and its ground, so that the ground covers the row to its edges.
 * The lists of gainWay are 410 wide and leave 10 beside a row of 400; a wider row has to widen
 * them too. At 70 high, no more than four whole rows fit the 330 of m_list_Way1, and three the 250
 * of m_list_Way2.
 */
const WAY = { w: 400, h: 70 };

/**
 * One way to get an item, repeated by the lists that ask for 'GainItem'; renaming the view here
 * would leave them without their cell. The ground comes first, so the other parts are drawn on it.
 * m_txt_Order is carried by the plate and moves with it. The text runs from 118 to 348 and so
 * stays clear of the plate, which ends at 108, and of the arrow, which begins at 356.
 */
const gainItem = view(
  'GainItem',
  { ...WAY, surface: 'paper' },
  box(
    'm_grp_Box',
    { ...WAY, props: { mouseThrough: true, mouseEnabled: true } },
    img('m_img_Bg', 'paper', { ...WAY, name: 'Bg', props: { mouseEnabled: true } }),
    carrying(
      img('', 'plate', { x: 12, y: 14, w: 96, h: 42, props: { mouseEnabled: true, mouseThrough: true } }),
      txt('m_txt_Order', '', {
        w: 90,
        h: 40,
        size: 22,
        colour: '#ffe9ae',
        text: 'center',
        sample: 'NO.1',
        props: { surface: 'night' },
      }),
    ),
    img('', 'ui_comm2/gain_arrow.png', {
      x: 356,
      y: 17,
      w: 30,
      h: 36,
      props: { mouseEnabled: true, mouseThrough: true },
    }),
    txt('m_txt_Info', '', { x: 118, y: 0, w: 230, h: 70, text: 'center', sample: '挑战金币副本' }),
  ),
);

/**
 * The small part of gainWay, for an item with a list of ways and no purchase. Its y agrees with
 * centerY 0 inside the full window: (880 - 580) / 2 = 150. Whoever changes one height should work
 * out y again, or the first placing and the centred one differ.
 */
const WAY1 = { x: 0, y: 150, w: 580, h: 580 };
/**
 * The full part of gainWay, and also the first size of the frame and its ground, so the three
 * begin equal. Children of m_grp_Way2 count from this corner. Its count row shows the pattern:
 * buttons at 60 to 156 and 164 to 220, the field at 228 to 352, buttons at 360 to 416 and 424 to
 * 520. That leaves gaps of 8 and a margin of 60 on both sides of 580, so widening one part means
 * moving its neighbours.
 */
const WAY2 = { x: 0, y: 0, w: 580, h: 880 };

/** The frame takes the height of the part that shows, and all three stay in the middle. */
const gainWay = bareDialog(
  'GainWay',
  { w: 580, h: 880, root: { isSnug: true } },
  box(
    'm_grp_Bg',
    { ...WAY2, props: { centerY: 0 } },
    img('', 'dialog', { ...WAY2, props: FILL }),
    img('', 'ribbon', { x: 100, y: -28, w: 380, h: 74 }),
    title('m_txt_Title', '获取途径'),
    close(),
  ),
  box(
    'm_grp_Way1',
    { ...WAY1, hidden: true, props: { centerY: 0, mouseThrough: true } },
    item('m_item_Icon1', { x: 240, y: 66 }),
    txt('m_txt_Noway0', '活动获得', { x: 0, y: 350, w: 580, text: 'center', hidden: true }),
    list('m_list_Way1', 'GainItem', { x: 90, y: 216, w: 410, h: 330, columns: 1 }),
  ),
  box(
    'm_grp_Way2',
    { ...WAY2, hidden: true, props: { centerY: 0 } },
    img('', 'well', { x: 20, y: 96, w: 540, h: 142 }),
    img('', 'input', { x: 228, y: 258, w: 124, h: 48 }),
    txt('m_txt_Num', '', { x: 228, y: 258, w: 124, h: 48, look: 'head', text: 'center', sample: '5' }),
    carrying(
      img('m_img_BuyNum', 'shade', { x: 330, y: 186, w: 214, h: 36 }),
      txt('m_txt_Limit', '今日购买次数', { w: 206, h: 34, look: 'small', text: 'center' }),
    ),
    hbox(
      '',
      { x: 160, y: 320, h: 34, gap: 6, props: { centerX: 0 } },
      txt('', '购买总价:', { look: 'note' }),
      scaled('m_img_Cost2', 26, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
      txt('m_txt_AllPrice', '', { look: 'value', sample: '100' }),
    ),
    txt('', '①从商城中购买', { x: 30, y: 58, w: 400, look: 'note', colour: '#ffe9ae' }),
    item('m_item_Icon2', { x: 42, y: 117 }),
    txt('m_txt_Name', '', { x: 164, y: 112, w: 370, look: 'subHead', sample: '银星钥匙' }),
    txt('', '单价:', { x: 164, y: 150, h: 32, look: 'note' }),
    scaled('m_img_Cost1', 28, { own: 40, x: 222, y: 152, sample: 'ui_comm1/ico_diamond.png' }),
    txt('m_txt_Price', '', { x: 256, y: 150, w: 140, h: 32, look: 'value', sample: '20' }),
    btn('', '-100', { name: 'Min', role: 'mini', x: 60, y: 256, w: 96 }),
    btn('', '-', { name: 'Reduce', role: 'mini', x: 164, y: 256, w: 56 }),
    btn('', '+', { name: 'Plus', role: 'mini', x: 360, y: 256, w: 56 }),
    btn('', '+100', { name: 'Max', role: 'mini', x: 424, y: 256, w: 96 }),
    btn('m_btn_Buy', '购买', { x: 312, y: 366 }),
    btn('m_btn_Recharge', '充值', { role: 'second', x: 68, y: 366 }),
    img('', 'lineAcross', { x: 40, y: 458, w: 500 }),
    txt('', '②其它主要获得方式', { x: 30, y: 470, w: 400, look: 'note', colour: '#ffe9ae' }),
    txt('m_txt_Noway1', '', { x: 0, y: 600, w: 580, text: 'center', hidden: true }),
    list('m_list_Way2', 'GainItem', { x: 90, y: 506, w: 410, h: 250, columns: 1 }),
    btn('', '返回', { name: 'cancel', role: 'second', x: 190, y: 776 }),
  ),
);

/**
 * The list takes four icons of 100 with gaps of 30, which makes 490 of its 500; a wider gap than
 * 33 would no longer leave room for four. Two rows with a gap of 34 need 234 of the 288 in height.
 * Get and Back share one place through alt, and Back starts hidden, so switching means hiding the
 * one as well as showing the other. m_grp_Res stays hidden until there is an amount to show.
 */
const boxReward = dialog(
  'BoxReward',
  { h: 560, gap: 18 },
  title('m_txt_Title', '奖励'),
  pile(
    { w: 540, h: 320, across: 'center' },
    img('', 'well', { w: 540, h: 320 }),
    list('m_list_Item', 'ItemIcon', { w: 500, h: 288, columns: 4, gap: [30, 34], centred: true }),
  ),
  box(
    'm_grp_Res',
    { w: 540, h: 34, hidden: true, sample: true, flow: 'row', gap: 8, along: 'center', across: 'center' },
    txt('', '可领取', { look: 'note' }),
    coin('', 'gold'),
    txt('m_txt_Num', '', { w: 140, look: 'value', sample: '25000' }),
  ),
  alt(
    {},
    btn('m_btn_Get', '领取'),
    btn('m_btn_Back', '返回', { name: 'sure', role: 'second', hidden: true }),
  ),
  close(),
);

/** The moon behind the ribbon, and the band of what was won. */
const getRewardsInfo = bareDialog(
  'GetRewardsInfo',
  { w: 640, h: 936, root: ALONE },
  img('', 'moonVictory', { x: 190, y: 69, w: 260, h: 260 }),
  img('', 'rewardBand', { x: 0, y: 400, w: 640, h: 310 }),
  list('m_list_Rewards', 'ItemIcon', {
    name: 'Rewards',
    x: 87,
    y: 420,
    w: 465,
    h: 265,
    gap: [20, 34],
    props: { mouseEnabled: true, centerX: 0 },
  }),
  behind(ani('', 'ue/ue157.atlas', { x: 40, y: -87, plays: true, light: true, interval: 80 })),
  img('', 'ribbonVictory', { x: 80, y: 322, w: 480, h: 96 }),
  txt('', '获得奖励', {
    x: 80,
    y: 326,
    w: 480,
    h: 60,
    look: 'screenTitle',
    size: 36,
    colour: '#ffffff',
    text: 'center',
    props: { strokeColor: BUTTONS.main.edge },
  }),
  ani('m_ani_Flash', 'ue/ue158.atlas', { x: 90, y: 320, light: true, hidden: true }),
  btn('', 'OK!!', { name: 'sure', x: 220, y: 742 }),
);

/**
 * m_grp_NewSkill starts at a fifth of its size, 128 by 60 instead of 640 by 300, ready to be
 * scaled up when the window opens. With both anchors at 0.5 it grows from its middle and not from
 * a corner. Code that shows the window has to bring both scales to 1, or the news stays tiny.
 */
const getNewSkill = bareDialog(
  'GetNewSkill',
  // Its lower half stays free, for there stands who has learned the skill.
  { w: 640, h: 840, surface: 'picture' },
  box(
    'm_grp_NewSkill',
    { w: 640, h: 300, props: { anchorX: 0.5, anchorY: 0.5, scaleX: 0.2, scaleY: 0.2 } },
    img('', 'glow', { x: 220, y: 0 }),
    img('', 'rewardBand', { x: 0, y: 150, w: 640, h: 130 }),
    img('', 'skillSlot', { x: 264, y: 44, w: 112, h: 117 }),
    img('m_img_SkillIcon', '', { x: 276, y: 54, w: 88, h: 88, sample: SAMPLE.skill }),
    txt('', '解锁新技能', { x: 0, y: 172, w: 640, look: 'head', colour: '#ffe9ae', text: 'center' }),
    txt('m_txt_Name', '', { x: 0, y: 216, w: 640, look: 'screenTitle', text: 'center', sample: '炽月斩' }),
  ),
);

/**
 * The module's one export, so a new window has to be added here before others can use it. The
 * gainItem view belongs in it as well as the dialogs, since the lists of gainWay refer to it by
 * name. The array stands last because it reads constants that must already have their values.
 */
export const itemDialogs = [
  itemDetail,
  itemCompose,
  gainItem,
  gainWay,
  boxReward,
  getRewardsInfo,
  getNewSkill,
];
