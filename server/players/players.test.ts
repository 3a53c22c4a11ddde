/*
 * Checks what a player's changes lead to: the pushes from `settle`, the save it writes, the
 * strength and levels it reckons, and what `readPlayer` makes of older saves. Each test takes its
 * own player from `newcomer`, changes the state directly or through `pay` and `give`, and then
 * settles or reads it back. Settling uses up the news, so the order of calls matters.
 */
import { expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../content/data';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { Random } from '../../src/platform/clock/random';
import { features } from '../features';
import { Saves } from '../saves/Saves';
import { Player } from './Player';
import { Players } from './Players';
import { readPlayer } from './savedPlayer';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

/**
 * The seeded random and the time 0 keep runs alike. The first `settle` clears the news of the
 * creation, so a test hears only of what it did itself.
 */
function newcomer(): Player {
  const player = new Players(new Random(1), features, new Saves()).create(1001, 1, 0);
  player.settle();
  return player;
}

/**
 * Settles as a side effect, so a second call without changes in between returns an empty list.
 */
const told = (player: Player): [string, unknown][] =>
  player.settle().map(({ command, value }) => [command, value]);

test('clients hear what was spent, gained and changed, each through its own push', () => {
  const player = newcomer();
  // This is the whole starting stack, so the item leaves the bag and must be told as a loss of 20.
  player.pay([[item.intensify, 20]]);
  player.give([
    [item.gold, 50],
    [item.starStone, 2],
    [212001, 1],
  ]);
  const { [user.equipBag]: pieces } = player.user;
  // Place 4 of a piece is its lock. Piece 1 is the starting sword, and the one just given has
  // become number 2.
  pieces[1][4] = true;
  player.user[user.jxExp] = 5;
  // The order of the pushes is part of the check. Gold is no bag item, so it shows only in the
  // user update, as 1000 + 50 = 1050.
  expect(told(player)).toEqual([
    ['cmd_bag_itemChange', { 2: { [item.intensify]: 20 } }],
    ['cmd_bag_itemChange', { 1: { [item.starStone]: 2 } }],
    ['cmd_equip_updateOne', { 1: 1, 2: pieces[1] }],
    ['cmd_equip_update', { 1: { 2: pieces[2] } }],
    ['cmd_armyGrade_update', { [user.jxExp]: 5 }],
    ['cmd_user_update', { [user.gold]: 1050, [user.jxExp]: 5 }],
  ]);
  expect(told(player)).toEqual([]);
});

test('pieces of earlier saves are scored anew and have the lock of their kind, unless the player has locked them', () => {
  const { state } = newcomer();
  const saved = structuredClone(state);
  const piece = saved.user[user.equipBag][1];
  // Piece 2 has a wrong score of 1 and a lock of 0, piece 3 a lock of 1, and piece 4 an explicit
  // false. Reading must turn 0 into undefined, so that the kind decides, and 1 into true, but keep
  // false.
  Object.assign(saved.user[user.equipBag], {
    2: [...piece.slice(0, 2), 1, piece[3], 0],
    3: [...piece.slice(0, 4), 1],
    4: [...piece.slice(0, 4), false],
  });
  const pieces = Object.values(readPlayer(saved, String(state.user[user.id]))!.user[user.equipBag]);
  expect(pieces.map((one) => one[4])).toEqual([undefined, undefined, true, false]);
  expect(pieces.map((one) => one[2])).toEqual(pieces.map(() => piece[2]));
});

test("a save of an earlier version is written with the keepsakes that its heroes' strength needs", () => {
  const { state, rules } = newcomer();
  state.more = {};
  let saved = '';
  // The `save` given here catches the written text. It must equal the state after settling, so
  // keepsakes made on the way have to be in it.
  const player = new Player(state, { ...rules, save: (_id, content) => (saved = content) });
  player.settle();
  expect(Object.keys(state.more)).toContain('cafe');
  expect(JSON.parse(saved)).toEqual(state);
});

test('a worn piece makes its hero stronger', () => {
  const player = newcomer();
  const combat = player.user[user.combat];
  const [first] = player.state.heroes;
  // Puts piece number 1 into slot 0. The bag of pieces stays as it is, so only the hero and the
  // player's combat are told.
  first[hero.equipData][0] = 1;
  expect(told(player)).toEqual([
    ['cmd_heroManager_update', [first]],
    ['cmd_user_update', { [user.combat]: first[hero.combat] }],
  ]);
  expect(first[hero.combat]).toBeGreaterThan(combat);
});

test('experience raises the level, and the magic level beyond the last one', () => {
  const need = (level: number): number => rowOf('c_lvl', level)!.reqExp!;
  // Each row has the starting level, the experience given, and then the expected level, magic
  // level and remainder. One point short changes nothing, while 3 points beyond two levels remain
  // as 3. At level 200 the first cost leads to magic level 1 and the second to 2.
  for (const [from, exp, ...to] of [
    [1, need(1) - 1, 1, 0, need(1) - 1],
    [1, need(1) + need(2) + 3, 3, 0, 3],
    [200, need(200) + rowOf('t_magicLvl', 1)!.reqExp!, 200, 2, 0],
  ]) {
    const player = newcomer();
    player.user[user.lvl] = from;
    player.give([[item.exp, exp]]);
    expect([player.user[user.lvl], player.user[user.magicLvl], player.user[user.expc]]).toEqual(to);
  }
});

test('the last magic level has no next one, and a save that went beyond it comes back', () => {
  const top = rowsOf('t_magicLvl').at(-1)!.id;
  const player = newcomer();
  Object.assign(player.user, { [user.lvl]: 200, [user.magicLvl]: top });
  // With no further cost to pay, `gainExp` stops and the whole amount stays as experience.
  player.give([[item.exp, 1e15]]);
  expect([player.user[user.magicLvl], player.user[user.expc]]).toEqual([top, 1e15]);
  // One step beyond the last row stands for a save that went too far, and reading must bring it
  // back to the top.
  player.user[user.magicLvl]++;
  expect(readPlayer(player.state, String(player.id))!.user[user.magicLvl]).toBe(top);
});
