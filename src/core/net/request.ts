import { clock } from '../../platform/clock/Clock';
import type { Callback } from '../../platform/clock/Timers';
import { type HttpCall, request as send } from '../../platform/net/http';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { isPlainObject } from '../base/values';
import { afterFrame, ANSWER_TIMEOUT } from './timeouts';

/**
 * Calls a service outside the game connection. The callback runs once, with a later frame. Formatted, it
 * hears a message code, if any, and the value; else the whole answer, or nothing and a message code.
 */
export function request(
  url: string,
  method: 'get' | 'post',
  data: object | undefined,
  callback: Callback,
  target?: unknown,
  formatted = true,
): void {
  const call: HttpCall = { method: method === 'get' ? 'GET' : 'POST' };
  if (data) call.body = data;
  let waits = true;
  const end = (first: unknown, second?: unknown): void => {
    if (!waits) return;
    waits = false;
    clock.timers.clear(call, fail);
    const isGone = (target as { destroyed?: boolean } | undefined)?.destroyed;
    if (formatted || !isGone) callback.call(target, first, second);
  };
  const fail = (): void => {
    if (formatted) end(id_c_msgCode.checkYourNet);
    else end(undefined, id_c_msgCode.checkYourNet);
  };
  const done = (answer: unknown): void => {
    if (!formatted) end(answer);
    else if (isPlainObject(answer)) end(answer.m, answer.v);
    else fail();
  };
  clock.timers.once(afterFrame(ANSWER_TIMEOUT), call, fail);
  send(url, call, { done, failed: fail });
}

export function get(url: string, callback: Callback, target?: unknown, formatted = true): void {
  request(url, 'get', undefined, callback, target, formatted);
}

export function post(
  url: string,
  data: object,
  callback: Callback,
  target?: unknown,
  formatted = true,
): void {
  request(url, 'post', data, callback, target, formatted);
}
