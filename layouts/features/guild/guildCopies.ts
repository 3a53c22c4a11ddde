/*
 * Lays out the guild's dungeons in three steps: a page to choose a chapter, a page for the bosses
 * of a chapter, and the result of a fight. The two pages have lists across or down whose cells,
 * GuildCopyItem and GuildCopyBossItem, are declared beside them and found by name. Much of the
 * state is expressed by overlapping texts and buttons of which some start hidden, so switch them
 * as a set. Positions are mostly page coordinates on a width of 640, with 320 as the middle.
 */
import { chosenFrame } from '../../kit/chosenFrame';
import { ani, btn, img, item, txt } from '../../kit/controls';
import { box, carrying, cutOut, hbox, list, tool } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { onPedestal } from '../../kit/pedestal';
import { result } from '../../kit/result';
import { icons, oneOf } from '../../kit/samples';
import { page, view } from '../../kit/templates';

/**
 * Moves the anchor to the centre, so the boss grows from its middle when scaled by 1.15 and the
 * arrow turns about its own middle at -90 degrees. Without it both would do so from the top left
 * corner and shift.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Spread after the look in the names of the cells, to set their colour apart from it.
 */
const WHITE = { colour: '#ffffff' } as const;

/** The chosen chapter's state, and what may be done about a reset. */
const STATE = { x: 340, y: 694, w: 260, h: 34, text: 'right', surface: 'night' } as const;
/**
 * Shared by the countdown to the next reset and the tips on resetting, which start as hidden and
 * shown. m_btn_Reset has the same corner at 40, 1022 and is hidden too, so show one of the three
 * at a time. The area ends at 420, clear of m_btn_Enter at 450.
 */
const RESET = { x: 40, y: 1022, w: 380, h: 62, surface: 'night' } as const;

/**
 * Four chapters are seen in full: two columns of 240 with a gap of 28 take 508 of 522, and two
 * rows of 270 with a gap of 12 take 552 of 560. The list ends at 664, just above the panel at 676
 * with the chosen chapter's details. In that panel m_txt_Progress and m_txt_Open share one place
 * through STATE; the second, for a chapter not yet open, starts hidden. The reward box has its
 * mouse enabled so that its icons can take taps.
 */
const chapters = page(
  'GuildCopy',
  { pad: 0, menu: false },
  list('m_list_Copy', 'GuildCopyItem', {
    x: 66,
    y: 104,
    w: 522,
    h: 560,
    columns: 2,
    gap: [28, 12],
    select: true,
  }),
  img('', 'night', { x: 16, y: 676, w: 608, h: 430 }),
  txt('m_txt_Name', '', {
    x: 40,
    y: 690,
    w: 280,
    h: 40,
    look: 'gold',
    size: 28,
    surface: 'night',
    sample: '沉睡的古龙',
  }),
  txt('m_txt_Progress', '', { ...STATE, sample: '通关进度：5/8' }),
  txt('m_txt_ResetTime', '', { ...RESET, look: 'value', hidden: true, sample: '142:30:12后可以重置' }),
  txt('m_txt_ResetTips', '会长和副会长可重置副本\n每次重置7天后可再次重置', {
    ...RESET,
    look: 'small',
    wrap: true,
  }),
  txt('m_txt_Open', '', { ...STATE, look: 'bad', hidden: true, sample: '行会12级开启' }),
  txt('', '副本通关过程中成功挑战关卡才能领取副本通关奖励\n副本通关奖励通过邮件发放给行会成员', {
    x: 40,
    y: 736,
    w: 560,
    h: 56,
    look: 'small',
    wrap: true,
    surface: 'night',
  }),
  txt('', '副本通关奖励', { x: 40, y: 806, w: 560, look: 'subHead', text: 'center', surface: 'night' }),
  hbox('m_grp_Reward', {
    x: 40,
    y: 850,
    h: 100,
    gap: 30,
    sample: icons(4),
    props: { mouseEnabled: true, centerX: 0 },
  }),
  btn('m_btn_Reset', '重置副本', { role: 'small', x: 40, y: 1022, w: 150, hidden: true }),
  btn('m_btn_Enter', '进入', { role: 'go', x: 450, y: 1022, w: 150 }),
);

/**
 * m_txt_Progress does double duty: its samples hold either the progress or the guild level at
 * which the chapter opens, so the cell needs no second text as the page does. The frame for the
 * chosen chapter is drawn after the picture and before the texts, which keeps the words above it.
 */
