import { removeAt } from '../../platform/lists';
import { Emitter } from '../base/Emitter';
import { swapArray } from '../base/values';
import type { Component } from './Component';
import type { CpType } from './types';

type SystemClass = new () => System;

/** Runs the components of one type, at most once per interval, in the order of priorities. */
export abstract class System<C extends Component = Component> extends Emitter {
  /** The running systems of the world, by ascending priority. */
  static s_systems: System[] = [];
  /** Which class serves a component type. */
  static readonly s_sysfacts = new Map<CpType, SystemClass>();

  runable = true;
  /** Milliseconds between two runs; 0 runs in every frame. */
  protected interval = 100;
  protected readonly components: C[] = [];
  private max = 0;
  private counter = 0;
  private passed = 0;
  /** Where a run has come to; it goes from the last component to the first. */
  private place = 0;

  constructor(
    readonly type: CpType,
    private readonly order: number,
  ) {
    super();
  }

  static getSystem<T extends System>(type: CpType): T | undefined {
    for (const system of System.s_systems) if (system.type === type) return system as T;
    return undefined;
  }

  static registerSystem(type: CpType, systemClass: SystemClass): void {
    System.s_sysfacts.set(type, systemClass);
  }

  /** Tells all systems, the highest priority value first, until one answers true. */
  static broadcast(sender: Component, event?: unknown, a?: unknown, b?: unknown, c?: unknown): void {
    const systems = System.s_systems;
    for (let i = systems.length - 1; i >= 0; i--) {
      if (!sender.entity || systems[i]?.onNotify(sender, event, a, b, c)) return;
    }
  }

  get proirity(): number {
    return this.order;
  }

  /** Spreads costly work: a run ends after one more execution than this. */
  setMaxRuns(max: number): void {
    this.max = max;
  }

  addComponent(component: C): void {
    if (!this.components.includes(component)) this.components.push(component);
  }

  removeComponent(component: C): void {
    const at = this.components.indexOf(component);
    if (at < 0) return;
    removeAt(this.components, at);
    if (at < this.place) this.place--;
  }

  /** Works on one component; true keeps it dirty. */
  abstract execute(component: C, delta: number): boolean | void;

  /** Answers a broadcast; true stops it. */
  onNotify(_sender: Component, _event: unknown, _a: unknown, _b: unknown, _c: unknown): boolean | void {}

  /** Counts the interval from now on. */
  restart(): void {
    this.passed = 0;
    this.counter = 0;
  }

  run(delta: number): void {
    if (this.interval > 0) {
      this.passed += delta;
      if (this.passed < this.interval) return;
      this.passed = 0;
    }
    if (!this.runable) return;
    const { components } = this;
    for (let place = components.length - 1; place >= 0; place--) {
      // Work on one component may remove others.
      const component = components[place];
      // Most are clean, so that is asked first.
      if (!component?.dirty || !component.enable || !component.entity || component.entity.destroyed) continue;
      this.place = place;
      if (!this.execute(component, delta)) component.dirty = false;
      place = this.place;
      if (this.max > 0 && ++this.counter > this.max) {
        this.rotate(place);
        this.counter = 0;
        return;
      }
    }
  }

  /** Moves the components that a limited run skipped to where the next run begins. */
  private rotate(leftOut: number): void {
    const { components, counter } = this;
    if (leftOut <= counter) {
      swapArray(components, counter);
      return;
    }
    // Rotates instead of swapping the ends, which would never run the components in the middle.
    const visited = components.splice(leftOut).reverse();
    components.unshift(...visited);
  }

  override dtor(): void {
    super.dtor();
    this.runable = false;
    this.components.length = 0;
  }
}
