/*
 * Declares the partner screens: the overview with its three tabs, the detail page with four
 * chapters, the artifact page, the dialog for the bond, and the cells their lists use. The
 * overview's lists and the detail page refer to other views by name only, as in 'PartnerItem' or
 * 'PartnerStar', so a renamed view must be renamed there too. The three sub pages take their size
 * from DETAIL and share BUTTON, which keeps the main button in one spot when the chapter changes.
 * Many places hold several alternatives on top of each other, of which the later states begin
 * hidden.
 */
import { behind, bar, btn, effect, img, nested, tapArea, txt } from '../kit/controls';
import { box, carrying, cutOut, hbox, list, panel, pile, radios, stack, tabs, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { stars } from '../kit/stars';
import { close, dialog, page, subPage, title, view } from '../kit/templates';
import { ownedOf } from '../kit/upgrade';

const TAPS = { mouseEnabled: true };
/**
 * For frames and stars that lie over something to be tapped: they let the touch go to the piece
 * below.
 */
const DEAF = { mouseEnabled: false };
const WHITE = { colour: '#ffffff' } as const;

/**
 * Fills in the numbers 1 to 4, so 'ui_hero/r_head_*.png' becomes r_head_1.png to r_head_4.png. A
 * string as pattern makes replace change the first star only, so a path may hold just one.
 */
const heroes = (path: string): string =>
  oneOf(...[1, 2, 3, 4].map((hero) => path.replace('*', String(hero))));

/**
 * The ring drawn around a cell is 278 high and hangs 3 below these 275, into the gap between the
 * rows.
 */
const CELL = { w: 130, h: 275 } as const;
/**
 * Shared by all three lists of the overview. Four cells need 4 x 130 = 520, and even with the
 * larger gap of 20 that makes 580, which fits the lists' 592. A wider cell or a fifth column would
 * not.
 */
const GRID = { columns: 4, gap: [20, 16], select: true } as const;

/**
 * The order carries meaning: jobs count from 1 and their name is read as JOBS[job - 1]. The filter
 * on the main page puts '全部' in front, which makes the place of each radio button equal to the
 * job's number, with 0 for all.
 */
const JOBS = ['战士', '法师', '射手', '骑士'] as const;
/** The partners that fight, one for each job. */
const JOB = { y: 6, w: 142, h: 226, step: 155 } as const;

/**
 * Card for one job, 1 to 4, with the number in every member name. The cards stand 155 apart, so
 * job 3 begins at 310 and the fourth ends at 465 + 142 = 607, inside the 608 of the stack. The
 * text for a locked job is a sibling of m_grp_JobInfo and not a child, so the info can be hidden
 * while the text shows. Only the first job begins with the chosen frame visible.
 */
const fighter = (job: number): Piece => {
  // Counts from the card's own corner. Background, info group and chosen frame all use it, so they
  // cover each other exactly.
  const whole = { x: 0, y: 0, w: JOB.w, h: JOB.h };
  return box(
    `m_grp_Job${job}`,
    { name: `Job${job}`, x: (job - 1) * JOB.step, y: JOB.y, w: JOB.w, h: JOB.h, props: TAPS },
    img('', 'night', whole),
    box(
      `m_grp_JobInfo${job}`,
      { ...whole, surface: 'night' },
      cutOut(
        img(`m_img_BattleHero${job}`, '', {
          x: 11,
          y: 10,
          w: 120,
          h: 138,
          sample: `ui_hero/r_avatar_${job}.png`,
        }),
        'maskSquare',
      ),
      img(`m_img_Select${job}`, 'heroSlotChosen', {
        ...whole,
        hidden: job > 1,
        props: { sizeGrid: '24,24,24,24', ...DEAF },
      }),
      img('', `ui_comm4/job_big_${job}.png`, { x: 6, y: 6, w: 40, h: 40 }),
      txt(`m_txt_BattleName${job}`, '', {
        x: 4,
        y: 152,
        w: 134,
        look: 'note',
        ...WHITE,
        text: 'center',
        sample: ['绯音', '霜叶', '星见', '银枪伊芙'][job - 1],
      }),
      txt(`m_txt_BattleCombat${job}`, '', {
        x: 10,
        y: 182,
        w: 122,
        look: 'value',
        size: 16,
        text: 'center',
        sample: '128.6万',
      }),
    ),
    txt(`m_txt_JobLock${job}`, `开启${JOBS[job - 1]}后解锁`, {
      x: 16,
      y: 70,
      w: 110,
      h: 80,
      look: 'note',
      text: 'center',
      surface: 'night',
      wrap: true,
      hidden: true,
    }),
  );
};

/**
 * The children of m_stk_Oper stand in the order of the three tabs, and both must be reordered
 * together. The job filter lies outside the stack, at 168 to 208: the first and third tab leave
 * that strip free, as their lists begin at 164 + 54 = 218, but on the second it would cover the
 * job cards, which begin at 170. The effects are outside the stack as well and therefore add its
 * 16 and 164 themselves: for job 2 the middle is 16 + 155 + 71 = 242, at a height of 250. Moving
 * the stack means moving them.
 */
const main = page(
  'PartnerMain',
  { pad: 0 },
  tabs('m_tab_Oper', ['人物', '出战', '专属神器'], { x: 97, y: 98, width: 146, props: TAPS }),
  stack(
    'm_stk_Oper',
    { x: 16, y: 164, w: 608, h: 872 },
    list('m_list_AllHero', 'PartnerItem', { x: 14, y: 54, w: 592, h: 816, ...GRID }),
    box(
      '',
      { x: 0, y: 0, w: 608, h: 872 },
      ...[1, 2, 3, 4].map(fighter),
      list('m_list_FightHero', 'PartnerItem', { x: 14, y: 248, w: 592, h: 622, ...GRID }),
    ),
    list('m_list_Artifact', 'PartnerArtifactItem', { x: 14, y: 54, w: 592, h: 816, ...GRID }),
  ),
  box(
    'm_grp_Type',
    { x: 30, y: 168, w: 580, h: 40 },
    radios('m_radio_Job', ['全部', ...JOBS], { x: 0, y: 0, width: 104, gap: 14 }),
  ),
  txt('m_txt_Num', '', { x: 552, y: 110, w: 78, h: 34, look: 'value', text: 'center', sample: '12/24' }),
  ...[1, 2, 3, 4].map((job) =>
    effect(`m_ani_ChangeHero${job}`, 'ue/ue43.atlas', {
      x: 16 + (job - 1) * JOB.step + JOB.w / 2,
      y: 164 + JOB.y + 80,
      interval: 60,
      hidden: true,
    }),
  ),
);

/** Two rows of five small stars. */
const cellStars = box(
  'm_grp_Star',
  { x: 20, y: 202, w: 90, h: 35, props: DEAF },
  ...Array.from({ length: 10 }, (_, place) =>
    img('', 'ui_comm2/star_dark.png', {
      x: (place % 5) * 18,
      y: place < 5 ? 0 : 17,
      w: 18,
      h: 18,
      sample: `ui_comm2/star_${place < 6 ? 'light' : 'dark'}.png`,
    }),
  ),
);

/**
 * The order of the pieces is the order of drawing: background, hero, ring, then what depends on
 * the state. The hero begins at -21, so hair and hats rise above the cell. m_grp_Info belongs to a
 * partner who has joined and m_grp_Unlock to one who has not; both cover the whole cell and let
 * touches through to the background and ring. The strip '出战中' (232 to 266) overlaps the one for
 * combat (243 to 269) and begins hidden. In cellStars five stars make a row, so place 7 stands at
 * x = 2 x 18 = 36 in the second row.
 */
const partner = view(
  'PartnerItem',
  CELL,
  cutOut(
    img('m_img_Bg', '', { x: 0, y: 0, ...CELL, sample: heroes('ui_partner/job_bg*.jpg'), props: TAPS }),
    'maskSquare',
  ),
  img('m_img_Hero', '', { x: 5, y: -21, w: 120, h: 200, sample: heroes('ui_hero/r_avatar_s*.png') }),
  carrying(
    img('m_img_OnBattle', 'shade', { x: 8, y: 232, w: 114, h: 34, hidden: true }),
    txt('', '出战中', { x: 0, y: 0, w: 114, h: 34, look: 'small', colour: '#ffd476', text: 'center' }),
  ),
  img('', 'ringSquare', { name: 'Frame', x: 0, y: 0, w: 130, h: 278, props: TAPS }),
  img('m_img_Quality', '', {
    x: 9,
    y: 8,
    w: 64,
    h: 35,
    sample: oneOf(...[5, 4, 3, 2].map((rank) => `ui_comm4/quality_big_${rank}.png`)),
    props: { scaleX: 0.9, scaleY: 0.9 },
  }),
  txt('m_txt_Name', '', {
    x: 6,
    y: 176,
    w: 118,
    h: 28,
    look: 'note',
    ...WHITE,
    text: 'center',
    // Also over the veil of those who have not joined.
    props: { zOrder: 1 },
    sample: oneOf('绯音', '霜叶', '星见', '银枪的伊芙'),
  }),
  box(
    'm_grp_Info',
    { x: 0, y: 0, ...CELL, props: { mouseThrough: true } },
    // Between the rank and the red dot, above the tallest hat.
    img('m_img_Pledge', 'ui_partner/pledge.png', { x: 76, y: 7, w: 26, h: 26 }),
    cellStars,
    carrying(
      img('m_img_Combat', 'shade', { x: 8, y: 243, w: 114, h: 26, props: { sizeGrid: '12,12,12,12' } }),
      txt('m_txt_Combat', '', {
        x: 0,
        y: 0,
        w: 114,
        h: 26,
        look: 'least',
        colour: '#ffd476',
        text: 'center',
        sample: '战力128.6万',
      }),
    ),
  ),
  box(
    'm_grp_Unlock',
    { x: 0, y: 0, ...CELL, hidden: true, props: { mouseThrough: true } },
    img('', 'shade', { x: 5, y: 5, w: 120, h: 265, props: { alpha: 0.45 } }),
    img('', 'shade', { x: 5, y: 202, w: 120, h: 68 }),
    img('', 'ui_comm2/slot_lock.png', { x: 91, y: 8, w: 30, h: 30 }),
    txt('m_txt_GetWay', '', {
      x: 10,
      y: 206,
      w: 110,
      h: 58,
      look: 'least',
      text: 'center',
      wrap: true,
      sample: '通过第120关获得',
    }),
  ),
  btn('m_btn_GoBattle', '出战', {
    role: 'go',
    x: 15,
    y: 222,
    hidden: true,
    props: { scaleX: 0.75, scaleY: 0.75 },
  }),
);

/**
 * m_txt_State and m_txt_Combat share one line at 240: a cell shows either that the artifact is not
 * active or what it is worth in combat, and the first of these begins hidden. The background takes
 * the touch for the whole cell, while the ring above it lets the touch pass.
 */
const artifactCell = view(
  'PartnerArtifactItem',
  CELL,
  cutOut(img('', 'night', { name: 'Bg', x: 0, y: 0, ...CELL, props: TAPS }), 'maskSquare'),
  img('', 'ringSquare', { x: 0, y: 0, w: 130, h: 278, props: DEAF }),
  img('m_img_Icon', '', { x: 15, y: 14, w: 100, h: 100, sample: heroes('ui_artico/art_ico_*.png') }),
  cutOut(
    img('m_img_Head', '', { x: 33, y: 122, w: 64, h: 64, sample: heroes('ui_hero/r_head_*.png') }),
    'maskRound',
  ),
  txt('m_txt_HeroName', '', {
    x: 6,
    y: 184,
    w: 118,
    look: 'least',
    ...WHITE,
    text: 'center',
    sample: oneOf('绯音', '霜叶', '星见', '银枪的伊芙'),
  }),
  txt('m_txt_Name', '', {
    x: 6,
    y: 208,
    w: 118,
    look: 'small',
    colour: '#ffd476',
    text: 'center',
    sample: oneOf('炽月之翼', '星语权杖', '苍雷之弓', '日冕圣枪'),
  }),
  txt('m_txt_State', '未激活', { x: 6, y: 240, w: 118, look: 'least', text: 'center', hidden: true }),
  txt('m_txt_Combat', '', {
    x: 6,
    y: 240,
    w: 118,
    look: 'least',
    ...WHITE,
    text: 'center',
    sample: '战力12.8万',
  }),
);

/**
 * In the order of the pages in m_stk_Info: the introduction, then 'PartnerStar',
 * 'PartnerBiography' and 'PartnerPledge'. A new chapter needs an entry in both, at the same place.
 */
const MENU = ['①简介', '②升星', '③传记', '④羁绊'];
/** The panel slides down from here, out of the screen. */
const DETAIL = { y: 536, w: 608, h: 568 };

/** Paper for what is read at length. */
const letter = (place: { x: number; y: number; w: number; h: number }): Piece[] => [
  img('', 'paper', place),
  img('', 'paperMoon', { x: place.x + place.w - 176, y: place.y + place.h - 192 }),
];
/**
 * Gives no height, so a text grows with its lines and the panel around it can scroll. The users
 * set a width of 504 in panels of 528, which leaves 24 free at the right.
 */
const LETTER = { size: 24, surface: 'paper', wrap: true, props: { leading: 12 } } as const;

/**
 * Tab for a chapter, drawn as it looks when chapter 0 is open: that one is 130 wide with the
 * picture sw_menu2, the others are 110 with sw_menu1. Code that opens another chapter has to
 * exchange the pictures and adapt the widths of tab and label, or the old one goes on looking
 * chosen. The tabs stand 74 apart, and the last ends at 222 + 58 = 280, within the 290 of the
 * menu.
 */
const chapter = (place: number): Piece =>
  carrying(
    img(`m_img_Menu${place}`, '', {
      x: 13,
      y: place * 74,
      w: place ? 110 : 130,
      h: 58,
      props: { skin: `ui_partner/sw_menu${place ? 1 : 2}.png`, ...TAPS },
    }),
    txt('', MENU[place], {
      x: 0,
      y: 0,
      w: place ? 110 : 130,
      h: place ? 60 : 56,
      look: 'note',
      ...WHITE,
      text: 'center',
      surface: 'picture',
      props: { stroke: 3 },
    }),
  );

/**
 * Puts a sub page into the stack by its name. The size equals the w and h those pages declare, as
 * all of them use DETAIL. It takes a single parameter, so the index that map also passes is
 * ignored.
 */
const nestedPage = (name: string): Piece => nested('', name, { size: [DETAIL.w, DETAIL.h] });

/**
 * Glow, pedestal, hero and the unlocking effect share the middle line x = 320, for example 138 +
 * 364 / 2, so moving the hero means moving all of them. m_grp_Info spans the whole screen but lets
 * touches through where it has nothing to tap. Only m_grp_Detail slides; the hero and the chapter
 * tabs are its siblings and stay in place. m_grp_Unlock begins hidden and is for a partner not yet
 * won: the way to get the partner stands above the hero at 100 - 8 = 92, and the lock is near the
 * feet. In it the progress bar is hidden separately from its text.
 */
const detail = page(
  'PartnerDetail',
  { menu: false, pad: 0 },
  img('', 'glow', { x: 60, y: 42, w: 520, h: 520 }),
  img('', 'pedestal', { x: 170, y: 458, w: 300, h: 69 }),
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 640, h: 1136, props: { mouseThrough: true } },
    // Above the tallest hat stands how a partner is won.
    img('m_img_Role', '', { x: 138, y: 91, w: 364, h: 418, sample: SAMPLE.hero }),
    box('m_grp_Menu', { x: 0, y: 120, w: 150, h: 290 }, ...[0, 1, 2, 3].map(chapter)),
    box(
      'm_grp_Detail',
      { x: 16, y: DETAIL.y, w: DETAIL.w, h: DETAIL.h },
      img('', 'night', { x: 0, y: 0, w: DETAIL.w, h: DETAIL.h, props: TAPS }),
      stack(
        'm_stk_Info',
        { x: 0, y: 0, w: DETAIL.w, h: DETAIL.h },
        box(
          '',
          { x: 0, y: 0, w: DETAIL.w, h: DETAIL.h, surface: 'night' },
          txt('m_txt_Name', '角色名称', {
            x: 40,
            y: 22,
            w: 528,
            look: 'gold',
            size: 28,
            sample: '燃烧之月的绯音',
          }),
          ...letter({ x: 20, y: 70, w: 568, h: 478 }),
          txt('', '角色简介：', { x: 48, y: 90, w: 200, look: 'subHead', surface: 'paper' }),
          panel(
            'm_panel_Introduction',
            { x: 48, y: 136, w: 528, h: 392, props: { elasticEnabled: true } },
            txt('m_txt_Introduction', '', {
              x: 0,
              y: 0,
              w: 504,
              ...LETTER,
              sample:
                '出生在月光照不到的村庄，十二岁那年独自走进燃烧的森林，带回了一团不会熄灭的火。从那以后，她的剑再也没有冷过。她不喜欢别人叫她英雄，却总是第一个站出来。',
            }),
          ),
        ),
        ...['PartnerStar', 'PartnerBiography', 'PartnerPledge'].map(nestedPage),
      ),
    ),
  ),
  btn('m_btn_Left', '', { skin: 'previous', x: 12, y: 405 }),
  btn('m_btn_Right', '', { skin: 'next', x: 584, y: 405 }),
  img('', 'skillSlot', { x: 560, y: 464 }),
  // Points where the pages slide to.
  carrying(
    img('m_img_Tip', '', {
      name: 'Tip',
      x: 556,
      y: 460,
      w: 72,
      h: 72,
      props: { anchorX: 0.5, anchorY: 0.5, ...TAPS },
    }),
    img('', 'next', { x: 20, y: 15, w: 32, h: 41, props: { anchorX: 0.5, anchorY: 0.5, rotation: 90 } }),
  ),
  box(
    'm_grp_Unlock',
    { x: 150, y: 100, w: 340, h: 428, hidden: true, props: { mouseThrough: true } },
    bar('m_bar_Target', 'progressTask', { x: 30, y: 24, w: 280, h: 26, hidden: true }),
    txt('m_txt_Target', '', {
      x: 30,
      y: 22,
      w: 280,
      h: 30,
      look: 'small',
      ...WHITE,
      text: 'center',
      surface: 'picture',
      sample: '12/30',
    }),
    img('m_img_Lock', 'ui_comm2/slot_lock.png', { x: 151, y: 391, w: 38, h: 38 }),
    txt('m_txt_GetWay', '', {
      x: 0,
      y: -8,
      w: 340,
      look: 'note',
      ...WHITE,
      text: 'center',
      surface: 'picture',
      sample: '通过第120关获得',
    }),
  ),
  effect('m_ani_Unlock', 'ue/ue11.atlas', { x: 320, y: 412, hidden: true }),
);

