/*
 * Lays out the guild's main page, the directory of guilds with its row, and the dialogs for
 * searching and founding a guild. Small helpers turn a few words and a position into pieces, and
 * the screens are assembled from them at module load. The directory and the search dialog both
 * name GuildListItem as their cell, so a change to that row shows in both. Shared column constants
 * keep captions and values in line; positions mostly follow from sums of these numbers, so change
 * them together.
 */
import { bar, btn, coin, img, input, rich, springy, txt } from '../../kit/controls';
import { box, carrying, hbox, list, pile, row, stack, tabs } from '../../kit/groups';
import { host } from '../../kit/host';
import { pair } from '../../kit/pair';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { close, dialog, page, rowCell, title } from '../../kit/templates';

/**
 * Used by the feature tiles and the signs, where the outer piece takes the tap and the picture and
 * words inside it need no setting of their own.
 */
const TAPS = { mouseEnabled: true };
/**
 * Tile size that the grid in entry relies on: columns step by 310 and rows by 220, leaving gaps of
 * 12. Place 3 gives x = 1 * 310 and y = 1 * 220, so that tile ends at 310 + 298 = 608 and 220 +
 * 208 = 428, exactly the size of the box around it. A larger tile or a place of 4 would run out of
 * the box.
 */
const TILE = { w: 298, h: 208 };

/** A way into one of the guild's features. */
const entry = (name: string, caption: string, place: number, ...more: Piece[]): Piece =>
  springy(
    box(
      `m_grp_${name}`,
      {
        name,
        x: (place % 2) * 310,
        y: Math.floor(place / 2) * 220,
        ...TILE,
        surface: 'picture',
        props: TAPS,
      },
      img('', `ui_guild/way_${name}.png`, { x: 0, y: 0, ...TILE }),
      txt('', caption, { x: 0, y: more.length > 0 ? 132 : 154, w: TILE.w, look: 'head', text: 'center' }),
      ...more,
    ),
  );

/**
 * Extra line for a tile, passed to entry after the place. Its y of 162 counts on entry lifting the
 * caption from 154 to 132 as soon as it gets an extra piece; without that lift the two would
 * overlap.
 */
const grade = (member: string, sample: string): Piece =>
  txt(member, '', { x: 0, y: 162, w: TILE.w, look: 'value', size: 20, text: 'center', sample });

/** Columns of the guild's values. */
const LEFT = { x: 150, w: 262, caption: 96 };
/**
 * Starts 12 after the left column ends (150 + 262 = 412) and ends at 614, inside the panel that
 * reaches to 624.
 */
const RIGHT = { x: 424, w: 190, caption: 96 };

/**
 * The player's own values in the lower panel. Ends at 390 + 224 = 614 like the right column above,
 * with a wider caption for the longer words.
 */
const OWN = { x: 390, w: 224, caption: 124 };

/**
 * The boxes in m_stk_Guild stand in the same order as the words in m_tab_Guild: daily tasks,
 * benefits, contests. Move or add one and the other must follow. Mind the two kinds of
 * coordinates: pieces in the pile at y 376 use the page's numbers, such as y 428, while the texts
 * in carrying count from the picture that carries them, such as y 22 on the strip at 284. The
 * member's experience text covers the same x and width as its bar, so move both together.
 */
