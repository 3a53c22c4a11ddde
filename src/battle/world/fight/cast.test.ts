/*
 * Follows casts from the decision to the lost hit points: reach, busy roles, projectiles, stuns,
 * chains of skills and the dash at a foe. Some tests leave a decision on the caster and run the
 * fight system with `step`; others call `useSkill` directly and so pass over its checks for busy
 * roles and reach. The clock moves only where a test moves it, which makes arrival and stun times
 * exact. Tables, seed, map and the two fighters are set anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../../platform/clock/Clock';
import { random } from '../../../platform/clock/random';
import { System } from '../../../core/ecs/System';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { CpType, EGroup, State } from '../../../defs/enums/world';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { createNewEnemy } from '../../../model/hero/record/createNewEnemy';
import { kinds } from '../kinds';
import { drawnX, drawnY, type RoleSprite } from '../render/RoleSprite';
import { addFighter, type Fighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { putFonts } from '../testing/putFonts';
import { usePlayer } from '../testing/usePlayer';
import { World } from '../World';
import { useSkill } from './cast';
import { Skill } from './Skill';

/**
 * `CHAIN` names `GATE` as its affix skill, and `GATE` points to place 2 of the hero's row, which
 * is `CHAIN` again. This loop is what the test of chains needs.
 */
const [BLOW, AROUND, ARROW, CHAIN, GATE, COUNTER] = [11, 12, 13, 14, 15, 1504];

const world = World.create();
putFonts();
putAtlas('effect/e5A.atlas', 4);
putAtlas('role/r1_s.atlas', 4);
let caster: Fighter;
let target: Fighter;

beforeEach(() => {
  // An attack of 1000 and a damage of -10,000 ten-thousandths make a plain hit cost 1000 hit
  // points, the unit of most results below.
  useTables({
    t_monster: { 1: { maxHp: 100_000, attack: 1000, hit: 100, disBenyumbPro: 0 } },
    t_skill: {
      [BLOW]: { damage: -10_000, attackDistance: 1, cd: 100 },
      [AROUND]: { damage: -10_000, attackDistance: 1, targetType: 3 },
      [ARROW]: { damage: -10_000, flyEffect: 5 },
      [CHAIN]: { damage: -10_000, cd: 100, affixSkillId: '15' },
      [GATE]: { skillType: 1, skillSrobability: 10_000, skillOrder: 2 },
      [COUNTER]: { damage: -10_000, skillSrobability: 10_000, skillType: 1 },
    },
    t_magicKingLvl: { 1: { damage: [[COUNTER, 10_000]] } },
    t_hero: { 1: { job: 1, displayID: '1011', skillIds: [BLOW, CHAIN] } },
  });
  // A fixed seed makes the draws of chance the same on each run.
  random.seed(1);
  world.clear();
  battlefield.map = new PlainMap();
  caster = addFighter({ group: EGroup.main });
  target = addFighter({ group: EGroup.enemy });
});

/**
 * Runs the system by hand and leaves the clock alone, so a cool-down can be read at its full
 * length right after the cast.
 */
const step = (): void => System.getSystem(CpType.Fight)!.run(16);
const lost = ({ role }: Fighter): number => role.maxHp - role.hp;

/**
 * Sets both halves of a decision, as `execute` does nothing if one is missing. Handing in a Skill
 * instead of an id lets a test read its cool-down later.
 */
function decide(skill: Skill | number): void {
  caster.fight.curSkill = typeof skill === 'number' ? new Skill(skill, 1) : skill;
  caster.fight.targets = [target.entity];
}

// 160 and 161 lie on the two sides of the border, so the comparison has to include the border
// itself. The last row is far beyond it and passes only because of target type 3. In all rows the
// decision is used up.
test.each([
  ['a target may be 40 px out of reach', BLOW, 160, 1000],
  ['farther ones are let go', BLOW, 161, 0],
  ['those around a first target stay', AROUND, 900, 1000],
])('%s', (_name, skill, x, damage) => {
  target.entity.transform!.x += x;
  decide(skill);
  step();
  expect([lost(target), caster.fight.targets, caster.fight.curSkill]).toEqual([damage, [], undefined]);
});

test('whoever is busy drops his cast, a stun alone does not stop it', () => {
  const skill = new Skill(BLOW, 1);
  caster.state.state = State.attack;
  // The busy role loses this decision without paying a cool-down, which is why the second half has
  // to decide again.
  decide(skill);
  step();
  expect([lost(target), skill.curCD, caster.fight.targets]).toEqual([0, 0, []]);
  caster.state.clearState(State.attack);
  caster.state.state = State.idle;
  caster.state.state = State.stun;
  decide(skill);
  step();
  expect([lost(target), skill.curCD]).toEqual([1000, 1000]);
});

