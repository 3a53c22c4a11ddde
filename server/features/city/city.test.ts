/*
 * Takes guests through the city of one server and checks what they are told about each other, the
 * strollers, the chests and the goddess. `city` opens a ground with two visitors who have joined
 * but not entered; `enter` takes one in and gives back the server's reply. Messages pile up in
 * `heard`, so a test empties it where just the following ones count. Chests and lessons depend on
 * the clock, which stands at the start of the goddess's hour unless a test gives another time.
 */
import { expect, test } from 'vitest';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { ChestStatus } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { HOUR } from '../../../src/rules/time/serverDays';
import { hourOf } from '../../services/serverDay';
import { MASTER, NOVICE } from '../../players/guests';
import { type Guest, Playground } from '../../testing/Playground';

const user = dsConsts.UserEntity;
const SATURDAY = Date.UTC(2026, 11, 26);
const SUNDAY = Date.UTC(2026, 11, 27);
const GODDESS = 18;

/**
 * The lowest level that the city lets in: the last test has 23 turned away.
 */
const VISITOR = { ...NOVICE, level: 24 };

/**
 * The server rounds positions, so others are told an `x` of 600.
 */
const heroOf = ({ player }: Guest) => ({
  id: player.state.heroes[0][dsConsts.HeroEntity.id],
  x: 600.4,
  y: 2300,
  dir: 0,
});

function enter(guest: Guest) {
  guest.say('syncEnter', { mapType: 1000, posArr: [heroOf(guest)] });
  return guest.last('syncEnter')!;
}

function city(now = hourOf(SATURDAY, GODDESS)) {
  const ground = new Playground(now);
  return { ground, anna: ground.join(VISITOR), ben: ground.join(VISITOR) };
}

test('those who are in the city see each other come, walk and leave, however they leave', () => {
  const { anna, ben } = city();
  expect(enter(anna).userList).toEqual([]);
  anna.news();
  expect(enter(ben).userList).toMatchObject([{ id: anna.id, posArr: [{ ...heroOf(anna), x: 600 }] }]);
  expect(anna.last('syncEnter')!.userList).toMatchObject([{ id: ben.id }]);
  anna.news();
  // The message names anna, but the server must go by who sends it and tell of ben.
  ben.say('syncPos', { id: anna.id, posArr: [{ ...heroOf(ben), x: 900 }] });
  expect(anna.heard.splice(0)).toMatchObject([['syncPos', { id: ben.id, posArr: [{ x: 900 }] }]]);
  ben.leave();
  // Once he has left, his steps must reach nobody, so `syncLeave` stays the sole news.
  ben.say('syncPos', { posArr: [heroOf(ben)] });
  expect(anna.news()).toEqual(['syncLeave']);
});

test('those who arrive on one spot see each other beside themselves, whichever hero they walk with', () => {
  const { ground, anna, ben } = city();
  const cleo = ground.join(MASTER);
  // Cleo walks with her second hero, yet others must see the first of her team.
  const mage = cleo.player.state.heroes[1][dsConsts.HeroEntity.id];
  enter(anna);
  enter(ben);
  cleo.say('syncEnter', { mapType: 1000, posArr: [{ ...heroOf(cleo), id: mage }] });
  const seen = (viewer: Guest, other: Guest) =>
    viewer.all('syncPos').findLast(({ id }) => id === other.id)!.posArr[0];
  const away = ({ x, y }: { x: number; y: number }): number => Math.hypot(x - 600, y - 2300);
  for (const [viewer, other] of [
    [anna, ben],
    [ben, anna],
    [anna, cleo],
    [cleo, anna],
  ]) {
    expect(seen(viewer, other).id).toBe(heroOf(other).id);
    // Closer than 60 counts as the same spot. The shifts are 95 sideways, or 80 and 50 together,
    // which is about 94, so both bounds hold.
    expect(away(seen(viewer, other))).toBeGreaterThanOrEqual(60);
    expect(away(seen(viewer, other))).toBeLessThanOrEqual(100);
  }

  ben.say('syncPos', { posArr: [{ ...heroOf(ben), y: 1000 }] });
  ground.pass(2000);
  ben.say('syncPos', { posArr: [heroOf(ben)] });
  // A step is told as it is. Ben is shown aside once a second has gone by without another step,
  // hence the time passed next.
  expect(away(seen(anna, ben))).toBe(0);
  ground.pass(2000);
  expect(away(seen(anna, ben))).toBeGreaterThanOrEqual(60);
});

