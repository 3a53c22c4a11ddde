/*
 * Builds the chat window, the dialog with its two settings, and two kinds of message row, one for
 * the system and one for players. The window's panel is empty here and 625 wide, enough for rows
 * of 620. Neither row states a height, since a message can run over several lines. Samples with
 * markup show how coloured names and a link look inside a rich text.
 */
import { btn, check, img, input, rich, txt } from '../../kit/controls';
import { box, carrying, cutOut, hbox, panel, row, tabs } from '../../kit/groups';
import { SAMPLE } from '../../kit/samples';
import { close, dialog, title, view } from '../../kit/templates';

/**
 * Spread into a larger props object where a piece needs more settings, and passed as it is
 * elsewhere. Those pieces then share this one object, so it must not be changed in place.
 */
const TAPS = { mouseEnabled: true };

/**
 * Outlines the white number on the star, which would be hard to read on a light picture.
 */
const STROKE = { stroke: 4, strokeColor: '#1a0f30' };

export const chat = [
  // The messages lie over the lower half of the field; above it the fight goes on.
  view(
    'ChatMain',
    { w: 640, h: 692, surface: 'night', root: { bottom: 0 } },
    img('', 'night', { x: 0, y: 0, w: 640, h: 692, props: { ...TAPS, top: 0, bottom: 0 } }),
    hbox(
      '',
      { x: 16, y: 10, h: 58, gap: 420 },
      btn('', '屏蔽', { name: 'Shield', role: 'mini' }),
      btn('', '', { name: 'Close', skin: 'close' }),
    ),
    img('', 'well', { x: 4, y: 72, w: 632, h: 482, props: { top: 72, bottom: 138 } }),
    panel('m_pan_Chat', { x: 8, y: 80, w: 625, h: 465, props: { top: 80, bottom: 147 } }),
    box(
      '',
      { x: 8, y: 558, w: 624, h: 52, props: { bottom: 82 } },
      input('m_txt_Content', {
        x: 0,
        y: 4,
        w: 390,
        h: 44,
        hint: '点击此处输入......',
        props: { multiline: true, fontSize: 24 },
      }),
      btn('m_btn_Send', '发送', { role: 'miniGo', x: 396, y: 0, w: 104 }),
      btn('m_btn_Barrage', '弹幕发送', { role: 'mini', x: 504, y: 0, w: 120 }),
    ),
    tabs('m_tab_Chat', ['跨服', '本服', '系统', '行会'], {
      x: 10,
      y: 618,
      w: 620,
      h: 70,
      width: 152,
      props: { bottom: 4 },
    }),
  ),

  dialog(
    'ChatSetting',
    { gap: 20, pad: [62, 24, 46, 24] },
    title('m_txt_Title', '聊天设置'),
    row(
      { w: 330, gap: 16 },
      check('m_ckb_Barrage', '', { w: 40, h: 40 }),
      txt('', '屏蔽弹幕', { look: 'subHead' }),
    ),
    row(
      { w: 330, gap: 16 },
      check('m_ckb_AutoBuy', '', { w: 40, h: 40 }),
      txt('', '自动购买喇叭', { look: 'subHead' }),
    ),
    row(
      { gap: 4 },
      txt('', '※', { look: 'note' }),
      txt('', '勾选后,喇叭不足时,进行跨服聊天将自动扣除90钻石', { look: 'note', size: 19, w: 480 }),
    ),
    close(),
  ),

  view(
    'ChatSysItem',
    { w: 620, surface: 'night' },
    box(
      '',
      { x: 0, y: 0, w: 620 },
      rich('m_div_Chat', {
        x: 8,
        y: 4,
        w: 604,
        look: 'note',
        colour: '#ffffff',
        lines: 2,
        sample:
          '<span color="#fffc69">【系统】</span>恭喜<span color="#4ddbff">星见</span>在世界BOSS中获得炽月长剑！<span color="#53C253" href="go">前往查看</span>',
      }),
    ),
  ),

  view(
    'ChatUserItem',
    { w: 620, surface: 'night' },
    box(
      '',
      { x: 0, y: 0, w: 620, props: TAPS },
      box(
        '',
        { x: 0, y: 0, w: 150, h: 118, props: TAPS },
        cutOut(
          img('m_img_Avatar', '', {
            name: 'Avatar',
            x: 42,
            y: 6,
            w: 65,
            h: 65,
            sample: SAMPLE.head,
            props: TAPS,
          }),
        ),
        img('', 'ringRound', { x: 37, y: 1, w: 76, h: 78 }),
        carrying(
          img('m_img_Vipbg', 'ui_comm2/star_light.png', { x: 6, y: 2, w: 36, h: 36 }),
          txt('m_txt_Vip', '', {
            x: 0,
            y: 6,
            w: 36,
            h: 26,
            look: 'least',
            colour: '#ffffff',
            text: 'center',
            sample: '9',
            props: STROKE,
          }),
        ),
        box(
          '',
          { x: 3, y: 44, w: 38, h: 36 },
          img('m_img_Medal', '', {
            x: 0,
            y: 0,
            sample: 'ui_medal/medal_m00001.png',
            props: { scaleX: 0.8, scaleY: 0.8 },
          }),
        ),
        txt('m_txt_Name', '', {
          x: 0,
          y: 80,
          w: 150,
          h: 24,
          look: 'small',
          colour: '#ffffff',
          text: 'center',
          sample: '暮色旅人',
        }),
      ),
      box(
        '',
        { x: 168, y: 8, surface: 'paper' },
        img('m_img_Chatqp', '', {
          x: 0,
          y: 0,
          w: 450,
          h: 82,
          sample: 'ui_left/chat_pop_bg1.png',
          props: { sizeGrid: '18,18,18,18' },
        }),
        img('m_img_Arrow', '', { x: -13, y: 18, sample: 'ui_left/chat_pop_arrow1.png' }),
        rich('m_div_Chat', {
          x: 10,
          y: 15,
          w: 430,
          look: 'note',
          colour: '#000000',
          sample: '今晚八点一起打世界BOSS，差两个骑士，战力一百万以上的来！',
        }),
      ),
    ),
  ),
];
