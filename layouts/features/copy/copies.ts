/*
 * Builds the dungeon screens: an entrance with three tabs, the cards for its lists, the pages for
 * gold, experience and abyss dungeons, and the dialogs for sweeping, loot and multiple entry. A
 * list names its card by a string, so 'CopyNormalItem' in a list must match the name given to the
 * view. Pieces that depend on the state of a dungeon often begin hidden and share a place with
 * their alternative, so showing one means hiding the other. Places and sizes used on several cards
 * come from the constants at the top.
 */
import { ani, btn, coin, img, scaled, tapArea, txt } from '../../kit/controls';
import { box, card, carrying, col, hbox, list, pile, row, stack, tabs } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { onPedestal } from '../../kit/pedestal';
import { portrait } from '../../kit/portrait';
import { purse } from '../../kit/purse';
import { icons, oneOf } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

/**
 * Puts the anchor at the centre, so x and y name the middle of a piece and scaling grows it evenly
 * to all sides.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const TAPS = { mouseEnabled: true };
/**
 * Spread into the view and into its background picture, so that both keep one size.
 */
const CARD = { w: 580, h: 160 };
/** Cards of dungeons are calm at the right of their sign. */
const CALM = 196;
/**
 * The right column of a card ends at 564, 16 before the card's edge at 580.
 */
const RIGHT = { x: 430, w: 134 };
const WHITE = { colour: '#ffffff' } as const;
/** Lists of cards reach out for their bar. */
const CARDS = { x: 30, w: 594 };

/**
 * Turns numbers into picture paths and hands them to oneOf in the order given: 8 becomes
 * 'ui_itbg/co_it_bg8.png', with no zeros in front. Where a card also has sample titles, these are
 * listed in the same order as its pictures.
 */
const dungeonCard = (...kinds: number[]): string =>
  oneOf(...kinds.map((kind) => `ui_itbg/co_it_bg${kind}.png`));

/**
 * The options come after look and colour and can replace them: the rules link passes 'note' and so
 * overrides 'small', but keeps the colour. The props come last, so any props given by a caller are
 * replaced as a whole, not merged.
 */
const underlined = (member: string, words: string, options: Parameters<typeof txt>[2]): Piece =>
  txt(member, words, {
    look: 'small',
    colour: '#7ff0ec',
    ...options,
    props: { underline: true, mouseEnabled: true },
  });

/**
 * The stack's three children follow the order of the tabs. The middle one is a box, because the
 * purse stands above its list; that list starts at 50 and is 908 high, so it ends at 958 like the
 * other two.
 */
const entrance = page(
  'CopyEntrance',
  { pad: [96, 0, 16, 0], gap: 8, menu: false },
  tabs('m_tab_Copy', ['挑战', '副本', '组队剧情']),
  stack(
    'm_stk_Copy',
    { w: 640, grow: 1 },
    list('m_list_Challenge', 'CopyChallengeItem', { ...CARDS, y: 0, h: 958 }),
    box(
      '',
      { w: 640, h: 958 },
      list('m_list_Normal', 'CopyNormalItem', { ...CARDS, y: 50, h: 908 }),
      purse({ x: 30, y: 4 }),
    ),
    list('m_list_Team', 'CopyTeamItem', { ...CARDS, y: 0, h: 958 }),
  ),
);

/**
 * The condition for opening and the loot line both begin hidden and use the same room, 84 to 140
 * and 92 to 124. Only one of them can be shown at a time.
 */
const challengeCard = view(
  'CopyChallengeItem',
  CARD,
  img('m_img_Bg', '', { ...CARD, name: 'Copy', sample: dungeonCard(8, 18, 3, 1), props: TAPS }),
  txt('m_txt_Title', '', {
    x: CALM,
    y: 32,
    w: 364,
    h: 48,
    look: 'screenTitle',
    text: 'center',
    sample: oneOf('探险', '深渊派对', '经验试炼', '金币试炼'),
  }),
  txt('m_txt_Open', '', {
    x: CALM,
    y: 84,
    w: 364,
    h: 56,
    look: 'note',
    text: 'center',
    wrap: true,
    hidden: true,
    sample: '小队评级达到4级开启',
  }),
  hbox(
    'm_grp_Loot',
    { x: CALM + 20, y: 92, h: 32, gap: 0, hidden: true, sample: true },
    txt('', '主要掉落：', { look: 'note' }),
    txt('m_txt_Loot', '', {
      look: 'note',
      ...WHITE,
      sample: oneOf('经验、宝库奖励', '深渊魔石、深渊装备', '大量经验、符文材料', '大量金币、强化材料'),
    }),
  ),
);

