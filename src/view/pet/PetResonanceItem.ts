/*
 * Fills one list entry with a group of pets: a title, a cell per pet and the bonus of the group.
 * The flags beside the pets drive everything: each one locks or opens its cell, and together they
 * choose the ink of the bonus line, its inactive note and whether the animation shows.
 */
import * as Lang from '../../defs/lang';
import { t_talismanRes_extraPro, t_talismanRes_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { cellText } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import type { Resonance } from '../../model/pet/lists';
import { PetResonanceItemUI } from '../../ui/zel';
import type { ItemIcon } from '../../widgets/item/ItemIcon';
import { petCell } from './petLooks';

const Ink = { complete: '#53C253', lacking: '#ff4e4e' };

/** Three pets that add something more once a hero has them all. */
export class PetResonanceItem extends PetResonanceItemUI {
  declare dataSource: Resonance;

  dataChanged(): void {
    const { gongMingCfg: group, flag = [], perArr } = this.dataSource;
    const isComplete = perArr.every((_, place) => flag[place] === 1);
    // Only the first pair of the bonus list is shown; a row without a list is read as an empty
    // one.
    const [[property, value] = []] = group[t_talismanRes_extraPro] ?? [];
    this.m_txt_Title.text = cellText(group[t_talismanRes_name]);
    perArr.forEach((pet, place) => {
      const cell = petCell(pet, true);
      // Only exactly 1 opens a slot, so a missing flag locks it too: flags [1, 0] with three pets
      // lock the second and third cells.
      cell.m_slotLock = flag[place] !== 1;
      (this.m_grp_Item.children[place] as ItemIcon).dataChanged(null, cell);
    });
    this.m_txt_PropStr.text = `${propName(property ?? 0)}+${value}${isComplete ? '' : `（${getLang(Lang.inactive)}）`}`;
    this.m_txt_PropStr.color = isComplete ? Ink.complete : Ink.lacking;
    this.m_ani_Gongming.visible = isComplete;
  }
}
