import type { GameRows } from '../defs/tables/gameRows';
import { readGroups, readNumbers } from './text/parameters';

export type NobleRecord = [
  /** Score; a point for every full step. */
  spent: number,
  points: number,
  joined: 0 | 1,
  unused: number,
  /** When the daily gift of each level was last taken. */
  claims: Record<number, number>,
  /** Levels whose discount gift is bought. */
  bought: number[],
  /** Daily gifts below this level are no longer given. */
  loginLevel: number,
];

export const noblePlace = { spent: 0, points: 1, joined: 2, claims: 4, bought: 5, loginLevel: 6 } as const;

export const GiftKind = { daily: 0, discount: 1 } as const;

type Parameters = GameRows[152] | null | undefined;

const USUAL_PRICE = 500;

/** In score. */
export const joinPriceOf = (row: Parameters): number => row?.[0] || USUAL_PRICE;

/** The reward rows of a level, and the diamonds for its discount gift. Level 0 shows those of the first. */
export function giftsOfLevel(row: Parameters, level: number) {
  const place = Math.max(0, level - 1);
  const [discount = 0, price = 0] = readGroups(row?.[5], ',', ':').at(place) ?? [];
  return { daily: readNumbers(row?.[4]).at(place) ?? 0, discount, price };
}
