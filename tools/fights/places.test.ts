/*
 * Measures where figures stand in seeded fights, as shares of a minute and not as exact positions.
 * Each test builds its teams and bosses in the one shared world and turns its question into
 * functions that answer yes or no. It hands them to the watcher, which steps the clock and asks
 * them after every step. The shares that come back, often averaged over figures or seeds, are
 * compared with a limit. Since world, battlefield, clock and random numbers are shared, the seed,
 * the map and the kind of battle are set anew before each test.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { battlefield } from '../../src/battle/world/battlefield';
import { kinds } from '../../src/battle/world/kinds';
import { roleOf } from '../../src/battle/world/fight/componentsOf';
import { distance } from '../../src/battle/world/geometry';
import { drawnX, drawnY } from '../../src/battle/world/render/RoleSprite';
import { PlainMap } from '../../src/battle/world/testing/PlainMap';
import { World } from '../../src/battle/world/World';
import type { Entity } from '../../src/core/ecs/Entity';
import { type HeroJob, heroJobKey } from '../../src/defs/enums/heroes';
import { CpType, RoleType } from '../../src/defs/enums/world';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { getItemById, type Row } from '../../src/defs/tables/access';
import { cfg_t_monster, t_monster_attack, t_monster_maxHp } from '../../src/defs/tables/columns';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { heroesAt, plainPlayer, startQuietGame } from './quietGame';

const LEVEL = 40;
const BOSS = 100_020;
/** It spits from afar. */
const FLOWER = 10_611;
const MINUTE = 60_000;
const FRAME = 16;
/** One fight alone may be an odd one. */
const SEEDS = [1, 2, 3];
/** Two figures cover each other when their feet are nearer than this. */
const FEET = { width: 76, height: 47 };
/** What blows reach with both bodies. */
const ARM = { boss: 210, hero: 162 };

/**
 * The first test expects two heroes of these jobs in the team.
 */
const SHOOTERS: readonly HeroJob[] = [heroJobKey.fs, heroJobKey.ds];

/**
 * Made when the module loads, before the game starts, and used by every test; what a fight leaves
 * behind must be cleared before the next.
 */
const world = World.create();
world.isLookedAt = true;

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startQuietGame(plainPlayer(LEVEL));
});

beforeEach(() => {
  random.seed(1);
  Object.assign(battlefield, {
    map: new PlainMap(),
    kind: kinds.stageBoss,
  });
  // Clears away what the previous test put into the world, before it runs for this one.
  world.clearMap(false);
  world.run();
});

/** Somebody who neither falls nor hurts anybody. */
const lasting = (id: number): Row<'t_monster'> => ({
  ...getItemById(cfg_t_monster, id)!,
  [t_monster_maxHp]: 1e15,
  [t_monster_attack]: 1,
});

/**
 * The feet form an ellipse, measured where figures are drawn and not where they stand on the map.
 * Drawn 38 apart across and 23.5 down, two figures give 0.25 + 0.25 = 0.5 and cover each other; 76
 * apart across alone gives 1, which no longer counts.
 */
const cover = ({ transform: one }: Entity, { transform: other }: Entity): boolean => {
  const x = (drawnX(one!) - drawnX(other!)) / FEET.width;
  const y = (drawnY(one!) - drawnY(other!)) / FEET.height;
  return x * x + y * y < 1;
};

/**
 * Takes both transforms once, when the question is made, and measures between them anew at each
 * call. Exactly at the reach still counts as within it.
 */
const isOff =
  ({ transform: one }: Entity, { transform: other }: Entity, reach: number) =>
  (): boolean =>
    distance(one!, other!) > reach;

/** For each of them, whether somebody covers him. */
const areCovered = (all: readonly Entity[]): (() => boolean)[] =>
  all.map((one) => () => all.some((other) => other !== one && cover(one, other)));

/**
 * The list must not be empty: reduce has no first value here and would throw.
 */
const average = (shares: readonly number[]): number =>
  shares.reduce((sum, share) => sum + share) / shares.length;

/** The share of a minute in which each thing is so. */
function watch(facts: readonly (() => boolean)[]): number[] {
  // One share for each fact, in the same order. A minute has 3750 steps of 16 ms, and each step in
  // which a fact holds adds 16 / 60000, so a fact that holds throughout ends at about 1.
  const times = facts.map(() => 0);
  for (let ms = 0; ms < MINUTE; ms += FRAME) {
    clock.step(FRAME);
    for (const [place, isSo] of facts.entries()) if (isSo()) times[place] += FRAME / MINUTE;
  }
  return times;
}

