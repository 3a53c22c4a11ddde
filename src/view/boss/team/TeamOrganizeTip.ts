/*
 * Sends an invitation to the player's team into the guild's channel or the one across servers. The
 * team's id comes with the opening, while the boss is read from the running team fight at the
 * moment of sending. Both buttons share one method that sends and closes, and the answer goes to a
 * receiver outside the dialog.
 */
import { Game } from '../../../core/app/Game';
import type { AnswerTo } from '../../../core/model/answers';
import { exeCmd } from '../../../core/model/commands';
import { type ChatChannelType, chatChannelTypeKey as channel } from '../../../defs/enums/chat';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/chatEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { BattleMgr } from '../../../battle/BattleMgr';
import { cellText } from '../../../rules/text/cellText';
import { TeamOrganizeTipUI } from '../../../ui/zel';
import { teamFight } from '../runningFight';

/** Hears the answer, as the dialog is closed by then. */
const receiver = {
  // An answer without an errorId means success, and only then is the player told that the
  // invitation went out.
  on_cmd_chat_Send({ errorId }: AnswerTo<'cmd_chat_Send'>): void {
    if (errorId === undefined) Game.instance.msgBox(getLang(Lang.invitationSent));
  },
};

/** Invites others into the team through a channel of the chat. */
export class TeamOrganizeTip extends TeamOrganizeTipUI {
  static url = screens.TeamOrganizeTip.url;

  private teamId = 0;

  override onOpened({ teamId }: { teamId: number }): void {
    this.teamId = teamId;
    // The optional chain lets the text be built even when no team fight is running.
    this.m_txt_Show.text = getLang(Lang.bossInvitation, cellText(teamFight()?.enterData?.extraInfo));
  }

  onClickBtnGuild(): void {
    this.sendInviteData(channel.guild);
  }
  onClickBtnKuaFu(): void {
    this.sendInviteData(channel.servers);
  }

  private sendInviteData(channelType: ChatChannelType): void {
    // Read again on each click, as the fight may have ended since the dialog opened. Without a
    // boss nothing is sent.
    const shareBossId = teamFight()?.enterData?.bossId;
    if (shareBossId) {
      const share = { shareFightType: BattleMgr.subType, shareBossId, teamId: this.teamId };
      exeCmd(cmdID.sendData, { content: '.', channelType, ...share }, receiver);
    }
    // Closes whether or not something was sent, without waiting for the answer.
    this.close();
  }
}
