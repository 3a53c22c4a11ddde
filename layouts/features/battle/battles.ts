import { btn, txt } from '../../kit/controls';
import { view } from '../../kit/templates';

/** What lies over the map during battles, between the player's header and the bottom menu. */
export const battles = [
  view(
    'battle/NormalBattle',
    { w: 640, h: 1136 },
    txt('m_txt_Tips', '※快速点击屏幕可对史莱姆造成伤害', {
      x: 60,
      y: 938,
      w: 520,
      h: 36,
      look: 'gold',
      text: 'center',
      hidden: true,
    }),
    btn('m_btn_Quit', '退出', { name: 'BtnQuit', role: 'danger', x: 522, y: 140, w: 110 }),
  ),
];
