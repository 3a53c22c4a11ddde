/*
 * Prepares the offers that are bought with a payment or claimed once: the goods and prices their
 * screens show, whether they are finished, and whether they call for attention. Prices come from
 * payPack, and two of the offers let the platform shell adjust the pack before it is shown. What
 * counts as finished depends on the record: for some offers its mere existence is enough, others
 * look for pack ids in it. Some reminders also depend on a mark in local storage, so they can
 * differ between devices.
 */
import { Game } from '../../../core/app/Game';
import { localStore } from '../../../core/base/localStore';
import { callHook } from '../../../core/bridge/platform';
import { LocalKeys } from '../../../defs/consts/storage';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById } from '../../../defs/tables/access';
import { c_recharge_payId, cfg_c_recharge } from '../../../defs/tables/columns';
import { packsADay } from '../../../rules/activity/limits';
import { player } from '../../player';
import { ActivityBase } from '../ActivityBase';
import { itemRows, payPack, Scaling } from '../goods';
import { ratingNames } from '../ratingNames';

export class FirstRecharge extends ActivityBase<'firstRecharge'> {
  override get showData() {
    // The screen also learns whether the feeding offer is still to be had, which is looked up
    // among the activities held now.
    const feeding = Game.getEntity('activityEntity').getActivityByType(type.feeding);
    const isCanFeeding: boolean = feeding !== null && !feeding.isFinish();
    return { ...super.showData, itemCfg: itemRows(this.actData.items), isCanFeeding };
  }
  override isFinish(): boolean {
    // Any record counts as finished, even an empty one, since only undefined means that nothing
    // was claimed.
    return this.userActivity !== undefined;
  }
  override check(): boolean {
    return Boolean(this.exData.isBuyDiamond) && !this.isFinish();
  }
}

export class Feeding extends ActivityBase<'feeding'> {
  override get showData() {
    return {
      ...super.showData,
      ...payPack(this.actData.rechargeId, Scaling.up),
      rebirthCfg: ratingNames(),
      rebirthLvl: player().get<number>(prop_UserEntity.rebirthLvl) ?? 0,
      userLvl: player().getLvl(),
    };
  }
  override isFinish(): boolean {
    // The record is a list of bought pack ids, so a record without this pack leaves the offer
    // open.
    return this.userActivity?.includes(this.actData.rechargeId) ?? false;
  }
  override check(): boolean {
    // Once the mark is stored the reminder stays off, though the offer itself may still be open.
    return !this.isFinish() && !localStore.get(LocalKeys.feedingRd);
  }
}

export class LvGift extends ActivityBase<'lvGift'> {
  override isFinish(): boolean {
    return this.userActivity !== undefined;
  }
  override check(): boolean {
    return !this.isFinish();
  }
}

export class TMFund extends ActivityBase<'tmFund'> {
  override get showData() {
    const { showItems, recharegeId } = this.actData;
    const { price } = payPack(recharegeId);
    return { ...super.showData, itemCfg: itemRows(showItems), userId: player().getId(), price };
  }
  override isFinish(): boolean {
    return this.userActivity !== undefined;
  }
}

/** The shell may change the usual price that a pack shows. */
function adjusted<T extends ReturnType<typeof payPack>>(pack: T): T {
  // The hook's result is not used, so a change reaches the screen only if the hook writes into the
  // pack. Callers therefore pass a newly built object. A pack without a price is left alone.
  if (pack.price !== undefined) callHook('fixed_OldPrice', pack, pack.price, pack.ratio);
  return pack;
}

export class DayLimitRecharge extends ActivityBase<'dayLimitRecharge'> {
  override get showData() {
    return adjusted({ ...super.showData, ...payPack(this.userActivity?.[2]) });
  }
  override check(): boolean {
    // Place 0 counts the packs bought, place 2 names the pack on show. Without a record the count
    // is 0.
    return (this.userActivity?.[0] ?? 0) < packsADay(this.actData);
  }
}

export class TwoHeroGiftRecharge extends ActivityBase<'twoHeroGiftRecharge'> {
  override get showData() {
    const { id: activityId, endTime } = this;
    // Banners are listed in the order of rechargeIds. The place comes from that full list, so
    // leaving out a bought pack does not shift the pictures of the rest.
    const banners = this.allData[dsConsts.ActivityEntity.imgBg].split(',');
    const rechargeDataArr = this.actData.rechargeIds.flatMap((rechargeId, place) => {
      const row = getItemById(cfg_c_recharge, rechargeId);
      if (!row || this.userActivity?.includes(rechargeId)) return [];
      // The price is taken out to be tested and then put back, so every pack in the list has one.
      const { price, ...pack } = payPack(rechargeId, Scaling.down, row[c_recharge_payId]);
      if (price === undefined) return [];
      return adjusted({ ...pack, price, rechargeId, activityId, imgBg: banners[place], endTime });
    });
    return { ...super.showData, rechargeDataArr };
  }
  override isFinish(): boolean {
    // The -1 keeps an offer without a record unfinished even if it lists no packs. With 3 packs, 2
    // ids in the record are not enough.
    return (this.userActivity?.length ?? -1) >= this.actData.rechargeIds.length;
  }
  override check(): boolean {
    return !localStore.get(LocalKeys.twoHeroGiftRechargeRd);
  }
}
