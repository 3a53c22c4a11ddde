import { isPlainObject } from '../../src/core/base/values';
import { refuse } from './refuse';

/** What clients send is unchecked until it went through one of these. */

export function whole(value: unknown, least = 0, most = Number.MAX_SAFE_INTEGER): number {
  if (!Number.isSafeInteger(value) || (value as number) < least || (value as number) > most) {
    refuse('paramsError');
  }
  return value as number;
}

/** An id that clients know as the key of a map, and so may send as a text. */
export const key = (value: unknown): number =>
  whole(typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value);

export function list<T>(value: unknown, read: (entry: unknown) => T, longest = Infinity): T[] {
  if (!Array.isArray(value) || value.length > longest) refuse('paramsError');
  return value.map((entry) => read(entry));
}

/** A list of ids, each only once however often it was sent. */
export const keys = (value: unknown): number[] => [...new Set(list(value, key))];

export const fields = (value: unknown): Readonly<Record<string, unknown>> =>
  isPlainObject(value) ? value : refuse('paramsError');

export function text(value: unknown, longest = 100): string {
  if (typeof value !== 'string' || value.length > longest) refuse('paramsError');
  return value;
}

/** Switches travel as booleans or as 0 and 1. */
export const flag = (value: unknown): 0 | 1 => (value ? 1 : 0);

const DEEPEST = 8;

/** Refuses what would throw when it is turned into a number, a key or JSON. All arguments pass this first. */
export function checkShape(value: unknown, depth = 0): void {
  if (typeof value !== 'object' || value === null) return;
  if (depth > DEEPEST) refuse('paramsError');
  for (const [name, inner] of Object.entries(value)) {
    if (name in Object.prototype) refuse('paramsError');
    checkShape(inner, depth + 1);
  }
}