/**
 * One line of the price, with place 0 or 1 at the end of each member name. Name and number get no
 * width, so a longer name pushes the number along instead of running into it.
 */
const cost = (place: number): Piece =>
  hbox(
    '',
    { h: 32, gap: 6 },
    img(`m_img_CostIcon${place}`, '', { w: 30, h: 30, sample: 'ui_item/item_000511.png' }),
    txt(`m_txt_CostName${place}`, '', { sample: place ? '星辰结晶' : '绯音碎片' }),
    txt(`m_txt_CostNum${place}`, '', { sample: '1280/96' }),
  );

/** As wide as its lines, so that they stand in the middle with their caption. */
const costs = vbox('', { gap: 4 }, cost(0), cost(1));
// Written straight to the control, before star is built from this piece. The exclamation mark is
// no check at run time: if vbox returned a piece without a control, this line would throw while
// the module loads, and none of the partner screens would exist.
costs.control!.ownSize = 'both';

const FOOT = 482;
/**
 * Centred in the 608 of a sub page: 204 + 200 / 2 = 304. It ends at 482 + 73 = 555, just inside
 * the 568. Star, biography and pledge all place their button with it, so a change moves it on all
 * three.
 */
const BUTTON = { x: 204, y: FOOT, w: 200, h: 73 };

