/*
 * Sets up the empty store of each chat channel, with the number of lines it keeps and whether its
 * lines count as talk. Messages of a channel that is not in this map are dropped on arrival.
 */
import { chatChannelTypeKey as channel, type ChatChannelType } from '../../defs/enums/chat';
import type { ChatRecord } from './messages';

/** What is remembered of one channel. */
export interface Channel {
  /** Oldest first. */
  msgList: ChatRecord[];
  /**
   * A pushed message beyond this number drives out the oldest one.
   */
  readonly cap: number;
  /** Players talk here: the menu shows the last line. */
  readonly isUpdateLastMsg: boolean;
}

export type Channels = ReadonlyMap<number, Channel>;

const LONG = 100;

const talk = (id: ChatChannelType): [number, Channel] => [
  id,
  { msgList: [], cap: LONG, isUpdateLastMsg: true },
];
const aside = (id: ChatChannelType, cap: number): [number, Channel] => [
  id,
  { msgList: [], cap, isUpdateLastMsg: false },
];

/**
 * The order matters: of equally young last lines, that of the earlier channel wins.
 */
export const newChannels = (): Channels =>
  new Map([
    talk(channel.sys),
    aside(channel.roll, 1),
    aside(channel.danmu, 1),
    talk(channel.servers),
    talk(channel.guild),
    talk(channel.selfServer),
    aside(channel.lottery, LONG),
    aside(channel.kefu, LONG),
  ]);
