/*
 * Lays out five small pieces of the boss fight as views: two enemy entries, a notice that someone
 * has joined, a target entry and a round score meter. Positions are absolute within each view, and
 * the children go from back to front, so covers, timers and labels follow the pictures they lie
 * on. Many of those start hidden and stand for a state of the same entry, such as selected, dead
 * or waiting. The constants at the top are shared between the views, so changing one moves or
 * recolours several of them.
 */
import { img, txt } from '../../kit/controls';
import { box, carrying, cutOut, hbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { oneOf, SAMPLE } from '../../kit/samples';
import { view } from '../../kit/templates';

/**
 * Goes to the piece that should receive taps: the plate in one view, the whole box in two others.
 */
const TAPS = { mouseEnabled: true };
/**
 * Puts the anchor at half the width and height, so scaling pivots on the middle of the text.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const WHITE = { colour: '#ffffff' } as const;
/**
 * Sample portraits shared by two views; the real boss picture is not chosen here.
 */
const BOSS = oneOf('ui_monster/head_00551.png', SAMPLE.monster);

/**
 * x is fixed at 0, so the text is centred in an entry only if w equals the entry's width: 84 for
 * the first view, 112 for the plate. With a height of 22, the percentage at y 102 ends exactly at
 * the first view's bottom, 124.
 */
const small = (member: string, y: number, sample: string, colour = '#ffffff', w = 80): Piece =>
  txt(member, '', { x: 0, y, w, h: 22, look: 'least', colour, text: 'center', sample });

/** The life bar is as long as its mask. */
const LIFE = { x: 9, y: 92, w: 65, h: 12 };

/**
 * In the first view the bar's frame extends 2 beyond LIFE on each side. The mask is a child of the
 * bar, so its x and y must be reset to 0 after the spread; left at 9 and 92 it would miss the bar.
 * Only the masked part is drawn: a mask 13 wide shows a fifth of the 65. In the score meter, disc,
 * ring and chest share the centre line at 98, as 3 + 95, 9 + 89 and 56 + 42, and centerX keeps the
 * two numbers centred as they grow longer.
 */
export const bossRows = [
  view(
    'BossEnemyItem',
    { w: 84, h: 124, root: { x: 0, y: 0 } },
    portrait('m_img_Boss', 80, { x: 2, y: 6, sample: BOSS }),
    img('m_img_Select', 'ui_comm4/border_light.png', { x: -1, y: 3, w: 86, h: 86, hidden: true }),
    small('m_txt_Lv', 66, 'Lv300', '#ffd476', 84),
    img('', 'progressBoss', { ...LIFE, x: 7, y: 90, w: 69, h: 16 }),
    carrying(
      img('', 'progressLifeBar', LIFE),
      img('m_img_Mask', 'ui_fight/pickBar1.png', { ...LIFE, x: 0, y: 0, props: { renderType: 'mask' } }),
    ),
    small('m_txt_Per', 102, '86%', '#ffffff', 84),
    img('m_img_Cover', 'shade', { x: 2, y: 6, w: 80, h: 80, hidden: true }),
    txt('m_txt_Time', '', { x: 2, y: 26, w: 80, h: 40, look: 'head', text: 'center', hidden: true }),
    img('m_img_Die', 'ui_fight/boss_killed.png', { x: 0, y: 16, w: 84, h: 63, hidden: true }),
    txt('m_txt_Tipes', '', {
      x: 0,
      y: 30,
      w: 84,
      h: 30,
      look: 'least',
      ...WHITE,
      text: 'center',
      hidden: true,
    }),
  ),

  // On a plate, so that nobody takes the head for a fighter.
  view(
    'BossEnemyItemN',
    { w: 112, h: 104 },
    img('m_img_Bg', 'night', { name: 'ImgBg', x: 0, y: 0, w: 112, h: 104, props: TAPS }),
    portrait('m_img_Head', 50, { x: 31, y: 6 }),
    small('m_txt_Name', 57, oneOf('暮色旅人', '发光的史莱姆'), '#ffffff', 112),
    small('m_txt_Extra', 78, '银月骑士', '#ffe9ae', 112),
  ),

  view(
    'BossEnterInfo',
    { w: 280, h: 96, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: 280, h: 96 }),
    portrait('m_img_Head', 76, { x: 10, y: 10 }),
    txt('m_txt_Name', '', { x: 98, y: 12, w: 170, h: 34, look: 'subHead', sample: '暮色旅人' }),
    txt('', '加入战斗！！', { x: 98, y: 48, w: 170, h: 34, look: 'value' }),
  ),

  view(
    'BossFightEnemyItem',
    { w: 110, h: 110 },
    box(
      '',
      { name: 'BoxEnemy', x: 0, y: 0, w: 110, h: 110, props: TAPS },
      // Chests and swords have no frame of their own.
      img('', 'ui_comm1/s9_po0.png', { x: 12, y: 12, w: 86, h: 86 }),
      img('m_img_Select', 'ui_comm4/border_light.png', { x: 6, y: 2, w: 98, h: 98, hidden: true }),
      img('m_img_Bg', 'ui_fight/boss_bg2.png', {
        name: 'ImgBg',
        x: 10,
        y: 10,
        w: 90,
        h: 90,
        props: { left: 10, right: 10, top: 10, bottom: 10 },
      }),
      cutOut(img('m_img_Boss', '', { x: 17, y: 17, w: 76, h: 76, sample: BOSS }), 'maskSquare'),
      txt('m_txt_Attack', '攻击中', {
        x: 5,
        y: 52,
        w: 100,
        h: 34,
        look: 'note',
        colour: '#ffe27a',
        text: 'center',
        hidden: true,
        props: MIDDLE,
      }),
      txt('m_txt_Name', '', {
        x: -2,
        y: 84,
        w: 114,
        h: 24,
        look: 'least',
        ...WHITE,
        text: 'center',
        sample: oneOf('熔岩巨龙', '魔晶守卫'),
      }),
      txt('m_txt_Type', '', {
        x: 0,
        y: 4,
        w: 110,
        h: 24,
        look: 'least',
        colour: '#ffd476',
        text: 'center',
        hidden: true,
      }),
    ),
  ),

  view(
    'BossPickScore',
    { w: 196, h: 196 },
    box(
      'm_grp_Box',
      { name: 'Box', x: 0, y: 0, w: 196, h: 196, props: TAPS },
      img('', 'maskRound', { x: 3, y: 3, w: 190, h: 190, props: { gray: true, alpha: 0.25 } }),
      img('m_img_Pro', 'ui_fight/pick_circle.png', { x: 9, y: 9, w: 178, h: 178 }),
      img('m_img_Box', 'ui_left/hj_box1.png', { x: 56, y: 40, w: 84, h: 84 }),
      hbox(
        '',
        { x: 50, y: 126, h: 30, gap: 0, props: { centerX: 0 } },
        txt('m_txt_Cur', '', { look: 'note', colour: '#ffd476', sample: '860' }),
        txt('m_txt_Max', '', { look: 'note', ...WHITE, sample: '/1000' }),
      ),
    ),
  ),
];
