/*
 * Plays field fights, raids, spies and halidoms through the same requests a client sends, on a
 * fresh Playground for each test. Time passes only when a test moves ground.now, and arrivals,
 * fading points and raids show up at the next request or visit. Where chance would decide who is
 * met, the tests write the saved enemy list directly and then look at what the requests make of
 * it.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { rowsOf } from '../../../content/data';
import { CHAMPION_TITLE } from '../../../src/defs/consts/fieldPk';
import { fightTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { DAY } from '../../../src/rules/time/serverDays';
import { NOVICE } from '../../players/guests';
import { isNeighbour, neighbours } from '../../players/neighbours';
import type { ById } from '../../players/records';
import { Refusal } from '../../services/refuse';
import { serverTime } from '../../services/serverDay';
import { giveGuild } from '../../testing/fighting';
import { type Guest, Playground } from '../../testing/Playground';
import { visits } from '../user/visits';
import { savedHunter } from './hunter';
import { settleTrophies } from './trophies';

const { UserEntity: user, PkOutUserData: row } = dsConsts;
const result = dsConsts.FightResult;
const MINUTE = 60_000;
const HUNTER = { ...NOVICE, level: 40 };
const [{ id: CHALICE, guardTime = 0 }, { id: OTHER, items: BOXES }] = rowsOf('t_treasure');

let ground: Playground;
beforeEach(() => void (ground = new Playground(serverTime('2027-01-05T10:00'))));
afterEach(() => ground.close());

/**
 * Asking for the list also changes it: misfits are dropped and due arrivals added before the rows
 * come back.
 */
const enemies = (guest: Guest) =>
  (guest.ask('a_pkOut_getEnemyList') as ById<ById<number>[]>)[dsConsts.ExPkOut.enemyList];
const pkValue = (guest: Guest) =>
  (guest.ask('a_pkOut_getInfo') as ById<number>)[dsConsts.PkOutEntity.pkValue];
const hoard = (guest: Guest) =>
  (guest.ask('a_treasure_getExPkOutInfo') as ById<object[]>)[dsConsts.ExPkOutInfo.treasureInfo];

/**
 * The end must name the same enemy and kind as the start, or it is refused. An enemy who may not
 * be fought already fails at the start.
 */
function fight(guest: Guest, enemyId: number, fightType: number = fightTypeKey.pk): ById<number> {
  guest.ask('a_pkOut_start', { enemyId, fightType });
  return guest.ask('a_pkOut_end', { enemyId, fightType, isWin: true }) as ById<number>;
}

/** Somebody with a halidom is the guest's only enemy. */
function meet(guest: Guest, id: number): number {
  // The arrivals due by now are settled first, so that they do not join the list written below.
  enemies(guest);
  savedHunter(guest.player).enemies = [{ id, halidom: CHALICE }];
  return id;
}

const anyNeighbour = () => neighbours(ground.game.world.players, 1, ground.now).find(isNeighbour)!.id;

test('enemies arrive by time up to ten; a beaten one pays what he promised and is gone', () => {
  const guest = ground.join(HUNTER);
  const [enemy, ...others] = enemies(guest);
  // A new hunter finds three enemies at once: the one taken out above and these two.
  expect(others).toHaveLength(2);
  const gold = guest.player.count(item.gold);
  expect(fight(guest, enemy[row.userId])[result.expc]).toBe(enemy[row.expc]);
  expect([guest.player.count(item.gold) - gold, pkValue(guest)]).toEqual([enemy[row.gold], 10]);
  // The win has taken him off the list, so the second start is refused.
  expect(() => fight(guest, enemy[row.userId])).toThrow(Refusal);
  ground.now += 39 * MINUTE;
  // Two enemies were left after the win, and 39 minutes bring one more; the points fall from 10 to
  // 5 in the same time.
  expect([enemies(guest).length, pkValue(guest)]).toEqual([3, 5]);
  ground.now += 600 * MINUTE;
  // Counting distinct ids also proves that nobody is on the list twice when it is full.
  expect([new Set(enemies(guest).map((one) => one[row.userId])).size, pkValue(guest)]).toEqual([10, 0]);
});

