import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import type { Point } from '../../platform/node/geometry';
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import { CpType, EGroup } from '../../defs/enums/world';
import type { BattleNews, PlayerRecord } from '../../defs/protocol/battleMessages';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { CityRole } from '../../widgets/banner/CityRole';
import { BattleMgr } from '../BattleMgr';
import { createEnterEffect } from '../field/arrival';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import type { CMovement } from '../world/move/CMovement';
import type { CState } from '../world/state/CState';
import { drawnX, drawnY } from '../world/render/RoleSprite';
import type { EntityInfo } from '../world/RoleWorld';
import { distance } from '../world/geometry';
import { World } from '../world/World';
import { npcInfo } from './npcInfo';
import { beforeStatues } from './Statues';
import { onTap, pathOf, stand, walkTo } from './walking';

const { userData } = dsConsts.WSRoleData;
const { roleList } = dsConsts.WSRoleList;
const { id: userId } = dsConsts.UserEntity;

const FILLER_EVERY = 1000;
const LOOK = 3000;
/** A stroller thinks of another goal after this. */
const STAY = 20_000;
/** How far from the people of the city strollers stop. */
const AROUND = 150;
/** Of so many places each takes the one with the most room, so that nobody is covered. */
const CHOICE = 12;

/** What the bars of the city cover at the lower edge of the screen. */
const BARS = 256;
/** Half of a long name. */
const NAME = 150;

const idOf = (filler: PlainRecord): number => (filler[userData] as PlainRecord)[userId] as number;
const isShown = (id: number): boolean => World.instance.getEntitiesById(id).length > 0;

/** Where a player is walking to. */
function goalOf(id: number): Point | undefined {
  const [role] = World.instance.getEntitiesById(id);
  const walk = role?.getComponent<CMovement>(CpType.Movement);
  return walk?.isUnderWay ? { x: walk.x!, y: walk.y! } : undefined;
}

/**
 * The other players in the city. Between those who are there walk some who are not: each gives way when he
 * comes himself, and takes his place again when he leaves.
 */
export class Visitors {
  /** Those who are there, in the order in which they came. */
  readonly list: PlayerRecord[] = [];
  private readonly fillers = new Map<number, PlainRecord>();
  /** Fillers whose players are there themselves. */
  private readonly pool = new Map<number, PlainRecord>();
  private waiting: readonly PlainRecord[] = [];
  private card: CityRole | undefined;
  private cardOwner: Entity | undefined;

  // ---- players who are there

  enter(player: PlayerRecord): void {
    const filler = this.fillers.get(player.id);
    this.remove(player.id);
    this.fillers.delete(player.id);
    if (filler) this.pool.set(player.id, filler);
    else this.pool.delete(player.id);
    this.forget([player.id]);
    this.list.push(player);
    createEnterEffect(this.show(player));
  }

  leave(ids: readonly number[]): void {
    this.forget(ids);
    for (const id of ids) {
      this.remove(id);
      const filler = this.pool.get(id);
      this.pool.delete(id);
      if (filler) this.addFiller(filler);
      else this.fillers.delete(id);
    }
  }

  /** Each walks where he went. */
  move({ posArr }: BattleNews['syncPos']): void {
    for (const { id, x, y, dir } of posArr) {
      const isHis = (role: Entity): boolean => String(role.get('heroId')) === String(id);
      for (const role of World.instance.findEntitiesByGroup(EGroup.enemy, isHis)) {
        role.getComponent<CMovement>(CpType.Movement)?.pos(x, y);
        const state = role.getComponent<CState>(CpType.State);
        if (state) state.aspect = dir;
      }
    }
  }

  /** Somebody looks different now, and walks on. */
  change(player: PlayerRecord): void {
    const goal = goalOf(player.id);
    const place = this.remove(player.id);
    const [first, ...others] = player.posArr;
    const changed = first && place ? { ...player, posArr: [{ ...first, ...place }, ...others] } : player;
    const [role] = this.show(changed);
    if (goal) role?.getComponent<CMovement>(CpType.Movement)?.pos(goal.x, goal.y);
    const at = this.list.findIndex(({ id }) => id === player.id);
    if (at >= 0) this.list[at] = changed;
  }

  private forget(ids: readonly number[]): void {
    const others = this.list.filter(({ id }) => !ids.includes(id));
    this.list.splice(0, Infinity, ...others);
  }

  private show(player: PlayerRecord): Entity[] {
    const roles = World.instance.createEnemyRoles(player, { isLeaderOnly: true });
    for (const role of roles) {
      for (const type of [CpType.AI, CpType.Follow]) {
        const component = role.getComponent(type);
        if (component) component.enable = false;
      }
      this.introduce(role);
    }
    return roles;
  }

