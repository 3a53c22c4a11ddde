/*
 * Plays whole boss fights through simulated clients and checks what those clients hear, what lies
 * in their mail and what their saves contain. A test sets up a `Playground` with its own clock,
 * lets guests enter a boss's room and strike, moves the time and reads the messages back with
 * `last` and `all`. The time moves in two ways: `ground.pass` lets it run, while setting
 * `ground.now` jumps, and a `ground.pass(1)` after the jump lets timers that are due fire. Rewards
 * and limits are compared with the content tables rather than with copied numbers wherever a row
 * exists.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { BossBattleType as kind } from '../../../src/defs/enums/battle';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { RoleType } from '../../../src/defs/enums/world';
import type { BossRecord } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode } from '../../../src/defs/tables/rowIds';
import { rowOf, rowsOf } from '../../../content/data';
import { ABYSS } from '../../../content/tables/boss';
import { strToObj } from '../../../src/rules/text/parameters';
import { openTimes } from '../time/openTimes';
import { asGoods, countsOf } from '../../players/goods';
import { timesDone } from '../../players/countDeeds';
import { MASTER } from '../../players/guests';
import type { ById } from '../../players/records';
import { roomOf } from '../../rooms/rooms';
import { type Reason, Refusal } from '../../services/refuse';
import { hourOf } from '../../services/serverDay';
import { blow, defeat, enter, giveGuild, heroesOf, monster, strike } from '../../testing/fighting';
import { openSaves } from '../../saves/openSaves';
import { Guest, Playground } from '../../testing/Playground';
import { bossDeeds } from './bossDeeds';
import { addToGroupDay, MOST_FATIGUE, settings } from './entries';
import { worldBoss } from './worldBoss';

/**
 * 04:00 UTC on Monday, 4 January 2027. It only fixes the day; `at` derives the hours from it
 * through `hourOf`.
 */
const MONDAY = Date.UTC(2027, 0, 4, 4);
const MINUTE = 60_000;
/**
 * Hours may run past the end of the day: `at(24)` begins the next day and `at(24 + 21, 2)` is
 * 21:02 on the following evening.
 */
const at = (hour: number, minute = 0): number => hourOf(MONDAY, hour) + minute * MINUTE;

/**
 * Three guests from the same save, so they are equally strong. Anna and ben share the default
 * server, and far joins server 2, which shows whether a boss belongs to one server or to several.
 */
function players(now = at(12)) {
  const ground = new Playground(now);
  return { ground, anna: ground.join(MASTER), ben: ground.join(MASTER), far: ground.join(MASTER, 2) };
}

/**
 * The cast is unchecked: the caller names the type he expects under the key.
 */
const exData = <T>({ player }: Guest, key: number): T => player.user[dsConsts.UserEntity.exData][key] as T;
/**
 * The attached items of the letters in the mailbox, one entry a letter, so the length of the
 * result also tells how many letters have come.
 */
const mailed = (guest: Guest): unknown[] =>
  (guest.ask('a_mail_getList') as ById<unknown>[]).map((mail) => mail[dsConsts.MailEntity.items]);

/**
 * Asks for a fresh list before reading it, since the last one heard may be older than the latest
 * blow. An id that is not on the list makes the caller fail on `undefined`.
 */
function listed(guest: Guest, type: number, id: number) {
  guest.say('syncBossInfo', { type });
  return guest.last('syncBossInfo')!.find(({ npcId }) => npcId === id)!;
}

/**
 * A refused entry does not throw here: the client hears it as a tip with the code of the reason.
 * Requests such as `inspire` or `ask` do throw a `Refusal`, so those tests use `toThrow`.
 */
function expectRefused(guest: Guest, data: object, reason: Reason): void {
  enter(guest, data);
  expect(guest.last('syncTips')).toEqual({ code: id_c_msgCode[reason] });
}

test('every listed kind has bosses, and the calendar names the hours in which theirs are there', () => {
  const times = openTimes(MONDAY, 0);
  const time = dsConsts.OpenTimeData;
  const { ground, anna } = players();
  const alive = (type: number): number => {
    anna.say('syncBossInfo', { type });
    return anna.last('syncBossInfo')!.filter(({ hp }) => hp > 0).length;
  };
  // At noon at least three bosses of each of these kinds must be alive.
  for (const type of [13, 14, 16, 17, 20, 24]) expect(alive(type)).toBeGreaterThan(2);
  for (const [type, open, end] of [
    [kind.csWorldBoss, time.worldBossOpenTime, time.worldBossEndTime],
    [kind.csGuildBoss, time.csGuildBossOpenTime, time.csGuildBossEndTime],
  ]) {
    // Looks one millisecond before the opening, at it, one millisecond before the end and at the
    // end. The hours include their start and exclude their end, hence false, true, true, false.
    const seen = [times[open] - 1, times[open], times[end] - 1, times[end]].map((now) => {
      ground.now = now;
      return alive(type) > 0;
    });
    expect(seen).toEqual([false, true, true, false]);
  }
});

