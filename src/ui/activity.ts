// Made by tools/makeLayouts.ts from layouts/features: change those, not this file.

import type { Box } from '../platform/controls/Box';
import type { HBox } from '../platform/controls/HBox';
import type { Picture } from '../platform/controls/Picture';
import type { Label } from '../platform/controls/Label';
import type { Button } from '../platform/controls/Button';
import type { CheckBox } from '../platform/controls/CheckBox';
import type { List } from '../platform/controls/List';
import type { Tab } from '../platform/controls/Tab';
import type { ViewStack } from '../platform/controls/ViewStack';
import type { ProgressBar } from '../platform/controls/ProgressBar';
import type { RichText } from '../platform/controls/RichText';
import { viewLayout, dialogLayout } from './layoutClass';
import type { Part } from './Parts';

/**
 * The fields of this and the following classes are only declared. `declare` emits no code, so the
 * values have to come from elsewhere; a plain field could be set to undefined after the base
 * constructor has run and so wipe a part that was already there. The string is the path of the
 * layout, while the registry name is made from the key in `activityLayouts`.
 */
export class FirstRechargeUI extends viewLayout('zel/activity/FirstRecharge') {
  declare m_list_Reward: List;
  declare m_btn_Feeding: Button;
  declare m_grp_Recharge: Box;
  /**
   * GoTo and Get are two buttons, so which of them shows is decided by the code that uses the
   * layout.
   */
  declare m_btn_GoTo: Button;
  declare m_btn_Get: Button;
  declare m_txt_Desc: Label;
}

/**
 * Only these two parts can be reached through the type; anything else that the layout may hold has
 * no field here.
 */
export class LvGiftUI extends viewLayout('zel/activity/LvGift') {
  declare m_txt_OldPrice: Label;
  declare m_btn_Receive: Button;
}

/**
 * Shares the receive button with `LvGiftUI`, but has a single price without an old one beside it.
 */
export class TMFundUI extends viewLayout('zel/activity/TMFund') {
  declare m_txt_Price: Label;
  declare m_btn_Receive: Button;
  declare m_list_Rewards: List;
  declare m_txt_PeopleNum: Label;
}

/**
 * Has the same fields with the same types as `WeekCardUI`, so code written against these parts can
 * serve both cards. A part added to only one of them ends that.
 */
export class MonthCardUI extends viewLayout('zel/activity/MonthCard') {
  declare m_img_Name: Picture;
  declare m_img_Active: Picture;
  /**
   * Box and picture share the word Hook; the prefix tells them apart, grp for the container and
   * img for the picture.
   */
  declare m_grp_Hook: Box;
  declare m_img_Hook: Picture;
  declare m_txt_Return: Label;
  declare m_grp_Info: Box;
  declare m_txt_Send: Label;
  declare m_txt_Price: Label;
  declare m_btn_Buy: Button;
  declare m_grp_Day: Box;
  declare m_txt_Day: Label;
}

/**
 * Differs from `MonthCardUI` in its layout path alone. A change to the parts of one card usually
 * has to be weighed for the other.
 */
export class WeekCardUI extends viewLayout('zel/activity/WeekCard') {
  declare m_img_Name: Picture;
  declare m_img_Active: Picture;
  declare m_grp_Hook: Box;
  declare m_img_Hook: Picture;
  declare m_txt_Return: Label;
  declare m_grp_Info: Box;
  declare m_txt_Send: Label;
  declare m_txt_Price: Label;
  declare m_btn_Buy: Button;
  declare m_grp_Day: Box;
  declare m_txt_Day: Label;
}

/**
 * The old, new and sub prices are three separate labels without icon fields, unlike in
 * `RechargeGiftItemUI`, where each amount has a picture of its own.
 */
export class DayLimitRechargeUI extends viewLayout('zel/activity/DayLimitRecharge') {
  declare m_txt_Title: Label;
  declare m_img_Bg: Picture;
  declare m_list_Rewards: List;
  declare m_txt_OldPrice: Label;
  declare m_txt_NewPrice: Label;
  declare m_txt_SubPrice: Label;
  declare m_btn_Refresh: Button;
  declare m_btn_Buy: Button;
  declare m_txt_Times: Label;
}

/**
 * Gives access to the list alone; prices, banner and buy button are fields of
 * `RechargeGiftItemUI`.
 */
export class RechargeGiftUI extends viewLayout('zel/activity/RechargeGift') {
  declare m_list_Gift: List;
}

/**
 * Three amounts come with a picture each, but the names are not parallel: OldIcon goes with
 * OldPrice, NewCost with NewPrice, and SubIcon with SubNum.
 */
export class RechargeGiftItemUI extends viewLayout('zel/activity/RechargeGiftItem') {
  declare m_img_Banner: Picture;
  /**
   * An HBox here, while the field of the same name in `TwoHeroGiftItemUI` is a plain Box.
   */
  declare m_grp_Time: HBox;
  declare m_txt_Time: Label;
  declare m_txt_Title: Label;
  declare m_list_Rewards: List;
  declare m_img_OldIcon: Picture;
  declare m_txt_OldPrice: Label;
  declare m_img_NewCost: Picture;
  declare m_txt_NewPrice: Label;
  declare m_img_SubIcon: Picture;
  declare m_txt_SubNum: Label;
  declare m_btn_Buy: Button;
}

/**
 * The bar is one part and the five boxes are others, so a change of progress has to be brought to
 * each of them.
 */
export class DayRechargeAndDaysUI extends viewLayout('zel/activity/DayRechargeAndDays') {
  declare m_txt_DayNum: Label;
  declare m_img_Banner: Picture;
  declare m_txt_EndTime: Label;
  declare m_bar_Day: ProgressBar;
  declare m_txt_Num: Label;
  /**
   * Despite the word Box these are pictures, not containers. They are numbered 0 to 4, so a loop
   * that builds the names has to stop before 5.
   */
  declare m_img_Box0: Picture;
  declare m_img_Box1: Picture;
  declare m_img_Box2: Picture;
  declare m_img_Box3: Picture;
  declare m_img_Box4: Picture;
  declare m_list_Rebate: List;
}

/**
 * Offers the same four parts as `RechargeDaysUI`, under the same names and types.
 */