test('until his first victory a player meets only weaker teams, also in raids and where others came before', () => {
  const guest = ground.join({ ...NOVICE, level: 26, heroes: 2 });
  const power = guest.player.user[user.combat];
  const met = (): number => {
    const around = enemies(guest).map((one) => ground.game.world.players.get(one[row.userId])!.user);
    // The checks run for each enemy on the list, so a single one who is too strong or has another
    // number of heroes fails the test.
    for (const { [user.heroNum]: heroes, [user.combat]: combat } of around)
      expect([heroes, combat < 0.86 * power]).toEqual([2, true]);
    return around.length;
  };
  expect(met()).toBe(3);
  const loners = neighbours(ground.game.world.players, 1, ground.now).filter(
    (one) => isNeighbour(one) && one.user[user.heroNum] === 1,
  );
  // Both have one hero, which met does not accept. Two enemies who pass therefore mean that both
  // were replaced, even the one with a halidom.
  savedHunter(guest.player).enemies = [{ id: loners[0].id }, { id: loners[1].id, halidom: CHALICE }];
  expect(met()).toBe(2);
  for (let day = 0; day < 5; day++) {
    ground.now += DAY;
    // The visit after a day's absence gives raids their chance, so raiders have to pass the same
    // checks as arrivals.
    ground.game.actFor(guest.player, visits.entered!);
    expect(met()).toBeGreaterThan(2);
  }
});

test('a neighbour whom the player has outgrown makes room for a match; one with a halidom stays', () => {
  const guest = ground.join({ ...HUNTER, level: 94, heroes: 3, strength: 75 });
  const power = guest.player.user[user.combat];
  const [weak, thief] = neighbours(ground.game.world.players, 1, ground.now).filter(
    (one) => isNeighbour(one) && one.user[user.combat] < power / 10,
  );
  enemies(guest);
  // One win ends the rule for beginners, under which even the carrier of a halidom would have to
  // go.
  Object.assign(savedHunter(guest.player), {
    wins: 1,
    enemies: [{ id: weak.id }, { id: thief.id, halidom: CHALICE }],
  });
  const [kept, match] = enemies(guest);
  expect([kept[row.userId], match[row.userId] !== weak.id]).toEqual([thief.id, true]);
  expect(match[row.combat]).toBeGreaterThan(power / 3);
});

test('nobody hunts the members of his guild', () => {
  const guest = ground.join(HUNTER);
  savedHunter(guest.player).wins = 1;
  // The first enemies become guild mates, so the list already holds members when the guild is
  // formed, and they have to leave it as well as never arrive later.
  const mates = enemies(guest).map((one) => ({ id: one[row.userId] }));
  giveGuild(ground.game, 7, guest, ...mates);
  const strangers = enemies(guest).map((one) => one[row.userId]);
  ground.now += 600 * MINUTE;
  const later = enemies(guest).map((one) => one[row.userId]);
  expect([later.length, mates.filter(({ id }) => strangers.includes(id) || later.includes(id))]).toEqual([
    10,
    [],
  ]);
});

test('one of the best three can be beaten once a day, for no trophies', () => {
  const guest = ground.join(HUNTER);
  const ids = (guest.ask('a_pkOut_getRankList') as ById<number>[]).map((one) => one[dsConsts.Rank.userId]);
  const duel = (place: number) => fight(guest, ids[place], fightTypeKey.rankPk);
  expect(duel(2)).toMatchObject({ [result.killValue]: 0, [result.changeRank]: 0 });
  // Place 2 is refused because he was beaten today, place 3 because he is the fourth and outside
  // the places open to duels.
  for (const place of [2, 3]) expect(() => duel(place)).toThrow(Refusal);
  ground.now += 24 * 60 * MINUTE;
  expect(() => duel(2)).not.toThrow();
});

