/*
 * Shows a set of rewards in a dialog, sorted by descending colour value, with a flash that plays
 * once. Opening keeps the parameters because closing still needs the callback in them. The list is
 * sized to its content, with one height for a single row and another for more than four rewards.
 */
import type { Callback } from '../../platform/clock/Timers';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { screens } from '../../defs/screens/screens';
import { t_item_color } from '../../defs/tables/columns';
import { GetRewardsInfoUI } from '../../ui/zel';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { createRewardItems, type RewardItem, type Rewards } from '../../rules/item/rewards';
import { riseAboveGuide } from '../popup/riseAboveGuide';
import { ItemDetail } from './ItemDetail';

const IN_ROW = 4;
const ROW = { y: 500, height: 145 };
const GRID = { y: 420, height: 265 };
const CELL = 105;
const GAP = 15;
const FLASH_INTERVAL = 40;

interface Params {
  itemData: Rewards;
  /** Called with what closed the dialog. */
  cb?: Callback;
  target?: unknown;
}

/** What the player has just got, the best first. */
export class GetRewardsInfo extends GetRewardsInfoUI {
  static url = screens.GetRewardsInfo.url;

  declare private m_data: Params;

  override onOpened(data: Params): void {
    this.m_data = data;
    riseAboveGuide(this);
    this.showRewards(createRewardItems(data.itemData));
    const { m_ani_Flash: flash } = this;
    flash.interval = FLASH_INTERVAL;
    flash.visible = true;
    flash.once('complete', this, () => (flash.visible = false));
    flash.play(0, false);
  }

  override onClosed(kind: string): void {
    const { cb, target } = this.m_data;
    // The callback runs with target as its this.
    cb?.call(target, kind);
  }

  private showRewards(items: readonly RewardItem[]): void {
    // An item without a colour counts as 0 and goes to the end.
    const colour = ({ itemCfg }: RewardItem): number => itemCfg[t_item_color] ?? 0;
    // Sorts a copy, and equal colours keep the order they came in.
    const rewards = items.toSorted((a, b) => colour(b) - colour(a));
    const { m_list_Rewards: list } = this;
    const columns = Math.min(rewards.length, IN_ROW);
    const { y, height } = rewards.length > IN_ROW ? GRID : ROW;
    list.y = y;
    // Three rewards give 3 * 120 - 15 = 345; none would give -15, so the width is held at 0.
    list.setSize(Math.max(0, columns * (CELL + GAP) - GAP), height);
    list.array = rewards.map(({ itemCfg, num }) => countedItem(new ItemData(itemCfg), String(num ?? '')));
  }

  onClickRewards(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }
}
