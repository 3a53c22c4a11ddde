import { chosenFrame } from './chosenFrame';
import { behind, type Options } from './controls';
import { box, tabButton } from './groups';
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
      tabButton(button, label, { x: place * step, y: 2, w: width }),
      // The chosen one is brass, which covers its light.
      behind(
        chosenFrame(`m_img_Border${place}`, width - 8, 48, {
          x: place * step + 4,
          y: 5,
          ...(place === 0 && { sample: true }),
        }),
      ),
    ]),
  );
}
