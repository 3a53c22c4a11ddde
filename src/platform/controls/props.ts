/*
 * Says which properties a layout may set on each control and what kind of value each takes, and
 * checks values against those kinds. Small tables are spread into larger ones, and PROPS joins the
 * results under the control names. The tables are checked as PropTable but keep their literal
 * kinds, so PropValue can turn a kind into a type at compile time while fitsKind judges the value
 * at run time. A key listed here must be readable and writable on its control, which props.test.ts
 * tries for each entry.
 */
import { readColour } from '../text/colour';

/**
 * The kinds of values that layouts give: a plain kind or the words to choose from. A caption is a text that
 * is translated; a picture is a path; a list has its parts separated by commas.
 */
export type PropKind =
  'number' | 'boolean' | 'text' | 'caption' | 'picture' | 'colour' | 'colours' | 'insets' | readonly string[];

export type PropTable = Readonly<Record<string, PropKind>>;

/** What a property of this kind may hold. */
export type PropValue<K extends PropKind> = K extends readonly (infer Word)[]
  ? Word
  : K extends 'number'
    ? number
    : K extends 'boolean'
      ? boolean
      : string;

/**
 * Part of the table of every control, directly or through another group, so a key added here must
 * exist on all of them.
 */
const node = {
  name: 'text',
  x: 'number',
  y: 'number',
  width: 'number',
  height: 'number',
  left: 'number',
  right: 'number',
  top: 'number',
  bottom: 'number',
  centerX: 'number',
  centerY: 'number',
  anchorX: 'number',
  anchorY: 'number',
  pivotX: 'number',
  pivotY: 'number',
  scale: 'number',
  scaleX: 'number',
  scaleY: 'number',
  skewX: 'number',
  skewY: 'number',
  rotation: 'number',
  alpha: 'number',
  zOrder: 'number',
  blendMode: ['', 'lighter'],
  visible: 'boolean',
  gray: 'boolean',
  disabled: 'boolean',
  mouseEnabled: 'boolean',
  mouseThrough: 'boolean',
  layoutEnabled: 'boolean',
} as const satisfies PropTable;

/**
 * Box, writing and screen share these words; one added here is allowed for all three.
 */
const ground = ['paper', 'facts', 'night'] as const;

const box = { ...node, surface: ground } as const satisfies PropTable;

/**
 * Here align places children beside the line, with the words of CrossAlign in rows.ts except the
 * empty one; in the writing and label tables the same key takes only left, center and right.
 */
const line = {
  ...box,
  space: 'number',
  align: ['none', 'left', 'top', 'center', 'middle', 'right', 'bottom'],
} as const satisfies PropTable;

/**
 * What Label, TextInput and HTMLDivElement have in common. The content is left to each, as it is
 * "text" for the first two and "innerHTML" for the last.
 */
const writing = {
  ...node,
  color: 'colour',
  fontSize: 'number',
  bold: 'boolean',
  align: ['left', 'center', 'right'],
  valign: ['top', 'middle', 'bottom'],
  leading: 'number',
  stroke: 'number',
  strokeColor: 'colour',
  wordWrap: 'boolean',
  surface: ground,
} as const satisfies PropTable;

const label = {
  ...writing,
  text: 'caption',
  font: 'text',
  italic: 'boolean',
  underline: 'boolean',
  underlineColor: 'colour',
  struck: 'boolean',
  glossy: 'boolean',
  padding: 'insets',
  overflow: ['visible', 'hidden', 'scroll'],
} as const satisfies PropTable;

/**
 * CheckBox and Radio use this table too, so a key added for Button must also work on them.
 */
const button = {
  ...node,
  skin: 'picture',
  sizeGrid: 'insets',
  stateNum: 'number',
  label: 'caption',
  labelColors: 'colours',
  labelSize: 'number',
  labelBold: 'boolean',
  labelStroke: 'number',
  labelStrokeColor: 'colour',
  strokeColors: 'colours',
  labelPadding: 'insets',
  labelAlign: ['left', 'center', 'right'],
  selected: 'boolean',
} as const satisfies PropTable;

