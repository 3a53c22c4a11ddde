import { HEROES } from './cast';

/** Partners who come with offers. The banner, the page and the pack of an offer all show the same one. */
export const OFFERED = { firstRecharge: 102, packs: [101, 203, 403] } as const;

/** What the pack with a partner is called. */
export const packNameOf = (partner: number): string =>
  `${HEROES.find(({ id }) => id === partner)!.name}的行囊`;
