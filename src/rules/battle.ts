import type { Point, Rectangle } from '../platform/node/geometry';
import type { StageNode } from '../platform/node/StageNode';
import type { BattleType } from '../defs/enums/battle';

/** What a monster drops: the key under which the server knows it, and items with their counts. */
export type Loot = readonly [uid: string, items: readonly (readonly [itemId: number, count: number])[]];

/** What models and widgets may ask or order of the fight. The battle room provides the implementation. */
export interface BattleDoor {
  /** Which fight runs: the endless one of the field, the boss of a stage, a duel, or none of these. */
  running: {
    readonly isNormalBattle: boolean;
    readonly isNormalCopy: boolean;
    readonly isPvpBattle: boolean;
  };
  /** Puts a node on the map of the fight, among the roles. */
  addToMap(node: StageNode): void;
  /** Whether a name, a bar, a face or a sign of the fight shows in a part of the stage. */
  showsIn(part: Rectangle): boolean;
  /** Whether the face of somebody who fights shows there. */
  hasFaceIn(part: Rectangle): boolean;
  /** How far down the screen what stands at the top of the fight reaches. */
  headerEnd(): number;
  /** Where on the stage the feet of the player's leader are drawn, while he is in a fight. */
  leaderFeet(): Point | undefined;
  /** Whether roles and monsters act by themselves. */
  enableAI(enabled: boolean): void;
  startBattle(type: BattleType, subType: number, params: object): void;
}

export const battle: BattleDoor = {
  running: { isNormalBattle: true, isNormalCopy: false, isPvpBattle: false },
  addToMap() {},
  showsIn: () => false,
  hasFaceIn: () => false,
  headerEnd: () => 120,
  leaderFeet: () => undefined,
  enableAI() {},
  startBattle() {},
};
