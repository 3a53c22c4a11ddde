import type { newActivityTypeKey } from '../../defs/enums/activities';
import type { dsConsts } from '../../defs/protocol/dsConsts';

type Field = typeof dsConsts.ActivityEntity;

export type Good = readonly [item: number, count: number];
export type Goods = readonly Good[];
/** Counts or flags by the place of a row; the server leaves gaps. */
export type ByRow = (number | null | undefined)[];
export type ByTask = Record<number, number | undefined>;

/** Rewards at rising thresholds. The title has a place for the threshold. */
export interface Targets {
  paras: readonly number[];
  itemsArr: readonly Goods[];
  title: string;
}

/** Goods for a price, `num` times. */
export interface Trade {
  items: Goods;
  costItems: Goods;
  num?: number;
  title?: string;
}

export interface CollectTrade extends Trade {
  limitLvl?: readonly number[];
  limitMagicLvl?: readonly number[];
}

/** A pack with a sale of its own. An item may have a chance in 1/10000 as its third number. */
export interface GiftPack extends Omit<Trade, 'items'> {
  items?: readonly (readonly [item: number, count: number, rate?: number])[];
  oldCostItems: Goods;
  /** The level from which it shows, and that from which it is sold. */
  open?: readonly [shown: number, sold: number];
  idx: number;
  imgBg: string;
  showText?: string;
}

export interface RebatePack extends Trade {
  index?: number;
  rebateDay: number;
  imgBg: string;
  title: string;
}

export interface Draws {
  showItems: readonly number[];
  costItemId: number;
  price: number;
  price10: number;
  /** How many draws a round allows. */
  num?: number;
}

/** Something to do `para` times; `uiLink` leads there. */
export interface ActivityTask {
  type: number;
  para: number;
  title: string;
  uiLink?: string;
}

export interface SpinTask extends ActivityTask {
  /** Spins that it gives. */
  num: number;
}

export interface FitTask extends ActivityTask {
  /** Points for each time. */
  value: number;
  leftTime?: number;
}

export interface WeekTask extends ActivityTask {
  desc: string;
  /** The points for each time. */
  items: Goods;
}

export interface DayTarget extends Omit<Targets, 'title'> {
  desc: string;
  title?: string;
  jumpItems?: number;
}

/** What a day multiplies, and by how much. */
export interface DropBonus {
  /** By the kind of copy. */
  copyRate?: Readonly<Record<number, number>>;
  /** No factor: percentage points that are added to a prayer's chance. */
  wingStrength?: number;
  wingStrengthCrit?: number;
  petUpStar?: number;
  yijieItemsRate?: number;
}

type Bonuses = Readonly<Record<string, DropBonus | undefined>>;

interface Form<Data = object, Extra = object, Progress = unknown> {
  data: Data;
  extra: Partial<Extra>;
  progress: Progress;
}

type Worth = { diamondWorth: number };
type Spending = Form<Targets, { allCost: number; leftTime: number }, [unused: number, claimed: number[]]>;
type Pass = Form<Targets, { copyProgressData: { copyStar: ByTask } }, number[]>;
type Gifts = Form<{ exchange: readonly GiftPack[] }, object, ([end: number, bought: number] | null)[]>;
type Spins = { chestId: number; num: number; task?: ByTask };

