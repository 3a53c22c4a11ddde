/*
 * Checks that a role's buff slots follow its list of buffs: what a buff adds must be gone once it
 * ends, is replaced or loses its holder. Each test puts buffs from `caster` on `holder`, lets the
 * clock or a direct call change them, and reads the slots back. The world is shared, so it is
 * cleared and both fighters are made anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../../platform/clock/Clock';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { EGroup } from '../../../defs/enums/world';
import { useTables } from '../../../rules/testing/useTables';
import { addFighter, type Fighter } from '../testing/addFighter';
import { World } from '../World';
import { addBuff, useBuff } from './buffs';
import { Skill } from './Skill';

const [STACKS, REPLACED, BY_ATTACK, BOTH, STUN] = [11, 12, 13, 14, 15];

const world = World.create();
let holder: Fighter;
let caster: Fighter;

beforeEach(() => {
  useTables({
    t_monster: { 1: { maxHp: 10_000, attack: 2000 } },
    t_skill: { 1: { buffID: '14,0,12', cd: 10 } },
    t_buff: {
      [STACKS]: { liftTime: 500, propertyID: p.hit, baseValue1: 100, linerScale: 10, overlap: 3 },
      [REPLACED]: { liftTime: 100, lifeTimeAdd: 50, propertyID: p.hit, baseValue1: 1, linerScale: 1 },
      [BY_ATTACK]: { liftTime: 100, propertyID: p.dodge, baseValue1: 333, specialEffect: 2 },
      [BOTH]: { liftTime: 100, propertyID: `${p.attack};${p.critical}`, baseValue1: 0.1 },
      [STUN]: { liftTime: 900, propertyID: p.hit, baseValue1: -7, specialEffect: 1 },
    },
  });
  world.clear();
  holder = addFighter({ group: EGroup.main });
  caster = addFighter({ group: EGroup.enemy });
});

const add = (id: number, level = 5): void => void addBuff(id, level, caster.role, holder.role, holder.fight);
const slot = (index: number): number => holder.role.getBuffPropByIndex(index);

// The fourth buff finds 3 stacks and only renews the time. At level 5 the slot shows 350, 250 and
// 150 for 3, 2 and 1 stacks. Each stack lasts 5000 ms, so the readings at 4800 and 5200 ms lie on
// both sides of the first loss.
test('stacks grow up to their number and go one after the other, each with its full time', () => {
  for (let i = 0; i < 4; i++) add(STACKS);
  const values = [4800, 400, 4600, 400, 4600, 400].map((ms) => {
    clock.advance(ms, 100);
    return slot(p.hit);
  });
  expect(values).toEqual([350, 250, 250, 150, 150, 0]);
  expect(holder.fight.buffs).toEqual([]);
});

// Level 3 alone gives 1 + 1 × 3 = 4 and 1000 + 3 × 500 = 2500 ms; a rest of the level 1 buff would
// raise the slot.
test('a buff that does not stack gives way to the new one', () => {
  add(REPLACED, 1);
  add(REPLACED, 3);
  expect([slot(p.hit), holder.fight.buffs.map(({ leftTime }) => leftTime)]).toEqual([4, [2500]]);
});

test('what a buff gave is taken back, whatever has changed since', () => {
  const before = holder.role.m_buffProps.slice();
  add(BY_ATTACK);
  add(BOTH);
  // Puts `BOTH` on a second time, yet its slots stay at 0.1, since the first one is taken off
  // before.
  useBuff(new Skill(1, 1), caster.role, holder.role, holder.fight);
  expect([slot(p.dodge), slot(p.attack), slot(p.critical)]).toEqual([66.6, 0.1, 0.1]);
  // The dodge came from an attack of 2000: 2000 × 0.0333 = 66.6. Worked out again with 9000 it
  // would take back too much, so the amount given has to be remembered.
  caster.role.setPropByIndex(p.attack, 9000);
  holder.entity.removeComponent(holder.fight);
  expect(holder.role.m_buffProps).toEqual(before);
});

test('with the stun its buffs go, and no others', () => {
  add(STUN);
  add(BY_ATTACK);
  holder.fight.benumbTime = 300;
  holder.fight.clearBenumb();
  expect([holder.fight.buffs.map(({ id }) => id), slot(p.hit), holder.fight.isBenumb()]).toEqual([
    [BY_ATTACK],
    0,
    false,
  ]);
});
