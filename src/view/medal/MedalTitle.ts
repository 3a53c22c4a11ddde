/*
 * Draws the page with the worn title and the list of all titles the player has. MedalMain calls
 * dataChanged with the value; the dots for the rows come back later through rd_medalTitleList.
 */
import { getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { MedalTitleUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { type DotPair, markRowsTwice } from '../../widgets/controls/rows';
import { showMedal } from './figure';

/** The title that is worn, and all that the player has. */
export class MedalTitle extends MedalTitleUI {
  override onAwake(): void {
    hangDots(this, { rd_medalTitleChange: this.m_btn_Change });
  }

  dataChanged({ curTitle, titleArr }: Value<'medalEntity', 'cp_medalTitle'>): void {
    showMedal(this.m_img_CurMedal, this.m_anime_CurMedal, curTitle.medalCfg);
    // No id means that no title is worn, which is separate from having none at all.
    this.m_txt_NoMedalE.visible = !curTitle.id;
    this.m_txt_NoMedal.visible = titleArr.length === 0;
    this.m_list_Medal.visible = titleArr.length > 0;
    this.m_list_Medal.array = titleArr;
    // Asked for once the rows are set, so that the marks find them.
    getEntityPoint(['rd_medalTitleChange', 'rd_medalTitleList']);
  }

  set rd_medalTitleList(dots: readonly DotPair[]) {
    // Each row takes a pair of dots, which MedalItem puts on its two buttons.
    markRowsTwice(this.m_list_Medal, dots);
  }

  onClickChange(): void {
    Scene.loadDialog(screens.MedalChange.url);
  }
}
