/*
 * Lays out the screens of the guild war: a main page with five entries, dialogs for the chairman's
 * reward, for sharing out rewards and for the daily exploration, a page of cards to pick, and the
 * rankings. Rows are separate views that lists request by name, so a renamed view needs the same
 * change in its lists. The rankings share one set of columns between heads and rows, and their
 * rows are drawn at a reduced scale to fit beside the tabs. The array at the end hands all of it
 * out.
 */
import { chosenFrame } from '../../kit/chosenFrame';
import { btn, img, item, scaled, springy, txt, type TextOptions } from '../../kit/controls';
import { box, hbox, list, panel, stack, tool } from '../../kit/groups';
import { flipCard, flipGround } from '../../kit/flipCards';
import type { Piece } from '../../kit/Piece';
import { icons, oneOf } from '../../kit/samples';
import { standingTabs } from '../../kit/standingTabs';
import { close, dialog, page, title, view } from '../../kit/templates';

/**
 * Lets groups and cells that hold rewards receive taps.
 */
const TAPS = { mouseEnabled: true };

/** A pillar of the ruin. */
const pillar = (x: number, y: number, h: number): Piece =>
  img('', 'ui_fight/war_pillar.png', { x, y, w: Math.round((h * 110) / 190), h });

/**
 * Entries stand 122 apart, so index 0 is at 40 and index 4 at 528. The type of the sign demands a
 * slash, which makes a bare file name without its folder a compile error.
 */
const place = (
  member: string,
  name: string,
  sign: `${string}/${string}`,
  word: string,
  index: number,
): Piece => springy(tool(member, sign, word, { name, x: 40 + index * 122, y: 648 }));

/**
 * Pillar widths follow from their heights: 250 gives 145 and 340 gives 197. The tall middle one
 * ends at 550, 18 lower than its neighbours at 532. The plate and m_txt_Desc share one rectangle
 * and have to move together.
 */
const hub = page(
  'GuildWarMain',
  { pad: 0 },
  img('', 'well', { x: 16, y: 104, w: 608, h: 520 }),
  img('', 'glow', { x: 40, y: 110, w: 560, h: 560, props: { alpha: 0.6 } }),
  img('', 'pedestal', { x: 90, y: 470, w: 460, h: 106 }),
  pillar(128, 282, 250),
  pillar(368, 282, 250),
  pillar(226, 210, 340),
  place('', 'Rank', 'ui_task/task_5.png', '排行', 0),
  place('m_img_BattleReward', 'BattleReward', 'ui_item/item_001844.png', '争夺奖励', 1),
  place('', 'ChairmanReward', 'ui_right/ac_ti7.png', '会长奖励', 2),
  place('m_img_Explore', 'Explore', 'ui_item/item_000536.png', '探索', 3),
  place('m_img_Distribution', 'Distribution', 'ui_guild/gu_gi_4.png', '分配奖励', 4),
  img('', 'plate', { x: 120, y: 766, w: 400, h: 48 }),
  txt('m_txt_Time', '', {
    x: 16,
    y: 826,
    w: 608,
    h: 36,
    look: 'value',
    text: 'center',
    sample: '距离开启：2小时12分30秒',
  }),
  txt('m_txt_Desc', '', {
    x: 120,
    y: 766,
    w: 400,
    h: 48,
    colour: '#ffe9ae',
    text: 'center',
    sample: '今天是遗迹争夺战的日子，过时不候',
  }),
  btn('m_btn_GoBattle', '全军出击', { x: 220, y: 884 }),
);

/**
 * The list does not scroll, so its rewards have to fit into 140 of height.
 */
const chairmanReward = dialog(
  'GuildWarChairmanReward',
  { h: 350 },
  title('m_txt_Title', '会长奖励'),
  img('', 'well', { x: 24, y: 62, w: 532, h: 184 }),
  list('m_list_Reward', 'ItemIcon', {
    x: 55,
    y: 92,
    w: 494,
    h: 140,
    columns: 4,
    gap: [23, 45],
    scroll: 'none',
    centred: true,
    select: true,
  }),
  txt('', '-遗迹占领获胜行会会长奖励\n-奖励通过邮件发送', {
    x: 24,
    y: 258,
    w: 532,
    look: 'note',
    text: 'center',
  }),
  close(),
);

/**
 * The frame covers the full 240 by 70 of the row. It has a name but no member, and the other row
 * of the sharing dialog uses the same name, selectBox; keep the two alike.
 */
