/*
 * Runs the guild's lottery, paid from the player's contribution, with draws of 1, 10 or 100. The
 * cp_guildTreasure setter shows the prizes and prices and keeps the cost of one draw. The buttons
 * send the lottery command, and a successful answer opens the result dialog with that cost added.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { GuildTreasureUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { hangDots } from '../../widgets/controls/redDots';
import { explainItems } from '../../widgets/controls/rewardCells';
import { namedCells } from './rewardCells';
import { leaveGuild } from './leaveGuild';

/** The guild's lottery. */
export class GuildTreasure extends GuildTreasureUI {
  static url = screens.GuildTreasure.url;
  static info = screens.GuildTreasure.info;

  /**
   * Price of a single draw, 0 until the first value comes.
   */
  private cost = 0;

  override onAwake(): void {
    hangDots(this, {
      rd_guildExplore1: this.m_btn_Explore1,
      rd_guildExplore10: this.m_btn_Explore10,
      rd_guildExplore100: this.m_btn_Explore100,
    });
    explainItems(this.m_grp_Reward);
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildTreasure');
  }

  set haveGuild(isMember: boolean) {
    if (!isMember) leaveGuild();
  }

  set cp_guildTreasure({ rewards, donate, cost }: Value<'guildEntity', 'cp_guildTreasure'>) {
    this.cost = cost;
    this.m_txt_Donate.text = getLang(Lang.myContribution, donate);
    // With a cost of 20 the labels read 20, 200 and 2000.
    for (const draws of [1, 10, 100] as const) this[`m_txt_Explor${draws}`].text = draws * cost;
    // The hundredfold draw appears once the contribution covers it: at a cost of 20, 2000 shows it
    // and 1999 hides it. The smaller draws are not hidden here.
    this.m_grp_Explore100.visible = donate >= 100 * cost;
    showItems(this.m_grp_Reward, namedCells(rewards));
    // Asked again with each new value, since what the player can afford may have changed.
    getEntityPoint(['rd_guildExploreGroup1']);
  }

  onClickExplore1(): void {
    // The command carries the number of draws and no price.
    exeCmd(cmdID.lottery, { count: 1 }, this);
  }
  onClickExplore10(): void {
    exeCmd(cmdID.lottery, { count: 10 }, this);
  }
  onClickExplore100(): void {
    exeCmd(cmdID.lottery, { count: 100 }, this);
  }

  on_cmd_guild_lottery(answer: AnswerTo<'cmd_guild_lottery'>): void {
    // The cost comes after the spread, so it would win over a field of that name in the answer.
    // After an error no result is shown.
    if (answer.errorId === undefined)
      Scene.loadDialog(screens.GuildTreasureResult.url, false, { ...answer, cost: this.cost });
  }
}