export class EveryDayRechargeUI extends viewLayout('zel/activity/EveryDayRecharge') {
  declare m_img_Bg: Picture;
  declare m_img_BannerTitle: Picture;
  declare m_list_Rewards: List;
  declare m_list_ChargeItem: List;
}

/**
 * Comes from `dialogLayout` instead of `viewLayout`, as do seven more classes below. The choice
 * sets the base class and with it the members that a subclass inherits, so the two are not to be
 * swapped lightly.
 */
export class EveryDayRechargeBillUI extends dialogLayout('zel/activity/EveryDayRechargeBill') {
  declare m_img_Bg: Picture;
  /**
   * The prefix is box here, where most other containers have grp.
   */
  declare m_box_Need: HBox;
  declare m_txt_NeedNum: Label;
  declare m_list_Reward: List;
  declare m_btn_GoTo: Button;
  declare m_btn_Receive: Button;
}

/**
 * Go, Get and Done are independent parts. The type does not keep two of them from showing at once,
 * so the using code has to set all three together.
 */
export class EveryDayRechargeItemUI extends viewLayout('zel/activity/EveryDayRechargeItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Num: Label;
  declare m_btn_Go: Button;
  declare m_btn_Get: Button;
  declare m_img_Done: Picture;
  declare m_list_Reward: List;
}

/**
 * Code shared with `EveryDayRechargeUI` can rely on all of these fields; only the layout path
 * differs.
 */
export class RechargeDaysUI extends viewLayout('zel/activity/RechargeDays') {
  declare m_img_Bg: Picture;
  declare m_img_BannerTitle: Picture;
  declare m_list_Rewards: List;
  declare m_list_ChargeItem: List;
}

/**
 * The mark for a reward already taken is `m_img_HasGet` here, while `EveryDayRechargeItemUI` calls
 * its picture `m_img_Done`.
 */
export class RechargeItemUI extends viewLayout('zel/activity/RechargeItem') {
  declare m_txt_Desc: Label;
  declare m_list_Rewards: List;
  declare m_btn_Get: Button;
  declare m_btn_GoTo: Button;
  declare m_img_HasGet: Picture;
}

/**
 * The list has the name Rebate, as in `DayRechargeAndDaysUI` and `WeekDiamondCostUI`, not Reward
 * or Rewards as in many other layouts.
 */
export class RechargeTotalUI extends viewLayout('zel/activity/RechargeTotal') {
  declare m_txt_DiamondNum: Label;
  declare m_img_Banner: Picture;
  declare m_txt_Time: Label;
  declare m_list_Rebate: List;
}

/**
 * The parts of `GoldPassUI` and a label for the remaining time.
 */
export class AbyssPassUI extends viewLayout('zel/activity/AbyssPass') {
  declare m_img_Bg: Picture;
  declare m_txt_RemainingTime: Label;
  declare m_list_Reward: List;
}

/**
 * Matches `GoldPassItemUI` except for the rewards: here they have an HBox, there a List, so
 * filling them takes different code.
 */
export class AbyssPassItemUI extends viewLayout('zel/activity/AbyssPassItem') {
  declare m_txt_Title: Label;
  declare m_grp_Reward: HBox;
  declare m_btn_Get: Button;
  declare m_btn_GoTo: Button;
  declare m_img_Done: Picture;
}

/**
 * Has no label for a remaining time, so code shared with `AbyssPassUI` must not count on one.
 */
export class GoldPassUI extends viewLayout('zel/activity/GoldPass') {
  declare m_img_Bg: Picture;
  declare m_list_Reward: List;
}

/**
 * The rewards are a List, unlike the HBox `m_grp_Reward` of `AbyssPassItemUI`; the other four
 * fields agree.
 */
export class GoldPassItemUI extends viewLayout('zel/activity/GoldPassItem') {
  declare m_txt_Title: Label;
  declare m_list_Rewards: List;
  declare m_btn_Get: Button;
  declare m_btn_GoTo: Button;
  declare m_img_Done: Picture;
}

/**
 * Keeps gifts and tasks in two lists, whose names match the two item layouts that follow.
 */
export class FitPlanUI extends viewLayout('zel/activity/FitPlan') {
  declare m_img_Bg: Picture;
  declare m_bar_Exp: ProgressBar;
  declare m_img_GreenArrow: Picture;
  declare m_list_Gift: List;
  declare m_list_Task: List;
  declare m_txt_EndTime: Label;
}

/**
 * Group, picture and label are separate fields, so the picture can change without touching the
 * value beside it.
 */
export class FitPlanGiftItemUI extends viewLayout('zel/activity/FitPlanGiftItem') {
  declare m_grp_FitGift: Box;
  declare m_img_Icon: Picture;
  declare m_txt_FitnessValue: Label;
}

export class FitPlanTaskItemUI extends viewLayout('zel/activity/FitPlanTaskItem') {
  declare m_txt_Title: Label;
  declare m_txt_Num: Label;
  /**
   * A Picture in spite of the prefix btn: members that only Button has are not available on it.
   */
  declare m_btn_Go: Picture;
  declare m_txt_EndTime: Label;
  declare m_txt_Achieve: Label;
  declare m_txt_EveryTimeNum: Label;
}

/**
 * The rewards are numbered from 1 to 12, while the items in `LotteryResultUI` and `PoolLotteryUI`
 * begin at 0. An index taken from an array needs one added: entry 0 belongs to `m_item_Reward1`.
 */
