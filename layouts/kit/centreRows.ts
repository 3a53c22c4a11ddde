import type { Layout, LayoutNode } from '../../src/platform/layout/LayoutNode';

/** The most that a list is wider than its rows for the sake of its scroll bar. */
const BAR_ROOM = 40;
/** Rows that stand further away from the middle do so on purpose. */
const NEARLY = 16;

const num = (value: unknown): number => (typeof value === 'number' ? value : 0);

/**
 * Lists are a little wider than their rows, for a scroll bar that shows only while they move. Where a list stands in
 * the middle of its screen, it moves aside so that the rows stand there.
 */
export function centreRows(layout: Layout, widthOf: (runtime: unknown) => number | undefined): void {
  const middle = num(layout.props.width) / 2;
  const visit = ({ type, props, child }: LayoutNode, left: number): void => {
    const x = num(props.x);
    const row = child?.[0]?.props;
    if (type === 'List' && row && props.vScrollBarSkin && num(props.repeatX) < 2) {
      const width = (widthOf(row.runtime) ?? num(row.width)) * num(row.scaleX ?? 1);
      const room = num(props.width) - width;
      const off = Math.round(middle - (left + x + width / 2));
      if (room > 0 && room <= BAR_ROOM && Math.abs(off) <= NEARLY) props.x = x + off;
    }
    for (const one of child ?? []) visit(one, left + x);
  };
  for (const one of layout.child ?? []) visit(one, 0);
}
