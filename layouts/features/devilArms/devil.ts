/*
 * Builds the layouts of the devil arms and of the boss field: a tabbed page for the arms, the cell
 * of its list, the boss page, a guide dialog and its reward row. The arms page is put together
 * from small exported functions that take an upper edge y, so the same stage can be placed at
 * another height. Its other two tabs nest the affix views by name. Several pieces share one place
 * and start hidden, so the screen has to switch them in pairs.
 */
import { behind, ani, bar, btn, img, item, nested, rich, txt, type Options } from '../../kit/controls';
import { box, hbox, list, panel, row, stack, tabButton, tabs } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { onPedestal } from '../../kit/pedestal';
import { icons, oneOf } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';
import { ARMS_PAGE, chosenAffixes } from './affixes';

/**
 * Makes x and y name the middle of an animation. Where a scale is needed it is spread into a new
 * object, so the shared one stays as it is.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Switches the mouse on for a text that works as a link.
 */
const TAPS = { mouseEnabled: true };
/**
 * The const assertion keeps the value a literal; without it the spread would give text the type
 * string.
 */
const CENTRE = { text: 'center' } as const;

/** The arms stand a little to the left, and their light is small, so that it keeps off the values. */
const ARMS_X = 296;
/**
 * Scales the animation alone; the picture of the arms keeps its 220 by 220.
 */
const LIGHT = 0.82;

/** Parts of the arms' stage, measured from its upper edge; the values stand at its right. */
export const armsGround = (y: number): Piece[] => [
  img('', 'well', { x: 16, y, w: 608, h: 480 }),
  img('', 'glow', { x: ARMS_X - 160, y: y + 114, w: 320, h: 320, props: { alpha: 0.6 } }),
];

/** The arms before their light. */
export const armsPicture = (y: number, light: boolean): Piece =>
  box(
    '',
    { x: ARMS_X - 110, y: y + 164, w: 220, h: 220, props: { mouseThrough: true } },
    img('m_img_Arm', '', { x: 0, y: 0, w: 220, h: 220, sample: 'ui_role/da_ico_1.png' }),
    behind(
      ani('m_ani_Arms', '', {
        x: 110,
        y: 110,
        plays: true,
        light,
        props: { ...MIDDLE, scaleX: LIGHT, scaleY: LIGHT },
      }),
    ),
  );

/** Below the names, which may take two lines, and clear of the arms' light. */
export const armsLevel = (y: number): Piece =>
  txt('m_txt_Lvl', '', { x: 260, y: y + 76, w: 120, h: 34, look: 'subHead', ...CENTRE, sample: '86阶' });

/**
 * Ends at 448 + 176 = 624, the right edge of the stage. Rows of 30 without a gap let ten values
 * show in the height of 300.
 */
export const armsValues = (y: number): Piece =>
  list('m_list_AffixProp', 'AffixAddItem', { x: 448, y: y + 152, w: 176, h: 300, gap: 0, columns: 1 });

/**
 * Spread before the caller's spot in armsStar, so a spot may override the size as well as give the
 * position.
 */
const STAR = { w: 44, h: 44 } as const;

/** Ten stars, 55 apart. */
export const armsStar = (place: number, spot: Options = {}): Piece =>
  img(`m_img_star${place}`, 'ui_comm2/star_light.png', {
    ...STAR,
    ...spot,
    sample: `ui_comm2/star_${place < 6 ? 'light' : 'dark'}.png`,
  });

/** The screen puts a twinkle on the middle of each lit star. */
export const armsTwinkles = (y: number): Piece =>
  box('m_grp_StarAni', { x: 52, y, w: 540, h: 44, props: { mouseThrough: true } });

/**
 * The places 0 to 9, which also become the ends of the member names m_img_star0 to m_img_star9.
 */
export const TEN = Array.from({ length: 10 }, (_, place) => place);

/**
 * The words lie exactly over the bar, so both use the same y and size; 6200/10000 goes with a bar
 * at 0.62. Two pieces come back, to be spread into the parent.
 */
export const experience = (y: number): Piece[] => [
  bar('m_pro_Exp', 'progressTask', { x: 50, y, w: 540, h: 26, sample: 0.62 }),
  txt('m_txt_Exp', '', {
    x: 50,
    y,
    w: 540,
    h: 26,
    look: 'small',
    colour: '#ffffff',
    ...CENTRE,
    surface: 'picture',
    sample: '6200/10000',
  }),
];

/** What the arms' skill does, and what the next level adds. */
export const armsSkill = (y: number): Piece =>
  rich('m_div_SkillDes', {
    x: 134,
    y,
    w: 420,
    h: 90,
    look: 'note',
    surface: 'paper',
    sample:
      '炽月之怒，对所有敌人造成<span color="#33680e">860%</span>伤害<br><span color="#33680e">下一级+12%</span>',
  });

