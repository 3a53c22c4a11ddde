/*
 * Plays whole duels in a started game and checks how they end, how long they take and whether they
 * can be repeated. Careers are set on the server side first, then spar starts the duel from the
 * city and returns once the rivals stand on the map, and ends or course lets game time run to the
 * result. All tests share one game, so each sets up the careers it needs.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { type Career, live } from '../../../server/players/careers';
import { MASTER, NOVICE } from '../../../server/players/guests';
import { isNeighbour, neighbours } from '../../../server/players/neighbours';
import { PlayedGame } from '../../../tools/fights/PlayedGame';
import { presenters } from '../../core/app/presenters';
import { BattleState, BattleType, PvpBattleType } from '../../defs/enums/battle';
import { EType } from '../../defs/enums/world';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import type { Battle } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { roleOf } from '../world/fight/componentsOf';
import { World } from '../world/World';

const user = dsConsts.UserEntity;
const MINUTE = 60_000;
const FRAME = 16;
const MAGE = 2;
const TEAM: Career = { ...NOVICE, level: 60, heroes: 4, strength: 50, quality: 3 };
const NEWCOMER: Career = { ...NOVICE, level: 24, heroes: 2, strength: 5, quality: 1 };
const BEST: Career = { ...MASTER, magicLevel: 80 };

let game: PlayedGame;

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('mo');
});

afterAll(() => game.close());

const heroes = () => World.instance.findEntitiesByType(EType.hero);

/** Gives the player and a neighbour the same career, and tells the neighbour's id. */
function twin(career: Career): number {
  // Both players are given the career inside actFor, each under his own name, so the two teams
  // differ in owner but not in strength.
  const { players, game: rules } = game.services;
  const player = players.get(game.mine(user.id))!;
  const other = neighbours(players, player.user[user.serverId], 0).find(isNeighbour)!;
  for (const one of [player, other]) rules.actFor(one, () => live(one, career));
  return other.id;
}

/**
 * Starting from the city gives each fight the same beginning, whatever the test before has left
 * behind. The seed is set once the battle is fighting but before the rivals appear, so their
 * scattered places are drawn from it too.
 */
async function spar(enemyId: number, seed = 7): Promise<Battle> {
  BattleMgr.enterCity();
  await game.pass(12_000);
  const { qiecuo } = PvpBattleType;
  const battle = BattleMgr.startBattle(BattleType.pvp, qiecuo, { enemyId, fightType: qiecuo })!;
  // Now the city is empty, and the heroes wait for their new map.
  await game.passUntil(() => battle.state === BattleState.fighting, MINUTE);
  random.seed(seed);
  const { length: own } = game.services.players.get(game.mine(user.id))!.state.heroes;
  // The map holds only the player's own heroes at first, so a count above that number means that
  // rivals have arrived. With four heroes of his own, the fifth ends the wait.
  await game.passUntil(() => heroes().length > own, MINUTE);
  return battle;
}

const ends = (battle: Battle): Promise<boolean> =>
  game.passUntil(() => battle.state === BattleState.end, 10 * MINUTE);

test('a newcomer beats those whom the ladder offers him first, and soon', async () => {
  const { players, game: rules } = game.services;
  const player = players.get(game.mine(user.id))!;
  rules.actFor(player, () => live(player, NEWCOMER));
  // Sorted by rising combat, so index 4 is the fifth weakest: 0 and 1 stay below, 2 to 4 are on
  // offer, and the test takes the strongest of these three.
  const weakest = neighbours(players, player.user[user.serverId], 0)
    .filter(isNeighbour)
    .sort((a, b) => a.user[user.combat] - b.user[user.combat]);
  // Two stay below him, and the next three are on offer.
  const battle = await spar(weakest[4].id);
  const begun = clock.now;
  expect(await ends(battle)).toBe(true);
  expect([battle.result.isWin, clock.now - begun < MINUTE / 2]).toEqual([true, true]);
});

test.each([
  ['young', TEAM],
  ['fully grown', BEST],
])('two %s healers who are left alone do not fight for ever', async (_age, career) => {
  const battle = await spar(twin(career));
  // heroes() finds both teams, so this strips each side down to its mages.
  for (const hero of heroes()) if (roleOf(hero)!.heroInfo!.job !== MAGE) World.instance.removeEntity(hero);
  expect(await ends(battle)).toBe(true);
});

test('the same seed gives the same fight, whatever has gone before', async () => {
  const enemyId = twin(TEAM);
  async function course(idle: number, seed: number): Promise<string[]> {
    // Moves the clock by 0, 48 or 176 ms before the fight, so a course that hung on the absolute
    // time would come out differently.
    clock.advance(idle, FRAME);
    const battle = await spar(enemyId, seed);
    const moments: string[] = [];
    await game.passUntil(() => {
      moments.push(
        heroes()
          .map((hero) => `${hero.transform!.x},${hero.transform!.y}:${roleOf(hero)!.hp}`)
          .join(' '),
      );
      return battle.state === BattleState.end;
    }, 5 * MINUTE);
    return moments;
  }
  const first = await course(0, 7);
  // Entries hold position and health of each hero at every check, so two courses are equal only if
  // they match step by step and have the same length.
  for (const idle of [0, 3 * FRAME, 11 * FRAME]) expect(await course(idle, 7)).toEqual(first);
  expect(await course(0, 8)).not.toEqual(first);
});
