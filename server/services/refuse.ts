import { id_c_msgCode } from '../../src/defs/tables/rowIds';

export type Reason = keyof typeof id_c_msgCode;

/** An answer that says no: the client shows the message of its code, with the values in its places. */
export class Refusal extends Error {
  readonly code: number;
  readonly values: readonly unknown[];

  constructor(code: number, values: readonly unknown[] = []) {
    super(`refused with ${code}`);
    this.code = code;
    this.values = values;
  }
}

export function refuse(reason: Reason, ...values: unknown[]): never {
  throw new Refusal(id_c_msgCode[reason], values);
}
