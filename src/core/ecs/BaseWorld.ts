import { clock } from '../../platform/clock/Clock';
import { removeAt } from '../../platform/lists';
import { Emitter } from '../base/Emitter';
import type { PlainRecord } from '../base/values';
import { Component } from './Component';
import { Entity, type Keeper } from './Entity';
import { System } from './System';
import type { CpType, EGroup } from './types';

export type ComponentClass = new (values: PlainRecord, entity: Entity) => Component;

/** Values for a new component and the class that it is made of. */
export type ComponentRecord = PlainRecord & { cf: ComponentClass };

/** The same with the values apart, so that they need no copy. */
export class ComponentPlan {
  constructor(
    readonly cf: ComponentClass,
    readonly values: PlainRecord,
  ) {}
}

type OneOrMany<T> = T | readonly T[] | undefined;
type Filter = (entity: Entity) => boolean;

const among = <T>(wanted: OneOrMany<T>, value: T): boolean =>
  wanted === undefined || (Array.isArray(wanted) ? wanted.includes(value) : wanted === value);

/** Entities and the systems that run them. Every search meets the newest entity first. */
export class BaseWorld extends Emitter implements Keeper {
  /** By ascending id. While somebody walks over them, removed ones leave a gap. */
  private entities: (Entity | undefined)[] = [];
  private walks = 0;
  private hasGaps = false;

  constructor() {
    super();
    this.reset();
  }

  createEntity(...parts: (Component | ComponentPlan | ComponentRecord)[]): Entity {
    const entity = new Entity(this);
    this.entities.push(entity);
    for (const part of parts) {
      if (part instanceof Component) {
        entity.addComponent(part);
      } else if (part instanceof ComponentPlan) {
        entity.addComponent(new part.cf(part.values, entity));
      } else {
        const { cf, ...values } = part;
        entity.addComponent(new cf(values, entity));
      }
    }
    return entity;
  }

  removeEntity(entity: Entity | number): void {
    const place = this.placeOf(typeof entity === 'number' ? entity : entity.id);
    const found = this.entities[place];
    if (!found || found.ghost) return;
    if (this.walks > 0) {
      this.entities[place] = undefined;
      this.hasGaps = true;
    } else {
      removeAt(this.entities, place);
    }
    found.dtor();
  }

  /** Removes entities. Those marked `ghost` are removed only when there is no filter. */
  clear(filter?: Filter): void {
    if (filter)
      for (const entity of this.findEntitiesByGT(undefined, undefined, filter)) this.removeEntity(entity);
    else this.removeAllEntities();
  }

  /** For searches that run all the time and remove nobody: the oldest first, with gaps. */
  get everybody(): readonly (Entity | undefined)[] {
    return this.entities;
  }

  getEntity(id: number): Entity | undefined {
    return this.entities[this.placeOf(id)];
  }

  /** A map that loses and gains entries builds new tables all the time, and there are never many to look at. */
  private placeOf(id: number): number {
    let place = this.entities.length - 1;
    while (place >= 0 && this.entities[place]?.id !== id) place--;
    return place;
  }

  /** Visits entities until the function answers true. */
  iterator(
    groups: OneOrMany<EGroup>,
    types: OneOrMany<number>,
    visit: (entity: Entity) => boolean | void,
  ): void {
    const { entities } = this;
    this.walks++;
    try {
      for (let i = entities.length - 1; i >= 0; i--) {
        const entity = entities[i];
        // A visit may remove entities that come later.
        if (!entity || !among(groups, entity.group) || !among(types, entity.type)) continue;
        if (visit(entity) === true) return;
      }
    } finally {
      this.walks--;
      if (this.walks === 0 && this.hasGaps) this.closeGaps();
    }
  }

  private closeGaps(): void {
    this.entities = this.entities.filter((entity) => entity !== undefined);
    this.hasGaps = false;
  }