/**
 * The opening times end at 196 + 226 = 422, just before the button at 430; a wider text would run
 * under it.
 */
const timedCard = view(
  'CopyLimitItem',
  CARD,
  // The picture says which play it is, above the opening times.
  img('m_img_Bg', '', { ...CARD, sample: dungeonCard(22, 23, 10, 25, 26, 29) }),
  txt('m_txt_Open', '', {
    x: CALM,
    y: 58,
    w: 226,
    h: 50,
    look: 'note',
    wrap: true,
    ...WHITE,
    sample: oneOf('每周日开战', '开放时间见玩法说明', '每天12:00、19:00开启'),
  }),
  underlined('m_txt_PlayInfo', '※玩法说明', { name: 'PlayInfo', look: 'note', x: CALM, y: 112, h: 30 }),
  btn('m_btn_Enter', '进入', { role: 'go', ...RIGHT, y: 46 }),
);

/** A button whose surroundings take taps as well, but not the price above it. */
const wideButton = (
  name: 'Sweep' | 'Fight',
  label: string,
  role: 'small' | 'go',
  hidden: boolean,
): Piece[] => [
  tapArea(`m_img_${name}`, name, { x: 447, y: 60, w: 100, h: 100, ...(hidden && { hidden }) }),
  btn(`m_btn_${name}`, label, { role, ...RIGHT, y: 68, hidden }),
];

/**
 * Everything but m_txt_Open is in one group, so the group can go while the opening condition
 * stays. That text lies over the line of free attempts and the buttons, so the two are not meant
 * to be seen together. Sweep and Fight share one place as well, and only Fight starts visible.
 * Each brings a tap area that begins at y 60, below the price, which ends at 58. A button and its
 * area are separate members and have to be shown or hidden as a pair.
 */
const ownCard = view(
  'CopyNormalItem',
  CARD,
  box(
    'm_grp_Copy',
    { ...CARD, x: 0, y: 0 },
    img('m_img_Bg', '', { ...CARD, x: 0, y: 0, sample: dungeonCard(12, 13, 14, 15, 16) }),
    txt('m_txt_Title', '', {
      x: 14,
      y: 116,
      w: 170,
      h: 34,
      look: 'subHead',
      text: 'center',
      sample: oneOf('精灵副本', '神金副本', '宝石副本', '荣誉副本', '糖果副本'),
    }),
    txt('', '随机掉落：', { x: CALM, y: 30, look: 'small' }),
    box('m_grp_Loot', { x: 288, y: 14, w: 60, h: 60, props: TAPS, sample: icons(1, 0.6) }),
    txt('m_txt_LootArea', '', { x: 354, y: 28, w: 90, h: 30, look: 'note', ...WHITE, sample: '10~20' }),
    txt('m_txt_Info', '今日免费次数：', { x: CALM, y: 100, h: 30, look: 'note' }),
    txt('m_txt_Num', '', { x: 340, y: 100, w: 70, h: 30, look: 'good', sample: '2' }),
    hbox(
      'm_grp_Cost',
      { x: 448, y: 26, h: 32, gap: 4, hidden: true, sample: true },
      txt('', '消耗', { look: 'small' }),
      coin('', 'diamond', { w: 26, h: 26 }),
      txt('m_txt_Cost', '', { look: 'note', ...WHITE, sample: '50' }),
    ),
    ...wideButton('Sweep', '扫荡一次', 'small', true),
    ...wideButton('Fight', '挑战', 'go', false),
  ),
  txt('m_txt_Open', '', { x: CALM, y: 88, w: 364, h: 56, text: 'center', wrap: true, sample: '' }),
);

