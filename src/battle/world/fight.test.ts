/*
 * Plays whole fights of two heroes against three monsters on a simulated clock and checks the
 * outcome. The helper `fight` seeds the random numbers, clears the shared world, subscribes to its
 * events and then steps the clock frame by frame until the loot is gone. What it returns is a list
 * of events with their times, which the tests count or compare. The last test also checks that
 * clearing the map leaves no effects, labels or loot behind.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Entity } from '../../core/ecs/Entity';
import { EGroup } from '../../defs/enums/world';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_monster } from '../../defs/tables/columns';
import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import { stage } from '../../platform/stage/Stage';
import { Effect } from '../../widgets/anim/Effect';
import { LootItem } from '../../widgets/loot/LootItem';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { battlefield } from './battlefield';
import { kinds } from './kinds';
import type { HurtData } from './fight/HurtData';
import { SFight } from './fight/SFight';
import { HeroEntity } from '../../model/hero/record/HeroEntity';
import { SRole } from './role/SRole';
import { PlainMap } from './testing/PlainMap';
import { putFonts } from './testing/putFonts';
import { usePlayer } from './testing/usePlayer';
import { World } from './World';

const record = dsConsts.HeroEntity;
const world = World.create();
let map: PlainMap;

const SWORD = 11;
const BITE = 1;
const GOLD = 99;

/** Hit points, attack and hits that never miss. */
const STRENGTH = [0, 2000, 0, 100, 0, 0, 0, 0, 0, 10];

/**
 * Template, id and job are one number here, and both heroes get the same values, so they strike
 * equally hard.
 */
function heroOf(template: number): HeroEntity {
  const hero = new HeroEntity();
  const values = { [record.id]: template, [record.tempId]: template, [record.propArr]: STRENGTH };
  hero.init({ ...values, [record.skillLvlArr]: [1] });
  return hero;
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useLayouts();
  putFonts();
  useTables({
    t_hero: {
      1: { job: 1, displayID: '1011', skillIds: [SWORD] },
      4: { job: 4, displayID: '4011', skillIds: [SWORD] },
    },
    t_skill: {
      [SWORD]: { damage: -10_000, attackDistance: 1, cd: 100 },
      [BITE]: { damage: -10_000, attackDistance: 1, cd: 150 },
    },
    t_monster: { 1: { displayID: 101, maxHp: 300, attack: 40, hit: 10, moveSpeed: 200, disBenyumbPro: 0 } },
    t_item: { [GOLD]: { type: 1 } },
    c_game: { 3: ['', '', '', '', '1'] },
  });
  // Builds new heroes at each call, so wounds or cooldowns from one fight can't reach the next.
  Object.assign(usePlayer({ [dsConsts.UserEntity.lvl]: 30 }), { getFightList: () => [1, 4].map(heroOf) });
});

/** Fights a copy to its end and tells what happened, by the milliseconds since the start. */
function fight(seed: number): unknown[][] {
  // Comes before anything is created, so that whatever draws a random number during the set-up
  // repeats as well.
  random.seed(seed);
  // Drops the listeners of an earlier fight, which would otherwise go on writing into its story.
  world.off();
  world.clearMap(false);
  // Systems that have run before are somewhere in their intervals.
  world.reset();
  world.run();
  map = new PlainMap();
  Object.assign(battlefield, { map, kind: kinds.stageBoss });
  // The clock runs on from one fight to the next, so times are told from here; otherwise two equal
  // fights would differ.
  const start = clock.now;
  const story: unknown[][] = [];
  const tell = (...what: unknown[]) => story.push([Math.round(clock.now - start), ...what]);
  world.on(World.evt_sync_battle_hurt, ({ target, hurtData }: { target: Entity; hurtData: HurtData }) =>
    tell('hurt', target.group, hurtData.hp),
  );
  world.on(World.evt_role_die, ({ group }: Entity) => tell('die', group));
  world.on(World.evt_empty_enemy, () => {
    tell('won');
    // The loot lies until it is picked up, and the event that ends the fight comes only when none
    // is left.
    SRole.pickLoots();
  });
  // A mock, so that the frame loop below can see from its calls that the end has come.
  const over = vi.fn(() => tell('over'));
  world.once(World.evt_empty_loot, over);
  world.createMyTeam({ x: 900, y: 1200 });
  for (const [i, x] of [700, 900, 1200].entries())
    world.createMonster(getItemById(cfg_t_monster, 1)!, { x, y: 900 }, { loot: [String(i), [[GOLD, 5]]] });
  // At 16 ms a frame the limit is 64 seconds. A fight that never ends stops there without 'over',
  // and the test fails instead of hanging.
  for (let frame = 0; frame < 4000 && over.mock.calls.length === 0; frame++) clock.step(16);
  return story;
}

test('two heroes beat three monsters with three blows each and collect what they drop', () => {
  const story = fight(3);
  const only = (what: string, group?: EGroup) =>
    story.filter(([, event, of]) => event === what && (!group || of === group));
  const blows = only('hurt', EGroup.enemy);
  // An attack of 100 with a damage of -10000 ten-thousandths takes 100, so 300 hit points last
  // three blows, and three monsters make nine.
  expect([blows.length, new Set(blows.map(([, , , hp]) => hp))]).toEqual([9, new Set([-100])]);
  const deaths = only('die');
  // Exactly three deaths, each among the enemies, also means that neither hero has fallen.
  expect(deaths.map(([, , group]) => group)).toEqual([EGroup.enemy, EGroup.enemy, EGroup.enemy]);
  // Whoever dies fades for 400 ms, from the frame after his last blow.
  expect(story.slice(-2)).toEqual([
    [(deaths[2][0] as number) + 416, 'won'],
    [expect.any(Number), 'over'],
  ]);
  expect(LootItem.views).toEqual([]);
});

test('the same seed gives the same fight, and nothing of it stays', () => {
  // Whole stories are compared, times included, so a single extra random draw or a system out of
  // step would show.
  expect(fight(8)).toEqual(fight(8));
  world.clearMap(false);
  // Gives whatever still fades or flies three seconds to finish before the counts are taken.
  clock.advance(3000);
  expect(world.findEntitiesByGroup(undefined)).toEqual([]);
  expect([Effect.views.length, SFight.s_flyLabels.size, SFight.s_flyTimeLines.size]).toEqual([0, 0, 0]);
  expect(map.root.children).toEqual([]);
  expect(stage.children.filter((node) => node instanceof LootItem)).toEqual([]);
});
