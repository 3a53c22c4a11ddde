import { newActivityTypeKey as type, type NewActivityType } from '../../../defs/enums/activities';
import type { Kind } from '../../../rules/activity/forms';
import { ActivityBase } from '../ActivityBase';
import { Carnival } from './Carnival';
import { DropRate } from './DropRate';
import * as exchanges from './exchanges';
import { FitPlan } from './FitPlan';
import * as lotteries from './lotteries';
import * as offers from './offers';
import { SevenTarget } from './SevenTarget';
import * as targets from './targets';
import * as turntables from './turntables';

// The screens of these four read other models.
class DayLimitShop extends ActivityBase<'dayLimitShop'> {}
class WeekCard extends ActivityBase<'weekCard'> {}
class MonthCard extends ActivityBase<'monthCard'> {}
class WeekTask extends ActivityBase<'weekTask'> {}

export const activityClasses = {
  [type.firstRecharge]: offers.FirstRecharge,
  [type.feeding]: offers.Feeding,
  [type.lvGift]: offers.LvGift,
  [type.tmFund]: offers.TMFund,
  [type.weekDiamondCost]: targets.WeekDiamondCost,
  [type.weekDScoreCost]: targets.WeekDScoreCost,
  [type.abyssPass]: targets.AbyssPass,
  [type.itemExchange]: exchanges.ItemExchange,
  [type.dropRate]: DropRate,
  [type.dayLimitRecharge]: offers.DayLimitRecharge,
  [type.dayLimitShop]: DayLimitShop,
  [type.weekLimitShop]: exchanges.WeekLimitShop,
  [type.everydayRecharge]: targets.EverydayRechargeActivity,
  [type.rechargeDays]: targets.RechargeDays,
  [type.specialTurnTable]: turntables.SpecialTurnTable,
  [type.turnTable]: turntables.TurnTable,
  [type.exchangeLimit]: exchanges.ExchangeLimit,
  [type.exchangeRebate]: exchanges.ExchangeRebate,
  [type.exchangeBank]: exchanges.ExchangeBank,
  [type.sevenTarget]: SevenTarget,
  [type.sevenLogin]: targets.SevenLogin,
  [type.weekCard]: WeekCard,
  [type.monthCard]: MonthCard,
  [type.weekTask]: WeekTask,
  [type.lottery]: lotteries.Lottery,
  [type.shopRechargeLottery]: lotteries.ShopRechargeLottery,
  [type.dayRechargeAndDays]: targets.DayRechargeAndDays,
  [type.rechargeTotal]: targets.RechargeTotal,
  [type.dropItemExchange]: exchanges.DropItemExchange,
  [type.fitPlan]: FitPlan,
  [type.poolLottery]: lotteries.PoolLottery,
  [type.carnival]: Carnival,
  [type.goldPass]: targets.GoldPass,
  [type.twoExchangeLimit]: exchanges.TwoExchangeLimit,
  [type.twoHeroGiftRecharge]: offers.TwoHeroGiftRecharge,
  [type.twoWeekTurnTable]: turntables.TwoWeekTurnTable,
  [type.twoRechargeTotal]: targets.TwoRechargeTotal,
} satisfies Record<NewActivityType, unknown>;

export type ActivityOf<T extends number> = T extends NewActivityType
  ? InstanceType<(typeof activityClasses)[T]>
  : ActivityBase;

/** The show data of a kind of activity. */
export type Shown<K extends Kind> = ActivityOf<(typeof type)[K]>['showData'];