const chapter = view(
  'GuildCopyItem',
  { w: 240, h: 270 },
  img('m_img_Bg', '', {
    x: 0,
    y: 0,
    w: 240,
    h: 270,
    sample: oneOf(...[0, 1, 2, 3, 4].map((place) => `ui_guild/gu_copy_${place}.png`)),
    props: { mouseEnabled: true },
  }),
  chosenFrame('m_img_Select', 240, 268),
  txt('m_txt_Name', '', {
    x: 30,
    y: 190,
    w: 180,
    h: 32,
    look: 'note',
    ...WHITE,
    text: 'center',
    sample: oneOf('深渊1:沉睡的古龙', '深渊2:暮光剧院', '深渊3:冰封王座'),
  }),
  txt('m_txt_Progress', '', {
    x: 30,
    y: 224,
    w: 180,
    h: 28,
    look: 'small',
    text: 'center',
    sample: oneOf('通关进度：8/8', '通关进度：3/8', '行会12级开启'),
  }),
);

/** Two kinds of rewards beside each other; four icons fit. */
const rewards = (member: string, caption: string, x: number): Piece[] => [
  txt('', caption, { x, y: 660, w: 290, text: 'center' }),
  hbox(member, {
    x: x + 20,
    y: 704,
    h: 100,
    gap: 14,
    sample: icons(3),
    props: { mouseEnabled: true, scaleX: 0.8, scaleY: 0.8, centerX: x + 145 - 320 },
  }),
];

/** Hoods and horns reach up to the name. */
const IN_FRONT = { zOrder: 1 };

/**
 * The boss stands on its pedestal because onPedestal gets the pedestal's y of 540 and the scale of
 * 1.15; change either number in both places. The plate and the boss's name come before the
 * animation in the order, so zOrder 1 is what lifts them over it. Rewards are centred under their
 * captions by centerX: x 24 gives 24 + 145 - 320 = -151, and x 326 gives 151. In the list, cells
 * of 125 and gaps of 10 fill 540 for four, leaving 68 for the fifth. m_txt_Open lies across
 * m_btn_Chanllenge, so show one or the other.
 */
const bosses = page(
  'GuildCopyDetail',
  { pad: 0, menu: false, root: { visible: true } },
  txt('m_txt_CopyName', '', { x: 30, y: 100, w: 300, h: 40, look: 'gold', size: 28, sample: '沉睡的古龙' }),
  txt('m_txt_Progress', '', { x: 350, y: 104, w: 260, h: 34, text: 'right', sample: '通关进度：5/8' }),
  img('', 'well', { x: 16, y: 298, w: 608, h: 336 }),
  img('', 'glow', { x: 150, y: 300, w: 340, h: 340, props: { alpha: 0.5 } }),
  img('', 'pedestal', { x: 198, y: 540 }),
  img('', 'plate', { x: 160, y: 310, w: 320, props: IN_FRONT }),
  txt('m_txt_BossName', '', {
    x: 160,
    y: 310,
    w: 320,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    props: IN_FRONT,
    sample: '6.沉睡的古龙',
  }),
  list('m_list_Boss', 'GuildCopyBossItem', {
    x: 16,
    y: 150,
    w: 608,
    h: 136,
    rows: 1,
    // The last one in sight is cut, so that one sees that there are more.
    gap: 10,
    scroll: 'across',
    select: true,
  }),
  ani('m_ani_Boss', '', {
    x: 320,
    y: onPedestal(540, 1.15),
    plays: true,
    interval: 90,
    sample: 'monster/m508_s/4.atlas',
    props: { ...MIDDLE, scaleX: 1.15, scaleY: 1.15 },
  }),
  txt('', '剩余敌人波数：', { x: 36, y: 592, h: 30, look: 'note', surface: 'picture' }),
  txt('m_txt_Wave', '', { x: 178, y: 590, w: 90, h: 34, look: 'value', sample: '12/20' }),
  img('', 'night', { x: 16, y: 646, w: 608, h: 174 }),
  ...rewards('m_grp_PassReward', '关卡通关行会奖励', 24),
  img('', 'lineDown', { x: 319, y: 664, w: 2, h: 136 }),
  ...rewards('m_grp_KillReward', '击杀单波敌人奖励', 326),
  btn('m_btn_Chanllenge', '挑战', { x: 220, y: 880 }),
  box(
    'm_grp_CdTime',
    { x: 190, y: 838, w: 260, h: 34 },
    txt('', '挑战CD：', { x: 30, y: 0, h: 34, look: 'note' }),
    txt('m_txt_CdTime', '', { x: 126, y: 0, w: 130, h: 34, look: 'value', sample: '02:12:30' }),
  ),
  txt('m_txt_Open', '', {
    x: 16,
    y: 894,
    w: 608,
    look: 'head',
    text: 'center',
    hidden: true,
    sample: '先打败沉睡的古龙吧',
  }),
  txt('m_txt_Tips', '※CD超过180分钟后必须等到CD为0才可挑战', {
    x: 16,
    y: 970,
    w: 608,
    look: 'small',
    text: 'center',
  }),
  txt('', '※本关卡完成后行会关卡奖励通过邮件发放给成功挑战过该关卡的行会成员', {
    x: 16,
    y: 1002,
    w: 608,
    h: 56,
    look: 'small',
    text: 'center',
    wrap: true,
  }),
);