/**
 * Positions count from the page's own corner, not from the screen's. With the stage at 88 the
 * arms' middle lies at 88 + 164 + 110 = 362, which is the y of m_ani_UnLock, so moving the stage
 * means moving that effect too. The last star ends at 9 × 55 + 44 = 539, just inside the group's
 * 540. The four buttons share y 830: the pair for levels is shown at first, while m_btn_Deformed
 * and m_btn_UpGrade lie across both and start hidden. In the same way m_txt_affixUp takes the
 * place of m_grp_Need.
 */
const armsPage = box(
  '',
  { name: 'item0', ...ARMS_PAGE, surface: 'night', props: { mouseThrough: true } },
  ...armsGround(88),
  chosenAffixes('m_grp_Affix', 80),
  armsPicture(88, true),
  ani('m_ani_UnLock', 'ue/ue108.atlas', { x: ARMS_X, y: 362, hidden: true, props: MIDDLE }),
  armsLevel(88),
  hbox(
    '',
    { x: 440, y: 196, h: 38, gap: 8 },
    txt('m_txt_AffixMaxNum', '', { sample: '词缀：5/8' }),
    btn('m_btn_AddAffix', '', { skin: 'plus' }),
  ),
  armsValues(88),
  img('m_img_EnergyBg', 'plate', { x: 50, y: 510, w: 218 }),
  txt('', '魔王能量：', { x: 80, y: 514, h: 34, look: 'note' }),
  txt('m_txt_EnergyNum', '', { x: 186, y: 514, w: 70, h: 34, look: 'value', sample: '12860' }),
  box(
    'm_grp_Star',
    { x: 50, y: 572, w: 540, h: 44 },
    ...TEN.map((place) => armsStar(place, { x: place * 55, y: 0 })),
  ),
  armsTwinkles(572),
  ...experience(624),
  img('', 'paper', { x: 16, y: 660, w: 608, h: 112 }),
  img('', 'skillSlot', { x: 32, y: 670, w: 84, h: 88 }),
  img('m_img_Skill', '', { x: 46, y: 682, w: 56, h: 56, sample: 'ui_skill/skill_101.png' }),
  armsSkill(672),
  box(
    'm_grp_Need',
    { x: 16, y: 780, w: 608, h: 42 },
    row(
      { w: 608, h: 42, gap: 8, along: 'center' },
      txt('m_txt_Res', '', { w: 110, look: 'note', text: 'right', sample: '升级消耗：' }),
      img('m_img_Need', '', { w: 35, h: 35, sample: 'ui_item/item_000511.png' }),
      txt('m_txt_NeedName', '', { w: 140, text: 'center', sample: '魔王的节操' }),
      txt('m_txt_NeedNum', '', { w: 170, look: 'subHead', sample: '1280/96' }),
    ),
  ),
  txt('m_txt_affixUp', '', {
    x: 16,
    y: 784,
    w: 608,
    look: 'good',
    ...CENTRE,
    hidden: true,
    sample: '词缀上限+1',
  }),
  btn('m_btn_Deformed', '变形', { role: 'wide', x: 154, y: 830, hidden: true }),
  btn('m_btn_UpOne', '升级', { role: 'second', x: 98, y: 830 }),
  btn('m_btn_UpAll', '一键升级', { x: 342, y: 830 }),
  btn('m_btn_UpGrade', '升阶', { role: 'wide', x: 154, y: 830, hidden: true }),
  txt('m_txt_Tip', '', { x: 16, y: 912, w: 608, look: 'note', ...CENTRE, sample: '升到90阶可增加词缀上限' }),
);

/**
 * Used for the stack and for the list of arms, so that both start at the same height. The list is
 * 78 high, and on the arms page the first piece starts at 80, just below it.
 */
const ARMS_TOP = 166;

/** One arms beside the other, over the upper edge of the pages. */
export const armsList = (y: number, cells = 'AgeArmsItem'): Piece =>
  list('m_list_Arms', cells, {
    x: 24,
    y,
    w: 592,
    h: 78,
    columns: 4,
    gap: 0,
    scroll: 'none',
    cellScale: 0.82,
    select: true,
    cell: [180, 90],
  });

/**
 * The pages stand in the order of the tab labels, and a change to one order needs the same change
 * in the other. The list comes after the stack so that it lies over the pages and gets the taps
 * there. The evolution effect is placed on the screen and not in the page, so its y includes
 * ARMS_TOP: the arms' middle is at 166 + 362 = 528, close to its 530.
 */