export class LotteryUI extends viewLayout('zel/activity/Lottery') {
  declare m_img_Bg: Picture;
  /**
   * `Part` gives the ItemIcon class once that has added itself to `Parts`; until then the field is
   * typed as a plain View.
   */
  declare m_item_Reward1: Part<'ItemIcon'>;
  declare m_item_Reward2: Part<'ItemIcon'>;
  declare m_item_Reward3: Part<'ItemIcon'>;
  declare m_item_Reward4: Part<'ItemIcon'>;
  declare m_item_Reward5: Part<'ItemIcon'>;
  declare m_item_Reward6: Part<'ItemIcon'>;
  declare m_item_Reward7: Part<'ItemIcon'>;
  declare m_item_Reward8: Part<'ItemIcon'>;
  declare m_item_Reward9: Part<'ItemIcon'>;
  declare m_item_Reward10: Part<'ItemIcon'>;
  declare m_item_Reward11: Part<'ItemIcon'>;
  declare m_item_Reward12: Part<'ItemIcon'>;
  declare m_txt_Price: Label;
  declare m_div_Reward: RichText;
  declare m_txt_FreeTimes: Label;
  /**
   * The endings 1 and 10 name two sets of button, icon and number, not the ends of a range: there
   * is no `m_btn_Lottery2`.
   */
  declare m_btn_Lottery1: Button;
  declare m_img_ItemIcon1: Picture;
  declare m_txt_Num1: Label;
  declare m_btn_Lottery10: Button;
  declare m_img_ItemIcon10: Picture;
  declare m_txt_Num10: Label;
  declare m_list_History: List;
  declare m_txt_LotteryNum: Label;
  declare m_bar_Exp: ProgressBar;
  /**
   * Seven animations, numbered from 1 like the seven pictures below, so one number fits both
   * series.
   */
  declare m_ani_Box1: Part<'Animation'>;
  declare m_ani_Box2: Part<'Animation'>;
  declare m_ani_Box3: Part<'Animation'>;
  declare m_ani_Box4: Part<'Animation'>;
  declare m_ani_Box5: Part<'Animation'>;
  declare m_ani_Box6: Part<'Animation'>;
  declare m_ani_Box7: Part<'Animation'>;
  /**
   * Written with a small b, unlike `m_ani_Box1`. Property names are case-sensitive, so a name put
   * together from a number must keep the difference.
   */
  declare m_img_box1: Picture;
  declare m_img_box2: Picture;
  declare m_img_box3: Picture;
  declare m_img_box4: Picture;
  declare m_img_box5: Picture;
  /**
   * Only three of these exist, counted from 0, while the boxes around them run from 1 to 7. The
   * two numbers are not interchangeable.
   */
  declare m_img_Colour0: Picture;
  declare m_img_box6: Picture;
  declare m_img_Colour1: Picture;
  declare m_img_box7: Picture;
  declare m_img_Colour2: Picture;
  /**
   * Picture and label share the name OpenNum; only the prefix separates them.
   */
  declare m_img_OpenNum: Picture;
  declare m_txt_OpenNum: Label;
}

/**
 * Holds two series side by side: ten items with ten flashes, both 0 to 9, and five extra items
 * with five extra flashes, both 0 to 4. The same number in a name thus joins an item to its
 * animation.
 */
export class LotteryResultUI extends dialogLayout('zel/activity/LotteryResult') {
  declare m_txt_Title: Label;
  declare m_grp_Rewards: Box;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_item_Item6: Part<'ItemIcon'>;
  declare m_item_Item7: Part<'ItemIcon'>;
  declare m_item_Item8: Part<'ItemIcon'>;
  declare m_item_Item9: Part<'ItemIcon'>;
  declare m_grp_ExItems: Box;
  /**
   * This series ends at 4, so a loop over the ten main items cannot be reused for it unchanged.
   */
  declare m_item_ExItem0: Part<'ItemIcon'>;
  declare m_item_ExItem1: Part<'ItemIcon'>;
  declare m_item_ExItem2: Part<'ItemIcon'>;
  declare m_item_ExItem3: Part<'ItemIcon'>;
  declare m_item_ExItem4: Part<'ItemIcon'>;
  declare m_btn_Lottery1: Button;
  /**
   * An HBox, whereas `m_grp_CostItem10` is a plain Box; code for both can use only what the two
   * types share.
   */
  declare m_grp_CostItem1: HBox;
  declare m_img_CostIcon1: Picture;
  declare m_txt_CostNum1: Label;
  declare m_txt_FreeTimes: Label;
  /**
   * Only the set of ten has a group around its name; for the single one the button is the field to
   * use.
   */
  declare m_grp_Lottery10: Box;
  declare m_btn_Lottery10: Button;
  declare m_grp_CostItem10: Box;
  declare m_img_CostIcon10: Picture;
  declare m_txt_CostNum10: Label;
  /**
   * A third cost with its own group, icon and number, which belongs by name to neither the 1 nor
   * the 10.
   */
  declare m_grp_CostOther: Box;
  declare m_img_CostOtherIcon: Picture;
  declare m_txt_CostOtherNum: Label;
  declare m_grp_Ani: Box;
  declare m_ani_Flash0: Part<'Animation'>;
  declare m_ani_Flash1: Part<'Animation'>;
  declare m_ani_Flash2: Part<'Animation'>;
  declare m_ani_Flash3: Part<'Animation'>;
  declare m_ani_Flash4: Part<'Animation'>;
  declare m_ani_Flash5: Part<'Animation'>;
  declare m_ani_Flash6: Part<'Animation'>;
  declare m_ani_Flash7: Part<'Animation'>;
  declare m_ani_Flash8: Part<'Animation'>;
  declare m_ani_Flash9: Part<'Animation'>;
  /**
   * Numbered apart from the main flashes, so `m_ani_ExFlash0` goes with `m_item_ExItem0`, not with
   * `m_item_Item0`.
   */
  declare m_ani_ExFlash0: Part<'Animation'>;
  declare m_ani_ExFlash1: Part<'Animation'>;
  declare m_ani_ExFlash2: Part<'Animation'>;
  declare m_ani_ExFlash3: Part<'Animation'>;
  declare m_ani_ExFlash4: Part<'Animation'>;
}

/**
 * Shows seven items, 0 to 6, fewer than the ten that `LotteryResultUI` has for results.
 */
export class PoolLotteryUI extends viewLayout('zel/activity/PoolLottery') {
  declare m_img_Bg: Picture;
  declare m_grp_EndTime: Box;
  declare m_txt_Time: Label;
  declare m_grp_Items: Box;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_item_Item6: Part<'ItemIcon'>;
  declare m_grp_Buttons: Box;
  declare m_btn_Lottery1: Button;
  declare m_btn_Lottery10: Button;
  /**
   * A picture of its own beside `m_btn_Lottery10`; the set for one has no such field.
   */
  declare m_img_Lottery10: Picture;
  declare m_img_CostIcon1: Picture;
  declare m_txt_CostNum1: Label;
  declare m_img_CostIcon10: Picture;
  declare m_txt_CostNum10: Label;
  declare m_list_History: List;
  declare m_img_MaxNum: Picture;
  declare m_txt_MaxNum: Label;
}

