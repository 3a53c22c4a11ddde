/*
 * Plays fights through the clients of a `Playground`: players enter a room and say messages, and
 * the tests compare what each client heard. `fight` is the shared start, with two players at one
 * boss. `last` and `all` look back over what was heard, while `news` gives the names of the
 * messages and empties that memory, so some tests call it just before the part they watch.
 */
import { expect, test } from 'vitest';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { RoleType } from '../../src/defs/enums/world';
import { id_c_msgCode } from '../../src/defs/tables/rowIds';
import { MASTER } from '../players/guests';
import { blow, defeat, enter, heroesOf, monster, strike } from '../testing/fighting';
import { Playground } from '../testing/Playground';
import { roomOf } from './rooms';

const NOON = Date.UTC(2027, 0, 4, 4);
const SECRET = { id: 250_001 };
const FIELD = { id: 220_012 };

function fight(data = SECRET) {
  const ground = new Playground(NOON);
  const [anna, ben] = [ground.join(MASTER), ground.join(MASTER)];
  // The order counts: Anna comes first and so is the master, who may speak for the boss.
  const boss = enter(anna, data);
  enter(ben, data);
  return { ground, anna, ben, boss };
}

test('two players take hit points from one boss, and a latecomer sees the fight as it stands', () => {
  const { ground, anna, ben, boss } = fight();
  // `enter` tells the room of Ben before it adds him, so Anna's last `syncEnter` names him alone.
  expect(anna.last('syncEnter')).toMatchObject({ userList: [{ id: ben.id }] });
  expect(ben.last('syncMasterUser')).toEqual({ id: anna.id });
  strike(ben, boss, 0.1);
  strike(anna, boss, 0.1);
  // Each blow is rounded up by itself: of 1005 hit points two blows of a tenth take 101 each and
  // leave 803, not 804.
  const hp = boss.maxHp - 2 * Math.ceil(boss.maxHp * 0.1);
  expect([anna.last('syncHp'), ben.last('syncHp')]).toEqual([
    { id: boss.id, hp },
    { id: boss.id, hp },
  ]);
  const [hero] = heroesOf(ben);
  // Anna may report the boss's blow as she is the master. A negative hurt heals: the hero loses
  // 500 and gets 200 back.
  anna.say('syncHurt', [blow(monster(boss), hero, 500), blow(heroesOf(anna)[0], hero, -200)]);

  const cleo = ground.join(MASTER);
  // Ben struck first and still owns the boss, as Anna has done no more damage than he.
  expect(enter(cleo, SECRET)).toMatchObject({ hp, ownerId: ben.id });
  const [wounded, healed] = ben.all('syncHp').slice(-2);
  // Cleo gets one message with the hero's present hit points, not the blow and the cure one by
  // one.
  expect([healed.hp - wounded.hp, cleo.all('syncHp')]).toEqual([200, [healed]]);
});

test('what is not the sender’s to report, or no number, changes nothing', () => {
  const { ground, anna, ben, boss } = fight();
  const outsider = ground.join(MASTER);
  const [annas] = heroesOf(anna);
  const [bens] = heroesOf(ben);
  anna.news();
  // The outsider has entered no room, so `roomOf` finds none and his blow is dropped.
  outsider.say('syncHurt', [blow(heroesOf(outsider)[0], monster(boss), 5)]);
  outsider.say('syncLeave');
  outsider.say('leaveTeam');
  // Ben tries Anna's hero, her hero under his own id, the boss without being master, and his own
  // hero against itself. Then come hurts that are no finite numbers, and entries that are no
  // blows.
  ben.say('syncHurt', [
    blow(annas, monster(boss), 5),
    blow({ ...bens, heroId: annas.heroId }, monster(boss), 5),
    blow(monster(boss), annas, 5),
    blow(bens, bens, 5),
    ...[null, '5', NaN, Infinity].map((hurt) => blow(bens, monster(boss), hurt as number)),
    null,
    { attack: 1, hurt: 1 },
  ]);
  // `on_syncPos` goes by the ids in `posArr` alone. Neither here nor in the next message is one a
  // hero of Ben's, so `move` gets an empty list and tells nobody.
  ben.say('syncPos', { id: boss.id, type: RoleType.monster, posArr: [{ id: boss.id, x: 1, y: 1 }] });
  ben.say('syncPos', { id: anna.id, type: RoleType.player, posArr: [{ id: annas.heroId, x: 1, y: 1 }] });
  ben.say('syncTarget', {
    id: ben.id,
    type: RoleType.player,
    senderId: boss.id,
    senderType: RoleType.monster,
  });
  ben.say('syncTarget', { id: 0, type: 0, senderId: anna.id, senderType: RoleType.player });
  expect([anna.news(), outsider.news()]).toEqual([[], []]);
});

