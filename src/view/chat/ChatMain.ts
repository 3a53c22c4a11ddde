/*
 * Runs the chat window: one list of lines for the channel chosen, an input for it, and the ways
 * out to settings, guilds and fights. A request brings the whole list through cp_msgList, while
 * single new messages come through cp_chatUpdate; both are dropped if they belong to another
 * channel than curChannel. Closing goes through the event evt_closeChat, which this window hears
 * too, so lines and dialogs can close it without knowing it. The option noJump is fixed at
 * construction and chooses the classes of the lines.
 */
import { clock } from '../../platform/clock/Clock';
import { VBox } from '../../platform/controls/VBox';
import { Game } from '../../core/app/Game';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { chatChannelTypeKey as channel, chatTypeKey, type ChatChannelType } from '../../defs/enums/chat';
import * as Lang from '../../defs/lang';
import { cmdID, prop_ChatEntity } from '../../defs/models/chatEntity';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import type { ChatMessage } from '../../model/chat/messages';
import { isTooYoung, LEAST_LVL } from '../../model/chat/sending';
import { ChatMainUI } from '../../ui/zel';
import { ChatSysItem } from './ChatSysItem';
import { formChatMsgInFightScene, formSysChatMsg, formUserChatMsg } from '../../widgets/chat/chatText';
import { ChatUserItem } from './ChatUserItem';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { Draft } from './Draft';
import { ChatSysItemNoJump, ChatUserItemNoJump } from './stayHere';

const field = dsConsts.ChatData;

/**
 * The place in this list is the index of the tab. The first entry has to be the channel in which
 * curChannel starts, because onAwake selects tab 0.
 */
const TABS: readonly ChatChannelType[] = [channel.servers, channel.selfServer, channel.sys, channel.guild];
const MOST_LINES = 100;
const GAP = 10;
/** New lines need a moment until their size is known. */
const SETTLED_AFTER = 100;

interface Options {
  /** Messages lead nowhere. */
  noJump?: boolean;
}

/** Where players talk to each other. Whoever opens it forgets it when it closes. */
export class ChatMain extends ChatMainUI {
  /**
   * Offered on the class as well, so whoever holds ChatMain can format messages without opening a
   * window.
   */
  static readonly formSysChatMsg = formSysChatMsg;
  static readonly formUserChatMsg = formUserChatMsg;
  static readonly formChatMsgInFightScene = formChatMsgInFightScene;

  /**
   * Filled through the watch on guildEntity. Until the answer has come, the guild tab behaves as
   * if there were no guild.
   */
  haveGuild = false;
  private readonly noJump: boolean;
  private readonly lines = new VBox();
  /**
   * The channel whose messages are shown and to which onClickSend writes. It changes only in
   * onSelectChat, before the new list is requested.
   */
  private curChannel: ChatChannelType = channel.servers;
  private readonly draft = new Draft(this.m_txt_Content);

  constructor({ noJump = false }: Options = {}) {
    super();
    // Above the red dots of the menu that opens it.
    this.zOrder = 1;
    this.noJump = noJump;
    this.lines.space = GAP;
    this.m_pan_Chat.add(this.lines);
  }

  override onAwake(): void {
    // The method is passed with this as its caller; onDestroy has to name the same pair to take
    // the listener off again.
    Game.instance.on(GameEvent.evt_closeChat, this.destroy, this);
    this.watch('guildEntity', prop_GuildEntity);
    this.watch('chatEntity', prop_ChatEntity);
    getEntityInfo('guildEntity', 'haveGuild');
    getEntityInfo('chatEntity', 'cp_msgList', { channelType: this.curChannel });
    this.m_tab_Chat.selectedIndex = 0;
    this.m_txt_Content.on('enter', this, this.onClickSend);
    // A player below the least level sees from the prompt when chatting begins.
    if (isTooYoung(Game.getEntity('chatEntity')))
      this.m_txt_Content.prompt = getLang(Lang.chatFromLevel, LEAST_LVL);
  }

  override onDestroy(): void {
    Game.instance.off(GameEvent.evt_closeChat, this.destroy, this);
  }

  // ---- messages

  set cp_msgList({ channelType, msgList }: { channelType: number; msgList: readonly ChatMessage[] }) {
    // The answer for a tab that has been left in the meantime may still arrive; it must not
    // replace the lines of the current one.
    if (channelType !== this.curChannel) return;
    this.lines.destroyChildren();
    for (const message of msgList) this.addLine(message);
    noteWhenEmpty(this.m_pan_Chat, msgList.length === 0);
    this.scrollDown();
  }

  set cp_chatUpdate(message: ChatMessage) {
    if (message.chatData[field.channelType] !== this.curChannel) return;
    this.addLine(message);
    noteWhenEmpty(this.m_pan_Chat, false);
    // The new line is added first: with 100 lines there it makes 101, and the oldest one goes.
    // Lines are in order of arrival, so the oldest is at index 0.
    if (this.lines.children.length > MOST_LINES) this.lines.children[0].destroy();
    this.scrollDown();
  }

  private addLine(message: ChatMessage): void {
    const isSystem = message.chatData[field.type] === chatTypeKey.sys;
    const SystemLine = this.noJump ? ChatSysItemNoJump : ChatSysItem;
    const UserLine = this.noJump ? ChatUserItemNoJump : ChatUserItem;
    // The two kinds are built differently: a system line takes its message in the constructor, a
    // user line through show, which returns the line itself.
    this.lines.add(isSystem ? new SystemLine(message) : new UserLine().show(message));
  }

  private scrollDown(): void {
    // The height of the lines is read when the timer fires and not now, so it includes the line
    // just added.
    clock.timers.once(SETTLED_AFTER, this, this.showLast);
  }
  private showLast(): void {
    this.m_pan_Chat.scrollTo(0, this.lines.height);
  }

  // ---- what the player does

  onSelectChat(tab: number): void {
    const next = TABS[tab];
    // Nobody can write to the system channel. This runs before the early returns below, so the
    // controls are right even if the channel stays the same.
    for (const control of [this.m_txt_Content, this.m_btn_Send, this.m_btn_Barrage]) {
      control.visible = next !== channel.sys;
    }
    // Choosing the current channel again, as onAwake does with tab 0, sends no second request.
    if (next === this.curChannel) return;
    // Without a guild the tab jumps back to the first and an offer to join is made. The method
    // ends before curChannel is touched, so no guild messages are requested.
    if (next === channel.guild && !this.haveGuild) {
      this.m_tab_Chat.selectedIndex = 0;
      this.offerGuilds();
      return;
    }
    this.curChannel = next;
    exeCmd(cmdID.getChatByType, { channelType: next });
  }

  /**
   * The dialog calls back with the player's answer, and anything but yes leaves the chat open. On
   * yes the chat is closed first and the guild screen opened after it.
   */
  private offerGuilds(): void {
    const answered = (answer: string): void => {
      if (answer !== 'yes') return;
      Game.instance.emit(GameEvent.evt_closeChat);
      Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.GuildMain);
    };
    Game.instance.error({ id: id_c_msgCode.joinInGild, cb: answered });
  }

  onClickSend(): void {
    this.draft.send(this.curChannel);
  }
  onClickBarrage(): void {
    // Sends the same input as a barrage message, whichever tab is open.
    this.draft.send(channel.danmu);
  }

  onClickShield(): void {
    Scene.loadDialog(screens.ChatSetting.url);
  }
  onClickClose(): void {
    Game.instance.emit(GameEvent.evt_closeChat);
  }
}
