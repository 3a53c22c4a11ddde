/*
 * Builds one dialog whose picture can be tapped as well as its button.
 */
import { btn, img, tapArea } from '../../kit/controls';
import { close, dialog, title } from '../../kit/templates';

/**
 * Picture and tap area share this rectangle, so moving one moves both.
 */
const BANNER = { x: 30, y: 62, w: 520, h: 260 } as const;

export const storyFight = [
  dialog(
    'StoryFight',
    { h: 480 },
    title('m_txt_Title', '', { sample: '女神的召唤' }),
    img('m_img_Banner', '', { ...BANNER, sample: 'ui_bg/sfBanner_2.jpg' }),
    tapArea('', 'Go', BANNER),
    btn('m_btn_Go', '确定', { x: 190, y: 370 }),
    close(),
  ),
];
