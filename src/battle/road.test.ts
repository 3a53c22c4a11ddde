/*
 * Plays the ordinary road of a player from the first waves through bosses, then disturbs it with
 * unanswered, refused and cut commands. Every check comes down to the same signs: foes on the map,
 * gold that grows, and BattleMgr naming the kind of battle. The tests share one game and run in
 * order, so level, stage and winning streak carry over from one to the next.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { PlayedGame } from '../../tools/fights/PlayedGame';
import { Game } from '../core/app/Game';
import { presenters } from '../core/app/presenters';
import type { Entity } from '../core/ecs/Entity';
import { BattleType, PveBattleType } from '../defs/enums/battle';
import { CpType, EGroup } from '../defs/enums/world';
import { dsConsts } from '../defs/protocol/dsConsts';
import { faults } from '../platform/clock/guard';
import { BattleMgr } from './BattleMgr';
import { MapView } from './MapView';
import { World } from './world/World';

const user = dsConsts.UserEntity;
const MINUTE = 60_000;
/** Panels cover this much above and below. */
const HEADER = 120;

let game: PlayedGame;
/**
 * Set before the game starts and shared by the tests that check it, and no test here resets it.
 */
const report = vi.spyOn(faults, 'report');

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('mo');
});

afterAll(() => game.close());

const foes = (): number => World.instance.findEntitiesByGroup(EGroup.enemy).length;
const gold = (): number => game.mine<number>(user.gold);
const fightBoss = () => BattleMgr.startBattle(BattleType.pve, PveBattleType.normal);

test('the heroes win waves, grow with them, and beat the boss of the first stage', async () => {
  const poor = gold();
  // One minute must bring gold and a level but leave the stage at 1, since the stage moves on only
  // with the boss below.
  await game.pass(MINUTE);
  expect([gold() > poor, game.mine<number>(user.lvl) > 1, BattleMgr.curNormalCopy]).toEqual([true, true, 1]);

  fightBoss();
  expect(BattleMgr.isNormalCopy).toBe(true);
  expect(await game.passUntil(() => BattleMgr.isNormalBattle, 2 * MINUTE)).toBe(true);
  expect([BattleMgr.curNormalCopy, BattleMgr.copyEntity.normalCopy!.getCopyStartNum(100_001) > 0]).toEqual([
    2,
    true,
  ]);
  expect(await game.passUntil(() => foes() > 0, MINUTE)).toBe(true);
  expect(report).not.toHaveBeenCalled();
});

test('foes are in view nearly all the time', async () => {
  await game.passUntil(() => foes() > 0, MINUTE);
  // Adds the offset of the view to the place on the map: x 500 with viewPortX -300 lies at 200 on
  // the screen. With a height of 1000, y must lie between 120 and 880, as foes behind the panels
  // do not count.
  const isSeen = ({ transform }: Entity): boolean => {
    const { viewPortX, viewPortY, viewPortWidth, viewPortHeight } = MapView.instance!;
    const [x, y] = [transform!.x + viewPortX, transform!.y + viewPortY];
    return x > 0 && x < viewPortWidth && y > HEADER && y < viewPortHeight - HEADER;
  };
  let [frames, seen] = [0, 0];
  // The callback never returns true, so the wait runs its full minute and serves as a sampler. One
  // visible foe is enough for a frame to count as seen.
  await game.passUntil(() => {
    frames++;
    seen += Number(World.instance.findEntitiesByGroup(EGroup.enemy).some(isSeen));
    return false;
  }, MINUTE);
  expect(seen / frames).toBeGreaterThan(0.8);
});

test('a hero who is still alone fights on for as long as the player watches', async () => {
  // Each minute is compared with its own beginning, so a rich minute cannot hide one in which the
  // fight stood still.
  for (let minute = 0; minute < 12; minute++) {
    const before = gold();
    await game.pass(MINUTE);
    expect(gold(), `minute ${minute}`).toBeGreaterThan(before);
  }
  expect(game.mine<number>(user.lvl)).toBeGreaterThan(10);
});

test.each([
  ['silence', 'silence', 1],
  ['refusals', { refuse: 'systemError' }, 3],
  ['a cut connection', 'cut', 1],
] as const)('%s instead of a wave does not end the game', async (_name, mishap, times) => {
  game.services.mishaps.plan('cmd_fight_getAndInitNextLoot', mishap, times);
  BattleMgr.backToNormalBattle();
  // The map has to be empty first. Otherwise foes of the earlier wave would meet the next
  // condition although no new wave had come.
  expect(await game.passUntil(() => foes() === 0, MINUTE)).toBe(true);
  const before = gold();
  // Foes alone could stand there without being fought, so gold has to grow as well.
  expect(await game.passUntil(() => foes() > 0 && gold() > before, 2 * MINUTE)).toBe(true);
});

test('a boss whose start is never answered gives way to the field', async () => {
  await game.passUntil(() => BattleMgr.copyEntity.getWinningStreak()[0] >= 2, 2 * MINUTE);
  game.services.mishaps.plan('cmd_copy_start', 'silence');
  fightBoss();
  // After 9 seconds the unanswered boss battle is still current, and 5 more are allowed for the
  // way back, so the retreat has to fall between 9 and 14 seconds of game time.
  await game.pass(9000);
  expect(BattleMgr.isNormalCopy).toBe(true);
  expect(await game.passUntil(() => BattleMgr.isNormalBattle && foes() > 0, 5000)).toBe(true);
});

test('automatic fighting takes on a boss who was ready before', async () => {
  const [streak, needed] = BattleMgr.copyEntity.getWinningStreak();
  // Relies on the streak that the test before has left full. It has to be full before automatic
  // fighting is switched on, because the case is about a boss who was ready already.
  expect(streak).toBe(needed);
  const auto = vi.spyOn(Game.getEntity('userEntity'), 'isAutoFight').mockReturnValue(true);
  expect(await game.passUntil(() => BattleMgr.isNormalCopy, MINUTE)).toBe(true);
  // Restored before the return to the field, so that automatic fighting does not stay on for the
  // wait below and the tests after it.
  auto.mockRestore();
  BattleMgr.backToNormalBattle();
  expect(await game.passUntil(() => foes() > 0, MINUTE)).toBe(true);
});

test('the leader of a new line-up finds his way round obstacles', () => {
  const old = World.instance.getMainRole();
  const heroes = Game.getEntity('heroManagerEntity');
  // Writing back the value that is already there is enough to have the team built anew, and the
  // new leader must be there at once, without any game time passing.
  heroes.setOne('heroMap', heroes.get('heroMap'));
  const leader = World.instance.getMainRole()!;
  expect([leader === old, leader.getComponent(CpType.Path)]).toEqual([false, expect.anything()]);
});

test('a connection that breaks during a boss leads back to the field', async () => {
  await game.passUntil(() => BattleMgr.copyEntity.getWinningStreak()[0] >= 2, 2 * MINUTE);
  fightBoss();
  // The boss gets 3 seconds before the cut is planned, and the cut is tied to the end command, so
  // the start goes through and only the report of the result is lost.
  await game.pass(3000);
  game.services.mishaps.plan('cmd_copy_end', 'cut');
  expect(await game.passUntil(() => BattleMgr.isNormalBattle && foes() > 0, 3 * MINUTE)).toBe(true);
  expect(report).not.toHaveBeenCalled();
});
