/** The tutorial's guides by their ids; it is over once `last` is finished. */
export const GUIDES = { first: 10_000, weapon: 10_002, mage: 10_004, lastForced: 10_005, last: 10_006 };
