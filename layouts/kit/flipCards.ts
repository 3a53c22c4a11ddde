import { ani, img, item } from './controls';
import { box } from './groups';
import type { Piece } from './Piece';

/** Where the screen deals the cards out: their corners, from the first to the last. */
export const DEALT = [
  [115, 435],
  [275, 435],
  [441, 435],
  [115, 589],
  [275, 589],
  [441, 589],
] as const;

/** What the cards lie on, like other rewards: a band under a crescent, with room for a heading between them. */
export const flipGround = (): Piece[] => [
  img('', 'glow', { x: 190, y: 42, w: 260, h: 260, props: { alpha: 0.5 } }),
  img('', 'moonVictory', { x: 241, y: 94, w: 158, h: 158 }),
  img('', 'rewardBand', { x: 0, y: 380, w: 640, h: 354 }),
];

const SIZE = 100;
/** The cards grow around their corners, so that the middle column stands in the middle of the screen. */
const GROWN = { anchorX: 0.15, anchorY: 0.15, scaleX: 1.3, scaleY: 1.3 };

/** One of six cards that lie face down: the item, the card's back over it, the frame of a chosen one. */
export const flipCard = (place: number, lit: boolean): Piece => {
  const [x, y] = DEALT[place];
  const whole = { x: 0, y: 0, w: SIZE, h: SIZE };
  return box(
    `m_grp_Box${place}`,
    {
      name: `Box${place}`,
      x: x - SIZE * GROWN.anchorX,
      y: y - SIZE * GROWN.anchorY,
      w: SIZE,
      h: SIZE,
      props: { mouseEnabled: true, ...GROWN },
    },
    item(`m_item_Item${place}`, { x: 0, y: 0 }),
    img(`m_img_Cover${place}`, 'ui_comm2/flop_item.png', {
      ...whole,
      sample: lit ? '' : 'ui_comm2/flop_item.png',
    }),
    img(`m_img_Light${place}`, 'ui_comm4/border_light.png', {
      ...whole,
      hidden: true,
      ...(lit && { sample: true }),
    }),
    ani(`m_ani_Open${place}`, 'ue/ue3.atlas', {
      x: SIZE / 2,
      y: SIZE / 2,
      light: true,
      hidden: true,
      props: { anchorX: 0.5, anchorY: 0.5 },
    }),
  );
};
