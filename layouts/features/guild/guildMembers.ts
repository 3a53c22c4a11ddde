/*
 * Lays out what concerns a guild's members: managing the guild, applications, the notice,
 * settings, the member list, a member's details and the granting of titles. Lists and their cells
 * are tied by name, as m_list_Apply is to GuildApplyItem. The details dialog and the titles page
 * both draw the member through person, so a change there reaches both. Which buttons or facts are
 * seen depends on post and rank; the layout puts alternatives on the same spot and hides some of
 * them at the start.
 */
import { chosenFrame } from '../../kit/chosenFrame';
import { btn, img, input, txt } from '../../kit/controls';
import { carrying, col, hbox, list, pile, row, vbox } from '../../kit/groups';
import { pair } from '../../kit/pair';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { oneOf, SAMPLE } from '../../kit/samples';
import { bareDialog, close, dialog, page, rowCell, title, view } from '../../kit/templates';

/**
 * For the pieces meant to be tapped that are plain pictures: the arrows of a choice and the
 * background of a member's cell.
 */
const TAPS = { mouseEnabled: true };
/**
 * The opposite, for a picture that lies on a tappable background and would otherwise be in the way
 * of the tap.
 */
const DEAF = { mouseEnabled: false };

/**
 * The dialog's height may change, so its background is held by top and bottom at 0 instead of a
 * height and follows along. The buttons stand in a vbox with a gap, not at fixed heights. At x 90
 * with a width of 400 they leave 90 on the right as well.
 */
const manage = bareDialog(
  'GuildManage',
  { w: 580, h: 540 },
  // The screen shortens the dialog to the buttons that the player's post has.
  img('', 'dialog', { props: { top: 0, bottom: 0 } }),
  img('', 'ribbon', { x: 100, right: 100, y: -28, h: 74 }),
  title('m_txt_Title', '行会管理'),
  vbox(
    '',
    { x: 90, y: 70, gap: 14, w: 400 },
    btn('m_btn_Apply', '入会申请：查看', { role: 'second', w: 400 }),
    btn('m_btn_Notice', '行会公告：修改', { role: 'second', w: 400 }),
    btn('m_btn_Setting', '行会设置：设置', { role: 'second', w: 400 }),
    btn('m_btn_Dissolve', '解散公会 (慎重)', { role: 'danger', w: 400 }),
    btn('m_btn_Exit', '退出公会 (慎重)', { role: 'danger', w: 400 }),
  ),
  close(),
);

/** Columns of the applications: texts and their heads share them. */
const LEVEL = { w: 56, text: 'center' } as const;
/**
 * Heads and cells start at the same x only while padding, gap and widths agree: 12 for the level,
 * 12 + 56 + 8 = 76 for the name.
 */
const NAME = { w: 152, text: 'center' } as const;
/**
 * Starts at 76 + 152 + 8 = 236 and ends at 336, so the buttons begin at 344.
 */
const POWER = { w: 100, text: 'center' } as const;
/**
 * Look of the heads. It has no key in common with the column constants, so the order in which they
 * are spread does not matter.
 */
const HEAD = { look: 'gold', size: 20 } as const;

/**
 * The last head grows over what the others leave: 532 less 24 of padding, 308 of columns and 24 of
 * gaps is 176, enough to stand over both buttons of a row.
 */
const applications = dialog(
  'GuildApply',
  { h: 760, gap: 12 },
  title('m_txt_Title', '申请列表'),
  txt('m_txt_MemberNum', '', { look: 'value', w: 500, text: 'center', sample: '行会成员：48/60' }),
  row(
    { w: 532, gap: 8, pad: [0, 12, 0, 12] },
    txt('', '等级', { ...HEAD, ...LEVEL }),
    txt('', '角色名', { ...HEAD, ...NAME }),
    txt('', '战力', { ...HEAD, ...POWER }),
    txt('', '操作', { ...HEAD, grow: 1, text: 'center' }),
  ),
  list('m_list_Apply', 'GuildApplyItem', { w: 540, grow: 1 }),
  close(),
);

