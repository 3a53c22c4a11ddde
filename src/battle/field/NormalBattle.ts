/*
 * Keeps the fight on the field going from wave to wave. Each round picks up the old loot, asks the
 * server for a wave, enters its map and sets out one monster for each loot. When the last enemy is
 * gone, the round starts anew; when the own team is gone, the battle is over and the way leads
 * back to the field. The loot list links the steps: the answer fills it, the map's monsters are
 * made from it, and picking it up empties it.
 */
import { random } from '../../platform/clock/random';
import type { Point } from '../../platform/node/geometry';
import { OWN } from '../../defs/consts/world';
import { BattleEvent, BattleState, BattleType } from '../../defs/enums/battle';
import { EGroup, WorldEvent } from '../../defs/enums/world';
import { cmdID } from '../../defs/models/copyEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_monster, t_copy_randMonsters } from '../../defs/tables/columns';
import { platform } from '../../core/bridge/platform';
import type { Answer } from '../../core/model/answers';
import { doCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { FIRST_STAGE } from '../../rules/copies';
import { REVIVE_WAIT } from '../../rules/revival';
import { SECOND } from '../../rules/time/serverDays';
import type { Wave } from '../../model/copy/waves';
import { Battle, type BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { type Look, lookOfBoss, looksOfNextStage } from '../looks';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import { kinds } from '../world/kinds';
import { findWays } from '../world/path/findWays';
import { World } from '../world/World';

/** Monsters stand this far around their born point. */
const SPREAD = 100;

/** The server may refuse a wave, or have nothing to fight; the game goes on nevertheless. */
const PAUSE = 3000;

const FUNNEL = 3;

/** The battle that never ends: the heroes fight through the waves of a stage, each with its loot. */
export class NormalBattle extends Battle {
  readonly kind = kinds.field;
  constructor() {
    super(BattleType.normal, 0);
    this.listen(WorldEvent.evt_empty_enemy, this.onEmptyEnemy);
    this.listen(WorldEvent.evt_empty_self, this.onEmptySelf);
    this.listen(WorldEvent.evt_role_die, this.onRoleDie);
  }

  override start(params: BattleParams): void {
    super.start(params);
    this.state = BattleState.fighting;
    BattleMgr.emit(BattleEvent.evt_battle_start);
    platform.trace(FUNNEL, 2);
    this.goNext();
    World.instance.enableAI(true);
  }

  /** How new players fare on the first stage. */
  private traceFirst(step: number): void {
    if (this.copyId === FIRST_STAGE) platform.trace(FUNNEL, step);
  }

  /**
   * The old loot must be picked up before the next wave is asked for, since the answer overwrites
   * the list.
   */
  goNext(): void {
    this.pickLoots();
    platform.trace(FUNNEL, 3);
    this.askWave();
  }

  private askWave(): void {
    this.ask(cmdID.getAndInitNextLoot);
  }

  /** The loot of a wave belongs to the player, whether or not he has beaten it. */
  pickLoots(): void {
    // Nothing is sent before the first wave or when the loot has already been picked up.
    if (this.loots.length === 0) return;
    this.traceFirst(7);
    const keys = this.loots.map(([key]) => key);
    // Emptied before the command goes out, so a second call, such as an abort right after a won
    // wave, does not send the same keys again.
    this.loots = [];
    doCmd(cmdID.pickLoot, keys);
  }

  on_cmd_fight_getAndInitNextLoot(answer: Answer<Wave>): void {
    if (answer.errorId !== undefined || !answer.info) {
      // Asks again without going through goNext, since the loot is already picked up. It repeats
      // every 3 seconds until a wave comes.
      this.after(PAUSE, this.askWave);
      return;
    }
    this.useCopy(answer.info);
    // The copy and its loot must be in place before the map is entered, as onMapLoaded makes the
    // monsters from both.
    this.loots = answer.loots;
    this.traceFirst(4);
    this.enterMap();
  }

  protected override get extras(): readonly Look[] {
    return [...lookOfBoss(this.copyInfo!), ...looksOfNextStage(this.copyId)];
  }

  protected override opensAt(map: MapView): Readonly<Point> {
    return map.getCurBornPoint();
  }

  protected override onMapLoaded(): void {
    // The team lives on from wave to wave and is created only when nobody of it is in the world.
    if (World.instance.findEntityByGroup(OWN)) World.instance.checkMyTeam();
    else this.createRoles();
    this.createMonsters();
    findWays(this.mapId, World.instance.getMainRole());
    // With no enemy on the map none can die and end the wave, so the next one is fetched after the
    // pause.
    if (!World.instance.findEntityByGroup(EGroup.enemy)) this.after(PAUSE, this.goNext);
    this.traceFirst(5);
  }

  private createRoles(): void {
    const map = MapView.instance!;
    const place = map.getCurBornPoint();
    // Moves on to the next born point, so that the monsters made right after a new team do not
    // stand on top of it.
    map.curPtIndex++;
    World.instance.createMyTeam(place);
  }

  /** One monster for each loot. */
  private createMonsters(): void {
    const map = MapView.instance!;
    const { x, y, aspect } = map.getCurBornPoint();
    map.curPtIndex++;
    const ids = this.copyInfo?.[t_copy_randMonsters] ?? [];
    for (const [i, loot] of this.loots.entries()) {
      // The ids are used in turn when there are more loots than ids: five loots with three ids
      // take places 0, 1, 2, 0, 1.
      const row = getItemById(cfg_t_monster, ids[i % ids.length]);
      // A loot without a monster is not lost; it stays in the list and is picked up with the
      // others.
      if (!row) continue;
      const place = { x: x + random.whole(-SPREAD, SPREAD), y: y + random.whole(-SPREAD, SPREAD) };
      const monster = World.instance.createMonster(row, place, { loot, aspect, fadesIn: true });
      World.instance.createNameView(monster, CNameRender.other);
      findWays(this.mapId, monster);
    }
  }

  // ---- what the world tells

  private onEmptyEnemy(): void {
    this.traceFirst(6);
    doCmd(cmdID.updateWinningStreak);
    // This does not stop the battle: without abort, end goes on to the next wave.
    this.end(false);
  }

  private onEmptySelf(): void {
    BattleMgr.emit(BattleEvent.evt_battle_over);
    // Who looks at something else, perhaps to grow stronger, is left in peace.
    if (Scene.isRootView && Scene.isNoDialog) this.mourn(this.returnToField);
    else this.after(REVIVE_WAIT.alone * SECOND, this.returnToField);
  }

  private onRoleDie(): void {
    this.traceFirst(60);
  }

  /**
   * Only an abort really ends this battle. A won wave leaves the state at fighting and goes on; an
   * abort sets the state and still picks up the loot of the wave that was running.
   */
  override end(abort: boolean): void {
    if (!abort) {
      this.goNext();
      return;
    }
    this.state = BattleState.abort;
    this.pickLoots();
  }
}
