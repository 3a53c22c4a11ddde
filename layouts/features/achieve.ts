/*
 * Declares the achievement screens as layout data: a page with the current rank and the tasks, a
 * page with the details of that rank, a row for a skill and a dialog for putting on a title. Kit
 * functions turn each call into pieces, and nothing here runs game logic. Pieces with an m_ name
 * are members, and several of them begin hidden on the same spot as a visible one. Later pieces
 * lie over earlier ones, so the order of the arguments matters as much as the coordinates.
 */
import { ani, bar, btn, control, img, item, rich, tapArea, txt } from '../kit/controls';
import { alt, box, carrying, hbox, list } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { stars, twinkle, twinkles } from '../kit/stars';
import { close, dialog, page, title, view } from '../kit/templates';
import { withTaps } from '../kit/upgrade';

/**
 * Half the width and half the height as the anchor, so that position and scaling refer to the
 * centre of a piece, not to its corner. The animation on the detail page and the frame in the
 * title dialog use it.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Sample of m_img_Achievement on both pages, which keeps the two showing the same badge.
 */
const BADGE = 'ui_right/ac_ti3.png';

/** The stars, and the points to the next one below them. */
const POINTS = { x: 52, w: 338 } as const;

/**
 * Some members share a place and must change over together. m_btn_Upgrade begins hidden exactly
 * where m_btn_Detail stands, and its tap area, which reaches 8 further to the left, right and top,
 * is hidden too. m_txt_NotNext takes the place of m_txt_Point, both at y 293, once there is no
 * next rank. Stars and twinkles need the same POINTS, y and step, or the twinkles drift off their
 * stars. m_txt_AllClaimed at y 600 falls inside the room of the list, which runs from 366 to 1016.
 */
const overview = page(
  'Achievement',
  { pad: 0, menu: false },
  img('', 'night', { x: 40, y: 104, w: 560, h: 250 }),
  img('', 'lineDown', { x: 402, y: 122, w: 2, h: 210 }),
  txt('m_txt_Achievement', '', {
    x: 162,
    y: 118,
    w: 236,
    look: 'head',
    surface: 'night',
    colour: '#ffe9ae',
    sample: '黄金成就 6星',
  }),
  img('m_img_Achievement', '', { x: 48, y: 116, w: 108, h: 108, sample: BADGE }),
  btn('m_btn_Detail', '段位属性', { role: 'mini', x: 162, y: 164, w: 124 }),
  btn('m_btn_Upgrade', '提升段位', { role: 'miniGo', x: 162, y: 164, w: 124, hidden: true }),
  tapArea('m_img_Upgrade', 'Upgrade', { x: 154, y: 156, w: 140, h: 68, hidden: true }),
  stars('m_grp_Star', { ...POINTS, y: 242, step: 34 }),
  twinkles('m_grp_Ani', { ...POINTS, y: 242, step: 34 }),
  bar('m_bar_Achievement', 'progressTask', { ...POINTS, y: 296, value: 0.64 }),
  txt('m_txt_Point', '', {
    ...POINTS,
    y: 293,
    h: 30,
    look: 'note',
    colour: '#ffffff',
    text: 'center',
    surface: 'picture',
    sample: '320/500',
  }),
  txt('', '下一段位激活技能', { x: 408, y: 116, w: 186, look: 'small', text: 'center', surface: 'night' }),
  carrying(
    img('', 'skillSlot', { x: 465, y: 144, w: 72, h: 75 }),
    img('m_img_skillIcon', '', { x: 11, y: 9, w: 50, h: 50, sample: SAMPLE.skill }),
  ),
  rich('m_div_Desc', {
    x: 410,
    y: 226,
    w: 190,
    h: 120,
    size: 22,
    surface: 'night',
    sample: '月之祝福：全队攻击提升3%',
    props: { leading: 8 },
  }),
  txt('m_txt_NotNext', '成就段位已提升至上限', {
    ...POINTS,
    y: 293,
    look: 'note',
    text: 'center',
    hidden: true,
  }),
  txt('m_txt_AllClaimed', '都领完啦！成就点攒够了，就能在上面提升段位。', {
    x: 60,
    y: 600,
    w: 520,
    wrap: true,
    look: 'note',
    text: 'center',
    hidden: true,
  }),
  list('m_list_Achievement', 'TaskItem', { x: 40, y: 366, w: 572, h: 650 }),
  alt({ x: 220, y: 1032, w: 200, h: 73 }, withTaps('', btn('m_btn_Receive', '一键领取', { role: 'second' }))),
);

/**
 * One column of the summed properties, its lines parted by br tags in a single rich text. Only the
 * x differs between the two: 80 to 295 on the left and 350 to 565 on the right, so 55 stay free
 * between them. Both end at y 1076, above the lower edge of the paper at 1104.
 */
const total = (member: string, x: number, sample: string): Piece =>
  rich(member, { x, y: 876, w: 215, h: 200, size: 28, surface: 'paper', sample, props: { leading: 15 } });

/**
 * Left edge and pitch of the star row. The dark stars come from an hbox and get their pitch from
 * width plus gap, 32 + 4 = 36, which must stay equal to step, as the bright ones are placed by
 * step.
 */
const STARS = { x: 140, step: 36 };