/**
 * The head is placed from the frame's corner: 8 in from the left and 84 wide leaves 8 on each side
 * of the 100. m_img_Select repeats the frame's own x, y and size in the cell's coordinates, so it
 * must move along with the frame. The name ends at 96 + 24 = 120, the full height of the cell.
 */
const boss = view(
  'GuildCopyBossItem',
  { w: 125, h: 120 },
  carrying(
    img('m_img_bg', '', {
      x: 4,
      y: 0,
      w: 100,
      h: 100,
      sample: oneOf('ui_comm4/border_0.png', 'ui_comm4/border_4.png', 'ui_comm4/border_0.png'),
    }),
    cutOut(
      img('m_img_Icon', '', {
        x: 8,
        y: 8,
        w: 84,
        h: 84,
        sample: oneOf('ui_monster/head_00508.png', 'ui_monster/head_00430.png', 'ui_monster/head_00410.png'),
      }),
      'maskSquare',
    ),
  ),
  // Leads on to the next one.
  img('', 'ui_guild/gu_boss_trig.png', { x: 104, y: 39, w: 30, h: 22, props: { ...MIDDLE, rotation: -90 } }),
  img('m_img_Select', 'ui_comm4/border_light.png', { x: 4, y: 0, w: 100, h: 100, hidden: true }),
  txt('m_txt_Name', '', {
    x: 4,
    y: 96,
    w: 100,
    h: 24,
    look: 'least',
    ...WHITE,
    text: 'center',
    sample: oneOf('1.沉睡的古龙', '2.暮光骑士', '3.冰霜巨人'),
  }),
);

/**
 * The callback gets the upper edge and the button line, and both boxes start at the upper edge.
 * Buttons inside m_box_Win therefore subtract it: with top 400 and foot 600 they sit at 200 in the
 * box, which is 600 on the screen. m_btn_FExit uses foot directly because it stands outside the
 * boxes; showing m_box_Fail does not show it. It shares its place with m_btn_OK, and m_btn_Exit
 * and m_btn_Next take the same line as a pair, so just one of these sets fits at a time.
 */
const copyResult = result('GuildCopyWinOrFail', { room: 200, lost: 'battle_fail_bg3' }, (top, foot) => [
  box(
    'm_box_Win',
    { x: 0, y: top, w: 640, h: foot - top + 73 },
    btn('m_btn_Exit', '退出', { name: 'BtnExit', role: 'second', x: 98, y: foot - top, hidden: true }),
    btn('m_btn_Next', '下一关', { name: 'BtnNext', x: 342, y: foot - top, hidden: true }),
    txt('', '战斗奖励', { x: 90, y: 4, w: 460, look: 'gold', text: 'center' }),
    item('m_item_Reward', { x: 270, y: 50 }),
    btn('m_btn_OK', '确认', { name: 'BtnOK', x: 220, y: foot - top }),
  ),
  box(
    'm_box_Fail',
    { x: 0, y: top, w: 640, h: 200, hidden: true },
    txt('', '变得更强，再来一次！', { x: 60, y: 10, w: 520, text: 'center' }),
    tool('', 'ui_task/task_9.png', '成长', { name: 'Grow', x: 186, y: 76 }),
    tool('', 'ui_task/task_2.png', '锻造', { name: 'Forge', x: 382, y: 76 }),
  ),
  btn('m_btn_FExit', '退出', { name: 'BtnFExit', role: 'second', x: 220, y: foot, hidden: true }),
]);

/**
 * Pages and their cells go out together, since the lists refer to the cells by name.
 */
export const guildCopies = [chapters, chapter, bosses, boss, copyResult];
