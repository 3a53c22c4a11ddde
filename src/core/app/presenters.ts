import { BaseDialog } from '../../platform/screen/BaseDialog';
import type { HeroGains, Message } from './Message';

/** The pop-ups that show messages. The widgets install them here; until then a message only goes to the console. */
export interface Presenters {
  /** Texts that fly up, one after another. */
  fly(text: string): void;
  /** A box with one button, or with a question. */
  box(message: Message): void;
  getItem(info: NonNullable<Message['getItemInfo']>): void;
  combat(info: NonNullable<Message['combatInfo']>): void;
  gains(gains: HeroGains): void;
  /** The dialogs that block the screen during a command, and without a connection. */
  waiting(): BaseDialog;
  wifi(): BaseDialog;
}

const toConsole = (what: unknown): void => console.info(what);

export const presenters: Presenters = {
  fly: toConsole,
  box: toConsole,
  getItem: toConsole,
  combat: toConsole,
  gains: toConsole,
  waiting: () => new BaseDialog(),
  wifi: () => new BaseDialog(),
};
