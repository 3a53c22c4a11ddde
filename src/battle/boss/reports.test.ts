/*
 * Pins down when hits and moves go out as messages and how dropped items are laid out. The hit
 * tests collect batches of amounts, the move cases feed two events to a watched hero, and the drop
 * cases compare coordinates.
 */
import { describe, expect, test } from 'vitest';
import { Entity } from '../../core/ecs/Entity';
import { EntityEvent, EType, RoleType } from '../../defs/enums/world';
import type { HurtRecord, PosMessage } from '../../defs/protocol/battleMessages';
import { dropPlaces } from './DropShow';
import { HurtReports } from './HurtReports';
import { MoveReports } from './MoveReports';

describe('hits', () => {
  const BOSS = { id: 1, type: RoleType.monster };
  const MONSTER = { id: 2, type: RoleType.monster };
  const hero = (heroId: number) => ({ id: 9, type: RoleType.player, heroId });

  // Every batch that HurtReports hands over becomes one inner list of amounts, so the tests see
  // both the order of sending and what travelled together.
  function reports() {
    const sent: number[][] = [];
    const hurts = new HurtReports((records) => sent.push(records.map(({ hurt }) => hurt.hurt)));
    const hit = (attack: HurtRecord['attack'], victim: HurtRecord['attack'], ...amounts: number[]): void => {
      for (const hurt of amounts) hurts.add({ attack, hurt: { ...victim, hurt } });
    };
    return { sent, hurts, hit };
  }

  test('the first goes at once, also after a heal, the next as one sum for each attacker', () => {
    const { sent, hurts, hit } = reports();
    hit(hero(2), hero(1), -7);
    hit(hero(1), BOSS, 1, 10, 20);
    hit(hero(2), BOSS, 5);
    expect(sent).toEqual([[-7], [1]]);
    hurts.flush();
    hurts.flush();
    // The 10 and 20 of hero 1 are summed to 30, the 5 of hero 2 stays apart, and the second flush
    // finds nothing left.
    expect(sent).toEqual([[-7], [1], [30, 5]]);
  });

  test('heals and hits on heroes do not wait, nor do those on a target that is left', () => {
    const { sent, hurts, hit } = reports();
    hit(hero(1), BOSS, 1, 10, 20);
    hit(hero(1), hero(2), -7);
    hit(BOSS, hero(1), 8);
    hit(hero(1), MONSTER, 3);
    hurts.flush();
    // The waiting 10 and 20 go out ahead of the 3, as two records and not as the sum 30.
    expect(sent).toEqual([[1], [-7], [8], [10, 20], [3]]);
  });

  test('a shield drops what waits, and makes the next hit the first', () => {
    const { sent, hurts, hit } = reports();
    hit(hero(1), BOSS, 1, 10);
    hurts.reset();
    hit(hero(1), BOSS, 2);
    hurts.flush();
    expect(sent).toEqual([[1], [2]]);
  });
});

test.each([
  ['180 px straight on', 180, 2, 0],
  ['181 px straight on', 181, 2, 1],
  ['120 px with a turn', 120, 3, 0],
  ['121 px with a turn', 121, 3, 1],
  ['121 px thrown', 121, undefined, 1],
])('moves: %s', (_name, x, aspect, count) => {
  const sent: PosMessage[] = [];
  const role = new Entity();
  role.type = EType.hero;
  role.set('info', { id: 9 });
  role.set('heroId', 90);
  new MoveReports((message) => sent.push(message)).watch(role);
  // In none of the cases does this first event give a message; it sets the place and aspect that
  // the second is compared with.
  role.emit(EntityEvent.move, role, { x: 0, y: 0, aspect: 2 });
  role.emit(EntityEvent.move, role, { x, y: 0, aspect });
  expect(sent).toEqual(
    Array.from({ length: count }, () => ({
      id: 9,
      type: RoleType.player,
      posArr: [{ id: 90, x, y: 0, dir: aspect }],
    })),
  );
});

// Five items make a row of four, 150 apart, and the fifth starts again at -300 in a second row 75
// further on. The Set keeps each y once.
test.each([
  [1, [0], [0]],
  [2, [-150, 0], [0]],
  [5, [-300, -150, 0, 150, -300], [-37.5, 37.5]],
])('%i dropped items lie around their owner', (count, xs, ys) => {
  const places = dropPlaces(count);
  expect([places.map(({ x }) => x), [...new Set(places.map(({ y }) => y))]]).toEqual([xs, ys]);
});
