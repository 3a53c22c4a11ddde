/*
 * Draws one teammate's cell from the record that CooperateBossBattle builds, with the hp added to
 * it.
 */
import type { TeamMember } from '../../../defs/protocol/battleMessages';
import { CooperateTeamItemUI } from '../../../ui/zel';
import { avatar, shortName } from './panels';

export interface Teammate extends TeamMember {
  hp: number;
}

export class CooperateTeamItem extends CooperateTeamItemUI {
  declare dataSource: Teammate;

  dataChanged(): void {
    const { iconId, name, guildName, hp } = this.dataSource;
    this.m_img_Head.skin = avatar(iconId);
    this.m_txt_Name.text = shortName(name);
    this.m_txt_Guild.text = guildName;
    // The mark shows once no hp is left, judged by the hp stored in the record.
    this.m_txt_Reborn.visible = hp <= 0;
  }
}