describe('field bosses', () => {
  const id = 220_012;
  const row = rowOf('c_bossOther', id)!;

  // Anna's first blow makes her the owner, and nobody defeats her, so the win stays hers although
  // ben strikes last. Far follows the same kind of boss, but on another server.
  test('the last owner wins, also when his link is cut; the list tells its followers of death and return', () => {
    const { ground, anna, ben, far } = players();
    for (const guest of [ben, far]) guest.say('followBossHp', { type: kind.zhongLi });
    const boss = enter(anna, { id });
    enter(ben, { id });
    strike(anna, boss, 0.85);
    // After a blow of 0.85 the boss raises a shield for 15 seconds. Ben's blow during that time
    // must not end the fight, so no result may have come yet.
    expect(ben.last('syncBoss')).toEqual({ shield: 1, shieldEndTime: 15 });
    strike(ben, boss, 1);
    expect(ben.all('syncResult')).toEqual([]);
    ground.pass(15_000);
    // Takes anna out of the online players without making her leave the room. `OwnedBoss` gives up
    // an owner in `farewell`, not for a missing link, so she has to remain the owner.
    ground.game.online.delete(anna.id);
    strike(ben, boss, 1);
    strike(ben, boss, 1);
    anna.leave();

    // The share is drawn by chance, so it is split off and compared with ben's letter instead of
    // the table. `ret: 1` marks the result of somebody who has not won.
    const [{ share, ...result }] = ben.all('syncResult');
    expect(result).toEqual({ owner: anna.id, bossNpcId: id, items: row.RewardOwner, ret: 1 });
    expect([mailed(anna), mailed(ben)]).toEqual([[countsOf(row.RewardOwner!)], [countsOf(share!)]]);
    // The list gives the time of death while the boss is dead. Once he is back, `deadTime` is 0
    // and `userIdList` is empty, because payments belong to the life for which they were made.
    expect(ben.last('syncBossInfo')![0]).toMatchObject({
      hp: 0,
      deadTime: ground.now,
      lastOwnerUId: anna.id,
    });
    expectRefused(ben, { id }, 'killAndCding');
    ground.pass(row.refreshInterval! * 1000);
    expect(ben.last('syncBossInfo')![0]).toMatchObject({ hp: boss.maxHp, deadTime: 0, userIdList: [] });
    // Far's list belongs to server 2, where no boss has died or returned, so its follower hears
    // nothing.
    expect(far.heard).toEqual([]);
  });

  test('the whole guild of the owner has won', () => {
    const { ground, anna, ben } = players();
    const stranger = ground.join(MASTER);
    giveGuild(ground.game, 7, anna, ben);
    const boss = enter(anna, { id });
    for (const guest of [ben, stranger]) enter(guest, { id });
    strike(anna, boss, 0.85);
    ground.pass(15_000);
    strike(ben, boss, 1);
    strike(ben, boss, 1);
    // `toEqual` tolerates no further defined field, so this also proves that anna and ben get
    // neither `ret` nor `share`. Ben wins through guild 7, not through the last blow; the stranger
    // has no guild and loses.
    const won = { owner: anna.id, bossNpcId: id, items: row.RewardOwner };
    expect([anna, ben, stranger].map((guest) => guest.last('syncResult'))).toEqual([
      won,
      won,
      expect.objectContaining({ ...won, ret: 1 }),
    ]);
  });

  test('a life is paid for once, with free fights before tickets, and several fights bring several rewards', () => {
    const { ground, anna } = players();
    const strong = 220_021;
    const tickets = anna.player.count(item.zhongLiTessera);
    // The free fights that are left, and the change in tickets since the start of the test: `[0,
    // -1]` means no free fight left and one ticket spent.
    const left = () => [
      exData<number[]>(anna, extra.ZLBossNum)[0],
      anna.player.count(item.zhongLiTessera) - tickets,
    ];
    // This boss takes one fight at a time, so `whole` refuses a `num` of 2 before anything is
    // paid.
    expectRefused(anna, { id, num: 2 }, 'paramsError');
    enter(anna, { id });
    // The second entry finds the player among `paidFights` and costs nothing. Of five free fights
    // four are left, not three. The list names her as a string, since `userIdList` comes from
    // object keys.
    enter(anna, { id });
    expect([left(), listed(anna, kind.zhongLi, id).userIdList]).toEqual([[4, 0], [String(anna.id)]]);
    // Five fights at once use up the four free ones and then one ticket. The first item of the
    // owner's reward comes five times over.
    strike(anna, enter(anna, { id: strong, num: 5 }), 1);
    expect(left()).toEqual([0, -1]);
    expect(anna.last('syncResult')!.items[0][1]).toBe(5 * rowOf('c_bossOther', strong)!.RewardOwner![0][1]);

    // One ticket is already spent, so paying `tickets - 1` leaves none. The entry is refused until
    // an hour has passed, after which a free fight is there again.
    ground.game.actFor(anna.player, ({ player }) => player.pay([[item.zhongLiTessera, tickets - 1]]));
    expectRefused(anna, { id: id + 1 }, 'itemUnenough');
    ground.pass(60 * MINUTE);
    expect(enter(anna, { id: id + 1 })).toBeDefined();
  });

  // `clearOut` runs when the next life begins, not at the death, so anna hears exactly one
  // `enterMapRet` and is then in no room.
  test('who stays behind does not fight the next life for nothing', () => {
    const { ground, anna } = players();
    strike(anna, enter(anna, { id }), 1);
    ground.pass(row.refreshInterval! * 1000);
    expect([anna.all('enterMapRet').length, roomOf(ground.game, anna.player)]).toEqual([1, undefined]);
  });

  // The death and the payment are kept in the saved fate of the boss, and both must be read back
  // from the folder by a second playground.
  test('a restart neither revives a boss nor takes a second payment', async () => {
    const folder = mkdtempSync(join(tmpdir(), 'bosses-'));
    onTestFinished(() => rmSync(folder, { recursive: true }));
    const before = new Playground(at(12), undefined, await openSaves(folder));
    const old = before.join(MASTER);
    strike(old, enter(old, { id }), 1);
    enter(old, { id: id + 1 });
    // Must finish before the same folder is opened again, or the second playground could read
    // saves that are not yet complete.
    await before.close();

    const after = new Playground(at(12, 5), undefined, await openSaves(folder));
    // Takes up the saved player by his id. `join` would bring a newcomer, who has neither paid nor
    // slain anybody.
    const anna = new Guest(after.game, after.game.world.players.get(old.id)!);
    expect(listed(anna, kind.zhongLi, id).hp).toBe(0);
    enter(anna, { id: id + 1 });
    // Two of the five free fights were used before the restart, one for each boss. Entering `id +
    // 1` again takes no third, because its life is still the one that was paid for.
    expect(exData<number[]>(anna, extra.ZLBossNum)[0]).toBe(3);
    await after.close();
  });
});

