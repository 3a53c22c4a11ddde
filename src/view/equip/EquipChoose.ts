/*
 * Fills a dialog with the pieces that fit one part, and with the worn piece above them when there
 * is one. Opening it asks the model for cp_equipChange; the setter of that name fills both areas
 * and then asks for the red dots, which reach the rows through rd_equipChooseList.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { pieceText } from '../../rules/text/pieceText';
import type { EquipChange } from '../../model/hero/wearing';
import { EquipChooseUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';
import { pieceCell } from '../../widgets/item/pieceCell';
import { GuideMgr } from '../guide/GuideMgr';
import { EquipChooseItem } from './EquipChooseItem';
import { Offers } from './OfferRow';
import { WornAbove } from './WornAbove';

/** Offers the pieces of the bag for a part of the selected hero, the best first. */
export class EquipChoose extends EquipChooseUI {
  static url = screens.EquipChoose.url;

  private m_part = 0;
  private readonly worn = new WornAbove(this);
  private readonly offers = new Offers(this, EquipChooseItem);

  override onAwake(): void {
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    this.watch('pointEntity', prop_PointEntity);
  }

  override onOpened(part: number): void {
    // Kept because the later request for the dots needs the part again.
    this.m_part = part;
    this.m_pan_ChooseEquip.keepsHeight = GuideMgr.instance?.m_inGuide ?? false;
    getEntityInfo('heroManagerEntity', 'cp_equipChange', { part });
  }

  set cp_equipChange({ part, eqList, curEquip }: EquipChange) {
    this.m_txt_Title.text = getLang(curEquip ? Lang.changeEquipment : Lang.wearEquipment);
    // Without a worn piece the box is hidden and its height goes to the list.
    if (curEquip) this.worn.show(pieceCell(curEquip), pieceText(curEquip));
    else this.worn.hide();
    // The part travels with each piece, since a row sends both when its button is clicked.
    this.offers.show(eqList.map((equipObj) => ({ part, equipObj })));
    // Comes after offers.show, which clears the dots it holds.
    getEntityPoint(['rd_equipChooseList'], [this.m_part]);
    // The tutorial points at the first piece.
    tellReady(this);
  }

  set rd_equipChooseList(dots: readonly boolean[]) {
    this.offers.showDots(dots);
  }
}
