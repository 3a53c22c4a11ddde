/*
 * Lays out the world boss screens: an announcement, the main page, the rankings, the rewards and
 * the rows they share. Tabbed pages pair a row of tabs with a stack of sheets, and the sheets are
 * named item0, item1 and so on in the order of the tabs. Positions inside a sheet count from the
 * sheet's own corner, since the stack already places it below the tabs. The sample times come from
 * the shared opening hours, so they follow a change made there.
 */
import { clockTime, HOURS, minutesOf } from '../../../content/hours';
import { ani, bar, btn, img, type Options, txt } from '../../kit/controls';
import { box, hbox, list, panel, stack, tabs, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { placeMark } from '../../kit/placeMark';
import { host } from '../../kit/host';
import { onPedestal } from '../../kit/pedestal';
import { icons, oneOf, shown } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

const CENTRE = { text: 'center' } as const;
/**
 * Rows are 560 wide, which leaves 14 of the list's width free beside them.
 */
const ROWS = { x: 40, w: 574 } as const;

/**
 * Five reward columns with four gaps of 6 leave 100 for each icon: 524 - 24 = 500.
 */
const bill = dialog(
  'WorldBossBill',
  { h: 740 },
  title('m_txt_Title', '世界BOSS来袭'),
  box(
    '',
    { w: 520, h: 280 },
    img('', 'well', { x: 0, y: 0, w: 520, h: 280 }),
    img('', 'glow', { x: 120, y: 0, w: 280, h: 280 }),
    ani('', 'monster/m528_s/4.atlas', { x: 260, y: 186, plays: true, props: { anchorX: 0.5, anchorY: 0.5 } }),
  ),
  txt('', '有概率获得', { look: 'gold' }),
  list('m_list_Rewards', 'ItemIcon', {
    name: 'Rewards',
    w: 524,
    h: 130,
    columns: 5,
    gap: [6, 0],
    scroll: 'none',
  }),
  txt('m_txt_Time', '', { look: 'subHead', w: 500, ...CENTRE, sample: '距离开始：00:12:30' }),
  txt('m_txt_Des', '※参加世界BOSS有概率获得特制称号盒&神圣钥匙', {
    look: 'note',
    w: 500,
    h: 30,
    ...CENTRE,
    wrap: true,
  }),
  btn('m_btn_Go', '按钮', { sample: '立即前往' }),
  close(),
);

/** Pages below the tabs. */
const PAGE = { x: 0, y: 166, w: 640, h: 954 } as const;
/**
 * Takes only its size from PAGE; adding the y of 166 here as well would push the contents down
 * twice. The name must carry the sheet's index within its stack.
 */
const sheet = (name: string, ...pieces: Piece[]): Piece =>
  box('', { name, w: PAGE.w, h: PAGE.h, surface: 'night' }, ...pieces);

/**
 * The health text repeats the bar's x, y and width so that it lies on top of it. The pedestal's
 * top and height, 470 and 70, are passed to onPedestal again, so change them in both places. The
 * description panel starts hidden and covers 736 to 936, which includes the battle button at 790;
 * only one of the two should be visible.
 */
const boss = sheet(
  'item0',
  img('', 'well', { x: 16, y: 0, w: 608, h: 726 }),
  img('', 'glow', { x: 100, y: 80, w: 440, h: 440, props: { alpha: 0.6 } }),
  img('', 'pedestal', { x: 168, y: 470, w: 304, h: 70 }),
  txt('', '挑战时间', { x: 32, y: 14, h: 34, look: 'note' }),
  txt('m_txt_Time', '', {
    x: 126,
    y: 14,
    w: 300,
    h: 34,
    look: 'value',
    sample: HOURS.worldBoss.map(clockTime).join('-'),
  }),
  ani('m_ani_Boss', 'monster/m528_s/4.atlas', {
    x: 320,
    y: onPedestal(470, 1.6, 70),
    plays: true,
    props: { anchorX: 0.5, anchorY: 0.5, scaleX: 1.6, scaleY: 1.6 },
  }),
  txt('m_txt_Name', '', { x: 100, y: 64, w: 440, look: 'head', ...CENTRE, sample: '余烬古龙 Lv.320' }),
  bar('m_bar_Hp', 'progressBoss', { x: 80, y: 562, w: 480, sample: 0.62 }),
  txt('m_txt_Hp', '', {
    x: 80,
    y: 562,
    w: 480,
    h: 30,
    look: 'small',
    colour: '#ffffff',
    ...CENTRE,
    surface: 'picture',
    sample: '62%',
  }),
  btn('m_btn_Reward', '查看奖励', { role: 'second', x: 98, y: 640 }),
  btn('', '战况', { name: 'Rank', role: 'second', x: 342, y: 640 }),
  box(
    'm_grp_BossInfo',
    { x: 16, y: 736, w: 608, h: 200, surface: 'paper', hidden: true },
    img('', 'paper', { x: 0, y: 0, w: 608, h: 200 }),
    txt('', '说明：', { x: 24, y: 14, look: 'subHead' }),
    txt('m_txt_BossInfo', '', {
      x: 24,
      y: 50,
      w: 560,
      h: 136,
      look: 'note',
      wrap: true,
      props: { valign: 'top' },
      sample: `世界BOSS每天${clockTime(HOURS.worldBoss[0])}来袭，持续${minutesOf(HOURS.worldBoss)}分钟。\n造成伤害即可获得奖励，击杀者的行会另有奖励。`,
    }),
  ),
  btn('m_btn_Battle', '进入战斗', { x: 220, y: 790 }),
);

/** What others have found stands at the foot of the page. */
const NEWS = { y: 782, h: 156 } as const;

/**
 * Heights follow from NEWS: the list starts at 96 and is 782 - 108 = 674 high, so it ends at 770,
 * 12 above the news. The news panel is inset by 12 at top and bottom. The empty text lies in the
 * list's area and starts hidden.
 */
const halidoms = sheet(
  'item1',
  img('', 'night', { x: 16, y: 0, w: 608, h: 84 }),
  txt('', '1.神圣钥匙可以开启圣物宝箱\n2.神圣钥匙会在世界BOSS击杀过程中和最后一击掉落', {
    x: 36,
    y: 10,
    w: 568,
    look: 'note',
  }),
  txt('m_txt_Empty', '您还没有任何圣物', { x: 16, y: 260, w: 608, look: 'subHead', ...CENTRE, hidden: true }),
  host('halidom', NEWS.y),
  img('', 'well', { x: 16, w: 608, ...NEWS }),
  panel(
    'm_pan_Msg',
    { x: 30, y: NEWS.y + 12, w: 588, h: NEWS.h - 24 },
    vbox('m_grp_Msg', { w: 580, gap: 8, sample: icons(4, 1, 0, 'HalidomUseItem') }),
  ),
  list('m_list_Halidom', 'HalidomItem', { x: 52, y: 96, w: 552, h: NEWS.y - 108, columns: 3, gap: [28, 16] }),
);

/**
 * The boss sheet is item0 and the halidom sheet item1, matching the two tabs.
 */
const main = page(
  'WorldBossMain',
  { pad: 0, menu: false },
  tabs('m_tab_Boss', ['世界BOSS', '圣物'], { x: 148, y: 96 }),
  stack('m_stk_Boss', PAGE, boss, halidoms),
);

/**
 * Heading, x and width of each column. The empty heading is replaced by the name passed to
 * ranking. The first two x values are the row's own 0 and 88 plus the list's 40, so headings stand
 * over their columns.
 */
const COLUMNS = [
  ['排行', 40, 90],
  ['', 128, 170],
  ['奖励', 302, 284],
] as const;

/**
 * Centres both texts in the band below the list: 892 + 18 and 874 + 36 are both 910. The damage
 * text overrides the look, which works only because its own look comes after the spread.
 */
const DAMAGE = { y: 892, h: 36, look: 'subHead' } as const;

/**
 * The tuple holds the member names of the list, the rank text and the damage text, in that order;
 * all three are strings, so a swapped pair still compiles. An empty column heading falls through
 * to who, giving 玩家名 on the first sheet and 行会名 on the second.
 */
const ranking = (
  place: number,
  who: string,
  [rows, rank, damage]: readonly [string, string, string],
): Piece =>
  sheet(
    `item${place}`,
    img('', 'night', { x: 40, y: 0, w: 560, h: 46 }),
    ...COLUMNS.map(([head, x, w]) =>
      txt('', head || who, { x, y: 4, w, h: 38, look: 'gold', size: 22, ...CENTRE }),
    ),
    list(rows, 'WorldBossRankItem', { ...ROWS, y: 56, h: 806 }),
    img('', 'night', { x: 40, y: 874, w: 560, h: 72 }),
    txt(rank, '', { ...DAMAGE, x: 60, w: 240, sample: '我的排名：12' }),
    txt(damage, '', { ...DAMAGE, x: 300, w: 280, text: 'right', look: 'value', sample: '伤害：12860.5万' }),
  );

/**
 * The numbers 0 and 1 become the sheet names item0 and item1, so they must follow the order of the
 * tabs.
 */
const rank = page(
  'WorldBossRank',
  { pad: 0, menu: false },
  tabs('m_tab_Rank', ['个人排名', '行会排名'], { x: 148, y: 96 }),
  stack(
    'm_stk_Rank',
    PAGE,
    ranking(0, '玩家名', ['m_list_Personal', 'm_txt_SelfRank', 'm_txt_SelfDamage']),
    ranking(1, '行会名', ['m_list_Guild', 'm_txt_GuildRank', 'm_txt_GuildDamage']),
  ),
);

/**
 * One set of rank pieces, all placed in the same box of the row below. The parameter named place
 * in ranking is a page index and has nothing to do with this.
 */
const place = placeMark(18, 6, true, 'num_20');

/**
 * Name, damage and the 无 text all start hidden. The last one overlaps the name, so show either it
 * or the other two.
 */
const rankRow = view(
  'WorldBossRankItem',
  { w: 560, h: 120, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 560, h: 120 }),
  box('', { x: 0, y: 24, w: 90, h: 72 }, place.plain, place.number, place.badge),
  txt('m_txt_Name', '', {
    x: 88,
    y: 16,
    w: 152,
    h: 50,
    look: 'subHead',
    size: 20,
    ...CENTRE,
    wrap: true,
    hidden: true,
    sample: shown(oneOf('银月守望者', '暮色旅人', '长名字的冒险者')),
  }),
  txt('m_txt_Empty', '无', { x: 88, y: 42, w: 152, look: 'note', ...CENTRE, hidden: true }),
  txt('m_txt_Damage', '', {
    x: 88,
    y: 70,
    w: 152,
    look: 'value',
    size: 18,
    ...CENTRE,
    hidden: true,
    sample: shown('伤害：12860.5万'),
  }),
  hbox('m_grp_Reward', { x: 243, y: 22, h: 65, gap: 12, sample: icons(4, 0.65) }),
);