// A reward goes through the ids of those who have paid, and such an id may no longer lead to a
// player. The others must get their result nevertheless.
test.each([
  ['a field boss', 220_012],
  ['an all-people boss', 300_001],
])('%s can be won though the save of somebody who has paid is lost', (_kind, id) => {
  const { ground, anna, ben } = players();
  for (const guest of [ben, anna]) enter(guest, { id });
  ben.leave();
  const everybody = ground.game.world.players;
  // The original method is kept, bound to its map, before the spy replaces it; calling
  // `everybody.get` inside the mock would call the mock again.
  const get = everybody.get.bind(everybody);
  vi.spyOn(everybody, 'get').mockImplementation((one) => (one === ben.id ? undefined : get(one)));
  strike(anna, anna.all('syncEnter')[0].boss as BossRecord, 1);
  expect(anna.last('syncResult')).toMatchObject({ owner: anna.id, bossNpcId: id });
});

test('all who paid for an all-people boss are rewarded, the best twice as well; inspires are limited', () => {
  const { anna, ben } = players();
  const row = rowOf('c_bossOther', 300_001)!;
  const diamonds = ben.player.count(item.diamond);
  const boss = enter(anna, { id: row.id });
  enter(ben, { id: row.id });
  // Ten inspires cost 200 diamonds together and the eleventh is refused, so neither the count nor
  // the price may go up after the limit.
  for (let bought = 0; bought < 10; bought++) ben.say('inspire');
  expect(() => ben.say('inspire')).toThrow(Refusal);
  expect([ben.last('syncSelf')!.inspire, diamonds - ben.player.count(item.diamond)]).toEqual([10, 200]);
  // Ben's attack must not keep anna from hurting the boss: with 0.6 of his hit points she still
  // leads the ranking.
  defeat(ben, anna);
  strike(anna, boss, 0.6);
  // Anna is out of the room when the boss falls. Her place in the ranking and her reward remain,
  // and the reward reaches her by mail.
  anna.say('syncLeave');
  strike(ben, boss, 1);
  expect(ben.last('syncRanks')).toMatchObject([{ userId: anna.id }, { userId: ben.id }]);
  // Only the first item is compared with the table, so the test does not depend on what else ben
  // was given.
  const { items, ...result } = ben.last('syncResult')!;
  expect(result).toEqual({ owner: anna.id, bossNpcId: row.id, exp: row.expAward });
  expect([items[0], mailed(anna)]).toEqual([row.RewardPartake![0], [countsOf(row.RewardOwner!)]]);
});

