/*
 * Draws one title of the choice; a click asks to wear it and closes the dialog without waiting for
 * the answer.
 */
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/medalEntity';
import { t_medal_posY } from '../../defs/tables/columns';
import type { Medal } from '../../model/medal/titles';
import { MedalChangeItemUI } from '../../ui/zel';
import { showMedal } from './figure';

const USUAL_Y = 46;

/** A title that can be worn. */
export class MedalChangeItem extends MedalChangeItemUI {
  /**
   * MedalChange adds p_view to each row.
   */
  declare dataSource: Medal & { p_view: { close(): void } };

  dataChanged(): void {
    const { medalCfg } = this.dataSource;
    showMedal(this.m_img_Medal, this.m_anime_Medal, medalCfg);
    // Set on every draw, so a title without its own position does not inherit the last one's.
    this.m_img_Medal.y = medalCfg[t_medal_posY] ?? USUAL_Y;
  }

  onClickWear(): void {
    const { medalId, p_view } = this.dataSource;
    exeCmd(cmdID.setMedalTitle, { medalId });
    p_view.close();
  }
}
