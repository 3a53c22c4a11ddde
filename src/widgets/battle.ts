import type { StageNode } from '../platform/node/StageNode';

/** What widgets want of the battles, which put themselves here. */
export interface BattleDoor {
  /** Puts a node on the map of the fight, among the roles. */
  addToMap(node: StageNode): void;
  /** Whether roles and monsters act by themselves. */
  enableAI(enabled: boolean): void;
  startBattle(kind: number, subKind: number, params: object): void;
}

export const battle: BattleDoor = {
  addToMap() {},
  enableAI() {},
  startBattle() {},
};
