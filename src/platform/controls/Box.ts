import { StageNode } from '../node/StageNode';
import type { Surface } from '../text/ink';

/** Holds other nodes and draws nothing itself. */
export class Box extends StageNode {
  /** What it lies on, for those who fill it. */
  surface: Surface | '' = '';
}
