/*
 * Lays out the treasure page and the dialog with its results. Both build their buttons with one
 * helper, which puts the price under the button and derives label, button name and sample price
 * from the number of hunts. The page shows nine rewards above hunts of 1 and 10, with the hunt of
 * 100 hidden at first. The dialog holds two pairs of buttons in one spot, and only the first pair
 * starts visible.
 */
import { btn, img, item, txt } from '../../kit/controls';
import { alt, box, hbox, list } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { close, dialog, page, title } from '../../kit/templates';

/**
 * Restricts the helper to three sizes. The number goes into the name, as in Explore10, and into
 * the sample price, 10 * 120 = 1200.
 */
type Times = 1 | 10 | 100;

/** Hunts for treasure and what they cost, below their button. */
const hunt = (times: Times, x: number, button: string, price: string, role: 'main' | 'second'): Piece =>
  box(
    '',
    { x, y: 0, w: 200, h: 112 },
    btn(button, `探宝${times}次`, { name: `Explore${times}`, role, x: 0, y: 0 }),
    hbox(
      '',
      { x: 40, y: 80, h: 30, gap: 4, props: { centerX: 0 } },
      txt('', '消耗', { look: 'note' }),
      txt(price, '', { look: 'value', sample: String(times * 120) }),
      txt('', '贡献', { look: 'note' }),
    ),
  );

/** The most that a treasury holds. */
const POOL = 9;

/**
 * Rewards fill three columns from left to right: place 5 lands at x = 2 * 150 = 300 and y = 1 *
 * 150 = 150. In each pair the second hunt starts at 244 and is 200 wide, which ends exactly at the
 * box's 444. The dialog has a hunt of 10 in both pairs, so its two prices need different members,
 * m_txt_ExployCost10 and m_txt_Explor10.
 */
export const guildTreasure = [
  page(
    'GuildTreasure',
    { pad: 0, menu: false },
    img('', 'well', { x: 16, y: 104, w: 608, h: 596 }),
    img('', 'glow', { x: 60, y: 150, w: 520, h: 520, props: { alpha: 0.5 } }),
    img('', 'plate', { x: 140, y: 120, w: 360 }),
    txt('', '行会30级提升为高级宝库', {
      x: 140,
      y: 120,
      w: 360,
      h: 42,
      look: 'note',
      colour: '#ffe9ae',
      text: 'center',
    }),
    box(
      'm_grp_Reward',
      { x: 120, y: 190, w: 400, h: 440, props: { mouseEnabled: true } },
      ...Array.from({ length: POOL }, (_, place) =>
        item('', { x: (place % 3) * 150, y: Math.floor(place / 3) * 150 }),
      ),
    ),
    txt('', '※寻宝可获得大量金币，和极品道具', { x: 16, y: 648, w: 608, look: 'note', text: 'center' }),
    img('', 'night', { x: 160, y: 716, w: 320, h: 56 }),
    txt('m_txt_Donate', '', {
      x: 160,
      y: 724,
      w: 320,
      h: 40,
      look: 'gold',
      text: 'center',
      surface: 'night',
      sample: '我的贡献币：12860',
    }),
    box(
      '',
      { x: 98, y: 792, w: 444, h: 112 },
      hunt(1, 0, 'm_btn_Explore1', 'm_txt_Explor1', 'second'),
      hunt(10, 244, 'm_btn_Explore10', 'm_txt_Explor10', 'main'),
    ),
    box(
      'm_grp_Explore100',
      { x: 220, y: 924, w: 200, h: 112, hidden: true, sample: true },
      hunt(100, 0, 'm_btn_Explore100', 'm_txt_Explor100', 'second'),
    ),
  ),

  dialog(
    'GuildTreasureResult',
    { h: 580 },
    title('m_txt_Title', '探宝奖励'),
    img('', 'well', { x: 24, y: 62, w: 532, h: 326 }),
    list('m_list_Reward', 'ItemIcon', {
      x: 55,
      y: 82,
      w: 494,
      h: 290,
      columns: 4,
      gap: [23, 45],
      centred: true,
    }),
    alt(
      { x: 68, y: 410, w: 444, h: 112 },
      box(
        'm_grp_Button1',
        { w: 444, h: 112 },
        hunt(1, 0, '', 'm_txt_ExployCost1', 'second'),
        hunt(10, 244, '', 'm_txt_ExployCost10', 'main'),
      ),
      box(
        'm_grp_Button2',
        { w: 444, h: 112, hidden: true },
        hunt(10, 0, '', 'm_txt_Explor10', 'second'),
        hunt(100, 244, '', 'm_txt_Explor100', 'main'),
      ),
    ),
    close(),
  ),
];