test('the day pays the hunter with the most trophies the first prize and a title', () => {
  const guest = ground.join(HUNTER);
  ground.game.actFor(guest.player, settleTrophies);
  // The trophies are set between the two settlings, so only the one a day later finds them, and no
  // other hunter comes near a million.
  savedHunter(guest.player).trophies = 1_000_000;
  ground.now += DAY;
  ground.game.actFor(guest.player, settleTrophies);
  const [letter] = guest.ask('a_mail_getList') as ById<unknown>[];
  const [{ gold, diamond, starStone }] = rowsOf('c_pvpRankReward');
  expect(letter[dsConsts.MailEntity.items]).toEqual({
    [item.gold]: gold,
    [item.diamond]: diamond,
    [item.starStone]: starStone,
    [CHAMPION_TITLE]: 1,
  });
});

test('a halidom can be robbed while it is guarded, and makes any box afterwards', () => {
  const [owner, robber] = [ground.join(HUNTER), ground.join(HUNTER)];
  // The box belongs to OTHER while the robber will hold a CHALICE, so success shows that the kind
  // does not matter.
  const compose = () => robber.ask('a_treasure_compose', { itemId: OTHER, boxId: BOXES![0][1] });
  // The halidom goes from a neighbour to the owner and on to the robber, whose own guard time
  // starts with the robbery. That is why the box is refused at first.
  fight(owner, meet(owner, anyNeighbour()));
  fight(robber, meet(robber, owner.id));
  expect([hoard(owner).length, hoard(robber).length]).toEqual([0, 1]);
  expect(compose).toThrow(Refusal);

  ground.now += guardTime * 1000;
  // The owner wins again, but the guard time is over, so takeHalidom finds nothing to take and the
  // robber can still use the halidom.
  fight(owner, meet(owner, robber.id));
  compose();
  expect([hoard(owner).length, hoard(robber).length]).toEqual([0, 0]);
});

test('a box takes halidoms of its own kind first', () => {
  // A rich guest starts with one halidom of each kind, none of them guarded any more.
  const guest = ground.join({ ...HUNTER, isRich: true });
  const kinds = () => hoard(guest).map((one) => (one as ById<number>)[dsConsts.TreasureInfo.itemId]);
  const others = kinds().filter((kind) => kind !== OTHER);
  guest.ask('a_treasure_compose', { itemId: OTHER, boxId: BOXES![0][1] });
  // CHALICE comes before OTHER in the hoard, so taking halidoms simply in order would fail here.
  expect(kinds()).toEqual(others);
});

test('whoever carries a halidom stays until he is robbed of it, however many raids follow', () => {
  const guest = ground.join(HUNTER);
  enemies(guest);
  const thief = { id: anyNeighbour(), halidom: CHALICE };
  savedHunter(guest.player).enemies = [thief];
  const raiders = new Set<number>();
  for (let day = 0; day < 20; day++) {
    ground.now += DAY;
    ground.game.actFor(guest.player, visits.entered!);
    for (const { id } of savedHunter(guest.player).enemies) raiders.add(id);
  }
  // More than ten different raiders cannot fit on the list together, so places were given up while
  // the thief kept his.
  expect(raiders.size).toBeGreaterThan(10);
  expect(savedHunter(guest.player).enemies).toContainEqual(thief);
});

test('senior spies replace everybody but those who have robbed the player', () => {
  const guest = ground.join(HUNTER);
  guest.player.give([[item.diamond, 10_000]]);
  const robbers = () => savedHunter(guest.player).enemies.filter(({ isThief }) => isThief);
  // Raids come by chance, so days are played until one of them has robbed the guest, 40 at most.
  for (let day = 0; day < 40 && robbers().length === 0; day++) {
    ground.now += DAY;
    // The halidom is won after the day has passed, so it is still guarded, and can be robbed, when
    // the visit brings the raids.
    fight(guest, meet(guest, anyNeighbour()));
    ground.game.actFor(guest.player, visits.entered!);
  }
  const [thief] = robbers();
  const found = savedHunter(guest.player).enemies.filter((one) => one !== thief);
  guest.ask('a_treasure_spies');
  const now = savedHunter(guest.player).enemies;
  // The comparison is by object, so an old entry left in place would be found here.
  expect([now.length, now.filter((one) => found.includes(one))]).toEqual([10, []]);
  expect(now).toContainEqual(thief);
});
