/*
 * Draws one guild task in the general task row, whose reward parts it hides. What is the same for
 * all tasks is set up once in onAwake, and dataChanged fills in the rest from the task's table row
 * and the guild's progress. The Go button follows the link kept in that table row.
 */
import { Game } from '../../core/app/Game';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import {
  c_guildGrown_hyd,
  c_guildGrown_icon,
  c_guildGrown_name,
  c_guildGrown_num,
  c_guildGrown_uiLink,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { GuildTaskRow } from '../../model/guild/work';
import { cellText } from '../../rules/text/cellText';
import { TaskItemUI } from '../../ui/zel';

/** The words take the room of the rewards, which these tasks don't have. */
const LOWER = 13;

/** A task that the whole guild works on. */
export class GuildTaskItem extends TaskItemUI {
  declare dataSource: GuildTaskRow;

  override onAwake(): void {
    const unused = [
      this.m_img_Res0,
      this.m_img_Res1,
      this.m_txt_ResNum0,
      this.m_txt_ResNum1,
      this.m_img_Get,
      this.m_btn_Get,
    ];
    for (const node of unused) node.visible = false;
    // Done on awake, because in dataChanged the offset would add up with each redraw. The title
    // moves through its parent, so whatever else lies in that parent moves too.
    for (const node of [this.m_txt_TaskTitle.parent!, this.m_txt_TaskDesc]) node.y += LOWER;
  }

  dataChanged(): void {
    const { taskCfg, currentAct } = this.dataSource;
    // Reaching the number is enough: 8 of 10 shows the Go button, 10 of 10 the done mark.
    const isDone = currentAct >= taskCfg[c_guildGrown_num]!;
    this.m_txt_TaskTitle.text = cellText(taskCfg[c_guildGrown_name]);
    this.m_txt_TaskDesc.text = getLang(Lang.guildVitality, taskCfg[c_guildGrown_hyd]);
    // Progress is not capped here, so 12 of 10 reads 12/10.
    this.m_txt_TaskAim.text = `${currentAct}/${taskCfg[c_guildGrown_num]}`;
    this.m_img_TaskBg.skin = getResPath(ResType.rt_commRes, 'ta_bg1', ResFolder.ui_right);
    this.m_img_TaskIco.skin = getResPath(ResType.rt_taskIcon, taskCfg[c_guildGrown_icon]!);
    this.m_img_Done.visible = isDone;
    this.m_btn_Go.visible = !isDone;
    this.m_img_Go.visible = true;
  }

  onClickGo(): void {
    // The link's elements are spread out as separate arguments of the event. The task must have a
    // link, as spreading a missing one throws.
    Game.instance.emit(GameEvent.evt_linkTo, ...this.dataSource.taskCfg[c_guildGrown_uiLink]!);
  }
}
