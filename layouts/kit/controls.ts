import { SKINS, type SkinName } from '../../art/interface/skins';
import { type Control, type Piece, piece, type Place, type Surface, type Value } from './Piece';
import { BUTTONS, type ButtonName, skinProps, textInk, type TextLookName, textSize } from './theme';

type Props = Record<string, Value>;

export interface Options extends Place {
  /** Layout keys that no option covers. */
  props?: Props;
  /** The node's name, which clicks are called after. */
  name?: string;
  /** Hidden until the screen shows it. */
  hidden?: boolean;
  /** What previews show in place of the screen's data. */
  sample?: Value;
}

/** A node of any kind. `member` is "" for controls that the screen does not hold. */
export function control(
  type: string,
  member: string,
  options: Options,
  props: Props,
  natural: readonly [number, number],
): Piece {
  const { props: more, name, hidden, sample, ...place } = options;
  const made: Control = { type, props: { ...props } };
  if (member) made.member = member;
  if (name) made.props.name = name;
  if (hidden) made.props.visible = false;
  if (sample !== undefined) made.sample = sample;
  Object.assign(made.props, more);
  return piece({ control: made, place, natural });
}

export interface TextOptions extends Options {
  look?: TextLookName;
  size?: number;
  colour?: string;
  /** Where the text stands in its room. */
  text?: 'left' | 'center' | 'right';
  wrap?: boolean;
  lines?: number;
  /** Bitmap font. */
  font?: string;
  /** The ground behind the text, where it is another one than around it. */
  surface?: Surface;
}

const LINE = 1.35;

/** Full-width characters are as wide as the font size, others about half of that. */
function widthOf(text: string, size: number): number {
  let width = 0;
  for (const char of text) width += char.charCodeAt(0) > 0xff ? size : size * 0.56;
  return Math.ceil(width + 4);
}

/** A text. It is as wide as its words, its sample or its room. */
export function txt(member: string, words = '', options: TextOptions = {}): Piece {
  const {
    look = 'body',
    size = textSize(look),
    colour,
    text,
    wrap,
    lines = 1,
    font,
    surface,
    ...rest
  } = options;
  const shown = String(rest.sample ?? words).split('\n');
  const natural = [
    Math.max(...shown.map((line) => widthOf(line, size))),
    Math.round(size * LINE * Math.max(lines, shown.length)),
  ] as const;
  const props: Props = { valign: 'middle' };
  if (words) props.text = words;
  if (text && text !== 'left') props.align = text;
  if (wrap) props.wordWrap = true;
  if (wrap || natural[1] > size * LINE + 1) props.leading = Math.round(size * 0.35);
  if (font) props.font = font;
  const made = control('Label', member, rest, props, natural);
  // A long text pushes its lower edge down unless it has a place of its own.
  if (wrap && rest.h === undefined && lines === 1 && !rest.grow) made.control!.ownSize = 'height';
  made.surface = surface;
  made.ink = (surface) => {
    const { color, ...ink } = textInk(look, surface);
    // Bitmap fonts have their own colours, which another one would stain.
    const own = colour ?? (font ? undefined : color);
    return { ...ink, ...(options.size && { fontSize: options.size }), ...(own && { color: own }) };
  };
  return made;
}

/** Rich text, written by the screen as markup. */
export function rich(member: string, options: TextOptions = {}): Piece {
  const {
    look = 'body',
    size = textSize(look),
    colour,
    text,
    lines = 1,
    wrap: _,
    font: __,
    surface,
    ...rest
  } = options;
  const natural = [200, Math.round(size * LINE * lines)] as const;
  const made = control(
    'HTMLDivElement',
    member,
    rest,
    { leading: Math.round(size * 0.3), ...(text && text !== 'left' && { align: text }) },
    natural,
  );
  made.control!.runtime = 'platform.RichText';
  // Like other texts, it grows downwards unless it has a place of its own.
  if (rest.h === undefined && options.lines === undefined && !rest.grow) made.control!.ownSize = 'height';
  made.surface = surface;
  made.ink = (surface) => ({
    ...textInk(look, surface),
    ...(options.size && { fontSize: options.size }),
    ...(colour && { color: colour }),
  });
  return made;
}

/** A picture of the theme by its short name, or any picture by its path. */
export function img(
  member: string,
  picture: SkinName | `${string}/${string}` | '' = '',
  options: Options = {},
): Piece {
  const known = picture in SKINS ? (picture as SkinName) : undefined;
  const props = known ? skinProps(known) : picture ? { skin: picture } : {};
  return control('Image', member, options, props, known ? SKINS[known].size : [0, 0]);
}

/** Lies below everything else in its box, wherever it is listed. */
export const behind = (light: Piece): Piece => ({
  ...light,
  control: { ...light.control!, props: { ...light.control!.props, zOrder: -1 } },
});

/** A picture or box that gives way a little under a finger. */
export function springy(pressed: Piece): Piece {
  const control = pressed.control!;
  const props = { anchorX: 0.5, anchorY: 0.5, ...control.props };
  const runtime = control.type === 'Box' ? 'runtime.BoxScaleEffect' : 'runtime.ImgScaleEffect';
  return { ...pressed, control: { ...control, props, runtime } };
}

/**
 * A picture that the screen scales to a size once it knows which one it is. `own` is the size of the usual
 * pictures there: 80 for items, 40 for money.
 */
export function scaled(member: string, size: number, options: Options & { own?: number } = {}): Piece {
  const { own = 80, ...rest } = options;
  const scale = Math.round((size / own) * 100) / 100;
  const made = control('Image', member, rest, { scaleX: scale, scaleY: scale }, [size, size]);
  made.control!.ownSize = 'both';
  return made;
}