/**
 * m_grp_AniStar begins empty exactly over the star row, as a layer for moving stars; its width of
 * 535 is that of ten stars, 9 x 55 + 40, and has to follow when size or step of the row changes.
 * Tap area and button share the rectangle BUTTON, the button being listed later and so lying on
 * top. At the highest star m_txt_Max takes their place; it begins hidden, and the price and both
 * controls must then go. The skill list shows three whole cells of 80 and most of a fourth, which
 * hints that it scrolls.
 */
const star = subPage(
  'PartnerStar',
  { w: DETAIL.w, h: DETAIL.h, pad: 0 },
  stars('m_grp_Star', { x: 36, y: 18, size: 40, step: 55 }),
  box('m_grp_AniStar', { x: 36, y: 18, w: 535, h: 40, props: { mouseThrough: true } }),
  list('m_list_Skill', 'PartnerSkillItem', { x: 54, y: 68, w: 516, h: 332, gap: 6 }),
  img('', 'lineAcross', { x: 40, y: 403, w: 528, h: 2 }),
  hbox(
    'm_grp_Cost',
    { x: 130, y: 408, h: 70, gap: 10, props: { centerX: 0 } },
    vbox('', { h: 68 }, txt('', '升星消耗：', { look: 'note', h: 32 })),
    costs,
  ),
  tapArea('m_img_Star', 'Star', BUTTON),
  btn('m_btn_Star', '升星', BUTTON),
  txt('m_txt_Max', '英雄星级已达最大', {
    x: 104,
    y: 494,
    w: 400,
    look: 'head',
    text: 'center',
    hidden: true,
  }),
  effect('m_ani_Lvlup', 'ue/ue37.atlas', { x: 304, y: 364, plays: true, hidden: true }),
);