/**
 * Built on the line table, so tabs and radio groups also take space, align and surface.
 */
const choice = {
  ...line,
  selectedIndex: 'number',
  direction: ['horizontal', 'vertical'],
} as const satisfies PropTable;

/**
 * Shared by Panel and List.
 */
const area = {
  ...node,
  vScrollBarSkin: 'picture',
  keepsHeight: 'boolean',
  hScrollBarSkin: 'picture',
  elasticEnabled: 'boolean',
} as const satisfies PropTable;

const screen = {
  ...node,
  autoDestroyAtClosed: 'boolean',
  surface: ground,
} as const satisfies PropTable;

/** The properties that a layout may set, by the control's name in layouts. */
export const PROPS = {
  View: screen,
  Scene: screen,
  Dialog: {
    ...screen,
    isModal: 'boolean',
    veilAlpha: 'number',
    isShowEffect: 'boolean',
    isPopupCenter: 'boolean',
    isSnug: 'boolean',
    group: 'text',
  },
  Box: box,
  HBox: line,
  VBox: line,
  Image: { ...node, skin: 'picture', sizeGrid: 'insets' },
  Sprite: { ...node, texture: 'picture' },
  Label: label,
  TextInput: {
    ...label,
    skin: 'picture',
    sizeGrid: 'insets',
    prompt: 'caption',
    promptColor: 'colour',
    multiline: 'boolean',
    masked: 'boolean',
  },
  HTMLDivElement: { ...writing, innerHTML: 'caption' },
  Button: button,
  CheckBox: button,
  Radio: button,
  Tab: choice,
  RadioGroup: choice,
  ViewStack: { ...node, selectedIndex: 'number' },
  ProgressBar: { ...node, skin: 'picture', sizeGrid: 'insets', value: 'number' },
  Panel: area,
  List: {
    ...area,
    repeatX: 'number',
    repeatY: 'number',
    spaceX: 'number',
    spaceY: 'number',
    selectEnable: 'boolean',
    centred: 'boolean',
    hang: 'number',
    selectedIndex: 'number',
  },
  Animation: {
    ...node,
    source: 'text',
    autoPlay: 'boolean',
    interval: 'number',
    index: 'number',
    wrapMode: 'number',
  },
} as const satisfies Record<string, PropTable>;

/** Keys of every node that say how it is built; controls never get them. */
export const BUILD_KEYS: ReadonlySet<string> = new Set([
  'var',
  'runtime',
  'renderType',
  'presetID',
  'isPresetRoot',
  'cacheAs',
  'cacheAsBitmap',
]);

/**
 * Follows the keys of PROPS, so a new control needs only its entry there.
 */
export type ControlName = keyof typeof PROPS;

const isColour = (value: unknown): boolean => typeof value === 'string' && readColour(value) !== undefined;

/** Whether a value from a layout file is one of this kind. */
export function fitsKind(kind: PropKind, value: unknown): boolean {
  // The cast only satisfies the compiler: a value that is no string equals none of the words and
  // is refused.
  if (typeof kind !== 'string') return kind.includes(value as string);
  switch (kind) {
    case 'number':
      // Unlike the global isFinite this converts nothing, so "12" is refused as well as NaN and
      // Infinity.
      return Number.isFinite(value);
    case 'boolean':
      return typeof value === 'boolean';
    case 'colour':
      return isColour(value);
    case 'colours':
      // An empty part counts as a part: "#ffffff," splits into a colour and an empty string, and
      // is refused.
      return typeof value === 'string' && value.split(',').every(isColour);
    case 'insets':
      // One to four parts with commas between and no spaces, each with an optional minus:
      // "3,0,4,10" and "5" fit, "1,2,x,4" and a fifth part do not.
      return typeof value === 'string' && /^-?[\d.]+(,-?[\d.]+){0,3}$/.test(value);
    default:
      // Text, caption and picture take any string, also an empty one; whether a picture exists is
      // not looked at.
      return typeof value === 'string';
  }
}
