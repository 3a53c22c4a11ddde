/*
 * Declares four small windows: two dialogs around notices and two speech panels with a figure. The
 * dialogs leave most placing to the kit, while the speech panels give fixed coordinates to their
 * pieces. Texts and pictures that change have an empty value plus a sample, and their member names
 * are the handles by which they can be filled.
 */
import { btn, img, txt } from '../../kit/controls';
import { box, card, panel } from '../../kit/groups';
import { bareDialog, close, dialog, title, view } from '../../kit/templates';

/**
 * Ties a picture to the four sides of its parent. The later keys of the one spread override three
 * of them: in a box of 470 by 260, insets of 10, 10, 60 and 0 give 450 by 200, the same as the
 * written w and h. Change both together.
 */
const FILL = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Lets both notice pictures take presses, since they serve as the entries of the board.
 */
const BOARD = { mouseEnabled: true };

/**
 * The long notice has a width but no height and wraps at 480 inside a panel, so its length may
 * vary. In the speech panels the words must end above the button: 116 + 136 = 252 against 258 in
 * the first, 76 + 108 = 184 against 186 in the second. Longer talk therefore needs more than a
 * larger h.
 */
export const talk = [
  dialog(
    'Notice',
    {},
    title('m_txt_Title', '公告板'),
    img('m_img_Notice', 'ui_bg/ico_notice_t_1.png', { name: 'Notice', w: 300, h: 156, props: BOARD }),
    img('m_img_Activityinfo', 'ui_bg/ico_notice_t_2.png', {
      name: 'Activityinfo',
      w: 300,
      h: 156,
      props: BOARD,
    }),
    btn('', '关闭', { name: 'close', role: 'second' }),
    close(),
  ),

  dialog(
    'NoticeContent',
    { h: 800 },
    title('m_txt_Title', '', { sample: '系统公告' }),
    img('m_img_Title', 'ui_bg/ico_notice_t_1.png', { w: 212, h: 110 }),
    card(
      'paper',
      { w: 532, grow: 1 },
      panel(
        'm_pan_Notice',
        { grow: 1, props: { elasticEnabled: true } },
        txt('m_txt_Notice', '', {
          x: 0,
          y: 0,
          w: 480,
          wrap: true,
          sample:
            '亲爱的冒险者：\n\n银月森林的封印已经松动，新的BOSS「赤焰龙」将在每晚八点苏醒。击败它可获得炽月套装碎片。\n\n更新内容\n1. 新增世界BOSS玩法\n2. 优化了背包的整理速度\n3. 修复了若干显示问题\n\n感谢你的支持！',
          props: { overflow: 'visible' },
        }),
      ),
    ),
    btn('', '确定', { name: 'sure' }),
    close(),
  ),

  // Right above the menu, so that the lines about gains begin over its paper and rise away from the words.
  bareDialog(
    'NpcGuide',
    { w: 600, h: 340, root: { bottom: 96 } },
    img('', 'paper', { x: 0, y: 104, w: 600, h: 196 }),
    img('m_img_Npc', '', { x: 8, y: -9, w: 260, h: 300, sample: 'ui_comm2/npc_ta1.png' }),
    btn('m_btn_Sure', '确认', { x: 322, y: 258 }),
    txt('m_txt_Talk', '', {
      x: 268,
      y: 116,
      w: 308,
      h: 136,
      colour: '#5c411f',
      wrap: true,
      sample: '团长大人，背包快要装不下了。把用不到的装备熔炼掉，可以换到魔力之心哦！',
      props: { surface: 'paper' },
    }),
  ),

  // Slides in from one side right above the menu, below the fight; the figure looks out over the paper.
  view(
    'NpcTalk',
    { w: 640, h: 300, root: { y: 780 } },
    box(
      'm_grp_Info',
      { x: 0, y: 0, w: 470, h: 260, surface: 'paper' },
      img('', 'paper', {
        x: 10,
        y: 60,
        w: 450,
        h: 200,
        props: { ...FILL, left: 10, right: 10, top: 60, mouseEnabled: true },
      }),
      btn('m_btn_Sure', '继续', {
        name: 'Hide',
        role: 'go',
        x: 312,
        y: 186,
        w: 134,
        props: { mouseEnabled: true },
      }),
      img('m_img_Npc', '', { x: 14, y: 20, w: 200, h: 231, sample: 'ui_comm2/npc_ta3.png' }),
      txt('m_txt_Talk', '', {
        x: 212,
        y: 76,
        w: 236,
        h: 108,
        wrap: true,
        sample: '小心！前面的BOSS会召唤小怪，先把它们清掉。',
      }),
    ),
  ),
];
