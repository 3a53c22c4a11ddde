import type { Callback } from '../../platform/clock/Timers';
import type { Command, ModelName } from '../../defs/models/tables';
import { type ArgName, type Route, routeArgs } from '../../defs/protocol/routeArgs';
import { iface } from '../../defs/protocol/iface';
import { Game } from '../app/Game';
import { BaseMap } from '../base/BaseMap';
import type { Key } from '../base/MyWeakMap';
import { clone, equal, isPlainObject, type PlainRecord } from '../base/values';
import type { WsClient } from '../net/WsClient';
import { cmdDispather } from './CmdDispatcher';
import { CmdImpl } from './CmdImpl';

type Methods = Record<string, Callback | undefined>;

const GET_INFO = 'cmd_get_entity_info';

/**
 * The mirrored state of one feature. Keys below 1000 are the server's fields, those above are computed.
 * Commands, replies and values find their methods by name: `cmd_x`, `on_cmd_x`, `get_cp_x`.
 */
export abstract class Model extends BaseMap {
  /** The name under which the application knows the model. */
  name = '' as ModelName;

  get client(): WsClient {
    return Game.instance.client;
  }

  /** Called with the login data at every entering of the game, also after a lost connection. */
  init(..._login: unknown[]): void {}

  /** Serves commands of the bus. */
  protected registerServices(ids: readonly string[]): void {
    for (const id of [...ids, GET_INFO]) cmdDispather.on(id, this.service, this);
  }

  /** Listens to replies and pushes of the server. */
  protected registerNet(commands: readonly string[]): void {
    for (const command of commands) this.client.on(command, this.network, this);
  }

  service(command: CmdImpl): void {
    (this as unknown as Methods)[command.id as string]?.call(this, command);
  }

  network(handler: string, value: unknown): void {
    (this as unknown as Methods)[`on_${handler}`]?.call(this, value, handler);
  }

  /** Sends a request with its named arguments; false when there is no connection. */
  protected send<R extends Route>(
    command: Command,
    route: R,
    args?: { readonly [A in ArgName<R>]?: unknown },
  ): boolean {
    return this.client.request(command, routeArgs(route, args), iface[route]);
  }

  cmd_get_entity_info(command: CmdImpl): void {
    const [model, value, ...args] = command.params as [string, string?, ...unknown[]];
    if (model !== this.name) return;
    if (value !== undefined) {
      (this as unknown as Methods)[`get_${value}`]?.apply(this, args);
      return;
    }
    const stored: PlainRecord = {};
    for (const key of this.data.keys) if (Number(key) < 1000) stored[key] = this.get(key);
    this.set(stored);
  }

  /** Answers the screen that waits for a command. */
  notifyCmd(id: string, data?: unknown): void {
    cmdDispather.emit(`on_${id}`, id, data);
  }

  /**
   * Shows a message. With the served command at the head of the list, its screen is answered with the code,
   * together with the list's second element.
   */
  error(code: number, data?: readonly unknown[], callback?: Callback, target?: unknown): void {
    let args = data;
    const served = data?.[0];
    if (served instanceof CmdImpl && served.id !== 0) {
      const extra = data![1];
      const answer = typeof extra === 'object' ? extra : undefined;
      this.notifyCmd(served.id, Object.assign(answer ?? {}, { errorId: code }));
      args = Array.isArray(extra) ? extra : undefined;
    }
    Game.instance.error({ id: code, data: args, cb: callback, target, from: this });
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
