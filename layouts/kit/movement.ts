import type { LayoutAnimation } from '../../src/platform/layout/LayoutNode';

type Moved = LayoutAnimation['nodes'][number];

export interface Movement extends Omit<LayoutAnimation, 'nodes'> {
  nodes: (Omit<Moved, 'target'> & { target: string })[];
}

type Point = readonly [frame: number, value: number];

/** What moves: keys of a node with their values on the way. */
type Keys = Readonly<Record<string, readonly Point[]>>;

/**
 * A movement, which a screen plays by its name. Its nodes are known by their member, or else by their place in
 * drawing order: 2 is the first one of the layout.
 */
export const movement = (nodes: Readonly<Record<string, Keys>>, frameRate = 30, id: 1 | 2 = 1): Movement => ({
  name: `ani${id}`,
  id,
  frameRate,
  action: 0,
  nodes: Object.entries(nodes).map(([target, keys]) => ({
    target,
    keyframes: Object.fromEntries(
      Object.entries(keys).map(([key, points]) => [
        key,
        points.map(([index, value]) => ({ index, value, key, tween: true })),
      ]),
    ),
  })),
});

/** The same scale across and down. */
export const scaling = (...points: Point[]): Keys => ({ scaleX: points, scaleY: points });