/**
 * Several activities' worth of parts lie flat in one class, with no nesting in the type. Endings 1
 * and 2 keep the texts and reward lists apart, while on the lottery buttons and costs the endings
 * are 1 and 10.
 */
export class AngelAndDevilUI extends viewLayout('zel/activity/AngelAndDevil') {
  declare m_img_Bg: Picture;
  /**
   * Spelled Angle here, in the stack and in `m_div_AngleProp`, but Angel in `m_item_Angel`. The
   * names have to be used exactly so.
   */
  declare m_tab_Angle: Tab;
  /**
   * Both of these are Buttons although their prefix is txt.
   */
  declare m_txt_Tab1: Button;
  declare m_txt_Tab2: Button;
  declare m_stk_Angle: ViewStack;
  declare m_grp_ShowItem: Box;
  declare m_item_Angel: Part<'ItemIcon'>;
  declare m_item_Devil: Part<'ItemIcon'>;
  declare m_div_AngleProp: RichText;
  declare m_div_DevilProp: RichText;
  declare m_txt_EndTime: Label;
  declare m_txt_Desc1: Label;
  declare m_txt_Tips1: Label;
  declare m_list_Rewards1: List;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostNum: Label;
  declare m_btn_Buy: Button;
  declare m_txt_Desc2: Label;
  declare m_txt_Tips2: Label;
  declare m_list_Rewards2: List;
  declare m_txt_Num: Label;
  declare m_btn_GoTo: Button;
  declare m_btn_Get: Button;
  declare m_img_MaxNum: Picture;
  declare m_txt_MaxNum: Label;
  /**
   * Ten items, 0 to 9, where `PoolLotteryUI` has seven; code shared between them needs the count
   * as a parameter.
   */
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_item_Item6: Part<'ItemIcon'>;
  declare m_item_Item7: Part<'ItemIcon'>;
  declare m_item_Item8: Part<'ItemIcon'>;
  declare m_item_Item9: Part<'ItemIcon'>;
  /**
   * The same button and cost names as in `PoolLotteryUI`, so those parts can be handled alike.
   */
  declare m_btn_Lottery10: Button;
  declare m_btn_Lottery1: Button;
  declare m_img_CostIcon1: Picture;
  declare m_txt_CostNum1: Label;
  declare m_img_CostIcon10: Picture;
  declare m_txt_CostNum10: Label;
  declare m_list_History: List;
}

/**
 * Lights and items both run from 0 to 7, eight of each, so one index can serve both series.
 * `m_img_Turn` is a field apart from them.
 */
export class TurnTableUI extends viewLayout('zel/activity/TurnTable') {
  declare m_img_Light0: Picture;
  declare m_img_Light1: Picture;
  declare m_img_Light2: Picture;
  declare m_img_Light3: Picture;
  declare m_img_Light4: Picture;
  declare m_img_Light5: Picture;
  declare m_img_Light6: Picture;
  declare m_img_Light7: Picture;
  declare m_img_Turn: Picture;
  declare m_txt_Times: Label;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_item_Item6: Part<'ItemIcon'>;
  declare m_item_Item7: Part<'ItemIcon'>;
  declare m_list_Task: List;
  declare m_txt_Time: Label;
}

/**
 * Num and GetNum are two labels; setting one leaves the other as it was.
 */
export class TurnTableItemUI extends viewLayout('zel/activity/TurnTableItem') {
  declare m_txt_Title: Label;
  declare m_txt_Num: Label;
  declare m_txt_GetNum: Label;
  declare m_txt_Achieve: Label;
  declare m_btn_GoTo: Button;
}

/**
 * Has all the fields of `TurnTableUI` and a title label besides, so code that needs only the
 * common parts can drive both wheels.
 */
export class OnLineTurnTableUI extends viewLayout('zel/activity/OnLineTurnTable') {
  declare m_img_Light0: Picture;
  declare m_img_Light1: Picture;
  declare m_img_Light2: Picture;
  declare m_img_Light3: Picture;
  declare m_img_Light4: Picture;
  declare m_img_Light5: Picture;
  declare m_img_Light6: Picture;
  declare m_img_Light7: Picture;
  declare m_txt_Title: Label;
  declare m_img_Turn: Picture;
  declare m_txt_Times: Label;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_item_Item6: Part<'ItemIcon'>;
  declare m_item_Item7: Part<'ItemIcon'>;
  declare m_list_Task: List;
  declare m_txt_Time: Label;
}

/**
 * Done is a Label here, not a Picture as in `WeekTaskItemUI` and other items, and there is no
 * title field but a description.
 */
export class OnLineTurnTableItemUI extends viewLayout('zel/activity/OnLineTurnTableItem') {
  declare m_txt_Desc: Label;
  declare m_txt_Reward: Label;
  declare m_txt_Num: Label;
  declare m_txt_Done: Label;
  declare m_btn_GoTo: Button;
}

/**
 * The stack and the three numbered buttons are separate parts, so the type itself does not tie a
 * chosen button to a page.
 */
export class ExchangeBankUI extends viewLayout('zel/activity/ExchangeBank') {
  declare m_img_Banner: Picture;
  declare m_txt_Time: Label;
  declare m_stk_Bank: ViewStack;
  declare m_btn_Buybond: Button;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostNum: Label;
  declare m_list_EnterItem: List;
  declare m_list_BankBuyItem: List;
  declare m_txt_BuyNum: Label;
  declare m_grp_RankTab: Box;
  /**
   * Button and border come in pairs with the same number, 0 to 2; a choice has to update all three
   * borders, not just the new one.
   */
  declare m_btn_Btn0: Button;
  declare m_img_Border0: Picture;
  declare m_btn_Btn1: Button;
  declare m_img_Border1: Picture;
  declare m_btn_Btn2: Button;
  declare m_img_Border2: Picture;
  declare m_item_Hero: Part<'ItemIcon'>;
}

/**
 * Cost and discount are labels of their own, so neither is worked out from the other here.
 */
export class BankBuyItemUI extends viewLayout('zel/activity/BankBuyItem') {
  declare m_txt_Title: Label;
  declare m_txt_CostNum: Label;
  declare m_img_CostIcon: Picture;
  declare m_list_Rewards: List;
  declare m_btn_Buyreward: Button;
  declare m_txt_Discount: Label;
}

/**
 * Has the taken mark and the button of `RechargeItemUI`, but no button that leads elsewhere.
 */
