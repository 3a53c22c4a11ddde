import { barFill, type BarKind, barTrack, input, moneyPlate, scrollThumb, scrollTrack } from './bars';
import {
  backMark,
  button,
  type ButtonKind,
  type ButtonState,
  checkBox,
  chosenTab,
  crossMark,
  mark,
  minusMark,
  plusMark,
  radio,
  redDot,
  roundButton,
  type RoundKind,
  tab,
} from './buttons';
import type { SkinName } from './skins';
import { costStrip, dialog, frame, night, paper, plate, seal, shade, titleRibbon, well } from './surfaces';
import { group, text } from './svg';

/** Draws one state of a skin into its size. */
export type DrawSkin = (width: number, height: number, state: number) => string;

const STATES: ButtonState[] = ['up', 'over', 'down'];

const plain =
  (kind: ButtonKind): DrawSkin =>
  (width, height, state) =>
    button(width, height, kind, STATES[state]);

const marked =
  (sign: string): DrawSkin =>
  (width, height, state) =>
    button(width, height, 'secondary', STATES[state]) +
    group(width / 2, height / 2 - (state === 2 ? 0 : 3), 1, sign);

const round =
  (kind: RoundKind, sign = ''): DrawSkin =>
  (size, _, state) =>
    roundButton(size, sign, kind, STATES[state]);

const tabs: DrawSkin = (width, height, state) =>
  state === 2 ? chosenTab(width, height) : tab(width, height, state ? 'over' : 'up');

const far = (way: number) =>
  [-9, 3].map((x) => mark(`M${x * way} -8 l${8 * way} 8 l${-8 * way} 8`, '#1d1440', '#fff', 5, 4)).join('');

const fill =
  (kind: BarKind): DrawSkin =>
  (width, height) =>
    barFill(width, height, kind);

export const CONTROLS: Record<SkinName, DrawSkin> = {
  buttonEmber: plain('primary'),
  buttonViolet: plain('secondary'),
  buttonRose: plain('danger'),
  buttonGrey: plain('disabled'),
  buttonStart: plain('primary'),
  smallEmber: plain('primary'),
  smallViolet: plain('secondary'),
  smallRose: plain('danger'),
  smallGrey: plain('disabled'),
  miniEmber: plain('primary'),
  miniViolet: plain('secondary'),

  stepLess: marked(minusMark(9)),
  stepMore: marked(plusMark(9)),
  stepLeast: marked(far(-1)),
  stepMost: marked(far(1)),

  back: round('night', backMark()),
  help: round('night', text(0, 0, '?', { size: 32, align: 'middle', outline: '#2a1445', outlineWidth: 5 })),
  close: round('rose', crossMark(9.5)),
  plus: round('brass', plusMark(7.5)),
  roundTool: round('night'),

  tab: tabs,
  tabSide: tabs,
  check: (size, _, state) => checkBox(size, state === 2 ? 'on' : STATES[state]),
  radio: (_width, _height, state) => radio(state === 2 ? 'on' : STATES[state]),
  input: (width, height) => input(width, height, '#8277c9'),
  inputFocus: (width, height) => input(width, height, '#ffb566'),

  vscroll: scrollTrack,
  vscrollBar: scrollThumb,
  hscroll: scrollTrack,
  hscrollBar: scrollThumb,
  progressExp: barTrack,
  progressExpBar: fill('experience'),
  progressLife: barTrack,
  progressLifeBar: fill('health'),
  progressFoe: barTrack,
  progressFoeBar: fill('foe'),
  progressTask: barTrack,
  progressTaskBar: fill('task'),
  progressBoss: barTrack,
  progressBossBar: fill('foe'),

  paper: (width, height) => paper(width, height),
  night: (width, height) => night(width, height),
  well: (width, height) => well(width, height),
  shade: (width, height) => shade(width, height, 14, 0.62),
  dialog,
  messageBox: (width, height) => group(0, 30, 1, frame(width, height - 30)) + seal(width / 2, 33),
  ribbon: titleRibbon,
  plate: (width, height) => plate(width, height),
  money: moneyPlate,
  cost: (width, height) => costStrip(width, height, 124),
  redDot,
};