/**
 * The name's x and y count from the banner that carries it: 14 + 232 + 14 makes the banner's 260.
 * The opening condition and the button both begin hidden and take the same corner at x 430, so one
 * has to stay hidden while the other shows.
 */
const teamCard = view(
  'CopyTeamItem',
  { ...CARD, surface: 'paper' },
  img('', 'paper', { ...CARD }),
  carrying(
    img('', 'ui_comm2/ti_d1.png', { x: 150, y: 14, w: 260, h: 40 }),
    txt('m_txt_Name', '', {
      x: 14,
      y: 0,
      w: 232,
      h: 38,
      text: 'center',
      surface: 'picture',
      ...WHITE,
      sample: oneOf('沉睡的古龙', '暮光剧院', '冰封王座'),
    }),
  ),
  portrait('m_img_Icon', 116, {
    x: 18,
    y: 19,
    sample: oneOf('ui_monster/head_00508.png', 'ui_monster/head_00512.png', 'ui_monster/head_00516.png'),
  }),
  txt('m_txt_Story', '查看剧情', {
    name: 'Story',
    x: 436,
    y: 18,
    w: 122,
    h: 32,
    look: 'note',
    colour: '#8a4a12',
    text: 'center',
    hidden: true,
    sample: true,
    props: { underline: true, mouseEnabled: true },
  }),
  txt('m_txt_Open', '', { x: 430, y: 72, w: 134, h: 62, wrap: true, text: 'center', hidden: true }),
  box('m_grp_Loot', { x: 152, y: 76, w: 270, h: 60, props: TAPS, sample: icons(3, 0.6, 70) }),
  btn('m_btn_Fight', '挑战', { role: 'go', ...RIGHT, y: 68, hidden: true, sample: true }),
);

/** A caption and what is owned or left, on one line of a dialog. */
const state = (...pieces: Piece[]): Piece => row({ gap: 6, h: 40, along: 'center' }, ...pieces);

/**
 * The number field is written first, but order sets the row: -2 and -1 put the minus buttons
 * before the field's 0, and 1 and 2 put the plus buttons behind it. It reads -10, -, number, +,
 * +10. Together they take 400 and four gaps of 8, which fits the 492 inside the card.
 */
const sweep = dialog(
  'CopySweep',
  { gap: 12 },
  title('m_txt_Title', '扫荡'),
  state(
    txt('', '今日剩余挑战次数：'),
    txt('m_txt_Times', '', { w: 44, look: 'value', sample: '12' }),
    btn('m_btn_AddTimes', '', { name: 'BtnAddTimes', skin: 'plus' }),
  ),
  card(
    'well',
    { w: 532, pad: [16, 20, 20, 20], gap: 14 },
    txt('', '选择扫荡次数', { look: 'note', text: 'center' }),
    row(
      { gap: 6, along: 'center', h: 36 },
      txt('', '需要消耗：', { look: 'note' }),
      txt('m_txt_ItemName', '', { w: 150, text: 'right', sample: '经验试炼券' }),
      txt('m_txt_ItemNum', '', { look: 'value', w: 110, sample: '3/12' }),
    ),
    row(
      { gap: 8, along: 'center' },
      carrying(
        img('', 'input', { w: 120, h: 52, order: 0 }),
        txt('m_txt_CurTimes', '', {
          x: 0,
          y: 0,
          w: 120,
          h: 52,
          look: 'head',
          text: 'center',
          sample: '3',
        }),
      ),
      btn('m_btn_SubTen', '-10', { name: 'BtnSubTen', role: 'mini', w: 80, order: -2 }),
      btn('m_btn_Sub', '-', { name: 'BtnSub', role: 'mini', w: 60, order: -1 }),
      btn('m_btn_Add', '+', { name: 'BtnAdd', role: 'mini', w: 60, order: 1 }),
      btn('m_btn_AddTen', '+10', { name: 'BtnAddTen', role: 'mini', w: 80, order: 2 }),
    ),
  ),
  row(
    { gap: 44, pad: [10, 0, 0, 0] },
    btn('m_btn_Cancel', '取消', { name: 'BtnCancel', role: 'second' }),
    btn('m_btn_Do', '确认', { name: 'BtnDo' }),
  ),
  close(),
);