const member = view(
  'GuildWarDisMemItem',
  { w: 240, h: 70, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 240, h: 70 }),
  txt('m_txt_NickName', '', {
    x: 14,
    y: 8,
    w: 146,
    h: 26,
    size: 20,
    sample: oneOf('长名字的守望者', '暮色旅人'),
  }),
  txt('m_txt_OnlineStatus', '', {
    x: 156,
    y: 8,
    w: 72,
    h: 26,
    look: 'least',
    text: 'right',
    sample: oneOf('在线', '12小时前'),
  }),
  txt('m_txt_Position', '', { x: 14, y: 36, w: 60, h: 24, look: 'small', sample: oneOf('副会长', '会员') }),
  txt('m_txt_GuildAct', '', {
    x: 78,
    y: 36,
    w: 150,
    h: 24,
    look: 'small',
    text: 'right',
    sample: '贡献：128600',
  }),
  chosenFrame('', 240, 70, { name: 'selectBox' }),
);

/**
 * The scaled item has the 60 between x = 12 and the start of the name at 72 to itself; a larger
 * scale has to leave that room.
 */
const spoil = view(
  'GuildWarDisRewardItem',
  { w: 220, h: 70, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 220, h: 70 }),
  item('m_item_Item', { x: 12, y: 8, scale: 0.52 }),
  txt('m_txt_ItemName', '', { x: 72, y: 16, w: 140, h: 34, size: 20, sample: oneOf('炽月之翼', '神圣钥匙') }),
  chosenFrame('', 220, 70, { name: 'selectBox' }),
);

/**
 * Both lists allow a selection, since sharing out needs a reward on the left and a member on the
 * right. Each list is 14 wider than its row, 234 for 220 and 254 for 240.
 */
const distribute = dialog(
  'GuildWarDistributeReward',
  { h: 760 },
  title('m_txt_Title', '分配奖励'),
  img('', 'well', { x: 24, y: 62, w: 532, h: 574 }),
  list('m_list_Rewards', 'GuildWarDisRewardItem', { x: 36, y: 76, w: 234, h: 546, gap: 6, select: true }),
  list('m_list_Mems', 'GuildWarDisMemItem', { x: 294, y: 76, w: 254, h: 546, gap: 6, select: true }),
  btn('', '分配', { name: 'Distribute', x: 190, y: 656 }),
  close(),
);

/**
 * Cards are added from index 5 down to 0, so card 0 comes last among them, and title and count
 * come after all six. Only card 1 gets true as its second argument.
 */
const cards = page(
  'GuildWarExploreSuccess',
  { pad: 0, menu: false, endsEarly: true },
  ...flipGround(),
  ...[5, 4, 3, 2, 1, 0].map((index) => flipCard(index, index === 1)),
  txt('m_txt_Title', '', { x: 120, y: 270, w: 400, look: 'screenTitle', text: 'center', sample: '探索奖励' }),
  txt('m_txt_ReamTimes', '', {
    x: 120,
    y: 324,
    w: 400,
    look: 'value',
    text: 'center',
    sample: '还可以挑选2份',
  }),
);

/**
 * The scene is a panel because the glow is larger than it: it runs from -40 to 280 while the panel
 * is 208 high. Both pillars are 104 wide and stand 52 from their edge. The price is centred, so it
 * stays in the middle above the button however long the number is.
 */
const explore = dialog(
  'GuildWarExplore',
  { h: 780 },
  title('m_txt_Title', '每日探索'),
  panel(
    '',
    { x: 24, y: 62, w: 532, h: 208, scroll: 'none', flow: 'free' },
    img('', 'well', { x: 0, y: 0, w: 532, h: 208 }),
    img('', 'glow', { x: 106, y: -40, w: 320, h: 320, props: { alpha: 0.7 } }),
    pillar(52, 22, 180),
    pillar(376, 22, 180),
    img('', 'ui_hero/r_avatar_4.png', { x: 176, y: 0, w: 180, h: 207 }),
  ),
  txt('', '有概率获得下列奖励：', { x: 24, y: 278, w: 532, look: 'subHead', text: 'center' }),
  img('', 'well', { x: 24, y: 316, w: 532, h: 284 }),
  list('m_list_Reward', 'ItemIcon', {
    x: 55,
    y: 330,
    w: 494,
    h: 262,
    columns: 4,
    gap: [23, 28],
    select: true,
  }),
  txt('', '※获胜行会成员每日可获得一次探索机会', { x: 24, y: 608, w: 532, look: 'small', text: 'center' }),
  btn('m_btn_Explore', '探索', { x: 190, y: 676 }),
  hbox(
    '',
    { x: 240, y: 634, h: 40, gap: 8, props: { centerX: 0 } },
    scaled('m_img_Cost', 36, { sample: 'ui_item/item_000086.png' }),
    txt('m_txt_Cost', '', { look: 'value', sample: '1200' }),
  ),
  close(),
);

