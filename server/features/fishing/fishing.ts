/*
 * Runs a weekly contest for the heaviest big and small fish. A cast pays with bait or diamonds,
 * draws a fish from the chosen water, weighs it and enters it in the contest that belongs to the
 * player's server and to the end of the current hours. That end is also the key under which a
 * player's unpaid contests are remembered, so the casts, the rank list and the payment must all
 * get it from hoursOf. The counted hook later pays the places by mail.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { fishBaitTypeKey } from '../../../src/defs/enums/fishing';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { userExDataKey } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import type { Random } from '../../../src/platform/clock/random';
import { BEST_FISH, FishKind, leastWeight } from '../../../src/rules/activity/fish';
import { RANKED } from '../../../src/rules/activity/limits';
import { readNumbers } from '../../../src/rules/text/parameters';
import { countsOf, goodsOfReward } from '../../players/goods';
import { keepsake } from '../../players/keepsake';
import { neighbours } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater, hourOf, startOfWeek } from '../../services/serverDay';
import { hasCalendar } from '../activity/running';
import type { Call, Feature } from '../Feature';
import { postMail } from '../mail/mails';
import { shared } from '../shared';

const user = dsConsts.UserEntity;
const rank = dsConsts.Rank;
const ranking = dsConsts.FishRankData;

type Fish = NamedRow<'c_fish'>;
type Ranked = typeof FishKind.big | typeof FishKind.small;

interface Entry {
  [rank.userId]: number;
  [rank.name]: string;
  [rank.fishId]: number;
  [rank.weight]: number;
}

/** Each player's heaviest fish of a kind, the heaviest first. */
type Contest = Record<Ranked, Entry[]>;

/**
 * A new object for each contest, since enter and leave change its lists in place.
 */
const noFishYet = (): Contest => ({ [FishKind.big]: [], [FishKind.small]: [] });

/**
 * The order matters: payPlaces uses the position in this list to choose the row of rewards, 0 for
 * big fish and 1 for small ones.
 */
const RANKED_KINDS: readonly Ranked[] = [FishKind.big, FishKind.small];
/** By the zone in which the arrow stopped, from beside the bar (0) and then from the middle outwards. */
const LUCK = [0.7, 1.3, 1.15, 1, 0.85];
const RIVALS = 6;
const WATERS = 3;

const rules = () => parameters[id_c_game.fishing]!;
const contests = shared<Contest>('fishing', noFishYet);
/** Ends of the contests in which the player has fished, and which have not paid him yet. */
const unpaidOf = keepsake<number[]>('fishing', () => []);

/** The contest that runs, or else the last one. */
function hoursOf(now: number): { start: number; end: number } {
  // The weekday in the rules counts 0 as the last day of the week: 0 gives (0 + 6) % 7 = 6 days
  // after its start, and 1 gives 0.
  const day = daysLater(startOfWeek(now), (Number(rules()[8]) + 6) % 7);
  // A text such as 19:30 becomes 19 + 30 / 60 = 19.5 hours.
  const [start, end] = [rules()[4], rules()[5]].map((text) => {
    const [hours, minutes] = readNumbers(text, ':');
    return hourOf(day, hours + minutes / 60);
  });
  // Before this week's opening the answer is last week's contest. So the start is never later than
  // now, and a caller needs to compare only the end to know whether the contest is open.
  return now >= start ? { start, end } : { start: daysLater(start, -7), end: daysLater(end, -7) };
}

/**
 * Chance gives a factor from 0.6 to 1.3. A fish of weight 100 caught with luck 1.3 weighs from 78
 * to 169.
 */
const weigh = (random: Random, { weight = 0 }: Fish, luck = 1): number =>
  Math.round(weight * luck * (0.6 + 0.7 * random.next()));

