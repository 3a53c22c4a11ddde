/*
 * Lists the spirits that can go into one slot, with the piece now worn there shown above them.
 * Opening the dialog or changing the filter asks for the list with slot and type, and
 * cp_equipSpiritChange shows the result and then asks for the dots. Taking the worn spirit off
 * closes the dialog once the command is answered.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { quietly } from '../../core/screen/binding';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { SpiritChange } from '../../model/spirit/spiritSlots';
import { SpiritChooseUI } from '../../ui/zel';
import { pieceCell } from '../../widgets/item/pieceCell';
import { Offers } from '../equip/OfferRow';
import { WornAbove } from '../equip/WornAbove';
import { SpiritChooseItem } from './SpiritChooseItem';
import { SPIRIT_STYLE, spiritText } from './spiritTexts';

/** Offers the spirits of the bag for a slot of the selected hero, of all suits or of one. */
export class SpiritChoose extends SpiritChooseUI {
  static url = screens.SpiritChoose.url;

  private m_part = 0;
  private m_type = 0;
  private readonly worn = new WornAbove(this, SPIRIT_STYLE);
  private readonly offers = new Offers(this, SpiritChooseItem);

  override onAwake(): void {
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    this.watch('pointEntity', dot);
  }

  override onOpened(part: number): void {
    this.m_part = part;
    quietly(() => (this.m_radio_Change.selectedIndex = 0));
    // Called outright, so the list is requested even if the radio already stood at 0. The slot
    // must be stored before this, because the request reads it.
    this.onSelectChange(0);
  }

  onSelectChange(type: number): void {
    this.m_type = type;
    getEntityInfo('heroManagerEntity', 'cp_equipSpiritChange', { part: this.m_part, type });
  }

  set cp_equipSpiritChange({ eqList, curEquip }: SpiritChange) {
    const { m_part: part, m_type: type } = this;
    // An empty slot has to hide the upper panel, or the piece from the previous list would stay
    // there.
    if (curEquip) this.worn.show(pieceCell(curEquip), spiritText(curEquip));
    else this.worn.hide();
    // Every row carries the slot along, as a row needs it to put its own spirit on.
    this.offers.show(eqList.map((equipData) => ({ part, equipData })));
    // Sent with the same slot and type as the list, so that the dots match its rows one for one.
    getEntityPoint(['rd_spiritChooseList'], [{ part, type }]);
  }

  set rd_spiritChooseList(dots: readonly boolean[]) {
    this.offers.showDots(dots);
  }

  onClickRemove(): void {
    exeCmd(cmdID.spiritUnload, { part: this.m_part }, this);
  }

  on_cmd_heroManager_spiritUnload(answer: Answer): void {
    if (!isUnanswered(answer)) this.close();
  }
}
