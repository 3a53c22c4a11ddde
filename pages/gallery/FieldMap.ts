/*
 * Lets a tile map serve as the battle map of a fight. `open` loads the map by its id and then
 * makes the container for the roles, so `addChild` may be called only after `done` has run. The
 * sizes are passed on from the tile map under the names that the battle asks for.
 */
import type { StageNode } from '../../src/platform/node/StageNode';
import { TileMap } from '../../src/platform/map/TileMap';
import { Direction } from '../../src/defs/enums/world';
import type { BattleMap, BornPoint } from '../../src/battle/world/battlefield';

/** A field whose roles live in a window of the page. */
export class FieldMap extends TileMap implements BattleMap {
  curPtIndex = 0;
  private roles: StageNode | undefined;

  constructor(readonly id: number) {
    super();
  }

  open(done: () => void): void {
    this.load(`map/${this.id}.json`, () => {
      this.roles = this.container(this.object('obj', 'root')!);
      done();
    });
  }

  get width(): number {
    return this.mapWidth;
  }
  get height(): number {
    return this.mapHeight;
  }
  get viewPortWidth(): number {
    return this.viewWidth;
  }
  get viewPortHeight(): number {
    return this.viewHeight;
  }

  getCurBornPoint(): BornPoint {
    // The map must hold an object for the current index, `pt_0` at first.
    const { x, y } = this.object('obj', `pt_${this.curPtIndex}`)!;
    return { x, y, aspect: Direction.down };
  }

  shake(): void {}

  addChild(node: StageNode): void {
    this.roles!.add(node);
  }
}