const hub = page(
  'GuildMain',
  { pad: 0, menu: false },
  img('', 'night', { x: 16, y: 104, w: 608, h: 168 }),
  img('', 'glow', { x: 14, y: 116, w: 140, h: 140, props: { alpha: 0.6 } }),
  img('', 'ui_comm3/fm_guildBattle.png', { x: 34, y: 138, w: 100, h: 100 }),
  carrying(
    img('', 'cost', { x: 16, y: 284, w: 608, h: 80 }),
    txt('', '行会公告', { x: 8, y: 22, w: 114, h: 36, colour: '#fff3d6', text: 'center', surface: 'night' }),
    txt('m_txt_Notice', '', {
      x: 152,
      y: 6,
      w: 440,
      h: 68,
      look: 'note',
      wrap: true,
      surface: 'paper',
      sample: '今晚八点一起打遗迹争夺战，请大家准时上线，不要忘记每日捐献！',
    }),
  ),
  pair('行会名称:', 'm_txt_Name', '银月骑士团', { ...LEFT, y: 120, value: { look: 'gold' } }),
  pair('行会会长:', 'm_txt_President', '长名字的守望者', { ...LEFT, y: 154 }),
  pair('行会等级:', 'm_txt_Lv', 'Lv32', { ...LEFT, y: 188 }),
  pair('行会经验:', 'm_txt_Exp', '128600/240000', { ...LEFT, y: 222 }),
  pair('行会ID:', 'm_txt_Id', '100286', { ...RIGHT, y: 120 }),
  pair('行会人数:', 'm_txt_Members', '48/60', { ...RIGHT, y: 154 }),
  pair('行会排名:', 'm_txt_Rank', '12', { ...RIGHT, y: 188 }),
  tabs('m_tab_Guild', ['日常任务', '行会福利', '行会争霸'], { x: 91, y: 520 }),
  stack(
    'm_stk_Guild',
    { x: 16, y: 588, w: 608, h: 428 },
    box(
      '',
      { w: 608, h: 428 },
      entry('Copy', '行会副本', 0),
      entry('Boss', 'BOSS之战', 1),
      entry('Task', '行会任务', 2),
      entry('Donate', '行会捐献', 3),
    ),
    box(
      '',
      { w: 608, h: 428 },
      entry('Treasure', '行会宝库', 0, grade('m_txt_TreasureLvl', '高级宝库')),
      entry('Flag', '行会旗帜', 1, grade('m_txt_Combat', '战斗力：+12860')),
      entry('RedEnvelopes', '行会红包', 2),
    ),
    box('', { w: 608, h: 428 }, entry('AncientBattle', '遗迹争夺战', 0)),
  ),
  row(
    { x: 16, y: 1032, w: 608, gap: 12 },
    btn('m_btn_Manage', '行会管理', { role: 'second', w: 194 }),
    btn('', '行会会员', { name: 'Member', role: 'second', w: 194 }),
    btn('', '行会排行', { name: 'Rank', role: 'second', w: 194 }),
  ),
  pile(
    { x: 16, y: 376, w: 608, h: 132, across: 'stretch' },
    img('', 'night'),
    txt('m_txt_MenLvl', '', { x: 36, y: 428, h: 24, look: 'small', sample: '5级会员' }),
    txt('m_txt_MemLvlTitle', '', { x: 36, y: 388, w: 130, look: 'gold', sample: '5级会员' }),
    bar('m_bar_MemExp', 'progressTask', { x: 112, y: 428, w: 240, value: 0.62 }),
    txt('m_txt_MemExp', '', {
      x: 112,
      y: 425,
      w: 240,
      h: 30,
      look: 'note',
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
      sample: '12860/20000',
    }),
    rich('m_div_Unlock', { x: 36, y: 466, w: 300, h: 30, look: 'note', sample: '下一爵位：骑士侍从' }),
  ),
  pair('爵位：', 'm_txt_Nobility', '见习骑士', { ...OWN, y: 390 }),
  pair('行会职位：', 'm_txt_Job', '副会长', { ...OWN, y: 426 }),
  pair('行会贡献点：', 'm_txt_DonatePoint', '12860', { ...OWN, y: 462 }),
);

/**
 * Column head whose default width of 120 equals the width in COLUMN; the last head passes 136
 * since it stands over a button.
 */
const head = (words: string, w = 120): Piece => txt('', words, { look: 'gold', size: 20, w, text: 'center' });

/** A round sign with its word beside it; both take the tap. */
const sign = (name: string, picture: `${string}/${string}`, word: string): Piece =>
  carrying(
    img('', '', { name, w: 300, h: 104, props: TAPS }),
    img('', picture, { x: 48, y: 14, w: 84, h: 84 }),
    txt('', word, { x: 140, y: 32, h: 40, look: 'subHead', colour: '#ffe9ae' }),
  );

