/*
 * Builds the layouts for cups and titles: a tabbed main page, the sub pages nested in it, a page
 * for strengthening a title, two dialogs, and the cells of their lists. Views refer to each other
 * by name strings, so a view and the places that name it must change together. Shared sizes keep
 * nested pages equal to their frame and still title pictures equal to animated ones. Alternatives
 * such as values and a notice that the top level is reached occupy the same area, and the notice
 * starts hidden.
 */
import {
  behind,
  ani,
  bar,
  btn,
  effect,
  img,
  item,
  nested,
  rich,
  springy,
  tapArea,
  txt,
} from '../kit/controls';
import { box, carrying, hbox, list, pile, stack, tabs } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { onStage, stage } from '../kit/stage';
import { close, dialog, page, rowCell, subPage, title, view } from '../kit/templates';

/**
 * Spread over tabs, cups and the capsule picture, which should all react to the mouse.
 */
const TAPS = { mouseEnabled: true };
/** Titles without an animation are as large as those with one. */
const PLATE = { w: 196, h: 53 } as const;
/**
 * One fixed picture for places that show a single title, while list cells take theirs from TITLES.
 */
const TITLE = 'ui_medal/medal_700003.png';
/**
 * Here place is the number itself, from 1 to 6, and not an index, so the paths run from
 * medal_700001 to medal_700006.
 */
const TITLES = oneOf(...[1, 2, 3, 4, 5, 6].map((place) => `ui_medal/medal_70000${place}.png`));

/**
 * Size of the area below the tabs. The stack, the nested views and the sub pages themselves all
 * take it from here, since a sub page of another size would no longer fit its frame.
 */
const PAGE = { w: 608, h: 950 };

/**
 * Sample text for four bonuses, each on its own line. The base grows with the place and the extra
 * is the same on each line: 0 gives 1280, 2560, 3840 and 5120, while 120 gives 1400, 2680, 3960
 * and 5240. Current and next values are shown with these two, so the second column reads as an
 * increase.
 */
const BONUS = (more: number): string =>
  ['攻击：', '生命：', '物防：', '法防：']
    .map((word, place) => `${word}<span color="#53C253">${1280 * (place + 1) + more}</span><br/>`)
    .join('');

/**
 * The stack's children stand in the order of the tab captions: cup, titles, ways to get them.
 * Adding or moving a tab means doing the same in the stack. The first two are views nested by
 * name, the third is a plain list.
 */
const main = page(
  'MedalMain',
  { menu: false, pad: 0 },
  tabs('m_tab_Medal', ['奖杯', '称号', '获取途径'], { x: 142, y: 98, width: 116, props: TAPS }),
  stack(
    'm_stk_Medal',
    { x: 16, y: 166, ...PAGE },
    nested('', 'MedalCup', { size: [PAGE.w, PAGE.h] }),
    nested('', 'MedalTitle', { size: [PAGE.w, PAGE.h] }),
    list('m_list_MedalWay', 'MedalWayItem', { x: 24, y: 0, w: 576, h: 940, gap: 10 }),
  ),
);

/** Skills that come with the greater cups. */
const cup = (place: 0 | 1 | 2): Piece =>
  box(
    `m_grp_Cup${place}`,
    { name: `Cup${place}`, x: 64 + place * 170, y: 680, w: 140, h: 130, props: TAPS },
    img('', `ui_comm4/border_${place + 4}.png`, { x: 25, y: 0, w: 90, h: 90 }),
    img(`m_img_Cup${place}`, '', { x: 35, y: 10, w: 70, h: 70, sample: `ui_grow/co_cup_${place + 2}.png` }),
    txt(`m_txt_Cup${place}`, '', {
      x: 0,
      y: 96,
      w: 140,
      h: 30,
      look: 'small',
      colour: '#ffffff',
      text: 'center',
      sample: ['星辉庇护', '月神之怒', '120级解锁'][place],
    }),
    behind(
      effect(`m_ani_Cup${place}`, `ue/ue${68 + place}.atlas`, {
        x: 70,
        y: 45,
        plays: true,
        light: true,
        hidden: true,
        props: { scaleX: 0.5, scaleY: 0.5 },
      }),
    ),
  );

