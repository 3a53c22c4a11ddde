import { parameters } from '../../../content/data';
import { GOSSIP } from '../../../content/gossip';
import { chatChannelTypeKey as channel, chatTypeKey } from '../../../src/defs/enums/chat';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { cmdID } from '../../../src/defs/models/chatEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { nobleLevelOf } from '../../../src/rules/player';
import { readNumbers } from '../../../src/rules/text/parameters';
import { getStringLength } from '../../../src/rules/text/strings';
import { MINUTE } from '../../../src/rules/time/serverDays';
import type { Player } from '../../players/Player';
import type { Players } from '../../players/Players';
import { text, whole } from '../../services/input';
import { RateLimit } from '../../services/RateLimit';
import { refuse } from '../../services/refuse';
import type { Args } from '../../services/RouteTable';
import { type Call, type Feature, keepsake } from '../Feature';
import { findGuild, guildOf, memberIds } from '../guild/guilds';
import { guildTalk } from '../guild/guildTalk';

const user = dsConsts.UserEntity;
const field = dsConsts.ChatData;
const all = dsConsts.AllChatData;

type Message = Readonly<Record<number, unknown>>;

/** Messages that newcomers still hear. */
const REMEMBERED = 50;
const HORN_PRICE = 90;

/** Announcements that come by themselves, by their rows. */
const TIPS = [8, 7, 9] as const;
const TIP_EVERY = 4 * MINUTE;

const SERVICE_ANSWERS_AFTER = 2000;
const SERVICE_ANSWER = '您好，来信已经收到。值班的人喂完史莱姆，就回来看您的问题。';

const announcement = (row: number, channelType: number, now: number): Message => ({
  [field.type]: chatTypeKey.sys,
  [field.channelType]: channelType,
  [field.sendTime]: now,
  [field.sysArgs]: [row],
});

/** What was said lately in the open channels, as long as the server runs. */
class Talk {
  /** Nobody can type faster than this. */
  readonly pace = new RateLimit<number>(3, 10_000);
  private readonly lists = new Map<string, Message[]>();

  constructor(now: number) {
    this.lists.set(
      placeOf(channel.servers),
      GOSSIP.map(({ name, icon, text: content }, i) => ({
        [field.type]: chatTypeKey.user,
        [field.channelType]: channel.servers,
        [field.sendTime]: now - (GOSSIP.length - i) * MINUTE,
        [field.iconId]: icon,
        [field.userName]: name,
        [field.content]: content,
      })),
    );
  }

  at(place: string): readonly Message[] {
    return this.lists.get(place) ?? [];
  }

  keep(place: string, message: Message): void {
    this.lists.set(place, [...this.at(place), message].slice(-REMEMBERED));
  }
}

const talks = new WeakMap<Players, Talk>();

function talkOf({ players, now }: Call): Talk {
  let talk = talks.get(players);
  if (!talk) talks.set(players, (talk = new Talk(now)));
  return talk;
}

/** Each server has a channel of its own beside the common ones. */
const placeOf = (channelType: number, owner = 0): string => `${channelType} ${owner}`;
const ownPlace = ({ user: player }: Player): string => placeOf(channel.selfServer, player[user.serverId]);

/** Questions to the customer service with their answers. */
const lettersOf = keepsake<Message[]>('customerService', () => []);

function writeDown({ player, now }: Call, said: Args<'a_chat_sendData'>): Message {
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
    [field.nobleLevel]: nobleLevelOf({ ...author[user.noble] }, readNumbers(parameters[152]?.[3])),
    [field.shareFightType]: said.shareFightType,
    [field.shareMapId]: said.shareMapId,
    [field.shareBossId]: said.shareBossId,
    [field.teamId]: said.teamId,
  };
}