/** Columns of both rankings; heads and rows share them. */
const COLUMNS = [
  { x: 0, w: 90 },
  { x: 90, w: 150 },
  { x: 240, w: 150 },
  { x: 390, w: 150 },
] as const;

/**
 * Later spreads win: the column sets x and w, and the options may override anything before them. A
 * column above 3 would spread undefined, which adds neither x nor w and raises no error.
 */
const cell = (member: string, words: string, column: number, options: TextOptions): Piece =>
  txt(member, words, { y: 0, h: 30, text: 'center', ...COLUMNS[column], ...options });

/**
 * Serves the guild ranking and the personal one alike. The third cell therefore stands under the
 * head 会长 in one and under 名称 in the other. The four columns add up to 90 + 3 * 150 = 540, the
 * width of the row.
 */
const rankRow = view(
  'GuildWarRankItem',
  { w: 540, h: 30, surface: 'paper' },
  cell('m_txt_Rank', '', 0, { size: 20, look: 'value', sample: oneOf('1', '2', '3', '4', '5') }),
  cell('m_txt_Name', '', 1, { size: 20, sample: oneOf('银月骑士团', '长名字的行会', '暮光') }),
  cell('m_txt_LeaderName', '', 2, { size: 20, sample: oneOf('长名字的守望者', '暮色旅人') }),
  cell('m_txt_Score', '', 3, { size: 20, look: 'value', sample: '128600' }),
);

/**
 * Picture and words for the place share one square, and their samples complement each other: the
 * first three entries have a picture and no words, the fourth has words and no picture.
 */
const reward = view(
  'GuildWarRewardItem',
  { w: 540, h: 170, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 540, h: 170 }),
  box(
    '',
    { x: 12, y: 22, w: 120, h: 120 },
    img('m_img_Rank', '', {
      x: 15,
      y: 15,
      w: 90,
      h: 90,
      sample: oneOf(...[1, 2, 3].map((place) => `ui_guild/gu_w_rank_${place}.png`), ''),
    }),
    txt('m_txt_Rank', '', {
      x: 0,
      y: 40,
      w: 120,
      h: 40,
      look: 'head',
      text: 'center',
      sample: oneOf('', '', '', '第4名'),
    }),
  ),
  hbox('m_grp_Reward', {
    x: 150,
    y: 16,
    h: 126,
    gap: 20,
    sample: icons(3),
    props: { ...TAPS, repeatX: 3, repeatY: 1, spaceX: 22 },
  }),
);

/**
 * The caption is 100 wide in a cell of 90, so it starts at -5 and sticks out equally on both
 * sides.
 */
const points = view(
  'GuildWarScoreItem',
  { w: 90, h: 140, surface: 'night', root: TAPS },
  txt('m_txt_Score', '', {
    x: -5,
    y: 0,
    w: 100,
    h: 28,
    look: 'small',
    colour: '#ffe9ae',
    text: 'center',
    sample: oneOf('200积分', '500积分', '1000积分'),
  }),
  item('m_item_Reward', { name: 'Reward', x: 0, y: 30, scale: 0.9, props: TAPS }),
);

/** The page beside the tabs is narrower than its rows. */
const SHRUNK = 0.9;
/**
 * 540 * 0.9 = 486, the width of a row as drawn. Backgrounds, captions and heads use it so that
 * they end flush with the rows.
 */
const WIDE = Math.round(540 * SHRUNK);
/**
 * Spread into the lists that show 540 wide rows. The cell scale and the width belong together: the
 * list is 498 wide, 12 more than a scaled row.
 */
const ROWS = { x: 0, w: WIDE + 12, cellScale: SHRUNK } as const;
/**
 * The size of every page in the stack. Sheets reach down to this height: with y = 180 the paper
 * starts at 166 and is 702 high, and the list is 670 high, ending 18 above the bottom.
 */
