/*
 * Sells the month and week cards and answers what they allow. Both cards are entries of the buff
 * data, and a card is valid while its end lies ahead, so everything here rests on leftTime. The
 * month card also sets how many rewards the mercenaries' journey may bring, which ties the
 * journey's state to the card's.
 */
import { newDate } from '../../core/base/serverClock';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { otherBuffIdKey as buff, vipRightTypeKey as right, type VipRightType } from '../../defs/enums/player';
import { cmdID, prop_UserEntity as key } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { picksOf } from '../../rules/mercenaries';
import type { UserEntity } from './UserEntity';
import type { HeldBuffs } from './buffs';

const offers = () => getItemById(cfg_c_game, id_c_game.mouthlycard);

/**
 * Milliseconds until the card ends. A card never bought has the end 0, which the lower bound turns
 * into 0. This reads the record directly and, unlike getUserBuff, changes nothing in it.
 */
function leftTime(user: UserEntity, card: number): number {
  const end = user.get<HeldBuffs>(key.buff)?.[card]?.[1] ?? 0;
  return Math.max(0, end - newDate().getTime());
}

interface Journey {
  reward?: readonly unknown[];
  leftTime?: number;
}

/** The mercenaries' journey, while it may still bring something today. */
function journeyOf(user: UserEntity): Journey | undefined {
  const journey = user.get<{ eper?: Journey }>(key.employData)?.eper;
  // The journey counts as over once its rewards reach the day's limit: with a limit of 2, one
  // reward keeps it going and two give undefined.
  return journey && (journey.reward?.length ?? 0) < user.getEmployRewardMaxNum() ? journey : undefined;
}

/** Month and week cards, which are bought with recharge score. */
export const cards = {
  values: {
    cp_monthCard: (user: UserEntity) => ({
      isMonthUser: user.isMonthUser(),
      price: offers()?.[0],
      dayReturn: offers()?.[4],
      leftTime: leftTime(user, buff.month),
      userId: user.getId(),
    }),
    cp_weekCard: (user: UserEntity) => ({
      isWeekUser: user.isWeekUser(),
      price: offers()?.[1],
      dayReturn: offers()?.[5],
      leftTime: leftTime(user, buff.week),
      userId: user.getId(),
    }),
  },

  commands: {
    [cmdID.buyCard]: (user: UserEntity, { cardId }: { cardId: 0 | 1 }) => {
      // The card id doubles as the column of its price, 0 for the month and 1 for the week. At a
      // price of 30 with 12 in hand, 18 are missing and the player is shown ways to get them
      // instead of a request being sent.
      const missing = (offers()?.[cardId] ?? 0) - user.getItemNum(item.dScore);
      if (missing > 0) raiseGainWay(item.dScore, missing);
      else user.buy(cmdID.buyCard, 'a_user_buyMonthlyOrWeekCard', { cardId });
    },
  },

  answers: {
    // The handler does not look at which card was bought, so both values are published.
    [cmdID.buyCard]: (user: UserEntity) => {
      user.publish('cp_weekCard');
      user.publish('cp_monthCard');
    },
  },
} satisfies Feature<'userEntity'>;

/** What the cards allow. */
export class Cards {
  isMonthUser(this: UserEntity): boolean {
    return leftTime(this, buff.month) > 0;
  }
  isWeekUser(this: UserEntity): boolean {
    return leftTime(this, buff.week) > 0;
  }
  getMonthCardRight(this: UserEntity): VipRightType {
    return this.isMonthUser() ? right.month : right.normal;
  }
  getWeekCardRight(this: UserEntity): VipRightType {
    return this.isWeekUser() ? right.week : right.normal;
  }

  getEmployRewardMaxNum(this: UserEntity): number {
    return picksOf(this.isMonthUser());
  }
  /**
   * True as well when there is no journey at all, not only when the limit is reached.
   */
  isEmployDone(this: UserEntity): boolean {
    return !journeyOf(this);
  }
  isEmployReward(this: UserEntity): boolean {
    const journey = journeyOf(this);
    // A missing time counts as 0, so such a journey has its reward ready.
    return journey !== undefined && (journey.leftTime ?? 0) <= 0;
  }
}