  /** Takes somebody off the map and tells where he stood. */
  private remove(id: number): Point | undefined {
    let place: Point | undefined;
    for (const role of World.instance.getEntitiesById(id)) {
      const { x = 0, y = 0 } = role.transform ?? {};
      place = { x, y };
      World.instance.removeEntity(role);
    }
    return place;
  }

  // ---- the card of a player

  private introduce(role: Entity): void {
    World.instance.createNameView(role, CNameRender.main);
    onTap(role.transform!, this, () => this.openCard(role));
  }

  private openCard(role: Entity): void {
    this.closeCard();
    const card = new CityRole();
    card.autoDestroyAtClosed = true;
    card.zOrder = 10;
    onTap(card, this);
    MapView.instance!.addChild(card);
    const userId = Number(role.get<EntityInfo>('info')!.id);
    card.dataChanged({ userId });
    this.card = card;
    this.cardOwner = role;
    // A stroller stops for whoever speaks to him; players go where they like.
    if (this.fillers.has(userId)) {
      stand(role);
      role.set('goal', undefined);
    }
    clock.timers.frameLoop(1, this, this.keepCard);
    this.keepCard();
  }

  /** The card stays with its owner, and goes with him. */
  private keepCard(): void {
    const { card, cardOwner: owner } = this;
    if (!card || card.destroyed || !owner?.transform) return this.closeCard();
    placeCard(card, drawnX(owner.transform), drawnY(owner.transform));
  }

  closeCard(): void {
    clock.timers.clear(this, this.keepCard);
    this.card?.destroy();
    this.card = this.cardOwner = undefined;
  }

  // ---- players who are not

  askForFillers(): void {
    BattleMgr.battleEntity.fakeUser();
    clock.timers.loop(LOOK, this, this.stroll);
  }

  /** They come one after the other. */
  invite({ v }: BattleNews['fakeUser']): void {
    this.waiting = v[roleList] ?? [];
    clock.timers.loop(FILLER_EVERY, this, this.addNext);
  }

  private addNext(): void {
    const next = this.waiting.find((filler) => !this.fillers.has(idOf(filler)) && !isShown(idOf(filler)));
    if (next) createEnterEffect([this.addFiller(next)]);
    else clock.timers.clear(this, this.addNext);
  }

  private addFiller(filler: PlainRecord): Entity {
    this.fillers.set(idOf(filler), filler);
    const role = World.instance.createFakeRole(filler, true, true);
    pathOf(role);
    this.introduce(role);
    return role;
  }

  private stroll(): void {
    for (const id of this.fillers.keys()) {
      const [role] = World.instance.getEntitiesById(id);
      if (!role?.transform || role === this.cardOwner) continue;
      if (clock.now - (role.get<number>('choseAt') ?? -Infinity) < STAY) continue;
      role.set('choseAt', clock.now);
      const goal = this.freestPlaceBy(random.pick(npcInfo)!, role);
      role.set('goal', goal);
      walkTo(role, goal);
    }
  }

  private freestPlaceBy({ x, y }: Point, stroller: Entity): Point {
    const taken = this.takenPlaces(stroller);
    const aside = (): number => random.whole(-AROUND, AROUND - 1);
    const roomAt = (place: Point): number => Math.min(...taken.map((other) => distance(place, other)));
    const places = Array.from({ length: CHOICE }, () => ({ x: x + aside(), y: y + aside() }));
    return places.reduce((best, place) => (roomAt(place) > roomAt(best) ? place : best));
  }

  /** Where the people of the city, the statues and the others stand, or where they are going. */
  private takenPlaces(stroller: Entity): Point[] {
    const ids = [...this.fillers.keys(), ...this.list.map(({ id }) => id)];
    const roles = [World.instance.getMainRole(), ...ids.flatMap((id) => World.instance.getEntitiesById(id))];
    const others = roles.filter((role) => role !== stroller);
    return [
      ...npcInfo,
      ...beforeStatues,
      ...others.flatMap((role) => role?.get<Point>('goal') ?? role?.transform ?? []),
    ];
  }

  /** The roles go with their world. */
  end(): void {
    clock.timers.clearAll(this);
    this.closeCard();
    this.fillers.clear();
    this.pool.clear();
    this.waiting = [];
    this.list.length = 0;
  }
}

/** The card hangs at the player's feet. Where the screen has no room for that, it stands beside his name. */
function placeCard(card: CityRole, x: number, y: number): void {
  const { viewPortX, viewPortY, viewPortWidth, viewPortHeight } = MapView.instance!;
  const lowest = viewPortHeight - viewPortY - BARS - card.height;
  const aside = y > lowest ? NAME : 0;
  const fits = x + aside + card.width <= viewPortWidth - viewPortX;
  card.moveTo(fits ? x + aside : x - aside - card.width, Math.min(y, lowest));
}
