/*
 * Lays out what a team needs outside and around a fight: bribing for rating experience, inviting,
 * gathering in a room, reading the result and raising the rating. Small functions build what
 * repeats, such as a seat or a column of bonuses, from a place number or a middle, and the views
 * spread the pieces they return. Several places hold two pieces of which one starts hidden, so the
 * screen's code has to swap them instead of just showing the second. Lists name their cells by
 * string, so renaming a view means changing its list as well.
 */
import { ani, bar, btn, img, item, rich, tapArea, txt } from '../kit/controls';
import { box, carrying, list, panel, row } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { portrait } from '../kit/portrait';
import { result } from '../kit/result';
import { oneOf } from '../kit/samples';
import { close, dialog, page, title, view } from '../kit/templates';

/**
 * For pieces that are not buttons but still answer a tap, such as the add pictures, the chat line
 * and the preview link.
 */
const TAPS = { mouseEnabled: true };
/**
 * Without "as const" the type of the value would widen from 'center' to string.
 */
const CENTRE = { text: 'center' } as const;
const WHITE = { colour: '#ffffff' } as const;

/**
 * The title, list and note give no places, so the dialog stacks them and the list grows into the
 * height that is left. The close button has its own place, and its negative offsets push it out
 * past the corner.
 */
const gifts = dialog(
  'TeamBribery',
  { h: 540 },
  title('m_txt_Title', '贿赂评审'),
  list('m_list_Wine', 'TeamBriberyItem', { w: 498, grow: 1 }),
  txt('', '※使用贿赂礼品可以立即获得大量评审经验', { look: 'note' }),
  btn('', '', { name: 'Close', skin: 'close', right: -14, y: -18 }),
);

/**
 * Use and Buy share the spot at 352, 34, and Use starts hidden; whoever shows one must hide the
 * other. The tips end at 112 + 140 = 252, exactly where the owned count begins, so longer words in
 * either need a new split.
 */
const gift = view(
  'TeamBriberyItem',
  { w: 480, h: 120, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 480, h: 120 }),
  carrying(
    img('', 'plate', { x: 106, y: 12, w: 236, h: 36 }),
    txt('m_txt_Name', '', {
      w: 226,
      h: 36,
      colour: '#ffe9ae',
      ...CENTRE,
      surface: 'night',
      sample: oneOf('月光清酒', '琥珀蜜酒', '龙血佳酿'),
    }),
  ),
  item('m_item_Wine', { x: 18, y: 18, scale: 0.8 }),
  txt('m_txt_Num', '', { x: 252, y: 62, w: 92, h: 32, look: 'value', size: 20, sample: '拥有：12' }),
  rich('m_div_Tips', { x: 112, y: 68, w: 140, h: 40, look: 'note', sample: '评审经验+500' }),
  btn('m_btn_Use', '使用', { role: 'mini', x: 352, y: 34, hidden: true }),
  btn('m_btn_Buy', '获取', { role: 'mini', x: 352, y: 34 }),
);

/**
 * The frame hands in where its content starts and where its buttons stand, so places are counted
 * from top and foot instead of being fixed. Of the 420 asked for, the box takes 380 and the note
 * starts at 386, which leaves it 34. The note and the button are outside m_box_Win and stay when
 * that box is hidden. m_img_Rank and m_txt_Rank overlap from 264 to 316, so only one of them can
 * be read at a time.
 */
