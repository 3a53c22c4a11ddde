/*
 * Decides whether the player may say something and sends it. A wish passes three gates in turn:
 * level or trusted account, consent to buy horns for a barrage message, and the limits on text and
 * pace. The first gate that fails ends the command with a message or a question. What passes
 * starts the pause anew and goes to a platform hook, or to the server if the hook does not take
 * it.
 */
import { newDate } from '../../core/base/serverClock';
import { callHook } from '../../core/bridge/platform';
import { AccountStatus } from '../../core/login/records';
import { exeCmd } from '../../core/model/commands';
import type { Feature } from '../../core/model/Feature';
import { chatChannelTypeKey, type ChatChannelType } from '../../defs/enums/chat';
import { userExDataKey as extra } from '../../defs/enums/player';
import { definitions } from '../../core/bridge/definitions';
import { cmdID } from '../../defs/models/chatEntity';
import { cmdID as userCommand } from '../../defs/models/userEntity';
import { routeArgs } from '../../defs/protocol/routeArgs';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getStringLength } from '../../rules/text/strings';
import { secondsLeft } from '../../rules/time/secondsLeft';
import type { ChatEntity } from './ChatEntity';
import { confirm } from '../confirm';

/** What a player says, or the fight to which he invites. */
export interface ChatWish {
  content?: string;
  channelType: ChatChannelType;
  shareFightType?: number;
  shareMapId?: number;
  shareBossId?: number;
  teamId?: number;
}

export const LEAST_LVL = 30;
/** Diamonds for a barrage message without a horn. */
const HORN_PRICE = 90;

/**
 * Either condition is enough to talk: a trusted account at level 29 may, and so may any account
 * from level 30.
 */
export const isTooYoung = ({ account, user }: ChatEntity): boolean =>
  account.status < AccountStatus.trusted && user.getLvl() < LEAST_LVL;

const needsHorn = ({ user }: ChatEntity, { channelType }: ChatWish): boolean =>
  channelType === chatChannelTypeKey.danmu && !user.getExData()[extra.autoBuyLittleHorn];

/** Lets the game buy horns from now on; the message itself has to be sent again. */
function offerHorns(chat: ChatEntity): void {
  confirm(chat, code.noticeAutoBuyLittleHorn, [HORN_PRICE], () => {
    // Sent along with the consent, so that the request carries the player's present choice about
    // barrage messages.
    const hideDanmu = chat.user.getExData()[extra.hideDanmu] as number | undefined;
    exeCmd(userCommand.updateSetting, { setArgsObj: { isAutoBuyLaba: 1, hideDanmu } });
  });
}

function faultOf({ sentAt }: ChatEntity, { content, shareFightType }: ChatWish): number | undefined {
  // Value 1 is the pause in seconds, value 3 the greatest length. Without the row there is neither
  // a limit nor a pause.
  const rules = getItemById(cfg_c_game, id_c_game.chatCfg);
  // An invitation to a fight may come without text, but it has to keep the pause too.
  if (!shareFightType) {
    if (!content) return code.noWord;
    if (getStringLength(content) > (rules?.[3] ?? Infinity)) return code.wordTooLong;
  }
  // Before the first message sentAt is undefined, so nothing has to be waited for. With a pause of
  // 5 seconds, a message after 4.9 is too fast and one after 5 is not.
  const isTooFast = sentAt && secondsLeft(sentAt, rules?.[1] ?? 0) > 0;
  return isTooFast ? code.wordTooFast : undefined;
}

export const sending = {
  commands: {
    [cmdID.sendData]: (chat: ChatEntity, wish: ChatWish) => {
      if (isTooYoung(chat)) return chat.refuse(cmdID.sendData, code.noLvlToTalk);
      if (needsHorn(chat, wish)) return offerHorns(chat);
      const fault = faultOf(chat, wish);
      if (fault) return chat.refuse(cmdID.sendData, fault);
      // Set after all checks, so a refused message does not prolong the pause.
      chat.sentAt = newDate();
      const { content, channelType, shareFightType, shareMapId, shareBossId, teamId } = wish;
      // Zeros become undefined and are thereby left out of the arguments: a teamId of 0 is not
      // sent.
      const said = {
        content,
        channelType,
        shareFightType: shareFightType || undefined,
        shareMapId: shareMapId || undefined,
        shareBossId: shareBossId || undefined,
        teamId: teamId || undefined,
      };
      const args = routeArgs('a_chat_sendData', said)!;
      // A truthy result means that the hook has dealt with the message; sending it here as well
      // would say it twice.
      if (!callHook('fixed_chatSend', wish, cmdID.sendData, args, definitions, chat)) {
        chat.buy(cmdID.sendData, 'a_chat_sendData', said);
      }
    },
  },

  answers: { [cmdID.sendData]: () => ({ success: true }) },
} satisfies Feature<'chatEntity'>;
