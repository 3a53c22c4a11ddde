/*
 * Shows the contract that the hero wears at the top and the ones from the bag below it, each as a
 * row that can be chosen. One value from the hero's model brings both, so the title, the worn
 * piece and the list change together. The red dots arrive separately and are handed on to the
 * rows.
 */
import { getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { ContractChooseUI } from '../../ui/zel';
import { pieceCell } from '../../widgets/item/pieceCell';
import { Offers } from '../equip/OfferRow';
import { WornAbove } from '../equip/WornAbove';
import { CHOOSING, ContractChooseItem } from './ContractChooseItem';
import { OFFER_STYLE, offerText } from './contractFacts';

/** Offers the contracts of the bag to the selected hero. */
export class ContractChoose extends ContractChooseUI {
  static url = screens.ContractChoose.url;

  private readonly worn = new WornAbove(this, OFFER_STYLE);
  private readonly offers = new Offers(this, ContractChooseItem);

  override onAwake(): void {
    // A row closes the dialogs of this group once its command is answered, so both must use the
    // same name.
    this.group = CHOOSING;
    this.watch('pointEntity', dot);
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_roleContractChange');
  }

  set cp_roleContractChange({ part, eqList, curEquip }: Value<'heroManagerEntity', 'cp_roleContractChange'>) {
    this.m_txt_Title.text = getLang(curEquip ? Lang.changeContract : Lang.chooseContract);
    if (curEquip) this.worn.show(pieceCell(curEquip), offerText(curEquip));
    else this.worn.hide();
    // The part goes along with each offer because the row has to send it with its command.
    this.offers.show(eqList.map((equipObj) => ({ part, equipObj })));
    getEntityPoint(['rd_contractChooseList']);
  }

  set rd_contractChooseList(dots: readonly boolean[]) {
    this.offers.showDots(dots);
  }
}
