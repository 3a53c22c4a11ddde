/*
 * Shows the worn title above a list of the titles that can be worn, and hands each row this dialog
 * so that the row can close it.
 */
import type { Value } from '../../core/model/inferred';
import { prop_MedalEntity } from '../../defs/models/medalEntity';
import { screens } from '../../defs/screens/screens';
import { MedalChangeUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { showMedal } from './figure';

/** Of the list, when no worn title stands above it. */
const TOP = 80;

/** Chooses the title to wear. */
export class MedalChange extends MedalChangeUI {
  static url = screens.MedalChange.url;

  override onAwake(): void {
    this.follow('medalEntity', prop_MedalEntity, 'cp_medalChange');
  }

  set cp_medalChange({ curMedal, medalList }: Value<'medalEntity', 'cp_medalChange'>) {
    const { m_list_Medal: list } = this;
    showMedal(this.m_img_CurMedal, this.m_anime_CurMedal, curMedal.medalCfg);
    this.m_grp_Medal.visible = !!curMedal.id;
    if (!curMedal.id) {
      // Height comes before y, as it needs the old y. From y 300 and height 500 the list goes to
      // 80 and 720, so its lower edge stays at 800; a second run adds nothing.
      list.height += list.y - TOP;
      list.y = TOP;
    }
    // Copies the rows, so the model's own titles do not get p_view.
    list.array = medalList.map((medal) => ({ ...medal, p_view: this }));
    noteWhenEmpty(list, medalList.length === 0);
  }
}
