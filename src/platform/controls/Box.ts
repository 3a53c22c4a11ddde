import { StageNode } from '../node/StageNode';

/** Holds other nodes and draws nothing itself. */
export class Box extends StageNode {}
