import { ClientStateType } from '../../defs/enums/app';
import type { ModelName } from '../../defs/models/tables';
import { Emitter } from '../base/Emitter';
import type { Model } from '../model/Model';
import type { ModelOf } from '../model/Models';
import type { WsClient } from '../net/WsClient';
import type { ClientConfig } from './ClientConfig';
import type { Message, MessageOrder } from './Message';

/**
 * The application: start-up, configuration, the network client and the models. `App` gives the messages and
 * indicators their looks.
 */
export class Game extends Emitter {
  static instance: Game;

  private static readonly classes = new Map<ModelName, new () => Model>();
  private static readonly entities = new Map<ModelName, Model>();

  clientState: ClientStateType = ClientStateType.cst_init;
  client!: WsClient;
  config: ClientConfig = {};

  constructor() {
    super();
    Game.instance = this;
  }

  static registerSEntity(name: ModelName, modelClass: new () => Model): void {
    Game.classes.set(name, modelClass);
  }

  /** The model of a registered name. */
  static getEntity<N extends ModelName>(name: N): ModelOf<N> {
    return Game.entities.get(name) as ModelOf<N>;
  }

  /** Shows the message of a code or a text, and answers the screen that waits for a command. */
  error(_message: string | MessageOrder, _command?: { cmd: string; errorId: number }): void {}
  msgBox(_message: string | Message, _kind?: number): void {}
  showWaiting(_show: boolean, _timeout?: number): void {}
  closeWaiting(): void {}
  showWifi(_show: boolean): void {}
  closeWifi(): void {}
  showTip(): void {}
  playTalk(_id: number): void {}
  showHelp(_id: number, _args?: readonly unknown[], _activity?: boolean): void {}
  checkOpen(_url: string, _params?: unknown): { isOpen: boolean; tips: string } | undefined {
    return undefined;
  }
}