test('the ranking of an all-people boss names three from the first blow on, and none of them vanishes', () => {
  const { ground, anna } = players();
  strike(anna, enter(anna, { id: 300_001 }), 0.01);
  const names = (): string[] => anna.last('syncRanks')!.map(({ nickName }) => nickName);
  ground.pass(1000);
  // Anna and two neighbours with different names, one second after a small blow. Later rankings
  // may have more names, which `arrayContaining` allows, but these three must still be among them.
  const first = names();
  expect([first.length, new Set(first).size, anna.last('syncRanks')![0].userId]).toEqual([3, 3, anna.id]);
  ground.pass(20_000);
  expect(names()).toEqual(expect.arrayContaining(first));
});

// At 13:59 one boss is slain and another is still alive. At 14:00 both lives end together: who is
// fighting hears `syncOver` with 1, and the whole list has the same `bornTime`.
test('destiny bosses are for buyers of the fund who have not outgrown them, and are renewed together', () => {
  const { ground, anna, ben } = players(at(13, 59));
  // Without any activity data ben counts as somebody who has not bought the fund. Anna has it, but
  // is too advanced for 210_007.
  ben.player.user[dsConsts.UserEntity.activity] = {};
  expectRefused(ben, { id: 210_008 }, 'tmFundCant');
  expectRefused(anna, { id: 210_007 }, 'bossNegative');
  strike(anna, enter(anna, { id: 210_008 }), 1);
  enter(anna, { id: 210_009 });
  ground.pass(MINUTE);
  expect(anna.last('syncOver')).toEqual({ ret: 1 });
  anna.say('syncBossInfo', { type: kind.tianMing });
  expect(anna.last('syncBossInfo')!.every(({ hp, bornTime }) => hp > 0 && bornTime === at(14))).toBe(true);
});

describe('illusion bosses', () => {
  const id = 230_001;
  // Fatigue is counted for a group of bosses, here group 1, the same that `addToGroupDay(call, 1,
  // ...)` changes below.
  const fatigue = (guest: Guest): number => exData<ById<{ num: number }>>(guest, extra.HJBossData)[1].num;

  test('owners from all servers gather score for the box until they are tired; a potion helps', () => {
    const { ground, anna, far } = players();
    const boss = enter(anna, { id });
    enter(far, { id });
    strike(far, boss, 0.5);
    // Far owns the boss by the first blow and gives him up with an `ownerId` of 0. Otherwise
    // anna's blow would only have won him for far.
    far.say('syncBossOwner', { ownerId: 0 });
    strike(anna, boss, 1);
    expect(far.last('syncResult')).toMatchObject({
      owner: anna.id,
      bossId: boss.id,
      addScore: 300,
      realScore: 300,
    });
    far.leave();
    // Jumps to the announced return and passes one millisecond so that the timer fires. Anna stays
    // in the room between these lives and hears `spawnBoss` without entering again.
    const again = (): BossRecord => {
      ground.now = anna.last('syncMapData')!.nextSpawnBossTime as number;
      ground.pass(1);
      return anna.last('spawnBoss')!;
    };
    strike(anna, again(), 1);
    expect(() => anna.ask('a_user_yjBossScoreAward', { bossId: id })).toThrow(Refusal);
    strike(anna, again(), 1);
    strike(anna, again(), 1);
    // Four times she strikes, but only three results come: with a fatigue of 3 the fourth blow
    // wins nothing.
    expect([fatigue(anna), anna.all('syncResult').map(({ realScore }) => realScore)]).toEqual([
      3,
      [300, 900, 1500],
    ]);

    // The box is refused after two wins and also here, while she is tired. After one potion the
    // same request succeeds and leaves a fatigue of 2 and a score of 500. Four potions at once are
    // refused.
    expect(() => anna.ask('a_user_yjBossScoreAward', { bossId: id })).toThrow(Refusal);
    expect(() => anna.ask('a_user_getBagChest', { chestId: item.fatiguePotion, count: 4 })).toThrow(Refusal);
    anna.ask('a_user_getBagChest', { chestId: item.fatiguePotion, count: 1 });
    anna.ask('a_user_yjBossScoreAward', { bossId: id });
    expect([fatigue(anna), exData(anna, extra.yjBossScoreData)]).toEqual([2, { [id]: 500 }]);
  });

  test('a tired player cannot take the boss from his owner before the next day', () => {
    const { ground, anna, ben } = players();
    ground.game.actFor(ben.player, (call) => addToGroupDay(call, 1, 'num', MOST_FATIGUE));
    strike(anna, enter(anna, { id }), 0.5);
    enter(ben, { id });
    defeat(ben, anna);
    // `handTo` tells nothing when the owner stays the same, so the empty list shows that felling
    // anna has not made ben the owner.
    expect(ben.all('syncBossOwner')).toEqual([]);
    strike(anna, enter(anna, { id }), 0.1);
    expect(ben.last('syncBossOwner')).toEqual({ ownerId: anna.id });
    // The fatigue belongs to the day that has just ended, so from midnight on ben can take the
    // boss.
    ground.now = at(24);
    defeat(ben, anna);
    expect(ben.last('syncBossOwner')).toEqual({ ownerId: ben.id });
  });

  test('neighbours leave a new boss to players who can hurt him, and an owner whom he fells keeps him', () => {
    const { ground, anna } = players();
    const hp = (): number => listed(anna, kind.huanjingBoss, id).hp;
    const boss = enter(anna, { id });
    ground.pass(MINUTE);
    // Anna can hurt the boss and has not done so yet. For a whole minute `usualTarget` therefore
    // gives the neighbours nobody to fight, and he keeps his full hit points.
    expect([anna.last('syncTarget')!.target?.id, hp()]).toEqual([0, boss.maxHp]);
    strike(anna, boss, 0.1);
    // The client reports the boss's blows at its own heroes, ten huge ones for each, which is
    // enough to fell them. No player is the killer, so `fallen` leaves anna the owner.
    anna.say(
      'syncHurt',
      heroesOf(anna).flatMap((hero) => Array.from({ length: 10 }, () => blow(monster(boss), hero, 1e12))),
    );
    ground.pass(10_000);
    // Anna took a tenth; anything beyond that comes from neighbours, who join in once the boss is
    // hurt.
    expect(hp()).toBeLessThan(0.9 * boss.maxHp);
    expect([anna.all('syncPlayerDie').length, anna.last('syncBossOwner')]).toEqual([1, { ownerId: anna.id }]);

    ground.game.actFor(anna.player, (call) => addToGroupDay(call, 1, 'num', MOST_FATIGUE));
    anna.say('syncLeave');
    // With anna tired, no player present can hurt the boss, so the neighbours need not wait and
    // attack him unhurt. She herself is given no target.
    const again = enter(anna, { id });
    ground.pass(MINUTE);
    expect(hp()).toBeLessThan(again.maxHp);
    expect(anna.all('syncTarget').filter((news) => news.id === anna.id && news.target?.id)).toEqual([]);
  });

  test('a chest takes ten seconds, which falling ends', () => {
    const { ground, anna, ben } = players();
    enter(ben, { id });
    enter(anna, { id });
    const [{ id: chestId }] = anna.all('syncEnter')[0].chestList!;
    ben.say('pickChest', { chestId });
    ground.pass(9000);
    defeat(anna, ben);
    anna.say('pickChest', { chestId });
    // Nine seconds have gone by, yet `statusEndTime` is 10: it counts the seconds that remain, and
    // anna starts from the beginning instead of taking over ben's nine.
    expect(ben.last('syncChestProfile')).toMatchObject({ status: 1, ownerId: anna.id, statusEndTime: 10 });
    const before = anna.player.count(100_222);
    ground.pass(10_000);
    expect(anna.player.count(100_222) - before).toBe(anna.last('syncPickDone')![100_222]);
    // Ben's ten seconds would have been over during this wait. That he hears no `syncPickDone`
    // shows that his fall ended the picking.
    expect([ben.all('syncPickDone'), ben.last('syncChestProfile')!.status]).toEqual([[], 2]);
  });
});

