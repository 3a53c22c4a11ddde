/*
 * Draws one pet of the choice and sends the command to wear it. A click changes nothing in the row
 * itself; a new state shows when dataChanged runs again with fresh data.
 */
import { cmdID } from '../../defs/models/heroTalismanEntity';
import { t_talisman_id } from '../../defs/tables/columns';
import { exeCmd } from '../../core/model/commands';
import { itemName } from '../../rules/text/cellText';
import type { PetChoice } from '../../model/pet/lists';
import { PetChangeItemUI } from '../../ui/zel';
import { levelText, petCell } from './petLooks';

export class PetChangeItem extends PetChangeItemUI {
  declare dataSource: PetChoice;

  dataChanged(): void {
    const pet = this.dataSource;
    const [level, aptitude, star] = pet.petData;
    // The mark and the button are not opposites: a state other than 0 and 1 shows neither.
    this.m_img_Select.visible = pet.state === 1;
    this.m_btn_Change.visible = pet.state === 0;
    this.m_txt_Name.text = levelText(`${level} ${itemName(pet.itemCfg)}`);
    this.m_txt_Zizhi.text = aptitude;
    this.m_txt_Star.text = star;
    this.m_item_Gift.dataChanged(null, petCell(pet));
  }

  onClickChange(): void {
    exeCmd(cmdID.wearTrump, { trumpId: this.dataSource.petCfg[t_talisman_id] });
  }
}
