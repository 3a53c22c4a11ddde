import { fork } from 'node:child_process';
import type { Painter } from './Studio';

/** A painter in a process of its own, which draws only with the time that nobody else wants. */
export function hireHelper(): Painter {
  const helper = fork(new URL('./helper.mjs', import.meta.url), { execArgv: [], serialization: 'advanced' });
  helper.on('exit', () => helper.emit('error', new Error('the helper has ended')));
  // It ends with the program, and does not keep it alive.
  helper.unref();
  helper.channel!.unref();
  return Object.assign(helper, { ref: () => {}, postMessage: (path: string) => void helper.send(path) });
}
