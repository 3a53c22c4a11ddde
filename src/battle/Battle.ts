import { clock } from '../platform/clock/Clock';
import type { Callback } from '../platform/clock/Timers';
import { fetchLayout } from '../platform/layout/layoutFiles';
import type { Point } from '../platform/node/geometry';
import { dialogs } from '../platform/screen/dialogs';
import { scenes } from '../platform/screen/scenes';
import type { Screen } from '../platform/screen/Screen';
import { BattleState, BattleType } from '../defs/enums/battle';
import { CpType, EGroup, type WorldEvent } from '../defs/enums/world';
import type { Command } from '../defs/models/tables';
import type { Row } from '../defs/tables/access';
import { t_copy_displayID, t_copy_id } from '../defs/tables/columns';
import { Game } from '../core/app/Game';
import { Emitter } from '../core/base/Emitter';
import { newDate } from '../core/base/serverClock';
import type { Entity } from '../core/ecs/Entity';
import type { AnswerTarget } from '../core/model/answers';
import { clearCmd, doCmd } from '../core/model/commands';
import type { OneArg, ParamsOf } from '../core/model/inferred';
import { afterFrame, ANSWER_TIMEOUT } from '../core/net/timeouts';
import { Scene } from '../core/screen/Scene';
import type { Loot } from '../rules/battle';
import { REVIVE_WAIT } from '../rules/revival';
import { LootItem } from '../widgets/loot/LootItem';
import { BattleMgr } from './BattleMgr';
import { fetchLooks, keepLooks, loadLooks, type Look, looksOfCrowd, looksOfTeam } from './looks';
import { MapView } from './MapView';
import { battlefield } from './world/battlefield';
import { keepLiftFor } from './world/camera/liftFor';
import { SCenterCam } from './world/camera/SCenterCam';
import type { FightKind } from './world/kinds';
import { keepClearOf } from './world/render/room/panels';
import { RoleSprite } from './world/render/RoleSprite';
import { World } from './world/World';

/** Once the ground of a new map is there, the scene waits so many milliseconds for the pictures of its figures. */
const PATIENCE = 3000;
/** Once the scene has begun, the map stays covered so long at most, until those have come whom the scene is about. */
const LONG_PATIENCE = 10_000;
/** For pictures of anybody else it stays covered only so long, since the fight goes on behind the cover. */
const SHORT_PATIENCE = 1000;
/** Milliseconds between looks whether the cover of a new map has lifted. */
export const LOOK_EVERY = 50;

/** What a battle is started with. The manager adds the screens of its kind. */
export interface BattleParams {
  copyId?: number | undefined;
  manyNum?: number;
  name?: string;
  battle_url?: string;
  result_url?: string | undefined;
  revive_url?: string;
  /** The battle takes the place of the city. */
  isFromCity?: boolean;
  [more: string]: unknown;
}

/** A staged scene: it yields the milliseconds to wait before it goes on. */
export type Script = Generator<number, void>;

/** How a fight has ended. `CopyWinOrFail` shows its three stars from it. */
export interface BattleResult {
  isWin: boolean;
  stars: number;
  /** No hero of the player has died. */
  noDie: boolean;
  /** The limit in time is shown as 30 or 60 seconds, else as 120. */
  isThirty: boolean;
  isSixty: boolean;
  timeLmt: boolean;
}

/**
 * One battle: it puts everybody on the map and judges what the world tells. Only one runs at a time. Whatever
 * it has begun - listeners, timers, questions - ends with it.
 */
export abstract class Battle extends Emitter {
  /** What the world has to know about it. */
  abstract readonly kind: FightKind;
  state: BattleState = BattleState.init;
  readonly result: BattleResult = {
    isWin: false,
    stars: 0,
    noDie: false,
    isThirty: false,
    isSixty: false,
    timeLmt: false,
  };
  readonly type: BattleType;
  readonly subType: number;
  name = '';
  mapId = 0;
  copyId = 0;
  copyInfo: Row<'t_copy'> | null = null;
  bossId = 0;
  bossInfo: unknown = undefined;
  /** When the fight began, on the server's clock. The star for speed is measured from it. */
  startTime = 0;
  loots: Loot[] = [];
  isFromCity = false;

  /** Whether roles are drawn in the order of their depth; for maps on which many mingle. */
  protected needSort = false;
  /** How many milliseconds its scene waits for the pictures of its figures once the ground is there. */
  protected readonly patience: number = PATIENCE;
  protected resultUrl: string | undefined;
  protected reviveUrl = '';
  protected battleUrl = '';
  protected battleScreen: Screen | undefined;
  private isPaused = false;
  /** The scene that waits behind the cover of a new map. */
  private gathering: { map: MapView; since: number; groundAt: number; isComplete: boolean } | undefined;
  private readonly asked = new Set<Command>();
  private readonly ends: (() => void)[] = [];

