/*
 * Tries the daily trials, the abyss, a dungeon and the maze in a Playground whose clock the tests
 * move by hand. A guest sends commands with ask, and a refused command shows as a thrown Refusal.
 * Most checks compare what the player owns before and after a deed, through gained for one item
 * and meansFor for tickets and entries together.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { parameters, rowOf } from '../../../content/data';
import { type CopyType, copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra, userRefreshCountKey as counter } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { getInitCopyId, STORY_COPIES } from '../../../src/rules/copies';
import { readNumbers } from '../../../src/rules/text/parameters';
import { DAY } from '../../../src/rules/time/serverDays';
import { entriesLeft } from '../../players/copyEntries';
import { countsOf, goodsOfReward } from '../../players/goods';
import { NOVICE } from '../../players/guests';
import type { Goods } from '../../players/Player';
import { Refusal } from '../../services/refuse';
import { serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';

const user = dsConsts.UserEntity;
/**
 * The first copy of each type; GOLD_TRIAL + 1 and EXP_TRIAL + 1 are the ones that follow.
 */
const [GOLD_TRIAL, EXP_TRIAL, ABYSS] = [copyTypeKey.hell, copyTypeKey.state, copyTypeKey.abyss].map(
  getInitCopyId,
);
const DUNGEON = 6501;
const MINUTE = 60_000;
const WEEK = 7 * DAY;

let ground: Playground;
let guest: Guest;

beforeEach(() => {
  ground = new Playground(serverTime('2027-01-05T12:10'));
  guest = ground.join({ ...NOVICE, level: 60 });
});
afterEach(() => ground.close());

function give(...goods: Goods): void {
  guest.player.give(goods);
  guest.player.settle();
}

/**
 * A refused start throws, so the end is not sent and the caller sees the refusal.
 */
function fight(copyId: number, stars = 3, isWin = true): void {
  guest.ask('a_copy_start', { copyId });
  guest.ask('a_copy_end', { copyId, isWin, fightData: { [dsConsts.FightData.star]: stars } });
}

/**
 * The result is the net change, so an item that was spent comes out negative.
 */
function gained(id: number, deed: () => unknown): number {
  const before = guest.player.count(id);
  deed();
  return guest.player.count(id) - before;
}

test('a gold trial pays by waves, is swept as far as it was survived, and opens the next with all', () => {
  give([item.bossTessera, 2], [item.bossTesseraReplace, 3]);
  // Takes the count from the second entry of showItems, which is what one wave pays.
  const [, [, ofWave]] = rowOf('t_copyLoot', GOLD_TRIAL)!.showItems!;
  // Two waves survived pay twice the count, and the sweep after it pays for the same two. These
  // two rounds use up the two tickets.
  expect(gained(item.intensify, () => fight(GOLD_TRIAL, 2))).toBe(2 * ofWave);
  expect(gained(item.intensify, () => guest.ask('a_copy_copyWipe', { copyId: GOLD_TRIAL, num: 1 }))).toBe(
    2 * ofWave,
  );
  expect(() => fight(GOLD_TRIAL + 1)).toThrow(Refusal);
  // A day later no ordinary ticket is left, and the fight takes all three of the old ones instead.
  // With its 3 stars it also brings a key and opens the next trial.
  ground.now += 24 * 60 * MINUTE;
  expect(gained(item.copperKey, () => fight(GOLD_TRIAL))).toBe(1);
  expect(guest.player.count(item.bossTesseraReplace)).toBe(0);
  give([item.bossTessera, 1]);
  expect(() => fight(GOLD_TRIAL + 1)).not.toThrow();
});

test('a lucky day doubles what a fight and a sweep bring', () => {
  give([item.bossTessera, 2]);
  const [, [, ofWave]] = rowOf('t_copyLoot', GOLD_TRIAL)!.showItems!;
  ground.now = serverTime('2027-03-01T12:10');
  const sweep = () => guest.ask('a_copy_copyWipe', { copyId: GOLD_TRIAL, num: 1 });
  // One wave was survived, yet both deeds bring the loot of two.
  expect([() => fight(GOLD_TRIAL, 1), sweep].map((deed) => gained(item.intensify, deed))).toEqual([
    2 * ofWave,
    2 * ofWave,
  ]);
});