/**
 * Two of these and their gap need 168, which fits the 176 that remain behind the columns; there is
 * room for 8 more.
 */
const SHORT = { w: 80, h: 52 };

/**
 * Repeats the width, gap and side padding of the heads in GuildApply, on which their alignment
 * rests. Agree and Refuse are the names that tell the two buttons of a row apart.
 */
const applicant = rowCell(
  'GuildApplyItem',
  { w: 532, h: 76, gap: 8, pad: [8, 12, 12, 12] },
  txt('m_txt_Lv', '', { ...LEVEL, size: 20, sample: '320' }),
  txt('m_txt_Name', '', { ...NAME, size: 20, sample: oneOf('暮色旅人', '长名字的守望者') }),
  txt('m_txt_Combat', '', { ...POWER, size: 20, look: 'value', sample: '128.6万' }),
  btn('', '同意', { name: 'Agree', role: 'miniGo', ...SHORT }),
  btn('', '拒绝', { name: 'Refuse', role: 'mini', ...SHORT }),
);

/**
 * The padding takes 12 above and below, leaving 106 of the 130 for three lines, about 35 each.
 * Height, padding and number of lines depend on each other. Word wrap is needed for a long notice
 * to use these lines.
 */
const notice = dialog(
  'GuildNotice',
  { gap: 22 },
  title('m_txt_Title', '修改公告'),
  input('m_txt_Notice', {
    hint: '点击编辑公告内容（最多30 字符）',
    w: 500,
    h: 130,
    lines: 3,
    props: { wordWrap: true, padding: '12,16,12,16' },
  }),
  btn('', '修改', { name: 'Change' }),
  close(),
);

/** One of several words, between its arrows. */
const choice = (caption: string, name: string, member: string, sample: string): Piece =>
  col(
    { w: 500, gap: 8, across: 'center' },
    txt('', caption, { look: 'note' }),
    row(
      { gap: 16 },
      img('', 'previous', { name: `Last${name}`, props: TAPS }),
      carrying(
        img('', 'input', { w: 260, h: 52 }),
        txt(member, '', { x: 0, y: 0, w: 260, h: 52, look: 'subHead', text: 'center', sample }),
      ),
      img('', 'next', { name: `Next${name}`, props: TAPS }),
    ),
  );

/**
 * choice builds the arrows' names from its second argument: Con gives LastCon and NextCon, Lvl
 * gives LastLvl and NextLvl. Code that looks for the arrows depends on these strings. The value
 * between them is a text, not an input, so it changes by the arrows and not by typing.
 */
const setting = dialog(
  'GuildSetting',
  { gap: 24 },
  title('m_txt_Title', '行会设置'),
  choice('加入条件', 'Con', 'm_txt_JoinCon', '需要申请'),
  choice('最低入会等级', 'Lvl', 'm_txt_Lvl', '80'),
  btn('', '确认修改', { name: 'Confirm' }),
  close(),
);

/**
 * Pieces in the top row have page coordinates, such as y 100 in a row just 48 high. The head count
 * is pushed to the end of its own row, so the caption stays next to the number.
 */
const members = page(
  'GuildMember',
  { menu: false, gap: 10 },
  row(
    { w: 608, h: 48 },
    txt('', '行会会员', { look: 'screenTitle', size: 28, x: 220, y: 100, w: 200, text: 'center' }),
    txt('m_txt_Lvl', '', { look: 'note', x: 50, y: 106, w: 190, sample: '行会等级：Lv32' }),
    row(
      { x: 424, y: 104, w: 166, h: 34, gap: 8, along: 'end' },
      txt('', '行会人数', { look: 'note' }),
      txt('m_txt_Num', '', { look: 'value', size: 20, w: 64, sample: '48/60' }),
    ),
  ),
  list('m_list_Member', 'GuildMemberItem', { x: 50, y: 152, w: 554, h: 968 }),
);

/**
 * Right edge of the cell: texts end at 404 + 116 = 520, 20 short of the cell's 540. Each adds its
 * own y and height.
 */
const STATE = { x: 404, w: 116, text: 'right' } as const;

