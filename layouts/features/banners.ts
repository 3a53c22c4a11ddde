import { guideBubble } from '../../src/defs/consts/guideBubble';
import { ani, btn, img, txt } from '../kit/controls';
import { box, carrying, hbox, vbox } from '../kit/groups';
import { movement, scaling } from '../kit/movement';
import { view } from '../kit/templates';

const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const LIGHT = { blendMode: 'lighter' };

/** Within its view, which stands in the upper part of the screen: clear of the boss and of the heroes before him. */
const TITLE = { y: 466, h: 82 } as const;

const battleLoad = view(
  'BattleLoad',
  {
    w: 640,
    h: TITLE.y + TITLE.h,
    animations: [
      movement({
        2: {
          ...scaling([0, 1.6], [6, 0.96], [9, 1]),
          alpha: [
            [0, 0],
            [6, 1],
            [42, 1],
            [50, 0],
          ],
        },
      }),
    ],
  },
  box(
    '',
    { y: TITLE.y, w: 640, h: TITLE.h, props: { ...MIDDLE, alpha: 0 } },
    img('', 'ui_comm1/battle_load.png', { w: 640, h: TITLE.h }),
    txt('m_txt_Title', '', {
      w: 640,
      h: TITLE.h,
      size: 48,
      colour: '#fffdb2',
      text: 'center',
      sample: '影焰魔龙',
    }),
  ),
);

const levelUp = view(
  'LevelUp',
  { w: 640, h: 300 },
  ani('m_ani_Up', '', { x: 320, y: 90, hidden: true, interval: 80 }),
  vbox(
    'm_grp_Lv',
    { x: 240, y: 150, w: 160, gap: 0, across: 'center' },
    img('', 'ui_comm2/moving_up.png', { w: 72, h: 60 }),
    hbox(
      '',
      { gap: 4 },
      txt('m_txt_Lv', '', { font: 'num_9', size: 60, sample: '3' }),
      img('', 'ui_comm2/word_level.png', { w: 56, h: 56 }),
    ),
  ),
);

/** In one line between the fighters and the chat: the name of the boss shows right above it at the same time. */
const WARNING = { y: 852, h: 75, sign: 68 } as const;
const SIGN = { y: WARNING.y + 4, w: WARNING.sign, h: WARNING.sign, props: MIDDLE } as const;

const bossWarning = view(
  'BossWarning',
  {
    w: 640,
    h: 1136,
    animations: [
      movement({
        2: {
          alpha: [
            [0, 0],
            [8, 1],
            [20, 0.4],
            [32, 1],
            [44, 0.4],
            [56, 1],
            [66, 0],
          ],
        },
        3: {
          x: [
            [0, -60],
            [10, 96],
            [56, 96],
            [66, 40],
          ],
          alpha: [
            [56, 1],
            [66, 0],
          ],
        },
        4: {
          x: [
            [0, 700],
            [10, 544],
            [56, 544],
            [66, 600],
          ],
          alpha: [
            [56, 1],
            [66, 0],
          ],
        },
        5: {
          ...scaling([0, 2], [10, 0.94], [14, 1], [56, 1], [66, 1.2]),
          alpha: [
            [0, 0],
            [10, 1],
            [56, 1],
            [66, 0],
          ],
        },
      }),
    ],
  },
  // Its tapes keep their distance from the screen's edges, the lower one that of the menu.
  img('m_img_Bg', 'warning/warning_bg.png', {
    w: 640,
    h: 1136,
    props: { alpha: 0, sizeGrid: '24,0,112,0' },
  }),
  img('', 'warning/warning_ico1.png', { ...SIGN, x: 62 }),
  img('', 'warning/warning_ico2.png', { ...SIGN, x: 510 }),
  img('', 'warning/warning_txt.png', { x: 145, y: WARNING.y, w: 350, h: WARNING.h, props: MIDDLE }),
);

/** It grows upwards, so that its tip stays where the view stands. */
const wordBubble = view(
  'WordBubble',
  { w: 320, h: 100, surface: 'paper', root: { anchorY: 1 } },
  box(
    'm_grp_Info',
    { w: 300, h: 50, props: { centerX: 0, bottom: 0 } },
    // The tip is at the right, where the speaker stands.
    img('m_img_Bg', 'bubble', { w: 300, h: 50, props: { left: 0, right: 0, scaleX: -1, anchorX: 0.5 } }),
    txt('m_txt_Word', '', {
      x: 10,
      w: 280,
      h: 38,
      look: 'note',
      text: 'center',
      wrap: true,
      sample: '小的们，开饭啦！',
      // Clear of the tip.
      props: { left: 10, right: 10, top: 0, bottom: 18, leading: 0 },
    }),
  ),
);

