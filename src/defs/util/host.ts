import type { StyleRecord } from '../consts/styles';

/** What the running application lends to the shared functions; it fills this in at start-up. */
export interface Host {
  /** The start screen shows no statement picture. */
  hideStatement?: boolean;
  /** The native shell may have a style of its own. */
  fixed_getStyle?(id: number): StyleRecord | null | undefined;
}

export const host: Host = {};
