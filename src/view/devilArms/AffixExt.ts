/*
 * Shows the kernels the player holds and how far those used have filled the bar towards more affix
 * slots, and sends the command to use them. The followed data comes through the cp_affixExt
 * setter, which redraws the page and notes whether the slots have grown since the data before. The
 * answer to the command reads that note to decide on a message.
 */
import { Game } from '../../core/app/Game';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { itemName } from '../../rules/text/cellText';
import { AffixExtUI } from '../../ui/zel';

/** Spends kernels on more affix slots for some arms. */
export class AffixExt extends AffixExtUI {
  static url = screens.AffixExt.url;

  private m_armsId = 0;
  private m_data: Value<'heroManagerEntity', 'cp_affixExt'> | undefined;
  private m_hasGained = false;

  override onOpened({ armsId }: { armsId: number }): void {
    this.m_armsId = armsId;
    this.follow('heroManagerEntity', prop_HeroManagerEntity, ['cp_affixExt', { armId: armsId }]);
  }

  set cp_affixExt(extension: Value<'heroManagerEntity', 'cp_affixExt'>) {
    const { itemCfg, itemNum, increaseCizhuiNum: slots, useItemNum: used, curMaxNum: cost } = extension;
    // This has to come before m_data is replaced. Going from 2 slots to 3 counts as a gain; the
    // first data is compared with itself and so does not.
    this.m_hasGained = slots > (this.m_data?.increaseCizhuiNum ?? slots);
    this.m_data = extension;
    const cell = new ItemData(itemCfg);
    cell.m_des2 = String(itemNum);
    cell.m_des3 = itemName(itemCfg);
    this.m_item_Affix.dataChanged(null, cell);
    this.m_txt_Addnum.text = `+${slots}`;
    // No cost means that there is nothing further to fill: the label for the maximum takes the
    // place of the tip, the button and the bar.
    this.m_txt_max.visible = cost === undefined;
    for (const part of [this.m_txt_Tip, this.m_btn_Use, this.m_txt_Num, this.m_bar_Num])
      part.visible = cost !== undefined;
    if (cost === undefined) return;
    this.m_txt_Num.text = `${used}/${cost}`;
    // The bar is capped at full while the text keeps the true numbers: 12 used of 10 reads 12/10
    // at a value of 1.
    this.m_bar_Num.value = Math.min(1, used / cost);
  }

  onClickUse(): void {
    // Until the first data has come a click does nothing. With no kernel left it leads to the ways
    // to gain one, and no command is sent.
    if (!this.m_data) return;
    if (this.m_data.itemNum < 1) raiseGainWay(this.m_data.itemCfg[t_item_id]);
    else exeCmd(cmdID.affixExtend, { armsId: this.m_armsId }, this);
  }

  /** A kernel that only fills the bar brings no slot yet. */
  on_cmd_heroManager_affixExtend({ errorId }: Answer): void {
    if (!errorId && this.m_hasGained) Game.instance.msgBox(getLang(Lang.moreAffixSlots, 1));
  }
}