/**
 * Both lines are rows without fixed widths, so '(6星激活)' follows directly after a name of any
 * length. The icon of 60 sits in the border of 72 with 6 to spare on each side, as it is placed
 * from the border's corner.
 */
const skill = view(
  'PartnerSkillItem',
  { w: 500, h: 80, surface: 'night' },
  carrying(
    img('', SAMPLE.border, { x: 0, y: 4, w: 72, h: 72 }),
    img('m_img_Icon', '', { x: 6, y: 6, w: 60, h: 60, sample: SAMPLE.skill }),
  ),
  hbox(
    '',
    { x: 86, y: 6, h: 32, gap: 12 },
    txt('m_txt_Name', '', { look: 'subHead', size: 22, sample: '月光庇护' }),
    txt('m_txt_Active', '', { look: 'note', size: 18, sample: '(6星激活)' }),
  ),
  hbox(
    '',
    { x: 86, y: 42, h: 30, gap: 2 },
    txt('m_txt_Effect', '技能效果：', { look: 'note' }),
    txt('m_txt_Value', '', { look: 'note', sample: '全队攻击提升12.5%' }),
  ),
);

/**
 * One chapter of the biography, place 0 to 2. The boxes are 150 high and 172 apart, so the last
 * ends at 344 + 150 = 494, the full height of m_grp_Type. The three starting states differ: the
 * first has the received mark, the second has neither mark nor veil, and the third lies under the
 * veil. Code that fills the page has to set mark, veil and plume for every place, or these states
 * remain.
 */
