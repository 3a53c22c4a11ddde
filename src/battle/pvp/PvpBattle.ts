/*
 * Carries a duel from the request to the way out. start asks the server for the rivals, the answer
 * stores them and begins the fight, and onMapLoaded places both teams. When the world reports that
 * one side is empty, decide sets the result and end reports it. The answer to that report opens
 * the result dialog, whose callback leads away through leave. Subclasses replace the commands and
 * the way out and keep the rest.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import type { Answer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent, BattleState, BattleType, PvpBattleType } from '../../defs/enums/battle';
import { WorldEvent } from '../../defs/enums/world';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import type { FightReport } from '../../model/arena/duels';
import type { Challenge } from '../../model/fieldPk/fights';
import type { HeroEntity } from '../../model/hero/record/HeroEntity';
import { random } from '../../platform/clock/random';
import { showBossComing } from '../../widgets/banner/banners';
import { Battle, type BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { playTranslateEffect } from '../field/arrival';
import { type Look, lookOfHero } from '../looks';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import { kinds } from '../world/kinds';
import { SAnimRender } from '../world/render/SAnimRender';
import { World } from '../world/World';

/** Where teams meet. */
export const ARENA_MAP = 13;
const RIVALS_POINT = 2;
const SCATTER = 20;

/** A fight against the heroes of another player, decided here: in the field, for the ranks, or as a spar. */
export class PvpBattle extends Battle {
  readonly kind = kinds.duel;
  private rivals: readonly HeroEntity[] = [];

  constructor(type: BattleType = BattleType.pvp, subType: number = PvpBattleType.outSide) {
    super(type, subType);
    this.mapId = ARENA_MAP;
    // An empty enemy side means victory and an empty own side defeat. Both go through decide,
    // which checks the state first.
    this.listen(WorldEvent.evt_empty_enemy, () => this.decide(true));
    this.listen(WorldEvent.evt_empty_self, () => this.decide(false));
  }

  override start(params: BattleParams): void {
    super.start(params);
    this.awaitStart();
    this.startCmd(params);
  }

  protected startCmd(params: BattleParams): void {
    this.ask(cmdID.start, params as BattleParams & Challenge);
  }

  on_cmd_pkOut_start(heroes: Answer<HeroEntity[]>): void {
    if (heroes.errorId !== undefined) {
      this.returnToField();
      return;
    }
    // The rivals are stored before beginFight because cast and onMapLoaded read them. Until then
    // the list is empty and cast names only what the base class gives.
    this.rivals = heroes;
    this.beginFight();
    BattleMgr.emit(BattleEvent.evt_battle_start);
  }

  protected override get cast(): readonly Look[] {
    return [...super.cast, ...this.rivals.map(lookOfHero)];
  }

  /**
   * The first rival becomes the leader and stands exactly on the born point; the others follow him
   * and are shifted by up to 20 on each axis. Only followers draw random numbers, x before y, so
   * with a given seed a change in this order changes their places.
   */
  protected override onMapLoaded(): void {
    const world = World.instance;
    const map = MapView.instance!;
    const team = world.createMyTeam(map.getPlayerPoint());
    playTranslateEffect(false, team);
    map.curPtIndex = RIVALS_POINT;
    const { x, y } = map.getCurBornPoint();
    let leader: Entity | undefined;
    for (const hero of this.rivals) {
      const position = leader
        ? { x: x + random.whole(-SCATTER, SCATTER), y: y + random.whole(-SCATTER, SCATTER) }
        : { x, y };
      const role = world.createRole(hero, { isOwn: false, position, leader });
      world.createNameView(role, leader ? CNameRender.other : CNameRender.main);
      // Needs the player's team to exist already, since each rival is turned towards its first
      // member.
      SAnimRender.glanceAt(role, team[0]);
      leader ??= role;
    }
    showBossComing(true);
  }

  private decide(isWin: boolean): void {
    // The world may report an empty side while no fight is running, for instance before the rivals
    // are placed. Such reports must not settle the result.
    if (this.state !== BattleState.fighting) return;
    this.result.isWin = isWin;
    this.end(false);
  }

  override end(abort: boolean): void {
    if (!this.finish(abort)) return;
    // Aborting turns a victory into a defeat, while a defeat stays one: true with abort gives
    // false, false gives false either way. The corrected value is stored too, as the dialog reads
    // it later.
    const isWin = (this.result.isWin &&= !abort);
    this.endCmd({ isWin, fightData: { [dsConsts.FightData.isWin]: isWin } });
  }

  protected endCmd(report: FightReport): void {
    this.ask(cmdID.end, report);
  }

  on_cmd_pkOut_end(fightResult: Answer<PlainRecord>): void {
    if (fightResult.errorId !== undefined) {
      this.returnToField();
      return;
    }
    BattleMgr.emit(BattleEvent.evt_battle_over, fightResult);
    const fn = (): void => {
      // The dialog may call back after this battle has been destroyed, and then it must not move
      // the player out of whatever has followed.
      if (!this.destroyed) this.leave();
    };
    Scene.loadDialog(screens.PvpWinOrFail.url, false, {
      isWin: this.result.isWin,
      fightResult,
      battleType: this.subType,
      fn,
    });
  }

  /** Where the result leads. The city brings its own music. */
  protected leave(): void {
    if (this.subType === PvpBattleType.qiecuo) BattleMgr.enterCity();
    else this.returnToField();
    if (this.subType === PvpBattleType.pk) Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.PKMain);
  }
}