/**
 * For words that lie on top of a button instead of on the dialog's own ground.
 */
const ON_BUTTON = { surface: 'picture', colour: '#ffffff' } as const;

/**
 * The two buttons stand at the same height and both begin hidden, because the wide one covers the
 * place of the other. The price is a row of its own laid over the wide button; with mouseEnabled
 * false it lets taps through, and without that the button would be dead where the price lies.
 */
const sweepReward = dialog(
  'CopySweepReward',
  { h: 606 },
  title('m_txt_Title', '获得奖励'),
  img('', 'well', { x: 24, y: 62, w: 532, h: 396 }),
  list('m_list_Reward', 'ItemIcon', {
    x: 48,
    y: 80,
    w: 500,
    h: 360,
    columns: 4,
    gap: [36, 40],
    cellScale: 0.9,
    centred: true,
  }),
  btn('m_btn_OK', '确认', { name: 'sure', x: 190, y: 501, hidden: true }),
  btn('m_btn_Again', '再扫一次', { x: 40, y: 501, w: 500, sample: '再扫一次（10秒后关闭）', hidden: true }),
  txt('m_txt_WipeNum', '本次操作扫荡副本1次', { x: 24, y: 464, w: 532, look: 'note', text: 'center' }),
  hbox(
    'm_grp_Need',
    { x: 78, y: 521, h: 32, gap: 6, props: { mouseEnabled: false } },
    txt('', '消耗', { look: 'note', ...ON_BUTTON }),
    coin('m_img_NeedItem', 'diamond', { w: 28, h: 28 }),
    txt('m_txt_NeedNum', '', { look: 'value', ...ON_BUTTON, sample: '50' }),
  ),
  close(),
);

/**
 * Fills the number up to six digits, so 8 gives 'ui_item/item_000008.png' and 2007 gives
 * 'ui_item/item_002007.png'. The return type keeps the folder in view of the compiler, which a
 * plain string would lose.
 */
const ticket = (id: number): `ui_item/${string}` => `ui_item/item_${String(id).padStart(6, '0')}.png`;

/**
 * The bar starts 18 to the right and is 18 narrower than the box, so its right end meets the
 * box's: with w 190 it runs from 18 to 190. It comes first, so the picture lies over its left end
 * and the number on it.
 */
const owned = (x: number, w: number, picture: Piece, number: Piece, more: Piece[] = []): Piece =>
  box('', { x, y: 96, w, h: 40 }, img('', 'money', { x: 18, y: 2, w: w - 18 }), picture, number, ...more);

/**
 * The monster's height is worked out from the pedestal's top 416, its height 69 and the scale 2.1.
 * All three are written again at the pedestal and in the props, so they must change together or
 * the monster floats or sinks. The list between the arrows shows three tiles: 3 * 164 + 2 * 8 =
 * 508 of 512. The buttons for fighting and sweeping share one place, and the second begins hidden.
 * The three owned amounts end at 206, 372 and 556, before the help button at 570.
 */
