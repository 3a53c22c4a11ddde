/*
 * Runs the tower's two purchases, strength and treasury draws, and builds the values its screens
 * read. A command first checks limits, level and means against the model and player, then either
 * reports one refusal or goes on to the request. Answers bring the model up to date where they
 * carry progress, and publish afterwards, since the published values are computed from the model
 * rather than from the answer. Floors come from the methods of Tower and daily counts from those
 * of TowerCounts, all reached through the same CopyEntity. The drawn items are the exception: they
 * are told once, straight from the answer.
 */
import type { PlainRecord } from '../../core/base/values';
import { type Feature, told } from '../../core/model/Feature';
import { copyTypeKey } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { vipRightTypeKey } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/copyEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts, Pairs } from '../../defs/tables/cells';
import {
  c_vip_buyPaTaTreasuryCount,
  c_vip_paTaTreasuryCount,
  c_vip_power_buy,
  cfg_c_vip,
  cfg_t_copy,
  cfg_t_copyLoot,
  cfg_t_item,
  cfg_t_paTaTreasury,
  t_copy_lootDisplay,
  t_copyLoot_exItems,
  t_item_color,
  t_paTaTreasury_exData,
  t_paTaTreasury_treasury,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { CopyEntity } from './CopyEntity';
import { confirmPaid } from '../confirm';
import { player } from '../player';
import type { FloorCell } from './tower';
import { TowerSetting } from './towerCounts';

/**
 * An item ready for display. The row is never null, because rewardsOf leaves out ids that have no
 * row.
 */
export interface TowerReward {
  itemInfo: Row<'t_item'>;
  count: number;
}

/** The tower's screen. */
export interface TowerInfo {
  /** The floor to fight, and what it gives. */
  copyId: number;
  /**
   * Counted from 1: with a first copy id of 500, copy 503 is floor 4.
   */
  floorNum: number;
  rewards: TowerReward[];
  /**
   * The group of three that holds copyId, not the three after it: on floor 5 these are floors 4 to
   * 6.
   */
  copyList: FloorCell[];
  /**
   * True only when the last floor is also passed; merely standing on it is not enough.
   */
  isFinal: boolean;
  curStrength: number;
  maxStrength: number;
  /**
   * Strength for entering copyId. The price of a treasury draw is the separate strengthCost of
   * TreasuryInfo.
   */
  costStrength: number;
  /** When the next point of strength comes back. */
  surplusTime: number;
  /** The floor whose treasury is open. */
  treasureNum: number;
}

/**
 * Only treasuryList follows the isNext argument of cp_expRewardInfo; the other fields describe the
 * current floor and today's counts in both cases.
 */
export interface TreasuryInfo {
  treasuryList: TowerReward[];
  /** Draws for strength. */
  leftCount: number;
  /**
   * Includes the extra draws that a completed tower grants; buyMaxCount has no such bonus.
   */
  maxCount: number;
  strengthCost: number;
  /** Draws for diamonds or tickets. */
  buyLeftCount: number;
  buyMaxCount: number;
  ticketCount: number;
  diamondCost: number;
  curTowerFloor: number;
  /** The next special treasury, if there is one. */
  nextTreasureTower: number | undefined;
}

const rewardsOf = (pairs: Pairs): TowerReward[] =>
  pairs.flatMap(([id, count]) => {
    // An id without an item row is dropped, so the result can be shorter than the pairs; the order
    // of the rest is kept.
    const itemInfo = getItemById(cfg_t_item, id);
    return itemInfo ? [{ itemInfo, count }] : [];
  });

export class Treasury {
  /** Each item once with its whole count, by ascending id. */
  mergeItems(this: CopyEntity, pairs: Pairs): TowerReward[] {
    // Integer keys of an object are enumerated in ascending order, which does the sorting here:
    // [[5, 2], [3, 1], [5, 4]] becomes {3: 1, 5: 6} and so item 3 once, then item 5 six times.
    const counts: Record<number, number> = {};
    for (const [id, count] of pairs) counts[id] = (counts[id] ?? 0) + count;
    return this.transItemObj(counts);
  }
  /**
   * Also takes the items of a draw answer directly. Object keys are strings, so they are turned
   * back into numbers for the table lookup.
   */
  transItemObj(counts: Counts): TowerReward[] {
    return rewardsOf(Object.entries(counts).map(([id, count]) => [Number(id), count]));
  }
}

/** What may be drawn, the most precious first. */
function treasuryOf(floor: number | undefined): TowerReward[] {
  // The floor is undefined when findSpAward meets no further announced treasury; the list is then
  // empty.
  const row = floor === undefined ? null : getItemById(cfg_t_paTaTreasury, floor);
  const all = [...(row?.[t_paTaTreasury_treasury] ?? []), ...(row?.[t_paTaTreasury_exData] ?? [])];
  const colour = ({ itemInfo }: TowerReward): number => itemInfo[t_item_color] ?? 0;
  // The sort works on the new array from rewardsOf, so the table's own cells keep their order.
  // Items of equal colour stay as they were, those of the treasury before those of exData.
  return rewardsOf(all).sort((a, b) => colour(b) - colour(a));
}

/** Why the player cannot draw now, with what fills the text. */
function refuseDraw(
  copies: CopyEntity,
  isForStrength: boolean,
): readonly [code: number, value?: number] | undefined {
  // Comes first because it applies to both kinds of draw; a missing value counts as 0 and is
  // refused too.
  if ((player().get<number>(user.highPaTa) ?? 0) < 1) return [code.noLevelDown];
  if (!isForStrength) {
    if (copies.getDiamondTreasuryLeftCount() <= 0) return [code.noFrequency];
    // One ticket is enough, whatever the diamonds. Without a ticket, 999 diamonds are refused and
    // 1000 pass.
    const canPay =
      player().getItemNum(item.paTaTreasuryTessera) > 0 ||
      player().getDiamond() >= copies.getDiamondTreasuryNeedValue();
    return canPay ? undefined : [code.noDiamond];
  }
  // Level, remaining draws and strength are checked in this order, and the first failure is the
  // one reported. Only the level refusal carries a value for its text.
  const level = copies.getTowerConfigValue(TowerSetting.drawLevel);
  if (player().getLvl() < level) return [code.formulaNoOpen, level];
  // The difference is negative when the limit has dropped below the draws already made, so the
  // test is for 0 or less.
  if (copies.getStregthTreasuryLeftCount() <= 0) return [code.noFrequency];
  const strength = copies.getTowerConfigValue(TowerSetting.drawStrength);
  return copies.checkStrengthIsEnough(strength) ? undefined : [code.strengthUnenough];
}

/** Strength for the tower, and the treasury that opens with its floors. */
export const treasury = {
  commands: {
    [cmdID.buyTowerStrength]: (copies: CopyEntity) => {
      const most = copies.getTowerConfigMaxCount(c_vip_power_buy);
      const bought = copies.getBuyStrengthUseCount();
      const price = copies.getTowerConfigValue(TowerSetting.price);
      if (bought >= most) {
        // The limit that the weekly card grants. It is quoted only to players without the card;
        // holders get a message with no number.
        const withCard = getItemById(cfg_c_vip, vipRightTypeKey.week)?.[c_vip_power_buy] ?? 0;
        if (player().isWeekUser()) copies.error(code.buyStrengthOver);
        else copies.error(code.buyStrengthLimit, [withCard]);
      } else if (player().getDiamond() < price) {
        copies.error(code.noDiamond);
      } else {
        const points = copies.getTowerConfigValue(TowerSetting.boughtStrength);
        // The purchase is made only in the last callback, so the command by itself spends nothing.
        confirmPaid(
          copies,
          code.buyStrengthTimes,
          () => [price, points, bought, most],
          () => copies.buy(cmdID.buyTowerStrength, 'a_copy_buyPataPower'),
        );
      }
    },

    [cmdID.paTaTreasury]: (copies: CopyEntity, { free }: { free: 0 | 1 }) => {
      const { isOpen, tips } = copies.checkCopyOpen(copyTypeKey.paTa);
      // With free at 0 the draw is paid by ticket or diamonds, otherwise by strength. While the
      // tower is closed refuseDraw is not called, and the closing reason is shown instead.
      const refusal = isOpen && refuseDraw(copies, free !== 0);
      if (!isOpen) copies.tips(tips);
      else if (refusal) copies.error(refusal[0], refusal.slice(1));
      else copies.draw(cmdID.paTaTreasury, 'a_copy_paTaTreasury', { free });
    },
  },

  answers: {
    [cmdID.buyTowerStrength]: (copies: CopyEntity) => copies.publish('cp_expTowerInfo'),

    [cmdID.paTaTreasury]: (copies: CopyEntity, result: PlainRecord = {}): TowerReward[] => {
      // Has to precede the publishing below, or the screens would be rebuilt from the progress
      // before the draw.
      copies.updateCopyProgressEx(result);
      // An answer without items gives an empty list, not a failure.
      const rewardList = copies.transItemObj((result[dsConsts.ExCopyProgress.items] ?? {}) as Counts);
      copies.publish('cp_expTowerInfo');
      copies.publish('cp_expRewardInfo', { isNext: false });
      copies.tell('cp_expResultGet', { rewardList });
      return rewardList;
    },
  },

  values: {
    cp_expResultGet: told<{ rewardList: TowerReward[] }>(),
    cp_expTowerInfo: (copies: CopyEntity): TowerInfo => {
      const copyId = copies.getFocusTowerCopyId();
      // Without a copy row the loot id falls to 0, and without a loot row the rewards are empty.
      // mergeItems reads only id and count, so the rates that lootRange considers play no part
      // here.
      const loot = getItemById(cfg_t_copy, copyId)?.[t_copy_lootDisplay] ?? 0;
      return {
        copyId,
        floorNum: copies.getTowerIndex(copyId),
        rewards: copies.mergeItems(getItemById(cfg_t_copyLoot, loot)?.[t_copyLoot_exItems] ?? []),
        copyList: copies.getTowerMonList(),
        isFinal: copies.isTowerCompleted(),
        curStrength: copies.getCurrentStrengthValue(),
        maxStrength: copies.getTowerConfigValue(TowerSetting.mostStrength),
        costStrength: copies.getEnterCopyNeedStrength(copyId),
        surplusTime: copies.getStrengthRecoverSurplusTime(),
        treasureNum: copies.getTowerIndex(copies.getTowerBaokuNum()),
      };
    },

    cp_expRewardInfo: (copies: CopyEntity, { isNext }: { isNext?: boolean }): TreasuryInfo => {
      const current = copies.getTowerBaokuNum();
      // The search starts at the current floor itself, so next equals current when that floor's
      // own treasury is announced.
      const next = copies.findSpAward(current);
      return {
        treasuryList: treasuryOf(isNext ? next : current),
        leftCount: copies.getStregthTreasuryLeftCount(),
        maxCount: copies.getTowerConfigMaxCount(c_vip_paTaTreasuryCount),
        strengthCost: copies.getTowerConfigValue(TowerSetting.drawStrength),
        buyLeftCount: copies.getDiamondTreasuryLeftCount(),
        buyMaxCount: copies.getTowerConfigMaxCount(c_vip_buyPaTaTreasuryCount),
        ticketCount: player().getItemNum(item.paTaTreasuryTessera),
        diamondCost: copies.getDiamondTreasuryNeedValue(),
        curTowerFloor: copies.getTowerIndex(current),
        nextTreasureTower: next && copies.getTowerIndex(next),
      };
    },
  },
} satisfies Feature<'copyEntity'>;
