/*
 * Serves the chat lists a player reads and takes in what he writes. A message is checked first and
 * then goes by its channel: the open channels and the guild's get it through `speak` and perhaps
 * an answer from a neighbour, a barrage message is paid for and told to everybody, and a letter to
 * the service gets a standing answer. `entered` sets going the timers that make the system and the
 * neighbours talk unasked.
 */
import { parameters } from '../../../content/data';
import { chatChannelTypeKey as channel, chatTypeKey } from '../../../src/defs/enums/chat';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { cmdID } from '../../../src/defs/models/chatEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { getStringLength } from '../../../src/rules/text/strings';
import { MINUTE } from '../../../src/rules/time/serverDays';
import { text, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Args } from '../../services/RouteTable';
import { type Call, type Feature, keepsake } from '../Feature';
import { guildOf } from '../guild/guilds';
import { guildTalk } from '../guild/guildTalk';
import { giveTips, newsFor } from './announcing';
import { answerSoon, chatter, keepTalking } from './smallTalk';
import { type Message, ownPlace, placeOf, remember, speak, talkOf, writeDown } from './Talk';

const { exData } = dsConsts.UserEntity;
const field = dsConsts.ChatData;
const all = dsConsts.AllChatData;

const HORN_PRICE = 90;

const SERVICE_ANSWERS_AFTER = 2000;
const SERVICE_ANSWER = '您好，来信已经收到。值班的人喂完史莱姆，就回来看您的问题。';

/** Questions to the customer service with their answers. */
const lettersOf = keepsake<Message[]>('customerService', () => []);

/**
 * A message may lack words if it shares something: a `teamId` alone passes, while neither words
 * nor an id gives `noWord`. The pace is asked last, so a message refused for its content never
 * gets that far.
 */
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
  if (getStringLength(words) > parameters[id_c_game.chatCfg]![3]!) refuse('wordTooLong');
  if (!talkOf(call.game).pace.allows(call.player.id, call.now)) refuse('wordTooFast');
}

/** A barrage message costs a horn, or diamonds when the player has agreed to that. */
function payForHorn({ player }: Call): void {
  const buysHorns = player.user[exData][extra.autoBuyLittleHorn];
  const hasHorn = player.count(item.littleHorn) > 0;
  // With two horns one is taken, whatever the setting; with none and the setting on, 90 diamonds.
  // With none and the setting off a horn is still asked for, which leaves the lack of it to `pay`.
  player.pay([hasHorn || !buysHorns ? [item.littleHorn, 1] : [item.diamond, HORN_PRICE]]);
}

function askService({ player, push, later }: Call, question: Message): void {
  remember(lettersOf(player), question);
  push(cmdID.update, question);
  // The callback has a `call` of its own, so the answer bears the time at which it is given, two
  // seconds after the question.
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

/** Players talk to each other. */
export const chat: Feature = {
  entered(call) {
    call.later(MINUTE, giveTips);
    // Returns at once while its timer runs, so a second visitor does not double the talk.
    keepTalking(call.game);
  },

  answers: {
    a_chat_getNewList(call) {
      // Comes before the lists are read, so that they hold the remarks that have fallen due.
      chatter(call);
      const { game, player } = call;
      const talk = talkOf(game);
      return {
        [all.sysMsgList]: newsFor(call),
        [all.selfServerMsgList]: talk.at(ownPlace(player)),
        [all.serversMsgList]: talk.at(placeOf(channel.servers)),
        [all.guildMsgList]: guildTalk.find(game, guildOf(game, player.id).id) ?? [],
        [all.lotteryMsgList]: [],
        [all.kefuMsgList]: lettersOf(player),
      };
    },

    a_chat_sendData(call, said) {
      check(call, said);
      switch (said.channelType) {
        case channel.servers:
        case channel.selfServer:
        case channel.guild:
          // `speak` has to come first: `answerSoon` notes the last words of the channel and drops
          // the answer if others have followed. Noted earlier, the player's own message would
          // count as such.
          speak(call, said);
          return answerSoon(call, said.channelType, text(said.content ?? '', 1000));
        case channel.danmu:
          // Payment comes before the message is told. No list of `a_chat_getNewList` holds it, so
          // those who come later do not find it there.
          payForHorn(call);
          return call.tell(() => true, cmdID.update, writeDown(call, said));
        case channel.kefu:
          return askService(call, writeDown(call, said));
        // The channels of the system, `sys` and `roll`, have no case here, so players cannot write
        // in them.
        default:
          return refuse('paramsError');
      }
    },
  },
};