const gold = page(
  'CopyGold',
  { menu: false },
  img('', 'well', { x: 16, y: 148, w: 608, h: 360 }),
  img('', 'glow', { x: 150, y: 160, w: 340, h: 340, props: { alpha: 0.5 } }),
  img('', 'pedestal', { x: 170, y: 416, w: 300, h: 69 }),
  ani('m_ani_Monster', '', {
    x: 320,
    y: onPedestal(416, 2.1, 69),
    plays: true,
    interval: 90,
    sample: 'monster_stage/m805_s/4.atlas',
    props: { ...MIDDLE, scaleX: 2.1, scaleY: 2.1 },
  }),
  img('', 'previous', { name: 'Left', x: 16, y: 596, props: TAPS }),
  list('m_list_Boss', 'CopyGoldItem', {
    x: 64,
    y: 520,
    w: 512,
    h: 210,
    rows: 1,
    gap: [8, 0],
    scroll: 'across',
    select: true,
  }),
  img('', 'next', { name: 'Right', x: 580, y: 596, props: TAPS }),
  img('', 'paper', { x: 16, y: 742, w: 608, h: 160 }),
  txt('', '每波掉落:', { x: 40, y: 756, surface: 'paper' }),
  hbox('m_box_Get', {
    x: 40,
    y: 796,
    h: 100,
    gap: 10,
    sample: icons(3),
    props: { scaleX: 0.8, scaleY: 0.8 },
  }),
  txt('', '必定获得:', { x: 348, y: 758, look: 'note', surface: 'paper' }),
  txt('', '通关奖励', { x: 450, y: 756, surface: 'paper' }),
  img('', 'lineDown', { x: 328, y: 762, h: 118 }),
  box('m_box_PGet', { x: 348, y: 796, sample: icons(3, 0.8, 88) }),
  txt('m_txt_NeedLv', '', { x: 32, y: 160, w: 300, h: 34, sample: '推荐等级：Lv320', ...WHITE }),
  txt('m_txt_MaxNum', '', { x: 408, y: 160, w: 200, h: 34, text: 'right', ...WHITE, sample: '共20波' }),
  txt('m_txt_WDesc', '可扫荡至当前达到的最大波数', {
    x: 16,
    y: 974,
    w: 608,
    look: 'small',
    text: 'center',
    hidden: true,
    sample: true,
  }),
  row(
    { x: 16, y: 916, w: 608, h: 52, gap: 6, along: 'center' },
    txt('', '本关剩余次数', { look: 'note' }),
    txt('m_txt_TimeLeft', '', { look: 'value', w: 130, sample: '2次' }),
    txt('', '消耗：', { look: 'note' }),
    scaled('m_img_Item', 40, { sample: ticket(8) }),
    txt('m_txt_CostNum', '', { look: 'value', w: 60, sample: '1' }),
  ),
  tapArea('m_img_Fight', 'Fight', { x: 220, y: 1034, w: 200, h: 73 }),
  btn('m_btn_Fight', '前往保护', { x: 220, y: 1034, props: { centerX: 0 } }),
  btn('m_btn_Sweep', '扫荡', { role: 'second', x: 220, y: 1034, hidden: true, props: { centerX: 0 } }),
  owned(
    16,
    190,
    img('', ticket(8), { x: 0, y: 0, w: 40, h: 40 }),
    txt('m_txt_TicketNum', '', { x: 42, y: 0, w: 104, h: 40, text: 'center', ...WHITE, sample: '12' }),
    [btn('', '', { name: 'Add', skin: 'plus', x: 152, y: 1 })],
  ),
  owned(
    222,
    150,
    img('', ticket(78), { x: 0, y: 0, w: 40, h: 40 }),
    txt('m_txt_FakeNum', '', { x: 42, y: 0, w: 104, h: 40, text: 'center', ...WHITE, sample: '36' }),
  ),
  owned(
    388,
    168,
    coin('', 'diamond', { x: 0, y: 0, w: 40, h: 40 }),
    txt('m_txt_Diamond', '', { x: 42, y: 0, w: 122, h: 40, text: 'center', ...WHITE, sample: '128600' }),
  ),
  btn('', '', { name: 'Info', skin: 'help', x: 570, y: 90, w: 52, h: 52 }),
);

/**
 * The name has room for two lines down to 198, and the progress lies over the second of them from
 * 168. A tile that names what opens it therefore needs an empty progress, as the third sample
 * shows. Progress and lock stand outside the group, so they do not vanish with it.
 */