const biographyBox = (place: number): Piece => {
  // Spread first and corrected after it: the box replaces y with its own place and the veil
  // replaces h with 146. With the spread at the end these corrections would be lost.
  const whole = { x: 0, y: 0, w: 504, h: 150 };
  return box(
    `m_grp_Biog${place}`,
    { ...whole, y: place * 172, props: TAPS },
    img('', 'paper', whole),
    img(`m_img_Receive${place}`, 'ui_comm2/ico_receive.png', {
      x: 372,
      y: 40,
      w: 108,
      h: 76,
      hidden: place > 0,
    }),
    img(`m_img_Mask${place}`, 'shade', { ...whole, h: 146, hidden: place < 2, props: { alpha: 0.3 } }),
    hbox(
      '',
      { x: 36, y: 48, h: 52, gap: 16 },
      img(`m_img_Wing${place}`, '', {
        w: 48,
        h: 48,
        sample: `ui_partner/bio_plume${place === 1 ? 1 : 0}.png`,
      }),
      txt(`m_txt_Title${place}`, '', {
        look: 'head',
        colour: '#ce7200',
        surface: 'paper',
        sample: ['不灭之火', '月下的约定', '归途'][place],
      }),
    ),
  );
};

/**
 * Leaves 40 free on both sides of the 608. The text and the locked state both take x and w from
 * here and set y and h after the spread, so they cover the same area.
 */
const INNER = { x: 40, y: 16, w: 528, h: 460 };

/**
 * Two levels of choice share the page. First either the three boxes of m_grp_Type or m_grp_Detail
 * is seen; then, inside the detail, either the text in m_grp_Biography or the task in m_grp_Lock,
 * which cover the same rectangle. The detail and the lock begin hidden, and the code must hide one
 * side whenever it shows the other. The paper begins at -20 inside its group, so at 20 on the
 * page, in line with the paper of the introduction. The effect stands outside these groups, at the
 * middle of the lock: 40 + 219 + 45 = 304.
 */