  constructor(type: BattleType, subType: number) {
    super();
    this.type = type;
    this.subType = subType;
  }

  override dtor(): void {
    super.dtor();
    clock.timers.clearAll(this);
    for (const command of this.asked) clearCmd(command, this);
    for (const end of this.ends.splice(0)) end();
    if (this.isPaused) this.pause(false);
    if (MapView.instance) MapView.instance.sceneLift = () => 0;
    this.clearBattleUI();
  }

  // ---- what ends with the battle

  /** Listens to an event of the world. The listener is removed with the battle. */
  protected listen(event: WorldEvent, handler: Callback): void {
    World.instance.on(event, handler, this);
    this.atEnd(() => World.instance.off(event, handler, this));
  }

  /**
   * Runs `step` after a delay, unless the battle is gone by then. Passing the same method again restarts
   * its delay.
   */
  protected after(ms: number, step: Callback, ...args: unknown[]): void {
    clock.timers.once(ms, this, step, ...args);
  }

  protected notAfter(step: Callback): void {
    clock.timers.clear(this, step);
  }

  /** Posts a command at once; the answer comes to the method "on_" + command while the battle runs. */
  protected ask<C extends Command>(
    this: Battle & AnswerTarget<C>,
    command: C,
    ...[params]: OneArg<ParamsOf<C>>
  ): void {
    this.asked.add(command);
    doCmd(command, ...([params, this] as never));
  }

  protected atEnd(step: () => void): void {
    this.ends.push(step);
  }

  /** Returns to the field when the server does not let the fight begin. */
  protected awaitStart(): void {
    this.after(afterFrame(ANSWER_TIMEOUT), () => this.state === BattleState.init && this.returnToField());
  }

  // ---- staged scenes

  /** Runs a staged scene until it ends or the fight does. It waits on time only, so a missing actor cannot stall it. */
  protected play(script: Script): void {
    if (this.destroyed || this.state !== BattleState.fighting) return;
    const { done, value } = script.next();
    if (!done) this.after(value, () => this.play(script));
  }

  /** Pauses or resumes all roles. A pause never carries over into the next battle. */
  protected pause(isPaused: boolean): void {
    this.isPaused = isPaused;
    World.instance.enableAI(!isPaused);
    World.instance.enableFollow(!isPaused);
  }

  /** Makes the camera follow an entity, if it still exists. */
  protected lookAt(entity: Entity | undefined): void {
    if (MapView.instance)
      MapView.instance.sceneLift = entity?.group === EGroup.enemy ? keepLiftFor(entity) : () => 0;
    const [filmed] = World.instance.findEntitiesByCompType(CpType.CenterCam);
    if (entity?.transform && entity !== filmed) SCenterCam.swapTarget(filmed, entity);
  }

  // ---- its course

  start(params: BattleParams): void {
    // Who looks at a page or a dialog does not wait for the field behind it.
    const isBehind = Scene.isPageOpen || (BattleMgr.keepsDialogs && dialogs.topmost !== undefined);
    if (!BattleMgr.isStory || !isBehind) Game.instance.showWaiting(true);
    const { result_url: resultUrl, revive_url: reviveUrl = '', battle_url: battleUrl = '' } = params;
    Object.assign(this, { resultUrl, reviveUrl, battleUrl, isFromCity: params.isFromCity ?? false });
    delete params.result_url;
    delete params.revive_url;
    delete params.battle_url;
    this.loadBattleUI();
    LootItem.restore();
  }

  /** Called when the fight is left; `abort` is true when it was not fought to its end. */
  end(_abort: boolean): void {}

  /** Ends the fight; false when it had ended before, so that it is reported once. */
  protected finish(abort: boolean): boolean {
    if (this.state !== BattleState.fighting) return false;
    this.state = abort ? BattleState.abort : BattleState.end;
    return true;
  }

  /** Call it when the server has accepted the start of the fight. */
  protected beginFight(): void {
    this.startTime = newDate().getTime();
    this.state = BattleState.fighting;
    this.enterMap();
  }

  /** Leads back to the field, unless another battle has begun in the meantime. */
  readonly returnToField = (): void => {
    if (this.destroyed) return;
    if (BattleMgr.isStory) BattleMgr.needCloseOther = false;
    BattleMgr.backToNormalBattle();
  };

  /** The team has fallen: a dialog counts down to its return. */
  protected mourn(fn: () => void): void {
    Scene.loadDialog(this.reviveUrl, false, { isWin: false, time: REVIVE_WAIT.alone, fn });
  }

  /** Milliseconds since the fight began. */
  protected get duration(): number {
    return newDate().getTime() - this.startTime;
  }

  // ---- its screen

  get battleUI(): Screen | undefined {
    return this.battleScreen;
  }

