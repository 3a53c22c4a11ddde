import type { ParamsOf } from '../../core/model/inferred';
import type { Command } from '../../defs/models/tables';
import { exeCmd } from '../../core/model/commands';
import { CommonState } from '../../defs/consts/states';
import { spItemIdKey } from '../../defs/enums/items';
import { screens } from '../../defs/screens/screens';
import { BoxRewardUI } from '../../ui/zel';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import type { RewardItem } from '../../rules/item/rewards';

/** The command that claims the reward, with its parameters. A mere preview has none. */
type Claim = { [C in Command]: { exeId: C; params?: ParamsOf<C> } }[Command];

type Params = {
  reward: readonly RewardItem[];
  /** Whether it can be claimed. */
  state: number;
} & (Claim | { exeId?: undefined; params?: undefined });

/** What is in a chest or behind a goal, with the button that claims it. */
export class BoxReward extends BoxRewardUI {
  static url = screens.BoxReward.url;

  declare private m_data: Params;

  override onOpened(data: Params): void {
    this.m_data = data;
    this.setReward();
    this.setBtn();
  }

  /** All gold is one sum beside the cells. */
  private setReward(): void {
    const { reward } = this.m_data;
    const isGold = ({ id }: RewardItem): boolean => id === spItemIdKey.gold;
    const gold = reward.filter(isGold).reduce((sum, { num }) => sum + (num ?? 0), 0);
    this.m_grp_Res.visible = gold > 0;
    this.m_txt_Num.text = gold;
    this.m_list_Item.array = reward
      .filter((one) => !isGold(one))
      .map(({ itemCfg, num }) => countedItem(new ItemData(itemCfg), num ?? ''));
  }

  private setBtn(): void {
    const canClaim = this.m_data.state === CommonState.reward_can;
    this.m_btn_Get.visible = canClaim;
    this.m_btn_Back.visible = !canClaim;
  }

  onClickGet(): void {
    const { exeId, params } = this.m_data;
    if (exeId) exeCmd(exeId, params as never);
    this.close();
  }
}
