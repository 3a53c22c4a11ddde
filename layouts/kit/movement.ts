import type { LayoutAnimation } from '../../src/platform/layout/LayoutNode';

type Point = readonly [frame: number, value: number];

/** What moves: keys of a node with their values on the way. */
type Keys = Readonly<Record<string, readonly Point[]>>;

/**
 * A movement, which a screen plays by its name. Its nodes are known by their place in drawing order: 2 is the
 * first one of the layout.
 */
export const movement = (
  nodes: Readonly<Record<number, Keys>>,
  frameRate = 30,
  id: 1 | 2 = 1,
): LayoutAnimation => ({
  name: `ani${id}`,
  id,
  frameRate,
  action: 0,
  nodes: Object.entries(nodes).map(([target, keys]) => ({
    target: Number(target),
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
