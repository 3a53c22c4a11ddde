/*
 * Lets a reward from the warehouse be given to a member of the guild. Two setters keep the lists
 * of stock and members up to date with the guild entity. The button reads the selected row of
 * each, asks for confirmation and only then sends the command, whose successful answer brings a
 * notice.
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { confirm } from '../../model/confirm';
import type { MemberRow } from '../../model/guild/records';
import type { Stock } from '../../model/guild/war';
import { itemName } from '../../rules/text/cellText';
import { GuildWarDistributeRewardUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { renewRows } from '../../widgets/controls/rows';
import { exeCmd } from '../../core/model/commands';

const field = dsConsts.GuildMember;

/** The chairman hands out what the war has put into the warehouse. */
export class GuildWarDistributeReward extends GuildWarDistributeRewardUI {
  static url = screens.GuildWarDistributeReward.url;

  override onAwake(): void {
    this.follow('guildEntity', prop_GuildEntity, 'cp_battleReward', 'cp_memberList');
  }

  set cp_battleReward(stock: Stock[]) {
    renewRows(this.m_list_Rewards, stock, ({ index }) => index);
    noteWhenEmpty(this.m_list_Rewards, stock.length === 0);
  }

  set cp_memberList({ memberArr }: Value<'guildEntity', 'cp_memberList'>) {
    // Rows are matched by user id, not by position, so the choice follows the member: with 2
    // chosen, a new order of 3, 1, 2 keeps 2 selected, and 3, 1 leaves nobody selected.
    renewRows(this.m_list_Mems, memberArr, ({ memberData }) => memberData[field.userId]);
  }

  onClickDistribute(): void {
    const stock = this.m_list_Rewards.recordAt(this.m_list_Rewards.selectedIndex) as Stock | undefined;
    const member = this.m_list_Mems.recordAt(this.m_list_Mems.selectedIndex) as MemberRow | undefined;
    // Both lists need a selected row; otherwise the click does nothing.
    if (!stock || !member) return;
    // Taken before the question is asked, so the command goes to the member named in it even if
    // the lists are renewed meanwhile.
    const { [field.userId]: targetUserId, [field.nickName]: targetUserName } = member.memberData;
    confirm(
      Game.getEntity('guildEntity'),
      id_c_msgCode.guildBattleAllotReward,
      [itemName(stock.item.itemCfg), targetUserName],
      () => exeCmd(cmdID.dealWareHouse, { idx: stock.index, targetUserId, targetUserName }, this),
    );
  }

  on_cmd_guild_dealWareHouse({ errorId }: AnswerTo<'cmd_guild_dealWareHouse'>): void {
    if (errorId === undefined) Game.instance.error(getLang(Lang.rewardSent));
  }
}
