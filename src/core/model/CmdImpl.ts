import { get, restore } from '../base/pool';

/** A posted command. It is emptied and used again as soon as it has been served. */
export class CmdImpl {
  id: string | 0 = 0;
  params: unknown = undefined;
  /** Runs at once instead of with a later frame. */
  sync = false;
  waitting = false;
  /** The renewal that has posted it, or 0. */
  renewal = 0;

  static get(): CmdImpl {
    return get('CmdImpl', CmdImpl);
  }

  static restore(command: CmdImpl): void {
    command.id = 0;
    command.params = undefined;
    command.sync = false;
    command.waitting = false;
    command.renewal = 0;
    restore('CmdImpl', command);
  }
}