const goldTile = view(
  'CopyGoldItem',
  { w: 164, h: 210 },
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 164, h: 210 },
    img('m_img_Select', 'ui_comm1/s9_po0.png', {
      x: 0,
      y: 0,
      w: 164,
      h: 210,
      hidden: true,
      props: { sizeGrid: '24,24,24,24' },
    }),
    img('m_img_Bg', 'night', { x: 0, y: 0, w: 164, h: 210 }),
    portrait('m_img_Icon', 112, {
      x: 26,
      y: 14,
      sample: oneOf('ui_monster/head_00508.png', 'ui_monster/head_00512.png', 'ui_monster/head_00516.png'),
    }),
    txt('m_txt_Name', '', {
      x: 4,
      y: 132,
      w: 156,
      h: 66,
      look: 'note',
      ...WHITE,
      text: 'center',
      // What opens it takes the room of the progress too.
      lines: 2,
      props: { valign: 'top' },
      sample: oneOf('金币试炼1', '金币试炼2', '需通关：\n金币试炼2'),
    }),
  ),
  txt('m_txt_Progress', '已通关', {
    x: 4,
    y: 168,
    w: 156,
    h: 30,
    look: 'small',
    text: 'center',
    sample: oneOf('已通关', '尚未挑战', ''),
  }),
  img('m_img_Lock', 'ui_comm2/slot_lock.png', { x: 62, y: 50, w: 40, h: 40, hidden: true }),
);

/**
 * The list has a fixed y of 290 and does not move when the card above it grows, so a further row
 * in that card needs the list lowered and shortened to keep its end at 1120.
 */
const exp = page(
  'CopyExp',
  { menu: false, pad: [96, 0, 16, 0], endsEarly: 'm_img_Castle' },
  card(
    'night',
    { w: 540, gap: 14, pad: [14, 18, 16, 18] },
    txt('', '经验试炼', { look: 'gold', size: 28, text: 'center' }),
    purse(),
    row(
      { gap: 6, h: 44, along: 'center' },
      txt('', '经验试炼券：', { look: 'note' }),
      img('', ticket(2), { w: 40, h: 40 }),
      txt('m_txt_Ticket', '', { look: 'value', w: 70, sample: '10000' }),
      pile(
        { across: 'center' },
        btn('m_btn_Add', '', { skin: 'plus' }),
        ani('', 'ue/ue27.atlas', { plays: true, light: true, props: MIDDLE }),
      ),
    ),
  ),
  list('m_list_Copy', 'CopyExpItem', { x: 50, y: 290, w: 554, h: 830 }),
);

/**
 * The background takes the taps for the whole row under the name 'Bg'. The button for the
 * challenge has an empty name and mouseEnabled false, so that a tap on it reaches the background
 * as well. The stars are dark by default; their samples test place < 3 and so show two light and
 * one dark. The button for runes and the opening condition stand outside the group and can be
 * shown without it.
 */
const expRow = view(
  'CopyExpItem',
  { w: 540, h: 140, surface: 'paper' },
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 540, h: 140 },
    img('m_img_Bg', 'paper', { name: 'Bg', x: 0, y: 0, w: 540, h: 140, props: TAPS }),
    carrying(
      img('', 'ui_comm2/ti_d1.png', { x: 136, y: 14, w: 220, h: 38 }),
      txt('m_txt_Name', '', {
        x: 10,
        y: 0,
        w: 200,
        h: 36,
        text: 'center',
        surface: 'picture',
        ...WHITE,
        sample: oneOf('经验试炼12', '经验试炼11', '经验试炼10'),
      }),
    ),
    txt('', '经验：', { x: 140, y: 58, h: 32, look: 'note' }),
    txt('m_txt_Exp', '', { x: 200, y: 58, w: 160, h: 32, look: 'value', sample: '1286500' }),
    portrait('m_img_Icon', 104, {
      x: 18,
      y: 16,
      sample: oneOf('ui_monster/head_00508.png', 'ui_monster/head_00512.png', 'ui_monster/head_00516.png'),
    }),
    box(
      'm_grp_Star',
      { x: 416, y: 12, w: 98, h: 30, hidden: true, sample: true, flow: 'row', gap: 4 },
      ...[1, 2, 3].map((place) =>
        img('', 'ui_comm2/star_dark.png', {
          w: 30,
          h: 30,
          sample: `ui_comm2/star_${place < 3 ? 'light' : 'dark'}.png`,
        }),
      ),
    ),
    hbox(
      'm_grp_Num',
      { x: 140, y: 44, h: 88, gap: 8, across: 'top', hidden: true, sample: true },
      box(
        '',
        { w: 262, h: 88 },
        hbox(
          '',
          { x: 0, y: 40, h: 48, gap: 8 },
          txt('m_txt_Num', '', { look: 'note', h: 48, sample: '剩余次数：2' }),
          btn('m_btn_Add', '', { name: 'AddCount', skin: 'plus' }),
        ),
      ),
      // The whole row is tapped.
      btn('m_btn_Open', '挑战', { name: '', role: 'miniGo', props: { mouseEnabled: false } }),
    ),
  ),
  btn('m_btn_UpRune', '符文升阶', { role: 'miniGo', x: 410, y: 42, hidden: true }),
  txt('m_txt_Open', '', {
    x: 140,
    y: 96,
    w: 384,
    h: 32,
    look: 'note',
    hidden: true,
    sample: '符文达到12级开启',
  }),
);