const fightResult = result('TeamFightResult', { room: 420 }, (top, foot) => [
  box(
    'm_box_Win',
    { x: 0, y: top, w: 640, h: 380 },
    txt('', '我的排名：', { x: 90, y: 12, w: 160, h: 50, text: 'right' }),
    txt('', '获得经验：', { x: 90, y: 74, w: 160, h: 36, text: 'right' }),
    img('m_img_Rank', '', { x: 264, y: 8, w: 52, h: 58, sample: 'ui_comm2/rank_ico2.png' }),
    txt('m_txt_Rank', '', { x: 260, y: 12, w: 200, h: 50, look: 'head' }),
    txt('m_txt_Exp', '', { x: 260, y: 74, w: 260, h: 36, look: 'gold', sample: '1286540' }),
    img('', 'lineAcross', { x: 90, y: 120, w: 460 }),
    list('m_list_Reward', 'ItemIcon', {
      x: 75,
      y: 134,
      w: 500,
      h: 240,
      columns: 4,
      gap: [30, 34],
      centred: true,
    }),
  ),
  txt('', '※BOSS奖励通过邮件发送', { x: 60, y: top + 386, w: 520, look: 'small', ...CENTRE }),
  btn('m_btn_OK', '确认', { name: 'BtnOK', x: 220, y: foot }),
]);

/**
 * The words grow to fill what the title and the row of buttons leave of the 330, so a longer text
 * wraps without pushing the buttons down.
 */
const invitation = dialog(
  'TeamOrganizeTip',
  { h: 330 },
  title('', '组队邀请'),
  txt('m_txt_Show', '', {
    w: 500,
    grow: 1,
    ...CENTRE,
    wrap: true,
    sample: '邀请伙伴一同挑战【余烬神殿】？邀请会发送到所选的频道。',
  }),
  row(
    { gap: 44 },
    btn('', '行会邀请', { name: 'BtnGuild', role: 'second' }),
    btn('', '跨服邀请', { name: 'BtnKuaFu' }),
  ),
  close(),
);

/**
 * Shared by the well and the box laid over it, so that the two cannot drift apart.
 */
const SEAT = { w: 168, h: 330 } as const;
/**
 * Gives 22, 206 and 390 for places 0 to 2. A step of 184 against a width of 168 leaves a gap of
 * 16, and the three together have their middle at 290, like the centred texts below them.
 */
const seatAt = (place: number): number => 22 + place * 184;
/**
 * The empty third name makes a free seat. As an empty string is falsy, the combat sample stays
 * empty as well, and spreading it into the figure's options adds no sample there.
 */
const MEMBERS = ['银月守望者', '暮色旅人', ''];

/**
 * Places inside the box count from the seat's corner, so the figure at x 84 is in the middle of
 * the 168. Place 0 gets no button for kicking out; places 1 and 2 do. The figure's sample counts
 * from one: place 1 shows role/r102_s.
 */
const seat = (place: number): Piece =>
  box(
    `m_box_Role${place}`,
    { name: `RoleBox${place}`, x: seatAt(place), y: 66, ...SEAT, props: { mouseThrough: true } },
    txt('', '', {
      name: 'RoleName',
      x: 4,
      y: 10,
      w: 160,
      look: 'note',
      ...WHITE,
      ...CENTRE,
      sample: MEMBERS[place],
    }),
    txt('', '', {
      name: 'RoleCombat',
      x: 4,
      y: 38,
      w: 160,
      look: 'small',
      colour: '#ffd476',
      ...CENTRE,
      sample: MEMBERS[place] && '战力：1286540',
    }),
    ani('', '', {
      x: 84,
      y: 180,
      plays: true,
      // Swords stay inside the well.
      props: { anchorX: 0.5, anchorY: 0.5, scaleX: 1.25, scaleY: 1.25 },
      ...(MEMBERS[place] && { sample: `role/r10${place + 1}_s/4.atlas` }),
    }),
    ...(place > 0 ? [btn('', '踢出', { name: 'BtnKickOut', role: 'mini', x: 29, y: 270 })] : []),
  );

/**
 * Wells and pedestals come before the seats so that the figures stand in front of them, and the
 * add pictures come last to lie on top of the seats. Only places 1 and 2 have one, and it starts
 * hidden at place 1, whose seat has a sample member. An add picture is centred, as 44 + 80 + 44 =
 * 168. The waiting words and the battle button share the same spot, and the words start hidden.
 */
