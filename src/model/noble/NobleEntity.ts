/*
 * Derives the noble level, its points and the states of its gifts from one stored record, with
 * prices and thresholds from a single row of the game table. The level is never stored; it is
 * worked out from the record each time, so it follows any change at once. Updates must go through
 * `update`, which compares the level before and after to notice a rise. The flag it raises stays
 * up until cleanLvUpFlag is called. The checks for the red dots use the same gift states as the
 * views, so the two agree.
 */
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { CommonState as state } from '../../defs/consts/states';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID, prop_NobleEntity as key } from '../../defs/models/nobleEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game, cfg_c_reward } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode, id_c_open } from '../../defs/tables/rowIds';
import { createRewardItems, getRewardItems, type RewardItem } from '../../rules/item/rewards';
import { giftsOfLevel, joinPriceOf, noblePlace as place, type NobleRecord } from '../../rules/nobles';
import { getNobleLvByData, NOBLE_STEP } from '../../rules/player';
import { readNumbers } from '../../rules/text/parameters';
import { equalsDay } from '../../rules/time/serverDays';
import { player } from '../player';
import { isUnlocked } from '../unlocked';

declare module '../../core/model/Models' {
  interface Models {
    nobleEntity: NobleEntity;
  }
}

export interface NobleInfo {
  isActive: boolean;
  nobleLv: number;
  /**
   * Capped at targetPoint once the rank is active; before that, the full sum.
   */
  noblePoint: number;
  targetPoint: number;
  /**
   * The number of thresholds, which is also the highest level that has one.
   */
  limitLv: number;
  joinPrice: number;
  addPrice: number;
  needShowUp: boolean;
}

export interface NobleGift {
  nobleLv: number;
  discountReward: RewardItem[];
  dailyReward: RewardItem[];
  discountPrice: number;
  discountState: number;
  dailyState: number;
  /** Where the count of a level-up begins. */
  oldNobleLv: number;
}

/**
 * May find no row, so the readers fall back to 0 or to an empty list.
 */
const parameters = () => getItemById(cfg_c_game, id_c_game.vip);
const rewardsOf = (id: number) => createRewardItems(getRewardItems(getItemById(cfg_c_reward, id)));

function overview(model: NobleEntity): NobleInfo {
  const { record, vipLvl: nobleLv } = model;
  const row = parameters();
  const thresholds = readNumbers(row?.[3]);
  const isActive = model.isActiveNoble();
  // Spending counts in whole steps only. In the tests 1499 spent gives 2 points, and with 70
  // others the sum is 72.
  const points = Math.floor((record?.[place.spent] ?? 0) / NOBLE_STEP) + (record?.[place.points] ?? 0);
  // Levels count from 1 and the list from 0, so the level itself is the index of the next
  // threshold. With 10, 30, 60, level 1 aims at 30, and level 3 is held at the last index and
  // stays at 60.
  const targetPoint = thresholds[Math.min(nobleLv, thresholds.length - 1)];
  return {
    isActive,
    nobleLv,
    noblePoint: isActive ? Math.min(points, targetPoint) : points,
    targetPoint,
    limitLv: thresholds.length,
    joinPrice: row?.[0] ?? 0,
    addPrice: row?.[1] ?? 0,
    needShowUp: model.needShowUp(),
  };
}

/**
 * The order matters: a player who has not joined sees every gift as inactive, and only then is the
 * level compared. What was bought or claimed counts only for levels already reached.
 */
function giftStates({ record, vipLvl }: NobleEntity, level: number): [discount: number, daily: number] {
  if (!record?.[place.joined]) return [state.noble_reward_unactive, state.noble_reward_unactive];
  if (level > vipLvl) return [state.noble_reward_unreached, state.noble_reward_unreached];
  const takenIf = (isTaken: unknown) => (isTaken ? state.noble_reward_received : state.noble_reward_normal);
  const claimed = record[place.claims]?.[level];
  // Concerns the daily gift alone. With a login level of 2, the daily gift of level 1 is marked as
  // surpassed, claimed or not, while its discount can still be bought.
  const isLeftBehind = (record[place.loginLevel] ?? 0) > level;
  // A claim is a moment in time and counts only on its own day, so the daily gift opens again the
  // next day. A purchase counts for good.
  return [
    takenIf(record[place.bought]?.includes(level)),
    isLeftBehind ? state.noble_reward_higher : takenIf(claimed && equalsDay(claimed, newDate())),
  ];
}

