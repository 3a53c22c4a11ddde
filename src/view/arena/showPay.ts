/*
 * Writes two amounts from a reward list into two labels, for the arena ranking and its rows.
 */
import { spItemIdKey as item } from '../../defs/enums/items';
import type { Label } from '../../platform/controls/Label';
import type { RewardItem } from '../../rules/item/rewards';
import { formatByWan } from '../../rules/text/numbers';

/** The gold and the prestige among some rewards. */
export function showPay(gold: Label, prestige: Label, rewards: readonly RewardItem[] = []): void {
  // The first entry with the id counts. A missing entry, or no list at all, shows as 0.
  const amount = (itemId: number): string => formatByWan(rewards.find(({ id }) => id === itemId)?.num ?? 0);
  gold.text = amount(item.gold);
  prestige.text = amount(item.prestige);
}
