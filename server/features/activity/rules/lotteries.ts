/*
 * Lets players draw prizes, one or ten at a time, in three activities. A draw is paid for first,
 * then counted, and then `drawPrizes` picks what `win` hands over. The progress is an array in
 * which every place has its own meaning, so its order must stay as `begin` sets it. The first
 * lottery also gives free draws back over time and opens chests by the number of draws in a stage.
 */
import { parameters, rowOf } from '../../../../content/data';
import { spItemIdKey as item } from '../../../../src/defs/enums/items';
import { id_c_game } from '../../../../src/defs/tables/rowIds';
import { FREE_DRAWS, SCORE_FOR_TICKET, STAGE_DRAWS } from '../../../../src/rules/activity/limits';
import { readNumbers } from '../../../../src/rules/text/parameters';
import { asGoods } from '../../../players/goods';
import { refuse } from '../../../services/refuse';
import { award, buy, markOnce, partsOf, placeIn } from '../claiming';
import { doings, worthPaid } from '../doings';
import { drawPrizes, oneOrTen, payDraws, win } from '../drawing';
import { Run, type RuleTable } from '../Run';

const FREE_EVERY = FREE_DRAWS.hours * 3_600_000;

/** The last free draw comes back first, so the wait begins when one is taken from a full stock. */
function payTickets(run: Run<'lottery'>, times: 1 | 10): void {
  const {
    call,
    player,
    progress,
    data: { lottery },
  } = run;
  if (times === 1 && progress[4] > 0) {
    // The comparison sees the stock before this draw is taken off. Below a full stock the wait is
    // already running and must not start anew.
    if (progress[4]-- >= FREE_DRAWS.most) progress[3] = call.now;
    return;
  }
  const price = times === 1 ? lottery.price : lottery.price10;
  // Only ten draws at once can be topped up. With a price of 10 and 7 tickets, 3 are missing and
  // are paid for in score.
  const missing = times === 1 ? 0 : Math.max(0, price - player.count(lottery.costItemId));
  player.pay([
    [lottery.costItemId, price - missing],
    [item.dScore, missing * SCORE_FOR_TICKET],
  ]);
}

const chests = () => {
  // Two parallel lists: the draws that a chest needs, and the row with its contents.
  const [needs, ids] = parameters[id_c_game.lotteryChestCfg]!.map((list) => readNumbers(list));
  return needs.map((need, i) => ({ need, items: asGoods(rowOf('t_itemLogic', ids[i])!.create) }));
};

export function openLotteryChest(run: Run<'lottery'>, index: unknown): void {
  const { progress } = run;
  const place = placeIn(chests(), index);
  const { need, items } = chests()[place];
  // Draws are counted through all stages, so those of finished stages come off. With stages of
  // 100, 230 draws in the third one count as 30.
  if (progress[2] - STAGE_DRAWS * progress[7] < need) refuse('goalNotGet');
  markOnce(progress[5], place);
  award(run, items);
}

export const lotteryRules = {
  lottery: {
    // Place 2 counts draws, 3 is the start of the wait, 4 the free draws in stock (one at first),
    // 5 the chests taken and 7 the finished stages.
    begin: ({ call }) => [0, 0, 0, call.now, 1, [], 0, 0],
    follow({ call, progress }) {
      // If the clock has gone back, the wait starts from now instead of from a moment in the
      // future.
      progress[3] = Math.min(progress[3], call.now);
      while (progress[4] < FREE_DRAWS.most && call.now - progress[3] >= FREE_EVERY) {
        // Moves on by whole waits, so the part of one that has already passed is kept.
        progress[3] += FREE_EVERY;
        progress[4]++;
      }
      // A new stage waits until the chests of the last one are taken.
      if (progress[2] >= STAGE_DRAWS * (progress[7] + 1) && chests().every((_, i) => progress[5][i])) {
        progress[7]++;
        progress[5] = [];
      }
    },
    claim(run, index) {
      const times = oneOrTen(index);
      payTickets(run, times);
      run.progress[2] += times;
      run.player.did(doings.lotteryDraws, times);
      return win(run, drawPrizes(run, times));
    },
  },

  poolLottery: {
    begin: () => [0, 0, 0, 0, 0],
    claim(run, index) {
      const times = oneOrTen(index);
      // The price is settled with the number of draws made before these, so the count goes up only
      // afterwards.
      payDraws(run, run.data.lottery, times, run.progress[4]);
      run.progress[4] += times;
      run.player.did(doings.wardrobeDraws, times);
      return win(run, drawPrizes(run, times));
    },
  },

  shopRechargeLottery: {
    begin: () => [0, 0, 0, 0],
    extra: ({ player, round }) => ({ diamondWorth: worthPaid(player, round.start) }),
    claim(run, index) {
      const { data, progress, player, round } = run;
      if (index === '0_0') return buy(run, [data.exchange], 0, progress);
      if (index === '1_0') {
        // Only what was paid since the round began counts towards the target.
        if (worthPaid(player, round.start) < data.target.para) refuse('totalChargeNotEnough');
        markOnce(progress, 1);
        return award(run, data.target.items);
      }
      const [what, count] = partsOf(index);
      const times = what === '2' ? oneOrTen(count) : refuse('paramsError');
      payDraws(run, data.lottery, times, progress[3]);
      progress[3] += times;
      return win(run, drawPrizes(run, times));
    },
  },
} satisfies RuleTable;