const room = dialog(
  'TeamOrganize',
  { h: 810 },
  title('m_txt_Title', '组队剧情'),
  ...[0, 1, 2].map((place) => img('', 'well', { x: seatAt(place), y: 66, ...SEAT })),
  ...[0, 1, 2].map((place) => img('', 'pedestal', { x: seatAt(place) + 14, y: 290, w: 140, h: 32 })),
  seat(0),
  seat(1),
  seat(2),
  ...[1, 2].map((place) =>
    img(`m_img_Role${place}`, 'ui_comm2/ico_add.png', {
      name: 'ImgRole',
      x: seatAt(place) + 44,
      y: 180,
      w: 80,
      h: 80,
      props: TAPS,
      hidden: place === 1,
    }),
  ),
  txt('', '通关奖励', { x: 24, y: 410, w: 532, look: 'gold', ...CENTRE }),
  txt('', '通关奖励本周内只可领取一次', { x: 24, y: 446, w: 532, look: 'small', ...CENTRE }),
  list('m_list_Reward', 'ItemIcon', {
    x: 46,
    y: 486,
    w: 490,
    h: 130,
    gap: [28, 0],
    rows: 1,
    scroll: 'across',
    centred: true,
  }),
  txt('m_txt_Wait', '等待队长开始挑战…', { x: 124, y: 648, w: 332, look: 'note', hidden: true, ...CENTRE }),
  btn('m_btn_Battle', '挑战', { name: 'BtnBattle', role: 'wide', x: 124, y: 630 }),
  box(
    'm_grp_Chat',
    { name: 'Chat', x: 40, y: 718, w: 500, h: 48, props: TAPS },
    img('', 'shade', { x: 0, y: 0, w: 500, h: 48 }),
    panel(
      '',
      { x: 56, y: 11, w: 432, h: 34, flow: 'free', scroll: 'none' },
      rich('m_div_Chat', {
        x: 0,
        y: 0,
        w: 432,
        h: 34,
        look: 'note',
        sample: '<span color="#4ddbff">暮色旅人：</span>余烬神殿来人，差一个法师！',
      }),
    ),
    img('', 'ui_left/mail_new.png', { x: 10, y: 4, w: 40, h: 40 }),
  ),
  close(),
);

/**
 * Left and right of 0 stretch a heading across its column, so it needs no width. The hidden
 * m_txt_Top uses the same values and so appears exactly where the heading of m_box_Next was.
 */
const TITLE = { y: 14, h: 34, look: 'subHead', ...CENTRE, props: { left: 0, right: 0 } } as const;

/** What a rating adds. At the highest rating only the right column is left, in the middle. */
const bonus = (
  member: string,
  heading: readonly Piece[],
  text: string,
  middle: number,
  ...more: Piece[]
): Piece =>
  box(
    member,
    { x: 320 + middle - 148, y: 366, w: 296, h: 380, surface: 'paper', props: { centerX: middle } },
    ...heading,
    ...more,
    rich(text, {
      x: 40,
      y: 60,
      w: 240,
      h: 312,
      props: { leading: 12 },
      sample: '生命：+12860<br>攻击：+1280<br>物防：+640<br>法防：+640<br>命中：+320',
    }),
  );

/** At the highest rating this column shows what it brings now. */
const next = [
  box(
    'm_box_Next',
    { x: 0, y: 0, w: 296, h: 216 },
    txt('', '升级后加成属性', TITLE),
    img('', 'arrow', { x: -28, y: 172, w: 40, h: 44 }),
  ),
  txt('m_txt_Top', '当前加成属性', { ...TITLE, hidden: true }),
];

/**
 * Each column is 296 wide and placed by its distance from the page's middle at 320: -156 gives 16
 * to 312, and 156 gives 328 to 624. The arrow starts 28 left of the right column and thus spans
 * 300 to 340, across the gap. Moving a column to the middle means changing centerX to 0. The
 * experience text has the same rectangle as its bar and must come after it to be readable; the
 * samples agree, since 6200/10000 is 0.62.
 */