test('the trials of the story need no ticket, and pay once', () => {
  // Fights the same copy two times and tells for each whether it brought the item, so [true,
  // false] means paid once.
  const twice = (copyId: number, id: number) => [0, 1].map(() => gained(id, () => fight(copyId)) > 0);
  expect([twice(STORY_COPIES.gold, item.gold), twice(STORY_COPIES.exp, 610)]).toEqual([
    [true, false],
    [true, false],
  ]);
});

test('the second experience trial wants a rune', () => {
  give([item.realmTessera, 2]);
  // Tickets are at hand, so the refusal comes from the heroes' realm levels. One hero at level 1
  // is enough to lift it.
  for (const hero of guest.player.state.heroes) hero[dsConsts.HeroEntity.realmLvl] = 0;
  guest.player.settle();
  expect(() => fight(EXP_TRIAL + 1)).toThrow(Refusal);
  guest.player.state.heroes[1][dsConsts.HeroEntity.realmLvl] = 1;
  expect(() => fight(EXP_TRIAL + 1)).not.toThrow();
});

/** Tickets, entries of today, and how often old tickets were used today. */
const meansFor = (copyId: number) => {
  const { player } = guest;
  const tickets = [item.realmTessera, item.bossTessera, item.bossTesseraReplace, item.shenyuanTessera];
  // Six numbers in a fixed order: four ticket counts, then the entries at index 4, then the use of
  // old tickets. A later test picks index 0 and index 4 by position.
  return [
    ...tickets.map((id) => player.count(id)),
    entriesLeft(player, rowOf('t_copy', copyId)!.type as CopyType, copyId, ground.now),
    player.user[user.counts][counter.bossTesseraReplace] ?? 0,
  ];
};

/**
 * The fight is begun and left open, so the end comes after the return.
 */
function beginAndLoseLink(copyId: number): void {
  guest.ask('a_copy_start', { copyId });
  guest.leave();
  guest.comeBack();
}
const end = (copyId: number, isWin: boolean) => guest.ask('a_copy_end', { copyId, isWin, fightData: {} });

test.each([
  ['an experience trial', EXP_TRIAL],
  ['a gold trial', GOLD_TRIAL],
  ['an abyss', ABYSS],
  ['a dungeon', DUNGEON],
])('a lost link ends %s, and costs nothing however often', (_name, copyId) => {
  // For the gold trial old tickets are given, so their daily use, the last number of meansFor, has
  // to go back as well.
  give([item.realmTessera, 1], [item.bossTesseraReplace, 3], [item.shenyuanTessera, 3]);
  const before = meansFor(copyId);
  for (let times = 0; times < 5; times++) {
    beginAndLoseLink(copyId);
    // Proves that the start did take something; otherwise the equality below would show nothing.
    expect(meansFor(copyId)).not.toEqual(before);
    end(copyId, false);
    // The second end must not give the ticket and the entry back again.
    end(copyId, false);
    expect(meansFor(copyId)).toEqual(before);
  }
});

test.each([
  ['a win', () => (beginAndLoseLink(EXP_TRIAL), end(EXP_TRIAL, true)), 1, 1],
  ['a defeat with the link there', () => fight(EXP_TRIAL, 0, false), 1, 1],
  [
    'a defeat after another fight was cut and forgotten',
    () => (beginAndLoseLink(EXP_TRIAL), fight(EXP_TRIAL, 0, false)),
    2,
    2,
  ],
  [
    'an entry of yesterday',
    () => {
      // The ticket comes back, but left was read on the day before and remain on the new day. A
      // difference of 0 shows that the new day did not gain an entry on top.
      guest.ask('a_copy_start', { copyId: EXP_TRIAL });
      ground.now += DAY;
      guest.comeBack();
      end(EXP_TRIAL, false);
    },
    0,
    0,
  ],
])('nobody gets back what he has used: %s', (_name, deed, tickets, entries) => {
  give([item.realmTessera, 3]);
  const [had, , , , left] = meansFor(EXP_TRIAL);
  deed();
  const [has, , , , remain] = meansFor(EXP_TRIAL);
  expect([had - has, left - remain]).toEqual([tickets, entries]);
});