/**
 * Ten bright stars lie over ten dark ones, so hiding a bright one uncovers the dark one beneath.
 * The last bright star begins at 9 * 36 = 324 inside its box and ends at 356, the width of that
 * box. Each carries a twinkle at 16, 16, the middle of its 32 by 32 picture. m_txt_TopMax begins
 * hidden over the place of m_div_NextProp, as there is no next star at the highest level. The
 * animation comes last, so it plays above everything else.
 */
const detail = page(
  'AchievementDetail',
  { pad: 0, menu: false },
  img('', 'night', { x: 16, y: 104, w: 608, h: 224 }),
  img('m_img_Achievement', '', { x: 34, y: 116, w: 120, h: 120, sample: BADGE }),
  txt('m_txt_TopMax', '已达最高等级', {
    x: 190,
    y: 176,
    w: 400,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
  txt('', '下颗星属性加成', { x: 190, y: 126, w: 400, look: 'note', text: 'center', surface: 'night' }),
  rich('m_div_NextProp', {
    x: 240,
    y: 166,
    w: 300,
    h: 40,
    size: 26,
    text: 'center',
    surface: 'night',
    sample: '攻击：1200',
  }),
  hbox(
    '',
    { ...STARS, y: 258, h: 32, gap: 4 },
    ...Array.from({ length: 10 }, () =>
      control('Sprite', '', { w: 32, h: 32 }, { texture: 'ui_comm2/star_dark.png' }, [32, 32]),
    ),
  ),
  box(
    'm_box_StarBox',
    { x: STARS.x, y: 258, w: 356, h: 32 },
    ...Array.from({ length: 10 }, (_, place) =>
      carrying(
        img('', 'ui_comm2/star_light.png', { x: place * STARS.step, y: 0, w: 32, h: 32 }),
        twinkle({ x: 16, y: 16 }, place),
      ),
    ),
  ),
  img('', 'well', { x: 16, y: 340, w: 608, h: 386 }),
  list('m_list_AchieveList', 'AchieveSkill', { x: 60, y: 356, w: 540, h: 356, gap: 14 }),
  img('', 'paper', { x: 16, y: 738, w: 608, h: 366 }),
  txt('', '我的成就点数', { x: 48, y: 756, w: 160, h: 32, surface: 'paper' }),
  bar('m_bar_Point', 'progressTask', { x: 212, y: 760, w: 380, value: 0.64 }),
  txt('m_txt_AchievePoint', '', {
    x: 212,
    y: 757,
    w: 380,
    h: 30,
    look: 'note',
    colour: '#ffffff',
    text: 'center',
    surface: 'picture',
    sample: '3200/5000',
  }),
  txt('', '当前总属性加成', { x: 16, y: 812, w: 608, look: 'subHead', text: 'center', surface: 'paper' }),
  img('', 'lineAcross', { x: 60, y: 852, w: 520 }),
  total('m_div_TotalPorpL', 80, '生命：12865<br>攻击：986<br>物防：452<br>法防：438'),
  total('m_div_TotalPorpR', 350, '命中：124<br>闪避：96<br>暴击：87<br>抗暴：64'),
  ani('m_ani_Achievement', 'ue/ue25.atlas', { x: 320, y: 280, light: true, hidden: true, props: MIDDLE }),
);

/**
 * The icon sits inside the slot, with coordinates counted from the slot's corner: 50 wide at 8, 7
 * in a slot of 65 leaves 7 or 8 around it. The description is rich text because one line mixes two
 * colours.
 */
const skillRow = view(
  'AchieveSkillItem',
  { w: 440, h: 65, surface: 'night' },
  carrying(
    img('', 'skillSlot', { x: 0, y: 0, w: 65, h: 65 }),
    img('m_img_Icon', '', {
      x: 8,
      y: 7,
      w: 50,
      h: 50,
      sample: oneOf(...[201, 202, 203, 204].map((skill) => `ui_skill/skill_${skill}.png`)),
    }),
  ),
  rich('m_div_Desc', {
    x: 76,
    y: 6,
    w: 370,
    h: 50,
    size: 20,
    sample:
      '<span color="#5c411f">月之祝福</span><span color="#52A716">（已激活）</span><br>效果：全队攻击提升3%',
    props: { leading: 6 },
  }),
);

/**
 * The frame comes after the button and is larger than it, so it needs mouseThrough: without it the
 * frame would take the taps meant for the button. Its sizeGrid keeps 30 at each edge unstretched,
 * which saves the corners from distortion. The tap area begins 10 to the left of and above the
 * button.
 */
const specialTitle = dialog(
  'ActiveSpecialMedal',
  { h: 404, gap: 40, pad: [90, 24, 32, 24] },
  title('', '激活并装备称号'),
  tapArea('', 'Active', { x: 180, y: 266, w: 220, h: 90 }),
  btn('m_btn_Active', '装备', { x: 190, y: 276 }),
  img('', 'glow', { x: 190, y: 44, props: { alpha: 0.6 } }),
  item('m_item_Active', { x: 240, y: 94 }),
  img('m_img_Circle', 'ui_comm0/touch_corners.png', {
    x: 166,
    y: 260,
    w: 248,
    h: 106,
    props: { ...MIDDLE, sizeGrid: '30,30,30,30', mouseThrough: true },
  }),
  close(),
);

export const achievements = [overview, detail, skillRow, specialTitle];
