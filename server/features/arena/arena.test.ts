/*
 * Plays the arena through guests who ask its routes as clients do, in a new world for each test,
 * with a clock that the tests move by hand. The small readers all go through a_arena_getInfo,
 * which brings the record up to date, so reading also refreshes challenges and opponents. Where a
 * test needs certain places or a past win, it writes them straight into the records instead of
 * fighting for them.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { cmdID as userCmd } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { countsOf, goodsOfReward } from '../../players/goods';
import { MASTER, NOVICE } from '../../players/guests';
import { isDaredevil, isNeighbour, neighbours } from '../../players/neighbours';
import type { ById } from '../../players/records';
import { Refusal } from '../../services/refuse';
import { serverTime } from '../../services/serverDay';
import { Guest, Playground } from '../../testing/Playground';
import { fighters } from './ladder';

const user = dsConsts.UserEntity;
const result = dsConsts.FightResult;
const record = dsConsts.ArenaRecordEntity;
const field = dsConsts.MailEntity;
const HOUR = 3_600_000;
const FIGHTER = { ...NOVICE, level: 30 };

let ground: Playground;
// The hour matters to the test of daily prizes, which counts on midnight being 14 hours away.
beforeEach(() => void (ground = new Playground(serverTime('2027-01-05T10:00'))));
afterEach(() => ground.close());

const info = (guest: Guest) => guest.ask('a_arena_getInfo') as ById<unknown>;
const rankOf = (guest: Guest) => info(guest)[dsConsts.ArenaEntity.rank] as number;
const offered = (guest: Guest) => info(guest)[dsConsts.ArenaEntity.fightRanks] as number[];
/**
 * The challenges left are the first entry of reNumData.
 */
const left = (guest: Guest) => (info(guest)[dsConsts.ArenaEntity.reNumData] as number[])[0];

/**
 * Both requests are needed, since fightEnd refuses a fight that was not started.
 */
function fight(guest: Guest, rank: number, isWin: boolean): ById<unknown> {
  guest.ask('a_arena_fightStart', { rank });
  return guest.ask('a_arena_fightEnd', { rank, isWin }) as ById<unknown>;
}

/** Two players, the second right below the first and with him on offer. */
function rivals(): [Guest, Guest] {
  const [first, second] = [ground.join(FIGHTER), ground.join({ ...FIGHTER, isRich: true })];
  // The first player is asked before the second, whose list is then redrawn until this place turns
  // up; a place that is not on the list cannot be challenged.
  const place = rankOf(first);
  while (!offered(second).includes(place)) second.ask('a_arena_resetFightRanks');
  return [first, second];
}

test('the neighbours reach from below a newcomer to above the master', () => {
  const [newcomer, master] = [{ ...NOVICE, level: 20 }, MASTER].map(
    (career) => ground.join(career).player.user[user.combat],
  );
  // The master joined above and is in the same world, so isNeighbour is needed to compare him with
  // the neighbours alone.
  const strengths = neighbours(ground.game.world.players, 1, ground.now)
    .filter(isNeighbour)
    .map((one) => one.user[user.combat]);
  expect(Math.min(...strengths)).toBeLessThan(newcomer);
  expect(Math.max(...strengths)).toBeGreaterThan(master);
});

test('a newcomer is offered those next to him until he has won', () => {
  const newcomer = ground.join({ ...FIGHTER, isRich: true });
  const place = rankOf(newcomer);
  // Without a win a redraw changes nothing: at place 40 the list stays 37, 38, 39, 41, 42.
  for (let times = 0; times < 5; times++) {
    expect(offered(newcomer)).toEqual([place - 3, place - 2, place - 1, place + 1, place + 2]);
    newcomer.ask('a_arena_resetFightRanks');
  }
});

test('other opponents are others, or cost nothing', () => {
  const fighter = ground.join({ ...FIGHTER, isRich: true });
  /** What a renewal costs, and whether it brings somebody new. */
  const renew = (): [price: number, isNew: boolean] => {
    // Both are noted before the request, as the price is the difference in diamonds and a new
    // opponent is a rank not seen before.
    const [had, seen] = [fighter.player.user[user.diamond], offered(fighter)];
    fighter.ask('a_arena_resetFightRanks');
    return [had - fighter.player.user[user.diamond], offered(fighter).some((rank) => !seen.includes(rank))];
  };
  // With no wins the same places are drawn, so nothing is paid and a message explains why.
  for (let times = 0; times < 2; times++) expect(renew()).toEqual([0, false]);
  expect(fighter.news()).toContain(userCmd.msg);

  // Setting the win by hand frees the draw without moving the fighter on the ladder.
  (fighter.player.state.more.arena as { wins: number }).wins = 1;
  // No wait has begun.
  expect(renew()).toEqual([0, true]);
  // The clock stands still, so each of these falls into the wait begun by the renewal before it
  // and is charged.
  for (let times = 0; times < 20; times++) expect(renew()).toEqual([20, true]);

  const { ids } = ground.game.world.records.ofKind('ladder').get(1)!.value as { ids: number[] };
  for (const place of [1, 2, 10]) {
    // Taking the id out before putting it back keeps each player on the ladder once.
    ids.splice(ids.indexOf(fighter.id), 1);
    ids.splice(place - 1, 0, fighter.id);
    // So near the top a redraw finds nobody else and must be free. rankOf comes first and makes
    // the server draw for the new place.
    expect([rankOf(fighter), renew()]).toEqual([place, [0, false]]);
  }
});