test('others see the name of a guild as soon as a visitor has founded it', () => {
  const { ground, anna } = city();
  const founder = ground.join(MASTER);
  enter(anna);
  enter(founder);
  founder.ask('a_guild_establishGuild', { name: '星火' });
  // No time passes before this check, so `follow` has to notice the new guild, not a timer.
  expect(anna.last('syncPlayerProfile')).toMatchObject({ id: founder.id, guildName: '星火' });
});

test('strollers are people of the server who are not there', () => {
  const { anna } = city();
  enter(anna);
  anna.say('fakeUser');
  // The reply is keyed by field numbers: `v[1]` is the list, and `stroller[1]` the user's data
  // with his id under 1.
  const ids = anna.last('fakeUser')!.v[1]!.map((stroller) => (stroller[1] as { 1: number })[1]);
  expect([ids.length, new Set(ids).size, ids.includes(anna.id)]).toEqual([12, 12, false]);
});

// The opening time itself counts as her presence, so a millisecond decides between no chests and
// six.
test.each([
  ['before the goddess comes', hourOf(SATURDAY, GODDESS) - 1, 0],
  ['while she is there', hourOf(SATURDAY, GODDESS), 6],
  ['on Sundays', hourOf(SUNDAY, GODDESS), 0],
])('chests %s', (_name, time, count) => {
  expect(enter(city(time).anna).chestList).toHaveLength(count);
});

test('a chest belongs to whoever opens it in peace, nine times a day', () => {
  const { ground, anna, ben } = city();
  const [first] = enter(anna).chestList!;
  const chestId = first.id;
  enter(ben);
  const gold = (): number => anna.player.count(item.gold);
  const poor = gold();

  ben.say('pickChest', { chestId });
  expect(anna.last('syncPos')).toMatchObject({ id: ben.id, posArr: [{ x: first.x, y: first.y }] });
  anna.news();
  anna.say('pickChest', { chestId });
  expect(anna.heard).toMatchObject([['syncChestProfile', { ownerId: ben.id }]]);
  ben.leave();
  ground.pass(2000);
  anna.say('pickChest', { chestId });
  // Letting go ends the attempt: after the two seconds that opening takes there is still no gold.
  anna.say('unpickChest', { chestId });
  ground.pass(2000);
  expect(gold()).toBe(poor);

  // Twelve tries show the limit of nine. They take 24 seconds, less than the minute between two
  // rounds of the chest timer, so entering anew has to bring chests in place of the opened ones.
  for (let picked = 0; picked < 12; picked++) {
    const chest = enter(anna).chestList!.find(({ status }) => status === ChestStatus.free)!;
    anna.say('pickChest', { chestId: chest.id });
    ground.pass(2000);
  }
  expect(anna.last('syncSelf')).toEqual({ pickedNum: 9, pickMax: 9 });
  expect(gold()).toBeGreaterThan(poor);
});

test('the city lets in whoever has come far enough; the goddess teaches from her own opening on', () => {
  const { ground, anna, ben } = city();
  anna.player.user[user.lvl] = 23;
  ben.player.user[user.lvl] = 40;
  // The goddess's opening lies between ben and cara: at 40 he learns nothing, at 41 she does.
  const cara = ground.join({ ...NOVICE, level: 41 });
  for (const guest of [anna, ben, cara]) guest.say('syncEnter', { mapType: 1000, posArr: [heroOf(guest)] });
  expect([anna.last('syncTips'), anna.last('syncEnter')]).toEqual([{ code: code.notOpen }, undefined]);
  // A second less than her hour gives 59 full minutes and as many lessons, which take cara from 41
  // to 52.
  ground.pass(HOUR - 1000);
  const levels = [anna, ben, cara].map(({ player }) => player.user[user.lvl]);
  expect(levels).toEqual([23, 40, 52]);
});
