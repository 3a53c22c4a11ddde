import { btn, img, type Options, type TextOptions, txt } from './controls';
import { type GroupOptions, pile, col } from './groups';
import type { Base, LayoutSource } from './layout';
import type { Movement } from './movement';
import type { Piece, Surface, Value } from './Piece';

interface ScreenOptions extends GroupOptions {
  root?: Record<string, Value>;
  /** Pictures that must be there before it shows. */
  preloads?: string[];
  animations?: Movement[];
}

function make(
  name: string,
  base: Base,
  surface: Surface,
  { root = {}, preloads = [], animations }: ScreenOptions,
  body: Piece,
): LayoutSource {
  return { name, base, surface, body, root, preloads, animations };
}

/** The title in a dialog's ribbon, which is as light as paper. */
export const title = (member: string, words = '', options: TextOptions = {}): Piece =>
  txt(member, words, {
    look: 'dialogTitle',
    surface: 'paper',
    text: 'center',
    x: 120,
    right: 120,
    y: -18,
    h: 56,
    ...options,
  });

export const close = (options: Options = {}): Piece =>
  btn('', '', { name: 'close', skin: 'close', right: -14, y: -18, ...options });

/**
 * A dialog in the common frame, 580 wide: its pieces stand below each other, between the ribbon and the lower
 * edge. `title` and `close` take their own places.
 */
export function dialog(name: string, options: ScreenOptions, ...pieces: Piece[]): LayoutSource {
  const { w = 580, h, pad = [62, 24, 32, 24], gap = 14, across = 'center', ...rest } = options;
  const body = pile(
    { w, h, across: 'stretch' },
    img('', 'dialog'),
    img('', 'ribbon', { x: 100, right: 100, y: -28, h: 74 }),
    col({ pad, gap, across, ...rest }, ...pieces),
  );
  const root = { ...(pieces.some(scrolls) && { isSnug: true }), ...options.root };
  return make(name, 'Dialog', 'night', { ...options, root }, body);
}

/** Whether there are rows in it that may be fewer than there is room for. */
const scrolls = ({ control, pieces }: Piece): boolean =>
  control?.props.vScrollBarSkin !== undefined || pieces.some(scrolls);

/** A dialog without the common frame. */
export const bareDialog = (name: string, options: ScreenOptions, ...pieces: Piece[]): LayoutSource =>
  make(
    name,
    'Dialog',
    options.surface ?? 'night',
    options,
    pile({ across: 'stretch', ...options }, ...pieces),
  );

const SCREEN = { w: 640, h: 1136 };
/** Where the bottom menu begins. */
const MENU = 1052;
/** What closes pages whose content ends half-way. */
const LAND = {
  woods: { picture: 'ui_bg/woods.png', h: 220 },
  castle: { picture: 'ui_bg/horizon.png', h: 400 },
} as const;

/** Behind the menu only its foot grows. */
function land(kind: keyof typeof LAND, foot: number, member = ''): Piece {
  const { picture, h } = LAND[kind];
  return img(member, picture, {
    x: 0,
    y: foot - h,
    w: 640,
    h: SCREEN.h - foot + h,
    hidden: member !== '',
    props: { sizeGrid: `${h - 8},0,4,0` },
  });
}

export interface PageOptions extends ScreenOptions {
  /** False where the bottom menu is hidden. */
  menu?: boolean;
  /** The picture behind everything, by its name in "ui_bg". */
  ground?: string;
  /** The member that holds that picture, where the screen chooses it. */
  groundMember?: string;
  /**
   * Its content ends far above its foot, where the castle has room then. Where that depends on how much there is to
   * show, this is the member that the screen shows with `welcomeBy`.
   */
  endsEarly?: true | 'm_img_Castle';
}

/**
 * A full screen between the title bar and the bottom menu. The ground reaches above the screen's design
 * height, for tall phones.
 */
export function page(name: string, options: PageOptions, ...pieces: Piece[]): LayoutSource {
  const {
    pad = [96, 16, options.menu === false ? 16 : 100, 16],
    gap = 12,
    across = 'center',
    ...rest
  } = options;
  const { menu: _, ground = 'bg_forge', groundMember = '', endsEarly, ...group } = rest;
  const foot = options.menu === false ? SCREEN.h : MENU;
  const body = pile(
    { ...SCREEN, across: 'stretch' },
    img(groundMember, `ui_bg/${ground}.jpg`, {
      x: 0,
      y: -250,
      w: 640,
      h: 1386,
      props: { mouseEnabled: true },
    }),
    ...(endsEarly === true ? [] : [land('woods', foot)]),
    ...(endsEarly ? [land('castle', foot, endsEarly === true ? '' : endsEarly)] : []),
    col({ pad, gap, across, ...group }, ...pieces),
  );
  return make(name, 'View', 'night', options, body);
}

/** One page of a hub: it fills the room below the hub's tabs. */
export const subPage = (name: string, options: ScreenOptions, ...pieces: Piece[]): LayoutSource =>
  make(
    name,
    'View',
    options.surface ?? 'night',
    options,
    col({ w: 640, gap: 12, across: 'center', ...options }, ...pieces),
  );

/** A list row on paper. */
export function rowCell(name: string, options: ScreenOptions, ...pieces: Piece[]): LayoutSource {
  const { w = 560, h = 130, pad = [12, 16, 14, 16], gap = 14, ...rest } = options;
  const body = pile({ w, h, across: 'stretch', surface: 'paper' }, img('', 'paper'), {
    ...col({ pad, gap, across: 'center', ...rest }, ...pieces),
    flow: 'row',
  });
  return make(name, 'View', 'paper', options, body);
}

/** A view that draws no ground of its own: cells, overlays, small views made by code. */
export const view = (name: string, options: ScreenOptions, ...pieces: Piece[]): LayoutSource =>
  make(name, 'View', options.surface ?? 'picture', options, pile({ ...options }, ...pieces));

/** The ground of the game, which other screens open upon. */
export const scene = (name: string, ...pieces: Piece[]): LayoutSource =>
  make(name, 'Scene', 'picture', {}, pile({ ...SCREEN }, ...pieces));
