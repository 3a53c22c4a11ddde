/*
 * Runs a pass on which deeds become points, points become levels, and each level opens one reward
 * for everybody and another for those who have paid for it. `follow` books what the player has
 * done, on the tasks of the current week and on challenges that span the whole round. `claim`
 * splits the index and passes its row to the matching entry of the claims table.
 */
import type { Goods } from '../../../../src/rules/activity/forms';
import { key } from '../../../services/input';
import { refuse } from '../../../services/refuse';
import { daysLater } from '../../../services/serverDay';
import { award, buy, markOnce, partsOf, placeIn } from '../claiming';
import { advance, STANDINGS } from '../doings';
import { Run, type Rules } from '../Run';

type Carnival = Run<'carnival'>;

const Side = { normal: 0, vip: 1 } as const;

/**
 * Weeks count from 0: days 0 to 6 are week 0, and day 7 begins week 1.
 */
const weekOf = ({ day }: Carnival): number => Math.floor(day / 7);

/**
 * `point` keeps only what is left towards the next level. With steps of 100 and 150, a gain of 270
 * from nothing passes two levels and leaves 20. After the last level points just pile up.
 */
function gainPoints({ data: { reward }, progress }: Carnival, points: number): void {
  progress.point += points;
  while (progress.lvl < reward.length && progress.point >= reward[progress.lvl][0]) {
    progress.point -= reward[progress.lvl++][0];
  }
}

/**
 * Tiers count from 0, so tier 0 opens at level 1.
 */
const isOpen = ({ progress }: Carnival, tier: number, side: number): boolean =>
  tier < progress.lvl && (side === Side.normal || progress.vip > 0);

/**
 * Only marks the tier and returns its goods; the caller awards them. A row holds the points it
 * needs first, so the goods stand one place after their side.
 */
function takeTier({ data, progress }: Carnival, tier: number, side: number): Goods {
  markOnce((progress.rewards[tier] ??= []), side);
  return data.reward[tier][side === Side.normal ? 1 : 2];
}

const claimSide = (side: number) => (run: Carnival, row: string) => {
  const tier = placeIn(run.data.reward, row);
  if (!isOpen(run, tier, side)) refuse('goalNotGet');
  award(run, takeTier(run, tier, side));
};

/** By the first part of a claim's index. */
const CLAIMS: Readonly<Record<number, ((run: Carnival, row: string) => void) | undefined>> = {
  // Counts are kept by type but rewards by place, so challenges of the same type share one count.
  1(run, row) {
    const place = placeIn(run.data.challenge, row);
    const { type, para, items } = run.data.challenge[place];
    if ((run.progress.challenge[type] ?? 0) < para) refuse('goalNotGet');
    markOnce(run.progress.challengeReward, place);
    award(run, items);
  },
  2: claimSide(Side.normal),
  3: claimSide(Side.vip),
  // The paid side opens for levels reached earlier as well, since `isOpen` looks at the present
  // state.
  4({ data, progress, player }) {
    if (progress.vip) refuse('noBuySame');
    player.pay(data.rewardUp.costItems);
    progress.vip = 1;
  },
  5(run) {
    const items = run.data.reward.flatMap((_, tier) =>
      Object.values(Side)
        .filter((side) => isOpen(run, tier, side) && !run.progress.rewards[tier]?.[side])
        .flatMap((side) => takeTier(run, tier, side)),
    );
    if (items.length === 0) refuse('noRewardGift');
    award(run, items);
  },
  /** Its page asks without looking at the price, so the refusal tells where the tokens come from. */
  6(run, row) {
    const { exchange = [] } = run.data;
    const [[tokenId, price]] = exchange[placeIn(exchange, row)].costItems;
    // With a price of 30 and 12 tokens in hand, the refusal names 18.
    const missing = price - run.player.count(tokenId);
    if (missing > 0) refuse('gainWay', tokenId, missing);
    buy(run, exchange, row, run.progress.exchange);
  },
};

export const carnivalRules: Rules<'carnival'> = {
  begin: () => ({
    task: [],
    challenge: {},
    challengeReward: [],
    lvl: 0,
    point: 0,
    vip: 0,
    rewards: [],
    exchange: [],
  }),

  extra: (run) => ({
    curWeek: weekOf(run),
    leftTime: daysLater(run.round.start, 7 * (weekOf(run) + 1)) - run.call.now,
  }),

  follow(run, done) {
    const { data, progress, player } = run;
    const { task: tasks } = data.tasks[weekOf(run)];
    advance(tasks, (progress.task[weekOf(run)] ??= {}), done).forEach((times, i) =>
      gainPoints(run, times * tasks[i].items[0][1]),
    );
    advance(data.challenge, progress.challenge, done);
    for (const { type } of data.challenge) {
      // Such a type is a state and not a count, so the player's present value replaces whatever
      // `advance` has added. This has to come after it.
      const standing = STANDINGS[type];
      if (standing) progress.challenge[type] = standing(player);
    }
  },

  claim(run, index) {
    const [what, row] = partsOf(index);
    (CLAIMS[key(what)] ?? refuse('paramsError'))(run, row);
  },
};
