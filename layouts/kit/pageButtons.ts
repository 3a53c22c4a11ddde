import { chosenFrame } from './chosenFrame';
import { btn, type Options } from './controls';
import { box } from './groups';
import type { Piece } from './Piece';

/** Buttons that open the pages of an activity, each with the light that marks the open one. */
export function pageButtons(
  member: string,
  buttons: readonly (readonly [member: string, label: string])[],
  options: Options & { width?: number } = {},
): Piece {
  const { width = 144, ...rest } = options;
  const step = width + 8;
  const w = buttons.length * step - 8;
  return box(
    member,
    { x: Math.round((640 - w) / 2), y: 312, w, h: 62, ...rest },
    ...buttons.flatMap(([button, label], place) => [
      btn(button, label, { role: 'small', x: place * step, y: 0, w: width }),
      chosenFrame(`m_img_Border${place}`, width + 6, 66, {
        x: place * step - 3,
        y: -3,
        ...(place === 0 && { sample: true }),
      }),
    ]),
  );
}