const arms = page(
  'DevilArms',
  { pad: 0, menu: false },
  tabs('m_tab_Devil', ['魔王武器', '词缀编辑', '词缀分解'], { name: 'Devil', x: 91, y: 96 }),
  stack(
    'm_stk_Devil',
    { x: 0, y: ARMS_TOP, ...ARMS_PAGE },
    armsPage,
    nested('', 'AffixEdite'),
    nested('', 'AffixBreak'),
  ),
  armsList(ARMS_TOP),
  ani('m_ani_Evolution', 'ue/ue128.atlas', { x: 320, y: 530, hidden: true, props: MIDDLE }),
);

/**
 * Its 180 by 90 must agree with the cell size given in armsList; four of them at 0.82 take 590.4
 * of the 592 there. The distances to the edges decide the final size: the background gets 180 - 20
 * = 160 across, and the frame 172, while its bottom of -4 lets it reach 4 below the cell.
 */
const armsCell = view(
  'AgeArmsItem',
  { w: 180, h: 90 },
  img('m_img_Bg', '', {
    x: 10,
    y: 10,
    w: 160,
    h: 80,
    props: { top: 10, left: 10, right: 10 },
    sample: oneOf(...[1, 2, 3, 4].map((place) => `ui_role/da_bg_${place}.png`)),
  }),
  img('m_img_Light', 'heroSlotChosen', {
    x: 0,
    y: 0,
    w: 180,
    h: 90,
    hidden: true,
    props: { left: 4, right: 4, top: 4, bottom: -4, sizeGrid: '24,24,24,24' },
  }),
);

/**
 * The boss stands on x 434, the middle of the well (244 + 190) and of the glow (254 + 180). Its
 * height comes from onPedestal, which is given the pedestal's y of 594 and the scale 1.3, so these
 * numbers must change together with the picture. The negative scaleX mirrors the boss without
 * changing its size. m_grp_Times and m_grp_BattleInfo share the strip below the rewards, and the
 * second starts hidden. The list of bosses ends at 16 + 224 = 240, 4 before the well.
 */
const field = page(
  'DevilField',
  { pad: 0, menu: false },
  tabs('m_tab_BossTab', ['魔王领域', '阿里巴巴', '所罗门', '尼伯龙根', '无尽深渊'], { x: 12, y: 96 }),
  img('', 'well', { x: 244, y: 214, w: 380, h: 564 }),
  img('', 'glow', { x: 254, y: 320, w: 360, h: 360, props: { alpha: 0.55 } }),
  img('', 'pedestal', { x: 312, y: 594 }),
  txt('m_txt_Owner', '', { x: 256, y: 700, w: 356, look: 'note', ...CENTRE, sample: '上次归属：银月守望者' }),
  hbox(
    '',
    { x: 270, y: 228, h: 36, gap: 8 },
    txt('m_txt_Lv', '', { look: 'value', sample: '魔导30' }),
    txt('m_txt_Name', '', { look: 'subHead', sample: '深渊魔王·别西卜' }),
  ),
  txt('m_txt_NextTime', '', {
    x: 256,
    y: 732,
    w: 356,
    look: 'note',
    colour: '#a6ee8a',
    ...CENTRE,
    sample: '下次刷新时间：20:30',
  }),
  txt('m_txt_Ttile', '', { x: 16, y: 166, w: 608, h: 40, look: 'gold', ...CENTRE, sample: '魔王领域' }),
  list('m_list_Boss', 'DevilBossItem', {
    x: 16,
    y: 214,
    w: 224,
    h: 564,
    gap: 8,
    select: true,
    cell: [210, 65],
  }),
  ani('m_ani_Boss', '', {
    x: 434,
    y: onPedestal(594, 1.3),
    plays: true,
    sample: 'monster/m508_s/4.atlas',
    props: { ...MIDDLE, scaleX: -1.3, scaleY: 1.3 },
  }),
  img('', 'night', { x: 16, y: 790, w: 608, h: 144 }),
  box('m_grp_Reward', {
    y: 800,
    h: 100,
    props: { centerX: 0, mouseThrough: true },
    sample: icons(5, 1, 116),
  }),
  box(
    'm_grp_Times',
    { x: 160, y: 936, w: 320, h: 38 },
    row(
      { w: 320, h: 38, gap: 4, along: 'center' },
      txt('', '疲劳值：', { look: 'note' }),
      row(
        { gap: 0 },
        txt('m_txt_PlNum', '', { look: 'value', w: 40, text: 'right', sample: '2' }),
        txt('m_txt_PlMax', '', { w: 50, sample: '/3' }),
      ),
      btn('', '', { name: 'BtnClearTimes', skin: 'plus' }),
    ),
  ),
  box(
    'm_grp_BattleInfo',
    { x: 160, y: 937, w: 320, h: 36, hidden: true },
    btn('', '', { name: 'Help', skin: 'help', x: 84, y: 0, w: 36, h: 36 }),
    txt('', '攻略解读', { x: 132, y: 1, w: 110, h: 34, colour: '#7ff0ec', props: { underline: true } }),
  ),
  // Stands where the button does while the boss is locked.
  box(
    'm_grp_Tips',
    { x: 60, y: 986, w: 450, h: 60, hidden: true, props: { bottom: 90 } },
    img('', 'plate', { x: 70, y: 0, w: 380, h: 60 }),
    txt('m_txt_Tips', '需要词缀', { x: 90, y: 2, w: 340, h: 30, look: 'gold', ...CENTRE }),
    txt('', '到时候打败他，就能拿到上面的奖励', { x: 80, y: 30, w: 360, h: 26, look: 'note', ...CENTRE }),
    item('m_ele_item', { name: 'Item', x: 0, y: 0, scale: 0.6 }),
  ),
  btn('m_btn_Fight', '前往击杀', { role: 'wide', x: 154, y: 1006 }),
  txt('m_txt_BossSetting', '提醒设置', {
    name: 'BossSetting',
    x: 510,
    y: 1020,
    w: 110,
    h: 44,
    look: 'note',
    colour: '#7ff0ec',
    ...CENTRE,
    props: { underline: true, ...TAPS },
  }),
  txt('', '※魔王BOSS每天零点清除疲劳值', { x: 16, y: 1088, w: 608, look: 'small', ...CENTRE }),
);

