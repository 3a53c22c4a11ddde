import type { StageNode } from '../../platform/node/StageNode';
import { BaseMap } from '../base/BaseMap';
import { MyWeakMap } from '../base/MyWeakMap';
import type { Component } from './Component';
import { type CpType, EGroup, EntityEvent } from './types';

const { main, enemy, friend, other } = EGroup;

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

  private components: MyWeakMap<Component> | undefined = new MyWeakMap();

  constructor() {
    super();
    this.set('id', Entity.count++);
    this.set('active', true);
  }

  get id(): number {
    return this.get<number>('id')!;
  }

  get type(): number {
    return this.get<number>('__type__')!;
  }
  set type(type: number) {
    this.set('__type__', type);
  }

  get group(): EGroup {
    return this.get<EGroup>('__group__')!;
  }
  set group(group: EGroup) {
    this.set('__group__', group);
  }

  /** Ghosts stay when the world is cleared by a filter. */
  get ghost(): boolean {
    return this.get<boolean>('__ghost__') ?? false;
  }
  set ghost(ghost: boolean) {
    this.set('__ghost__', ghost);
  }

  /** The node that draws the entity. */
  get transform(): StageNode | undefined {
    return this.get<StageNode>('transform');
  }
  set transform(transform: StageNode | undefined) {
    const old = this.transform;
    if (old && transform && old !== transform) console.warn('your view already exist,will be replaced');
    this.set('transform', transform);
  }

  get actived(): boolean {
    return !this.destroyed && this.get<boolean>('active') === true;
  }
  set actived(active: boolean) {
    if (this.get('active') === active) return;
    this.set('active', active);
    this.emit(EntityEvent.update, this);
  }

  getComponent<T extends Component>(type: CpType): T | undefined {
    return this.components?.get(type) as T | undefined;
  }

  addComponent<T extends Component>(component: T): T {
    this.components?.set(component.type, component);
    component.entity = this;
    this.emit(EntityEvent.addcomp, component);
    return component;
  }

  removeComponent(component: Component): void {
    this.emit(EntityEvent.removecomp, component);
    this.components?.del(component.type);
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
    return [this.group];
  }

  override dtor(): void {
    if (this.destroyed) return;
    const { components } = this;
    for (const type of components?.keys ?? []) this.removeComponent(components!.get(type)!);
    this.transform = undefined;
    this.components = undefined;
    this.actived = false;
    this.del('id');
    super.dtor();
  }
}
