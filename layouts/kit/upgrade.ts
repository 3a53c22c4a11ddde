import { ani, coin, img, type Options, tapArea, txt, type TextOptions } from './controls';
import { box, card, col, type GroupOptions, hbox, pile, row } from './groups';
import type { Piece } from './Piece';

/**
 * The pattern of every page that raises something: what is now and next, what the step costs, then the buttons.
 * It fills the lower part of a page, below the picture of what is raised.
 */
export const upgrade = (options: GroupOptions, values: Piece[], buttons: Piece[]): Piece =>
  col(
    { w: 608, gap: 14, across: 'stretch', ...options },
    card('paper', { grow: 1, gap: 6, pad: [14, 20, 20, 20] }, ...values),
    row({ gap: 28, along: 'center' }, ...buttons),
  );

const half = (piece: Piece, order: number): Piece => ({
  ...piece,
  place: { ...piece.place, grow: 1, order },
});

/** From what is to what will be, on both sides of an arrow. */
export const fromTo = (now: Piece, next: Piece, options: GroupOptions & { arrow?: string } = {}): Piece => {
  const { arrow = '', ...rest } = options;
  return row({ gap: 8, ...rest }, img(arrow, 'arrow', { w: 34, h: 37 }), half(now, -1), half(next, 1));
};

/** What a step costs, right above its button. */
export const costs = (member: string, caption: string, options: Options, ...amounts: Piece[]): Piece =>
  box(
    member,
    { h: 80, ...options, surface: 'paper', across: 'stretch' },
    img('', 'cost'),
    row(
      { gap: 12, pad: [0, 10, 0, 0] },
      // The strip's cap is dark.
      txt('', caption, {
        w: 130,
        look: 'note',
        colour: '#fff3d6',
        text: 'center',
        surface: 'night',
      }),
      ...amounts,
    ),
  );

/** One thing of a cost: its picture and how much of it. */
export const amount = (picture: Piece, number: Piece): Piece => row({ gap: 10, grow: 1 }, picture, number);

/** An item of a cost, with what is owned before what is needed. */
export const itemCost = (picture: string, number: string, size = 60): Piece =>
  amount(
    img(picture, '', { w: size, h: size, sample: 'ui_item/item_000511.png' }),
    txt(number, '', { look: 'subHead', grow: 1, sample: '1280/96' }),
  );

/** What is owned of what is needed, where the screen colours the two numbers apart; some write the slash too. */
export const ownedOf = (
  owned: string,
  needed: string,
  { slash, ...look }: TextOptions & { slash?: boolean } = {},
): Piece =>
  hbox(
    '',
    { gap: 0, h: 34 },
    txt(owned, '', { sample: '1280', ...look }),
    ...(slash ? [txt('', '/', look)] : []),
    txt(needed, '', { sample: slash ? '96' : '/96', ...look }),
  );

/** The same with the item's picture, for a strip of costs. */
export const ownedCost = (picture: string, owned: string, needed: string, size = 60): Piece =>
  amount(
    img(picture, '', { w: size, h: size, sample: 'ui_item/item_000511.png' }),
    ownedOf(owned, needed, { look: 'subHead' }),
  );

export const goldCost = (number: string): Piece =>
  amount(coin('', 'gold', { w: 40, h: 40 }), txt(number, '', { look: 'subHead', grow: 1, sample: '125000' }));

/** Light around a button that asks to be pressed; lies upon it in a pile. */
export const shine = (member: string, width = 200, options: Options = {}): Piece =>
  ani(member, 'ue/ue15.atlas', {
    plays: true,
    light: true,
    ...options,
    props: { anchorX: 0.5, anchorY: 0.5, ...(width !== 200 && { scaleX: width / 200 }) },
  });

/** A button whose surroundings take taps as well. */
export const withTaps = (area: string, button: Piece): Piece => {
  const [w, h] = button.natural!;
  const name = String(button.control!.props.name);
  return pile({ across: 'center' }, tapArea(area, name, { w: button.place.w ?? w, h }), button);
};
