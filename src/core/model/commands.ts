import type { Callback } from '../../platform/clock/Timers';
import type { Command, ModelName, ValueName } from '../../defs/models/tables';
import { Game } from '../app/Game';
import type { Key } from '../base/MyWeakMap';
import { currentRenewal } from '../base/renewal';
import type { AnswerTarget } from './answers';
import { cmdDispather } from './CmdDispatcher';
import { CmdImpl } from './CmdImpl';
import type { ArgOf, OneArg, ParamsOf } from './inferred';
import type { AskedKey } from './dots';
import { type Asked, GET_INFO, note } from './questions';

type Waiting = object & { destroyed?: boolean };

/**
 * Posts a command, which runs in a later frame. The target hears the answer once, in its method "on_" + id;
 * whoever posts the same id later takes its place. `waitting` shows the waiting indicator.
 */
export function exeCmd<C extends Command>(
  id: C,
  ...[params, target, waitting = false]: OneArg<ParamsOf<C>, [target?: AnswerTarget<C>, waitting?: boolean]>
): void {
  post(id, params, target, waitting, false);
}

/** Posts a command that runs before this call returns. */
export function doCmd<C extends Command>(
  id: C,
  ...[params, target]: OneArg<ParamsOf<C>, [target?: AnswerTarget<C>]>
): void {
  post(id, params, target, false, true);
}

function post(id: string, params: unknown, target?: Waiting, waitting = false, sync = false): void {
  const command = CmdImpl.get();
  command.id = id;
  command.params = params;
  command.sync = sync;
  command.waitting = waitting;
  command.renewal = currentRenewal();
  note({ id, params, target });
  if (waitting) Game.instance.showWaiting(true);
  if (target) awaitAnswer(id, target);
  cmdDispather.enqueue(command);
}

/** Asks what a screen has asked before. */
export function repeat({ id, params, target }: Asked): void {
  post(id, params, target);
}

function awaitAnswer(id: string, target: Waiting): void {
  const name = `on_${id}`;
  const answer = (_id: string, data: unknown): void => {
    // The screen may have closed before its answer came.
    if (!target.destroyed) (target as Record<string, Callback | undefined>)[name]?.(data);
  };
  cmdDispather.off(name);
  cmdDispather.once(name, answer, target);
}

/** The target hears no answer any more. */
export function clearCmd(id: Command, target: object): void {
  cmdDispather.off(`on_${id}`, undefined, target);
}

/** Whether a command is still to run, or its request waits for the answer. */
export const isUnderWay = (id: Command): boolean =>
  cmdDispather.isQueued(id) || Game.instance.client.isAwaited(id);

/** Asks a model to publish a value, or, without a name, all the server's fields again. */
export function getEntityInfo(model: ModelName): void;
export function getEntityInfo<N extends ModelName, V extends ValueName<N>>(
  model: N,
  value: V,
  ...arg: OneArg<ArgOf<N, V>>
): void;
export function getEntityInfo(...question: unknown[]): void {
  post(GET_INFO, question);
}

/** Asks for red dots by the names of their keys. */
export function getEntityPoint(keys: readonly AskedKey[], params?: readonly unknown[]): void {
  exeCmd('cmd_get_entity_point', { keys, params });
}

export function watch(
  model: ModelName,
  callback: Callback,
  target: unknown,
  keys: Key | readonly Key[] = 'all',
): void {
  Game.getEntity(model)?.watch(callback, target, keys);
}

export function unwatch(
  model: ModelName,
  callback: Callback,
  target: unknown,
  keys: Key | readonly Key[] = 'all',
): void {
  Game.getEntity(model)?.unwatch(callback, target, keys);
}
