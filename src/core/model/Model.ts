import type { Callback } from '../../platform/clock/Timers';
import type { ModelName } from '../../defs/models/tables';
import { Game } from '../app/Game';
import { BaseMap } from '../base/BaseMap';
import type { Key } from '../base/MyWeakMap';
import { clone, equal, isPlainObject } from '../base/values';

/** The event with which a model tells that somebody else has changed what screens show of it. */
export const NEWS = 'news';

/** Keyed state that can be watched. The models of the game add commands and requests with `FeatureModel`. */
export abstract class Model extends BaseMap {
  /** The name under which the application knows the model. */
  name = '' as ModelName;

  /** Called with the login data at every entering of the game, also after a lost connection. */
  init(..._login: unknown[]): void {}

  /** Shows the message of a code. `callback` hears the player's choice when the message asks something. */
  error(code: number, data?: readonly unknown[], callback?: Callback, target?: unknown): void {
    Game.instance.error({ id: code, data, cb: callback, target, from: this });
  }

  tips(text: string): void {
    Game.instance.msgBox(text);
  }

  /** Announces the values, then stores them: watchers take the new value from their arguments. */
  override set(record: object, cloned?: boolean, force?: boolean): void;
  override set(key: Key, value: unknown): void;
  override set(record: object | Key, cloned: unknown = false, force = true): void {
    if (typeof record !== 'object') this.setOne(record, cloned);
    if (!isPlainObject(record)) return;
    const values = cloned === true ? clone(record) : record;
    if (this.hasEvent('all')) this.emit('all', values, this.data, this.name);
    for (const key of Object.keys(values)) {
      if (!this.hasEvent(key) || (!force && equal(values[key], this.get(key)))) continue;
      this.emit(key, { [key]: values[key] }, this.data, this.name);
    }
    super.set(values);
  }

  /** The screens that watch the model ask anew for all that they show. */
  tellNews(): void {
    this.emit(NEWS);
  }

  override setOne(key: Key, value: unknown, force = true): void {
    this.set({ [key]: value }, false, force);
  }

  watch(callback: Callback, target: unknown, keys: Key | readonly Key[] = 'all'): void {
    for (const key of list(keys)) this.on(key, callback, target);
  }

  unwatch(callback: Callback, target: unknown, keys: Key | readonly Key[] = 'all'): void {
    for (const key of list(keys)) this.off(key, callback, target);
  }
}

const list = (keys: Key | readonly Key[]): readonly Key[] => (typeof keys === 'object' ? keys : [keys]);
