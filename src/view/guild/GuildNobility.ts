/*
 * Lists the guild's titles beside one member, to look at or to grant. onOpened sets the member and
 * the mode, then follows cp_ennobleInfo, whose setter builds the rows and marks the current
 * choice. In granting mode a tap moves the choice, the button sends it with setEnnoble, and
 * success leads back to the view before.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { GuildNobility as statics } from '../../defs/screens/statics';
import type { MemberRow } from '../../model/guild/records';
import type { Title } from '../../model/guild/titles';
import { GuildNobilityUI } from '../../ui/zel';
import { selectRow } from '../../widgets/controls/rows';
import { memberLevelText, showMember } from './words';

const field = dsConsts.GuildMember;

/** The room of the button, which the list takes when there is none. */
const BUTTON = 90;

/** The guild's titles beside one member, to look at or to grant him one. */
export class GuildNobility extends GuildNobilityUI {
  static url = screens.GuildNobility.url;
  /**
   * GuildMemberDetail passes info1 for granting and info2 for looking, with the same url.
   */
  static info1 = screens.GuildNobility.info1;
  static info2 = screens.GuildNobility.info2;
  static openType = statics.openType;

  private row!: MemberRow;
  /** Until the player chooses, the title that the member holds. */
  private chosen: Title | undefined;

  override onOpened({ userInfo, openType }: { userInfo: MemberRow; openType: number }): void {
    this.row = userInfo;
    // Cleared before follow, so the setter starts from this member's own title and not from a
    // choice made for another.
    this.chosen = undefined;
    this.m_btn_SetNobility.visible = openType === statics.openType.set;
    if (!this.m_btn_SetNobility.visible) this.m_list_Nobility.height += BUTTON;
    showMember(this, userInfo.memberData);
    this.m_txt_MemLvl.text = memberLevelText(userInfo.memLv);
    this.follow('guildEntity', prop_GuildEntity, 'cp_ennobleInfo');
  }

  set cp_ennobleInfo({ ennobleList }: Value<'guildEntity', 'cp_ennobleInfo'>) {
    // A choice already made survives new data: if he holds title 3 and the player tapped 5, the
    // update looks for 5 again.
    const titleId = this.chosen?.ennobleId ?? this.row.memberData[field.ennoble];
    const index = ennobleList.findIndex(({ ennobleId }) => ennobleId === titleId);
    // Copies each title and adds the member's level, which the row compares with needMemLvl; the
    // entity's own records stay unchanged.
    this.m_list_Nobility.array = ennobleList.map((title) => ({ ...title, userMemLvl: this.row.memLv }));
    // When the title is not in the list the index is -1 and this becomes undefined, so the button
    // sends nothing until a title is tapped.
    this.chosen = ennobleList[index];
    selectRow(this.m_list_Nobility, index);
  }

  onSelectNobility(index: number): void {
    const title = this.m_list_Nobility.recordAt(index) as Title;
    // Taps do nothing in looking mode, on a title not yet open, or when the member's level is too
    // low: 4 is refused where 5 is needed, 5 is accepted.
    if (!this.m_btn_SetNobility.visible || !title.isOpen || this.row.memLv < title.needMemLvl) return;
    this.chosen = title;
    selectRow(this.m_list_Nobility, index);
  }

  onClickSetEnnoble(): void {
    if (!this.chosen) return;
    exeCmd(
      cmdID.setEnnoble,
      { targetUserId: this.row.memberData[field.userId], ennobleType: this.chosen.ennobleId },
      this,
    );
  }

  on_cmd_guild_setEnnoble({ errorId }: AnswerTo<'cmd_guild_setEnnoble'>): void {
    // An error keeps the view and the choice as they are.
    if (errorId === undefined) Scene.backView();
  }
}
