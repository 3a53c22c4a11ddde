/*
 * Plays the weekly fishing contest through a Playground whose clock the tests set by hand. Most of
 * them go through angler, which joins one player and gives back a cast that reports its refusal.
 * Moving ground.now past the end, or back before the contest, and then asking for the mail shows
 * whether prizes are paid once and at the right time. One test calls the features' answers
 * directly to weigh what bait costs against what it brings in.
 */
import { expect, test } from 'vitest';
import { parameters, rowOf } from '../../../content/data';
import { fishBaitTypeKey } from '../../../src/defs/enums/fishing';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { FishKind } from '../../../src/rules/activity/fish';
import { readNumbers } from '../../../src/rules/text/parameters';
import { countsOf, goodsOfReward } from '../../players/goods';
import { MASTER } from '../../players/guests';
import type { ById } from '../../players/records';
import { turnDay } from '../../players/turnDay';
import { serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';
import { activities } from '../activity/activities';
import { items } from '../bag/items';
import { dungeonDeeds } from '../guild/waves';
import { fishing } from './fishing';

const mail = dsConsts.MailEntity;
/**
 * Colour 1 is the middle of the bar, the luckiest zone with a factor of 1.3.
 */
const CAST = { regionType: 1, baitType: 2, colorType: 1 };

/**
 * The moment decides whether a contest is open. A cast returns undefined when it went well, so
 * loops can cast on without catching anything.
 */
function angler(moment: string) {
  const ground = new Playground(serverTime(moment));
  const anna = ground.join(MASTER);
  ground.game.actFor(anna.player, (call) => activities.entered!(call));
  return { ground, anna, cast: () => refusalOf(() => anna.ask('a_user_fishing', CAST)) };
}

/**
 * This is 0 as long as the guest has no fish of that kind in the contest.
 */
const placeOf = (guest: Guest, rankType: number = FishKind.big): number =>
  (guest.ask('a_user_getFishRankList', { rankType }) as Record<string, number>)[dsConsts.FishRankData.myRank];

/**
 * The title has to be the one that payPlaces writes, or no prize is found among the letters.
 */
const lettersOf = (guest: Guest): ById<unknown>[] =>
  (guest.ask('a_mail_getList') as ById<unknown>[]).filter((one) => one[mail.title] === '钓鱼大赛奖励');
const prizesOf = (guest: Guest): number => lettersOf(guest).length;

// 10 January 2027 is a Sunday. The opening minute itself counts, while the same evening hours on
// Monday do not.
test.each([
  ['2027-01-10T18:59', 'noOpenNow'],
  ['2027-01-10T19:00', undefined],
  ['2027-01-10T20:01', 'noOpenNow'],
  ['2027-01-11T19:30', 'noOpenNow'],
])('a cast at %s is refused with %s', (moment, refusal) => {
  expect(angler(moment).cast()).toBe(refusal);
});

test('diamonds stand in for bait, and a good place is paid once after the contest', () => {
  const { ground, anna, cast } = angler('2027-01-10T19:00');
  const baits = 5;
  // All but five baits are paid away, so the first 5 of the 105 casts use bait and the other 100
  // cost 40 diamonds each.
  ground.game.actFor(anna.player, ({ player }) =>
    player.pay([[item.goldFishBait, player.count(item.goldFishBait) - baits]]),
  );
  const diamonds = anna.player.count(item.diamond);
  for (let i = 0; i < baits + 100; i++) cast();
  expect(diamonds - anna.player.count(item.diamond)).toBe(100 * 40);

  const places = [placeOf(anna), placeOf(anna, FishKind.small)];
  expect(Math.min(...places)).toBeGreaterThan(0);
  const prizes = () => prizesOf(anna);
  expect(prizes()).toBe(0);
  ground.now = serverTime('2027-01-10T20:01');
  // This first request after the end is left out of the count. The two after it must both show one
  // letter, which proves that nothing is paid again.
  prizes();
  expect([prizes(), prizes()]).toEqual([1, 1]);
  // List 0 holds the rewards for big fish and list 1 those for small ones. Places count from 1,
  // hence place - 1.
  const won = places.flatMap((place, list) => {
    const rewards = readNumbers(parameters[id_c_game.fishing]![list as 0 | 1]);
    return goodsOfReward(rowOf('c_reward', rewards[place - 1])!);
  });
  expect(lettersOf(anna)).toMatchObject([
    {
      [mail.content]: `你的大鱼排在第${places[0]}名，小鱼排在第${places[1]}名。下个星期天，湖边见。`,
      [mail.items]: countsOf(won),
    },
  ]);
});

test('a prize waits for its winner, whatever his guild does for him meanwhile', () => {
  const { ground, anna, cast } = angler('2027-01-10T19:00');
  for (let i = 0; i < 105; i++) cast();
  anna.leave();
  // Each moment lies after the end, and a deed is counted for the absent player each time. The
  // contest has to stay unpaid until he is back.
  for (const moment of ['2027-01-11T10:00', '2027-01-30T10:00']) {
    ground.now = serverTime(moment);
    ground.game.actFor(anna.player, ({ player }) => player.did(dungeonDeeds.guildChapters));
  }
  anna.comeBack();
  expect(prizesOf(anna)).toBe(1);
});

test('nobody fishes for a living: bait costs more diamonds than its chests hold', () => {
  const { ground, anna } = angler('2027-01-10T19:00');
  const { player } = anna;
  const [chestId, bought] = [100_305, 4000];
  // Without any bait of his own, whatever gold bait turns up in the loop comes out of the catch.
  player.pay([item.goldFishBait, item.normalFishBait].map((bait) => [bait, player.count(bait)]));
  player.give([[item.normalFishBait, bought]]);
  const before = player.count(item.diamond);
  ground.game.actFor(player, (call) => {
    // A cast is made only with bait in hand, so none is paid for in diamonds and the difference
    // below is pure gain.
    while (player.count(item.normalFishBait) + player.count(item.goldFishBait) > 0) {
      const baitType = player.count(item.goldFishBait) > 0 ? fishBaitTypeKey.gold : fishBaitTypeKey.normal;
      fishing.answers!.a_user_fishing!(call, { regionType: 3, baitType, colorType: 1 });
      if (player.count(chestId) > 0) items.answers!.a_user_getBagChest!(call, { chestId, count: 1 });
    }
  });
  const gained = player.count(item.diamond) - before;
  expect(gained).toBeGreaterThan(0);
  expect(gained).toBeLessThan(bought * rowOf('t_item', item.normalFishBait)!.price!);
});

test('a contest fished by a clock that was ahead is paid when that goes right, and begins anew on its day', () => {
  const { ground, anna, cast } = angler('2027-01-17T19:00');
  for (let i = 0; i < 105; i++) cast();
  // On 12 January the latest contest is that of the 10th, so the one of the 17th lies in the
  // future and is paid at once. The player is also taken out of it, which is why his place is 0
  // when the 17th comes.
  ground.now = serverTime('2027-01-12T10:00');
  prizesOf(anna);
  expect([prizesOf(anna), prizesOf(anna)]).toEqual([1, 1]);
  ground.now = serverTime('2027-01-17T19:00');
  expect(placeOf(anna)).toBe(0);
});

test("last week's best fish is forgotten", () => {
  const { ground, anna, cast } = angler('2027-01-10T19:00');
  // The list is looked up at each call because the new week puts another array in its place.
  const best = () => anna.player.user[dsConsts.UserEntity.exData][userExDataKey.fishData] as number[];
  for (let i = 0; i < 5; i++) cast();
  expect(Math.max(...best())).toBeGreaterThan(0);
  ground.now = serverTime('2027-01-17T19:00');
  ground.game.actFor(anna.player, turnDay);
  expect(Math.max(...best())).toBe(0);
});