export class BankEnterItemUI extends viewLayout('zel/activity/BankEnterItem') {
  declare m_txt_Title: Label;
  declare m_list_Rewards: List;
  declare m_img_HasGet: Picture;
  declare m_btn_Get: Button;
}

/**
 * The list bears the name Alchemist, not that of the item layout below.
 */
export class ExchangeRebateUI extends viewLayout('zel/activity/ExchangeRebate') {
  declare m_list_Alchemist: List;
}

/**
 * Two pairs of picture and number: NeedItem with NeedNum, and BackItem with BackNum.
 */
export class ExchangeRebateItemUI extends viewLayout('zel/activity/ExchangeRebateItem') {
  declare m_img_Banner: Picture;
  declare m_txt_Time: Label;
  declare m_list_Rewards: List;
  declare m_txt_Desc: Label;
  declare m_img_NeedItem: Picture;
  declare m_txt_NeedNum: Label;
  declare m_img_BackItem: Picture;
  declare m_txt_BackNum: Label;
  declare m_btn_Buy: Button;
}

/**
 * Six fixed labels, 0 to 5, and no list: a seventh message would need a new part in the layout
 * source, from which these classes are made.
 */
export class AlchemistTimeUI extends dialogLayout('zel/activity/AlchemistTime') {
  declare m_img_bg: Picture;
  declare m_txt_Msg0: Label;
  declare m_txt_Msg1: Label;
  declare m_txt_Msg2: Label;
  declare m_txt_Msg3: Label;
  declare m_txt_Msg4: Label;
  declare m_txt_Msg5: Label;
}

/**
 * Two lists stand side by side, one for activities and one for exchanges; the item class below has
 * a field for each part of an exchange.
 */
export class CollectExchangeUI extends viewLayout('zel/activity/CollectExchange') {
  declare m_list_Activity: List;
  declare m_img_Banner: Picture;
  declare m_txt_Time: Label;
  declare m_list_Exchange: List;
}

/**
 * Also has a CheckBox, whose state is apart from that of the exchange button.
 */
export class CollectExchangeItemUI extends viewLayout('zel/activity/CollectExchangeItem') {
  declare m_txt_Name: Label;
  declare m_ckb_Follow: CheckBox;
  declare m_txt_Times: Label;
  declare m_list_Rewards: List;
  declare m_btn_Exchange: Button;
  /**
   * Counted from 1 to 3, unlike the many series that begin at 0.
   */
  declare m_img_Sym1: Picture;
  declare m_img_Sym2: Picture;
  declare m_img_Sym3: Picture;
}

/**
 * The button is the only field, so a caption or a chosen state has to go through it.
 */
export class ExchangeActivityTabItemUI extends viewLayout('zel/activity/ExchangeActivityTabItem') {
  declare m_btn_Tab: Button;
}

/**
 * Items names both a RichText and a List; the prefixes div and list decide which one is meant.
 */
export class DropItemExchangeUI extends viewLayout('zel/activity/DropItemExchange') {
  declare m_txt_OpenTime: Label;
  declare m_btn_ZLBoss: Button;
  declare m_btn_Market: Button;
  declare m_div_Items: RichText;
  declare m_list_Items: List;
}

/**
 * A dialog, whereas `DropItemExchangeUI` above is a view, so the two have different bases.
 */
export class DropMarketUI extends dialogLayout('zel/activity/DropMarket') {
  declare m_txt_Title: Label;
  declare m_list_Exchange: List;
}

export class DropRateUI extends viewLayout('zel/activity/DropRate') {
  /**
   * A Picture despite the word text: wording in it changes with the image, not by setting a
   * string.
   */
  declare m_img_text: Picture;
  declare m_txt_EndTime: Label;
}

/**
 * The four buttons are named by word, but their borders by number: in the order of declaration
 * Task has 0, Challenge 1, Reward 2 and Exchange 3. Reordering the buttons means keeping that
 * mapping.
 */
export class CarnivalUI extends viewLayout('zel/activity/Carnival') {
  declare m_img_Banner: Picture;
  declare m_grp_CarnivalTab: Box;
  declare m_btn_Task: Button;
  declare m_img_Border0: Picture;
  declare m_btn_Challenge: Button;
  declare m_img_Border1: Picture;
  declare m_btn_Reward: Button;
  declare m_img_Border2: Picture;
  declare m_btn_Exchange: Button;
  declare m_img_Border3: Picture;
  declare m_list_ShowHero: List;
  declare m_stk_Carnival: ViewStack;
  /**
   * A Tab apart from the four buttons above, so the week is chosen independently of the page.
   */
  declare m_tab_Week: Tab;
  declare m_grp_Task: Box;
  declare m_list_WeekTank: List;
  declare m_txt_TankPace: Label;
  declare m_txt_WeekTime: Label;
  declare m_txt_ActTime: Label;
}

/**
 * Experience and level are shown by separate parts, which have to be updated together when the
 * level changes.
 */
export class CarnivalAwardUI extends viewLayout('zel/activity/CarnivalAward') {
  declare m_list_Award: List;
  declare m_btn_Upgrade: Button;
  declare m_btn_Getall: Button;
  declare m_txt_Need: Label;
  declare m_img_NeedItem: Picture;
  declare m_txt_CurLvl: Label;
  /**
   * A Picture, not a ProgressBar like `m_bar_Exp` in `LotteryUI`, so progress cannot be set as the
   * value of a bar.
   */
  declare m_img_CurExp: Picture;
  declare m_txt_CurExp: Label;
}

/**
 * The awards are numbered 0 and 2. There is no `m_item_Award1`, so a loop that counts up by one
 * would meet a name without a field.
 */
export class CarnivalAwardItemUI extends viewLayout('zel/activity/CarnivalAwardItem') {
  declare m_grp_Normal: Box;
  declare m_img_Normal: Picture;
  declare m_grp_Bottom: Box;
  declare m_img_Bottom: Picture;
  declare m_grp_Top: Box;
  declare m_img_Top: Picture;
  declare m_grp_Item: Box;
  declare m_item_Award0: Part<'ItemIcon'>;
  declare m_btn_Left: Button;
  declare m_item_Award2: Part<'ItemIcon'>;
  /**
   * Begins with a small letter after the prefix, unlike `m_btn_Right` below it.
   */
  declare m_txt_right: Label;
  declare m_btn_Right: Button;
  declare m_img_Recta: Picture;
  declare m_img_Light: Picture;
  /**
   * The only label of this class with the prefix text in place of txt.
   */
  declare m_text_lv: Label;
}

