/*
 * Puts fighters on a line, lets the AI systems decide once and reads the skill, target and goal
 * they chose. Who decides depends on the AI component given to a fighter, as each kind has its own
 * system. Fighters who only serve as targets have their AI switched off, so that their own choices
 * do not disturb the scene. The systems are run directly, and movement is judged by its goal, not
 * by steps taken.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType, EGroup, EType, FollowWay, RoleType, State } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { CFollow } from '../move/CFollow';
import { CMovement } from '../move/CMovement';
import type { RoleSprite } from '../render/RoleSprite';
import { CPath } from '../path/CPath';
import { addFighter, type Fighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { World } from '../World';
import { CAI } from './CAI';
import { CMonsterAI } from './CMonsterAI';
import { COtherAI } from './COtherAI';

const BLOW = 11;
/**
 * The component class settles which system decides: CpType.AI, MAI or OtherAI.
 */
const KINDS = { hero: CAI, monster: CMonsterAI, other: COtherAI };
const { main, friend, enemy, other } = EGroup;

const world = World.create();

beforeEach(() => {
  useTables({
    t_monster: { 1: { maxHp: 1000, attack: 100, hit: 100, seeDistance: 4 } },
    t_skill: {
      [BLOW]: { damage: -10_000, attackDistance: 2, cd: 100 },
    },
  });
  // The world is shared by the tests, so fighters and listeners of the last one have to go before
  // a new map is set.
  world.clearMap(false);
  world.off();
  battlefield.map = new PlainMap();
});

interface Thinker extends Fighter {
  ai: CAI;
  walk: CMovement;
}

function add(kind: keyof typeof KINDS, group: EGroup, x: number, id?: number): Thinker {
  const fighter = addFighter({ group, x, skills: [BLOW] });
  const { entity } = fighter;
  // Without an id nobody can name this fighter as a target, but he can still be seen and struck.
  if (id) entity.set('info', { id, type: RoleType.monster });
  const walk = entity.addComponent(new CMovement({ speed: 0.3 }, entity));
  return { ...fighter, walk, ai: entity.addComponent(new KINDS[kind]({}, entity)) };
}

/** Lets everybody decide once. */
function think(): void {
  // 300 ms is the interval of these systems, so one run is enough for one decision.
  for (const type of [CpType.AI, CpType.MAI, CpType.OtherAI]) System.getSystem(type)?.run(300);
}

/**
 * Skill, first target and goal on the x axis. The goal is null as long as the role has not been
 * sent anywhere.
 */
const choice = ({ fight, walk }: Thinker) => [fight.curSkill?.id, fight.targets[0]?.id, walk.x];

// The monster stands at 1000. A hero 190 away is struck; one 300 away is seen and approached up to
// 1225, which is 75 short of him; one 343 away is beyond sight and alert together.
test.each([
  ['strikes what is in reach', 1190, [BLOW, true, null]],
  ['walks half its reach before what it sees', 1300, [undefined, false, 1225]],
  ['does not see farther than its sight and a bit', 1343, [undefined, false, null]],
] as const)('a monster %s', (_name, x, [skill, strikes, goal]) => {
  const monster = add('monster', enemy, 1000);
  const hero = add('hero', main, x);
  hero.ai.enable = false;
  think();
  expect(choice(monster)).toEqual([skill, strikes ? hero.entity.id : undefined, goal]);
});

test('a monster keeps to whom it struck last, as long as he is there', () => {
  const monster = add('monster', enemy, 1000);
  const first = add('hero', main, 1100);
  first.ai.enable = false;
  const struck = (): unknown => {
    think();
    const [, target] = choice(monster);
    // A monster whose fight still has targets decides nothing, so they are cleared by hand. What
    // it remembers in `preTargets` stays.
    monster.fight.targets = [];
    return target;
  };
  expect(struck()).toBe(first.entity.id);
  // The second is nearer, 50 against 100, so distance alone would pick him.
  const second = add('hero', friend, 1050);
  second.ai.enable = false;
  expect(struck()).toBe(first.entity.id);
  first.entity.transform!.x = 1900;
  // The first is now 900 away but still exists, so he keeps the skills from hitting the second,
  // who stands within reach.
  expect(struck()).toBeUndefined();
  world.removeEntity(first.entity);
  expect(struck()).toBe(second.entity.id);
});

