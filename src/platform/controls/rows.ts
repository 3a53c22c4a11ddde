/*
 * Places children along a row or column and measures the room they need beside it. Both functions
 * skip the same children and use scaled sizes, so the result of widest can serve as the room for
 * lineUp.
 */
import type { StageNode } from '../node/StageNode';

export type CrossAlign = '' | 'none' | 'left' | 'top' | 'center' | 'middle' | 'right' | 'bottom';

/**
 * Part of the free room that goes before the child; '' and 'none' have no entry, which leaves that
 * coordinate alone.
 */
const SHARES: Partial<Record<CrossAlign, number>> = {
  left: 0,
  top: 0,
  center: 0.5,
  middle: 0.5,
  right: 1,
  bottom: 1,
};

/**
 * The parent's mask is no content and takes no place.
 */
const isInLine = (child: StageNode): boolean => child.layoutEnabled && child.parent?.mask !== child;

/** Lines up children one behind the other, also invisible ones. */
export function lineUp(
  children: readonly StageNode[],
  across: boolean,
  space: number,
  align: CrossAlign,
  room: number,
): void {
  const share = SHARES[align];
  let at = 0;
  for (const child of children) {
    if (!isInLine(child)) continue;
    const scaleX = Math.abs(child.scaleX);
    const scaleY = Math.abs(child.scaleY);
    const width = child.width * scaleX;
    const height = child.height * scaleY;
    // A child 20 high, centred in a row with room 40, gets (40 - 20) * 0.5 = 10.
    const beside = share === undefined ? undefined : (room - (across ? height : width)) * share;
    if (across) {
      child.moveTo(
        at + child.pivotX * scaleX,
        beside === undefined ? child.y : beside + child.pivotY * scaleY,
      );
      at += width + space;
    } else {
      child.moveTo(
        beside === undefined ? child.x : beside + child.pivotX * scaleX,
        at + child.pivotY * scaleY,
      );
      at += height + space;
    }
  }
}

/** The room that aligned children need beside the line. */
export function widest(children: readonly StageNode[], across: boolean): number {
  let most = 0;
  for (const child of children) {
    if (!isInLine(child)) continue;
    most = Math.max(
      most,
      across ? child.height * Math.abs(child.scaleY) : child.width * Math.abs(child.scaleX),
    );
  }
  return most;
}