test('the boss goes from hero to hero of his target, and the master is named anew when he leaves', () => {
  const { anna, ben, boss } = fight();
  const [first, second] = heroesOf(ben);
  // Hero 0 names none, so the room chooses, and the boss turns to Ben's first hero.
  anna.say('syncTarget', {
    id: ben.id,
    type: RoleType.player,
    heroId: 0,
    senderId: boss.id,
    senderType: RoleType.monster,
  });
  expect(ben.last('syncTarget')).toEqual({ id: boss.id, type: RoleType.monster, target: first });
  // The blow fells the first hero, and the boss must go on to the second without another
  // `syncTarget` from Anna.
  anna.say('syncHurt', [blow(monster(boss), first, 1e12)]);
  expect(ben.last('syncTarget')?.target).toEqual(second);
  anna.leave();
  expect([ben.last('syncLeave'), ben.last('syncMasterUser')]).toEqual([[anna.id], { id: ben.id }]);
});

test('a fallen team loses the boss to its victor, and comes back after the wait or for diamonds', () => {
  const { ground, anna, ben, boss } = fight();
  const diamonds = anna.player.count(item.diamond);
  // Makes Anna the owner, so that her defeat has something to hand over to Ben.
  strike(anna, boss, 0.1);
  defeat(ben, anna);
  expect(anna.last('syncBossOwner')).toEqual({ ownerId: ben.id });
  expect([anna.all('syncPlayerDie').length, ben.all('syncEvent').length]).toEqual([1, 1]);
  // Anna is down, so even a blow for all hit points must not count: no `syncResult` may follow.
  strike(anna, boss, 1);
  anna.say('syncRevive', { type: 0 });
  // The wait is 12 seconds: after 11,900 ms nobody is back, and 100 ms later Anna is.
  ground.pass(11_900);
  expect([ben.all('syncRevive'), ben.all('syncResult')]).toEqual([[], []]);
  ground.pass(100);
  expect(ben.all('syncRevive')).toMatchObject([{ id: anna.id }]);

  defeat(ben, anna);
  anna.say('syncRevive', { type: 1 });
  // She is alive again by now, so the second request costs nothing: 100 diamonds are gone, not
  // 200. Ben's two `syncRevive` are the one after the wait and the one paid for.
  anna.say('syncRevive', { type: 1 });
  expect([ben.all('syncRevive').length, diamonds - anna.player.count(item.diamond)]).toEqual([2, 100]);

  ground.game.actFor(anna.player, ({ player }) => player.pay([[item.diamond, player.count(item.diamond)]]));
  defeat(ben, anna);
  anna.news();
  anna.say('syncRevive', { type: 1 });
  // Without diamonds she gets the tip and is told once more that she is down.
  expect(anna.news()).toEqual(['syncTips', 'syncPlayerDie']);
});

