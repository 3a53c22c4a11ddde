/*
 * One started game serves every case: a missing name or password, a space in a name, or three
 * guests where two careers exist must each make `welcomeGuests` reject with a `StartError`.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { StartError } from '../services/StartError';
import { type RunningGame, startGame } from '../testing/startGame';
import { welcomeGuests } from './guests';

let game: RunningGame;
beforeAll(async () => {
  game = await startGame();
});
afterAll(() => game.stop());

test.each(['novice', 'novice:', ':secret', 'my novice:secret', 'one:secret,two:secret,three:secret'])(
  'the start tells how guests are written who are given as "%s"',
  async (guests) => {
    await expect(welcomeGuests(guests, game.services, game.services.clock.now())).rejects.toThrow(StartError);
  },
);
