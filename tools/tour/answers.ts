import { id_c_msgCode } from '../../src/defs/tables/rowIds';
import type { Arrived } from './wire';

interface Answer {
  cmd: string;
  res: { v?: unknown; m?: number };
}

/** The frames among what has arrived, without those that are garbage on purpose. */
export function answersIn(arrived: readonly Arrived[]): Answer[] {
  return arrived.flatMap((one) => {
    try {
      return one.kind === 'frame' ? [JSON.parse(one.text) as Answer] : [];
    } catch {
      return [];
    }
  });
}

export const reasonOf = (code: number): string =>
  Object.entries(id_c_msgCode).find(([, own]) => own === code)?.[0] ?? String(code);
