/*
 * Declares the layout of two shop pages, one selling diamonds and one selling gold, together with
 * the cell view each page repeats. A page finds its cell by name: the string given to list has to
 * equal the name given to view. Both pages stack the same bands, a banner, the money held, a
 * two-column list and a line of small print, so most heights are shared or repeated. Values under
 * sample serve previews.
 */
import { coin, btn, img, txt } from '../../kit/controls';
import { box, carrying, hbox, list } from '../../kit/groups';
import { MONEY, owned } from '../../kit/owned';
import { oneOf } from '../../kit/samples';
import { page, view } from '../../kit/templates';
import { BUTTONS } from '../../kit/theme';
import { purse } from './shop';

/**
 * One object goes to the Bg picture of both cells. That picture is as large as its cell, so it can
 * take a tap anywhere on it.
 */
const TAPS = { mouseEnabled: true };
/**
 * Placement common to both lists. Two cells of 300 and a gap of 10 need 610 of the 616 width, so a
 * wider cell or gap soon loses the second column. From y 384 a height of 672 ends at 1056, ten
 * above the small print at 1066.
 */
const OFFERS = { x: 15, w: 616, columns: 2, gap: [10, 12] } as const;

/**
 * Reaches from y 70 to 300, which leaves 24 before the money line at 324.
 */
const banner = (picture: `ui_bg/${string}`) => img('', picture, { x: 0, y: 70, w: 640, h: 230 });

/**
 * Pieces inside carrying are placed from the corner of its first piece: an icon of 70 at 11 is
 * centred in its frame of 92. Price and cost are separate texts laid over buttons with a blank
 * label, and their stroke comes from the BUTTONS entry of that button's role, so change role and
 * stroke together.
 */
export const store = [
  view(
    'StoreDiamondItem',
    { w: 300, h: 160, surface: 'paper' },
    img('', 'paper', { name: 'Bg', x: 0, y: 0, w: 300, h: 160, props: TAPS }),
    hbox(
      '',
      { x: 122, y: 12, h: 36, gap: 4 },
      txt('', '买', { look: 'note' }),
      coin('', 'diamond', { w: 32, h: 32 }),
      txt('m_txt_Diamond', '', { look: 'subHead', sample: oneOf('60', '300', '1280', '6480') }),
    ),
    carrying(
      img('', 'ui_comm4/border_4.png', { x: 22, y: 40, w: 92, h: 92 }),
      img('m_img_Icon', '', { x: 11, y: 11, w: 70, h: 70, sample: 'ui_comm1/ico_diamond.png' }),
    ),
    box(
      'm_grp_Tag',
      { x: 0, y: 0, w: 66, h: 66 },
      img('', 'ui_shop/sh_corner.png', { x: 0, y: 0, w: 66, h: 66 }),
      txt('m_txt_Tag', '热卖', {
        surface: 'picture',
        props: { anchorX: 0.5, anchorY: 0.5, rotation: -45 },
        x: -8,
        y: 10,
        w: 64,
        h: 28,
        look: 'small',
        size: 17,
        colour: '#ffffff',
        text: 'center',
      }),
    ),
    hbox(
      '',
      { x: 122, y: 50, h: 32, gap: 4 },
      coin('', 'score', { w: 28, h: 28 }),
      txt('m_txt_Score', '', { look: 'note', sample: '送128' }),
    ),
    btn('', ' ', { name: 'Bg', role: 'miniGo', x: 120, y: 90, w: 164 }),
    txt('m_txt_Price', '', {
      x: 120,
      y: 90,
      w: 164,
      h: 46,
      look: 'subHead',
      size: 22,
      colour: '#fffaf0',
      text: 'center',
      surface: 'picture',
      props: { strokeColor: BUTTONS.miniGo.edge },
      sample: oneOf('6元', '30元', '128元', '648元'),
    }),
  ),

  page(
    'StoreDiamond',
    { menu: false, pad: 0 },
    banner('ui_bg/shop_diamond.jpg'),
    owned(MONEY.diamond, { member: 'm_txt_DiaNum', sample: '23580', x: 120, y: 324 }),
    owned('ui_comm1/ico_score.png', { member: 'm_txt_DsNum', sample: '1280', x: 340, y: 324 }),
    list('m_list_Recharge', 'StoreDiamondItem', { ...OFFERS, y: 384, h: 672 }),
    txt('', '※充值附赠积分，可以用来加入贵族、购买月卡和珍稀商品', {
      x: 20,
      y: 1066,
      w: 600,
      h: 50,
      look: 'small',
      text: 'center',
      wrap: true,
    }),
  ),

  view(
    'StoreGoldItem',
    { w: 300, h: 128, surface: 'paper' },
    img('', 'paper', { name: 'Bg', x: 0, y: 0, w: 300, h: 128, props: TAPS }),
    coin('', 'gold', { x: 116, y: 14, w: 32, h: 32 }),
    txt('m_txt_GetNum', '', {
      x: 152,
      y: 12,
      w: 134,
      h: 36,
      look: 'subHead',
      sample: oneOf('12.5万', '128万', '640万'),
    }),
    carrying(
      img('', 'ui_comm4/border_5.png', { x: 16, y: 16, w: 92, h: 92 }),
      img('m_img_Icon', '', { x: 11, y: 11, w: 70, h: 70, sample: 'ui_comm1/ico_gold.png' }),
    ),
    carrying(
      btn('m_btn_Buy', ' ', { role: 'go', x: 116, y: 50, w: 168 }),
      hbox(
        '',
        { x: 34, y: 10, h: 36, gap: 6, props: { centerX: 0 } },
        coin('', 'diamond', { w: 32, h: 32 }),
        txt('m_txt_Cost', '', {
          colour: BUTTONS.go.ink,
          surface: 'picture',
          sample: oneOf('50', '500', '2500'),
          props: { strokeColor: BUTTONS.go.edge },
        }),
      ),
    ),
  ),

  page(
    'StoreGold',
    { menu: false, pad: 0, endsEarly: true },
    banner('ui_bg/shop_gold.jpg'),
    ...purse(324),
    list('m_list_Exchange', 'StoreGoldItem', { ...OFFERS, y: 384, h: 672 }),
    txt('m_txt_Info', '', { x: 20, y: 1066, w: 600, h: 50, look: 'small', text: 'center', wrap: true }),
  ),
];
