/*
 * Describes the four layouts of the urgent task: the page on which it is accepted, the list with
 * its overall reward, the row of that list and the dialog for its completion. Where a screen has
 * several states, their pieces lie in one place with all but one hidden, and switching state means
 * changing visibility and not position. The list view also holds the parts of its opening
 * animation, whose sizes depend on one shared height.
 */
import { ani, bar, btn, img, item, tapArea, txt } from '../../kit/controls';
import { alt, box, carrying, hbox, list, panel, pile } from '../../kit/groups';
import { oneOf } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

/**
 * Used for the pieces that scale or play around their own middle, the guide circle and the
 * completion animation. The circle adds `mouseThrough`, because it lies over `m_img_Check`, which
 * has to go on receiving taps.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Full height of the unrolled ground, shared by the well, its mask and `m_grp_Main`. The lower rod
 * is placed by a number of its own, 886 + 78 = 964, so it has to be moved by hand when this
 * changes, and the list, which ends at 394 + 556 = 950, has to stay inside.
 */
const SCROLL = 964;
/**
 * Dark ink without an outline for the title on paper. It goes in through `props`, so it uses the
 * key `color` and not the option `colour`.
 */
const PAPER = { surface: 'paper', color: '#3b2a1e', stroke: 0 };

/**
 * On the first page `m_btn_Accept` and `m_btn_Close` share 220, 960, and the tap area reaches
 * beyond them on every side. In the list view the mask is carried by the well and so clips only
 * that; the rods and `m_grp_Main` lie outside it and start hidden, to be shown as the animation
 * goes on. The row's `alt` keeps going, getting and done in one slot, with `m_btn_Go` visible at
 * first. `m_grp_Reward` starts empty and leaves 70 pixels of height for its icons.
 */
