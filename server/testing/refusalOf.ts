import { id_c_msgCode } from '../../src/defs/tables/rowIds';
import { Refusal } from '../services/refuse';

/** The name of the reason for which a request is refused; nothing when it is answered. */
export function refusalOf(ask: () => unknown): string | undefined {
  try {
    ask();
    return undefined;
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return Object.entries(id_c_msgCode).find(([, code]) => code === error.code)?.[0];
  }
}
