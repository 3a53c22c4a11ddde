/*
 * Builds the rules of activities whose rewards open at a threshold. An entry's claim works out how
 * far the player has come and hands that to claimTarget, together with the thresholds, the chosen
 * row and the list of claimed marks. Nearly all of them derive this amount afresh from deeds,
 * payments or copies; fitPlan alone sums it up in its progress as tasks are done. The shape that
 * begin gives the progress is the one that claim reads later, so the two must change together.
 */
import { rowOf } from '../../../../content/data';
import { copyTypeKey, type CopyType } from '../../../../src/defs/enums/fights';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import { timesDone } from '../../../players/countDeeds';
import type { Deed } from '../../../players/Deed';
import type { ById } from '../../../players/records';
import { refuse } from '../../../services/refuse';
import { daysLater } from '../../../services/serverDay';
import { spending } from '../../bag/spending';
import { claimTarget, partsOf, placeIn } from '../claiming';
import { advance, doings, worthPaid } from '../doings';
import { Run, type Rules, type RuleTable } from '../Run';

const copy = dsConsts.CopyProgressEntity;

/** What makes a day count, as the page of such days says. */
const DAY_WORTH = 300;

const worthOfRound = ({ player, round }: Run): number => worthPaid(player, round.start);
const worthOfToday = ({ player, call }: Run): number => worthPaid(player, call.now);

/** Days of the round on which at least so much was paid. */
function daysPaid({ player, round, day }: Run, least = DAY_WORTH): number {
  const days = Array.from({ length: day + 1 }, (_, i) => daysLater(round.start, i));
  return days.filter((start) => worthPaid(player, start, start) >= least).length;
}

function spendingOf(deed: Deed) {
  const spent = ({ player, round }: Run): number => timesDone(player, deed, round.start);
  return {
    // The claimed marks live in the second slot, which is the list that claim passes on as
    // progress[1].
    begin: () => [0, []],
    // Rounded down to whole units, so 90,500 is sent as 90.
    extra: (run) => ({ allCost: spent(run), leftTime: Math.floor(run.timeLeft / 1000) }),
    claim: (run, index) => claimTarget(run, run.data, index, spent(run), run.progress[1]),
  } satisfies Rules<'weekDiamondCost' | 'weekDScoreCost'>;
}

function passOf(copyType: CopyType, starsToPass: (copyId: number) => number) {
  // A player without progress for this type of copy gets an empty map, and claim then reads a
  // missing copy as 0 stars.
  const starsOf = ({ player }: Run): ById<number> =>
    player.state.copies.find((progress) => progress[copy.copyType] === copyType)?.[copy.copyStar] ?? {};
  return {
    begin: () => [],
    extra: (run) => ({ copyProgressData: { copyStar: starsOf(run) } }),
    claim(run, index) {
      const { paras, itemsArr } = run.data;
      // The paras of a pass hold ids of copies, not amounts, so the row is used to find the copy
      // and then its stars.
      const stars = starsOf(run)[paras[placeIn(paras, index)]] ?? 0;
      // Ids are replaced by the stars that each copy demands, in the same order, so the index
      // still points at the same row. A gold pass copy whose monsterTotal has 3 entries demands 3
      // stars; an abyss copy demands 1.
      claimTarget(run, { paras: paras.map(starsToPass), itemsArr }, index, stars, run.progress);
    },
  } satisfies Rules<'abyssPass' | 'goldPass'>;
}

/**
 * turnCalendar records this deed once for each new day, so a day on which it did not run adds
 * nothing.
 */
const daysPlayed = ({ player, round }: Run): number => timesDone(player, doings.daysPlayed, round.start);

/** Rewards that are claimed once, at a threshold. */
export const targetRules = {
  weekDiamondCost: spendingOf(spending.diamondsSpent),
  weekDScoreCost: spendingOf(spending.scoreSpent),
  abyssPass: passOf(copyTypeKey.abyss, () => 1),
  goldPass: passOf(copyTypeKey.hell, (copyId) => rowOf('t_copy', copyId)!.monsterTotal!.length),

  everydayRecharge: {
    begin: () => ({ recv: [] }),
    extra: (run) => ({ diamondWorth: worthOfRound(run) }),
    // The list is put into the progress if it is absent, so claimTarget works on the stored list
    // and not on a loose one.
    claim: (run, index) => claimTarget(run, run.data, index, worthOfRound(run), (run.progress.recv ??= [])),
  },
  rechargeTotal: {
    begin: () => [],
    extra: (run) => ({ diamondWorth: worthOfRound(run) }),
    claim: (run, index) => claimTarget(run, run.data, index, worthOfRound(run), run.progress),
  },
  twoRechargeTotal: {
    begin: () => ({ rewards: [] }),
    extra: (run) => ({ diamondWorth: worthOfRound(run) }),
    claim: (run, index) =>
      claimTarget(run, run.data, index, worthOfRound(run), (run.progress.rewards ??= [])),
  },
  rechargeDays: {
    begin: () => [],
    extra: (run) => ({ days: daysPaid(run) }),
    claim: (run, index) => claimTarget(run, run.data, index, daysPaid(run), run.progress),
  },
  dayRechargeAndDays: {
    begin: () => ({ day: [], days: [] }),
    // Just the marks of the daily list are dropped; those of the list that counts days last for
    // the whole round.
    newDay: ({ progress }) => void (progress.day = []),
    extra: (run) => ({ diamondWorth: worthOfToday(run), days: daysPaid(run, run.data.minWorthDiamond) }),
    claim(run, index) {
      // The index names the list as well as the row within it.
      const [list, row] = partsOf(index);
      // The name becomes a key of both data and progress below, so nothing but these two may pass.
      if (list !== 'day' && list !== 'days') refuse('paramsError');
      // The daily list is measured by what was paid today, the other by the number of days that
      // reached minWorthDiamond. Without that value daysPaid falls back to 300.
      const reached = list === 'day' ? worthOfToday(run) : daysPaid(run, run.data.minWorthDiamond);
      claimTarget(run, run.data[list], row, reached, (run.progress[list] ??= []));
    },
  },

  sevenLogin: {
    begin: () => [],
    extra: (run) => ({ loginDaysNum: daysPlayed(run) }),
    claim(run, index) {
      const { itemsArr } = run.data;
      // The plan gives no thresholds, so they follow from the position: row 0 needs 1 day, row 6
      // needs 7.
      claimTarget(
        run,
        { itemsArr, paras: itemsArr.map((_, row) => row + 1) },
        index,
        daysPlayed(run),
        run.progress,
      );
    },
  },
  fitPlan: {
    begin: () => ({ num: 0, rewards: [], task: {} }),
    follow({ data, progress }, done) {
      // The results stand in the order of data.task, so i finds the value of the same task. A task
      // worth 5 that advances by 2 adds 10.
      advance(data.task, progress.task, done).forEach(
        (times, i) => (progress.num += times * data.task[i].value),
      );
    },
    claim: (run, index) => claimTarget(run, run.data, index, run.progress.num, run.progress.rewards),
  },
} satisfies RuleTable;
