/*
 * Stands in for a battle map in tests, with fixed sizes, a bare root node and plain fields that
 * record what the fight asks of it.
 */
import { Direction } from '../../../defs/enums/world';
import { StageNode } from '../../../platform/node/StageNode';
import type { BattleMap, BornPoint } from '../battlefield';

/** A map without pictures, for fights that nobody watches. */
export class PlainMap implements BattleMap {
  readonly width = 1920;
  readonly height = 2560;
  readonly viewPortWidth = 640;
  readonly viewPortHeight = 1136;
  readonly root = new StageNode();
  viewPortX = 0;
  viewPortY = 0;
  scale = 1;
  curPtIndex = 0;
  shakes = 0;

  constructor(readonly id = 0) {}

  /**
   * The middle of the map: half of 1920 and half of 2560.
   */
  getCurBornPoint(): BornPoint {
    return { x: 960, y: 1280, aspect: Direction.down };
  }

  /**
   * Stored with the sign turned: a move to -300, -500 gives a view port at 300, 500.
   */
  moveViewPort(x: number, y: number): void {
    this.viewPortX = -x;
    this.viewPortY = -y;
  }

  shake(): void {
    this.shakes++;
  }

  addChild(node: StageNode): void {
    this.root.add(node);
  }
}