test('half-dressed neighbours have no place on the ladder, nor keep one that they had', () => {
  const fighter = ground.join(FIGHTER);
  const everybody = neighbours(ground.game.world.players, 1, ground.now);
  const daredevil = everybody.find(isDaredevil)!;
  const listed = () => ground.game.actFor(fighter.player, (call) => fighters(call).filter(isDaredevil));
  rankOf(fighter);
  expect(listed()).toEqual([]);
  // Forces a daredevil onto the first place, as an older ladder might hold him; the next reading
  // must drop him and move the fighter up to 1.
  ground.game.world.records.ofKind('ladder').get(1)!.value = { ids: [daredevil.id, fighter.id] };
  expect([rankOf(fighter), listed()]).toEqual([1, []]);
});

test('a win swaps the places, once, and both find it in their logs', () => {
  const [first, second] = rivals();
  const place = rankOf(first);
  // The attacker stood one place below, so taking the place gains exactly 1.
  expect(fight(second, place, true)).toMatchObject({ [result.curRank]: place, [result.changeRank]: 1 });
  expect(rankOf(first)).toBe(place + 1);
  // Ending the fight removed it from the record, so a repeated end finds none and cannot pay
  // twice.
  expect(() => second.ask('a_arena_fightEnd', { rank: place, isWin: true })).toThrow(Refusal);
  const [[defence], [attack]] = [first, second].map(
    (guest) => guest.ask('a_arena_getRecordList', { index: 0, count: 20 }) as object[],
  );
  expect(attack).toMatchObject({ [record.enemyId]: first.id, [record.isWin]: 1 });
  expect(defence).toMatchObject({
    [record.userId]: first.id,
    [record.enemyId]: first.id,
    [record.enemyName]: second.player.user[user.nickName],
    [record.isWin]: 0,
  });
});

test('an opponent who has moved meanwhile keeps his new place', () => {
  const [first, second] = rivals();
  const rank = rankOf(first);
  second.ask('a_arena_fightStart', { rank });
  // While the second player is still fighting, the first wins a better place and somebody else
  // comes to hold the contested one.
  fight(first, offered(first)[0], true);
  // The win counts, but the attacker stays at rank + 1 and is told that the place had changed
  // hands.
  expect(second.ask('a_arena_fightEnd', { rank, isWin: true })).toMatchObject({
    [result.curRank]: rank + 1,
    [result.hasChangeRank]: 1,
  });
});

test('nobody fights somebody else than his list shows', () => {
  const [first, second] = rivals();
  const rank = rankOf(first);
  // Asking for the list is what ties each place to the person shown there.
  second.ask('a_arena_getFightUserList');
  fight(first, offered(first)[0], true);
  // The place is still on offer, but its holder is no longer the one on the screen.
  expect(() => second.ask('a_arena_fightStart', { rank })).toThrow(Refusal);
  // A fresh list shows the new holder, and the same place can then be fought for.
  second.ask('a_arena_getFightUserList');
  fight(second, rank, true);
  expect(rankOf(second)).toBe(rank);
});

test('only those below are swept; challenges run out, are bought and come back', () => {
  const guest = ground.join({ ...FIGHTER, isRich: true });
  // By default the last place on offer is swept, which lies below a newcomer.
  const sweep = (rank = offered(guest).at(-1)) => guest.ask('a_arena_fightSweep', { rank });
  // The first place on offer lies above him; the refusal must not cost a challenge, as the next
  // line checks.
  expect(() => sweep(offered(guest)[0])).toThrow(Refusal);
  expect(left(guest)).toBe(10);
  for (let times = 0; times < 10; times++) sweep();
  expect(() => sweep()).toThrow(Refusal);
  guest.ask('a_arena_buyPKNum');
  expect(left(guest)).toBe(1);
  // These 75 minutes bring back two challenges on top of the bought one. The time left over is not
  // lost, so 15 more minutes complete the third.
  ground.now += 1.25 * HOUR;
  expect(left(guest)).toBe(3);
  ground.now += 0.25 * HOUR;
  expect(left(guest)).toBe(4);
});

test('the day pays the place that was held at midnight, also to who is away', () => {
  const [first, second] = rivals();
  ground.game.world.records.ofKind('ladder').get(1)!.value = { ids: [first.id, second.id] };
  first.leave();
  // From 10:00 this leads to 06:00 of the next day, so the swap below comes after midnight and
  // must not touch the prize for the first place.
  ground.now += 20 * HOUR;
  fight(second, 1, true);
  const letters = () =>
    (first.ask('a_mail_getList') as ById<unknown>[]).flatMap((mail) =>
      mail[field.title] === '排名奖励' ? [[mail[field.content], mail[field.items]]] : [],
    );
  // The first two rows of the table serve as the prizes of places 1 and 2.
  const [prize, next] = rowsOf('c_arenaRankReward').map(({ rewardId }) =>
    goodsOfReward(rowOf('c_reward', rewardId!)!),
  );
  expect(letters()).toEqual([[expect.stringContaining('今天你排在第1名'), countsOf(prize)]]);
  ground.now += 24 * HOUR;
  // A request by the other player is enough to settle the day for the one who is away.
  info(second);
  // Both days arrive in a single letter, with one line for each and the goods of both together.
  expect(letters()).toEqual([[expect.stringMatching(/第1名.*\n.*第2名/), countsOf([...prize, ...next])]]);
});
