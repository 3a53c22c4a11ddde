import { Game } from '../../core/app/Game';
import type { MessageOrder } from '../../core/app/Message';
import { Emitter } from '../../core/base/Emitter';
import { BrowserBridge } from '../../core/bridge/BrowserBridge';
import { usePlatform } from '../../core/bridge/platform';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { SocketEvent, type WsClient } from '../../core/net/WsClient';
import { registerModels } from '../models';

/** All models in a game without a screen or a server. It notes what they send and say. */
export class ModelGame extends Game {
  sent: unknown[] = [];
  /** Messages by code with their values, and texts. */
  said: unknown[] = [];
  /** Answers the questions that the models ask the player. */
  answer = 'yes';
  /** The commands whose requests are unanswered. */
  private readonly open = new Set<string>();
  private readonly link = Object.assign(new Emitter(), {
    setTimeoutDuration: () => {},
    isAwaited: (command: string) => this.open.has(command),
    request: (command: string, args: object | null, _iface?: string, unless?: string) => {
      if (unless && this.open.has(command)) return false;
      this.open.add(command);
      this.sent.push([command, args]);
      return true;
    },
  }) as unknown as WsClient;

  override get client(): WsClient {
    return this.link;
  }
  override error({ id, data, cb, target }: MessageOrder): void {
    this.said.push([id, ...(data ?? [])]);
    cb?.call(target, this.answer);
  }
  override msgBox(text: unknown): void {
    this.said.push(text);
  }

  /** The server tells something, or answers. */
  push(command: string, value?: unknown): void {
    this.open.delete(command);
    this.client.emit(command, command, value);
  }
  refuse(command: string, code: number): void {
    this.open.delete(command);
    this.client.emit(SocketEvent.error, this.client, command, code, []);
  }
}

export function useGame(): ModelGame {
  usePlatform(new BrowserBridge());
  cmdDispather.off();
  registerModels();
  const game = new ModelGame();
  game.run();
  return game;
}
