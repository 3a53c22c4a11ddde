/*
 * Checks that an action takes effect as a whole or not at all, for players, shared records,
 * messages and delayed steps alike. Each test builds a playground whose time moves only when told,
 * runs functions through `game.act`, and compares what players own and hear. The first test passes
 * one folder through three playgrounds, each closed before the next opens, to see what was really
 * stored.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { cmdID } from '../../src/defs/models/userEntity';
import { shared } from '../features/shared';
import { openSaves } from '../saves/openSaves';
import { Playground } from '../testing/Playground';
import type { Action } from './Action';
import { Refusal, refuse } from './refuse';

const NOW = Date.UTC(2027, 0, 4);
/**
 * A pot starts with 100 gold when it is first changed. Nothing is stored for it before that.
 */
const pots = shared('pot', () => ({ gold: 100 }));

test('an action changes present and absent players and shared records together, or none of them', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'action-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const before = new Playground(NOW, [], await openSaves(folder));
  const absentId = before.join().id;
  // Closing and opening again makes this player absent: he is known from the saves but has not
  // joined.
  await before.close();

  const ground = new Playground(NOW, [], await openSaves(folder));
  const { game } = ground;
  const absent = game.world.players.get(absentId)!;
  const present = ground.join(undefined, 2);
  const gold = absent.count(item.gold);
  const share = (action: Action): void => {
    for (const player of [absent, present.player]) action.callOf(player).player.give([[item.gold, 5]]);
    pots.change(action, 7).gold -= 10;
    action.tellEach([absent.id, present.id], cmdID.update, 'shared out');
    // Due a second later, so it shows whether delayed steps share the fate of their action.
    action.after(1000, (next) => pots.change(next, 7, () => refuse('paramsError')).gold--);
  };

  // The refusal comes after `share` has done all its work, so everything has to be taken back.
  expect(() => game.act((action) => [share(action), refuse('noGolds')])).toThrow(Refusal);
  // Lets the delayed step come due, to show that the refusal has dropped it too.
  ground.pass(1000);
  expect([absent.count(item.gold), present.player.count(item.gold)]).toEqual([gold, gold]);
  expect([pots.all(game), present.heard]).toEqual([[], []]);

  game.act(share);
  expect(present.heard.map(([, value]) => value)).toMatchObject([{}, 'shared out']);
  // The delayed step must run even though nobody is there any more.
  present.leave();
  ground.pass(1000);
  await ground.close();

  const again = new Playground(NOW, [], await openSaves(folder));
  const restarted = again.game;
  expect(restarted.world.players.get(absentId)!.count(item.gold)).toBe(gold + 5);
  // 100 - 10 from the action - 1 from the delayed step = 89.
  expect(pots.find(restarted, 7)).toEqual({ gold: 89 });
  await again.close();
});

test('what follows for others is done for each of them alone, and not at all after a refusal', () => {
  const { game, ...ground } = new Playground(NOW, []);
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const players = [1001, 1002, 1003].map((id) => game.world.players.create(id, 1, ground.now));
  const before = players[0].count(item.gold);
  const giveAll = (action: Action): void =>
    action.afterwards(players, ({ player }) => {
      player.give([[item.gold, 5]]);
      // Thrown after the gold was given, so his 5 must be taken back while the others keep theirs.
      if (player === players[1]) throw new Error('odd');
    });
  // Had the refused action done anything for the others, the differences below would be 10 and not
  // 5.
  expect(() => game.act((action) => [giveAll(action), refuse('noGolds')])).toThrow(Refusal);
  game.act(giveAll);
  expect(players.map((player) => player.count(item.gold) - before)).toEqual([5, 0, 5]);
  expect(errors.mock.calls).toEqual([[expect.stringContaining(String(players[1].id)), new Error('odd')]]);
  errors.mockRestore();
});

test('a push to many is turned into text once', () => {
  const ground = new Playground(NOW, []);
  const guests = [ground.join(), ground.join(), ground.join()];
  // Turning a value into JSON calls its `toJSON`, so the calls tell how often that was done for
  // the three guests.
  const toJSON = vi.fn(() => 1);
  ground.game.tell(() => true, { command: cmdID.update, value: { toJSON } });
  expect(guests.map(({ heard }) => heard.length)).toEqual([1, 1, 1]);
  expect(toJSON).toHaveBeenCalledOnce();
});
