/*
 * Shows a player's message with its author and a bubble that fits the text, and makes the bubble
 * an invitation if the message shares a fight. Everything starts with show, which stores the
 * message before the other methods read it. A click on an invitation checks whether the feature is
 * open, closes the chat and starts the battle; a click on the picture opens the author's profile.
 */
import type { StageNode } from '../../platform/node/StageNode';
import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import { BattleType, BossBattleType } from '../../defs/enums/battle';
import { chatChannelTypeKey } from '../../defs/enums/chat';
import { fightTypeKey } from '../../defs/enums/fights';
import { guildPostKey } from '../../defs/enums/guild';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { c_bossOther_mapId } from '../../defs/tables/columns';
import { id_c_open } from '../../defs/tables/rowIds';
import { getStyle } from '../../defs/util/display';
import { getResPath } from '../../defs/util/resPath';
import { getOpenConditon } from '../../defs/util/rowReaders';
import type { ChatMessage, ChatRecord } from '../../model/chat/messages';
import { player } from '../../model/player';
import { ChatUserItemUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { formUserChatMsg } from '../../widgets/chat/chatText';

const field = dsConsts.ChatData;

const STYLE = 26;
/**
 * Width at which the text wraps. The bubble can be wider by the padding, up to 450 for text that
 * keeps to it.
 */
const WIDTH = 430;
/** Room in the bubble around its text. */
const PAD = { x: 20, y: 26 };

const NAME_COLOUR = {
  usual: '#ffffff',
  chairman: '#ff0000',
  gold: '#fffc69',
  pink: '#ff8dff',
  blue: '#4ddbff',
};

/** In the guild a name shows post and rank. */
function nameColour(author: ChatRecord): string {
  // Posts and ranks count only in the guild channel, so the same author is white elsewhere.
  if (author[field.channelType] !== chatChannelTypeKey.guild) return NAME_COLOUR.usual;
  const post = author[field.position];
  const rank = author[field.guildEnnoble] ?? 0;
  // The order matters: the post of chairman beats every rank, and a vice chairman is gold even
  // with rank 0. For others rank 10 gives gold, 7 pink, 3 blue and 1 the usual white.
  if (post === guildPostKey.chairman) return NAME_COLOUR.chairman;
  if (post === guildPostKey.viceChairman || rank >= 10) return NAME_COLOUR.gold;
  if (rank >= 5) return NAME_COLOUR.pink;
  return rank >= 2 ? NAME_COLOUR.blue : NAME_COLOUR.usual;
}

/** A player's words in a bubble. */
export class ChatUserItem extends ChatUserItemUI {
  protected message!: ChatMessage;

  show(message: ChatMessage): this {
    this.message = message;
    this.showAuthor(message.chatData);
    this.showWords();
    const { [field.shareFightType]: fightType, [field.shareBossId]: bossId } = message.chatData;
    // Both a fight type and a boss id are needed; with either missing or 0 the bubble does not
    // react to clicks.
    if (fightType && bossId) this.invite();
    return this;
  }

  /**
   * The click is bound to the parent of the background image, so it covers the text and arrow of
   * the bubble too if they lie in the same node.
   */
  private get bubble(): StageNode {
    return this.m_img_Chatqp.parent!;
  }

  private showAuthor(author: ChatRecord): void {
    const { [field.nobleLevel]: noble, [field.medalTitle]: medal } = author;
    this.m_txt_Name.text = author[field.userName] ?? '';
    this.m_txt_Name.color = nameColour(author);
    // The fallback uses || so that an icon id of 0 also leads to picture 1, not only a missing
    // one.
    this.m_img_Avatar.skin = getResPath(ResType.rt_head, author[field.iconId] || 1);
    this.m_img_Vipbg.visible = !!noble;
    this.m_txt_Vip.text = noble ?? '';
    this.m_img_Medal.visible = !!medal;
    if (medal) this.m_img_Medal.skin = getResPath(ResType.rt_chatMedal, medal);
    // Called last, after picture and visibility are set, so the platform's hook has the final say
    // on the medal.
    callHook('fixed_HideMedal', this.m_img_Medal);
  }

  private showWords(): void {
    const { message, m_div_Chat: words, m_img_Chatqp: back } = this;
    // The player's own messages use the second set of bubble pictures, those of others the first.
    const side = message.myUserId === message.chatData[field.userId] ? 2 : 1;
    back.skin = getResPath(ResType.rt_commRes, `chat_pop_bg${side}`, ResFolder.ui_left);
    this.m_img_Arrow.skin = getResPath(ResType.rt_commRes, `chat_pop_arrow${side}`, ResFolder.ui_left);
    Object.assign(words.style, getStyle(STYLE), { width: WIDTH });
    words.innerHTML = formUserChatMsg(message);
    // The size can only be taken once style and text are set. Content of 300 by 40 gives a bubble
    // of 320 by 66.
    back.setSize(words.contentWidth + PAD.x, words.contentHeight + PAD.y);
  }

  onClickAvatar(): void {
    const { [field.userId]: userId, [field.serverId]: serverId } = this.message.chatData;
    // The townsfolk are no players.
    if (!userId) return;
    Scene.loadView(screens.RoleMainOther.url, screens.RoleMainOther.info, { userId, serverId });
  }

  /** An invitation is followed once. */
  private invite(): void {
    // Listening once keeps a second click from starting the fight again. The caller that turns the
    // player away has to bind it anew.
    this.bubble.once('click', this, this.join);
  }

  /** Goes to the fight to which the message invites, or tells from when on that is open. */
  protected join(): void {
    const { chatData, cfg_c_bossOther: boss } = this.message;
    const { [field.shareFightType]: fightType, [field.shareBossId]: bossId } = chatData;
    // Cooperation has its own opening condition; any other shared fight is checked against yjBoss.
    const feature = fightType === fightTypeKey.cooperate ? id_c_open.cooperate : id_c_open.yjBoss;
    const { isOpen, tips } = player().checkOpen(getOpenConditon(feature));
    if (!isOpen) {
      // The click has used up the listener, so it is set again; the player can then try later with
      // the same message.
      this.invite();
      return Game.instance.error(tips);
    }
    if (fightType === fightTypeKey.cooperate) {
      this.fight(BossBattleType.cooperate, { bossId, teamId: chatData[field.teamId] });
    } else if (fightType === fightTypeKey.huanjingBoss) {
      // The map comes from the boss's table row, and mapId is undefined if the message carries
      // none.
      const params = { bossId, id: chatData[field.shareMapId], mapId: boss?.[c_bossOther_mapId] };
      this.fight(BossBattleType.huanjingBoss, params);
    }
  }

  private fight(subType: number, params: object): void {
    // The chat closes before the battle begins, so it does not stay open over the fight.
    Game.instance.emit(GameEvent.evt_closeChat);
    battle.startBattle(BattleType.boss, subType, params);
  }
}