test.each([
  ['no such boss', { id: 1 }, 'noBossInfo'],
  ['no id', {}, 'paramsError'],
  ['a boss above his level', SECRET, 'noLvlchallengeBoss'],
  ['a map of no team', { id: 1, mapType: 19 }, 'teamDismiss'],
] as const)('an entry is refused with a tip and the way back: %s', (_name, data, reason) => {
  // Joining without `MASTER` gives a player whose level is too low for the boss of `SECRET`.
  const guest = new Playground(NOON).join();
  guest.say('syncEnter', data);
  // `isRefused` sends the tip, and only then does `syncEnter` send the way back. Nothing else may
  // be heard.
  expect(guest.heard).toEqual([
    ['syncTips', { code: id_c_msgCode[reason] }],
    ['enterMapRet', {}],
  ]);
});

test('neighbours come by and fight, and strike back when they are attacked', () => {
  const ground = new Playground(NOON);
  const anna = ground.join(MASTER);
  const boss = enter(anna, SECRET);
  ground.pass(15_000);
  expect(anna.last('syncHp')).toBeUndefined();
  strike(anna, boss, 0.01);
  ground.pass(1000);
  // The first `syncEnter` is the answer to Anna's own entry. Each later one announces a single
  // newcomer, so one in `others` means two neighbours in all.
  const [first, ...others] = anna
    .all('syncEnter')
    .slice(1)
    .map(({ userList }) => userList![0]);
  expect(others).toHaveLength(1);
  expect(anna.last('syncHp')!.hp).toBeLessThan(boss.maxHp);
  expect(anna.last('syncMasterUser')).toEqual({ id: anna.id });
  anna.say('syncTarget', {
    id: first.id,
    type: RoleType.player,
    senderId: anna.id,
    senderType: RoleType.player,
  });
  const isHit = (): boolean => anna.all('syncHp').some(({ id }) => id === anna.id);
  anna.say('syncPos', { posArr: heroesOf(anna).map(({ heroId }) => ({ id: heroId, x: 100, y: 3000 })) });
  ground.pass(2000);
  expect(isHit()).toBe(false);
  // Aiming at the neighbour did not provoke him in two seconds; one point of damage does.
  anna.say('syncHurt', [blow(heroesOf(anna)[0], { ...first, heroId: first.mhId }, 1)]);
  ground.pass(2000);
  expect(isHit()).toBe(true);
});

test('who hits something stands near it for the others, though his client has not told of his way', () => {
  const { anna, ben, boss } = fight();
  const [first, second] = heroesOf(anna);
  const away = { x: 3000, y: boss.y };
  anna.say('syncPos', {
    posArr: [
      { id: first.heroId, ...away },
      { id: second.heroId, ...away },
    ],
  });
  ben.news();
  anna.say('syncHurt', [blow(first, monster(boss), 1), blow(first, monster(boss), 1)]);
  // Ben hears of a place 300 pixels from the boss on the line to where Anna's hero was last seen.
  // With the boss at x 675 the way is 2325, more than 300 + 180, and x becomes 675 + 2325 * 300 /
  // 2325 = 975. The second blow finds the hero within reach and adds no message, and the second
  // hero struck nothing, so he stays where he was.
  expect(ben.all('syncPos')).toEqual([
    {
      id: anna.id,
      type: RoleType.player,
      posArr: [{ id: first.heroId, x: boss.x + 300, y: boss.y, dir: 0 }],
    },
  ]);
});

test('twenty entries and exits leave nobody and no timer behind, and the boss recovers', () => {
  const { ground, anna, ben, boss } = fight(FIELD);
  const room = roomOf(ground.game, anna.player)!;
  anna.say('syncLeave');
  ben.leave();
  // Counted while nobody is in the room, so whatever the rounds leave running shows as a
  // difference.
  const timers = ground.game.schedule.size;
  for (let round = 0; round < 20; round++) {
    const found = enter(anna, FIELD);
    // Each round takes 85 percent of the hit points, yet the next entry must find the boss whole
    // and without an owner.
    expect(found).toMatchObject({ hp: boss.maxHp, ownerId: 0 });
    strike(anna, found, 0.85);
    ground.pass(5000);
    anna.say('syncLeave');
  }
  expect([room.members.size, ground.game.schedule.size, roomOf(ground.game, anna.player)]).toEqual([
    0,
    timers,
    undefined,
  ]);
});
