/** Free cells that the equipment bag must have before a fight or a mail may bring more pieces. */
export const LEAST_ROOM = 20;
