/*
 * Builds the frame around the game: the bars at the top and bottom of the screen, and the menus
 * that the Fight scene lays around the field. Each menu counts from its own corner, and the scene
 * adds the offset, so a place on screen is always the sum of two numbers. The scene finds the
 * menus by their layout names. The round buttons, the cards and the quick panel take their
 * positions from a few constants that build on one another, so changing one of them moves several
 * menus. Parts that take turns share a place and begin hidden.
 */
import { behind, ani, bar, btn, coin, img, item, nested, rich, springy, tapArea, txt } from '../kit/controls';
import { box, carrying, cutOut, hbox, panel, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { scene, view } from '../kit/templates';

/** Fills its parent whatever size that takes. */
const FILL = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Makes a piece turn and grow about its middle. The x and y of a sized picture are still written
 * for its upper left corner: m_img_Add at 595 with a width of 32 has its middle at 611, like the
 * button of 42 at 590 below it. An animation, which has no size here, is placed by its centre.
 */
const CENTRED = { anchorX: 0.5, anchorY: 0.5 };

/** The ground of a bar. Where a display has a notch, it grows upwards. */
const barGround = (skin: 'titleBar' | 'playerBar', h: number): Piece =>
  box(
    'm_grp_Fix',
    { x: 0, y: 0, w: 640, h, props: { bottom: 0 } },
    img('', skin, { w: 640, h, props: FILL }),
  );

/**
 * Used beside the combat value in the user bar. The task in the bottom menu writes the same path
 * out as its sample, so a change here does not reach it.
 */
const SWORDS = 'ui_left/en_ico2.png';

/**
 * The mask counts from the corner of the portrait that carries it: 18 and 57 added to -7 and -45
 * give 11, 12, which lies right over the grey disc at 12, 12. Whoever moves the portrait must move
 * the mask the other way, or the round cut leaves its ring. The percent text comes after the bar,
 * with the same x and width, so that it is drawn over it. The ground's height repeats the 124 of
 * the view.
 */
const userMenu = view(
  'UserMenu',
  { w: 640, h: 124, root: { top: 0 } },
  barGround('playerBar', 124),
  img('', 'maskRound', { x: 12, y: 12, w: 84, h: 84, props: { gray: true, alpha: 0.25 } }),
  tapArea('', 'Head', { x: 2, y: 2, w: 106, h: 108 }),
  // Whole figures come here; the head with its collar shows.
  carrying(
    img('m_img_Head', '', { x: -7, y: -45, w: 120, h: 200, sample: SAMPLE.person }),
    img('', 'maskRound', { x: 18, y: 57, w: 86, h: 86, props: { renderType: 'mask' } }),
  ),
  img('', 'ringRound', { x: 4, y: 4 }),
  img('', 'money', { x: 132, y: 9, w: 140 }),
  coin('', 'gold', { x: 112, y: 7, w: 40, h: 40 }),
  txt('m_txt_Gold', '', { x: 154, y: 9, w: 90, h: 36, look: 'subHead', text: 'center', sample: '128.6万' }),
  img('', 'money', { x: 312, y: 9, w: 134 }),
  coin('', 'diamond', { x: 292, y: 7, w: 40, h: 40 }),
  txt('m_txt_Diamond', '', { x: 334, y: 9, w: 88, h: 36, look: 'subHead', text: 'center', sample: '23580' }),
  btn('', '', { name: 'Gold', skin: 'plus', x: 248, y: 8 }),
  btn('m_btn_Diamond', '', { skin: 'plus', x: 424, y: 8 }),
  ani('', 'ue/ue27.atlas', { x: 443, y: 27, plays: true, light: true, props: CENTRED }),
  hbox(
    '',
    { x: 114, y: 48, h: 28, gap: 8 },
    txt('m_txt_Lv', '', { look: 'gold', size: 20, sample: 'Lv320' }),
  ),
  bar('m_bar_Exp', 'progressExp', { x: 112, y: 77, w: 262, value: 0.62 }),
  txt('m_txt_Percent', '', {
    x: 112,
    y: 74,
    w: 262,
    h: 22,
    look: 'least',
    colour: '#ffffff',
    text: 'center',
    sample: '62%',
  }),
  hbox(
    '',
    { x: 440, y: 50, h: 24, gap: 2, props: { right: 12 } },
    img('', 'ui_comm2/moving_up.png', { w: 24, h: 20 }),
    txt('m_txt_Rate', '', { look: 'small', sample: '12.8万' }),
    txt('m_txt_Add', '', { look: 'small', sample: '(0.35)' }),
    txt('', '/小时', { look: 'small' }),
  ),
  txt('m_txt_Name', '', {
    x: 182,
    y: 48,
    w: 250,
    h: 28,
    look: 'body',
    colour: '#ffffff',
    sample: '暮色旅人',
  }),
  img('', SWORDS, { x: 470, y: 10, w: 34, h: 34 }),
  txt('m_txt_Combat', '', { x: 506, y: 10, w: 126, h: 34, font: 'num_4', size: 26, sample: '1286540' }),
);

/**
 * The root begins invisible, so something has to show the bar when a screen needs it. The title's
 * box runs from 186 to 454 and has its middle at 320, which keeps the words in the middle of the
 * screen whatever stands at the two ends. As in the user bar, the ground's height repeats that of
 * the view.
 */
const titleMenu = view(
  'TitleMenu',
  { w: 640, h: 92, root: { visible: false } },
  barGround('titleBar', 92),
  btn('', '', { name: 'Back', skin: 'back', x: 13, y: 7 }),
  btn('m_btn_Info', '', { skin: 'help', x: 569, y: 7 }),
  txt('m_txt_Title', '', {
    x: 186,
    y: 16,
    w: 268,
    h: 50,
    look: 'screenTitle',
    text: 'center',
    sample: '竞技场',
  }),
);

/** A tab of the bottom menu, and its look while it is open. */
const menuTab = (name: 'Role' | 'Partner' | 'Make' | 'Promote' | 'Bag' | 'Shop', x: number): Piece =>
  box(
    '',
    { name, x, y: 62, w: 86, h: 84, props: { mouseEnabled: true } },
    img('', `menu${name}`),
    img('', `menu${name}On`, { hidden: true }),
  );

/**
 * The fight button takes the first 124, and six tabs of 86 follow, so the last one ends at exactly
 * 640; a seventh needs new widths. The chat line starts at -8, outside the view, and overlaps the
 * menu bar by 2. Its words are 2000 wide, and the box around them holds the mask, which therefore
 * stays put while the words move. The tap area comes last and covers the whole line, so a tap on
 * the words or the arrow counts as one on the chat.
 */
const mainMenu = view(
  'MainMenu',
  { w: 640, h: 146, root: { bottom: 0 } },
  box(
    'm_grp_Chat',
    { x: 8, y: -8, w: 624, h: 42, props: { mouseEnabled: true } },
    img('', 'chatLine'),
    // Long words wander in from the right, where they must not look cut off.
    box(
      '',
      { x: 56, y: 0, w: 484, h: 42 },
      panel(
        '',
        { x: 0, y: 0, w: 484, h: 42, scroll: 'none' },
        rich('m_div_Chat', {
          x: 0,
          y: 7,
          w: 2000,
          h: 30,
          look: 'note',
          colour: '#ffffff',
          sample:
            '<span color="#fffc69">会长</span><span color="#4ddbff"> 星见: </span>今晚八点一起打世界BOSS！大家都要来，别迟到，带上药水',
        }),
      ),
      img('', 'maskLine', { x: 0, y: 0, w: 484, h: 42, props: { renderType: 'mask' } }),
    ),
    img('', 'ui_comm2/gain_arrow.png', { x: 583, y: 6, props: { ...CENTRED, rotation: -90 }, w: 26, h: 30 }),
    tapArea('', 'Chat', { x: 0, y: 0, w: 624, h: 42 }),
  ),
  img('', 'menuBar', { x: 0, y: 32, props: { mouseEnabled: true } }),
  springy(menuTab('Role', 124)),
  menuTab('Partner', 210),
  menuTab('Make', 296),
  menuTab('Promote', 382),
  menuTab('Bag', 468),
  menuTab('Shop', 554),
  box(
    '',
    { name: 'Fight', x: 0, y: 40, w: 124, h: 106, props: { mouseEnabled: true } },
    img('', 'menuFight'),
    img('', 'menuFightOn', { hidden: true }),
  ),
);

/**
 * Width and height of a round button. The animations placed at x 38 count on half of it, and the
 * left menu's height is five steps and one button, 476.
 */
const ROUND = 76;
/** Two rows of activity pictures fit above the columns. */
const FIELD_TOP = 302;
/**
 * A button and a gap of 4. Place 0 stands at y 0 and place 5 at 400. The right menu is also set
 * one step higher than the left in the scene, at 222 against 302, so its place 1 is level with the
 * left menu's place 0.
 */
const STEP = 80;

/** The round pictures at the edges of the field stand below each other. */
const round = (member: string, skin: Parameters<typeof img>[1], place: number): Piece =>
  img(member, skin, {
    name: member.replace('m_img_', ''),
    x: 0,
    y: place * STEP,
    w: ROUND,
    h: ROUND,
    props: { mouseEnabled: true },
  });

/**
 * Returns a copy and leaves the given piece as it was. The inner spreads keep the other settings
 * of the control, and visible comes last so that it wins over an earlier value. The piece must
 * have a control: without one, reading its props throws while the module loads. Record and Stop
 * share place 0 of their group, and this keeps Stop out of sight at the start.
 */
const hiddenAtFirst = (piece: Piece): Piece => ({
  ...piece,
  control: { ...piece.control!, props: { ...piece.control!.props, visible: false } },
});

/**
 * Copies a piece and replaces only its x, because round always starts its buttons at 0. The y from
 * the place is kept: place 1 with an x of 244 stands at 244, 80. With its 76 the button then ends
 * at 320, the right edge of the menu.
 */
const beside = (piece: Piece, x: number): Piece => ({ ...piece, place: { ...piece.place, x } });

/**
 * The duel panel has to be listed before the round buttons. Its ground starts at 76 less 32, which
 * is 44, and so reaches under the duel button, which ends at 76 and is drawn later. It stands at
 * one step plus 8 to stay level with that button, which has place 1. The group is 220 wide though
 * the buttons need 76, and lets taps through so that the field beside them can still be pressed.
 */
const leftMenu = view(
  'FightLeftMenu',
  { w: 220, h: 5 * STEP + ROUND },
  box(
    'm_grp_Content',
    { x: 0, y: 0, w: 220, h: 5 * STEP + ROUND, hidden: true, sample: true, props: { mouseThrough: true } },
    box(
      'm_grp_PkGo',
      // It begins behind the button for duels, to which it belongs, and leaves the heroes as much room as it can.
      { x: 76, y: STEP + 8, w: 104, h: 42, props: { mouseEnabled: true } },
      img('', 'taskBox', { x: -32, y: 0, w: 136, h: 42 }),
      tapArea('m_btn_PkGo', 'PkGo', { x: -4, y: -4, w: 112, h: 50 }),
      vbox(
        '',
        { x: 3, y: 1, gap: 0 },
        txt('m_txt_PkEmenyName', '', {
          look: 'least',
          colour: '#ffffff',
          w: 98,
          h: 20,
          sample: '寂静的夜行者',
        }),
        txt('m_txt_PkEmenyLvl', '', { look: 'least', colour: '#ffffff', w: 98, h: 20, sample: 'Lv318' }),
      ),
    ),
    springy(round('m_img_Employ', 'hudMercenary', 0)),
    round('m_img_Pk', 'hudDuel', 1),
    round('m_img_Monster', 'hudDungeon', 2),
    round('m_img_Boss', 'hudBoss', 3),
    round('m_img_Devil', 'hudAbyss', 4),
    behind(
      ani('m_ani_Devil', 'ue/ue136.atlas', {
        x: 38,
        y: 4 * STEP + 32,
        plays: true,
        hidden: true,
        props: CENTRED,
      }),
    ),
    round('m_img_Home', 'hudCity', 5),
  ),
);

/** A card that is for sale: its picture under a veil, and its name. */
const card = (member: string, x: number, picture: string, caption: string): Piece =>
  box(
    member,
    { name: member.replace('m_grp_', ''), x, y: 0, w: 52, h: 56, props: { mouseEnabled: true } },
    img('', `ui_comm1/${picture}.png`, { w: 52, h: 52 }),
    img('', 'shade', { x: 2, y: 2, w: 48, h: 48, props: { alpha: 0.3 } }),
    txt('', caption, { x: 0, y: 34, w: 52, h: 22, look: 'least', colour: '#ffffff', text: 'center' }),
  );

/** Below the last button; the cards end above the boss's ring. */
const CARDS_TOP = 6 * STEP + 2;
/**
 * A card of 52 and a gap of 8. It sets the week card beside the month card and, downwards, the row
 * of buffs below the cards: CARDS_TOP is 482, so the buffs begin at 542, and the menu is 598 high.
 * The third card has its 120 written out and does not follow a change here. In the scene, which
 * adds 222, the buffs end at 819, above the boss's ring at 830.
 */
const CARD_STEP = 60;

/** Its first place belongs to a button that few see, beside the second row of activities. */
const rightMenu = view(
  'FightRightMenu',
  { w: 320, h: CARDS_TOP + CARD_STEP + 56 },
  box(
    'm_grp_Video',
    { x: 164, y: STEP, w: ROUND, h: STEP + ROUND, hidden: true, props: { mouseEnabled: true } },
    round('m_img_Record', 'hudRecord', 0),
    hiddenAtFirst(round('m_img_Stop', 'hudStop', 0)),
    hiddenAtFirst(round('m_img_Share', 'hudShare', 1)),
  ),
  hiddenAtFirst(beside(round('m_img_Save', 'hudSave', 0), 244)),
  hbox('m_grp_Buff', { x: 0, y: CARDS_TOP + CARD_STEP, h: 55, gap: 0, props: { right: 2 } }),
  box(
    'm_grp_Icon',
    { x: 136, y: CARDS_TOP, w: 176, h: CARD_STEP + 56 },
    card('m_grp_Month', 0, 'bf_week', '月卡'),
    card('m_grp_Week', CARD_STEP, 'bf_month', '周卡'),
    box(
      'm_grp_Alchemist',
      { name: 'Alchemist', x: 120, y: 0, w: 52, h: 56, props: { mouseEnabled: true } },
      img('', 'ui_comm1/bf_alchemist.png', { w: 52, h: 52 }),
      txt('m_txt_AlchemistTime', '', {
        x: 2,
        y: 34,
        w: 48,
        h: 22,
        look: 'least',
        text: 'center',
        sample: '23小时',
      }),
    ),
  ),
  springy(beside(round('m_img_Invite', 'hudInvite', 4), 244)),
  beside(round('m_img_Email', 'hudMail', 1), 244),
  beside(round('m_img_Task', 'hudTask', 2), 244),
  beside(round('m_img_Achieve', 'hudAchievement', 3), 244),
  carrying(
    beside(round('m_img_Recharge', 'ui_comm1/fy_rechage1.png', 5), 244),
    ani('', 'ue/ue129.atlas', { x: 38, y: 33, plays: true, props: { ...CENTRED, alpha: 0.5 } }),
  ),
  // For a while it stands in the place of the button's caption.
  carrying(
    img('m_img_RechargeTips', 'paper', {
      x: 241,
      y: 5 * STEP + 52,
      w: 72,
      h: 28,
      hidden: true,
      props: CENTRED,
    }),
    txt('', '超值礼包', {
      x: 0,
      y: 0,
      w: 72,
      h: 26,
      look: 'least',
      colour: '#b02a4e',
      text: 'center',
      surface: 'paper',
    }),
  ),
);

/** Eight pictures a row; the first of each row stands at 39, the rows 80 apart. Few players have a second one. */
const topMenu = view(
  'FightTopMenu',
  { w: 640, h: 72 },
  img('', 'headerFade', { x: 0, y: -26 }),
  img('m_img_Shrink', 'ui_comm1/am_bg.png', {
    name: 'Shrink',
    x: 590,
    y: 5,
    w: 42,
    h: 42,
    props: { mouseEnabled: true },
  }),
  img('m_img_Add', 'ui_comm1/am_add.png', { x: 595, y: 9, w: 32, h: 32, props: CENTRED }),
  box('m_grp_Items', { x: 0, y: 0 }),
);

/**
 * The light stands at 38, half of the width, but at 28 it lies above the middle of the 74, and it
 * is shrunk to 0.84 in both directions. The icon has no source and no size of its own here; the
 * eight names only fill in paths for its sample.
 */
const midItem = view(
  'MidItem',
  { w: 76, h: 74 },
  img('m_img_Icon', '', {
    name: 'Icon',
    x: 0,
    y: 0,
    sample: oneOf(
      ...['firstRecharge', 'sign', 'carnival', 'turntable', 'pool', 'limitAct', 'weekShop', 'fish'].map(
        (name) => `ui_comm3/ico_mi_${name}.png`,
      ),
    ),
    props: { mouseEnabled: true },
  }),
  ani('m_ani_Effect', 'ue/ue159.atlas', {
    x: 38,
    y: 28,
    plays: true,
    light: true,
    hidden: true,
    props: { ...CENTRED, scaleX: 0.84, scaleY: 0.84 },
  }),
);

/**
 * The height of 55 matches the row m_grp_Buff in the right menu. That row has no gap, so the space
 * between pictures comes from this width: 52 in a view of 60 leaves 4 on each side. The time's box
 * is wider than the view, from -4 to 64, which gives a longer text some room.
 */
const buffItem = view(
  'BuffItem',
  { w: 60, h: 55 },
  img('m_img_Buff', '', {
    name: 'Buff',
    x: 4,
    y: 0,
    w: 52,
    h: 52,
    sample: 'ui_comm1/bf_speed.png',
    props: { mouseEnabled: true },
  }),
  txt('m_txt_Time', '', {
    x: -4,
    y: 32,
    w: 68,
    look: 'least',
    colour: '#ffffff',
    text: 'center',
    sample: '05天',
  }),
);

/**
 * All parts have their middle at 70, half of the width: the light stands there, the icon runs from
 * 24 to 116 and the shade from 6 to 134. The text has the same box as the shade, so move the two
 * together. The scene sets this view at 295, where it touches the task, which ends at 296, and
 * reaches a little under the automatic button, which begins at 426.
 */
const midMenu = view(
  'FightMidMenu',
  { w: 140, h: 124 },
  box(
    'm_grp_Icon',
    { x: 0, y: 0, w: 140, h: 124, props: { mouseEnabled: true } },
    ani('', 'ue/ue135.atlas', { x: 70, y: 46, plays: true, props: CENTRED }),
    img('', 'shade', { x: 6, y: 92, w: 128, h: 28 }),
    springy(
      img('m_img_Icon', '', {
        name: 'Icon',
        x: 24,
        y: 0,
        w: 92,
        h: 92,
        sample: 'ui_comm3/fm_guildBattle.png',
      }),
    ),
    txt('m_txt_Info', '', {
      x: 6,
      y: 92,
      w: 128,
      h: 28,
      look: 'small',
      colour: '#ffffff',
      text: 'center',
      sample: '01:25:36',
    }),
  ),
);

/** Marks that show a new player where to press; they breathe about their middle. */
const circle = (member: string, x: number, y: number, size: number): Piece =>
  img(member, 'ui_comm0/touch_circle.png', { x, y, w: size, h: size, hidden: true, props: CENTRED });
/**
 * An arrow without a turn stands to the left of its goal, as the two at -88 and -90 do. The one
 * for the task stands at the right end and is given 180 to point back. Since the anchor is in the
 * middle, the turn leaves the arrow's box where it is. It begins hidden.
 */
const pointer = (member: string, x: number, y: number, rotation = 0): Piece =>
  img(member, 'ui_comm0/touch_arrow.png', {
    x,
    y,
    w: 94,
    h: 72,
    hidden: true,
    props: { ...CENTRED, rotation },
  });

/**
 * The middle of the round picture beside the task, which starts at 10, 6 and measures 72. Three
 * animations spread this point, and the glow is set back from it by 62 and 49. The shade and the
 * role's picture have their own numbers, so moving the chest means changing those as well.
 */
const CHEST = { x: 46, y: 42 };

/** What can be done at once: a picture at the left, its button at the right. Flat, for the heroes fight above it. */
const QUICK = { w: 212, h: 64 } as const;
/** The level's line is placed from the panel's top, which lies this far above the card. */
const QUICK_RISE = 51;
/**
 * The rise of 51 and the card of 64 make 115. The outer panel and its three contents all use this
 * box, so their inner coordinates mean the same, and the close button can stand above the card and
 * still lie inside the panel's frame.
 */
const QUICK_PANEL = { x: 0, y: 0, w: QUICK.w, h: QUICK_RISE + QUICK.h } as const;
/** The item's name has its line below the cell, inside the card. */
const QUICK_ITEM = { x: 8, y: QUICK_RISE + 3, scale: 0.4 } as const;
/**
 * Starts at 67 and ends at 109, 6 above the panel's lower edge, and its right edge at 206 also
 * keeps 6 from the card's end. The three contents share it, so the button stays in one place when
 * they change. The gift has no member for its button and adds a name instead.
 */
const QUICK_BUTTON = { role: 'miniGo', x: 142, y: QUICK_RISE + 16, w: 64, h: 42 } as const;
/** Its lower edge lies right above the task. */
const QUICK_PLACE = { x: 94, y: 223 - QUICK_RISE - QUICK.h } as const;

/**
 * Where pieces overlap, their order counts. The field that takes taps for the boss is listed after
 * both rings and the pointers, and the quick panel comes last, to lie over the rest. That panel
 * spreads its place after its box, so that 94, 108 replaces the 0, 0; the other way round it would
 * sit in the corner. Its card then runs from 159 to 223, just above the task at 228. Inside it the
 * boss is shown from the start, while gear and gift begin hidden. The cup m_img_AllPass takes the
 * same place as the boss.
 */
const bottomMenu = view(
  'FightBottomMenu',
  { w: 640, h: 310 },
  box(
    'm_grp_Other',
    { x: 0, y: 0, w: 640, h: 310, props: { mouseThrough: true } },
    box(
      'm_grp_ErgentTask',
      { x: 8, y: 228, w: 288, h: 72, hidden: true, sample: true, props: { mouseEnabled: true } },
      img('', 'taskBox', { w: 288, h: 72 }),
      img('m_img_Entrust', '', {
        name: 'Entrust',
        x: 7,
        y: 3,
        w: 64,
        h: 64,
        sample: 'ui_left/en_ico2.png',
        props: { mouseEnabled: true },
      }),
      box(
        'm_grp_Pro',
        { x: 4, y: 50, w: 70, h: 20 },
        bar('m_bar_Pro', 'progressTask', { x: 0, y: 1, w: 70, h: 18, value: 0.4 }),
        txt('m_txt_Pro', '', {
          w: 70,
          h: 20,
          look: 'least',
          colour: '#ffffff',
          text: 'center',
          sample: '2/5',
        }),
      ),
      ani('m_ani_entrust', 'ue/ue130.atlas', { x: 39, y: 36, hidden: true, props: CENTRED }),
      box('', { name: 'EntrustGo', x: 76, y: 0, w: 212, h: 72, props: { mouseEnabled: true } }),
      rich('m_div_Entrust', {
        x: 78,
        y: 10,
        w: 160,
        h: 54,
        look: 'small',
        colour: '#ffffff',
        sample: '<span color="#ff9a3d">紧急委托</span><br/>没送出去的礼物',
      }),
      txt('m_txt_EnGo', '', {
        x: 240,
        y: 12,
        h: 28,
        look: 'note',
        colour: '#4cfff9',
        sample: '前往',
        props: { underline: true },
      }),
      img('m_img_Enarrow', '', { x: 252, y: 41, sample: 'ui_left/en_arrow2.png' }),
      ani('m_ani_Get', 'ue/ue150.atlas', {
        x: 39,
        y: 36,
        plays: true,
        light: true,
        hidden: true,
        props: CENTRED,
      }),
      pointer('m_img_Guide', 292, 0, 180),
    ),
    box(
      'm_grp_Boss',
      { x: 512, y: 160, w: 124, h: 140 },
      cutOut(img('', 'ui_monster/head_00508.png', { x: 10, y: 10, w: 104, h: 104 })),
      behind(
        ani('m_ani_Boss', 'ue/ue133.atlas', { x: 62, y: 62, plays: true, hidden: true, props: CENTRED }),
      ),
      // A circle would be cut by the edge of the screen.
      img('m_img_Circle', 'ui_comm0/touch_corners.png', {
        x: -6,
        y: -6,
        w: 132,
        h: 152,
        hidden: true,
        props: { ...CENTRED, sizeGrid: '30,30,30,30' },
      }),
      pointer('m_img_Arrow', -88, 26),
      // The rim stays when the boss can be fought and his light shows.
      img('', 'ringBoss', { x: 0, y: 0 }),
      img('m_img_Boss', 'ringBoss', { x: 0, y: 0 }),
      img('m_img_TouchBoss', '', {
        name: 'TouchBoss',
        x: 0,
        y: 0,
        w: 124,
        h: 140,
        props: { mouseEnabled: true },
      }),
      bar('m_bar_WinPro', 'progressTask', { x: 2, y: 114, w: 120, value: 0.75 }),
      txt('m_txt_WinPro', '', {
        x: 2,
        y: 114,
        w: 120,
        h: 24,
        look: 'small',
        colour: '#ffffff',
        text: 'center',
        sample: '15/20',
      }),
    ),
    box(
      'm_grp_AutoFight',
      { x: 426, y: 222, w: 84, h: 84 },
      springy(
        img('m_img_AutoFight', '', {
          name: 'AutoFight',
          x: 0,
          y: 0,
          w: 84,
          h: 84,
          sample: 'ui_comm1/auto_close.png',
        }),
      ),
      pointer('m_img_Arrow2', -90, 2),
      circle('m_img_Circle2', -14, -20, 112),
    ),
    carrying(
      img('m_img_AllPass', 'ringBoss', { x: 512, y: 160, hidden: true }),
      img('', 'ui_grow/co_cup_3.png', { x: 16, y: 14, w: 92, h: 92 }),
    ),
    box(
      'm_grp_Alice',
      { x: 0, y: 18, w: 92, h: 92, hidden: true },
      img('m_img_Alice', '', {
        name: 'Alice',
        x: 0,
        y: 0,
        w: 92,
        h: 92,
        sample: 'ui_left/al_house.png',
        props: { mouseEnabled: true },
      }),
    ),
    box(
      'm_grp_CopyAward',
      { name: 'CopyAward', x: 0, y: 118, w: 92, h: 100, props: { mouseEnabled: true } },
      img('', 'shade', { x: 10, y: 6, w: 72, h: 72 }),
      img('', 'menuFightLight', { x: CHEST.x - 62, y: CHEST.y - 49 }),
      img('', 'ringRound', { x: 2, y: -2, w: 88, h: 90 }),
      img('m_img_Box', 'ui_left/co_re_box1.png', { x: 16, y: 10, w: 60, h: 60, props: CENTRED }),
      behind(
        ani('m_ani_Box', 'ue/ue56.atlas', {
          ...CHEST,
          plays: true,
          light: true,
          hidden: true,
          props: CENTRED,
        }),
      ),
      cutOut(img('m_img_Role', '', { x: 10, y: 6, w: 72, h: 72, hidden: true })),
      txt('m_txt_Progress', '', {
        x: -8,
        y: 74,
        w: 108,
        h: 26,
        look: 'small',
        colour: '#ffd0c4',
        text: 'center',
        sample: '还差3关',
      }),
      behind(ani('m_ani_Open', 'ue/ue131.atlas', { ...CHEST, hidden: true, props: CENTRED })),
      behind(
        ani('m_ani_Achieve', 'ue/ue156.atlas', {
          ...CHEST,
          plays: true,
          light: true,
          hidden: true,
          props: CENTRED,
        }),
      ),
    ),
    box(
      'm_grp_MiniDlg',
      { ...QUICK_PANEL, ...QUICK_PLACE, hidden: true, surface: 'night' },
      img('', 'night', { ...QUICK, x: 0, y: QUICK_RISE }),
      txt('m_txt_MiniTitle', '', {
        x: 56,
        y: QUICK_RISE + 2,
        w: 122,
        h: 22,
        look: 'note',
        colour: '#ffe9ae',
        sample: '赤焰龙',
      }),
      btn('m_btn_MiniClose', '', { skin: 'close', x: 184, y: QUICK_RISE - 28, w: 48, h: 48 }),
      box(
        'm_grp_MiniBoss',
        QUICK_PANEL,
        cutOut(img('m_img_MiniBoss', '', { x: 8, y: QUICK_RISE + 2, w: 40, h: 40, sample: SAMPLE.monster })),
        txt('m_txt_bossLv', '', { x: 8, y: 90, w: 132, h: 22, look: 'least', sample: 'Lv320' }),
        txt('m_txt_MiniBoss', '', { x: 56, y: 73, w: 84, h: 20, look: 'least', sample: '野外BOSS' }),
        btn('m_btn_MiniFight', '挑战', QUICK_BUTTON),
      ),
      box(
        'm_grp_MiniEquip',
        { ...QUICK_PANEL, hidden: true },
        item('m_item_MiniEquip', QUICK_ITEM),
        btn('m_btn_MiniEquip', '装备', QUICK_BUTTON),
      ),
      box(
        'm_grp_MiniLvUpGift',
        { ...QUICK_PANEL, hidden: true },
        item('m_item_MiniLvUpGift', QUICK_ITEM),
        btn('', '开启', { ...QUICK_BUTTON, name: 'MiniLvUpGift' }),
      ),
    ),
  ),
);

/**
 * The group m_grp_sp comes before the menus and so lies under them, and the menu group lets taps
 * through where no menu stands. City and fight menus at the top share the same place, and the city
 * ones begin hidden, so a change of mode has to switch both sets. On a screen of 1136 the bottom
 * menu ends at 980; the chat line of the main menu begins at 982, which leaves 2 between them.
 */
const fight = scene(
  'Fight',
  box('m_grp_sp', { x: 0, y: 0 }),
  box(
    'm_grp_menu',
    { x: 0, y: 0, w: 640, h: 1136, props: { mouseThrough: true } },
    nested('', 'FightTopMenu', { x: 0, y: 126, props: { top: 126 } }),
    nested('', 'FightRightMenu', { x: 318, y: FIELD_TOP - STEP }),
    nested('', 'FightBottomMenu', { x: 0, y: 670 }),
    nested('', 'FightLeftMenu', { x: 4, y: FIELD_TOP }),
    nested('', 'CityTopMenu', { x: 0, y: 126, hidden: true, props: { top: 126 } }),
    nested('', 'CityBottomMenu', { x: 0, y: 880, hidden: true }),
    // Between the task and the button for automatic fights.
    nested('', 'FightMidMenu', { x: 295, y: 850 }),
    nested('', 'Danmu', { x: 0, y: 200 }),
  ),
);

/**
 * Declares just a frame of 640 by 1136 and puts no pieces into it.
 */
const gameMenu = view('GameMenu', { w: 640, h: 1136 });

/**
 * Menus that the scene nests stand here as entries of their own, since the scene holds no more
 * than their names. When a menu gets a new name, change it in its view and in the scene's nested
 * call together. Builders such as round, card or pointer have no entry, because their pieces are
 * already part of the views that call them.
 */
export const hud = [
  gameMenu,
  fight,
  mainMenu,
  userMenu,
  titleMenu,
  topMenu,
  leftMenu,
  rightMenu,
  bottomMenu,
  midMenu,
  midItem,
  buffItem,
];
