/*
 * Fills one cell of a reward list with an item, its count, its taken state and a red mark. Two
 * kinds of row share the cell, told apart by whether the row has a `numbers` field. That test
 * decides whether the share count is shown and which command a click hands to the reward dialog.
 * onAwake prepares the mark and the text style, and dataChanged refills the cell from its row.
 */
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { cmdID } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { DailyShare } from '../../model/user/sharing';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { packItemStruct } from '../../rules/item/rewards';
import { DailyShareItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';

const STYLE = 44;
const WIDTH = 100;

/** The reward for a number of shares in a day, or for a number of friends. */
export class DailyShareItem extends DailyShareItemUI {
  declare dataSource: Marked<DailyShare['threeRewards' | 'fiveRewards'][number]>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [80, 0], parent: this.m_grp_item }]);
    Object.assign(this.m_div_Num.style, getStyle(STYLE), { width: WIDTH, align: 'center' });
  }

  /**
   * The presence of the key decides, not its value: a row whose `numbers` is 0 still counts as one
   * for shares.
   */
  private get isForShares(): boolean {
    return 'numbers' in this.dataSource;
  }

  dataChanged(): void {
    const { itemCfg, itemNum, isGet, index, [dot.rd_default1]: isMarked = false } = this.dataSource;
    const item = countedItem(new ItemData(itemCfg), itemNum);
    if (this.isForShares) item.m_des3 = null;
    this.m_item_Icon.dataChanged(null, item);
    this.m_img_Isget.visible = Boolean(isGet);
    this.m_grp_item.mouseEnabled = !isGet;
    this.m_div_Num.visible = this.isForShares;
    // The index starts at zero, so row 0 reads as 1 and row 2 as 3. Rows for friends get the text
    // too, but it stays hidden.
    this.m_div_Num.innerHTML = getLang(Lang.shareTimes, index + 1);
    this.setupRedPoint(dot.rd_default1, isMarked);
  }

  onClickIcon(): void {
    const { itemId, itemNum, index, state } = this.dataSource;
    Scene.loadDialog(screens.BoxReward.url, false, {
      exeId: this.isForShares ? cmdID.getPuxShareReward : cmdID.getInviteReward,
      params: { index },
      reward: [packItemStruct(itemId, Number(itemNum))],
      state,
    });
  }
}
