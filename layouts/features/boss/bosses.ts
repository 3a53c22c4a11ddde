/*
 * Lays out the main boss page with its five tabs, the two sub-pages nested in it and the rows for
 * its lists. The page refers to sub-pages and rows by their string names, so a renamed view must
 * be renamed where it is listed or nested as well. Alternative states, such as open and closed or
 * ready and waiting, are drawn in the same place, with some of them hidden from the start. Code
 * that shows one has to hide the other. Coordinates are relative to the enclosing box, so moving a
 * box takes its contents along.
 */
import { ani, btn, check, img, nested, type Options, rich, scaled, tapArea, txt } from '../../kit/controls';
import { box, carrying, hbox, list, row, stack, tabs } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { onPedestal } from '../../kit/pedestal';
import { portrait } from '../../kit/portrait';
import { icons, oneOf } from '../../kit/samples';
import { page, subPage, view } from '../../kit/templates';

/**
 * Sets the anchor to the centre, so a scaled monster grows evenly around its x and y instead of
 * drifting away from its pedestal.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Turns on taps for the piece that carries it. The contents of a realm box need no setting of
 * their own, as the whole box takes the tap.
 */
const TAPS = { mouseEnabled: true };
const WHITE = { colour: '#ffffff' } as const;
/** Height of the pages below the tabs. */
const PAGE = { w: 640, h: 960 };
/**
 * Rows are 580 wide, so the list has 14 to spare. The cell of [580, 150] given to the boss lists
 * repeats the row view's size; change them together, or rows overlap or drift apart.
 */
const ROWS = { x: 30, w: 594 };

/**
 * The children of the stack stand in the same order as the five tab captions, so a tab that is
 * added or moved needs the same change in both. The first two lists begin at 52 within the stack,
 * which is 212 on the page, just below the count strip that spans 162 to 206. That strip is
 * outside the stack, so changing pages does not hide it by itself, and it would lie over the top
 * of the other three pages.
 */
const hall = page(
  'BossWar',
  { menu: false, pad: 0 },
  tabs('m_tab_Boss', ['全民BOSS', '中立BOSS', '天命CLUB', '异界BOSS', '掉落记录'], { x: 12, y: 96 }),
  stack(
    'm_stk_Boss',
    { x: 0, y: 160, ...PAGE },
    list('m_list_QMBoss', 'BossCommItem', { ...ROWS, y: 52, h: 908, cell: [580, 150] }),
    list('m_list_ZLBoss', 'BossCommItem', { ...ROWS, y: 52, h: 908, cell: [580, 150] }),
    nested('', 'BossDestiny', { size: [640, 960] }),
    nested('', 'BossOtherWorld', { size: [640, 960] }),
    list('m_list_Drop', 'BossDropItem', { x: 40, w: 574, y: 6, h: 954, select: true }),
  ),
  box(
    'm_grp_NumInfo',
    { x: 30, y: 162, w: 580, h: 44, flow: 'row', gap: 6, across: 'center', surface: 'night' },
    txt('', '挑战次数：', { look: 'note' }),
    txt('m_txt_ChallengeNum', '', { look: 'value', w: 80, sample: '5/10' }),
    scaled('m_img_TicketIcon', 30, { sample: 'ui_item/item_000007.png' }),
    txt('m_txt_TicketNum', '', { look: 'value', w: 80, sample: '12' }),
    txt('m_txt_RecoveTime', '', { look: 'small', grow: 1, text: 'right', sample: '00:25:36后恢复1次' }),
  ),
);

/**
 * Used only as the portrait's sample; the row's real picture is set through its member.
 */
const MONSTERS = oneOf('ui_monster/head_00508.png', 'ui_monster/head_00510.png', 'ui_monster/head_00505.png');

/**
 * The lock text, both buttons and the tap area share the right-hand side and start hidden. The two
 * buttons have identical positions, so at most one may be shown. The warning group follows the
 * info group, and its shade takes taps, so it covers the row's contents. The follow box and the
 * respawn time come after the warning and stay above the shade. That time is centred on the
 * portrait: 10 + 63 and 16 + 57 both give 73. The title text is placed relative to its picture,
 * with 8 free on either side of 274.
 */