/**
 * The list and its well have grow 1 and take what height the other parts leave of the 760. At the
 * foot a tap area and two buttons are piled in one place, and the sweep button begins hidden.
 */
const loot = dialog(
  'CopyLoot',
  { h: 760, gap: 10 },
  title('m_txt_Title', '副本产出'),
  card(
    'paper',
    { w: 532, gap: 6, pad: [14, 20, 16, 20] },
    row(
      { gap: 6, h: 40 },
      txt('', '今日剩余挑战次数：'),
      txt('m_txt_LeftNum', '', { look: 'value', w: 40, sample: '2' }),
      btn('m_btn_Add', '', { skin: 'plus' }),
    ),
    row(
      { gap: 6 },
      txt('', '需要消耗：'),
      txt('m_txt_Cost', '经验试炼券', { look: 'value', grow: 1, sample: '经验试炼券 12/1' }),
    ),
    img('', 'lineAcross', { w: 492 }),
    row(
      { gap: 6 },
      txt('', '可获得经验'),
      txt('', 'EXP：', { look: 'gold', w: 76 }),
      txt('m_txt_Exp', '', { look: 'gold', grow: 1, sample: '1286500' }),
    ),
  ),
  txt('', '概率掉落下列物品', { look: 'gold', w: 500, text: 'center' }),
  pile(
    { w: 532, grow: 1, across: 'stretch' },
    img('', 'well'),
    col(
      { pad: [16, 0, 10, 26] },
      list('m_list_Loot', 'ItemIcon', { w: 500, grow: 1, columns: 4, gap: [26, 36], centred: true }),
    ),
  ),
  pile(
    { across: 'center' },
    tapArea('m_img_Fight', 'Fight', { w: 260, h: 73 }),
    btn('m_btn_Fight', '挑战'),
    btn('m_btn_Sweep', '扫荡', { hidden: true }),
  ),
  close(),
);

/**
 * The right half of the row is sorted by order, not by its place in the code: the refresh text has
 * 1, the ticket 2 and its number 3, so the number stands last although it is written before both.
 */
const abyss = page(
  'CopyAbyss',
  { menu: false, pad: [96, 0, 16, 0] },
  card(
    'night',
    { w: 560, gap: 10, pad: [14, 20, 16, 20] },
    txt('', '深渊派对', { look: 'gold', size: 28, text: 'center' }),
    row(
      { gap: 2, h: 42 },
      txt('', '疲劳值：', { look: 'note' }),
      txt('m_txt_CurPoint', '', { look: 'value', w: 46, text: 'right', sample: '120' }),
      txt('m_txt_LimitPoint', '', { w: 60, sample: '/200' }),
      txt('m_txt_TicketNum', '', { look: 'value', w: 74, order: 3, sample: '5000' }),
      img('', ticket(2007), { w: 42, h: 42, order: 2 }),
      txt('m_txt_Refresh', '', { look: 'small', w: 190, order: 1, sample: '03:25后疲劳减少' }),
    ),
  ),
  list('m_list_Copy', 'CopyAbyssItem', { x: 40, y: 236, w: 574, h: 884 }),
);