function check(call: Call, { content, ...invitation }: Args<'a_chat_sendData'>): void {
  const shared = [
    invitation.shareFightType,
    invitation.shareMapId,
    invitation.shareBossId,
    invitation.teamId,
  ].filter((id) => id !== undefined);
  for (const id of shared) whole(id);
  const words = text(content ?? '', 1000);
  if (!words && shared.length === 0) refuse('noWord');
  if (getStringLength(words) > parameters[38]![3]!) refuse('wordTooLong');
  if (!talkOf(call).pace.allows(call.player.id, call.now)) refuse('wordTooFast');
}

/** A barrage message costs a horn, or diamonds when the player has agreed to that. */
function payForHorn({ player }: Call): void {
  const buysHorns = player.user[user.exData][extra.autoBuyLittleHorn];
  const hasHorn = player.count(item.littleHorn) > 0;
  player.pay([hasHorn || !buysHorns ? [item.littleHorn, 1] : [item.diamond, HORN_PRICE]]);
}

function remember(messages: Message[], message: Message): void {
  messages.push(message);
  if (messages.length > REMEMBERED) messages.shift();
}

function askService({ player, push, later }: Call, question: Message): void {
  remember(lettersOf(player), question);
  push(cmdID.update, question);
  later(SERVICE_ANSWERS_AFTER, (call) => {
    const answer: Message = {
      [field.type]: chatTypeKey.user,
      [field.channelType]: channel.kefu,
      [field.sendTime]: call.now,
      [field.content]: SERVICE_ANSWER,
      [field.isKefu]: 1,
    };
    remember(lettersOf(call.player), answer);
    call.push(cmdID.update, answer);
  });
}

function tellGuild(call: Call, message: Message): void {
  const guild = findGuild(call.game, call.player.id) ?? refuse('joinInGildFirst');
  const { post, title } = guild.members[call.player.id];
  const signed = {
    ...message,
    [field.guildName]: guild.name,
    [field.position]: post,
    [field.guildEnnoble]: title,
  };
  remember(
    guildTalk.change(call, guild.id, () => []),
    signed,
  );
  call.tellEach(memberIds(guild), cmdID.update, signed);
}

/** Tips come in turn, every other one above the fight. */
function giveTip(turn: number, { push, now, later }: Call): void {
  const channelType = turn % 2 === 0 ? channel.roll : channel.sys;
  push(cmdID.update, announcement(TIPS[turn % TIPS.length], channelType, now));
  later(TIP_EVERY, (call) => giveTip(turn + 1, call));
}

/** Players talk to each other. */
export const chat: Feature = {
  entered({ later }) {
    later(MINUTE, (call) => giveTip(0, call));
  },

  answers: {
    a_chat_getNewList(call) {
      const talk = talkOf(call);
      return {
        [all.sysMsgList]: TIPS.map((row) => announcement(row, channel.sys, call.now - 10 * MINUTE)),
        [all.selfServerMsgList]: talk.at(ownPlace(call.player)),
        [all.serversMsgList]: talk.at(placeOf(channel.servers)),
        [all.guildMsgList]: guildTalk.find(call.game, guildOf(call.game, call.player.id).id) ?? [],
        [all.lotteryMsgList]: [],
        [all.kefuMsgList]: lettersOf(call.player),
      };
    },

    a_chat_sendData(call, said) {
      check(call, said);
      const { player, tell } = call;
      const message = writeDown(call, said);
      switch (said.channelType) {
        case channel.servers:
          talkOf(call).keep(placeOf(channel.servers), message);
          return tell(() => true, cmdID.update, message);
        case channel.selfServer: {
          const place = ownPlace(player);
          talkOf(call).keep(place, message);
          return tell((other) => ownPlace(other) === place, cmdID.update, message);
        }
        case channel.danmu:
          payForHorn(call);
          return tell(() => true, cmdID.update, message);
        case channel.kefu:
          return askService(call, message);
        case channel.guild:
          return tellGuild(call, message);
        default:
          return refuse('paramsError');
      }
    },
  },
};
