/*
 * Draws one day's gift with its state and sends the command that fits a tap on it. Both methods
 * read the state from dataSource, so a tap acts on the same day that is drawn.
 */
import { exeCmd } from '../../core/model/commands';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { cmdID } from '../../defs/models/signEntity';
import { t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { A_MONTH, type SignDay } from '../../model/sign/SignEntity';
import { ItemData } from '../../rules/item/ItemData';
import { formatByWan } from '../../rules/text/numbers';
import { SignItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';

/** One day of the month. */
export class SignItem extends SignItemUI {
  declare dataSource: Marked<SignDay>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [100, 0] }]);
  }

  dataChanged(): void {
    // A day that carries no mark yet counts as unmarked, which turns its dot off instead of
    // leaving one from an earlier row.
    const { day, reward, state, itemCfg, [dot.rd_default1]: isMarked = false } = this.dataSource;
    const item = new ItemData(itemCfg);
    // The amount is looked up in reward under the item's own id, because itemCfg describes only
    // the kind of item.
    item.m_des2 = formatByWan(reward[itemCfg[t_item_id]]);
    item.m_des3 = getLang(Lang.dayNumber, day % A_MONTH);
    this.m_item_Icon.dataChanged(null, item);
    // Each picture is set on every change, so a reused cell keeps nothing of its former day.
    this.m_img_Signed.visible = state === CommonState.sign_already;
    this.m_img_SignToday.visible = state === CommonState.sign_can;
    this.m_img_Supplement.visible = this.m_img_SupplementBg.visible = state === CommonState.sign_retroactive;
    this.setupRedPoint(dot.rd_default1, isMarked);
  }

  onClickBg(): void {
    const { state } = this.dataSource;
    if (state === CommonState.sign_can) exeCmd(cmdID.sign);
    else if (state === CommonState.sign_retroactive) exeCmd(cmdID.patchSign);
  }
}
