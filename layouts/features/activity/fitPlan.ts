/*
 * Lays out a fitness plan: a page with an upright gauge, gifts beside it and a card of tasks,
 * followed by the views for one gift and one task. The page's two lists name these views in
 * strings, and their row sizes decide the heights and gaps used on the page. Samples stand in for
 * texts and pictures that change from row to row.
 */
import { activityPage, BANNER, GOLDEN } from '../../kit/activity';
import { bar, img, txt } from '../../kit/controls';
import { box, card, carrying, list } from '../../kit/groups';
import { period } from '../../kit/period';
import { oneOf } from '../../kit/samples';
import { view } from '../../kit/templates';

/**
 * Needed on pictures and groups that act as buttons, such as 'm_btn_Go', which is an image with a
 * caption.
 */
const TAPS = { mouseEnabled: true };

/** The gauge fills upwards: a bar that lies on its side. */
const gauge = bar('m_bar_Exp', 'progressTask', {
  x: 34,
  y: 1100,
  w: 690,
  h: 24,
  value: 0.6,
  props: { rotation: -90 },
});

/** Its banner has no words of its own; these stand where the others have theirs. */
const heading = txt('', '健身计划', {
  x: 26,
  y: 121,
  w: 333,
  h: 92,
  look: 'screenTitle',
  size: 52,
  text: 'center',
  surface: 'picture',
  ...GOLDEN,
});

/**
 * Turned by -90 about its upper left corner, the gauge covers x 34 to 58 and y 410 to 1100, and
 * its arrow sits on the middle line, 34 + 12 = 46. The gift list does not scroll and is exactly as
 * high as its content: 6 × 100 + 5 × 16 = 680. In a task, 'm_btn_Go' and the hidden
 * 'm_txt_Achieve' overlap, so one replaces the other. The time left ends at 66 in a row of 60 and
 * uses the gap of 44 below it, which therefore cannot shrink to nothing.
 */
export const fitPlan = [
  activityPage(
    'activity/FitPlan',
    {},
    img('m_img_Bg', 'ui_bg/activity_fit.jpg', BANNER),
    heading,
    img('', 'night', { x: 16, y: 312, w: 156, h: 808 }),
    txt('', '健身值', { x: 16, y: 326, w: 156, look: 'gold', text: 'center' }),
    gauge,
    img('m_img_GreenArrow', 'ui_left/en_arrow1.png', {
      x: 46,
      y: 392,
      w: 22,
      h: 26,
      props: { rotation: -90, anchorX: 0.5, anchorY: 0.5 },
    }),
    list('m_list_Gift', 'FitPlanGiftItem', {
      x: 66,
      y: 376,
      w: 100,
      h: 680,
      rows: 6,
      gap: 16,
      scroll: 'none',
    }),
    card(
      'night',
      { x: 184, y: 312, w: 440, h: 808, pad: [16, 4, 16, 12] },
      list('m_list_Task', 'FitPlanTaskItem', { grow: 1, gap: 44 }),
    ),
    period('m_txt_EndTime'),
  ),

  view(
    'activity/FitPlanGiftItem',
    { w: 100, h: 100 },
    box(
      'm_grp_FitGift',
      { name: 'Icon', x: 0, y: 0, w: 100, h: 100, props: TAPS },
      img('m_img_Icon', '', {
        name: 'Icon',
        x: 14,
        y: 0,
        w: 72,
        h: 72,
        props: TAPS,
        sample: oneOf('ui_activity/gold_box.png', 'ui_activity/silver_box.png', 'ui_activity/bronze_box.png'),
      }),
      txt('m_txt_FitnessValue', '', {
        x: 0,
        y: 72,
        w: 100,
        look: 'note',
        text: 'center',
        sample: oneOf('500', '300', '100'),
      }),
    ),
  ),

  view(
    'activity/FitPlanTaskItem',
    { w: 420, h: 60, surface: 'night' },
    txt('m_txt_Title', '', {
      x: 0,
      y: 2,
      w: 214,
      h: 30,
      size: 20,
      sample: oneOf('竞技场挑战10次', '累计登录3天'),
    }),
    txt('m_txt_Num', '', {
      x: 216,
      y: 2,
      w: 100,
      h: 30,
      look: 'note',
      text: 'center',
      sample: oneOf('4/10', '3/3'),
    }),
    carrying(
      img('m_btn_Go', 'miniStill', { name: 'Go', x: 314, y: 3, w: 94, h: 56, props: TAPS }),
      txt('', '前往', { x: 0, y: 0, w: 94, h: 52, look: 'note', colour: '#ffffff', text: 'center' }),
    ),
    txt('m_txt_EndTime', '', {
      x: 0,
      y: 40,
      w: 220,
      h: 26,
      look: 'least',
      sample: '剩余2天3小时',
    }),
    txt('m_txt_Achieve', '已完成', {
      x: 318,
      y: 14,
      w: 86,
      look: 'good',
      size: 20,
      text: 'center',
      hidden: true,
    }),
    txt('m_txt_EveryTimeNum', '', {
      x: 216,
      y: 32,
      w: 100,
      h: 26,
      look: 'value',
      size: 18,
      text: 'center',
      sample: '健身值+10',
    }),
  ),
];
