/*
 * Sells, swaps and lends goods within limits. Plain exchanges hand a row to `buy`, and packs whose
 * sale runs out go through `buyGift`, which reads the end of the sale and the number bought from
 * the progress. The last two activities take a payment first and give something more on later
 * days. The shape of the progress differs between them and is set by each `begin`, so a claim and
 * its `begin` must change together.
 */
import { activityId } from '../../../../content/activities/calendar';
import { DRAGON_DROPS, GIFT_DAYS } from '../../../../content/activities/exchanges';
import { mailTypeKey } from '../../../../src/defs/enums/mail';
import { fakeDataTypeKey } from '../../../../src/defs/enums/shop';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import { dropCapOf, fitsLevels } from '../../../../src/rules/activity/limits';
import { countsOf } from '../../../players/goods';
import { key } from '../../../services/input';
import { refuse } from '../../../services/refuse';
import { daysLater, isSunday, isWaiting, startOfDay } from '../../../services/serverDay';
import { bondsSold, countBuyer } from '../buyers';
import { award, buy, countOf, markOnce, partsOf, placeIn } from '../claiming';
import { owe } from '../owed';
import { Run, type RuleTable } from '../Run';

const user = dsConsts.UserEntity;

const CERTAIN = 10_000;

/** Nothing leads to the growth gifts on Sundays, so a sale that would end then lasts a day longer. */
function lastMomentOf(begins: number): number {
  const end = daysLater(begins, GIFT_DAYS);
  return isSunday(end) ? daysLater(end, 1) : end;
}

/** Sells a pack while its sale lasts. Each of its items comes by its own chance. */
function buyGift(run: Run<'exchangeLimit' | 'twoExchangeLimit'>, index: unknown): void {
  const { call, data, progress } = run;
  // Clients name a pack by its `idx`, but the progress is kept by place. An unknown `idx` gives
  // place -1, finds no row and is refused.
  const place = data.exchange.findIndex(({ idx }) => idx === key(index));
  const { items = [], costItems, num = 1 } = data.exchange[place] ?? refuse('paramsError');
  // A growth gift has no entry before the player has reached its level.
  const sale = progress[place] ?? refuse('noOpenNow');
  if (call.now > sale[0]) refuse('activitiesEnd');
  if (++sale[1] > num) refuse('overBuyTimes');
  run.player.pay(costItems);
  // Every item is rolled for separately, so one pack can yield several of them. A rate of 2500
  // comes about once in four times, and an item without a rate comes for certain.
  const won = items.filter(([, , rate = CERTAIN]) => call.random.next() * CERTAIN < rate);
  award(
    run,
    won.map(([id, count]) => [id, count]),
  );
}

/** Whether a growth gift is on sale or announced. */
export function hasGrowthGift({ call, level }: Run): boolean {
  // The run that is passed in lends only its call and level. The packs are those of
  // `exchangeLimit`, also when another activity asks.
  const { data, progress } = Run.of(call, 'exchangeLimit')!;
  return data.exchange.some(({ open: [shown] = [0] }, place) => {
    // A pack whose sale has not begun has no end yet, so it counts as announced from the level
    // `shown` on. One that is bought or has run out no longer counts.
    const [end, bought] = progress[place] ?? [Infinity, 0];
    return level >= shown && call.now <= end && bought === 0;
  });
}