// Over this distance the arrow needs 450 ms: nothing is lost at 449, and one step later both
// arrows cost 1000 each. The third has 600 ms, more than enough to arrive, so only the missing
// caster can explain that the loss stays at 2000.
test('a projectile hurts when it arrives, unless its caster has gone', () => {
  target.entity.transform!.x += 300;
  const shoot = (): void => useSkill(new Skill(ARROW, 1), caster.entity, [target.entity]);
  shoot();
  shoot();
  clock.advance(449, 1);
  expect(lost(target)).toBe(0);
  clock.advance(1, 1);
  expect(lost(target)).toBe(2000);
  shoot();
  world.removeEntity(caster.entity);
  clock.advance(600);
  expect(lost(target)).toBe(2000);
});

test('a stun ends, also one that was lifted', () => {
  // A rate of 10,000 against a resistance of 0 makes the stun certain.
  caster.role.setPropByIndex(p.benumbPro, 10_000);
  caster.role.setPropByIndex(p.benumbProSpan, 150);
  const stun = (): void => useSkill(new Skill(BLOW, 1), caster.entity, [target.entity]);
  stun();
  // Looks 1400 and 1600 ms after the blow, on both sides of a span of 150 hundredths of a second.
  const spans = [1400, 200].map((ms) => {
    clock.advance(ms, 100);
    return target.state.isInState(State.stun);
  });
  stun();
  target.fight.clearBenumb();
  // One tick of the countdown is enough here, as no stun time is left and the state only waits for
  // its end to be announced.
  clock.advance(200, 100);
  expect([...spans, target.state.isInState(State.stun)]).toEqual([true, false, false]);
});

test('chains and counters that set themselves off come to an end', () => {
  usePlayer({});
  const hero = createNewEnemy({ 1: 8, 3: 1, 13: [0, 9000, 0, 1000, 0, 0, 0, 0, 0, 100] }, [], []);
  caster = addFighter({ group: EGroup.main, hero, skills: [CHAIN, GATE] });
  const [chain] = caster.fight.skills;
  useSkill(chain, caster.entity, [target.entity]);
  // That this line is reached at all shows that the loop of `CHAIN` and `GATE` stops; the total
  // also fixes after how much damage.
  expect([lost(target), chain.curCD]).toEqual([6000, 0]);

  // Both rivals carry a counter that is sure to succeed, so without a limit each counter could
  // call forth the next.
  const rivals = [EGroup.main, EGroup.enemy].map((group) => {
    const fighter = addFighter({ group, skills: [BLOW, COUNTER] });
    fighter.fight.skills[0].isNormalSkill = true;
    return fighter;
  });
  useSkill(rivals[0].fight.skills[0], rivals[0].entity, [rivals[1].entity]);
  // Sorted, so the test asks for one loss of 1000 between the two and leaves open whose it is.
  expect(rivals.map(lost).toSorted((a, b) => a - b)).toEqual([0, 1000]);
});

test.each([
  ['field', 'beside', 60],
  ['duel', 'below', 80],
] as const)('in a %s the second hero who dashes at a foe stops %s the first', (kind, _where, least) => {
  battlefield.kind = kinds[kind];
  world.isLookedAt = true;
  world.run();
  const fellow = addFighter({ group: EGroup.friend, x: 1010 });
  const sprites = [caster, fellow].map(({ entity }) => entity.transform as RoleSprite);
  for (const sprite of sprites) sprite.changeTo('role/r1_s.atlas');
  target.entity.transform!.moveTo(1500, 1000);
  clock.step(16);
  for (const { entity } of [caster, fellow]) useSkill(new Skill(BLOW, 1), entity, [target.entity]);
  const [first, second] = sprites;
  // Both have to be on their dash, or the distance below would compare the places where they
  // stand.
  expect([first.isAway, second.isAway]).toEqual([true, true]);
  // Compares where the sprites are drawn. In a duel the second has to be lower on the screen; in a
  // field he has to stop short of the first, who is nearer to the foe on the right.
  const apart = kind === 'duel' ? drawnY(second) - drawnY(first) : drawnX(first) - drawnX(second);
  expect(apart).toBeGreaterThan(least);
  // The world outlives the test, so the switch is set back by hand.
  world.isLookedAt = false;
});
