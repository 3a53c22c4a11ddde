import { storage } from '../../platform/store/storage';
import { spareKeys } from '../../defs/consts/storage';
import { isPlainObject } from './values';

const PREFIX = 'ZEL_';

/** Settings and reminders that outlive the program, as JSON records. */
export const localStore = {
  get<T = unknown>(name: string): T | undefined {
    const key = PREFIX + name;
    const stored = parse(storage.get(key));
    const wrapped = isPlainObject(stored) && key in stored && Object.keys(stored).length === 1;
    return (wrapped ? stored[key] : stored) as T | undefined;
  },

  set(name: string, value: unknown): void {
    write(name, value);
  },

  /** For what must not be lost: in a full store, marks that the game can do without make room. */
  insist(name: string, value: unknown): void {
    if (write(name, value)) return;
    storage.clean((key) => spareKeys.some((start) => key.startsWith(PREFIX + start)));
    write(name, value);
  },

  clear(name: string): void {
    storage.remove(PREFIX + name);
  },
};

/** A value that is no record is wrapped into one. False when it will not outlast the page. */
function write(name: string, value: unknown): boolean {
  const key = PREFIX + name;
  return storage.set(key, JSON.stringify(isPlainObject(value) ? value : { [key]: value }));
}

function parse(text: string | undefined): unknown {
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
