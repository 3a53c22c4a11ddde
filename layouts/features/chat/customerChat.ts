/*
 * Builds the page for writing to customer service: a greeting, the player's id and the working
 * hours on top, the conversation in the middle and the input with its button at the foot.
 */
import { btn, img, input, txt } from '../../kit/controls';
import { panel, vbox } from '../../kit/groups';
import { page } from '../../kit/templates';

/**
 * The vbox starts empty inside the panel and is 16 narrower than it. The id ends at 414 and the
 * hours begin at 416, so a wider id needs them moved.
 */
export const customerChat = [
  page(
    'BugChat',
    { menu: false, pad: 0 },
    img('', 'ui_comm2/npc_ta5.png', { x: 24, y: 100, w: 150, h: 170 }),
    img('', 'bubble', { x: 184, y: 112, w: 430, h: 104 }),
    txt('', '亲爱的宝宝!\n有什么问题可以问我哦！', {
      x: 214,
      y: 118,
      w: 380,
      h: 70,
      surface: 'paper',
    }),
    txt('', '您的OPENID:', { x: 196, y: 226, h: 30, look: 'small' }),
    txt('m_txt_Id', '', { x: 314, y: 226, w: 100, h: 30, look: 'small', sample: '26001002' }),
    txt('', '工作时间：8:00-20:00', { x: 416, y: 226, w: 200, h: 30, look: 'small', text: 'right' }),
    img('', 'well', { x: 16, y: 270, w: 608, h: 660 }),
    img('', 'night', { x: 16, y: 942, w: 608, h: 170 }),
    input('m_txt_Input', {
      x: 32,
      y: 958,
      w: 420,
      h: 138,
      lines: 3,
      hint: '请描述您遇到的问题',
      props: { wordWrap: true },
    }),
    panel(
      'm_pan_BugChat',
      { x: 32, y: 286, w: 584, h: 628 },
      vbox('m_grp_BugChat', { x: 0, y: 0, w: 568, gap: 14 }),
    ),
    btn('m_btn_Send', '发送', { name: 'BtnSend', role: 'go', x: 470, y: 996 }),
  ),
];