const biography = subPage(
  'PartnerBiography',
  { w: DETAIL.w, h: DETAIL.h, pad: 0 },
  box('m_grp_Type', { x: 52, y: 36, w: 504, h: 494 }, ...[0, 1, 2].map(biographyBox)),
  box(
    'm_grp_Detail',
    { x: 0, y: 0, w: DETAIL.w, h: DETAIL.h, hidden: true, surface: 'night', props: { mouseThrough: true } },
    txt('m_txt_Name', '', { x: 40, y: 18, w: 528, look: 'gold', text: 'center', sample: '绯音的传记' }),
    box(
      'm_grp_Biography',
      { ...INNER, y: 60, h: 410 },
      ...letter({ x: -20, y: 4, w: 568, h: 400 }),
      txt('m_txt_BiogName', '', {
        x: 0,
        y: 22,
        w: 528,
        look: 'subHead',
        surface: 'paper',
        text: 'center',
        sample: '不灭之火',
      }),
      panel(
        'm_pan_Biography',
        { x: 8, y: 68, w: 528, h: 316 },
        txt('m_txt_Biography', '', {
          x: 0,
          y: 0,
          w: 504,
          ...LETTER,
          sample: '那一年的冬天格外漫长。火焰在她的掌心跳动，像是在回答一个没有人问过的问题。',
        }),
      ),
    ),
    box(
      'm_grp_Lock',
      { ...INNER, y: 60, h: 410, hidden: true },
      img('m_img_Unlock', 'ui_comm2/slot_lock.png', {
        name: 'Unlock',
        x: 219,
        y: 52,
        w: 90,
        h: 90,
        props: TAPS,
      }),
      txt('m_txt_Unlock', '解锁', {
        x: 164,
        y: 152,
        w: 200,
        h: 34,
        look: 'gold',
        text: 'center',
        hidden: true,
      }),
      txt('', '完成下方任务，解锁传记，回顾伙伴不为人知的往事', {
        x: 0,
        y: 206,
        w: 528,
        look: 'note',
        text: 'center',
      }),
      txt('m_txt_Progress', '', { x: 0, y: 252, w: 528, text: 'center', sample: '绯音达到6星（5/6）' }),
      txt('', '奖励：', { x: 130, y: 312, h: 36, look: 'note' }),
      img('m_img_RewardIcon', '', { x: 196, y: 312, w: 40, h: 36, sample: 'ui_item/item_000511.png' }),
      txt('m_txt_RewardName', '', { x: 246, y: 312, w: 200, h: 36, look: 'value', sample: '星辰结晶*20' }),
      img('m_img_RewardFinish', 'ui_comm2/ico_receive.png', { x: 420, y: 292, w: 84, h: 60 }),
    ),
    btn('', '返回', { name: 'Back', role: 'second', ...BUTTON }),
  ),
  effect('m_ani_Lock', 'ue/ue11.atlas', { x: 304, y: 158, hidden: true }),
);

/**
 * Frame for one column of gains, with an empty vbox that the code fills through the name given in
 * props. Of the position only x is free: at 50 and 322 the two columns leave 50 at each outer edge
 * and 36 between them, where the arrow of 28 stands. Pieces in more come last and are drawn over
 * the lines.
 */
const bonus = (member: string, x: number, caption: string, props: string, ...more: Piece[]): Piece =>
  box(
    member,
    { x, y: 190, w: 236, h: 220, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 236, h: 220 }),
    txt('', caption, { x: 0, y: 12, w: 236, look: 'subHead', size: 20, text: 'center' }),
    vbox(props, { x: 24, y: 56, w: 200, gap: 14 }),
    ...more,
  );

/**
 * Full and empty heart use the same square, so one covers the other exactly. It is inset by 8 in
 * the group of 112.
 */
const HEART = { x: 8, y: 8, w: 96, h: 96 };

/**
 * The heart works as a gauge. The full heart lies below, and over it the empty one, which is seen
 * only where m_img_Mask covers it. The mask reaches from -12 to 28 of the heart's 96, so the upper
 * 28 look empty and the rest full; a lower mask means a fuller heart. It is 16 wider than the
 * heart on each side, to keep its corners out of sight. The heart effect sits on the middle of the
 * group, 248 + 56 = 304 and 16 + 56 = 72. m_txt_Max begins hidden in the place of the gift button.
 */
