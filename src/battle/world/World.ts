import { remove } from '../../core/base/pool';
import type { Entity } from '../../core/ecs/Entity';
import { System } from '../../core/ecs/System';
import { CpType, EGroup } from '../../defs/enums/world';
import { clock } from '../../platform/clock/Clock';
import { drawing } from '../../platform/draw/drawing';
import { OWN } from '../../defs/consts/world';
import { Animation } from '../../widgets/anim/Animation';
import { Effect } from '../../widgets/anim/Effect';
import { battle } from '../../rules/battle';
import { LootItem } from '../../widgets/loot/LootItem';
import { headerEnd } from './bars/headerEnd';
import { keepNamesInside } from './bars/keepInside';
import { hasFaceIn, showsIn } from './bars/showsIn';
import type { Sign } from './bars/Sign';
import { thinOutNames } from './bars/thinOutNames';
import { battlefield } from './battlefield';
import { checkUserKingBuff, createAngel, createPet, createPetFake } from './factory/createCompanion';
import { moveWithBearers } from './effect/bearers';
import { createBoss, createGirl, createMonster, createNpc } from './factory/createMonster';
import { createBossNameView, createNameView } from './factory/createNameView';
import { createEnemyRole, createFellowRole, createMainRole, createRole } from './factory/createRole';
import {
  checkMyTeam,
  createEnemyRoles,
  createFakeRole,
  createFakeTeam,
  createMyTeam,
} from './factory/createTeam';
import { SFight } from './fight/SFight';
import { markRivals } from './role/markRivals';
import { SRole } from './role/SRole';
import type { CAnimRender } from './render/CAnimRender';
import { depthOf, drawLowerInFront } from './render/lowerInFront';
import { makeRoom } from './render/makeRoom';
import { markNewcomers, markSides } from './render/markSides';
import { drawnFeet, drawnX } from './render/RoleSprite';
import { RoleWorld } from './RoleWorld';
import { registerSystems } from './systems';

const OTHERS: readonly EGroup[] = [EGroup.enemy, EGroup.other];

const ATLAS_SWEEP = 60_000;
const POOL_SWEEP = 120_000;
const NAME_CHECK = 150;
const SORT_FRAMES = 24;
/** Who has just passed another is soon in front of him. */
const ORDER_FRAMES = 4;
/** Roles that are sorted stay below labels (5) and effects (6), however many they are. */
const DEPTH_STEP = 1 / 1000;

const byHeight = (a: Entity, b: Entity): number => depthOf(a) - depthOf(b);

/**
 * The world of all fights and walks. It runs its systems with every frame and tells the battle controllers
 * what happens. Everybody who comes onto the map is made here.
 */
export class World extends RoleWorld {
  declare static instance: World;

  readonly createRole = createRole;
  readonly createMainRole = createMainRole;
  readonly createFellowRole = createFellowRole;
  readonly createEnemyRole = createEnemyRole;
  readonly createMonster = createMonster;
  readonly createBoss = createBoss;
  readonly createGirl = createGirl;
  readonly createNpc = createNpc;
  readonly createPet = createPet;
  readonly createPetFake = createPetFake;
  readonly createAngel = createAngel;
  readonly checkUserKingBuff = checkUserKingBuff;
  readonly createNameView = createNameView;
  readonly createBossNameView = createBossNameView;
  readonly createMyTeam = createMyTeam;
  readonly checkMyTeam = checkMyTeam;
  readonly createEnemyRoles = createEnemyRoles;
  readonly createFakeRole = createFakeRole;
  readonly createFakeTeam = createFakeTeam;

  /** They hang over the people of the city. */
  signs: readonly Sign[] = [];
  /** Figures make room for those who look at them. Without a picture only tests do, which ask for it. */
  isLookedAt = false;
  /** Filled anew by every check of the names. */
  private readonly bars: Entity[] = [];
  private areSorted = false;

  constructor() {
    super();
    registerSystems();
  }

  static create(): World {
    RoleWorld.instance ??= new World();
    return World.instance;
  }

