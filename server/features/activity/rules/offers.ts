/*
 * Hands out free gifts and decides which packs for real money a player may buy. `sells` answers
 * for an id: false if it is not on offer here, or a refusal with its reason if the player has had
 * his share. `paid` then books a purchase in the progress, which `sells` reads the next time.
 * Gifts go through `claim` instead and are given once.
 */
import { activityId } from '../../../../content/activities/calendar';
import { DAY_PACKS, FEEDING_PACKS } from '../../../../content/activities/offers';
import { newActivityTypeKey as type } from '../../../../src/defs/enums/activities';
import { fakeDataTypeKey, rechargeGoodsTypeKey } from '../../../../src/defs/enums/shop';
import { cmdID } from '../../../../src/defs/models/activityEntity';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import { packsADay } from '../../../../src/rules/activity/limits';
import { timesDone } from '../../../players/countDeeds';
import { refuse } from '../../../services/refuse';
import { isSunday } from '../../../services/serverDay';
import { payments } from '../../recharge/payments';
import { countBuyer } from '../buyers';
import { award } from '../claiming';
import { doings } from '../doings';
import { Run, type RuleTable } from '../Run';
import { hasGrowthGift } from './exchanges';

const user = dsConsts.UserEntity;

const hasBoughtDiamonds = ({ player }: Run): boolean => timesDone(player, payments.diamondsBought) > 0;

function giveOnce(run: Run<'firstRecharge' | 'lvGift'>): void {
  // Neither gift has a `begin`, and the progress stays undefined until it is taken.
  if (run.progress !== undefined) refuse('hasReceivedReward');
  run.progress = 1;
  award(run, run.data.items);
}

/**
 * Takes the first pack that reaches up to the level, so the packs must be sorted by `maxLvl`. With
 * limits of 50 and 80, level 51 gets the second pack, and so does level 90, as the last one serves
 * everybody above.
 */
const feedingPack = ({ level }: Run) =>
  FEEDING_PACKS.find(({ maxLvl }) => level <= maxLvl) ?? FEEDING_PACKS.at(-1)!;

/** Another pack than the one on offer. */
export function pickDayPack({ call }: Run, shown?: number): number {
  // Without a pack on show, all of them can be picked.
  return call.random.pick(DAY_PACKS.filter(({ id }) => id !== shown))!.id;
}

/** Gifts, and packs for real money. The payment itself gives what a pack holds. */
export const offerRules = {
  lvGift: { claim: giveOnce },

  firstRecharge: {
    // The field has a button of its own for it.
    hasIcon: () => false,
    extra: (run) => ({ isBuyDiamond: hasBoughtDiamonds(run) }),
    claim: (run) => (hasBoughtDiamonds(run) ? giveOnce(run) : refuse('cantGetNoCharge')),
  },

  feeding: {
    begin: () => [],
    // Until then the page of the first recharge leads to it. Growth gifts and the events of Sunday need its room.
    hasIcon: (run) =>
      activityId('firstRecharge') in run.player.user[user.activity] &&
      !isSunday(run.call.now) &&
      !hasGrowthGift(run),
    data(run) {
      const { rechargeId, maxLvl } = feedingPack(run);
      return { rechargeId, maxLvl };
    },
    // The progress lists ids, so a player who has grown into the next pack can buy that one too.
    sells: (run, id) =>
      id === feedingPack(run).rechargeId && (!run.progress.includes(id) || refuse('noBuySame')),
    // Asks for the type and not for the pack on offer, since the player may have reached another
    // pack's level by the time the payment is booked.
    paid({ call, player, progress }, { id, type }) {
      if (type !== rechargeGoodsTypeKey.feeding) return;
      progress.push(id);
      player.did(doings.feedingBought);
      countBuyer(call, fakeDataTypeKey.payDSGiftNum);
    },
  },

  tmFund: {
    // The progress is undefined until the fund is bought, and any value in it bars a second
    // purchase.
    sells: ({ data, progress }, id) =>
      id === data.recharegeId && (progress === undefined || refuse('noBuySame')),
    paid(run, { id }) {
      if (id !== run.data.recharegeId) return;
      run.progress = 1;
      run.player.did(doings.fundBought);
      countBuyer(run.call, fakeDataTypeKey.payTmFundNum);
      // Clients take an answer that nobody has asked for as the news of this purchase.
      const field = dsConsts.ActivityEntity;
      run.call.push(cmdID.receive, {
        [dsConsts.ExActivity.activity]: { [field.id]: run.id, [field.type]: type.tmFund },
      });
    },
  },

  dayLimitRecharge: {
    // Place 0 counts the packs bought, and place 2 holds the id of the one on offer.
    begin: (run) => [0, 0, pickDayPack(run)],
    sells({ data, progress: [bought, , shown] }, id) {
      // The limit is checked first and for every day pack, so that the player is told the reason
      // even if another pack is on show by now.
      if (bought >= packsADay(data) && DAY_PACKS.some((pack) => pack.id === id)) refuse('overBuyTimes');
      return id === shown;
    },
    paid({ player, progress }, { type }) {
      if (type !== rechargeGoodsTypeKey.dailyPreferential) return;
      progress[0]++;
      player.did(doings.dayPackBought);
    },
  },

  twoHeroGiftRecharge: {
    begin: () => [],
    sells: ({ data, progress }, id) =>
      data.rechargeIds.includes(id) && (!progress.includes(id) || refuse('noBuySame')),
    paid({ data, progress }, { id }) {
      // An id that is already listed is passed over without a refusal, so each one is booked once.
      if (data.rechargeIds.includes(id) && !progress.includes(id)) progress.push(id);
    },
  },
} satisfies RuleTable;
