/*
 * Answers which activities call for the player, both for the icons and rows that lead to them and
 * for the controls on their own screens. Small factories bind a kind or a place in its list and
 * return readers that ask the activity entity when called. LISTED picks a reader by group and
 * kind, and flagsOf runs it for the activities of a group to get flags by id. The icon grid adds
 * one flag for each hub, so a dot deep in a hub also shows at the top.
 */
import { Game } from '../core/app/Game';
import { activityShowTypeKey as group, newActivityTypeKey as type } from '../defs/enums/activities';
import { isSeenToday } from '../model/activity/seenToday';
import { player } from '../model/player';
import { any, type DotName, type Dots, type DotTable, type Part } from './dots';

const activities = () => Game.getEntity('activityEntity');
/**
 * T keeps the literal kind instead of widening it to number, so the entity's result can be typed
 * by it.
 */
const ofType = <T extends number>(kind: T) => activities().getActivityByType(kind);

/** What screens ask about. Without an id nothing is found. */
interface About {
  /**
   * byId looks this activity up, while exchangeFlags takes it as the open tab and leaves it out.
   */
  actId?: number;
  /**
   * Counted from 0, as it indexes the first list of sevenTarget directly.
   */
  day?: number;
}

/**
 * A missing activity and a missing list both end as an empty list, so callers can index or measure
 * the result without a check.
 */
const byId = ({ actId = 0 }: About): readonly unknown[] => activities().getActivity(actId)?.getList() ?? [];
/** Never empty, so that its first entry is always a flag. */
const byIdOrFalse = (about: About): readonly unknown[] => (byId(about).length > 0 ? byId(about) : [false]);

/**
 * The kind is bound when the table is built, but the activity is looked up on each call. Holding
 * on to the activity here instead would fix the dots to what existed at load.
 */
const listOf = (kind: number) => (): readonly unknown[] => ofType(kind)?.getList() ?? [];
const checkOf = (kind: number) => (): boolean => ofType(kind)?.check() ?? false;
/**
 * The non-null mark holds because checkOf is true only when the kind was found, and && stops
 * before it otherwise.
 */
const openCheckOf = (kind: number) => (): boolean => checkOf(kind)() && ofType(kind)!.canOpen();

/** A place of a kind's list that holds one flag, or a list of them. */
const flagAt = (kind: number, place: number) => (): boolean => listOf(kind)()[place] === true;
/**
 * The cast is not checked at run time, so the place must be one that holds a list. A missing place
 * gives an empty one.
 */
const listAt = (kind: number, place: number) => () => (listOf(kind)()[place] ?? []) as readonly unknown[];
/**
 * Places may hold a single flag or a list of them, and they can be mixed: for the carnival, place
 * 1 is a list and place 2 a flag. The reader gathers the chosen places into one array, which any
 * then reduces to a single answer.
 */
const anyAt = (kind: number, ...places: number[]) => any(() => places.map((place) => listOf(kind)()[place]));