/**
 * The opening condition covers 258 to 550 at y 160 and so lies over both the price and the button.
 * All three begin hidden: either the condition is shown, or the other two are. They stand outside
 * the group, so hiding the group leaves them alone.
 */
const abyssCard = view(
  'CopyAbyssItem',
  { w: 560, h: 230 },
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 560, h: 230 },
    img('m_img_Bg', '', {
      x: 0,
      y: 0,
      w: 560,
      h: 230,
      sample: oneOf(...[5, 4, 3, 2, 1].map((kind) => `ui_itbg/ab_co${kind}.png`)),
    }),
    carrying(
      img('', 'ui_comm2/ti_d1.png', { x: 14, y: 174, w: 234, h: 42 }),
      txt('m_txt_Title', '', {
        x: 10,
        y: 0,
        w: 214,
        h: 40,
        look: 'subHead',
        text: 'center',
        sample: oneOf('霜影深渊', '熔岩深渊', '潮汐深渊'),
      }),
    ),
    hbox('m_grp_Reward', {
      x: 262,
      y: 82,
      h: 65,
      gap: 8,
      props: TAPS,
      sample: icons(4, 0.65),
    }),
  ),
  box(
    'm_grp_Cost',
    { x: 264, y: 164, w: 140, h: 40, hidden: true, sample: true, flow: 'row', gap: 2, across: 'center' },
    txt('', '消耗：', { look: 'small' }),
    img('', ticket(2007), { w: 34, h: 34 }),
    txt('m_txt_Cost', '', { w: 40, ...WHITE, sample: '10' }),
  ),
  txt('m_txt_Combat', '', {
    x: 262,
    y: 16,
    w: 180,
    h: 32,
    look: 'note',
    ...WHITE,
    sample: '战斗力：12860.5万',
  }),
  txt('m_txt_Warning', 'BOSS等级过高，产生等级压制', {
    x: 262,
    y: 48,
    w: 290,
    h: 26,
    look: 'small',
    colour: '#ff8f96',
    hidden: true,
  }),
  txt('m_txt_Need', '', {
    x: 258,
    y: 160,
    w: 292,
    h: 50,
    look: 'bad',
    text: 'center',
    hidden: true,
    sample: '魔法学院达到30级开启',
  }),
  btn('m_btn_Fight', '挑战', { role: 'go', x: 412, y: 154, hidden: true, sample: true }),
);

/** One way in: what it costs at the left, its button at the right. */
const entry = (place: number, label: string, cost: string, ...before: Piece[]): Piece =>
  card(
    'paper',
    { w: 500, pad: [12, 20, 16, 24] },
    row(
      { gap: 10 },
      ...before,
      img('', ticket(2007), { w: 48, h: 48 }),
      txt(`m_txt_Cost${place}`, '', { look: 'value', size: 28, grow: 1, sample: cost }),
      btn('', label, { name: `Fight${place}`, role: 'go', w: 160 }),
    ),
  );

/**
 * The first number given to entry() ends up in two names, the member of the cost and the name of
 * the button. It counts from 0 and is one less than the multiple: 'Fight0' enters once, 'Fight2'
 * threefold. The costs 10, 20 and 30 are only samples.
 */
const abyssTimes = dialog(
  'CopyAbyssMultiple',
  { pad: [62, 24, 40, 24] },
  title('m_txt_Title', '多倍挑战'),
  txt('', '请选择要多倍挑战的次数'),
  entry(0, '单倍进入', '10', txt('', '消耗')),
  entry(1, '双倍进入', '20', txt('', '消耗')),
  entry(2, '三倍进入', '30', txt('', '消耗')),
  close(),
);

/**
 * None of the layouts is exported by itself, so a new one reaches the outside only when it is
 * added here.
 */
export const copies = [
  entrance,
  challengeCard,
  timedCard,
  ownCard,
  teamCard,
  sweep,
  sweepReward,
  gold,
  goldTile,
  exp,
  expRow,
  loot,
  abyss,
  abyssCard,
  abyssTimes,
];
