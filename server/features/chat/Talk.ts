/*
 * Makes chat messages, remembers the latest and passes them on to those who should hear them.
 * speak has writeDown build the message and then takes one of two ways: guild talk is signed and
 * kept by guild, everything else is kept in Talk under a place. Both ways trim their lists with
 * remember and keep a message before sending it.
 */
import { parameters } from '../../../content/data';
import {
  type ChatChannelType,
  chatChannelTypeKey as channel,
  chatTypeKey,
} from '../../../src/defs/enums/chat';
import { cmdID } from '../../../src/defs/models/chatEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { nobleLevelOf } from '../../../src/rules/player';
import { readNumbers } from '../../../src/rules/text/parameters';
import { isNeighbourId } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import { RateLimit } from '../../services/RateLimit';
import { refuse } from '../../services/refuse';
import type { Args } from '../../services/RouteTable';
import type { Call } from '../Feature';
import { findGuild, memberIds } from '../guild/guilds';
import { guildTalk } from '../guild/guildTalk';
import { lasting } from '../shared';

const user = dsConsts.UserEntity;
const field = dsConsts.ChatData;

export type Message = Readonly<Record<number, unknown>>;

/** Messages that newcomers still hear. Neighbours never fall silent, so theirs are counted by themselves. */
const REMEMBERED = { players: 50, neighbours: 30 };

/** What was said lately in the open channels, as long as the server runs. */
class Talk {
  /** Nobody can type faster than this. */
  readonly pace = new RateLimit<number>(3, 10_000);
  /**
   * Keyed by placeOf, so by channel type and server id; common channels have the id 0.
   */
  private readonly lists = new Map<string, Message[]>();

  at(place: string): readonly Message[] {
    return this.lists.get(place) ?? [];
  }

  /**
   * Works on a copy, so a list that at has handed out earlier does not change under its reader.
   */
  keep(place: string, message: Message): void {
    const messages = [...this.at(place)];
    remember(messages, message);
    this.lists.set(place, messages);
  }
}

export const talkOf = lasting(() => new Talk());

/** Each server has a channel of its own beside the common ones. */
export const placeOf = (channelType: ChatChannelType, serverId = 0): string => `${channelType} ${serverId}`;
export const ownPlace = ({ user: player }: Player): string =>
  placeOf(channel.selfServer, player[user.serverId]);

const isNeighbours = (message: Message): boolean => isNeighbourId(Number(message[field.userId]));

/**
 * Changes the list in place. With 50 messages of players and 30 of neighbours, one more from a
 * player drives out the oldest of the players' and leaves the 30 alone.
 */
export function remember(messages: Message[], message: Message): void {
  messages.push(message);
  const isSmallTalk = isNeighbours(message);
  const alike = messages.filter((one) => isNeighbours(one) === isSmallTalk);
  // Each call adds one message, so taking out one of the same kind is enough to stay within the
  // limit.
  if (alike.length > REMEMBERED[isSmallTalk ? 'neighbours' : 'players'])
    messages.splice(messages.indexOf(alike[0]), 1);
}

/**
 * Who speaks is read from the player's own data; only the channel, the words and what is shared
 * come from the request.
 */
export function writeDown(
  { player, now }: Pick<Call, 'player' | 'now'>,
  said: Args<'a_chat_sendData'>,
): Message {
  const { user: author } = player;
  return {
    [field.type]: chatTypeKey.user,
    [field.channelType]: said.channelType,
    [field.sendTime]: now,
    [field.serverId]: author[user.serverId],
    [field.userId]: author[user.id],
    [field.iconId]: author[user.iconId],
    [field.userName]: author[user.nickName],
    [field.content]: said.content,
    [field.medalTitle]: author[user.medalTitle],
    [field.achieveLvl]: author[user.achieveLvl],
    [field.rebirthLvl]: author[user.rebirthLvl],
    [field.nobleLevel]: nobleLevelOf({ ...author[user.noble] }, readNumbers(parameters[id_c_game.vip]?.[3])),
    [field.shareFightType]: said.shareFightType,
    [field.shareMapId]: said.shareMapId,
    [field.shareBossId]: said.shareBossId,
    [field.teamId]: said.teamId,
  };
}

function tellGuild(call: Call, message: Message): void {
  const guild = findGuild(call.game, call.player.id) ?? refuse('joinInGildFirst');
  const { post, title } = guild.members[call.player.id];
  // Post and title are copied as they are now, so a later promotion does not alter messages
  // already kept.
  const signed = {
    ...message,
    [field.guildName]: guild.name,
    [field.position]: post,
    [field.guildEnnoble]: title,
  };
  // A guild that has not talked yet starts with an empty list, which remember then fills in place.
  remember(
    guildTalk.change(call, guild.id, () => []),
    signed,
  );
  call.tellEach(memberIds(guild), cmdID.update, signed);
}

/** The caller says something where players talk. */
export function speak(call: Call, said: Args<'a_chat_sendData'>): void {
  const message = writeDown(call, said);
  if (said.channelType === channel.guild) return tellGuild(call, message);
  const isOwn = said.channelType === channel.selfServer;
  // Any channel that is neither the guild's nor the own server's is kept in the common place.
  const place = isOwn ? ownPlace(call.player) : placeOf(channel.servers);
  talkOf(call.game).keep(place, message);
  // Talk of one server reaches only players whose own place is the same; common talk passes the
  // test for everybody.
  call.tell((other) => !isOwn || ownPlace(other) === place, cmdID.update, message);
}