// Ben strikes first with 0.2, anna then leads with 0.3 and becomes the owner. Being felled by ben
// does not cost her the boss; the free revival does.
test('a devil belongs to the leader in damage, who loses it by a free revival but may soon be back; he leaves in time', () => {
  const { ground, anna, ben } = players();
  const id = 240_001;
  expect(listed(anna, kind.devilBoss, id).deadTime).toBe(at(12, 10));
  const boss = enter(anna, { id });
  enter(ben, { id });
  strike(ben, boss, 0.2);
  strike(anna, boss, 0.3);
  defeat(ben, anna);
  expect(ben.last('syncBossOwner')).toEqual({ ownerId: anna.id });
  anna.say('syncRevive', { type: 0 });
  ground.pass(30_000);
  expect(ben.last('syncBossOwner')).toEqual({ ownerId: ben.id });
  // Refused 30 seconds after the revival, admitted after 45.
  expectRefused(anna, { id }, 'challengeBossCd');
  ground.pass(15_000);
  expect(enter(anna, { id })).toBeDefined();
  // The devil leaves at the `deadTime` that the list named at the beginning, ten minutes after
  // noon.
  ground.now = at(12, 10);
  ground.pass(1);
  expect([ben.last('syncOver'), listed(ben, kind.devilBoss, id).hp]).toEqual([{ ret: 1 }, 0]);
});

test('the later devils ask for the energy of affixes', () => {
  const { anna, ben } = players();
  // Without this data ben is refused at 240_005 but still admitted to 240_004, so the demand
  // begins between the two. `enter` yields no boss when it is refused, hence the check for
  // `undefined`.
  for (const hero of ben.player.state.heroes) hero[dsConsts.HeroEntity.magicKingData] = {};
  expectRefused(ben, { id: 240_005 }, 'noLvlchallengeBoss');
  expect([enter(ben, { id: 240_004 }), enter(anna, { id: 240_005 })]).not.toContain(undefined);
});