function enter(entries: Entry[], player: Player, fish: Fish, weight: number): void {
  const place = entries.findIndex((entry) => entry[rank.userId] === player.id);
  // A player has one entry for each kind, and only a heavier fish replaces it. An equal one
  // changes nothing.
  if (place >= 0 && entries[place][rank.weight] >= weight) return;
  const entry = {
    [rank.userId]: player.id,
    [rank.name]: player.user[user.nickName],
    [rank.fishId]: fish.id,
    [rank.weight]: weight,
  };
  // For a newcomer the index is the length of the list, where there is nothing to remove, so the
  // entry is appended.
  entries.splice(place < 0 ? entries.length : place, 1, entry);
  // The sort is stable, so of two equal weights the one that was there earlier stays ahead.
  entries.sort((a, b) => b[rank.weight] - a[rank.weight]);
}

/** Some neighbours have always been there first. */
function contestOf(call: Call, end: number): Contest {
  const { player, players, random, now } = call;
  const server = player.user[user.serverId];
  // The key holds the server and the end, so each week and each server has a contest of its own.
  // What comes back is changed in place by enter and leave.
  return contests.change(call, `${server}-${end}`, () => {
    const contest = noFishYet();
    const rivals = neighbours(players, server, now).filter((one) => !hasCalendar(one) && one !== player);
    for (const kind of RANKED_KINDS) {
      // The neighbours are shuffled anew for each kind, so the same one may be a rival in both
      // lists. Fewer than six are taken if there are not enough.
      for (const rival of random.shuffled(rivals).slice(0, RIVALS)) {
        const fish = random.pick(rowsOf('c_fish').filter(({ fishType }) => fishType === kind))!;
        enter(contest[kind], rival, fish, weigh(random, fish));
      }
    }
    return contest;
  });
}

const noFish = (): number[] => [0, 0, 0, 0, 0, 0];

function keepBest({ user: record }: Player, kind: Ranked, fish: Fish, weight: number): void {
  // The list is made with the first ranked fish. BEST_FISH tells at which positions a kind keeps
  // its weight and its id.
  const best = (record[user.exData][userExDataKey.fishData] ??= noFish()) as number[];
  if (weight <= best[BEST_FISH[kind].weight]) return;
  best[BEST_FISH[kind].weight] = weight;
  best[BEST_FISH[kind].id] = fish.id;
}

function payPlaces(call: Call, end: number): void {
  const won = RANKED_KINDS.flatMap((kind, list) => {
    const entries = contestOf(call, end)[kind];
    const place = entries.findIndex((entry) => entry[rank.userId] === call.player.id);
    // A player without an entry has place -1, and a place beyond the rewards has no id. Both must
    // end in the test for a missing reward, which comes first because entries[-1] has no weight to
    // read.
    const reward = rowOf('c_reward', readNumbers(rules()[list as 0 | 1])[place]);
    // A fish below the least weight keeps its place in the ranking but wins nothing.
    if (!reward || entries[place][rank.weight] < leastWeight(rules(), kind)) return [];
    return [
      { fish: kind === FishKind.big ? '大鱼' : '小鱼', place: place + 1, goods: goodsOfReward(reward) },
    ];
  });
  if (won.length === 0) return;
  const places = won.map(({ fish, place }) => `${fish}排在第${place}名`).join('，');
  postMail(call, {
    type: mailTypeKey.admin,
    fromName: '老渔夫',
    title: '钓鱼大赛奖励',
    content: `你的${places}。下个星期天，湖边见。`,
    items: countsOf(won.flatMap(({ goods }) => goods)),
  });
}

/** Takes the player out of a contest, so that he begins it anew. */
function leave(call: Call, end: number): void {
  const contest = contestOf(call, end);
  for (const kind of RANKED_KINDS) {
    contest[kind] = contest[kind].filter((entry) => entry[rank.userId] !== call.player.id);
  }
}

