/*
 * Checks the rules by which CState accepts or refuses a state, first on bare components and then
 * on fighters in a running world. The table WAYS is the full list of permitted changes between
 * main states, with some sub-states mixed in. The later tests cover what a stun leaves behind when
 * an action or a walk ends during it.
 */
import { expect, test } from 'vitest';
import { System } from '../../../core/ecs/System';
import { EGroup, RoleEvent, State } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { useTables } from '../../../rules/testing/useTables';
import { CMovement } from '../move/CMovement';
import type { RoleSprite } from '../render/RoleSprite';
import { addFighter } from '../testing/addFighter';
import { World } from '../World';
import { CState } from './CState';

const main = ['idle', 'run', 'attack', 'magic', 'hitted', 'die', 'done'] as const;

/** Which main states each state lets through. */
const WAYS = {
  idle: 'idle run attack magic hitted die done',
  run: 'idle run attack magic hitted die done',
  attack: 'attack magic die done',
  magic: 'attack magic die done',
  hitted: 'idle attack magic hitted die done',
  die: 'die done',
  done: 'done',
  'idle stun': 'idle die done',
  'idle following': 'idle run',
  'run pathing': 'run attack magic hitted die done',
  'idle immune': 'idle run attack magic die done',
  stun: 'die done',
} as const;

test.each(Object.entries(WAYS))('out of "%s" roles go to %s', (from, ways) => {
  // Joins the named flags into one word, so "run pathing" becomes State.run | State.pathing.
  const word = from.split(' ').reduce((sum, name) => sum | State[name as keyof typeof State], 0);
  const reached = main.filter((name) => {
    // A fresh component for each attempt, as an accepted state would change the start of the next
    // one. It has no entity, so SSate.update finds nothing to act upon.
    const state = new CState({ state: word });
    state.state = State[name];
    const others = main.filter((other) => other !== name);
    // Counts as reached if the wanted state is set and no other main state is left. Asking attack
    // for idle leaves attack, so idle is missing from that row.
    return state.isInState(State[name]) && !state.isInState(...others.map((other) => State[other]));
  });
  expect(reached.join(' ')).toBe(ways);
});

test('a role whose blow ended while it was stunned stands ready afterwards', () => {
  useTables({ t_monster: { 1: { maxHp: 100 } } });
  World.create().run();
  const { state, role, fight } = addFighter({ group: EGroup.enemy });
  state.state = State.attack;
  fight.benumbTime = 800;
  System.broadcast(role, RoleEvent.stun);
  clock.advance(400);
  // The blow is over, but the stun, which lasts 800 ms, has refused idle: the role has neither
  // state.
  expect(state.isInState(State.attack, State.idle)).toBe(false);
  clock.advance(600);
  expect([state.isInState(State.idle), state.isInState(State.stun)]).toEqual([true, false]);
});

test.each([
  ['ended stands ready', 1100, State.idle],
  ['goes on still runs', 1900, State.run],
])('after a stun, which greys it, a role whose walk %s', (_name, goal, expected) => {
  useTables({ t_monster: { 1: { maxHp: 100 } } });
  World.create().run();
  const { entity, state, role, fight } = addFighter({ group: EGroup.enemy });
  // The fighter starts at x 1000, so the goals lie 100 and 900 away. The near one is reached
  // before the check at 1000 ms, the far one is not.
  entity.addComponent(new CMovement({ speed: 0.4 }, entity)).pos(goal, 1000);
  const isGrey = (): boolean => (entity.transform as RoleSprite).frozen;
  fight.benumbTime = 800;
  System.broadcast(role, RoleEvent.stun);
  clock.advance(600);
  expect(isGrey()).toBe(true);
  clock.advance(400);
  expect([state.isInState(expected), isGrey()]).toEqual([true, false]);
});