test('guilds score on the guild boss by hits and swords, and the dragon shows himself', () => {
  const { ground, anna, ben, far } = players(at(21, 20));
  const data = { id: ABYSS.disguise };
  expectRefused(anna, data, 'noGuild');
  giveGuild(ground.game, 7, anna, ben);
  giveGuild(ground.game, 8, far);
  const boss = enter(anna, data);
  enter(ben, data);
  enter(far, data);
  // The amount goes in with a minus sign and comes out as score: a hit of 100 gives the guild 100
  // points.
  const hit = (guest: Guest, score: number): void =>
    guest.say('syncHurt', [blow(heroesOf(guest)[0], monster(boss), -score)]);
  // Both are in guild 7, and members of one guild cannot fell each other.
  defeat(anna, ben);
  expect(ben.all('syncPlayerDie')).toEqual([]);

  const sword = anna.all('syncEnter')[0].monsterList!.find(({ type }) => type === RoleType.gather)!;
  // Holding the sword for 15 seconds brings guild 8 its 60,000 points, far more than anna's hit of
  // 100.
  far.say('gather', { id: sword.id });
  expect(anna.last('syncMonsterProfile')).toMatchObject({
    gatherStatus: 1,
    gatherStatusEndTime: 15,
    holdingGId: 8,
  });
  hit(anna, 100);
  ground.pass(15_000);
  expect(anna.last('syncGuildRanks')).toMatchObject([
    { guildId: 8, score: 60_000 },
    { guildId: 7, score: 100 },
  ]);
  hit(anna, boss.maxHp / 2);
  // Half of his hit points gone, the boss takes the dragon's shape, once. From then on the results
  // name the dragon's id as well.
  expect(far.all('bossShape')).toEqual([{ id: boss.id, npcId: ABYSS.dragon }]);
  hit(anna, boss.maxHp);
  const result = { bossNpcId: ABYSS.dragon, rank1GuildName: 'guild 7' };
  // Ranks count from 0. Ben has scored nothing, so his own rank is -1 and he gets no letter,
  // although his guild came first.
  expect([anna, ben, far].map((guest) => guest.last('syncResult'))).toMatchObject([
    { ...result, grank: 0, rank: 0 },
    { ...result, grank: 0, rank: -1 },
    { ...result, grank: 1, rank: 1 },
  ]);
  expect([mailed(ben), mailed(far)]).toEqual([[], [countsOf(rowOf('t_copyLoot', 332_002)!.showItems!)]]);
});

test('the world boss pays by ranks when his time is up, and by the damage of the day', () => {
  const { ground, anna, far } = players(at(20, 59));
  const row = rowOf('c_bossCSWorld', 140_001)!;
  const data = { mapType: kind.csWorldBoss };
  giveGuild(ground.game, 7, anna);
  expectRefused(anna, data, 'bossSleep');
  ground.pass(MINUTE);
  const boss = enter(anna, data);
  enter(far, data);
  anna.say('syncHurt', [blow(heroesOf(anna)[0], monster(boss), 5_000_000)]);
  // A tenth of the boss is more than anna's 5,000,000, so far comes first and anna second. Far
  // leaves before the end and is still paid by mail.
  strike(far, boss, 0.1);
  far.leave();
  ground.now = at(21, 10);
  ground.pass(1);

  expect(anna.all('syncResult')).toMatchObject([
    { rank: 1, grank: 0, hurt: 5_000_000, rank1GuildName: 'guild 7' },
  ]);
  // Expects exactly one letter that holds at least one of item 5000 and the given awards. Anna's
  // combines the award for the second rank with that for the best guild.
  const letterWith = (...awards: unknown[]): unknown[] => [
    expect.objectContaining(Object.assign({ 5000: 1 }, ...awards)),
  ];
  expect(mailed(far)).toEqual(letterWith(countsOf(row.rankAward1!)));
  expect(mailed(anna)).toEqual(letterWith(countsOf([...row.rankAward2!, ...row.guildAward1st!])));
  expect(anna.ask('a_boss_getWBResult')).toMatchObject({
    3: { ulist: [{ userId: far.id }, { userId: anna.id }] },
  });
  // Turns a claim into yes or no; whatever is thrown counts as a no.
  const claims = (idx: number): boolean => {
    try {
      anna.ask('a_boss_getWBHurtAward', { idx });
      return true;
    } catch {
      return false;
    }
  };
  // Award 1 can be claimed once, and her damage is not enough for award 2. Award 0 is left
  // unclaimed on purpose for the change of day.
  expect([1, 1, 2].map(claims)).toEqual([true, false, false]);
  ground.now = at(24);
  // Run twice to show that the unclaimed award is mailed a single time. After that it can no
  // longer be claimed by hand.
  for (let time = 0; time < 2; time++) ground.game.actFor(anna.player, worldBoss.newDay!);
  expect(mailed(anna).slice(1)).toEqual([strToObj(settings[19]!.split(';')[0])]);
  expect(claims(0)).toBe(false);
});

