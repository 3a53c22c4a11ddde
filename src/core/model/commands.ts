import type { Callback } from '../../platform/clock/Timers';
import type { Command, ModelName, ValueName } from '../../defs/models/tables';
import { Game } from '../app/Game';
import type { Key } from '../base/MyWeakMap';
import { cmdDispather } from './CmdDispatcher';
import { CmdImpl } from './CmdImpl';

/** Anything that can wait for an answer: it has a method named "on_" + command. */
export type AnswerTarget = object & { destroyed?: boolean };

/**
 * Posts a command. The target hears the answer once, through its method "on_" + id; whoever posts the same
 * id later takes its place.
 */
export function exeCmd(
  id: Command,
  params?: unknown,
  target?: AnswerTarget,
  waitting = false,
  sync = false,
): void {
  const command = CmdImpl.get();
  command.id = id;
  command.params = params;
  command.sync = sync;
  command.waitting = waitting;
  if (waitting) Game.instance.showWaiting(true);
  if (target) awaitAnswer(id, target);
  cmdDispather.enqueue(command);
}

/** Posts a command that runs before this call returns. */
export function doCmd(id: Command, params?: unknown, target?: AnswerTarget): void {
  exeCmd(id, params, target, false, true);
}

function awaitAnswer(id: Command, target: AnswerTarget): void {
  const name = `on_${id}`;
  const answer = (_id: string, data: unknown): void => {
    // The screen may have closed before its answer came.
    if (!target.destroyed) (target as Record<string, Callback | undefined>)[name]?.(data);
  };
  cmdDispather.off(name);
  cmdDispather.once(name, answer, target);
}

/** The target hears no answer any more. */
export function clearCmd(id: Command, target: AnswerTarget): void {
  cmdDispather.off(`on_${id}`, undefined, target);
}

/** Asks a model to publish a value, or, without a name, all its stored ones again. */
export function getEntityInfo<M extends ModelName>(model: M, value?: ValueName<M>, ...args: unknown[]): void {
  exeCmd('cmd_get_entity_info' as Command, value === undefined ? [model] : [model, value, ...args]);
}

/** Asks for red dots by the names of their keys. */
export function getEntityPoint(keys: readonly string[], params?: readonly unknown[]): void {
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