  override run(): void {
    battle.addToMap = (node) => battlefield.map?.addChild(node);
    battle.showsIn = showsIn;
    battle.hasFaceIn = hasFaceIn;
    battle.headerEnd = headerEnd;
    battle.leaderFeet = () => {
      const leader = this.getMainRole()?.transform;
      return leader?.parent?.toStage({ x: drawnX(leader), y: drawnFeet(leader) });
    };
    battle.enableAI = (enable) => this.enableAI(enable);
    clock.timers.frameLoop(1, this, this.update);
    clock.timers.frameLoop(ORDER_FRAMES, this, this.lineUp);
    clock.timers.loop(NAME_CHECK, this, this.checkNames);
    clock.timers.loop(ATLAS_SWEEP, this, this.checkAllCaches);
    clock.timers.loop(POOL_SWEEP, this, this.checkPool);
  }

  override update(): void {
    super.update();
    markNewcomers(this.everybody);
    if (drawing.hasPainter || this.isLookedAt) makeRoom(this.everybody, clock.delta);
    moveWithBearers();
    if (battlefield.kind.names === 'all') keepNamesInside(this.bars);
  }

  /** The sweeps go on. */
  stop(): void {
    this.removeAllEntities();
    clock.timers.clear(this, this.update);
    clock.timers.clear(this, this.lineUp);
    clock.timers.clear(this, this.checkNames);
  }

  /** Empties the world for another map; on the same one the player's own heroes stay. */
  clearMap(sameMap: boolean): void {
    this.enableSortRoleEntities(false);
    SRole.stopPickLoots();
    if (sameMap) {
      this.iteratorEntitiesByGroup(OWN, freeOfBattle);
      this.iteratorEntitiesByGroup(OTHERS, (entity) => {
        entity.ghost = false;
        this.removeEntity(entity);
      });
      return;
    }
    this.removeAllEntities();
    LootItem.clear();
    Effect.restore();
    SFight.restore();
  }

  /** Switches the AI of heroes and monsters; that of other players' roles keeps running. */
  enableAI(enable: boolean): void {
    setRunable(CpType.AI, enable);
    setRunable(CpType.MAI, enable);
  }

  enableFollow(enable: boolean): void {
    setRunable(CpType.Follow, enable);
  }

  /** Draws roles that stand lower on the map over the others, until the map is cleared. */
  enableSortRoleEntities(enable: boolean): void {
    this.areSorted = enable;
    if (enable) {
      clock.timers.frameLoop(SORT_FRAMES, this, this.sortRoleEntities);
      return;
    }
    clock.timers.clear(this, this.sortRoleEntities);
    for (const { sprite } of this.findCompsByCompType<CAnimRender>(CpType.AnimRender))
      sprite.zOrder = sprite.ownOrder;
  }

  sortRoleEntities(): void {
    const sorted = this.findEntitiesByCompType(CpType.AnimRender).sort(byHeight);
    for (const [place, entity] of sorted.entries()) entity.transform!.zOrder = place * DEPTH_STEP;
  }

  /** Between two sorts, and where roles are not sorted among those with the same depth, the lower one is in front. */
  private lineUp(): void {
    drawLowerInFront(this.everybody, this.areSorted);
  }

  private checkNames(): void {
    const { everybody, bars } = this;
    let count = 0;
    for (let i = everybody.length - 1; i >= 0; i--) {
      const entity = everybody[i];
      if (entity?.getComponent(CpType.NameRender)) bars[count++] = entity;
    }
    bars.length = count;
    markRivals(everybody);
    markSides(everybody);
    thinOutNames(bars, this.signs);
  }

  /** Frees the atlases that no animation uses any more. */
  checkAllCaches(): void {
    for (const [url, users] of Animation.urlRefMap) if (users <= 0) Animation.release(url);
  }

  checkPool(): void {
    remove();
  }
}

function setRunable(type: CpType, enable: boolean): void {
  const system = System.getSystem(type);
  if (system) system.runable = enable;
}

/** Takes from a hero what the last battle gave it. */
function freeOfBattle(entity: Entity): void {
  entity.getComponent(CpType.AI)?.set('manual', false);
  entity.del('info');
  entity.del('heroId');
  entity.ghost = false;
}