test('whoever comes late to the world boss finds others at him, who have not taken much from him', () => {
  const { anna } = players(at(21, 8));
  const boss = enter(anna, { mapType: kind.csWorldBoss });
  anna.say('userRank');
  const left = boss.hp / boss.maxHp;
  // Four are ranked eight minutes into the fight. A precision of 1 allows a difference below 0.05,
  // so the boss must have between 0.80 and 0.90 of his hit points.
  expect([anna.last('userRank')!.length, left]).toEqual([4, expect.closeTo(0.85, 1)]);
});

test('a fight at the world boss counts once an evening, however often the player goes in', () => {
  const { ground, anna } = players(at(21, 1));
  const fights = [at(21, 2), at(21, 3), at(24 + 21, 2)].map((now) => {
    ground.now = now;
    enter(anna, { mapType: kind.csWorldBoss });
    anna.say('syncLeave');
    // Tallies over both days, so the numbers add up: 21:03 belongs to the same evening as 21:02
    // and adds nothing, while the next evening brings the second fight.
    return timesDone(anna.player, bossDeeds.worldBossFights, at(0), at(48));
  });
  expect(fights).toEqual([1, 1, 2]);
});

describe('teams', () => {
  const FIRST = 980_001;
  const seated = (guest: Guest): number[] => guest.last('syncTeam')!.memberList.map(({ id }) => id);
  const tip = (guest: Guest): number | undefined => guest.last('syncTips')?.code;

  test('neighbours fill free seats and give way to players; the leader kicks, and hands over by leaving', () => {
    const { ground, anna, ben, far } = players();
    anna.say('createTeam', { bossId: FIRST + 1 });
    expect(tip(anna)).toBe(id_c_msgCode.bossOnlock);
    anna.say('createTeam', { bossId: FIRST });
    // Other players are on the server, so the seats stay free for them for 59 seconds. At 68
    // seconds neighbours have taken both.
    ground.pass(MINUTE - 1000);
    expect(seated(anna)).toHaveLength(1);
    ground.pass(9000);
    expect(seated(anna)).toHaveLength(3);
    const { teamId } = anna.last('syncTeam')!;
    const late = ground.join(MASTER);
    for (const guest of [ben, far, late]) guest.say('joinTeam', { teamId });
    // Ben and far take the seats of the two neighbours. Late finds three players and no neighbour
    // who could give way.
    expect([seated(anna), tip(late)]).toEqual([[anna.id, ben.id, far.id], id_c_msgCode.teamMemberFull]);
    ben.say('kickTeamMember', { userId: far.id });
    expect(tip(ben)).toBe(id_c_msgCode.noTeamCapitain);
    anna.say('kickTeamMember', { userId: ben.id });
    // The leader's leaving hands the team to far, who is then alone in it. When far leaves too,
    // the team is gone, and its id leads nowhere.
    anna.leave();
    expect([ben.all('beKickTeam').length, seated(far)]).toEqual([1, [far.id]]);
    far.say('leaveTeam');
    late.say('joinTeam', { teamId });
    expect(tip(late)).toBe(id_c_msgCode.teamDismiss);
  });

  test('whoever is alone on the server need not wait for friends', () => {
    const ground = new Playground(at(12));
    const loner = ground.join(MASTER);
    loner.say('createTeam', { bossId: FIRST });
    // Eight seconds are enough here, against the minute in the test above.
    ground.pass(8000);
    expect(seated(loner)).toHaveLength(3);
  });

  test('a win opens the next boss and is rewarded once a week; too slow a team has lost', () => {
    const { ground, anna } = players();
    anna.say('createTeam', { bossId: FIRST });
    const setOut = (id: number): BossRecord => {
      anna.say('createCooperateMap', { id });
      const notice = anna.last('noticeEnterMap')!;
      const boss = enter(anna, { id: notice.id, mapType: notice.type });
      // The boss cannot be slain right after the start, so the blow has to wait.
      ground.pass(15_000);
      return boss;
    };
    strike(anna, setOut(FIRST), 1);
    strike(anna, setOut(FIRST), 1);
    // The second win over the same boss in a week brings no items and no further letter.
    expect([anna.last('syncResult')!.items, mailed(anna).length]).toEqual([[], 1]);
    const [first] = mailed(anna) as ById<number>[];
    strike(anna, setOut(FIRST + 1), 1);
    const more = anna.last('syncResult')!.items;
    // One letter brings what the whole way has brought.
    expect(mailed(anna)).toEqual([countsOf([first, more].flatMap(asGoods))]);
    expect(setOut(FIRST + 2).npcId).toBe(FIRST + 2);
    // Five minutes without a win end the fight as lost. It is the only `syncOver` anna hears, so
    // the wins before did not send one.
    ground.pass(5 * MINUTE);
    expect(anna.all('syncOver')).toEqual([{ ret: 1 }]);
  });

  test('a boss holds out until all have come and seen him; late comers win too, and a new leader can lead on', () => {
    const { ground, anna, ben, far } = players();
    anna.say('createTeam', { bossId: FIRST });
    for (const guest of [ben, far]) guest.say('joinTeam', anna.last('syncTeam'));
    anna.say('createCooperateMap', { id: FIRST });
    const map = { id: FIRST, mapType: kind.cooperate };
    const boss = enter(anna, map);
    const wins = (): number[] => [anna, ben, far].map((guest) => guest.all('syncResult').length);
    ground.pass(10_000);
    strike(anna, boss, 1);
    // Two of the team are still missing, and the blow does not even change his hit points.
    expect(anna.all('syncHp')).toEqual([]);
    enter(ben, map);
    ground.pass(16_000);
    strike(anna, boss, 1);
    // Far is still missing, 26 seconds after anna's entry. The boss can be hurt now but not slain;
    // six seconds later he falls.
    expect([wins(), anna.last('syncHp')!.hp > 0]).toEqual([[0, 0, 0], true]);
    ground.pass(6000);
    strike(anna, boss, 1);
    expect(wins()).toEqual([1, 1, 0]);
    enter(far, map);
    // Far comes after the win and gets result and letter all the same.
    expect([wins(), mailed(far).length]).toEqual([[1, 1, 1], 1]);
    anna.say('syncLeave');
    anna.say('leaveTeam');
    // When anna leaves, ben becomes the leader and hears the result again, now as the one who can
    // lead on. The reward is not given twice: he still has one letter.
    expect([wins(), mailed(ben).length]).toEqual([[1, 2, 1], 1]);
    ben.say('createCooperateMap', { id: FIRST + 1 });
    expect(far.last('noticeEnterMap')!.id).toBe(FIRST + 1);
  });

  test('after the last boss nobody has a team, also when another leaves first, and nobody joins it', () => {
    const { ground, anna, ben, far } = players();
    const late = ground.join(MASTER);
    const { id } = rowsOf('c_bossOther').findLast(({ type }) => type === kind.cooperate)!;
    // Records a win over the boss before the last, which opens the last one without playing
    // through the whole way.
    Object.assign(anna.player.user[dsConsts.UserEntity.exData], {
      [extra.CooperateCopyData]: { [id - 1]: [1, 0, ground.now] },
    });
    anna.say('createTeam', { bossId: id });
    const team = anna.last('syncTeam');
    for (const guest of [ben, far]) guest.say('joinTeam', team);
    anna.say('createCooperateMap', { id });
    const [boss] = [anna, ben, far].map((guest) => enter(guest, { id, mapType: kind.cooperate }));
    ground.pass(15_000);
    strike(anna, boss, 1);
    anna.say('syncLeave');
    anna.say('leaveTeam');
    late.say('joinTeam', team);
    expect(tip(late)).toBe(id_c_msgCode.teamDismiss);
    // The win ends the team for each of the three, whether they have left by themselves, like
    // anna, or are still in the room.
    expect([anna, ben, far].map((guest) => guest.last('syncTeam'))).toEqual([null, null, null]);
  });
});