/**
 * Caption of one of the two bonus columns. At x 20 and 324 with a width of 264 the columns leave
 * 284 to 324 free, exactly the 40 that the arrow between them takes.
 */
const heading = (words: string, x: number): Piece =>
  txt('', words, { x, y: 420, w: 264, look: 'subHead', size: 22, text: 'center', surface: 'paper' });

/** Of the cup's size: the ring of light is that much smaller. */
const RING = 0.84;

/**
 * The cup's box of 128 is scaled by 1.6 to about 205, which puts its middle near x 304, half of
 * the page. The effect's box inside is shrunk by RING to about 107.5, and its inset of 10 brings
 * it back to the middle, so a new RING needs a new inset. The next values start at 284 + 76 = 360,
 * indented by 36 from their heading just as the current ones are. The three skills stand 170 apart
 * from 64 to 544, which leaves equal margins.
 */
const cupPage = subPage(
  'MedalCup',
  { ...PAGE, pad: 0 },
  img('', 'well', { x: 0, y: 0, w: 608, h: 390 }),
  img('', 'glow', { x: 124, y: 30, w: 360, h: 360, props: { alpha: 0.8 } }),
  img('', 'plate', { x: 164, y: 18, w: 280 }),
  txt('m_txt_MedalLv', '', {
    x: 164,
    y: 18,
    w: 280,
    h: 42,
    look: 'subHead',
    text: 'center',
    sample: '黄金奖杯 12级',
  }),
  img('', 'pedestal', { x: 182, y: 288 }),
  box(
    '',
    { x: 202, y: 122, w: 128, h: 128, props: { scaleX: 1.6, scaleY: 1.6 } },
    img('m_img_Cup', 'ui_grow/co_cup_1.png', { x: 4, y: 4, w: 120, h: 120, sample: 'ui_grow/co_cup_3.png' }),
    // The effect is placed from the corner of this box, and its ring stays below the plate.
    behind(
      box(
        '',
        { x: 10, y: 10, w: 128, h: 128, props: { scaleX: RING, scaleY: RING, mouseThrough: true } },
        ani('m_ani_MedalCup', '', { x: -64, y: -64, plays: true, light: true, hidden: true }),
      ),
    ),
  ),
  springy(
    img('m_img_Capsule', 'ui_item/item_000652.png', {
      name: 'Capsule',
      x: 510,
      y: 24,
      w: 76,
      h: 76,
      props: TAPS,
    }),
  ),
  txt('', '属性胶囊', { x: 498, y: 102, w: 100, look: 'small', text: 'center' }),
  img('', 'paper', { x: 0, y: 402, w: 608, h: 260 }),
  heading('称号系统总属性', 20),
  txt('m_txt_NoProp', '-暂无属性-', {
    x: 20,
    y: 520,
    w: 264,
    look: 'note',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  rich('m_div_CurProp', { x: 56, y: 466, w: 230, h: 180, surface: 'paper', sample: BONUS(0) }),
  heading('下级收藏家提升属性', 324),
  txt('m_txt_Max', '已满级', {
    x: 324,
    y: 520,
    w: 264,
    look: 'head',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  // The arrow goes with the values to which it points.
  box(
    'm_grp_Next',
    { x: 284, y: 466, w: 306, h: 180, surface: 'paper' },
    img('', 'arrow', { x: 0, y: 40, w: 40, h: 44 }),
    rich('m_div_nextProp', { x: 76, y: 0, w: 230, h: 180, sample: BONUS(120) }),
  ),
  cup(0),
  cup(1),
  cup(2),
  hbox(
    'm_grp_Need',
    { x: 100, y: 824, h: 32, gap: 6, props: { centerX: 0 } },
    txt('', '总评分达到', { look: 'note' }),
    txt('m_txt_UpPoint', '', { look: 'value', sample: '12850' }),
    txt('', '可增加称号总属性', { look: 'note' }),
  ),
  btn('m_btn_Upgrade', '提升', { x: 204, y: 868 }),
  effect('m_ani_upgradeCup', 'ue/ue37.atlas', { x: 304, y: 212, hidden: true }),
);

/**
 * The current title has a still picture and an effect for the same spot. The picture is placed by
 * its corner and the effect by its middle: 95 + 196 / 2 = 193 and 60 + 53 / 2, rounded up, is 87.
 * Move both together. The notice for no current title is centred on 193 as well, and both notices
 * start hidden.
 */
const titlePage = subPage(
  'MedalTitle',
  { ...PAGE, pad: 0 },
  img('', 'well', { x: 0, y: 0, w: 608, h: 178 }),
  txt('', '当前称号', { x: 28, y: 16, w: 330, look: 'note', text: 'center' }),
  img('m_img_CurMedal', '', { x: 95, y: 60, ...PLATE, sample: TITLE }),
  btn('m_btn_Change', '更换称号', { role: 'second', x: 384, y: 46 }),
  list('m_list_Medal', 'MedalItem', { x: 24, y: 190, w: 576, h: 750, gap: 10 }),
  txt('m_txt_NoMedalE', '当前无称号', {
    x: 28,
    y: 72,
    w: 330,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
  txt('m_txt_NoMedal', '还未激活任何称号\n 达成称号获取条件后请前往邮箱领取', {
    x: 54,
    y: 500,
    w: 500,
    h: 80,
    text: 'center',
    wrap: true,
    hidden: true,
  }),
  effect('m_anime_CurMedal', '', { x: 193, y: 87, plays: true, hidden: true }),
  txt('', '※所有称号均增加战力，展示只影响外观', { x: 28, y: 138, w: 552, look: 'small', text: 'center' }),
);

/**
 * Activate and strengthen have the same rectangle, and only strengthen starts visible; showing one
 * calls for hiding the other. The same goes for the remaining time and the score at (144, 110).
 * The title picture is smaller than PLATE here but keeps its shape, as 170 to 46 is nearly 196 to
 * 53.
 */
const titleRow = rowCell(
  'MedalItem',
  { w: 560, h: 160, pad: 0 },
  box(
    '',
    { x: 16, y: 14, w: 110, h: 130 },
    item('m_item_Medal', { x: 5, y: 0 }),
    txt('m_txt_Str', '', { x: 0, y: 102, w: 110, h: 28, look: 'small', text: 'center', sample: '强化+12' }),
  ),
  txt('m_txt_MedalCombat', '', { x: 144, y: 76, w: 250, h: 30, look: 'value', sample: '战斗力：128650' }),
  // Titles that end tell in how long, in place of their score.
  txt('m_txt_TimeLeft', '剩余时间：', { x: 144, y: 110, h: 30, look: 'note', hidden: true }),
  txt('m_txt_MedalScore', '', { x: 144, y: 110, w: 250, h: 30, look: 'note', sample: '称号评分：1280' }),
  img('m_img_Medal', '', { x: 144, y: 20, w: 170, h: 46, sample: TITLES }),
  btn('m_btn_Active', '激活', { role: 'go', x: 414, y: 50, w: 128, h: 58, hidden: true }),
  tapArea('m_img_Strength', 'Strength', { x: 428, y: 30, w: 100, h: 100 }),
  btn('m_btn_Strength', '强化', { role: 'small', x: 414, y: 50, w: 128, h: 58 }),
);

/**
 * The score ends at 350 + 110 = 460, where the mark for a title already received begins, so a
 * wider score would run under that mark. The way to get a title wraps, since its text can be
 * longer than one line.
 */
const wayRow = rowCell(
  'MedalWayItem',
  { w: 560, h: 155, pad: 0 },
  item('m_item_Medal', { x: 18, y: 26 }),
  txt('m_txt_Name', '', { x: 134, y: 16, w: 220, h: 32, look: 'subHead', sample: '称号：百战勇士' }),
  rich('m_div_Score', {
    x: 350,
    y: 20,
    w: 110,
    h: 30,
    size: 20,
    sample: '<span color="#775E41">评分：</span><span color="#ce7200">40</span>',
  }),
  txt('', '获得途径：', { x: 134, y: 54, h: 28, look: 'note' }),
  txt('m_txt_GetWay', '', {
    x: 134,
    y: 84,
    w: 410,
    h: 50,
    size: 20,
    wrap: true,
    props: { valign: 'top', leading: 2 },
    sample: '竞技场每日结算时排名第一，下一次结算前保持第一名',
  }),
  img('m_img_Get', 'ui_comm2/ico_receive.png', { x: 460, y: 8, w: 80, h: 80, hidden: true }),
);

/**
 * The list is 326 high and its cells are 150 with a gap of 10, so two rows take 310 and the edge
 * of a third shows. Its width of 526 leaves 16 beside the cells of 510.
 */
const capsules = dialog(
  'MedalCapsule',
  { h: 420 },
  title('m_txt_Title', '属性胶囊'),
  list('m_list_Capsule', 'MedalCapsuleItem', { x: 32, y: 62, w: 526, h: 326, gap: 10 }),
  close(),
);

/**
 * The count lies on the bar in a rectangle of the same 220 by 25, so both must be resized
 * together. The bar starts at 0, and its sample of 0.4 agrees with the sample text, 12 / 30.
 */
const capsuleRow = rowCell(
  'MedalCapsuleItem',
  { w: 510, h: 150, pad: 0 },
  item('m_item_Capsule', { x: 14, y: 24 }),
  rich('m_div_Props', {
    x: 126,
    y: 18,
    w: 370,
    h: 40,
    size: 20,
    sample: '<span color="#775E41">每颗增加：</span><span color="#ce7200">攻击+120</span>',
  }),
  rich('m_div_AllAdd', {
    x: 126,
    y: 46,
    w: 370,
    h: 40,
    size: 20,
    sample: '<span color="#775E41">已经增加：</span><span color="#53C253">攻击+1440</span>',
  }),
  box(
    '',
    { x: 126, y: 82, w: 220, h: 50 },
    carrying(
      bar('m_bar_Times', 'progressTask', { x: 0, y: 0, w: 220, h: 25, value: 0, sample: 0.4 }),
      txt('m_txt_Times', '', {
        x: 0,
        y: 0,
        w: 220,
        h: 25,
        size: 16,
        colour: '#ffffff',
        text: 'center',
        surface: 'picture',
        sample: '12/30',
      }),
    ),
    txt('', '使用上限', { x: 0, y: 26, w: 220, h: 24, look: 'least', text: 'center' }),
  ),
  btn('m_btn_Use', '使用', { role: 'go', x: 360, y: 43, w: 134, h: 64 }),
);

/**
 * Shows the current title above the titles to choose from. Picture and effect share a middle
 * again: 168 + 98 = 266, which is also half of the box's width of 532.
 */
const change = dialog(
  'MedalChange',
  { pad: 0, h: 780 },
  title('m_txt_Title', '选择称号'),
  box(
    'm_grp_Medal',
    { x: 24, y: 62, w: 532, h: 116 },
    img('', 'well', { x: 0, y: 0, w: 532, h: 116 }),
    img('m_img_CurMedal', '', { x: 168, y: 31, ...PLATE, sample: TITLE }),
    effect('m_anime_CurMedal', '', { x: 266, y: 58, plays: true, hidden: true }),
  ),
  list('m_list_Medal', 'MedalChangeItem', { x: 35, y: 192, w: 526, h: 556, gap: 10 }),
  close(),
);

/**
 * A view that brings its own paper, where the other cells here use rowCell. The effect's point
 * (155, 60) is the middle of the plate at (57, 33). The button has no member name and is told
 * apart only by the name Wear.
 */
const changeRow = view(
  'MedalChangeItem',
  { w: 510, h: 120, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 510, h: 120 }),
  img('m_img_Medal', '', { x: 57, y: 33, ...PLATE, sample: TITLES }),
  effect('m_anime_Medal', '', { x: 155, y: 60, plays: true, hidden: true }),
  btn('', '佩戴', { name: 'Wear', role: 'go', x: 350, y: 28, w: 134, h: 64 }),
);

/** Titles are half as large again where they are the matter. */
const WORN = { anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 };

/** As large as the values below. */
const LEVEL = { look: 'note', size: 24 } as const;

/**
 * The title's box has its middle at 222 + 98 = 320, the x also given to the stage and the hero, so
 * these move together; its scale of 1.5 makes the plate 294 wide. The next level's caption starts
 * at 298 + 62 = 360, in line with the next values. Those values are not in m_grp_StrNextLv, so
 * hiding that group leaves them visible, and the two notices for the highest level lie over their
 * area. The cost group covers the needed item's icon, and mouseThrough lets taps reach it.
 */
const strength = page(
  'MedalStrength',
  { menu: false, pad: 0, endsEarly: 'm_img_Castle' },
  img('', 'well', { x: 16, y: 98, w: 608, h: 400 }),
  ...stage(320, 468),
  item('m_item_Medal', { x: 36, y: 118, scale: 0.84 }),
  // The leader wears it over his head, as others see him.
  onStage('m_img_Role', '', 320, 480, [278, 320], SAMPLE.hero),
  box(
    '',
    { x: 222, y: 128, ...PLATE, props: WORN },
    img('m_img_Medal', '', { x: 0, y: 0, ...PLATE, sample: TITLE }),
    effect('m_anime_Medal', '', { x: 98, y: 27, plays: true, hidden: true }),
  ),
  img('', 'paper', { x: 16, y: 512, w: 608, h: 250 }),
  pile(
    { surface: 'paper' },
    txt('', '强化', { x: 56, y: 530, h: 36, ...LEVEL }),
    txt('m_txt_StrLv', '', { x: 108, y: 530, w: 150, h: 36, look: 'subHead', sample: '+12' }),
    rich('m_div_CurProp', { x: 56, y: 576, w: 230, h: 170, sample: BONUS(0) }),
  ),
  // The arrow goes with the level to which it points.
  box(
    'm_grp_StrNextLv',
    { x: 298, y: 530, w: 302, h: 134 },
    img('', 'arrow', { x: 0, y: 90, w: 40, h: 44 }),
    txt('', '强化', { x: 62, y: 0, h: 36, ...LEVEL, surface: 'paper' }),
    txt('m_txt_StrNextLv', '', {
      x: 114,
      y: 0,
      w: 180,
      h: 36,
      look: 'good',
      size: 24,
      surface: 'paper',
      sample: '+13',
    }),
  ),
  rich('m_div_NextProp', { x: 360, y: 576, w: 230, h: 170, surface: 'paper', sample: BONUS(120) }),
  txt('m_txt_Max', '强化满级', {
    x: 340,
    y: 590,
    w: 260,
    look: 'head',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  item('m_item_Need', { x: 200, y: 880 }),
  box(
    'm_grp_Need',
    { x: 60, y: 836, w: 520, h: 134, props: { mouseThrough: true } },
    txt('', '强化消耗', { x: 0, y: 0, w: 520, look: 'subHead', text: 'center' }),
    txt('m_txt_Name', '', { x: 256, y: 56, w: 250, h: 36, sample: '称号碎片' }),
    txt('m_txt_Num', '', { x: 256, y: 96, w: 250, h: 36, look: 'value', sample: '1280/96' }),
  ),
  txt('m_txt_Hight', '当前已达强化最高级', {
    x: 340,
    y: 634,
    w: 260,
    look: 'note',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  btn('m_btn_Strength', '强化', { x: 220, y: 1010 }),
);

/**
 * Lists each view built above, cells and nested pages included, because MedalMain and the lists
 * refer to them only by name. A new cell has to be added here as well as named in its list.
 */
export const medals = [
  capsuleRow,
  capsules,
  changeRow,
  change,
  cupPage,
  titleRow,
  main,
  strength,
  titlePage,
  wayRow,
];
