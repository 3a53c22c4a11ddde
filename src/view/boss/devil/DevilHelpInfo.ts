/*
 * Shows three pages, one at a time: the rules and two lists of rewards. The text and both lists
 * come together from the battle entity through the cp_devilHelpInfo setter, whichever page is
 * open. The buttons only change the page and do not ask for data again.
 */
import type { Value } from '../../../core/model/inferred';
import { prop_BattleEntity } from '../../../defs/models/battleEntity';
import { screens } from '../../../defs/screens/screens';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import { DevilHelpInfoUI } from '../../../ui/zel';

const STYLE = 2;
const WIDTH = 470;
const Page = { rules: 0, trueForm: 1, phantom: 2 };

/** The rules of the guild boss, and the rewards of his two forms. */
export class DevilHelpInfo extends DevilHelpInfoUI {
  static url = screens.DevilHelpInfo.url;

  override onAwake(): void {
    Object.assign(this.m_div_Rule.style, getStyle(STYLE), { width: WIDTH });
    this.showBlock(Page.rules);
    this.follow('battleEntity', prop_BattleEntity, 'cp_devilHelpInfo');
  }

  set cp_devilHelpInfo({ rule, rewardList1, rewardList2 }: Value<'battleEntity', 'cp_devilHelpInfo'>) {
    this.m_div_Rule.innerHTML = getLang(rule);
    // The height can be read only after the text is in place, and the box needs it to fit the
    // rules.
    this.m_box_Rule.height = this.m_div_Rule.contentHeight;
    // The pages have the opposite order of the model's lists.
    this.m_list_Reward1.array = rewardList2;
    this.m_list_Reward2.array = rewardList1;
  }

  private showBlock(index: number): void {
    this.m_stk_Info.selectedIndex = index;
    // The buttons must stand in the order of the Page numbers, as a button's place decides whether
    // it is marked.
    for (const [place, button] of [this.m_btn_Rule, this.m_btn_Reward1, this.m_btn_Reward2].entries()) {
      button.selected = place === index;
    }
  }

  onClickRule(): void {
    this.showBlock(Page.rules);
  }
  onClickReward1(): void {
    this.showBlock(Page.trueForm);
  }
  onClickReward2(): void {
    this.showBlock(Page.phantom);
  }
}
