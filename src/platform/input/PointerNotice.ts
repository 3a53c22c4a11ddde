import type { StageNode } from '../node/StageNode';

export type PointerKind = 'press' | 'move' | 'release' | 'releaseOutside' | 'click';

/** One pointer event on its way from the target out to the stage. */
export interface PointerNotice {
  readonly kind: PointerKind;
  /** The innermost node that takes clicks. */
  readonly target: StageNode;
  /** The node whose listeners run now. */
  current: StageNode;
  /** Screen point from the screen's top left corner, in design pixels. */
  readonly x: number;
  readonly y: number;
  /** When the finger did it. Only to be compared with the times of other notices. */
  readonly at: number;
  /** Stops the event on its way outwards. */
  stop(): void;
  readonly stopped: boolean;
}