/** As wide as its words; the head keeps off its tip, at one end or at the other. */
const guideTips = view(
  'GuideTips',
  { w: guideBubble.width, h: 276 },
  box(
    'm_grp_Info1',
    { x: 0, y: 12, w: 384, h: 80, hidden: true, surface: 'paper' },
    box(
      'm_grp_Ground',
      { w: 384, h: 80, props: { left: 0, right: 0, top: 0, bottom: 0, anchorX: 0.5 } },
      img('', 'paper', { x: 42, y: 0, w: 342, h: 80, props: { left: 42, right: 0, top: 0, bottom: 0 } }),
      // In a medallion, since her picture ends at the chest.
      box(
        '',
        { x: 0, y: -2, w: 84, h: 84, props: { centerY: 0 } },
        img('', 'maskRound', { x: 2, y: 2, w: 80, h: 80 }),
        carrying(
          img('', 'ui_comm2/npc_ta5.png', { x: -6, y: -28, w: 96, h: 109 }),
          img('', 'maskRound', { x: 10, y: 32, w: 76, h: 76, props: { renderType: 'mask' } }),
        ),
        img('', 'ringRound', { x: 0, y: 0, w: 84, h: 84 }),
      ),
    ),
    img('m_img_Arrow', 'ui_comm2/npc_trig.png', { x: 178, y: 71, w: 28, h: 20, props: { anchorX: 0.5 } }),
    txt('m_txt_Info1', '', {
      x: 94,
      y: 0,
      w: 272,
      h: 80,
      look: 'note',
      text: 'center',
      wrap: true,
      sample: '点击这里，领取奖励',
      props: { top: 0, bottom: 0 },
    }),
  ),
  box(
    'm_grp_Info2',
    // Lower than where it is put: there are the heroes, and what the boss has left them.
    { y: 210, w: 225, h: 66, hidden: true, surface: 'night' },
    // It keeps off the edge of the screen, at which the view ends.
    img('', 'night', { w: 217, h: 66 }),
    txt('m_txt_Info2', '', {
      x: 8,
      w: 201,
      h: 66,
      look: 'note',
      colour: '#ffffff',
      text: 'center',
      wrap: true,
      sample: '干得漂亮！',
    }),
  ),
);

const cityRole = view(
  'CityRole',
  { w: 150, h: 150 },
  img('', 'ui_comm1/s9_po0.png', { w: 150, h: 150 }),
  btn('m_btn_Info', '查看', { role: 'mini', x: 20, y: 18 }),
  btn('m_btn_PK', '切磋', { role: 'miniGo', x: 20, y: 78, name: 'Pk' }),
);

/**
 * It stands to the right of its place, so that the next statue and the goddess have room beside it. From below: the
 * step with the name, the block with the rank, the figure, and the title over its head.
 */
const STATUE = { w: 170, h: 376, pedestal: 118, figure: [200, 270], feet: 256 } as const;
const STATUE_TOP = STATUE.h - STATUE.pedestal + 14;

const cityStatue = view(
  'CityStatue',
  { w: STATUE.w, h: STATUE.h, root: { anchorX: -0.08, anchorY: 1 } },
  img('m_img_Pedestal', '', {
    y: STATUE.h - STATUE.pedestal,
    w: STATUE.w,
    h: STATUE.pedestal,
    sample: 'ui_city/statues_bg0.png',
  }),
  img('m_img_role', '', {
    x: (STATUE.w - STATUE.figure[0]) / 2,
    y: STATUE_TOP - STATUE.feet,
    w: STATUE.figure[0],
    h: STATUE.figure[1],
    sample: 'ui_hero/sta_r1.png',
  }),
  box(
    'm_grp_Title',
    { x: 0, y: 0, w: STATUE.w, h: 46 },
    img('m_img_Title', '', { props: { centerX: 0, centerY: 0 }, sample: 'ui_medal/medal_1.png' }),
    ani('m_ani_Title', '', { x: STATUE.w / 2, y: 23, plays: true }),
  ),
  box(
    'm_grp_Name',
    { y: STATUE.h - 38, w: STATUE.w, h: 32, props: { centerX: 0 } },
    img('', 'ui_city/statues_name.png', {
      w: STATUE.w,
      h: 32,
      props: { left: 0, right: 0, sizeGrid: '0,12,0,12' },
    }),
    txt('m_txt_Name', '', {
      w: 0,
      h: 32,
      look: 'note',
      colour: '#ffffff',
      text: 'center',
      sample: '月夜行者',
      props: { centerX: 0 },
    }),
  ),
);

/** It is placed by its middle, at the feet of what it fell from. */
const lootItem = view(
  'LootItem',
  { w: 100, h: 100, root: MIDDLE },
  img('m_img_Box', '', { props: { centerX: 0, bottom: 0 } }),
  img('m_img_Loot', '', { props: { centerX: 0, centerY: 0 }, sample: 'ui_item/item_111022.png' }),
  img('m_img_Light', '', { props: { ...LIGHT, centerX: 0, alpha: 0.2 } }),
  txt('m_txt_Name', '', {
    w: 0,
    y: 92,
    h: 26,
    look: 'note',
    colour: '#ffffff',
    props: { centerX: 0 },
    sample: '炽月长剑',
  }),
);

export const banners = [
  battleLoad,
  levelUp,
  bossWarning,
  wordBubble,
  guideTips,
  cityRole,
  cityStatue,
  lootItem,
];
