/*
 * Shows the management buttons that the player's post allows and fits the dialog's height to them.
 * The post comes in through the cp_guildManager setter, which rebuilds the column of buttons. The
 * buttons either open a further dialog or send the exitGuild command.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { guildMemberOpKey, guildPostKey } from '../../defs/enums/guild';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import type { Button } from '../../platform/controls/Button';
import type { StageNode } from '../../platform/node/StageNode';
import { GuildManageUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';

/** Room below the last button. */
const FOOT = 44;

/** What the player's post allows him to do. When he has left, the guild's own screen closes this. */
export class GuildManage extends GuildManageUI {
  static url = screens.GuildManage.url;

  private column!: StageNode;

  override onAwake(): void {
    hangDots(this, { rd_guildApply: this.m_btn_Apply });
    // Must be known before follow, because the cp_guildManager setter adds the buttons to it.
    this.column = this.m_btn_Exit.parent!;
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildManager');
    this.onRefresh();
  }

  override onRefresh(): void {
    super.onRefresh();
    getEntityPoint(['rd_guildManage']);
  }

  override onDestroy(): void {
    // Buttons that the post rules out are detached from the column, so they are destroyed by name
    // here and not left to the destruction of the tree.
    for (const button of this.buttons) button.destroy();
    super.onDestroy();
  }

  private get buttons(): readonly Button[] {
    return [this.m_btn_Apply, this.m_btn_Notice, this.m_btn_Setting, this.m_btn_Dissolve, this.m_btn_Exit];
  }

  set cp_guildManager({ position }: Value<'guildEntity', 'cp_guildManager'>) {
    const { m_btn_Apply: apply, m_btn_Exit: exit } = this;
    // The chairman gets everything but Exit, and nobody else gets Dissolve. No post has an empty
    // list, which the lookup of the last button relies on.
    const allowed = {
      [guildPostKey.chairman]: this.buttons.filter((button) => button !== exit),
      [guildPostKey.viceChairman]: [apply, exit],
      [guildPostKey.rankFile]: [exit],
    }[position];
    // All are taken out before the allowed ones go back, so a change of post leaves no old button
    // and keeps the order of the list.
    for (const button of this.buttons) button.detach();
    for (const button of allowed) this.column.add(button);
    const last = allowed.at(-1)!;
    // With the column at 100 and a last button at 180 that is 60 high, the height is 100 + 180 +
    // 60 + 44 = 384.
    this.height = this.column.y + last.y + last.height + FOOT;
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
    // Dissolving and quitting share one command, and isQuit tells them apart.
    exeCmd(cmdID.exitGuild, { isQuit: guildMemberOpKey.dissolveGuild });
  }
  onClickExit(): void {
    exeCmd(cmdID.exitGuild, { isQuit: guildMemberOpKey.quitGuild });
  }
}
