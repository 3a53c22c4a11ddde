import type { SkinName } from '../../art/interface/skins';
import { btn, type ButtonOptions, control, itemInk, img, type Options, txt } from './controls';
import { type Align, type Piece, piece, type Place, type Surface, type Value } from './Piece';
import { skinProps, TAB_WORDS } from './theme';

export interface GroupOptions extends Place {
  gap?: number;
  /** One number for all sides, or top, right, bottom, left. */
  pad?: number | readonly [number, number, number, number];
  /** How the pieces stand across the flow. */
  across?: Align;
  along?: Piece['along'];
  surface?: Surface;
}

function group(flow: Piece['flow'], options: GroupOptions, pieces: Piece[]): Piece {
  const { gap = 0, pad = 0, across = 'start', along = 'start', surface, ...place } = options;
  const sides = typeof pad === 'number' ? ([pad, pad, pad, pad] as const) : pad;
  return piece({ flow, gap, pad: sides, across, along, surface, place, pieces });
}

/** Pieces beside each other. Groups place their pieces and leave no node behind. */
export const row = (options: GroupOptions, ...pieces: Piece[]): Piece =>
  group('row', { across: 'center', ...options }, pieces);

/** Pieces below each other. */
export const col = (options: GroupOptions, ...pieces: Piece[]): Piece => group('column', options, pieces);

/** Pieces upon each other. */
export const pile = (options: GroupOptions, ...pieces: Piece[]): Piece => group('free', options, pieces);

/** Pieces that replace each other on one spot. */
export const alt = (options: GroupOptions, ...pieces: Piece[]): Piece => ({
  ...pile({ across: 'center', ...options }, ...pieces),
  alternatives: true,
});

/** Empty room. */
export const space = (w: number, h = w): Piece => piece({ place: { w, h } });

type Flow = 'free' | 'row' | 'column';
type BoxOptions = Options & GroupOptions & { flow?: Flow };

/** Screens fill empty boxes with items, whose names need to know what they lie on. */
const groundOf = (pieces: readonly Piece[]) => (pieces.length === 0 ? itemInk : undefined);

/** A container of the screen. Its pieces are placed like those of a group. */
export function box(member: string, options: BoxOptions, ...pieces: Piece[]): Piece {
  const { gap, pad, across, along, surface, flow = 'free', ...rest } = options;
  const made = control('Box', member, rest, {}, [0, 0]);
  const { place: _, control: __, ...layout } = group(flow, { gap, pad, across, along, surface }, pieces);
  return { ...made, ...layout, natural: undefined, ink: groundOf(pieces) };
}

type LineOptions = Options & {
  gap?: number;
  across?: 'top' | 'middle' | 'bottom' | 'left' | 'center' | 'right';
};

function line(type: 'HBox' | 'VBox', member: string, options: LineOptions, pieces: Piece[]): Piece {
  const { gap = 8, across = type === 'HBox' ? 'middle' : 'left', ...rest } = options;
  const made = control(type, member, rest, { space: gap, align: across }, [0, 0]);
  if (type === 'HBox' && rest.w === undefined) made.control!.ownSize = 'width';
  if (type === 'VBox' && rest.h === undefined) made.control!.ownSize = 'height';
  return {
    ...made,
    flow: type === 'HBox' ? 'row' : 'column',
    gap,
    across: across === 'middle' || across === 'center' ? 'center' : 'start',
    pieces: type === 'HBox' ? pieces.map(growing) : pieces,
    natural: undefined,
    ink: groundOf(pieces),
  };
}

/** Texts in a line are as wide as their words, unless they were given a width. */
const growing = (piece: Piece): Piece =>
  piece.control?.type === 'Label' && piece.place.w === undefined
    ? { ...piece, control: { ...piece.control, ownSize: 'both' } }
    : piece;

/** A container that lines its children up while the game runs, so that texts may grow. */
export const hbox = (member: string, options: LineOptions, ...pieces: Piece[]): Piece =>
  line('HBox', member, options, pieces);

export const vbox = (member: string, options: LineOptions, ...pieces: Piece[]): Piece =>
  line('VBox', member, options, pieces);

/** A card: its ground is a picture behind the pieces, and texts on it take its ink. */
export function card(ground: 'paper' | 'night' | 'well', options: GroupOptions, ...pieces: Piece[]): Piece {
  const { pad = 18, gap = 10, ...rest } = options;
  const inner = col({ pad, gap, across: 'stretch', grow: 1 }, ...pieces);
  return pile(
    { across: 'stretch', surface: ground === 'paper' ? 'paper' : 'night', ...rest },
    img('', ground),
    inner,
  );
}

/** A picture behind the pieces. */
export const on = (ground: SkinName, options: GroupOptions, ...pieces: Piece[]): Piece =>
  pile(
    { across: 'stretch', ...options },
    img('', ground),
    col({ across: 'center', pad: options.pad }, ...pieces),
  );

/** How far the name of an item reaches below its cell. */
const NAME_BELOW = 26;

export interface ListOptions extends Options {
  columns?: number;
  rows?: number;
  /** Gap between the cells, one number or across and down. */
  gap?: number | readonly [number, number];
  /** Lists scroll down unless told otherwise. */
  scroll?: 'down' | 'across' | 'none';
  /** Cells that do not fill the first row stand in its middle. */
  centred?: boolean;
  /** A tap chooses a cell. */
  select?: boolean;
  /** Size of the cells, where their layout has none of its own. */
  cell?: readonly [number, number];
  /** Shrinks the cells. */
  cellScale?: number;
}

