/*
 * Draws one row of the member list from its dataSource and opens the member's dialog on a tap.
 */
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { guildPostKey } from '../../defs/enums/guild';
import { guildPost } from '../../defs/enums/labels/guild';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { MemberRow } from '../../model/guild/records';
import { GuildMemberItemUI } from '../../ui/zel';
import { memberLevelText, playerLevelText, showPresence, titleName } from './words';

const field = dsConsts.GuildMember;

/**
 * The name strip's picture by post. A new post needs an entry here, or its path would be built
 * from undefined.
 */
const STRIPS = {
  [guildPostKey.chairman]: 'ti_d4',
  [guildPostKey.viceChairman]: 'ti_d2',
  [guildPostKey.rankFile]: 'ti_d1',
};

export class GuildMemberItem extends GuildMemberItemUI {
  /**
   * Narrows the inherited type without creating a field, which could otherwise overwrite the
   * record that was set.
   */
  declare dataSource: MemberRow;

  /**
   * Sets all the labels and pictures anew, so a row that is reused for another member keeps
   * nothing of the one before.
   */
  dataChanged(): void {
    const { memLv, memberData: member } = this.dataSource;
    this.m_img_NameBg.skin = getResPath(ResType.rt_commRes, STRIPS[member[field.position]], ResFolder.comm2);
    this.m_img_Avatar.skin = getResPath(ResType.rt_head, member[field.iconId]);
    this.m_txt_Name.text = member[field.nickName];
    this.m_txt_Job.text = guildPost[member[field.position]];
    this.m_txt_Lvl.text = playerLevelText(member);
    this.m_txt_Nobility.text = titleName(member[field.ennoble]);
    this.m_txt_MemLv.text = memberLevelText(memLv);
    this.m_txt_Conbat.text = member[field.combat];
    this.m_txt_Donate.text = member[field.guildAct];
    showPresence(this.m_txt_State, member[field.offlineHour], [101, 301, 201]);
  }

  onClickBg(): void {
    // Hands over the whole record, which the dialog receives in onOpened; it needs both the
    // member's data and memLv.
    Scene.loadDialog(screens.GuildMemberDetail.url, false, this.dataSource);
  }
}