/**
 * A list alone; name, progress and button of a challenge are fields of the item class that
 * follows.
 */
export class CarnivalChallengeUI extends viewLayout('zel/activity/CarnivalChallenge') {
  declare m_list_Challenge: List;
}

/**
 * Both the button and the Done picture are present, and switching between them is left to the
 * using code.
 */
export class CarnivalChallengeItemUI extends viewLayout('zel/activity/CarnivalChallengeItem') {
  declare m_txt_Name: Label;
  declare m_txt_Num: Label;
  declare m_img_Done: Picture;
  declare m_list_Reward: List;
  declare m_btn_Achieve: Button;
}

/**
 * One picture and one label stand for the token, so a single kind of it can be shown at a time.
 */
export class CarnivalExchangeUI extends viewLayout('zel/activity/CarnivalExchange') {
  declare m_img_Token: Picture;
  declare m_txt_Token: Label;
  declare m_list_Goods: List;
}

/**
 * The residual count and the received mark are separate parts: setting the one to 0 does not by
 * itself show the other.
 */
export class CarnivalExchangeItemUI extends viewLayout('zel/activity/CarnivalExchangeItem') {
  declare m_grp_Info: Box;
  declare m_txt_Name: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_Residual: Label;
  declare m_btn_Achieve: Button;
  /**
   * Picture and label are both spelled Monery; a lookup by the usual spelling finds neither.
   */
  declare m_img_Monery: Picture;
  declare m_txt_Monery: Label;
  declare m_img_Received: Picture;
}

/**
 * The token has a group with picture and number, while `m_txt_ExpOnly` is a label apart from them.
 */
export class CarnivalWeekTaskItemUI extends viewLayout('zel/activity/CarnivalWeekTaskItem') {
  declare m_txt_Title: Label;
  declare m_txt_Describe: Label;
  declare m_img_Done: Picture;
  declare m_btn_Achieve: Button;
  declare m_grp_Token: Box;
  declare m_img_RewardItem: Picture;
  declare m_txt_Token: Label;
  declare m_txt_ExpOnly: Label;
}

/**
 * Seven appears only in the name: the days are a List, so their number comes from the data and not
 * from the fields.
 */
export class SevenLoginUI extends viewLayout('zel/activity/SevenLogin') {
  declare m_img_Bg: Picture;
  declare m_list_Items: List;
  declare m_txt_Time: Label;
}

/**
 * Like `BankEnterItemUI` it has a title, rewards, a button and a mark, but calls the mark Done
 * instead of HasGet.
 */
export class SevenLoginItemUI extends viewLayout('zel/activity/SevenLoginItem') {
  declare m_txt_Title: Label;
  declare m_list_Rewards: List;
  declare m_btn_Get: Button;
  declare m_img_Done: Picture;
}

/**
 * Four buttons face only three groups, Rank, Target and WeekTask, so buttons and groups cannot be
 * matched by position. The borders follow the order of the buttons: Rank 0, Target 1, EquipGrade
 * 2, TeamRate 3.
 */
export class SevenTargetUI extends viewLayout('zel/activity/SevenTarget') {
  declare m_img_Bg: Picture;
  declare m_img_Banner: Picture;
  declare m_grp_RankTab: Box;
  declare m_btn_Rank: Button;
  declare m_img_Border0: Picture;
  declare m_btn_Target: Button;
  declare m_img_Border1: Picture;
  declare m_btn_EquipGrade: Button;
  declare m_img_Border2: Picture;
  declare m_btn_TeamRate: Button;
  declare m_img_Border3: Picture;
  /**
   * A Tab of its own for the day, apart from the four buttons.
   */
  declare m_tab_Day: Tab;
  declare m_grp_Rank: Box;
  declare m_txt_Rank: Label;
  declare m_txt_MyValue: Label;
  declare m_txt_Time: Label;
  declare m_list_SevenDayRank: List;
  declare m_grp_Target: Box;
  declare m_list_DayTarget: List;
  declare m_grp_WeekTask: Box;
  declare m_list_WeekTask: List;
}

/**
 * A rank can be told by a label or by a picture. Items of a list are commonly reused, so both need
 * setting for each row, or the part of an earlier row would remain.
 */
export class SevenTargetRankItemUI extends viewLayout('zel/activity/SevenTargetRankItem') {
  declare m_txt_Name: Label;
  declare m_txt_Grade: Label;
  declare m_txt_Rank: Label;
  declare m_img_Rank: Picture;
  declare m_list_Rewards: List;
}

/**
 * Shares title, rewards, Done and Achieve with `WeekTaskItemUI`, but has a grade where that has a
 * number and a description.
 */
export class SevenTargetRewardItemUI extends viewLayout('zel/activity/SevenTargetRewardItem') {
  declare m_txt_Title: Label;
  declare m_txt_Grade: Label;
  declare m_list_Rewards: List;
  declare m_img_Done: Picture;
  declare m_btn_Achieve: Button;
}

/**
 * The list is called EmployTask, although the layout and its item speak of week tasks.
 */
export class WeekTaskUI extends viewLayout('zel/activity/WeekTask') {
  declare m_list_EmployTask: List;
}

/**
 * Two buttons and the Done picture cover one task, so a change of its state touches all three
 * parts.
 */
export class WeekTaskItemUI extends viewLayout('zel/activity/WeekTaskItem') {
  declare m_txt_Title: Label;
  declare m_txt_Num: Label;
  declare m_txt_Desc: Label;
  declare m_list_Rewards: List;
  /**
   * The word Btn stands twice in this name, unlike `m_btn_Go` in other items.
   */
  declare m_btn_BtnGo: Button;
  declare m_btn_Achieve: Button;
  declare m_img_Done: Picture;
}

/**
 * The cost has a picture and a label of its own; the list beside them has the name Rebate.
 */
export class WeekDiamondCostUI extends viewLayout('zel/activity/WeekDiamondCost') {
  declare m_txt_EndTime: Label;
  declare m_img_Bg: Picture;
  declare m_img_CostItem: Picture;
  declare m_txt_CostDiamond: Label;
  declare m_list_Rebate: List;
}

