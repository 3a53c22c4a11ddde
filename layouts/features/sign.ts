/*
 * Declares the monthly sign-in screen and the cell for one day of it. The screen's list refers to
 * the cell by the name SignItem. A cell stacks pictures for the possible states of a day over one
 * background, and days gives each picture the preview positions at which it appears.
 */
import { img, item, txt } from '../kit/controls';
import { hbox, list } from '../kit/groups';
import { oneOf } from '../kit/samples';
import { view } from '../kit/templates';

/** Previews show a month of which some days carry this mark. */
const days = (mark: string, from: number, to: number): string =>
  oneOf(...Array.from({ length: 20 }, (_, day) => (day >= from && day < to ? mark : '')));

/**
 * Four cells of 130 and three gaps of 16 take 568 of the list's 586. In days the start counts and
 * the end does not: positions 0 to 5 are signed, 6 and 7 carry both supplement pictures, 8 is
 * today and the rest are plain. Keep the ranges of the two supplement pictures equal. The item has
 * its mouse input off, which leaves taps to Bg below it.
 */
export const sign = [
  view(
    'SignIn',
    { w: 640, h: 1136 },
    img('m_img_signBg', '', { x: 0, y: -250, w: 640, h: 1386, sample: 'ui_bg/sign_bg1.jpg' }),
    img('', 'rays', { x: 105, y: -12 }),
    img('', 'glow', { x: 170, y: 53, w: 300, h: 300 }),
    img('m_img_Chest', 'ui_activity/royal_chest.png', { x: 202, y: 106, hidden: true, sample: true }),
    item('m_item_Gift', { name: 'Gift', x: 245, y: 128, scale: 1.5 }),
    hbox(
      '',
      { x: 180, y: 306, h: 44, gap: 4, props: { centerX: 0 } },
      txt('m_txt_Month', '', { look: 'screenTitle', sample: '10' }),
      txt('', '月签到奖励', { look: 'screenTitle' }),
    ),
    img('', 'well', { x: 16, y: 362, w: 608, h: 758 }),
    list('m_list_Reward', 'SignItem', { x: 34, y: 380, w: 586, h: 722, columns: 4, gap: [16, 16] }),
  ),

  view(
    'SignItem',
    { w: 130, h: 140 },
    img('', 'ui_city/si_it_bg.png', {
      name: 'Bg',
      x: 0,
      y: 0,
      w: 130,
      h: 140,
      props: { mouseEnabled: true },
    }),
    img('m_img_SupplementBg', 'ui_city/si_bg2.png', {
      x: 0,
      y: 0,
      w: 130,
      h: 140,
      sample: days('ui_city/si_bg2.png', 6, 8),
    }),
    img('m_img_SignToday', 'ui_city/si_bg1.png', {
      x: 0,
      y: 0,
      w: 130,
      h: 140,
      sample: days('ui_city/si_bg1.png', 8, 9),
    }),
    item('m_item_Icon', { x: 17, y: 8, scale: 0.96, surface: 'paper', props: { mouseEnabled: false } }),
    // Above the amount.
    img('m_img_Signed', 'ui_city/si_done.png', {
      x: 11,
      y: -6,
      w: 108,
      h: 108,
      sample: days('ui_city/si_done.png', 0, 6),
    }),
    img('m_img_Supplement', 'ui_city/si_sup.png', {
      x: 70,
      y: -4,
      w: 64,
      h: 30,
      sample: days('ui_city/si_sup.png', 6, 8),
    }),
  ),
];