test('a lesson of the guide is rewarded once', () => {
  const { anna } = players();
  const end = (bossType: number = kind.zhongLi) =>
    anna.ask('a_boss_endGuideBoss', { bossType }) as { items: unknown[]; bossNpcId: number; exp?: number };
  // The second time the lesson gives an empty list, and the letter of the first remains the only
  // one.
  expect([end().items.length > 0, end().items, mailed(anna).length]).toEqual([true, [], 1]);
  // The client shows the table's experience where the result has none.
  const shown = [1, 2].map(() => {
    const { exp, bossNpcId } = end(kind.quanMing);
    return exp ?? rowOf('c_bossOther', bossNpcId)!.expAward;
  });
  // `??` would let an experience of 0 through, so `undefined` means that neither the second result
  // nor the row of the boss it names has any.
  expect(shown).toEqual([rowOf('c_bossOther', 300_001)!.expAward, undefined]);
});

test('the drop records tell of the wins of neighbours, each once and the newest first', () => {
  const { ground, anna } = players();
  const { lootTime, userId, itemId } = dsConsts.CopyLootRecordEntity;
  // Copied, so that the records kept in `first` cannot change while time goes on.
  const records = () => [...(anna.ask('a_copy_getCopyLootRecordList') as ById<number>[])];
  ground.pass(6 * 60 * MINUTE);
  const first = records();
  expect(first.length).toBeGreaterThan(0);
  // Asking again at the same moment gives the same records: reading them adds none.
  expect(first).toEqual(records());
  expect(
    first.filter((one) => one[lootTime] >= ground.now || one[userId] === anna.id || !one[itemId]),
  ).toEqual([]);
  ground.pass(3 * 60 * MINUTE);
  const times = records().map((one) => one[lootTime]);
  expect(times.length).toBeGreaterThan(first.length);
  // `toSorted` returns a new array, so the received order is compared with a sorted copy and not
  // with itself.
  expect(times).toEqual(times.toSorted((a, b) => b - a));
});
