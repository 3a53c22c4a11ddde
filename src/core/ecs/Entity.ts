import type { StageNode } from '../../platform/node/StageNode';
import { BaseMap } from '../base/BaseMap';
import type { Component } from './Component';
import { type CpType, EGroup, EntityEvent } from './types';

const { main, enemy, friend, other } = EGroup;

export const NOBODY: readonly Entity[] = [];

/** Lists of entities that are gone. A new one would grow to many times of what it holds. */
const spare: (Component | undefined)[][] = [];

/** Hears of every component that comes or goes, after the listeners. */
export interface Keeper {
  onComponetAdded(component: Component): void;
  onComponetRemoved(component: Component): void;
}

/** Something in the world: an id, a side, a type and one component of each kind. */
export class Entity extends BaseMap {
  /** Ids are never used twice, not even by another world. */
  static count = 1;

  static readonly g0: readonly EGroup[] = [main, friend];
  static readonly g1: readonly EGroup[] = [enemy, other];
  static readonly g2: readonly EGroup[] = [friend, main, other];
  static readonly g4: readonly EGroup[] = [enemy, friend, main, other];
  static readonly g5: readonly EGroup[] = [other];
  static readonly g6: readonly EGroup[] = [enemy];
  private static readonly alone: readonly (readonly EGroup[])[] = [[], [main], [enemy], [friend], [other]];

  readonly id = Entity.count++;
  // Searches read these of every entity, many times in a frame, so they are fields.
  /** 0 for those who stand on no side: companions, bars. */
  group = 0 as EGroup;
  type = 0;
  /** Ghosts stay when the world is cleared by a filter. */
  ghost = false;
  private isActive = true;
  private isLeaving = false;
  private sprite: StageNode | undefined = undefined;
  /** By type. */
  private components = spare.pop() ?? [];

  constructor(private readonly keeper?: Keeper) {
    super();
  }

  /** The node that draws the entity. */
  get transform(): StageNode | undefined {
    return this.sprite;
  }
  set transform(transform: StageNode | undefined) {
    const old = this.sprite;
    if (old && transform && old !== transform) console.warn('your view already exist,will be replaced');
    this.sprite = transform;
  }

  get actived(): boolean {
    return this.isActive && !this.destroyed;
  }
  set actived(active: boolean) {
    if (this.isActive === active) return;
    this.isActive = active;
    this.emit(EntityEvent.update, this);
  }

  getComponent<T extends Component>(type: CpType): T | undefined {
    return this.components[type] as T | undefined;
  }

  /** Takes the place of a component of the same type. */
  addComponent<T extends Component>(component: T): T {
    const old = this.components[component.type];
    if (old && old !== component) this.removeComponent(old);
    this.components[component.type] = component;
    component.entity = this;
    this.emit(EntityEvent.addcomp, component);
    this.keeper?.onComponetAdded(component);
    return component;
  }

  removeComponent(component: Component): void {
    this.emit(EntityEvent.removecomp, component);
    this.keeper?.onComponetRemoved(component);
    this.components[component.type] = undefined;
    component.dtor();
  }

  removeComponentByType(type: CpType): void {
    const component = this.getComponent(type);
    if (component) this.removeComponent(component);
  }

  getEnemyGroup(): readonly EGroup[] {
    if (this.group === main || this.group === friend) return Entity.g1;
    return this.group === other ? Entity.g4 : Entity.g2;
  }

  getOurGroup(): readonly EGroup[] {
    if (this.group === main || this.group === friend) return Entity.g0;
    return this.group === other ? Entity.g5 : Entity.g6;
  }

  getMyGroup(): readonly EGroup[] {
    return Entity.alone[this.group];
  }

  override dtor(): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    // Those who go may still ask for the others.
    const { components } = this;
    for (const component of components) if (component) this.removeComponent(component);
    this.components = [];
    // Listeners may have added some meanwhile.
    components.fill(undefined);
    spare.push(components);
    this.transform = undefined;
    this.actived = false;
    super.dtor();
  }
}
