import type { Look } from '../../figure/looks';
import { standing } from '../../figure/portraits';
import type { Pose } from '../../figure/pose';
import { DENSITY } from '../../kind';
import { type Creature, creatureFrame, creatureOf } from '../../monsters';
import { dataUrl } from '../../output/png';
import { type Frame, visibleBox } from '../../toon/frame';
import { clamp } from '../../toon/math';
import { ellipse } from '../svg';

/** Figures are rendered at their final size; one pixel of the frame is one pixel of the picture. */
export const image = (frame: Frame, x: number, y: number) =>
  `<image x="${x}" y="${y}" width="${frame.width / DENSITY}" height="${frame.height / DENSITY}" href="${dataUrl(frame)}"/>`;

/** Wide and tall bodies are drawn at most this much larger than if they were seen whole. */
const CLOSEST = 1.4;

/**
 * A creature in a square. A portrait is filled by the shorter side of the body: wide ones lose their wings and
 * tall ones their feet, but nobody a part of his face.
 */
export function bodyOf(body: Creature, side: number, isPortrait = false): Frame {
  const draft = { width: 240, height: 240, pivotX: 120, pivotY: 200, scale: 60, pitch: 12 };
  const seen = visibleBox(creatureFrame(body, 'idle', 0, 4, draft));
  const whole = (side * 0.94) / Math.max(seen.width, seen.height);
  const filled = (side * 0.94) / Math.min(seen.width, seen.height);
  const zoom = isPortrait ? Math.min(filled, whole * CLOSEST) : whole;
  const top = Math.max(side * 0.05, (side - seen.height * zoom) * 0.55);
  return creatureFrame(body, 'idle', 0, 4, {
    width: side,
    height: side,
    pivotX: side / 2 - (seen.left + seen.width / 2 - draft.pivotX) * zoom,
    pivotY: top + (draft.pivotY - seen.top) * zoom,
    scale: draft.scale * zoom,
    pitch: draft.pitch,
    samples: 3,
    ink: 2.6,
    innerInk: 1.3,
  });
}

export interface Stance {
  /** Height of the head in design pixels. */
  unit: number;
  turn?: number;
  pose?: Partial<Pose>;
  mirrored?: boolean;
  /** Height above the shadow. */
  aloft?: number;
  stone?: boolean;
  /** Width of the picture, in which also weapons and hats stay. */
  room?: number;
}

/** Keeps light and shadow and takes the colours away. */
function carve(frame: Frame): Frame {
  const { pixels } = frame;
  for (let i = 0; i < pixels.length; i += 4) {
    const light = pixels[i] * 0.3 + pixels[i + 1] * 0.59 + pixels[i + 2] * 0.11;
    pixels[i] = 46 + light * 0.72;
    pixels[i + 1] = 44 + light * 0.72;
    pixels[i + 2] = 66 + light * 0.7;
  }
  return frame;
}

/** Cards lay their frame over the edges of the picture. */
const BORDER = 4;

/** A whole figure with its feet at x and y, on a soft shadow. */
export function figure(
  look: Look,
  x: number,
  y: number,
  { unit, turn = 16, pose, mirrored, aloft = 0, stone, room }: Stance,
): string {
  let drawn = standing(look, unit * DENSITY, { turn, pose });
  if (room) {
    const share = (room - 2 * BORDER) / (drawn.frame.width / DENSITY);
    if (share < 1) drawn = standing(look, unit * share * DENSITY, { turn, pose });
    const [left, right] = [drawn.pivotX, drawn.frame.width - drawn.pivotX].map((part) => part / DENSITY);
    x = clamp(x, BORDER + (mirrored ? right : left), room - BORDER - (mirrored ? left : right));
  }
  const { frame, pivotX, pivotY } = drawn;
  return (
    ellipse(x, y + 2, unit * 0.5, unit * 0.1, '#0d0628', 'opacity=".5"') +
    `<g transform="translate(${x} ${y - aloft})${mirrored ? ' scale(-1 1)' : ''}">${image(stone ? carve(frame) : frame, -pivotX / DENSITY, -pivotY / DENSITY)}</g>`
  );
}

/** Monsters, bosses and pets: the middle of their feet at x and y, as large as fits a square of this side. */
export function creature(id: number, x: number, y: number, side: number, flies = 0): string {
  const frame = bodyOf(creatureOf(id)!, side * DENSITY);
  const { top, width, height } = visibleBox(frame);
  return (
    ellipse(x, y - 1, (width / DENSITY) * 0.48, side * 0.05, '#0d0628', 'opacity=".5"') +
    image(frame, x - side / 2, y - flies - (top + height) / DENSITY)
  );
}