/**
 * The job and the name are placed from the corner of the strip that carries them, so the name
 * begins at 134 + 84 = 218 in the cell. The strip is deaf to the mouse, leaving taps to Bg.
 * Captions and numbers sit in boxes without a gap, so a number follows right after its caption
 * whatever the caption's width.
 */
const member = view(
  'GuildMemberItem',
  { w: 540, h: 140, surface: 'paper' },
  img('', 'paper', { name: 'Bg', x: 0, y: 0, w: 540, h: 140, props: TAPS }),
  carrying(
    img('m_img_NameBg', '', {
      x: 134,
      y: 10,
      w: 280,
      h: 34,
      sample: oneOf('ui_comm2/ti_d4.png', 'ui_comm2/ti_d2.png', 'ui_comm2/ti_d1.png'),
      props: { sizeGrid: '0,20,0,20', ...DEAF },
    }),
    txt('m_txt_Job', '', {
      x: 20,
      y: 0,
      w: 62,
      h: 32,
      look: 'small',
      colour: '#ffe9ae',
      surface: 'picture',
      sample: oneOf('会长', '副会长', '会员'),
    }),
    txt('m_txt_Name', '', {
      x: 84,
      y: 0,
      w: 180,
      h: 32,
      look: 'small',
      colour: '#ffffff',
      surface: 'picture',
      sample: oneOf('长名字的守望者', '暮色旅人', '星见'),
    }),
  ),
  portrait('m_img_Avatar', 110, { x: 14, y: 13 }),
  txt('m_txt_Nobility', '', { x: 138, y: 46, w: 130, h: 28, size: 20, sample: '骑士侍从' }),
  txt('m_txt_MemLv', '', { x: 268, y: 46, w: 130, h: 28, look: 'value', size: 20, sample: '12级会员' }),
  txt('m_txt_Lvl', '', { ...STATE, y: 12, h: 30, look: 'subHead', sample: 'Lv320' }),
  txt('m_txt_State', '', { ...STATE, y: 98, h: 28, look: 'note', sample: oneOf('在线', '12小时前') }),
  hbox(
    '',
    { x: 138, y: 72, h: 28, gap: 0 },
    txt('', '战斗力：', { look: 'note' }),
    txt('m_txt_Conbat', '', { size: 20, sample: '12865400' }),
  ),
  hbox(
    '',
    { x: 138, y: 100, h: 28, gap: 0 },
    txt('', '行会贡献：', { look: 'note' }),
    txt('m_txt_Donate', '', { size: 20, sample: '128600' }),
  ),
);

/** A whole figure in a window of moonlight, and what the guild knows about its owner. */
const person = (level: string, w: number): Piece =>
  pile(
    { w, h: 246, across: 'stretch' },
    img('', 'well'),
    row(
      { pad: [14, 16, 14, 16], gap: 18 },
      pile(
        { w: 140, h: 216, across: 'center' },
        img('', 'glow', { w: 200, h: 200 }),
        img('m_img_Hero', '', { w: 120, h: 200, sample: SAMPLE.person }),
      ),
      col(
        { grow: 1, gap: 4, across: 'stretch' },
        txt('m_txt_Name', '', { look: 'gold', h: 40, sample: '长名字的守望者   Lv320' }),
        ...(
          [
            ['职位:', 'm_txt_Job', '副会长'],
            ['战力:', 'm_txt_Combat', '12865400'],
            ['贡献:', 'm_txt_Act', '128600'],
            ['当前爵位:', 'm_txt_Nobility', '骑士侍从'],
            ['会员等级:', level, '12级会员'],
          ] as const
        ).map(([caption, member, sample]) => pair(caption, member, sample, { caption: 96 })),
      ),
    ),
  );

/**
 * person takes the member name for the level as an argument, since this dialog calls it
 * m_txt_GuildLvl and the titles page m_txt_MemLvl; its other names are the same in both.
 * m_btn_Relieve and m_btn_Promote share x 312 and y 328 and start hidden: show at most one.
 * m_btn_Detail is at 190, midway between 68 and 312, a place for a single button in the lower row.
 * The y values are the dialog's, not counted from the pile.
 */
