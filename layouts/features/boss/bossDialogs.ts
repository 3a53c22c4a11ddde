/*
 * Builds the boss reward, multi-fight and reminder popups, together with the two list rows they
 * draw. Small helpers return a Piece for one repeated block, the dialogs nest those blocks between
 * a title and a close button, and the exported array hands over the finished results. A list finds
 * its row through the view's string name, so the BossItemIcon and BossTipsItem strings must match
 * on both sides. Captions that never change are written here with an empty first argument, while
 * texts filled in later carry a member name and a sample.
 */
import { btn, check, img, item, txt } from '../../kit/controls';
import { box, card, col, hbox, list, pile, row } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { close, dialog, title, view } from '../../kit/templates';

/** One kind of reward: its name over its icons. */
const prizes = (caption: string, h: number, icons: Piece): Piece =>
  pile(
    { w: 532, h, across: 'stretch' },
    img('', 'well'),
    col({ pad: [10, 0, 0, 20], gap: 6 }, txt('', caption, { look: 'gold', w: 490, text: 'center' }), icons),
  );

/**
 * The row is 146 high because the BossItemIcon view is 145. In a 204 high prize block that leaves
 * 58 for the caption, padding and gap, so a taller icon needs a taller block too.
 */
const prizeRow = (member: string): Piece =>
  list(member, 'BossItemIcon', { w: 490, h: 146, gap: [30, 0], scroll: 'none', rows: 1, centred: true });

/** Dialogs that end with rules keep them off the frame's corners. */
const RULES = [62, 24, 46, 24] as const;
/**
 * At 520 wide a rule stays inside the 532 wide prize blocks above it.
 */
const rule = (words: string): Piece => txt('', words, { look: 'small', w: 520 });

/**
 * These lists use ItemIcon rows of 126, so their blocks are 184 high: the 58 left for caption and
 * spacing is the same as in the 204 blocks with 146 rows.
 */
const fieldRewards = dialog(
  'BossFieldRewardInfo',
  { gap: 12, pad: RULES },
  title('m_txt_Title', '奖励说明'),
  prizes(
    '魔龙奖励',
    184,
    list('m_list_Owner', 'ItemIcon', {
      w: 490,
      h: 126,
      gap: [30, 0],
      scroll: 'none',
      rows: 1,
      centred: true,
    }),
  ),
  prizes(
    '普通奖励',
    184,
    list('m_list_Join', 'ItemIcon', { w: 490, h: 126, gap: [30, 0], scroll: 'none', rows: 1, centred: true }),
  ),
  col(
    { gap: 4 },
    rule('1.四个深渊奥瑞斯中随机有一个变身成深渊魔龙'),
    rule('2.BOSS变身成为深渊魔龙后奖励会升级'),
    rule('3.BOSS死亡时积分最高的行会获得优胜奖'),
  ),
  close(),
);

/** How likely a reward is; the picture points down, so it stands on its head. */
const chance = (member: string, hidden: boolean, ...words: Piece[]): Piece =>
  hbox(
    member,
    { x: 0, y: 122, h: 22, gap: 2, hidden, props: { centerX: 0 } },
    img('', 'ui_comm2/pointer.png', { w: 16, h: 12, props: { rotation: 180, anchorX: 0.5, anchorY: 0.5 } }),
    ...words,
  );

/**
 * Both chance strips lie at y 122 and are 22 high, ending at 144 of 145. The low one starts
 * visible and the high one hidden; showing the second means hiding the first, or their words
 * overlap. The high strip joins a number to fixed words, so 5 reads as 5倍几率.
 */
const likely = view(
  'BossItemIcon',
  { w: 100, h: 145, surface: 'night' },
  item('m_item_Icon', { x: 0, y: 0 }),
  chance('m_grp_Low', false, txt('', '低几率', { look: 'least' })),
  chance(
    'm_grp_High',
    true,
    txt('m_txt_Num', '', { look: 'least', colour: '#ffd476', sample: '5' }),
    txt('', '倍几率', { look: 'least', colour: '#ffd476' }),
  ),
);

/**
 * The two rule boxes lie on top of each other in one 520 by 84 pile, and the second starts hidden.
 * Because the pile keeps its height, swapping three rules for two does not move the rest of the
 * dialog.
 */
