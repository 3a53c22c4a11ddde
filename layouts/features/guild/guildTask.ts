/*
 * Lays out the guild task page: three weekly chests on top, the task list in the middle, and below
 * it a daily bar with five chests and a reward strip. Two helpers build the chests from their
 * place, which also forms their member names, so places count from 0 without gaps.
 */
import { ani, bar, img, item, txt } from '../../kit/controls';
import { box, list } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { page } from '../../kit/templates';

/**
 * Sets the anchor in the centre, so that scaling the light leaves it in the middle of the chest.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const TAPS = { mouseEnabled: true };

/**
 * Boxes start at 28, 228 and 428, leaving 16 between them. The light sits at 38, 42, the centre of
 * the 68 wide picture at 4, 8. Picture files count from 1, members from 0.
 */
const weekBox = (place: number, progress: string): Piece =>
  box(
    `m_grp_Week${place}`,
    { x: 28 + place * 200, y: 114, w: 184, h: 84, surface: 'night', props: TAPS },
    img(`m_img_Week${place}`, '', { x: 4, y: 8, w: 68, h: 68, sample: `ui_right/we_box_cl${place + 1}.png` }),
    ani(`m_ani_Week${place}`, 'ue/ue146.atlas', {
      x: 38,
      y: 42,
      plays: true,
      light: true,
      hidden: true,
      props: { ...MIDDLE, scaleX: 0.8, scaleY: 0.8 },
    }),
    txt('', '周活跃', { x: 80, y: 12, w: 104, look: 'note', colour: '#ffe9ae' }),
    txt(`m_txt_Week${place}`, '', { x: 80, y: 42, w: 104, look: 'small', sample: progress }),
  );

/** Chests stand on the bar; the screen moves each to its share. */
const DAY = { x: 176, w: 400 };

/**
 * A need of 1500 gives x = 176 + 400 * 1500 / 3000 - 30 = 346. The divisor is the highest need in
 * the page's list, so change both together.
 */
const dayBox = (place: number, need: number): Piece =>
  box(
    `m_grp_Day${place}`,
    {
      x: DAY.x + (DAY.w * need) / 3000 - 30,
      y: 822,
      w: 60,
      h: 108,
      surface: 'night',
      props: { ...TAPS, anchorX: 0.5 },
    },
    img('', 'ui_item/item_001844.png', { x: 4, y: 0, w: 52, h: 52 }),
    txt(`m_txt_Day${place}`, '', {
      x: -4,
      y: 80,
      w: 68,
      look: 'small',
      text: 'center',
      sample: String(need),
    }),
  );

/**
 * The bar's 0.62 is the sample of 1860 points out of 3000.
 */
export const guildTask = [
  page(
    'GuildTask',
    { pad: 0, menu: false },
    img('', 'night', { x: 16, y: 104, w: 608, h: 104 }),
    weekBox(0, '8600/3000'),
    weekBox(1, '8600/9000'),
    weekBox(2, '8600/15000'),
    list('m_list_Task', 'GuildTaskItem', {
      x: 40,
      y: 220,
      w: 574,
      h: 580,
      cell: [560, 110],
    }),
    img('', 'night', { x: 16, y: 812, w: 608, h: 132 }),
    txt('', '本日活跃', { x: 28, y: 834, w: 120, text: 'center', surface: 'night' }),
    txt('m_txt_DayPoint', '', {
      x: 28,
      y: 868,
      w: 120,
      h: 46,
      look: 'gold',
      size: 34,
      text: 'center',
      surface: 'night',
      sample: '1860',
    }),
    bar('m_bar_Day', 'progressExp', { ...DAY, y: 882, value: 0.62 }),
    ...[500, 1000, 1500, 2000, 3000].map((need, place) => dayBox(place, need)),
    img('', 'paper', { x: 16, y: 956, w: 608, h: 124 }),
    txt('m_txt_Reward', '幸运奖还没产生，SR称号等着你', {
      x: 152,
      y: 972,
      w: 448,
      h: 36,
      look: 'value',
      surface: 'paper',
    }),
    item('m_item_Reward', { x: 38, y: 966 }),
    txt('', '*帮助行会活跃突破3000的那位玩家会获得每日幸运奖', {
      x: 152,
      y: 1010,
      w: 448,
      h: 56,
      look: 'small',
      wrap: true,
      surface: 'paper',
    }),
  ),
];
