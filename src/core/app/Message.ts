import type { Callback } from '../../platform/clock/Timers';

/** What a model or the network asks to be shown: a message code with its arguments. */
export interface MessageOrder {
  id: number;
  data?: readonly unknown[] | undefined;
  cb?: Callback | undefined;
  target?: unknown;
  from?: unknown;
}

/** A message as it is shown. The kind decides which fields are read. */
export interface Message {
  id?: number;
  type?: number;
  text?: string;
  /** What a confirmed box does. */
  actionType?: number;
  cb?: Callback | undefined;
  target?: unknown;
  align?: string;
  /** A confirm box with a check box. */
  isCheck?: boolean;
  getItemInfo?: { itemId: number; itemNum: number };
  gainWayInfo?: { itemId: number; buyNum: number };
  combatInfo?: { curCombat: number; addCombat: number };
  rewardsInfo?: { itemData: readonly unknown[] };
}

/** The properties of a hero that have risen, by their labels. */
export interface HeroGains {
  job: string;
  rises: readonly (readonly [label: string, amount: number])[];
}
