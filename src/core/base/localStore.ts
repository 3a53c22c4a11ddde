import { storage } from '../../platform/store/storage';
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

  /** A value that is no record is wrapped into one. */
  set(name: string, value: unknown): void {
    const key = PREFIX + name;
    storage.set(key, JSON.stringify(isPlainObject(value) ? value : { [key]: value }));
  },

  clear(name: string): void {
    storage.remove(PREFIX + name);
  },
};

function parse(text: string | undefined): unknown {
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