test('at a boss who stays in place heroes stand side by side, and those who shoot stay out of his reach', () => {
  const team = world.createMyTeam({ x: 960, y: 1700 });
  const boss = world.createBoss(lasting(BOSS), { x: 960, y: 1300 });
  // Without movement the boss cannot walk up to the shooters, so the distance is theirs to keep.
  boss.removeComponentByType(CpType.Movement);
  const all = [...team, boss];
  const shooters = team.filter((one) => SHOOTERS.includes(roleOf(one)!.heroInfo!.job));
  const shares = watch([...shooters.map((one) => isOff(one, boss, ARM.boss)), ...areCovered(all)]);
  // Cuts the list in two: with two shooters, the first two shares stay in shares, and the rest,
  // one for each figure in all, move to covered.
  const covered = shares.splice(shooters.length);
  expect(average(covered)).toBeLessThan(0.1);
  // The count matters too: without shooters Math.min would give Infinity, and the second check
  // would pass with nothing measured.
  expect([shares.length, Math.min(...shares) > 0.8]).toEqual([2, true]);
});

/** Both stand near each other, and who is higher on the map is drawn lower. */
const isTurnedRound = ({ transform: one }: Entity, { transform: other }: Entity): boolean =>
  Math.abs(drawnX(one!) - drawnX(other!)) < 80 && one!.y < other!.y - 2 && drawnY(one!) > drawnY(other!) + 2;

test.each([
  ['above', 0, -400],
  ['below', 0, 400],
  ['the left', -400, 0],
  ['the right', 400, 0],
])(
  'heroes who come to a boss from %s make room, and nobody is drawn above those who are higher',
  (_, x, y) => {
    const fights = SEEDS.map((seed) => {
      // Each fight gets its own seed and a cleared world, so that the figures of the last one do
      // not stand in the way.
      random.seed(seed);
      world.clearMap(false);
      const team = world.createMyTeam({ x: 960 + x, y: 1300 + y });
      const all = [...team, world.createBoss(lasting(BOSS), { x: 960, y: 1300 })];
      // The order of the facts decides the order of the shares: the first is for the team as a
      // whole, the others are for the single figures.
      const [turned, ...covered] = watch([
        () => team.some((one) => team.some((other) => isTurnedRound(one, other))),
        ...areCovered(all),
      ]);
      return { turned, covered: average(covered) };
    });
    const [turned, covered] = [fights.map((fight) => fight.turned), fights.map((fight) => fight.covered)];
    // The limits hold for the average of the seeds: shares of 0.2, 0 and 0.05 give about 0.083 and
    // pass.
    expect([average(turned) < 0.1, average(covered) < 0.1]).toEqual([true, true]);
  },
);

test('a monster that shoots does not come near', () => {
  const [hero] = world.createMyTeam({ x: 960, y: 1700 });
  // The hero stays where he is, so only the monster can change the distance.
  hero.removeComponentByType(CpType.Movement);
  const monster = world.createMonster(lasting(FLOWER), { x: 960, y: 1300 });
  expect(watch([isOff(hero, monster, ARM.hero)])[0]).toBeGreaterThan(0.8);
});

test("around a boss, rivals hardly ever stand on the player's heroes, wherever both teams go", () => {
  const { heroList, otherDataList, fightData } = dsConsts.ShowHeroData;
  const fights = SEEDS.map((seed) => {
    random.seed(seed);
    world.clearMap(false);
    // Replaces the kind set before the test, which is set again before the next one.
    battlefield.kind = kinds.freeForAll;
    const team = world.createMyTeam({ x: 960, y: 1500 });
    world.createBoss(lasting(BOSS), { x: 960, y: 1300 });
    // Two rival players with four heroes each, placed at x 900 and 1100, on both sides of the boss
    // at 960.
    const rivals = [1, 2].flatMap((id) => {
      const heroes = heroesAt(LEVEL, 4, id);
      const v = { [heroList]: heroes, [otherDataList]: heroes.map(() => [0, 0, 101]), [fightData]: [LEVEL] };
      const place = { id: heroes[0][dsConsts.HeroEntity.id], x: 700 + id * 200, y: 1200 };
      return world.createEnemyRoles({ id, name: '', type: RoleType.player, data: { v }, posArr: [place] });
    });
    const { map } = battlefield;
    const [met] = watch([
      () => {
        // Moves the view so that our first hero is in its middle. It happens inside the fact
        // because that is called after every step, so the view follows him through the fight.
        const { x, y } = team[0].transform!;
        map!.moveViewPort(x - map!.viewPortWidth / 2, y - map!.viewPortHeight / 2);
        return team.some((one) => rivals.some((rival) => rival.transform && cover(one, rival)));
      },
    ]);
    return met;
  });
  expect(average(fights)).toBeLessThan(0.02);
});