/**
 * Gold, Score and Diamond are three labels without pictures of their own among the fields, so only
 * the numbers can be changed from code here.
 */
export class WeekLimitShopUI extends viewLayout('zel/activity/WeekLimitShop') {
  declare m_txt_RefreshTime: Label;
  declare m_txt_Gold: Label;
  declare m_txt_Score: Label;
  declare m_txt_Diamond: Label;
  declare m_list_Goods: List;
}

/**
 * The same nine fields occur in `TwoRecruitBuyConfirmUI`, so code that fills them can serve both
 * dialogs.
 */
export class WeekLimitItemInfoUI extends dialogLayout('zel/activity/WeekLimitItemInfo') {
  declare m_txt_Title: Label;
  declare m_txt_Num: Label;
  declare m_img_CostItemIco: Picture;
  declare m_txt_CostItemNum: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
  /**
   * Detail exists twice, as a plain Label and as a RichText; filling one does not clear the other.
   */
  declare m_txt_Detail: Label;
  declare m_div_Detail: RichText;
}

/**
 * Identical in its parts to `TimeLimitActivityUI`; the list is what sets the content apart.
 */
export class OptimizationActivityUI extends viewLayout('zel/activity/OptimizationActivity') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_list_Activity: List;
}

/**
 * Castle, Host and the activity list match `OptimizationActivityUI`, which lets one piece of code
 * handle both screens.
 */
export class TimeLimitActivityUI extends viewLayout('zel/activity/TimeLimitActivity') {
  declare m_img_Castle: Picture;
  declare m_img_Host: Picture;
  declare m_list_Activity: List;
}

/**
 * Carries no time and no button field, just a background and a title.
 */
export class OptimizationActivityItemUI extends viewLayout('zel/activity/OptimizationActivityItem') {
  declare m_img_Bg: Picture;
  declare m_txt_Title: Label;
}

/**
 * The old price has a group of its own, so it can be hidden apart from the new one.
 */
export class FeedingUI extends viewLayout('zel/activity/Feeding') {
  declare m_img_RoleBg: Picture;
  /**
   * Four pictures, 0 to 3, although they are named Text; a string cannot be put into them.
   */
  declare m_img_Text0: Picture;
  declare m_img_Text1: Picture;
  declare m_img_Text2: Picture;
  declare m_img_Text3: Picture;
  declare m_list_Reward: List;
  declare m_grp_OldPrice: Box;
  declare m_txt_OldPrice: Label;
  declare m_txt_NewPrice: Label;
  declare m_btn_Buy: Button;
  declare m_txt_Discount: Label;
  /**
   * The second description is `m_txt_Desc2` and there is no `m_txt_Desc1`, so the first has to be
   * named without a number.
   */
  declare m_txt_Desc: Label;
  declare m_txt_Desc2: Label;
}

/**
 * A RichText and not a Label, which allows one line of history to mix styles.
 */
export class RewardHistoryItemUI extends viewLayout('zel/activity/RewardHistoryItem') {
  declare m_div_History: RichText;
}

/**
 * Gives only the list; banner, time and prices belong to the item class below.
 */
export class TwoHeroGiftRechargeUI extends viewLayout('zel/activity/TwoHeroGiftRecharge') {
  declare m_list_HeroGift: List;
}

/**
 * Has no button among its fields, unlike `TwoRechargeGiftItemUI`, and its contents go into a plain
 * Box instead of a List.
 */
export class TwoHeroGiftItemUI extends viewLayout('zel/activity/TwoHeroGiftItem') {
  declare m_img_Banner: Picture;
  declare m_grp_Time: Box;
  declare m_txt_Time: Label;
  declare m_txt_Title: Label;
  declare m_txt_OldPrice: Label;
  declare m_txt_NewPrice: Label;
  declare m_txt_SubNum: Label;
  declare m_grp_Item: Box;
}

/**
 * A picture and a list, where `RechargeGiftUI` has the list alone.
 */
export class TwoRechargeGiftUI extends viewLayout('zel/activity/TwoRechargeGift') {
  declare m_img_Castle: Picture;
  declare m_list_Gift: List;
}

/**
 * Follows `RechargeGiftItemUI` with two changes: the rewards are a Box, `m_grp_GiftItem`, in place
 * of a List, and there are labels for a limit and a description.
 */
export class TwoRechargeGiftItemUI extends viewLayout('zel/activity/TwoRechargeGiftItem') {
  declare m_img_Banner: Picture;
  declare m_grp_Time: HBox;
  declare m_txt_Time: Label;
  declare m_txt_Title: Label;
  declare m_grp_GiftItem: Box;
  declare m_img_OldIcon: Picture;
  declare m_txt_OldPrice: Label;
  declare m_img_NewCost: Picture;
  declare m_txt_NewPrice: Label;
  declare m_img_SubIcon: Picture;
  declare m_txt_SubNum: Label;
  declare m_txt_LimitNum: Label;
  declare m_txt_Des: Label;
  declare m_btn_Buy: Button;
}

/**
 * Extends the parts of `WeekLimitItemInfoUI` by two further costs. The first cost has no number
 * and the others end in 1 and 2, so three costs cannot be reached by counting from 0 or 1.
 */
export class TwoRecruitBuyConfirmUI extends dialogLayout('zel/activity/TwoRecruitBuyConfirm') {
  declare m_txt_Title: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
  declare m_txt_Detail: Label;
  declare m_div_Detail: RichText;
  declare m_txt_Num: Label;
  declare m_img_CostItemIco: Picture;
  declare m_txt_CostItemNum: Label;
  declare m_img_CostItemIco1: Picture;
  declare m_txt_CostItemNum1: Label;
  declare m_img_CostItemIco2: Picture;
  declare m_txt_CostItemNum2: Label;
}

/**
 * The title, cost and time stand beside a list; the parts of a single good are typed in the next
 * class.
 */
export class TwoRecruitExchangeUI extends dialogLayout('zel/activity/TwoRecruitExchange') {
  declare m_txt_Title: Label;
  declare m_img_Cost: Picture;
  declare m_txt_Num: Label;
  /**
   * Written with a small g, whereas the lists in `CarnivalExchangeUI` and `WeekLimitShopUI` are
   * `m_list_Goods`.
   */
  declare m_list_goods: List;
  declare m_txt_Time: Label;
}

