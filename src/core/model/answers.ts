/** What a waiting screen hears when its command was refused. */
export interface Refusal {
  cmd?: string;
  /** The message code that was shown. */
  errorId: number;
}

/** The answer to a command. Its data can only be read after `errorId` was tested. */
export type Answer<T extends object = object> = (T & { errorId?: undefined }) | Refusal;
