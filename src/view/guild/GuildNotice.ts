import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { GuildNoticeUI } from '../../ui/zel';

/** The chairman writes a new notice. */
export class GuildNotice extends GuildNoticeUI {
  static url = screens.GuildNotice.url;

  onClickChange(): void {
    exeCmd(cmdID.setNotice, { notice: this.m_txt_Notice.text }, this);
  }

  on_cmd_guild_setNotice({ errorId }: AnswerTo<'cmd_guild_setNotice'>): void {
    // The guild is dissolved where this button was.
    if (errorId === undefined) this.closeTapped('untilRestNarrow');
  }
}
