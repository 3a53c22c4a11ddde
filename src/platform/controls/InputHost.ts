import type { TextInput } from './TextInput';

/** Where the player types; a browser lays a real input element over the field. */
export interface InputHost {
  /** Gives the field the cursor. */
  edit(field: TextInput): void;
  /** The field is gone from the screen. */
  leave(field: TextInput): void;
}

/** Without a host fields are written by code only. */
export const typing: { host: InputHost | undefined } = { host: undefined };