  /** Opens the screen beside the stack of screens, directly above the lowest one. */
  protected loadBattleUI(): void {
    if (!this.battleUrl) return;
    scenes.open(this.battleUrl, false, undefined, (screen) => {
      if (!screen) return;
      screen.parent?.insert(screen, 1);
      this.battleScreen = screen;
      if (this.destroyed) this.clearBattleUI();
      else {
        screen.visible = true;
        keepClearOf(screen);
        this.onScreenOpened(screen);
      }
    });
  }

  /** Called when the battle's screen has opened, which may be before or after the map has loaded. */
  protected onScreenOpened(_screen: Screen): void {}

  protected clearBattleUI(): void {
    this.battleScreen?.destroy();
    this.battleScreen = undefined;
  }

  // ---- its map

  protected useCopy(copy: Row<'t_copy'>): void {
    this.copyInfo = copy;
    this.copyId = copy[t_copy_id];
    this.mapId = copy[t_copy_displayID] ?? 0;
  }

  get mapUrl(): string {
    return MapView.getUrlById(this.mapId);
  }

  /** Everybody who is known to fight here, before any of them is on the map. */
  protected get cast(): readonly Look[] {
    return [...looksOfTeam(), ...(this.copyInfo ? looksOfCrowd(this.copyInfo) : [])];
  }

  /** Other pictures with which the scene begins. */
  protected get pictures(): readonly string[] {
    return [];
  }

  /** Who may come when the scene has begun. */
  protected get extras(): readonly Look[] {
    return [];
  }

  /** Where the scene begins, so that the ground is there. */
  protected opensAt(map: MapView): Readonly<Point> {
    return map.getPlayerPoint();
  }

  /**
   * Loads the battle's map. If that map is showing already, the player's heroes stay on it, and nothing waits. A
   * new one stays covered until the scene can be drawn, and only then does it begin.
   */
  protected enterMap(): void {
    battlefield.curNormalCopy = BattleMgr.curNormalCopy;
    const isShown = MapView.instance?.url === this.mapUrl;
    const isWatched = isShown && MapView.instance!.isUncovered;
    this.exitMap(isShown);
    MapView.loadMap(
      this.mapUrl,
      this.mapId,
      () => {
        // Who has started the fight from a screen sees nothing else of it until its scene begins.
        if (this.destroyed) return Game.instance.showWaiting(false);
        if (isWatched || Scene.isRootView) this.endWaiting();
        if (isWatched) this.beginScene(MapView.instance!);
        else this.gather(MapView.instance!);
      },
      this,
    );
  }

  private gather(map: MapView): void {
    const gathering = { map, since: clock.now, groundAt: Infinity, isComplete: false };
    this.gathering = gathering;
    map.isPeopled = () => false;
    SCenterCam.updateViewPosition(map, this.opensAt(map), true);
    loadLooks(this.cast, this.pictures, () => (gathering.isComplete = true));
    clock.timers.frameLoop(1, this, this.tryToBegin);
  }

  private tryToBegin(): void {
    const gathering = this.gathering!;
    const { map, since, isComplete } = gathering;
    if (!map.hasGround && !map.isUncovered) return;
    gathering.groundAt = Math.min(gathering.groundAt, clock.now);
    if (!isComplete && clock.now <= gathering.groundAt + this.patience) return;
    clock.timers.clear(this, this.tryToBegin);
    // Nobody fights before the scene begins.
    this.startTime += clock.now - since;
    // Like news, before all that happens in a frame, or the course of the fight would depend on the wait.
    clock.post(() => !this.destroyed && this.beginScene(map));
  }

  /** The player sees the scene from now on. */
  protected endWaiting(): void {
    Game.instance.showWaiting(false);
  }

  private beginScene(map: MapView): void {
    this.endWaiting();
    World.instance.enableSortRoleEntities(this.needSort);
    World.instance.restartSystems();
    this.onMapLoaded();
    if (this.destroyed) return;
    const begun = clock.now;
    const waitsUntil = Math.min((this.gathering?.groundAt ?? begun) + PATIENCE, begun + SHORT_PATIENCE);
    const isDrawn = (): boolean => !RoleSprite.isOneMissing || clock.now > waitsUntil;
    map.isPeopled = () => (this.canBeWatched && isDrawn()) || clock.now > begun + LONG_PATIENCE;
    this.fetchExtras();
    if (this.resultUrl) fetchLayout(this.resultUrl);
  }

  /** Call it again when it turns out who comes. */
  protected fetchExtras(): void {
    const { cast, extras } = this;
    keepLooks(cast, extras);
    fetchLooks(extras);
  }

  /** Whether those are there whom the scene is about. A service may have to let them in. */
  protected get canBeWatched(): boolean {
    return true;
  }

  protected exitMap(sameMap: boolean): void {
    World.instance.clearMap(sameMap);
  }

  /** Called when the map is loaded: create heroes and monsters here. */
  protected onMapLoaded(): void {}
}