const rewards = dialog(
  'BossRewardInfo',
  { gap: 12, pad: RULES },
  title('m_txt_Title', '奖励说明'),
  prizes('归属奖励', 204, prizeRow('m_list_Owner')),
  prizes('参与奖励', 204, prizeRow('m_list_Join')),
  pile(
    { w: 520, h: 84 },
    box(
      'm_box_ZLBoss',
      { w: 520, h: 84, flow: 'column', gap: 4 },
      rule('1.首个对BOSS造成伤害的玩家可以获得归属'),
      rule('2.当归属的玩家被其他玩家击败，移交归属权'),
      rule('3.BOSS死亡时最终归属的玩家获得归属奖励'),
    ),
    box(
      'm_box_QMBoss',
      { w: 520, h: 84, flow: 'column', gap: 4, hidden: true },
      rule('1.全民BOSS参与击杀即可以获得奖励。'),
      rule('2.伤害排名第一将获得双倍奖励！'),
    ),
  ),
  close(),
);

/**
 * The caption is right-aligned in 180, so each value starts at 184 however long its caption is.
 */
const left = (caption: string, value: Piece): Piece =>
  row({ gap: 4, h: 34 }, txt('', caption, { look: 'note', w: 180, text: 'right' }), value);

/**
 * The chosen number is a txt laid over the input picture, not a field to type in; the minus and
 * plus buttons stand on either side of it.
 */
const times = dialog(
  'BossMultipleFight',
  { gap: 14 },
  title('m_txt_Title', '多倍挑战'),
  col(
    { w: 400 },
    left('剩余门票：', txt('m_txt_TicketNum', '', { look: 'value', w: 120, sample: '12' })),
    left('剩余挑战次数：', txt('m_txt_ChallengeNum', '', { look: 'value', w: 120, sample: '5/10' })),
  ),
  card(
    'well',
    { w: 532, pad: [16, 20, 20, 20], gap: 14 },
    txt('', '请选择要多倍挑战的次数', { text: 'center' }),
    row(
      { gap: 14, along: 'center' },
      btn('', '-', { name: 'Reduce', role: 'mini', w: 70 }),
      pile(
        { w: 140, h: 56, across: 'stretch' },
        img('', 'input'),
        txt('m_txt_FightNum', '', { look: 'head', text: 'center', sample: '5' }),
      ),
      btn('', '+', { name: 'Add', role: 'mini', w: 70 }),
    ),
  ),
  check('m_ckb_Multiple', '在主页快捷入口也使用多倍挑战', { on: true }),
  row({ gap: 44 }, btn('', '取消', { name: 'cancel', role: 'second' }), btn('', '确认', { name: 'Fight' })),
  close(),
);

/**
 * Shared style of the column headings. Each heading adds its own width after the spread: 180, 130
 * and 190 fill the 500 wide row.
 */
const HEAD = { look: 'gold', size: 20, text: 'center' } as const;

/**
 * The height is fixed, so the growing list takes what the title and headings leave. It is 14 wider
 * than its 500 wide rows.
 */
const reminders = dialog(
  'BossTips',
  { h: 760, gap: 10 },
  title('m_txt_Title', 'BOSS提醒'),
  row(
    { w: 500 },
    txt('', 'BOSS', { ...HEAD, w: 180 }),
    txt('', '等级', { ...HEAD, w: 130 }),
    txt('', '提醒状态', { ...HEAD, w: 190 }),
  ),
  list('m_list_Boss', 'BossTipsItem', { w: 514, grow: 1, gap: 8 }),
  close(),
);

/**
 * Columns end at 180, 310 and 492, following the heading widths of the dialog. The checkbox and
 * the red refusal text share the last column, so only one of them can be visible at a time.
 */
const reminder = view(
  'BossTipsItem',
  { w: 500, h: 55, surface: 'paper' },
  img('', 'paper', { w: 500, h: 55 }),
  check('m_ckb_Setting', '复活时提醒', { x: 326, y: 6 }),
  txt('m_txt_Name', '', {
    x: 8,
    y: 0,
    w: 172,
    h: 50,
    text: 'center',
    sample: oneOf('余烬古龙', '水晶巨像', '绿林斧手'),
  }),
  txt('m_txt_Lvl', '', {
    x: 180,
    y: 0,
    w: 130,
    h: 50,
    look: 'note',
    text: 'center',
    sample: oneOf('魔导30', '320级'),
  }),
  txt('m_txt_Not', '挑战等级不足', {
    x: 310,
    y: 0,
    w: 182,
    h: 50,
    look: 'note',
    colour: '#bd0000',
    text: 'center',
    hidden: true,
  }),
);

export const bossDialogs = [fieldRewards, likely, rewards, times, reminders, reminder];
