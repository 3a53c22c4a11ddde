/** One cell of a walk grid, with what the last search that touched it found out. */
export class NodePoint {
  /** Estimated length of the whole way: `g` so far and at least `h` to go. */
  f = 0;
  g = 0;
  h = 0;
  parent: NodePoint | undefined = undefined;
  walkable = true;
  /** Behind scenery: roles are drawn partly transparent here. */
  alphable = false;
  costMultiplier = 1;
  /** Rings of cells to the nearest open one; -1 until somebody asks. */
  buriedDepth = -1;
  /** Squared distance to the cell that it was last measured against. */
  distance = 0;

  constructor(
    readonly x: number,
    readonly y: number,
  ) {}

  getDistanceTo(node: NodePoint): number {
    const x = this.x - node.x;
    const y = this.y - node.y;
    this.distance = x * x + y * y;
    return this.distance;
  }
}
