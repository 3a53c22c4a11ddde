import { SKINS, type SkinName } from '../../art/interface/skins';
import type { Surface, Value } from './Piece';

interface TextLook {
  size: number;
  /** Ink on each surface. */
  night: string;
  paper: string;
  /** Outline where the text stands on a picture; on the other surfaces only with `always`. */
  stroke?: number;
  always?: boolean;
}

const OUTLINE = '#1a0f30';

/** Every text has one of these looks; screens change only colours that carry a meaning. */
const LOOKS = {
  screenTitle: { size: 32, night: '#ffe9b8', paper: '#3b2a1e', stroke: 6, always: true },
  dialogTitle: { size: 30, night: '#ffffff', paper: '#3b2a1e', stroke: 6 },
  head: { size: 26, night: '#ffffff', paper: '#3b2a1e', stroke: 5 },
  subHead: { size: 24, night: '#ffffff', paper: '#3b2a1e', stroke: 5 },
  body: { size: 22, night: '#e9e6fb', paper: '#5c411f', stroke: 5 },
  note: { size: 20, night: '#cdc7f2', paper: '#705a3f', stroke: 4 },
  small: { size: 18, night: '#cdc7f2', paper: '#705a3f', stroke: 4 },
  least: { size: 16, night: '#cdc7f2', paper: '#705a3f', stroke: 4 },
  value: { size: 22, night: '#ffd476', paper: '#80520d', stroke: 5 },
  good: { size: 22, night: '#a6ee8a', paper: '#33680e', stroke: 5 },
  bad: { size: 22, night: '#ff8f96', paper: '#bd0000', stroke: 5 },
  gold: { size: 24, night: '#ffd476', paper: '#8a4a12', stroke: 5 },
} as const satisfies Record<string, TextLook>;

export type TextLookName = keyof typeof LOOKS;

export function textInk(name: TextLookName, surface: Surface): Record<string, Value> {
  const look: TextLook = LOOKS[name];
  const props: Record<string, Value> = {
    fontSize: look.size,
    bold: true,
    color: surface === 'paper' ? look.paper : look.night,
  };
  if (look.stroke && (look.always || surface === 'picture')) {
    props.stroke = look.stroke;
    props.strokeColor = OUTLINE;
  }
  // Colours that screens write are made readable there. Behind a text on a picture lies its own dark outline.
  props.surface = surface === 'paper' ? surface : 'night';
  return props;
}

export const textSize = (name: TextLookName): number => LOOKS[name].size;

interface ButtonRole {
  skin: SkinName;
  size: readonly [number, number];
  text: number;
  /** Ink of the caption and its outline. */
  ink: string;
  edge: string;
}

const EMBER = { ink: '#fffaf0', edge: '#84290c' };
const VIOLET = { ink: '#ffffff', edge: '#2c2161' };
const ROSE = { ink: '#fffaf5', edge: '#821735' };

/** What a button is for decides how it looks: one ember button a screen. */
export const BUTTONS = {
  main: { skin: 'buttonEmber', size: [200, 73], text: 28, ...EMBER },
  wide: { skin: 'buttonEmber', size: [332, 73], text: 32, ...EMBER },
  start: { skin: 'buttonStart', size: [300, 84], text: 34, ...EMBER },
  second: { skin: 'buttonViolet', size: [200, 73], text: 28, ...VIOLET },
  choice: { skin: 'buttonChoice', size: [200, 73], text: 28, ...VIOLET, ink: '#ffffff,#ffffff,#ffe9ae' },
  danger: { skin: 'buttonRose', size: [200, 73], text: 28, ...ROSE },
  go: { skin: 'smallEmber', size: [134, 62], text: 24, ...EMBER },
  small: { skin: 'smallViolet', size: [134, 62], text: 24, ...VIOLET },
  smallDanger: { skin: 'smallRose', size: [134, 62], text: 24, ...ROSE },
  miniGo: { skin: 'miniEmber', size: [110, 52], text: 20, ...EMBER },
  mini: { skin: 'miniViolet', size: [110, 52], text: 20, ...VIOLET },
} as const satisfies Record<string, ButtonRole>;

export type ButtonName = keyof typeof BUTTONS;

/** The words on tabs; those on the chosen one are dark. */
export const TAB_WORDS = {
  labelSize: 22,
  labelBold: true,
  labelColors: '#e3def9,#ffffff,#4a2a10',
  labelStroke: 0,
} as const;

/** The layout keys of a skin of the theme. */
export function skinProps(name: SkinName): Record<string, Value> {
  const { skin, sizeGrid, stateNum } = SKINS[name] as { skin: string; sizeGrid?: string; stateNum?: number };
  return { skin, ...(sizeGrid && { sizeGrid }), ...(stateNum && { stateNum }) };
}
