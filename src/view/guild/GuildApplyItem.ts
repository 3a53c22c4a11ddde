/*
 * Fills one row of the applicants and sends the player's decision about it. Both buttons end in
 * the same command, which differs only in its consent flag; the row does not change itself after
 * sending.
 */
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Applicant } from '../../model/guild/records';
import { formatByWan } from '../../rules/text/numbers';
import { GuildApplyItemUI } from '../../ui/zel';

const user = dsConsts.UserEntity;

export class GuildApplyItem extends GuildApplyItemUI {
  declare dataSource: Applicant;

  dataChanged(): void {
    this.m_txt_Lv.text = this.dataSource[user.lvl];
    this.m_txt_Name.text = this.dataSource[user.nickName];
    this.m_txt_Combat.text = formatByWan(this.dataSource[user.combat]);
  }

  /**
   * The id is read at the click, so the decision concerns the record the row holds at that moment.
   */
  private decide(isConsent: boolean): void {
    exeCmd(cmdID.appliedMembersSet, { tUserId: this.dataSource[user.id], isConsent });
  }
  onClickAgree(): void {
    this.decide(true);
  }
  onClickRefuse(): void {
    this.decide(false);
  }
}
