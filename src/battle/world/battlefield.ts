import type { Point } from '../../platform/node/geometry';
import type { StageNode } from '../../platform/node/StageNode';
import { BattleType, BossBattleType, FakeBattleType, PveBattleType } from '../../defs/enums/battle';
import type { Direction } from '../../defs/enums/world';
import { battle } from '../../rules/battle';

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

/** What stands in columns at both sides of the screen, in pixels. */
export interface Columns {
  readonly left: number;
  readonly right: number;
}

const BUTTONS: Columns = { left: 84, right: 84 };
/** In a duel one only watches. */
const DUEL: Columns = { left: 8, right: 8 };
const PANELS: Columns = { left: 168, right: 146 };
/** Whom one may attack stands below the fight. */
const WAR: Columns = { left: 168, right: 30 };

/** Which battle runs on which map. The battle management writes it, the rules of the world read it. */
class Battlefield {
  map: BattleMap | undefined = undefined;
  type: BattleType = BattleType.normal;
  subType = 0;
  /** Number of the current stage of the normal copy. */
  curNormalCopy = 0;

  private runs(type: BattleType, subType?: number): boolean {
    return this.type === type && (subType === undefined || this.subType === subType);
  }

  get isNormalBattle(): boolean {
    return this.runs(BattleType.normal);
  }
  get isNormalCopy(): boolean {
    return this.runs(BattleType.pve, PveBattleType.normal);
  }
  get isAbyssBattle(): boolean {
    return this.runs(BattleType.pve, PveBattleType.abyss);
  }
  /** Its boss has no bar at the top. */
  get isExperienceTrial(): boolean {
    return this.runs(BattleType.pve, PveBattleType.state);
  }
  /** All heroes guard a goddess, who leads them. */
  get isGoldTrial(): boolean {
    return this.runs(BattleType.pve, PveBattleType.hell);
  }
  get isPvp(): boolean {
    return this.runs(BattleType.pvp);
  }
  get isFakeBattle(): boolean {
    return this.runs(BattleType.fake);
  }
  get isFakeTeam(): boolean {
    return this.runs(BattleType.fake, FakeBattleType.team);
  }
  /** The first field boss, whom the player takes from a rival. */
  get isGuidedFieldBoss(): boolean {
    return this.runs(BattleType.fake, FakeBattleType.zhongLi);
  }
  get isBossBattle(): boolean {
    return this.runs(BattleType.boss);
  }
  get isCSWorldBoss(): boolean {
    return this.runs(BattleType.boss, BossBattleType.csWorldBoss);
  }
  get isCSGuildBoss(): boolean {
    return this.runs(BattleType.boss, BossBattleType.csGuildBoss);
  }
  get isCity(): boolean {
    return this.runs(BattleType.city);
  }
  /** Where guilds fight each other. */
  get isWarOfGuilds(): boolean {
    return this.isCSGuildBoss || this.runs(BattleType.boss, BossBattleType.guildBattle);
  }
  /** Where one may attack every other player. */
  get isFreeForAll(): boolean {
    return this.isHJBossBattle || this.isDevilBattle;
  }
  get hasPanels(): boolean {
    return this.isBossBattle || this.isFakeBattle;
  }
  /** Monsters come by the dozen, and nobody has a row or a side of his own. */
  get hasWaves(): boolean {
    return !this.hasPanels && !this.isPvp;
  }
  get columns(): Columns {
    if (this.runs(BattleType.boss, BossBattleType.guildBattle)) return WAR;
    if (this.isPvp) return DUEL;
    return this.hasPanels ? PANELS : BUTTONS;
  }
  /** Whom one may attack stands in a row above the bottom menu, where the archers of a fight would be. */
  get hasTargetsBelow(): boolean {
    return this.isWarOfGuilds || this.isFreeForAll || this.isCooperateBattle;
  }
  get isHJBossBattle(): boolean {
    return this.runs(BattleType.boss, BossBattleType.huanjingBoss);
  }
  get isDevilBattle(): boolean {
    return this.runs(BattleType.boss, BossBattleType.devilBoss);
  }
  get isCooperateBattle(): boolean {
    return this.runs(BattleType.boss, BossBattleType.cooperate);
  }
}

export const battlefield = new Battlefield();
battle.running = battlefield;