/** The row's milestone, what it brings, and whether it was taken. */
const rewardRow = view(
  'WorldBossRewardItem',
  { w: 560, h: 160, surface: 'paper' },
  img('m_img_Bg', 'paper', { name: 'Bg', x: 0, y: 0, w: 560, h: 160 }),
  txt('m_txt_Title', '', {
    x: 24,
    y: 10,
    w: 300,
    look: 'subHead',
    size: 22,
    sample: oneOf('第1名', '第2名', '第3名', '第4-10名'),
  }),
  txt('m_txt_Damage', '', { x: 330, y: 10, w: 206, look: 'value', text: 'right', hidden: true }),
  hbox('m_grp_Reward', { x: 24, y: 44, h: 80, gap: 14, sample: icons(4, 0.8) }),
  box(
    'm_grp_Receive',
    { x: 430, y: 54, w: 120, h: 84, hidden: true },
    btn('m_btn_Receive', '领取', { role: 'miniGo', x: 4, y: 14 }),
    img('m_img_Receive', 'ui_comm2/ico_receive.png', { x: 5, y: 2, hidden: true }),
  ),
);

/**
 * Options come last and override the defaults: { h: 740 } ends the guild list 16 above the luck
 * band at 756.
 */
const milestones = (member: string, options: Options = {}): Piece =>
  list(member, 'WorldBossRewardItem', { ...ROWS, y: 0, h: 940, ...options });