/**
 * Close to `CarnivalExchangeItemUI`, but with a group for the rebate and no button field.
 */
export class TwoRecruitExchangeItemUI extends viewLayout('zel/activity/TwoRecruitExchangeItem') {
  declare m_grp_Info: Box;
  declare m_txt_Name: Label;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_grp_Rebate: Box;
  declare m_txt_Rebate: Label;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostNum: Label;
  declare m_img_Received: Picture;
}

/**
 * Eight lights and eight items share the numbers 0 to 7, as on the other two wheels. Their tasks
 * and times label are absent here; a cost and a history take that place.
 */
export class TwoWeekTurnTableUI extends viewLayout('zel/activity/TwoWeekTurnTable') {
  declare m_img_Light0: Picture;
  declare m_img_Light1: Picture;
  declare m_img_Light2: Picture;
  declare m_img_Light3: Picture;
  declare m_img_Light4: Picture;
  declare m_img_Light5: Picture;
  declare m_img_Light6: Picture;
  declare m_img_Light7: Picture;
  declare m_img_Turn: Picture;
  declare m_img_Recruit: Picture;
  declare m_item_Item0: Part<'ItemIcon'>;
  declare m_item_Item1: Part<'ItemIcon'>;
  declare m_item_Item2: Part<'ItemIcon'>;
  declare m_item_Item3: Part<'ItemIcon'>;
  declare m_item_Item4: Part<'ItemIcon'>;
  declare m_item_Item5: Part<'ItemIcon'>;
  declare m_item_Item6: Part<'ItemIcon'>;
  declare m_item_Item7: Part<'ItemIcon'>;
  declare m_img_Cost: Picture;
  declare m_txt_CostNum: Label;
  /**
   * A CheckBox, so one or ten is kept as a state, in contrast to the two lottery buttons in
   * `LotteryUI`.
   */
  declare m_ckb_Ten: CheckBox;
  declare m_txt_Time: Label;
  declare m_list_History: List;
}

/**
 * Ten results, 0 to 9, each with the light of the same number. A single result uses one place, so
 * the using code has to deal with the other nine.
 */
export class TwoWeekTurnTableResultUI extends dialogLayout('zel/activity/TwoWeekTurnTableResult') {
  declare m_item_Pet0: Part<'ItemIcon'>;
  declare m_item_Pet1: Part<'ItemIcon'>;
  declare m_item_Pet2: Part<'ItemIcon'>;
  declare m_item_Pet3: Part<'ItemIcon'>;
  declare m_item_Pet4: Part<'ItemIcon'>;
  declare m_item_Pet5: Part<'ItemIcon'>;
  declare m_item_Pet6: Part<'ItemIcon'>;
  declare m_item_Pet7: Part<'ItemIcon'>;
  declare m_item_Pet8: Part<'ItemIcon'>;
  declare m_item_Pet9: Part<'ItemIcon'>;
  /**
   * Animations here, while the Light fields of `TwoWeekTurnTableUI` are Pictures and end at 7.
   */
  declare m_ani_Light0: Part<'Animation'>;
  declare m_ani_Light1: Part<'Animation'>;
  declare m_ani_Light2: Part<'Animation'>;
  declare m_ani_Light3: Part<'Animation'>;
  declare m_ani_Light4: Part<'Animation'>;
  declare m_ani_Light5: Part<'Animation'>;
  declare m_ani_Light6: Part<'Animation'>;
  declare m_ani_Light7: Part<'Animation'>;
  declare m_ani_Light8: Part<'Animation'>;
  declare m_ani_Light9: Part<'Animation'>;
  declare m_img_CostIcon: Picture;
  declare m_txt_CostNum: Label;
  declare m_btn_Again: Button;
}

/** In the order of registration. */
export const activityLayouts = {
  FirstRechargeUI,
  LvGiftUI,
  TMFundUI,
  MonthCardUI,
  WeekCardUI,
  DayLimitRechargeUI,
  RechargeGiftUI,
  RechargeGiftItemUI,
  DayRechargeAndDaysUI,
  EveryDayRechargeUI,
  EveryDayRechargeBillUI,
  EveryDayRechargeItemUI,
  RechargeDaysUI,
  RechargeItemUI,
  RechargeTotalUI,
  AbyssPassUI,
  AbyssPassItemUI,
  GoldPassUI,
  GoldPassItemUI,
  FitPlanUI,
  FitPlanGiftItemUI,
  FitPlanTaskItemUI,
  LotteryUI,
  LotteryResultUI,
  PoolLotteryUI,
  AngelAndDevilUI,
  TurnTableUI,
  TurnTableItemUI,
  OnLineTurnTableUI,
  OnLineTurnTableItemUI,
  ExchangeBankUI,
  BankBuyItemUI,
  BankEnterItemUI,
  ExchangeRebateUI,
  ExchangeRebateItemUI,
  AlchemistTimeUI,
  CollectExchangeUI,
  CollectExchangeItemUI,
  ExchangeActivityTabItemUI,
  DropItemExchangeUI,
  DropMarketUI,
  DropRateUI,
  CarnivalUI,
  CarnivalAwardUI,
  CarnivalAwardItemUI,
  CarnivalChallengeUI,
  CarnivalChallengeItemUI,
  CarnivalExchangeUI,
  CarnivalExchangeItemUI,
  CarnivalWeekTaskItemUI,
  SevenLoginUI,
  SevenLoginItemUI,
  SevenTargetUI,
  SevenTargetRankItemUI,
  SevenTargetRewardItemUI,
  WeekTaskUI,
  WeekTaskItemUI,
  WeekDiamondCostUI,
  WeekLimitShopUI,
  WeekLimitItemInfoUI,
  OptimizationActivityUI,
  TimeLimitActivityUI,
  OptimizationActivityItemUI,
  FeedingUI,
  RewardHistoryItemUI,
  TwoHeroGiftRechargeUI,
  TwoHeroGiftItemUI,
  TwoRechargeGiftUI,
  TwoRechargeGiftItemUI,
  TwoRecruitBuyConfirmUI,
  TwoRecruitExchangeUI,
  TwoRecruitExchangeItemUI,
  TwoWeekTurnTableUI,
  TwoWeekTurnTableResultUI,
};