const pledge = subPage(
  'PartnerPledge',
  { w: DETAIL.w, h: DETAIL.h, pad: 0, surface: 'night' },
  box(
    'm_grp_Pledge',
    { name: 'Pledge', x: 248, y: 16, w: 112, h: 112, props: TAPS },
    img('', 'ui_partner/pledge.png', HEART),
    carrying(
      img('', 'ui_partner/pledge_empty.png', HEART),
      // Its round corners stay beside the heart. It begins higher, as the upper half is the wider one.
      img('m_img_Mask', 'maskSquare', { x: -16, y: -12, w: 128, h: 40, props: { renderType: 'mask' } }),
    ),
    txt('m_txt_Active', '可激活', {
      x: 0,
      y: 38,
      w: 112,
      look: 'note',
      ...WHITE,
      text: 'center',
      surface: 'picture',
      hidden: true,
    }),
  ),
  hbox(
    '',
    { x: 216, y: 136, h: 40, gap: 10, props: { centerX: 0 } },
    txt('', '亲密度', { h: 40, look: 'note' }),
    txt('m_txt_Lv', '', { h: 40, look: 'gold', sample: 'Lv.12' }),
  ),
  bonus(
    'm_grp_Cur',
    50,
    '当前加成属性',
    'm_grp_CurProp',
    txt('m_txt_Not', '未激活', { x: 0, y: 100, w: 236, look: 'note', text: 'center', hidden: true }),
  ),
  bonus('m_grp_Next', 322, '升级加成属性', 'm_grp_NextProp'),
  img('', 'arrow', { x: 290, y: 278, w: 28, h: 32 }),
  hbox(
    'm_grp_Cost',
    { x: 130, y: 430, h: 40, gap: 8, props: { centerX: 0 } },
    txt('', '送礼消耗', { look: 'note' }),
    img('m_img_CostIcon', '', { w: 40, h: 36, sample: 'ui_item/item_000045.png' }),
    txt('m_txt_CostName', '', { sample: '热咖啡' }),
    txt('m_txt_CostNum', '', { look: 'value', sample: '12/5' }),
  ),
  btn('m_btn_Gift', '送礼', BUTTON),
  txt('m_txt_Max', '亲密度等级已达最大', {
    x: 104,
    y: 494,
    w: 400,
    look: 'head',
    text: 'center',
    hidden: true,
  }),
  effect('m_ani_Heart', 'ue/ue74.atlas', { x: 304, y: 72, plays: true, light: true, hidden: true }),
  effect('m_ani_Lvlup', 'ue/ue37.atlas', { x: 304, y: 364, hidden: true }),
);

/**
 * The lower part has two states: price and button before the bond is active, m_txt_Actived in the
 * button's place afterwards. That text begins hidden, so on activating, the button and the price
 * have to be hidden as it appears. m_grp_Prop begins empty and has to end above the condition at
 * 318.
 */
const bond = dialog(
  'PledgeDetail',
  { pad: 0, h: 560 },
  title('m_txt_Title', '永恒羁绊'),
  img('', 'paper', { x: 24, y: 62, w: 532, h: 304 }),
  vbox('m_grp_Prop', { x: 200, y: 104, w: 260, gap: 24 }),
  txt('m_txt_UnlockLv', '', {
    x: 40,
    y: 318,
    w: 500,
    look: 'bad',
    surface: 'paper',
    text: 'center',
    sample: '亲密度达到30级可激活',
  }),
  txt('m_txt_Actived', '已激活永恒羁绊', {
    x: 90,
    y: 466,
    w: 400,
    look: 'head',
    text: 'center',
    hidden: true,
  }),
  hbox(
    'm_grp_Cost',
    { x: 130, y: 384, h: 40, gap: 8, props: { centerX: 0 } },
    txt('', '激活消耗', { look: 'note' }),
    img('m_img_CostIcon', '', { w: 35, h: 35, sample: 'ui_partner/pledge.png' }),
    txt('m_txt_CostName', '', { sample: '永恒之心' }),
    txt('m_txt_CostNum', '', { look: 'value', sample: '1/1' }),
  ),
  btn('m_btn_Active', '激活', { x: 190, y: 450 }),
  close(),
);

/**
 * Buttons 120 apart, so places 0 to 4 begin at 25, 145, 265, 385 and 505. They belong to
 * m_grp_Role and disappear with it.
 */
const pose = (name: string, label: string, place: number): Piece =>
  btn('', label, { name, role: 'mini', x: 25 + place * 120, y: 462 });

/**
 * A plain picture that is told to take touches, known to the code by its name and not by a member.
 */
const side = (name: string, skin: 'previous' | 'next', x: number): Piece =>
  img('', skin, { name, x, y: 270, props: TAPS });

/**
 * One side of the comparison of levels: the heading is 220 wide and the list 200, moved in by 10
 * so that both share a middle. Called with 60 and 360, the halves leave 280 to 360 free for the
 * arrow. The list begins empty.
 */
const half = (x: number, level: string, props: string, sample: string): Piece[] => [
  txt(level, '', { x, y: 540, w: 220, look: 'subHead', text: 'center', surface: 'paper', sample }),
  vbox(props, { x: x + 10, y: 584, w: 200, gap: 8 }),
];

/**
 * The upper part shows either the artifact alone in m_grp_Arms or, in m_grp_Role, the hero wearing
 * it, which begins hidden. Picture and both animations are centred on 320, 316, so switching does
 * not make anything jump. m_txt_ArtifactNot and m_txt_Max begin hidden over the property lists,
 * for a side that has no level to show. At the foot m_btn_Active, m_btn_Upgrade and m_txt_NotHero
 * share one place, and only the upgrade button begins visible, so code that shows one of them has
 * to hide the other two. The pile gets no position of its own; its pieces are placed on the page,
 * over the paper from 736 to 886.
 */