test('an abyss keeps the ticket only of a win, and tires until the player has rested', () => {
  give([item.shenyuanTessera, 12]);
  // A defeat leaves the ticket count as it was, while a win further down costs one.
  expect(gained(item.shenyuanTessera, () => fight(ABYSS, 0, false))).toBe(0);
  expect(() => guest.ask('a_copy_start', { copyId: ABYSS, manyNum: 2 })).toThrow(Refusal);
  for (let times = 0; times < 10; times++) fight(ABYSS);
  // Twelve tickets were given and ten wins spent, so the eleventh is refused for tiredness and not
  // for want of a ticket. Four minutes of rest are enough for one more.
  expect(() => fight(ABYSS)).toThrow(Refusal);
  ground.now += 4 * MINUTE;
  expect(gained(item.shenyuanTessera, () => fight(ABYSS))).toBe(-1);
});

test('an abyss sometimes leaves a spare piece, which is worth the stones of its making', () => {
  give([item.shenyuanTessera, 40]);
  // An hour between the fights keeps tiredness out of the way.
  for (let times = 0; times < 40; times++, ground.now += 60 * MINUTE) fight(ABYSS);
  const pieces = Object.entries(guest.player.user[user.equipBag]);
  // Looks for a piece that is not worn and has a row in t_holyEquip. The fights must have left
  // one, or the test stops here.
  const [equipId] = pieces.find(([, [template, , , isWorn]]) => !isWorn && rowOf('t_holyEquip', template))!;
  expect(gained(item.abyssDimensity, () => guest.ask('a_equip_decompoundHolyEquip', { equipId }))).toBe(20);
});

test('the maze opens at its hours, and pays and forgets its points on Sunday', () => {
  give([item.copperKey, 21]);
  const record = () => guest.player.user[user.exData][extra.infiniteMazeData] as [number[], number];
  // The door is read from the saved record on each call, since every try deals new doors and an
  // old id may be gone.
  const open = () => guest.ask('a_user_openMazeDoor', { doorId: record()[0][0] });
  guest.ask('a_user_initInfiniteMazeData');
  for (let times = 0; times < 20; times++) open();
  // The clock starts at 12:10, within the hours; an hour later the maze is closed.
  ground.now += 60 * MINUTE;
  expect(open).toThrow(Refusal);

  const letters = (time: string): number => {
    ground.now = serverTime(time);
    guest.ask('a_user_getMazeRankList');
    const mails = guest.ask('a_mail_getList') as Record<number, unknown>[];
    return mails.filter((mail) => mail[dsConsts.MailEntity.title] === '排名奖励').length;
  };
  expect([letters('2027-01-10T19:29'), letters('2027-01-10T19:31'), letters('2027-01-18T10:00')]).toEqual([
    0, 1, 1,
  ]);
  expect(record()[1]).toBe(0);
});

test('whoever ranks low in the maze finds his own row, from which his prize is read', () => {
  // 30 points are what a neighbour gets whose level and magic level add up to 10, so the guest
  // lands far down.
  guest.player.user[user.exData][extra.infiniteMazeData] = [[], 30];
  const { myRank, rankList } = dsConsts.MazeRankData;
  const answer = guest.ask('a_user_getMazeRankList') as Record<number, unknown>;
  const rank = answer[myRank] as number;
  expect(rank).toBeGreaterThan(20);
  // Ranks count from 1 and rows from 0. The row exists because the list is stretched beyond 20 to
  // reach the player's own rank.
  expect((answer[rankList] as object[])[rank - 1]).toMatchObject({ [dsConsts.Rank.score]: 30 });
});

test('after weeks without a player the maze pays the points of its last week once', () => {
  const absent = ground.join({ ...NOVICE, level: 60 });
  guest.ask('a_user_getMazeRankList');
  // One round lets four weeks pass and the other a single one. The points are set anew in each
  // round, because settling takes them away.
  const [month, week] = [4, 1].map((weeks) => {
    absent.player.user[user.exData][extra.infiniteMazeData] = [[], 5000];
    ground.now += weeks * WEEK;
    guest.ask('a_user_getMazeRankList');
    const letter = (absent.ask('a_mail_getList') as Record<number, unknown>[]).at(-1)!;
    absent.ask('a_mail_pickAllItems');
    return letter[dsConsts.MailEntity.items];
  });
  // Four missed weeks must bring the same prize as one, and not four times as much.
  expect(month).toEqual(week);
  // He was the first.
  const [prize] = readNumbers(parameters[id_c_game.infiniteMaze]![0]);
  // The first number of the first parameter is the reward of the first rank.
  expect(week).toEqual(countsOf(goodsOfReward(rowOf('c_reward', prize)!)));
});