const detail = dialog(
  'GuildMemberDetail',
  { gap: 20 },
  title('m_txt_Title', '会员详情'),
  person('m_txt_GuildLvl', 532),
  // Who may do what decides which of these are seen.
  pile(
    { w: 444, h: 162 },
    btn('m_btn_Transfer', '转让会长', { role: 'second', x: 68, y: 328 }),
    btn('m_btn_Relieve', '解除职位', { role: 'second', x: 312, y: 328, hidden: true }),
    btn('m_btn_Kick', '踢出行会', { role: 'danger', x: 68, y: 417 }),
    btn('m_btn_Grant', '授予爵位', { x: 312, y: 417 }),
    btn('m_btn_Promote', '提升职务', { role: 'second', x: 312, y: 328, hidden: true, sample: true }),
    btn('m_btn_Detail', '爵位详情', { role: 'second', x: 190, y: 417, hidden: true }),
  ),
  close(),
);

/**
 * The list allows a selection, which the frame m_img_Select in its cell can mark, and the button
 * below is for granting a title. Cells of 560 leave 14 of the list's width free.
 */
const titles = page(
  'GuildNobility',
  { menu: false, gap: 12 },
  txt('', '会员信息', { look: 'screenTitle', size: 28, w: 300, text: 'center' }),
  person('m_txt_MemLvl', 560),
  list('m_list_Nobility', 'GuildNobilityItem', { x: 40, y: 404, w: 574, h: 620, select: true }),
  btn('m_btn_SetNobility', '授予爵位', { name: 'SetEnnoble', x: 220, y: 1040 }),
);

/**
 * Base for the facts at the right of a title. Captions narrow it to 92 and end at 368; values move
 * to x 372 and end at 542. A text that needs the whole line keeps the width of 268. The overrides
 * work because they follow the spread.
 */
const FACT = { x: 276, w: 268, h: 30 } as const;

/**
 * Two lines hold alternatives. At y 12 the required level and the flag bonus share a place, each
 * with caption and value, and at y 46 the limit on holders shares one with m_txt_Open. The second
 * of each starts hidden. Switch a caption together with its value, or words of one fact stand
 * beside the number of another.
 */
const nobility = view(
  'GuildNobilityItem',
  { w: 560, h: 92, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 560, h: 92 }),
  txt('m_txt_Num', '', { x: 20, y: 28, w: 60, h: 32, look: 'note', sample: oneOf('No.1', 'No.2', 'No.3') }),
  txt('m_txt_Title', '', {
    x: 84,
    y: 26,
    w: 180,
    h: 36,
    look: 'head',
    sample: oneOf('平民', '骑士侍从', '见习骑士'),
  }),
  txt('m_txt_LvlRequir', '要求:', { ...FACT, y: 12, w: 92, look: 'note' }),
  txt('m_txt_NeedLv', '', { ...FACT, x: 372, y: 12, w: 170, size: 20, sample: '12级会员' }),
  txt('m_txt_NumRequir', '限制人数:', { ...FACT, y: 46, w: 92, look: 'note' }),
  txt('m_txt_LimitCount', '', { ...FACT, x: 372, y: 46, w: 170, size: 20, sample: '3/5' }),
  txt('m_txt_FlagAdd', '旗帜加成:', { ...FACT, y: 12, w: 92, look: 'note', hidden: true }),
  txt('m_txt_Add', '', { ...FACT, x: 372, y: 12, w: 170, size: 20, hidden: true, sample: '2%' }),
  txt('m_txt_Open', '', { ...FACT, y: 46, look: 'value', size: 20, hidden: true, sample: '行会12级开启' }),
  chosenFrame('m_img_Select', 560, 92),
);

/**
 * Names listed here are the module's whole output; person, choice and the column constants are
 * used up while these pieces are built.
 */
export const guildMembers = [
  manage,
  applications,
  applicant,
  notice,
  setting,
  members,
  member,
  detail,
  titles,
  nobility,
];
