/*
 * Maps activity types to the screens they open, one map for each list that shows activities. A
 * caller picks the list first and then indexes it by the type's number. Each entry is built once,
 * when the module loads, by view, so it carries the url together with the HUD settings of its
 * screen. A type may stand in more than one list: dayLimitRecharge and everydayRecharge are in
 * both FightTopMenu and OptimizationActivity, and weekLimitShop is in FightTopMenu and
 * TimeLimitActivity, so a change of screen has to be made in both places. Two types may also share
 * a screen, as rechargeTotal and twoRechargeTotal do.
 */
import { newActivityTypeKey as type } from '../enums/activities';
import { view, type ScreenEntry } from './entry';
import { screens } from './screens';

/**
 * Widens each list to a lookup by any number, since the type is known only at run time. A type
 * without an entry in that list reads as undefined, and the type makes callers handle this before
 * they use the url.
 */
type ActivityScreens = Readonly<Record<number, ScreenEntry | undefined>>;

/** The screen of each activity, by the list that shows the activity. */
export const activityOpenConfig = {
  FightTopMenu: {
    [type.firstRecharge]: view(screens.FirstRecharge),
    [type.feeding]: view(screens.Feeding),
    [type.lvGift]: view(screens.LvGift),
    [type.dropRate]: view(screens.DropRate),
    [type.dayLimitRecharge]: view(screens.DayLimitRecharge),
    [type.weekLimitShop]: view(screens.WeekLimitShop),
    [type.everydayRecharge]: view(screens.EveryDayRecharge),
    [type.specialTurnTable]: view(screens.OnLineTurnTable),
    [type.turnTable]: view(screens.TurnTable),
    [type.exchangeLimit]: view(screens.RechargeGift),
    [type.exchangeRebate]: view(screens.ExchangeRebate),
    [type.sevenTarget]: view(screens.SevenTarget),
    [type.lottery]: view(screens.Lottery),
    [type.shopRechargeLottery]: view(screens.AngelAndDevil),
    [type.dropItemExchange]: view(screens.DropItemExchange),
    [type.fitPlan]: view(screens.FitPlan),
    [type.poolLottery]: view(screens.PoolLottery),
    [type.carnival]: view(screens.Carnival),
    [type.twoExchangeLimit]: view(screens.TwoRechargeGift),
    [type.twoHeroGiftRecharge]: view(screens.TwoHeroGiftRecharge),
    [type.twoWeekTurnTable]: view(screens.TwoWeekTurnTable),
  } as ActivityScreens,
  OptimizationActivity: {
    [type.tmFund]: view(screens.TMFund),
    [type.weekDiamondCost]: view(screens.WeekDiamondCost),
    [type.weekDScoreCost]: view(screens.WeekDiamondCost),
    [type.abyssPass]: view(screens.AbyssPass),
    [type.dayLimitRecharge]: view(screens.DayLimitRecharge),
    [type.dayLimitShop]: view(screens.ShopSeckill),
    [type.everydayRecharge]: view(screens.EveryDayRecharge),
    [type.rechargeDays]: view(screens.RechargeDays),
    [type.weekCard]: view(screens.WeekCard),
    [type.monthCard]: view(screens.MonthCard),
    [type.weekTask]: view(screens.WeekTask),
    [type.goldPass]: view(screens.GoldPass),
  } as ActivityScreens,
  TimeLimitActivity: {
    [type.weekLimitShop]: view(screens.WeekLimitShop),
    [type.exchangeBank]: view(screens.ExchangeBank),
    [type.sevenLogin]: view(screens.SevenLogin),
    [type.dayRechargeAndDays]: view(screens.DayRechargeAndDays),
    [type.rechargeTotal]: view(screens.RechargeTotal),
    [type.twoRechargeTotal]: view(screens.RechargeTotal),
  } as ActivityScreens,
};
