import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { GuildSearchUI } from '../../ui/zel';

/** Finds a guild by its id. */
export class GuildSearch extends GuildSearchUI {
  static url = screens.GuildSearch.url;

  override onAwake(): void {
    this.watch('guildEntity', prop_GuildEntity);
  }

  /** A guild that was found stays in view, also for who has joined it from here. */
  set haveGuild(isMember: boolean) {
    if (isMember && this.m_grp_Search.visible) this.close();
  }

  onClickSearch(): void {
    exeCmd(cmdID.seekGuild, { guildId: this.m_txt_Guild.text }, this);
  }

  on_cmd_guild_seekGuild(answer: AnswerTo<'cmd_guild_seekGuild'>): void {
    if (answer.errorId !== undefined) return;
    this.m_grp_Search.visible = false;
    this.m_list_Result.visible = true;
    this.m_list_Result.array = [answer];
  }
}
