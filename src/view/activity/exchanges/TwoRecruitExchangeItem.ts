/*
 * Shows one good of the exchange list with its price, the number left and a red dot. A tap on the
 * button opens the confirming dialog, where the quantity is chosen; nothing is bought from here.
 */
import { Scene } from '../../../core/screen/Scene';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { RecruitGoods } from '../../../model/activity/kinds/turntables';
import { TwoRecruitExchangeItemUI } from '../../../ui/activity';
import { iconOf, itemCell, nameOf } from '../shared/items';
import { showPrice } from '../shared/paying';
import { showRowDot, type Dotted } from '../shared/rows';

export class TwoRecruitExchangeItem extends TwoRecruitExchangeItemUI {
  declare dataSource: RecruitGoods & Dotted;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [130, 142], scale: 1 }]);
  }

  dataChanged(): void {
    const { itemId, costCfg, isMax, limitNum, buyNum } = this.dataSource;
    this.m_txt_Name.text = nameOf(itemId);
    this.m_item_Icon.dataChanged(null, itemCell(itemId));
    this.m_img_CostIcon.skin = iconOf(costCfg[0].itemId);
    // A single currency is shown, the first in costCfg, which is also the one the dialog charges.
    showPrice(this.m_txt_CostNum, [costCfg[0].itemId, costCfg[0].needNum]);
    // At the limit the mark for received goods appears and the group is disabled, while the count
    // of what is left is hidden.
    this.m_img_Received.visible = this.m_grp_Info.disabled = isMax;
    this.m_grp_Rebate.visible = !isMax;
    this.m_txt_Rebate.text = getLang(Lang.fewLeft, limitNum - buyNum);
    showRowDot(this);
  }

  onClickBuy(): void {
    // The dialog gets the whole row, since it needs actId and index for the order as well.
    Scene.loadDialog(screens.TwoRecruitBuyConfirm.url, false, this.dataSource);
  }
}