/** A key for each entry of a list, numbered from 1. */
const eachOf = (stem: string, count: number, list: () => readonly unknown[]): Dots['tells'] =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${stem}${i + 1}`, () => list()[i] === true]));

/** An offer calls once a day, until the player has it. */
const onceADay = (kind: number, isHeld: () => boolean) => (): boolean => !isHeld() && !isSeenToday(kind);

const { lottery, shopRechargeLottery: contract, carnival, exchangeBank: bank, sevenTarget } = type;

/** The dot of an activity's icon or row, by the group that lists it and by its kind. */
const LISTED: Readonly<Record<number, Readonly<Record<number, DotName | Part | undefined>>>> = {
  [group.mainUIType]: {
    [type.firstRecharge]: checkOf(type.firstRecharge),
    [type.feeding]: checkOf(type.feeding),
    [type.lvGift]: checkOf(type.lvGift),
    [type.dayLimitRecharge]: checkOf(type.dayLimitRecharge),
    [type.weekLimitShop]: checkOf(type.weekLimitShop),
    [type.everydayRecharge]: listOf(type.everydayRecharge),
    [type.specialTurnTable]: checkOf(type.specialTurnTable),
    [type.turnTable]: checkOf(type.turnTable),
    [type.exchangeLimit]: byId,
    [type.exchangeRebate]: listOf(type.exchangeRebate),
    [sevenTarget]: listOf(sevenTarget),
    [lottery]: listOf(lottery),
    [contract]: listOf(contract),
    [type.dropItemExchange]: checkOf(type.dropItemExchange),
    [type.fitPlan]: listOf(type.fitPlan),
    [type.poolLottery]: listOf(type.poolLottery),
    [carnival]: listOf(carnival),
    [type.twoExchangeLimit]: byId,
    [type.twoHeroGiftRecharge]: 'rd_twoHeroGiftRecharge',
    [type.twoWeekTurnTable]: 'rd_twoWeekTurnTable',
  },
  [group.youXuanUIType]: {
    [type.tmFund]: onceADay(type.tmFund, () => false),
    [type.weekDiamondCost]: listOf(type.weekDiamondCost),
    [type.weekDScoreCost]: listOf(type.weekDScoreCost),
    [type.abyssPass]: listOf(type.abyssPass),
    [type.dayLimitRecharge]: checkOf(type.dayLimitRecharge),
    [type.dayLimitShop]: 'rd_shopSeckill',
    [type.everydayRecharge]: listOf(type.everydayRecharge),
    [type.rechargeDays]: listOf(type.rechargeDays),
    [type.weekCard]: onceADay(type.weekCard, () => player().isWeekUser()),
    [type.monthCard]: onceADay(type.monthCard, () => player().isMonthUser()),
    [type.weekTask]: 'rd_weekTaskList',
    [type.goldPass]: listOf(type.goldPass),
  },
  [group.limitUIType]: {
    [type.weekLimitShop]: checkOf(type.weekLimitShop),
    [bank]: listOf(bank),
    [type.sevenLogin]: byId,
    [type.dayRechargeAndDays]: listOf(type.dayRechargeAndDays),
    [type.rechargeTotal]: byId,
    [type.twoRechargeTotal]: byId,
  },
};

type Flags = Record<string, boolean>;

/** By activity id. */
const flagsOf = (showGroup: number) => (): Flags =>
  Object.fromEntries(
    activities()
      .getActivityListByGroup(showGroup)
      .flatMap(({ actId, actType }) => {
        // The group must be a key of LISTED, or this lookup throws as soon as the group has an
        // activity. A kind without an entry yields an empty array, which flatMap drops, so its id
        // is absent from the flags rather than false.
        const test = LISTED[showGroup][actType];
        // The id is passed on for readers such as byId, which need the exact activity. Readers
        // bound to a kind ignore it.
        return test ? [[actId, any(test)({ actId })]] : [];
      }),
  );

/** The tab that is open has no dot. */
const exchangeFlags = ({ actId: chosen }: About): Flags =>
  Object.fromEntries(
    activities()
      .getActivityListByGroup(group.exchangeUIType)
      .map(({ actId }) => [actId, actId !== chosen && activities().getActivity(actId)!.check()]),
  );

const always = (tells: Dots['tells']): Dots => ({ tells, always: true });

/**
 * Shared by rd_carnival and the three list entries at the end of the table, so the same control
 * has the same dot in both. In the carnival's list, place 0 holds the challenges, 1 the rewards, 2
 * and 4 the flags of two reward buttons, and 3 the exchanges.
 */
const carnivalLists = {
  challenges: { rd_carnivalChallengeList: listAt(carnival, 0) },
  rewards: {
    rd_carnivalUpVipBtn: flagAt(carnival, 2),
    rd_carnivalRewardAll: flagAt(carnival, 4),
    rd_carnivalRewardList: listAt(carnival, 1),
  },
  exchange: { rd_carnivalExchangeList: listAt(carnival, 3) },
};

/** The icon grid, the three hubs, and the screens of all activities. */
export const activityDots = {
  rd_fightTopActList: {
    tells: {
      // Activity ids and three named keys share one record here. The named ones come after the
      // spread, so they would win over an equal key. exchangeFlags gets an empty context, which
      // means no tab counts as open and each exchange activity can light goddrop2.
      rd_fightTopActList: (): Flags => ({
        ...flagsOf(group.mainUIType)(),
        mainAct: any('rd_youxuanList')({}),
        limitAct: any('rd_limitActivityList')({}),
        goddrop2: any(exchangeFlags)({}),
      }),
      rd_firstRecharge: any(checkOf(type.firstRecharge), listOf(type.everydayRecharge)),
    },
  },
  rd_youxuanList: flagsOf(group.youXuanUIType),
  rd_limitActivityList: flagsOf(group.limitUIType),
  rd_actGroupExchangeList: {
    tells: { rd_actGroupExchangeList: exchangeFlags, rd_actExchangeList: byId },
    // Ignores the context it is given. With the chosen tab passed on, an exchange that waits only
    // in that tab would leave the dot dark.
    isLit: () => exchangeFlags({}),
  },

  // ---- offers and targets
  rd_firstRecharge: always({ rd_firstRechargeReward: checkOf(type.firstRecharge) }),
  rd_lvGift: always({ rd_lvGift: checkOf(type.lvGift) }),
  rd_dayLimitRecharge: always({ rd_dayLimitRecharge: checkOf(type.dayLimitRecharge) }),
  rd_twoHeroGiftRecharge: openCheckOf(type.twoHeroGiftRecharge),
  rd_rechargeDays: always({ rd_rechargeDays: listOf(type.rechargeDays) }),
  rd_weekDiamondCost: always({ rd_weekDiamondCost: listOf(type.weekDiamondCost) }),
  rd_weekDScoreCost: always({ rd_weekDScoreCost: listOf(type.weekDScoreCost) }),
  rd_abyssPass: always({ rd_abyssPass: listOf(type.abyssPass) }),
  rd_goldPass: always({ rd_goldPass: listOf(type.goldPass) }),
  rd_everydayRecharge: always({
    rd_everydayRecharge: listOf(type.everydayRecharge),
    rd_everydayRechargeBtn: any(listOf(type.everydayRecharge)),
  }),
  rd_sevenLogin: { tells: { rd_sevenLoginList: byId } },
  rd_rechargeTotal: { tells: { rd_rechargeTotalList: byId } },
  rd_twoRechargeTotal: { tells: { rd_twoRechargeTotalList: byIdOrFalse } },
  rd_dayRechargeAndDays: {
    tells: {
      ...eachOf('rd_dayRechargeDays', 5, listAt(type.dayRechargeAndDays, 0)),
      rd_dayRechargeList: listAt(type.dayRechargeAndDays, 1),
    },
  },
  rd_fitPlan: { tells: { rd_fitPlanReceiveList: listOf(type.fitPlan) } },
  rd_sevenTarget: {
    tells: {
      rd_openServiceTargetBtn: anyAt(sevenTarget, 0),
      // Place 0 holds a list of flags for each day, folded here to one flag a day: [[false, true],
      // [false]] gives [true, false]. If the activity is missing, the whole chain is skipped and
      // the result is an empty list.
      rd_openServiceList: () =>
        ofType(sevenTarget)
          ?.getList()[0]
          .map((rows) => rows.includes(true)) ?? [],
      // Without a day the index is -1, which no array entry has, so the list comes back empty
      // instead of showing the first day.
      rd_openServiceInfoList: ({ day = -1 }: About) => listAt(sevenTarget, 0)()[day] ?? [],
      rd_equipScoreBtn: anyAt(sevenTarget, 1),
      rd_equipScoreList: listAt(sevenTarget, 1),
      rd_lvlTargetBtn: anyAt(sevenTarget, 2),
      rd_lvlTargetList: listAt(sevenTarget, 2),
    },
  },

  // ---- draws
  rd_lottery: {
    tells: {
      rd_lotteryOne: flagAt(lottery, 0),
      rd_lotteryTen: flagAt(lottery, 1),
      ...eachOf('rd_lotteryBox', 7, listAt(lottery, 2)),
    },
  },
  rd_poolLottery: {
    tells: { rd_poolLotteryOne: flagAt(type.poolLottery, 0), rd_poolLotteryTen: flagAt(type.poolLottery, 1) },
  },
  rd_shopRechargeLotteryGroup1: {
    tells: {
      // This group is the screen for places 0 and 1, so its own tab stays dark and its two buttons
      // carry the dots. The other tab stands for places 2 and 3.
      rd_shopRechargeLotteryTab1: () => false,
      rd_shopRechargeLotteryTab2: anyAt(contract, 2, 3),
      rd_shopRechargeLotteryBtn1: flagAt(contract, 0),
      rd_shopRechargeLotteryBtn2: flagAt(contract, 1),
    },
    isLit: anyAt(contract, 0, 1),
  },
  rd_shopRechargeLotteryGroup2: {
    tells: {
      // The mirror of the first group: places 2 and 3 belong to this screen, and the first tab
      // calls for places 0 and 1.
      rd_shopRechargeLotteryTab2: () => false,
      rd_shopRechargeLotteryTab1: anyAt(contract, 0, 1),
      rd_shopRechargeLotteryOne: flagAt(contract, 2),
      rd_shopRechargeLotteryTen: flagAt(contract, 3),
    },
    isLit: anyAt(contract, 2, 3),
  },
  rd_specialTurnTable: always({ rd_specialTurnTableReceive: checkOf(type.specialTurnTable) }),
  rd_turnTable: always({ rd_turnTableReceive: checkOf(type.turnTable) }),
  rd_twoWeekTurnTable: {
    tells: {
      rd_twoWeekTurnTableReceive: openCheckOf(type.twoWeekTurnTable),
      rd_twoRecruitExchange: any(listOf(type.twoWeekTurnTable)),
    },
  },
  rd_twoRecruitExchange: { tells: { rd_twoRecruitExchangeList: listOf(type.twoWeekTurnTable) } },

  // ---- exchanges
  rd_weekLimitShop: always({ rd_weekLimitShop: checkOf(type.weekLimitShop) }),
  rd_exchangeRebate: always({ rd_exchangeRebateList: listOf(type.exchangeRebate) }),
  rd_exchangeLimit: always({ rd_exchangeLimitList: byIdOrFalse }),
  rd_twoExchangeLimit: { tells: { rd_twoExchangeLimitList: byIdOrFalse } },
  rd_dropItemExchange: {
    tells: {
      rd_dropItemExchangeList: listOf(type.dropItemExchange),
      rd_dropItemExchange: checkOf(type.dropItemExchange),
    },
  },
  rd_exchangeBank: {
    tells: {
      rd_exchangeBankGroup1: flagAt(bank, 0),
      rd_exchangeBankGroup2: anyAt(bank, 1),
      rd_exchangeBankGroup3: anyAt(bank, 2),
      rd_exchangeBankBtn: flagAt(bank, 0),
      rd_exchangeBankList1: listAt(bank, 1),
      rd_exchangeBankList2: listAt(bank, 2),
    },
  },

  // ---- carnival
  rd_carnival: {
    tells: {
      rd_carnivalGroup2: anyAt(carnival, 0),
      rd_carnivalGroup3: anyAt(carnival, 1, 2),
      rd_carnivalGroup4: anyAt(carnival, 3),
      ...carnivalLists.challenges,
      ...carnivalLists.rewards,
      ...carnivalLists.exchange,
    },
  },
  rd_carnivalChallengeList: { tells: carnivalLists.challenges },
  rd_carnivalRewardList: { tells: carnivalLists.rewards },
  rd_carnivalExchangeList: { tells: carnivalLists.exchange },
} satisfies DotTable;