/**
 * Makes a page of the guide's stack, so its 524 by 590 repeats the size of that stack. The cell
 * size must match 'DevilRewardItem'. The two lists differ by member name alone, and each can be
 * filled on its own.
 */
const rewardList = (member: string): Piece =>
  box(
    '',
    { w: 524, h: 590 },
    list(member, 'DevilRewardItem', { x: 6, y: 0, w: 518, h: 590, cell: [500, 172] }),
  );

/**
 * The stack's pages and the three buttons follow one order: rules, then Reward1, then Reward2. The
 * buttons are separate members and not one tabs piece, so the screen has to mark the chosen one
 * and turn the stack itself. Together they take 3 × 160 + 2 × 12 = 504 of the 524 above them.
 */
const guide = dialog(
  'DevilHelpInfo',
  { h: 776 },
  title('m_txt_Title', '攻略解读'),
  stack(
    'm_stk_Info',
    { w: 524, h: 590 },
    box(
      '',
      { w: 524, h: 590, surface: 'paper' },
      img('', 'paper', { x: 0, y: 0, w: 524, h: 590 }),
      panel(
        'm_pan_rule',
        { x: 24, y: 20, w: 486, h: 548, flow: 'free', props: { elasticEnabled: true } },
        box(
          'm_box_Rule',
          { x: 0, y: 0, w: 470, h: 540 },
          rich('m_div_Rule', {
            x: 0,
            y: 0,
            w: 470,
            h: 540,
            sample:
              '1. 魔王在每晚21:20苏醒，持续10分钟。<br>2. 击败幻影后，真身才会现身。<br>3. 对真身造成伤害最高的行会获得归属奖励。',
          }),
        ),
      ),
    ),
    rewardList('m_list_Reward1'),
    rewardList('m_list_Reward2'),
  ),
  row(
    { gap: 12 },
    tabButton('m_btn_Rule', '规则', { w: 160 }),
    tabButton('m_btn_Reward1', '真身奖励', { w: 160 }),
    tabButton('m_btn_Reward2', '幻影奖励', { w: 160 }),
  ),
  close(),
);

/**
 * The rewards are scaled from their upper left corner, as no anchor is set, so x 24 still lines up
 * with the title. The group's height of 100 is drawn as 84 and ends at 48 + 84 = 132, inside the
 * row's 172.
 */
const rewardRow = view(
  'DevilRewardItem',
  { w: 500, h: 172, surface: 'paper' },
  img('m_img_Bg', 'paper', { name: 'Bg', x: 0, y: 0, w: 500, h: 172 }),
  txt('m_txt_Title', '', {
    x: 24,
    y: 10,
    w: 450,
    look: 'subHead',
    size: 22,
    sample: oneOf('第1名', '第2名', '第3名'),
  }),
  hbox('m_grp_Reward', {
    x: 24,
    y: 48,
    h: 100,
    gap: 16,
    props: { scaleX: 0.84, scaleY: 0.84 },
    sample: icons(4, 1, 116),
  }),
);

/**
 * The arms cell and the reward row belong in this list too, since armsList and rewardList ask for
 * them by name.
 */
export const devil = [arms, armsCell, field, guide, rewardRow];