/**
 * Heads and rows line up because both begin with a left padding of 8 and go on with widths of 120
 * and gaps of 8, which puts the columns at 8, 136, 264 and 392. Change a width, gap or padding
 * here and in GuildListItem alike.
 */
const directory = page(
  'GuildList',
  { menu: false, gap: 8, endsEarly: 'm_img_Castle' },
  host('guild', 1018),
  pile({ w: 550, h: 42 }),
  row(
    { w: 536, gap: 8, pad: [0, 0, 0, 8] },
    head('行会等级'),
    head('行会名称'),
    head('行会人数'),
    head('操作', 136),
  ),
  list('m_list_Guild', 'GuildListItem', { w: 550, grow: 1, select: true }),
  txt('', '行会列表', { look: 'screenTitle', size: 28, x: 170, y: 96, w: 300, text: 'center' }),
  pile(
    { w: 608, h: 104, across: 'stretch' },
    img('', 'night'),
    row(
      {},
      sign('Search', 'ui_guild/gu_search.png', '搜索行会'),
      img('', 'lineDown', { h: 72 }),
      sign('Create', 'ui_guild/gu_create.png', '创建行会'),
    ),
  ),
);

/**
 * Shared by the plain columns and by the guild's name, which adds its own x and y because it sits
 * in a box with a second line.
 */
const COLUMN = { w: 120, h: 32, size: 20, text: 'center' } as const;
/**
 * Text for one column of the row; the sample may be a single string or the result of oneOf.
 */
const column = (member: string, sample: string): Piece => txt(member, '', { ...COLUMN, sample });

/**
 * The name's box is 62 high to hold two lines: the name from 15 to 47 and the joining condition
 * from 39 to 59. The condition may be empty, as in two of its three samples, and the name keeps
 * its place then.
 */
const directoryRow = rowCell(
  'GuildListItem',
  { w: 536, h: 76, gap: 8, pad: [4, 10, 8, 8] },
  column('m_txt_Lv', oneOf('Lv32', 'Lv28', 'Lv9')),
  box(
    '',
    { w: 120, h: 62 },
    txt('m_txt_Name', '', { ...COLUMN, x: 0, y: 15, sample: oneOf('银月骑士团', '长名字的行会', '暮光') }),
    txt('m_txt_Need', '', {
      x: 0,
      y: 39,
      w: 120,
      h: 20,
      size: 16,
      look: 'note',
      text: 'center',
      sample: oneOf('60级可加入', '', ''),
    }),
  ),
  column('m_txt_Num', '48/60'),
  btn('m_btn_Join', '加入', { role: 'mini', w: 126 }),
);

/**
 * The form is one group, m_grp_Search, so it can be switched as a whole, while m_list_Result
 * starts hidden at a fixed place. It shows a single row of 76 in a height of 90.
 */
const search = dialog(
  'GuildSearch',
  {},
  title('m_txt_Title', '搜索行会'),
  box(
    'm_grp_Search',
    { w: 532, flow: 'column', gap: 20, across: 'center' },
    txt('', '请输入您要找的行会ID'),
    input('m_txt_Guild', { hint: '请输入行会ID', w: 400, h: 52 }),
    btn('', '确定', { name: 'Search' }),
  ),
  list('m_list_Result', 'GuildListItem', { x: 22, y: 112, w: 536, h: 90, rows: 1, hidden: true }),
  close(),
);

/**
 * m_txt_Name is an input here, not a plain text as the same prefix means on other screens. The
 * cost of 100 is a fixed word in the layout, so another price means an edit here.
 */
const create = dialog(
  'GuildCreate',
  { gap: 18 },
  title('m_txt_Title', '创建行会'),
  txt('', '老大，请为你的行会取个名字'),
  input('m_txt_Name', { hint: '行会名称', w: 400, h: 52 }),
  hbox(
    '',
    { h: 36, gap: 6 },
    txt('', '消耗', { look: 'note' }),
    coin('', 'diamond'),
    txt('', '100', { look: 'value' }),
  ),
  btn('', '创建', { name: 'Create' }),
  close(),
);

/**
 * The module's sole export: a screen or row declared above leaves this module by being listed
 * here.
 */
export const guild = [hub, directory, directoryRow, search, create];