const rating = page(
  'TeamRating',
  { pad: 0, menu: false },
  img('', 'well', { x: 16, y: 100, w: 608, h: 256 }),
  img('', 'glow', { x: 192, y: 100, w: 256, h: 256 }),
  // The grade fills the hollow of the moon, whose middle lies to the right of the picture's.
  img('', 'moonGrade', { x: 207, y: 110, w: 188, h: 188 }),
  txt('m_txt_Grade', '', {
    x: 206,
    y: 134,
    w: 240,
    h: 140,
    size: 112,
    ...CENTRE,
    surface: 'picture',
    props: { stroke: 12, strokeColor: '#f0bc58', glossy: true },
    sample: 'S',
  }),
  img('', 'paper', { x: 16, y: 366, w: 608, h: 380 }),
  img('m_img_TopMoon', 'paperMoon', { x: 464, y: 496, hidden: true }),
  bonus('m_grp_Left', [txt('', '当前加成属性', TITLE)], 'm_div_CurProp', -156),
  bonus('m_grp_Right', next, 'm_div_NextProp', 156),
  img('', 'plate', { x: 200, y: 302, w: 240 }),
  txt('m_label_Cur', '', {
    x: 210,
    y: 302,
    w: 220,
    h: 42,
    look: 'head',
    colour: '#ffe9ae',
    ...CENTRE,
    sample: '小队评级S',
  }),
  img('', 'paper', { x: 16, y: 754, w: 608, h: 128 }),
  // The screen moves its lines a little by their number.
  rich('m_div_CurInfo', {
    x: 130,
    y: 770,
    w: 380,
    h: 90,
    look: 'note',
    surface: 'paper',
    ...CENTRE,
    sample: '小队评级S<br>生命+12.5%，攻击+12.5%<br>下一级：<span color="#a6ee8a">生命+15%，攻击+15%</span>',
  }),
  txt('', '功能预览', {
    name: 'Preview',
    x: 510,
    y: 112,
    w: 104,
    h: 44,
    look: 'note',
    colour: '#7ff0ec',
    ...CENTRE,
    props: { underline: true, ...TAPS },
  }),
  txt('', '评级经验', { x: 32, y: 898, h: 30, look: 'note' }),
  bar('m_bar_Exp', 'progressTask', { x: 130, y: 898, w: 478, h: 30, sample: 0.62 }),
  txt('m_txt_Exp', '', {
    x: 130,
    y: 898,
    w: 478,
    h: 30,
    look: 'small',
    ...WHITE,
    ...CENTRE,
    surface: 'picture',
    sample: '6200/10000',
  }),
  tapArea('m_img_Up', 'Up', { x: 330, y: 944, w: 224, h: 100 }),
  btn('m_btn_Buy', '贿赂评审', { role: 'second', x: 98, y: 956 }),
  btn('m_btn_Up', '提升评级', { x: 342, y: 956 }),
  ani('m_ani_up', 'ue/ue25.atlas', { x: 320, y: 210, hidden: true, props: { anchorX: 0.5, anchorY: 0.5 } }),
);

/** Somebody who strikes the player, beside the fight. */
const attacker = view(
  'TeamBossAttackItem',
  { w: 150, h: 80 },
  box(
    'm_box_Enemy',
    { name: 'BoxEnemy', x: 0, y: 0, w: 150, h: 80, props: TAPS },
    img('', 'night', { x: 0, y: 0, w: 150, h: 80 }),
    portrait('m_img_Head', 44, { x: 7, y: 30 }),
    img('', 'ui_left/en_ico2.png', { x: 36, y: 54, w: 22, h: 22 }),
    txt('m_txt_Name', '', { x: 8, y: 5, w: 134, h: 24, look: 'least', ...WHITE, sample: '暮色旅人' }),
    txt('m_txt_Guild', '', { x: 60, y: 40, w: 84, h: 24, look: 'least', sample: '银月骑士团' }),
  ),
);

export const team = [gifts, gift, fightResult, invitation, room, rating, attacker];
