import { ani, btn, check, img, rich, txt } from '../kit/controls';
import { box, hbox, panel } from '../kit/groups';
import { movement, scaling } from '../kit/movement';
import type { Piece } from '../kit/Piece';
import { bareDialog, view } from '../kit/templates';

const SCREEN = { w: 640, h: 1136 };
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const FILL = { left: 0, right: 0, top: 0, bottom: 0 };
const CENTRED = { centerX: 0, centerY: 0 };

/** Whatever hangs on the frame follows its height, which follows the text. */
const msgBox = bareDialog(
  'MsgBox',
  SCREEN,
  box(
    'm_grp_Info',
    { x: 40, y: 418, w: 560, h: 300, props: CENTRED },
    img('', 'messageBox', {
      x: -2,
      y: -32,
      w: 564,
      h: 338,
      props: { left: -2, right: -2, top: -32, bottom: -6 },
    }),
    img('', 'shade', { x: 18, y: 24, w: 524, h: 130, props: { left: 18, right: 18, top: 24, bottom: 146 } }),
    panel(
      'm_pan_Info',
      { x: 30, y: 28, w: 500, h: 122, props: { left: 30, right: 30, top: 28, bottom: 150 } },
      box(
        '',
        {},
        rich('m_div_Info', {
          y: 46,
          w: 500,
          text: 'center',
          sample: '是否消耗<span color="#4ddbff">50钻石</span>购买1次挑战次数？',
        }),
      ),
    ),
    box(
      '',
      { x: 50, y: 160, w: 460, h: 110, props: { centerX: 0, bottom: 30 } },
      check('m_ckb_IsCheck', '確認後、次回のログインまで表示しません', {
        x: 10,
        y: -20,
        hidden: true,
        props: { centerX: 0, bottom: 74 },
      }),
      btn('m_btn_Cancel', '取消', {
        role: 'second',
        name: 'cancel',
        x: 0,
        y: 27,
        hidden: true,
        props: { left: 0, bottom: 10 },
      }),
      btn('m_btn_Sure', '确定', {
        name: 'sure',
        x: 130,
        y: 27,
        hidden: true,
        props: { centerX: 0, bottom: 10 },
      }),
      btn('m_btn_Yes', '确定', { name: 'yes', x: 260, y: 27, hidden: true, props: { right: 0, bottom: 10 } }),
    ),
  ),
);

const flyMsg = view(
  'FlyMsg',
  {
    w: 640,
    h: 54,
    animations: [
      movement({
        2: {
          ...scaling([0, 0.6], [4, 1.06], [7, 1]),
          // Each one rises out of the next one's way.
          y: [
            [0, 47],
            [8, 27],
            [60, -254],
          ],
          alpha: [
            [0, 0],
            [4, 1],
            [51, 1],
            [60, 0],
          ],
        },
      }),
    ],
  },
  box(
    '',
    { w: 640, h: 54, props: { ...MIDDLE, alpha: 0 } },
    img('', 'ui_comm1/msg_tip_bg.png', { x: 0, y: 0, w: 640, h: 54, props: FILL }),
    rich('m_div_Msg', {
      x: 0,
      y: 7,
      w: 640,
      size: 30,
      text: 'center',
      sample: '强化成功',
      props: { centerY: 0 },
    }),
  ),
);

const getItem = view(
  'GetItem',
  {
    w: 440,
    h: 50,
    animations: [
      movement({
        2: {
          // It is read below the fight, and passes heroes and numbers in the blink of an eye. From the start it is
          // fast enough to leave a gap before the next one.
          y: [
            [0, 20],
            [12, -72],
            [24, -240],
          ],
          alpha: [
            [0, 0],
            [3, 1],
            [20, 1],
            [24, 0],
          ],
        },
      }),
    ],
  },
  box(
    'm_grp_Content',
    // Beside the team, which stands in the middle.
    { x: -26, y: 0, w: 300, h: 50, props: { alpha: 0 } },
    // The plate leaves out the end of the group, and the words stand in the middle of the plate.
    img('', 'ui_comm1/s9_bg24.png', {
      x: 0,
      y: 9,
      w: 284,
      h: 32,
      props: { ...FILL, top: 9, right: 16, bottom: 9 },
    }),
    hbox(
      '',
      { gap: 8, x: 20, y: 8, h: 34, props: { centerX: -8 } },
      txt('', '获得', { look: 'note', colour: '#ffffff' }),
      txt('m_txt_Name', '', { look: 'note', sample: '炽月长剑' }),
      txt('m_txt_Num', '', { look: 'note', colour: '#ffffff', sample: 'X 20' }),
    ),
  ),
);

const combatTip = view(
  'CombatTip',
  { w: 320, h: 36 },
  img('', 'ui_comm1/combat_tip_bg.png', { x: 0, y: -4, w: 320, h: 46, props: { sizeGrid: '14,14,14,14' } }),
  img('', 'ui_comm1/combat_tip.png', { x: 8, y: 4, w: 76, h: 28 }),
  txt('m_txt_Combat', '', {
    x: 88,
    y: 4,
    w: 124,
    h: 28,
    font: 'num_7',
    size: 23,
    colour: '#ef5c09',
    sample: '128000',
  }),
  txt('', '', {
    name: 'rise',
    x: 212,
    y: 4,
    w: 96,
    h: 28,
    look: 'small',
    colour: '#a6ee8a',
    text: 'right',
    sample: '▲3250',
  }),
  ani('m_ani_Combat', 'ue/ue139.atlas', {
    x: -12,
    y: -7,
    light: true,
    hidden: true,
    interval: 60,
    props: { scaleX: 0.89, scaleY: 0.52 },
  }),
);

/** They keep taps away while the game waits, without hiding it. */
const indicator = (name: string, words: string, h: number, ...sign: Piece[]) =>
  bareDialog(
    name,
    { ...SCREEN, root: { isModal: true } },
    img('', 'shade', { x: 200, y: 558 - h / 2, w: 240, h }),
    ...sign,
    txt('', words, { x: 200, y: 516 + h / 2, w: 240, h: 30, look: 'note', text: 'center' }),
  );

export const popups = [
  msgBox,
  flyMsg,
  getItem,
  combatTip,
  indicator(
    'Waiting',
    '请稍候…',
    160,
    ani('', 'ue/ue22.atlas', { x: 265, y: 488, plays: true, interval: 70 }),
  ),
  // While the link is lost, no picture can be fetched for a sign.
  indicator('Wifi', '正在重新连接…', 54),
];
