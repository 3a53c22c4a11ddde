/*
 * Holds what the rank screen and the level-up screen share: two gift groups, one sold at a
 * discount and one given daily, with the commands to get them. showGifts turns a gift record into
 * rewards, prices and button states. Each page calls offerItemTips once on awake, and showGifts
 * whenever a record arrives.
 */
import { exeCmd } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { CommonState as state } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/nobleEntity';
import type { NobleGift } from '../../model/noble/NobleEntity';
import type { RewardItem } from '../../rules/item/rewards';
import { GiftKind } from '../../rules/nobles';
import { levelText } from '../../rules/text/levelText';
import type { NobleLvlUpUI, NobleUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { amountCell } from '../../widgets/item/amountCell';
import { ItemDetail } from '../../widgets/item/ItemDetail';

/**
 * Both pages must have the controls named below, since the functions here write to them directly.
 */
type Page = NobleUI | NobleLvlUpUI;

const SCALE = 0.8;

/**
 * Buying and claiming send the same command; tempId alone tells the server which of the two gifts
 * is meant.
 */
export const buyGift = (nobleLv: number): void =>
  exeCmd(cmdID.nobleReceive, { tempId: GiftKind.discount, nobleLv });
export const claimGift = (nobleLv: number): void =>
  exeCmd(cmdID.nobleReceive, { tempId: GiftKind.daily, nobleLv });

export function offerItemTips(page: Page): void {
  for (const group of [page.m_grp_Reward0, page.m_grp_Reward1])
    bindClickEvent(group, page, ItemDetail.showDetail);
}

const cellsOf = (rewards: readonly RewardItem[]) =>
  rewards.map(({ itemCfg, num }) => amountCell(itemCfg, num));

/** The two gifts of a level, with the buttons and marks that their states call for. */
export function showGifts(page: Page, gift: NobleGift): void {
  const { discountState: discount, dailyState: daily } = gift;
  page.m_txt_DiscountLv.text = page.m_txt_DailyLv.text = levelText(gift.nobleLv);
  page.m_txt_DiscountPrice.text = gift.discountPrice;
  // Group 0 holds the discount gift and group 1 the daily one, on both pages.
  showItems(page.m_grp_Reward0, cellsOf(gift.discountReward), SCALE);
  showItems(page.m_grp_Reward1, cellsOf(gift.dailyReward), SCALE);

  // The price shows while the gift can be bought or the rank is not active; in the other states,
  // such as received, it is hidden.
  page.m_grp_DiscountPrice.visible =
    discount === state.noble_reward_unactive || discount === state.noble_reward_normal;
  // A gift already bought hides the button in favour of the mark. In the remaining states the
  // button stays in sight, but only the normal state enables it.
  page.m_btn_Buy.visible = discount !== state.noble_reward_received;
  page.m_btn_Buy.disabled = discount !== state.noble_reward_normal;
  page.m_img_DiscountGot.visible = discount === state.noble_reward_received;
  // Unlike the buy button, this one is also hidden in the higher state, where there is neither a
  // button nor a received mark.
  page.m_btn_Receive.visible = daily !== state.noble_reward_received && daily !== state.noble_reward_higher;
  page.m_btn_Receive.disabled = daily !== state.noble_reward_normal;
  page.m_img_DailyGot.visible = daily === state.noble_reward_received;
}