const bossRow = view(
  'BossCommItem',
  { w: 580, h: 150, surface: 'paper' },
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 580, h: 150 },
    img('', 'paper', { x: 0, y: 0, w: 580, h: 150 }),
    portrait('m_img_Boss', 114, { x: 16, y: 16, sample: MONSTERS }),
    carrying(
      img('m_img_Title', 'ui_comm2/ti_d1.png', {
        x: 138,
        y: 14,
        w: 290,
        h: 38,
        sample: oneOf('ui_comm2/ti_e1.png', 'ui_comm2/ti_e2.png', 'ui_comm2/ti_e3.png'),
      }),
      txt('m_txt_Title', '', {
        x: 8,
        y: 0,
        w: 274,
        h: 36,
        look: 'note',
        ...WHITE,
        text: 'center',
        surface: 'picture',
        sample: oneOf('魔导30 余烬古龙 危险', '320级 水晶巨像 轻松', '魔导42 绿林斧手 致命'),
      }),
    ),
    hbox('m_grp_Reward', { x: 140, y: 66, h: 65, gap: 7, props: TAPS, sample: icons(4, 0.65) }),
    txt('m_txt_Open', '', {
      x: 430,
      y: 64,
      w: 138,
      h: 66,
      look: 'small',
      colour: '#bd0000',
      text: 'center',
      wrap: true,
      hidden: true,
      sample: '需要魔法学院：30',
    }),
    btn('m_btn_Fight', '进入组队', { role: 'go', x: 432, y: 74, h: 58, hidden: true, sample: true }),
    btn('m_btn_Multiple', '多倍挑战', { role: 'go', x: 432, y: 74, h: 58, hidden: true }),
    tapArea('m_img_Fight', 'Fight', { x: 424, y: 50, w: 152, h: 96, hidden: true }),
  ),
  box(
    'm_grp_Warning',
    { x: 0, y: 0, w: 580, h: 150, hidden: true },
    img('', 'shade', { x: 0, y: 0, w: 580, h: 146, props: TAPS }),
    txt('', 'boss等级太低不再掉落物品', {
      x: 0,
      y: 0,
      w: 580,
      h: 146,
      look: 'subHead',
      text: 'center',
      surface: 'night',
    }),
  ),
  check('m_ckb_Follow', '关注', { x: 452, y: 20 }),
  txt('m_txt_Time', '', {
    x: 10,
    y: 102,
    w: 126,
    h: 24,
    look: 'least',
    ...WHITE,
    text: 'center',
    surface: 'picture',
    hidden: true,
    sample: '03:25:36后复活',
  }),
);

/** One of the two places where destiny bosses live. */
const realm = (
  x: number,
  member: string,
  name: string,
  caption: string,
  [boss, scale]: readonly [id: number, scale: number],
  inside: Piece[],
): Piece[] => [
  txt('', caption, { x, y: 0, w: 190, h: 44, look: 'subHead' }),
  box(
    member,
    { name, x, y: 46, w: 284, h: 172, props: TAPS },
    img('', 'well', { x: 0, y: 0, w: 284, h: 172 }),
    img('', 'glow', { x: 52, y: -8, w: 180, h: 180, props: { alpha: 0.6 } }),
    img('', 'pedestal', { x: 77, y: 104, w: 130, h: 30 }),
    ani('', `monster/m${boss}_s/4.atlas`, {
      x: 142,
      y: onPedestal(104, scale, 30),
      plays: true,
      props: { ...MIDDLE, scaleX: scale, scaleY: scale },
    }),
    ...inside,
  ),
];

/**
 * The options are spread first, so the fixed position, size and props win: passing hidden works,
 * passing x has no effect. The size repeats that of the realm box, so the frame encloses it. The
 * sizeGrid keeps 24 pixels at each edge unstretched, so the border is not distorted when the
 * picture is enlarged.
 */
const mark = (member: string, options: Options = {}): Piece =>
  img(member, 'ui_fight/boss_bg3.png', {
    ...options,
    x: 0,
    y: 0,
    w: 284,
    h: 172,
    props: { sizeGrid: '24,24,24,24' },
  });

/**
 * Begins at 134, exactly where the realm's pedestal ends (104 + 30), and stops at 166 of the box's
 * 172. It is called once per realm, so each box owns its own text piece.
 */
const enter = (): Piece =>
  txt('', '点击进入', { x: 0, y: 134, w: 284, h: 32, look: 'note', text: 'center', ...WHITE });

/**
 * The closed and open groups start at the same corner and replace each other; the closed one
 * starts hidden. The tips strip belongs to neither, so toggling them leaves it as it is. It fills
 * the space between the realm boxes, which end at 218, and the list at 268. Each realm returns a
 * caption and a box, which is why the call is spread: [508, 0.72] loads monster/m508_s/4.atlas at
 * 0.72 of its size. The top and height given to onPedestal repeat those of the pedestal picture,
 * so move both together.
 */
