/*
 * Shows one treasury of the tower and starts draws from it. Opening it stores isNext and names
 * cp_expRewardInfo with that flag as its argument; the setter of that name fills the counts, the
 * prices and the reward list, then asks for the red dot. Both draw buttons meet in explore, which
 * sends one command with a flag for the way of paying. Its answer opens the TowerGain dialog.
 */
import { Game } from '../../../core/app/Game';
import type { Answer } from '../../../core/model/answers';
import { exeCmd, getEntityPoint, isUnderWay } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { itemTypeKey } from '../../../defs/enums/items';
import * as Lang from '../../../defs/lang';
import { cmdID, prop_CopyEntity } from '../../../defs/models/copyEntity';
import { screens } from '../../../defs/screens/screens';
import { t_item_itemLvl, t_item_type } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { TowerReward, TreasuryInfo } from '../../../model/copy/treasury';
import { dialogs } from '../../../platform/screen/dialogs';
import type { ItemData } from '../../../rules/item/ItemData';
import { levelText } from '../../../rules/text/levelText';
import { TowerTreasuryUI } from '../../../ui/zel';
import { hangDots } from '../../../widgets/controls/redDots';
import { showDrawPrice, towerCell } from './drawCells';

const HELP = 105;

function offerCell(reward: TowerReward): ItemData {
  const cell = towerCell(reward);
  // Equipment alone gets a second caption, its item level; a cell of another type stays as
  // towerCell built it.
  if (reward.itemInfo[t_item_type] === itemTypeKey.equip)
    cell.m_des2 = levelText(reward.itemInfo[t_item_itemLvl]);
  return cell;
}

/** What can be drawn on the highest floor passed, or on the next special one. */
export class TowerTreasury extends TowerTreasuryUI {
  static url = screens.TowerTreasury.url;

  private isNext = false;
  /**
   * How the last draw sent was paid. The answer holds the rewards alone, so this is what tells
   * TowerGain.
   */
  private isDiamond = false;

  override onAwake(): void {
    hangDots(this, { rd_towerExploreDiamond: this.m_btn_Diamond });
  }

  override onOpened({ isNext }: { isNext: boolean }): void {
    this.isNext = isNext;
    // One tap draws for diamonds.
    dialogs.coverFinger('brief');
    this.follow('copyEntity', prop_CopyEntity, ['cp_expRewardInfo', { isNext }]);
  }

  set cp_expRewardInfo(info: TreasuryInfo) {
    const { nextTreasureTower: next } = info;
    this.m_grp_Info.visible = !this.isNext;
    // For the next floor the info group gives way to this line. If there is no further treasure
    // floor, next is undefined and both stay hidden.
    this.m_txt_OpenNeed.visible = this.isNext && next !== undefined;
    this.m_txt_OpenNeed.text = getLang(Lang.treasuryOpensAt, next ?? '');
    this.m_txt_CurFloor.text = info.curTowerFloor;
    this.m_txt_StrengthTimes.text = `${info.leftCount}/${info.maxCount}`;
    this.m_txt_StrengthCost.text = info.strengthCost;
    this.m_txt_DiamondTimes.text = `${info.buyLeftCount}/${info.buyMaxCount}`;
    showDrawPrice(this.m_img_Cost, this.m_txt_DiamondCost, info);
    this.m_list_Reward.array = info.treasuryList.map(offerCell);
    // Asked for on each new info, so the dot on the diamond button is looked up again after the
    // counts have changed.
    getEntityPoint(['rd_towerExploreDiamond']);
  }

  onClickInfo(): void {
    Game.instance.showHelp(HELP);
  }
  onClickStrength(): void {
    this.explore(false);
  }
  onClickDiamond(): void {
    this.explore(true);
  }

  private explore(isDiamond: boolean): void {
    // While a draw is under way another tap ends here, before isDiamond is touched. Otherwise a
    // tap on the other button could change the flag that belongs to the pending answer.
    if (isUnderWay(cmdID.paTaTreasury)) return;
    this.isDiamond = isDiamond;
    exeCmd(cmdID.paTaTreasury, { free: isDiamond ? 0 : 1 }, this);
  }

  on_cmd_copy_paTaTreasury(rewardList: Answer<TowerReward[]>): void {
    // A failed draw carries an errorId and opens nothing.
    if (rewardList.errorId === undefined)
      Scene.loadDialog(screens.TowerGain.url, false, { isDiamond: this.isDiamond, rewardList });
  }
}
