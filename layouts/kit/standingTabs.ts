/*
 * Lets `tabs` build the control and its buttons, then returns copies changed to stand in a column.
 */
import type { Options } from './controls';
import { tabs } from './groups';
import type { Piece } from './Piece';
import { skinProps } from './theme';

/** Tabs below each other at the left edge; their labels may have two lines. */
export function standingTabs(
  member: string,
  labels: readonly string[],
  options: Options & { width?: number; height?: number; gap?: number; size?: number } = {},
): Piece {
  // `height` and `size` are taken out here because they are applied only to the finished buttons;
  // `width` goes to `tabs` as well.
  const { width = 112, height = 58, gap = 8, size = 20, ...rest } = options;
  const made = tabs(member, labels, { width, gap, ...rest });
  // Relies on `tabs` giving a control; its props are spread first, so that the vertical direction
  // wins.
  const control = made.control!;
  return {
    ...made,
    flow: 'column',
    control: { ...control, props: { ...control.props, direction: 'vertical' } },
    pieces: made.pieces.map((one) => ({
      ...one,
      natural: [width, height],
      control: {
        ...one.control!,
        props: { ...one.control!.props, ...skinProps('tabSide'), labelSize: size },
      },
    })),
  };
}
