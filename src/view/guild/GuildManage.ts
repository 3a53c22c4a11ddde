import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { guildMemberOpKey, guildPostKey } from '../../defs/enums/guild';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { GuildManageUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';

/** Room below the last button. */
const FOOT = 44;

/** What the player's post allows him to do. When he has left, the guild's own screen closes this. */
export class GuildManage extends GuildManageUI {
  static url = screens.GuildManage.url;

  override onAwake(): void {
    hangDots(this, { rd_guildApply: this.m_btn_Apply });
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildManager');
    this.onRefresh();
  }

  override onRefresh(): void {
    getEntityPoint(['rd_guildManage']);
  }

  set cp_guildManager({ position }: Value<'guildEntity', 'cp_guildManager'>) {
    const ofChairman = [this.m_btn_Notice, this.m_btn_Setting, this.m_btn_Dissolve];
    for (const button of position === guildPostKey.chairman ? [this.m_btn_Exit] : ofChairman)
      button.destroy();
    if (position === guildPostKey.rankFile) this.m_btn_Apply.destroy();
    const last = position === guildPostKey.chairman ? this.m_btn_Dissolve : this.m_btn_Exit;
    this.height = last.parent!.y + last.y + last.height + FOOT;
  }

  onClickApply(): void {
    Scene.loadDialog(screens.GuildApply.url);
  }
  onClickNotice(): void {
    Scene.loadDialog(screens.GuildNotice.url);
  }
  onClickSetting(): void {
    Scene.loadDialog(screens.GuildSetting.url);
  }
  onClickDissolve(): void {
    exeCmd(cmdID.exitGuild, { isQuit: guildMemberOpKey.dissolveGuild });
  }
  onClickExit(): void {
    exeCmd(cmdID.exitGuild, { isQuit: guildMemberOpKey.quitGuild });
  }
}