/** For each kind of activity: its `actData`, the extra data of a player, and his entry in the progress map. */
interface Forms {
  firstRecharge: Form<{ items: Goods }, { isBuyDiamond: boolean }, number>;
  feeding: Form<{ rechargeId: number; maxLvl?: number; maxRebirthLvl?: number }, object, number[]>;
  lvGift: Form<{ items: Goods }, object, number>;
  tmFund: Form<{ showItems: Goods; recharegeId: number }, object, number>;
  /** `leftTime` is in seconds here, and in milliseconds everywhere else. */
  weekDiamondCost: Spending;
  weekDScoreCost: Spending;
  abyssPass: Pass;
  goldPass: Pass;
  itemExchange: Form<{ exchange: readonly CollectTrade[] }, object, ByRow>;
  dropRate: Form<{ loots: { week?: Bonuses; serverDay?: Bonuses; date?: Bonuses } }>;
  dayLimitRecharge: Form<{ num?: number }, object, [bought: number, refreshed: number, rechargeId: number]>;
  dayLimitShop: Form;
  weekLimitShop: Form<
    { exchange: readonly (Trade & { discount: number })[] },
    { leftTime: number },
    { rewards?: ByRow }
  >;
  everydayRecharge: Form<Targets & { showItems: Goods }, Worth, { recv?: number[] }>;
  rechargeDays: Form<Targets & { showItems: Goods }, { days: number }, number[]>;
  specialTurnTable: Form<{ task: readonly SpinTask[] }, object, Spins & { rewards: number[] }>;
  turnTable: Form<
    { chestIds: Readonly<Record<number, Goods | undefined>>; task: readonly SpinTask[] },
    object,
    Spins
  >;
  exchangeLimit: Gifts;
  twoExchangeLimit: Gifts;
  exchangeRebate: Form<{ exchange: readonly RebatePack[] }, object, [boughtAt: ByRow]>;
  exchangeBank: Form<
    {
      price: number;
      costItemId: number;
      items: readonly Goods[];
      title: string;
      exchange: readonly (Trade & { title: string; tips: string; buyLimit: number })[];
    },
    { payLaisBankNum: number },
    [dividends: ByRow, rebates: ByRow, boughtAt?: number]
  >;
  sevenTarget: Form<
    { sevenTarget: { day: readonly DayTarget[]; week: readonly DayTarget[] } },
    object,
    { day?: (number[] | null)[]; week?: (number[] | null)[] }
  >;
  sevenLogin: Form<{ itemsArr: readonly Goods[] }, { loginDaysNum: number }, number[]>;
  weekCard: Form;
  monthCard: Form;
  weekTask: Form;
  lottery: Form<
    { lottery: Draws },
    object,
    [0, 0, draws: number, lastFree: number, free: number, chests: ByRow, 0, stages: number]
  >;
  shopRechargeLottery: Form<
    {
      showItems?: readonly [angel: number, devil: number];
      groupTabNames?: readonly string[];
      exchange: Trade & { title: string; tips: string };
      target: { para: number; title: string; tips: string; items: Goods };
      lottery: Draws & { chestId: number; mustGetChestId: number };
    },
    Worth,
    [bought: number, claimed: number, 0, draws: number]
  >;
  dayRechargeAndDays: Form<
    { day: Targets; days: Omit<Targets, 'title'>; minWorthDiamond: number },
    Worth & { days: number },
    { day?: number[]; days?: number[] }
  >;
  rechargeTotal: Form<Targets, Worth, number[]>;
  twoRechargeTotal: Form<Targets, Worth, { rewards?: number[] }>;
  dropItemExchange: Form<
    {
      exchange?: readonly Trade[];
      showText: readonly [bosses: string, market: string, number, number, number, string, string, string];
    },
    object,
    { rewards?: ByRow }
  >;
  fitPlan: Form<
    Omit<Targets, 'title'> & { task: readonly FitTask[] },
    object,
    { num: number; rewards: number[]; task: ByTask }
  >;
  poolLottery: Form<
    { lottery: Draws & { title: string; strImgArr: string } },
    object,
    [0, 0, 0, 0, draws: number]
  >;
  carnival: Form<
    {
      tasks: readonly { task: readonly WeekTask[] }[];
      challenge: readonly (ActivityTask & { items: Goods })[];
      reward: readonly (readonly [points: number, normal: Goods, vip: Goods])[];
      rewardUp: { costItems: Goods };
      exchange?: readonly (Trade & { title: string })[];
      showRewardHero: readonly number[];
    },
    { curWeek: number; leftTime: number },
    {
      task: (ByTask | null)[];
      challenge: ByTask;
      challengeReward: ByRow;
      lvl: number;
      /** Towards the next level. */
      point: number;
      vip: number;
      rewards: (ByRow | null)[];
      exchange: ByRow;
    }
  >;
  twoHeroGiftRecharge: Form<{ rechargeIds: readonly number[] }, object, number[]>;
  twoWeekTurnTable: Form<
    {
      poolData: Goods;
      mustGetItems: Goods;
      costItemId: number;
      price: number;
      exchange: readonly Trade[];
      exchangeTitle: string;
    },
    object,
    { exchange?: ByRow }
  >;
}

export type Kind = keyof typeof newActivityTypeKey;
export type DataOf<K extends Kind> = Forms[K]['data'];
export type ExtraOf<K extends Kind> = Forms[K]['extra'];
export type ProgressOf<K extends Kind> = Forms[K]['progress'];

/** An activity as the server sends it. */
export type ActivityRecord<K extends Kind = Kind> = Record<
  Field['id' | 'type' | 'showGroup' | 'startTime' | 'endTime' | 'sort' | 'helpId'],
  number
> &
  Record<Field['title' | 'icon' | 'imgBg'], string> &
  Partial<Record<Field['imgBg2'], string>> &
  Record<Field['actData'], DataOf<K>> &
  Partial<Record<Field['exData'], { cond?: string; persist?: number; showEffect?: number }>>;

/** The HUD asks for the rebate by this id, and the first recharge opens the feeding pack by that one. */
export const FIXED_ID = { rebate: 23, feeding: 1 } as const;