/** What is bought or swapped within a limit. */
export const exchangeRules = {
  itemExchange: {
    begin: () => [],
    claim(run, index) {
      const { exchange } = run.data;
      const row = exchange[placeIn(exchange, index)];
      // The levels are checked here because `buy` is not told about them.
      if (!fitsLevels(row, run.level, run.player.user[user.magicLvl])) refuse('noLvlActivity');
      buy(run, exchange, index, run.progress);
    },
  },

  dropItemExchange: {
    begin: () => ({ rewards: [] }),
    follow({ player, isOpen }, done) {
      for (const [type, times = 0] of Object.entries(done)) {
        const drops = DRAGON_DROPS[Number(type)];
        // A drop of 2 pieces for a deed done 3 times gives 6. Deeds without a row among the drops
        // give nothing.
        if (drops && isOpen) player.give(drops.map(([id, count]) => [id, count * times]));
      }
    },
    claim: (run, index) =>
      buy(run, run.data.exchange ?? [], index, (run.progress.rewards ??= []), 1, dropCapOf),
  },

  weekLimitShop: {
    begin: () => ({ rewards: [] }),
    extra: ({ timeLeft }) => ({ leftTime: timeLeft }),
    claim(run, index) {
      const [row, count] = partsOf(index);
      buy(run, run.data.exchange, row, (run.progress.rewards ??= []), countOf(count));
    },
  },

  exchangeLimit: {
    begin: () => [],
    // The events of Sunday need its room.
    hasIcon: ({ call }) => !isSunday(call.now),
    /** Clients show these packs only after the first recharge, so no sale may run out before it. */
    follow({ call, data, progress, player, level }) {
      if (!(activityId('firstRecharge') in player.user[user.activity])) return;
      data.exchange.forEach(({ open: [, sold] = [0, 0] }, place) => {
        // The first moment at this level fixes the end of the sale. The entry stays after that, so
        // later deeds neither prolong a sale nor open it again.
        if (level >= sold) progress[place] ??= [lastMomentOf(call.now), 0];
      });
    },
    claim: buyGift,
  },

  twoExchangeLimit: {
    // Unlike growth gifts, these packs are all on sale from the start and end with the round.
    begin: ({ data, round }) => data.exchange.map(() => [round.end, 0]),
    claim: buyGift,
  },

  exchangeRebate: {
    // The inner list holds the moment of purchase by place, from which the wait for the payback is
    // counted.
    begin: () => [[]],
    /** The HUD counts down to each payback. */
    lingers: ({ call, data, progress: [boughtAt] }) =>
      data.exchange.some(({ rebateDay }, place) =>
        isWaiting(boughtAt[place] ?? 0, daysLater(0, rebateDay), startOfDay(call.now)),
      ),
    claim(run, index) {
      const {
        call,
        data,
        progress: [boughtAt],
      } = run;
      const place = placeIn(data.exchange, index);
      const { title, items, costItems, rebateDay } = data.exchange[place];
      if (boughtAt[place]) refuse('noBuySame');
      // The moment also serves as the mark that this row is taken.
      boughtAt[place] = call.now;
      run.player.pay(costItems);
      award(run, items);
      // The price comes back by letter after `rebateDay` days. The debt is kept outside the
      // progress, so it outlives the round.
      owe(call, rebateDay, {
        type: mailTypeKey.admin,
        fromName: '炼金术士',
        title: '等价交换',
        content: `${title}用得还顺手吗？借走的东西如数奉还。`,
        items: countsOf(costItems),
      });
    },
  },

  exchangeBank: {
    // First the days taken, then what was bought by row. A third place appears only with the
    // purchase of the bond, and until then the daily items are refused.
    begin: () => [[], []],
    extra: (run) => ({ payLaisBankNum: bondsSold(run) }),
    claim(run, index) {
      const { data, progress } = run;
      const [what, row] = partsOf(index);
      if (what === '1') {
        const day = placeIn(data.items, row);
        if (!progress[2]) refuse('cannotReward');
        // Days count from 0. Later ones are refused, but a missed day can still be taken
        // afterwards.
        if (day > run.day) refuse('cantGetNoDays');
        markOnce(progress[0], day);
        award(run, data.items[day]);
      } else if (what === '2') {
        // The row opens by the number of bonds sold, which has to reach its `buyLimit`.
        if (bondsSold(run) < data.exchange[placeIn(data.exchange, row)].buyLimit) refuse('goalNotGet');
        buy(run, data.exchange, row, progress[1]);
      } else if (index === '3_0') {
        if (progress[2]) refuse('noBuySame');
        run.player.pay([[data.costItemId, data.price]]);
        progress[2] = run.call.now;
        countBuyer(run.call, fakeDataTypeKey.payLaisBankNum);
      } else refuse('paramsError');
    },
  },
} satisfies RuleTable;
