import { img, txt } from '../kit/controls';
import { box, hbox } from '../kit/groups';
import { icons } from '../kit/samples';
import { view } from '../kit/templates';

const TAPS = { mouseEnabled: true };
const STEP = 80;

/** Closed, so that nobody stands behind the icons. Below them runs what is announced. */
const topMenu = view(
  'CityTopMenu',
  { w: 640, h: 126 },
  img('', 'cityBar', { x: 0, y: -32, props: TAPS }),
  hbox('m_grp_Content', {
    x: 30,
    y: 3,
    h: 74,
    gap: 8,
    props: { centerX: 0 },
    sample: icons(7, 1, 0, 'MidItem'),
  }),
);

/** In the order of their pictures on the bar; the goddess's picture has her own spelling. */
const WAYS = [
  ['Noble', 'noble'],
  ['Guild', 'guild'],
  ['Tower', 'tower'],
  ['Boss', 'boss'],
  ['Arena', 'arena'],
  ['Goddess', 'godness'],
] as const;

/**
 * Closed, so that nobody stands behind it. The bar slides out to the right and leaves the word that brings it back; the
 * foot behind the chat line stays.
 */
const bottomMenu = view(
  'CityBottomMenu',
  { w: 640, h: 200 },
  img('', 'cityFoot', { x: -4, y: 44, w: 648, h: 156 }),
  box(
    'm_grp_Bg',
    { x: 30, y: 4, w: 640, h: 196, props: TAPS },
    img('', 'cityFoot', { x: -32, y: 0, w: 680, h: 196 }),
  ),
  // Where the foot is tapped nobody walks.
  box('', { x: 30, y: 96, w: 610, h: 104, props: TAPS }),
  txt('m_txt_Oper', '收起', {
    name: 'Oper',
    x: 540,
    y: 4,
    w: 96,
    h: 88,
    look: 'body',
    colour: '#7ff0ec',
    text: 'center',
    props: TAPS,
  }),
  box(
    'm_grp_Content',
    { x: 46, y: 8, w: 6 * STEP, h: STEP, props: { mouseThrough: true } },
    ...WAYS.map(([name, picture], place) =>
      img(`m_img_${name}`, `ui_comm1/qu_${picture}.png`, {
        name,
        x: place * STEP,
        y: 0,
        w: STEP,
        h: STEP,
        props: TAPS,
      }),
    ),
  ),
);

export const city = [topMenu, bottomMenu];