  iteratorEntitiesByGT(
    groups: OneOrMany<EGroup>,
    types: OneOrMany<number>,
    visit: (entity: Entity) => boolean | void,
  ): void {
    this.iterator(groups, types, visit);
  }

  iteratorEntitiesByGroup(groups: OneOrMany<EGroup>, visit: (entity: Entity) => boolean | void): void {
    this.iterator(groups, undefined, visit);
  }

  findEntitiesByGT(groups: OneOrMany<EGroup>, types: OneOrMany<number>, filter?: Filter): Entity[] {
    const found: Entity[] = [];
    this.iterator(groups, types, (entity) => {
      if (!filter || filter(entity)) found.push(entity);
    });
    return found;
  }

  findEntitiesByGroup(groups: OneOrMany<EGroup>, filter?: Filter): Entity[] {
    return this.findEntitiesByGT(groups, undefined, filter);
  }

  findEntitiesByType(types: OneOrMany<number>, filter?: Filter): Entity[] {
    return this.findEntitiesByGT(undefined, types, filter);
  }

  findEntityByGroup(groups: OneOrMany<EGroup>, filter?: Filter): Entity | undefined {
    return this.findFirst(groups, undefined, filter);
  }

  findEntityByType(types: OneOrMany<number>, filter?: Filter): Entity | undefined {
    return this.findFirst(undefined, types, filter);
  }

  findEntitiesByCompType(type: CpType, filter?: Filter, groups?: OneOrMany<EGroup>): Entity[] {
    return this.findEntitiesByGT(
      groups,
      undefined,
      (entity) => entity.getComponent(type) !== undefined && (!filter || filter(entity)),
    );
  }

  findCompsByCompType<T extends Component>(type: CpType, filter?: Filter): T[] {
    return this.findEntitiesByCompType(type, filter).map((entity) => entity.getComponent<T>(type)!);
  }

  removeAllEntities(): void {
    this.iterator(undefined, undefined, (entity) => {
      entity.ghost = false;
      this.removeEntity(entity);
    });
  }

  /** Starts anew, without entities and systems. */
  reset(): void {
    this.removeAllEntities();
    this.removeAllSystems();
    System.s_systems = [];
  }

  addSystem(system: System): void {
    System.s_systems.push(system);
    System.s_systems.sort((a, b) => a.proirity - b.proirity);
  }

  removeSystem(system: System): void {
    const at = System.s_systems.indexOf(system);
    if (at >= 0) System.s_systems.splice(at, 1);
    system.dtor();
  }

  /** Puts all systems on one beat, so that what follows does not depend on how long they have run. */
  restartSystems(): void {
    for (const system of System.s_systems) system.restart();
  }

  removeAllSystems(): void {
    for (const system of System.s_systems.slice()) this.removeSystem(system);
  }

  /** Creates the system of a component type when its first component is added. */
  onComponetAdded(component: Component): void {
    let system = System.getSystem(component.type);
    const SystemClass = System.s_sysfacts.get(component.type);
    if (!system && SystemClass) {
      system = new SystemClass();
      this.addSystem(system);
    }
    system?.addComponent(component);
  }

  onComponetRemoved(component: Component): void {
    System.getSystem(component.type)?.removeComponent(component);
  }

  run(..._args: unknown[]): void {}

  update(): void {
    const systems = System.s_systems;
    for (let i = 0; i < systems.length; i++) if (systems[i].runable) systems[i].run(clock.delta);
  }

  private findFirst(
    groups: OneOrMany<EGroup>,
    types: OneOrMany<number>,
    filter?: Filter,
  ): Entity | undefined {
    const { entities } = this;
    for (let i = entities.length - 1; i >= 0; i--) {
      const entity = entities[i];
      if (!entity || !among(groups, entity.group) || !among(types, entity.type)) continue;
      if (!filter || filter(entity)) return entity;
    }
    return undefined;
  }
}