export const urgentTask = [
  page(
    'UrgentTaskAccept',
    { menu: false, gap: 14 },
    img('', 'ui_comm2/npc_ta2.png', { x: 20, y: 110 }),
    carrying(
      img('', 'paper', { x: 274, y: 150, w: 350, h: 150 }),
      // Points at the speaker.
      img('', 'ui_comm2/npc_trig.png', {
        x: -17,
        y: 66,
        w: 28,
        h: 20,
        props: { anchorX: 0.5, anchorY: 0.5, rotation: 90 },
      }),
      txt('m_txt_Word', '', {
        x: 20,
        y: 12,
        w: 310,
        h: 124,
        colour: '#5c411f',
        wrap: true,
        sample: '团长大人，王城发来了紧急委托，请你过目！',
        props: { surface: 'paper', stroke: 0 },
      }),
    ),
    img('', 'paper', { x: 32, y: 400, w: 576, h: 520 }),
    img('', 'paperMoon', { x: 412, y: 714 }),
    txt('m_txt_Name', '', {
      x: 60,
      y: 424,
      w: 520,
      look: 'head',
      text: 'center',
      sample: '深渊的脚步',
      props: PAPER,
    }),
    panel(
      'm_pan_Panel',
      { x: 60, y: 476, w: 520, h: 420, surface: 'paper' },
      txt('m_txt_Artical', '', {
        x: 0,
        y: 0,
        w: 504,
        wrap: true,
        sample:
          '昨夜，守望塔的哨兵看见深渊裂隙再次张开。成群的魔物正朝银月森林涌来。\n\n王城希望你的冒险团能够守住要道，并查明裂隙扩大的原因。完成全部任务后，王城将奉上珍藏的宝物作为谢礼。',
      }),
    ),
    tapArea('m_img_Accept', 'Accept', { x: 200, y: 944, w: 240, h: 110 }),
    btn('m_btn_Accept', '批准', { x: 220, y: 960 }),
    btn('m_btn_Close', '确定', { role: 'second', x: 220, y: 960, hidden: true }),
  ),

  // The list's ground unrolls between two rods; the view starts below the title bar.
  view(
    'UrgentTaskList',
    { w: 640, h: 1044, surface: 'night', root: { top: 92 } },
    img('', 'ui_bg/bg_forge.jpg', { x: 0, y: -342, w: 640, h: 1386 }),
    carrying(
      img('', 'well', { x: 16, y: 0, w: 608, h: SCROLL }),
      img('m_img_Mask', 'maskSquare', {
        x: 0,
        y: 0,
        w: 608,
        h: SCROLL,
        props: { renderType: 'mask', centerY: 0, sizeGrid: '4,14,4,14' },
      }),
    ),
    img('m_img_Top', 'ribbon', { x: 0, y: 0, w: 640, h: 78, hidden: true }),
    img('m_img_Bottom', 'ribbon', { x: 0, y: 886, w: 640, h: 78, hidden: true }),
    box(
      'm_grp_Main',
      { x: 0, y: 0, w: 640, h: SCROLL, hidden: true, sample: true, props: { mouseEnabled: true } },
      img('m_img_Banner', '', { x: 34, y: 18, w: 572, h: 212, sample: 'ui_bg/entrust_gift1.jpg' }),
      img('', 'ringSquare', { x: 30, y: 14, w: 580, h: 223 }),
      item('m_item_Reward', { name: 'RewardItem', x: 44, y: 250, props: { mouseEnabled: true } }),
      bar('m_bar_Task', 'progressTask', { x: 168, y: 288, w: 330, value: 0.4 }),
      txt('m_txt_Bar', '', {
        x: 168,
        y: 288,
        w: 330,
        h: 24,
        look: 'small',
        colour: '#ffffff',
        text: 'center',
        sample: '2/5',
      }),
      img('m_img_Check', '', {
        name: 'Check',
        x: 520,
        y: 258,
        sample: 'ui_left/en_look.png',
        props: { mouseEnabled: true },
      }),
      img('m_img_Guide', 'ui_comm0/touch_circle.png', {
        x: 506,
        y: 238,
        w: 112,
        h: 112,
        hidden: true,
        props: { ...MIDDLE, mouseThrough: true },
      }),
      txt('', '*完成以下全部任务领取奖励', { x: 160, y: 326, w: 350, look: 'note', text: 'center' }),
      list('m_list_Task', 'UrgentTaskItem', { x: 32, y: 394, w: 588, h: 556, gap: 10 }),
    ),
  ),

  view(
    'UrgentTaskItem',
    { w: 572, h: 150, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 572, h: 150 }),
    txt('m_txt_Des', '', {
      x: 20,
      y: 14,
      w: 380,
      look: 'subHead',
      sample: oneOf('击败深渊守卫', '强化任意装备5次', '通过第88关'),
    }),
    txt('m_txt_Value', '', {
      x: 400,
      y: 16,
      w: 150,
      h: 30,
      look: 'value',
      text: 'right',
      sample: oneOf('3/5', '1/5', '0/1'),
    }),
    hbox('m_grp_Reward', { x: 20, y: 60, h: 70, gap: 12 }),
    alt(
      { x: 418, y: 64, w: 134, h: 76 },
      btn('m_btn_Go', '前往', { role: 'small' }),
      btn('m_btn_Get', '领取', { role: 'go', hidden: true }),
      img('m_img_Down', 'ui_comm2/ico_receive.png', { w: 108, h: 76, hidden: true }),
    ),
  ),

  dialog(
    'UrgentTaskSucc',
    {},
    title('m_txt_Title', '委托完成'),
    pile(
      { w: 532, h: 202, across: 'center' },
      img('m_img_Banner', '', { w: 524, h: 194, sample: 'ui_bg/entrust_gift1.jpg' }),
      img('', 'ringSquare', { w: 532, h: 205 }),
      ani('m_ani_Complate', 'ue/ue155.atlas', { x: 290, y: 340, light: true, props: MIDDLE }),
    ),
    hbox('', { name: 'reward', h: 144, gap: 24, props: { centerX: 0 } }),
    btn('', '获得奖励', { name: 'OK' }),
    close(),
  ),
];
