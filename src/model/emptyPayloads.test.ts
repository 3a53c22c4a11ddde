/*
 * Feeds a started game a null answer for each command its models have a handler for, and for each
 * battle sub-command, and expects that none throws. The commands are gathered from the features of
 * the models themselves, so a new handler is covered without a change here.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { PlayedGame } from '../../tools/fights/PlayedGame';
import { Game } from '../core/app/Game';
import { presenters } from '../core/app/presenters';
import type { Feature } from '../core/model/Feature';
import { cmdID as battleCmd } from '../defs/models/battleEntity';
import type { ModelName } from '../defs/models/tables';
import { models } from './models';

let game: PlayedGame;

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  // Handlers may present something to the player; here that does nothing.
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('mo');
});

afterAll(() => game.close());

/** The commands under which a model hears the server. */
function heardBy(name: ModelName): string[] {
  const { features = {} } = Game.getEntity(name) as { features?: Record<string, Feature<ModelName>> };
  return Object.values(features).flatMap(({ answers = {} }) => Object.keys(answers));
}

test('no handler throws when the server sends null', () => {
  const commands = (Object.keys(models) as ModelName[]).flatMap(heardBy);
  const frames = [
    ...commands.map((cmd) => ({ cmd })),
    ...Object.keys(battleCmd).map((bcmd) => ({ cmd: battleCmd.battle, bcmd })),
  ];
  // Failures are collected instead of ending the loop, so one run names every frame that throws.
  const thrown = frames.flatMap((frame) => {
    try {
      Game.instance.client.onMessage(JSON.stringify({ ...frame, res: { v: null } }));
      return [];
    } catch (error) {
      return [`${JSON.stringify(frame)}: ${String(error)}`];
    }
  });
  // Without this, an empty list of commands would go unnoticed and the test would still pass.
  expect(commands).toContain('cmd_equip_update');
  expect(thrown).toEqual([]);
});