const artifact = page(
  'PartnerArtifactDetail',
  { menu: false, pad: 0 },
  img('', 'well', { x: 16, y: 98, w: 608, h: 424 }),
  img('', 'glow', { x: 130, y: 130, w: 380, h: 380, props: { alpha: 0.8 } }),
  box(
    'm_grp_Role',
    { x: 0, y: 0, w: 640, h: 530, hidden: true, props: { mouseThrough: true } },
    img('', 'pedestal', { x: 190, y: 386, w: 260, h: 60 }),
    effect('m_ani_Role', '', {
      x: 320,
      y: 316,
      plays: true,
      props: { scaleX: 1.9, scaleY: 1.9 },
      sample: SAMPLE.figure,
    }),
    pose('Standby', '待机', 0),
    pose('Run', '跑步', 1),
    pose('Attact', '攻击', 2),
    pose('Change', '转身', 3),
    pose('UnEquip', '卸下', 4),
  ),
  // Floats up and down from the upper edge of the screen.
  box(
    'm_grp_Arms',
    { x: 0, y: 0, w: 640, h: 450, props: { mouseThrough: true } },
    img('m_img_Pic', '', { x: 210, y: 206, w: 220, h: 220, sample: 'ui_artani/art_ani_1.png' }),
    behind(effect('m_ani_Pic', '', { x: 320, y: 316, plays: true, light: true })),
  ),
  txt('m_txt_HeroName', '', { x: 170, y: 164, w: 300, look: 'note', text: 'center', sample: '绯音专属神器' }),
  img('m_img_Name', '', { x: 220, y: 112, w: 200, h: 48, sample: 'ui_artico/art_name_1.png' }),
  btn('m_btn_Equip', '', { role: 'small', x: 253, y: 452, sample: '佩戴' }),
  img('', 'paper', { x: 16, y: 530, w: 608, h: 196 }),
  ...half(60, 'm_txt_CurLv', 'm_grp_CurProp', 'Lv.12'),
  img('', 'arrow', { x: 300, y: 610, w: 40, h: 44 }),
  txt('m_txt_ArtifactNot', '未激活', {
    x: 60,
    y: 616,
    w: 220,
    look: 'note',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  ...half(360, 'm_txt_NextLv', 'm_grp_NextProp', 'Lv.13'),
  txt('m_txt_Max', '已满级', {
    x: 360,
    y: 616,
    w: 220,
    look: 'head',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  img('', 'paper', { x: 16, y: 736, w: 608, h: 150 }),
  pile(
    { surface: 'paper' },
    box(
      'm_grp_SkillIcon',
      { x: 40, y: 760, w: 92, h: 92 },
      img('', SAMPLE.border, { x: 0, y: 0, w: 92, h: 92 }),
      img('m_img_SkillIcon', '', { x: 8, y: 8, w: 76, h: 76, sample: SAMPLE.skill }),
    ),
    txt('m_txt_SkillInfo', '', {
      x: 152,
      y: 750,
      w: 450,
      h: 56,
      size: 20,
      wrap: true,
      sample: '烈焰斩：攻击前排敌人，造成的伤害随神器等级提升',
    }),
    txt('', '当前提升：', { x: 152, y: 812, h: 30, look: 'note' }),
    txt('m_txt_SkillCur', '', { x: 254, y: 812, w: 110, h: 30, look: 'value', sample: '12.5%' }),
    hbox(
      'm_grp_SkillNext',
      { x: 380, y: 812, h: 30, gap: 2 },
      txt('', '下级提升：', { look: 'note', surface: 'paper' }),
      txt('m_txt_SkillNext', '', { look: 'good', surface: 'paper', sample: '13.2%' }),
    ),
    txt('m_txt_SkillNot', '未激活', { x: 152, y: 846, w: 450, h: 28, look: 'bad', size: 18 }),
  ),
  hbox(
    'm_grp_Cost',
    { x: 130, y: 902, h: 44, gap: 8, props: { centerX: 0 } },
    txt('m_txt_CostTitle', '', { look: 'note', sample: '升级消耗：' }),
    img('m_img_CostItem', '', { w: 40, h: 40, sample: 'ui_item/item_000511.png' }),
    txt('m_txt_CostName', '', { sample: '神器精华' }),
    ownedOf('m_txt_AllItem', 'm_txt_CostItem'),
  ),
  btn('m_btn_Active', '激活', { x: 220, y: 972, hidden: true }),
  btn('m_btn_Upgrade', '升级', { x: 220, y: 972 }),
  txt('m_txt_NotHero', '暂未获得该人物', {
    x: 120,
    y: 986,
    w: 400,
    look: 'head',
    text: 'center',
    hidden: true,
  }),
  side('Left', 'previous', 26),
  side('Right', 'next', 570),
);

/**
 * Cells and sub pages belong in this array as much as the pages do, since lists and nested pieces
 * refer to them by name alone. A new view has to be added here to be exported.
 */
export const partners = [artifact, artifactCell, biography, detail, partner, main, pledge, skill, star, bond];
