import { ani, btn, img, type Options, txt, type TextOptions } from './controls';
import { carrying, hbox, list, type ListOptions } from './groups';
import type { LayoutSource } from './layout';
import type { Piece } from './Piece';
import { page, view } from './templates';

type Picture = `${string}/${string}`;

/** Under the title bar, as wide as the screen. */
export const BANNER = { x: 0, y: 70, w: 640, h: 230 } as const;

/** At the head of a pack that stands in a list of them. */
const OFFER = { x: 16, y: 0, w: 608, h: 150 };
const CORNER = 14;
const HIDDEN = 20;

/** The card below a head `h` high; only its round corners lie under the head, which may fade at a list's edge. */
export const cardBelow = (h: number, cardHeight: number): Piece =>
  img('', 'night', { x: OFFER.x, y: h - HIDDEN, w: OFFER.w, h: cardHeight - h + HIDDEN });

/** The picture at the head of a card: round above as the card is, straight where it runs into it. */
export const cardHead = (
  sample: string,
  place: { x: number; y: number; w: number; h: number } = OFFER,
): Piece =>
  carrying(
    img('m_img_Banner', '', { ...place, sample }),
    img('', 'maskSquare', { x: 0, y: 0, w: place.w, h: place.h + CORNER, props: { renderType: 'mask' } }),
  );

/** The picture of an activity; the screen puts its own there. */
export const banner = (member: string, sample: Picture, options: Options = {}): Piece =>
  img(member, member ? '' : sample, { ...BANNER, ...(member && { sample }), ...options });

/** Golden letters, much like those that are drawn into banners. */
export const GOLDEN = { colour: '#ffd257', props: { stroke: 9, strokeColor: '#4a1608' } } as const;

/** A page of an activity: a banner, then its pieces below each other, down to the lower edge. */
export const activityPage = (
  name: string,
  options: Parameters<typeof page>[1],
  ...pieces: Piece[]
): LayoutSource =>
  page(name, { menu: false, pad: [BANNER.y + BANNER.h + 12, 16, 16, 16], ...options }, ...pieces);

const SHEENS = { 138: [150, 64], 151: [130, 58], 152: [240, 73], 153: [300, 80], 154: [220, 73] } as const;
const BUTTON_HEIGHT = 73;

/** A button with a light that wanders over it, stretched to the button's size. */
export function shining(id: keyof typeof SHEENS, button: Piece): Piece {
  const [width, height] = SHEENS[id];
  const w = button.place.w ?? button.natural![0];
  const light = ani('', `ue/ue${id}.atlas`, {
    x: w / 2,
    y: Math.floor(BUTTON_HEIGHT / 2),
    plays: true,
    light: true,
    props: { anchorX: 0.5, anchorY: 0.5, scaleX: w / width, scaleY: BUTTON_HEIGHT / height },
  });
  return carrying(button, light);
}

const ROW = { w: 580, h: 150 } as const;

/**
 * A row of an activity: what is asked at the top, the rewards below, and one spot at the right for what can be
 * done. Its pieces are placed by `asked`, `rewards` and `claim`, in any order.
 */
export const rewardRow = (
  name: string,
  options: { w?: number; h?: number },
  ...pieces: Piece[]
): LayoutSource =>
  view(
    name,
    { ...ROW, ...options, surface: 'paper' },
    img('', 'paper', { ...ROW, ...options, w: ROW.w, x: 0, y: 0 }),
    ...pieces,
  );

export const asked = (member: string, sample: string, options: TextOptions = {}): Piece =>
  txt(member, '', { look: 'subHead', size: 22, x: 20, y: 12, w: 400, h: 32, sample, ...options });

/** The cells of rewards, which take taps by the list's name. */
export const rewards = (member: string, options: ListOptions = {}): Piece =>
  list(member, 'ItemIcon', {
    name: member.replace('m_list_', ''),
    gap: [10, 0],
    scroll: 'none',
    rows: 1,
    ...options,
  });

export const rowRewards = (member: string, options: ListOptions = {}): Piece =>
  rewards(member, { x: 20, y: 52, w: 400, h: 84, cellScale: 0.8, ...options });

const SEAL = 'ui_comm2/ico_receive.png';

/** Claim, go there, or the seal of what was taken: only one of them shows. */
export const claim = (members: readonly string[], options: { y?: number; w?: number } = {}): Piece[] => {
  const { y = 54, w = 134 } = options;
  const spot = { right: 16, y, w };
  return members.map((member, place) => {
    const hidden = place > 0;
    if (member.includes('_img_')) return img(member, SEAL, { right: 26, y: y - 8, w: 108, h: 76, hidden });
    if (member.includes('_Go')) return btn(member, '前往', { ...spot, role: 'small', hidden });
    return btn(member, '领取', { ...spot, role: 'go', hidden });
  });
};

/** Under a pack's picture: how long it is still sold, or when the sale begins. */
export const saleTime = (): Piece[] => [
  hbox(
    'm_grp_Time',
    { x: 170, y: 158, h: 34, gap: 4 },
    txt('', '礼包剩余购买时间：', { look: 'note' }),
    txt('m_txt_Time', '', { look: 'value', size: 20, sample: '12:30:00' }),
  ),
  txt('m_txt_Title', '', {
    x: 40,
    y: 158,
    w: 560,
    h: 34,
    look: 'note',
    text: 'center',
    hidden: true,
    sample: '12月20日10:00开售',
  }),
];
