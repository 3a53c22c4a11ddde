/*
 * Shows the loot of a treasury draw and offers the next one. Opening passes the first loot through
 * the same setter that takes later results, then follows the treasury's data for the price and the
 * draws left. The kind of draw, by diamonds or by strength, is fixed at opening and decides both
 * the texts and the command.
 */
import { exeCmd } from '../../../core/model/commands';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { spItemIdKey as item } from '../../../defs/enums/items';
import * as Lang from '../../../defs/lang';
import { cmdID, prop_CopyEntity } from '../../../defs/models/copyEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { TowerReward, TreasuryInfo } from '../../../model/copy/treasury';
import { player } from '../../../model/player';
import { dialogs } from '../../../platform/screen/dialogs';
import { TowerGainUI } from '../../../ui/zel';
import { showDrawPrice, towerCell } from './drawCells';

/** What a draw from the treasury has brought, and the offer of another. */
export class TowerGain extends TowerGainUI {
  static url = screens.TowerGain.url;

  private isDiamond = false;
  private hadTicket = true;

  override onOpened({
    isDiamond = false,
    rewardList,
  }: {
    isDiamond?: boolean;
    rewardList: TowerReward[];
  }): void {
    // Set first, because both setters below read it.
    this.isDiamond = isDiamond;
    this.cp_expResultGet = { rewardList };
    this.follow('copyEntity', prop_CopyEntity, ['cp_expRewardInfo', { isNext: false }]);
  }

  set cp_expResultGet({ rewardList }: { rewardList: TowerReward[] }) {
    // A count of 1 is handed on as 0, while 2 and more stay as they are.
    this.m_list_Reward.array = rewardList.map(({ itemInfo, count }) =>
      towerCell({ itemInfo, count: count > 1 ? count : 0 }),
    );
    const hasTicket = player().getItemNum(item.paTaTreasuryTessera) > 0;
    if (this.isDiamond && !hasTicket) {
      // Whoever has drawn with tickets does not see at once that the next draw takes diamonds.
      if (this.hadTicket) dialogs.coverUntilRest();
      else dialogs.coverBusyFinger();
    }
    // Stored after the comparison, so the longer cover comes once, at the draw that finds the
    // tickets gone; further draws get the shorter branch.
    this.hadTicket = hasTicket;
  }

  set cp_expRewardInfo(info: TreasuryInfo) {
    if (this.isDiamond) {
      this.m_txt_Times.text = getLang(Lang.treasuresForDiamonds, `${info.buyLeftCount}/${info.buyMaxCount}`);
      showDrawPrice(this.m_img_Cost, this.m_txt_Num, info);
    } else {
      this.m_txt_Times.text = getLang(Lang.treasuresForStrength, `${info.leftCount}/${info.maxCount}`);
      this.m_img_Cost.skin = getResPath(ResType.rt_commRes, 'to_strength', ResFolder.ui_limit);
      this.m_txt_Num.text = info.strengthCost;
    }
  }

  onClickAgain(): void {
    // Only a draw by strength is sent as free.
    exeCmd(cmdID.paTaTreasury, { free: this.isDiamond ? 0 : 1 });
  }
}
