/*
 * Takes in the server's messages and passes them on to whoever shows them. The first answer fills
 * the channel lists and picks the last line from them; each later message is added to its channel,
 * becomes the last line if players talk there, and is then told under the value that fits the
 * channel. The values read the same lists, so a message is stored before it is told.
 */
import { type Feature, told } from '../../core/model/Feature';
import { chatChannelTypeKey as channel, type ChatChannelType } from '../../defs/enums/chat';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/chatEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { ChatEntity } from './ChatEntity';
import type { ChatMessage, ChatRecord } from './messages';

const field = dsConsts.ChatData;
const lists = dsConsts.AllChatData;

type AllChat = Readonly<Record<number, readonly ChatRecord[] | undefined>>;

/**
 * Roll and barrage have no list here, so a new set of lists leaves what they hold untouched.
 */
const SOURCES: readonly (readonly [ChatChannelType, number])[] = [
  [channel.sys, lists.sysMsgList],
  [channel.selfServer, lists.selfServerMsgList],
  [channel.servers, lists.serversMsgList],
  [channel.guild, lists.guildMsgList],
  [channel.lottery, lists.lotteryMsgList],
  [channel.kefu, lists.kefuMsgList],
];

/**
 * A message without a time counts as the oldest.
 */
const sentAt = (message: ChatRecord | undefined): number => message?.[field.sendTime] ?? 0;

/** The newest last message of the channels in which players talk; on a tie, the first channel's. */
function newestOf({ channels }: ChatEntity): ChatRecord | undefined {
  let newest: ChatRecord | undefined;
  for (const { msgList, isUpdateLastMsg } of channels.values()) {
    const last = isUpdateLastMsg ? msgList.at(-1) : undefined;
    // Strictly greater, so a later channel with the same time does not replace an earlier one.
    if (last && (!newest || sentAt(last) > sentAt(newest))) newest = last;
  }
  return newest;
}

/** Shows a new message where its channel is read. */
function tellNews(chat: ChatEntity, message: ChatRecord): void {
  const formatted = chat.formatChat(message);
  switch (message[field.channelType]) {
    case channel.roll:
      return chat.tell('cp_sysTopNotice', formatted);
    case channel.danmu:
      // Hiding stops the display; the message is already in its list.
      if (!chat.user.getExData()[extra.hideDanmu]) chat.tell('cp_danmu', { msg: formatted });
      return;
    // There is no return: a message of this channel renews its list and is then told as
    // cp_chatUpdate too.
    case channel.kefu:
      chat.publish('cp_kefuMsgList');
  }
  chat.tell('cp_chatUpdate', formatted);
}

export const receiving = {
  values: {
    cp_sysTopNotice: told<ChatMessage>(),
    cp_danmu: told<{ msg: ChatMessage }>(),
    cp_chatUpdate: told<ChatMessage>(),
    cp_msgList: (chat: ChatEntity, { channelType }: { channelType: number }) => ({
      channelType,
      msgList: chat.getMsgList(channelType).map((message) => chat.formatChat(message)),
    }),
    cp_lastMsg: (chat: ChatEntity) => chat.lastMsg && { msg: chat.formatChat(chat.lastMsg) },
    cp_kefuMsgList: (chat: ChatEntity) => chat.getMsgList(channel.kefu),
  },

  commands: {
    [cmdID.getChatByType]: (chat: ChatEntity, { channelType }: { channelType: number }) =>
      chat.publish('cp_msgList', { channelType }),
  },

  answers: {
    [cmdID.initData]: (chat: ChatEntity, all: AllChat | null | undefined) => {
      // A copy, because later messages are pushed onto it and shifted off. A list that is absent
      // from the answer empties its channel. Each id in SOURCES has an entry in newChannels, which
      // the `!` relies on.
      for (const [id, list] of SOURCES) chat.channels.get(id)!.msgList = [...(all?.[list] ?? [])];
      const newest = newestOf(chat);
      if (newest) chat.showLast(newest);
    },

    [cmdID.update]: (chat: ChatEntity, message?: ChatRecord) => {
      if (!message) return;
      const target = chat.channels.get(message[field.channelType]);
      if (!target) return;
      target.msgList.push(message);
      if (target.msgList.length > target.cap) target.msgList.shift();
      // No times are compared here: the message that arrives last counts as the newest.
      if (target.isUpdateLastMsg) chat.showLast(message);
      tellNews(chat, message);
    },
  },
} satisfies Feature<'chatEntity'>;
