/*
 * Shows a boss's title and a list of the monsters to be fought with him, all looked up by the
 * boss's id on opening.
 */
import { screens } from '../../../defs/screens/screens';
import { c_bossOther_copyName } from '../../../defs/tables/columns';
import { getCooperateStrategyInfo } from '../../../rules/item/lootLists';
import { cellText } from '../../../rules/text/cellText';
import { CooperateStrategyUI } from '../../../ui/zel';

/** How to beat the boss of a team and those at his side. */
export class CooperateStrategy extends CooperateStrategyUI {
  static url = screens.CooperateStrategy.url;

  override onOpened(bossId: number): void {
    const { bossCfg, mArr } = getCooperateStrategyInfo(bossId);
    this.m_txt_Title.text = cellText(bossCfg?.[c_bossOther_copyName]);
    // Empty places in the lookup are null and are dropped, so that each cell gets a real monster
    // row. With none left the list is hidden.
    this.m_list_Info.array = mArr.filter((monster) => monster !== null);
    this.m_list_Info.visible = this.m_list_Info.length > 0;
  }
}
