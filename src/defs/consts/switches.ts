import type { MemberOf } from '../enums/members';

/** Features that a distribution channel may switch off. */
export const ignoreKeys = {
  buyDiamond: 1,
  firstRechage: 2,
  chat: 3,
  exchangeCode: 4,
  invite: 5,
  customer: 6,
} as const;
export type IgnoreKey = MemberOf<typeof ignoreKeys>;