/** The small picture of a currency. */
export const coin = (
  member: string,
  kind: 'gold' | 'diamond' | 'horn' | 'score' | 'active' | 'achieve' = 'gold',
  options: Options = {},
): Piece => img(member, `ui_comm1/ico_${kind}.png`, { w: 32, h: 32, ...options });

/** An invisible place that takes taps, often around or beside the button of the same name. */
export const tapArea = (member: string, name: string, options: Options = {}): Piece =>
  control('Image', member, { ...options, name }, { mouseEnabled: true }, [0, 0]);

export interface ButtonOptions extends Options {
  role?: ButtonName;
  /** A skin of its own in place of the role's. */
  skin?: SkinName | `${string}/${string}`;
}

/** Stars stand at both ends of these; the caption shrinks to the room between them. */
const STARRED: ReadonlySet<ButtonName> = new Set(['main', 'wide']);

/** What a caption leaves free at both sides. Narrower buttons keep the little that is usual. */
function sideOf(role: ButtonName, width: number): number | undefined {
  if (STARRED.has(role)) return 36;
  return width >= 110 ? 16 : undefined;
}

/** A button. Unless stated, its name is the end of its member's name; "" gives it none. */
export function btn(member: string, label: string, options: ButtonOptions = {}): Piece {
  const { role = 'main', skin, name = member.replace(/^m_[a-z]+_/i, ''), ...rest } = options;
  const look = BUTTONS[role];
  const known = skin === undefined ? look.skin : skin in SKINS ? (skin as SkinName) : undefined;
  const props: Props = known ? skinProps(known) : { skin: skin!, stateNum: 1 };
  const side = skin === undefined && sideOf(role, options.w ?? look.size[0]);
  if (label) {
    Object.assign(props, {
      label,
      labelSize: look.text,
      labelBold: true,
      labelColors: look.ink,
      labelStroke: 5,
      labelStrokeColor: look.edge,
      ...(side && { labelPadding: `0,${side},0,${side}` }),
    });
  }
  return control('Button', member, { ...rest, name }, props, skin && known ? SKINS[known].size : look.size);
}

const CELL = 100;

/** The cell of an item; it is 100 wide unless scaled. */
export function item(member: string, options: Options & { scale?: number; surface?: Surface } = {}): Piece {
  const { scale = 1, surface, ...rest } = options;
  // Its scale makes the node smaller already, so only the room that it takes shrinks.
  const scaled: Props = scale === 1 ? {} : { width: CELL, height: CELL, scaleX: scale, scaleY: scale };
  const made = control('ItemIcon', member, rest, scaled, [CELL * scale, CELL * scale]);
  made.control!.runtime = 'runtime.ItemIcon';
  made.ink = itemInk;
  made.surface = surface;
  return made;
}

/** The name hangs below the cell, on whatever lies there. */
export const itemInk = (surface: Surface): Props => (surface === 'paper' ? { surface } : {});

/** A frame animation by the path of its atlas; a plain one does not know the effects' pivots. */
export function ani(
  member: string,
  source: string,
  options: Options & { plays?: boolean; light?: boolean; interval?: number; plain?: boolean } = {},
): Piece {
  const { plays = false, light = false, interval, plain, ...rest } = options;
  const props: Props = source ? { source } : {};
  if (plays) props.autoPlay = true;
  if (light) props.blendMode = 'lighter';
  if (interval) props.interval = interval;
  const made = control('Animation', member, rest, props, [0, 0]);
  if (!plain) made.control!.runtime = 'runtime.Animation';
  return made;
}

/** An effect around its place. */
export const effect = (member: string, source: string, options: Parameters<typeof ani>[2] = {}): Piece =>
  ani(member, source, { ...options, props: { anchorX: 0.5, anchorY: 0.5, ...options.props } });

export function bar(
  member: string,
  skin: Extract<SkinName, `progress${string}`>,
  options: Options & { value?: number } = {},
): Piece {
  const { value = 0.5, sample = value, ...rest } = options;
  return control(
    'ProgressBar',
    member,
    { ...rest, sample },
    { ...skinProps(skin), value: member ? 0 : value },
    SKINS[skin].size,
  );
}

/** Words beside a box, whatever its state. */
const PAPER_INK = '#5c411f,#5c411f,#5c411f';

export function check(member: string, label: string, options: Options & { on?: boolean } = {}): Piece {
  const { on, ...rest } = options;
  const props: Props = { ...skinProps('check'), label, labelSize: 20 };
  if (on) props.selected = true;
  const made = control('CheckBox', member, rest, props, [48 + widthOf(label, 20), 40]);
  made.ink = (surface): Props => (surface === 'paper' ? { labelColors: PAPER_INK } : {});
  return made;
}

export function input(member: string, options: Options & { hint?: string; lines?: number } = {}): Piece {
  const { hint, lines = 1, ...rest } = options;
  const props: Props = { ...skinProps('input'), fontSize: 22, color: '#ffffff', padding: '0,12,0,12' };
  if (hint) Object.assign(props, { prompt: hint, promptColor: '#a9a0e0' });
  if (lines > 1) props.multiline = true;
  return control('TextInput', member, rest, props, [260, lines * 48]);
}

/** A class of its own with its own layout. */
export function nested(
  member: string,
  name: string,
  options: Options & { size?: readonly [number, number] } = {},
): Piece {
  const { size = [0, 0], ...rest } = options;
  const made = control(name, member, rest, {}, size);
  made.control!.runtime = `runtime.${name}`;
  return made;
}
