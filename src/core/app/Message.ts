import type { Callback } from '../../platform/clock/Timers';

/** What a model or the network asks to be shown: a message code with its arguments. */
export interface MessageOrder {
  id: number;
  data?: readonly unknown[] | undefined;
  cb?: Callback | undefined;
  target?: unknown;
  from?: unknown;
}

/** A message as a box shows it. */
export interface Message {
  id?: number;
  type?: number;
  text?: string;
  actionType?: number;
  cb?: Callback;
  target?: unknown;
  align?: string;
  isCheck?: boolean;
}
