import { Game } from '../../core/app/Game';
import { FeatureModel } from '../../core/model/FeatureModel';
import type { ModelOf } from '../../core/model/Models';
import { cmdID, prop_ChatEntity as key } from '../../defs/models/chatEntity';
import { newChannels } from './channels';
import * as features from './features';
import { type ChatMessage, type ChatRecord, formatChat } from './messages';

declare module '../../core/model/Models' {
  interface Models {
    chatEntity: ChatEntity;
  }
}

/** The last messages of all chat channels, and the way to say something. */
export class ChatEntity extends FeatureModel('chatEntity', key, features) {
  /** In the order of their ids. */
  readonly channels = newChannels();
  /** The newest message of the channels in which players talk. */
  lastMsg: ChatRecord | undefined;
  /** When the player's last message went out. */
  sentAt: Date | undefined;

  override init(): void {
    this.ask(cmdID.initData, 'a_chat_getNewList', {});
  }

  getMsgList(channelType: number): readonly ChatRecord[] {
    return this.channels.get(channelType)?.msgList ?? [];
  }

  clearList(channelType: number): void {
    const channel = this.channels.get(channelType);
    if (channel) channel.msgList = [];
  }

  formatChat(record: ChatRecord): ChatMessage {
    return formatChat(record, this.user.getId());
  }

  showLast(message: ChatRecord): void {
    this.lastMsg = message;
    this.publish('cp_lastMsg');
  }

  // ---- other models

  get user(): ModelOf<'userEntity'> {
    return Game.getEntity('userEntity');
  }
  get account(): ModelOf<'accountEntity'> {
    return Game.getEntity('accountEntity');
  }
}