const PAGE = { w: WIDE + 12, h: 868 };

/**
 * Positions are scaled like the rows, so column 1 starts at 81 and is 135 wide. The font size is
 * not scaled. A fifth word would fail, as there is no fifth column to read x from.
 */
const heads = (y: number, words: readonly string[]): Piece[] =>
  words.map((word, column) =>
    txt('', word, {
      x: COLUMNS[column].x * SHRUNK,
      y,
      w: COLUMNS[column].w * SHRUNK,
      h: 36,
      look: 'gold',
      size: 20,
      text: 'center',
      surface: 'night',
    }),
  );

/** Rows of a ranking on one sheet. */
const sheet = (member: string, y: number): Piece[] => [
  img('', 'paper', { x: 0, y: y - 14, w: WIDE, h: PAGE.h - y + 14 }),
  img('', 'paperMoon', { x: (WIDE - 152) / 2, y: PAGE.h - 250 }),
  list(member, 'GuildWarRankItem', { ...ROWS, y, h: PAGE.h - y - 18, gap: 12 }),
];

/**
 * Spans the scaled row width, so the centred words stand over the middle of the list.
 */
const caption = (words: string, y: number): Piece =>
  txt('', words, {
    x: 0,
    y,
    w: WIDE,
    h: 40,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    surface: 'night',
  });

/**
 * The stack has one box for each tab, in the same order; moving a tab means moving its box. Heads
 * end 6 above the paper of their sheet: 124 + 36 = 160 against 166 on the first page, 36 against
 * 42 on the second. On the last page a score cell takes 90 + 8, so the fifth runs from 392 to 482
 * and is cut at the list's width of 454; another gap or width shifts that cut.
 */
const rankings = page(
  'GuildWarRankReward',
  { pad: 0 },
  standingTabs('m_tab_Ancient', ['行会排行', '个人排行', '行会奖励', '个人奖励'], {
    name: 'Ancient',
    x: 10,
    y: 104,
    width: 114,
    height: 72,
    size: 22,
  }),
  stack(
    'm_stk_Ancient',
    { x: 136, y: 104, ...PAGE },
    box(
      '',
      PAGE,
      img('', 'night', { x: 0, y: 0, w: WIDE, h: 116 }),
      txt('m_txt_Champion', '', {
        x: 0,
        y: 50,
        w: WIDE,
        h: 50,
        look: 'gold',
        size: 34,
        text: 'center',
        surface: 'night',
        sample: '银月骑士团',
      }),
      txt('', '上届争夺战结果', { x: 0, y: 14, w: WIDE, look: 'note', text: 'center', surface: 'night' }),
      ...heads(124, ['排行', '行会', '会长', '积分']),
      ...sheet('m_list_LastRank', 180),
    ),
    box('', PAGE, ...heads(0, ['排行', '行会', '名称', '积分']), ...sheet('m_list_PersonalRank', 56)),
    box(
      '',
      PAGE,
      img('', 'night', { x: 0, y: 0, w: WIDE, h: 200 }),
      caption('遗迹占领奖励', 8),
      hbox('m_grp_LordReward', {
        x: 30,
        y: 56,
        h: 126,
        gap: 16,
        sample: icons(4),
        props: { ...TAPS, centerX: -6 },
      }),
      list('m_list_GuildReward', 'GuildWarRewardItem', { ...ROWS, y: 212, h: PAGE.h - 212 }),
    ),
    box(
      '',
      PAGE,
      caption('个人积分排名奖励', 0),
      list('m_list_PersonReward', 'GuildWarRewardItem', { ...ROWS, y: 44, h: 612 }),
      img('', 'night', { x: 0, y: 668, w: WIDE, h: 200 }),
      caption('积分奖励', 674),
      list('m_list_ScoreReward', 'GuildWarScoreItem', {
        x: 16,
        y: 716,
        w: WIDE - 32,
        h: 146,
        rows: 1,
        // The last one in sight is cut in the middle, so that one sees that there are more.
        gap: 8,
        scroll: 'across',
      }),
    ),
  ),
);

/**
 * The only export: a layout that is defined above but not listed here does not leave this module.
 */
export const guildWar = [
  hub,
  chairmanReward,
  member,
  spoil,
  distribute,
  cards,
  explore,
  rankRow,
  reward,
  points,
  rankings,
];
