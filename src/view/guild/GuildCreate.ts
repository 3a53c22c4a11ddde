import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { FOUNDING_PRICE } from '../../rules/guild';
import { GuildCreateUI } from '../../ui/zel';
import { enterGuild } from './enterGuild';

/** Founds a guild. */
export class GuildCreate extends GuildCreateUI {
  static url = screens.GuildCreate.url;

  /** For a shell that has every purchase confirmed. */
  getCostDiamond(): number {
    return FOUNDING_PRICE;
  }
  getCostScore(): number {
    return 0;
  }

  onClickCreate(): void {
    exeCmd(cmdID.establishGuild, { name: this.m_txt_Name.text }, this);
  }

  on_cmd_guild_establishGuild(answer: AnswerTo<'cmd_guild_establishGuild'>): void {
    if (answer.errorId !== undefined || !answer.isSuccess) return;
    this.close();
    enterGuild();
  }
}