const rank = {
  values: {
    cp_nobleInfo: overview,
    cp_nobleGift: (model: NobleEntity, { nobleLv }: { nobleLv: number }): NobleGift =>
      model.getNobleGift(nobleLv),
    cp_curNobleGift: (model: NobleEntity): NobleGift => model.getNobleGift(model.vipLvl),
  },

  commands: {
    [cmdID.activeNoble]: (model: NobleEntity) => {
      // The shortfall is also what the message reports: a price of 300 with 120 held gives 180
      // missing.
      const missing = joinPriceOf(parameters()) - player().getItemNum(item.dScore);
      if (missing > 0) model.error(id_c_msgCode.gainWay, [item.dScore, missing]);
      else model.ask(cmdID.activeNoble, 'a_user_activeNoble');
    },
    [cmdID.nobleReceive]: (model: NobleEntity, { tempId, nobleLv }: { tempId: number; nobleLv: number }) =>
      model.ask(cmdID.nobleReceive, 'a_user_nobleReceive', { type: tempId, nobleLevel: nobleLv }),
    // Changes only local state; no request is sent.
    [cmdID.cleanLvUpFlag]: (model: NobleEntity) => model.cleanLvUpFlag(),
  },

  answers: {
    // Goes through `update` and not `set`, or a level-up would pass unnoticed.
    [cmdID.update]: (model: NobleEntity, news: PlainRecord = {}) => model.update(news),
    [cmdID.activeNoble]: (model: NobleEntity) => model.publish('cp_nobleInfo'),
    // Both views show gift or level data that a claim may have changed, so both are built again.
    [cmdID.nobleReceive]: (model: NobleEntity) => {
      model.publish('cp_nobleInfo');
      model.publish('cp_curNobleGift');
    },
  },
} satisfies Feature<'nobleEntity'>;

/** The rank of those who spend score. Each level has a gift for every day, and one that is sold once. */
export class NobleEntity extends FeatureModel('nobleEntity', key, { rank }) {
  private m_needShowUpFlag = false;
  /** The level from which the next level-up counts, and that of the last one shown. */
  private m_oldNobleLv = 0;
  /**
   * -1 means that no level-up has been dismissed yet.
   */
  private m_lastNobleLv = -1;

  override init(user: PlainRecord = {}): void {
    this.setOne(key.noble, user[key.noble]);
    // The level held on loading is the starting point, so it is not counted as a rise.
    this.m_oldNobleLv = this.vipLvl;
  }

  get record(): Partial<NobleRecord> | undefined {
    return this.get(key.noble);
  }
  get vipLvl(): number {
    return getNobleLvByData(this.record);
  }
  get limitLv(): number {
    return readNumbers(parameters()?.[3]).length;
  }
  isActiveNoble(): boolean {
    return Boolean(this.record?.[place.joined]);
  }

  /**
   * Works for any level, not just the player's own; the states tell whether it has been reached.
   */
  getNobleGift(nobleLv: number): NobleGift {
    const { daily, discount, price } = giftsOfLevel(parameters(), nobleLv);
    const [discountState, dailyState] = giftStates(this, nobleLv);
    return {
      nobleLv,
      discountReward: rewardsOf(discount),
      dailyReward: rewardsOf(daily),
      discountPrice: price,
      discountState,
      dailyState,
      oldNobleLv: this.m_oldNobleLv,
    };
  }

  // ---- a level-up is shown once

  update(news: PlainRecord): void {
    // Must be read before the news is stored, as the level is worked out from the record.
    const before = this.vipLvl;
    // Until the first dismissal the start stays where init put it, so rises to 1 and then 2 both
    // count from 0. After that dismissal m_lastNobleLv is 0, and the next news finds level 2 and
    // moves the start there.
    if (this.m_lastNobleLv >= 0 && this.m_lastNobleLv !== before) this.m_oldNobleLv = before;
    this.set(news);
    if (this.vipLvl > before) this.m_needShowUpFlag = true;
  }
  needShowUp(): boolean {
    return this.m_needShowUpFlag;
  }
  cleanLvUpFlag(): void {
    // Notes where the dismissed rise began, which lets the next update see that the level has
    // moved on.
    this.m_lastNobleLv = this.m_oldNobleLv;
    this.m_needShowUpFlag = false;
  }

  // ---- for the red dots

  checkNobleJoin(): boolean {
    const user = player();
    // Without a record it is not yet known whether the player has joined, so no dot is shown.
    if (!this.record || this.isActiveNoble() || !isUnlocked(id_c_open.vip)) return false;
    return user.getItemNum(item.dScore) >= (parameters()?.[0] ?? 0);
  }
  checkDiscountGift(level: number): boolean {
    return giftStates(this, level)[0] === state.noble_reward_normal;
  }
  /**
   * A daily gift that the login level has surpassed has a state of its own and so raises no dot.
   */
  checkDailyGift(level: number): boolean {
    return giftStates(this, level)[1] === state.noble_reward_normal;
  }
}
