/*
 * Draws one recipe as three pet cells and a chance of success. Each place in itemArr goes with the
 * same place in the recipe's showCfg, which decides whether that pet is revealed or covered by a
 * secret cell.
 */
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { t_talismanConpound_showCfg, t_talismanConpound_successPro } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import type { PetFormula } from '../../model/pet/composing';
import { PetFormulaItemUI } from '../../ui/zel';
import { petCell } from './petLooks';

const secretCell = (): ItemData =>
  Object.assign(new ItemData(), {
    m_bg: getResPath(ResType.rt_commRes, 'qu_mark1', ResFolder.comm2),
    m_des3: getLang(Lang.secretPet),
  });

export class PetFormulaItem extends PetFormulaItemUI {
  declare dataSource: PetFormula;

  dataChanged(): void {
    const { itemArr, composeCfg } = this.dataSource;
    for (const place of [0, 1, 2] as const) {
      const { itemCfg, talismanCfg: petCfg } = itemArr[place];
      // Pets stay secret by default: a missing showCfg, a missing place and a 0 all hide the pet.
      const isShown = composeCfg[t_talismanConpound_showCfg]?.[place];
      this[`m_item_Pet${place}`].dataChanged(
        null,
        isShown ? petCell({ itemCfg, petCfg }, true) : secretCell(),
      );
    }
    // The table value is divided by 100 for the text, so 2500 shows as 25 and a missing value as
    // 0.
    this.m_txt_Rate.text = getLang(Lang.petChance, (composeCfg[t_talismanConpound_successPro] ?? 0) / 100);
  }
}
