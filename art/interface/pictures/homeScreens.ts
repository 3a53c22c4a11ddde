import type { Pose } from '../../figure/pose';
import { type Family, fromTable } from '../family';
import { crescent, star } from '../ornaments';
import { circle, clipped, group, radial, rect, shaded, slope, stop, text } from '../svg';
import { framed } from './cards';
import { person, staged } from './staging';

/** Where its middle is, and how many signs of other programs it has room for. */
interface Screen {
  x: number;
  y: number;
  columns: number;
  rows: number;
  step: string;
}

const phone = { x: 318, y: 119, columns: 3, rows: 4 };

const SCREENS: Record<string, Screen> = {
  ios: { ...phone, step: '点分享，再点添加到主屏幕' },
  android: { ...phone, step: '点菜单，再点添加到主屏幕' },
  pc: { x: 304, y: 112, columns: 5, rows: 3, step: '收藏本页，随时回来' },
};

const CELL = 44;
const SIGN = 30;
const RIM = 8;

const light = () =>
  circle(0, 0, 92, radial([stop(0, '#ffe7ae', 0.9), stop(0.5, '#ffb45a', 0.5), stop(1, '#ff9a4d', 0)]));

/** The game, larger than the others. */
const game = (size: number) =>
  rect(-size / 2, -size / 2, size, size, size * 0.25, '#1b0e2c') +
  rect(-size / 2 + 2, -size / 2 + 2, size - 4, size - 4, size * 0.25 - 2, shaded(['#8a7ae0', '#2c2260'])) +
  crescent(-2, 0, size * 0.32, shaded(['#fffbe6', '#ffc04d'])) +
  star(size * 0.17, 0, size * 0.13, '#fff3cf');

function screen({ x, y, columns, rows }: Screen): string {
  const [width, height] = [columns * CELL + 12, rows * CELL + 12];
  const [left, top] = [-width / 2, -height / 2];
  const signs = Array.from({ length: columns * rows }, (_, i) =>
    rect(
      left + 6 + (i % columns) * CELL + (CELL - SIGN) / 2,
      top + 6 + Math.floor(i / columns) * CELL + (CELL - SIGN) / 2,
      SIGN,
      SIGN,
      8,
      '#c9c0ee',
      'opacity=".28"',
    ),
  );
  const body = (grow: number, fill: string) =>
    rect(left - grow, top - grow, width + 2 * grow, height + 2 * grow, 12 + grow, fill);
  return group(
    x,
    y,
    1,
    body(RIM + 2.5, '#1b0e2c') +
      body(RIM, shaded(['#fff0c2', '#e0a04a', '#8a5320'])) +
      body(2, '#1b0e2c') +
      body(0, shaded(['#4d409a', '#1f1748'])) +
      signs.join('') +
      clipped(`<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="12"/>`, light()) +
      game(88),
  );
}

const WAVING: Partial<Pose> = { rightHand: [-0.5, 0.04, 0.2], leftHand: [0.54, 0, 0.16], headRoll: 4 };
const MAID = 803;
const WORDS = 56;

/** How the game is put where the player finds it again: the maid shows it to him. */
const lesson = (shown: Screen, width: number, height: number): string =>
  framed(
    width,
    height,
    staged(
      width,
      height,
      ['azure', ['meadow', shown.x, 'crescent'], person(MAID, 96, 1, { turn: 16, pose: WAVING })],
      '',
      WORDS - 8,
    ) +
      screen(shown) +
      rect(
        0,
        height - WORDS,
        width,
        WORDS,
        0,
        slope(
          [stop(0, '#0d0820', 0), stop(0.4, '#0d0820', 0.6), stop(1, '#0d0820', 0.75)],
          0,
          height - WORDS,
          0,
          height,
        ),
      ) +
      text(width / 2, height - WORDS / 2 - 2, shown.step, {
        size: 22,
        align: 'middle',
        outline: '#17103f',
        outlineWidth: 5,
      }),
  );

export const HOME_SCREENS: Family = {
  ...fromTable('ui_channel/shortcut_*.png', [460, 290], SCREENS, lesson),
  slow: true,
};
