/*
 * Lays out the life bars of bosses and the two small displays for picking up loot. The large bar
 * stacks five coloured pictures over one track, with portrait, shield and two optional buttons
 * around it; the plain one is a single progress bar with figures. Sizes are fixed and tuned by
 * hand, so pieces that belong together repeat or derive the same numbers.
 */
import { bar, img, txt } from '../../kit/controls';
import { box, carrying } from '../../kit/groups';
import { oneOf } from '../../kit/samples';
import { view } from '../../kit/templates';

/**
 * Place of the stacked bars; each picture fills it from 0, 0. The track is 2 larger on every side,
 * hence 123, 34, 394 and 30, and has to be changed along with it.
 */
const BARS = { x: 125, y: 36, w: 390, h: 26 };
/**
 * Edges kept unstretched, in the order top, right, bottom, left. Of the height of 26 only 2
 * stretch, and of the width of 390 there are 364, so the round ends hold their shape.
 */
const ROUND = '12,13,12,13';
/**
 * Shared style of the boss names. Each adds its own place; the plain bar gives the name 480 from x
 * 70, wider than the bar but with the same middle: 70 + 240 = 125 + 185 = 310.
 */
const BOSS = { look: 'subHead', colour: '#ffe9ae', text: 'center' } as const;

/** Numbers of damage rise behind the name. */
const nameBand = (x: number, w: number) => img('', 'ui_comm1/s9_bg24.png', { x, y: 0, w, h: 36 });

/** A button with its caption, which comes and goes with it. */
const about = (
  member: 'm_img_Reward' | 'm_img_Strategy',
  picture: Parameters<typeof img>[1],
  caption: string,
) =>
  carrying(
    img(member, picture, {
      x: 548,
      y: 14,
      w: 60,
      h: 60,
      hidden: true,
      props: { mouseEnabled: true },
    }),
    txt('', caption, { x: -14, y: 58, w: 88, h: 24, look: 'least', colour: '#ffffff', text: 'center' }),
  );

/**
 * The five bars are named ImgBar0 to ImgBar4 after their pictures, and the track outside their box
 * carries on as ImgBar5, so the names run on although the parents differ. The reward and strategy
 * buttons both stand at 548, 14 and start hidden: showing both would put one over the other. In
 * the loot display, disc, hand, circle and strip share the middle x 100 of a view 200 wide, which
 * is why the strip of 212 starts at -6.
 */
export const bossBars = [
  view(
    'BossFightBar',
    { w: 640, h: 108 },
    box(
      'm_box_Bgs',
      BARS,
      ...[0, 1, 2, 3, 4].map((number) =>
        img('', `ui_fight/boss_bar${number}.png`, {
          name: `ImgBar${number}`,
          x: 0,
          y: 0,
          w: 390,
          h: 26,
          props: { sizeGrid: ROUND },
        }),
      ),
    ),
    // The track lies below the bars.
    img('', 'progressBoss', { name: 'ImgBar5', x: 123, y: 34, w: 394, h: 30, props: { zOrder: -1 } }),
    nameBand(125, 390),
    txt('m_txt_Name', '', { ...BOSS, x: 125, y: 2, w: 390, h: 32, sample: 'Lv300 熔岩巨龙' }),
    txt('m_txt_BarNum', '', {
      x: 440,
      y: 36,
      w: 66,
      h: 26,
      look: 'note',
      colour: '#ffffff',
      text: 'right',
      sample: 'x128',
    }),
    box(
      'm_box_Boss',
      { x: 24, y: 4, w: 92, h: 92 },
      img('', 'maskRound', { x: 4, y: 4, w: 84, h: 84, props: { gray: true, alpha: 0.35 } }),
      carrying(
        img('m_img_Boss', '', { x: 4, y: 4, w: 84, h: 84, sample: 'ui_monster/head_00551.png' }),
        img('', 'maskRound', { x: 0, y: 0, w: 84, h: 84, props: { renderType: 'mask' } }),
      ),
      img('', 'ringRound', { x: 0, y: -2, w: 92, h: 95 }),
    ),
    about('m_img_Reward', 'ui_guild/gu_gi_5.png', '查看奖励'),
    about('m_img_Strategy', 'ui_left/en_ico1.png', '副本攻略'),
    box(
      'm_box_Shield',
      { x: 125, y: 68, w: 400, h: 28, hidden: true, sample: true },
      bar('m_bar_Shield', 'progressExp', { x: 0, y: 6, w: 240, value: 0.7 }),
      txt('m_txt_Shield', '', {
        x: 248,
        y: 0,
        w: 152,
        h: 28,
        look: 'note',
        colour: '#ffffff',
        sample: '护盾 00:00:12',
      }),
    ),
  ),

  view(
    'BossFightBarNormal',
    { w: 640, h: 72 },
    // Clear of the way out at its right.
    bar('m_bar_Hp', 'progressBoss', { x: 125, y: 36, w: 370, value: 0.72 }),
    nameBand(125, 370),
    txt('m_txt_Name', '', {
      ...BOSS,
      x: 70,
      y: 2,
      w: 480,
      h: 32,
      sample: oneOf('Lv120 熔岩巨龙 第36关', 'Lv8 苔藓史莱姆王 第3关'),
    }),
    txt('m_txt_HpNum', '', {
      x: 125,
      y: 38,
      w: 370,
      h: 26,
      look: 'small',
      colour: '#ffffff',
      text: 'center',
      sample: '865200/1204000',
    }),
  ),

  view(
    'PickAnime',
    { w: 200, h: 220 },
    // Low and small between the heroes and the chests, with its words on a strip right below it. On a disc, so that
    // nobody takes the hand for loot.
    img('', 'skillSlot', { x: 68, y: 78, w: 64, h: 67 }),
    img('', 'ui_fight/pick_hand.png', { x: 78, y: 87, w: 44, h: 44 }),
    img('m_img_Circle', 'ui_fight/pick_circle.png', { x: 56, y: 66, w: 88, h: 88 }),
    box(
      'm_box_Tips',
      { x: -6, y: 156, w: 212, h: 30 },
      img('', 'night', { x: 0, y: 0, w: 212, h: 30 }),
      txt('m_txt_Tips', '正在夺宝', {
        x: 6,
        y: 2,
        w: 200,
        h: 26,
        look: 'note',
        colour: '#ffffff',
        text: 'center',
      }),
    ),
    txt('m_txt_Extra', '', { x: 0, y: 192, w: 200, h: 28, look: 'body', text: 'center', sample: '2/5' }),
  ),

  view(
    'PickBar',
    { w: 125, h: 14 },
    img('', 'progressFoe', { x: 0, y: 0, w: 125, h: 14 }),
    img('m_img_Bar', 'ui_fight/pickBar1.png', { x: 0, y: 0, w: 125, h: 14 }),
    img('m_img_Mask', 'ui_fight/pickBar1.png', { x: 0, y: 0, w: 125, h: 14, props: { renderType: 'mask' } }),
  ),
];