/**
 * Sits at 912, so a list above it must end earlier; the damage list stops at 896 for this reason.
 */
const note = (words: string): Piece => txt('', words, { x: 16, y: 912, w: 608, look: 'note', ...CENTRE });

/**
 * The output sheet has no note, so its list keeps the full 940.
 */
const rewards = page(
  'WorldBossReward',
  { pad: 0, menu: false },
  tabs('m_tab_Reward', ['行会奖励', '输出奖励', '伤害奖励'], { x: 121, y: 96, width: 130 }),
  stack(
    'm_stk_Reward',
    PAGE,
    sheet(
      'item0',
      host('guild', 760),
      milestones('m_list_Guild', { h: 740 }),
      img('', 'night', { x: 16, y: 756, w: 608, h: 144 }),
      txt('', '幸运\n奖励', { x: 36, y: 790, w: 80, look: 'gold', ...CENTRE }),
      hbox('m_grp_Luck', { x: 136, y: 766, h: 100, gap: 16, sample: icons(4) }),
      note('※排名奖励在活动结束后结算，以邮件形式发放'),
    ),
    sheet('item1', milestones('m_list_Output')),
    sheet('item2', milestones('m_list_Damage', { h: 896 }), note('※伤害奖励将在每天零点整刷新')),
  ),
);

/**
 * Reuses the milestone row without tabs. In that row the claim button and the received mark sit in
 * one hidden group, so showing the mark means showing the group as well.
 */
const damageRewards = page(
  'WBossDamageReward',
  { menu: false, gap: 10 },
  txt('', '伤害奖励', { look: 'gold' }),
  list('m_list_Reward', 'WorldBossRewardItem', { w: 574, grow: 1 }),
);

/**
 * Rows are exported beside the pages because lists refer to them by name.
 */
export const worldBoss = [bill, main, rank, rankRow, rewardRow, rewards, damageRewards];