const destiny = subPage(
  'BossDestiny',
  { ...PAGE },
  box(
    'm_grp_Close',
    { x: 0, y: 0, w: 640, h: 880, hidden: true },
    img('', 'well', { x: 16, y: 4, w: 608, h: 860 }),
    img('', 'glow', { x: 60, y: 20, w: 520, h: 520 }),
    img('', 'pedestal', { x: 160, y: 438, w: 320, h: 74 }),
    ani('', 'monster_stage/m508_s/4.atlas', {
      x: 320,
      y: onPedestal(438, 2.4, 74),
      plays: true,
      props: { ...MIDDLE, scaleX: 2.4, scaleY: 2.4 },
    }),
    txt('', '※购买天命基金才能进入', { x: 16, y: 546, w: 608, look: 'value', text: 'center' }),
    hbox('m_grp_Reward', { x: 60, y: 606, h: 126, gap: 8, props: { centerX: 0 }, sample: icons(5) }),
    btn('', '前往击杀', { name: 'Buy', role: 'wide', x: 154, y: 760 }),
  ),
  box(
    'm_grp_Open',
    { x: 0, y: 0, ...PAGE },
    ...realm(30, 'm_box_Left', 'Left', '1.本服BOSS', [508, 0.72], [mark('m_img_Left'), enter()]),
    check('m_ckb_Left', '关注', { x: 210, y: 2 }),
    ...realm(326, '', 'Right', '2.跨服BOSS', [510, 0.56], [mark('m_img_Right', { hidden: true }), enter()]),
    check('m_ckb_Right', '关注', { x: 506, y: 2 }),
    list('m_list_Boss', 'BossTMItem', { ...ROWS, y: 268, h: 692, cell: [580, 150] }),
  ),
  box(
    'm_grp_Tips',
    { x: 0, y: 230, w: 640, h: 30 },
    txt('m_txt_Note', '*每2小时开启1次，无限击杀', { x: 34, y: 0, w: 572, h: 30, look: 'small' }),
    txt('m_txt_Refresh', '', {
      x: 358,
      y: 0,
      w: 248,
      h: 30,
      look: 'small',
      colour: '#a6ee8a',
      text: 'right',
      sample: '01:25:36后刷新',
    }),
  ),
);

/**
 * The whole message is one rich text, so player, place, boss and item are coloured by markup
 * inside the string, not by separate members. The text itself takes taps.
 */
const dropRow = view(
  'BossDropItem',
  { w: 560, h: 110, surface: 'paper' },
  img('', 'paper', { w: 560, h: 110 }),
  txt('m_txt_Time', '', { x: 28, y: 10, w: 500, look: 'small', sample: '2026/05/12 20:15:32' }),
  rich('m_txt_Content', {
    x: 28,
    y: 38,
    w: 500,
    h: 60,
    look: 'note',
    props: TAPS,
    sample:
      '<span color="#009900">暮色旅人</span> 在 <span color="#664466">余烬山谷</span> 击败 <span color="#ca0000">余烬古龙</span>，获得 <span color="#bd00ce">至尊·炽月长剑 Lv.320</span>',
  }),
);

/**
 * Top left corner of the 116 wide score ring. Chest, numbers and animations are offsets from it,
 * so moving the ring here moves the whole group.
 */
const RING = { x: 492, y: 462 };

/**
 * The full animation sits at 58, 58 from RING, the middle of the ring, while the opening one sits
 * at 58, 50, the middle of the chest (22 + 36 and 14 + 36). The points end at 56 and the maximum
 * starts at 57, so the right-aligned 600 and the left-aligned /1000 read as one figure. The tap
 * target is ProBox beneath the ring. The fight button and the unlock text occupy the same place,
 * and the text starts hidden. The pedestal picture gives no size, and onPedestal is likewise
 * called without a height.
 */
