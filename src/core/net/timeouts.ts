/** For a socket to open. */
export const CONNECT_TIMEOUT = 5000;

/** Silence after which the connection counts as lost. */
export const RECEIVE_TIMEOUT = 6000;

/** For a request that the player waits for; the waiting indicator stays up as long. */
export const ANSWER_TIMEOUT = 10_000;

/** Within this time a second tap counts as part of the first. */
export const TAP_REST = 600;
