/*
 * Builds the layouts for a mailbox: a page with the list of letters, the cell for one letter, and
 * a page that shows a letter with its attachments. The list names its cell by the string MailItem,
 * so the two must be renamed together. States such as read and unread, or claimed and unclaimed,
 * are separate pieces laid at or near the same spot, with some of them hidden at the start.
 * Changing state is thus a matter of visibility and not of moving pieces.
 */
import { btn, img, txt } from '../kit/controls';
import { alt, box, list, panel } from '../kit/groups';
import { oneOf } from '../kit/samples';
import { host } from '../kit/host';
import { page, view } from '../kit/templates';

/**
 * Shared by the cell's backgrounds and its content box, so that they take part in mouse input
 * alike.
 */
const TAPS = { mouseEnabled: true };

/**
 * Both backgrounds of a letter use this, so read and unread cells cover the same 560 by 150 area.
 * The spread is needed to keep mouseEnabled beside the grid, as a second props object would
 * replace the first.
 */
const GROUND = { x: 0, y: 0, w: 560, h: 150, props: { ...TAPS, sizeGrid: '20,20,24,20' } };
/**
 * The envelope has one place in both states and does not jump when a letter is read. It ends at 26
 * + 80 = 106, which leaves 20 before the title and time at 126.
 */
const LETTER = { x: 26, y: 33, w: 80, h: 80 };

/**
 * In the cell both state boxes start hidden, and the content box stands apart from them so that
 * title, time and gift need only one copy. On the letter's page the two short rules and the
 * caption between them span 224 + 80 + 224 = 528, the width of the rule under the title; a wider
 * caption needs shorter rules. The claim and confirm buttons share one spot, with confirm hidden
 * at first.
 */
export const mail = [
  page(
    'MailSystem',
    { menu: false, endsEarly: 'm_img_Castle' },
    host('mail'),
    txt('', '邮箱列表', { look: 'head' }),
    list('m_list_Mail', 'MailItem', { w: 572, grow: 1, select: true }),
    btn('m_btn_Get', '一键领取'),
    txt('m_txt_Empty', '空空如也，干净如斯', {
      x: 0,
      y: 540,
      w: 640,
      look: 'subHead',
      text: 'center',
      hidden: true,
    }),
  ),

  view(
    'MailItem',
    { w: 560, h: 150, surface: 'paper' },
    box(
      'm_grp_Unread',
      { x: 0, y: 0, w: 560, h: 150, hidden: true, sample: true },
      img('', 'ui_right/ta_bg1.png', GROUND),
      img('', 'ui_left/mail_new.png', LETTER),
      img('', 'redDot', { x: 92, y: 26 }),
    ),
    box(
      'm_grp_Read',
      { x: 0, y: 0, w: 560, h: 150, hidden: true },
      img('', 'paper', GROUND),
      img('', 'ui_left/mail_read.png', LETTER),
    ),
    box(
      '',
      { name: 'Content', x: 0, y: 0, w: 560, h: 150, props: TAPS },
      txt('m_txt_Title', '', {
        x: 126,
        y: 34,
        w: 300,
        look: 'subHead',
        sample: oneOf('竞技场排名奖励', '世界BOSS奖励', '欢迎来到月影大陆'),
      }),
      txt('m_txt_Time', '', { x: 126, y: 80, w: 300, look: 'note', sample: '2024-10-24 20:15' }),
      img('m_img_Unget', 'ui_activity/gift_0.png', {
        x: 456,
        y: 36,
        w: 72,
        h: 72,
        hidden: true,
        sample: true,
      }),
      img('m_img_Get', 'ui_comm2/ico_receive.png', { x: 438, y: 34, hidden: true }),
    ),
  ),

  page(
    'MailInfo',
    { pad: 0, menu: false },
    img('', 'paper', { x: 16, y: 104, w: 608, h: 904 }),
    img('', 'paperMoon', { x: 420, y: 450 }),
    img('', 'lineAcross', { x: 56, y: 166, w: 528 }),
    // Rules of the same kind as under the title stand in place of its hyphens.
    txt('', '--------------------------附件--------------------------', { x: 16, y: 652, hidden: true }),
    img('', 'lineAcross', { x: 56, y: 665, w: 224 }),
    txt('', '附件', { x: 280, y: 650, w: 80, h: 32, look: 'note', text: 'center', surface: 'paper' }),
    img('', 'lineAcross', { x: 360, y: 665, w: 224 }),
    txt('m_txt_Title', '', {
      x: 48,
      y: 120,
      w: 544,
      look: 'head',
      text: 'center',
      surface: 'paper',
      sample: '竞技场排名奖励',
    }),
    img('m_img_Get', 'ui_comm2/ico_receive.png', { x: 496, y: 570, hidden: true }),
    panel(
      '',
      // Wider than its text, for the scroll bar.
      { x: 48, y: 184, w: 568, h: 450, props: { elasticEnabled: true } },
      txt('m_txt_Content', '', {
        x: 0,
        y: 0,
        w: 544,
        wrap: true,
        surface: 'paper',
        sample:
          '亲爱的冒险者：\n\n恭喜你在昨日的竞技场中获得第128名，奖励已经随信附上，请在三十天内领取。\n\n愿月光照亮你的旅途。',
        props: { overflow: 'visible' },
      }),
    ),
    img('', 'well', { x: 32, y: 690, w: 576, h: 300 }),
    list('m_list_Reward', 'ItemIcon', { x: 50, y: 708, w: 550, h: 268, columns: 4, gap: [44, 36] }),
    alt(
      { x: 220, y: 1026 },
      btn('m_btn_Get', '领取附件'),
      btn('m_btn_Sure', '确定', { name: 'Sure', hidden: true }),
    ),
  ),
];
