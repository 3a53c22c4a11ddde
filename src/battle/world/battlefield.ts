import type { Point } from '../../platform/node/geometry';
import type { StageNode } from '../../platform/node/StageNode';
import type { Direction } from '../../defs/enums/world';
import { type FightKind, kinds } from './kinds';

export interface BornPoint extends Point {
  aspect?: Direction | undefined;
}

/** The map as the battle world uses it. Positions on it are map pixels. */
export interface BattleMap {
  /** Key of the walk grids. */
  readonly id: number;
  readonly width: number;
  readonly height: number;
  readonly viewPortWidth: number;
  readonly viewPortHeight: number;
  /** What taps subtract from their stage position. */
  readonly viewPortX: number;
  readonly viewPortY: number;
  readonly scale: number;
  /** Begins anew after the last born point. */
  curPtIndex: number;
  getCurBornPoint(): BornPoint;
  moveViewPort(x: number, y: number): void;
  shake(times: number): void;
  /** Puts a node among the roles, where it scrolls with the map, or with `nolink` fixed above the map. */
  addChild(node: StageNode, nolink?: boolean): void;
}

/** Which battle runs on which map. The battle management writes it, the rules of the world read it. */
class Battlefield {
  map: BattleMap | undefined = undefined;
  kind: FightKind = kinds.field;
  /** The service's number of this kind of boss. */
  subType = 0;
  /** Number of the current stage of the normal copy. */
  curNormalCopy = 0;
}

export const battlefield = new Battlefield();