test('a hero who is left behind strikes, but walks to nobody', () => {
  const leader = add('hero', main, 400);
  const fellow = add('hero', friend, 1000);
  const target = leader.entity.transform as RoleSprite;
  // The fellow is 600 from his leader and may be 60 away at most, so he counts as left behind in
  // both decisions.
  const values = { target, way: FollowWay.role, duration: 100, maxDistance: 60 };
  fellow.entity.addComponent(new CFollow(values, fellow.entity));
  const monster = add('monster', enemy, 1300);
  monster.ai.enable = false;
  think();
  // The monster is 300 away and out of reach. Where a hero would walk up to it, being left behind
  // ends the decision first.
  expect(choice(fellow)).toEqual([undefined, undefined, null]);
  monster.entity.transform!.x = 1100;
  think();
  // Skills are tried before the distance to the leader, so at 100 the blow is struck, and there is
  // still no goal.
  expect(choice(fellow)).toEqual([BLOW, monster.entity.id, null]);
});

test.each(['hero', 'other'] as const)('a manual %s goes for the named target alone', (kind) => {
  const hero = add(kind, kind === 'hero' ? main : other, 1000, 3);
  hero.ai.manual = true;
  const near = add('monster', enemy, 1050, 7);
  const far = add('monster', enemy, 1400, 8);
  for (const { ai } of [near, far]) ai.enable = false;
  think();
  // Manual without a target means waiting, even with a monster 50 away.
  expect(choice(hero)).toEqual([undefined, undefined, null]);
  // The id is text here and a number at the monster; both have to match. The hero walks past the
  // near one without striking it.
  hero.ai.target = { id: '8' };
  think();
  expect([hero.fight.targets, hero.walk.x! > 1200]).toEqual([[], true]);
  hero.ai.target = { id: 7 };
  think();
  expect(hero.fight.targets).toEqual([near.entity]);
});

test('a manual boss tells whom it would attack, and strikes only on demand', () => {
  const told: unknown[] = [];
  world.on(World.evt_change_boss_target, (ai: CMonsterAI, target: Entity) => told.push([ai, target]));
  const boss = add('monster', enemy, 1000, 9);
  boss.entity.type = EType.boss;
  boss.ai.manual = true;
  const hero = add('hero', main, 1100, 5);
  hero.ai.enable = false;
  think();
  // Without a target the boss announces the hero he sees and keeps his fight empty.
  expect([told, boss.fight.targets]).toEqual([[[boss.ai, hero.entity]], []]);
  boss.ai.target = { id: 5 };
  think();
  // The named target is announced again before the blow, hence two events.
  expect([told.length, boss.fight.targets]).toEqual([2, [hero.entity]]);
});

test('whoever is busy decides nothing', () => {
  const monster = add('monster', enemy, 1000);
  const hero = add('hero', main, 1100);
  hero.ai.enable = false;
  // Attack is neither idle nor run, so the decision is skipped although the hero is within reach.
  monster.state.state = State.attack;
  think();
  expect(monster.fight.targets).toEqual([]);
  monster.state.clearState(State.attack);
  monster.state.state = State.idle;
  think();
  expect(monster.fight.targets).toEqual([hero.entity]);
});

test('with a path component a role walks around what is in the way', () => {
  battlefield.map = new PlainMap(100);
  const hero = add('hero', main, 0);
  const path = hero.entity.addComponent(new CPath({}, hero.entity));
  const monster = add('monster', enemy, 0);
  monster.ai.enable = false;
  // The helper takes only x, so both are moved to the same height afterwards: a straight walk
  // would keep y at 800.
  hero.entity.transform!.moveTo(400, 800);
  monster.entity.transform!.moveTo(1360, 800);
  think();
  expect([path.path!.length > 1, hero.state.isInState(State.pathing)]).toEqual([true, true]);
  clock.advance(100);
  // Who is still pathing does not count as waiting and would not set out again, so the old way is
  // dropped first.
  path.path = undefined;
  battlefield.map = new PlainMap(21);
  think();
  // On this map the search yields no way, so the goal goes straight to the movement component and
  // the path stays empty.
  expect([path.path, hero.walk.y]).toEqual([undefined, 800]);
});
