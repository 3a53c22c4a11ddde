/*
 * Puts a foe at 1000 and one hero at different heights below him, and checks that the view is
 * lifted only when the team needs it and that the foe still stays below the header.
 */
import { beforeEach, expect, test } from 'vitest';
import { EGroup } from '../../../defs/enums/world';
import { useTables } from '../../../rules/testing/useTables';
import { headerEnd } from '../bars/headerEnd';
import { battlefield } from '../battlefield';
import { drawnFeet, drawnTop } from '../render/RoleSprite';
import { addFighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { World } from '../World';
import { liftFor } from './liftFor';

beforeEach(() => {
  useTables({ t_monster: { 1: { maxHp: 1000 } } });
  World.create().clear();
  battlefield.map = new PlainMap();
});

// In the last row the header stops the lift before the hero's feet come clear, hence the final
// false.
test.each([
  ['near by', 1000, 1100, [false, true, true]],
  ['below him', 1000, 1330, [true, true, true]],
  ['too far away', 1000, 1700, [true, true, false]],
])('with the team %s the view on a foe shows both', (_, foeY, ownY, expected) => {
  const foe = addFighter({ group: EGroup.enemy }).entity;
  foe.transform!.y = foeY;
  const heroes = [EGroup.main, EGroup.friend].map((group) => addFighter({ group }).entity.transform!);
  heroes[1].y = ownY;
  const height = battlefield.map!.viewPortHeight;
  const lift = liftFor(foe);
  const top = foeY - height / 2 + lift;
  const isBelowHeader = drawnTop(foe.transform!) - top >= headerEnd();
  // Leaves ten pixels of slack, as liftFor aims at 340 from the lower edge.
  expect([lift > 0, isBelowHeader, drawnFeet(heroes[1]) - top <= height - 330]).toEqual(expected);
});