const otherWorld = subPage(
  'BossOtherWorld',
  { ...PAGE },
  txt('', '神秘宝藏', { x: 16, y: 0, w: 218, h: 44, look: 'gold', text: 'center' }),
  img('', 'well', { x: 244, y: 44, w: 380, h: 546 }),
  img('', 'glow', { x: 254, y: 130, w: 360, h: 360, props: { alpha: 0.55 } }),
  img('', 'pedestal', { x: 312, y: 402 }),
  txt('m_txt_Owner', '', {
    x: 244,
    y: 0,
    w: 380,
    h: 44,
    look: 'note',
    text: 'right',
    sample: '上次归属：银月守望者',
  }),
  list('m_list_Boss', 'BossYJItem', { x: 16, y: 48, w: 224, h: 542, gap: 8, select: true, cell: [210, 65] }),
  txt('m_txt_Name', '', { x: 254, y: 56, w: 270, h: 38, look: 'subHead', sample: '余烬古龙 魔导30' }),
  txt('', '(跨服)', { x: 530, y: 58, w: 84, h: 34, look: 'small', text: 'right' }),
  img('m_img_Danger', '', { x: 256, y: 100, sample: 'ui_left/danger_2.png' }),
  ani('m_ani_Boss', '', {
    x: 434,
    y: onPedestal(402, 1.3),
    plays: true,
    sample: 'monster/m508_s/4.atlas',
    props: { ...MIDDLE, scaleX: 1.3, scaleY: 1.3 },
  }),
  box(
    '',
    { name: 'ProBox', ...RING, w: 116, h: 116, props: TAPS },
    img('', 'skillSlot', { x: 0, y: 0, w: 116, h: 120 }),
  ),
  img('m_img_Pro', 'ui_fight/pick_circle.png', { ...RING, w: 116, h: 116 }),
  img('m_img_Box', 'ui_left/hj_box1.png', { x: RING.x + 22, y: RING.y + 14, w: 72, h: 72 }),
  txt('m_txt_BoxPoint', '', {
    x: RING.x - 14,
    y: RING.y + 88,
    w: 70,
    h: 28,
    look: 'small',
    ...WHITE,
    text: 'right',
    surface: 'picture',
    sample: '600',
  }),
  txt('m_txt_BoxMax', '', {
    x: RING.x + 57,
    y: RING.y + 88,
    w: 72,
    h: 28,
    look: 'small',
    ...WHITE,
    surface: 'picture',
    sample: '/1000',
  }),
  ani('m_ani_Full', 'ue/ue162.atlas', {
    x: RING.x + 58,
    y: RING.y + 58,
    light: true,
    hidden: true,
    props: { ...MIDDLE, index: 0 },
  }),
  ani('m_ani_Open', 'ue/ue160.atlas', { x: RING.x + 58, y: RING.y + 50, hidden: true, props: MIDDLE }),
  img('', 'night', { x: 16, y: 602, w: 608, h: 156 }),
  box('m_grp_Reward', { y: 616, props: { centerX: 0 }, sample: icons(5, 1, 116) }),
  row(
    { x: 16, y: 770, w: 608, h: 42, gap: 4, along: 'center' },
    txt('', '疲劳值：', { look: 'note' }),
    row(
      { gap: 0 },
      txt('m_txt_FatigueNum', '', { look: 'value', w: 24, text: 'right', sample: '2' }),
      txt('m_txt_FatigueMax', '', { w: 40, sample: '/3' }),
    ),
    btn('', '', { name: 'Fatigue', skin: 'plus' }),
  ),
  btn('m_btn_Fight', '前往击杀', { role: 'wide', x: 154, y: 820 }),
  txt('m_txt_Open', '', {
    x: 100,
    y: 836,
    w: 440,
    h: 40,
    look: 'bad',
    text: 'center',
    hidden: true,
    sample: '小队评级达到4级开启',
  }),
  txt('', '提醒设置', {
    name: 'Setting',
    x: 510,
    y: 834,
    w: 110,
    h: 44,
    look: 'note',
    colour: '#7ff0ec',
    text: 'center',
    props: { underline: true, mouseEnabled: true },
  }),
  txt('', '※异界BOSS每天零点清除疲劳值', { x: 16, y: 914, w: 608, look: 'small', text: 'center' }),
);

/**
 * The ready text and the countdown have the same rectangle and both start hidden, so show one at a
 * time. The sample for the selection frame is one picture followed by six empty entries, because
 * only one row of the list is meant to look selected.
 */
const otherRow = view(
  'BossYJItem',
  { w: 210, h: 65 },
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 210, h: 65, props: TAPS },
    img('', 'night', { x: 0, y: 0, w: 210, h: 65 }),
    img('m_img_Select', 'ui_fight/boss_bg3.png', {
      x: 0,
      y: 0,
      w: 210,
      h: 63,
      sample: oneOf('ui_fight/boss_bg3.png', '', '', '', '', '', ''),
      props: { sizeGrid: '24,24,24,24' },
    }),
    txt('m_txt_Name', '', {
      x: 6,
      y: 5,
      w: 198,
      h: 28,
      look: 'small',
      ...WHITE,
      text: 'center',
      surface: 'night',
      sample: oneOf('余烬古龙 魔导30', '水晶巨像 魔导25', '绿林斧手 魔导20'),
    }),
    txt('m_txt_Tips', '可击杀', {
      x: 6,
      y: 32,
      w: 198,
      h: 26,
      look: 'small',
      colour: '#a6ee8a',
      text: 'center',
      surface: 'night',
      hidden: true,
      sample: true,
    }),
    txt('m_txt_Time', '', {
      x: 6,
      y: 32,
      w: 198,
      h: 26,
      look: 'small',
      text: 'center',
      surface: 'night',
      hidden: true,
      sample: '03:25:36',
    }),
  ),
);

/**
 * The views above are local constants, so one that is left out of this array never leaves the
 * module.
 */
export const bosses = [hall, bossRow, destiny, dropRow, otherWorld, otherRow];
