/*
 * Draws one soul that fits the slot and sends the command to wear it. The row carries the slot
 * index in its own data, so it needs nothing from the dialog around it. After an answer it closes
 * the dialog group that StarSoulChange belongs to.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { dialogs } from '../../platform/screen/dialogs';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import type { SoulOffer } from '../../model/starSign/tray';
import { EquipChooseItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { styleText } from '../../widgets/text/styleText';
import { standInMiddle } from '../equip/standInMiddle';
import { soulCell, soulText } from './soulCell';
import { GROUP } from './StarSoulChange';

/** A soul of the bag that fits a slot. */
export class StarSoulChangeItem extends EquipChooseItemUI {
  declare dataSource: Marked<SoulOffer>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [105, -5], parent: this.m_btn_Choose }]);
    styleText(24, this.m_div_Info);
  }

  dataChanged(): void {
    // The dot is part of the row's data under its own key. Without a mark it counts as unlit,
    // which also puts out a dot left from earlier data.
    const { itemCfg, starSoulCfg, [dot.rd_default1]: isLit = false } = this.dataSource;
    this.m_item_Icon.dataChanged(null, soulCell(itemCfg));
    this.m_div_Info.innerHTML = soulText(itemCfg, starSoulCfg);
    // Placed after the text is set, since the text is what has to be centred within the row.
    standInMiddle(this.m_div_Info, this.height);
    this.setupRedPoint(dot.rd_default1, isLit);
  }

  onClickChoose(): void {
    const { index: slotIndex, itemId: starSoulId } = this.dataSource;
    exeCmd(cmdID.wearStarSoul, { slotIndex, starSoulId }, this);
  }
  on_cmd_heartStunt_wearStarSoul(answer: Answer): void {
    if (!isUnanswered(answer)) dialogs.closeGroup(GROUP);
  }
}
