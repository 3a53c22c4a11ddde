/*
 * Runs the world boss fight, in which the teams of many other players have to be shown or hidden
 * cheaply. Entering needs the connection across servers; without it the player is sent back to the
 * field. After the entry or a revival the heroes get their ways, and on entry the attack begins at
 * once. Other teams are built in one go while hidden, as still leaders, and one by one through
 * showNext when they are to be seen in full.
 */
import { Game } from '../../core/app/Game';
import { BattleEvent, BattleType, BossBattleType } from '../../defs/enums/battle';
import { EType } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import type { BattleNews, PlayerRecord } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import { worldBossId } from '../../model/boss/world/fight';
import type { BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { MapView } from '../MapView';
import { kinds } from '../world/kinds';
import { findWays } from '../world/path/findWays';
import { World } from '../world/World';
import { CrowdBattle } from './CrowdBattle';
import { rolesOf } from './roles';

const HURT_LOOP = 3500;
/** Hidden teams come back one after another, so that no frame has to build them all. */
const BETWEEN_TEAMS = 100;
const STILL_LEADER = { isLeaderOnly: true, hasAngel: false, hasPet: false, noPlay: true };

/** The world boss, whom a crowd from all servers fights in the city. */
export class CSWorldBoss extends CrowdBattle {
  override readonly kind = kinds.worldBoss;
  protected override needSort = false;
  /**
   * A configured value of 0 also falls back to HURT_LOOP.
   */
  protected override readonly hurtLoopTime = Game.instance.config.bossHurtLoop || HURT_LOOP;

  constructor() {
    super(BattleType.boss, BossBattleType.csWorldBoss);
  }

  override start(params: BattleParams): void {
    if (BattleMgr.isCSBattleConnected) return super.start(params);
    Game.instance.error(getLang(Lang.crossServerDown));
    this.returnToField();
  }

  protected override get expected(): readonly number[] {
    return [worldBossId()];
  }

  /** The map may be the city's still, with all that stood on it. */
  protected override onMapLoaded(): void {
    // The clearing comes before the base class goes on, so that nothing it puts on the map is
    // swept away.
    World.instance.clearMap(false);
    MapView.instance!.removeAllChild();
    super.onMapLoaded();
  }

  override on_syncEnter(news: BattleNews['syncEnter']): void {
    super.on_syncEnter(news);
    this.giveWays();
    this.attackBoss();
  }

  override on_syncRevive(news: BattleNews['syncRevive']): void {
    super.on_syncRevive(news);
    this.giveWays();
  }

  /**
   * Goes over the heroes that stand in the world at this moment. Heroes created later have no way
   * yet, which is why it is called again after the entry, after a revival and after each step of
   * showNext.
   */
  private giveWays(): void {
    for (const hero of World.instance.findEntitiesByType(EType.hero)) findWays(this.mapId, hero);
  }

  protected override createOthers(players: readonly PlayerRecord[]): void {
    for (const player of players) this.createSingleOther(player, this.needHide ? STILL_LEADER : {});
  }

  protected override bringBack(players: readonly PlayerRecord[]): void {
    // A chain from an earlier change of needHide may still be waiting. It is dropped, or two
    // chains would run side by side.
    this.notAfter(this.showNext);
    // The chain carries ids instead of records, so that each step works with the player's state at
    // that time.
    if (this.needHide) this.createOthers(players);
    else this.showNext(players.map(({ id }) => id));
  }

  /** Skips one who has left meanwhile, or has come back by himself. */
  private showNext([id, ...later]: readonly number[]): void {
    // With an empty list the id is undefined, no player is found and the chain ends here.
    // Otherwise the first team comes at once and the next 100 ms later, so the last of 30 comes
    // after 2.9 seconds.
    const player = this.userListObj.get(id);
    if (player && rolesOf(id).length === 0) this.createOthers([player]);
    this.giveWays();
    if (later.length > 0) this.after(BETWEEN_TEAMS, this.showNext, later);
  }

  /**
   * One event serves both rankings; the list that this message does not bring is sent empty.
   */
  override on_userRank(ulist: BattleNews['userRank']): void {
    BattleMgr.emit(BattleEvent.evt_world_rank_info, { ulist, glist: [] });
  }

  override on_guildRankAll(glist: BattleNews['guildRankAll']): void {
    BattleMgr.emit(BattleEvent.evt_world_rank_info, { ulist: [], glist });
  }
}
