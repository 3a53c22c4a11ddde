import type { Command } from '../../defs/models/tables';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import type { ResultOf } from './inferred';

/** What a waiting screen hears when its command was refused. */
export interface Refusal {
  cmd?: string;
  /** The message code that was shown. */
  errorId: number;
}

/** An answer with data of a given type. The data can only be read after `errorId !== undefined` was tested. */
export type Answer<T = object> = (T extends null ? null : T & { errorId?: undefined }) | Refusal;

/**
 * Whether the link was lost or silent. Dialogs that close with any answer stay open then, so that the player can try
 * again.
 */
export const isUnanswered = ({ errorId }: { errorId?: number | undefined }): boolean =>
  errorId === id_c_msgCode.connectFail || errorId === id_c_msgCode.checkYourNet;

type Heard<T> = T extends Refusal ? Refusal : Answer<T>;

/** The parameter of a screen's handler: `on_cmd_mail_pickItems(answer: AnswerTo<'cmd_mail_pickItems'>)` */
export type AnswerTo<C extends Command> = Heard<ResultOf<C>> | Refusal;

/** Rules out handlers that declare the data as optional fields, and so could read it without testing `errorId`. */
type WithoutData<T> = T extends object
  ? Refusal & { [K in Exclude<keyof T, keyof Refusal>]: unknown }
  : never;

/** Whoever waits for the answer to a command has the method "on_" + its id. Only commands with a result get one. */
export type AnswerTarget<C extends Command> = {
  readonly [K in C as `on_${K}`]: [ResultOf<K>] extends [never]
    ? never
    : (answer: AnswerTo<K> | WithoutData<ResultOf<K>>) => void;
};

/** A target for callers that are not screens: `exeCmd(id, params, onAnswer(id, (answer) => …))` */
export const onAnswer = <C extends Command>(id: C, hear: (answer: AnswerTo<C>) => void): AnswerTarget<C> =>
  ({ [`on_${id}`]: hear }) as AnswerTarget<C>;