/** The fishing contest of each week. */
export const fishing: Feature = {
  /** A player's best fish are those of one contest, as in the rankings. */
  newWeek({ player }) {
    // A player who has no record yet stays without one.
    player.user[user.exData][userExDataKey.fishData] &&= noFish();
  },

  counted(call) {
    // Prizes expire, so they wait until the player is there.
    if (!call.game.online.has(call.player.id) || !hasCalendar(call.player)) return;
    const unpaid = unpaidOf(call.player);
    if (unpaid.length === 0) return;
    // A contest that is still running ends at latest and not before now, so the filter below
    // leaves it unpaid.
    const latest = hoursOf(call.now).end;
    // A contest of the future, by a clock that was ahead, is over.
    for (const end of unpaid.filter((one) => one < call.now || one > latest)) {
      // The filter has made a list of its own, so removing from unpaid does not disturb the loop.
      // The end is struck off before the payment, and so it is paid once.
      unpaid.splice(unpaid.indexOf(end), 1);
      payPlaces(call, end);
      // Only after the payment, which still needs the player's entry to find his place.
      if (end > latest) leave(call, end);
    }
  },

  answers: {
    a_user_fishing(call, { regionType, baitType, colorType }) {
      const { player, random, now } = call;
      const water = whole(regionType, 1, WATERS);
      const isGold = whole(baitType, 1, 2) === fishBaitTypeKey.gold;
      // Without a colour the zone is 0, beside the bar, with the lowest luck of 0.7.
      const luck = LUCK[whole(colorType ?? 0, 0, LUCK.length - 1)];
      const { end } = hoursOf(now);
      // This stands before the payment, so a cast outside the hours costs nothing.
      if (now > end) refuse('noOpenNow');
      const bait = isGold ? item.goldFishBait : item.normalFishBait;
      // One bait if there is any, or else its price in diamonds, which the rules give separately
      // for gold (7) and normal bait (6).
      player.pay([player.count(bait) > 0 ? [bait, 1] : [item.diamond, rules()[isGold ? 7 : 6]!]]);

      const swimming = rowsOf('c_fish').filter((row) => row.regionType === water);
      const chances = swimming.map(({ fishType, goldBaitRate = 0, nornalBaitRate = 0 }) => {
        // Luck counts squared for all but small fish: 1.3 makes them 1.69 times as likely to be
        // drawn, 0.7 only 0.49 times. It then raises or lowers the weight as well.
        return (isGold ? goldBaitRate : nornalBaitRate) * (fishType === FishKind.small ? 1 : luck ** 2);
      });
      const fish = swimming[random.weighted(chances)];
      const weight = weigh(random, fish, luck);
      call.quiet();
      player.give([[fish.itemId!, 1]]);
      // A chest is given like a fish but is not ranked, so a player who caught only chests has no
      // contest to be paid for.
      if (fish.fishType !== FishKind.chest) {
        enter(contestOf(call, end)[fish.fishType as Ranked], player, fish, weight);
        keepBest(player, fish.fishType as Ranked, fish, weight);
        // However often he casts, a contest is noted once, or it would be paid several times.
        if (!unpaidOf(player).includes(end)) unpaidOf(player).push(end);
      }
      return { [dsConsts.FishData.fishWeight]: weight, [dsConsts.FishData.items]: { [fish.itemId!]: 1 } };
    },

    a_user_getFishRankList(call, { rankType }) {
      const entries = contestOf(call, hoursOf(call.now).end)[
        whole(rankType, FishKind.big, FishKind.small) as Ranked
      ];
      // Without an entry this is -1, which the answer turns into rank 0, fish 0 and weight 0.
      const place = entries.findIndex((entry) => entry[rank.userId] === call.player.id);
      return {
        [ranking.myRank]: place + 1,
        [ranking.myFishId]: entries[place]?.[rank.fishId] ?? 0,
        [ranking.myFishWeight]: entries[place]?.[rank.weight] ?? 0,
        [ranking.rankList]: entries.slice(0, RANKED),
      };
    },
  },
};