/** A list of cells of a class with its own layout. */
export function list(member: string, cellClass: string, options: ListOptions = {}): Piece {
  const { columns, rows, gap = 10, scroll = 'down', centred, select, cell, cellScale = 1, ...rest } = options;
  const [spaceX, spaceY] = typeof gap === 'number' ? [gap, gap] : gap;
  const props: Record<string, Value> = { spaceX, spaceY };
  if (columns) props.repeatX = columns;
  if (rows) props.repeatY = rows;
  if (centred) props.centred = true;
  // Where the rows leave room for names, the last one needs it too.
  if (cellClass === 'ItemIcon' && scroll === 'down' && spaceY >= NAME_BELOW)
    props.hang = NAME_BELOW * cellScale;
  if (select) props.selectEnable = true;
  if (scroll === 'down') props.vScrollBarSkin = skinProps('vscroll').skin;
  if (scroll === 'across') props.hScrollBarSkin = skinProps('hscroll').skin;
  const made = control('List', member, rest, props, [0, 0]);
  const template = control(cellClass, '', { x: 0, y: 0 }, { renderType: 'render' }, cell ?? [0, 0]);
  template.control!.runtime = `runtime.${cellClass}`;
  if (cellClass === 'ItemIcon') template.ink = itemInk;
  if (cellScale !== 1) Object.assign(template.control!.props, { scaleX: cellScale, scaleY: cellScale });
  return { ...made, pieces: [template] };
}

/** An area that scrolls over its pieces. */
export function panel(
  member: string,
  options: BoxOptions & { scroll?: 'down' | 'across' | 'none' },
  ...pieces: Piece[]
): Piece {
  const { scroll = 'down', ...rest } = options;
  const made = box(member, { flow: 'column', ...rest }, ...pieces);
  made.control!.type = 'Panel';
  if (scroll === 'none') return made;
  const skin = scroll === 'down' ? 'vscroll' : 'hscroll';
  made.control!.props[`${scroll === 'down' ? 'v' : 'h'}ScrollBarSkin`] = skinProps(skin).skin;
  return made;
}

/** Puts pieces upon a picture so that they move with it. */
export const carrying = (picture: Piece, ...pieces: Piece[]): Piece => ({
  ...picture,
  place: { w: picture.natural?.[0], h: picture.natural?.[1], ...picture.place },
  across: 'center',
  pieces: [...picture.pieces, ...pieces],
});

/** A round button for something beside the matter: its sign, with a word under it. */
export const tool = (
  member: string,
  sign: `${string}/${string}`,
  word: string,
  options: Options = {},
): Piece =>
  carrying(
    img(member, 'skillSlot', { w: 72, h: 75, ...options, props: { mouseEnabled: true, ...options.props } }),
    img('', sign, { x: 16, y: 11, w: 40, h: 40 }),
    txt('', word, {
      x: -10,
      y: 50,
      w: 92,
      look: 'small',
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
    }),
  );

/** A picture of which only a round part shows, or the part that another shape leaves. */
export function cutOut(picture: Piece, shape: SkinName = 'maskRound'): Piece {
  const { w, h } = picture.place;
  return carrying(picture, img('', shape, { x: 0, y: 0, w, h, props: { renderType: 'mask' } }));
}

/** A button that looks like a tab, and like the chosen one while it is selected. */
export const tabButton = (member: string, label: string, options: ButtonOptions = {}): Piece =>
  btn(member, label, { skin: 'tab', h: 58, ...options, props: { ...TAB_WORDS, ...options.props } });

/** A row of tabs. */
export function tabs(
  member: string,
  labels: readonly string[],
  options: Options & { chosen?: number; gap?: number; width?: number } = {},
): Piece {
  const { chosen = 0, gap = 4, width = tabWidth(labels.length), ...rest } = options;
  const made = control(
    'Tab',
    member,
    rest,
    { selectedIndex: chosen, direction: 'horizontal', space: gap },
    [0, 0],
  );
  const pieces = labels.map((label, index) =>
    control(
      'Button',
      '',
      { name: `item${index}` },
      {
        ...skinProps('tab'),
        label,
        ...TAB_WORDS,
      },
      [width, 58],
    ),
  );
  return { ...made, flow: 'row', gap, pieces, natural: undefined };
}

/** Round choices in a line, each with its word. */
export function radios(
  member: string,
  labels: readonly string[],
  options: Options & { chosen?: number; gap?: number; width?: number | 'snug'; size?: number } = {},
): Piece {
  const { chosen = 0, gap = 8, width = 104, size = 20, ...rest } = options;
  const made = control('RadioGroup', member, rest, { selectedIndex: chosen, space: gap }, [0, 0]);
  const pieces = labels.map((label, index) =>
    control('Radio', '', { name: `item${index}` }, { ...skinProps('radio'), label, labelSize: size }, [
      width === 'snug' ? 50 + label.length * size : width,
      36,
    ]),
  );
  return { ...made, flow: 'row', gap, pieces, natural: undefined };
}

const tabWidth = (count: number): number => [170, 170, 170, 150, 140, 120][count] ?? 100;

/** Pages of which one shows. */
export function stack(member: string, options: Options & { chosen?: number }, ...pages: Piece[]): Piece {
  const { chosen = 0, ...rest } = options;
  const made = control('ViewStack', member, rest, { selectedIndex: chosen }, [0, 0]);
  for (const [index, page] of pages.entries()) page.control!.props.name = `item${index}`;
  return { ...made, flow: 'free', across: 'stretch', pieces: pages, alternatives: true, natural: undefined };
}
