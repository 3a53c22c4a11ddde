/*
 * Holds the rules of three wheels. Two of them earn spins through tasks, keep the unspent ones as
 * num in the progress and take one for each claim; the third is paid for with an item and also
 * sells goods from an exchange. Prizes reach the player through win in all three.
 */
import { WHEEL_CHESTS } from '../../../../content/activities/draws';
import { cellsOf } from '../../../../content/activities/goods';
import { refuse } from '../../../services/refuse';
import { buy, countOf, partsOf } from '../claiming';
import { advance, type Done } from '../doings';
import { drawPrizes, win } from '../drawing';
import { Run, type RuleTable } from '../Run';

type TaskWheel = Run<'turnTable' | 'specialTurnTable'>;

const MOST_SPINS = 10;

/** A task gives its spins at the moment at which it is done. */
function earnSpins({ data, progress }: TaskWheel, done: Done): void {
  // The counts must be the stored object, because they are read again below after advance has
  // worked on them.
  const counts = (progress.task ??= {});
  advance(data.task, counts, done).forEach((more, i) => {
    const { type, para, num } = data.task[i];
    // Both halves matter: the task must have moved just now and have reached its goal. With para 5
    // and num 2, the step from 4 to 5 gives 2 spins, while a call that reports no progress gives
    // none.
    if (more > 0 && counts[type]! >= para) progress.num += num;
  });
}

function takeSpin({ progress }: TaskWheel): void {
  // The number before the subtraction is tested: 1 passes and leaves 0, while 0 is refused.
  if (progress.num-- <= 0) refuse('lotteryTimesUnenough');
}

export const turntableRules = {
  turnTable: {
    begin: () => ({ chestId: WHEEL_CHESTS.daily, num: 0, task: {} }),
    // Tasks start again each day, but num is left alone, so unspent spins carry over.
    newDay: ({ progress }) => void (progress.task = {}),
    follow: earnSpins,
    claim(run) {
      takeSpin(run);
      return win(run, drawPrizes(run, 1));
    },
  },

  specialTurnTable: {
    begin: () => ({ chestId: WHEEL_CHESTS.online, num: 0, task: {}, rewards: [] }),
    follow: earnSpins,
    claim(run) {
      const { rewards } = run.progress;
      const prizes = run.plan.prizes!;
      takeSpin(run);
      // Cells already won get weight 0 instead of being filtered out, so that the drawn number
      // remains an index into prizes.
      const cell = run.call.random.weighted(
        prizes.map(([, , weight], i) => (rewards.includes(i) ? 0 : weight)),
      );
      // A negative index stands for no cell drawn.
      if (cell < 0) refuse('lotteryTimesUnenough');
      rewards.push(cell);
      return win(run, [cellsOf(prizes)[cell]]);
    },
  },

  twoWeekTurnTable: {
    begin: () => ({ exchange: [] }),
    claim(run, index) {
      const { data, progress } = run;
      const [what, first, second] = partsOf(index);
      // The first part of the index picks the action: '1' buys, with row and count following; '0'
      // spins, with the count following.
      if (what === '1') return buy(run, data.exchange, first, (progress.exchange ??= []), countOf(second));
      const spins = what === '0' ? countOf(first, MOST_SPINS) : refuse('paramsError');
      // Price and guaranteed items both grow with the spins: 3 spins at a price of 20 cost 60 and
      // bring each such item three times.
      run.player.pay([[data.costItemId, data.price * spins]]);
      return win(
        run,
        drawPrizes(run, spins),
        data.mustGetItems.map(([id, count]) => [id, count * spins]),
      );
    },
  },
} satisfies RuleTable;
