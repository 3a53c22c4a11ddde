import { refuse } from './refuse';

/** What clients send is unchecked until it went through one of these. */

export function whole(value: unknown, least = 0, most = Number.MAX_SAFE_INTEGER): number {
  if (!Number.isSafeInteger(value) || (value as number) < least || (value as number) > most) {
    refuse('paramsError');
  }
  return value as number;
}

export function text(value: unknown, longest = 100): string {
  if (typeof value !== 'string' || value.length > longest) refuse('paramsError');
  return value;
}

/** Switches travel as booleans or as 0 and 1. */
export const flag = (value: unknown): 0 | 1 => (value ? 1 : 0);
