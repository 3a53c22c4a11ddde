import { chatChannelTypeKey as channel, chatTypeKey } from '../../../src/defs/enums/chat';
import { cmdID } from '../../../src/defs/models/chatEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { MINUTE } from '../../../src/rules/time/serverDays';
import type { Action } from '../../services/Action';
import { isSameDay } from '../../services/serverDay';
import type { Call } from '../Feature';
import { type Guild, memberIds } from '../guild/guilds';
import { guildTalk } from '../guild/guildTalk';
import { openTimes } from '../time/openTimes';
import { type Message, placeOf, remember, talkOf } from './Talk';

const field = dsConsts.ChatData;
const { serverId: home } = dsConsts.UserEntity;

/** Their rows. */
const News = { arenaPlace: 3, newGuild: 6, war: 10, worldBoss: 11 } as const;
const GuildNews = { joined: 19, left: 20, promoted: 21, newChairman: 22, newLevel: 23 } as const;
const WORLD_BOSS_TONIGHT = 7;
const TIPS = [8, 9, 12, 13, 14, 15, 16, 17, 18];
const TIP_EVERY = 2 * MINUTE;
/** One tip in so many runs above the fight. */
const ROLLS = 4;

const announcement = (
  row: number,
  channelType: number,
  now: number,
  args: readonly unknown[] = [],
): Message => ({
  [field.type]: chatTypeKey.sys,
  [field.channelType]: channelType,
  [field.sendTime]: now,
  [field.sysArgs]: [row, ...args],
});

/** Tells the players of a server, or of all, what has happened: over the fight and in the system's channel. */
export function announce(
  action: Action,
  news: keyof typeof News,
  args: readonly (string | number)[],
  serverId?: number,
): void {
  const { game, now, tell } = action;
  const isMeant = ({ user }: { user: { [home]: number } }): boolean => !serverId || user[home] === serverId;
  const lasting = announcement(News[news], channel.sys, now, args);
  talkOf(game).keep(placeOf(channel.sys, serverId), lasting);
  tell(isMeant, cmdID.update, lasting);
  tell(isMeant, cmdID.update, announcement(News[news], channel.roll, now, args));
}

/** Tells a guild in its channel what has happened in it. */
export function announceToGuild(
  action: Action,
  guild: Readonly<Guild>,
  news: keyof typeof GuildNews,
  about: string | number,
): void {
  const message = announcement(GuildNews[news], channel.guild, action.now, [about]);
  remember(
    guildTalk.change(action, guild.id, () => []),
    message,
  );
  action.tellEach(memberIds(guild), cmdID.update, message);
}

/** The tips that are true at present. */
function tipsOf({ now, openedAt }: Call): number[] {
  const { [dsConsts.OpenTimeData.worldBossOpenTime]: opens } = openTimes(now, openedAt);
  // He rests on the first day of a server.
  return now < opens && !isSameDay(openedAt, now) ? [WORLD_BOSS_TONIGHT, ...TIPS] : TIPS;
}

/** What the system's channel of a newcomer holds. */
export function newsFor(call: Call): Message[] {
  const { game, now, player } = call;
  const lately = [placeOf(channel.sys), placeOf(channel.sys, player.user[home])];
  const sent = (message: Message): number => message[field.sendTime] as number;
  return [
    ...tipsOf(call).map((row) => announcement(row, channel.sys, now - 10 * MINUTE)),
    ...lately.flatMap((place) => talkOf(game).at(place)),
  ].sort((a, b) => sent(a) - sent(b));
}

/** Tips come in turn, most of them in the chat's line. */
export function giveTips(call: Call, turn = 0): void {
  call.later(TIP_EVERY, (next) => giveTips(next, turn + 1));
  const tips = tipsOf(call);
  const channelType = turn % ROLLS === 0 ? channel.roll : channel.sys;
  call.push(cmdID.update, announcement(tips[turn % tips.length], channelType, call.now));
}
